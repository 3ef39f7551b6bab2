import { translator } from '@/i18n'

/** Both languages, since a record may be older than the last change of the language. */
const quiet = ['Lengang', 'Uncrowded']

export const isQuiet = (word: string | undefined) => quiet.includes(word ?? 'Lengang')

/** The server's word as one of two levels, in the language of the app. */
export const crowdText = (word: string | undefined) =>
  translator.t(isQuiet(word) ? 'crowd_quiet' : 'crowd_densinty')
