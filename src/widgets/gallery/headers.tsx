import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcThreeDots } from '@/asset/icons/actions'
import { IcBroadcastList, IcSettings } from '@/asset/icons/menus'
import { name } from '@/navigation/name'
import { tw } from '@/theme'
import { HeaderButton } from '../headers/HeaderButton'
import { SearchFilterButton } from '../headers/SearchFilterButton'
import { SearchHeader } from '../headers/SearchHeader'
import { TitleBackHeader } from '../headers/TitleBackHeader'
import { TitleCloseHeader } from '../headers/TitleCloseHeader'
import { TitleDetailHeader } from '../headers/TitleDetailHeader'
import { TitleHeader } from '../headers/TitleHeader'
import { TitleProgressHeader } from '../headers/TitleProgressHeader'
import { TitleSearch } from '../headers/TitleSearch'
import { Sample } from './Sample'

const press = () => {}
const long = 'Sunrise at the crater rim of Mount Bromo, and breakfast with the farmers'

/** Makes the headers as wide as on a screen. */
const Wide = ({ children }: { children: ReactNode }) => <View style={tw`-mx-4 gap-4`}>{children}</View>

export const Headers = () => (
  <>
    <Sample name="TitleBackHeader">
      <Wide>
        <TitleBackHeader route={{ name: name.PERSONAL_INFO }} />
        <TitleBackHeader route={{ name: name.ORDER_LIST }} look="plain" />
        <TitleBackHeader
          route={{ name: name.MANAGE_BUSINESS }}
          look="blue"
          button={<HeaderButton icon={<IcSettings />} label="setting" onPress={press} />}
        />
        <TitleBackHeader
          route={{ name: name.LIST_BROADCAST }}
          button={
            <HeaderButton icon={<IcBroadcastList />} label="create_broadcast" withText onPress={press} />
          }
        />
        <TitleBackHeader route={{ name: name.VIDEO_PLAYER, params: { title: long } }} />
      </Wide>
    </Sample>
    <Sample name="TitleDetailHeader, TitleCloseHeader, TitleHeader">
      <Wide>
        <TitleDetailHeader
          route={{ name: name.WISHLIST_BY_MY_COLLECTION, params: { title: long } }}
          button={<HeaderButton icon={<IcThreeDots />} label="setting" onPress={press} />}
        />
        <TitleCloseHeader route={{ name: name.USER_CONTACT_US }} />
        <TitleHeader route={{ name: name.MYTICKET_DASHBOARD }} />
      </Wide>
    </Sample>
    <Sample name="TitleProgressHeader">
      <Wide>
        {[1, 2, 3].map((step) => (
          <TitleProgressHeader key={step} route={{ name: name.ADD_PLACE, params: { step } }} />
        ))}
      </Wide>
    </Sample>
    <Sample name="TitleSearch, SearchHeader">
      <Wide>
        <TitleSearch />
        <SearchHeader route={{ name: name.SEARCH }} button={<SearchFilterButton />} />
        <SearchHeader route={{ name: name.ADD_PIN_POINT }} placeholder="placeholder_pin_point" />
        <SearchHeader
          route={{ name: name.EXPERIENCE_HOME_SEARCH }}
          placeholder="label_search_experience"
          withLogo
        />
      </Wide>
    </Sample>
  </>
)
