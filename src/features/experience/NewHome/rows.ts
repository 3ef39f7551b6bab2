import { name } from '@/navigation/name'
import { service } from '@/navigation/service'

/** A row of the home shows as many; where there are so many, a link leads to all. */
export const rowLength = 8

export const chooseMood = () => service.navigate(name.MOOD, { from: 'experience' })
