// The picture above the news of the squad exchange: Baitre below its castle, and the train that came for a day.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { ell, glow, hgrad, poly, rect, vgrad } from '../../art/shapes.ts'
import { BRAND } from '../../core/brand.ts'
import { Cache } from '../../core/cache.ts'
import { hash } from '../../core/math.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'

/**
 * Height of the grass at the foot of the picture. The town is placed at h - 40 and its wall is 14
 * high, so it ends exactly where the grass begins. Changing one means moving the other.
 */
const GROUND = 26

function drawSky(c: Context, x: number, y: number, w: number, h: number): void {
  const sky = [
    [0, '#3a7ad0'],
    [1, '#bfe2f6'],
  ] as const
  vgrad(c, y, y + h, sky, x, w)
  glow(c, x + w - 120, y + 34, 34, '#ffe9a8', 0.95)
  // The clouds' places come from hash() with the index and fixed numbers, so a picture painted
  // again at the same size has them in the same spots.
  for (let i = 0; i < Math.ceil(w / 88); i++) {
    const cx = x + 30 + 92 * i + 30 * hash(i, 1, 41)
    const cy = y + 14 + 20 * hash(i, 2, 41)
    // Drops clouds too near the right edge. For a width of 448 the loop runs to i = 5, whose cloud
    // would start at 30 + 460 = 490, past the limit of 428.
    if (cx > x + w - 20) continue
    ell(c, 'rgba(255, 255, 255, 0.72)', cx, cy, 24, 6)
    ell(c, 'rgba(255, 255, 255, 0.72)', cx - 8, cy - 4, 10, 5)
  }
}

/**
 * Builds the outline as a flat list of x and y: the lower left corner, a sine crest with a point
 * every 8 pixels, the lower right corner. The crest lies 28 to 44 above the base. The loop goes
 * past w so that the hills still reach the edge when w is not a multiple of 8.
 */
function drawHills(c: Context, x: number, y: number, w: number, h: number): void {
  const top = [x, y + h]
  for (let d = 0; d < w + 8; d += 8) top.push(x + d, y + h - 36 - 8 * Math.sin(d / 50))
  poly(c, '#6ea69c', [...top, x + w + 8, y + h])
}

/** Three blocks of grey-blue stone with the sun behind them. */
function drawCastle(c: Context, x: number, foot: number): void {
  // Each entry is left edge, height and width, measured from x and the foot. The towers overlap
  // the middle block by 2 and are drawn after it, so no gap shows between them.
  const blocks = [
    [-14, 30, 28],
    [-24, 40, 12],
    [12, 36, 12],
  ]
  for (const [left, height, width] of blocks) {
    rect(c, '#6e8a96', x + left, foot - height, width, height)
    // A light strip on the left and a dark one on the right give the flat block its volume.
    rect(c, '#8ea8b0', x + left, foot - height, 2, height)
    rect(c, '#54707e', x + left + width - 3, foot - height, 3, height)
    // Merlons 3 wide, one every 5. On the middle block, 28 wide, the sixth runs from 25 to 28 and
    // ends flush with the wall.
    for (let merlon = 0; merlon < width; merlon += 5) rect(c, '#6e8a96', x + left + merlon, foot - height - 3, 3, 3)
  }
  for (const [left, top] of [[-19, 32], [17, 28], [-6, 20], [4, 20]]) rect(c, '#31475a', x + left, foot - top, 2, 5) // biome-ignore format: its windows
  rect(c, '#31475a', x - 3, foot - 9, 6, 9)
}

function drawTown(c: Context, x: number, y: number): void {
  for (let i = 0; i < 4; i++) {
    // Four roofs 26 wide, one every 36, in turn 9 and 7 high. The second polygon paints the right
    // half darker, over the first.
    const [left, rise] = [x + 8 + 36 * i, i % 2 ? 7 : 9]
    poly(c, '#b8503a', [left, y, left + 13, y - rise, left + 26, y])
    poly(c, '#8e3a2c', [left + 13, y, left + 13, y - rise, left + 26, y])
  }
  rect(c, '#c8beaa', x, y, 150, 14)
  for (let left = 0; left < 150; left += 8) rect(c, '#c8beaa', x + left, y - 3, 5, 3)
  rect(c, '#e2dac8', x, y, 150, 1)
  // Stones in two rows: odd ones sit 5 lower than even ones.
  for (let i = 0; i < 16; i++) rect(c, '#aea48e', x + 4 + 9 * i, y + 4 + 5 * (i % 2), 5, 1)
  rect(c, '#6a4a32', x + 68, y + 4, 12, 10)
}

/** Heading left, for the town. */
function drawTrain(c: Context, x: number, foot: number): void {
  // The rail runs from x - 16 to x + 142, a little past the train at both ends. The rest is placed
  // from the same x, with foot as the height of the rail.
  rect(c, C.brass, x - 16, foot, 158, 1)
  rect(c, 'rgba(20, 30, 10, 0.35)', x - 6, foot + 1, 142, 2)
  poly(c, '#26222e', [x - 8, foot - 2, x - 2, foot - 12, x + 26, foot - 12, x + 26, foot - 2])
  rect(c, '#4a4458', x - 2, foot - 12, 28, 1)
  rect(c, '#ffe9a0', x + 3, foot - 10, 6, 3)
  rect(c, '#26222e', x + 14, foot - 16, 5, 4)
  for (let car = 0; car < 2; car++) {
    // Carriages are 52 wide and 54 apart, which leaves a gap of 2 between them and behind the
    // engine, whose body ends at x + 26.
    const left = x + 28 + 54 * car
    rect(c, '#a82a32', left, foot - 14, 52, 12)
    rect(c, '#d4545a', left, foot - 14, 52, 1)
    rect(c, C.brass, left, foot - 4, 52, 1)
    for (let i = 0; i < 3; i++) rect(c, '#ffe9a0', left + 6 + 15 * i, foot - 11, 9, 5)
  }
  for (let wheel = 0; wheel < 9; wheel++) rect(c, '#1a1620', x + 2 + 15 * wheel, foot - 2, 5, 2)
}

/** One for each width in which it is shown. */
const pictures = new Cache<HTMLCanvasElement>(4)

/**
 * Paints from back to front, and the order matters: the town covers the hills, the grass covers
 * their lower part, and the train stands on the grass. It works in coordinates of its own from 0,
 * so the finished picture can be placed anywhere.
 */
function paint(w: number, h: number): HTMLCanvasElement {
  const canvas = memoryCanvas(w, h)
  const c = context2d(canvas)
  drawSky(c, 0, 0, w, h)
  drawHills(c, 0, 0, w, h)
  drawCastle(c, w - 120, h - 34)
  drawTown(c, 20, h - 40)
  const grass = [
    [0, '#6cae3e'],
    [1, '#3f7a26'],
  ] as const
  vgrad(c, h - GROUND, h, grass, 0, w)
  for (let i = 0; i < w / 9; i++) {
    // One blade for about 9 pixels of width, shifted by hash() so that they don't stand in a row.
    rect(c, i % 2 ? '#8cca52' : '#3a7424', 9 * i + Math.floor(7 * hash(i, 3, 41)), h - 4 - Math.floor(18 * hash(i, 4, 41)), 1, 3)
  }
  drawTrain(c, w - 152, h - 8)
  // The title stays readable among the clouds.
  hgrad(c, 0, 200, 0, 54, [
    [0, 'rgba(16, 40, 96, 0.55)'],
    [1, 'rgba(16, 40, 96, 0)'],
  ])
  return canvas
}

export function drawExchange(ui: UI, c: Context, x: number, y: number, w: number, h: number): void {
  // The size is the key, so the picture is painted on the first call for a size and then copied
  // while the cache holds it. The titles below are drawn afresh on each call and are no part of
  // it, so they need no place in the key.
  c.drawImage(
    pictures.get(`${w}x${h}`, () => paint(w, h)),
    x,
    y,
  )
  // This line lies just under the picture, so the whole takes h + 1 in height.
  rect(c, C.brass, x, y + h, w, 1)
  ui.text(BRAND.event, x + 12, y + 8, { size: 22, bold: true, serif: true, col: '#fff' })
  ui.text('Обмен отрядами', x + 14, y + 36, { size: 13, bold: true, col: '#fff4c8' })
}
