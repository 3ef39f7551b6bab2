import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'

interface Props {
  ref: Ref<SheetHandle>
  title: string
  /** The text of the button that adds the file. */
  add: string
  isReady: boolean
  onAdd(): void
  children: ReactNode
}

/** A sheet to add a file with its description. Closed without adding, it keeps what was entered. */
export const FileSheet = ({ ref, title, add, isReady, onAdd, children }: Props) => (
  <Sheet ref={ref} height="full" closeOnBack={false} label={title}>
    {(_, close) => (
      <>
        <CloseButton onPress={close} />
        <SheetTitle containerStyle={tw`mb-6`}>{title}</SheetTitle>
        <View style={tw`grow gap-5`}>{children}</View>
        <Button
          text={add}
          marginTop={24}
          disabled={!isReady}
          onPress={() => {
            onAdd()
            close()
          }}
        />
      </>
    )}
  </Sheet>
)
