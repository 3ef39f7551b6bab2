/** The options for an ordinary photo, which is made smaller. */
export const imagePickerOpt = {
  compressImageMaxWidth: 1000,
  compressImageMaxHeight: 1500,
  compressImageQuality: 0.8,
  includeBase64: false,
  mediaType: 'photo',
  freeStyleCropEnabled: true,
  forceJpg: true,
} as const

/**
 * The options for a photo in full size: documents, and pictures that others look at closely. Only the
 * iPhone's own format is converted to JPEG.
 */
export const wholePhoto = { mediaType: 'photo', forceJpg: true } as const
