import type { Ref } from 'react'
import { View } from 'react-native'
import { IcToggleOff, IcToggleOn } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { Counter } from './Counter'
import type { Count } from './tickets'

interface ChooseGuestSheetProps {
  ref?: Ref<SheetHandle>
  /** The chosen day, as text to show. */
  date?: string
  adult?: Count
  child?: Count
  minimalGuest?: Count
  maximalGuest?: Count
  privateGroup?: boolean
  isShowPrivateGroup?: boolean
  isExceedLimit?: boolean
  isExceedMinimalLimit?: boolean
  onMinAdult?(): void
  onMaxAdult?(): void
  onChangeAdult?(text: string): void
  onMinChild?(): void
  onMaxChild?(): void
  onChangeChild?(text: string): void
  onChangeGroup?(): void
  onSave?(): void
  closeFnc?(): void
}

/** Asks how many guests are coming. The caller holds the numbers and changes them in the callbacks. */
export const ChooseGuestSheet = ({ ref, closeFnc, ...props }: ChooseGuestSheetProps) => (
  <Sheet ref={ref} closeFnc={closeFnc} margin={30} label={translator.t('label_guest')}>
    {(_, close) => <Content {...props} close={close} />}
  </Sheet>
)

function Content({ close, ...props }: Omit<ChooseGuestSheetProps, 'ref' | 'closeFnc'> & { close(): void }) {
  const { adult = '', child = '', minimalGuest, maximalGuest, isShowPrivateGroup = true } = props
  const { isExceedLimit, isExceedMinimalLimit } = props
  const { t, tCA } = translator
  const adults = Number(adult)
  const children = Number(child)
  // Children count towards the smallest number of guests, too.
  const canBeFewer = !isExceedMinimalLimit && adults + children > Number(minimalGuest ?? 0)
  return (
    <>
      <View style={tw`items-center pb-4 pt-2`}>
        <Typography type="Heading3" role="heading">
          {t('label_guest')}
        </Typography>
        <Typography type="Small-Regular" color="blue" containerStyle="mt-1">
          {props.date}
        </Typography>
      </View>
      <Counter
        label={t('label_adult')}
        desc={t('label_adult_desc')}
        value={adult}
        canTakeAway={canBeFewer && adults > 1}
        canAdd={!isExceedLimit && adults < Number(maximalGuest ?? 0)}
        onTakeAway={props.onMinAdult}
        onAdd={props.onMaxAdult}
        onType={props.onChangeAdult}
      />
      <View style={tw`my-3 h-px bg-outline`} />
      <Counter
        label={t('label_child')}
        desc={t('label_child_desc')}
        value={child}
        canTakeAway={canBeFewer && children >= 1}
        canAdd={!isExceedLimit}
        onTakeAway={props.onMinChild}
        onAdd={props.onMaxChild}
        onType={props.onChangeChild}
      />
      {isShowPrivateGroup && <PrivateGroup isOn={!!props.privateGroup} onPress={props.onChangeGroup} />}
      <Button
        text={isShowPrivateGroup ? t('label_search_tickets') : tCA('apply')}
        disabled={Number.parseInt(String(adult), 10) < 1}
        marginTop={24}
        onPress={() => {
          props.onSave?.()
          close()
        }}
      />
    </>
  )
}

function PrivateGroup({ isOn, onPress }: { isOn: boolean; onPress?(): void }) {
  const { t } = translator
  const Mark = isOn ? IcToggleOn : IcToggleOff
  return (
    <View style={tw`mt-3 border-t border-outline pt-3`}>
      <TouchableOpacity
        accessibilityRole="switch"
        accessibilityLabel={t('label_allow_private_gorup')}
        aria-checked={isOn}
        boxProps={{ style: tw`min-h-11 flex-row items-center justify-between gap-3` }}
        onPress={() => onPress?.()}
      >
        <Typography type="Small-Semibold" containerStyle="shrink">
          {t('label_allow_private_gorup')}
        </Typography>
        <Mark />
      </TouchableOpacity>
      <Typography type="xSmall-Regular" color="black40">
        {t('desc_private_group')}
      </Typography>
    </View>
  )
}
