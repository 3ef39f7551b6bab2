import type { ThemeKey } from '../experience/catalogue.ts'
import type { Words } from '../format.ts'

type Review = [rating: number, ...Words]

/** Reviews by theme. Those of `any` fit all experiences that are not online. */
export const reviews: Record<ThemeKey | 'any', Review[]> = {
  food: [
    [
      5,
      'I thought that I knew this taste. I did not.',
      'Saya kira saya sudah kenal rasa ini. Ternyata belum.',
    ],
    [
      5,
      'I can still taste it. What we took home was gone before we got there.',
      'Rasanya masih terbayang. Oleh-olehnya habis sebelum sampai rumah.',
    ],
    [
      4,
      'Delicious from start to end. A little too much of everything, if that is a complaint.',
      'Enak dari awal sampai akhir. Porsinya agak kebanyakan, kalau itu bisa disebut keluhan.',
    ],
    [5, 'Came curious, left happy.', 'Datang penasaran, pulang bahagia.'],
    [
      4,
      'Everything was good, only the seats were a little tight once it got busy.',
      'Enak semua, hanya tempat duduknya agak sempit waktu ramai.',
    ],
  ],
  culture: [
    [
      5,
      'We were treated like family, not like customers. The best afternoon of our whole trip.',
      'Kami disambut seperti keluarga, bukan seperti pelanggan. Sore terbaik selama liburan ini.',
    ],
    [
      5,
      'I live here, and only heard this story today. Thank you!',
      'Saya orang sini, tapi baru tahu ceritanya hari ini. Terima kasih!',
    ],
    [
      5,
      'No show, no hurry. People simply let us take part in their day.',
      'Bukan tontonan, tidak buru-buru. Kami benar-benar diajak ikut keseharian mereka.',
    ],
    [
      4,
      'Fascinating stories. Bring a notebook, because there are many names.',
      'Ceritanya menarik sekali. Bawa buku catatan, karena nama tokohnya banyak.',
    ],
    [
      4,
      'Our guide knew all the history and was patient with the questions of our children.',
      'Pemandunya sangat paham sejarah dan sabar menjawab pertanyaan anak-anak.',
    ],
  ],
  nature: [
    [
      5,
      'The photos do not show how quiet it is. I would go back just for that.',
      'Di foto tidak terasa betapa heningnya tempat ini. Buat itu saja saya mau balik lagi.',
    ],
    [
      5,
      'Fresh air and a view that makes you forget your work. Bring a jacket.',
      'Udaranya segar, pemandangannya bikin lupa kerjaan. Bawa jaket, ya.',
    ],
    [
      4,
      'It rained for half an hour and nobody minded. The guide had ponchos for all of us.',
      'Sempat hujan setengah jam dan tidak ada yang keberatan. Pemandunya bawa jas hujan buat semua.',
    ],
    [
      5,
      'Our guide knew every plant by name, and which ones taste good.',
      'Pemandu kami hafal nama setiap tanaman, termasuk mana yang enak dimakan.',
    ],
    [
      3,
      'A beautiful place, but getting there took longer than we had thought.',
      'Tempatnya indah, tapi perjalanan ke sana lebih lama dari perkiraan.',
    ],
  ],
  water: [
    [
      5,
      'Clear water, a patient crew, and a day that we still talk about.',
      'Airnya jernih, krunya sabar, dan sampai sekarang masih jadi bahan obrolan kami.',
    ],
    [
      5,
      'The first time that I dared to go in. Our guide was never far from me.',
      'Pertama kali berani masuk air. Pemandunya tidak pernah jauh dari saya.',
    ],
    [
      4,
      'Good equipment and good humour. Around noon it was a little crowded.',
      'Alatnya bagus, orangnya lucu. Menjelang siang agak ramai.',
    ],
    [
      5,
      'Salt in my hair and a grin that has not left since.',
      'Rambut penuh garam, senyum tidak hilang-hilang sejak itu.',
    ],
    [4, 'Great fun! Bring dry clothes, better two sets.', 'Seru sekali! Bawa baju ganti, lebih baik dua.'],
  ],
  'art-craft': [
    [5, 'Mine is far from perfect, and I love it.', 'Punya saya jauh dari sempurna, dan saya suka sekali.'],
    [
      5,
      'The teacher was so patient. What I made is the best souvenir of this holiday.',
      'Gurunya sabar sekali. Hasilnya jadi oleh-oleh terbaik dari liburan ini.',
    ],
    [
      5,
      'Three hours without looking at my phone. I did not know that was possible.',
      'Tiga jam tanpa lihat HP. Saya baru tahu itu mungkin.',
    ],
    [
      4,
      'Good materials, and plenty of them. It could have been a little longer.',
      'Bahannya bagus dan lengkap. Waktunya terasa kurang lama.',
    ],
    [
      4,
      'Lovely place, lovely people. It gets warm in the afternoon, so come in the morning.',
      'Tempatnya asyik, orangnya asyik. Siang agak gerah, jadi datang pagi saja.',
    ],
  ],
  family: [
    [
      5,
      'Our children are six and ten, and both loved it. That is rare.',
      'Anak umur enam dan sepuluh sama-sama senang. Jarang ada yang begini.',
    ],
    [
      5,
      'Our daughter talks about it every evening. We will have to come back.',
      'Anak kami menceritakannya tiap malam. Sepertinya kami harus balik lagi.',
    ],
    [
      4,
      'Well organised with children: snacks, shade and a toilet when it mattered.',
      'Cocok buat yang bawa anak: ada camilan, tempat teduh, dan toilet pas lagi butuh.',
    ],
    [4, 'Even the grandparents could join. Clean toilets.', 'Kakek nenek pun bisa ikut. Toiletnya bersih.'],
    [
      5,
      'The little one slept all the way home, still smiling.',
      'Si kecil tidur pulas sepanjang jalan pulang, masih tersenyum.',
    ],
  ],
  sport: [
    [
      5,
      'I was nervous for exactly one minute. After that I wanted to go again.',
      'Deg-degannya cuma semenit. Habis itu maunya lagi.',
    ],
    [
      5,
      'Professional instructors, and all the gear was checked twice. I felt safe.',
      'Instrukturnya profesional, pengecekan alatnya dua kali. Merasa aman.',
    ],
    [
      4,
      'Great fun and proper safety talk. My legs found out about it the next day.',
      'Seru, dan penjelasan soal keselamatannya lengkap. Kaki saya baru protes besoknya.',
    ],
    [4, 'Great! Come early, before it gets hot.', 'Mantap! Datang lebih pagi supaya tidak panas.'],
    [
      3,
      'Fun, but we waited forty minutes for the group before us.',
      'Seru, tapi kami harus menunggu rombongan sebelumnya empat puluh menit.',
    ],
  ],
  wellness: [
    [5, 'I slept for nine hours that night. Nine!', 'Malamnya saya tidur sembilan jam. Sembilan!'],
    [
      5,
      'Came with a full head, left with an empty one. Just what I needed.',
      'Datang dengan kepala penuh, pulang dengan kepala kosong. Persis yang saya butuhkan.',
    ],
    [
      4,
      'Gentle and without any fuss. I liked that nobody corrected me.',
      'Lembut dan tidak ribet. Saya suka karena tidak ada yang mengoreksi terus.',
    ],
    [5, 'The tea afterwards was as good as the class.', 'Teh sesudahnya seenak kelasnya.'],
    [
      4,
      'Quiet and clean. The car park is a little far, but it is a pleasant walk.',
      'Tenang dan bersih. Parkirnya agak jauh, tapi jalannya enak.',
    ],
  ],
  music: [
    [
      5,
      'We sounded terrible and then suddenly we did not. Goosebumps.',
      'Awalnya suara kami kacau, lalu tiba-tiba pas. Merinding.',
    ],
    [
      5,
      'In the end I got through it without a mistake. Almost.',
      'Akhirnya bisa ikut sampai selesai tanpa salah. Hampir.',
    ],
    [
      4,
      'The teacher has endless patience and a very good ear.',
      'Gurunya sabar luar biasa dan telinganya tajam sekali.',
    ],
    [
      5,
      'I will never hear this music the same way again.',
      'Setelah ini, musiknya tidak akan terdengar sama lagi buat saya.',
    ],
    [
      4,
      'Fun, and not embarrassing even without any talent.',
      'Seru dan tidak bikin malu walaupun tidak berbakat.',
    ],
  ],
  'online-class': [
    [
      5,
      'Better than most classes that I attended in person. Every question was answered.',
      'Lebih bagus daripada kebanyakan kelas tatap muka yang pernah saya ikuti. Semua pertanyaan dijawab.',
    ],
    [
      5,
      'Clear picture, clear sound, funny teacher. The hour felt short.',
      'Gambarnya jelas, suaranya jelas, gurunya lucu. Satu jam terasa sebentar.',
    ],
    [
      4,
      'My connection broke twice, and both times they waited for me.',
      'Koneksi saya putus dua kali, dan dua-duanya saya ditunggu.',
    ],
    [
      5,
      'I joined from Jayapura with my sister in Medan. It felt like one room.',
      'Ikut dari Jayapura bersama adik di Medan. Serasa satu ruangan.',
    ],
    [
      5,
      'I joined for the topic and stayed for the people.',
      'Ikut karena topiknya, betah karena orang-orangnya.',
    ],
    [
      4,
      'Clear instructions, sent days before. The recording was a great help.',
      'Petunjuknya rapi dan dikirim jauh hari. Rekamannya sangat membantu.',
    ],
    [
      3,
      'Nice host, though twenty people on one screen are a lot.',
      'Pemandunya ramah, tapi dua puluh orang di satu layar itu banyak.',
    ],
    [
      5,
      'My mother is 74 and did everything by herself. She has already booked the next one.',
      'Ibu saya 74 tahun dan bisa sendiri semuanya. Sekarang sudah booking yang berikutnya.',
    ],
    [
      5,
      'Relaxed, and nothing like a meeting at the office.',
      'Suasananya santai, tidak seperti rapat kantor.',
    ],
    [
      4,
      'A good hour. Have everything ready before you start, it goes quickly.',
      'Satu jam yang bermanfaat. Siapkan semua bahannya dulu, karena jalannya cepat.',
    ],
    [
      5,
      'At last an online class that does not send me to sleep!',
      'Akhirnya ada kelas daring yang tidak bikin mengantuk!',
    ],
    [
      5,
      'We did this as a team instead of a video call with drinks. Much better.',
      'Kami ikut satu tim, daripada cuma kumpul lewat video call. Jauh lebih seru.',
    ],
    [
      4,
      'I liked that we could ask directly. I hope there will be a next part.',
      'Senang bisa bertanya langsung. Semoga ada kelas lanjutan.',
    ],
    [5, 'Clear, warm and funny.', 'Jelas, hangat, dan lucu.'],
  ],
  any: [
    [
      5,
      'Worth every rupiah. Book the early slot, you will have the place to yourselves.',
      'Sepadan dengan harganya. Ambil slot paling pagi, tempatnya serasa milik sendiri.',
    ],
    [
      5,
      'On time, friendly and just as described. Highly recommended!',
      'Tepat waktu, ramah, dan sesuai dengan keterangan. Sangat direkomendasikan!',
    ],
    [5, 'Perfect.', 'Sempurna.'],
    [
      4,
      'Very good. Next time I hope to bring my parents.',
      'Bagus sekali. Semoga lain kali bisa bawa orang tua.',
    ],
    [
      5,
      'We came as two couples and left as six friends, counting the hosts.',
      'Datang berempat, pulang jadi enam sekawan, termasuk penyelenggaranya.',
    ],
    [
      4,
      'Everything went smoothly and the messages before the day were clear.',
      'Semuanya lancar, dan pesan-pesan sebelum hari H jelas.',
    ],
    [
      5,
      'A birthday present for my wife, and she is still smiling.',
      'Kado ulang tahun untuk istri, dan dia masih senyum sampai sekarang.',
    ],
    [
      3,
      'The experience was fine, but the meeting point was hard to find. A landmark would help.',
      'Pengalamannya oke, tapi titik kumpulnya susah dicari. Tolong kasih patokan.',
    ],
    [5, 'My second time, and there was still something new.', 'Sudah dua kali ikut dan tetap ada hal baru.'],
    [
      4,
      'Our host speaks good English and excellent football.',
      'Pemandunya jago bahasa Inggris, dan lebih jago lagi main bola.',
    ],
    [
      5,
      "I booked this on a rainy Tuesday because everything else was full, and it became the day that we tell everybody about. The host remembered our names, had thought of my mother's bad knee, showed us a short cut that is on no map, and at the end refused to let us leave without a bag of fruit for the train. If you read this and are not sure: stop reading and go.",
      'Saya booking ini di hari Selasa yang hujan karena yang lain sudah penuh, dan ternyata jadi hari yang kami ceritakan ke semua orang. Penyelenggaranya ingat nama kami, memikirkan lutut ibu saya yang sakit, menunjukkan jalan pintas yang tidak ada di peta, dan tidak membiarkan kami pulang tanpa sekantong buah buat di kereta. Kalau kamu membaca ini dan masih ragu: sudah, berangkat saja.',
    ],
    [
      4,
      'Worth the price. The pictures were sent the same day.',
      'Harga sepadan dengan pengalaman. Dokumentasinya dikirim hari itu juga.',
    ],
    [
      2,
      'The host was kind, but we started almost an hour late and had to leave before the end.',
      'Penyelenggaranya baik, tapi mulainya telat hampir satu jam dan kami harus pulang sebelum selesai.',
    ],
    [5, 'It made a short holiday one to remember.', 'Liburan singkat jadi berkesan.'],
    [5, 'Small group, big heart.', 'Grupnya kecil, hatinya besar.'],
    [
      4,
      'Recommended for whoever needs a break from the city.',
      'Recommended buat yang butuh jeda dari kota.',
    ],
    [
      5,
      'My third Kelvaro experience and the best so far.',
      'Experience Kelvaro ketiga saya, dan sejauh ini yang terbaik.',
    ],
  ],
}

/** The answers of organizers; the last one is for unhappy guests. */
export const replies: Words[] = [
  [
    'Thank you! You were a wonderful group, and there is always a chair for you here.',
    'Terima kasih banyak! Grup kalian seru sekali, dan selalu ada kursi buat kalian di sini.',
  ],
  [
    'We are so happy to read this. Come back in the dry season, it is a different place then.',
    'Senang sekali membacanya. Datang lagi waktu musim kemarau, ya, suasananya beda sekali.',
  ],
  [
    'Thank you for your honest words. We have talked about them in the team this morning: from this week on there are two of us at the meeting point, the map in your ticket shows the exact door, and whoever waits longer than ten minutes gets a coffee from us. We hope that you will give us a second chance; write to us and the next visit is on the house.',
    'Terima kasih sudah jujur. Tadi pagi langsung kami bahas bersama: mulai minggu ini ada dua orang di titik kumpul, peta di tiketmu menunjukkan pintu yang tepat, dan siapa pun yang menunggu lebih dari sepuluh menit kami traktir kopi. Semoga kami dapat kesempatan kedua. Kabari kami, ya, kunjungan berikutnya gratis.',
  ],
]

/** What reviewers can tick. */
export const points: Words[] = [
  ['Friendliness', 'Keramahan'],
  ['New things to learn', 'Ilmu baru'],
  ['Value for money', 'Harga yang sepadan'],
  ['Punctuality', 'Ketepatan waktu'],
  ['Cleanliness and safety', 'Kebersihan dan keamanan'],
  ['A beautiful place', 'Tempat yang indah'],
]

export const reportReasons: { text: Words; input_type: 'Text' | 'Radio' }[] = [
  { text: ['It is advertising or spam', 'Berisi iklan atau spam'], input_type: 'Radio' },
  { text: ['It insults somebody', 'Menghina seseorang'], input_type: 'Radio' },
  { text: ['It is off topic', 'Tidak sesuai topik'], input_type: 'Radio' },
  { text: ['It shows private information', 'Memuat informasi pribadi'], input_type: 'Radio' },
  { text: ['Something else', 'Lainnya'], input_type: 'Text' },
]

export const travellers: [name: string, portrait?: string][] = [
  ['Sari Wulandari', 'sari'],
  ['Lukas Nggadas', 'lukas'],
  ['Mei Lin Hartono', 'mei'],
  ['Yosef Mambrasar', 'yosef'],
  ['Tono Sugiarto', 'tono'],
  ['Nina Ramadhani', 'nina'],
  ['Citra Anggraini', 'citra'],
  ['Dewa Ngakan Rai', 'dewa'],
  ['Putri Maharani'],
  ['Rizky Hidayat'],
  ['Anindya Kusumaningtyas Prawirodirdjo'],
  ['Made Suryawan'],
  ['Hannah Fischer'],
  ['Fajar Nugroho'],
  ['Dewi Kartikasari'],
  ['Oliver Bennett'],
  ['Siti Rahmawati'],
  ['Bayu Saputra'],
  ['Clara Simanjuntak'],
  ['Yuki Tanabe'],
  ['Agus Setiawan'],
  ['Maria Goreti Lein'],
  ['Hendra Wijaya'],
  ['Intan Permatasari'],
  ['Sophie Laurent'],
  ['Doni Firmansyah'],
  ['Grace Tumbelaka'],
  ['Arif Budiman'],
  ['Liam O’Connor'],
  ['Wulan'],
]
