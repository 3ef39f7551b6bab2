import type { Ref } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { IcSearch } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetList } from '@/widgets/sheets/SheetList'
import { Typography } from '@/widgets/text/Typography'

export interface PlaceSuggestion {
  title: string
  formatted_address: string
}

interface Props {
  ref: Ref<SheetHandle>
  data: readonly PlaceSuggestion[]
  /** What is searched for. */
  value: string
  placeholder: string
  onChangeText(text: string): void
  onSelectedValue(place: PlaceSuggestion): void
  navigateToMaps(): void
}

/** Where an experience takes place: found by its address, or on a map. */
export function SelectedMapsSheet({ ref, data, onSelectedValue, navigateToMaps, ...search }: Props) {
  const { height } = useWindowDimensions()
  const title = translator.t('choose_location')
  return (
    <Sheet ref={ref} height={height / 2 + 150} isList label={title}>
      {(_, close) => (
        <>
          <View style={tw`flex-row flex-wrap items-center justify-between gap-x-3`}>
            <Typography type="Body-Semibold" role="heading">
              {title}
            </Typography>
            <TouchableOpacity
              boxProps={{ style: tw`min-h-11 justify-center` }}
              onPress={() => {
                close()
                navigateToMaps()
              }}
            >
              <Typography type="Small-Regular" color="blue50" style="underline">
                Pilih lewat peta
              </Typography>
            </TouchableOpacity>
          </View>
          <InputTextNew
            {...search}
            borderRadius={24}
            returnKeyType="search"
            leftIcon={() => (
              <View style={tw`mr-2`}>
                <IcSearch />
              </View>
            )}
          />
          <SheetList
            data={data}
            keyExtractor={({ title, formatted_address }) => `${title} ${formatted_address}`}
            keyboardShouldPersistTaps="handled"
            aria-live="polite"
            style={tw`mt-2`}
            renderItem={({ item, index }) => (
              <TouchableOpacity
                boxProps={{ style: [tw`gap-1 py-3`, index > 0 && tw`border-t border-black20`] }}
                onPress={() => {
                  close()
                  onSelectedValue(item)
                }}
              >
                <Typography type="Small-Semibold">{item.title}</Typography>
                <Typography type="xSmall-Regular" color="black40">
                  {item.formatted_address}
                </Typography>
              </TouchableOpacity>
            )}
          />
        </>
      )}
    </Sheet>
  )
}
