/** Browsers don't tell how large their letters are, but know how wide a word is. */
export const wholeWords = { minWidth: 'min-content' }
