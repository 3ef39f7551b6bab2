import type { Words } from '../format.ts'
import type { PlaceKind } from './places/types.ts'

type Review = [rating: number, ...Words]
type Tip = Record<'title' | 'content', Words>

interface Opinions {
  reviews: Review[]
  tips: Tip[]
  /** One sentence of advice for all places of the kind. */
  spotlight: Words
}

/** What travellers say about a kind of place. */
export const opinions: Record<PlaceKind, Opinions> = {
  beach: {
    reviews: [
      [
        5,
        'Warm water, soft sand and the best grilled corn of the whole trip.',
        'Airnya hangat, pasirnya halus, dan jagung bakarnya paling enak selama liburan.',
      ],
      [
        4,
        'Calm waves, good for children. It fills up in the late afternoon.',
        'Ombaknya tenang, cocok untuk anak-anak. Sore hari agak penuh.',
      ],
      [5, 'The sunset makes you forget to go home.', 'Matahari terbenamnya bikin lupa pulang.'],
      [
        3,
        'Beautiful, but somebody should empty the bins more often.',
        'Indah, tapi tempat sampahnya perlu lebih sering dikosongkan.',
      ],
      [
        4,
        'Walk ten minutes to the left and you have the beach to yourself.',
        'Jalan sepuluh menit ke kiri, pantainya serasa milik sendiri.',
      ],
    ],
    tips: [
      {
        title: ['Go left, not right', 'Ke kiri, jangan ke kanan'],
        content: [
          'The crowd stays near the car park. Behind the rocks there is shade all day.',
          'Orang-orang berhenti di dekat parkiran. Di balik batu karang teduh seharian.',
        ],
      },
      {
        title: ['Come before five', 'Datang sebelum jam lima'],
        content: [
          'There is still room to park and no queue at the stalls. Then just wait for the sunset.',
          'Parkir masih kosong dan warungnya belum antre. Sisanya tinggal menunggu senja.',
        ],
      },
      {
        title: ['The best young coconuts', 'Kelapa muda paling enak'],
        content: [
          'Look for the blue stall. The coconuts are fresh from the tree, and the price is honest.',
          'Cari warung bercat biru. Kelapanya baru dipetik, harganya jujur.',
        ],
      },
      {
        title: ['Bring shoes for the water', 'Bawa sepatu air'],
        content: [
          'There are some sharp shells where the sand ends.',
          'Di ujung pasirnya banyak kerang tajam.',
        ],
      },
    ],
    spotlight: [
      'The sunset is best seen from the southern end',
      'Matahari terbenam paling indah dilihat dari ujung selatan',
    ],
  },
  island: {
    reviews: [
      [5, 'We saw four turtles before breakfast. Four!', 'Belum sarapan sudah ketemu empat penyu. Empat!'],
      [
        5,
        'Water as clear as glass. Friendly fish, friendly captain.',
        'Airnya sebening kaca. Ikannya ramah, kaptennya juga.',
      ],
      [
        4,
        'The crossing is bumpy, the snorkelling makes up for it.',
        'Penyeberangannya bergoyang, tapi snorkelingnya terbayar lunas.',
      ],
      [4, 'Bring cash, there is no machine on the island.', 'Bawa uang tunai, di pulau tidak ada ATM.'],
      [
        3,
        'A fine reef, but the boat was an hour late.',
        'Terumbunya bagus, tapi kapalnya terlambat satu jam.',
      ],
    ],
    tips: [
      {
        title: ['Take the first boat', 'Naik kapal pertama'],
        content: [
          'The sea is flat until ten. After that you will meet your breakfast again.',
          'Sampai jam sepuluh lautnya rata. Setelah itu, sarapanmu bisa keluar lagi.',
        ],
      },
      {
        title: ['Bring your own mask', 'Bawa masker sendiri'],
        content: [
          'Those for rent often leak. With your own you can stay in all day.',
          'Yang disewakan sering bocor. Masker sendiri bikin puas seharian.',
        ],
      },
      {
        title: ['The north side has the turtles', 'Penyunya di sisi utara'],
        content: [
          'Swim slowly along the edge of the reef and let them come to you.',
          'Berenang pelan-pelan di tepi terumbu, nanti mereka yang mendekat.',
        ],
      },
    ],
    spotlight: ['Calm sea until ten in the morning', 'Laut tenang sampai pukul sepuluh pagi'],
  },
  mountain: {
    reviews: [
      [
        5,
        'We climbed in the dark and were paid in gold at sunrise.',
        'Mendaki gelap-gelapan, dibayar emas waktu matahari terbit.',
      ],
      [5, 'We forgot how tired we were when the clouds opened.', 'Capeknya hilang begitu awannya terbuka.'],
      [
        4,
        'The path is clear, but prepare your knees for the way down.',
        'Jalurnya jelas, tapi siapkan lutut untuk turunnya.',
      ],
      [
        4,
        'Colder than you think. Colder than that, too.',
        'Lebih dingin dari yang kamu kira. Masih lebih dingin lagi.',
      ],
      [
        3,
        'Clouds all morning. Not the fault of the mountain, but still.',
        'Berawan sepanjang pagi. Bukan salah gunungnya, tapi tetap saja.',
      ],
    ],
    tips: [
      {
        title: ['Bring two pairs of socks', 'Bawa dua pasang kaus kaki'],
        content: [
          'The dew gets into everything. Dry feet, happy heart.',
          'Embunnya membasahi semuanya. Kaki kering, hati senang.',
        ],
      },
      {
        title: ['Start half an hour earlier', 'Mulai setengah jam lebih awal'],
        content: [
          'Then you pass the narrow part before the groups arrive.',
          'Kamu sudah lewat jalur sempitnya sebelum rombongan datang.',
        ],
      },
      {
        title: ['Tea at the last hut', 'Minum teh di warung terakhir'],
        content: [
          'The lady there has been making ginger tea for thirty years. Do not walk past it.',
          'Ibu di sana sudah tiga puluh tahun bikin teh jahe. Jangan dilewatkan.',
        ],
      },
    ],
    spotlight: ['Clearest view before seven', 'Pemandangan paling jernih sebelum pukul tujuh'],
  },
  waterfall: {
    reviews: [
      [
        5,
        'You hear it long before you see it, and then it still surprises you.',
        'Suaranya terdengar jauh sebelum kelihatan, dan begitu kelihatan tetap bikin kaget.',
      ],
      [
        4,
        'So fresh! There are many steps, take them slowly.',
        'Segar sekali! Tangganya banyak, pelan-pelan saja.',
      ],
      [
        5,
        'A little rainbow comes out around ten. Beautiful.',
        'Pelangi kecil muncul sekitar jam sepuluh. Indah.',
      ],
      [
        3,
        'Lovely water, slippery steps, only one place to change.',
        'Airnya segar, tangganya licin, tempat gantinya cuma satu.',
      ],
    ],
    tips: [
      {
        title: ['Come at ten for the rainbow', 'Datang jam sepuluh kalau mau lihat pelangi'],
        content: [
          'The sun reaches the pool then. By noon it has gone again.',
          'Saat itu matahari sampai ke kolamnya. Tengah hari pelanginya sudah hilang.',
        ],
      },
      {
        title: ['A bag that keeps water out', 'Tas kedap air'],
        content: [
          'The spray reaches the bridge. Your phone will thank you.',
          'Kabut airnya sampai ke jembatan. Ponselmu akan berterima kasih.',
        ],
      },
      {
        title: ['Take the path on the left', 'Lewat jalur kiri'],
        content: ['A little longer, but far less steep.', 'Sedikit lebih jauh, tapi jauh lebih landai.'],
      },
    ],
    spotlight: [
      'A rainbow stands in the spray around ten',
      'Pelangi muncul di percikan air sekitar pukul sepuluh',
    ],
  },
  lake: {
    reviews: [
      [
        5,
        'Mist on the water, nobody else, one very serious duck.',
        'Kabut di atas air, tidak ada siapa-siapa, cuma seekor bebek yang serius sekali.',
      ],
      [
        4,
        'Cool and quiet. The boat is cheap, and the boatman is funny.',
        'Adem dan tenang. Perahunya murah, tukang perahunya lucu.',
      ],
      [
        4,
        'A good place to do nothing for a whole afternoon.',
        'Pas buat tidak ngapa-ngapain sepanjang sore.',
      ],
      [5, 'The water is so clear that you see the ground.', 'Airnya jernih sampai terlihat dasarnya.'],
    ],
    tips: [
      {
        title: ['Rent a boat at the second pier', 'Sewa perahu di dermaga kedua'],
        content: ['The same price, half the queue.', 'Harganya sama, antrenya separuh.'],
      },
      {
        title: ['Fried fish at the far end', 'Ikan goreng di ujung danau'],
        content: [
          'Ask for the small ones. You eat them whole, and then you order again.',
          'Minta yang kecil-kecil. Dimakan utuh, lalu pasti pesan lagi.',
        ],
      },
    ],
    spotlight: ['The water is a mirror before eight', 'Airnya seperti cermin sebelum pukul delapan'],
  },
  heritage: {
    reviews: [
      [
        5,
        'I have seen a hundred pictures of it. None of them is any good.',
        'Sudah lihat ratusan fotonya. Tidak ada yang mendekati aslinya.',
      ],
      [5, 'The carvings gave me goosebumps from close up.', 'Merinding melihat ukirannya dari dekat.'],
      [
        4,
        'The guide knows every stone. Worth the price.',
        'Pemandunya hafal setiap batu. Sepadan dengan harganya.',
      ],
      [4, 'Hot, crowded and absolutely worth it.', 'Panas, ramai, dan tetap sepadan banget.'],
      [
        3,
        'Half of it was behind scaffolding. What we saw was wonderful.',
        'Separuhnya sedang dipugar. Yang sempat kami lihat luar biasa.',
      ],
    ],
    tips: [
      {
        title: ['Enter by the east gate', 'Masuk dari gerbang timur'],
        content: [
          'Everybody queues at the main one. The east gate opens at the same time.',
          'Semua orang antre di gerbang utama. Gerbang timur bukanya jam yang sama.',
        ],
      },
      {
        title: ['Bring your own sarong', 'Bawa kain sendiri'],
        content: [
          'The ones they lend run out on busy days. Your own is nicer, too.',
          'Kain pinjaman kadang habis saat ramai. Punya sendiri lebih nyaman.',
        ],
      },
      {
        title: ['Look up in the last hall', 'Lihat ke atas di ruang terakhir'],
        content: [
          'The ceiling is the best part, and most people leave without seeing it.',
          'Langit-langitnya justru yang paling bagus, dan kebanyakan orang pulang tanpa melihatnya.',
        ],
      },
      {
        title: ['Take the picture from across the pond', 'Foto dari seberang kolam'],
        content: [
          'Before eight the water is still and the reflection is perfect.',
          'Sebelum jam delapan airnya tenang dan pantulannya sempurna.',
        ],
      },
    ],
    spotlight: ['The morning light falls on the carvings', 'Cahaya pagi jatuh tepat di ukirannya'],
  },
  museum: {
    reviews: [
      [
        4,
        'Small, cool and full of things that nobody had told me about.',
        'Kecil, adem, dan penuh hal yang belum pernah saya dengar.',
      ],
      [5, 'The children did not want to go home. Neither did I.', 'Anak-anak tidak mau pulang. Saya juga.'],
      [
        4,
        'A complete collection, and everything is explained in two languages.',
        'Koleksinya lengkap, keterangannya sudah dua bahasa.',
      ],
      [
        3,
        'Interesting, though half of the lights in the second room were off.',
        'Menarik, sayang separuh lampu di ruang kedua mati.',
      ],
    ],
    tips: [
      {
        title: ['Start upstairs', 'Mulai dari lantai atas'],
        content: [
          'The story is told from the top down, and nobody says so at the door.',
          'Ceritanya urut dari atas ke bawah, dan di pintu masuk tidak ada yang bilang.',
        ],
      },
      {
        title: ['Ask when the film is on', 'Tanya jadwal pemutaran'],
        content: [
          'Twice a day there is a short one in the back room, for free.',
          'Ada film pendek gratis dua kali sehari di ruang belakang.',
        ],
      },
    ],
    spotlight: ['Free guided tour on Saturdays at ten', 'Tur gratis setiap Sabtu pukul sepuluh'],
  },
  market: {
    reviews: [
      [
        5,
        'I came for one mango and left with a lunch, a hat and two friends.',
        'Niatnya beli satu mangga, pulangnya bawa makan siang, topi, dan dua teman baru.',
      ],
      [
        5,
        'A heaven of snacks! Come hungry, roll home.',
        'Surganya jajanan! Datang lapar, pulang guling-guling.',
      ],
      [
        4,
        'Everything is there and cheap, if you bargain with a smile.',
        'Lengkap dan murah, asal mau menawar dengan senyum.',
      ],
      [4, 'Loud, narrow and delicious.', 'Berisik, sempit, dan enak semua.'],
    ],
    tips: [
      {
        title: ['Begin at the back', 'Mulai dari belakang'],
        content: [
          'The sellers there are cheaper, and the snacks are still warm.',
          'Penjual di belakang lebih murah, dan jajanannya masih hangat.',
        ],
      },
      {
        title: ['The queue is right', 'Ikuti antrean'],
        content: [
          'If ten people wait for the same pan, be the eleventh.',
          'Kalau ada sepuluh orang menunggu di satu wajan, jadilah yang kesebelas.',
        ],
      },
      {
        title: ['Keep small notes', 'Siapkan uang kecil'],
        content: [
          'Nobody can change a hundred thousand at seven in the morning.',
          'Jam tujuh pagi tidak ada yang punya kembalian seratus ribu.',
        ],
      },
    ],
    spotlight: ['Everything is freshest before nine', 'Semuanya paling segar sebelum pukul sembilan'],
  },
  family: {
    reviews: [
      [
        5,
        'A whole day, and the little one still wants more.',
        'Seharian penuh dan si kecil masih minta lagi.',
      ],
      [
        4,
        'Shade, toilets and ice cream exactly where you need them.',
        'Tempat teduh, toilet, dan es krim persis di tempat kita butuh.',
      ],
      [4, 'Clean and spacious. Long queues at the weekend.', 'Bersih dan luas. Akhir pekan antre panjang.'],
      [
        5,
        'Three generations of us had a good time. That has never happened before.',
        'Tiga generasi kami senang semua. Baru kali ini terjadi.',
      ],
    ],
    tips: [
      {
        title: ['Begin at the far end', 'Mulai dari ujung'],
        content: [
          'Everybody starts at the entrance. Walk through and do it backwards.',
          'Semua orang mulai dari pintu masuk. Jalan terus dulu, lalu balik arah.',
        ],
      },
      {
        title: ['Bring a picnic', 'Bawa bekal'],
        content: [
          'You may have it under the big tree by the little lake.',
          'Boleh piknik di bawah pohon besar dekat danau kecil.',
        ],
      },
    ],
    spotlight: ['Quiet on weekdays until noon', 'Sepi di hari kerja sampai siang'],
  },
  village: {
    reviews: [
      [
        5,
        'An old man showed us how the water is shared. I think about it every day.',
        'Seorang kakek menunjukkan cara air dibagi ke sawah. Masih saya pikirkan setiap hari.',
      ],
      [
        5,
        'Such friendly people, they asked us in for coffee.',
        'Warganya ramah sekali, kami diajak minum kopi.',
      ],
      [4, 'So green that the camera gave up.', 'Saking hijaunya, kamera saya menyerah.'],
      [
        4,
        'The road is narrow, it is nicer by motorbike or on foot.',
        'Jalannya sempit, lebih enak naik motor atau jalan kaki.',
      ],
    ],
    tips: [
      {
        title: ['Buy the coffee where it is made', 'Beli kopinya langsung'],
        content: [
          'It is roasted in the kitchen behind the house. The smell lasts all the way home.',
          'Disangrai di dapur belakang rumah. Wanginya tahan sampai rumah.',
        ],
      },
      {
        title: ['Walk the upper path', 'Lewat jalan atas'],
        content: [
          'It is dry, it is empty, and you look down on all the terraces.',
          'Jalannya kering, sepi, dan semua teraseringnya kelihatan dari atas.',
        ],
      },
    ],
    spotlight: [
      'The fields are greenest from January to March',
      'Sawahnya paling hijau dari Januari sampai Maret',
    ],
  },
}

/** Reviews that are true for any place. */
export const anywhere: Review[] = [
  [
    5,
    'Exactly what we needed after a week in the city.',
    'Persis yang kami butuhkan setelah seminggu di kota.',
  ],
  [5, 'A must if you are anywhere near.', 'Wajib mampir kalau sedang di sekitar sini.'],
  [4, 'Easy to find, easy to love.', 'Gampang dicari, gampang disukai.'],
  [4, 'A large car park, and helpful people.', 'Parkirnya luas dan petugasnya membantu.'],
  [
    5,
    'Second visit, and it was even better in the rain.',
    'Kunjungan kedua, dan waktu hujan malah lebih bagus.',
  ],
  [3, 'Not bad, but too crowded in the school holidays.', 'Lumayan, tapi terlalu ramai waktu libur sekolah.'],
  [4, 'Clean, tidy and plenty of places to sit.', 'Bersih, rapi, dan banyak tempat duduk.'],
  [
    5,
    'My parents are still sending pictures of it to everybody they know.',
    'Orang tua saya sampai sekarang masih mengirim fotonya ke semua kenalan.',
  ],
  [2, 'We stood in the queue for longer than we were inside.', 'Antrenya lebih lama daripada di dalamnya.'],
  [4, 'Come early. No, earlier.', 'Datang pagi-pagi. Bukan, lebih pagi lagi.'],
  [5, 'So pleasant that suddenly it was evening.', 'Suasananya bikin betah, tahu-tahu sudah sore.'],
  [
    4,
    'The three of us came without a plan and stayed for half a day. The stall at the entrance sells wonderful rice in banana leaves, the guard was happy to take our picture, and the children of the village showed us a short cut. The only drawback: there is hardly any signal, so download the map before you go.',
    'Kami datang bertiga tanpa rencana dan akhirnya tinggal setengah hari. Warung di depan pintu masuk menjual nasi bungkus yang enak sekali, penjaganya mau mengambilkan foto, dan anak-anak setempat menunjukkan jalan pintas. Satu-satunya kekurangan: sinyal hampir tidak ada, jadi unduh dulu petanya sebelum berangkat.',
  ],
  [5, 'Worth the detour.', 'Layak dibela-belain mampir.'],
  [
    3,
    'Nice, but the last kilometre of the road is a test of character.',
    'Bagus, tapi satu kilometer terakhir jalannya menguji kesabaran.',
  ],
  [4, 'The ticket has a fair price.', 'Harga tiketnya masuk akal.'],
]

export const tipsAnywhere: Tip[] = [
  {
    title: ['Cash is quicker', 'Lebih cepat pakai uang tunai'],
    content: [
      'There is a machine for cards, but it likes to sleep. Notes of ten and twenty thousand are best.',
      'Mesin kartunya ada, tapi suka ngadat. Paling aman bawa pecahan sepuluh dan dua puluh ribu.',
    ],
  },
  {
    title: ['Park across the road', 'Parkir di seberang jalan'],
    content: [
      'There is more shade, and you get away much faster.',
      'Lebih teduh, dan keluar dari sana jauh lebih cepat waktu pulang.',
    ],
  },
  {
    title: ['Ask the guards', 'Tanya penjaganya'],
    content: [
      'They know where the good view is. They just wait for somebody to ask.',
      'Mereka tahu tempat dengan pemandangan terbaik. Tinggal ditanya saja.',
    ],
  },
  {
    title: ['Breakfast near the entrance', 'Sarapan di dekat pintu masuk'],
    content: [
      'The chicken porridge is gone by nine. Trust me.',
      'Bubur ayamnya habis jam sembilan. Percaya saja.',
    ],
  },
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

/** What the seed's accounts have written about: ids of places and experiences, by account. */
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
