import { type RefreshControlProps, RefreshControl as Spinner } from 'react-native'
import { colors } from '@/theme'

export const RefreshControl = (props: RefreshControlProps) => (
  <Spinner progressBackgroundColor={colors.white} colors={[colors.blue]} tintColor={colors.blue} {...props} />
)
