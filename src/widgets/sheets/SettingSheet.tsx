import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { IcEditPencil, IcTrash } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { type ColorName, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { SwitchNew } from '../choices/SwitchNew'
import { Typography } from '../text/Typography'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetTitle } from './SheetTitle'

interface Entry {
  icon: ReactNode
  text: string
  color?: ColorName
  onPress(): void
}

interface Props<Value> {
  ref?: Ref<SheetHandle<Value>>
  title?: string
  closeFnc?(): void
  /** The menu for the value that the sheet was opened with. */
  entries(value: Value): Entry[]
  /** Above the entries. */
  children?: ReactNode | ((value: Value) => ReactNode)
}

/** A short menu of what can be done with one thing. */
export const SettingSheet = <Value = undefined>({
  ref,
  title = translator.t('setting'),
  closeFnc,
  entries,
  children,
}: Props<Value>) => (
  <Sheet<Value> ref={ref} closeFnc={closeFnc} withCloseButton margin={50} label={title}>
    {(value) => (
      <>
        <SheetTitle containerStyle={tw`mb-4`}>{title}</SheetTitle>
        {typeof children === 'function' ? children(value) : children}
        {entries(value).map(({ icon, text, color, onPress }) => (
          <TouchableOpacity
            key={text}
            boxProps={{ style: tw`flex-row items-center gap-3 py-3` }}
            onPress={onPress}
          >
            {icon}
            <Typography color={color} containerStyle="flex-1">
              {text}
            </Typography>
          </TouchableOpacity>
        ))}
      </>
    )}
  </Sheet>
)

type RuleId = number

interface PromoProps {
  /** Opened with the id of a discount or voucher. */
  ref?: Ref<SheetHandle<RuleId>>
  title?: string
  /** The switch is on if this is "Active". */
  statusToggle?: string
  onPressStatusToggle(id: RuleId): void
  onPressEditPromo(id: RuleId): void
  onPressDeletePromo(id: RuleId): void
}

/** The menu of a discount or voucher. It only reports the choice, and the screen acts on it. */
export function PromoSettingSheet({ ref, title, statusToggle, ...on }: PromoProps) {
  const { tCA } = translator
  const isActive = statusToggle === 'Active'
  return (
    <SettingSheet<RuleId>
      ref={ref}
      title={title}
      entries={(id) => [
        { icon: <IcEditPencil />, text: tCA('edit'), onPress: () => on.onPressEditPromo(id) },
        {
          icon: <IcTrash />,
          text: tCA('delete'),
          color: 'rasa50',
          onPress: () => on.onPressDeletePromo(id),
        },
      ]}
    >
      {(id) => (
        <View style={tw`gap-2 border-b border-black20 pb-4 mb-2`}>
          <Typography type="Small-Semibold">{tCA('discount_status')}</Typography>
          <View style={tw`flex-row items-center justify-between`}>
            <Typography color={isActive ? 'blue50' : 'black40'}>
              {tCA(isActive ? 'active' : 'not_active')}
            </Typography>
            <SwitchNew
              value={isActive}
              accessibilityLabel={tCA('discount_status')}
              onChange={() => on.onPressStatusToggle(id)}
            />
          </View>
        </View>
      )}
    </SettingSheet>
  )
}
