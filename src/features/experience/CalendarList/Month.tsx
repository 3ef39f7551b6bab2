import dayjs from 'dayjs'
import { memo } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { colors, fonts, tw } from '@/theme'
import { today } from '@/utilities/time'
import { selectedState } from '@/widgets/base/selectedState'
import { Typography } from '@/widgets/text/Typography'
import type { Day } from './days'

interface DayProps extends Day {
  isChosen: boolean
  onPress(date: string): void
}

const DayBox = memo(({ date, isDisabled, isChosen, onPress }: DayProps) => {
  const day = dayjs(date)
  const isFilled = isChosen && !isDisabled
  const isToday = date === today()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={day.format('dddd, D MMMM YYYY')}
      {...selectedState(isChosen)}
      disabled={isDisabled}
      style={styles.box}
      onPress={() => onPress(date)}
    >
      {({ pressed }) => (
        <View style={[styles.circle, pressed && styles.pressed, isFilled && styles.filled]}>
          <Text
            maxFontSizeMultiplier={1.3}
            style={[
              styles.digits,
              isToday && styles.today,
              isFilled && styles.chosen,
              isDisabled && styles.closed,
            ]}
          >
            {day.date()}
          </Text>
        </View>
      )}
    </Pressable>
  )
})

interface Props {
  title: string
  weeks: (Day | undefined)[][]
  /** Only set if the day is in this month, so that choosing a day draws no other month again. */
  chosen?: string
  onPress(date: string): void
}

export const Month = memo(({ title, weeks, chosen, onPress }: Props) => (
  <View style={tw`pt-6`}>
    <Typography role="heading" type="Body-Semibold" containerStyle="px-3 pb-2">
      {title}
    </Typography>
    {weeks.map((week, i) => (
      <View key={i} style={tw`flex-row`}>
        {week.map((day, weekday) =>
          day ? (
            <DayBox key={weekday} {...day} isChosen={day.date === chosen} onPress={onPress} />
          ) : (
            <View key={weekday} style={styles.box} />
          ),
        )}
      </View>
    ))}
  </View>
))

const styles = StyleSheet.create({
  box: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: colors.blue10 },
  filled: { backgroundColor: colors.blue },
  digits: { fontFamily: fonts.poppinsMedium, fontSize: 16, lineHeight: 22, color: colors.black60 },
  today: { fontFamily: fonts.poppinsBold, color: colors.blue },
  chosen: { fontFamily: fonts.poppinsSemibold, color: colors.white },
  closed: { fontFamily: fonts.poppinsRegular, color: colors.black70 },
})
