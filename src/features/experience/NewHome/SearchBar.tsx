import { StyleSheet, View, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IcSearch } from '@/asset/icons/actions'
import { IcNotification } from '@/asset/icons/menus'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useMember } from '@/state/useMember'
import { colors } from '@/theme'
import { SearchRow } from '../search/SearchRow'
import { searchHeight } from './useHomeHeader'

interface Props extends Pick<ViewProps, 'onLayout'> {
  isAllNotificationRead: unknown
}

const openSearch = () => service.navigate(name.EXPERIENCE_HOME_SEARCH)

/** Includes the height of the status bar: when the header has collapsed, this bar is at the very top. */
export function SearchBar({ isAllNotificationRead, onLayout }: Props) {
  const { top } = useSafeAreaInsets()
  const asMember = useMember()
  return (
    <View onLayout={onLayout} style={[styles.bar, { height: top + searchHeight }]}>
      <SearchRow
        icon={<IcSearch />}
        onSearch={openSearch}
        label={translator.t('SCREEN_TITLE_notification')}
        onPress={() => asMember(() => service.navigate(name.NOTIFICATION))}
      >
        <IcNotification />
        {!isAllNotificationRead && <View testID="unread" style={styles.dot} />}
      </SearchRow>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'flex-end', paddingHorizontal: 20, paddingBottom: 12, pointerEvents: 'box-none' },
  dot: {
    position: 'absolute',
    top: 10,
    right: 12,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.yellow50,
  },
})
