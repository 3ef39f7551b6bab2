export interface ServiceMessage {
  /** Who has written it. */
  created_by: string
  /** The writer's picture, a storage key. */
  thumbnail: string
  /** From the business's side. */
  is_merchant: 0 | 1
  created_at_format: string
  time: string
  description: string
  files: { file: string; image_source: 'kelvaro' | 'foursquare' }[]
}

/** What is said between somebody and customer service about one thing: the request, and the replies to it. */
export interface ServiceChat {
  contact_us: ServiceMessage & {
    name: string
    /** "Solved" ends it. */
    status: string
    status_name: string
  }
  chat_list: ServiceMessage[]
}
