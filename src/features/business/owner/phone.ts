/** A number as people type and read it behind "+62". */
export const withoutCode = (phone = '') => phone.replace(/[,. +-]/g, '').replace(/^(62|0)/, '')

/** The same as codes are sent to it. */
export const withCode = (phone: string) => `62${withoutCode(phone)}`
