/** Browsers do it by themselves, see `scroll-margin-block` in the page. */
export const useFocusInView = (_page: unknown) => ({})
