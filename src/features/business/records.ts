/** What travellers see of a business. */
export interface MerchantSummary {
  thumbnail: string
  name: string
  joined_since: { month: string; year: string }
  rating: number
  total_experiences: number
  description: string
  certificates: { name: string; file: string }[]
  photos: { file: string; caption: string }[]
}

/** What the business sees of itself. */
export interface MerchantBusiness {
  bussiness: {
    bussiness_id: number
    bussiness_name: string
    bussiness_profile: string
    website: string
    facebook: string
    instagram: string
    description: string
  }
  certificates: { certificate_id: number; file: string; name: string; organization: string }[]
  files: { file_id: number; file: string; caption: string; thumbnail: string }[]
}
