import { act, render } from '@testing-library/react-native'
import type { ReactElement, ReactNode } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { SheetHost } from './SheetHost'
// Loaded before the test's time begins to run.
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

/** For tests: draws a screen below the host of its sheets. */
export const renderSheets = (screen: ReactElement) => render(screen, { wrapper: WithSheets })

/** Until a sheet has slid away; needs fake timers. */
export const slideAway = () => act(() => jest.advanceTimersByTime(500))
