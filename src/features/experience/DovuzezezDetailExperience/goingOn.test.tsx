import { order as answerWith } from '@sandbox/connect'
import { findExperience, slotsOn } from '@sandbox/experience/experiences'
import { placesLeft } from '@sandbox/experience/slots'
import { fireEvent, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { container } from '@/navigation/service'
import { experience } from '../actions'
import DovuzezezDetailExperience from '.'

afterEach(() => jest.useRealTimers())

test('nobody goes on to another day than the one chosen before, however late its tickets are known', async () => {
  const store = await startApp({ DovuzezezDetailExperience }, { as: 'ayu' })
  const offer = findExperience(104)
  const chosen = Array.from({ length: 60 }, (_, i) => dayjs().add(i + 7, 'day')).find((day) =>
    slotsOn(offer, day.day()).some(({ slot_id }) => placesLeft(offer, slot_id, day.format('YYYY-MM-DD')) > 2),
  )!
  const date = chosen.format('YYYY-MM-DD')
  store.dispatch(experience.setSelectedCalendar(date))
  await answerWith({ path: 'experience/slot', delay: 5000 })
  await open(name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id: 104 })
  const goOn = () => settled(() => void fireEvent.press(screen.getByLabelText(translator.t('go_on'))))
  await goOn()
  expect(container.getCurrentRoute()?.name).toBe(name.DOVUZEZEZ_DETAIL_EXPERIENCE)
  await settled(undefined, 5000)
  await goOn()
  expect(container.getCurrentRoute()).toMatchObject({ name: name.LIST_BOOKING_EXPERIENCE, params: { date } })
})
