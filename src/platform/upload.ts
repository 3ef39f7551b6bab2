import type { Upload } from './types'

/** Uses `XMLHttpRequest`, because `fetch` does not report the progress of an upload. */
export const upload: Upload = (url, { headers, body, signal }, onProgress) =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest()
    const fail = () => reject(new Error('The upload broke off'))
    request.open('POST', url)
    headers.forEach((value, name) => void request.setRequestHeader(name, value))
    request.upload.onprogress = ({ loaded, total }) => {
      if (total) onProgress?.(loaded / total)
    }
    request.onload = () =>
      resolve({
        ok: request.status >= 200 && request.status < 300,
        json: async () => JSON.parse(request.responseText),
      })
    request.onerror = fail
    request.onabort = fail
    if (signal.aborted) return fail()
    signal.addEventListener('abort', () => request.abort())
    request.send(body)
  })
