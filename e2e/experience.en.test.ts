import { journeys } from './experience.ts'

await journeys('en')
