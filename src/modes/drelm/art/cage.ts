// The covered cage whose storyteller nobody sees: in portraits, on the field, and as the small bird that marks it on maps.
import { type Context, context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { Gfx, GfxKit } from '../../../art/gfx.ts'
import { pen, type TilePen } from '../../../art/tile-pen.ts'
import { wrap } from '../../../core/extend.ts'
import { CAGE, DRELM_PIN } from './cage-rows.ts'
import { blit, kept, sprite } from './pictures.ts'

/** Half the width of the cloth in a row, and of the gap where it parts. */
const spread = (y: number): number => (y < 28 ? 23 * Math.sqrt(1 - ((28 - y) / 19) ** 2) : 23 + 0.08 * (y - 28))
const gap = (y: number): number => (y < 19 ? 0 : Math.min(11, 0.5 * (y - 18)))

/** What shines out of the cage, from the middle of the gap to its edge. */
const SHINE = ['#f4eeff', '#d8c4ff', '#a98cf0', '#7258c0', '#463a8a', '#2a2658', '#1c1c40'] as const

function paintCloth(P: TilePen): void {
  for (let y = 11; y < 56; y++) {
    const [w, open] = [spread(y), gap(y)]
    for (let x = Math.round(-w); x < Math.round(w); x++) {
      const off = Math.abs(x + 0.5)
      if (off < open) {
        P(32 + x, y, 1, 1, SHINE[Math.min(SHINE.length - 1, Math.floor(0.75 * off + Math.max(0, 26 - y) / 3))])
        continue
      }
      // The folds run together under the ring.
      const fold = Math.sin((13 * x) / w + 0.6)
      const left = x < 0
      const tone =
        fold > 0.45 ? (left ? '#3a6a80' : '#2c526c') : fold < -0.5 ? (left ? '#1e3650' : '#14263c') : left ? '#2a4a66' : '#1e3650'
      P(32 + x, y, 1, 1, off > w - 1.2 ? '#14263c' : tone)
    }
    if (open < 1) continue
    for (const side of [-1, 1]) P(32 + Math.round(side * open) - (side < 0 ? 1 : 0), y, 1, 1, '#ffe08a')
  }
  // Stars are woven into it.
  for (const [x, y] of [
    [19, 24],
    [26, 18],
    [40, 19],
    [46, 27],
    [14, 34],
    [18, 43],
    [49, 38],
    [46, 47],
    [12, 47],
  ]) {
    P(x - 1, y, 3, 1, '#d8b050')
    P(x, y - 1, 1, 3, '#d8b050')
    P(x, y, 1, 1, '#ffe08a')
  }
}

function paintBust(P: TilePen): void {
  P.ell(32, 34, 30, 30, 'rgba(150, 120, 230, 0.16)')
  // The ring that it hangs by.
  P.ring(32, 5, 4, 4, '#8a6a28')
  P.ring(32, 4, 4, 4, '#d8b050')
  P(30, 8, 4, 2, '#ffe08a')
  P(29, 10, 6, 1, '#d8b050')
  paintCloth(P)
  // Bars show where the cloth parts, with a perch between them.
  for (const x of [24, 28, 35, 39]) {
    const top = 19 + 2 * Math.abs(x - 31.5)
    P(x, Math.round(top), 1, 56 - Math.round(top), '#d8b050')
  }
  P(22, 46, 20, 1, '#8a6a28')
  // The hem hangs in bows over the golden tray.
  for (let x = 8; x < 56; x++) {
    if (Math.abs(x - 31.5) < 11) continue
    const bow = Math.round(2 * Math.sin((Math.PI * ((x - 8) % 6)) / 5))
    P(x, 54, 1, 2 + bow, '#1a3048')
    P(x, 55 + bow, 1, 1, '#ffe08a')
  }
  P(8, 58, 48, 1, '#ffe08a')
  P(7, 59, 50, 2, '#d8b050')
  P(9, 61, 46, 1, '#8a6a28')
  for (const x of [13, 46]) P(x, 62, 5, 2, '#5a3a24')
  // What was shed.
  for (const x of [0, 56]) {
    P(x, 62, 8, 1, '#a8d8ff')
    P(x + 1, 61, 6, 1, '#f0f8ff')
  }
}

/** The cage as a bust of 64 × 64 pixels. */
export const cageBust = (): HTMLCanvasElement =>
  kept('cagebust', () => {
    const canvas = mkCanvas(64, 64)
    paintBust(pen(context2d(canvas)))
    return canvas
  })

/** The part of a number behind the comma, also for one below zero. */
const part = (v: number): number => v - Math.floor(v)

/** The cage on the tile whose corner is at (x, y). */
function drawCage(c: Context, x: number, y: number, phase: number, t: number): void {
  const { round, sin } = Math
  const bar = (colour: string, bx: number, by: number, w: number, h: number): void => {
    c.fillStyle = colour
    c.fillRect(bx, by, w, h)
  }
  const pulse = 0.5 + 0.5 * sin(2.4 * t + phase)
  const top = y - 34
  const light = c.createRadialGradient(x + 16, top + 30, 2, x + 16, top + 30, 34)
  light.addColorStop(0, `rgba(190, 160, 255, ${0.28 + 0.16 * pulse})`)
  light.addColorStop(1, 'rgba(190, 160, 255, 0)')
  c.fillStyle = light
  c.fillRect(x - 18, top - 4, 68, 68)
  blit(c, sprite('drelmcage', CAGE), x, top, 2)
  bar(`rgba(200, 170, 255, ${0.45 + 0.3 * pulse})`, x + 13, top + 20, 6, 24)
  bar('#f4eeff', x + 15, top + 18, 2, 28)
  for (let i = 0; i < 2; i++) {
    const life = part(0.5 * t + 0.5 * i + phase)
    const fx = x + 8 + 16 * i + round(4 * sin(9 * life + i))
    const fy = top + 36 + round(24 * life)
    c.save()
    c.globalAlpha *= 1 - life
    bar('#f0f8ff', fx, fy, 5, 1)
    bar('#a8d8ff', fx + 1, fy + 1, 4, 1)
    c.restore()
  }
  Gfx.mapIcon(c, 'drelm', x + 8, top - 18 + round(2 * sin(2.2 * t + phase)), 16)
}

wrap(
  GfxKit,
  'drawPortrait',
  (previous) =>
    function (g, look, x, y, size) {
      if (look?.style !== 'cage') return previous.call(this, g, look, x, y, size)
      crisp(g, () => g.drawImage(cageBust(), Math.round(x), Math.round(y), Math.round(size), Math.round(size)))
    },
)

wrap(
  GfxKit,
  'drawBust',
  (previous) =>
    function (g, look, x, y, scale) {
      if (look?.style === 'cage') blit(g, cageBust(), x, y, scale ?? 2)
      else previous.call(this, g, look, x, y, scale)
    },
)

wrap(
  GfxKit,
  'drawObject',
  (previous) =>
    function (c, kind, x, y, state, t) {
      if (kind === 'drelmcage') drawCage(c, x, y, state.phase ?? 0, t)
      else previous.call(this, c, kind, x, y, state, t)
    },
)

wrap(
  GfxKit,
  'mapIcon',
  (previous) =>
    function (c, id, x, y, size) {
      if (id === 'drelm') blit(c, sprite('drelmpin', DRELM_PIN), x, y, (size || 16) / 16)
      else previous.call(this, c, id, x, y, size)
    },
)
