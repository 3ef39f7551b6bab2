export const isNative = false
