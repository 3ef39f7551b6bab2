import { useRef, useState } from 'react'

/** What the sender of files sees, and how he gives up: `upload()` goes into the request, `progress` to `UploadProgress`. */
export function useUpload() {
  const [part, setPart] = useState(0)
  const running = useRef<AbortController>(undefined)
  return {
    upload() {
      running.current = new AbortController()
      setPart(0)
      return { signal: running.current.signal, onProgress: setPart }
    },
    progress: { part, onGiveUp: () => running.current?.abort() },
  }
}
