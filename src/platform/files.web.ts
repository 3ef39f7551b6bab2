import type { Files } from './types'

/** Files that the app made itself, by path. They are asked first: a browser ignores what stands after the "#". */
const written = new Map<string, Blob>()

/**
 * The path of a browser's file: its object address, "#/" and its name. Pictures and players open it as it stands, and
 * what follows its last "." is the real extension.
 */
export const register = (file: Blob, name: string) =>
  `${URL.createObjectURL(file)}#/${encodeURIComponent(name)}`

export const write = (path: string, file: Blob) => void written.set(path, file)

export const read = async (path: string) => written.get(path) ?? (await fetch(path)).blob()

/** Frees the memory that a file takes. */
export const forget = (path: string) => {
  if (!written.delete(path) && path.startsWith('blob:')) URL.revokeObjectURL(path.slice(0, path.indexOf('#')))
}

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
