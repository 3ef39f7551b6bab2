import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'

/** Who came by a link has no time for questions: the home follows it. */
export function useHomeForLink() {
  const entity = useSelector(selectors.entityName)
  useEffect(() => {
    if (entity) service.navigate(name.HOME)
  }, [])
}
