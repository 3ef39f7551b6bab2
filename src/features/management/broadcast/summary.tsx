import { ScrollView, View } from 'react-native'
import { IcBroadcastList } from '@/asset/icons/menus'
import type { BroadcastView } from '@/features/business/dashboard/records'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { DashedLine } from '@/widgets/base/DashedLine'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

export const BroadcastDay = ({ children }: { children?: string }) => (
  <View style={tw`flex-row items-center gap-2 border-b border-outline pb-3`}>
    <IcBroadcastList width={20} height={20} />
    <Typography type="Small-Semibold" containerStyle="shrink">
      {children}
    </Typography>
  </View>
)

/** The experiences and slots whose guests get a broadcast. */
export const BroadcastExperiences = ({ experiences }: Pick<BroadcastView, 'experiences'>) =>
  experiences.map(({ name, thumbnail, is_all_slot, slots }, i) => (
    <View key={i} style={tw`gap-3 pt-3`}>
      <View style={tw`flex-row items-center gap-3`}>
        <ImageAlt source={thumbnail} style={tw`h-8 w-8 rounded-2`} />
        <View style={tw`flex-1`}>
          <Typography type="Small-Semibold" numberOfLines={2}>
            {name}
          </Typography>
          <Typography type="xSmall-Regular" color="black40">
            {translator.t(is_all_slot ? 'all_slots' : 'broadcast_selected')}
          </Typography>
        </View>
      </View>
      {!is_all_slot && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={tw`gap-2`}>
          {slots.map(({ slot_id, open_time, close_time }) => (
            <View key={slot_id} style={tw`rounded-full bg-yellow30 px-3 py-1`}>
              <Typography type="xSmall-Regular">{`${open_time} - ${close_time}`}</Typography>
            </View>
          ))}
        </ScrollView>
      )}
      <DashedLine />
    </View>
  ))
