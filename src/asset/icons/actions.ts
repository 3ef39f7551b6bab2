import IconArrowBackUp from '@tabler/icons-react-native/IconArrowBackUp'
import IconArrowBigUpFilled from '@tabler/icons-react-native/IconArrowBigUpFilled'
import IconArrowLeft from '@tabler/icons-react-native/IconArrowLeft'
import IconArrowRight from '@tabler/icons-react-native/IconArrowRight'
import IconCamera from '@tabler/icons-react-native/IconCamera'
import IconChevronDown from '@tabler/icons-react-native/IconChevronDown'
import IconChevronRight from '@tabler/icons-react-native/IconChevronRight'
import IconChevronUp from '@tabler/icons-react-native/IconChevronUp'
import IconCircleArrowRight from '@tabler/icons-react-native/IconCircleArrowRight'
import IconCirclePlus from '@tabler/icons-react-native/IconCirclePlus'
import IconCopy from '@tabler/icons-react-native/IconCopy'
import IconDownload from '@tabler/icons-react-native/IconDownload'
import IconEye from '@tabler/icons-react-native/IconEye'
import IconEyeOff from '@tabler/icons-react-native/IconEyeOff'
import IconFilterCheck from '@tabler/icons-react-native/IconFilterCheck'
import IconFlag from '@tabler/icons-react-native/IconFlag'
import IconMaximize from '@tabler/icons-react-native/IconMaximize'
import IconPencil from '@tabler/icons-react-native/IconPencil'
import IconPhoto from '@tabler/icons-react-native/IconPhoto'
import IconPlus from '@tabler/icons-react-native/IconPlus'
import IconRefresh from '@tabler/icons-react-native/IconRefresh'
import IconSearch from '@tabler/icons-react-native/IconSearch'
import IconShare from '@tabler/icons-react-native/IconShare'
import IconTrash from '@tabler/icons-react-native/IconTrash'
import IconUpload from '@tabler/icons-react-native/IconUpload'
import IconX from '@tabler/icons-react-native/IconX'
import { icon, outline } from './icon'
import {
  at,
  blue,
  box,
  disc,
  edged,
  grey,
  ink,
  line,
  mist,
  red,
  silver,
  solid,
  white,
  yellow,
} from './shapes'

export const IcAddPlus = outline(IconPlus)
export const IcArrowDown = outline(IconChevronDown, ink)
export const IcArrowRight = outline(IconChevronRight, ink)
export const IcArrowRight2 = outline(IconArrowRight)
export const IcArrowRightCircle = outline(IconCircleArrowRight)
export const IcArrowUpThick = outline(IconArrowBigUpFilled)
export const IcCamera = outline(IconCamera)
export const IcChevronDown = outline(IconChevronDown, ink)
export const IcChevronRight = outline(IconChevronRight, ink)
export const IcChevronUp = outline(IconChevronUp, ink)
export const IcClose = outline(IconX, ink)
export const IcClose2 = outline(IconX, ink)
export const IcCopy2 = outline(IconCopy)
export const IcDownload = outline(IconDownload)
export const IcEditPencil = outline(IconPencil)
export const IcFilterCheck = outline(IconFilterCheck, white)
export const IcFlagReport = outline(IconFlag, grey, 16)
export const IcImage = outline(IconPhoto)
export const IcLeftBack = outline(IconArrowLeft)
export const IcMaximize = outline(IconMaximize, grey, 20)
export const IcPasswordHide = outline(IconEyeOff, grey)
export const IcPasswordShow = outline(IconEye, grey)
export const IcPlusCircle = outline(IconCirclePlus)
export const IcReply = outline(IconArrowBackUp, blue, 16)
export const IcRetry = outline(IconRefresh, blue, 40)
export const IcSearch = outline(IconSearch)
export const IcShare = outline(IconShare)
export const IcTrash = outline(IconTrash, red)
export const IcUpload = outline(IconUpload, blue, 32)
export const IcUploadDisable = outline(IconUpload, silver, 32)

export const IcArrowLeft = icon(24, [line('stroke', 'M19 12H5m6 6-6-6 6-6')], {
  viewBox: null,
  inks: { stroke: blue },
})

export const IcThreeDots = icon(24, [line('tint', 'M12 5h.01M12 12h.01M12 19h.01', 3)], {
  inks: { tint: ink },
})

const funnel = line(
  'tint',
  'M4 4.5h16v1.9a2 2 0 0 1-.6 1.4L14.5 12.6V18l-5 2.2v-7.6L4.6 7.8A2 2 0 0 1 4 6.4z',
)
export const IcFilter = icon(24, [funnel], { inks: { tint: blue } })
export const IcFilterActive = icon(24, [funnel, edged(yellow, white, disc(19, 5, 4))], {
  inks: { tint: blue },
})

export const IcSearchLogo = icon(24, [
  line(blue, disc(10.5, 10.5, 6.75)),
  line(yellow, 'm15.5 15.5 5 5', 2.25),
])

export const IcAttachmentLine = icon(
  [14, 20],
  [line(blue, 'M12.5 6v7.75a5.5 5.5 0 0 1-11 0V4.5a3.5 3.5 0 0 1 7 0v8.75a1.5 1.5 0 0 1-3 0V6')],
)

export const IcSend = icon(20, [edged('fill', 'stroke', 'M3 3.2 17.2 10 3 16.8l2-5.4 5.6-1.4L5 8.6z')], {
  viewBox: null,
  inks: { fill: blue, stroke: blue },
})

const photoTile = (ground: string, colour: string, accent: string) => {
  const edge = box(0.75, 0.75, 126.5, 142.5, 16)
  const frame = 'M13 20H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v5.5'
  const photo = [
    line(colour, `${frame}M3 16l4.6-4.6a2 2 0 0 1 2.8 0l5.1 5.1M15 8.5h.01`),
    line(accent, 'M16.5 19h6m-3-3v6', 2),
  ]
  const tile = [
    solid(ground, edge),
    { ...line(colour, edge), strokeDasharray: '6 5' },
    ...at(44, 52, photo, 1.67),
  ]
  return icon([128, 144], tile)
}
export const IcAddImage = photoTile(mist, blue, yellow)
export const IcAddImageDisable = photoTile('#F8F9FA', silver, silver)

const cameraBody =
  'M12.5 20H5a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h1a2 2 0 0 0 2-2 1 1 0 0 1 1-1h6a1 1 0 0 1 1 1 2 2 0 0 0 2 2h1a2 2 0 0 1 2 2v4'
export const IcAddMedia = icon(
  40,
  [line(blue, cameraBody + disc(12, 13, 3.25)), line(yellow, 'M16 19h6m-3-3v6', 2)],
  { viewBox: '0 0 24 24' },
)
