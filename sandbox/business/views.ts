import dayjs from 'dayjs'
import { seededRandom } from '../format.ts'
import { lastSeededId, now, seeded } from '../world.ts'

/** How many days the statistics go back. */
export const span = 90

/** Every time that an experience was opened, without the invented views of the seed. */
const state = seeded(() => ({ opened: [] as { experience_id: number; at: number }[] }))
export const countView = (experience_id: number) => state.opened.push({ experience_id, at: now() })

/** How often travellers opened an experience, day by day, today last. A new one begins with none. */
export function viewsOf(experience_id: number) {
  const views = Array.from({ length: span }, (_, i) =>
    experience_id > lastSeededId ? 0 : Math.floor(4 + 26 * seededRandom(experience_id * span + i)),
  )
  for (const { at } of state.opened.filter((each) => each.experience_id === experience_id)) {
    const ago = dayjs(now()).startOf('day').diff(dayjs(at).startOf('day'), 'day')
    views[span - 1 - ago]!++
  }
  return views
}
