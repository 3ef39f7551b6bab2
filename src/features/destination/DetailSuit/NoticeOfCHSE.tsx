import { useRef, useState } from 'react'
import { View } from 'react-native'
import { IcCertifiedCHSE } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { WhatIsCHSESheet } from '../explanations/sheets'

/** Explains the certificate of a place, until the notice is closed. */
export function NoticeOfCHSE() {
  const [visibleInfo, setVisibleInfo] = useState(true)
  const sheet = useRef<SheetHandle>(null)
  const { t } = translator
  return (
    <>
      {visibleInfo && (
        <View style={tw`flex-row items-start rounded-4 bg-green10 p-4`}>
          <TouchableOpacity
            style={tw`flex-1`}
            boxProps={{ style: tw`flex-row items-center gap-3` }}
            onPress={() => sheet.current?._onOpen()}
          >
            <IcCertifiedCHSE />
            <View style={tw`flex-1 gap-1`}>
              <Typography type="Small-Semibold">{t('what_is_CHSE')}</Typography>
              <Typography type="xSmall-Regular" color="black50">
                {t('what_is_CHSE_desc')}
              </Typography>
            </View>
          </TouchableOpacity>
          <CloseButton onPress={() => setVisibleInfo(false)} />
        </View>
      )}
      <WhatIsCHSESheet ref={sheet} />
    </>
  )
}
