import type { ViewStyle } from 'react-native'

/** The white highlight that sweeps over a loading placeholder. */
export const highlight: ViewStyle = {
  backgroundImage:
    'linear-gradient(90deg, rgba(255,255,255,0) 0%, rgba(255,255,255,0.7) 50%, rgba(255,255,255,0) 100%)',
  pointerEvents: 'none',
}
