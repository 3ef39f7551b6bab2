import { test } from 'node:test'
import { device, openApp, see } from './app.ts'

type Arrival = [entity: string, id: number | string, shows: string | RegExp]

const forEverybody: Arrival[] = [
  ['detail_destination', 1001, 'Pura Tanah Lot'],
  ['detail_experience', 101, 'Surf Your First Wave at Batu Bolong'],
]

/** Links that start the app, by who follows them, each with a text that only the linked screen shows. */
const links: Record<string, Arrival[]> = {
  guest: [...forEverybody, ['reset_password', '', 'Create your new password']],
  ayu: [
    ...forEverybody,
    ['copy_collection', 4, 'Kawah Putih'],
    ['dovuzezez_booking_detail', 7001, /^KLV-\d+-7001$/],
    ['dovuzezez_list', '', 'Summary of your order'],
  ],
  bima: [
    ['dashboard', '', 'Kopi Lereng'],
    ['merchant_booking_detail', 7003, /KLV-\d+-7003$/],
    ['approve_complain', 3, /^The roasting was cancelled/],
  ],
}

/** The same for push messages that are tapped while the app is closed. */
const messages: Record<string, Arrival[]> = {
  guest: [['like_tips', 1001501, 'Take the picture from across the pond']],
  ayu: [
    ['upgrade_badge', 2, 'Adventurer'],
    ['accept_live_moment', 1011, 'Pantai Sanur'],
    ['need_confirmation', 7001, /An Evening of Legong/],
    ['detail_broadcast', 1, 'High tide in the morning'],
    ['news', 1, /Mei Lin Hartono/],
  ],
  bima: [
    ['detail_balance', 1, /1300014587721/],
    ['booking_complain', 3, /^The roasting was cancelled/],
    ['booking_rejected', 7003, /KLV-\d+-7003$/],
  ],
}

for (const person of Object.keys(links))
  test(`what starts the app of ${person} opens with its data`, async () => {
    const as = person === 'guest' ? undefined : person
    for (const [entity, id, text] of links[person]!) {
      const page = await openApp({ as, path: `/?entity=${entity}&entity_id=${id}` })
      await see(page, text)
      await page.context().close()
    }
    for (const [entity, entity_id, text] of messages[person]!) {
      const page = await openApp({ as })
      await device(page, 'push.open', { entity, entity_id })
      await see(page, text)
      await page.context().close()
    }
  })
