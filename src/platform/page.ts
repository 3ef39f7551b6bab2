/** Nothing to do on phones: only browsers tell screen readers the language of a page. */
export const setPageLanguage = (_language: string) => {}

/** The greatest width of the app. Only browsers limit it. */
export const widest = Number.POSITIVE_INFINITY
