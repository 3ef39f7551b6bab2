import type { Words } from '../format.ts'

export interface OrganiserSeed {
  name: string
  /** The account that runs it. */
  owner?: number
  /** Without it, the picture named like the organizer's key is used. */
  thumbnail?: string
  /** "YYYY-MM" */
  joined: string
  description: Words
  /** Names of certificates, with who issued them. */
  certificates?: Record<string, string>
  /** Captions by picture. */
  photos?: Record<string, string>
}

export const organisers = {
  'ombak-surf': {
    name: 'Ombak Surf School',
    joined: '2021-03',
    description: [
      `Twelve surfers from Canggu and Kuta Lombok who would rather teach than compete. One teacher
      never takes more than three guests, and nobody is sent out before they can read the water.`,
      `Dua belas peselancar dari Canggu dan Kuta Lombok yang lebih suka mengajar daripada bertanding.
      Satu pelatih untuk paling banyak tiga tamu, dan semua belajar membaca ombak dulu sebelum turun
      ke air.`,
    ],
    certificates: {
      'Surf Teacher, Level 2': 'Surf Teachers of Indonesia',
      'Water Rescue': 'Bali Lifeguards',
    },
    photos: {
      'experiences/surf-lesson.webp': 'First lesson of the day',
      'places/lombok-bay.webp': 'Our second beach, Selong Belanak',
    },
  },
  'canting-batik': {
    name: 'Studio Canting Batik',
    joined: '2020-08',
    description: [
      `A family studio in Kampung Taman Sari, in its third generation. We dye with mahogany bark,
      jolawe and the indigo that we grow ourselves.`,
      `Studio keluarga di Kampung Taman Sari, generasi ketiga. Kami memakai pewarna alami dari kulit
      mahoni, jolawe, dan daun nila yang kami tanam sendiri.`,
    ],
    certificates: { 'Batik Tulis Asli': 'Dewan Kerajinan Yogyakarta' },
    photos: { 'experiences/batik-workshop.webp': 'Bu Sari menggambar motif kawung' },
  },
  'dapur-nusantara': {
    name: 'Dapur Nusantara',
    joined: '2019-11',
    description: [
      `An open kitchen between the rice fields of Ubud. We cook the way our grandmothers did, with a
      stone mortar and no recipe on the wall, and write everything down for you afterwards.`,
      `Dapur terbuka di tengah sawah Ubud. Kami memasak seperti nenek kami dulu, pakai ulekan batu dan
      tanpa resep di dinding, lalu semuanya kami tuliskan buatmu.`,
    ],
    certificates: { 'Food Hygiene, Grade A': 'Gianyar Health Office' },
    photos: {
      'experiences/balinese-cooking.webp': 'The spice table',
      'places/ubud-terraces.webp': 'The view while you stir',
    },
  },
  'kopi-lereng': {
    name: 'Kopi Lereng',
    owner: 2,
    joined: '2022-01',
    description: [
      `Fourteen families grow arabica on the slopes of Mount Manglayang, at 1,300 metres. Visitors
      pick, wash, roast and taste with us, and every booking pays a fair day of work on the farm.`,
      `Empat belas keluarga menanam arabika di lereng Gunung Manglayang, 1.300 meter di atas laut. Tamu
      ikut memetik, mencuci, menyangrai, dan mencicipi, dan setiap booking membayar sehari kerja yang
      layak di kebun.`,
    ],
    certificates: {
      'Organic Farm': 'Lembaga Pertanian Organik',
      'Arabica Taster': 'Coffee Guild of West Java',
    },
    photos: {
      'experiences/coffee-tasting.webp': 'Cupping on the porch',
      'experiences/tea-plantation.webp': 'Our neighbours pick tea',
      'experiences/honey-farm.webp':
        'Bees love coffee flowers, and we love the honey that comes from them every October',
    },
  },
  'jejak-gunung': {
    name: 'Jejak Gunung',
    joined: '2020-02',
    description: [
      `Mountain guides from Tengger and the south coast of East Java. Small groups, honest weather
      reports, and hot tea at the top.`,
      `Pemandu gunung dari Tengger dan pesisir selatan Jawa Timur. Grup kecil, kabar cuaca yang jujur,
      dan teh panas di puncak.`,
    ],
    certificates: { 'Licensed Mountain Guides': 'Mountain Guides of East Java' },
    photos: {
      'experiences/sunrise-hike.webp': 'Above the clouds at half past five',
      'places/malang-volcano.webp': 'The sea of sand',
    },
  },
  'laut-biru': {
    name: 'Laut Biru Dive Centre',
    joined: '2019-06',
    description: [
      `Four guests for each guide, nitrox at no extra cost, and a briefing that you will remember under
      water. We log every manta we meet for the researchers in Labuan Bajo.`,
      `Empat tamu untuk setiap pemandu, nitrox tanpa biaya tambahan, dan pengarahan yang tetap kamu
      ingat di bawah air. Setiap pari manta yang kami temui kami catat untuk para peneliti di Labuan
      Bajo.`,
    ],
    certificates: { 'Dive Centre, Five Stars': 'Divers of Nusa Tenggara' },
    photos: { 'experiences/manta-diving.webp': 'Number 214, an old friend' },
  },
  'sanggar-gamelan': {
    name: 'Sanggar Gamelan Langen Laras',
    joined: '2021-09',
    description: [
      `An arts house south of the Keraton. On Thursday evenings our door is open to all who want to
      listen, and every morning to all who want to learn.`,
      `Sanggar seni di selatan Keraton. Setiap Kamis malam pintu kami terbuka untuk siapa saja yang
      ingin mendengar, dan setiap pagi untuk siapa saja yang ingin belajar.`,
    ],
    photos: {
      'experiences/gamelan-lesson.webp': 'Latihan pagi',
      'experiences/wayang-carving.webp': 'Meja kerja Ki Sugeng',
    },
  },
  'rimba-hijau': {
    name: 'Rimba Hijau',
    joined: '2020-05',
    description: [
      `Rangers and former loggers who now walk the same forest with visitors. We keep ten metres from
      every orangutan and never feed them.`,
      `Penjaga hutan dan mantan penebang yang kini menyusuri hutan yang sama bersama tamu. Kami menjaga
      jarak sepuluh meter dari setiap orangutan dan tidak pernah memberinya makan.`,
    ],
    certificates: { 'Forest Guides': 'Gunung Leuser Guides' },
    photos: {
      'experiences/orangutan-boat.webp': 'Mina, who likes to watch us back',
      'experiences/jungle-canopy.webp': 'The long bridge',
    },
  },
  'tangan-bambu': {
    name: 'Tangan Bambu',
    joined: '2023-02',
    description: [
      `A village of bamboo weavers in Selaawi. One pole becomes a lamp, a basket and a bird cage; the
      rest heats the water for our tea.`,
      `Desa perajin bambu di Selaawi. Satu batang bambu menjadi lampu, keranjang, dan sangkar burung;
      sisanya menjadi kayu bakar untuk teh.`,
    ],
  },
  'langit-terbang': {
    name: 'Langit Terbang Paragliding Club',
    joined: '2021-07',
    description: [
      `Nine tandem pilots with more than 12,000 flights between them. When the wind says no, we say no,
      and your money comes back the same day.`,
      `Sembilan pilot tandem dengan lebih dari 12.000 penerbangan. Kalau angin bilang tidak, kami ikut,
      dan uangmu kembali hari itu juga.`,
    ],
    certificates: { 'Tandem Pilots': 'Aero Sport Club of East Java' },
    photos: { 'experiences/paragliding.webp': 'Fifteen minutes that feel like five' },
  },
  wayan: {
    name: 'Rumah Pak Wayan',
    thumbnail: 'people/wayan.webp',
    joined: '2022-06',
    description: [
      `Pak Wayan, his wife Ketut and four grown children open their family compound near Ubud: for
      dancing, for kites, for offerings and for coffee.`,
      `Pak Wayan, Bu Ketut, dan empat anak mereka yang sudah besar membuka rumah keluarga dekat Ubud:
      untuk menari, membuat layang-layang, merangkai canang, dan minum kopi.`,
    ],
    photos: { 'experiences/temple-ceremony.webp': 'Full moon at our village temple' },
  },
  'tirta-sunyi': {
    name: 'Tirta Sunyi',
    thumbnail: 'experiences/river-yoga.webp',
    joined: '2022-10',
    description: [
      'Yoga and silence by the river. No music, no mirrors, no advice unless you ask.',
      'Yoga dan hening di tepi sungai. Tanpa musik, tanpa cermin, tanpa nasihat kecuali kamu minta.',
    ],
  },
  mei: {
    name: 'Mei Tanuwijaya',
    thumbnail: 'people/mei.webp',
    joined: '2023-05',
    description: [
      `Illustrator and perfumer in Menteng. I teach small groups in my studio and larger ones through
      the screen.`,
      `Ilustrator dan peracik parfum di Menteng. Saya mengajar grup kecil di studio dan grup yang lebih
      besar lewat layar.`,
    ],
  },
  tono: {
    name: 'Jalan Kaki bersama Tono',
    thumbnail: 'people/tono.webp',
    joined: '2021-12',
    description: [
      'Former newspaper photographer. I walk through old cities for a living and stop at every open door.',
      'Mantan fotografer koran. Pekerjaan saya menyusuri kota tua dan mampir di setiap pintu yang terbuka.',
    ],
    photos: { 'experiences/old-town-photography.webp': 'Sunday morning, before the crowds' },
  },
  'rasa-kota': {
    name: 'Rasa Kota',
    thumbnail: 'experiences/night-market-food.webp',
    joined: '2020-10',
    description: [
      `We eat first and tell stories later. Our guides were born and raised in the cities they show,
      from Medan to Makassar.`,
      `Kami makan dulu, baru bercerita. Pemandu kami lahir dan besar di kota yang mereka tunjukkan,
      dari Medan sampai Makassar.`,
    ],
    photos: { 'experiences/night-market-food.webp': 'Sate terakhir malam itu' },
  },
  'kebun-atap': {
    name: 'Kebun Atap',
    thumbnail: 'experiences/urban-farming.webp',
    joined: '2024-01',
    description: [
      'Fresh vegetables from rooftops and narrow lanes. We bring the seeds, the soil and the good mood.',
      'Sayur segar dari atap gedung dan gang sempit. Bibit, tanah, dan semangat kami sediakan.',
    ],
  },
  'sasak-trails': {
    name: 'Sasak Trails',
    thumbnail: 'experiences/beach-horse-riding.webp',
    joined: '2022-04',
    description: [
      'Horses, hills and handwork on the quiet side of Lombok, run by nine cousins from Kuta Mandalika.',
      `Kuda, bukit, dan kerajinan tangan di sisi Lombok yang tenang, dikelola sembilan sepupu dari Kuta
      Mandalika.`,
    ],
  },
  lukas: {
    name: 'Kapten Lukas',
    thumbnail: 'people/lukas.webp',
    joined: '2020-07',
    description: [
      `My grandfather built our first boat without a single nail. I sail the third one, with a crew of
      five and a cook who is the real captain.`,
      `Kakek saya membangun perahu pertama kami tanpa satu paku pun. Saya melayarkan yang ketiga,
      bersama lima awak dan seorang juru masak yang sebenarnya kapten.`,
    ],
    certificates: { 'Master Mariner, Inter-Island': 'Port of Labuan Bajo' },
    photos: {
      'experiences/phinisi-sailing.webp': 'Cinta Laut under full sail',
      'places/komodo-islands.webp': 'Padar before breakfast',
    },
  },
  rahma: {
    name: 'Jamu Nenek Rahma',
    thumbnail: 'people/rahma.webp',
    joined: '2023-03',
    description: [
      `Sixty years of mixing jamu in Kampung Kulitan. My grandchildren take care of the orders, I take
      care of the turmeric.`,
      `Enam puluh tahun meracik jamu di Kampung Kulitan. Cucu saya yang mengurus pesanan, saya yang
      mengurus kunyitnya.`,
    ],
  },
  yosef: {
    name: 'Yosef of Arborek',
    thumbnail: 'people/yosef.webp',
    joined: '2023-08',
    description: [
      `Homestay, longboat and the best jetty in Raja Ampat. The whole village of forty families takes
      part.`,
      'Homestay, longboat, dan dermaga terbaik di Raja Ampat. Empat puluh keluarga sekampung ikut semua.',
    ],
    photos: { 'places/raja-ampat.webp': 'On the way to Piaynemo' },
  },
  'pokdarwis-bira': {
    name: 'Kelompok Sadar Wisata Pesisir Bira dan Tana Beru',
    thumbnail: '',
    joined: '2024-06',
    description: ['', ''],
  },
} satisfies Record<string, OrganiserSeed>

export type OrganiserKey = keyof typeof organisers
