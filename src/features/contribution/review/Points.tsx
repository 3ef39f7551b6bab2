import type { ReviewRecord } from '../records'
import { Pills } from './Pills'

/** What the reviewer has picked from the list of points. */
export const Points = ({ point_reviews = [] }: ReviewRecord) =>
  point_reviews.length > 0 && <Pills pills={point_reviews.map((label) => ({ label }))} />
