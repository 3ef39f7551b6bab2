import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { RadioButtonOptionCell } from '@/widgets/cells/RadioButtonOptionCell'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { useFilledIn } from '@/widgets/inputs/filledIn'
import { profile } from '../user/actions'

const languages = [
  ['id', 'indonesia'],
  ['en', 'english'],
] as const

export default function ProfileLanguages() {
  const dispatch = useDispatch()
  const selected = useSelector(selectors.appLanguage)
  // Called before the language changes: the screen is then not rebuilt, and keeps the keyboard focus.
  const fillIn = useFilledIn()
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`px-5 py-3`}>
      <View accessibilityRole="radiogroup">
        {languages.map(([language, label], index) => (
          <View key={language} style={index > 0 && tw`border-t border-black20`}>
            <RadioButtonOptionCell
              label={translator.tCA(label)}
              active={language === selected}
              onPress={() => {
                fillIn()
                dispatch(profile.updateProfile({ data: { language } }))
                dispatch(main.toggleLang(language))
              }}
            />
          </View>
        ))}
      </View>
    </ContainerScrollViewWrap>
  )
}
