const most = 8
const gap = 16
/** A name needs this. */
const narrowest = 66

/** The first areas in one row or two, on the smallest screens in more, and the width of a tile in a window that wide. */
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
