// The glyphs of the auto-chess at the sizes that its screens show them in.
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Looks, Sheet } from '../../../look.ts'
import { ITEMS } from '../items/table.ts'
import { BONDS } from '../tables/bonds.ts'
import { RANK_COL } from './badges.ts'

/**
 * The x and y are the upper left corner of a square whose side is `size`.
 */
type Draw = (g: CanvasRenderingContext2D, id: string, x: number, y: number, size: number) => void

/**
 * One picture per id, with its sizes in a row, 4 pixels around and between them. Sizes 12, 16, 32
 * and 64 make it 144 wide and 68 high.
 */
const sheet = (ids: readonly string[], draw: Draw, sizes: readonly number[], back = '#141a3a'): ReturnType<Sheet> =>
  ids.map((id) => ({
    label: id,
    size: [sizes.reduce((sum, size) => sum + size + 4, 4), Math.max(...sizes) + 4],
    back,
    // Steps by the same size + 4 as the width above; the two must change together.
    paint: (g) => {
      let x = 4
      for (const size of sizes) {
        draw(g, id, x, 2, size)
        x += size + 4
      }
    },
  }))

/** As the screens show an item: what an advanced one is made of lies behind it. */
const item: Draw = (g, id, x, y, size) => {
  const { kind, from = [] } = ITEMS[id]
  if (kind === 'adv') {
    // Reckons with two parts. The second colour fills the square, then the first covers the upper
    // left triangle; a part without a colour counts as white.
    const [a, b] = from.map((part) => dark(ITEMS[part].col ?? '#ffffff', 0.55))
    g.fillStyle = b
    g.fillRect(x, y, size, size)
    g.fillStyle = a
    g.beginPath()
    g.moveTo(x, y)
    g.lineTo(x + size, y)
    g.lineTo(x, y + size)
    g.fill()
  }
  // Nothing comes back while the picture is still to be painted; the backing then stands alone.
  const art = Gfx.yurmItemCanvas(g, id, size)
  if (art) g.drawImage(art, x, y)
}

/**
 * Items keep the order of the table, whatever the order of the kinds.
 */
const items = (...kinds: string[]): ReturnType<Sheet> =>
  sheet(
    Object.keys(ITEMS).filter((id) => kinds.includes(ITEMS[id].kind)),
    item,
    [16, 18, 22, 24, 32, 64],
  )

/**
 * Entries are functions, so a sheet is put together when it is called for.
 */
export default {
  'yurm-items': () => items('basic', 'diamond', 'gem', 'trash', 'use'),
  'yurm-advanced': () => items('adv'),
  'yurm-emblems': () => items('emblem'),
  'yurm-bonds': () =>
    sheet(
      Object.keys(BONDS),
      (g, id, x, y, size) => Gfx.yurmBondIcon(g, id, x, y, size, BONDS[id as keyof typeof BONDS].col),
      [12, 14, 16, 24, 32, 64],
      '#0a0c1e',
    ),
  'yurm-ranks': () =>
    sheet(Object.keys(RANK_COL), (g, tier, x, y, size) => Gfx.yurmRankIcon(g, Number(tier), x, y, size), [16, 20, 24, 32, 64]),
  'yurm-nodes': () => [
    ...sheet(
      ['fight', 'enc', 'boss', 'reward', 'supply'],
      (g, kind, x, y, size) => Gfx.yurmNodeIcon(g, kind, x, y, size, '#f2dc9a'),
      [14, 20, 32, 64],
    ),
    ...sheet(['ore1', 'ore2', 'ore3'], (g, ore, x, y, size) => Gfx.yurmOreIcon(g, ore, x, y, size), [12, 16, 32, 64]),
  ],
} satisfies Looks
