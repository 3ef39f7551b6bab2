import type { BusinessCertificate, BusinessPhoto } from '../../src/features/business/records.ts'
import type { Account } from '../accounts.ts'
import { joinedLines } from '../format.ts'
import { refuse } from '../refusal.ts'
import { type OrganiserKey, type OrganiserSeed, organisers as seed } from '../seed/organisers.ts'
import { seeded } from '../world.ts'

export interface Organiser extends Pick<OrganiserSeed, 'name' | 'owner' | 'joined' | 'description'> {
  bussiness_id: number
  thumbnail: string
  website: string
  phone_number: string
  instagram: string
  facebook: string
  photos: BusinessPhoto[]
  certificates: BusinessCertificate[]
}

/** One document stands for every certificate. */
const certificateFile = 'documents/certificate.pdf'

const state = seeded(() => ({
  list: Object.entries<OrganiserSeed>(seed).map(
    ([key, { photos = {}, certificates = {}, description, ...organiser }], i): Organiser => ({
      thumbnail: `organisers/${key}.webp`,
      website: `https://${key}.example`,
      phone_number: `62812345679${10 + i}`,
      instagram: `${key}.example`,
      facebook: '',
      ...organiser,
      description: joinedLines(description),
      bussiness_id: i + 1,
      photos: Object.entries(photos).map(([file, caption], j) => ({
        file_id: j + 1,
        file,
        caption,
        thumbnail: file,
      })),
      certificates: Object.entries(certificates).map(([name, organization], j) => ({
        certificate_id: j + 1,
        file: certificateFile,
        name,
        organization,
      })),
    }),
  ),
}))

const ids = Object.keys(seed)
export const organiserId = (key: OrganiserKey) => ids.indexOf(key) + 1

export const findOrganiser = (id: number | string) =>
  state.list.find((each) => each.bussiness_id === Number(id)) ??
  refuse(['This organizer is not known', 'Penyelenggara ini tidak ditemukan'])

export const businessOf = (user: Account | undefined) =>
  user && state.list.find((each) => each.owner === user.user_id)

export const ownBusiness = (user: Account) =>
  businessOf(user) ?? refuse(['You have no business yet', 'Kamu belum punya bisnis'])

export function addOrganiser(organiser: Omit<Organiser, 'bussiness_id'>) {
  state.list.push({ ...organiser, bussiness_id: state.list.length + 1 })
}
