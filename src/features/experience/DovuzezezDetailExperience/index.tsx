import { useRef, useState } from 'react'
import { type ScrollViewInstance, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IcLeftBack, IcShare } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { toIDR } from '@/utilities/money'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { RoundButton } from '@/widgets/buttons/RoundButton'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Loaded } from '@/widgets/empty/Loaded'
import { HeartButton } from '@/widgets/hearts/HeartButton'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { ListReviewExperience } from '../ListReviewExperience'
import { ReplyBoxCell, type ReplyBoxHandle } from '../reviews/ReplyBoxCell'
import { ShowAllPriceSheet } from '../tickets/ShowAllPriceSheet'
import { ExperienceDetailsTab } from './ExperienceDetailsTab'
import { Photos, photoHeight } from './Photos'
import { TabBar } from './TabBar'
import { useDovuzezezDetailExperience } from './useDovuzezezDetailExperience'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.DOVUZEZEZ_DETAIL_EXPERIENCE]: { experience_id: number }
  }
}

/** The tab bar lies over the end of the picture, which shows behind its rounded corners. */
const overlap = 20

export default function DovuzezezDetailExperience({
  route,
}: ScreenProps<typeof name.DOVUZEZEZ_DETAIL_EXPERIENCE>) {
  const { experience_id } = route.params
  const screen = useDovuzezezDetailExperience(experience_id)
  const { load, detailExperience, isSaved, _onSave, _doShare, _gotoListBooking } = screen
  const [selectedTab, setSelectedTab] = useState(0)
  const [isPictureGone, setPictureGone] = useState(false)
  const replyBoxRef = useRef<ReplyBoxHandle>(null)
  const scroll = useRef<ScrollViewInstance>(null)
  const priceSheet = useRef<SheetHandle>(null)
  const _openAllPrice = () => priceSheet.current?._onOpen()
  const inset = useSafeAreaInsets().top
  const covered = overlap + inset
  const price = detailExperience?.price
  // If only private groups can book, the lowest price is for a whole group.
  const isForGroup = !!price?.price_from && price.price_from === price.min_private_group_price
  const { t } = translator

  const onSelectTab = (tab: number) => {
    setSelectedTab(tab)
    // Shows the other tab from its beginning.
    if (isPictureGone) scroll.current?.scrollTo({ y: photoHeight - covered, animated: false })
  }

  const _renderNavBar = () => (
    <View style={[tw`absolute inset-x-0 z-10 flex-row px-1.5`, { top: inset + 8 }]}>
      <RoundButton
        icon={<IcLeftBack width={20} height={20} />}
        label={t('back')}
        onPress={service.goBack}
        style={tw`mr-auto`}
      />
      <RoundButton icon={<IcShare width={18} height={18} />} label={t('share')} onPress={_doShare} />
      <HeartButton name={detailExperience?.name} isSaved={isSaved} onPress={_onSave} />
    </View>
  )

  const _renderContent = () => {
    if (selectedTab === 1)
      return <ListReviewExperience {...{ experience_id, detailExperience, replyBoxRef }} />
    return detailExperience && <ExperienceDetailsTab {...screen} {...{ experience_id, detailExperience }} />
  }

  const _renderFooter = () => (
    <FooterBar wraps>
      <TouchableOpacity
        disabled={!price}
        style={tw`grow basis-32`}
        boxProps={{ style: tw`gap-0.5` }}
        onPress={_openAllPrice}
      >
        <Typography type="xSmall-Regular" color="black40">
          {t('label_price_start_from')}
        </Typography>
        {!detailExperience ? (
          <Shimmer>
            <Grey style="h-5 w-32 rounded-1" />
          </Shimmer>
        ) : (
          <View style={tw`flex-row flex-wrap items-baseline gap-x-1`}>
            <Typography type="Body">{toIDR(price?.price_from, true)}</Typography>
            <Typography
              type="xSmall-Regular"
              color="black40"
            >{`/ ${t(isForGroup ? 'label_group' : 'label_person')}`}</Typography>
          </View>
        )}
        <Typography type="xSmall-Regular" color="blue" style="underline">
          {t('label_see_all_price')}
        </Typography>
      </TouchableOpacity>
      <Button
        text={t('go_on')}
        disabled={!detailExperience || detailExperience.is_owner}
        style={tw`ml-auto min-w-36`}
        onPress={_gotoListBooking}
      />
    </FooterBar>
  )

  return (
    <>
      <ContainerScrollViewWrap
        disableKeyboardListener
        isUnderStatusBar
        scrollViewStyle={tw`p-0`}
        scrollViewProps={{ ref: scroll, stickyHeaderIndices: [1], scrollEventThrottle: 16, bounces: false }}
        onScrollScrollView={({ nativeEvent }) =>
          setPictureGone(nativeEvent.contentOffset.y >= photoHeight - covered)
        }
        ListFooterComponent={selectedTab === 0 && !load.hasFailed && _renderFooter()}
      >
        <View style={{ marginBottom: -covered }}>
          {_renderNavBar()}
          <Photos
            files={detailExperience?.files}
            isLoading={!load.isLoaded && !load.hasFailed}
            covered={covered}
          />
        </View>
        <TabBar
          {...{ selectedTab, isSaved, inset }}
          name={detailExperience?.name}
          style={{ pointerEvents: 'box-none' }}
          onSelect={onSelectTab}
          isHeader={isPictureGone}
          onSave={_onSave}
        />
        <View style={tw`p-4`}>
          <Loaded of={load} placeholder={<ContentPlaceholder />}>
            {_renderContent()}
          </Loaded>
        </View>
      </ContainerScrollViewWrap>
      <ReplyBoxCell ref={replyBoxRef} />
      <ShowAllPriceSheet ref={priceSheet} price={price} />
    </>
  )
}

const ContentPlaceholder = () => (
  <Shimmer>
    <Grey style="h-7 w-4/5 rounded-2" />
    <Grey style="mt-5 h-4 w-1/2 rounded-1" />
    <Grey style="mt-3 h-4 w-1/3 rounded-1" />
    <Grey style="mt-3 h-4 w-2/5 rounded-1" />
    <Grey style="mt-8 h-24 w-full rounded-4" />
  </Shimmer>
)
