import { View } from 'react-native'
import { IcWhatsApp } from '@/asset/icons/services'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { system } from '@/platform/system'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** A storage key. */
  customerImage?: string
  customerName?: string
  experienceName?: string
  experienceDate?: string
  whatsAppNumber?: string
  /** The earlier booking that this order replaces, if there is one. Only then is `statusName` shown. */
  oldBookingId?: number
  statusName?: string
  withoutContactCustomer?: boolean
}

export const Face = ({ source }: { source?: string }) => (
  <ImageAlt
    source={source || ImgNoProfilePict}
    sourceAlt={ImgNoProfilePict}
    style={{ width: 54, height: 71, borderRadius: 8 }}
  />
)

/** Shown while a page that begins with `CustomerOrderPreviewCell` is loading. */
export const CustomerOrderPlaceholder = () => (
  <Shimmer style="gap-4">
    <View style={tw`flex-row items-center gap-4 border-b border-outline pb-5`}>
      <Grey style="h-[71px] w-[54px] rounded-2" />
      <View style={tw`flex-1 gap-2.5`}>
        <Grey style="h-4 w-1/2 rounded-1" />
        <Grey style="h-4 w-full rounded-1" />
        <Grey style="h-3 w-1/3 rounded-1" />
      </View>
    </View>
    <Grey style="h-5 w-2/5 rounded-1" />
    <Grey style="h-4 w-full rounded-1" />
    <Grey style="h-4 w-2/3 rounded-1" />
  </Shimmer>
)

/** The customer and the booked experience, with a button to write to the customer on WhatsApp. */
export function CustomerOrderPreviewCell({ customerImage, whatsAppNumber, ...props }: Props) {
  const { fromServer } = translator
  return (
    <View style={tw`gap-3 border-b border-outline pb-5`}>
      <View style={tw`flex-row items-center gap-4`}>
        <Face source={customerImage} />
        <View style={tw`flex-1 gap-1`}>
          <Typography type="Body-Semibold" numberOfLines={1}>
            {fromServer(props.customerName)}
          </Typography>
          <Typography type="Small-Regular" numberOfLines={2}>
            {props.experienceName}
          </Typography>
          <Typography type="xSmall-Regular" color="black40">
            {props.experienceDate}
          </Typography>
        </View>
      </View>
      {!props.withoutContactCustomer && (
        <TouchableOpacity
          style={tw`rounded-2 border border-blue50`}
          boxProps={{ style: tw`min-h-11 flex-row items-center justify-center gap-2 px-3` }}
          onPress={() => whatsAppNumber && write(whatsAppNumber)}
        >
          <IcWhatsApp width={20} height={20} />
          <Typography type="Small-Semibold" color="blue50" containerStyle="shrink">
            {translator.tCA('contact_customer')}
          </Typography>
        </TouchableOpacity>
      )}
      {!!props.oldBookingId && <YellowNote strong>{props.statusName}</YellowNote>}
    </View>
  )
}

interface NoteProps {
  strong?: boolean
  children?: string
}

/** A note on an order: its status, or why it was rejected. */
export const YellowNote = ({ strong, children }: NoteProps) => (
  <View style={tw`rounded-3 bg-yellow10 p-3`}>
    <Typography type={strong ? 'Small-Semibold' : 'Small-Regular'} color="kota60" style="text-center">
      {children}
    </Typography>
  </View>
)

async function write(phone: string) {
  const address = `whatsapp://send?phone=${phone}`
  if (await system.canOpen(address)) await system.open(address)
  else alert(translator.t('please_install_whatsapp'))
}
