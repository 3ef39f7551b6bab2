import { type Ref, useImperativeHandle, useState } from 'react'
import { Pressable, View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { KeyboardAvoidingView } from '@/widgets/base/KeyboardAvoidingView'
import { Button } from '@/widgets/buttons/Button'
import { CloseOnNavigation } from '@/widgets/overlays/CloseOnNavigation'
import { globalOverlay } from '@/widgets/overlays/globalOverlay'
import { Layer } from '@/widgets/overlays/Layer'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import { TextBox } from '@/widgets/sheets/TextBox'
import { Typography } from '@/widgets/text/Typography'

const longest = 20

interface Question {
  title: string
  name: string
  /** The caller keeps the typed name, to offer it again if the dialog is closed without saving. */
  onChange(name: string): void
  onSave(name: string): void
}

interface Handle {
  ask(question: Question): void
}

/** Asks for the name of a collection. */
export const NameDialog = globalOverlay<Handle>(['ask'], ({ ref }: { ref: Ref<Handle> }) => {
  const [question, setQuestion] = useState<Question>()
  useImperativeHandle(ref, () => ({ ask: setQuestion }))
  if (!question) return null

  const { title, name, onChange, onSave } = question
  const { t, tCA } = translator
  const close = () => setQuestion(undefined)
  const save = () => {
    if (!name) return
    close()
    onSave(name)
  }
  return (
    <Layer kind="picker" label={title} onBack={close}>
      <CloseOnNavigation onLeave={close} />
      <Pressable aria-hidden tabIndex={-1} style={tw`absolute inset-0 bg-overlay50`} onPress={close} />
      <KeyboardAvoidingView pointerEvents="box-none" style={tw`justify-center px-5`}>
        <View style={tw`rounded-4 bg-white p-5`}>
          <View style={tw`flex-row items-center justify-between gap-4 mb-4`}>
            <Typography type="Heading3" role="heading" containerStyle="shrink">
              {title}
            </Typography>
            <CloseButton onPress={close} />
          </View>
          <TextBox
            autoFocus
            placeholder={t('name')}
            maxLength={longest}
            value={name}
            onChangeText={(typed) => {
              setQuestion({ ...question, name: typed })
              onChange(typed)
            }}
            onSubmitEditing={save}
          />
          <Typography type="xSmall-Regular" color="black40" style="text-right" containerStyle="mt-1 mb-4">
            {`${name.length}/${longest}`}
          </Typography>
          <Button text={tCA('save')} disabled={!name} onPress={save} />
        </View>
      </KeyboardAvoidingView>
    </Layer>
  )
})
