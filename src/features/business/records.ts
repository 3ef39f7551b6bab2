import type { Page } from '@/api/reply'
import type { OrderStatusCount } from '@/features/booking/records'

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
    /** User names. */
    facebook: string
    instagram: string
    description: string
  }
  certificates: BusinessCertificate[]
  files: BusinessPhoto[]
}

export interface BusinessPhoto {
  file_id: number
  file: string
  caption: string
  thumbnail: string
}

export interface BusinessCertificate {
  certificate_id: number
  file: string
  name: string
  organization: string
}

/** Who answers for the business. */
export interface Merchant {
  name: string
  email: string
  /** Without the country's 62. */
  phone_number: string
  /** 16 digits. */
  id_card: string
  status: 'Active' | 'Suspend'
  suspend_reason: string
  /** The conversation with support about the suspension; 0 when there is none. */
  service_id: number
}

export interface Bank {
  bank_id: number
  bank_name: string
}

/** Where the earnings are paid to. */
export interface BankAccount extends Bank {
  account_id: number
  /** Its holder. */
  account_name: string
  account_no: string
}

export interface ClosedRange {
  started_at: string
  ends_at: string
}

/** When one experience cannot be booked. */
export interface BusinessHoliday {
  experience_id: number
  /** Either of the two names the experience. */
  name?: string
  experience_name?: string
  holidays: ClosedRange[]
}

export interface DashboardData {
  balance_format: string
  booking_status: Record<string, OrderStatusCount>
}

/** One of the business's experiences, as its dashboard lists them. */
export interface BusinessExperience {
  experience_id: number
  name: string
  image: string
  status: string
  status_name: string
  total_view: number
}

export interface BusinessExperienceList extends Page {
  experiences: BusinessExperience[]
}

/** The first, "all", stands for every status. */
export interface ExperienceStatusChip {
  id: number
  status: string
  status_name: string
}

/** A number of today, and how it came about. */
export interface StatisticFigure {
  today: string | number
  /** Against seven days ago. */
  increase: string
  /** Seconds since 1970, and the value. */
  chart: [time: number, value: number][]
}

export interface ExperienceStatisticData {
  income: StatisticFigure
  total_view: StatisticFigure
  performance: Record<'complete' | 'complain' | 'cancel', StatisticFigure>
  rating: StatisticFigure
}
