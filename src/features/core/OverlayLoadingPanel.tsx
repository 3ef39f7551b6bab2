import { useEffect } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { service } from '../../navigation/service'
import { statusbar } from '../../navigation/statusbar'
import { isLoadingGlobal } from '../../state/globalSelectors'
import { colors, tw } from '../../theme'
import { ActivityIndicator } from '../../widgets'

/** Covers the whole app while one of the operations runs that nothing may interrupt. */
export function OverlayLoadingPanel() {
  const isLoading = useSelector(isLoadingGlobal)
  useEffect(() => statusbar(isLoading ? 'modal' : service.getCurrentRoute()), [isLoading])
  if (!isLoading) return null
  return (
    <View style={tw`absolute inset-0 bg-overlay`} testID="loading-overlay">
      <ActivityIndicator size={36} color={colors.blue50} />
    </View>
  )
}
