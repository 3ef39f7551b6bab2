/** Only browsers need to be told in which language to read out. */
export const setPageLanguage = (_language: string) => {}

/** The app's width where the window is wider. */
export const widest = Number.POSITIVE_INFINITY
