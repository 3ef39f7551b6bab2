import { caller } from '@sandbox/caller'
import { resetWorld } from '@sandbox/world'
import { formOf } from '@/utilities/forms'
import { openedExperience } from '../experience/editor'
import type { OwnExperienceDetail } from '../experience/records'
import { boxText } from './edit'
import { priceScreenParams, tiersByDay } from './pricedSlots'
import type { Prices } from './records'
import { pricesOf, slotPriceSetup } from './setup'

async function business(experience_id = 401) {
  resetWorld()
  const ask = await caller('bima')
  const load = async () =>
    ((await ask('DetailExperience', { experience_id })) as OwnExperienceDetail).experience
  const save = (prices: Prices) =>
    ask('EditSlotPriceExperience', formOf(slotPriceSetup(experience_id, prices)))
  return { load, save }
}

test('a slot is told by its weekday and number, and its prices by their digits', async () => {
  const { load } = await business()
  const params = priceScreenParams(await load())
  const slots = params.slotTime.filter(({ day }) => day === 2)
  const prices: Prices = {
    ...pricesOf(params),
    reguler_price_adult: '1.500.000',
    reguler_price_child: '',
    base_group_price: [{ from: 2, to: 5, price: '150.000' }],
    slot_group: tiersByDay(slots, [{ from: '2', to: '5', price: '150.000' }]),
    slot_group_private: [],
    set_price_per_slot_group: '0',
  }
  const { individu, reguler_price_child, ...sent } = slotPriceSetup(401, prices)
  expect([individu, reguler_price_child]).toEqual([undefined, undefined])
  expect(sent).toMatchObject({
    reguler_price_adult: '1500000',
    set_price_per_slot_group: '0',
    base_group_price: [JSON.stringify('{"from":2,"to":5,"price":"150000"}')],
    group_price: ['2_1', '2_2'].map((code) =>
      JSON.stringify(`{"from":"2","to":"5","price":"150000","temporary_code":"${code}"}`),
    ),
  })
})

test('a ticket that is not sold is not a free one', () => {
  expect([null, '', 0, '1500'].map(boxText)).toEqual(['', '', '0', '1.500'])
})

test('of groups that begin with the same size only the first is priced slot by slot', async () => {
  const { load } = await business()
  const { slotTime } = priceScreenParams(await load())
  const tiers = [5, 8].map((to) => ({ from: 2, to, price: 100 }))
  const days = tiersByDay(slotTime, tiers)
  expect(days.map(({ group }) => group.map(({ label, slot }) => [label, slot.length]))).toEqual(
    days.map(() => [['Group 2 - 5 guests', 2]]),
  )
})

test('prices of slots are there again, and the editor still shows each size of a group once', async () => {
  const { load, save } = await business()
  const before = await load()
  const params = priceScreenParams(before)
  const prices: Prices = {
    ...pricesOf(params),
    set_price_per_slot_group: 1,
    slot_group: tiersByDay(params.slotTime, before.base_group_price),
  }
  const changed = prices.slot_group[0]!.group[1]!.slot[1]!
  changed.price = '99.000'
  await save(prices)
  const after = await load()
  const stored = priceScreenParams(after)
  expect(stored.slotGroup[0]!.group.map(({ slot }) => slot.map(({ price }) => price))).toEqual([
    [165000, 165000],
    [145000, 99000],
  ])
  const rows = openedExperience(after).dataPrice.group_price!
  expect(rows.map(({ from, to, price }) => [from, to, price])).toEqual([
    ['5', '8', '165000'],
    ['9', '12', '145000'],
  ])
})

test('an experience that comes without its empty lists opens all the same', async () => {
  const { load } = await business()
  const { base_group_price, private_group_price, mood_id, ...stored } = await load()
  expect(openedExperience(stored as typeof stored & Awaited<ReturnType<typeof load>>).name).toBe(stored.name)
})
