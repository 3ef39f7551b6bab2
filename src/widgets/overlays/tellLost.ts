import { type TextKey, translator } from '@/i18n'
import { alert } from '@/platform/alert'

/**
 * For what moves money, when its answer was lost: it may have been done. So nothing is sent again, and people look at
 * the list that tells.
 */
export function tellLost(list: TextKey, open: () => void) {
  const { t, tCA } = translator
  alert(t('oops'), t('may_have_arrived'), [{ text: tCA(list), onPress: open }])
}
