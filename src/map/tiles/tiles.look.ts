/*
 * Offers one sample picture for each entry of THEMES, all drawn by drawMap from the same rows, so
 * that themes can be compared tile by tile. A symbol added to the rows shows up in every picture.
 */
import type { Looks } from '../../look.ts'
import { drawMap } from '../draw.ts'
import type { TileMap } from '../layer.ts'
import { THEMES } from '../themes.ts'

/** Everything that a theme can show. */
const rows = [
  '####################',
  '#####RR####RRR####*#',
  '#..HHHHH..T.L..FFF.#',
  '#..HHHHH.......F...#',
  '#..HWQWH..BB..PPPP.#',
  '#_________B___P..P_#',
  '#_________________=#',
  '#..YY.KK..SS.C....=#',
  '#..YY.KK.....C.*..=#',
  '#,,,,"""".~~~~~~~.=#',
  '#,,,,""""||||||~~.=#',
  '#,,,,"""".~~|~~~~..#',
  '##DD###GG..^|.#D#..#',
  '#.........^^.......#',
  '####################',
]

/**
 * The width and height are written out by hand and have to follow the rows: 15 strings of 20
 * characters.
 */
const sample = (theme: string): TileMap => ({
  id: `sample ${theme}`,
  def: { name: theme, rows, theme },
  w: 20,
  h: 15,
  tiles: rows,
})

export default {
  themes: () =>
    Object.keys(THEMES).map((theme) => {
      const map = sample(theme)
      return { label: theme, size: [640, 480], paint: (g, t) => drawMap(g, map, 0, 0, t) }
    }),
} satisfies Looks
