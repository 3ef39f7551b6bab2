import IconHeart from '@tabler/icons-react-native/IconHeart'
import IconHeartFilled from '@tabler/icons-react-native/IconHeartFilled'
import IconHome from '@tabler/icons-react-native/IconHome'
import IconHomeFilled from '@tabler/icons-react-native/IconHomeFilled'
import IconMapPin from '@tabler/icons-react-native/IconMapPin'
import IconMapPinFilled from '@tabler/icons-react-native/IconMapPinFilled'
import IconUser from '@tabler/icons-react-native/IconUser'
import IconUserFilled from '@tabler/icons-react-native/IconUserFilled'
import { type Icon, type IconProps, icon, outline } from './icon'
import { edged, grey, line, white } from './shapes'

/** An outline that a `fill` turns into the solid form. */
const fillable = (Outline: Icon, Filled: Icon) => (props: IconProps) =>
  props.fill ? <Filled {...props} /> : <Outline {...props} />

export const IcHome = fillable(outline(IconHome, grey), outline(IconHomeFilled))
export const IcHeart = fillable(outline(IconHeart, grey), outline(IconHeartFilled))
export const IcDestination = outline(IconMapPinFilled)
export const IcDestinationInActive = outline(IconMapPin, grey)
export const IcProfileActive = outline(IconUserFilled)
export const IcProfileInactive = outline(IconUser, grey)

const ticket =
  'M5 5.5h14a2 2 0 0 1 2 2V10a2 2 0 0 0 0 4v2.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V14a2 2 0 0 0 0-4V7.5a2 2 0 0 1 2-2z'
const tear = 'M14.5 9v.01m0 2.99v.01m0 2.99v.01'
const TicketOutline = icon(24, [line(grey, ticket), line(grey, tear, 1.75)])
const TicketFilled = icon(24, [edged('fill1', 'fill1', ticket), line('fill2', tear, 1.75)], {
  inks: { fill2: white },
})
export const IcWishExperience = (props: IconProps) =>
  props.fill1 ? <TicketFilled {...props} /> : <TicketOutline {...props} />
