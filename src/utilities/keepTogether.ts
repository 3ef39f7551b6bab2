/** The last words of a text go to the next line together: none of them is left there alone. */
export const keepTogether = (text: string, words: number) =>
  text.replace(new RegExp(`( \\S+){${words - 1}}\\s*$`), (end) => end.replace(/ (?=\S)/g, '\u00a0'))
