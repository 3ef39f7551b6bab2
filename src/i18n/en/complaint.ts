export default {
  are_you_sure_want_to_confirm_this_complaint: 'Are you sure you want to confirm this order complaint?',
  by_confirming_refund_will_be_forward_to_dovuzezez:
    'By confirming, the refund will be directly forwarded to DoVuzezez',
  choose_experience: 'Choose experience',
  complain_detail: 'Complaint details',
  complain_has_been_approved: 'Complaint has been approved',
  complain_successfully_rejected: 'Complaint has been successfully rejected',
  complaint_approved: 'Complaint approved',
  complaint_contact_help_desc: 'Tell us what happened and our team will help you as soon as possible.',
  complaint_contact_help_title: 'Do you have any questions or complaints regarding Kelvaro services?',
  complaint_date: 'Complaint Date',
  complaint_filed: 'Complaint filed',
  complaint_mediated: 'Complaint mediated',
  complaint_rejected: 'Complaint rejected',
  complaints_details: 'Complaint details',
  create_a_new_complaint: 'Create a New Complaint',
  empty_complaint_list: 'No Active Complaints',
  funds_will_be_forwarded_to_the_organizer_within_three_days:
    'Funds will be forwarded to the organizer within 3 days if there are no complaints',
  list_of_your_rejected_complaints: 'List of your rejected complaints',
  please_enter_your_complaint_details: 'Please enter your complaint details',
  please_take_your_time_to_describe_what_happened: 'Please take your time to describe what happened',
  reason_of_rejection: 'Reason of Rejection',
  related_complaints: 'Related complaint',
  send_complaint: 'Send Complaint',
  share_the_documentation_for_your_complaint: 'Share the documentation for your complaint',
  summary_of_your_complaints: 'Complaint Summary',
  tell_kelvaro_about_the_discomfort_you_feel: 'Tell Kelvaro what made you uncomfortable',
  thank_you_for_reporting_your_complaint: 'Thank you for reporting your complaint',
  thankyou_complaint_approved_refund_to_dovuzezez:
    'Thank you for your cooperation. Refunds will be directly forwarded to DoVuzezez',
  thankyou_for_your_cooperation:
    'Thank you for your cooperation. The reason for the refusal has been sent to DoVuzezez. The funds will be transferred to your balance if they do not object within 3 days',
  we_are_very_sorry_for_your_inconveinience: 'We are very sorry for your inconvenience',
  we_will_immediately_respond_to_your_complaint: 'We will respond to your complaint right away',
  what_are_the_details_for_your_complaint: 'What are the details for your complaint?',
  what_should_we_know: 'What should we know?',
  your_complaint_has_been_automatically_resolved_by_kelvaro:
    'Your complaint has been automatically resolved by Kelvaro for exceeding the mediation deadline of 3 days, and funds are automatically forwarded to the organizer.',
  your_complaint_will_be_reviewed_by_the_event_organizer:
    'Your complaint will be reviewed by the event organizer',
}
