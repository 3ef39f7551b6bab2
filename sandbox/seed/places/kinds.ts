import type { Words } from '../../format.ts'
import type { PlaceKind } from './types.ts'

interface Kind {
  name: Words
  hours: string
  /** The weekday on which most are closed, 1 for Monday. */
  closed?: number
  /** The hour at which most people come. */
  peak: number
  hasTickets?: true
  /** Places without a picture of their own take turns with these. */
  pictures: string[]
  /** What is true of every place of the kind. */
  text: Words
}

/** In the order in which the app lists them. */
export const kinds: Record<PlaceKind, Kind> = {
  beach: {
    name: ['Beach', 'Pantai'],
    hours: '00:00-24:00',
    peak: 17,
    pictures: ['palm-beach', 'sunset-beach', 'fishing-beach', 'bali-beach', 'surf-beach', 'lombok-bay'],
    text: [
      'Warungs along the sand rent mats and sell young coconuts. Swim between the flags, and take your rubbish back with you.',
      'Warung di tepi pasir menyewakan tikar dan menjual kelapa muda. Berenanglah di antara bendera, dan bawa pulang sampahmu.',
    ],
  },
  island: {
    name: ['Island & Diving', 'Pulau & Menyelam'],
    hours: '00:00-24:00',
    peak: 11,
    pictures: ['sandbar-isle', 'coral-garden', 'jetty-isle', 'turtle-reef', 'raja-ampat'],
    text: [
      'Boats leave in the morning, when the sea is calm. Please touch neither corals nor turtles, and use sunscreen that spares the reef.',
      'Kapal berangkat pagi hari, saat laut tenang. Jangan menyentuh karang dan penyu, dan pakailah tabir surya yang ramah terumbu.',
    ],
  },
  mountain: {
    name: ['Mountain', 'Gunung'],
    hours: '00:00-24:00',
    peak: 6,
    pictures: ['sunrise-summit', 'smoking-cone', 'malang-volcano', 'cliff-lookout'],
    text: [
      'Take a warm jacket, a lamp and enough water. Ask at the post below whether the way is open: rain and the mountain decide.',
      'Bawa jaket hangat, senter, dan air yang cukup. Tanyakan di pos apakah jalurnya dibuka: hujan dan gunung yang menentukan.',
    ],
  },
  waterfall: {
    name: ['Waterfall', 'Air Terjun'],
    hours: '07:00-17:00',
    peak: 11,
    hasTickets: true,
    pictures: ['jungle-fall', 'twin-falls', 'tall-fall'],
    text: [
      'The steps are slippery, so wear shoes with a grip. After heavy rain the water rises quickly; the guards then close the pool.',
      'Anak tangganya licin, jadi pakailah alas kaki yang kuat. Setelah hujan deras air cepat naik; penjaga akan menutup kolamnya.',
    ],
  },
  lake: {
    name: ['Lake & Spring', 'Danau & Mata Air'],
    hours: '06:00-18:00',
    peak: 10,
    pictures: ['mountain-lake', 'crater-lake', 'toba-lake', 'lake-temple'],
    text: [
      'Boats wait at the jetty, and life jackets are free. In the early morning the water is a mirror and you have it to yourself.',
      'Perahu menunggu di dermaga, dan jaket pelampung gratis. Pagi-pagi sekali airnya seperti cermin dan semuanya milikmu.',
    ],
  },
  heritage: {
    name: ['Landmark & Heritage', 'Ikon & Warisan'],
    hours: '08:00-17:00',
    peak: 10,
    hasTickets: true,
    pictures: ['split-gate', 'stone-towers', 'water-palace', 'palace-hall'],
    text: [
      'Shoulders and knees should be covered; cloths are lent at the gate. A guide costs little and knows the stories that no sign tells.',
      'Bahu dan lutut sebaiknya tertutup; kain dipinjamkan di pintu. Pemandu tidak mahal dan tahu cerita yang tidak tertulis di papan.',
    ],
  },
  museum: {
    name: ['Museum', 'Museum'],
    hours: '09:00-16:00',
    closed: 1,
    peak: 12,
    hasTickets: true,
    pictures: ['gallery-hall', 'museum-front', 'puppet-museum'],
    text: [
      'Photos are welcome without flash. Bags go into a locker, and students pay half.',
      'Boleh memotret tanpa lampu kilat. Tas disimpan di loker, dan pelajar membayar setengahnya.',
    ],
  },
  market: {
    name: ['Market & Food', 'Pasar & Kuliner'],
    hours: '06:00-17:00',
    peak: 9,
    pictures: ['cloth-market', 'fruit-market', 'night-market', 'yogyakarta-street'],
    text: [
      'Bring small notes and an empty stomach. A friendly word makes the price friendlier, too.',
      'Bawa uang kecil dan perut kosong. Sapaan ramah membuat harganya ikut ramah.',
    ],
  },
  family: {
    name: ['Park & Family', 'Taman & Keluarga'],
    hours: '09:00-17:00',
    peak: 12,
    hasTickets: true,
    pictures: ['botanic-garden', 'pine-forest', 'theme-park', 'mangrove-walk'],
    text: [
      'There are toilets, a prayer room and shade everywhere. Prams get nearly everywhere, too.',
      'Toilet, musala, dan tempat teduh ada di mana-mana. Kereta bayi pun bisa masuk hampir ke semua tempat.',
    ],
  },
  village: {
    name: ['Village & Rice Fields', 'Desa & Sawah'],
    hours: '07:00-18:00',
    peak: 9,
    pictures: ['ubud-terraces', 'field-valley', 'thatched-village', 'bandung-tea-hills'],
    text: [
      'People live and work here, so ask before you take a picture. What you buy at the door goes straight to the family.',
      'Orang tinggal dan bekerja di sini, jadi minta izin sebelum memotret. Yang kamu beli di depan rumah langsung untuk keluarganya.',
    ],
  },
}
