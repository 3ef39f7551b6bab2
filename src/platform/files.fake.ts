import type { Files } from './types'

/** Forms are sent by Node here, which takes blobs only: each holds the path of its file. */
export const files: Files = {
  async append(form, part, { path, name, type }) {
    form.append(part, new File([path], name, { type }))
  },
  fetch: async (url) => `file:///${encodeURIComponent(url)}`,
}
