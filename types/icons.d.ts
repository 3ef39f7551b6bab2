// The package declares no types for icons that are imported one by one.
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
