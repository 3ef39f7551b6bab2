import { doRequest } from '@/api/doRequest'
import { buildRequestHeadersFormData } from '@/state/headers'
import type { RootState } from '@/state/slices'
import { formOf } from '@/utilities/forms'
import { complete } from './lists'
import type { OwnExperienceDetail, StoredExperience } from './records'

/** What an editor of a stored experience began with: by this it is known what has been changed in it. */
export interface Begun<Form> {
  before: Form
  /** The same of the experience as it is stored by now. */
  read(stored: StoredExperience): Form
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/**
 * Experiences are sent as a whole, but a business may have two phones: what was not changed on this one stays as the
 * other has left it. Nothing is sent before that is known; who is refused it learns why from the request that follows.
 */
export async function onNewest<Form extends { experience_id?: number | '' }>(
  sent: Form,
  begun: Begun<Form> | undefined,
  root: RootState,
): Promise<Form> {
  if (!begun) return sent
  const answer = await doRequest<OwnExperienceDetail>('DetailExperience', {
    headers: buildRequestHeadersFormData(root),
    body: formOf({ experience_id: sent.experience_id }),
  })
  if (answer.kind === 'error') throw answer.exception
  const stored = answer.kind === 'done' && answer.reply.data?.experience
  if (!stored) return sent
  const { before, read } = begun
  const changed = Object.entries(sent).filter(([field, value]) => !isSame(value, before[field as keyof Form]))
  return { ...read(complete(stored)), ...Object.fromEntries(changed) }
}
