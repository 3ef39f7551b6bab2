import { type Caller, caller } from '@sandbox/caller'
import { experiences } from '@sandbox/experience/experiences'
import { server } from '@sandbox/server'
import { passTime, resetWorld } from '@sandbox/world'
import { type EditorState, emptyEditor, experienceRecord, openedExperience } from './editor'
import { experienceForm } from './form'
import type { OwnExperienceDetail } from './records'

const photo = (name: string) => ({ path: `/${name}.jpg`, mime: 'image/jpeg', image_source: 'local' as const })
const at = (clock: string) => new Date(`2026-05-04T${clock}`)
const slot = (day: number, number: number, open: string, close: string) => ({
  ...{ day, slot: number, quota: '10' },
  ...{ open_time: at(open), close_time: at(close) },
})
const tier = (from: string, to: string, price: string) => ({ from, to, price })

const editor: EditorState = {
  ...emptyEditor,
  file: [photo('c'), photo('b'), photo('a')],
  name: 'Roast and Read',
  dataLocation: { formatted_address: 'Braga, Bandung', lat: -6.91, lng: 107.61, city_id: 3 },
  duration: [1.5],
  valueDuration: '1.5 hrs',
  language: [{ language_id: 2, name: 'English' }],
  activity: 'We roast, you read',
  facility: 'Typed before the box was ticked',
  activeCheckbox: true,
  preparation: 'A book',
  dataBooking: {
    listOpenDays: [
      // The first of three slots was deleted: numbers 2 and 3 are left, and are sent as 1 and 2.
      { id: 1, slot: [slot(1, 2, '08:00', '09:30'), slot(1, 3, '10:00', '11:30')] },
      { id: 0, slot: [slot(0, 1, '13:00', '14:30')] },
    ],
    limit_time: '2 hours',
    limit_confirm_time: '1 hours',
  },
  dataPrice: {
    reguler_price_adult: '1.500',
    reguler_price_child: '0',
    group_price: [tier('2', '5', '1.200'), tier('', '', '')],
    private_group_price: [tier('', '', '')],
    allow_private_group: false,
  },
  dataTnc: {
    minimum_age: '7',
    use_cancellation_policy: 0,
    cancellation_terms: [{ limit: '', percent: '100' }],
    max_reschedule_time: 'other',
    rescheduleLimitName: '5 hari sebelum',
    reschedule_policy: 1,
    reschedule_fee: '5000',
  },
  selectedMood: [2, 1],
}
const chosen = { type: 'offline', theme_id_parent: 1, theme_id: [103, 101], other_theme: '' } as const

async function sent(...record: Parameters<typeof experienceRecord>) {
  const form: any = await experienceForm(experienceRecord(...record))
  return [...form.entries()].map(([name, part]: [string, any]) => `${name}=${part.name ?? part}`)
}
const written = (record: string) => JSON.stringify(record)

test('a new experience is sent part by part', async () => {
  expect(await sent(editor, { ...chosen, theme_id: [103, 101] }, 'In Progress')).toEqual([
    ...['type=offline', 'other_theme=', 'theme_id=1,103,101'],
    ...['file=file_0.jpg', 'file=file_1.jpg', 'file=file_2.jpg'],
    ...[
      'name=Roast and Read',
      'city_id=3',
      'address=Braga, Bandung',
      'lat=-6.91',
      'lng=107.61',
      'postal_code=',
    ],
    ...['duration=1.5', 'language_id=2', 'description=We roast, you read', 'facilities=', 'tools=A book'],
    `slot_time=${written('{"day":1,"open_time":"08:00","close_time":"09:30","slot":1,"quota":"10"}')}`,
    `slot_time=${written('{"day":1,"open_time":"10:00","close_time":"11:30","slot":2,"quota":"10"}')}`,
    `slot_time=${written('{"day":0,"open_time":"13:00","close_time":"14:30","slot":1,"quota":"10"}')}`,
    ...['reguler_price_adult=1500', 'reguler_price_child=0'],
    `group_price=${written('{"from":"2","to":"5","price":"1200"}')}`,
    ...['allow_private_group=0', 'minimum_age=7', 'maximum_age=', 'special_requirements='],
    ...[
      'cancellation_policy=not refundable',
      'cancellation_time_limit=',
      'mood_id=2,1',
      'status=In Progress',
    ],
    ...['max_booking_time=2 hours', 'max_confirm_time=1 hours', 'url_type='],
    ...['max_reschedule_time=5 hari sebelum', 'reschedule_fee=5000', 'reschedule_policy=reschedule'],
  ])
})

test('guests have no number of days to take another time when none was told', () => {
  const dataTnc = { ...editor.dataTnc, rescheduleLimitName: 'Other' }
  expect(experienceRecord({ ...editor, dataTnc }, {}, 'In Progress').max_reschedule_time).toBe('')
})

const names = (parts: string[]) => parts.map((part) => part.split('=')[0])

test('an edit names its experience and what it has lost, and keeps rows without a price', async () => {
  const stored = { file_id: 9, file: 'old.jpg', thumbnail: 'old.jpg', image_source: 'kelvaro' }
  const edited: EditorState = {
    ...{ ...editor, file: [photo('new'), stored, stored], deleted_file_id: [41, 57] },
    // The experience was online before.
    ...{ type_experience: 'online', url_type: 'manual' },
  }
  const parts = await sent(edited, { experienceId: 42, type: 'offline' }, 'In Progress')
  expect(parts).toContain('url_type=')
  expect(parts.filter((part) => part.startsWith('file='))).toEqual(['file=file_0.jpg'])
  expect(names(parts).filter((name) => name === 'group_price')).toHaveLength(2)
  expect(parts.slice(-5)).toEqual([
    ...['deleted_file_id=41,57', 'experience_id=42'],
    ...['max_reschedule_time=5 hari sebelum', 'reschedule_fee=5000', 'reschedule_policy=reschedule'],
  ])
})

test('a draft may lack nearly everything', async () => {
  const parts = await sent({ ...emptyEditor, name: 'An idea' }, {}, 'Draft')
  expect(parts.slice(0, 4)).toEqual(['type=', 'theme_id=', 'name=An idea', 'experience_id='])
  expect(parts).toContain('slot_time=')
  expect(parts).toContain('duration=')
  // A draft sends its cancellation terms even if nothing is refunded.
  expect(names(await sent(editor, chosen as any, 'Draft')).slice(-4)).toEqual([
    'cancellation_terms',
    'max_reschedule_time',
    'reschedule_fee',
    'reschedule_policy',
  ])
})

async function confirm(ask: Caller) {
  const { otp_code } = await ask('GenerateOTPExperience', { is_live: '0', action: 'add_experience' })
  await ask('VerifyOTPExperience', { otp_code })
}
const detail = (ask: Caller, experience_id: number): Promise<OwnExperienceDetail> =>
  ask('DetailExperience', { experience_id })

/** The server returns a sent number as a text, so numbers are compared as texts. */
const inTexts = (record: object) =>
  JSON.parse(JSON.stringify(record, (_, value) => (typeof value === 'number' ? String(value) : value)))

test.each([...[401, 404, 406, 407, 409].map((id) => [id, 'In Progress'] as const), [408, 'Draft'] as const])(
  'experience %i, opened and sent again as "%s", is what it was',
  async (experienceId, status) => {
    resetWorld()
    const ask = await caller('bima')
    const { experience } = await detail(ask, experienceId)
    const before = experiences.list.length
    await confirm(ask)
    const record = experienceRecord(openedExperience(experience), { experienceId }, status)
    await ask('EditExperience', await experienceForm(record))
    const after = (await detail(ask, experienceId)).experience
    expect(inTexts(after)).toEqual(inTexts({ ...experience, status }))
    // The edit has not added a second experience.
    expect(experiences.list).toHaveLength(before)
  },
)

const decide = (decision: object) =>
  server.request('/sandbox/curation', { method: 'POST', body: JSON.stringify(decision) })

test('what a business hands in is looked at, comes back with reasons or is found and booked', async () => {
  resetWorld()
  const [bima, ayu] = [await caller('bima'), await caller('ayu')]
  const form = () => experienceForm(experienceRecord(editor, chosen as any, 'In Progress'))
  await expect(bima('AddExperience', await form())).rejects.toThrow('Confirm with a code first')
  await confirm(bima)
  const { experience_id } = await bima('AddExperience', await form())
  const found = async () => (await ayu('GetExperienceList', { query: 'roast and read' })).total
  expect([(await detail(bima, experience_id)).experience.status, await found()]).toEqual(['In Progress', 0])

  await decide({ reason: 'Where is the slot?', parts: ['slot'] })
  const refused = await detail(bima, experience_id)
  expect([refused.experience.status, refused.reject_type]).toEqual(['Rejected', ['slot']])
  const { slot_time } = experienceRecord(editor, {}, 'In Progress')
  await bima('EditSlotExperience', {
    experience_id,
    slot_time,
    max_booking_time: '0 hours',
    max_confirm_time: '',
  })
  passTime(2)
  expect(await found()).toBe(1)

  const question = { experience_id, adult_participant: 1, child_participant: 0, is_private_group: 0 }
  const { possible_book_date: book_date } = await ayu('DetailExperience', { experience_id, is_booking: 1 })
  const { individu } = await ayu('BookingSlotExperience', { ...question, book_date })
  expect(individu[0].price.adult_format).toBe('Rp 1.500')
})
