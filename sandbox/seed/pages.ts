import type { Words } from '../format.ts'

export interface Page {
  title: Words
  parts: [heading: Words, text: Words][]
  /** Each part opens with a tap. */
  isFolded?: true
}

export const terms: Page = {
  title: ['Terms and Conditions', 'Syarat dan Ketentuan'],
  parts: [
    [
      ['Who we are', 'Siapa kami'],
      [
        'Kelvaro brings together travellers and the people who offer experiences in Indonesia. The experience itself is a matter between you and its organizer.',
        'Kelvaro mempertemukan traveller dengan penyelenggara experience di Indonesia. Experience itu sendiri adalah urusan antara kamu dan penyelenggaranya.',
      ],
    ],
    [
      ['Your account', 'Akunmu'],
      [
        'One account belongs to one person. Keep your password to yourself, and tell us when you think that somebody else knows it.',
        'Satu akun untuk satu orang. Jaga kata sandimu, dan beri tahu kami kalau ada orang lain yang mengetahuinya.',
      ],
    ],
    [
      ['Booking and payment', 'Booking dan pembayaran'],
      [
        'A booking counts once it is paid and the organizer has confirmed it. If it is not confirmed in time, you get all of your money back.',
        'Booking berlaku setelah dibayar dan dikonfirmasi penyelenggara. Kalau tidak dikonfirmasi sampai batas waktu, uangmu kembali penuh.',
      ],
    ],
    [
      ['Changes and refunds', 'Perubahan dan pengembalian dana'],
      [
        'Every experience names its own terms for another day and for a refund. Read them before you pay.',
        'Setiap experience punya ketentuan reschedule dan pengembalian dana sendiri. Baca dulu sebelum membayar.',
      ],
    ],
    [
      ['What you write', 'Yang kamu tulis'],
      [
        'Reviews, tips and photos stay yours. You let us show them to other travellers. Be honest, and be kind.',
        'Ulasan, tips, dan foto tetap milikmu. Kamu mengizinkan kami menampilkannya kepada traveller lain. Jujur dan santun, ya.',
      ],
    ],
  ],
}

export const privacy: Page = {
  title: ['Privacy Policy', 'Kebijakan Privasi'],
  parts: [
    [
      ['What we know', 'Yang kami ketahui'],
      [
        'Your name, phone number and e-mail address, what you book and save, and your position while you allow it.',
        'Nama, nomor HP, dan emailmu, apa yang kamu booking dan simpan, serta lokasimu selama kamu izinkan.',
      ],
    ],
    [
      ['What it is for', 'Untuk apa'],
      [
        'To find what is near you, to handle your bookings, and to help you when something goes wrong. Nothing of it is sold.',
        'Untuk menemukan yang dekat denganmu, mengurus bookingmu, dan membantumu kalau ada masalah. Tidak ada yang dijual.',
      ],
    ],
    [
      ['Who sees it', 'Siapa yang melihat'],
      [
        'The organizer of an experience sees your name and phone number once you have booked. Other travellers see what you publish.',
        'Penyelenggara melihat nama dan nomor HP kamu setelah kamu booking. Traveller lain melihat yang kamu terbitkan.',
      ],
    ],
    [
      ['How to leave', 'Kalau ingin berhenti'],
      [
        'You can delete your account in your profile. After 30 days it is gone for good.',
        'Kamu bisa menghapus akun lewat profil. Setelah 30 hari, akunmu terhapus selamanya.',
      ],
    ],
  ],
}

export const faq: Page = {
  title: ['FAQ', 'FAQ'],
  isFolded: true,
  parts: [
    [
      ['When is my booking confirmed?', 'Kapan bookingku dikonfirmasi?'],
      [
        'Before the experience begins, or you get all of your money back. You get a notification either way.',
        'Sebelum experience dimulai. Kalau tidak, uangmu kembali penuh. Kamu akan dapat notifikasi apa pun hasilnya.',
      ],
    ],
    [
      ['Can I choose another day?', 'Bisa pindah hari?'],
      [
        'Yes, if the terms of the experience allow it. Find your ticket in My Ticket and ask for a reschedule there.',
        'Bisa, kalau ketentuan experience-nya mengizinkan. Cari tiketmu di Tiket Saya dan ajukan reschedule di situ.',
      ],
    ],
    [
      ['Where does a refund go?', 'Pengembalian dana masuk ke mana?'],
      [
        'To your balance, for your next bookings. Business accounts can also withdraw it to a bank account.',
        'Ke saldomu, untuk booking berikutnya. Akun bisnis juga bisa menariknya ke rekening.',
      ],
    ],
    [
      ['When does my business get its money?', 'Kapan bisnisku menerima uangnya?'],
      [
        'Three days after the day of the experience, unless a guest complains. It goes to your balance, and from there to your bank account whenever you want.',
        'Tiga hari setelah hari experience, kalau tidak ada komplain dari tamu. Uangnya masuk ke saldomu, lalu bisa kamu tarik ke rekening kapan saja.',
      ],
    ],
    [
      ['How do I share a collection?', 'Bagaimana cara membagikan koleksi?'],
      [
        'Open it in your wishlist, tap the three dots and choose “Share Collection”. Friends can save a copy of it.',
        'Buka koleksinya di wishlist, ketuk tiga titik, lalu pilih “Bagikan Koleksi”. Temanmu bisa menyimpan salinannya.',
      ],
    ],
    [
      ['How do I get a badge?', 'Bagaimana cara mendapat Badge?'],
      [
        'Write reviews and tips, or answer a Live Moment. The first badge comes with ten contributions.',
        'Tulis ulasan dan tips, atau jawab permintaan Live Momen. Badge pertama didapat setelah sepuluh kontribusi.',
      ],
    ],
    [
      ['I offer experiences. How do I join?', 'Aku punya experience. Bagaimana cara bergabung?'],
      [
        'Open your profile and choose “Move to business account”.',
        'Buka profilmu dan pilih “Beralih ke akun bisnis”.',
      ],
    ],
  ],
}

/** What businesses agree to before they offer something. */
export const experiences: Page = {
  title: ['Terms for experiences', 'Ketentuan untuk experience'],
  parts: [
    [
      ['What you offer', 'Yang kamu tawarkan'],
      [
        'Describe your experience as it is. Photos show what guests will see, and were taken by you or with the consent of who took them.',
        'Jelaskan experiencemu apa adanya. Foto menunjukkan yang akan dilihat tamu, dan diambil olehmu atau dengan izin pemiliknya.',
      ],
    ],
    [
      ['Safety', 'Keselamatan'],
      [
        'You hold the permits that your activity needs, and you know what to do when somebody is hurt. If the weather makes it dangerous, you call it off.',
        'Kamu punya izin yang dibutuhkan aktivitasmu, dan tahu apa yang harus dilakukan kalau ada yang terluka. Kalau cuaca membuatnya berbahaya, kamu membatalkannya.',
      ],
    ],
    [
      ['Prices', 'Harga'],
      [
        'Guests pay the price that they see, and nothing more on the spot. You can change your prices at any time; orders that exist keep theirs.',
        'Tamu membayar harga yang mereka lihat, tanpa tambahan di tempat. Kamu bisa mengubah harga kapan saja; pesanan yang sudah ada tetap dengan harganya.',
      ],
    ],
    [
      ['Refunds', 'Pengembalian dana'],
      [
        'Guests who cancel in time get back what you have promised. If you cancel, or do not confirm in time, they get back everything.',
        'Tamu yang membatalkan tepat waktu mendapat kembali yang kamu janjikan. Kalau kamu yang membatalkan, atau tidak mengonfirmasi tepat waktu, semuanya dikembalikan.',
      ],
    ],
    [
      ['Curation', 'Kurasi'],
      [
        'We look at every experience before travellers can book it, and again after you have changed it. If something is missing, we tell you what.',
        'Kami memeriksa setiap experience sebelum traveller bisa membookingnya, dan sekali lagi setelah kamu mengubahnya. Kalau ada yang kurang, kami memberitahumu.',
      ],
    ],
  ],
}
