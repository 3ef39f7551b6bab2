import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native'
import { IcLeftBack } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { themeStyles, tw } from '@/theme'
import { RoundButton } from '@/widgets/buttons/RoundButton'
import { Segments } from '@/widgets/choices/Segments'
import { HeartButton } from '@/widgets/hearts/HeartButton'

interface Props {
  selectedTab: number
  onSelect(tab: number): void
  /** Set at the top of the screen: the bar then shows the buttons that have scrolled away, too. */
  isHeader: boolean
  /** The height of the status bar. */
  inset: number
  /** The experience's name. */
  name?: string
  isSaved: boolean
  onSave(): void
  /** Read by `ScrollView`, which puts the style of a sticky child on the box that it draws around it. */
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
        <Segments
          tabs={tabs}
          selected={selectedTab}
          onSelect={onSelect}
          style={{ marginHorizontal: shown.interpolate({ inputRange: [0, 1], outputRange: [16, 56] }) }}
        />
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
  button: { position: 'absolute', top: 8 },
})
