import type { Page } from '@/api/reply'
import type { TicketSummary } from '@/features/booking/records'

/** A business as its owner gets it from the server. */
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

/** The owner of a business. */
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

/** A bank account to which a business can withdraw its balance. */
export interface BankAccount extends Bank {
  account_id: number
  /** The name of the account holder. */
  account_name: string
  account_no: string
}

export interface ClosedRange {
  started_at: string
  ends_at: string
}

/** The times at which an experience is closed and can't be booked. */
export interface BusinessHoliday {
  experience_id: number
  /** The server sends the experience's name in one of these two fields. */
  name?: string
  experience_name?: string
  holidays: ClosedRange[]
}

export interface DashboardData {
  balance_format: string
  booking_status: Partial<TicketSummary>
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
