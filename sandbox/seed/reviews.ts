import type { ThemeKey } from '../experience/catalogue.ts'
import type { Lang, Words } from '../format.ts'

type Review = [rating: number, lang: Lang, text: string]

/** What travellers say about a kind of experience, and what fits every one that is not online. */
export const reviews: Record<ThemeKey | 'any', Review[]> = {
  food: [
    [5, 'en', 'I thought that I knew this taste. I did not.'],
    [5, 'id', 'Rasanya masih terbayang. Oleh-olehnya habis sebelum sampai rumah.'],
    [4, 'en', 'Delicious from start to end. A little too much of everything, if that is a complaint.'],
    [5, 'id', 'Datang penasaran, pulang bahagia.'],
    [4, 'id', 'Enak semua, hanya tempat duduknya agak sempit waktu ramai.'],
  ],
  culture: [
    [5, 'en', 'We were treated like family, not like customers. The best afternoon of our whole trip.'],
    [5, 'id', 'Saya orang sini, tapi baru tahu ceritanya hari ini. Terima kasih!'],
    [5, 'en', 'No show, no hurry. People simply let us take part in their day.'],
    [4, 'en', 'Fascinating stories. Bring a notebook, because there are many names.'],
    [4, 'id', 'Pemandunya sangat paham sejarah dan sabar menjawab pertanyaan anak-anak.'],
  ],
  nature: [
    [5, 'en', 'The photos do not show how quiet it is. I would go back just for that.'],
    [5, 'id', 'Udaranya segar, pemandangannya bikin lupa kerjaan. Bawa jaket, ya.'],
    [4, 'en', 'It rained for half an hour and nobody minded. The guide had ponchos for all of us.'],
    [5, 'en', 'Our guide knew every plant by name, and which ones taste good.'],
    [3, 'id', 'Tempatnya indah, tapi perjalanan ke sana lebih lama dari perkiraan.'],
  ],
  water: [
    [5, 'en', 'Clear water, a patient crew, and a day that we still talk about.'],
    [5, 'id', 'Pertama kali berani masuk air. Pemandunya tidak pernah jauh dari saya.'],
    [4, 'en', 'Good equipment and good humour. Around noon it was a little crowded.'],
    [5, 'en', 'Salt in my hair and a grin that has not left since.'],
    [4, 'id', 'Seru sekali! Bawa baju ganti, lebih baik dua.'],
  ],
  'art-craft': [
    [5, 'en', 'Mine is far from perfect, and I love it.'],
    [5, 'id', 'Gurunya sabar sekali. Hasilnya jadi oleh-oleh terbaik dari liburan ini.'],
    [5, 'en', 'Three hours without looking at my phone. I did not know that was possible.'],
    [4, 'id', 'Bahannya bagus dan lengkap. Waktunya terasa kurang lama.'],
    [4, 'en', 'Lovely place, lovely people. It gets warm in the afternoon, so come in the morning.'],
  ],
  family: [
    [5, 'id', 'Anak umur enam dan sepuluh sama-sama senang. Jarang ada yang begini.'],
    [5, 'en', 'Our daughter talks about it every evening. We will have to come back.'],
    [4, 'en', 'Well organised with children: snacks, shade and a toilet when it mattered.'],
    [4, 'id', 'Kakek nenek pun bisa ikut. Toiletnya bersih.'],
    [5, 'id', 'Si kecil tidur pulas sepanjang jalan pulang, masih tersenyum.'],
  ],
  sport: [
    [5, 'en', 'I was nervous for exactly one minute. After that I wanted to go again.'],
    [5, 'id', 'Instrukturnya profesional, pengecekan alatnya dua kali. Merasa aman.'],
    [4, 'en', 'Great fun and proper safety talk. My legs found out about it the next day.'],
    [4, 'id', 'Mantap! Datang lebih pagi supaya tidak panas.'],
    [3, 'en', 'Fun, but we waited forty minutes for the group before us.'],
  ],
  wellness: [
    [5, 'en', 'I slept for nine hours that night. Nine!'],
    [5, 'id', 'Datang dengan kepala penuh, pulang dengan kepala kosong. Persis yang saya butuhkan.'],
    [4, 'en', 'Gentle and without any fuss. I liked that nobody corrected me.'],
    [5, 'en', 'The tea afterwards was as good as the class.'],
    [4, 'id', 'Tenang dan bersih. Parkirnya agak jauh, tapi jalannya enak.'],
  ],
  music: [
    [5, 'en', 'We sounded terrible and then suddenly we did not. Goosebumps.'],
    [5, 'id', 'Akhirnya bisa ikut sampai selesai tanpa salah. Hampir.'],
    [4, 'en', 'The teacher has endless patience and a very good ear.'],
    [5, 'en', 'I will never hear this music the same way again.'],
    [4, 'id', 'Seru dan tidak bikin malu walaupun tidak berbakat.'],
  ],
  'online-class': [
    [5, 'en', 'Better than most classes that I attended in person. Every question was answered.'],
    [5, 'id', 'Gambarnya jelas, suaranya jelas, gurunya lucu. Satu jam terasa sebentar.'],
    [4, 'en', 'My connection broke twice, and both times they waited for me.'],
    [5, 'id', 'Ikut dari Jayapura bersama adik di Medan. Serasa satu ruangan.'],
    [5, 'en', 'I joined for the topic and stayed for the people.'],
    [4, 'id', 'Petunjuknya rapi dan dikirim jauh hari. Rekamannya sangat membantu.'],
    [3, 'en', 'Nice host, though twenty people on one screen are a lot.'],
    [5, 'en', 'My mother is 74 and did everything by herself. She has already booked the next one.'],
    [5, 'id', 'Suasananya santai, tidak seperti rapat kantor.'],
    [4, 'en', 'A good hour. Have everything ready before you start, it goes quickly.'],
    [5, 'id', 'Akhirnya ada kelas daring yang tidak bikin mengantuk!'],
    [5, 'en', 'We did this as a team instead of a video call with drinks. Much better.'],
    [4, 'id', 'Senang bisa bertanya langsung. Semoga ada kelas lanjutan.'],
    [5, 'en', 'Clear, warm and funny.'],
  ],
  any: [
    [5, 'en', 'Worth every rupiah. Book the early slot, you will have the place to yourselves.'],
    [5, 'id', 'Tepat waktu, ramah, dan sesuai dengan keterangan. Sangat direkomendasikan!'],
    [5, 'en', 'Perfect.'],
    [4, 'id', 'Bagus sekali. Semoga lain kali bisa bawa orang tua.'],
    [5, 'en', 'We came as two couples and left as six friends, counting the hosts.'],
    [4, 'en', 'Everything went smoothly and the messages before the day were clear.'],
    [5, 'id', 'Kado ulang tahun untuk istri, dan dia masih senyum sampai sekarang.'],
    [3, 'id', 'Pengalamannya oke, tapi titik kumpulnya susah dicari. Tolong kasih patokan.'],
    [5, 'id', 'Sudah dua kali ikut dan tetap ada hal baru.'],
    [4, 'en', 'Our host speaks good English and excellent football.'],
    [
      5,
      'en',
      `I booked this on a rainy Tuesday because everything else was full, and it became the day that we tell
      everybody about. The host remembered our names, had thought of my mother's bad knee, showed us a short
      cut that is on no map, and at the end refused to let us leave without a bag of fruit for the train. If
      you read this and are not sure: stop reading and go.`,
    ],
    [4, 'id', 'Harga sepadan dengan pengalaman. Dokumentasinya dikirim hari itu juga.'],
    [2, 'en', 'The host was kind, but we started almost an hour late and had to leave before the end.'],
    [5, 'id', 'Liburan singkat jadi berkesan.'],
    [5, 'en', 'Small group, big heart.'],
    [4, 'id', 'Recommended buat yang butuh jeda dari kota.'],
    [5, 'en', 'My third Kelvaro experience and the best so far.'],
  ],
}

export const replies: Record<Lang, string[]> = {
  en: [
    'Thank you! You were a wonderful group, and there is always a chair for you here.',
    'We are so happy to read this. Come back in the dry season, it is a different place then.',
    `Thank you for your honest words. We have talked about them in the team this morning: from this week on
    there are two of us at the meeting point, the map in your ticket shows the exact door, and whoever waits
    longer than ten minutes gets a coffee from us. We hope that you will give us a second chance; write to
    us and the next visit is on the house.`,
  ],
  id: [
    'Terima kasih banyak! Kami tunggu kedatangan berikutnya.',
    'Senang sekali membacanya. Salam hangat dari kami semua!',
    'Terima kasih masukannya. Sudah kami perbaiki, semoga bisa bertemu lagi.',
  ],
}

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
