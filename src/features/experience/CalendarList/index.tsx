import { useRef } from 'react'
import { type LayoutChangeEvent, type ScrollViewInstance, View } from 'react-native'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Typography } from '@/widgets/text/Typography'
import { shownMonths } from './days'
import { Month } from './Month'
import { type CalendarListProps, useCalendarList } from './useCalendarList'

/** Sunday first. */
const weekdays = { en: [...'SMTWTFS'], id: [...'MSSRKJS'] }

export default function CalendarList(props: CalendarListProps) {
  const { date, months, choose, goOn } = useCalendarList(props)
  const { from, disabledDays } = props.route.params ?? {}
  const { locale, tCA } = translator

  const scroll = useRef<ScrollViewInstance>(null)
  const isPlaced = useRef(false)
  const firstInSight = months.length - shownMonths
  function showFirst({ nativeEvent }: LayoutChangeEvent) {
    if (!isPlaced.current) scroll.current?.scrollTo({ y: nativeEvent.layout.y, animated: false })
    isPlaced.current = true
  }

  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`px-2 pt-0 pb-6`}
      scrollViewProps={{ ref: scroll }}
      ListHeaderComponent={
        <View aria-hidden style={tw`flex-row border-b border-outline px-2 py-3`}>
          {weekdays[locale].map((letter, weekday) => (
            <Typography
              key={weekday}
              type="Small-Semibold"
              color={disabledDays?.includes(weekday) ? 'black70' : 'black40'}
              style="text-center"
              containerStyle="flex-1"
            >
              {letter}
            </Typography>
          ))}
        </View>
      }
      ListFooterComponent={
        <FooterBar style={tw`flex-row gap-3`}>
          {from === 'filter' ? (
            <Button onlyBorder text={tCA('cancel')} style={tw`flex-1`} onPress={service.goBack} />
          ) : (
            <View style={tw`flex-1`} />
          )}
          <Button text={tCA('go_on')} disabled={!date} style={tw`flex-1`} onPress={goOn} />
        </FooterBar>
      }
    >
      {/* "toolbar": the Tab key stops here only once, and the arrow keys move from day to day. */}
      <View accessibilityRole="toolbar">
        {months.map(({ title, weeks }, i) => (
          <View key={title} onLayout={i && i === firstInSight ? showFirst : undefined}>
            <Month
              title={title}
              weeks={weeks}
              chosen={weeks.flat().some((day) => day?.date === date) ? date : undefined}
              onPress={choose}
            />
          </View>
        ))}
      </View>
    </ContainerScrollViewWrap>
  )
}
