import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native'
import { IcLeftBack } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { service } from '../../../navigation/service'
import { colors, themeStyles, tw } from '../../../theme'
import { TouchableOpacity, Typography } from '../../../widgets'
import { HeartButton } from '../cards/HeartButton'
import { RoundButton } from '../cards/RoundButton'

interface Props {
  selectedTab: number
  onSelect(tab: number): void
  /** At the top of the screen it is the header: it makes room for the buttons that went with the picture. */
  isHeader: boolean
  /** Of the system's bar, which a header has above it. */
  inset: number
  /** Of the experience. */
  name?: string
  isSaved: boolean
  onSave(): void
  /** For the scroll view: it gives the style of what sticks to the box around it. */
  style?: ViewStyle
}

const tabs = ['details', 'reviews'] as const

export function TabBar({ selectedTab, onSelect, isHeader, inset, name, isSaved, onSave }: Props) {
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(shown, { toValue: isHeader ? 1 : 0, duration: 180, useNativeDriver: false }).start()
  }, [isHeader])

  return (
    <View
      style={[
        { paddingTop: inset, pointerEvents: 'box-none' },
        isHeader && [tw`bg-white`, themeStyles.boxShadow],
      ]}
    >
      <View style={[tw`bg-white py-2`, !isHeader && tw`rounded-t-5`]}>
        <Animated.View
          role="tablist"
          style={[
            styles.track,
            { marginHorizontal: shown.interpolate({ inputRange: [0, 1], outputRange: [16, 56] }) },
          ]}
        >
          {tabs.map((tab, i) => (
            <TouchableOpacity
              key={tab}
              accessibilityRole="tab"
              aria-selected={i === selectedTab}
              hitSlop={{ top: 4, bottom: 4 }}
              style={[tw`fill rounded-5`, i === selectedTab && [tw`bg-white`, themeStyles.cardShadow]]}
              boxProps={{ style: tw`fill items-center justify-center` }}
              onPress={() => onSelect(i)}
            >
              <Typography type="Small-Semibold" color={i === selectedTab ? 'blue50' : 'black40'}>
                {translator.t(tab)}
              </Typography>
            </TouchableOpacity>
          ))}
        </Animated.View>
        {isHeader && (
          <>
            <Animated.View style={[styles.button, { left: 6, opacity: shown }]}>
              <RoundButton
                icon={<IcLeftBack width={20} height={20} />}
                label={translator.t('back')}
                onPress={service.goBack}
              />
            </Animated.View>
            <Animated.View style={[styles.button, { right: 6, opacity: shown }]}>
              <HeartButton name={name} isSaved={isSaved} onPress={onSave} />
            </Animated.View>
          </>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  track: { height: 44, flexDirection: 'row', padding: 4, borderRadius: 22, backgroundColor: colors.blackNew },
  button: { position: 'absolute', top: 8 },
})
