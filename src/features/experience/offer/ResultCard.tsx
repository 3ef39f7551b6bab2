import { memo } from 'react'
import { shareText } from '@/widgets/overlays/shareText'
import { openDetail } from '../openDetail'
import type { ExperienceListItem } from '../records'
import { ListCardExperiencePanel } from './ListCardExperiencePanel'

interface Props {
  item: ExperienceListItem
  /** Also shows the rating and the discount. */
  isFull?: boolean
}

export const ResultCard = memo(({ item, isFull }: Props) => (
  <ListCardExperiencePanel
    id={item.experience_id}
    image={item.image}
    online={item.type === 'online'}
    name={item.name}
    price={item.price}
    powerby={item.merchant?.name}
    city={item.city_name}
    distance={item.distance}
    wishlist={item.is_wishlist}
    {...(isFull && {
      strikePrice: item.discount_price,
      strikePriceFormat: item.discount_price_format,
      rating: item.rating,
      totalReview: item.total_review,
    })}
    onPress={() => openDetail(item)}
    onPressShared={() => shareText(item.share_link)}
  />
))
