import { colors } from '../../theme'

/** Fades beside the code: many pictures of a list may arrive while it scrolls. */
export const Veil = ({ isOpen }: { isOpen: boolean }) => (
  <div
    style={{
      position: 'absolute',
      inset: 0,
      backgroundColor: colors.iceBlue,
      pointerEvents: 'none',
      opacity: isOpen ? 0 : 1,
      transition: 'opacity 150ms',
    }}
  />
)
