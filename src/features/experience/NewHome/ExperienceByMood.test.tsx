import { screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { suit } from '@/features/destination/suit/actions'
import { profile } from '@/features/profile/user/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { ExperienceByMood } from './ExperienceByMood'

afterEach(() => jest.useRealTimers())

test('another language asks for the mood again, whose name was in the former one', async () => {
  const NewHome = () => <ExperienceByMood isLocationSaved={false} />
  const store = await startApp({ NewHome }, { as: 'ayu' })
  store.dispatch(suit.setMood({ data: { mood_id: 1, name: 'Happy' } }))
  await open(name.HOME)
  screen.getByText('For the Happy !')
  await settled(() => store.dispatch(profile.updateProfile({ data: { language: 'id' } })))
  screen.getByText(translator.t('find_recommendation'))
})
