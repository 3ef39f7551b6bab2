/** A phone number as people type and read it after "+62". */
export const withoutCountryCode = (phone = '') => phone.replace(/[,. +-]/g, '').replace(/^(62|0)/, '')

/** A phone number as the requests for one-time codes need it. */
export const withCountryCode = (phone: string) => `62${withoutCountryCode(phone)}`
