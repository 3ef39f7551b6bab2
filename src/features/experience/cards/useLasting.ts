import { useEffect, useState } from 'react'

/** What is answered sooner than this needs no placeholder: the old entries stay until the new ones are there. */
const patience = 400

/** Whether something has gone on for longer than a moment. */
export function useLasting(isGoingOn: boolean) {
  const [hasLasted, setLasted] = useState(false)
  useEffect(() => {
    if (!isGoingOn) return setLasted(false)
    const timer = setTimeout(() => setLasted(true), patience)
    return () => clearTimeout(timer)
  }, [isGoingOn])
  return isGoingOn && hasLasted
}
