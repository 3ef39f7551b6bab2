import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcChevronDown, IcChevronRight, IcChevronUp } from '@/asset/icons/actions'
import { IcPinCategory } from '@/asset/icons/places'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title: string
  onPress(): void
  /** The icon's storage key; `sourceAlt` is its URL. Without both, a standard icon shows. */
  source?: string
  sourceAlt?: string
  /** The arrow: "on" opens a further list, "open" and "closed" say whether entries show below the row. */
  arrow?: 'on' | 'open' | 'closed'
}

const chevrons = { on: <IcChevronRight />, open: <IcChevronUp />, closed: <IcChevronDown /> }

/** A row for a category of places or a group of facilities. */
export const CategoryCell = ({ title, onPress, source, sourceAlt, arrow }: Props) => (
  <TouchableOpacity
    aria-expanded={arrow && arrow !== 'on' ? arrow === 'open' : undefined}
    boxProps={{
      style: [tw`min-h-14 flex-row items-center gap-3 py-2`, arrow !== 'on' && tw`border-b border-black20`],
    }}
    onPress={onPress}
  >
    {source || sourceAlt ? (
      <Round>
        <ImageAlt source={source} sourceAlt={sourceAlt} resizeMode="contain" style={tw`h-5 w-5`} />
      </Round>
    ) : (
      <IcPinCategory />
    )}
    <Typography containerStyle="flex-1">{title}</Typography>
    {arrow && chevrons[arrow]}
  </TouchableOpacity>
)

const Round = ({ children }: { children: ReactNode }) => (
  <View style={tw`h-10 w-10 items-center justify-center rounded-full border border-black20`}>{children}</View>
)
