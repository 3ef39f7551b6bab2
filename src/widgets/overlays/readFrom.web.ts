/** In browsers, screen readers follow the focus, which a new screen takes to its heading. */
export const readFrom =
  (..._: unknown[]) =>
  () => {}
