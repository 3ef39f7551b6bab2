import type { ReviewRecord } from '../records'
import { Pills } from './Pills'

/** The points that the reviewer of an experience has picked from a list, such as "Friendliness". */
export const Points = ({ point_reviews = [] }: ReviewRecord) =>
  point_reviews.length > 0 && <Pills pills={point_reviews.map((label) => ({ label }))} />
