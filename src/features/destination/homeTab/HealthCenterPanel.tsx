import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcHealthCall, IcPeduliLindungi } from '@/asset/icons/services'
import { translator } from '@/i18n'
import { eventsCategory, tracker } from '@/navigation/tracking'
import { device } from '@/platform/device'
import { system } from '@/platform/system'
import { themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { Typography } from '@/widgets/text/Typography'

const tracingApp = 'com.telkom.tracencare'
const storePage = `https://play.google.com/store/apps/details?id=${tracingApp}`

/** Opens the health app that many places ask for at the entrance, or its page in the store. */
async function openTracingApp() {
  const isStarted =
    device.os === 'android' &&
    (await system.launch(tracingApp).then(
      () => true,
      () => false,
    ))
  tracker.event(eventsCategory.CTA_PEDULILINDUNGI)
  if (!isStarted) await system.open(storePage).catch(() => undefined)
}

const Card = ({ icon, text, onPress }: { icon: ReactNode; text: string; onPress(): void }) => (
  <TouchableOpacity
    style={[tw`flex-1 rounded-4 bg-white`, themeStyles.cardShadow]}
    boxProps={{ style: tw`min-h-28 gap-3 p-4` }}
    onPress={onPress}
  >
    {icon}
    <Typography type="Small-Semibold">{text}</Typography>
  </TouchableOpacity>
)

interface Props {
  phoneNumber?: string
}

/** Links to the health app and the emergency number. */
export function HealthCenterPanel({ phoneNumber = '119' }: Props) {
  const { t } = translator
  return (
    <View>
      <SectionHeading title={t('health_center')} />
      <View style={tw`flex-row gap-3 px-5`}>
        <Card icon={<IcPeduliLindungi />} text={t('pedulilindungi_text')} onPress={openTracingApp} />
        <Card
          icon={<IcHealthCall />}
          text={t('call_helpline')}
          onPress={() => system.open(`tel:${phoneNumber}`).catch(() => undefined)}
        />
      </View>
    </View>
  )
}
