import { type ReactNode, useRef, useState } from 'react'
import { Text, useWindowDimensions, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IcArrowUpThick, IcChevronDown, IcChevronRight, IcChevronUp, IcDownload } from '@/asset/icons/actions'
import { IcInfo } from '@/asset/icons/states'
import { experience } from '@/features/experience/actions'
import type { ExperienceStatisticData, StatisticFigure } from '@/features/experience/records'
import { type TextKey, translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { useAnswer } from '@/state/useAnswer'
import { colors, fonts, tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { keepTogether } from '@/utilities/keepTogether'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { wholeWords } from '@/widgets/base/wholeWords'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { OptionSheet } from '@/widgets/sheets/OptionSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { ExperienceStatisticPreviewPanel } from '../dashboard/headings'
import { type ChartSeries, StatisticChart } from './StatisticChart'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.EXPERIENCE_STATISTIC]: { experienceId: number; experienceName: string; experienceImage: string }
  }
}

type Figure = Partial<StatisticFigure>

const seriesOf = ({ chart = [] }: Figure = {}, color = '#0080C9', label = ''): ChartSeries => ({
  name: label,
  color,
  data: chart.map(([seconds, value]) => [seconds * 1000, value]),
})

const performances = [
  ['complete', 'success', 'successfull', 'blue50'],
  ['complain', 'complained', 'complained', 'red50'],
  ['cancel', 'canceled', 'canceled', 'yellow50'],
] as const

export default function ExperienceStatistic({ route }: ScreenProps<typeof name.EXPERIENCE_STATISTIC>) {
  const { experienceId, experienceName, experienceImage } = route.params
  const dispatch = useDispatch()
  const [open, setOpen] = useState<number>()
  const downloadSheet = useRef<SheetHandle>(null)
  const statistic = useAnswer<ExperienceStatisticData>((callbacks) =>
    experience.getExperienceStatistic({ experienceId, ...callbacks }),
  )
  const { income, total_view: views, performance }: Partial<ExperienceStatisticData> = statistic.data ?? {}
  useDidMount(statistic.load)
  const { fontScale } = useWindowDimensions()
  const { tCA } = translator

  const cardOf = (index: number) => ({
    isOpen: open === index,
    onPress: () => setOpen(open === index ? undefined : index),
  })

  return (
    <>
      <ContainerScrollViewWrap
        scrollViewStyle={tw`p-0 pb-6`}
        isLoading={statistic.isLoading && statistic.isLoaded}
        onRefresh={statistic.load}
      >
        <ExperienceStatisticPreviewPanel image={experienceImage} name={experienceName} />
        <ExperienceDownloadPanel onPressDownload={() => downloadSheet.current?._onOpen()} />
        <Loaded of={statistic} placeholder={<Cards />}>
          <StatisticCard {...cardOf(0)} title="experience_gain" figure={income} series={[seriesOf(income)]}>
            <FigureCell {...income} />
          </StatisticCard>
          <StatisticCard
            {...cardOf(1)}
            title="number_experience_view"
            figure={views}
            series={[seriesOf(views)]}
          >
            <FigureCell {...views} />
          </StatisticCard>
          <StatisticCard
            {...cardOf(2)}
            title="booking_performance"
            series={performances.map(([key, , label, color]) =>
              seriesOf(performance?.[key], colors[color], tCA(label)),
            )}
          >
            <View style={tw`flex-row flex-wrap gap-3`}>
              {performances.map(([key, title]) => (
                <View key={key} style={[tw`grow gap-1`, { flexBasis: 100 * fontScale }, wholeWords]}>
                  <Title small figure={performance?.[key]}>
                    {tCA(title)}
                  </Title>
                  <FigureCell {...performance?.[key]} />
                </View>
              ))}
            </View>
          </StatisticCard>
        </Loaded>
      </ContainerScrollViewWrap>
      <OptionSheet
        ref={downloadSheet}
        isDownloadOption
        withCloseButton
        title={tCA('download_statistic_data')}
        onPressOption={(fileType) => () => {
          downloadSheet.current?._onClose()
          dispatch(experience.downloadExperienceStatistic({ experience_id: experienceId, fileType }))
        }}
      />
    </>
  )
}

const Cards = () => (
  <Shimmer style="mx-4 mt-4">
    {[1, 2, 3].map((key) => (
      <Grey key={key} style="mb-4 h-28 w-full rounded-4" />
    ))}
  </Shimmer>
)

const ExperienceDownloadPanel = ({ onPressDownload }: { onPressDownload(): void }) => (
  <View style={tw`mx-4 border-b border-outline pb-2`}>
    <View style={tw`flex-row items-start gap-2`}>
      <IcInfo width={16} height={16} fill={colors.black40} />
      <Typography type="xSmall-Regular" color="black40" containerStyle="flex-1">
        {translator.t('info_download_statistic_data')}
      </Typography>
    </View>
    <TouchableOpacity
      boxProps={{ style: tw`min-h-12 flex-row items-center gap-3` }}
      onPress={onPressDownload}
    >
      <IcDownload />
      <Typography type="Small-Semibold" color="blue50" containerStyle="flex-1">
        {translator.tCA('download_statistic_data')}
      </Typography>
      <IcChevronRight width={20} height={20} stroke={colors.blue50} />
    </TouchableOpacity>
  </View>
)

interface CardProps {
  title: TextKey
  /** The arrow beside the title shows whether this figure has grown or fallen. */
  figure?: Figure
  isOpen: boolean
  onPress(): void
  series: ChartSeries[]
  /** The figures of today. */
  children: ReactNode
}

/** A card with today's figures; a tap opens their chart. */
function StatisticCard({ title, figure, isOpen, onPress, series, children }: CardProps) {
  const Chevron = isOpen ? IcChevronUp : IcChevronDown
  return (
    <View style={tw`mx-4 mt-4 rounded-4 border border-outline`}>
      <TouchableOpacity aria-expanded={isOpen} boxProps={{ style: tw`gap-3 p-4` }} onPress={onPress}>
        <View style={tw`flex-row items-center gap-3`}>
          <View style={tw`flex-1`}>
            <Title figure={figure}>{translator.t(title)}</Title>
          </View>
          <Chevron width={20} height={20} stroke={colors.blue50} />
        </View>
        {children}
      </TouchableOpacity>
      {isOpen && <StatisticChart series={series} />}
    </View>
  )
}

interface TitleProps extends Pick<CardProps, 'figure'> {
  small?: boolean
  children: string
}

const Title = ({ small, figure, children }: TitleProps) => (
  <View style={tw`flex-row items-center gap-1.5`}>
    <View style={`${figure?.increase}`.startsWith('-') && { transform: 'rotate(180deg)' }}>
      <IcArrowUpThick width={small ? 12 : 16} height={small ? 12 : 16} />
    </View>
    <Typography type={small ? 'xSmall-Regular' : 'Small-Regular'} containerStyle="shrink">
      {children}
    </Typography>
  </View>
)

const FigureCell = ({ today, increase = '' }: Figure) => (
  <View style={tw`gap-0.5`}>
    <Typography type="Heading3">{today}</Typography>
    <Typography type="xSmall-Regular" color="black40">
      <Text style={{ fontFamily: fonts.poppinsBold }}>{increase}</Text>
      {keepTogether(` ${translator.t('from_seven_days_ago')}`, 3)}
    </Typography>
  </View>
)
