import { type RefreshControlProps, RefreshControl as Spinner } from 'react-native'
import { colors } from '@/theme'
import { AppEvent } from '../events'

export const RefreshControl = (props: RefreshControlProps) => (
  <Spinner
    progressBackgroundColor={colors.white}
    colors={[colors.blue]}
    tintColor={colors.blue}
    {...props}
    onRefresh={() => {
      AppEvent.send('PULLED_DOWN')
      props.onRefresh?.()
    }}
  />
)
