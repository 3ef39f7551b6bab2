/** A phone asks for the app as soon as its script has run: it must be there by then. */
export const afterScript = (run: () => void) => run()
