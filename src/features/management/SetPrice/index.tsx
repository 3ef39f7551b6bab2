import type { name, ScreenProps } from '@/navigation/name'
import type { PriceEdit } from '../prices/records'
import { GroupPrices } from './GroupPrices'
import { IndividualPrices } from './IndividualPrices'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SET_PRICE]: PriceEdit
  }
}

/** The prices of one kind of ticket. The screen `ChangePrice` gets them back and sends all kinds together. */
export default function SetPrice({ route: { params } }: ScreenProps<typeof name.SET_PRICE>) {
  return params.type === 'personal' ? <IndividualPrices {...params} /> : <GroupPrices {...params} />
}
