import { createAppStore } from '@/app/store'
import { service } from '@/navigation/service'
import { authentication, type CodeRequest } from './actions'
import type { From, ResendFrom } from './otpFlow'

let app: ReturnType<typeof createAppStore>['store']
let answers: object[]
let asked: [path: string, body: object][]
let opened: unknown[]

beforeEach(() => {
  jest.useFakeTimers()
  app = createAppStore().store
  app.dispatch({
    type: 'RESTORE',
    payload: { profile: { userID: 7 }, authentication: { dataRegister: { user_id: 5 } } },
  } as never)
  answers = []
  asked = []
  opened = []
  globalThis.fetch = (async (url: string, { body }: RequestInit) => {
    asked.push([url.split('/api/')[1]!, body && JSON.parse(String(body))])
    return Response.json({ code: 200, data: {}, ...answers.shift() })
  }) as typeof fetch
  for (const move of ['push', 'navigate'] as const)
    jest.spyOn(service, move).mockImplementation((...step) => void opened.push(step))
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

const pass = () => jest.advanceTimersByTimeAsync(300)
const phone_number = '6281'
const refusal = (code: string) => ({ code: 400, error: { message: 'No', errors: [{ code, message: 'No' }] } })

async function request(from: ResendFrom, more: Partial<CodeRequest> = {}) {
  const cb = jest.fn()
  app.dispatch(authentication.getOTP({ phone_number, is_live: '1', from, cb, ...more }))
  await pass()
  return cb
}

const account = ['registration/generate_otp', 'registration/verify_otp']
const other = ['otp/generate', 'otp/verify']
const dataLogin = { username: 'ayu', password: 'Rahasia#123' }
const password = { new_password: 'Rahasia#123', confirm_password: 'Rahasia#123' }
const old = { old_phone_number: '6280' }
const callback = () => {}

interface Flow {
  via: string[]
  /** What the request for a code and its check send beside the phone number. */
  sent: [request: object, check: object]
  /** The screen where the code is typed, and the screen or request that a correct code leads to. */
  leads: [string, string]
  flowData?: Partial<CodeRequest>
}

const flows: Partial<Record<From, Flow>> = {
  register: {
    via: account,
    sent: [
      { action: 'registration', user_id: 5 },
      { action: 'registration', user_id: 5 },
    ],
    leads: ['register_step_3', 'user/login'],
    flowData: { dataLogin },
  },
  resetPassword: {
    via: account,
    sent: [{ action: 'reset_password' }, { action: 'reset_password', user_id: '0' }],
    leads: ['forgot_password_step_2', 'forgot_password_step_3'],
  },
  deeplink: {
    via: account,
    sent: [{ action: 'reset_password' }, { action: 'reset_password', user_id: '0' }],
    leads: ['forgot_password_step_2', 'user/reset-password'],
    flowData: { password },
  },
  changeNumber: {
    via: account,
    sent: [
      { action: 'change_number_1', user_id: 7 },
      { action: 'change_number_1', user_id: 7 },
    ],
    leads: ['update_phone_step_i', 'update_phone_step_ii'],
  },
  changeNumber_2: {
    via: account,
    sent: [
      { action: 'change_number_2', user_id: 7, ...old },
      { action: 'change_number_2', user_id: 7, ...old },
    ],
    leads: ['update_phone_step_iii', 'forgot_password_success'],
  },
  no_number_yet: {
    via: other,
    sent: [{ action: 'add_phone_number' }, { action: 'add_phone_number' }],
    leads: ['update_phone_step_i', 'cb'],
    flowData: { callback },
  },
  create_booking: {
    via: other,
    sent: [{ action: 'create_booking' }, { action: 'create_booking', user_id: '0' }],
    leads: ['otp_confirm_booking', 'cb'],
    flowData: { callback },
  },
}

test.each(Object.entries(flows) as [From, Flow][])('the flow %s', async (from, flow) => {
  const { via, sent, leads, flowData } = flow
  const more = from === 'changeNumber_2' ? old : {}
  await request(from, { ...flowData, ...more })
  expect(asked).toEqual([[via[0], { phone_number, is_live: '1', ...sent[0] }]])
  expect(opened).toEqual([[leads[0], { phone_number, from, ...flowData }]])

  const data = { phone_number, otp_code: '1234', ...more }
  const cb = () => opened.push(['cb'])
  app.dispatch(authentication.checkOTP({ from, data, ...flowData, cb }))
  await pass()
  expect(asked[1]).toEqual([via[1], { ...data, ...sent[1] }])
  expect([...opened.slice(1), ...asked.slice(2)]).toContainEqual(expect.arrayContaining([leads[1]]))
})

test.each([
  ['resetPassword', 'other', 'cb'],
  ['resetPassword', 'phone_number', 'panel'],
  ['changeNumber', 'other', 'panel'],
  ['deeplink', 'other', 'panel'],
  // The server sends no other code while the last one is valid: that one can be typed.
  ['resetPassword', 'action', 'opened'],
  ['create_booking', 'action', 'opened'],
  ['resend_register', 'action', 'nothing'],
] as const)('a refused code for %s, about "%s", is told by: %s', async (from, code, told) => {
  answers = [refusal(code)]
  const cb = await request(from)
  const { error, authentication: slice } = app.getState()
  expect(cb).toHaveBeenCalledTimes(told === 'cb' || from === 'deeplink' ? 1 : 0)
  expect(error.messages).toEqual(told === 'panel' ? ['No'] : [])
  expect(opened).toHaveLength(told === 'opened' ? 1 : 0)
  expect(slice.statusOTP).not.toBe('loading')
})
