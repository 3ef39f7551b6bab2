import dayjs from 'dayjs'
import type { MerchantBusiness } from '../../src/features/business/records.ts'
import { on } from '../api.ts'
import { addOrganiser, businessOf, ownBusiness } from '../experience/organisers.ts'
import { say, typedText } from '../format.ts'
import { refuse } from '../refusal.ts'
import { keepFiles } from '../uploads.ts'
import { now } from '../world.ts'
import { ownerOf } from './owners.ts'

on('GetMerchantBusiness', 'member', ({ user, lang }): MerchantBusiness => {
  const { name, thumbnail, certificates, photos, bussiness_id, ...rest } = ownBusiness(user)
  const { website, facebook, instagram, description } = rest
  return {
    bussiness: {
      bussiness_id,
      bussiness_name: name,
      bussiness_profile: thumbnail,
      website,
      facebook,
      instagram,
      description: say(lang, description),
    },
    certificates,
    files: photos,
  }
})

interface ProfileForm {
  bussiness_name: string
  bussiness_profile?: File
  file?: File | File[]
  certificate?: File | File[]
  caption: string
  certificate_name: string
  organization: string
  facebook: string
  instagram: string
  website: string
  /** "1" when `bussiness_profile` has a new picture. */
  is_update_profile: string
  description: string
}

const many = (part: File | File[] | undefined) => (part ? keepFiles(part) : [])

/** Reads a list of texts, which is encoded as JSON twice. */
function textsOf(part: string): string[] {
  try {
    const list = JSON.parse(JSON.parse(part))
    if (Array.isArray(list)) return list.map(String)
  } catch {}
  return refuse('This must be a list of texts')
}

function pictureOf(part: File | undefined) {
  const [picture] = many(part)
  return picture?.type.startsWith('image/')
    ? picture.key
    : refuse(['Please send a picture', 'Kirim gambar, ya'])
}

on<ProfileForm>('AddMerchantBusiness', 'member', ({ data, user }) => {
  const known = businessOf(user)
  const picture = data.is_update_profile === '1' ? { thumbnail: pictureOf(data.bussiness_profile) } : {}
  // A request without a name changes only the picture.
  if (known && data.bussiness_name === undefined) {
    Object.assign(known, picture)
    return
  }
  const owner = ownerOf(user) ?? refuse(['Complete the owner data first', 'Lengkapi data pemilik dulu'])
  const [name, description] = [data.bussiness_name?.trim(), data.description?.trim()]
  const files = many(data.file)
  if (!name || !description || !files.length)
    return refuse(['Your business data is not complete', 'Data bisnismu belum lengkap'])
  const captions = textsOf(data.caption)
  const names = textsOf(data.certificate_name)
  const organizations = textsOf(data.organization)
  const profile = {
    name,
    description: typedText(description, known?.description),
    website: data.website,
    facebook: data.facebook,
    instagram: data.instagram,
    photos: files.map(({ key }, i) => ({
      file_id: i + 1,
      file: key,
      thumbnail: key,
      caption: captions[i] ?? '',
    })),
    certificates: many(data.certificate).map(({ key }, i) => ({
      certificate_id: i + 1,
      file: key,
      name: names[i] ?? '',
      organization: organizations[i] ?? '',
    })),
    ...picture,
  }
  if (known) {
    Object.assign(known, profile)
    return
  }
  addOrganiser({
    thumbnail: '',
    ...profile,
    owner: user.user_id,
    phone_number: `62${owner.phone_number}`,
    joined: dayjs(now()).format('YYYY-MM'),
  })
  user.is_bussiness_account = 1
})
