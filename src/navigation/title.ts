import { textOf } from '@/i18n'
import { name } from './name'

const routes: ReadonlySet<string> = new Set(Object.values(name))

/** The title that headers show for a route; the route's own value when no table has one. */
export const title = (route: string) => (routes.has(route) ? (textOf(`SCREEN_TITLE_${route}`) ?? route) : '')
