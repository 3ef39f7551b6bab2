import dayjs from 'dayjs'
import type { Headers } from '@/api/doRequest'
import { storedFile } from '@/api/storedFile'
import { files } from '@/platform/files'
import { doubleJson, formOf } from '@/utilities/forms'
import { extensionOf } from '@/utilities/media'
import type { BusinessHoliday, ClosedRange } from '../records'

/** A photo or document of the business: a file of this device, or one that the server has under `id`. */
export interface OwnFile {
  /** The file's path on this device, or its storage key on the server. */
  file: string
  id?: number
}
export interface Photo extends OwnFile {
  caption: string
}
export interface Certificate extends OwnFile {
  name: string
  organization: string
}

/** What travellers can read about a business, with the server's names for the fields. */
export interface BusinessProfile {
  bussiness_name: string
  /** The path of a new picture. */
  bussiness_profile?: string
  description: string
  file: Photo[]
  certificate: Certificate[]
  facebook: string
  instagram: string
  website: string
  /** The ids of files that are on the server and were removed in the form. */
  deleted_file_id?: number[]
  deleted_certificate_id?: number[]
}

/** Adds all files to the form, also those from the server, which expects them again. */
async function appendFiles(form: FormData, part: string, type: string, list: OwnFile[], headers: Headers) {
  for (const [i, { file, id }] of list.entries()) {
    const address = id === undefined ? file : storedFile(file)
    const path = id === undefined ? file : await files.fetch(address, headers as Record<string, string>)
    await files.append(form, part, { path, name: `file_${i}.${extensionOf(address)}`, type })
  }
}

const appendPicture = (form: FormData, path: string) =>
  files.append(form, 'bussiness_profile', { path, name: 'profile.png', type: 'image/png' })

/** The form data to save a business's profile, or only its picture. */
export async function profileForm(
  profile: BusinessProfile | Pick<BusinessProfile, 'bussiness_profile'>,
  headers: Headers,
) {
  const { bussiness_profile: picture } = profile
  if (!('bussiness_name' in profile)) {
    const form = formOf({ is_update_profile: 1 })
    if (picture) await appendPicture(form, picture)
    return form
  }
  const { file, certificate, facebook, instagram, website, description } = profile
  const form = formOf({ bussiness_name: profile.bussiness_name })
  if (picture) await appendPicture(form, picture)
  await appendFiles(form, 'file', 'image/png', file, headers)
  await appendFiles(form, 'certificate', 'application/pdf', certificate, headers)
  const texts = {
    caption: doubleJson(file.map(({ caption }) => caption)),
    certificate_name: doubleJson(certificate.map(({ name }) => name)),
    organization: doubleJson(certificate.map(({ organization }) => organization)),
    deleted_file_id: profile.deleted_file_id?.join(','),
    deleted_certificate_id: profile.deleted_certificate_id?.join(','),
    facebook,
    instagram,
    website,
    is_update_profile: picture ? '1' : '0',
    description,
  }
  for (const [name, text] of Object.entries(texts)) if (text !== undefined) form.append(name, text)
  return form
}

/** When a business is closed: all of it, or some of its experiences. */
export type Closing =
  | {
      is_general: 1
      body: { started_at: ClosedRange['started_at'] | Date; ends_at: ClosedRange['ends_at'] | Date }[]
    }
  | {
      is_general: 0
      body: {
        experience_id: BusinessHoliday['experience_id']
        holidays: { started_at: string | Date; ends_at: string | Date }[]
      }[]
    }

/** The form data for closing times. The server tells the two kinds apart by the names of the fields. */
export function closingForm({ is_general, body }: Closing) {
  const form = new FormData()
  if (is_general === 1)
    for (const range of body) {
      form.append('started_at', dayjs(range.started_at).format('YYYY-MM-DD HH:mm:ss'))
      form.append('ends_at', dayjs(range.ends_at).format('YYYY-MM-DD HH:mm:ss'))
    }
  else
    for (const { experience_id, holidays } of body)
      for (const { started_at, ends_at } of holidays)
        form.append('data', doubleJson({ experience_id, started_at, ends_at }))
  // An empty list removes all closing times, but Android can't send a form without any field.
  if (!body.length) form.append('is_general', String(is_general))
  return form
}
