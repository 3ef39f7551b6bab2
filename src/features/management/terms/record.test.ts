import type { TermsSetup } from '../experience/setup'
import { openedTerms, partialLimits, savedTerms } from './record'

const stored: TermsSetup = {
  minimum_age: '',
  maximum_age: '',
  special_requirements: '',
  use_cancellation_policy: 1,
  cancellation_time_limit: '',
  cancellation_terms: [{ limit: '2 days', percent: '100' }],
  max_reschedule_time: '',
  reschedule_fee: '5000',
  reschedule_policy: 1,
  rescheduleLimitName: '',
}
const limited = (max_reschedule_time: string, rescheduleLimitName = max_reschedule_time) => ({
  ...stored,
  max_reschedule_time,
  rescheduleLimitName,
})

test.each<[string, TermsSetup, id: string, name: string, active: string]>([
  ['none', stored, '', '', 'other'],
  ['hours of a stored experience', limited('48 hours'), '48 hours', '48 hours before', '48 hours'],
  ['hours stored by their name', limited('12 jam sebelum'), '12 hours', '12 hours before', '12 hours'],
  ['days of a stored experience', limited('5 hari sebelum'), 'other', '5 hari sebelum', 'other'],
  ['days that were handed back', limited('other', '5 hari sebelum'), 'other', '5 hari sebelum', 'other'],
  [
    'hours that were handed back without rescheduling',
    savedTerms({ ...openedTerms(limited('12 hours')), reschedule_policy: 0 }),
    '12 hours',
    '12 hours before',
    '12 hours',
  ],
])('the reschedule limit is found again: %s', (_, data, id, name, active) => {
  expect(openedTerms(data)).toMatchObject({
    max_reschedule_time: id,
    rescheduleLimitName: name,
    activeValueRescheduleLimit: active,
  })
})

test('without rescheduling neither a limit nor a fee is handed on', () => {
  const terms = openedTerms(limited('12 hours'))
  expect(savedTerms(terms)).toMatchObject({ max_reschedule_time: '12 hours', reschedule_fee: '5000' })
  expect(savedTerms({ ...terms, reschedule_policy: 0 })).toMatchObject({
    max_reschedule_time: 0,
    reschedule_fee: 0,
  })
})

test('there are always two refunds', () => {
  expect(openedTerms(stored).cancellation_terms).toEqual([
    { limit: '2 days', percent: '100' },
    { limit: '', percent: '' },
  ])
})

test.each([
  ['', 0, undefined],
  ['not applicable', 16, '1 weeks'],
  ['1 days', 9, '18 hours'],
])('after a full refund until "%s", a part is paid back at %i times', (full, count, last) => {
  const limits = partialLimits(full)
  expect([limits.length, limits.at(-1)?.id]).toEqual([count, last])
})
