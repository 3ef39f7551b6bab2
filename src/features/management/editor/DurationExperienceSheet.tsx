import type { Ref } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'
import { StepSlider } from './StepSlider'

/** In hours; 3 stands for anything above 2.5. */
export type Duration = [hours: number]
const steps = [0.5, 1, 1.5, 2, 2.5, 3]

export const hoursText = (hours: number) => (hours === 3 ? '2.5+' : String(hours))

interface Props {
  ref: Ref<SheetHandle>
  value: Duration
  onValueChange(value: Duration): void
  /** Called when "Save" is pressed. */
  duration(value: Duration): void
}

export function DurationExperienceSheet({ ref, value, onValueChange, duration }: Props) {
  const title = translator.t('label_duration')
  const text = translator.count(hoursText(value[0]), 'label_hour')
  return (
    <Sheet ref={ref} label={title}>
      {(_, close) => (
        <>
          <SheetTitle containerStyle={tw`mb-4 mt-2`}>{title}</SheetTitle>
          <Typography type="Body-Semibold" color="blue50" style="text-center" containerStyle="mb-3">
            {text}
          </Typography>
          <StepSlider
            label={title}
            text={text}
            steps={steps}
            value={value[0]}
            onChange={(hours) => onValueChange([hours])}
          />
          <View aria-hidden style={tw`mx-3 mb-8 mt-1 flex-row justify-between`}>
            {steps.map((hours) => (
              <Typography
                key={hours}
                type="xSmall-Regular"
                color="black40"
                style="text-center"
                containerStyle="-mx-5 w-10"
              >
                {hoursText(hours)}
              </Typography>
            ))}
          </View>
          <Button
            text={translator.t('save')}
            onPress={() => {
              duration(value)
              close()
            }}
          />
        </>
      )}
    </Sheet>
  )
}
