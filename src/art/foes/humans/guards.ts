// The masked guards with their halberds, rifles and cannons.
import { type Brush, bez, curve, glowing, plate, seg, shard, star } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { GUARD, guardBody, guardHead, halberdier } from './guard-parts.ts'

const { J, Jl, K, Kh, W, Ws, Wd } = GUARD

/** A gloved hand with the line of its fingers. */
function glove(p: Brush, x: number, y: number): void {
  p.ell(Wd, x, y, 2.8, 2.6)
  p.ell(W, x - 0.2, y - 0.4, 2.3, 2.1)
  p.rect(Ws, x - 1.4, y + 0.4, 3, 1)
}

export const soldier: FoePainter = (p) => halberdier(p)

/** Holds a long double-barrelled rifle level. */
export const gunner: FoePainter = (p) => {
  const [M, Mh, Md] = ['#7a2a26', '#a8443a', '#4a1614'] as const
  guardBody(p)
  seg(p, K, 40, 30, 37, 40, 5, 4.4)
  seg(p, K, 37, 40, 33, 46, 4.4, 3.8)
  p.ell(K, 37, 40, 2.6, 2.6)
  guardHead(p, 'cap')

  plate(p, Md, M, [57, 42, 64, 41, 68, 43, 68, 52, 63, 51, 57, 47], 0.8)
  p.rect(K, 65, 44, 2.6, 8)
  plate(p, Md, M, [33, 44, 58, 41, 61, 44, 60, 49, 50, 51, 33, 50], 0.8)
  p.poly(Mh, [34, 43.4, 57, 42, 58, 43.8, 34, 45])
  seg(p, K, 24, 43, 57, 41, 2.2)
  p.poly(K, [47, 49, 51, 49, 50, 55, 46, 55])
  for (const y of [45, 50]) {
    seg(p, K, 13, y, 36, y - 1, 3)
    seg(p, Kh, 13, y - 1, 36, y - 2, 0.8)
  }
  p.poly(K, [9, 43, 15, 42, 15, 53, 9, 52])
  p.poly(Kh, [9, 43, 14, 43, 14, 45, 9, 45])
  p.rect('#0a0a0e', 10, 45, 1.6, 1.6)
  p.rect('#0a0a0e', 10, 49, 1.6, 1.6)

  seg(p, J, 60, 29, 64, 41, 5, 4.4)
  seg(p, Jl, 61.6, 30, 64.6, 40, 0.7)
  p.ell(W, 64, 42, 3.2, 3)
  p.ell(Ws, 65, 42, 1.8, 1.6)
  seg(p, W, 64, 43, 56, 46, 4.2, 3.6)
  seg(p, Ws, 64, 44.4, 56, 47.2, 1.2)
  p.rect(K, 56, 43, 2.8, 5)
  p.rect(J, 56.8, 43.6, 1.2, 3.8)
  glove(p, 53, 46)
  glove(p, 32, 48)
}

function fur(p: Brush, x: number, y: number, rx: number, ry: number): void {
  p.ell(Ws, x, y + 0.8, rx, ry)
  for (const [dx, dy, r] of [
    [-0.45, -0.1, 0.55],
    [0.1, -0.35, 0.6],
    [0.45, 0, 0.5],
  ] as const) {
    p.ell(W, x + dx * rx, y + dy * ry, r * rx, 1.1 * r * ry)
  }
}

/** Hugs a hand cannon as large as a barrel. */
export const cannoneer: FoePainter = (p) => {
  const [C, Ch, Cd] = ['#4a4e5c', '#6e7486', '#2a2d36'] as const
  const [Wo, Wod, Lt, Ltl, Au] = ['#7a4e2c', '#4e321c', '#6a4a2c', '#9a7048', '#d8a850'] as const
  guardBody(p)
  seg(p, Lt, 42, 28, 59, 49, 2.6)
  seg(p, Ltl, 42.6, 27.6, 59.6, 48.6, 0.8)
  p.ell(Au, 58, 31, 1.8, 1.8)
  seg(p, J, 39, 30, 36, 41, 5, 4.4)
  seg(p, Jl, 37.6, 30, 34.8, 40, 0.7)
  seg(p, J, 36, 41, 38, 48, 4.4, 4)
  seg(p, J, 61, 30, 65, 42, 5, 4.4)
  p.poly('#b82a30', [62, 34, 66, 34, 67, 38, 64, 39, 61, 37])
  p.rect(Au, 63, 36, 1, 1)
  p.rect(Au, 65, 35, 1, 1)
  seg(p, J, 65, 42, 61, 51, 4.4, 4)
  guardHead(p, 'tall')
  fur(p, 39, 28, 6.4, 4.6)
  fur(p, 61, 28, 6.4, 4.6)

  p.poly(Wod, [18, 43, 23, 42, 23, 53, 17, 54])
  p.poly(Wo, [21, 42, 40, 44, 41, 53, 30, 51, 22, 53])
  p.poly('#a06a3e', [22, 43, 40, 44, 40, 47, 22, 46])
  p.poly(K, [37, 46, 44, 44, 49, 47, 48, 57, 42, 58, 37, 54])
  p.ell(Kh, 42, 49, 2.4, 2.4)
  p.ell(K, 42, 49, 1, 1)
  seg(p, '#c8ccd4', 54, 67, 79, 77, 5, 4.4)
  seg(p, '#e8eaf0', 54.6, 65.8, 79.6, 75.8, 1.4)
  p.ell('#9ea2ae', 80, 77, 2.6, 2.8)
  p.ell('#e8eaf0', 79, 77, 1.6, 1.8)

  seg(p, Cd, 44, 52, 82, 68, 15, 14)
  seg(p, C, 44, 51, 82, 67, 13, 12)
  seg(p, Ch, 45, 47, 81, 62, 3.6, 3.2)
  for (const t of [0.34, 0.66]) {
    const [x, y] = [44 + 38 * t, 51 + 16 * t]
    seg(p, Ch, x + 2.4, y - 5.8, x - 2.4, y + 5.8, 1.2)
  }
  seg(p, K, 55, 59, 57, 66, 2.4)
  p.rect(Kh, 52, 50, 6, 1.4)
  p.ell(Cd, 84, 68, 6.4, 7.8, -0.4)
  p.ell(Ch, 83, 68, 5.4, 6.8, -0.4)
  p.ell(Cd, 84, 69, 3.8, 5, -0.4)
  p.ell(K, 85, 69, 2.4, 3.4, -0.4)

  fur(p, 39, 48, 3.6, 2.6)
  fur(p, 61, 51, 3.6, 2.6)
  for (const [x, y] of [
    [40, 50],
    [60, 53],
  ] as const) {
    p.ell(Wd, x, y, 2.6, 2.4)
    p.ell(W, x, y, 2.1, 1.9)
  }
}

/** An officer in white behind a shield that is grown over with ice. */
export const lieutenant: FoePainter = (p) => {
  const [Au, Aul, I, Ih, Id] = ['#d8b860', '#f0d890', '#4aa8f0', '#c8ecff', '#1e5ec8'] as const
  guardBody(p, {
    J: '#e6e8f0',
    Jh: '#ffffff',
    Js: '#a8acbe',
    Jl: '#cfd2de',
    P: '#d4d6e0',
    Ps: '#a0a4b4',
    vest: false,
  })
  for (const x of [41, 59]) {
    p.rect('#2f6ad8', x - 3.4, 68.6, 6.8, 2)
    p.rect(Au, x - 1, 80, 2, 1.6)
  }
  guardHead(p, 'tallw')
  seg(p, Ws, 40, 30, 35, 38, 5, 4.4)
  seg(p, W, 35, 38, 32, 33, 4.4, 3.8)
  p.ell(Ws, 35, 38, 2.6, 2.6)

  const ribbon = [...bez(27, 30, 21, 33, 23, 40, 6), ...bez(23, 40, 25, 47, 17, 51, 6).slice(1)]
  curve(p, '#a8884c', ribbon, 3, 1.8)
  curve(
    p,
    '#d8b878',
    ribbon.map(([x, y]) => [x - 0.3, y - 0.3]),
    2,
    1.1,
  )
  seg(p, '#3a3c46', 31, 34, 19, 21, 2.4)
  seg(p, Au, 27, 30, 25, 28, 2.8)
  star(p, Id, 17, 19, 15, 3.8)
  star(p, I, 17, 19, 13.4, 3)
  star(p, Ih, 17, 19, 6.4, 1.4)
  for (const angle of [-0.78, 0.78, 2.36, -2.36]) shard(p, I, Ih, 17, 19, 9.6, angle, 2.2)
  p.ell(Au, 17, 19, 2.2, 2.2)
  p.ell(Aul, 16, 18, 0.9, 0.9)
  p.ell(Wd, 31, 33, 2.8, 2.6)
  p.ell(W, 31, 33, 2.3, 2.1)

  plate(p, Wd, W, [53, 32, 57, 24, 66, 20, 76, 19, 85, 25, 90, 36, 91, 50, 89, 68, 85, 84, 80, 95, 70, 84, 59, 66, 54, 48])
  p.poly(Ws, [78, 24, 84, 26, 89, 37, 90, 50, 88, 68, 84, 84, 80, 93, 76, 80, 80, 56])
  seg(p, Au, 60, 29, 66, 54, 2.6, 2)
  seg(p, Aul, 59.4, 29.4, 65.4, 54, 0.8)
  seg(p, Au, 70, 25, 76, 46, 2.2, 1.6)
  seg(p, Au, 57, 58, 71, 84, 1.6)
  seg(p, Ws, 64, 74, 79, 84, 3, 2.4)
  seg(p, W, 65, 73, 79, 83, 1.6, 1.2)
  for (const [x, y, length, angle, w] of [
    [74, 34, 20, -0.9, 4.6],
    [80, 38, 9, -1.4, 3],
    [78, 42, 13, -0.4, 4],
    [76, 46, 10, 0.2, 3.6],
    [84, 58, 8, -0.6, 3],
    [80, 56, 12, -0.15, 4.2],
    [82, 62, 12, 0.25, 4.4],
    [78, 64, 10, 0.7, 3.6],
    [68, 76, 9, 2.3, 3],
    [80, 80, 10, 0.8, 3.4],
    [72, 80, 12, 1.75, 4],
    [76, 78, 13, 1.2, 4.2],
  ] as const) {
    shard(p, Id, undefined, x, y, length + 1.2, angle, w + 0.8)
    shard(p, I, Ih, x, y, length, angle, w)
  }
}

/** A guard whom the frost has taken. */
export const kyful: FoePainter = (p) => {
  const [I, Ih, Id, Ic] = ['#3a86f0', '#bce6ff', '#1a46b0', '#62c8ff'] as const
  halberdier(p, {
    body: { V: '#b4b8c6', Vh: '#dcdee8' },
    head: { K: '#8a8e9c', Kh: '#b8bcc8', Ag: '#d8dce6', Rd: '#2a4ab0' },
    arm: I,
    hand: Ic,
    handS: Ih,
    handD: Id,
    fore: '#3c3e4a',
    foreS: '#5a5c6a',
    wood: '#1c2440',
    woodL: '#3a5ad0',
    pole: '#3ac8ff',
    poleL: '#d8f6ff',
    butt: '#9ae8ff',
    iron: '#121a30',
    edge: '#1a3a8a',
    blade: '#5ab8ff',
    bladeL: '#d8f4ff',
    tip: Ih,
    tipL: '#ffffff',
    crescent: true,
  })
  for (const [x, y, length, angle, w, rim] of [
    [37, 31, 8, -2.5, 2.2, 3],
    [61, 31, 18, -1.32, 3.8, 4.8],
    [63, 32, 9, -0.7, 2.2, 3],
    [50, 28, 14, -1.95, 3.8, 4.6],
    [51, 28, 12, -1.2, 3.4, 4.2],
  ] as const) {
    shard(p, Id, undefined, x, y, length + 1, angle, rim)
    shard(p, I, Ih, x, y, length, angle, w)
  }
  shard(p, Ic, undefined, 50, 27, 6, -1.57, 1.6)
  plate(p, Id, I, [36, 76, 40, 75, 45, 77, 43, 90, 45, 97, 31, 97, 31, 94, 36, 91])
  p.poly(Ih, [37, 77, 40, 76, 39, 84, 38, 90, 37, 89])
  seg(p, Id, 37, 90, 43, 90, 0.7)
  seg(p, Ic, 38, 93, 43, 93, 0.8)
}

/** A halberdier burnt hollow: under the hood there is no face. */
export const incinerator: FoePainter = (p) => {
  const [C, Ch, Cs, Cd] = ['#2e272b', '#4a4045', '#1c1619', '#140f12'] as const
  const [O, Oh, R, Ln] = ['#ff7a2a', '#ffd08a', '#d8341c', '#a8a6c4'] as const
  glowing(p, O, 1.3, (p) => {
    halberdier(p, {
      body: {
        J: C,
        Jh: Ch,
        Js: Cs,
        Jl: Ln,
        V: '#241e22',
        Vh: '#3a3236',
        Hm: '#2f6ad8',
        Hms: '#1e4a9e',
        W: '#4a4246',
        Ws: '#2e2629',
        P: '#352c30',
        Ps: '#211a1d',
      },
      hat: null,
      sleeve: C,
      sleeveL: Ln,
      guard: '#4a4246',
      guardS: '#2e2629',
      fore: '#3a3438',
      foreS: '#56505a',
      cuff: R,
      arm: R,
      hand: O,
      handS: Oh,
      handD: R,
      wood: '#2a1c1c',
      woodL: O,
      pole: O,
      poleL: Oh,
      butt: Oh,
      iron: '#1a1214',
      edge: '#6a1008',
      blade: '#ff5a2a',
      bladeL: '#ffc890',
      tip: Oh,
      tipL: '#ffffff',
      crescent: true,
    })
    seg(p, R, 42, 58, 40, 70, 0.8)
    seg(p, R, 57, 58, 60, 66, 0.8)
    seg(p, R, 39, 80, 41, 88, 0.8)
    seg(p, R, 60, 79, 59, 88, 0.8)
    p.poly(C, [39, 0, 46, 8, 52, 11, 58, 11, 70, 7, 61, 16, 59, 25, 50, 31, 42, 26, 41, 14])
    p.poly(Ch, [40, 3, 46, 10, 45, 14, 42, 12])
    p.poly(Ch, [59, 12, 69, 8, 61, 15, 60, 16])
    seg(p, Ln, 43, 5, 46, 12, 0.6)
    p.poly(Cd, [47, 15, 50, 14, 54, 15, 55, 22, 50, 28, 45, 22])
    seg(p, Ch, 46, 15, 55, 14, 0.8)
  })
}
