import { findExperience } from '@sandbox/experience/experiences'
import { firstOpenDay } from '@sandbox/experience/slots'
import { screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import ListBookingExperience from '.'

test('who comes back from an order sees the tickets as they are now', async () => {
  await startApp({ ListBookingExperience }, { as: 'ayu' })
  const offer = findExperience(104)
  await open(name.LIST_BOOKING_EXPERIENCE, { experience_id: 104, from: 'detail', date: firstOpenDay(offer) })
  screen.getAllByText('Rp 150.000')
  await open(name.ORDER_CONFIRMATION)
  offer.price = { adult: 160_000 }
  await settled(service.goBack)
  screen.getAllByText('Rp 160.000')
})
