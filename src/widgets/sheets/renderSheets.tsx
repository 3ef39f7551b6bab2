import { act, render } from '@testing-library/react-native'
import type { ReactElement, ReactNode } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { SheetHost } from './SheetHost'
// Loaded in advance: otherwise a test would have to wait until `SheetHost` has imported it.
import './SheetStage'

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
}

const WithSheets = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={phone}>
    {children}
    <SheetHost />
  </SafeAreaProvider>
)

/** For tests: draws a screen together with the host of its sheets. */
export const renderSheets = (screen: ReactElement) => render(screen, { wrapper: WithSheets })

/** Waits until a sheet has slid away; needs fake timers. */
export const slideAway = () => act(() => jest.advanceTimersByTime(500))
