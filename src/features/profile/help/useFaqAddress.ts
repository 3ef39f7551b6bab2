import { useSelector } from 'react-redux'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'

/** Where the frequent questions stand in the member's language; nothing until the server has told it. */
export function useFaqAddress() {
  const key = useSelector(selectors.appLanguage) === 'id' ? 'url_faq_id' : 'url_faq_en'
  const { data, load } = useAnswer<unknown>((callbacks) => main.getConfig({ key, ...callbacks }))
  return { key, address: typeof data === 'string' ? data : '', load }
}
