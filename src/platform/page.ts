/** Only browsers need to be told in which language to read out. */
export const setPageLanguage = (_language: string) => {}
