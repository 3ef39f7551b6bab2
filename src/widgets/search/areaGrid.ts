const most = 8
const gap = 16

/** The first areas in one row or two, and the width of a tile in a window that wide. */
export function areaGrid<Area>(areas: readonly Area[], windowWidth: number) {
  const shown = areas.slice(0, most)
  const columns = shown.length > 4 ? Math.ceil(shown.length / 2) : 4
  return {
    rows: [shown.slice(0, columns), shown.slice(columns)].filter((row) => row.length),
    tile: (windowWidth - 40 - gap * (columns - 1)) / columns,
  }
}
