// Only English has these keys; in Indonesian they show the English text.
export default {
  accept_complain: 'Accept the complaint',
  chooseDay: 'Choose Day',
  insider_tips_Desc: 'Know the tips and tricks to get the most out of your adventure',
  passwords: 'Passwords',
  see_recommendation: 'See previous recommendations',
  spiritual: 'Spiritual places',
  this_order_cancel: 'Order cancelled',
  visitors: 'Guest',
  vouchers: 'Vouchers',
}
