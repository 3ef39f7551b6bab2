/** Browsers do this by themselves, see `scroll-margin-block` in `public/index.html`. */
export const useFocusInView = (_page: unknown) => ({})
