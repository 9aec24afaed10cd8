// What stands behind a test heroine: her sky, and the rings of the rig that she is being tested on.
import type { Context } from '../../art/canvas.ts'
import { rgba } from '../../art/numbers.ts'
import { glow, hgrad, line, rect, ring } from '../../art/shapes.ts'
import { hash } from '../../core/math.ts'
import { fillBox, isWide, stroke, wrapped } from '../pages/kit.ts'
import type { BannerBox } from '../screen/families.ts'

export interface LabStyle {
  sky: readonly [top: string, middle: string, bottom: string]
  title: string
  sub: string
  mark: string
}

const STYLE: Readonly<Record<string, LabStyle>> = {
  loplas: { sky: ['#0c0a24', '#241a4a', '#4a2f78'], title: '#f4eeff', sub: '#c8bcf0', mark: '#c8a8ff' },
  rebozhyx: { sky: ['#2a1408', '#6a3414', '#c88a3a'], title: '#fff6e0', sub: '#f4dcb0', mark: '#ffd890' },
}
export const styleOf = (star: string): LabStyle => STYLE[star] ?? STYLE.loplas

/** A heroine's own scenery, which takes the place of the rig. */
export const BACKDROPS: Record<string, ((c: Context, box: BannerBox, time: number) => void) | undefined> = {}

export const heroineX = (box: BannerBox): number => box.bx + (isWide(box) ? 566 : 452)

export function paintSky(g: Context, box: BannerBox, { sky, mark }: LabStyle): void {
  const { bx, by, bw, bh } = box
  const [x, horizon, bottom] = [heroineX(box), by + bh - 56, by + bh]
  fillBox(g, box, [
    [0, sky[0]],
    [0.6, sky[1]],
    [1, sky[2]],
  ])
  for (let i = 0; i < 70; i++) {
    rect(
      g,
      rgba('#ffffff', 0.2 + 0.7 * hash(i, 3, 17)),
      Math.round(bx + hash(i, 1, 17) * bw),
      Math.round(by + 0.8 * hash(i, 2, 17) * bh),
      1,
      1,
    )
  }
  glow(g, x, by + 120, 190, mark, 0.4)
  // A floor that nobody has textured yet.
  for (let i = -24; i <= 24; i++) line(g, rgba(mark, 0.22), 1, x + 26 * i, horizon, x + 70 * i, bottom)
  for (const depth of [0, 6, 15, 28, 46]) rect(g, rgba(mark, depth ? 0.22 : 0.5), bx, horizon + depth, bw, 1)
}

export function drawRig(c: Context, box: BannerBox, { mark }: LabStyle, time: number): void {
  const [x, y] = [heroineX(box), box.by + 116]
  ring(c, rgba(mark, 0.5), 1, x, y, 84)
  stroke(c, rgba(mark, 0.55), 3, () => {
    for (let i = 0; i < 3; i++) {
      const from = (2 * Math.PI * i) / 3 - 0.25 * time
      c.moveTo(x + 76 * Math.cos(from), y + 76 * Math.sin(from))
      c.arc(x, y, 76, from, from + 1.4)
    }
  })
  stroke(c, rgba(mark, 0.45), 1, () => {
    for (let i = 0; i < 42; i++) {
      const [angle, reach] = [(Math.PI * i) / 21 + 0.1 * time, i % 3 ? 93 : 99]
      c.moveTo(x + 88 * Math.cos(angle), y + 88 * Math.sin(angle))
      c.lineTo(x + reach * Math.cos(angle), y + reach * Math.sin(angle))
    }
  })
  for (let i = 0; i < 20; i++) {
    const rise = wrapped(hash(i, 4, 17) + (0.04 + 0.05 * hash(i, 5, 17)) * time, 1)
    rect(c, rgba(mark, 0.8 * Math.sin(Math.PI * rise)), x - 130 + 260 * hash(i, 6, 17), box.by + (box.bh - 4) * (1 - rise), 2, 2)
  }
}

/** The lines of a cheap monitor, and the shade under the texts. */
export function paintGlass(g: Context, box: BannerBox): void {
  const { bx, by, bw, bh } = box
  for (let y = by; y < by + bh; y += 3) rect(g, 'rgba(0, 0, 0, 0.14)', bx, y, bw, 1)
  hgrad(g, bx, bx + (isWide(box) ? 350 : 300), by, by + bh, [
    [0, 'rgba(8, 4, 20, 0.72)'],
    [0.75, 'rgba(8, 4, 20, 0.5)'],
    [1, 'rgba(8, 4, 20, 0)'],
  ])
}
