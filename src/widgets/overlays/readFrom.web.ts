/**
 * Does nothing in browsers: there screen readers follow the focus, which moves to the heading of a new
 * screen.
 */
export const readFrom =
  (..._: unknown[]) =>
  () => {}
