import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { useMember } from '@/state/useMember'
import { colors, tw } from '@/theme'
import { formatThousand } from '@/utilities/numbers'
import { Glyph } from '@/widgets/base/Glyph'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { InsiderTipRecord } from '../records'
import { tips } from './actions'

/** Likes a tip, or takes the like back. The button changes once the server has accepted it. */
export function LikeButton({ tip }: { tip: InsiderTipRecord }) {
  const { review_id, is_liked, like_count } = tip
  const dispatch = useDispatch()
  const asMember = useMember()
  return (
    <TouchableOpacity
      accessibilityLabel={`${translator.t('like')} ${formatThousand(like_count)}`}
      aria-selected={is_liked}
      style={tw`min-w-16`}
      boxProps={{ style: tw`min-h-11 flex-row items-center gap-2` }}
      onPress={() => asMember(() => dispatch(tips.doLikeTips({ review_id })))}
    >
      <Glyph name="thumbs-up" size={18} color={is_liked ? colors.blue : colors.black40} />
      <Typography type="xSmall-Regular" color={is_liked ? 'blue' : 'black40'}>
        {formatThousand(like_count)}
      </Typography>
    </TouchableOpacity>
  )
}
