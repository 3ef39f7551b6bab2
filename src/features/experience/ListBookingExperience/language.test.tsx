import { findAccount } from '@sandbox/accounts'
import { findExperience } from '@sandbox/experience/experiences'
import { firstOpenDay } from '@sandbox/experience/slots'
import { screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { open, settled, startApp } from '@/app/testApp'
import { profile } from '@/features/profile/user/actions'
import { name } from '@/navigation/name'
import { AppEvent } from '@/widgets/events'
import ListBookingExperience from '.'

test('the chosen day stays when the profile brings another language, and its tickets follow', async () => {
  const store = await startApp({ ListBookingExperience }, { as: 'ayu' })
  const first = firstOpenDay(findExperience(104))
  await open(name.LIST_BOOKING_EXPERIENCE, { experience_id: 104, from: 'detail', date: first })
  const day = dayjs(first).add(7, 'day')
  await settled(() =>
    AppEvent.send('EXPERIENCE_DETAIL_SELECT_DATE', { experienceId: 104, day: day.format('YYYY-MM-DD') }),
  )
  findAccount('ayu')!.language = 'id'
  await settled(() => store.dispatch(profile.getProfile()))
  screen.getByLabelText(`Pilih Tanggal, ${day.locale('id').format('DD MMM')}`)
  screen.getAllByLabelText(/^Pilih .*Rp/)
})
