export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language
}

/** As in public/index.html: on a desk, lines and buttons as long as the window could not be read or aimed at. */
export const widest = 480
