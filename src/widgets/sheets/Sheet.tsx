import { NavigationRouteContext } from '@react-navigation/native'
import {
  Fragment,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
} from 'react'
import { Keyboard } from 'react-native'
import { service } from '@/navigation/service'
import { openSheets, type SheetLook } from './openSheets'

export interface SheetHandle<Value = undefined> {
  _onOpen(...value: undefined extends Value ? [Value?] : [Value]): void
  _onClose(): void
  /** The content starts afresh. */
  _resetState(): void
}

export interface SheetProps<Value = undefined> extends Omit<SheetLook, 'label'> {
  ref?: Ref<SheetHandle<Value>>
  /** What screen readers call it, for some by the value that it was opened with. */
  label?: string | ((value: Value) => string | undefined)
  /** Called once the sheet has closed, whatever closed it. */
  closeFnc?(): void
  /** The whole app shares it, but what it says belongs to the screen on which it opens. */
  isOfFront?: boolean
  /** The content, or what makes it from the value that the sheet was opened with. */
  children?: ReactNode | ((value: Value, close: () => void) => ReactNode)
}

interface Opening<Value> {
  id: number
  contentKey: number
  value: Value
  screen: unknown
}

let count = 0

/**
 * A panel that slides up from the bottom edge. It stands among a screen's content but draws nothing there: while it is
 * open, `SheetHost` draws its content above the whole app.
 */
export function Sheet<Value = undefined>({
  ref,
  closeFnc,
  isOfFront,
  label,
  children,
  ...look
}: SheetProps<Value>) {
  const opening = useRef<Opening<Value>>(undefined)
  const isMounted = useRef(false)
  const route = use(NavigationRouteContext)?.key
  const [, redraw] = useReducer((drawn: number) => drawn + 1, 0)

  useImperativeHandle(ref, () => ({
    _onOpen(...[value]) {
      Keyboard.dismiss()
      const shown = openSheets.find(opening.current?.id)
      opening.current = {
        id: shown?.isOpen ? shown.id : ++count,
        contentKey: ++count,
        value: value as Value,
        screen: isOfFront ? service.getCurrentKey() : route,
      }
      redraw()
    },
    _onClose() {
      if (openSheets.find(opening.current?.id)) openSheets.close(opening.current?.id)
      else opening.current = undefined
    },
    _resetState() {
      if (!opening.current) return
      opening.current = { ...opening.current, contentKey: ++count }
      redraw()
    },
  }))

  useLayoutEffect(() => {
    if (!opening.current) return
    const { id, contentKey, value, screen } = opening.current
    const content = typeof children === 'function' ? children(value, () => openSheets.close(id)) : children
    openSheets.draw({
      ...look,
      label: typeof label === 'function' ? label(value) : label,
      id,
      screen,
      isOpen: true,
      content: <Fragment key={contentKey}>{content}</Fragment>,
      onClosed() {
        if (opening.current?.id === id) opening.current = undefined
        if (isMounted.current) closeFnc?.()
      },
    })
  })

  useLayoutEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
      openSheets.close(opening.current?.id)
    }
  }, [])
  return null
}
