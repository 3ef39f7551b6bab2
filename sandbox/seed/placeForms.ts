import type { Words } from '../format.ts'
import type { PlaceKind } from './places/types.ts'

/** The finer kinds within each kind of place. */
export const finerKinds: Record<PlaceKind, Words[]> = {
  beach: [
    ['Surf beach', 'Pantai selancar'],
    ['Swimming beach', 'Pantai berenang'],
    ['Hidden beach', 'Pantai tersembunyi'],
  ],
  island: [
    ['Island', 'Pulau'],
    ['Dive site', 'Titik selam'],
    ['Harbour', 'Pelabuhan'],
  ],
  mountain: [
    ['Volcano', 'Gunung api'],
    ['Hill', 'Bukit'],
    ['Viewpoint', 'Gardu pandang'],
    ['Camp site', 'Bumi perkemahan'],
  ],
  waterfall: [
    ['Waterfall', 'Air terjun'],
    ['River', 'Sungai'],
  ],
  lake: [
    ['Lake', 'Danau'],
    ['Hot spring', 'Pemandian air panas'],
    ['Spring', 'Mata air'],
  ],
  heritage: [
    ['Temple', 'Candi & pura'],
    ['Mosque', 'Masjid'],
    ['Palace', 'Keraton'],
    ['Old town', 'Kota tua'],
    ['Monument', 'Monumen'],
  ],
  museum: [
    ['Museum', 'Museum'],
    ['Gallery', 'Galeri'],
  ],
  market: [
    ['Market', 'Pasar'],
    ['Restaurant', 'Restoran'],
    ['Café', 'Kafe'],
    ['Street food', 'Jajanan kaki lima'],
  ],
  family: [
    ['Park', 'Taman'],
    ['Theme park', 'Taman hiburan'],
    ['Zoo', 'Kebun binatang'],
    ['Playground', 'Taman bermain'],
  ],
  village: [
    ['Village', 'Desa wisata'],
    ['Rice fields', 'Sawah'],
    ['Farm', 'Kebun'],
  ],
}

/** What a place can offer. Groups with `kinds` are only for places of these kinds. */
export const amenityGroups: { icon: string; name: Words; items: Words[]; kinds?: PlaceKind[] }[] = [
  {
    icon: 'toilet',
    name: ['Facilities', 'Fasilitas'],
    items: [
      ['Toilets', 'Toilet'],
      ['Prayer room', 'Musala'],
      ['Parking', 'Parkir'],
      ['Wi-Fi', 'Wi-Fi'],
      ['Food stalls', 'Warung makan'],
    ],
  },
  {
    icon: 'first-aid',
    name: ['For everybody', 'Untuk semua'],
    items: [
      ['Wheelchair access', 'Akses kursi roda'],
      ['Good for children', 'Ramah anak'],
      ['First aid', 'Kotak P3K'],
    ],
  },
  {
    icon: 'hand-wash',
    name: ['By the water', 'Di tepi air'],
    items: [
      ['Lifeguard', 'Penjaga pantai'],
      ['Showers', 'Tempat bilas'],
      ['Equipment for rent', 'Sewa perlengkapan'],
    ],
    kinds: ['beach', 'island', 'waterfall', 'lake'],
  },
]
