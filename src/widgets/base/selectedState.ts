/** What the chosen one of several buttons is called: selected on phones, pressed in browsers. */
export const selectedState = (isSelected?: boolean) => ({ 'aria-selected': isSelected })
