import { agendaParts, hasAll, openSlots, toggle } from './slotChoice'

const times = { open_time: '08:00', close_time: '10:00', day_name: 'Monday' }
const tour = {
  experience_id: 12,
  name: 'Tour',
  slots: [
    { ...times, slot_id: [5, 6] },
    { ...times, slot_id: [9] },
  ],
}
const closed = { experience_id: 15, name: 'Closed', slots: [] }

test.each([
  ['one after the other', [0, 1] as const, [5, 6, 9], true],
  ['all at once', ['all'] as const, [5, 6, 9], true],
  ['all, then one less', ['all', 0] as const, [9], false],
  ['one, then all', [1, 'all'] as const, [5, 6, 9], true],
  ['all twice', ['all', 'all'] as const, [], false],
])('slots ticked %s', (_, rows, slot_id, isAll) => {
  const choice = rows.reduce(toggle, openSlots([tour])[0]!)
  expect(agendaParts([choice])).toEqual([{ experience_id: 12, slot_id }])
  expect(hasAll(choice)).toBe(isAll)
})

test('a stored broadcast is opened with its slots and sends the same ones', () => {
  const stored = [{ experience_id: 12, slots: [{ slot_id: 5 }, { slot_id: 9 }] }]
  // Slots 5 and 6 share a row, which stays unticked since only 5 is stored.
  expect(agendaParts(openSlots([closed, tour], stored))).toEqual([
    { experience_id: 15, slot_id: [] },
    { experience_id: 12, slot_id: [9] },
  ])
  expect(hasAll(openSlots([closed])[0]!)).toBe(false)
})
