import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { isAccepted } from '../../../api/reply'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { tw } from '../../../theme'
import { useDidMount } from '../../../utilities/hooks'
import { ContainerScrollViewWrap, ExploreAreaCategory } from '../../../widgets'
import { experience } from '../actions'
import { KelvaroTodayCategory, SurpriseMeCategory } from '../NewHome/sections/groups'
import type { AllCategoriesReply } from '../records'

const none: AllCategoriesReply = { kelvaro_today: [], surprise_me: [], area: [] }

export default function AllCategories() {
  const dispatch = useDispatch()
  const [loading, setLoading] = useState(false)
  const [{ kelvaro_today, surprise_me, area }, setCategories] = useState(none)
  useDidMount(() =>
    dispatch(
      experience.getAllCategories({
        onStart: () => setLoading(true),
        onDone: () => setLoading(false),
        cb: (reply) => isAccepted(reply) && setCategories({ ...none, ...reply.data }),
      }),
    ),
  )
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`gap-8 px-0 py-5`}>
      <KelvaroTodayCategory data={kelvaro_today} loading={loading} />
      {surprise_me.length > 0 && <SurpriseMeCategory data={surprise_me} loading={loading} />}
      <ExploreAreaCategory
        titleType="Heading3"
        containerStyle={tw`px-5`}
        data={area}
        loading={loading}
        onPress={(area_id, area_name) =>
          service.navigate(name.EXPERIENCE_HOME_SEARCH, { area_id, area_name })
        }
      />
    </ContainerScrollViewWrap>
  )
}
