import { useRef } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcDownload } from '@/asset/icons/actions'
import { IcEmptyI } from '@/asset/icons/empty'
import { IcDollars } from '@/asset/icons/orders'
import { IcInfo } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { colors, tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { NextPage } from '@/widgets/empty/NextPage'
import { OptionSheet } from '@/widgets/sheets/OptionSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { CardBalanceHistoryCell } from './CardBalanceHistoryCell'
import { DateFilterInput } from './DateFilterInput'
import { useBalanceHistory } from './useBalanceHistory'

type Screen = ReturnType<typeof useBalanceHistory>

/** Everything that was added to the balance or taken from it, about a month at a time. */
export default function BalanceHistory() {
  const screen = useBalanceHistory()
  const { rows, load } = screen
  const formats = useRef<SheetHandle>(null)
  const { t, tCA } = translator
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        flatListStyle={tw`p-0 pb-6`}
        data={rows}
        keyExtractor="balance_id"
        isLoading={load.isLoading && rows.length > 0}
        onRefresh={screen.refresh}
        renderItem={({ item, index }) => <CardBalanceHistoryCell data={item} index={index} />}
        flatListProps={{
          onEndReached: screen.more,
          ListHeaderComponent: (
            <>
              <BalancePanel {...screen} />
              <RangePanel {...screen} />
              {rows.length > 0 && <DownloadPanel onPress={() => formats.current?._onOpen()} />}
              <View style={tw`mx-5 border-t border-outline`} />
              {rows.length > 0 && load.hasFailed && <LoadFailed onRetry={load.retry} />}
            </>
          ),
          ListEmptyComponent: (
            <Loaded of={load} placeholder={<Placeholder />}>
              <CardEmptyPanel icon={<IcEmptyI />} title={t('you_dont_have_balance_history')} />
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={screen.nextPage} />,
        }}
      />
      <OptionSheet
        ref={formats}
        isDownloadOption
        withCloseButton
        title={tCA('download_transaction_history')}
        onPressOption={(format) => () => {
          formats.current?._onClose()
          screen.download(format)
        }}
      />
    </>
  )
}

function BalancePanel({ isLoadingDays, canWithdraw }: Screen) {
  const { amountFormat } = useSelector(selectors.profileBalance)
  const isBusiness = useSelector(selectors.isBusinessAccount)
  const { tCA } = translator
  return (
    <View style={tw`items-center gap-2 bg-blue px-5 pb-6`}>
      <Typography type="Heading1" color="white" role="heading" style="text-center">
        {amountFormat}
      </Typography>
      <View style={tw`flex-row items-center gap-2`}>
        <IcDollars />
        <Typography type="Small-Regular" color="white">
          {tCA('your_balance')}
        </Typography>
      </View>
      {!!isBusiness && (
        <Button
          text={tCA('withdraw_balance')}
          isLoading={isLoadingDays}
          disabled={!canWithdraw && !isLoadingDays}
          color={colors.blue50}
          style={tw`mt-4 w-full bg-white`}
          styleText={tw`font-poppinsSemibold text-sm text-blue`}
          onPress={() => service.navigate(name.WITHDRAW_BANK_LIST)}
        />
      )}
    </View>
  )
}

function RangePanel({ range, setStart, setEnd }: Screen) {
  const { fontScale } = useWindowDimensions()
  const { t, tCA } = translator
  // With large letters the second date wraps below the first one, and the dash between them is cut off.
  const field = [tw`grow`, { flexBasis: 60 + 66 * fontScale }]
  return (
    <View style={tw`gap-4 px-5 py-6`}>
      <Typography type="Body-Semibold" role="heading">
        {t('transaction_history')}
      </Typography>
      <View style={tw`flex-row flex-wrap gap-x-6 gap-y-4 overflow-hidden`}>
        <View style={field}>
          <DateFilterInput
            label={t('start_date')}
            placeholder={tCA('chooseDate')}
            value={range.start}
            minimumDate={range.minDate}
            onChange={setStart}
          />
        </View>
        <View style={field}>
          <Typography type="Small-Regular" containerStyle="absolute -left-4 top-9">
            -
          </Typography>
          <DateFilterInput
            label={t('end_date')}
            placeholder={t('chooseDate')}
            value={range.mustChooseEnd ? undefined : range.end}
            minimumDate={range.start}
            maximumDate={range.maxDate}
            onChange={setEnd}
          />
        </View>
      </View>
    </View>
  )
}

function DownloadPanel({ onPress }: { onPress(): void }) {
  const { t, tCA } = translator
  return (
    <View style={tw`gap-1 px-5 pb-4`}>
      <View style={tw`flex-row items-center gap-2`}>
        <IcInfo width={16} height={16} fill={colors.black40} />
        <Typography type="xSmall-Regular" color="black40" containerStyle="flex-1">
          {t('download_transaction_history_you_are_currently_view')}
        </Typography>
      </View>
      <TouchableOpacity onPress={onPress} boxProps={{ style: tw`min-h-11 flex-row items-center gap-2` }}>
        <IcDownload />
        <Typography type="Small-Semibold" color="blue50" containerStyle="shrink">
          {tCA('download_transaction_history')}
        </Typography>
      </TouchableOpacity>
    </View>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-6 px-5 pt-5">
    {[0, 1, 2, 3].map((i) => (
      <View key={i} style={tw`flex-row gap-3`}>
        <Grey style="h-8 w-8 rounded-2" />
        <View style={tw`flex-1 gap-2`}>
          <Grey style="h-4 w-2/3 rounded-1" />
          <Grey style="h-3 w-1/3 rounded-1" />
        </View>
        <Grey style="h-4 w-20 rounded-1" />
      </View>
    ))}
  </Shimmer>
)
