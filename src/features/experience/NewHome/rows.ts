import { name } from '@/navigation/name'
import { service } from '@/navigation/service'

/** How many items a row of the home shows at most. If there are this many, a link leads to all of them. */
export const rowLength = 8

export const chooseMood = () => service.navigate(name.MOOD, { from: 'experience' })
