const most = 8
const gap = 16
/** The smallest width in which the name of an area fits. */
const narrowest = 66

/**
 * Puts the first areas into one or two rows, on the smallest screens into more. Returns the rows and the
 * width of a tile.
 */
export function areaGrid<Area>(areas: readonly Area[], windowWidth: number) {
  const shown = areas.slice(0, most)
  const room = Math.max(2, Math.floor((windowWidth - 40 + gap) / (narrowest + gap)))
  const columns = Math.min(room, shown.length > 4 ? Math.ceil(shown.length / 2) : 4)
  return {
    rows: Array.from({ length: Math.ceil(shown.length / columns) }, (_, row) =>
      shown.slice(row * columns, (row + 1) * columns),
    ),
    tile: (windowWidth - 40 - gap * (columns - 1)) / columns,
  }
}
