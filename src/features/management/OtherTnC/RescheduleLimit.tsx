import { type Ref, useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { readAmount } from '@/utilities/money'
import { Button } from '@/widgets/buttons/Button'
import { RadioButtonOptionCell } from '@/widgets/cells/RadioButtonOptionCell'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { TextBox } from '@/widgets/sheets/TextBox'
import { Typography } from '@/widgets/text/Typography'
import type { DeadlineOption } from '../experience/setup'
import { daysOf } from '../terms/record'

interface Props {
  ref: Ref<SheetHandle>
  label?: string
  data: DeadlineOption[]
  /** The `id` of the chosen option. */
  activeValue?: string
  /** The name of the chosen option; for a number of days it is "5 hari sebelum" ("5 days before"). */
  rescheduleLimitName: string
  /** `position` is the option's index in `data`; for a typed number of days it is `data.length`. */
  onSelectedValue(option: DeadlineOption, position: number): void
}

const mostDays = 14

/** Until when guests can reschedule: one of a few options in hours, or a typed number of days. */
export function RescheduleLimit({ ref, label = translator.t('reschedule_timeout'), ...choice }: Props) {
  return (
    <Sheet ref={ref} label={label} withCloseButton>
      {(_, close) => (
        <>
          <SheetTitle containerStyle={tw`mb-3`}>{label}</SheetTitle>
          <Limits {...choice} close={close} />
        </>
      )}
    </Sheet>
  )
}

function Limits(props: Omit<Props, 'ref' | 'label'> & { close(): void }) {
  const { data, activeValue, rescheduleLimitName, onSelectedValue, close } = props
  const [typed, setTyped] = useState<string>()
  const { t } = translator
  const isOther = activeValue === 'other'
  const days = typed ?? (isOther ? daysOf(rescheduleLimitName) : '')

  function onChoose() {
    if (isOther) onSelectedValue({ id: 'other', name: `${days} hari sebelum` }, data.length)
    close()
  }

  return (
    <>
      <View accessibilityRole="radiogroup">
        {data.map((option, position) => (
          <RadioButtonOptionCell
            key={option.id}
            label={option.id === 'other' ? `${option.name} (${t('max_14_days')})` : option.name}
            active={option.id === activeValue}
            onPress={() => onSelectedValue(option, position)}
          />
        ))}
      </View>
      {isOther && (
        <TextBox
          value={days}
          placeholder={t('enter_day')}
          keyboardType="number-pad"
          boxStyle={tw`mt-2 items-center`}
          onChangeText={(text) => {
            const digits = readAmount(text)
            if (digits !== undefined) setTyped(Number(digits) > mostDays ? String(mostDays) : digits)
          }}
        >
          <Typography type="Small-Regular" color="black40" containerStyle="ml-2">
            {t('day')}
          </Typography>
        </TextBox>
      )}
      <Button text={t('choose')} marginTop={16} onPress={onChoose} />
    </>
  )
}
