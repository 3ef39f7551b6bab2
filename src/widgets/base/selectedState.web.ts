export const selectedState = (isSelected?: boolean) => ({
  'aria-selected': undefined,
  'aria-pressed': isSelected,
})
