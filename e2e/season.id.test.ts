import { season } from './season.ts'

await season('id')
