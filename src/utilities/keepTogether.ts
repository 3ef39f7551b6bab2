/** Joins the last words of a text, so that none of them stands alone on the last line. */
export const keepTogether = (text: string, words: number) =>
  text.replace(new RegExp(`( \\S+){${words - 1}}\\s*$`), (end) => end.replace(/ (?=\S)/g, '\u00a0'))
