import { upload } from '@/platform/upload'
import { doRequest } from './doRequest'
import type { Endpoint } from './endpoints'

jest.mock('@/platform/upload')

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
  [
    'an error without anything in it is none',
    'GenerateWithdrawOTP',
    { code: 200, error: {}, data: { error: [], otp_code: 1234 } },
    { kind: 'done', reply: { data: { otp_code: '1234' } } },
  ],
  [
    'what nobody has described goes back as it came',
    'GetConfig',
    { code: 200, error: '', data: 5000 },
    { kind: 'done', reply: { data: 5000 } },
  ],
])('%s', async (_, endpoint, answer, outcome) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(answer))
  expect(await doRequest(endpoint)).toMatchObject(outcome)
})

test('a film may take minutes to leave the phone, and its answer two more', async () => {
  jest.useFakeTimers()
  let report: ((part: number) => void) | undefined
  jest.mocked(upload).mockImplementation(
    (_, { signal }, onProgress) =>
      new Promise((_, reject) => {
        report = onProgress
        signal.addEventListener('abort', reject)
      }),
  )
  const ended = jest.fn()
  void doRequest('CreateFeedback', { body: new FormData(), onProgress() {} }).then(ended)
  await jest.advanceTimersByTimeAsync(200_000)
  report!(1)
  await jest.advanceTimersByTimeAsync(119_000)
  expect(ended).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(2_000)
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ kind: 'error' }))
  jest.useRealTimers()
})
