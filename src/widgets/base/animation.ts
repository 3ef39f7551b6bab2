/** Whether animations run beside the code, on the phone's own thread. */
export const isNative = true
