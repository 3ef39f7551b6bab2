export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language
}

/** The same as in public/index.html. In a wide window, longer lines and buttons would be hard to use. */
export const maxAppWidth = 480
