import { View } from 'react-native'
import { IcToggleOff, IcToggleOn } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  active?: boolean
  hasSlot?: boolean
  addSlot(): void
  onChangeToggle(): void
}

/** A switch to separate prices for each slot; where there are no slots yet, a link to add the first. */
export function InfoTicketPerSlotCell({ active = false, hasSlot = true, addSlot, onChangeToggle }: Props) {
  const { t } = translator
  return (
    <View style={tw`gap-2 rounded-3 bg-yellow10 p-4`}>
      {!active && (
        <>
          <Typography type="Small-Semibold">{t('tickets_per_slot')}</Typography>
          <Typography type="xSmall-Regular" style="leading-[18px]">
            {t(hasSlot ? 'desc_tickets_per_slot' : 'desc_doest_slot')}
          </Typography>
        </>
      )}
      {hasSlot ? (
        <View style={tw`flex-row items-center justify-between gap-4`}>
          <Typography type="Small-Regular" containerStyle="shrink">
            {t('use_ticket_per_slot')}
          </Typography>
          <TouchableOpacity
            accessibilityRole="switch"
            aria-checked={active}
            accessibilityLabel={t('use_ticket_per_slot')}
            boxProps={{ style: tw`min-h-11 justify-center` }}
            onPress={onChangeToggle}
          >
            {active ? <IcToggleOn fill={colors.yellow50} /> : <IcToggleOff />}
          </TouchableOpacity>
        </View>
      ) : (
        <Typography
          type="Small-Semibold"
          color="blue50"
          containerStyle="min-h-11 justify-center"
          onPress={addSlot}
        >
          {t('add_booking_slot')}
        </Typography>
      )}
    </View>
  )
}
