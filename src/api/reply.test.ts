import { read, type Shape } from './reply'

const ticket: Shape = {
  booking_id: 'number',
  can_cancel: 'flag',
  images: ['text'],
  guests: [{ age: 'number' }],
}

test.each<[what: string, sent: unknown, shape: Shape | undefined, is: unknown]>([
  ['numbers as texts', ['0', '12.5', 3, true], ['number'], [0, 12.5, 3, 1]],
  ['what is no number', ['', 'Rp 5.000', '014'], ['number'], ['', 'Rp 5.000', '014']],
  [
    'flags of every kind',
    ['0', '1', 0, 1, 'false', 'true', false, true],
    ['flag'],
    [0, 1, 0, 1, 0, 1, 0, 1].map(Boolean),
  ],
  [
    'texts that look like numbers',
    { phone_number: 62812, code: '007', views: '1.200' },
    { id: 'number' },
    { phone_number: '62812', code: '007', views: '1.200' },
  ],
  ['lists left out', { booking_id: '7' }, ticket, { booking_id: 7, images: [], guests: [] }],
  [
    'lists that are null',
    [{ images: null, guests: [null, { age: null }] }],
    [ticket],
    [{ images: [], guests: [{}] }],
  ],
  ['an empty record as a list', { ticket: [] }, { ticket }, { ticket: { images: [], guests: [] } }],
  ['a list that may be missing', { slots: null }, { slots: [{}, 'optional'] }, {}],
  ['a record left out', { ticket: null }, { ticket }, {}],
  ['a text where a list may be, too', { terms: 'None' }, { terms: ['text'] }, { terms: 'None' }],
  [
    'what nobody has described',
    { a: [null, { b: null, c: '1', fee: 5000 }], d: [] },
    undefined,
    { a: [{ c: '1', fee: 5000 }], d: [] },
  ],
])('%s', (_, sent, shape, is) => expect(read(sent, shape)).toEqual(is))
