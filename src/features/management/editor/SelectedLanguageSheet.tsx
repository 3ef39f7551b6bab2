import { type Ref, useState } from 'react'
import { View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { SubCategoryCell } from '@/widgets/cells/SubCategoryCell'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'
import type { ExperienceLanguage } from '../experience/records'

interface Props {
  ref: Ref<SheetHandle>
  data: readonly ExperienceLanguage[]
  activeValue(language: ExperienceLanguage): boolean
  onSelectedValue(language: ExperienceLanguage): void
  value: ExperienceLanguage[]
  /** Called when "Save" is pressed. */
  language(value: ExperienceLanguage[]): void
}

const previewCount = 2

/** The languages in which an experience is held. */
export function SelectedLanguageSheet({ ref, data, activeValue, onSelectedValue, value, language }: Props) {
  const [isFolded, setFolded] = useState(true)
  const { t } = translator
  const Chevron = isFolded ? IcChevronDown : IcChevronUp
  return (
    <Sheet ref={ref} label={t('selectLanguage')}>
      {(_, close) => (
        <>
          <SheetTitle containerStyle={tw`mb-4 mt-2`}>{t('selectLanguage')}</SheetTitle>
          {data.length > 0 && (
            <View style={tw`rounded-4 border border-black20 px-4 py-1`}>
              {data.slice(0, isFolded ? previewCount : undefined).map((each) => (
                <SubCategoryCell
                  key={each.language_id}
                  title={each.name}
                  active={activeValue(each)}
                  onPress={() => onSelectedValue(each)}
                />
              ))}
            </View>
          )}
          <TouchableOpacity
            aria-expanded={!isFolded}
            style={tw`self-center`}
            boxProps={{ style: tw`min-h-11 flex-row items-center gap-1 px-4` }}
            onPress={() => setFolded(!isFolded)}
          >
            <Typography type="Small-Semibold" color="blue50">
              {t(isFolded ? 'see_more' : 'show_less')}
            </Typography>
            <Chevron width={18} height={18} />
          </TouchableOpacity>
          <Button
            text={t('save')}
            marginTop={12}
            onPress={() => {
              language(value)
              close()
            }}
          />
        </>
      )}
    </Sheet>
  )
}
