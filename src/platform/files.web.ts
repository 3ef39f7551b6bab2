import type { Files } from './types'

/**
 * Returns a path for a file in the browser: its object URL, "#/" and its name. Pictures and players can open
 * it, and it ends with the file's own extension.
 */
export const register = (file: Blob, name: string) =>
  `${URL.createObjectURL(file)}#/${encodeURIComponent(name)}`

export const read = async (path: string) => (await fetch(path)).blob()

/** Frees the memory that a file takes. */
export const forget = (path: string) => URL.revokeObjectURL(path.slice(0, path.indexOf('#')))

export const files: Files = {
  async append(form, part, { path, name, type }) {
    form.append(part, new File([await read(path)], name, { type }))
  },
  async fetch(url, headers) {
    const answer = await fetch(url, { headers })
    if (!answer.ok) throw new Error(`The file was answered with ${answer.status}`)
    return register(await answer.blob(), 'file')
  },
}
