import { season } from './season.ts'

await season('en')
