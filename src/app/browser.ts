/** Only the web target, on which the app is developed and tested, opens routes by name from outside. */
export {}
