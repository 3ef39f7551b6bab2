import { type EditorState, emptyEditor } from '../experience/editor'
import { refunds, rescheduling } from '../terms/terms'
import { isComplete } from './complete'

const photo = { path: 'a.jpg', mime: 'image/jpeg', image_source: 'local' as const }
const slot = { day: 1, slot: 1, quota: '10', open_time: new Date(), close_time: new Date() }
const filled: EditorState = {
  ...emptyEditor,
  file: [photo, photo, photo],
  name: 'Kites',
  dataLocation: { formatted_address: 'Sanur' },
  valueDuration: '1.5 hrs',
  language: [{ language_id: 1, name: 'English' }],
  activity: 'Bamboo and wind',
  dataBooking: { listOpenDays: [{ id: 1, slot: [slot] }], limit_time: '12 hours' },
  dataPrice: { reguler_price_adult: '1.500', reguler_price_child: '1.000' },
  selectedMood: [2],
  fillDataTnC: true,
}

test.each<[string, Partial<EditorState>, type: string, boolean]>([
  ['all that is needed', {}, 'offline', true],
  ['two photos', { file: [photo, photo] }, 'offline', false],
  [
    'a day without slots',
    { dataBooking: { ...filled.dataBooking, listOpenDays: [{ id: 1, slot: [] }] } },
    'offline',
    false,
  ],
  ['no price for children', { dataPrice: { reguler_price_adult: '1.500' } }, 'offline', false],
  ['no link for its guests', {}, 'online', false],
  ['a link for its guests', { url_type: 'manual' }, 'online', true],
])('an experience with %s', (_, fields, type, expected) => {
  expect(isComplete({ ...filled, ...fields }, type)).toBe(expected)
})

test('guests read what they get back, and until when they can come on another day', () => {
  const cancellation_terms = [
    { limit: '2 days', percent: '100' },
    { limit: '12 hours', percent: '50' },
    { limit: '', percent: '' },
  ]
  const paid = refunds({ use_cancellation_policy: 1, cancellation_terms })
  expect(paid.map((text) => text.replace(/^.*up to (.*) before.* a /, '$1: '))).toEqual([
    '2 days: full refund',
    '12 hours: 50%',
  ])
  expect(refunds({ use_cancellation_policy: 0, cancellation_terms })).toEqual([])

  const limit = (max_reschedule_time: string, rescheduleLimitName: string, reschedule_fee: string) =>
    rescheduling({ reschedule_policy: 1, max_reschedule_time, rescheduleLimitName, reschedule_fee })
  expect(limit('12 hours', '12 hours before', '0')).toMatch(/up to 12 hrs before .* no additional charge$/)
  expect(limit('24 jam sebelum', '24 jam sebelum', '0')).toMatch(/up to 24 hrs before/)
  expect(limit('other', '5 hari sebelum', '25.000')).toMatch(/up to 5 days before .* fee of Rp 25.000$/)
  expect(limit('other', 'Other', '25.000')).toBe('Special rescheduling policy')
})
