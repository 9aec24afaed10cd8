// The masked guards: their body, their hats, and the halberdier whom several of them are.
import { type Brush, curve, plate, seg, shard } from '../kit.ts'

export const GUARD = {
  J: '#2f6ad8',
  Jh: '#5c96ee',
  Js: '#1e4a9e',
  Jl: '#a4c6f6',
  K: '#16161c',
  Kh: '#363640',
  W: '#eceef4',
  Ws: '#b4b8c8',
  Wd: '#7a7e8e',
  P: '#3c3742',
  Ps: '#26222a',
  Ag: '#c8ccd8',
  Rd: '#8a1a24',
}
type Colours = Partial<typeof GUARD>

export interface GuardBody extends Colours {
  /** The coat's skirt and its shade: the jacket's colours when absent. */
  Hm?: string
  Hms?: string
  /** The vest and its light: black when absent. */
  V?: string
  Vh?: string
  vest?: false
}

export type GuardHat = 'cap' | 'tall' | 'tallw'

/** From the shoulders down, without arms. */
export function guardBody(p: Brush, body: GuardBody = {}): void {
  const { J, Jh, Js, Jl, K, Kh, W, Ws, P, Ps, Ag } = { ...GUARD, ...body }
  const { Hm = J, Hms = Js, V = K, Vh = Kh, vest = true } = body
  seg(p, P, 46, 55, 41, 72, 7.4, 6.4)
  seg(p, P, 54, 55, 59, 72, 7.4, 6.4)
  seg(p, Ps, 55.6, 56, 60.6, 71, 2.4, 2)
  for (const s of [-1, 1]) {
    const knee = 50 + 9 * s
    const ankle = 50 + 11.6 * s
    const x = (d: number): number => ankle + s * d
    p.poly(K, [knee - 3.5 * s, 72, knee + 3.5 * s, 72, x(3.2), 91, x(6.4), 93.4, x(6.4), 96.6, x(-4), 96.6, x(-3.2), 91])
    p.poly(Kh, [knee - 2.6, 72, knee - 0.6, 72, ankle - 0.6, 91, ankle - 2.6, 91])
    p.poly(W, [knee - 4, 71, knee, 70.4, knee + 4, 71, knee + 3, 76, knee, 78.6, knee - 3, 76])
    p.poly(Ws, [knee, 70.4, knee + 4, 71, knee + 3, 76, knee, 78.6])
  }
  p.poly(Hms, [41, 47, 59, 47, 61, 58, 53, 60, 47, 60, 39, 58])
  p.poly(Hm, [41, 47, 59, 47, 60, 57, 53, 58.6, 47, 58.6, 40, 57])
  p.poly(J, [38.4, 27.6, 61.6, 27.6, 59.6, 49, 40.4, 49])
  p.poly(Jh, [39, 28, 45, 28, 44, 48, 41, 48])
  seg(p, Jl, 41, 29, 41.6, 48, 0.8)
  seg(p, Jl, 57.6, 29, 57, 48, 0.8)
  seg(p, Jl, 40, 38, 60, 38, 0.7)
  if (vest) {
    p.poly(V, [43.4, 29, 56.6, 29, 57.4, 49.6, 42.6, 49.6])
    p.poly(Vh, [44, 30, 47, 30, 46, 49, 43, 49])
    p.poly(J, [46.6, 29, 53.4, 29, 50, 36])
    p.rect(W, 49.2, 41.6, 1.8, 1.8)
  }
  p.rect(K, 40.6, 49, 18.8, 2.6)
  p.rect(Ag, 48.8, 49.4, 2.4, 1.8)
}

/** Collar, face plate and hat. */
export function guardHead(p: Brush, hat: GuardHat, colours: Colours = {}): void {
  const { J, Js, K, Kh, W, Ws, Wd, Ag, Rd } = { ...GUARD, ...colours }
  const white = hat === 'tallw'
  plate(p, white ? '#2a2c36' : Js, white ? '#4a4e5c' : J, [45, 23.4, 55, 23.4, 57, 29.4, 43, 29.4], 0.6)
  if (!white) {
    p.ell(W, 56.6, 25.6, 3.4, 2.8)
    p.ell(Ws, 57.6, 26.6, 2, 1.6)
    p.poly(Rd, [53.6, 25, 56, 25, 56.4, 28.6, 54, 28])
  }
  if (hat === 'cap') {
    p.poly(Ws, [44.4, 14.6, 55.6, 14.6, 55.4, 22, 50, 27.4, 44.6, 22])
    p.poly(W, [44.4, 14.6, 51, 14.6, 50.6, 26.6, 50, 27.4, 44.6, 22])
    seg(p, Wd, 50.4, 16.4, 50.4, 22.4, 0.7)
    seg(p, Wd, 47.4, 23.4, 50.2, 24.8, 0.6)
    p.poly(K, [44, 9, 47, 7, 54, 7, 56.6, 9.4, 57, 15.6, 43, 15.6])
    p.poly(Kh, [45, 9, 47.4, 7.4, 53.6, 7.4, 55, 9])
    p.rect(Ag, 43.6, 13.6, 12.8, 2)
    for (const x of [45, 48, 51, 54]) p.rect(K, x, 14.2, 1, 0.8)
    return
  }
  p.poly(white ? Ws : K, [43, 7, 45.4, 5.6, 54.6, 5.6, 57, 7, 57.6, 21.6, 42.4, 21.6])
  p.poly(white ? Wd : Kh, [55.6, 6.4, 57, 7, 57.6, 21.6, 55.6, 21.6])
  p.poly(Ws, [44.8, 7.4, 50, 6.4, 55.2, 7.4, 55.8, 21, 50, 27.6, 44.2, 21])
  p.poly(W, [44.8, 7.4, 50, 6.4, 51, 6.6, 51, 26.4, 50, 27.6, 44.2, 21])
  if (white) {
    seg(p, '#c8a850', 47.4, 7.6, 47.4, 22, 0.8)
    seg(p, '#c8a850', 52.6, 7.6, 52.6, 22, 0.8)
  } else {
    seg(p, Wd, 45, 7.8, 55, 16.4, 0.7)
    seg(p, Wd, 55, 7.8, 45, 16.4, 0.7)
    seg(p, Wd, 45, 17.6, 50, 21.2, 0.6)
    seg(p, Wd, 50, 21.2, 55, 17.6, 0.6)
  }
  seg(p, Wd, 50.4, 21.6, 50.4, 25.4, 0.6)
}

const { J, Jl, K, W, Ws, Wd } = GUARD
const HALBERDIER = {
  sleeve: J,
  sleeveL: Jl,
  guard: W,
  guardS: Ws,
  fore: W,
  foreS: Ws,
  cuff: K,
  arm: K,
  hand: W,
  handS: Ws,
  handD: Wd,
  wood: '#4e3626',
  woodL: '#7a5a3e',
  pole: Wd,
  poleL: W,
  butt: Ws,
  iron: K,
  edge: Wd,
  blade: Ws,
  bladeL: W,
  tip: '#ffa62a',
  tipL: '#ffe27a',
}

export interface Halberdier extends Partial<typeof HALBERDIER> {
  /** Null shows no head. */
  hat?: GuardHat | null
  body?: GuardBody
  head?: Colours
  /** A blade like a crescent moon in place of an axe. */
  crescent?: boolean
}

const MOON = [
  17.4, 0.4, 11, 1.6, 6.4, 5.4, 4, 11, 4.4, 16.6, 7.6, 21, 13, 23.4, 16.4, 22, 11.6, 18.6, 9.8, 13.4, 11, 7.4, 14.4, 3.4,
]

/** A guard with a halberd across the body. */
export function halberdier(p: Brush, options: Halberdier = {}): void {
  const c = { ...HALBERDIER, ...options }
  const { hat = 'cap' } = options
  guardBody(p, options.body)

  seg(p, c.sleeve, 60, 29.4, 64, 42, 5, 4.4)
  seg(p, c.sleeveL, 61.6, 30, 64.6, 40.6, 0.7)
  p.ell(c.guard, 64, 42.6, 3.2, 3)
  p.ell(c.guardS, 64.8, 43.4, 1.8, 1.6)
  seg(p, c.fore, 64, 43, 59.6, 57, 4.2, 3.6)
  seg(p, c.foreS, 65, 44, 61, 56, 1.4)
  p.rect(c.cuff, 57.4, 55.4, 5, 2.6)
  p.rect(c.guard, 59.4, 55.8, 1.2, 1.2)
  seg(p, c.arm, 40, 29.6, 34, 38.6, 5, 4.4)
  seg(p, c.arm, 34, 38.6, 35.6, 29.6, 4.4, 3.8)
  p.ell(c.arm, 34.2, 38.4, 2.6, 2.6)
  if (hat) guardHead(p, hat, options.head)

  seg(p, c.wood, 23.4, 10.6, 50, 51.4, 2.2)
  seg(p, c.woodL, 23, 11, 49.6, 51.8, 0.8)
  seg(p, c.pole, 50, 51.4, 77, 93, 2.2)
  seg(p, c.poleL, 49.6, 51.8, 76.6, 93.4, 0.8)
  p.poly(c.butt, [75.4, 91.4, 77.8, 89.6, 79, 92, 78.6, 95.6])

  shard(p, c.iron, undefined, 25.6, 12.4, 7, -0.45, 1.6)
  if (options.crescent) {
    p.poly(c.edge, MOON)
    p.poly(
      c.blade,
      MOON.map((at, i) => (i % 2 ? at : at + 0.9)),
    )
    curve(
      p,
      c.bladeL,
      [
        [9.6, 3.4],
        [6, 8],
        [5.6, 13.2],
        [7.6, 18.2],
      ],
      1.2,
      0.8,
    )
    p.poly(c.edge, [12, 10.4, 19.4, 8.6, 19.8, 13, 12.6, 14.6])
  } else {
    plate(p, c.edge, c.blade, [20.6, 7, 12, 5, 6.4, 12, 9.4, 20.6, 20, 16.6], 0.9)
    p.poly(c.bladeL, [12.4, 5.8, 7.4, 12, 10, 19.4, 11.2, 18.6, 9, 12.2, 13.4, 6.4])
  }
  seg(p, c.iron, 18.4, 8, 18.4, 17, 1)
  p.poly(c.iron, [19.2, 9, 22.6, 7.4, 25.6, 13.4, 22, 16.6])
  shard(p, c.edge, undefined, 21.4, 8.4, 9.4, -2.16, 1.8)
  shard(p, c.blade, c.bladeL, 21.4, 8.4, 8.8, -2.16, 1.2)
  p.poly(c.tip, [16.6, 0.4, 18.6, 2, 17.4, 3.8])
  p.rect(c.tipL, 17.2, 1, 0.8, 0.8)

  for (const [x, y, shadeX] of [
    [35.6, 27.6, 34],
    [57.8, 58.6, 56.4],
  ] as const) {
    p.ell(c.handD, x, y, 2.8, 2.6)
    p.ell(c.hand, x - 0.2, y - 0.4, 2.3, 2.1)
    p.rect(c.handS, shadeX, y + (shadeX === 34 ? 0 : 0.2), 3, 1)
  }
}
