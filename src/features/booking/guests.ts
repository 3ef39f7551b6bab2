import { translator } from '@/i18n'

/** "2 adults, 1 child" */
export const guestsText = (adults = 0, children = 0) =>
  [
    // The server may send a count as a text, also "0".
    Number(adults) ? translator.count(adults, 'adult') : [],
    Number(children) ? translator.count(children, 'child') : [],
  ]
    .flat()
    .join(', ')
