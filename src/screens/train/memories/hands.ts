// The hands in which the guests write, and the small thing that each of them draws below.
import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'

/** The ink, whether it is a book hand, and how far the letters lean. */
export const HANDS = [
  { ink: '#2a2c70', serif: true, lean: -0.2 },
  { ink: '#3a2416', serif: false, lean: 0 },
  { ink: '#7a1c2c', serif: true, lean: 0 },
  { ink: '#1c4a3a', serif: false, lean: -0.16 },
  { ink: '#4c2468', serif: true, lean: -0.1 },
] as const

// biome-ignore format: one drawing a line
const DRAWINGS: Readonly<Record<string, string | undefined>> = {
  ticket: '########### #.........# #.##.#####.. #.........# #.#####.#.. #.........# ###########',
  stamp: '..#####.. .#.....#. #..#.#..# #.#####.# #..#.#..# .#.....#. ..#####..',
  star: '....#.... ....#.... ...###... ######### .#######. ..#####.. .###.###. .#.....#.',
  suitcase: '...###... ..#...#.. ######### #..#.#..# #..#.#..# #..#.#..# #########',
  coin: '..####.. .#....#. #..##..# #.#....# #.#....# #..##..# .#....#. ..####..',
  crown: '#...#...# ##.###.## ######### ######### #.#.#.#.# #########',
  cross: '...###... ...###... ######### ######### ######### ...###... ...###...',
  heart: '.##...##. ####.#### ######### ######### .#######. ..#####.. ...###... ....#....',
  hat: '..##.##.. ..##.##.. .#######. .#######. .#######. ######### #########',
  note: '...###### ...#....# ...#....# ...#....# .###..### ####.#### .##...##.',
  flame: '....#.... ...##.... ..###.#.. .####.##. .##.####. .##..###. .###.###. ..#####..',
  gear: '...#.#... .#######. .##...##. ##..#..## .#.###.#. ##..#..## .##...##. .#######. ...#.#...',
  cat: '#.......# ##.....## ######### #.##.##.# ######### ###.#.### .#######.',
  cup: '..#..#.... ...#..#... .#######.. .########. .#######.# .########. ..#####... .#######..',
  flower: '..##.##.. .###.###. ..##.##.. ....#.... ..##.##.. .###.###. ..##.##.. ....#.... ....#....',
  paw: '..#...#.. .##...##. #.#.#.#.# ..#####.. .#######. .#######. ..##.##..',
}

/** Its lower right corner is at the point. */
export function drawDoodle(c: Context, drawing: string, ink: string, x: number, y: number): void {
  const rows = DRAWINGS[drawing]?.split(' ') ?? []
  for (const [row, dots] of rows.entries()) {
    for (const [column, dot] of [...dots].entries()) {
      if (dot === '#') rect(c, ink, x - 2 * (dots.length - column), y - 2 * (rows.length - row), 2, 2)
    }
  }
}
