import { loadAsync } from 'expo-font'

/** Registers font files under their family names; without them texts stand in the system's font. */
export const loadFonts = (files: Record<string, number>) => loadAsync(files).catch(() => {})
