import { journeys } from './experience.ts'

await journeys('id')
