import { loadAsync } from 'expo-font'

/** Registers font files under their family names. If that fails, texts use the system's font. */
export const loadFonts = (files: Record<string, number>) => loadAsync(files).catch(() => {})
