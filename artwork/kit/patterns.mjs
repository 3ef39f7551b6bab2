// Cloth: simple shapes in rows, after kawung and parang batik.

import { at, line, path, soft, times } from './core.mjs'
import { white } from './palette.mjs'

const petal = soft('0 -1, 3.2 -4.5, 0 -8, -3.2 -4.5')

const motifs = {
  kawung: [0, 90, 180, 270].map((turn) => ({ turn: turn + 45 })),
  parang: [],
}

/** Batik over a field, to be cut with `within`: `motif` kawung (four petals) or parang (slanting blades). */
export const batik = (x, y, w, h, { motif = 'kawung', colour = white, size = 16, fade = 0.55 } = {}) => {
  const step = size
  const cell =
    motif === 'kawung'
      ? motifs.kawung.map(({ turn }) => at({ turn }, path(petal, colour)))
      : [line('M-6 8Q2 2 6 -8', colour, 3)]
  return at(
    { x, y, fade },
    times(Math.ceil(h / step) + 1, (row) =>
      times(Math.ceil(w / step) + 1, (column) =>
        at({ x: (column + (row % 2) / 2) * step, y: row * step, size: size / 22 }, cell),
      ),
    ),
  )
}
