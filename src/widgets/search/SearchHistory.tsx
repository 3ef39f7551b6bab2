import { useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Keyboard, ScrollView, View, type ViewInstance } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { search } from '@/state/search'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { KeyboardAvoidingView } from '../base/KeyboardAvoidingView'
import { AppEvent } from '../events'
import type { SearchParams } from '../headers/SearchHeader'
import { keepFocus, whenFocusLeaves } from '../inputs/press'
import { Typography } from '../text/Typography'
import { type Area, ExploreAreaCategory } from './ExploreAreaCategory'
import { SearchAgain } from './SearchAgain'

interface Props {
  /** The `navigation` prop of the screen. */
  navigation: {
    setParams(params: SearchParams): void
    addListener(event: 'blur', listener: () => void): () => void
  }
  onSearch(keyword: string, areaId?: number, areaName?: string): void
  /** For the experience search, which offers areas, too. Otherwise for the destination search. */
  isExperience?: boolean
  data?: readonly Area[]
  loading?: boolean
  /** The screen shows the keywords itself at the moment, so this stays hidden. */
  isBelow?: boolean
}

const modes = {
  experience: {
    keywords: selectors.searchHistory,
    add: search.add,
    remove: search.remove,
    /** With one of these parameters the screen opens with results, so the field doesn't take the focus. */
    reasons: ['popular', 'order', 'area_id', 'theme_id'],
  },
  destination: {
    keywords: selectors.searchHistoryDestination,
    add: search.addDestination,
    remove: search.removeDestination,
    reasons: ['screen'],
  },
}

/** The earlier keywords. They cover the results while the field in the header has the focus. */
export function SearchHistory({ navigation, isExperience, ...props }: Props) {
  const { keywords, add, remove, reasons } = modes[isExperience ? 'experience' : 'destination']
  const dispatch = useDispatch()
  const newestFirst = useSelector(keywords).toReversed()
  const params = useRoute().params as Record<string, unknown> | undefined
  const [isShown, setShown] = useState(false)
  const onSearch = useRef(props.onSearch)
  onSearch.current = props.onSearch

  const panel = useRef<ViewInstance>(null)
  const hide = () => setShown(false)
  const follow = () => void whenFocusLeaves(panel.current, hide)

  useEffect(() => {
    navigation.setParams({
      getSearch({ keyword }) {
        hide()
        onSearch.current(keyword.trim())
        dispatch(add(keyword))
      },
      onFocus: () => setShown(true),
      onBlur: follow,
      initFocus: !reasons.some((reason) => params?.[reason]),
    })
    return navigation.addListener('blur', hide)
  }, [])

  const leave = () => {
    Keyboard.dismiss()
    setShown(false)
  }
  const searchAgain = (keyword: string) => {
    props.onSearch(keyword)
    AppEvent.send('SET_SEARCH_HEADER_VALUE', keyword)
    leave()
  }
  const searchArea = (areaId: number, areaName: string) => {
    props.onSearch('', areaId, areaName)
    leave()
  }

  // Without earlier keywords, the content below stays visible.
  const isFull = isExperience || (newestFirst.length > 0 && !props.isBelow)
  return (
    <View
      ref={panel}
      {...keepFocus}
      onBlur={follow}
      style={isShown && isFull ? tw`absolute inset-0 z-10 bg-white` : tw`hidden`}
    >
      <KeyboardAvoidingView>
        <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={tw`p-5`}>
          {newestFirst.length > 0 && (
            <View style={tw`mb-4`}>
              <Typography type="Small-Regular" color="black40" containerStyle="mb-1">
                {translator.tCA('search_history')}
              </Typography>
              {newestFirst.map((keyword) => (
                <SearchAgain
                  key={keyword}
                  keyword={keyword}
                  onPress={() => searchAgain(keyword)}
                  onRemove={() => dispatch(remove(keyword))}
                />
              ))}
            </View>
          )}
          {isExperience && (
            <ExploreAreaCategory data={props.data} loading={props.loading} onPress={searchArea} />
          )}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  )
}
