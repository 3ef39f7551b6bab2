import { start } from './server.ts'

await start(Number(process.argv[2] ?? 4010))
