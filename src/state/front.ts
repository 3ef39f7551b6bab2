/** Tells which screen is in front. The navigation sets it: it stands above the state. */
export const front = { current: (): unknown => undefined }
