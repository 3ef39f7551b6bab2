// Only Indonesian has these keys; in English the translator makes a text from the key.
export default {
  accep_complain: 'Setujui komplain',
  again: 'lagi',
  by_checking_this_box_i_agree_2: 'Dengan mencentang kotak ini, saya menyetujui ',
  choose_day: 'Pilih Hari',
  // A payment method as the server calls it.
  'Credit Card': 'Kartu Kredit',
  choose_time: 'Pilih Waktu',
  defined: 'yang ditentukan.',
  description2: 'Deskripsi',
  insider_tips_desc: 'Ketahui tips dan tricknya supaya pengalaman berpetualang mu lebih maksimal',
  learnMore: 'Info lebih lanjut',
  password: 'Kata sandi',
  please_continue_your_adventure: 'Silakan coba masuk lagi menggunakan akunmu ya',
  SCREEN_TITLE_myprofile: 'Profil Saya',
  see_recomendation: 'Lihat rekomendasi sebelumnya',
  signin: 'Sign in',
  spritual: 'Tempat Spritual',
  this_order_canceled: 'Pesanan dibatalkan',
  visitor: 'tamu',
}
