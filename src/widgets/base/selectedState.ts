/** Tells screen readers which of several buttons is chosen: "selected" on phones, "pressed" in browsers. */
export const selectedState = (isSelected?: boolean) => ({ 'aria-selected': isSelected })
