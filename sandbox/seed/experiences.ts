import type { AreaKey, MoodKey, ThemeKey } from '../experience/catalogue.ts'
import type { Words } from '../format.ts'
import type { OrganiserKey } from './organisers.ts'

export type ExperienceStatus = 'Published' | 'In Progress' | 'Rejected' | 'Suspended' | 'Draft' | 'Deleted'

export interface ExperienceSeed {
  name: Words
  /** Other words by which people search for it. */
  alias?: Words
  by: OrganiserKey
  /** The city only when the area has another name. Online classes have no position. */
  at?: { city?: string; lat?: number; lng?: number }
  about: { themes: ThemeKey[]; moods: MoodKey[] }
  /** It starts at these times every day but the closed weekdays, 0 for Sunday. */
  when: { hours: number; times: string[]; closed?: number[]; quota: number }
  price: Price
  rules?: Rules
  picture?: string
  text: Words
  /** Lists, separated by commas. */
  tools?: Words
  facilities?: Words
  reviews?: number
  /** Published unless it says otherwise. */
  status?: ExperienceStatus
}

/** In rupiah. `group` is for each guest and `party` for the whole group, both by its size, such as "5-8". */
interface Price {
  adult?: number
  child?: number
  group?: Record<string, number>
  party?: Record<string, number>
  /** Percent. */
  discount?: number
}

interface Rules {
  minimum?: number
  age?: number
  oldest?: number
  /** What else guests have to bring along, or be able to do. */
  needs?: string
  languages?: string[]
  terms?: 'strict' | 'none'
  /** Cannot be moved to another day. */
  fixed?: boolean
}

const everyDay = [0, 1, 2, 3, 4, 5, 6]

export const experiences: Record<AreaKey, ExperienceSeed[]> = {
  bali: [
    {
      name: ['Surf Your First Wave at Batu Bolong', 'Ombak Pertamamu di Pantai Batu Bolong'],
      by: 'ombak-surf',
      at: { city: 'Canggu', lat: -8.6592, lng: 115.1303 },
      about: { themes: ['water', 'sport'], moods: ['adventurous', 'happy'] },
      when: { hours: 2, times: ['07:00', '10:00', '15:30'], quota: 9 },
      price: { adult: 350000, child: 275000, discount: 20 },
      rules: { age: 7 },
      picture: 'experiences/surf-lesson.webp',
      text: [
        `Two hours in the gentle white water of Canggu, with one teacher for every three guests. We begin on
          the sand, paddle out together, and most people stand up before the first hour is over. The photo of
          your best wave is yours to keep.`,
        `Dua jam di ombak kecil Canggu yang ramah, satu pelatih untuk tiga tamu. Kita mulai di pasir,
          mendayung bareng, dan sebelum jam pertama habis kebanyakan orang sudah berdiri. Foto ombak terbaikmu
          boleh dibawa pulang.`,
      ],
      tools: ['Swimwear, Sunscreen, A towel', 'Baju renang, Tabir surya, Handuk'],
      facilities: [
        'Board and rash guard, Drinking water, Warm shower, Photos',
        'Papan dan rash guard, Air minum, Shower air hangat, Foto',
      ],
      reviews: 27,
    },
    {
      name: ['Balinese Cooking after a Morning at the Market', 'Pagi di Pasar, Lalu Masak Masakan Bali'],
      alias: ['Cooking class', 'Kelas memasak'],
      by: 'dapur-nusantara',
      at: { city: 'Ubud', lat: -8.5069, lng: 115.2625 },
      about: { themes: ['food', 'culture'], moods: ['hungry', 'curious'] },
      when: { hours: 5, times: ['08:00'], closed: [0], quota: 12 },
      price: { adult: 425000, child: 250000, group: { '5-8': 375000, '9-12': 340000 } },
      picture: 'experiences/balinese-cooking.webp',
      text: [
        `Meet us at Ubud market at eight, choose the fish and the fern tips yourself, then pound the spice
          paste that carries every Balinese dish. You cook six of them in an open kitchen between the rice
          fields and eat them all for lunch.`,
        `Temui kami di pasar Ubud jam delapan, pilih sendiri ikan dan pucuk pakisnya, lalu ulek basa genep
          yang jadi jiwa setiap masakan Bali. Kamu memasak enam hidangan di dapur terbuka di tengah sawah, dan
          semuanya jadi makan siang.`,
      ],
      tools: ['An empty stomach, Shoes that may get wet', 'Perut kosong, Sepatu yang boleh basah'],
      facilities: [
        'Lunch, Recipe book, Apron, Pick-up in central Ubud',
        'Makan siang, Buku resep, Celemek, Jemputan di pusat Ubud',
      ],
      reviews: 24,
    },
    {
      name: [
        'An Easy Ride through the Rice Terraces of Tegallalang',
        'Sepeda Santai di Terasering Tegallalang',
      ],
      by: 'wayan',
      at: { city: 'Tegallalang', lat: -8.4312, lng: 115.279 },
      about: { themes: ['nature', 'sport', 'family'], moods: ['happy', 'stressed'] },
      when: { hours: 3.5, times: ['07:30', '14:00'], quota: 10 },
      price: { adult: 280000, child: 190000 },
      picture: 'experiences/rice-terrace-cycling.webp',
      text: [
        `Roll downhill from Kintamani to Tegallalang on village lanes, not on the main road. We stop at the
          subak to see how water has been shared fairly for a thousand years, then drink young coconuts at Pak
          Wayan's house.`,
        `Bersepeda menurun dari Kintamani ke Tegallalang lewat jalan desa, bukan jalan raya. Kita berhenti di
          subak untuk melihat bagaimana air dibagi dengan adil sejak seribu tahun lalu, lalu minum kelapa muda
          di rumah Pak Wayan.`,
      ],
      tools: ['Closed shoes, A hat', 'Sepatu tertutup, Topi'],
      facilities: [
        'Bicycle and helmet, Young coconut, Transport from Ubud',
        'Sepeda dan helm, Kelapa muda, Antar jemput dari Ubud',
      ],
    },
    {
      name: ['Slow Yoga on the River Deck', 'Yoga Santai di Tepi Sungai'],
      by: 'tirta-sunyi',
      at: { city: 'Sayan', lat: -8.4962, lng: 115.2433 },
      about: { themes: ['wellness', 'nature'], moods: ['relaxed', 'stressed', 'tired'] },
      when: { hours: 1.5, times: ['07:00', '09:00', '17:00'], closed: [1], quota: 14 },
      price: { adult: 150000 },
      picture: 'experiences/river-yoga.webp',
      text: [
        `The deck hangs above the Ayung, so the river does most of the teaching. Seventy-five slow minutes
          for every body, then ginger tea and as much silence as you like.`,
        `Deknya menggantung di atas Ayung, jadi sungailah yang paling banyak mengajar. Tujuh puluh lima menit
          yang pelan untuk segala bentuk badan, lalu teh jahe dan hening sepuasmu.`,
      ],
      tools: ['Comfortable clothes', 'Baju yang nyaman'],
      facilities: ['Mat and blanket, Ginger tea', 'Matras dan selimut, Teh jahe'],
      reviews: 19,
    },
    {
      name: [
        'An Evening of Legong: Balinese Dance for Beginners',
        'Sore Bersama Legong: Tari Bali untuk Pemula',
      ],
      by: 'wayan',
      at: { city: 'Peliatan', lat: -8.5226, lng: 115.2731 },
      about: { themes: ['music', 'culture'], moods: ['curious', 'romantic'] },
      when: { hours: 2.5, times: ['16:30'], closed: [2, 5], quota: 8 },
      price: { adult: 225000, child: 125000 },
      picture: 'experiences/traditional-dance.webp',
      text: [
        `Ketut danced legong for thirty years and now teaches it barefoot in the courtyard. You learn the
          eyes, the fingers and one short dance, put on a real crown, and stay for dinner with the family.`,
        `Ketut menari legong selama tiga puluh tahun dan kini mengajarkannya tanpa alas kaki di halaman
          rumah. Kamu belajar gerak mata, jari, dan satu tarian pendek, memakai mahkota sungguhan, lalu makan
          malam bersama keluarganya.`,
      ],
      tools: ['Leggings or loose trousers', 'Legging atau celana longgar'],
      facilities: ['Costume and crown, Family dinner', 'Kostum dan mahkota, Makan malam keluarga'],
    },
    {
      name: [
        'Offerings and a Temple Ceremony with a Village Family',
        'Membuat Canang dan Ikut Upacara Bersama Keluarga Desa',
      ],
      by: 'wayan',
      at: { city: 'Peliatan', lat: -8.5231, lng: 115.2724 },
      about: { themes: ['culture', 'family'], moods: ['curious', 'relaxed'] },
      when: { hours: 4, times: ['14:00'], closed: [3], quota: 6 },
      price: { adult: 200000, child: 100000 },
      picture: 'experiences/temple-ceremony.webp',
      text: [
        `Fold palm leaves into canang with the women of the house, dress in a sarong, and carry what you made
          to the village temple. You are a guest here, not a spectator.`,
        `Lipat daun kelapa jadi canang bersama ibu-ibu di rumah, kenakan kain, lalu bawa hasil buatanmu ke
          pura desa. Di sini kamu tamu, bukan penonton.`,
      ],
      tools: ['A shirt that covers the shoulders', 'Baju yang menutup bahu'],
      facilities: ['Sarong and sash, Coffee and rice cakes', 'Kain dan selendang, Kopi dan jajan'],
    },
    {
      name: ['Build a Kite on Sanur Beach', 'Bikin Layang-layang di Pantai Sanur'],
      by: 'wayan',
      at: { city: 'Sanur', lat: -8.6783, lng: 115.2638 },
      about: { themes: ['family', 'art-craft'], moods: ['happy'] },
      when: { hours: 3, times: ['09:00', '14:30'], closed: [1, 2, 3, 4], quota: 12 },
      price: { adult: 120000, child: 95000 },
      picture: 'experiences/kite-making.webp',
      text: [
        `Children shave the bamboo, parents cut the cloth, and then everybody runs along the sand. You can
          take your own bird kite home, as long as it fits into the suitcase.`,
        `Anak-anak meraut bambu, orang tua memotong kain, lalu semua berlari di pasir. Layang-layang burung
          buatan sendiri boleh dibawa pulang, asal muat di koper.`,
      ],
      tools: ['A hat, Sunscreen', 'Topi, Tabir surya'],
      facilities: ['All materials, Iced coconut', 'Semua bahan, Es kelapa'],
    },
    {
      name: ['Tandem Paragliding above the Cliffs of Timbis', 'Paralayang Tandem di Atas Tebing Timbis'],
      by: 'langit-terbang',
      at: { city: 'Nusa Dua', lat: -8.8389, lng: 115.2051 },
      about: { themes: ['sport', 'nature'], moods: ['adventurous'] },
      when: { hours: 1, times: ['11:00', '12:30', '14:00', '15:30'], quota: 6 },
      price: { adult: 950000 },
      rules: { age: 12, terms: 'strict' },
      picture: 'experiences/paragliding.webp',
      text: [
        `Run four steps, and the cliff is below you. Your pilot does the steering, the sea breeze does the
          rest, and you look for turtles. Fifteen minutes in the air, one hour with briefing and harness.`,
        `Lari empat langkah, dan tebingnya sudah di bawahmu. Pilot yang mengemudi, angin laut yang bekerja,
          kamu tinggal mencari penyu. Lima belas menit di udara, satu jam dengan pengarahan dan sabuk
          pengaman.`,
      ],
      tools: ['Closed shoes, Sunglasses', 'Sepatu tertutup, Kacamata hitam'],
      facilities: [
        'Helmet and harness, Insurance, Video of your flight',
        'Helm dan sabuk pengaman, Asuransi, Video penerbanganmu',
      ],
      reviews: 16,
    },
    {
      name: ['Rendang from Your Own Kitchen', 'Masak Rendang dari Dapurmu Sendiri'],
      alias: ['Cooking class', 'Kelas memasak'],
      by: 'dapur-nusantara',
      at: { city: 'Ubud' },
      about: { themes: ['online-class', 'food'], moods: ['hungry', 'relaxed'] },
      when: { hours: 3, times: ['10:00', '16:00'], closed: [0], quota: 20 },
      price: { adult: 135000, group: { '6-20': 110000 } },
      picture: 'experiences/online-cooking.webp',
      text: [
        `Good rendang needs three hours and good company. We send the shopping list two days before, cook
          together on screen, and use the quiet hour in the middle for stories and questions.`,
        `Rendang yang enak butuh tiga jam dan teman yang seru. Daftar belanja kami kirim dua hari sebelumnya,
          lalu kita masak bareng di layar, dan satu jam yang tenang di tengahnya kita isi dengan cerita dan
          tanya jawab.`,
      ],
      tools: [
        'A heavy pot, A blender or mortar, The ingredients on our list',
        'Panci tebal, Blender atau cobek, Bahan sesuai daftar kami',
      ],
      facilities: [
        'Recipe in two languages, Recording for thirty days',
        'Resep dua bahasa, Rekaman selama tiga puluh hari',
      ],
      reviews: 14,
    },
    {
      name: [
        'Ten Quiet Minutes, Every Morning for a Week',
        'Sepuluh Menit Hening, Setiap Pagi Selama Seminggu',
      ],
      by: 'tirta-sunyi',
      at: { city: 'Sayan' },
      about: { themes: ['online-class', 'wellness'], moods: ['stressed', 'tired'] },
      when: { hours: 0.5, times: ['06:00', '21:00'], quota: 40 },
      price: { adult: 70000, discount: 30 },
      picture: 'places/blue-river.webp',
      text: [
        'Seven short sittings, live from the river. The camera shows the water only. Come in pyjamas.',
        `Tujuh meditasi pendek, langsung dari tepi sungai. Kamera hanya menyorot air. Datang saja pakai
          piama.`,
      ],
      reviews: 8,
    },
  ],
  jakarta: [
    {
      name: ['Kota Tua through the Lens', 'Kota Tua Lewat Lensa'],
      by: 'tono',
      at: { lat: -6.1352, lng: 106.8133 },
      about: { themes: ['culture'], moods: ['curious'] },
      when: { hours: 3, times: ['06:30', '15:30'], closed: [1], quota: 8 },
      price: { adult: 195000, discount: 15 },
      picture: 'experiences/old-town-photography.webp',
      text: [
        `Tono photographed this quarter for a newspaper for twenty-two years and still finds new doors. Bring
          any camera, a phone will do. We walk slowly, wait for the light at the harbour, and choose your best
          three frames over iced coffee.`,
        `Dua puluh dua tahun Tono memotret kawasan ini untuk koran, dan ia masih saja menemukan pintu baru.
          Bawa kamera apa saja, HP juga boleh. Kita jalan pelan, menunggu cahaya di pelabuhan, lalu memilih
          tiga foto terbaikmu sambil minum es kopi.`,
      ],
      tools: ['A camera or phone, Walking shoes', 'Kamera atau HP, Sepatu jalan'],
      facilities: ['Iced coffee, Three prints by post', 'Es kopi, Tiga cetakan foto lewat pos'],
      reviews: 14,
    },
    {
      name: ['Murals, Side Streets and Kopi Susu in Blok M', 'Mural, Gang Kecil, dan Kopi Susu di Blok M'],
      by: 'tono',
      at: { lat: -6.2443, lng: 106.7981 },
      about: { themes: ['culture', 'food'], moods: ['happy', 'curious'] },
      when: { hours: 2.5, times: ['16:00'], quota: 12 },
      price: { adult: 130000, child: 65000, group: { '6-12': 100000 } },
      picture: 'experiences/street-art-tour.webp',
      text: [
        `Eleven walls, four painters and one very good coffee cart. If a painter is at work, you may fill in
          a corner.`,
        `Sebelas dinding, empat pelukis, dan satu gerobak kopi yang enak sekali. Kalau pelukisnya sedang
          bekerja, kamu boleh ikut mengisi satu sudut.`,
      ],
      tools: ['Clothes that may get a drop of paint', 'Baju yang boleh kena cat'],
      facilities: ['Kopi susu, Map of the walls', 'Kopi susu, Peta mural'],
    },
    {
      name: ['Blend Your Own Perfume in Menteng', 'Racik Parfummu Sendiri di Menteng'],
      by: 'mei',
      at: { lat: -6.1954, lng: 106.8322 },
      about: { themes: ['art-craft', 'wellness'], moods: ['romantic', 'relaxed'] },
      when: { hours: 2, times: ['10:00', '13:00', '16:00'], closed: [1], quota: 6 },
      price: { adult: 475000, party: { '2-2': 1500000, '3-6': 2400000 } },
      picture: 'experiences/perfume-making.webp',
      text: [
        `Vetiver from Garut, patchouli from Aceh, ylang-ylang from the garden next door. Smell sixty notes,
          keep five, and leave with thirty millilitres of something that nobody else in the world wears.`,
        `Akar wangi dari Garut, nilam dari Aceh, kenanga dari kebun sebelah. Cium enam puluh aroma, pilih
          lima, dan pulang dengan tiga puluh mililiter wangi yang tidak dipakai orang lain di dunia.`,
      ],
      facilities: [
        'A 30 ml bottle, Formula card for refills, Tea',
        'Botol 30 ml, Kartu racikan untuk isi ulang, Teh',
      ],
      reviews: 12,
    },
    {
      name: ['A Farm on the Roof, in the Middle of Jakarta', 'Kebun di Atap: Bertani di Tengah Jakarta'],
      by: 'kebun-atap',
      at: { lat: -6.2607, lng: 106.8137 },
      about: { themes: ['nature', 'family'], moods: ['stressed', 'happy'] },
      when: { hours: 2, times: ['07:00', '16:00'], closed: [2], quota: 15 },
      price: { adult: 85000, child: 50000 },
      picture: 'experiences/urban-farming.webp',
      text: [
        `Eight floors above the traffic of Kemang grow water spinach, aubergines and melons. Plant your own
          seedling, harvest your dinner, and go home with a pot of chillies.`,
        `Delapan lantai di atas macetnya Kemang tumbuh kangkung, terong, dan melon. Tanam bibitmu sendiri,
          panen untuk makan malam, dan pulang dengan satu pot cabai.`,
      ],
      tools: ['A hat', 'Topi'],
      facilities: [
        'Gloves, 1 kg of your harvest, A pot of chillies',
        'Sarung tangan, Hasil panen 1 kg, Satu pot cabai',
      ],
    },
    {
      name: ['Night Bites in Pecenongan', 'Jajan Malam di Pecenongan'],
      by: 'rasa-kota',
      at: { lat: -6.1668, lng: 106.8262 },
      about: { themes: ['food'], moods: ['hungry', 'happy'] },
      when: { hours: 3, times: ['18:30'], closed: [0], quota: 10 },
      price: { adult: 265000, child: 160000 },
      picture: 'experiences/night-market-food.webp',
      text: [
        `Seven carts in one night: thick martabak, hot porridge, and the satay with the long queue (we have
          booked our number). Portions are small, so that everything fits.`,
        `Tujuh gerobak, satu malam: martabak tebal, bubur panas, sate yang antreannya panjang (kami sudah
          titip nomor). Porsinya kecil supaya semua muat.`,
      ],
      tools: ['An empty stomach', 'Perut kosong'],
      facilities: ['All food and drinks', 'Semua makanan dan minuman'],
      reviews: 18,
    },
    {
      name: ['Sketch Your Street in an Hour', 'Sketsa Jalan Depan Rumahmu dalam Satu Jam'],
      by: 'mei',
      about: { themes: ['online-class', 'art-craft'], moods: ['relaxed', 'curious'] },
      when: { hours: 1, times: ['09:00', '19:30'], quota: 25 },
      price: { adult: 60000 },
      picture: 'experiences/online-drawing.webp',
      text: [
        `Look out of the window and draw what is there, wrong lines included. Mei shows how to begin with the
          sky and how to stop in time.`,
        `Lihat ke luar jendela dan gambar apa yang ada, termasuk garis yang salah. Mei menunjukkan cara
          memulai dari langit dan berhenti tepat waktu.`,
      ],
      tools: ['Paper, A pen that does not erase', 'Kertas, Pulpen yang tidak bisa dihapus'],
      facilities: ['Recording for thirty days', 'Rekaman selama tiga puluh hari'],
      reviews: 11,
    },
    {
      name: ['Children Draw the Animals of Indonesia', 'Menggambar Satwa Nusantara untuk Anak'],
      by: 'mei',
      about: { themes: ['online-class', 'family'], moods: ['happy'] },
      when: { hours: 1, times: ['15:30'], closed: [1, 2, 3, 4, 5], quota: 16 },
      price: { adult: 55000, child: 40000 },
      rules: { languages: ['Bahasa Indonesia'] },
      picture: 'places/orangutan-forest.webp',
      text: [
        `A tarsier this week, a cassowary the next. Mei draws slowly, and at the end of the class all
          pictures are shown on the screen.`,
        `Minggu ini tarsius, minggu depan kasuari. Kak Mei menggambar pelan-pelan, dan di akhir kelas semua
          gambar dipamerkan di layar.`,
      ],
      tools: ['Paper, Coloured pencils', 'Kertas, Pensil warna'],
      reviews: 0,
    },
  ],
  yogyakarta: [
    {
      name: ['Draw Your Own Batik', 'Membatik Kainmu Sendiri'],
      by: 'canting-batik',
      at: { lat: -7.8099, lng: 110.3593 },
      about: { themes: ['art-craft', 'culture'], moods: ['relaxed', 'curious'] },
      when: { hours: 4, times: ['09:00', '13:30'], closed: [5], quota: 10 },
      price: { adult: 225000, child: 150000, discount: 10 },
      picture: 'experiences/batik-workshop.webp',
      text: [
        `Hot wax, a copper pen and a steady breath: Bu Sari shows you how a line is drawn once and for ever.
          While your cloth dries in the indigo, we walk through the old water castle next door.`,
        `Malam panas, canting tembaga, dan napas yang tenang: Bu Sari menunjukkan bagaimana satu garis
          ditarik sekali untuk selamanya. Sambil menunggu kainmu kering dari indigo, kita jalan-jalan ke
          Tamansari di sebelah.`,
      ],
      tools: ['Clothes that may turn blue', 'Baju yang boleh jadi biru'],
      facilities: [
        'Cloth and tools, Your batik to take home, Tea and snacks',
        'Kain dan alat, Batikmu untuk dibawa pulang, Teh dan camilan',
      ],
      reviews: 25,
    },
    {
      name: ['Make a Silver Ring in Kotagede', 'Bikin Cincin Perak di Kotagede'],
      by: 'canting-batik',
      at: { city: 'Kotagede', lat: -7.8297, lng: 110.3995 },
      about: { themes: ['art-craft'], moods: ['romantic'] },
      when: { hours: 3, times: ['10:00', '14:00'], closed: [0], quota: 6 },
      price: { adult: 390000, party: { '2-2': 1500000 } },
      picture: 'experiences/silver-jewellery.webp',
      text: [
        `Melt five grams of silver, hammer it round, and engrave one word inside. Many couples make a ring
          for each other and do not show it until the end.`,
        `Lelehkan lima gram perak, tempa sampai bulat, lalu ukir satu kata di dalamnya. Banyak pasangan
          saling membuatkan cincin dan baru menunjukkannya di akhir.`,
      ],
      facilities: ['Five grams of silver, Gift box', 'Lima gram perak, Kotak hadiah'],
      reviews: 13,
    },
    {
      name: ['Gamelan for People Who Have Never Played', 'Gamelan untuk yang Belum Pernah Main'],
      by: 'sanggar-gamelan',
      at: { lat: -7.8121, lng: 110.3631 },
      about: { themes: ['music', 'culture'], moods: ['happy', 'curious'] },
      when: { hours: 2, times: ['09:00', '15:00'], closed: [4], quota: 16 },
      price: { group: { '4-8': 140000, '9-16': 110000 } },
      picture: 'experiences/gamelan-lesson.webp',
      text: [
        `A gamelan needs many hands, so this lesson is for groups of four and more. After ten minutes you
          will keep time, after an hour you will play a whole piece, and nobody will hear who was wrong.`,
        `Gamelan butuh banyak tangan, jadi kelas ini untuk grup mulai empat orang. Sepuluh menit pertama kamu
          sudah bisa menjaga tempo, satu jam kemudian memainkan satu lagu utuh, dan tidak ada yang dengar
          siapa yang salah.`,
      ],
      facilities: ['Instruments, Recording of your piece, Tea', 'Alat musik, Rekaman lagumu, Teh'],
      reviews: 9,
    },
    {
      name: ['Carve a Shadow Puppet with Ki Sugeng', 'Menatah Wayang Kulit bersama Ki Sugeng'],
      by: 'sanggar-gamelan',
      at: { lat: -7.8119, lng: 110.3634 },
      about: { themes: ['art-craft', 'culture'], moods: ['curious', 'stressed'] },
      when: { hours: 3, times: ['10:00'], closed: [0, 4], quota: 5 },
      price: { adult: 175000 },
      rules: { languages: ['Bahasa Indonesia', 'Basa Jawa'] },
      picture: 'experiences/wayang-carving.webp',
      text: [
        `Ki Sugeng has carved thousands of figures and still has one favourite. Cut your own from buffalo
          hide, paint it, and let it act behind the screen by the light of an oil lamp.`,
        `Ki Sugeng sudah menatah ribuan tokoh dan masih punya satu favorit. Pahat tokohmu dari kulit kerbau,
          warnai, lalu mainkan di balik layar dengan lampu blencong.`,
      ],
      facilities: ['Hide and tools, The puppet that you made', 'Kulit dan alat, Wayang buatan sendiri'],
    },
    {
      name: ['Borobudur at Sunrise with a Storyteller', 'Matahari Terbit di Borobudur Bersama Pencerita'],
      by: 'jejak-gunung',
      at: { city: 'Magelang', lat: -7.6079, lng: 110.2038 },
      about: { themes: ['culture', 'nature'], moods: ['relaxed', 'romantic'] },
      when: { hours: 5, times: ['03:45'], closed: [1], quota: 10 },
      price: { adult: 650000, child: 450000, group: { '6-10': 590000 } },
      picture: 'places/borobudur.webp',
      text: [
        `We climb a hill in the dark, watch the mist leave the valley, and walk up to the temple when the
          others have breakfast. Our guide reads the stone reliefs like a picture book, and knows how it ends.`,
        `Kita naik bukit saat masih gelap, melihat kabut meninggalkan lembah, lalu berjalan ke candi ketika
          yang lain sarapan. Pemandu kami membaca relief seperti buku bergambar, dan tahu akhir ceritanya.`,
      ],
      tools: ['A warm layer, A torch', 'Baju hangat, Senter'],
      facilities: [
        'Transport from Yogyakarta, Entrance fee, Breakfast',
        'Transportasi dari Yogyakarta, Tiket masuk, Sarapan',
      ],
      reviews: 22,
    },
    {
      name: ['By Quad Bike over the Lava of Merapi', 'Lava Tour Merapi dengan ATV'],
      by: 'jejak-gunung',
      at: { city: 'Sleman', lat: -7.6012, lng: 110.4463 },
      about: { themes: ['sport'], moods: ['adventurous', 'happy'] },
      when: { hours: 2, times: ['08:00', '10:30', '14:00'], quota: 8 },
      price: { adult: 375000, discount: 25 },
      rules: { age: 16 },
      picture: 'experiences/atv-ride.webp',
      text: [
        `Sand tracks, shallow rivers, and one climb that makes everybody shout. Half-way we stop at the
          little museum where a clock still shows the minute of the eruption of 2010.`,
        `Jalur pasir, sungai dangkal, dan satu tanjakan yang selalu bikin berteriak. Di tengah jalan kita
          berhenti di museum kecil tempat jam dinding berhenti saat letusan 2010.`,
      ],
      tools: ['Spare clothes, Closed shoes', 'Baju ganti, Sepatu tertutup'],
      facilities: ['ATV and helmet, Raincoat, Hot tea', 'ATV dan helm, Jas hujan, Teh hangat'],
    },
    {
      name: [
        'Batik on a Handkerchief, Kit Sent to Your Door',
        'Membatik Saputangan, Alatnya Dikirim ke Rumah',
      ],
      by: 'canting-batik',
      about: { themes: ['online-class', 'art-craft'], moods: ['relaxed'] },
      when: { hours: 2, times: ['10:00', '19:00'], closed: [5], quota: 12 },
      price: { adult: 165000 },
      picture: 'experiences/online-batik.webp',
      text: [
        `A small parcel arrives four days before: cloth, wax, a canting and two colours. All you add is a
          candle and a table that has seen worse.`,
        `Empat hari sebelumnya datang paket kecil: kain, malam, canting, dan dua warna. Kamu cukup
          menambahkan lilin dan meja yang sudah tahan banting.`,
      ],
      tools: ['A candle, Old newspapers', 'Lilin, Koran bekas'],
      facilities: ['Batik kit with postage', 'Paket batik termasuk ongkos kirim'],
      reviews: 10,
    },
    {
      name: ['Meet the Gamelan on Your Screen', 'Mengenal Gamelan dari Layar'],
      by: 'sanggar-gamelan',
      about: { themes: ['online-class', 'music'], moods: ['curious'] },
      when: { hours: 1, times: ['19:00'], closed: [4], quota: 50 },
      price: { adult: 35000 },
      rules: { languages: ['Bahasa Indonesia', 'Basa Jawa'] },
      picture: 'places/palace-hall.webp',
      text: [
        `Six players, eight cameras, and a pot from your kitchen as the gong. Listen, guess, then strike
          along.`,
        'Enam pemain, delapan kamera, dan satu panci dapurmu sebagai gong. Dengar, tebak, lalu ikut memukul.',
      ],
      tools: ['A pot and a wooden spoon', 'Panci dan sendok kayu'],
      reviews: 2,
    },
  ],
  bandung: [
    {
      name: ['Coffee on the Farm, from Cherry to Cup', 'Ngopi di Kebun, dari Buah sampai Cangkir'],
      by: 'kopi-lereng',
      at: { lat: -6.8731, lng: 107.7302 },
      about: { themes: ['food', 'nature'], moods: ['curious', 'tired'] },
      when: { hours: 3, times: ['08:00', '13:00'], closed: [1], quota: 12 },
      price: {
        adult: 185000,
        child: 90000,
        group: { '5-8': 165000, '9-12': 145000 },
        party: { '2-6': 1500000, '7-12': 2250000 },
        discount: 15,
      },
      picture: 'experiences/coffee-tasting.webp',
      text: [
        `Walk between the trees at 1,300 metres, pick a basket of red cherries, and follow them through
          washing, drying and roasting. Then we taste five cups, loudly. You take home what you roasted.`,
        `Jalan di antara pohon kopi di ketinggian 1.300 meter, petik sekeranjang ceri merah, lalu ikuti
          perjalanannya dari dicuci, dijemur, sampai disangrai. Setelah itu kita cicipi lima cangkir, dengan
          suara seruput. Hasil sangraimu dibawa pulang.`,
      ],
      tools: ['Shoes for muddy paths, A jacket', 'Sepatu untuk jalan berlumpur, Jaket'],
      facilities: [
        'Tasting of five coffees, 200 g of your own roast, Snacks',
        'Mencicipi lima kopi, 200 g kopi sangraianmu, Camilan',
      ],
      reviews: 26,
    },
    {
      name: ['A Morning with the Tea Pickers of Rancabali', 'Pagi Bersama Pemetik Teh Rancabali'],
      by: 'kopi-lereng',
      at: { city: 'Ciwidey', lat: -7.1503, lng: 107.3702 },
      about: { themes: ['nature', 'culture'], moods: ['relaxed', 'stressed'] },
      when: { hours: 4, times: ['06:30'], closed: [0], quota: 10 },
      price: { adult: 210000, child: 110000 },
      picture: 'experiences/tea-plantation.webp',
      text: [
        `Bu Entin picks forty kilos before lunch. You will manage one, and learn why only the top three
          leaves count. We finish in the old factory, where the whole hall smells of warm hay.`,
        `Bu Entin memetik empat puluh kilo sebelum makan siang. Kamu mungkin satu kilo, dan jadi tahu kenapa
          hanya tiga daun teratas yang dihitung. Kita akhiri di pabrik tua yang seluruh ruangannya wangi teh
          kering.`,
      ],
      tools: ['Long trousers, Rain jacket', 'Celana panjang, Jas hujan'],
      facilities: [
        'Basket and hat, Breakfast in the field, Tea to take home',
        'Keranjang dan caping, Sarapan di kebun, Teh untuk dibawa pulang',
      ],
      reviews: 15,
    },
    {
      name: ['Honey Harvest on the Slopes of Manglayang', 'Panen Madu di Lereng Manglayang'],
      by: 'kopi-lereng',
      at: { lat: -6.8702, lng: 107.7411 },
      about: { themes: ['nature', 'family'], moods: ['curious', 'happy'] },
      when: { hours: 2, times: ['09:00', '15:00'], closed: [1, 2], quota: 8 },
      price: { adult: 125000, child: 80000 },
      rules: { age: 6 },
      picture: 'experiences/honey-farm.webp',
      text: [
        `Our bees are gentle as long as we are calm, too. Put on the white suit, open a hive, and taste the
          honey straight from the comb.`,
        `Lebah kami jinak, asal kita juga tenang. Pakai baju putih, buka kotak sarang, dan cicipi madu
          langsung dari sisirannya.`,
      ],
      tools: ['Long socks', 'Kaus kaki panjang'],
      facilities: ['Protective suit, A 250 ml jar of honey', 'Baju pelindung, Satu botol madu 250 ml'],
    },
    {
      name: ['Stargazing Camp above Pangalengan', 'Kemah Lihat Bintang di Atas Pangalengan'],
      by: 'kopi-lereng',
      at: { city: 'Pangalengan', lat: -7.2058, lng: 107.5823 },
      about: { themes: ['nature'], moods: ['romantic', 'adventurous', 'tired'] },
      when: { hours: 16, times: ['16:00'], closed: [0, 1, 2, 3], quota: 12 },
      price: { party: { '2-2': 1650000, '3-4': 2400000, '5-8': 4100000 } },
      rules: { terms: 'strict' },
      picture: 'experiences/stargazing-camp.webp',
      text: [
        `Your party has the whole meadow. The tents are up and the kettle is on when you arrive; after dark
          our astronomer comes by with a telescope and a bag of roasted corn.`,
        `Seluruh padang rumput ini milik rombonganmu. Tenda sudah berdiri dan air sudah mendidih saat kamu
          datang; setelah gelap, astronom kami mampir membawa teleskop dan sekantong jagung bakar.`,
      ],
      tools: ['A warm jacket, A torch', 'Jaket hangat, Senter'],
      facilities: [
        'Tents and sleeping bags, Dinner and breakfast, Telescope',
        'Tenda dan kantong tidur, Makan malam dan sarapan, Teleskop',
      ],
      reviews: 7,
    },
    {
      name: ['Weave a Bamboo Lamp', 'Menganyam Lampu Bambu'],
      by: 'tangan-bambu',
      at: { city: 'Garut', lat: -7.0847, lng: 108.0169 },
      about: { themes: ['art-craft', 'family'], moods: ['relaxed', 'stressed'] },
      when: { hours: 3, times: ['09:00', '13:00'], closed: [5], quota: 10 },
      price: { adult: 140000, child: 100000 },
      picture: 'experiences/bamboo-craft.webp',
      text: [
        `Split, soak, weave, light. The first hour is slow, the second is quiet, and the third is full of
          proud people.`,
        `Belah, rendam, anyam, nyalakan. Jam pertama terasa lambat, jam kedua hening, dan jam ketiga penuh
          orang yang bangga.`,
      ],
      facilities: [
        'Bamboo and tools, Lamp with cable, Lunch',
        'Bambu dan alat, Lampu dengan kabel, Makan siang',
      ],
      reviews: 5,
    },
    {
      name: ['Brew Better Coffee at Home', 'Seduh Kopi Lebih Enak di Rumah'],
      by: 'kopi-lereng',
      about: { themes: ['online-class', 'food'], moods: ['tired', 'curious'] },
      when: { hours: 1.5, times: ['09:00', '20:00'], quota: 30 },
      price: { adult: 95000, group: { '5-30': 80000 }, discount: 20 },
      picture: 'experiences/online-coffee.webp',
      text: [
        `Same beans, same water, three very different cups. Raka, twice the best barista of Bandung, finds
          out what your kitchen can do and repairs your favourite mistake.`,
        `Biji yang sama, air yang sama, tiga cangkir yang beda sekali. Raka, dua kali barista terbaik
          Bandung, mencari tahu apa yang bisa dilakukan dapurmu dan membetulkan kesalahan favoritmu.`,
      ],
      tools: [
        'Any coffee maker, A kitchen scale, Freshly ground coffee',
        'Alat seduh apa saja, Timbangan dapur, Kopi yang baru digiling',
      ],
      facilities: ['Brewing card, Recording for thirty days', 'Kartu seduh, Rekaman selama tiga puluh hari'],
      reviews: 13,
    },
    {
      name: [
        'Four Islands in Four Cups, a Tasting by Post',
        'Empat Pulau dalam Empat Cangkir, Dikirim ke Rumah',
      ],
      by: 'kopi-lereng',
      about: { themes: ['online-class', 'food'], moods: ['curious', 'romantic'] },
      when: { hours: 1, times: ['19:00'], closed: [0, 1, 2, 3], quota: 20 },
      price: { adult: 145000 },
      rules: { terms: 'none', fixed: true },
      picture: 'places/island-volcano.webp',
      text: [
        `Four small bags come by post, without names. We taste them together and you guess the island: Java,
          Sumatra, Sulawesi or Flores. The farmer of each one joins for her own cup.`,
        `Empat kantong kecil datang lewat pos, tanpa nama. Kita cicipi bareng dan kamu menebak pulaunya:
          Jawa, Sumatra, Sulawesi, atau Flores. Petani masing-masing ikut hadir untuk cangkirnya sendiri.`,
      ],
      tools: ['Four cups, Hot water', 'Empat cangkir, Air panas'],
      facilities: ['Four coffees with postage', 'Empat kopi termasuk ongkos kirim'],
      reviews: 4,
    },
    {
      name: ['Latte Art for Two', 'Latte Art Berdua'],
      by: 'kopi-lereng',
      at: { lat: -6.8731, lng: 107.7302 },
      about: { themes: ['food'], moods: ['romantic'] },
      when: { hours: 1, times: ['16:00'], closed: [0, 1], quota: 4 },
      price: { adult: 120000, child: 90000 },
      picture: 'experiences/latte-art.webp',
      text: [
        'Two jugs of milk, one patient barista, and a heart on top in the end.',
        'Dua teko susu, satu barista yang sabar, dan akhirnya satu hati di atas kopi.',
      ],
      reviews: 0,
      status: 'Draft',
    },
    {
      name: ['Night Roast under the Pines', 'Sangrai Kopi Malam di Bawah Pinus'],
      by: 'kopi-lereng',
      at: { lat: -6.8731, lng: 107.7302 },
      about: { themes: ['food', 'nature'], moods: ['curious'] },
      when: { hours: 2.5, times: ['18:30'], closed: [1], quota: 8 },
      price: { adult: 165000, child: 165000 },
      picture: 'places/pine-forest.webp',
      text: [
        'We roast over an open fire, which takes time, stories and a second jacket.',
        'Kita menyangrai di atas api unggun, jadi perlu waktu, cerita, dan jaket kedua.',
      ],
      tools: ['A warm jacket', 'Jaket hangat'],
      reviews: 0,
      status: 'Rejected',
    },
    {
      name: ['Sunrise Harvest', 'Panen Saat Matahari Terbit'],
      by: 'kopi-lereng',
      at: { lat: -6.8731, lng: 107.7302 },
      about: { themes: ['nature'], moods: ['happy'] },
      when: { hours: 3, times: ['05:30'], quota: 10 },
      price: { adult: 150000, child: 75000 },
      picture: 'places/sunrise-summit.webp',
      text: [
        'The first cherries of the day are the sweetest. Breakfast grows next to them.',
        'Ceri pertama hari itu yang paling manis. Sarapannya tumbuh di sebelahnya.',
      ],
      reviews: 0,
      status: 'Suspended',
    },
  ],
  lombok: [
    {
      name: ['A Surf Day at Selong Belanak', 'Seharian Surfing di Selong Belanak'],
      by: 'ombak-surf',
      at: { city: 'Praya Barat', lat: -8.8725, lng: 116.1602 },
      about: { themes: ['water', 'sport'], moods: ['happy', 'adventurous'] },
      when: { hours: 6, times: ['08:00'], quota: 8 },
      price: { adult: 525000, child: 400000 },
      picture: 'places/surf-beach.webp',
      text: [
        `The longest, kindest wave in Lombok, with a hammock in between. Two lessons, one lunch, and water
          buffaloes that cross the beach at four.`,
        `Ombak terpanjang dan teramah di Lombok, dengan hammock di antaranya. Dua kelas, satu makan siang,
          dan kerbau yang menyeberangi pantai jam empat.`,
      ],
      tools: ['Swimwear, Sunscreen', 'Baju renang, Tabir surya'],
      facilities: [
        'Board and rash guard, Lunch, Transport from Kuta',
        'Papan dan rash guard, Makan siang, Transportasi dari Kuta',
      ],
      reviews: 12,
    },
    {
      name: ['Pottery with the Women of Banyumulek', 'Bikin Gerabah Bersama Ibu-Ibu Banyumulek'],
      by: 'sasak-trails',
      at: { city: 'Banyumulek', lat: -8.6463, lng: 116.0914 },
      about: { themes: ['art-craft', 'culture'], moods: ['relaxed', 'stressed'] },
      when: { hours: 2.5, times: ['09:00', '14:00'], closed: [5], quota: 8 },
      price: { adult: 135000, child: 90000 },
      picture: 'experiences/pottery.webp',
      text: [
        `No wheel, only a stone, a paddle and a walk around the pot. Inaq Sri has made ten thousand of them
          and laughs at the first one of everybody.`,
        `Tanpa meja putar, hanya batu, pemukul kayu, dan langkah mengelilingi pot. Inaq Sri sudah membuat
          sepuluh ribu pot dan selalu tertawa melihat pot pertama setiap orang.`,
      ],
      tools: ['Clothes that may get muddy', 'Baju yang boleh kena lumpur'],
      facilities: ['Clay and firing, Your pot by post', 'Tanah liat dan pembakaran, Potmu dikirim lewat pos'],
    },
    {
      name: ['Snorkel with the Turtles of Gili Air', 'Snorkeling Bersama Penyu Gili Air'],
      by: 'laut-biru',
      at: { city: 'Gili Air', lat: -8.3571, lng: 116.0826 },
      about: { themes: ['water', 'nature', 'family'], moods: ['happy', 'relaxed'] },
      when: { hours: 3, times: ['08:30', '13:00'], quota: 12 },
      price: { adult: 240000, child: 160000, party: { '2-8': 1850000 }, discount: 10 },
      rules: { age: 6 },
      picture: 'experiences/snorkelling-reef.webp',
      text: [
        `Three reefs, one glass-bottom boat, and a rule: we float, they swim. On nine days out of ten the
          turtles come closer than you would dare.`,
        `Tiga terumbu, satu perahu berlantai kaca, dan satu aturan: kita mengapung, mereka berenang. Sembilan
          dari sepuluh hari, penyunya datang lebih dekat daripada yang berani kamu dekati.`,
      ],
      tools: ['Swimwear, Reef-safe sunscreen', 'Baju renang, Tabir surya yang aman bagi terumbu'],
      facilities: [
        'Mask and fins, Life vest, Fruit and water',
        'Masker dan kaki katak, Pelampung, Buah dan air minum',
      ],
      reviews: 20,
    },
    {
      name: ['Ride along the Surf at Sunset', 'Berkuda di Tepi Ombak Saat Senja'],
      by: 'sasak-trails',
      at: { city: 'Kuta Mandalika', lat: -8.8946, lng: 116.2953 },
      about: { themes: ['sport', 'nature'], moods: ['romantic', 'relaxed'] },
      when: { hours: 1.5, times: ['06:30', '16:45'], quota: 5 },
      price: { adult: 450000, party: { '2-2': 1500000 } },
      rules: { age: 10 },
      picture: 'experiences/beach-horse-riding.webp',
      text: [
        `Five calm horses, four kilometres of empty sand, and the light that everybody waits for. No riding
          skills needed; Badai knows the way and will not run unless you ask him.`,
        `Lima kuda yang tenang, empat kilometer pasir kosong, dan cahaya yang ditunggu semua orang. Tidak
          perlu bisa berkuda; Badai hafal jalannya dan baru berlari kalau kamu minta.`,
      ],
      tools: ['Long trousers', 'Celana panjang'],
      facilities: ['Helmet, A guide for every two riders', 'Helm, Satu pemandu untuk dua penunggang'],
      reviews: 9,
    },
    {
      name: ['Greet the Sun on Pergasingan Hill', 'Menyambut Matahari di Bukit Pergasingan'],
      by: 'sasak-trails',
      at: { city: 'Sembalun', lat: -8.3566, lng: 116.5373 },
      about: { themes: ['nature', 'sport'], moods: ['adventurous', 'stressed'] },
      when: { hours: 5, times: ['03:30'], closed: [5], quota: 12 },
      price: { adult: 225000, group: { '6-12': 185000 } },
      picture: 'experiences/sunrise-hike.webp',
      text: [
        `Two hours uphill in the dark, then the fields of Sembalun light up like a chessboard and Rinjani
          stands right in front of you. The way down is faster, because breakfast is waiting.`,
        `Dua jam menanjak dalam gelap, lalu sawah Sembalun menyala seperti papan catur dan Rinjani berdiri
          tepat di depan mata. Turunnya lebih cepat, karena sarapan sudah menunggu.`,
      ],
      tools: ['A head torch, A warm jacket, Hiking boots', 'Senter kepala, Jaket hangat, Sepatu gunung'],
      facilities: ['Guide, Breakfast, Drinking water', 'Pemandu, Sarapan, Air minum'],
    },
  ],
  'labuan-bajo': [
    {
      name: [
        'Three Days among the Islands on a Wooden Phinisi',
        'Tiga Hari Keliling Pulau Naik Phinisi Kayu',
      ],
      by: 'lukas',
      at: { lat: -8.4903, lng: 119.8779 },
      about: { themes: ['water', 'nature'], moods: ['romantic', 'adventurous', 'tired'] },
      when: { hours: 56, times: ['09:00'], closed: [0, 2, 3, 4, 6], quota: 8 },
      price: { party: { '2-4': 9800000, '5-8': 14500000 } },
      rules: { terms: 'strict' },
      picture: 'experiences/phinisi-sailing.webp',
      text: [
        `The whole ship is yours, crew and cook included. We sail where the wind and you agree: Padar at
          dawn, dragons after breakfast, a beach without a name in the afternoon. At night the engine is off
          and the sea glows.`,
        `Seluruh kapal milikmu, termasuk awak dan juru masaknya. Kita berlayar ke mana angin dan kamu
          sepakat: Padar saat fajar, komodo setelah sarapan, pantai tanpa nama di sore hari. Malamnya mesin
          mati dan laut menyala.`,
      ],
      tools: ['Swimwear, A soft bag instead of a suitcase', 'Baju renang, Tas lunak sebagai ganti koper'],
      facilities: [
        'Cabin, All meals, Snorkelling gear, Park fees, Harbour transfer',
        'Kabin, Semua makanan, Alat snorkel, Tiket taman nasional, Jemputan ke pelabuhan',
      ],
      reviews: 14,
    },
    {
      name: [
        'One Day, Five Islands: Padar, Pink Beach, Komodo, Taka Makassar and Manta Point',
        'Satu Hari, Lima Pulau: Padar, Pantai Pink, Komodo, Taka Makassar, dan Manta Point',
      ],
      by: 'lukas',
      at: { lat: -8.4911, lng: 119.8771 },
      about: { themes: ['water', 'nature', 'family'], moods: ['happy', 'adventurous'] },
      when: { hours: 11, times: ['06:00'], quota: 18 },
      price: { adult: 1450000, child: 1100000, group: { '6-11': 1300000, '12-18': 1175000 }, discount: 12 },
      picture: 'places/komodo-islands.webp',
      text: [
        `For everyone who has only one day, and wants all of it. We leave before the other boats, climb Padar
          in the cool, and are back for sunset with salt in our hair.`,
        `Untuk yang hanya punya satu hari dan mau semuanya. Kita berangkat sebelum kapal lain, mendaki Padar
          selagi sejuk, dan pulang saat matahari terbenam dengan garam di rambut.`,
      ],
      tools: ['Swimwear, Shoes for the hill, Sunscreen', 'Baju renang, Sepatu untuk mendaki, Tabir surya'],
      facilities: [
        'Speedboat, Ranger, Lunch on board, Snorkelling gear',
        'Kapal cepat, Ranger, Makan siang di kapal, Alat snorkel',
      ],
      reviews: 26,
    },
    {
      name: ['Dive with Mantas at Karang Makassar', 'Menyelam Bersama Pari Manta di Karang Makassar'],
      by: 'laut-biru',
      at: { lat: -8.4868, lng: 119.8813 },
      about: { themes: ['water', 'sport'], moods: ['adventurous'] },
      when: { hours: 8, times: ['07:30'], closed: [1], quota: 8 },
      price: { adult: 1850000 },
      rules: { age: 12, terms: 'strict' },
      picture: 'experiences/manta-diving.webp',
      text: [
        `Two drift dives where the current brings the plankton and the plankton brings the mantas. For
          certified divers with twenty dives or more; everybody else may watch them from above with a snorkel.`,
        `Dua penyelaman arus, di tempat arus membawa plankton dan plankton membawa pari manta. Untuk penyelam
          bersertifikat dengan minimal dua puluh penyelaman; yang lain bisa menonton dari atas dengan snorkel.`,
      ],
      tools: ['Diving certificate and log book, Swimwear', 'Sertifikat dan buku catatan selam, Baju renang'],
      facilities: [
        'Equipment, Two dives, Lunch, Nitrox',
        'Perlengkapan, Dua penyelaman, Makan siang, Nitrox',
      ],
      reviews: 17,
    },
    {
      name: ['Out to Sea before Dawn with Bajo Fishermen', 'Melaut Subuh bersama Nelayan Bajo'],
      by: 'lukas',
      at: { lat: -8.4867, lng: 119.8702 },
      about: { themes: ['water', 'culture'], moods: ['curious'] },
      when: { hours: 4, times: ['04:30'], closed: [5], quota: 3 },
      price: { adult: 275000 },
      rules: { languages: ['Bahasa Indonesia'] },
      picture: 'experiences/fishing-with-locals.webp',
      text: [
        `The boat is small, the net is large, and Pak Haji Saleh is never in a hurry. The catch is grilled on
          the beach before the town wakes up.`,
        `Perahunya kecil, jaringnya besar, dan Pak Haji Saleh tidak pernah terburu-buru. Hasil tangkapan
          dibakar di pantai sebelum kota bangun.`,
      ],
      tools: ['A jacket, Spare clothes', 'Jaket, Baju ganti'],
      facilities: ['Life vest, Grilled fish for breakfast', 'Pelampung, Sarapan ikan bakar'],
      reviews: 0,
    },
  ],
  malang: [
    {
      name: [
        'Sunrise at Mt. Bromo with a Tenggerese Guide',
        'Matahari Terbit di Bromo Bersama Pemandu Tengger',
      ],
      by: 'jejak-gunung',
      at: { city: 'Probolinggo', lat: -7.9425, lng: 112.953 },
      about: { themes: ['nature', 'culture'], moods: ['adventurous', 'romantic'] },
      when: { hours: 7, times: ['02:30'], quota: 12 },
      price: { adult: 550000, child: 400000, group: { '5-12': 475000 } },
      picture: 'places/malang-volcano.webp',
      text: [
        `Pak Eko was born on the rim and leaves the famous viewpoint to the others. We watch the sun come up
          from his own ridge, cross the sea of sand on foot, and look into the crater while it breathes.`,
        `Pak Eko lahir di bibir kaldera dan menyerahkan titik pandang yang terkenal kepada yang lain. Kita
          melihat matahari terbit dari punggung bukitnya sendiri, menyeberangi lautan pasir dengan berjalan
          kaki, dan melongok ke kawah yang sedang bernapas.`,
      ],
      tools: [
        'A warm jacket, Gloves, A scarf against the dust',
        'Jaket hangat, Sarung tangan, Syal penahan debu',
      ],
      facilities: [
        'Jeep, Entrance fee, Breakfast with a Tenggerese family',
        'Jip, Tiket masuk, Sarapan bersama keluarga Tengger',
      ],
      reviews: 24,
    },
    {
      name: ['Tumpak Sewu, the Waterfall of a Thousand Streams', 'Tumpak Sewu, Air Terjun Seribu Aliran'],
      by: 'jejak-gunung',
      at: { city: 'Lumajang', lat: -8.231, lng: 112.9176 },
      about: { themes: ['nature', 'sport'], moods: ['adventurous', 'stressed'] },
      when: { hours: 5, times: ['07:00'], closed: [4], quota: 10 },
      price: { adult: 320000 },
      rules: { age: 12 },
      picture: 'experiences/waterfall-trek.webp',
      text: [
        `Bamboo ladders, a knee-deep river and then a curtain of water 120 metres high, all around you. You
          will be wet and you will not mind.`,
        `Tangga bambu, sungai setinggi lutut, lalu tirai air setinggi 120 meter di sekelilingmu. Kamu pasti
          basah, dan tidak akan keberatan.`,
      ],
      tools: ['Shoes that may get wet, Dry clothes', 'Sepatu yang boleh basah, Baju kering'],
      facilities: ['Guide and ropes, Dry bag, Lunch', 'Pemandu dan tali, Tas kedap air, Makan siang'],
      reviews: 13,
    },
    {
      name: ['A Tandem Flight from Gunung Banyak', 'Terbang Tandem di Gunung Banyak'],
      by: 'langit-terbang',
      at: { city: 'Batu', lat: -7.8479, lng: 112.5003 },
      about: { themes: ['sport', 'nature'], moods: ['adventurous', 'happy'] },
      when: { hours: 1, times: ['09:00', '10:30', '13:30', '15:00'], closed: [1], quota: 5 },
      price: { adult: 450000, discount: 10 },
      rules: { age: 12 },
      picture: 'places/cliff-lookout.webp',
      text: [
        'Run five steps, and all of Batu lies below your shoes. Our pilots have flown more than 3,000 times.',
        `Lari lima langkah, lalu seluruh Kota Batu ada di bawah sepatumu. Pilot kami sudah terbang lebih dari
          3.000 kali.`,
      ],
      tools: ['Closed shoes', 'Sepatu tertutup'],
      facilities: [
        'Flying gear, Insurance, Video of your flight',
        'Perlengkapan terbang, Asuransi, Video penerbangan',
      ],
    },
    {
      name: ['Raft the Pekalen Gorge', 'Arung Jeram di Ngarai Pekalen'],
      by: 'jejak-gunung',
      at: { city: 'Probolinggo', lat: -7.9211, lng: 113.3762 },
      about: { themes: ['water', 'sport'], moods: ['adventurous', 'happy'] },
      when: { hours: 4, times: ['09:00', '13:00'], quota: 20 },
      price: { adult: 295000 },
      rules: { minimum: 4 },
      picture: 'experiences/rafting.webp',
      text: [
        `Twelve kilometres, seven waterfalls and one bat cave, which is louder than the rapids. A boat needs
          four paddlers, so bring three friends.`,
        `Dua belas kilometer, tujuh air terjun, dan satu gua kelelawar yang lebih berisik daripada jeramnya.
          Satu perahu butuh empat pendayung, jadi ajak tiga teman.`,
      ],
      tools: ['Clothes to swim in, Sandals with straps', 'Baju untuk berenang, Sandal bertali'],
      facilities: [
        'Helmet and life vest, Fried bananas half-way, Lunch',
        'Helm dan pelampung, Pisang goreng di tengah jalan, Makan siang',
      ],
      reviews: 11,
    },
  ],
  medan: [
    {
      name: ['Two Days with the Orangutans of Bukit Lawang', 'Dua Hari Bersama Orangutan Bukit Lawang'],
      by: 'rimba-hijau',
      at: { city: 'Bukit Lawang', lat: 3.5446, lng: 98.1182 },
      about: { themes: ['nature'], moods: ['adventurous', 'curious'] },
      when: { hours: 30, times: ['08:30'], closed: [0], quota: 8 },
      price: { adult: 1650000, child: 1250000 },
      rules: { age: 10, terms: 'strict' },
      picture: 'experiences/orangutan-boat.webp',
      text: [
        `Walk slowly, listen a lot, sleep by the river. Our rangers know each orangutan by name and temper,
          and the way home is on the water in tractor tubes.`,
        `Jalan pelan, banyak mendengar, tidur di tepi sungai. Ranger kami hafal nama dan watak setiap
          orangutan, dan pulangnya lewat air dengan ban traktor.`,
      ],
      tools: [
        'Leech socks, Long sleeves, Insect repellent',
        'Kaus kaki antilintah, Lengan panjang, Obat antiserangga',
      ],
      facilities: [
        'Two rangers, Tent and mat, All meals, Permit',
        'Dua ranger, Tenda dan matras, Semua makanan, Izin masuk',
      ],
      reviews: 21,
    },
    {
      name: [
        'Above the Trees: Canopy Walk and Lunch in Leuser',
        'Di Atas Pepohonan: Jembatan Tajuk dan Makan Siang di Leuser',
      ],
      by: 'rimba-hijau',
      at: { city: 'Bukit Lawang', lat: 3.5521, lng: 98.1157 },
      about: { themes: ['nature', 'family'], moods: ['happy', 'stressed'] },
      when: { hours: 4, times: ['08:00', '13:00'], quota: 12 },
      price: { adult: 290000, child: 180000 },
      rules: { age: 5 },
      picture: 'experiences/jungle-canopy.webp',
      text: [
        `Forty metres of bridge, thirty metres up. Gibbons sing until ten; after that it is the cook who
          calls.`,
        `Jembatan empat puluh meter, tiga puluh meter di atas tanah. Owa bernyanyi sampai jam sepuluh;
          setelah itu giliran juru masak yang memanggil.`,
      ],
      tools: ['Closed shoes, Binoculars if you have them', 'Sepatu tertutup, Teropong kalau punya'],
      facilities: ['Harness, Lunch on a banana leaf', 'Sabuk pengaman, Makan siang di atas daun pisang'],
    },
    {
      name: ['Batak Houses and Grilled Carp on Lake Toba', 'Rumah Batak dan Ikan Mas Bakar di Danau Toba'],
      by: 'rimba-hijau',
      at: { city: 'Samosir', lat: 2.6677, lng: 98.8541 },
      about: { themes: ['culture', 'food'], moods: ['relaxed', 'romantic'] },
      when: { hours: 6, times: ['09:30'], closed: [0], quota: 8 },
      price: { adult: 380000, child: 220000 },
      picture: 'places/toba-lake.webp',
      text: [
        `Cross the lake with Opung Rosma, sit in a house whose roof looks like a ship, and learn one song
          well enough to sing it over lunch.`,
        `Seberangi danau bersama Opung Rosma, duduk di rumah yang atapnya seperti kapal, dan pelajari satu
          lagu sampai cukup lancar untuk dinyanyikan saat makan siang.`,
      ],
      facilities: ['Boat, Lunch, Woven ulos to borrow', 'Perahu, Makan siang, Kain ulos untuk dipinjam'],
      reviews: 6,
    },
    {
      name: ['Medan by Night: from Soto to Durian', 'Kuliner Malam Medan: dari Soto sampai Durian'],
      by: 'rasa-kota',
      at: { lat: 3.5896, lng: 98.6739 },
      about: { themes: ['food'], moods: ['hungry'] },
      when: { hours: 3.5, times: ['18:00'], closed: [1], quota: 10 },
      price: { adult: 245000, child: 150000 },
      picture: 'places/night-market.webp',
      text: [
        `Prawn soto in a narrow lane, duck noodles that are sold for three hours only, then durian until you
          surrender. The becak is included, because nobody can walk after that.`,
        `Soto udang di gang sempit, bihun bebek yang hanya buka tiga jam, lalu durian sampai menyerah. Becak
          sudah termasuk, karena jalan kaki setelah itu tidak mungkin.`,
      ],
      tools: ['An empty stomach', 'Perut kosong'],
      facilities: ['All food, Motor becak', 'Semua makanan, Becak motor'],
      reviews: 10,
    },
  ],
  'raja-ampat': [
    {
      name: ['Under the Jetty of Arborek', 'Di Bawah Dermaga Arborek'],
      by: 'yosef',
      at: { city: 'Arborek', lat: -0.5647, lng: 130.5157 },
      about: { themes: ['water', 'family'], moods: ['happy', 'relaxed'] },
      when: { hours: 2, times: ['08:00', '15:00'], closed: [0], quota: 6 },
      price: { adult: 200000, child: 100000 },
      picture: 'places/jetty-isle.webp',
      text: [
        `The best reef in the village begins at the last plank of the jetty. Yosef's children know where the
          giant clams live and will hold your hand if you like.`,
        `Terumbu terbaik di kampung ini mulai dari papan terakhir dermaga. Anak-anak Yosef tahu di mana kima
          raksasa tinggal dan mau menggandeng tanganmu.`,
      ],
      tools: ['Swimwear', 'Baju renang'],
      facilities: ['Mask and fins, Coconut', 'Masker dan kaki katak, Kelapa'],
      reviews: 8,
    },
    {
      name: ['By Longboat to the Green Islands of Piaynemo', 'Naik Longboat ke Pulau-Pulau Hijau Piaynemo'],
      by: 'yosef',
      at: { city: 'Arborek', lat: -0.5651, lng: 130.5149 },
      about: { themes: ['water', 'nature'], moods: ['romantic', 'adventurous'] },
      when: { hours: 8, times: ['07:00'], closed: [0], quota: 8 },
      price: { group: { '2-8': 950000 }, party: { '2-8': 5600000 } },
      picture: 'places/raja-ampat.webp',
      text: [
        `Three hundred and twenty steps, and below you lies the picture that brought you here. We take the
          long way back, past a lagoon where the engine stays off.`,
        `Tiga ratus dua puluh anak tangga, dan di bawahmu terbentang pemandangan yang membawamu ke sini.
          Pulangnya kita ambil jalan panjang, lewat laguna tempat mesin dimatikan.`,
      ],
      tools: [
        'Swimwear, A hat, Cash for the village fee',
        'Baju renang, Topi, Uang tunai untuk iuran kampung',
      ],
      facilities: ['Longboat, Lunch, Park fee', 'Longboat, Makan siang, Tiket kawasan'],
      reviews: 12,
    },
    {
      name: ['Manta Season at Blue Magic', 'Musim Pari Manta di Blue Magic'],
      by: 'laut-biru',
      at: { city: 'Waisai', lat: -0.4302, lng: 130.8205 },
      about: { themes: ['water', 'sport'], moods: ['adventurous'] },
      when: { hours: 8, times: ['07:30'], closed: everyDay, quota: 8 },
      price: { adult: 2100000 },
      picture: 'places/manta-reef.webp',
      text: [
        `The mantas travel, and so do we. Our boat is back in Raja Ampat when the monsoon ends; save this
          experience and come then.`,
        `Pari manta berkelana, kami pun begitu. Kapal kami kembali ke Raja Ampat setelah musim angin; simpan
          experience ini dan datanglah saat itu.`,
      ],
      reviews: 5,
    },
    {
      name: ['Birds of Paradise at First Light', 'Burung Cenderawasih Saat Fajar'],
      by: 'yosef',
      at: { city: 'Saporkren', lat: -0.4378, lng: 130.7219 },
      about: { themes: ['nature'], moods: ['curious', 'relaxed'] },
      when: { hours: 4, times: ['04:45'], quota: 4 },
      price: { adult: 350000 },
      picture: 'places/paradise-bird.webp',
      text: [
        `Two red birds dance on the same branch every morning, and have done so since Yosef was a boy. Sit
          still for one hour; the forest does the rest.`,
        `Dua cenderawasih merah menari di dahan yang sama setiap pagi, sejak Yosef masih kecil. Duduk diam
          satu jam saja; sisanya urusan hutan.`,
      ],
      tools: ['Dark clothes, A torch, Insect repellent', 'Baju gelap, Senter, Obat antiserangga'],
      facilities: ['Transport, Breakfast', 'Transportasi, Sarapan'],
      reviews: 1,
    },
  ],
  semarang: [
    {
      name: ['Jamu with Nenek Rahma', 'Bikin Jamu Bersama Nenek Rahma'],
      by: 'rahma',
      at: { lat: -6.9741, lng: 110.4319 },
      about: { themes: ['wellness', 'culture'], moods: ['tired', 'relaxed'] },
      when: { hours: 2, times: ['08:00', '15:30'], closed: [0, 5], quota: 8 },
      price: { adult: 110000, child: 60000 },
      picture: 'experiences/jamu-class.webp',
      text: [
        `Turmeric for the skin, ginger for the throat, and a bitter one for those who ask too many questions.
          Grind, boil, strain and bottle four drinks with a woman who has done it for sixty years.`,
        `Kunyit untuk kulit, jahe untuk tenggorokan, dan yang pahit untuk yang terlalu banyak tanya. Tumbuk,
          rebus, saring, dan botolkan empat minuman bersama perempuan yang sudah enam puluh tahun
          melakukannya.`,
      ],
      tools: ['Clothes that may turn yellow', 'Baju yang boleh jadi kuning'],
      facilities: ['Four bottles of jamu, Recipes', 'Empat botol jamu, Resep'],
      reviews: 16,
    },
    {
      name: ['Kota Lama after the Rain: a Photo Walk', 'Kota Lama Sehabis Hujan: Jalan Sambil Memotret'],
      by: 'tono',
      at: { lat: -6.9682, lng: 110.4275 },
      about: { themes: ['culture'], moods: ['curious', 'romantic'] },
      when: { hours: 2.5, times: ['16:00'], closed: [1, 2, 3, 4], quota: 8 },
      price: { adult: 150000 },
      picture: 'places/semarang-old-town.webp',
      text: [
        `Puddles make two churches out of one. We look down more than up, and end on a roof that is not on
          any map.`,
        `Genangan air membuat satu gereja jadi dua. Kita lebih sering melihat ke bawah daripada ke atas, dan
          berakhir di atap yang tidak ada di peta mana pun.`,
      ],
      tools: ['A camera or phone', 'Kamera atau HP'],
      facilities: ['Drinks on the roof', 'Minuman di atas atap'],
    },
    {
      name: ['Learn to Fold a Semarang Lumpia', 'Belajar Melipat Lumpia Semarang'],
      alias: ['Cooking class', 'Kelas memasak'],
      by: 'rasa-kota',
      at: { lat: -6.9786, lng: 110.4221 },
      about: { themes: ['food', 'family'], moods: ['hungry', 'happy'] },
      when: { hours: 2, times: ['10:00', '15:00'], closed: [1], quota: 10 },
      price: { adult: 125000, child: 85000, discount: 20 },
      picture: 'places/fruit-market.webp',
      text: [
        `The bamboo shoots must be sweet, the skin thin, and the fold tight. Those that fail taste just as
          good, and all of them are eaten hot.`,
        `Rebungnya harus manis, kulitnya harus tipis, dan lipatannya tidak boleh bocor. Gagal pun tetap enak,
          dan semua dimakan selagi panas.`,
      ],
      facilities: [
        'All ingredients, Ten lumpia to take home',
        'Semua bahan, Sepuluh lumpia untuk dibawa pulang',
      ],
    },
    {
      name: ['Morning Meditation at the Gedong Songo Temples', 'Meditasi Pagi di Candi Gedong Songo'],
      by: 'tirta-sunyi',
      at: { city: 'Bandungan', lat: -7.2103, lng: 110.3419 },
      about: { themes: ['wellness', 'culture'], moods: ['stressed', 'tired', 'relaxed'] },
      when: { hours: 2, times: ['05:30'], closed: [2, 3], quota: 15 },
      price: { adult: 95000 },
      picture: 'experiences/meditation.webp',
      text: [
        `Sit among small temples while the mist rises from the valley. You need no experience and no
          expensive mat, you only need to get up early.`,
        `Duduk di antara candi kecil saat kabut naik dari lembah. Tidak perlu pengalaman, tidak perlu matras
          mahal, hanya perlu bangun pagi.`,
      ],
      tools: ['A jacket, Something to sit on', 'Jaket, Alas duduk'],
      facilities: ['Entrance fee, Hot ginger drink', 'Tiket masuk, Wedang jahe'],
      reviews: 3,
    },
    {
      name: ['Jamu for a Good Night', 'Jamu untuk Tidur Nyenyak'],
      by: 'rahma',
      about: { themes: ['online-class', 'wellness'], moods: ['tired', 'stressed'] },
      when: { hours: 1, times: ['19:30'], closed: [5], quota: 25 },
      price: { adult: 50000 },
      picture: 'experiences/online-jamu.webp',
      text: [
        `Nenek Rahma is in her kitchen, you are in yours, and her granddaughter holds the phone. One warm
          drink, three stories, early to bed.`,
        `Nenek Rahma di dapurnya, kamu di dapurmu, dan cucunya yang memegang HP. Satu minuman hangat, tiga
          cerita, lalu tidur cepat.`,
      ],
      tools: ['Ginger, Palm sugar, A small pot', 'Jahe, Gula aren, Panci kecil'],
      reviews: 9,
    },
  ],
  surabaya: [
    {
      name: ['Kampung Walls: Street Art along the Kalimas', 'Dinding Kampung: Seni Jalanan di Tepi Kalimas'],
      by: 'tono',
      at: { lat: -7.2364, lng: 112.7385 },
      about: { themes: ['culture'], moods: ['curious', 'happy'] },
      when: { hours: 2.5, times: ['07:00', '16:00'], closed: [1], quota: 10 },
      price: { adult: 115000, child: 50000 },
      picture: 'places/rainbow-village.webp',
      text: [
        `The river used to carry spices; now its walls carry colours. Half the painters live behind the wall
          they painted.`,
        `Dulu sungai ini membawa rempah; kini dindingnya membawa warna. Separuh pelukisnya tinggal di balik
          dinding yang mereka lukis.`,
      ],
      facilities: ['Es dawet, Map of the walls', 'Es dawet, Peta mural'],
      reviews: 4,
    },
    {
      name: ['Night Bites in Kembang Jepun', 'Jajan Malam di Kembang Jepun'],
      by: 'rasa-kota',
      at: { lat: -7.2389, lng: 112.7421 },
      about: { themes: ['food'], moods: ['hungry', 'curious'] },
      when: { hours: 3, times: ['18:30'], closed: [1], quota: 10 },
      price: { adult: 215000, child: 130000 },
      picture: 'places/lantern-alley.webp',
      text: [
        `Black rawon, lontong balap, and ice cream from a recipe that has not changed since 1930. Our guide
          knows by heart which of the benches wobbles.`,
        `Rawon hitam, lontong balap, dan es krim yang resepnya tidak berubah sejak 1930. Pemandu kami hafal
          bangku mana yang goyang.`,
      ],
      tools: ['An empty stomach', 'Perut kosong'],
      facilities: ['All food and drinks', 'Semua makanan dan minuman'],
    },
    {
      name: ['Pick Your Vegetables in a Green Kampung', 'Panen Sayur di Kampung Hijau'],
      by: 'kebun-atap',
      at: { lat: -7.3057, lng: 112.7398 },
      about: { themes: ['nature', 'family'], moods: ['relaxed'] },
      when: { hours: 1.5, times: ['07:00'], closed: [1, 2, 3, 4, 5], quota: 20 },
      price: { adult: 40000, child: 25000 },
      text: [
        `A lane two metres wide, with thirty kinds of vegetables. The neighbours share seedlings, stories and
          breakfast.`,
        'Gang selebar dua meter, tiga puluh jenis sayur. Warga membagi bibit, cerita, dan sarapan.',
      ],
      reviews: 0,
    },
    {
      name: ['An Afternoon Ride to the Suramadu Bridge', 'Sepeda Sore ke Jembatan Suramadu'],
      by: 'tono',
      at: { lat: -7.2115, lng: 112.7787 },
      about: { themes: ['sport', 'family'], moods: ['happy', 'stressed'] },
      when: { hours: 2, times: ['16:00'], closed: [5], quota: 12 },
      price: { adult: 90000, child: 60000 },
      picture: 'places/surabaya-bridge.webp',
      text: [
        `Headwind on the way out, tailwind on the way back. In between there are lontong kupang and the
          sunset.`,
        `Angin dari depan waktu pergi, dari belakang waktu pulang. Di tengahnya ada lontong kupang dan
          matahari terbenam.`,
      ],
      facilities: ['Bicycle and helmet, Lontong kupang', 'Sepeda dan helm, Lontong kupang'],
    },
  ],
  makassar: [
    {
      name: [
        'Where Phinisi Are Born: a Day with the Boat Builders of Tana Beru',
        'Tempat Phinisi Lahir: Sehari Bersama Pembuat Perahu Tana Beru',
      ],
      by: 'pokdarwis-bira',
      at: { city: 'Bulukumba', lat: -5.5329, lng: 120.3617 },
      about: { themes: ['culture'], moods: ['curious'] },
      when: { hours: 7, times: ['09:00'], closed: [5], quota: 12 },
      price: { adult: 340000, child: 200000 },
      picture: 'places/ship-harbour.webp',
      text: [
        `There is no drawing. The master builder has the ship in his head, and the keel points to the sea
          before the first plank is cut. Drive a wooden nail yourself and ask what happens if it bends.`,
        `Tidak ada gambar rancangan. Kapalnya ada di kepala sang panrita lopi, dan lunasnya sudah menghadap
          laut sebelum papan pertama dipotong. Pukul sendiri satu pasak kayu, dan tanyakan apa jadinya kalau
          miring.`,
      ],
      tools: ['Closed shoes, Sun hat', 'Sepatu tertutup, Topi'],
      facilities: ['Lunch, Transport from Bira', 'Makan siang, Transportasi dari Bira'],
      reviews: 3,
    },
    {
      name: [
        'Coto, Konro and Pisang Epe: an Evening on Losari Beach',
        'Coto, Konro, dan Pisang Epe: Malam di Pantai Losari',
      ],
      by: 'rasa-kota',
      at: { lat: -5.1431, lng: 119.4074 },
      about: { themes: ['food'], moods: ['hungry', 'romantic'] },
      when: { hours: 3, times: ['17:00'], closed: [2], quota: 10 },
      price: { adult: 230000, child: 140000, discount: 15 },
      picture: 'places/makassar-sunset.webp',
      text: [
        `Start with the sunset behind the floating mosque, end with flattened bananas in palm sugar. In
          between there is a soup with forty spices, and we will help you count them.`,
        `Mulai dengan matahari terbenam di balik masjid terapung, akhiri dengan pisang pipih bersaus gula
          aren. Di antaranya ada kuah dengan empat puluh rempah, dan kami bantu kamu menghitungnya.`,
      ],
      tools: ['An empty stomach', 'Perut kosong'],
      facilities: ['All food and drinks', 'Semua makanan dan minuman'],
      reviews: 15,
    },
    {
      name: ['Butterflies and the Waterfall of Bantimurung', 'Kupu-kupu dan Air Terjun Bantimurung'],
      by: 'pokdarwis-bira',
      at: { city: 'Maros', lat: -5.0169, lng: 119.6861 },
      about: { themes: ['nature', 'family'], moods: ['happy', 'stressed'] },
      when: { hours: 4, times: ['08:00'], quota: 15 },
      price: { adult: 160000, child: 90000 },
      picture: 'places/jungle-fall.webp',
      text: [
        `The morning belongs to the butterflies, noon to getting wet. Children may release butterflies that
          have just hatched.`,
        `Pagi adalah waktunya kupu-kupu, siang waktunya basah-basahan. Anak-anak boleh melepas kupu-kupu yang
          baru menetas.`,
      ],
      tools: ['Spare clothes', 'Baju ganti'],
      facilities: ['Entrance fee, Lunch', 'Tiket masuk, Makan siang'],
    },
  ],
}
