import { useRef, useState } from 'react'
import { View } from 'react-native'
import { translator, useLanguage } from '@/i18n'
import { updates } from '@/platform/updates'
import { tw } from '@/theme'
import { useAppReturn, useDidMount } from '@/utilities/hooks'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'

const texts = {
  AVAILABLE: ['title_code_push', 'desc_code_push', 'update_now'],
  PROGRESS: ['downloading', 'downloading_desc_code_push', 'downloading'],
  FINISH: ['finish_title_code_push', 'success_code_push', 'restart_apps'],
} as const

/** Offers an update of the app, downloads it and restarts the app. Users can't close the sheet. */
export function AppUpdateSheet() {
  const sheet = useRef<SheetHandle>(null)
  const [state, setState] = useState<keyof typeof texts>('AVAILABLE')
  const [progress, setProgress] = useState(0)
  // Renders again when the launch has picked the language.
  useLanguage()

  const check = async () => {
    if (await updates.check().catch(() => false)) sheet.current?._onOpen()
  }
  useDidMount(check)
  useAppReturn(check)

  async function press() {
    if (state === 'FINISH') return updates.restart()
    setState('PROGRESS')
    setProgress(0)
    try {
      await updates.download((part) => setProgress(Math.floor(part * 100)))
      setState('FINISH')
    } catch {
      // Users can try again, unless there is no update any more.
      setState('AVAILABLE')
      if (!(await updates.check().catch(() => true))) sheet.current?._onClose()
    }
  }

  const [title, description, button] = texts[state]
  const { t } = translator
  return (
    <Sheet
      ref={sheet}
      closeOnDrag={false}
      closeOnBack={false}
      backdrop="overlayDark"
      handle="wide"
      handleColor="gray3"
      label={t(title)}
    >
      <View style={tw`pb-4`}>
        <Typography type="Heading2" role="heading" style="text-center">
          {t(title)}
        </Typography>
        <Typography style="text-center" containerStyle="mt-2 mb-6">
          {t(description)}
        </Typography>
        {state === 'PROGRESS' ? (
          <View style={tw`w-full`} role="progressbar" aria-valuenow={progress}>
            <View style={tw`h-2 rounded-full bg-black20`}>
              <View style={tw.style(`h-2 bg-blue rounded-full w-[${progress}%]`)} />
            </View>
            <View style={tw`flex-row justify-between mt-2`}>
              <Typography type="xSmall-Regular">{t('downloading')}</Typography>
              <Typography type="xSmall-Regular">{`${progress}%`}</Typography>
            </View>
          </View>
        ) : (
          <ButtonNew onPress={press}>{t(button)}</ButtonNew>
        )}
      </View>
    </Sheet>
  )
}
