import dayjs from 'dayjs'
import { type ChangeEvent, type KeyboardEvent, useEffect, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { translator } from '@/i18n'
import { colors } from '@/theme/colors'
import { fonts } from '@/theme/fonts'
import { PickerSheet } from './PickerSheet'
import type { DatePickerProps } from './types'

/** A calendar to choose the day, and the browser's own field for the time. */
export const DatePicker = (props: DatePickerProps) => {
  const { mode = 'date', value, minimumDate, maximumDate, onConfirm, onCancel } = props
  const [day, setDay] = useState(dayjs(value).format('YYYY-MM-DD'))
  const [time, setTime] = useState(dayjs(value).format('HH:mm'))

  const confirm = () => {
    const chosen = dayjs(`${day}T${time}`).toDate()
    if (minimumDate && chosen < minimumDate) onConfirm(minimumDate)
    else if (maximumDate && chosen > maximumDate) onConfirm(maximumDate)
    else onConfirm(chosen)
  }
  // The value is empty while somebody is still typing.
  const take = (set: (text: string) => void) => (event: ChangeEvent<HTMLInputElement>) =>
    event.target.value && set(event.target.value)
  const onKeyDown = ({ key }: KeyboardEvent) => key === 'Enter' && confirm()

  return (
    <PickerSheet onConfirm={confirm} onCancel={onCancel}>
      {mode !== 'time' && (
        <>
          <View style={styles.chosen}>
            <Text style={styles.title}>{dayjs(day).format('D MMMM YYYY')}</Text>
            {/* Lies invisibly on the date: a tap opens the browser's own way to type or choose one. */}
            <input
              data-testid="date-field"
              type="date"
              aria-label={translator.t('label_choose_date')}
              // The Tab key leaves out this invisible field and goes to the calendar.
              tabIndex={-1}
              value={day}
              onChange={take(setDay)}
              style={typing}
            />
          </View>
          <Days of={day} onChoose={setDay} {...{ minimumDate, maximumDate }} />
        </>
      )}
      {mode !== 'date' && (
        <input
          data-testid="time-field"
          type="time"
          aria-label={translator.t('label_choose_time')}
          value={time}
          onChange={take(setTime)}
          onKeyDown={onKeyDown}
          style={timeField}
        />
      )}
    </PickerSheet>
  )
}

interface DaysProps extends Pick<DatePickerProps, 'minimumDate' | 'maximumDate'> {
  /** The chosen day. Its month shows first. */
  of: string
  onChoose(day: string): void
}

function Days({ of: chosen, minimumDate, maximumDate, onChoose }: DaysProps) {
  const [month, setMonth] = useState(dayjs(chosen).startOf('month'))
  useEffect(() => setMonth(dayjs(chosen).startOf('month')), [chosen])

  const turn = (months: number, arrow: string) => {
    const other = month.add(months, 'month')
    return (
      <Pressable
        role="button"
        aria-label={other.format('MMMM YYYY')}
        style={styles.arrow}
        onPress={() => setMonth(other)}
      >
        <Text style={styles.turn}>{arrow}</Text>
      </Pressable>
    )
  }
  return (
    <View style={styles.month}>
      <View style={styles.head}>
        {turn(-1, '‹')}
        <Text style={styles.name}>{month.format('MMMM YYYY')}</Text>
        {turn(1, '›')}
      </View>
      <View role="toolbar" style={styles.days}>
        {[0, 1, 2, 3, 4, 5, 6].map((weekday) => (
          <View key={weekday} aria-hidden style={styles.box}>
            <Text style={styles.weekday}>{dayjs().day(weekday).format('dd')}</Text>
          </View>
        ))}
        <View style={{ width: `${(month.day() * 100) / 7}%` }} />
        {Array.from({ length: month.daysInMonth() }, (_, i) => {
          const day = month.date(i + 1)
          const text = day.format('YYYY-MM-DD')
          const isOut = day.isBefore(minimumDate ?? day, 'day') || day.isAfter(maximumDate ?? day, 'day')
          const isChosen = text === chosen
          return (
            <Pressable
              key={text}
              role="button"
              aria-label={day.format('D MMMM YYYY')}
              aria-pressed={isChosen}
              disabled={isOut}
              style={styles.box}
              onPress={() => onChoose(text)}
            >
              <View style={[styles.day, isChosen && styles.chosenDay]}>
                <Text style={[styles.number, isOut && styles.out, isChosen && styles.chosenNumber]}>
                  {i + 1}
                </Text>
              </View>
            </Pressable>
          )
        })}
      </View>
    </View>
  )
}

const typing = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  opacity: 0,
  cursor: 'pointer',
} as const

const timeField = {
  alignSelf: 'center',
  border: `1px solid ${colors.black20}`,
  borderRadius: 12,
  font: `20px ${fonts.poppinsRegular}`,
  margin: '8px 20px 16px',
  padding: '12px 16px',
}

const styles = StyleSheet.create({
  chosen: { alignSelf: 'center', paddingHorizontal: 20, paddingVertical: 8 },
  title: { fontFamily: fonts.poppinsSemibold, fontSize: 20, lineHeight: 26, color: colors.black60 },
  month: { paddingHorizontal: 16, paddingBottom: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontFamily: fonts.poppinsSemibold, fontSize: 14, color: colors.black60 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  turn: { fontFamily: fonts.poppinsRegular, fontSize: 30, lineHeight: 36, color: colors.blue50 },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  box: { width: `${100 / 7}%`, height: 44, alignItems: 'center', justifyContent: 'center' },
  weekday: { fontFamily: fonts.poppinsRegular, fontSize: 12, color: colors.black40 },
  day: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  chosenDay: { backgroundColor: colors.blue50 },
  number: { fontFamily: fonts.poppinsRegular, fontSize: 14, color: colors.black60 },
  chosenNumber: { fontFamily: fonts.poppinsSemibold, color: colors.white },
  out: { color: colors.black30 },
})
