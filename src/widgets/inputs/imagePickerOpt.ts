/** How photos are picked wherever one is asked for. */
export const imagePickerOpt = {
  compressImageMaxWidth: 1000,
  compressImageMaxHeight: 1500,
  compressImageQuality: 0.8,
  includeBase64: false,
  mediaType: 'photo',
  freeStyleCropEnabled: true,
  forceJpg: true,
} as const

/** A photo in full, for documents and what others look at closely. Only the iPhone's own format gives way. */
export const wholePhoto = { mediaType: 'photo', forceJpg: true } as const
