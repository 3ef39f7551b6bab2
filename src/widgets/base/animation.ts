/** Whether animations can run on the phone's own UI thread instead of in JavaScript. */
export const isNative = true
