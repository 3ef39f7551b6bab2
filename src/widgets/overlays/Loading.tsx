import { type ComponentProps, type Ref, useImperativeHandle, useState } from 'react'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { tw } from '@/theme'
import { UploadProgress } from '../media/UploadProgress'
import { Blocker } from './Blocker'
import { globalOverlay } from './globalOverlay'
import { DoubleTapShield } from './TapShield'

type Upload = ComponentProps<typeof UploadProgress>

interface Handle {
  /** With `upload`, the progress shows, and a way to cancel if `onGiveUp` is given. */
  show(upload?: Upload): void
  hide(): void
}

/** Takes every touch while a request runs. Calls are not counted: the first `hide` hides it. */
export const Loading = globalOverlay<Handle>(['show', 'hide'], ({ ref }: { ref: Ref<Handle> }) => {
  const [shown, setShown] = useState<{ upload?: Upload }>()
  useImperativeHandle(
    ref,
    () => ({ show: (upload) => setShown({ upload }), hide: () => setShown(undefined) }),
    [],
  )
  return (
    shown && (
      <Blocker>
        {shown.upload && (
          <SafeAreaView edges={['bottom']} style={tw`absolute inset-x-0 bottom-0`}>
            <View style={tw`m-2 rounded-4 bg-white px-4 pb-3 pt-6`}>
              <UploadProgress {...shown.upload} />
              {/* "Cancel" appears where "Send" was. */}
              <DoubleTapShield />
            </View>
          </SafeAreaView>
        )}
      </Blocker>
    )
  )
})
