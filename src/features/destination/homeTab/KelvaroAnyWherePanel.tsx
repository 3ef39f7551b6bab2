import { ImgKelvaroLense } from '@/asset/images'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { InvitationCard } from './InvitationCard'

/** Advertises experiences that need no trip. No screen shows it yet. */
export const KelvaroAnyWherePanel = () => (
  <InvitationCard
    picture={
      <Image source={ImgKelvaroLense} resizeMode="contain" style={tw`h-[180px] w-[295px] self-center`} />
    }
    title={translator.t('kelvaro_anywhere')}
    text={translator.t('kelvaro_anywhere_desc')}
    style={tw`mx-5`}
  />
)
