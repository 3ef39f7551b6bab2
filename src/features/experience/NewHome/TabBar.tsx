import dayjs from 'dayjs'
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IcChevronDown } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, themeStyles } from '@/theme'
import { today } from '@/utilities/time'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { TabPills } from '@/widgets/choices/TabPills'
import { Typography } from '@/widgets/text/Typography'

interface TabBarProps {
  routes: readonly { key: string; title: string }[]
  index: number
  setIndex(index: number): void
  onPressOpenCalendar: () => void
  /** "YYYY-MM-DD"; null for today. */
  selectedFilterDate: string | null
  experienceType: { online?: string } | null
}

const chipText = (date: string | null) =>
  date && date !== today() ? dayjs(date).format('DD MMM') : translator.tCA('today')

const TabBar = (props: TabBarProps) => (
  <View style={styles.bar}>
    <View style={styles.top}>
      <Typography type="Heading3" role="heading" numberOfLines={2} containerStyle={styles.title}>
        {translator.tCA('explore_all_experience')}
      </Typography>
      <TouchableOpacity onPress={props.onPressOpenCalendar} boxProps={{ style: styles.chip }}>
        <Typography type="Small-Semibold" color="blue50">
          {chipText(props.selectedFilterDate)}
        </Typography>
        <IcChevronDown width={16} height={16} stroke={colors.blue50} />
      </TouchableOpacity>
    </View>
    {props.experienceType?.online !== 'empty' && (
      <TabPills
        titles={props.routes.map(({ title }) => title)}
        index={props.index}
        onSelect={props.setIndex}
      />
    )}
  </View>
)

export interface TabBarHandle {
  show(isShown: boolean): void
}

/** Lets `useHomeHeader` show or hide a tab bar through its `ref`, without drawing the home again. */
function useShown(ref: Ref<TabBarHandle>, isShownFirst: boolean) {
  const [isShown, show] = useState(isShownFirst)
  useImperativeHandle(ref, () => ({ show }), [])
  return isShown
}

/** The tab bar in the list. While the sticky one covers it, the Tab key and screen readers skip it. */
export function ListTabBar({ ref, ...props }: TabBarProps & { ref: Ref<TabBarHandle> }) {
  const isShown = useShown(ref, true)
  return (
    <View aria-hidden={!isShown} {...{ inert: !isShown }}>
      <TabBar {...props} />
    </View>
  )
}

/** The same tab bar in the header. It shows while the one in the list is out of sight. */
export function StickyTabBar({ ref, ...props }: TabBarProps & { ref: Ref<TabBarHandle> }) {
  return (
    useShown(ref, false) && (
      <View style={styles.sticky}>
        <TabBar {...props} />
      </View>
    )
  )
}

const styles = StyleSheet.create({
  bar: { paddingTop: 12, paddingBottom: 8, paddingHorizontal: 20, gap: 8 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  chip: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44 },
  sticky: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    backgroundColor: colors.white,
    ...themeStyles.bottomShadow,
  },
})
