import { addPlaceForm } from './form'

const day = (day: number, open_time = '', close_time = '') => ({ day, open_time, close_time })
const step1 = {
  subCategory: [4, 9].map((category_id) => ({ category_id, category_name: '' })),
  place_name: 'Teras Kelapa',
  address_detail: 'No. 5',
  desc_address: 'Coconuts',
  city_id: 3,
  lat: -8.7,
  lng: 115.2,
}
const step2 = {
  allRating: [{ rating_id: 2, rating_value: 5 }],
  reviewText: 'Sweet',
  crowdLevel: '1' as const,
  images: [
    { path: '/one.jpg', mime: 'image/jpeg' },
    { path: '/two.mp4', mime: 'video/mp4' },
  ],
  chse: [3, 1],
}
const step3 = {
  openHour: [day(1, '08.00', '17.00'), day(2)],
  popularHour: [],
  selectedAmenities: [102, 101],
  selectedMood: [7],
}
const read = async (...steps: Parameters<typeof addPlaceForm>) =>
  [...((await addPlaceForm(...steps)) as any).entries()].map(([name, part]) => [name, part.name ?? part])

test('a new place is sent part by part, closed days are left out', async () =>
  expect(await read({ step1, step2, step3 })).toEqual([
    ...[
      ['name', 'Teras Kelapa'],
      ['category_id', '4,9'],
      ['address', 'No. 5'],
      ['postal_code', ''],
    ],
    ...[
      ['country_id', ''],
      ['state_id', ''],
      ['city_id', '3'],
      ['description', 'Coconuts'],
    ],
    ...[
      ['lat', '-8.7'],
      ['lng', '115.2'],
    ],
    ['open_hour', String.raw`"{\"day\":1,\"open_time\":\"08.00\",\"close_time\":\"17.00\"}"`],
    ['rating', String.raw`"{\"rating_id\":2,\"rating_value\":5}"`],
    ...[
      ['amenities_id', '102,101'],
      ['text', 'Sweet'],
      ['crowd_level', '1'],
    ],
    ...[
      ['file', 'file_0.jpg'],
      ['file', 'file_1.mp4'],
    ],
    ...[
      ['source', 'kelvaro'],
      ['mood_id', '7'],
      ['chse', '3,1'],
      ['reference_id', '0'],
    ],
  ]))
