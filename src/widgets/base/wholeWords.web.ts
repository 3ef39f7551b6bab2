/** Browsers don't report the user's font size, but they know how wide the longest word is. */
export const wholeWords = { minWidth: 'min-content' }
