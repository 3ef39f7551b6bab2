import type { MoodKey } from '../experience/catalogue.ts'
import type { PlaceKind } from './places/types.ts'

/** The questions of each mood: people choose between two kinds of places. */
export const questions: Record<MoodKey, [PlaceKind, PlaceKind][]> = {
  happy: [
    ['beach', 'family'],
    ['market', 'island'],
    ['village', 'museum'],
  ],
  relaxed: [
    ['lake', 'beach'],
    ['village', 'island'],
    ['family', 'heritage'],
  ],
  adventurous: [
    ['mountain', 'island'],
    ['waterfall', 'lake'],
    ['village', 'beach'],
    ['market', 'heritage'],
  ],
  romantic: [
    ['beach', 'lake'],
    ['heritage', 'village'],
    ['island', 'mountain'],
  ],
  curious: [
    ['museum', 'heritage'],
    ['village', 'market'],
    ['island', 'mountain'],
  ],
  hungry: [
    ['market', 'village'],
    ['beach', 'heritage'],
  ],
  tired: [
    ['lake', 'family'],
    ['beach', 'village'],
    ['museum', 'island'],
  ],
  stressed: [
    ['waterfall', 'lake'],
    ['beach', 'mountain'],
    ['village', 'family'],
  ],
}
