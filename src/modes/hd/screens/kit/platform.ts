// The platform at night, as the quiet screens around the cabinet paint it: the sky over it, its floor, and the Express.
import { type Context, clipped, crisp, oval } from '../../../../art/canvas.ts'
import { keptPicture } from '../../../../art/pixel-art.ts'
import { ell, glow, rect, vgrad } from '../../../../art/shapes.ts'
import { picture } from '../../../../map/decor.ts'
import { EXPRESS } from '../../../../map/station/decor/express.ts'

const DUSK = [
  [0, '#080a1e'],
  [0.7, '#141a44'],
  [1, '#2a2c66'],
] as const
const STONE = [
  [0, '#6a7890'],
  [0.25, '#525f78'],
  [1, '#2b3348'],
] as const

/** Rows of the train's picture above its wheels' foot, and where its headlamp is. */
const TRAIN = { foot: 65, lamp: [221, 40] } as const

/** Stars over a part of the stage, always the same ones. */
export function drawStars(c: Context, x: number, y: number, w: number, h: number, strength = 1): void {
  c.save()
  for (let i = 0; i < (w * h) / 900; i++) {
    c.globalAlpha = strength * (0.25 + 0.15 * (i % 5))
    const [sx, sy] = [(i * 97.3 + (i % 7) * 31) % w, (i * 53.7 + (i % 3) * 17) % h]
    rect(c, i % 4 ? '#c8d4ff' : '#fff0c4', Math.floor(x + sx), Math.floor(y + sy), i % 11 ? 1 : 2, i % 11 ? 1 : 2)
  }
  c.restore()
}

/** The Express with its wheels on `foot` and its nose at `nose`, `k` pixels for each of its own. */
export function drawExpress(c: Context, nose: number, foot: number, k = 2): void {
  const { w, h, up } = EXPRESS
  const train = keptPicture('hd|express', () => picture(16 * w, 16 * h, up, (P) => EXPRESS.draw(P, null)))
  const [x, y] = [nose - k * train.width, foot - k * TRAIN.foot]
  crisp(c, () => c.drawImage(train, x, y, k * train.width, k * train.height))
  const [lx, ly] = TRAIN.lamp
  glow(c, x + k * lx, y + k * ly, 36 * k, '#fff0c0', 0.5)
}

export function drawShadow(c: Context, x: number, y: number, r: number): void {
  c.fillStyle = 'rgba(8, 10, 24, 0.45)'
  oval(c, x, y, r, 0.3 * r)
  c.fill()
}

/** A view of the platform; whatever `actors` draws stands between its edges. `floor` is how much of its height the floor takes. */
export function drawPlatform(c: Context, x: number, y: number, w: number, h: number, floor: number, actors: () => void): void {
  const edge = y + h - floor
  clipped(c, { x, y, w, h }, () => {
    vgrad(c, y, edge, DUSK, x, w)
    drawStars(c, x, y, w, h - floor)
    ell(c, '#1c4a9a', x + 0.8 * w, edge + 60, 150, 110)
    ell(c, '#143674', x + 0.8 * w + 8, edge + 66, 148, 108)
    vgrad(c, edge, y + h, STONE, x, w)
    for (let line = x + ((w / 2) % 32) - 32; line < x + w; line += 32)
      rect(c, 'rgba(16, 22, 40, 0.35)', Math.round(line), edge, 1, floor)
    for (let line = edge + 14; line < y + h; line += 18) rect(c, 'rgba(16, 22, 40, 0.3)', x, line, w, 1)
    rect(c, '#c9a45c', x, edge - 2, w, 2)
    for (const lamp of [0.04, 0.95]) {
      const at = Math.round(x + lamp * w)
      rect(c, '#c8d0e0', at, edge - 30, 2, 34)
      rect(c, '#fff6d4', at - 5, edge - 38, 12, 8)
      glow(c, at + 1, edge - 34, 60, '#fff0c4', 0.4)
    }
    actors()
  })
}
