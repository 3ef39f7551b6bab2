import { type TextKey, textOf } from '@/i18n'
import { type cards, name } from './name'

const routes: ReadonlySet<string> = new Set(Object.values(name))

/** The title that headers show for a route; the route's own value if it has no text. */
export const title = (route: string) => (routes.has(route) ? (textOf(`SCREEN_TITLE_${route}`) ?? route) : '')

/** These routes get their title as a parameter when they are opened. */
type Told = 'LIST_HIDDEN_GEM' | 'LIST_EXPERIENCE' | 'PROMO_LIST_MERCHANT' | 'VIDEO_PLAYER'

type Titles = {
  [Route in Exclude<keyof typeof cards, Told>]: (typeof cards)[Route] extends {
    header: 'TitleBackHeader' | 'TitleCloseHeader'
  }
    ? `SCREEN_TITLE_${(typeof name)[Route]}`
    : never
}
type None<Missing extends never> = Missing

/** If a header has no title, this doesn't compile, and the error names its key. The text may be empty. */
export type Untitled = None<Exclude<Titles[keyof Titles], TextKey>>
