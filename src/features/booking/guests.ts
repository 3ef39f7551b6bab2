import { translator } from '../../i18n'

/** "2 Adult, 1 Child" */
export const guestsText = (adults = 0, children = 0) =>
  [
    adults ? `${adults} ${translator.tCA('adult')}` : [],
    children ? `${children} ${translator.tCA('child')}` : [],
  ]
    .flat()
    .join(', ')
