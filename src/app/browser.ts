/** Only browsers need this: see `browser.web.ts`. */
export {}
