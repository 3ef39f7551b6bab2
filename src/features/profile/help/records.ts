/** Asks customer service why a business or an experience is suspended; `reference_id` says which one. */
export interface ContactUs {
  topic: 'merchant_suspend' | 'experience_suspend'
  reference_id: number
  description: string
}

export interface FeedbackCategory {
  category_id: number
  name: string
}
