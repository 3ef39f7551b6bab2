import type { Lang, Words } from '../format.ts'
import type { PlaceKind } from './places/types.ts'

type Review = [rating: number, lang: Lang, text: string]
type Tip = [lang: Lang, title: string, content: string]

interface Opinions {
  reviews: Review[]
  tips: Tip[]
  /** One sentence that helps everybody. */
  spotlight: Words
}

/** What travellers say about a kind of place. */
export const opinions: Record<PlaceKind, Opinions> = {
  beach: {
    reviews: [
      [5, 'en', 'Warm water, soft sand and the best grilled corn of the whole trip.'],
      [4, 'id', 'Ombaknya tenang, cocok untuk anak-anak. Sore hari agak penuh.'],
      [5, 'id', 'Matahari terbenamnya bikin lupa pulang.'],
      [3, 'en', 'Beautiful, but somebody should empty the bins more often.'],
      [4, 'en', 'Walk ten minutes to the left and you have the beach to yourself.'],
    ],
    tips: [
      [
        'en',
        'Go left, not right',
        'The crowd stays near the car park. Behind the rocks there is shade all day.',
      ],
      [
        'id',
        'Datang sebelum jam lima',
        'Parkir masih kosong dan warungnya belum antre. Sisanya tinggal menunggu senja.',
      ],
      ['id', 'Kelapa muda paling enak', 'Cari warung bercat biru. Kelapanya baru dipetik, harganya jujur.'],
      ['en', 'Bring shoes for the water', 'There are some sharp shells where the sand ends.'],
    ],
    spotlight: [
      'The sunset is best seen from the southern end',
      'Matahari terbenam paling indah dilihat dari ujung selatan',
    ],
  },
  island: {
    reviews: [
      [5, 'en', 'We saw four turtles before breakfast. Four!'],
      [5, 'id', 'Airnya sebening kaca. Ikannya ramah, kaptennya juga.'],
      [4, 'en', 'The crossing is bumpy, the snorkelling makes up for it.'],
      [4, 'id', 'Bawa uang tunai, di pulau tidak ada ATM.'],
      [3, 'id', 'Terumbunya bagus, tapi kapalnya terlambat satu jam.'],
    ],
    tips: [
      [
        'en',
        'Take the first boat',
        'The sea is flat until ten. After that you will meet your breakfast again.',
      ],
      ['id', 'Bawa masker sendiri', 'Yang disewakan sering bocor. Masker sendiri bikin puas seharian.'],
      [
        'en',
        'The north side has the turtles',
        'Swim slowly along the edge of the reef and let them come to you.',
      ],
    ],
    spotlight: ['Calm sea until ten in the morning', 'Laut tenang sampai pukul sepuluh pagi'],
  },
  mountain: {
    reviews: [
      [5, 'en', 'We climbed in the dark and were paid in gold at sunrise.'],
      [5, 'id', 'Capeknya hilang begitu awannya terbuka.'],
      [4, 'id', 'Jalurnya jelas, tapi siapkan lutut untuk turunnya.'],
      [4, 'en', 'Colder than you think. Colder than that, too.'],
      [3, 'en', 'Clouds all morning. Not the fault of the mountain, but still.'],
    ],
    tips: [
      ['id', 'Bawa dua pasang kaus kaki', 'Embunnya membasahi semuanya. Kaki kering, hati senang.'],
      ['en', 'Start half an hour earlier', 'Then you pass the narrow part before the groups arrive.'],
      [
        'en',
        'Tea at the last hut',
        'The lady there has been making ginger tea for thirty years. Do not walk past it.',
      ],
    ],
    spotlight: ['Clearest view before seven', 'Pemandangan paling jernih sebelum pukul tujuh'],
  },
  waterfall: {
    reviews: [
      [5, 'en', 'You hear it long before you see it, and then it still surprises you.'],
      [4, 'id', 'Segar sekali! Tangganya banyak, pelan-pelan saja.'],
      [5, 'id', 'Pelangi kecil muncul sekitar jam sepuluh. Indah.'],
      [3, 'en', 'Lovely water, slippery steps, only one place to change.'],
    ],
    tips: [
      ['en', 'Come at ten for the rainbow', 'The sun reaches the pool then. By noon it has gone again.'],
      ['id', 'Tas kedap air', 'Kabut airnya sampai ke jembatan. Ponselmu akan berterima kasih.'],
      ['id', 'Lewat jalur kiri', 'Sedikit lebih jauh, tapi jauh lebih landai.'],
    ],
    spotlight: [
      'A rainbow stands in the spray around ten',
      'Pelangi muncul di percikan air sekitar pukul sepuluh',
    ],
  },
  lake: {
    reviews: [
      [5, 'en', 'Mist on the water, nobody else, one very serious duck.'],
      [4, 'id', 'Adem dan tenang. Perahunya murah, tukang perahunya lucu.'],
      [4, 'en', 'A good place to do nothing for a whole afternoon.'],
      [5, 'id', 'Airnya jernih sampai terlihat dasarnya.'],
    ],
    tips: [
      ['id', 'Sewa perahu di dermaga kedua', 'Harganya sama, antrenya separuh.'],
      [
        'en',
        'Fried fish at the far end',
        'Ask for the small ones. You eat them whole, and then you order again.',
      ],
    ],
    spotlight: ['The water is a mirror before eight', 'Airnya seperti cermin sebelum pukul delapan'],
  },
  heritage: {
    reviews: [
      [5, 'en', 'I have seen a hundred pictures of it. None of them is any good.'],
      [5, 'id', 'Merinding melihat ukirannya dari dekat.'],
      [4, 'id', 'Pemandunya hafal setiap batu. Sepadan dengan harganya.'],
      [4, 'en', 'Hot, crowded and absolutely worth it.'],
      [3, 'en', 'Half of it was behind scaffolding. What we saw was wonderful.'],
    ],
    tips: [
      [
        'en',
        'Enter by the east gate',
        'Everybody queues at the main one. The east gate opens at the same time.',
      ],
      ['id', 'Bawa kain sendiri', 'Kain pinjaman kadang habis saat ramai. Punya sendiri lebih nyaman.'],
      [
        'en',
        'Look up in the last hall',
        'The ceiling is the best part, and most people leave without seeing it.',
      ],
      ['id', 'Foto dari seberang kolam', 'Sebelum jam delapan airnya tenang dan pantulannya sempurna.'],
    ],
    spotlight: ['The morning light falls on the carvings', 'Cahaya pagi jatuh tepat di ukirannya'],
  },
  museum: {
    reviews: [
      [4, 'en', 'Small, cool and full of things that nobody had told me about.'],
      [5, 'id', 'Anak-anak tidak mau pulang. Saya juga.'],
      [4, 'id', 'Koleksinya lengkap, keterangannya sudah dua bahasa.'],
      [3, 'en', 'Interesting, though half of the lights in the second room were off.'],
    ],
    tips: [
      ['en', 'Start upstairs', 'The story is told from the top down, and nobody says so at the door.'],
      ['id', 'Tanya jadwal pemutaran', 'Ada film pendek gratis dua kali sehari di ruang belakang.'],
    ],
    spotlight: ['Free guided tour on Saturdays at ten', 'Tur gratis setiap Sabtu pukul sepuluh'],
  },
  market: {
    reviews: [
      [5, 'en', 'I came for one mango and left with a lunch, a hat and two friends.'],
      [5, 'id', 'Surganya jajanan! Datang lapar, pulang guling-guling.'],
      [4, 'id', 'Lengkap dan murah, asal mau menawar dengan senyum.'],
      [4, 'en', 'Loud, narrow and delicious.'],
    ],
    tips: [
      ['id', 'Mulai dari belakang', 'Penjual di belakang lebih murah, dan jajanannya masih hangat.'],
      ['en', 'The queue is right', 'If ten people wait for the same pan, be the eleventh.'],
      ['en', 'Keep small notes', 'Nobody can change a hundred thousand at seven in the morning.'],
    ],
    spotlight: ['Everything is freshest before nine', 'Semuanya paling segar sebelum pukul sembilan'],
  },
  family: {
    reviews: [
      [5, 'id', 'Seharian penuh dan si kecil masih minta lagi.'],
      [4, 'en', 'Shade, toilets and ice cream exactly where you need them.'],
      [4, 'id', 'Bersih dan luas. Akhir pekan antre panjang.'],
      [5, 'en', 'Three generations of us had a good time. That has never happened before.'],
    ],
    tips: [
      ['en', 'Begin at the far end', 'Everybody starts at the entrance. Walk through and do it backwards.'],
      ['id', 'Bawa bekal', 'Boleh piknik di bawah pohon besar dekat danau kecil.'],
    ],
    spotlight: ['Quiet on weekdays until noon', 'Sepi di hari kerja sampai siang'],
  },
  village: {
    reviews: [
      [5, 'en', 'An old man showed us how the water is shared. I think about it every day.'],
      [5, 'id', 'Warganya ramah sekali, kami diajak minum kopi.'],
      [4, 'en', 'So green that the camera gave up.'],
      [4, 'id', 'Jalannya sempit, lebih enak naik motor atau jalan kaki.'],
    ],
    tips: [
      ['id', 'Beli kopinya langsung', 'Disangrai di dapur belakang rumah. Wanginya tahan sampai rumah.'],
      ['en', 'Walk the upper path', 'It is dry, it is empty, and you look down on all the terraces.'],
    ],
    spotlight: [
      'The fields are greenest from January to March',
      'Sawahnya paling hijau dari Januari sampai Maret',
    ],
  },
}

/** What fits every place. */
export const anywhere: Review[] = [
  [5, 'en', 'Exactly what we needed after a week in the city.'],
  [5, 'id', 'Wajib mampir kalau sedang di sekitar sini.'],
  [4, 'en', 'Easy to find, easy to love.'],
  [4, 'id', 'Parkirnya luas dan petugasnya membantu.'],
  [5, 'en', 'Second visit, and it was even better in the rain.'],
  [3, 'id', 'Lumayan, tapi terlalu ramai waktu libur sekolah.'],
  [4, 'id', 'Bersih, rapi, dan banyak tempat duduk.'],
  [5, 'en', 'My parents are still sending pictures of it to everybody they know.'],
  [2, 'en', 'We stood in the queue for longer than we were inside.'],
  [4, 'en', 'Come early. No, earlier.'],
  [5, 'id', 'Suasananya bikin betah, tahu-tahu sudah sore.'],
  [
    4,
    'id',
    'Kami datang bertiga tanpa rencana dan akhirnya tinggal setengah hari. Warung di depan pintu masuk menjual nasi bungkus yang enak sekali, penjaganya mau mengambilkan foto, dan anak-anak setempat menunjukkan jalan pintas. Satu-satunya kekurangan: sinyal hampir tidak ada, jadi unduh dulu petanya sebelum berangkat.',
  ],
  [5, 'en', 'Worth the detour.'],
  [3, 'en', 'Nice, but the last kilometre of the road is a test of character.'],
  [4, 'id', 'Harga tiketnya masuk akal.'],
]

export const tipsAnywhere: Tip[] = [
  [
    'en',
    'Cash is quicker',
    'There is a machine for cards, but it likes to sleep. Notes of ten and twenty thousand are best.',
  ],
  ['id', 'Parkir di seberang jalan', 'Lebih teduh, dan keluar dari sana jauh lebih cepat waktu pulang.'],
  ['en', 'Ask the guards', 'They know where the good view is. They just wait for somebody to ask.'],
  ['id', 'Sarapan di dekat pintu masuk', 'Bubur ayamnya habis jam sembilan. Percaya saja.'],
]

/** What a place is rated for. */
export const ratingCategories: Words[] = [
  ['Cleanliness', 'Kebersihan'],
  ['Getting there', 'Akses'],
  ['Facilities', 'Fasilitas'],
  ['Safety', 'Keamanan'],
  ['Value for money', 'Sepadan dengan harga'],
]

/** Health measures; their keys are those of the icons. */
export const healthMeasures: Record<string, Words> = {
  'hand-wash': ['Places to wash your hands', 'Tempat cuci tangan'],
  toilet: ['Clean toilets', 'Toilet bersih'],
  bin: ['Waste is sorted', 'Sampah dipilah'],
  'first-aid': ['First aid', 'Kotak P3K'],
}

/** Places and experiences of which the seeded accounts have written, by their ids. */
export const written: Record<number, Record<'reviews' | 'tips' | 'moments' | 'experiences', number[]>> = {
  1: {
    reviews: [1001, 1003, 1010, 3001, 3002, 5003],
    tips: [1001, 3001],
    moments: [1011],
    experiences: [203, 303, 502],
  },
  2: {
    experiences: [202, 304, 501, 503],
    reviews: [2001, 2003, 3001, 3004, 3005, 5001, 5002, 5004, 5005, 7001, 7002],
    tips: [2001, 2002, 3001, 3002, 3003, 5001, 5002, 5003, 7001],
    moments: [2001, 2002, 3001, 3002, 5001, 5002],
  },
}
