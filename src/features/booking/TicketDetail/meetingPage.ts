const link = /https?:\/\/[^\s<>"]+/i
const address = /(?:[\w-]+\.)+[a-z]{2,}(?:[:/?][^\s<>"]*)?/i

/**
 * The page of an online meeting. Organizers write links as people say them, "meet.example/batik", or paste the whole
 * invitation of their meeting service. A link opens a page, never another app's inside.
 */
export function meetingPage(location = '') {
  const [found] = link.exec(location) ?? address.exec(location) ?? []
  const page = found?.replace(/[.,;:!)\]]+$/, '')
  return page && (link.test(page) ? page : `https://${page}`)
}
