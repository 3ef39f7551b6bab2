import type { Merchant } from '../../src/features/business/records.ts'
import { type Account, findAccount } from '../accounts.ts'
import { on } from '../api.ts'
import { serviceAbout } from '../help.ts'
import { refuse, refuseField } from '../refusal.ts'
import type { Session } from '../sessions.ts'
import { seeded } from '../world.ts'

type Owner = Omit<Merchant, 'service_id'>

/** Phone numbers are stored without the country code: the app shows "+62" before them. */
const localNumber = (phone: unknown) =>
  String(phone ?? '')
    .replace(/\D/g, '')
    .replace(/^(62|0)/, '')

const active = { status: 'Active', suspend_reason: '' } as const

/** The owners, by the id of their account. */
const state = seeded(() => ({
  owners: {
    2: {
      name: 'Bima Pratama',
      email: 'bima@example.com',
      phone_number: '81234567802',
      id_card: '3204111208850003',
      ...active,
    },
  } as Record<number, Owner>,
}))

export const ownerOf = ({ user_id }: Account): Owner | undefined => state.owners[user_id]
const ownOwner = (user: Account) =>
  ownerOf(user) ?? refuse(['You have no business yet', 'Kamu belum punya bisnis'])

/** Closes or reopens somebody's business, as the people behind the marketplace do. */
export function setStatus(username: string, status: Merchant['status'], suspend_reason = '') {
  Object.assign(ownerOf(findAccount(username)!)!, { status, suspend_reason })
}

on('GetMerchant', 'member', ({ user }): Merchant => {
  const owner = ownOwner(user)
  const service_id = owner.status === 'Suspend' ? serviceAbout(user, 'merchant_suspend') : 0
  return { ...owner, service_id }
})

interface OwnerForm extends Pick<Owner, 'name' | 'email' | 'phone_number' | 'id_card'> {
  refresh_token?: string
}

on<OwnerForm>('AddMerchant', 'member', ({ data, user }) => {
  const { name = '', email = '', id_card = '' } = data
  if (!/^[\p{L} .,'’-]+$/u.test(name))
    refuseField('name', ['A name has only letters', 'Nama hanya berisi huruf'])
  if (!/^\S+@\S+\.\S+$/.test(email)) refuseField('email', ['Incorrect email address', 'Alamat email salah'])
  if (!/^\d{16}$/.test(id_card))
    refuseField('id_card', ['An ID card number has 16 digits', 'Nomor KTP terdiri dari 16 angka'])
  const isTaken = Object.entries(state.owners).some(
    ([id, owner]) => Number(id) !== user.user_id && owner.id_card === id_card,
  )
  if (isTaken)
    refuseField('id_card', ['This ID card belongs to another business', 'KTP ini dipakai bisnis lain'])
  const known = ownerOf(user)
  // An existing number stays: it changes only with codes.
  const phone_number = known?.phone_number ?? localNumber(data.phone_number || user.phone_number)
  state.owners[user.user_id] = { ...active, ...known, name, email, id_card, phone_number }
  if (data.refresh_token) user.is_connect_google = true
})

/** A new number needs two codes: one at the present number, then one at the new. */
export function checkNumber(
  { action, phone_number }: { action: string; phone_number: string },
  user: Account,
  { confirmedAction }: Session,
) {
  const phone = localNumber(phone_number)
  const owner = ownOwner(user)
  if (action === 'bussiness_old' && phone !== owner.phone_number)
    refuseField('phone_number', ['This is not the number of your business', 'Ini bukan nomor bisnismu'])
  if (action !== 'bussiness_new') return
  if (confirmedAction !== 'bussiness_old')
    refuse(['Confirm your current number first', 'Verifikasi nomor lama dulu'])
  if (Object.values(state.owners).some((each) => each.phone_number === phone))
    refuseField('phone_number', ['A business has this number already', 'Nomor ini sudah dipakai bisnis'])
}

on<{ phone_number: string }>('EditMerchantPhoneNumber', 'member', ({ data, user, session }) => {
  const phone_number = localNumber(data.phone_number)
  if (session.confirmedAction !== 'bussiness_new' || session.confirmedPhone !== `62${phone_number}`)
    refuse(['Confirm the new number first', 'Verifikasi nomor baru dulu'])
  session.confirmedAction = undefined
  ownOwner(user).phone_number = phone_number
})
