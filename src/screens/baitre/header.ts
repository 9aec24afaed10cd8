// The picture above the news of the squad exchange: Baitre below its castle, and the train that came for a day.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { pixelArt } from '../../art/pixel-art.ts'
import { ell, glow, hgrad, poly, rect, vgrad } from '../../art/shapes.ts'
import { BRAND } from '../../core/brand.ts'
import { Cache } from '../../core/cache.ts'
import { hash } from '../../core/math.ts'
import { C } from '../../shell/constants.ts'
import { drawThing } from '../../shell/thing-picture.ts'
import type { UI, Zone } from '../../shell/ui.ts'

const GROUND = 26

export function drawSky(c: Context, x: number, y: number, w: number, h: number): void {
  const sky = [
    [0, '#3a7ad0'],
    [1, '#bfe2f6'],
  ] as const
  vgrad(c, y, y + h, sky, x, w)
  glow(c, x + w - 120, y + 34, 34, '#ffe9a8', 0.95)
  for (let i = 0; i < Math.ceil(w / 88); i++) {
    const cx = Math.round(x + 30 + 92 * i + 30 * hash(i, 1, 41))
    const cy = Math.round(y + 14 + 20 * hash(i, 2, 41))
    if (cx <= x + w - 20) c.drawImage(cloud(i % 2), cx - 27, cy - 11)
  }
}

const PUFFS = [
  [
    [12, 14, 8, 5],
    [22, 9, 9, 8],
    [34, 11, 9, 6],
    [43, 15, 8, 4],
  ],
  [
    [11, 15, 8, 4],
    [21, 12, 8, 6],
    [32, 9, 10, 8],
    [44, 14, 7, 5],
  ],
] as const

/** Lit from above, and flat below. */
const cloud = (kind: number): HTMLCanvasElement =>
  pixelArt(
    `exchange cloud|${kind}`,
    54,
    20,
    (p) => {
      for (const [tone, down, less] of [
        ['#b4d0ea', 1, 0],
        ['#e2eefa', 0, 0.6],
        ['#ffffff', -1.5, 2],
      ] as const) {
        for (const [x, y, rx, ry] of PUFFS[kind]!) p.ell(tone, x - less, y + down, rx - less, ry - less)
      }
      p.g.clearRect(0, 4 * 17, 4 * 54, 12)
    },
    false,
  )

export function drawHills(c: Context, x: number, y: number, w: number, h: number): void {
  const top = [x, y + h]
  for (let d = 0; d < w + 8; d += 8) top.push(x + d, y + h - 36 - 8 * Math.sin(d / 50))
  poly(c, '#6ea69c', [...top, x + w + 8, y + h])
}

export function drawGrass(c: Context, w: number, top: number, foot: number): void {
  const grass = [
    [0, '#6cae3e'],
    [1, '#3f7a26'],
  ] as const
  vgrad(c, top, foot, grass, 0, w)
  for (let i = 0; i < w / 9; i++) {
    const y = foot - 4 - Math.floor((foot - top - 8) * hash(i, 4, 41))
    rect(c, i % 2 ? '#8cca52' : '#3a7424', 9 * i + Math.floor(7 * hash(i, 3, 41)), y, 1, 3)
  }
}

/** Grey-blue stone with the sun behind it; `x` is its middle. */
export function drawCastle(c: Context, x: number, foot: number): void {
  drawThing(c, 'exchange castle', x - 30, foot - 58, 60, 58, (g) => {
    const block = (tone: string, left: number, top: number, w: number): void => {
      rect(g, tone, left, top, w, 58 - top)
      for (let merlon = 0; merlon < w; merlon += 5) rect(g, tone, left + merlon, top - 3, 3, 4)
    }
    block('#7d97a6', 23, 20, 14)
    block('#6b8494', 12, 34, 36)
    block('#88a2b0', 4, 26, 13)
    block('#7d97a6', 43, 30, 13)
    for (const [left, top, tall] of [[29, 3, 15], [10, 11, 13]]) rect(g, '#5a4632', left!, top!, 1, tall!) // biome-ignore format: the poles
    poly(g, '#d8483c', [30, 3, 40, 6, 30, 9])
    poly(g, '#d8483c', [11, 11, 19, 13.5, 11, 16])
    for (const [left, top] of [[28, 26], [9, 32], [9, 43], [48, 36], [48, 46], [21, 40], [37, 40]]) rect(g, '#2c4054', left!, top!, 3, 5) // biome-ignore format: its windows
    ell(g, '#2c4054', 30, 50, 5, 5)
    rect(g, '#2c4054', 25, 50, 10, 8)
  })
}

function drawTown(c: Context, x: number, y: number): void {
  for (let i = 0; i < 4; i++) {
    const [left, rise] = [x + 8 + 36 * i, i % 2 ? 7 : 9]
    poly(c, '#b8503a', [left, y, left + 13, y - rise, left + 26, y])
    poly(c, '#8e3a2c', [left + 13, y, left + 13, y - rise, left + 26, y])
  }
  rect(c, '#c8beaa', x, y, 150, 14)
  for (let left = 0; left < 150; left += 8) rect(c, '#c8beaa', x + left, y - 3, 5, 3)
  rect(c, '#e2dac8', x, y, 150, 1)
  for (let i = 0; i < 16; i++) rect(c, '#aea48e', x + 4 + 9 * i, y + 4 + 5 * (i % 2), 5, 1)
  rect(c, '#6a4a32', x + 68, y + 4, 12, 10)
}

/** Heading left, for the town. */
function drawTrain(c: Context, x: number, foot: number): void {
  rect(c, C.brass, x - 16, foot, 158, 1)
  rect(c, 'rgba(20, 30, 10, 0.35)', x - 6, foot + 1, 142, 2)
  poly(c, '#26222e', [x - 8, foot - 2, x - 2, foot - 12, x + 26, foot - 12, x + 26, foot - 2])
  rect(c, '#4a4458', x - 2, foot - 12, 28, 1)
  rect(c, '#ffe9a0', x + 3, foot - 10, 6, 3)
  rect(c, '#26222e', x + 14, foot - 16, 5, 4)
  for (let car = 0; car < 2; car++) {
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

function paint(w: number, h: number): HTMLCanvasElement {
  const canvas = memoryCanvas(w, h)
  const c = context2d(canvas)
  drawSky(c, 0, 0, w, h)
  drawHills(c, 0, 0, w, h)
  drawCastle(c, w - 120, h - 34)
  drawTown(c, 20, h - 40)
  drawGrass(c, w, h - GROUND, h)
  drawTrain(c, w - 152, h - 8)
  // The title stays readable among the clouds.
  hgrad(c, 0, 200, 0, 54, [
    [0, 'rgba(16, 40, 96, 0.55)'],
    [1, 'rgba(16, 40, 96, 0)'],
  ])
  return canvas
}

export function drawExchange(ui: UI, c: Context, { x, y, w, h }: Zone): void {
  c.drawImage(
    pictures.get(`${w}x${h}`, () => paint(w, h)),
    x,
    y,
  )
  rect(c, C.brass, x, y + h, w, 1)
  ui.text(BRAND.event, x + 12, y + 8, { size: 22, bold: true, serif: true, col: '#fff' })
  ui.text('Обмен отрядами', x + 14, y + 36, { size: 13, bold: true, col: '#fff4c8' })
}
