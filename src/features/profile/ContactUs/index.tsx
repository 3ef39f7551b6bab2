import { View } from 'react-native'
import { AppConfig } from '@/api/AppConfig'
import { IcChevronRight } from '@/asset/icons/actions'
import { IcHelp, IcUnreadEmail } from '@/asset/icons/menus'
import { IcStarCircle } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { device } from '@/platform/device'
import { system } from '@/platform/system'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { MenuRow } from '@/widgets/cells/MenuRow'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Typography } from '@/widgets/text/Typography'
import { CloseHeader } from '../help/CloseHeader'

const open = (address: string) => () => void system.open(address).catch(() => {})

/** How to reach customer service, with links to the store and the website. */
export default function ContactUs() {
  const { t } = translator
  const storePage = device.os === 'ios' ? AppConfig.APP_STORE : AppConfig.PLAY_STORE
  return (
    <ContainerScrollViewWrap
      ListHeaderComponent={<CloseHeader title={t('contactUs')} />}
      scrollViewStyle={tw`p-5`}
    >
      <Typography type="Heading3" role="heading">
        {t('contact_kelvaro')}
      </Typography>
      <Typography type="Small-Regular" color="black50" containerStyle="mt-2 mb-5">
        {t('contact_us_if_you_found_any_problem')}
      </Typography>
      <TouchableOpacity
        style={tw`rounded-4 border border-outline`}
        boxProps={{ style: tw`flex-row items-center gap-4 p-4` }}
        onPress={open(`mailto:${AppConfig.SUPPORT_EMAIL}`)}
      >
        <IcUnreadEmail />
        <Typography type="Small-Semibold" containerStyle="flex-1">
          {t('emailTitle')}
        </Typography>
        <View style={tw`h-8 w-8 items-center justify-center rounded-full bg-black10`}>
          <IcChevronRight width={20} height={20} />
        </View>
      </TouchableOpacity>
      <Divider />
      <Typography type="Body-Semibold" role="heading">
        {t('service_hours')}
      </Typography>
      <Typography type="Small-Regular" color="black50" containerStyle="mt-2">
        {`${t('monday')}-${t('friday')} 08:00-17:00 WIB`}
      </Typography>
      <Divider />
      <MenuRow icon={<IcStarCircle />} title={t('rate_kelvaro')} onPress={open(storePage)} />
      <MenuRow icon={<IcHelp />} title={t('about_kelvaro')} onPress={open(AppConfig.WEBSITE)} />
    </ContainerScrollViewWrap>
  )
}

const Divider = () => <View style={tw`my-5 h-px bg-outline`} />
