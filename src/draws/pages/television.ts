// An old television set around a picture that the caller paints.
import type { Context } from '../../art/canvas.ts'
import { ell, line, rect, vgrad } from '../../art/shapes.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import type { BannerBox } from '../screen/families.ts'
import { within } from './kit.ts'

export interface CrtOptions {
  wood?: boolean
  /** The tube glows. */
  lit?: boolean
  /** A panel beside the screen, in place of the lamp and the slot under it. */
  knobs?: boolean
  led?: string
}

const BEZEL = '#0a0a0e'

function paintCabinet(g: Context, set: BannerBox, tube: BannerBox, { wood, lit, knobs, led = '#40e060' }: CrtOptions): void {
  const { bx: x, by: y, bw: w, bh: h } = set
  const { bx, by, bw, bh } = tube
  const [top, foot] = wood ? ['#8a5a34', '#482a16'] : ['#5c6270', '#2a2d36']
  rect(g, '#050506', x - 1, y - 1, w + 2, h + 2)
  vgrad(
    g,
    y,
    y + h,
    [
      [0, top],
      [1, foot],
    ],
    x,
    w,
  )
  rect(g, 'rgba(255, 255, 255, 0.22)', x, y, w, 1)
  rect(g, BEZEL, bx - 2, by - 2, bw + 4, bh + 4)
  const dark = g.createRadialGradient(bx + bw / 2, by + bh / 2, 2, bx + bw / 2, by + bh / 2, Math.max(bw, bh) * 0.8)
  dark.addColorStop(0, lit ? '#587090' : '#141c2c')
  dark.addColorStop(1, '#000')
  g.fillStyle = dark
  g.fillRect(bx, by, bw, bh)
  if (!knobs) {
    rect(g, led, x + w - 8, y + h - 5, 3, 2)
    rect(g, BEZEL, bx, y + h - 5, Math.round(w / 4), 2)
    return
  }
  const panel = Math.round((bx + bw + x + w) / 2) + 1
  rect(g, 'rgba(0, 0, 0, 0.25)', panel - 11, by - 2, 22, bh + 4)
  for (const knob of [by + 10, by + 24]) {
    ell(g, BEZEL, panel, knob, 4, 4)
    line(g, '#d8dce4', 1, panel, knob, panel + 2, knob - 3)
  }
  for (let slit = 0; slit < 4; slit++) rect(g, BEZEL, panel - 7, by + bh - 26 + 6 * slit, 14, 2)
}

function paintGlass(g: Context, { bx, by, bw, bh }: BannerBox): void {
  for (let row = 0; row < bh; row += 2) rect(g, 'rgba(0, 0, 0, 0.22)', bx, by + row, bw, 1)
  const glare = g.createLinearGradient(bx, by, bx + bw, by + bh)
  glare.addColorStop(0, 'rgba(255, 255, 255, 0.18)')
  glare.addColorStop(0.4, 'rgba(255, 255, 255, 0)')
  g.fillStyle = glare
  g.fillRect(bx, by, bw, bh)
}

export function crt(
  ui: UI,
  c: Context,
  x: number,
  y: number,
  w: number,
  h: number,
  options: CrtOptions,
  screen: (x: number, y: number, w: number, h: number) => void,
): void {
  const { wood, lit, knobs, led } = options
  const margin = Math.max(4, Math.round(0.08 * w))
  const [beside, below] = knobs ? [Math.round(0.18 * w), 0] : [0, Math.round(0.08 * h)]
  const tube = { bx: x + margin, by: y + margin, bw: w - 2 * margin - beside, bh: h - 2 * margin - below }
  still(ui, c, `cabinet ${wood} ${lit} ${knobs} ${led}`, { bx: x - 1, by: y - 1, bw: w + 2, bh: h + 2 }, (g) =>
    paintCabinet(g, { bx: x, by: y, bw: w, bh: h }, tube, options),
  )
  within(c, tube, () => screen(tube.bx, tube.by, tube.bw, tube.bh))
  still(ui, c, 'glass', tube, (g) => paintGlass(g, tube))
}
