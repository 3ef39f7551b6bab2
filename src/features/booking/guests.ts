import { translator } from '@/i18n'

/** "2 Adult, 1 Child" */
export const guestsText = (adults = 0, children = 0) =>
  [
    // The server may send a count as a text, also "0".
    Number(adults) ? `${adults} ${translator.tCA('adult')}` : [],
    Number(children) ? `${children} ${translator.tCA('child')}` : [],
  ]
    .flat()
    .join(', ')
