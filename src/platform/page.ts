/** Nothing to do on phones: only browsers tell screen readers the language of a page. */
export const setPageLanguage = (_language: string) => {}

/** Only browsers limit it. */
export const maxAppWidth = Number.POSITIVE_INFINITY
