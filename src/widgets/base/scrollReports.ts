/** Milliseconds between two reports of how far a list is scrolled. It draws its next rows when it gets one. */
export const scrollReports = 16
