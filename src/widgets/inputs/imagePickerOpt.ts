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
