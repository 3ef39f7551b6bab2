/**
 * For an exception that is thrown while the script itself still runs, as Expo does and catches, browsers read the whole
 * script a second time.
 */
export const afterScript = (run: () => void) => queueMicrotask(run)
