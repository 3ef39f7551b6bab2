import { useRef } from 'react'
import { View } from 'react-native'
import { IcChevronDown } from '@/asset/icons/actions'
import { IcTrendingUp } from '@/asset/icons/places'
import { IcInfo } from '@/asset/icons/states'
import type { DestinationDetails, PlaceId } from '@/features/contribution/destination/records'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Loaded } from '@/widgets/empty/Loaded'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { WhatIsCrowdSheet } from '../explanations/sheets'
import { LeadText } from '../place/LeadText'
import { IconCrowdCell } from './IconCrowdCell'
import { useCrowdMeter } from './useCrowdMeter'

const Choice = ({ text, onPress }: { text: string; onPress(): void }) => (
  <TouchableOpacity
    style={tw`flex-1 rounded-3 border border-black20 bg-white`}
    boxProps={{ style: tw`h-11 flex-row items-center justify-between px-3` }}
    onPress={onPress}
  >
    <Typography type="Small-Regular" containerStyle="shrink">
      {text}
    </Typography>
    <IcChevronDown width={18} height={18} stroke={colors.black40} />
  </TouchableOpacity>
)

interface Props {
  place_id: PlaceId
  details: DestinationDetails
}

export function CrowdMeter({ place_id, details }: Props) {
  const meter = useCrowdMeter(place_id, details)
  const sheet = useRef<SheetHandle>(null)
  const [popular] = details.today_popular_hours ?? []
  return (
    <View>
      <TouchableOpacity
        style={tw`self-start`}
        boxProps={{ style: tw`min-h-11 flex-row items-center gap-2` }}
        onPress={() => sheet.current?._onOpen()}
      >
        <Typography type="Body-Semibold" role="heading">
          {translator.t('crowd_meter')}
        </Typography>
        <IcInfo width={18} height={18} stroke={colors.blue} />
      </TouchableOpacity>
      <View style={tw`gap-4 rounded-4 bg-blue10 p-4`}>
        <View style={tw`flex-row gap-3`}>
          <Choice text={meter.selectedDay.name} onPress={meter.chooseDay} />
          <Choice text={meter.selectedTime.name} onPress={meter.chooseTime} />
        </View>
        <View style={tw`min-h-8 justify-center`}>
          <Loaded of={meter.level} placeholder={<ActivityIndicator unFull />}>
            <IconCrowdCell crowd={meter.level.data?.crowd_level} width={32} height={32} />
          </Loaded>
        </View>
      </View>
      {popular && (
        <View style={tw`mt-3 flex-row items-center gap-2`}>
          <IcTrendingUp width={20} height={20} />
          <LeadText lead={`${popular.hours} `}>{popular.desc}</LeadText>
        </View>
      )}
      <WhatIsCrowdSheet ref={sheet} />
    </View>
  )
}
