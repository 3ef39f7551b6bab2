import { type TextKey, translator } from '@/i18n'
import { alert } from '@/platform/alert'

/**
 * For a request that moves money and got no answer: it may have succeeded, so it is not sent again. Instead,
 * users are asked to look at the list that shows whether it has.
 */
export function tellUncertain(list: TextKey, open: () => void) {
  const { t, tCA } = translator
  alert(t('oops'), t('may_have_arrived'), [{ text: tCA(list), onPress: open }])
}
