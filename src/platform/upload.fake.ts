import type { Upload } from './types'

export const upload: Upload = async (url, form, onProgress) => {
  const givenUp = new Promise<never>((_, reject) => form.signal.addEventListener('abort', reject))
  const answer = await Promise.race([fetch(url, { method: 'POST', ...form }), givenUp])
  onProgress?.(1)
  return answer
}
