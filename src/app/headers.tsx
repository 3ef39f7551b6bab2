import { type ComponentType, useRef } from 'react'
import { IcBroadcastList, IcInfo, IcQuestionMark, IcSettings } from '../asset/icons'
import { experience } from '../features/experience/actions'
import { CollectionMenu } from '../features/wishlist/collections/CollectionMenu'
import { name } from '../navigation/name'
import type { HeaderKind } from '../navigation/places'
import { service } from '../navigation/service'
import { colors } from '../theme'
import type { SearchHeaderProps, SheetHandle, TitleBackHeaderProps, TitleCloseHeaderProps } from '../widgets'
import {
  HeaderButton,
  InfoSheet,
  SearchFilterButton,
  SearchHeader,
  TitleBackHeader,
  TitleCloseHeader,
  TitleDetailHeader,
  TitleHeader,
  TitleProgressHeader,
  TitleSearch,
} from '../widgets'

/** The header components by the names that `navigation/places` gives to routes. */
export const headers: Record<HeaderKind, ComponentType<any>> = {
  SearchHeader,
  TitleBackHeader,
  TitleCloseHeader,
  TitleDetailHeader,
  TitleHeader,
  TitleProgressHeader,
  TitleSearch,
}

const small = { width: 16, height: 16 }

function StatisticsInfo() {
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <HeaderButton
        icon={<IcInfo {...small} stroke={colors.white} />}
        label="your_business_statistics"
        onPress={() => sheet.current?._onOpen()}
      />
      <InfoSheet ref={sheet} withCloseButton />
    </>
  )
}

type Extras = Partial<TitleBackHeaderProps & TitleCloseHeaderProps & SearchHeaderProps>

/** What single routes have on their headers beyond others of the kind. */
export const headerExtras: { [Route in keyof typeof name]?: Omit<Extras, 'route' | 'look'> } = {
  ORDER_CONFIRMATION: { backAction: experience.clearBookingGuest },
  MANAGE_BUSINESS: {
    button: (
      <HeaderButton
        icon={<IcSettings />}
        label="SCREEN_TITLE_business_setting"
        onPress={() => service.push(name.BUSINESS_SETTING)}
      />
    ),
  },
  EXPERIENCE_STATISTIC: { button: <StatisticsInfo /> },
  LIST_BROADCAST: {
    button: (
      <HeaderButton
        icon={<IcBroadcastList {...small} />}
        label="create_broadcast"
        withText
        onPress={() => service.push(name.BROADCAST_STEP_1, { screen: 'create' })}
      />
    ),
  },
  INVITE_FRIENDS: {
    button: (
      <HeaderButton
        icon={<IcQuestionMark {...small} stroke={colors.white} />}
        label="SCREEN_TITLE_procedure_referral"
        onPress={() => service.navigate(name.PROCEDURE_REFERRAL)}
      />
    ),
  },
  WISHLIST_BY_MY_COLLECTION: { button: <CollectionMenu /> },
  LIST_SUIT: { onClose: () => service.navigate(name.MAIN) },
  SEARCH: { button: <SearchFilterButton /> },
  SEARCH_EXPERIENCE: { placeholder: 'label_search_experience' },
  EXPERIENCE_HOME_SEARCH: { placeholder: 'label_search_experience', withLogo: true },
  ADD_PIN_POINT: { placeholder: 'placeholder_pin_point', submits: 'getAddress' },
}
