// Peretrain on television: nine alarms, nine returns, and a dog.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, ell, lerp, path, person, placed, poly, rect, rgba, ring, seg, addGlow, sm, vgrad } = Kit
const { abs, PI, sin } = Math

Kit.SHOWS.peretrain = [
  {
    key: 'findlaiduth',
    ch: '19',
    len: 2.8,
    light: '#80c0ff',
    fx: { noise: 0.06, ghost: 0.16, chroma: 1, wobble: 0.4 },
    paint: game,
  },
  { key: 'cameras', ch: '04', len: 3, light: '#70a0e0', fx: { noise: 0.08, chroma: 1, wobble: 0.3, hum: 0.6 }, paint: cameras },
  { key: 'puppy', ch: '', len: 3.6, light: '#ffc080', fx: { noise: 0.02, wobble: 0.15 }, paint: puppy },
]

const [FUR, SHADE, EAR, INK] = ['#f8f8fc', '#c4c8d4', '#8a5230', '#1c181e']

interface DogOptions {
  /** How far the head is up, from 0 to 1. */
  readonly lift?: number
  readonly closed?: boolean
  readonly tongue?: boolean
  /** How fast the tail goes. */
  readonly wag?: number
}

/** The tail alone, from its root at the point. */
function tail(g: Context, rot: number): void {
  placed(g, 0, 0, rot, 1, () => {
    ell(g, SHADE, 11, 1, 12, 5)
    ell(g, FUR, 11, 0, 12, 4)
  })
}

/** Laiduth lies on the point and looks to the left. */
function dog(g: Context, x: number, y: number, s: number, t: number, { lift = 0, closed, tongue, wag = 10 }: DogOptions): void {
  placed(g, x, y, 0, s, () => {
    placed(g, 22, -12, -0.6 + 0.5 * sin(t * wag), 1, () => tail(g, 0))
    ell(g, SHADE, 0, -9, 26, 13)
    ell(g, FUR, 0, -11, 25, 12)
    ell(g, SHADE, 8, -18, 11, 5)
    g.translate(-24, -16 - 14 * lift)
    ell(g, SHADE, 1, 1, 14, 12)
    ell(g, FUR, 0, 0, 14, 11.5)
    for (const side of [-1, 1]) ell(g, EAR, 13 * side, 2, 4.5, 10, -0.2 * side)
    ell(g, '#ffffff', -1, 4, 7, 5)
    if (tongue) ell(g, '#f07a90', 0, 10, 3, 5)
    ell(g, INK, -1, 2, 3, 2.2)
    for (const eye of [-6, 5]) {
      if (closed) path(g, INK, 1.6, [eye - 2.5, -3, eye, -2, eye + 2.5, -3])
      else ell(g, INK, eye, -3, 1.8, 2.3)
    }
  })
}

const CRATES = [
  [30, 50, 40],
  [96, 40, 56],
  [226, 60, 44],
  [270, 40, 30],
] as const

/** Children look for a dog that hides badly. */
function game(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const found = t > 1.6
  bgLayer(g, 'channel peretrain store', store)
  if (found) dog(g, 150, 182, 0.8, t, { tongue: true })
  else {
    placed(g, 138, 172, -0.6 + 0.4 * sin(10 * t), 1, () => tail(g, 0))
    crate(g, ...CRATES[1])
  }
  const glass = found ? { x: 136, y: 162 } : { x: 60 + ((120 * t) % 200), y: 120 + 20 * sin(3 * t) }
  ring(g, '#f2e060', 3, glass.x, glass.y, 20)
  path(g, '#f2e060', 4, [glass.x + 14, glass.y + 14, glass.x + 28, glass.y + 28])
  person(S, hero, 270, 214, 1.15, { flip: true })
  rect(g, '#c8242a', 10, 8, 140, 22)
  caption(g, 'НАЙДИ ЛАЙДУТ', 80, 11, { size: 15, align: 'center', shadow: false })
  rect(g, '#14204a', 0, 214, Kit.LW, 26)
  if (found) caption(g, 'ПОБЕДА ПЕРЕТРАЙН: 9 ИЗ 9', 12, 218, { col: '#f2e060' })
  else caption(g, 'ВЫПУСК 9 · ПОИСК...', 12, 218, { col: '#c8d8f0' })
}

function store(g: Context): void {
  Kit.wash(g, '#20305c', '#16203e')
  for (let i = 0; i < 5; i++) rect(g, '#2c4078', 70 * i, 34, 8, 146)
  rect(g, '#10182e', 0, 30, Kit.LW, 6)
  rect(g, '#364468', 0, 180, Kit.LW, 60)
  rect(g, '#4a5c88', 0, 180, Kit.LW, 2)
  for (const [x, w, h] of CRATES) crate(g, x, w, h)
  poly(g, '#a8582c', [190, 166, 212, 166, 208, 182, 194, 182])
  for (const [i, lean] of [-16, -8, 0, 9, 16].entries())
    ell(g, i % 2 ? '#3a8a48' : '#56a85c', 201 + lean, 152 - 3 * (i % 3), 5, 14, lean / 22)
}

function crate(g: Context, x: number, w: number, h: number): void {
  rect(g, '#6a748c', x, 180 - h, w, h)
  rect(g, '#98a4bc', x, 180 - h, w, 4)
  rect(g, '#525c74', x, 180 - h / 2, w, 2)
  rect(g, '#e8c848', x + 8, 190 - h, 12, 8)
}

const CELLS = [
  [6, 6],
  [162, 6],
  [6, 122],
  [162, 122],
] as const

/** Three cameras watch corridors; the fourth watches the guard. */
function cameras(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel peretrain corridors', corridors)
  const [x, y] = CELLS[3]
  Kit.clip(g, x, y, 152, 112, () => {
    const ph = (0.7 * t) % 1
    person(S, hero, x + 46, y + 106, 0.75)
    const run = seg(ph, 0.6, 1)
    dog(g, x + lerp(140, 112, run), y + 106 - 12 * run * abs(sin(2 * PI * ph)), 0.5, t, { tongue: true, wag: 18 })
    flyingDisc(g, x + lerp(58, 120, ph), y + 50 - 30 * sin(PI * ph), 1)
  })
  Kit.toned(g, '#d0e4ff', x, y, 152, 112)
  for (const [i, [left, top]] of CELLS.entries()) {
    const edge = i === 3 && Kit.blink(t, 3) ? '#f2e060' : '#3c4a68'
    path(g, edge, 2, [left, top, left + 152, top, left + 152, top + 112, left, top + 112, left, top - 1])
    caption(g, `${inLang('КАМ')} ${i + 1}`, left + 6, top + 4, { size: 11, col: '#d0e4ff' })
  }
  caption(g, '02:47', 306, 218, { size: 13, align: 'right', col: '#d0e4ff' })
}

function corridors(g: Context): void {
  rect(g, '#080a10', 0, 0, Kit.LW, Kit.LH)
  for (const [x, y] of CELLS) {
    vgrad(
      g,
      y,
      y + 112,
      [
        [0, '#4a5c84'],
        [1, '#26324e'],
      ],
      x,
      152,
    )
    poly(g, '#6c7ea4', [x + 46, y + 50, x + 106, y + 50, x + 152, y + 112, x, y + 112])
    rect(g, '#34425f', x + 46, y + 24, 60, 26)
    rect(g, '#18202f', x + 66, y + 28, 20, 22)
    for (let i = 0; i < 3; i++) rect(g, '#dce8ff', x + 68 - 6 * i, y + 18 - 6 * i, 16 + 12 * i, 2)
    Kit.toned(g, '#d0e4ff', x, y, 152, 112)
  }
}

function flyingDisc(g: Context, x: number, y: number, a: number): void {
  addGlow(g, x, y, 14, '#60e0ff', 0.7 * a)
  ell(g, rgba('#d0f8ff', a), x, y, 9, 3)
}

/** The tenth alarm can wait. */
function puppy({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel peretrain cushion', cushion)
  const lift = sm(seg(t, 1.2, 2))
  const awake = lift >= 0.5
  dog(g, 150, 200, 1.6, t, { lift, closed: !awake, wag: awake ? 9 : 0.5, tongue: t > 2.1 && !Kit.blink(t, 5) })
  placed(g, lerp(-40, 84, eOut(seg(t, 0.3, 1.2))), 200, 0, 1, hand(g))
}

/** A hand that reaches in from the left, with its fingers beyond the point. */
const hand = (g: Context) => (): void => {
  rect(g, '#2c2c38', -170, -15, 150, 30)
  rect(g, '#f4f0e8', -24, -12, 8, 24)
  ell(g, '#e8b894', -6, 0, 14, 12)
  for (let i = 0; i < 4; i++) ell(g, '#e8b894', 10 - abs(i - 1.5), -9 + 6 * i, 10, 2.8)
}

function cushion(g: Context): void {
  Kit.wash(g, '#3c2418', '#241410')
  for (let i = 0; i < 6; i++) rect(g, i % 2 ? '#6a2420' : '#5a1c1a', 56 * i, 0, 54, 88)
  rect(g, '#d8a848', 0, 88, Kit.LW, 4)
  addGlow(g, 260, 50, 100, '#ffc070', 0.45)
  ell(g, '#8a1c20', 150, 196, 150, 50)
  ell(g, '#c02c30', 150, 190, 140, 42)
}
