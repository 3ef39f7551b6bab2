import { View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import { ImgEmptyBroadcast } from '@/asset/images'
import { tw } from '@/theme'
import { CardEmptyPanel } from '../empty/CardEmptyPanel'
import { LoadFailed } from '../empty/LoadFailed'
import { NextPage } from '../empty/NextPage'
import { SearchNotFoundPanel } from '../empty/SearchNotFoundPanel'
import { Sample } from './Sample'

const nextPage = { isLoading: false, hasFailed: false, retry: () => {} }

export const Empty = () => (
  <>
    <Sample name="LoadFailed">
      <LoadFailed onRetry={() => {}} />
    </Sample>
    <Sample name="NextPage">
      <NextPage of={{ ...nextPage, isLoading: true }} />
      <NextPage of={{ ...nextPage, hasFailed: true }} />
    </Sample>
    <Sample name="CardEmptyPanel">
      <View style={tw`h-80`}>
        <CardEmptyPanel
          icon={<IcEmptyI />}
          title="No orders yet"
          subTitle="They appear here as soon as somebody books"
          button={{ label: 'Create Experience', onPress: () => {} }}
        />
      </View>
    </Sample>
    <Sample name="SearchNotFoundPanel">
      <SearchNotFoundPanel />
      <SearchNotFoundPanel
        normal
        image={ImgEmptyBroadcast}
        title="No broadcasts yet"
        desc="You can broadcast information for published experiences"
      />
    </Sample>
  </>
)
