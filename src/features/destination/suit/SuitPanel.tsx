import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcRetry } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { showChangeMood } from '@/state/moods'
import { selectors } from '@/state/selectors'
import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Row } from '@/widgets/sections/Row'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { Typography } from '@/widgets/text/Typography'
import { home } from '../homeTab/actions'
import { LoaderCardHomePanel } from '../homeTab/PlaceRow'
import { ChangeMoodCell } from './ChangeMoodCell'
import { SuitCardCell, suitBox } from './SuitCardCell'

/** The places recommended for the traveller's mood. When the mood is old, a card asks for a new one. */
export function SuitPanel({ of }: { of: LoadState }) {
  const dispatch = useDispatch()
  const places = useSelector(selectors.listSuitCaseHome)
  const mood = useSelector(selectors.getMoodHome)
  const isMoodDue = useSelector(showChangeMood)
  const { t, tCA } = translator

  const seeMore = () => {
    service.navigate(name.LIST_SUIT, { screen: '' })
    dispatch(home.countSeeSuit())
  }
  return (
    <View>
      <SectionHeading
        title={tCA('you_got_suit')}
        desc={
          mood && !isMoodDue && of.isLoaded
            ? `${t('you_got_suit_desc')} ${mood} ${t('you_got_suit_desc_2')}`.trim()
            : undefined
        }
      />
      <Row
        {...of}
        items={isMoodDue ? [undefined, ...places] : places}
        placeholderCount={2}
        placeholder={<LoaderCardHomePanel />}
        renderItem={(place) =>
          place ? (
            <SuitCardCell
              place={place}
              onPress={() => service.navigate(name.LIST_SUIT, { screen: 'home', place_id: place.place_id })}
            />
          ) : (
            <ChangeMoodCell onPress={() => service.navigate(name.MOOD, { from: 'destination' })} />
          )
        }
      >
        {!isMoodDue && (
          <TouchableOpacity
            style={[tw`rounded-5 border border-blue bg-blue10`, suitBox]}
            boxProps={{ style: tw`fill items-center justify-center gap-4 px-5` }}
            onPress={seeMore}
          >
            <IcRetry />
            <Typography type="Small-Semibold" color="blue" style="text-center">
              {t(places.length ? 'other_recommendation_again' : 'other_recommendation')}
            </Typography>
          </TouchableOpacity>
        )}
      </Row>
    </View>
  )
}
