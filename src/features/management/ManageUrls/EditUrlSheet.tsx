import { type Ref, useState } from 'react'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { TextBox } from '@/widgets/sheets/TextBox'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** Opened with the present text. */
  ref?: Ref<SheetHandle<string>>
  label?: string
  desc?: string
  /** A hint under the field. */
  label_desc?: string
  placeholder?: string
  onSave(text: string): void
}

/** Asks for a link, or for the place to meet. */
export function EditUrlSheet({ ref, label = translator.t('title_edit_url'), ...props }: Props) {
  return (
    <Sheet<string> ref={ref} margin={20} label={label}>
      {(text, close) => (
        <Editor
          {...props}
          label={label}
          text={text}
          onSave={(changed) => {
            props.onSave(changed)
            close()
          }}
        />
      )}
    </Sheet>
  )
}

function Editor({ text, label, ...props }: Omit<Props, 'ref'> & { text: string }) {
  const [value, setValue] = useState(text)
  const { desc = translator.t('desc_edit_url'), placeholder } = props
  return (
    <>
      <SheetTitle containerStyle={tw`my-4`}>{label}</SheetTitle>
      <Typography type="Small-Semibold" containerStyle="mb-2">
        {desc}
      </Typography>
      <TextBox accessibilityLabel={desc} placeholder={placeholder} value={value} onChangeText={setValue} />
      {!!props.label_desc && (
        <Typography type="xSmall-Regular" color="black40" containerStyle="mt-2">
          {props.label_desc}
        </Typography>
      )}
      <Button
        text={translator.t('save')}
        marginTop={24}
        disabled={!value}
        onPress={() => props.onSave(value)}
      />
    </>
  )
}
