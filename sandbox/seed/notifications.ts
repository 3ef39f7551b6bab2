import type { NotificationEntity, NotificationItem } from '../../src/features/profile/records.ts'
import type { Words } from '../format.ts'

type Seed = [
  entity: NotificationEntity | 'follow',
  entity_id: number,
  message: Words,
  reference_data?: NotificationItem['reference_data'],
]

/** By account, the latest first. Together they have every kind, each about something that exists. */
export const notices: Record<string, Seed[]> = {
  ayu: [
    [
      'request_live_moment',
      1,
      [
        '<bold>Mei Lin Hartono</bold> would like a Live Moment from <bold>Tanah Lot</bold>. Are you there right now?',
        '<bold>Mei Lin Hartono</bold> ingin melihat Live Momen dari <bold>Tanah Lot</bold>. Kamu sedang di sana?',
      ],
      {
        avatar: 'people/mei.webp',
        thumbnail: 'places/lake-temple.webp',
        live_moment_status: '-',
        place_id: 1001,
      },
    ],
    [
      'detail_broadcast',
      1,
      [
        '<bold>Ombak Surf</bold> wrote to you about your class: “High tide in the morning”',
        '<bold>Ombak Surf</bold> menulis soal kelasmu: “Pagi hari air pasang”',
      ],
      { thumbnail: 'experiences/surf-lesson.webp' },
    ],
    [
      'booking_confirmed',
      7001,
      [
        'Your booking of <bold>Surf Your First Wave at Batu Bolong</bold> is confirmed. See you there!',
        'Booking <bold>Ombak Pertamamu di Pantai Batu Bolong</bold> sudah dikonfirmasi. Sampai ketemu di sana!',
      ],
      { thumbnail: 'experiences/surf-lesson.webp' },
    ],
    [
      'claim_coupon',
      1,
      [
        'A voucher of <bold>Rp 50.000</bold> is waiting for you',
        'Ada voucher <bold>Rp 50.000</bold> buat kamu',
      ],
    ],
    [
      'like_tips',
      1_001_501,
      [
        '<bold>Yosef Mambrasar</bold> likes your tip about <bold>Pura Tanah Lot</bold>',
        '<bold>Yosef Mambrasar</bold> menyukai tips kamu tentang <bold>Pura Tanah Lot</bold>',
      ],
      { avatar: 'people/yosef.webp' },
    ],
    [
      'upgrade_badge',
      2,
      [
        'You are an <bold>Adventurer</bold> now. Thank you for helping others!',
        'Sekarang kamu <bold>Adventurer</bold>. Terima kasih sudah membantu yang lain!',
      ],
    ],
    [
      'accept_live_moment',
      1011,
      [
        'Your Live Moment from <bold>Sanur</bold> is online',
        'Live Momen kamu dari <bold>Sanur</bold> sudah tayang',
      ],
      { thumbnail: 'places/bali-beach.webp' },
    ],
    [
      'reject_live_moment',
      1027,
      [
        'Nobody at <bold>Tegallalang</bold> could answer your request this time',
        'Belum ada yang bisa menjawab permintaanmu di <bold>Tegallalang</bold>',
      ],
      { thumbnail: 'places/ubud-terraces.webp' },
    ],
    [
      'booking_rejected',
      7008,
      [
        '<bold>Honey Harvest on the Slopes of Manglayang</bold> cannot take place. Your money is on its way back.',
        '<bold>Panen Madu di Lereng Manglayang</bold> batal diadakan. Uangmu segera dikembalikan.',
      ],
      { thumbnail: 'experiences/honey-farm.webp' },
    ],
    [
      'cancel_booking',
      7009,
      [
        'Your booking of <bold>Kampung Walls: Street Art along the Kalimas</bold> is cancelled',
        'Booking <bold>Dinding Kampung: Seni Jalanan di Tepi Kalimas</bold> sudah dibatalkan',
      ],
      { thumbnail: 'experiences/street-art-tour.webp' },
    ],
    [
      'link_url_updated',
      7002,
      [
        'The link to <bold>Brew Better Coffee at Home</bold> has changed. The new one is on your ticket.',
        'Link <bold>Seduh Kopi Lebih Enak di Rumah</bold> berubah. Link barunya ada di tiketmu.',
      ],
      { thumbnail: 'experiences/online-coffee.webp' },
    ],
    [
      'reschedule_booking_confirmed',
      7010,
      ['Your new date is <bold>confirmed</bold>', 'Jadwal barumu <bold>sudah dikonfirmasi</bold>'],
      { thumbnail: 'experiences/balinese-cooking.webp' },
    ],
    [
      'reschedule_booking_rejected',
      7010,
      [
        'The new date did not work out. <bold>Your old one still stands.</bold>',
        'Jadwal barunya belum bisa. <bold>Jadwal lamamu tetap berlaku.</bold>',
      ],
      { thumbnail: 'experiences/balinese-cooking.webp' },
    ],
    [
      'reschedule_need_confirm',
      7011,
      [
        'Your <bold>new date</bold> waits for the organizer. Until then your old one stands.',
        '<bold>Jadwal barumu</bold> menunggu konfirmasi penyelenggara. Sementara itu, jadwal lamamu tetap berlaku.',
      ],
      { thumbnail: 'experiences/balinese-cooking.webp' },
    ],
    [
      'reschedule_booking_pending_payment',
      7011,
      [
        'Pay the rest to keep your <bold>new date</bold>',
        'Bayar sisanya supaya <bold>jadwal barumu</bold> tetap aman',
      ],
      { thumbnail: 'experiences/balinese-cooking.webp' },
    ],
    [
      'complain_approve',
      1,
      [
        'Your complaint was <bold>accepted</bold>. The refund is on your balance.',
        'Komplainmu <bold>diterima</bold>. Pengembalian dananya sudah masuk ke saldo.',
      ],
      { thumbnail: 'experiences/rafting.webp' },
    ],
    [
      'complain_reject',
      2,
      [
        'Your complaint was <bold>not accepted</bold>. See the reason.',
        'Komplainmu <bold>tidak diterima</bold>. Lihat alasannya.',
      ],
      { thumbnail: 'experiences/rafting.webp' },
    ],
    [
      'detail_balance',
      5,
      ['<bold>Rp 130.000</bold> came in to your balance', '<bold>Rp 130.000</bold> masuk ke saldomu'],
    ],
    [
      'coupon_detail',
      2,
      [
        'Your voucher <bold>LIBURAN</bold> ends in three days',
        'Voucher <bold>LIBURAN</bold> kamu berakhir tiga hari lagi',
      ],
    ],
    [
      'chat_service',
      1,
      [
        '<bold>Customer Support</bold> has answered you',
        '<bold>Layanan Bantuan</bold> sudah membalas pesanmu',
      ],
    ],
    [
      'follow',
      0,
      [
        '<bold>Nina Ramadhani</bold> read your reviews and said hello',
        '<bold>Nina</bold> membaca ulasanmu dan menyapamu',
      ],
      { avatar: 'people/nina.webp' },
    ],
  ],
  bima: [
    [
      'need_confirmation',
      5,
      [
        '<bold>Ayu Lestari</bold> ordered two tickets. Please confirm the order in time.',
        '<bold>Ayu Lestari</bold> memesan dua tiket. Konfirmasi pesanannya sebelum batas waktu, ya.',
      ],
      { avatar: 'people/ayu.webp', thumbnail: 'experiences/coffee-tasting.webp' },
    ],
    [
      'booking_complain',
      3,
      [
        'A guest has a complaint about <bold>Coffee on the Farm</bold>',
        'Seorang tamu mengajukan komplain tentang <bold>Ngopi di Kebun</bold>',
      ],
      { thumbnail: 'experiences/coffee-tasting.webp' },
    ],
    [
      'detail_balance_success',
      0,
      [
        'Your withdrawal of <bold>Rp 500.000</bold> has reached your bank account',
        'Penarikan <bold>Rp 500.000</bold> sudah masuk ke rekeningmu',
      ],
    ],
    [
      'detail_balance_failed',
      0,
      [
        'Your withdrawal of <bold>Rp 400.000</bold> did not go through',
        'Penarikan <bold>Rp 400.000</bold> belum berhasil',
      ],
    ],
    [
      'detail_balance_undefined',
      0,
      [
        'Your bank is still checking a withdrawal of <bold>Rp 400.000</bold>',
        'Bankmu masih memeriksa penarikan <bold>Rp 400.000</bold>',
      ],
    ],
    [
      'experience_publish',
      401,
      [
        '<bold>Coffee on the Farm, from Cherry to Cup</bold> is online',
        '<bold>Ngopi di Kebun, dari Buah sampai Cangkir</bold> sudah tayang',
      ],
      { thumbnail: 'experiences/coffee-tasting.webp' },
    ],
    [
      'experience_reject',
      409,
      [
        '<bold>Night Roast under the Pines</bold> needs another look before it goes online',
        '<bold>Sangrai Kopi Malam di Bawah Pinus</bold> perlu dicek lagi sebelum tayang',
      ],
      { thumbnail: 'places/pine-forest.webp' },
    ],
    [
      'chat_service_merchant',
      2,
      [
        '<bold>Customer Support</bold> has answered about your business',
        '<bold>Layanan Bantuan</bold> sudah membalas soal bisnismu',
      ],
    ],
    [
      'chat_service_experience',
      2,
      [
        '<bold>Customer Support</bold> has answered about your experience',
        '<bold>Layanan Bantuan</bold> sudah membalas soal experiencemu',
      ],
    ],
  ],
}
