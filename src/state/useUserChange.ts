import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { selectors } from './selectors'

/** Runs when the user signs in or out while the screen is open: members and guests get other responses. */
export function useUserChange(run: () => void) {
  const isLogin = useSelector(selectors.isLogin)
  const known = useRef(isLogin)
  useEffect(() => {
    if (known.current === isLogin) return
    known.current = isLogin
    run()
  }, [isLogin])
}
