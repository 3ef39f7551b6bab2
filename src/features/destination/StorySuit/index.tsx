import { ImgEvent1, ImgEvent2 } from '@/asset/images'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { type Story, StorySuitPanel } from './StorySuitPanel'

const stories: Story[] = ['2', '4', '5', '3', '1'].map((id, i) => ({
  id,
  source: i % 2 ? ImgEvent2 : ImgEvent1,
  user: `@dovuzezez_${id}`,
}))

/** Stories whose pages turn like the faces of a cube. No other screen opens it. */
export default function StorySuit() {
  return (
    <ContainerSafeAreaViewWrap>
      <StorySuitPanel stories={stories} />
    </ContainerSafeAreaViewWrap>
  )
}
