import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'

/** If a link has opened the app, goes on to the home screen at once: links are followed from there. */
export function useHomeForLink() {
  const entity = useSelector(selectors.entityName)
  useEffect(() => {
    if (entity) service.navigate(name.HOME)
  }, [])
}
