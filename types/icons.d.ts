// The package declares no types for its single icons.
declare module '@tabler/icons-react-native/*' {
  const Icon: import('react').ComponentType<{
    width?: number
    height?: number
    color?: string
    strokeWidth?: number
    'aria-hidden'?: boolean
  }>
  export default Icon
}
