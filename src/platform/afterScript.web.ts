/**
 * Starts the app once the script has ended. Expo throws and catches an exception at the start: if the script
 * were still running, browsers would read all of it a second time.
 */
export const afterScript = (run: () => void) => queueMicrotask(run)
