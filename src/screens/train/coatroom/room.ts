// The coatroom itself: drapes, a rug, the rack and the standing mirror.
import { type Context, context2d, crisp, mkCanvas, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { stroke } from '../../../art/outlines.ts'
import type { Look } from '../../../art/people/look.ts'
import { ell, line, poly, rect, vgrad } from '../../../art/shapes.ts'
import { lasting } from '../../../core/cache.ts'
import { hash } from '../../../core/math.ts'
import { C, HGT, W, WIDE_W } from '../../../shell/constants.ts'

/**
 * In stage units, unlike the rest of the room, because the mirror is drawn straight onto the stage
 * with a figure that changes.
 */
const MIRROR = { x: 274, y: 148, w: 82, h: 254 }

/** The room is painted at half the stage's size, and goes on to both sides for the wide layout. */
const [ROOM_W, ROOM_H] = [W / 2, HGT / 2]
/**
 * A quarter of the extra width: half of it for each side, and half again because the room is
 * painted at half size.
 */
const MARGIN = Math.ceil((WIDE_W - W) / 4)
const [LEFT, WHOLE] = [-MARGIN, ROOM_W + 2 * MARGIN]

const DRAPES = [
  { edge: '#7c2428', cloth: '#923036', fold: 'rgba(60, 8, 12, 0.35)' },
  { edge: '#cbb690', cloth: '#dccaa6', fold: 'rgba(120, 90, 50, 0.25)' },
]

/** The path of an upright box with round ends, `grow` larger on each side. */
function pill(g: Context, { x, y, w, h }: typeof MIRROR, grow = 0): void {
  // Replaces the current path and paints nothing; callers fill, clip or stroke it next.
  g.beginPath()
  // The radius grows along with the box, so the ends stay half circles: a drape 30 wide with grow
  // -3 becomes 24 wide with radius 12.
  g.roundRect(x - grow, y - grow, w + 2 * grow, h + 2 * grow, w / 2 + grow)
}

function ceiling(g: Context): void {
  rect(g, '#0b1236', LEFT, 0, WHOLE, 36)
  for (let i = 0; i < 46; i++) {
    // Places come from hash of the star's number rather than a random draw, so repainting does not
    // depend on chance.
    const [x, y] = [Math.floor(ROOM_W * hash(i, 3, 7)), Math.floor(34 * hash(i, 5, 7))]
    // The same stars are repeated one room width to the left and right, which carries the sky on
    // into the side margins.
    for (const again of [-ROOM_W, 0, ROOM_W]) rect(g, i % 4 ? 'rgba(220, 230, 255, 0.75)' : '#fff6d8', x + again, y, 1, 1)
  }
  for (let rib = -40; rib < ROOM_W + MARGIN; rib += 40) rect(g, C.brass, rib, 0, 2, 36)
  rect(g, C.brassDk, LEFT, 34, WHOLE, 3)
  rect(g, C.brassHi, LEFT, 34, WHOLE, 1)
}

function drape(g: Context, i: number): void {
  // `i` starts at -2, and % in JavaScript keeps the minus sign: -1 % 2 is -1, which would find no
  // drape. Adding 6 first keeps the index at 0 or 1, and the height step below at 0 to 2.
  const { edge, cloth, fold } = DRAPES[(i + 6) % 2]
  const [x, top] = [-8 + 34 * i, 48 + 4 * ((i + 6) % 3)]
  // The height makes up for the varying top, so each drape ends at 205, below the 186 where the
  // floor begins.
  const box = { x, y: top, w: 30, h: 205 - top }
  pill(g, box)
  g.fillStyle = edge
  g.fill()
  g.save()
  pill(g, box, -3)
  g.fillStyle = cloth
  g.fill()
  g.clip()
  // The folds fan out from one low point to 13 points along the top, reaching 15 beyond the
  // drape's box on both sides; the clip cuts off the excess.
  for (let k = -6; k <= 6; k++) line(g, fold, 1, x + 15, 190, x + 15 + 5 * k, top)
  g.restore()
  // The path is built again because the inner pill replaced it, and restore() does not bring a
  // path back.
  pill(g, box)
  stroke(g, C.brass, 1)
}

function floor(g: Context): void {
  const joint = 'rgba(0, 0, 0, 0.28)'
  rect(g, C.brassDk, LEFT, 186, WHOLE, 6)
  rect(g, C.brass, LEFT, 186, WHOLE, 1)
  vgrad(
    g,
    192,
    ROOM_H,
    [
      [0, '#3e2418'],
      [1, '#160c08'],
    ],
    LEFT,
    WHOLE,
  )
  for (let row = 0, y = 196; y < ROOM_H; row++, y += 7) {
    rect(g, joint, LEFT, y, WHOLE, 1)
    // Odd rows are shifted by 23, half a board, so the joints of neighbouring rows do not line up.
    for (let x = -92 + (row % 2) * 23; x < ROOM_W + MARGIN; x += 46) rect(g, joint, x, y + 1, 1, 6)
  }
  rect(g, 'rgba(255, 220, 170, 0.07)', LEFT, 196, WHOLE, 10)
  // The rug.
  ell(g, '#4a1218', 96, 208, 64, 13)
  for (const [rx, ry] of [
    [60, 11.5],
    [50, 9],
  ]) {
    oval(g, 96, 208, rx, ry)
    stroke(g, C.brass, 1)
  }
}

function paintRoom(): HTMLCanvasElement {
  const canvas = mkCanvas(WHOLE, ROOM_H)
  const g = context2d(canvas)
  // Lets the painters use room coordinates, where the margin is negative: x = LEFT lands on the
  // canvas's first column.
  g.translate(MARGIN, 0)
  ceiling(g)
  vgrad(
    g,
    37,
    190,
    [
      [0, '#2c0c10'],
      [1, '#4c161a'],
    ],
    LEFT,
    WHOLE,
  )
  // Must come before floor(), which covers the rounded lower ends of the drapes from 186 down.
  for (let i = -2; i < 12; i++) drape(g, i)
  floor(g)
  // The rack.
  for (const post of [6, 60]) {
    rect(g, C.brassDk, post, 40, 2, 156)
    rect(g, C.brassDk, post - 2, 194, 6, 2)
    rect(g, C.brass, post, 40, 1, 154)
  }
  rect(g, C.brass, 6, 40, 56, 2)
  // The mirror's foot.
  rect(g, '#3a2016', 134, 197, 47, 6)
  return canvas
}

/**
 * The picture depends on neither the outfit nor the selection, so it can be cached while drawRoom
 * asks for it on every draw.
 */
const painted = lasting(paintRoom)

export function drawRoom(c: Context): void {
  const room = painted()
  // Doubles the half-size picture. Canvas column MARGIN falls on 2 * (LEFT + MARGIN) = 0, so the
  // room keeps its place and just the margins stick out on both sides.
  crisp(c, () => c.drawImage(room, 2 * LEFT, 0, 2 * WHOLE, HGT))
}

export function drawMirror(c: Context, look: Look): void {
  const { x, y, w, h } = MIRROR
  const glass = c.createLinearGradient(x, y, x + w, y + h)
  glass.addColorStop(0, '#a4bede')
  glass.addColorStop(0.6, '#62769e')
  glass.addColorStop(1, '#3c4a72')
  c.save()
  pill(c, MIRROR)
  c.fillStyle = glass
  c.fill()
  c.clip()
  // Drawn inside the clip, so the reflection ends at the glass, and at partial alpha, so the glass
  // tint shows through it.
  Gfx.drawFigure(c, look, 321, 376, 2.4, { alpha: 0.42, flip: true })
  poly(c, 'rgba(255, 255, 255, 0.16)', [284, 402, 298, 402, 356, 218, 356, 194])
  c.restore()
  // The frame comes after restore(), otherwise the clip would cut off the outer half of each
  // stroke. The 4 wide brass over the 6 wide dark line leaves a dark edge of 1 on both sides.
  pill(c, MIRROR)
  stroke(c, '#1a1208', 6)
  stroke(c, C.brass, 4)
  pill(c, MIRROR, 1.5)
  stroke(c, C.brassHi, 1)
}
