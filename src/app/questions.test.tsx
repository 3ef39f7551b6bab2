import { answerWith } from '@sandbox/connect'
import { useBalanceHistory } from '@/features/balance/BalanceHistory/useBalanceHistory'
import { useAddPlace } from '@/features/contribution/AddPlace/useAddPlace'
import { useBroadcastStep1 } from '@/features/management/BroadcastStep1/useBroadcastStep1'
import { useCreateVoucher } from '@/features/promotion/CreateVoucher/useCreateVoucher'
import { cards, name } from '@/navigation/name'
import { open, settled, startApp } from './testApp'

afterEach(() => jest.useRealTimers())

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000)

/**
 * Tests a screen that sends a request for each choice. `questions` make two choices, and `answer` reads what
 * the screen shows: a late response to the first choice must not replace the one to the second.
 */
function asks<Screen>(
  route: keyof typeof cards,
  params: object,
  path: string,
  hook: (route: any) => Screen,
  questions: ((screen: Screen) => void)[],
  answer: (screen: Screen) => unknown,
) {
  return async () => {
    let screen: Screen
    const Probe = (props: { route: object }) => {
      screen = hook(props.route)
      return null
    }
    await startApp({ [cards[route].screen]: Probe }, { as: 'bima' })
    await open(name[route], params)
    const answers: unknown[] = []
    for (const question of questions) {
      await settled(() => question(screen), 2000)
      answers.push(answer(screen!))
    }
    expect(answers[0]).not.toEqual(answers[1])
    await answerWith({ path, delay: 5000 })
    for (const question of questions) await settled(() => question(screen), 2000)
    await settled(undefined, 5000)
    expect(answer(screen!)).toEqual(answers[1])
  }
}

test.each([
  [
    'days of the balance',
    asks(
      'BALANCE_HISTORY',
      {},
      'balance/list',
      useBalanceHistory,
      [({ setStart }) => setStart(daysAgo(60)), ({ setStart }) => setStart(daysAgo(5))],
      ({ rows }) => rows,
    ),
  ],
  [
    'slots of a broadcast',
    asks(
      'BROADCAST_STEP_1',
      { screen: 'experience', experience: { experience_id: 402, name: '' } },
      'broadcast/slot',
      useBroadcastStep1,
      [({ setTo }) => setTo(daysAgo(-20)), ({ setTo }) => setTo(daysAgo(-1))],
      ({ choices }) => choices,
    ),
  ],
  [
    'an address',
    asks(
      'ADD_PLACE',
      {},
      'search/latlng',
      useAddPlace,
      [({ address }) => address.onChoose('Ubud'), ({ address }) => address.onChoose('Sanur')],
      ({ address }) => address.fullAddress,
    ),
  ],
  [
    'the code of a voucher',
    asks(
      'CREATE_VOUCHER',
      {},
      'coupon/validate',
      useCreateVoucher,
      [({ typeCode }) => typeCode('HALO25'), ({ typeCode }) => typeCode('TEH20')],
      ({ codeError }) => codeError,
    ),
  ],
])('what is told of %s answers the newer question', (_, walk) => walk())
