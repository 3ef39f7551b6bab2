// Phones press everything that can be pressed by themselves.
export {}
