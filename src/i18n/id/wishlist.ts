import type en from '../en/wishlist'

export default {
  are_you_sure_want_to_delete_this_collection: 'Kamu yakin akan menghapus koleksi ini?',
  collection_not_able_find_if_you_delete_this:
    'Halaman koleksimu tidak bisa lagi ditemukan atau diedit, dan semua isi koleksi ini akan hilang dari hasil pencarian',
  create_your_wishlist: 'Buat wishlistmu',
  delete: 'Hapus',
  delete_collection: 'Hapus Koleksi',
  edit_colection: 'Edit Koleksi',
  mycollection: 'Koleksi Saya',
  save_to_wishlist: 'Tersimpan di wishlist',
  save_to_your_wishlist: 'Simpan ke wishlistmu',
  setting: 'Pengaturan',
  share_collection: 'Bagikan Koleksi',
  successfully_create_wishlist: 'Wishlist berhasil dibuat',
  to_save_collection: 'untuk menyimpan ke koleksi',
  view_collection: 'Lihat koleksi',
  wishlist_empty: 'Wishlistmu masih kosong',
  wishlist_empty_desc_1: 'Pakai ikon',
  wishlist_empty_desc_2: 'untuk menyimpan ke wishlist',
  your_collection_still_empty: 'Koleksimu masih kosong',
  added_successfully: 'berhasil ditambahkan',
} satisfies Record<keyof typeof en, string>
