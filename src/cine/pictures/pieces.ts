// What shows that a picture is a jigsaw: its seams, the holes of the missing pieces, and a piece on its way to its place.
import { type Context, context2d, crisp, mkCanvas } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { eOut, lerp, rgba } from '../../art/numbers.ts'
import { lighter, rect } from '../../art/shapes.ts'
import { FEET } from '../../art/stage.ts'
import { canvasCache } from '../../core/cache.ts'
import { getLang } from '../../core/language.ts'
import { HGT, W } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { CELL_H, CELL_W, edges, nodes, type Point, slotPts, slotRect } from './jigsaw.ts'
import { black, clipPath, stroke, TAU } from './kit/strokes.ts'
import { pic } from './picture.ts'

export const WARM_LIGHT = '#ffecbe'
const SPACE = '#1c2050'
const RIM = '#f2dc9a'

/** Room for the knobs around a piece's cell. */
const PAD = 16

const images = canvasCache(1)

/** Nothing while the frame has no time to paint it. */
const imageOf = (key: string, paint: () => HTMLCanvasElement): HTMLCanvasElement | undefined =>
  images.peek(key) ?? paintSoon(() => images.get(key, paint), 2)

function trace(g: Context, points: readonly Point[], dx = 0, dy = dx): void {
  g.moveTo(points[0][0] + dx, points[0][1] + dy)
  for (const [x, y] of points) g.lineTo(x + dx, y + dy)
}

function strokeSlot(g: Context, slot: number, col: string, w: number, dx = 0, dy = dx): void {
  stroke(g, col, w, () => {
    trace(g, slotPts(slot), dx, dy)
    g.closePath()
  })
}

function fillSlot(g: Context, slot: number, col: string): void {
  g.fillStyle = col
  g.beginPath()
  trace(g, slotPts(slot))
  g.fill()
}

const inSlot = (g: Context, slot: number, paint: () => void): void => clipPath(g, () => trace(g, slotPts(slot)), paint)

type SeamPass = readonly [col: string, w: number, shift: number]

const SEAMS: Record<'plain' | 'gold', readonly SeamPass[]> = {
  plain: [
    [rgba('#fff6de', 0.2), 1, 1.5],
    [rgba('#06040e', 0.62), 1, 0.5],
  ],
  gold: [
    [rgba('#5a320a', 0.55), 2.4, 0.8],
    [rgba('#e8b852', 0.95), 1.4, 0],
    [rgba('#fff0be', 0.7), 0.5, -0.4],
  ],
}

export function drawSeams(c: Context, kind: keyof typeof SEAMS, alpha: number): void {
  if (alpha <= 0) return
  const layer = imageOf(kind, () => {
    const g = context2d(mkCanvas(W, HGT))
    const cut = edges()
    for (const [col, w, shift] of SEAMS[kind]) for (const edge of cut) stroke(g, col, w, () => trace(g, edge, shift))
    return g.canvas
  })
  if (!layer) return
  c.save()
  c.globalAlpha *= alpha
  c.drawImage(layer, 0, 0)
  c.restore()
}

/** Lays an image of a slot and its margin in the slot's place. `paint` makes it once, in the screen's coordinates. */
function drawSlotImage(c: Context, name: string, slot: number, paint: (g: Context) => void): void {
  const { x, y } = slotRect(slot)
  const image = imageOf(`${name}|${slot}`, () => {
    const g = context2d(mkCanvas(CELL_W + 2 * PAD, CELL_H + 2 * PAD))
    g.translate(PAD - x, PAD - y)
    paint(g)
    return g.canvas
  })
  if (image) c.drawImage(image, x - PAD, y - PAD)
  else fillSlot(c, slot, SPACE)
}

/** Space shows through where a piece is missing. */
export function hole(ui: UI, c: Context, slot: number): void {
  drawSlotImage(c, `hole ${ui.vw}`, slot, (g) => {
    inSlot(g, slot, () => {
      const [x, y] = nodes()[slot]
      ui.fullBg(g)
      const depth = g.createRadialGradient(x, y, 4, x, y, 0.8 * CELL_W)
      depth.addColorStop(0, rgba('#788cff', 0.16))
      depth.addColorStop(1, rgba('#020310', 0.35))
      g.fillStyle = depth
      g.fillRect(0, 0, W, HGT)
      strokeSlot(g, slot, black(0.6), 7)
      strokeSlot(g, slot, black(0.5), 3, 1, 2)
    })
    strokeSlot(g, slot, rgba('#c9a45c', 0.75), 1, 0.5)
  })
}

export function drawSelection(c: Context, slot: number, t: number, focus: boolean, inPlace: boolean): void {
  const pulse = 0.5 + 0.5 * Math.sin(5 * t)
  strokeSlot(c, slot, rgba('#140c04', 0.55), 3, 0.5, 1.5)
  strokeSlot(c, slot, rgba(RIM, focus ? 0.65 + 0.35 * pulse : 0.55), focus ? 2 : 1.5, 0.5)
  if (inPlace) lighter(c, () => fillSlot(c, slot, rgba(WARM_LIGHT, 0.05 + 0.05 * pulse)))
}

/** The flash of the piece `n`, from 1, as it snaps in. */
export function drawSnap(c: Context, n: number, p: number): void {
  const left = 1 - p
  const [x, y] = nodes()[n - 1]
  const away = 20 + 46 * p
  lighter(c, () => {
    strokeSlot(c, n - 1, rgba('#fff0be', 0.85 * left), 2 + 4 * left)
    fillSlot(c, n - 1, rgba('#fff4d6', 0.4 * left))
    for (let spark = 0; spark < 10; spark++) {
      const angle = (TAU * spark) / 10 + n
      rect(
        c,
        rgba('#ffecaa', left),
        Math.round(x + away * Math.cos(angle)) - 1,
        Math.round(y + 0.9 * away * Math.sin(angle)) - 1,
        3,
        3,
      )
    }
  })
}

/** The piece `n`, from 1, in its flight from below the picture. It is in colour even while the picture is grey. */
export function drawFlight(c: Context, key: string, n: number, p: number): void {
  const slot = n - 1
  const [homeX, homeY] = nodes()[slot]
  const e = eOut(p)
  const size = lerp(1.35, 1, e)
  const flying = (dx: number, dy: number, paint: () => void): void => {
    c.save()
    c.translate(lerp(FEET.x, homeX, e) + dx, lerp(HGT + 40, homeY, e) - 60 * Math.sin(Math.PI * e) + dy)
    c.rotate((1 - e) * (n % 2 ? 0.7 : -0.7))
    c.scale(size, size)
    c.translate(-homeX, -homeY)
    crisp(c, paint)
    c.restore()
  }
  flying(7, 9, () => fillSlot(c, slot, black(0.35)))
  flying(0, 0, () =>
    drawSlotImage(c, `piece ${key} ${getLang()}`, slot, (g) => {
      inSlot(g, slot, () => crisp(g, () => g.drawImage(pic(key).colorD, 0, 0, W, HGT)))
      strokeSlot(g, slot, rgba(RIM, 0.9), 1.5)
    }),
  )
}
