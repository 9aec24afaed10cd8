// Behind the night channel's page: a town in the rain, and the fog that rises as a five-star comes near.
import type { Context } from '../../art/canvas.ts'
import { rect, vgrad } from '../../art/shapes.ts'
import { hash } from '../../core/math.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { fillBox } from '../pages/kit.ts'
import type { BannerBox } from '../screen/families.ts'
import { fog } from './colours.ts'

function paintHouses(g: Context, box: BannerBox): void {
  const { bx, by, bw, bh } = box
  const bottom = by + bh
  fillBox(g, box, [
    [0, '#04061a'],
    [0.7, '#0e1640'],
    [1, '#1a1a2a'],
  ])
  for (let i = 0; i < Math.ceil((bw + 20) / 70); i++) {
    const [x, rise] = [bx - 10 + 70 * i, 40 + 50 * hash(i, 3, 9)]
    rect(g, '#080a1c', x, bottom - 70 - rise, 62, 70 + rise)
    if (hash(i, 4, 9) > 0.4) rect(g, 'rgba(255, 214, 120, 0.55)', x + 12, bottom - 60 - 0.6 * rise, 6, 6)
  }
}

/** `thick` runs from 0 after a five-star to 1 when the next is certain. */
export function drawTown(ui: UI, c: Context, box: BannerBox, thick: number): void {
  const { bx, by, bw, bh } = box
  const time = ui.t
  still(ui, c, 'night town', box, (g) => paintHouses(g, box))
  c.fillStyle = 'rgba(150, 170, 230, 0.35)'
  for (let i = 0; i < 70; i++) {
    c.fillRect(bx + ((hash(i, 7, 1) * bw + 30 * time) % bw), by + ((hash(7, i, 2) * bh + 260 * time + 13 * i) % bh), 1, 6)
  }
  const top = by + bh - 26 - 90 * thick
  vgrad(
    c,
    top,
    by + bh,
    [
      [0, fog(0)],
      [1, fog(0.25 + 0.4 * thick)],
    ],
    bx,
    bw,
  )
}
