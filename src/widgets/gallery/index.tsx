import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { setLanguage, translator } from '@/i18n'
import { tw } from '@/theme'
import { SearchFilterCell } from '../cells/SearchFilterCell'
import { SafeArea } from '../containers/SafeArea'
import { Base } from './base'
import { Buttons } from './buttons'
import { Cells } from './cells'
import { Choices } from './choices'
import { Containers } from './containers'
import { Icons, Pictures } from './drawings'
import { Empty } from './empty'
import { Headers } from './headers'
import { Inputs } from './inputs'
import { Media } from './media'
import { Overlays } from './overlays'
import { Search } from './search'
import { Sections } from './sections'
import { Sheets } from './sheets'
import { Text } from './text'
import { Toasts } from './toast'

const families = {
  Text,
  Buttons,
  Inputs,
  Choices,
  Cells,
  Headers,
  Search,
  Sections,
  Sheets,
  Overlays,
  Toasts,
  Containers,
  Media,
  Empty,
  Base,
  Icons,
  Pictures,
}

/** Shows developers every shared widget in its states, one family at a time. */
export default function Gallery() {
  const [family, show] = useState<keyof typeof families>('Text')
  const [locale, setLocale] = useState(translator.locale)
  const switchLanguage = async () => {
    await setLanguage(locale === 'en' ? 'id' : 'en')
    setLocale(translator.locale)
  }
  const Family = families[family]
  return (
    <SafeArea style={tw`bg-white`}>
      <View style={tw`flex-row flex-wrap gap-2 border-b border-black20 p-4`}>
        {Object.keys(families).map((each) => (
          <SearchFilterCell
            key={each}
            label={each}
            selected={each === family}
            onPress={() => show(each as typeof family)}
          />
        ))}
        <SearchFilterCell label={locale.toUpperCase()} onPress={switchLanguage} />
      </View>
      <ScrollView
        key={`${family} ${locale}`}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={tw`p-4`}
      >
        <Family />
      </ScrollView>
    </SafeArea>
  )
}
