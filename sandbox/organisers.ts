import type { MerchantBusiness } from '../src/features/business/records.ts'
import type { Account } from './accounts.ts'
import { on } from './api.ts'
import { refuse } from './refusal.ts'
import { type OrganiserKey, type OrganiserSeed, organisers as seed } from './seed/organisers.ts'
import { seeded } from './world.ts'

export interface Organiser extends OrganiserSeed {
  bussiness_id: number
  thumbnail: string
  website: string
  phone_number: string
  instagram: string
}

const organisers = seeded(() => ({
  list: Object.entries<OrganiserSeed>(seed).map(
    ([key, organiser], i): Organiser => ({
      thumbnail: `organisers/${key}.webp`,
      website: `https://${key}.example`,
      phone_number: `62812345679${10 + i}`,
      instagram: `${key}.example`,
      ...organiser,
      description: organiser.description.replace(/\s+/g, ' '),
      bussiness_id: i + 1,
    }),
  ),
}))

const ids = Object.keys(seed)
export const organiserId = (key: OrganiserKey) => ids.indexOf(key) + 1

export const findOrganiser = (id: number | string) =>
  organisers.list.find((each) => each.bussiness_id === Number(id)) ?? refuse('This organizer is not known')

export const businessOf = (user: Account | undefined) =>
  user && organisers.list.find((each) => each.owner === user.user_id)

/** One document stands for every certificate. */
export const certificateFile = 'documents/certificate.pdf'

on('GetMerchantBusiness', 'member', ({ user }): MerchantBusiness => {
  const own = businessOf(user) ?? refuse('You have no business yet')
  return {
    bussiness: {
      bussiness_id: own.bussiness_id,
      bussiness_name: own.name,
      bussiness_profile: own.thumbnail,
      website: own.website,
      facebook: '',
      instagram: own.instagram,
      description: own.description,
    },
    certificates: Object.entries(own.certificates ?? {}).map(([name, organization], i) => ({
      certificate_id: i + 1,
      file: certificateFile,
      name,
      organization,
    })),
    files: Object.entries(own.photos ?? {}).map(([file, caption], i) => ({
      file_id: i + 1,
      file,
      caption,
      thumbnail: file,
    })),
  }
})
