import { complaints } from '@sandbox/complaint/store'
import { order } from '@sandbox/connect'
import { screen } from '@testing-library/react-native'
import { open, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import ComplaintList from '.'

afterEach(() => jest.useRealTimers())

test('as long as the complaints are not counted, nobody is told that there are none', async () => {
  await startApp({ ComplaintList }, { as: 'ayu' })
  complaints().find(({ status }) => status === 'reject')!.status = 'approve'
  await order({ path: 'complain/summary', silent: true })
  await open(name.COMPLAINT_LIST)
  screen.getByText(translator.t('no_rejected_complaints'))
})
