/** A phone number without its country code, as people type and read it after "+62". */
export const withoutCode = (phone = '') => phone.replace(/[,. +-]/g, '').replace(/^(62|0)/, '')

/** A phone number with its country code, as the requests for one-time codes need it. */
export const withCode = (phone: string) => `62${withoutCode(phone)}`
