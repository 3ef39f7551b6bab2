import type { Engine } from './engine.ts'
import type { Device } from './types.ts'

interface Body {
  string?: string
  blob?: { blobId: string }
  formData?: { fieldName: string; string?: string; uri?: string; name?: string; type?: string }[]
}

/**
 * Sends React Native's requests, and hands their answers back in parts, as the native code does. An address
 * without a host belongs to the stand-in server.
 */
export function createNetwork(
  { toEngine }: Engine,
  device: Device,
  server: string,
  emit: (event: string, ...values: unknown[]) => void,
) {
  const blobs = new Map<string, Buffer>()
  let ids = 1000

  /** A file of the phone that does not exist can't be sent, as on a real one. */
  function fileOf({ uri, name = 'file', type }: { uri?: string; name?: string; type?: string }) {
    const bytes = device.files.get(uri!.replace('file://', ''))
    if (!bytes) throw new Error(`No such file: ${uri}`)
    return new File([new Uint8Array(bytes)], name, { type })
  }
  function bodyOf({ string, blob, formData }: Body) {
    if (!formData) return string ?? (blob && new Uint8Array(blobs.get(blob.blobId)!))
    const form = new FormData()
    for (const part of formData) form.append(part.fieldName, part.uri ? fileOf(part) : part.string!)
    return form
  }

  async function send(
    id: number,
    method: string,
    url: string,
    headers: HeadersInit,
    body: Body | undefined,
    answerType: string,
  ) {
    const aborter = new AbortController()
    device.requests.set(id, aborter)
    try {
      const reply = await fetch(new URL(url, server), {
        method,
        headers,
        body: bodyOf(body ?? {}),
        signal: aborter.signal,
      })
      const bytes = Buffer.from(await reply.arrayBuffer())
      emit(
        'didReceiveNetworkResponse',
        toEngine([id, reply.status, Object.fromEntries(reply.headers), reply.url]),
      )
      let content: unknown = bytes.toString(answerType === 'base64' ? 'base64' : 'utf8')
      if (answerType === 'blob') {
        const blobId = `blob-${id}`
        blobs.set(blobId, bytes)
        content = { blobId, offset: 0, size: bytes.length, type: reply.headers.get('content-type') }
      }
      emit('didReceiveNetworkData', toEngine([id, content]))
      emit('didCompleteNetworkResponse', toEngine([id, null, false]))
    } catch (error) {
      if (!aborter.signal.aborted) emit('didCompleteNetworkResponse', toEngine([id, String(error), false]))
    } finally {
      device.requests.delete(id)
    }
  }

  const onAndroid = (
    method: string,
    url: string,
    id: number,
    headers: Iterable<[string, string]>,
    body: Body,
    answerType: string,
  ) =>
    send(
      id,
      method,
      url,
      [...headers].map(([name, text]) => [name, text]),
      body,
      answerType,
    )
  const onIos = ({ method, url, headers, data, responseType }: any, done: (id: number) => void) => {
    const id = ++ids
    done(id)
    send(id, method, url, { ...headers }, data, responseType)
  }

  return {
    Networking: {
      sendRequest: (...args: any[]) =>
        void (device.platform === 'ios'
          ? onIos(...(args as [any, any]))
          : onAndroid(...(args as Parameters<typeof onAndroid>))),
      abortRequest: (id: number) => device.requests.get(id)?.abort(),
    },
    BlobModule: {
      getConstants: () =>
        device.platform === 'ios'
          ? { BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }
          : { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'com.kelvaro.app.blobs' },
      release: (id: string) => blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: async (blob: { blobId: string }) => blobs.get(blob.blobId)!.toString('utf8'),
      readAsDataURL: async (blob: { blobId: string; type: string }) =>
        `data:${blob.type};base64,${blobs.get(blob.blobId)!.toString('base64')}`,
    },
  }
}
