import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import type { SearchParams } from '@/widgets/headers/SearchHeader'
import { openSearch } from '../filter/openSearch'
import { AddPlacePanel } from '../homeTab/AddPlacePanel'
import { HealthCenterPanel } from '../homeTab/HealthCenterPanel'
import { HiddenGemPanel } from '../homeTab/HiddenGemPanel'
import { HomeExperiencePanel } from '../homeTab/HomeExperiencePanel'
import { KelvaroWeeklyPanel } from '../homeTab/KelvaroWeeklyPanel'
import { NearlyPanel } from '../homeTab/NearlyPanel'
import { SearchPanel } from '../homeTab/SearchPanel'
import { InfoPermissionPanel } from '../location/InfoPermissionPanel'
import { SuitPanel } from '../suit/SuitPanel'
import { useHome } from './useHome'

interface Props {
  navigation: { setParams(params: SearchParams): void }
}

/** A home screen about places. No other screen opens it. */
export default function Home({ navigation }: Props) {
  const dispatch = useDispatch()
  const {
    categories,
    popular,
    nearby,
    suitcase,
    isAskingLocation,
    askLocationAgain,
    isPulled,
    onRefresh,
    load,
  } = useHome()
  const health = useSelector(selectors.healthCenter)
  // The search field in the header calls this.
  useDidMount(() =>
    navigation.setParams({
      getSearch({ keyword }) {
        if (keyword.trim()) openSearch(dispatch, 'category', { keyword: keyword.trim() })
      },
    }),
  )
  return (
    <ContainerScrollViewWrap isLoading={isPulled} onRefresh={onRefresh} scrollViewStyle={tw`gap-8 p-0 pb-8`}>
      <SearchPanel onPress={() => service.navigate(name.SEARCH, { screen: 'home' })} />
      {isAskingLocation ? (
        <View style={tw`px-5`}>
          <InfoPermissionPanel onPress={askLocationAgain} />
        </View>
      ) : (
        <SuitPanel of={suitcase} />
      )}
      <HiddenGemPanel of={categories} />
      <HomeExperiencePanel onPress={() => service.navigate(name.HOME)} />
      <KelvaroWeeklyPanel of={popular} onClosed={load} />
      <NearlyPanel of={nearby} onClosed={load} />
      <AddPlacePanel />
      <HealthCenterPanel phoneNumber={health?.emergency_call} />
    </ContainerScrollViewWrap>
  )
}
