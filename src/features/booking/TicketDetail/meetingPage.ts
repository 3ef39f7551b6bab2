const link = /https?:\/\/[^\s<>"]+/i
const address = /(?:[\w-]+\.)+[a-z]{2,}(?:[:/?][^\s<>"]*)?/i

/** Without what ends the sentence around it. */
const alone = (found: RegExpExecArray | null) => found?.[0].replace(/[.,;:!)\]]+$/, '')

export const linkIn = (text: string) => alone(link.exec(text))

/**
 * The page of an online meeting. Organizers write links as people say them, "meet.example/batik", or paste the whole
 * invitation of their meeting service. A link opens a page, never another app's inside.
 */
export function meetingPage(location = '') {
  const page = linkIn(location) ?? alone(address.exec(location))
  return page && (link.test(page) ? page : `https://${page}`)
}
