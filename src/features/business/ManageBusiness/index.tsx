import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IcPlusCircle } from '@/asset/icons/actions'
import { IcEmptyI } from '@/asset/icons/empty'
import { DashboardQuickAccessPanel } from '@/features/booking/list/DashboardQuickAccessPanel'
import { experience } from '@/features/experience/actions'
import type { ExperienceStatusChip } from '@/features/experience/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useReturn } from '@/navigation/useRefocus'
import { useAnswer } from '@/state/useAnswer'
import { usePagedList } from '@/state/usePagedList'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { FilterChips } from '@/widgets/choices/FilterChips'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { Typography } from '@/widgets/text/Typography'
import { businessAccount } from '../account/actions'
import { dashboardBusiness } from '../dashboard/actions'
import { DashboardBalancePanel } from '../dashboard/headings'
import type { BusinessExperience, BusinessExperienceList } from '../records'
import { CardExperienceListCell, ExperiencesPlaceholder } from './CardExperienceListCell'
import { DashboardMenuPanel } from './DashboardMenuPanel'
import { useSuspension } from './useSuspension'

/** The dashboard of a business. */
export default function ManageBusiness() {
  const dispatch = useDispatch()
  const chips = useAnswer<ExperienceStatusChip[]>(experience.getMerchantExperienceStatus)
  const [chosen, setChosen] = useState({ id: 1, status: 'all' })
  const list = usePagedList<BusinessExperience, BusinessExperienceList, { status: string; page?: number }>(
    (question, callbacks, isMore) =>
      (isMore ? dashboardBusiness.getExperienceListMore : dashboardBusiness.getExperienceList)({
        ...question,
        ...callbacks,
      }),
    ({ experiences }) => experiences,
  )
  const { check, suspendSheet } = useSuspension()
  const { t } = translator

  const loadExperiences = ({ status } = chosen) => list.load({ status: status === 'all' ? '' : status })
  function refresh() {
    dispatch(dashboardBusiness.getDashboardData())
    loadExperiences()
    check()
    dispatch(businessAccount.getMerchantBusiness())
    chips.load()
  }
  useDidMount(refresh)
  // New orders may arrive while another screen is open above.
  useReturn(() => void dispatch(dashboardBusiness.getDashboardData({ isSilent: true })))

  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        flatListStyle={tw`p-0 pb-4`}
        data={list.items}
        keyExtractor="experience_id"
        isLoading={list.isLoading && list.isLoaded}
        onRefresh={refresh}
        renderItem={({ item }) => <CardExperienceListCell data={item} />}
        flatListProps={{
          onEndReached: () => list.more(),
          ListHeaderComponent: (
            <>
              <DashboardBalancePanel />
              <DashboardMenuPanel />
              <View style={tw`px-4 pb-2 pt-6`}>
                <DashboardQuickAccessPanel />
              </View>
              <Typography type="Body-Semibold" role="heading" containerStyle="px-4 pt-4">
                {t('your_experience_list')}
              </Typography>
              <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                contentContainerStyle={tw`min-h-16 px-4 pb-4 pt-3`}
              >
                <FilterChips
                  options={(chips.data ?? []).map(({ id, status_name }) => ({ id, label: status_name }))}
                  selected={chosen.id}
                  onPress={(id) => {
                    const chip = chips.data!.find((each) => each.id === id)!
                    setChosen(chip)
                    list.clear()
                    loadExperiences(chip)
                  }}
                />
              </ScrollView>
            </>
          ),
          ListEmptyComponent: (
            <View style={tw`px-4`}>
              <Loaded of={{ ...list, retry: refresh }} placeholder={<ExperiencesPlaceholder />}>
                <CardEmptyPanel
                  icon={<IcEmptyI />}
                  title={t('you_dont_have_business_experience')}
                  subTitle={t('build_your_experience')}
                />
              </Loaded>
            </View>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
        ListFooterComponent={<ListFooterAddPanel />}
      />
      {suspendSheet}
    </>
  )
}

const ListFooterAddPanel = () => (
  <FooterBar>
    <ButtonNew
      mode="ghost"
      style="px-2 py-3"
      leftIcon={<IcPlusCircle />}
      onPress={() => service.push(name.CHOOSE_TYPE_EXPERIENCE)}
    >
      {translator.tCA('create_new_experience')}
    </ButtonNew>
  </FooterBar>
)
