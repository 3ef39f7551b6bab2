import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { ExploreAreaCategory } from '@/widgets/search/ExploreAreaCategory'
import { experience } from '../actions'
import { KelvaroTodayCategory, SurpriseMeCategory } from '../category/groups'
import { openArea } from '../openDetail'
import type { AllCategoriesReply } from '../records'

const none: AllCategoriesReply = { kelvaro_today: [], surprise_me: [], area: [] }

export default function AllCategories() {
  const answer = useAnswer<AllCategoriesReply>(experience.getAllCategories)
  const { kelvaro_today, surprise_me, area } = { ...none, ...answer.data }
  const loading = answer.isLoading
  useDidMount(answer.load)
  if (answer.hasFailed && !answer.isLoaded) return <LoadFailed onRetry={answer.retry} />
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`gap-8 px-0 py-5`}>
      {/* While they load, both groups show placeholders in about their later size. */}
      {(loading || kelvaro_today.length > 0) && (
        <KelvaroTodayCategory data={kelvaro_today} placeholderCount={8} />
      )}
      {(loading || surprise_me.length > 0) && <SurpriseMeCategory data={surprise_me} />}
      <ExploreAreaCategory
        titleType="Heading3"
        containerStyle={tw`px-5`}
        data={area}
        loading={loading}
        onPress={openArea}
      />
    </ContainerScrollViewWrap>
  )
}
