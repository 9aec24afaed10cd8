// The first evening of a city, as amber keeps it: people who were bound for the sea sit in the snow round a fire.
import type { Context } from '../../art/canvas.ts'
import { BG } from '../backdrops.ts'
import { bgLayer } from '../kit/pictures.ts'
import type { Prop } from '../kit/prop.ts'
import {
  BAR,
  ell,
  glow,
  grip,
  handOf,
  hx,
  LH,
  LW,
  lerp,
  lighter,
  path,
  placed,
  poly,
  prop,
  rect,
  rgba,
  snowfall,
  vgrad,
  vignette,
} from '../kit.ts'
import type { PlaceLight } from '../sets/finish.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage, FigureOptions, Who } from '../stage.ts'

const [FIRE_X, FIRE_Y] = [112, 190]
const FIRELIGHT: PlaceLight = { at: [FIRE_X, 150], colour: '#ffd890', reach: 130, shadow: '#4a2410', depth: 0.66 }
const SUNLIGHT: PlaceLight = { at: [84, 90], colour: '#fff4d0', reach: 150, shadow: '#8a4c1c', depth: 0.5 }

function sky(g: Context): void {
  vgrad(g, 0, 170, [
    [0, '#180b05'],
    [0.6, '#4a260c'],
    [1, '#8a5420'],
  ])
  for (let i = 0; i < 70; i++)
    rect(g, rgba('#ffe0a0', 0.2 + 0.6 * hx(i, 1, 75)), Math.floor(-60 + 440 * hx(i, 2, 75)), Math.floor(116 * hx(i, 3, 75)), 1, 1)
}

function morningSky(g: Context): void {
  vgrad(g, 0, 170, [
    [0, '#6a3c1c'],
    [0.55, '#d08a40'],
    [1, '#ffe09a'],
  ])
}

/** A fir with snow on its boughs, the side towards the fire a little brighter. */
function fir(g: Context, x: number, foot: number, h: number): void {
  const w = 0.3 * h
  rect(g, '#1c0e06', x - 2, foot - 6, 4, 8)
  for (let tier = 0; tier < 4; tier++) {
    const low = foot - 4 - 0.21 * tier * h
    const tip = Math.max(foot - h, low - 0.46 * h)
    const half = w * (1 - 0.22 * tier)
    const edge: number[] = []
    for (let i = 0; i <= 6; i++) edge.push(x + half * (1 - i / 3), low + (i % 2 ? -3 : 0) - 2 * hx(i, x, 71))
    poly(g, tier % 2 ? '#341c0a' : '#2a1608', [x, tip, ...edge])
    poly(g, '#a87038', [
      x,
      tip,
      x + 0.62 * half,
      lerp(tip, low, 0.62),
      x + 0.3 * half,
      lerp(tip, low, 0.5),
      x,
      lerp(tip, low, 0.66),
    ])
    poly(g, '#e8b878', [
      x,
      tip,
      x,
      lerp(tip, low, 0.5),
      x - 0.3 * half,
      lerp(tip, low, 0.44),
      x - 0.66 * half,
      lerp(tip, low, 0.7),
    ])
  }
}

function suitcase(g: Context, x: number, y: number, w: number, h: number, colour: string): void {
  rect(g, '#241206', x - 1, y - h - 1, w + 2, h + 2)
  rect(g, colour, x, y - h, w, h)
  rect(g, rgba('#241206', 0.3), x, y - 0.35 * h, w, 0.35 * h)
  for (const k of [0.18, 0.74]) rect(g, '#4a2810', x + k * w, y - h, 3, h)
  rect(g, '#ffe8b8', x - 1, y - h - 3, w + 2, 3)
}

/** What one takes to the sea, with snow on it. */
function luggage(g: Context): void {
  ell(g, rgba('#5c3412', 0.5), 272, 180, 56, 6)
  rect(g, '#241206', 277, 74, 4, 100)
  rect(g, '#d8a868', 278, 74, 1, 100)
  const [x, y] = [279, 96]
  for (let i = 0; i < 8; i++) {
    const at = (k: number): readonly [number, number] => [
      x - 46 * Math.cos((Math.PI * k) / 8),
      y - 5 * Math.sin((Math.PI * k) / 8),
    ]
    poly(g, i % 2 ? '#f0d4a0' : '#a8432a', [x, y - 32, ...at(i), ...at(i + 0.5), at(i + 0.5)[0], y + 4, ...at(i + 1)])
  }
  poly(g, '#ffeccc', [
    x - 40,
    y - 6,
    x - 24,
    y - 22,
    x,
    y - 36,
    x + 16,
    y - 30,
    x + 30,
    y - 18,
    x + 10,
    y - 22,
    x - 6,
    y - 24,
    x - 22,
    y - 14,
  ])
  suitcase(g, 236, 178, 34, 20, '#9a5a2c')
  suitcase(g, 272, 178, 42, 24, '#7a6a3c')
  suitcase(g, 242, 155, 28, 15, '#b88848')
  suitcase(g, 276, 151, 30, 16, '#8a3c28')
  suitcase(g, 250, 137, 18, 9, '#6a5a48')
}

/** Firs behind, snow that the fire lights, and the luggage. */
function ground(g: Context): void {
  for (let i = -2; i < 13; i++) {
    const x = Math.round(30 * i + 10 * hx(i + 9, 5, 73))
    // Through this gap the morning will look in.
    if (x < 62 || x > 106) fir(g, x, 162 + 3 * (i % 2), 54 + 38 * hx(i + 9, 4, 73))
  }
  for (const [x, h] of [
    [70, 26],
    [98, 30],
  ] as const)
    fir(g, x, 160, h)
  poly(g, '#d89c54', [-60, 164, 0, 158, 70, 161, 150, 157, 240, 161, 320, 156, 380, 162, 380, LH, -60, LH])
  g.save()
  g.globalCompositeOperation = 'multiply'
  vgrad(g, 156, LH, [
    [0, '#e0c0a0'],
    [0.4, '#ffffff'],
    [1, '#8a6040'],
  ])
  g.restore()
  for (let i = 0; i < 16; i++) {
    const y = 164 + 48 * hx(i, 2, 76)
    ell(g, rgba('#fff0c8', 0.3), -60 + 440 * hx(i, 1, 76), y, 18 + 24 * hx(i, 3, 76), 2)
    ell(g, rgba('#7a4418', 0.22), -60 + 440 * hx(i, 4, 76), y + 5, 26, 2)
  }
  luggage(g)
}

/** The camp by night, or with the sun `k` of its way up behind the firs. */
export function camp(g: Context, T: number, k = 0, fire = true): PlaceLight {
  bgLayer(g, 'camp|sky', sky)
  if (k > 0) {
    g.save()
    g.globalAlpha *= k
    bgLayer(g, 'camp|morning', morningSky)
    g.restore()
    const y = lerp(176, 112, k)
    glow(g, 84, y, 60 + 110 * k, '#ffd890', 0.9)
    ell(g, '#fff8dc', 84, y, 19, 19)
  }
  bgLayer(g, 'camp|ground', ground)
  if (k > 0) glow(g, 84, 172, 230 * k, '#ffe0a0', 0.4 * k)
  if (fire) campfire(g, T, FIRE_X, FIRE_Y, 1 - 0.6 * k)
  return k > 0.5 ? SUNLIGHT : FIRELIGHT
}

/** Flames that stand on the point. */
export function blaze(g: Context, T: number, x: number, y: number, size = 1): void {
  for (const [colour, share] of [
    ['#b8380c', 1],
    ['#f07818', 0.78],
    ['#ffb838', 0.54],
    ['#fff0b0', 0.28],
  ] as const) {
    for (let i = 0; i < 5; i++) {
      const foot = x + (7 * i - 14) * share * size
      const h = (i % 2 ? 28 : i === 2 ? 44 : 16) * size * share * (0.7 + 0.3 * Math.sin(9 * T + 2.1 * i))
      const w = (6 * share + 1) * size
      const [tip, waist] = [foot + 2 * Math.sin(7 * T + i), y - 0.4 * h]
      poly(g, colour, [
        foot - w,
        y,
        foot - 0.8 * w,
        waist,
        tip,
        y - h - 2,
        foot + 0.8 * w,
        waist,
        foot + w,
        y,
        foot,
        y + 3 * size,
      ])
    }
  }
}

/** A fire on the point. */
export function campfire(g: Context, T: number, x: number, y: number, size = 1): void {
  lighter(g, () => glow(g, x, y - 10, 110 * size, '#ff8a30', 0.42 + 0.05 * Math.sin(9 * T)))
  ell(g, '#5c3412', x, y + 2, 28, 6)
  for (const tilt of [-0.25, 0.25]) placed(g, x, y, tilt, 1, () => rect(g, '#2c1808', -21, -4, 42, 7))
  blaze(g, T, x, y - 1, size)
}

/** Draws somebody on the snow, and a thing whose grip is at its point in their hand. */
export function withThing(
  S: CineStage,
  who: Who,
  x: number,
  y: number,
  o: FigureOptions,
  turn: number,
  thing: Prop<object>,
  s = 1,
): void {
  const hand = handOf(S, who, x, y, o)
  S.fig(who, x, y, o)
  thing(S, hand.x, hand.y, { rot: turn, s })
  grip(S, who, x, y, o)
}

/** A butterfly net: its bag hangs from the whole hoop, beside the stick. */
export const net = prop((g) => {
  rect(g, '#241206', -2, -36, 4, 56)
  rect(g, '#d8a868', -1, -36, 1, 56)
  const hoop = (col: string, w: number, from: number, to: number): void => {
    g.strokeStyle = col
    g.lineWidth = w
    g.beginPath()
    g.ellipse(13, -37, 14, 5, 0, from, to)
    g.stroke()
  }
  hoop('#5a3010', 2, Math.PI, 2 * Math.PI)
  poly(g, rgba('#fff0d0', 0.62), [-1, -37, 4, -33, 13, -32, 22, -33, 27, -37, 25, -24, 20, -12, 14, -5, 8, -11, 2, -23])
  for (const [top, foot] of [
    [4, 9],
    [10, 12],
    [16, 15],
    [22, 18],
  ] as const)
    path(g, rgba('#8a5a30', 0.8), 1, [top, -33, (top + foot) / 2 + 0.1 * (top - 13), -20, foot, -9])
  for (const [y, half] of [
    [-26, 11],
    [-19, 9],
    [-12, 5],
  ] as const)
    path(g, rgba('#8a5a30', 0.6), 1, [13 - half, y, 13, y + 2, 13 + half, y])
  hoop('#5a3010', 3, 0, Math.PI)
  hoop('#c88a4c', 1, 0, Math.PI)
})

/** A poker that was in the fire a moment ago. */
export const poker = prop((g) => {
  rect(g, '#1c0e08', -2, -40, 4, 60)
  rect(g, '#6a4a38', -1, -40, 1, 60)
  poly(g, '#1c0e08', [-2, 18, 2, 18, 5, 24, -5, 24])
  poly(g, '#ff7a28', [-2, -26, -2, -44, 8, -40, 8, -36, 2, -38, 2, -26])
  rect(g, '#ffe0a0', -1, -42, 2, 12)
  lighter(g, () => glow(g, 0, -38, 20, '#ff6a18', 0.8))
})

/** A sheet with print on it. */
export const paper = prop((g) => {
  rect(g, '#5a3410', -22, -44, 44, 58)
  rect(g, '#f8e8c4', -21, -43, 42, 56)
  rect(g, '#a8432a', -16, -38, 32, 5)
  for (let i = 0; i < 6; i++) {
    rect(g, '#8a6438', -16, -28 + 6 * i, 10 + 8 * hx(i, 1, 77), 2)
    rect(g, '#8a6438', 8, -28 + 6 * i, 8, 2)
  }
})

/** The only warm thing that anybody has brought along, over so many who sit side by side: its upper edge lies over their knees. */
export const plaid = prop<{ w: number; h: number; heads: number }>(
  (g, { w, h, heads }) => {
    const edge: number[] = []
    for (let i = 0; i <= 4 * heads; i++)
      edge.push((w * i) / (4 * heads), 3 - 4 * Math.abs(Math.sin((Math.PI * i) / 4)) + (i % (4 * heads) ? 0 : 6))
    const outline = [...edge, w + 6, h, -6, h]
    poly(g, '#a83c28', outline)
    g.save()
    g.beginPath()
    for (let i = 0; i < outline.length; i += 2) g.lineTo(outline[i], outline[i + 1])
    g.clip()
    for (let x = -6; x < w + 8; x += 13) rect(g, '#cc7c58', x, -4, 4, h + 6)
    for (let y = 2; y < h; y += 11) {
      rect(g, '#cc7c58', -8, y, w + 16, 3)
      for (let x = -6; x < w + 8; x += 13) rect(g, '#f0c898', x, y, 4, 3)
    }
    for (let i = 1; i < heads; i++) poly(g, '#6c2418', [(w * i) / heads, -4, (w * i) / heads + 2, -4, (w * i) / heads + 3, h, (w * i) / heads - 2, h]) // biome-ignore format: one fold
    g.restore()
    for (let x = -4; x < w + 6; x += 4) rect(g, '#ffe0a8', x, h, 1, 3)
  },
  { fine: 1 },
)

/** Facets around the picture, and the rows that a recording has. */
function glass(g: Context): void {
  for (const [side, at] of [
    [-1, 0],
    [1, LW],
  ] as const) {
    const out = g._wide ? at + 53 * side : at
    poly(g, rgba('#ffc060', 0.2), [out, 0, out - 46 * side, 0, out - 16 * side, 96, out, 130])
    poly(g, rgba('#fff0c0', 0.16), [out, LH, out - 60 * side, LH, out - 22 * side, 150, out, 110])
  }
  rect(g, rgba('#ffb040', 0.13), 0, 0, LW, LH)
  for (let y = BAR; y < LH - BAR; y += 2) rect(g, rgba('#000000', 0.07), 0, y, LW, 1)
  vignette(g, 0.5, '#2a1000')
}

/** A shot as amber shows it: golden, and a little worn. */
export const inAmber =
  (draw: ShotPainter): ShotPainter =>
  (S) => {
    const { g, T } = S
    draw(S)
    snowfall(g, T, 50, 9, { speed: 18, wind: 8, a: 0.7 })
    bgLayer(g, 'camp|glass', glass)
    rect(g, rgba('#ffd080', 0.07 + 0.04 * Math.sin(20 * T)), 0, BAR + ((60 * T) % 180), LW, 6)
  }

BG.camp = (g, t, { sun }) => camp(g, t, sun ? 1 : 0)
