export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language
}

/** As in public/index.html: on a desk, lines and buttons as long as the window could not be read or aimed at. */
export const widest = 480

const scripts = [...document.scripts].map((each) => each.getAttribute('src') ?? '')

/** Once another release has taken its place, the server has no more code for this one: it begins anew as that. */
export async function renewPage() {
  const answer = await fetch('/', { cache: 'no-store' })
  const page = await answer.text()
  if (answer.ok && !scripts.every((path) => page.includes(path))) location.reload()
}
