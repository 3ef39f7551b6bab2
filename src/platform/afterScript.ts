/** Phones look for the app as soon as the script has ended, so it has to start before. */
export const afterScript = (run: () => void) => run()
