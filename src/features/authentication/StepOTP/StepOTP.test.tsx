import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import StepOTP from '.'

afterEach(() => jest.useRealTimers())

const refused = { code: 400, error: { message: 'The code is too old' } }

test.each([
  ['goes on once the code is accepted', { code: 200, data: {} }, 1, name.ORDER_CONFIRMATION],
  ['stays when it is refused, whatever the refusal lacks', refused, 0, name.OTP_CONFIRM_BOOKING],
])('an order %s', async (_, answer, orders, shown) => {
  globalThis.fetch = (async () => {
    await new Promise((answered) => setTimeout(answered, 1000))
    return Response.json(answer)
  }) as typeof fetch
  const callback = jest.fn()
  await startApp({ StepOTP })
  await open(name.HOME)
  await open(name.ORDER_CONFIRMATION)
  await open(name.OTP_CONFIRM_BOOKING, { from: 'create_booking', phone_number: '6281', callback })

  await fireEvent.changeText(screen.getByLabelText(/1\/4/), '1234')
  await fireEvent.press(screen.getByRole('button', { name: 'Next' }))
  await settled(undefined, 3000)
  expect(callback).toHaveBeenCalledTimes(orders)
  expect(service.getCurrentRoute()).toBe(shown)
  expect(screen.queryAllByText(refused.error.message)).toHaveLength(answer === refused ? 1 : 0)
})
