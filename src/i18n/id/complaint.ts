import type en from '../en/complaint'

export default {
  are_you_sure_want_to_confirm_this_complaint: 'Kamu yakin akan menyetujui komplain pesanan ini?',
  by_confirming_refund_will_be_forward_to_dovuzezez:
    'Kalau kamu setuju, dana akan langsung dikembalikan ke DoVuzezez',
  choose_experience: 'Pilih experience',
  complain_detail: 'Detail komplain',
  complain_has_been_approved: 'Komplain sudah disetujui',
  complain_successfully_rejected: 'Komplain berhasil ditolak',
  complaint_approved: 'Komplain disetujui',
  complaint_contact_help_desc: 'Ceritakan apa yang terjadi, tim kami akan bantu kamu secepatnya.',
  complaint_contact_help_title: 'Punya pertanyaan atau komplain soal layanan Kelvaro?',
  complaint_date: 'Tanggal Komplain',
  complaint_filed: 'Komplain diajukan',
  complaint_mediated: 'Komplain dimediasi',
  complaint_rejected: 'Komplain ditolak',
  complaints_details: 'Detail komplain',
  create_a_new_complaint: 'Buat Komplain Baru',
  empty_complaint_list: 'Tidak Ada Komplain Aktif',
  funds_will_be_forwarded_to_the_organizer_within_three_days:
    'Dana akan diteruskan ke penyelenggara dalam 3 hari kalau tidak ada komplain',
  list_of_your_rejected_complaints: 'Daftar komplainmu yang ditolak',
  please_enter_your_complaint_details: 'Masukkan detail komplainmu',
  please_take_your_time_to_describe_what_happened: 'Ceritakan apa yang terjadi, tidak perlu buru-buru',
  reason_of_rejection: 'Alasan Penolakan',
  related_complaints: 'Komplain terkait',
  send_complaint: 'Kirim Komplain',
  share_the_documentation_for_your_complaint: 'Bagikan dokumentasi untuk komplainmu',
  summary_of_your_complaints: 'Ringkasan Komplain',
  tell_kelvaro_about_the_discomfort_you_feel: 'Ceritakan ke Kelvaro apa yang bikin kamu tidak nyaman',
  thank_you_for_reporting_your_complaint: 'Terima kasih sudah menyampaikan komplainmu',
  thankyou_complaint_approved_refund_to_dovuzezez:
    'Terima kasih atas kerja samamu. Dana akan langsung dikembalikan ke DoVuzezez',
  thankyou_for_your_cooperation:
    'Terima kasih atas kerja samamu. Alasan penolakan sudah dikirim ke DoVuzezez. Dana masuk ke saldomu kalau tidak ada keberatan dalam 3 hari',
  we_are_very_sorry_for_your_inconveinience: 'Kami minta maaf atas ketidaknyamanan ini',
  we_will_immediately_respond_to_your_complaint: 'Kami akan segera menanggapi komplainmu',
  what_are_the_details_for_your_complaint: 'Seperti apa komplainmu?',
  what_should_we_know: 'Apa yang perlu kami tahu?',
  your_complaint_has_been_automatically_resolved_by_kelvaro:
    'Komplainmu otomatis diselesaikan oleh Kelvaro karena melewati batas waktu mediasi 3 hari, dan dana otomatis diteruskan ke penyelenggara.',
  your_complaint_will_be_reviewed_by_the_event_organizer: 'Komplainmu akan ditinjau oleh penyelenggara',
} satisfies Record<keyof typeof en, string>
