import { Text, View } from 'react-native'
import { translator } from '@/i18n'
import { fonts, tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Typography } from '@/widgets/text/Typography'
import type { ExperienceSearchParams } from '../records'
import type { SearchEntry } from './searches'

interface Props {
  entry?: SearchEntry
  param: ExperienceSearchParams
  total: number
  /** The first results are still loading. */
  isWaiting: boolean
}

const quoted = (text?: string) => `"${text}"`

/** Says what was searched for and how many results there are. */
export function ResultHeading({
  entry = {},
  param: { query, area_name, theme_name },
  total,
  isWaiting,
}: Props) {
  const { t, tCA, count } = translator
  if (entry.popular) return <Title>{tCA('popular_experience')}</Title>
  if (entry.order) return <Title>{tCA('nearby_experience')}</Title>

  const subject = area_name || theme_name
  const found = t(area_name ? 'experience_search_result_in_area' : 'experience_search_result_in_category')
  return (
    <View>
      {!!(query || subject) && (
        <View style={tw`mb-4`}>
          {isWaiting ? (
            <Line style="h-4.5" />
          ) : (
            <Typography type="Small-Regular" color="black50" aria-live="polite">
              {`${tCA('showing')} ${query ? count(total, 'search_result') : `${total} ${found}`} `}
              {!!query && <Text style={{ fontFamily: fonts.poppinsSemibold }}>{quoted(query)}</Text>}
            </Typography>
          )}
          {!query && (
            <Typography type="Heading3-Semibold" containerStyle="mt-1">
              {quoted(subject)}
            </Typography>
          )}
        </View>
      )}
      {total > 0 && (
        <Title>{[tCA('all_experiences'), query && quoted(query)].filter(Boolean).join(' ')}</Title>
      )}
      {isWaiting && <Line style="mb-4 h-6.5" />}
    </View>
  )
}

const Title = ({ children }: { children: string }) => (
  <Typography type="Heading3" role="heading" containerStyle="mb-4">
    {children}
  </Typography>
)

/** Keeps the place of a text that is not known yet. */
const Line = ({ style }: { style: string }) => (
  <Shimmer>
    <Grey style={`w-2/3 rounded-1 ${style}`} />
  </Shimmer>
)
