import { listen } from './serve.ts'
import { server } from './server.ts'

await listen(server.fetch, Number(process.argv[2] ?? 4010))
