import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { IcChatCS } from '@/asset/icons/menus'
import { IcAlertMenu, IcInfo, IcWarningOutline } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { MenuRow } from '@/widgets/cells/MenuRow'
import { Typography } from '@/widgets/text/Typography'

interface RowProps {
  title: string
  desc: string
  /** What the business has to change on the screen that this row opens. */
  alert?: string
  disabled?: boolean
  onPress(): void
}

export const ExperienceMenuCell = ({ alert, ...row }: RowProps) => (
  <View style={tw`border-b border-outline py-2`}>
    <MenuRow {...row} />
    {!!alert && (
      <View style={tw`mb-2 flex-row items-center gap-2 rounded-3 bg-yellow10 p-3`}>
        <IcAlertMenu />
        <Typography type="xSmall-Regular" containerStyle="flex-1">
          {alert}
        </Typography>
      </View>
    )}
  </View>
)

/** Keeps the place of the first row while it loads, so that the rows below don't move just before a tap. */
export const MenuCellPlaceholder = () => (
  <View style={tw`border-b border-outline py-2`}>
    <Shimmer style="h-[51px] justify-center gap-2">
      <Grey style="h-4 w-2/5 rounded-1" />
      <Grey style="h-3 w-3/5 rounded-1" />
    </Shimmer>
  </View>
)

interface NoticeProps {
  icon: ReactNode
  title: string
  text: string
  /** Hidden until the button below is pressed, whose text is `more`. */
  reason?: string
  more: string
  children?: ReactNode
}

function Notice({ icon, title, text, reason, more, children }: NoticeProps) {
  const [isOpen, setOpen] = useState(false)
  const Chevron = isOpen ? IcChevronUp : IcChevronDown
  return (
    <View style={[tw`mt-4 gap-2 rounded-3 bg-yellow10 p-4`, !!reason && !children && tw`pb-1`]}>
      <View style={tw`flex-row gap-3`}>
        {icon}
        <View style={tw`flex-1 gap-1`}>
          <Typography type="Small-Semibold" role="heading">
            {title}
          </Typography>
          <Typography type="xSmall-Regular">{text}</Typography>
        </View>
      </View>
      {isOpen && (
        <View style={tw`border-b border-yellow30 pb-3 pt-1`}>
          <Typography type="xSmall-Regular">{reason}</Typography>
        </View>
      )}
      {!!reason && (
        <TouchableOpacity
          aria-expanded={isOpen}
          boxProps={{ style: tw`min-h-11 flex-row items-center justify-center gap-2` }}
          onPress={() => setOpen(!isOpen)}
        >
          <Typography type="xSmall-Semibold" color="blue60">
            {isOpen ? translator.t('show_less') : more}
          </Typography>
          <Chevron width={16} height={16} />
        </TouchableOpacity>
      )}
      {children}
    </View>
  )
}

export const RejectedMessageCell = ({ message }: { message: string }) => (
  <Notice
    icon={<IcInfo />}
    title={translator.t('title_rejected_experience')}
    text={translator.t('desc_rejected_experience')}
    reason={message}
    more={translator.t('show_more_reason')}
  />
)

export function SuspendedNotice({ reason, onContact }: { reason: string; onContact(): void }) {
  const { t, tCA } = translator
  return (
    <Notice
      icon={<IcWarningOutline />}
      title={t('experience_suspended')}
      text={`${t('experience_suspended_desc')}. ${t('please_contact_our_support_team')}`}
      reason={reason}
      more={t('see_more_reason')}
    >
      <ButtonNew style="px-2 py-2.5" leftIcon={<IcChatCS />} onPress={onContact}>
        {tCA('contact_kelvaro_cs')}
      </ButtonNew>
    </Notice>
  )
}
