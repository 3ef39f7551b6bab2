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
  /** Draws the content afresh, without what was typed or chosen in it. */
  _resetState(): void
}

export interface SheetProps<Value = undefined> extends Omit<SheetLook, 'label'> {
  ref?: Ref<SheetHandle<Value>>
  /** What screen readers call the sheet; a function gets the value that the sheet was opened with. */
  label?: string | ((value: Value) => string | undefined)
  /** Called once the sheet has closed, whatever closed it. */
  closeFnc?(): void
  /** For a sheet that the whole app shares: it belongs to the screen from which it is opened. */
  belongsToFrontScreen?: boolean
  /** The content, or a function that makes it from the value that the sheet was opened with. */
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
 * A panel that slides up from the bottom edge. It stands among a screen's content but draws nothing there:
 * while it is open, `SheetHost` draws its content above the whole app.
 */
export function Sheet<Value = undefined>({
  ref,
  closeFnc,
  belongsToFrontScreen,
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
        screen: belongsToFrontScreen ? service.getCurrentKey() : route,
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
