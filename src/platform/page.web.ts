export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language
}
