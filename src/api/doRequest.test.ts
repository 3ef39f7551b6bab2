import { doRequest } from './doRequest'
import type { Endpoint } from './endpoints'

test.each<[what: string, endpoint: Endpoint, answer: object, outcome: object]>([
  [
    'a page without rows is the last one',
    'GetBalanceList',
    { code: '200', data: { page: '3', next_page: '4' } },
    { kind: 'done', reply: { data: { balances: [], page: 3, next_page: 0 } } },
  ],
  [
    'any other leads on',
    'GetBalanceList',
    { code: 200, data: { balances: [{ balance_id: '7' }], next_page: '4' } },
    { kind: 'done', reply: { data: { balances: [{ balance_id: 7 }], next_page: 4 } } },
  ],
  [
    'a refusal inside the data is one',
    'GenerateWithdrawOTP',
    { code: 200, data: { error: { message: 'No' } } },
    { kind: 'fail', reply: { error: { message: 'No' } } },
  ],
])('%s', async (_, endpoint, answer, outcome) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(answer))
  expect(await doRequest(endpoint)).toMatchObject(outcome)
})
