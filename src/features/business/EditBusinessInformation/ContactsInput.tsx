import { useRef, useState } from 'react'
import { View } from 'react-native'
import { IcClose } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Glyph } from '@/widgets/base/Glyph'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'
import { AddLink } from '../documents/AddLink'
import { type Contact, contacts } from '../documents/contacts'

interface Props {
  values: Record<Contact, string>
  onChange(contact: Contact, value: string): void
}

const all = Object.keys(contacts) as Contact[]
const known: Contact[] = ['website', 'facebook', 'instagram']

/** The contacts of a business, at most one of each kind. */
export function ContactsInput({ values, onChange }: Props) {
  const kindSheet = useRef<SheetHandle>(null)
  const valueSheet = useRef<SheetHandle>(null)
  const [shown, setShown] = useState(() => known.filter((each) => values[each]))
  const [kind, setKind] = useState<Contact>()
  const [value, setValue] = useState('')
  const { t } = translator

  function add() {
    if (!kind) return
    onChange(kind, value)
    setShown([...shown, kind])
    setKind(undefined)
    setValue('')
    valueSheet.current?._onClose()
    kindSheet.current?._onClose()
  }

  return (
    <View style={tw`gap-3`}>
      {shown.map((each) => (
        <View key={each} style={tw`gap-2`}>
          <Typography type="xSmall-Semibold">{contacts[each].label}</Typography>
          <View style={tw`min-h-12 flex-row items-center gap-3 rounded-3 bg-black10 px-4 py-2`}>
            <Typography type="Small-Regular" containerStyle="flex-1">
              {values[each]}
            </Typography>
            <TouchableOpacity
              accessibilityLabel={`${t('delete')} ${contacts[each].label}`}
              hitSlop={12}
              onPress={() => {
                onChange(each, '')
                setShown(shown.filter((other) => other !== each))
              }}
            >
              <IcClose width={18} height={18} />
            </TouchableOpacity>
          </View>
        </View>
      ))}
      <AddLink text={t('add_contact_list')} onPress={() => kindSheet.current?._onOpen()} />
      <DoubleTapShield key={shown.length} />
      <Sheet ref={kindSheet} withCloseButton label={t('select_business_contact_type')}>
        <SheetTitle containerStyle={tw`mb-4`}>{t('select_business_contact_type')}</SheetTitle>
        <View accessibilityRole="radiogroup">
          {all.map((each) => {
            const isTaken = shown.includes(each)
            return (
              <View key={each} style={isTaken && tw`opacity-40`} aria-disabled={isTaken}>
                <ChoiceRow
                  role="radio"
                  active={each === kind}
                  onPress={isTaken ? undefined : () => setKind(each)}
                >
                  <KindName kind={each} note={isTaken ? `(${t('already_added')})` : undefined} />
                </ChoiceRow>
              </View>
            )
          })}
        </View>
        <Button
          text={t('choose')}
          marginTop={24}
          disabled={!kind}
          onPress={() => valueSheet.current?._onOpen()}
        />
      </Sheet>
      <Sheet ref={valueSheet} withCloseButton closeOnBack={false} label={kind && t(contacts[kind].ask)}>
        {kind && (
          <>
            <SheetTitle containerStyle={tw`mb-6`}>{t(contacts[kind].ask)}</SheetTitle>
            <KindName kind={kind} />
            <InputTextNew<string>
              containerStyle="mt-3"
              placeholder={t(contacts[kind].ask)}
              value={value}
              onChangeText={setValue}
              onSubmitEditing={() => value && add()}
            />
            <Button text={t('add_contact')} marginTop={24} disabled={!value} onPress={add} />
          </>
        )}
      </Sheet>
    </View>
  )
}

const KindName = ({ kind, note }: { kind: Contact; note?: string }) => (
  <View style={tw`flex-1 flex-row items-center gap-3`}>
    <Glyph name={contacts[kind].icon} size={20} color={colors.black60} />
    <View style={tw`flex-1`}>
      <Typography type="Small-Regular">{contacts[kind].label}</Typography>
      {note && (
        <Typography type="xSmall-Regular" color="black40">
          {note}
        </Typography>
      )}
    </View>
  </View>
)
