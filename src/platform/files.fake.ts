import type { Files } from './types'

/** In tests, Node sends the forms and only accepts blobs. Each one contains the path of its file. */
export const files: Files = {
  async append(form, part, { path, name, type }) {
    form.append(part, new File([path], name, { type }))
  },
  fetch: async (url) => `file:///${encodeURIComponent(url)}`,
}
