import type { Ref } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Button } from '@/widgets/buttons/Button'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { Loaded } from '@/widgets/empty/Loaded'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import type { FeedbackCategory } from '../records'

interface Props {
  ref: Ref<SheetHandle>
  topics: FeedbackCategory[]
  load: LoadState
  chosen: number
  onChoose(id: number): void
}

/** Lets people choose a topic for their feedback. The tapped one stays chosen, however the sheet closes. */
export function TopicSheet({ ref, topics, load, chosen, onChoose }: Props) {
  const title = translator.t('select_feedback_topic')
  return (
    <Sheet ref={ref} withCloseButton closeOnBack={false} label={title}>
      {(_, close) => (
        <>
          <SheetTitle containerStyle={tw`mb-4`}>{title}</SheetTitle>
          <Loaded
            of={{ ...load, isLoaded: topics.length > 0 || load.isLoaded }}
            placeholder={<Placeholder />}
          >
            <View
              accessibilityRole="radiogroup"
              accessibilityLabel={title}
              style={tw`border-t border-outline pt-2`}
            >
              {topics.map(({ category_id, name }) => (
                <ChoiceRow
                  key={category_id}
                  role="radio"
                  label={name}
                  active={category_id === chosen}
                  onPress={() => onChoose(category_id)}
                />
              ))}
            </View>
          </Loaded>
          <Button text={translator.t('choose')} marginTop={24} disabled={!chosen} onPress={close} />
        </>
      )}
    </Sheet>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-5 py-3">
    {['w-3/4', 'w-1/2', 'w-2/3', 'w-1/2'].map((width, i) => (
      <Grey key={i} style={`h-5 rounded-2 ${width}`} />
    ))}
  </Shimmer>
)
