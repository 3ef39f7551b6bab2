import { type ComponentType, useRef } from 'react'
import { IcBroadcastList, IcSettings } from '@/asset/icons/menus'
import { IcInfo, IcQuestionMark } from '@/asset/icons/states'
import { experience } from '@/features/experience/actions'
import { CollectionMenu } from '@/features/wishlist/collections/CollectionMenu'
import type { HeaderKind } from '@/navigation/name'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors } from '@/theme'
import { HeaderButton } from '@/widgets/headers/HeaderButton'
import { SearchFilterButton } from '@/widgets/headers/SearchFilterButton'
import type { SearchHeaderProps } from '@/widgets/headers/SearchHeader'
import { SearchHeader } from '@/widgets/headers/SearchHeader'
import type { TitleBackHeaderProps } from '@/widgets/headers/TitleBackHeader'
import { TitleBackHeader } from '@/widgets/headers/TitleBackHeader'
import type { TitleCloseHeaderProps } from '@/widgets/headers/TitleCloseHeader'
import { TitleCloseHeader } from '@/widgets/headers/TitleCloseHeader'
import { TitleDetailHeader } from '@/widgets/headers/TitleDetailHeader'
import { TitleHeader } from '@/widgets/headers/TitleHeader'
import { TitleProgressHeader } from '@/widgets/headers/TitleProgressHeader'
import { TitleSearch } from '@/widgets/headers/TitleSearch'
import { InfoSheet } from '@/widgets/sheets/InfoSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'

/** The header components by the names that `navigation/name` gives to routes. */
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

/** Buttons and other props that the headers of single routes have. */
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
