/** Browsers handle these reports on the thread that also draws: with more of them, lists would drop frames. */
export const scrollReports = 64
