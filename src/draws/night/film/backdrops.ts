// Where the heroes' own scenes are set. What stands still is painted once; `T` moves the rest.
import type { Context } from '../../../art/canvas.ts'
import { SERIF } from '../../../art/stage.ts'
import { bgLayer, layer } from '../../../cine/kit/pictures.ts'
import * as Room from '../../../cine/pictures/kit.ts'
import * as Kit from '../../intros/kit.ts'
import { concertHall, inn, riverbank } from '../../intros/props/town-nights.ts'

const { ell, flash, glow, hx, LH, LW, lettering, lighter, line, path, poly, rect, rgba, vgrad, wash } = Kit
const { fade, halo } = Room
const { sin } = Math

const kept =
  (name: string, paint: (g: Context) => void) =>
  (g: Context): void =>
    bgLayer(g, `night ${name}`, paint)

/** Something that repeats over the whole width, the margins included. */
function across(step: number, from: number, paint: (x: number, i: number) => void): void {
  for (let i = Math.floor((-60 - from) / step); from + step * i < 380; i++) paint(from + step * i, i)
}

/** The fog's own studio, with nobody behind the camera. */
const studioSet = kept('studio', (g) => {
  vgrad(g, 0, LH, [
    [0, '#5a4a18'],
    [0.55, '#b89a3a'],
    [1, '#d8c070'],
  ])
  line(g, '#2a2410', 3, 0, 12, LW, 12)
  across(70, 20, (x, i) => {
    rect(g, '#2a2410', x, 0, 4, 34)
    poly(g, '#2a2410', [x - 5, 28, x + 9, 28, x + 13, 39, x - 9, 39])
    rect(g, '#fff4c0', x - 7, 38, 18, 2)
    lighter(g, () => poly(g, rgba('#fff4c0', 0.09), [x - 6, 39, x + 10, 39, x + 40 - 30 * (i & 1), LH, x - 36, LH]))
  })
  // Cameras that look at the middle of the floor.
  for (const side of [-1, 1]) {
    const x = 160 + 148 * side
    for (const leg of [-12, 0, 12]) line(g, 'rgba(60, 48, 20, 0.75)', 2, x, 150, x + leg, 200)
    Kit.placed(g, x, 140, 0, 1, () => {
      g.scale(side, 1)
      rect(g, 'rgba(60, 48, 20, 0.85)', -14, -9, 26, 17)
      poly(g, 'rgba(60, 48, 20, 0.85)', [-14, -4, -24, -8, -24, 8, -14, 4])
      ell(g, 'rgba(60, 48, 20, 0.85)', 4, -14, 7, 7)
    })
  }
  for (let r = 6; r > 0; r--) ell(g, r % 2 ? '#b82428' : '#141012', 160, 214, 34 * r, 0.28 * 34 * r)
  ell(g, rgba('#fff4c0', 0.2), 160, 214, 34, 9.5)
})

/** One band of fog, soft at its edges. */
const fogBand = (): HTMLCanvasElement =>
  layer('night fog band', 512, 44, (g) => {
    g.scale(1, 0.32)
    for (let i = 0; i < 26; i++) {
      const [x, y, r] = [512 * hx(i, 1, 11), 68 + 20 * hx(i, 2, 11), 34 + 26 * hx(i, 3, 11)]
      for (const wrap of [-512, 0, 512]) glow(g, x + wrap, y, r, '#fff0b0', 0.55)
    }
  })

export function studio(g: Context, T: number, fog = 0): void {
  studioSet(g)
  const band = fogBand()
  g.save()
  for (let i = 0; i < 6; i++) {
    const x = -60 - (((((i % 2 ? 14 : -9) * T + 90 * i) % 512) + 512) % 512)
    g.globalAlpha = 0.3 + 0.12 * (i % 2)
    for (const next of [0, 512]) g.drawImage(band, Math.round(x + next), Math.round(22 + 34 * i + 6 * sin(0.8 * T + i)))
  }
  g.restore()
  flash(g, '#d8c070', fog)
}

/** The store's show windows: 36 × 52, their upper left corners at these places. */
export const WINDOWS = [34, 80, 126, 172, 218, 264] as const
export const WINDOW = { y: 98, w: 36, h: 52 } as const

/** A dress form, a set, a lamp, a kettle: whatever the store could not sell. */
function goods(g: Context, i: number, x: number, y: number): void {
  const dark = '#a07838'
  if (i % 3 === 0) {
    ell(g, dark, x + 18, y + 12, 4, 5)
    poly(g, dark, [x + 10, y + 19, x + 26, y + 19, x + 23, y + 32, x + 27, y + 46, x + 9, y + 46, x + 13, y + 32])
  } else if (i % 3 === 1) {
    rect(g, dark, x + 5, y + 22, 26, 20)
    rect(g, '#fff4c8', x + 8, y + 25, 16, 14)
    for (const leg of [9, 25]) rect(g, dark, x + leg, y + 42, 2, 8)
  } else {
    poly(g, dark, [x + 11, y + 10, x + 25, y + 10, x + 29, y + 24, x + 7, y + 24])
    rect(g, dark, x + 17, y + 24, 2, 22)
    rect(g, dark, x + 11, y + 46, 14, 3)
  }
}

const storeAtNight = kept('store', (g) => {
  wash(g, '#0a0c22', '#2a2440')
  Kit.stars(g, 0, 34, 33, 0.6, 46)
  for (const [x, y, w] of [
    [-60, 88, 70],
    [306, 76, 80],
  ]) {
    rect(g, '#14142c', x, y, w, 120)
    for (let i = 0; i < 9; i++)
      if (hx(i, x + 70, 35) > 0.5) rect(g, '#c8a850', x + 8 + 20 * (i % 3), y + 14 + 24 * Math.floor(i / 3), 5, 7)
  }
  // The upper floors, up to the ninth.
  fade(g, 0, 50, '#5c5a70', '#8c8890', 20, 280)
  for (let i = 0; i < 22; i++) {
    const [x, y] = [29 + 25 * (i % 11), i < 11 ? 2 : 25]
    rect(g, '#3c3a50', x - 1, y - 1, 14, 17)
    rect(g, hx(i, 5, 35) > 0.35 ? '#f0d48a' : '#24243c', x, y, 12, 15)
  }
  rect(g, '#d8d4cc', 20, 50, 280, 150)
  for (let y = 90; y < 186; y += 12) rect(g, 'rgba(120, 110, 120, 0.16)', 20, y, 280, 1)
  rect(g, '#bcb6ac', 20, 186, 280, 14)
  rect(g, 'rgba(20, 20, 44, 0.4)', 292, 0, 8, 200)
  Room.ledge(g, '#c8242e', '#f06058', 14, 48, 292, 38)
  rect(g, '#8a141c', 14, 84, 292, 3)
  across(12, 20, (x, i) => {
    if (x >= 20 && x < 300) poly(g, i % 2 ? '#f4ece0' : '#c8242e', [x, 87, x + 12, 87, x + 12, 94, x + 6, 97, x, 94])
  })
  for (const [i, x] of WINDOWS.entries()) {
    rect(g, '#6a4a40', x - 2, 96, 40, 60)
    fade(g, 98, 150, '#fff4b8', '#e8c878', x, 36)
    // What lies in the last two is hidden by a reflection.
    if (i < 4) goods(g, i, x, 98)
    poly(g, 'rgba(255, 255, 255, 0.25)', [x, 98, x + 12, 98, x, 132])
  }
  fade(g, 200, LH, '#2a2834', '#12121a')
  rect(g, '#4a4658', 0, 200, LW, 2)
  for (const x of WINDOWS) poly(g, rgba('#ffe8a0', 0.13), [x, 202, x + 36, 202, x + 52, LH, x - 8, LH])
  lighter(g, () => glow(g, 160, 130, 160, '#ffe8a0', 0.18))
})

export function skupoglarFront(g: Context, T: number): void {
  storeAtNight(g)
  // One of the letters is about to go.
  const on = hx(Math.floor(9 * T), 3, 37) > 0.12
  lettering(g, 'СКУПОГЛАР', 161, 76, `bold 22px ${SERIF}`, '#7a1018')
  lettering(g, 'СКУПОГЛАР', 160, 75, `bold 22px ${SERIF}`, on ? '#ffffff' : '#f0c8c0')
}

const road = kept('road', (g) => {
  fade(g, 0, 122, '#7cb0dc', '#e4ecd8')
  for (const [x, y, s] of [
    [60, 34, 1.3],
    [210, 22, 1],
    [290, 52, 1.4],
    [-30, 60, 1],
    [360, 26, 1.1],
  ])
    Room.cloud(g, x, y, s, '#d4e0e8', '#ffffff')
  across(34, 0, (x, i) => ell(g, i % 2 ? '#8aa868' : '#7c9c60', x, 122, 30, 10 + 12 * hx(i + 9, 1, 39)))
  fade(g, 120, 160, '#78a04c', '#5a8a3c')
  fade(g, 160, LH, '#9a9a94', '#74747a')
  rect(g, '#c8c4b0', 0, 158, LW, 3)
  rect(g, '#f2f0e8', 0, 164, LW, 2)
  across(64, 12, (x) => poly(g, '#f2f0e8', [x, 214, x + 32, 214, x + 28, 219, x - 6, 219]))
  across(80, 30, (x) => {
    rect(g, '#4a3a2a', x, 68, 3, 92)
    rect(g, '#4a3a2a', x - 7, 74, 17, 2)
    path(g, '#3a3a40', 1, [x, 74, x + 20, 80, x + 40, 82, x + 60, 80, x + 80, 74])
  })
})

export function roadBack(g: Context, T: number): void {
  road(g)
  across(40, 0, (x, i) => {
    const [left, y] = [x + ((6 * T) % 40), 128 + 8 * ((((i + 3) % 3) + 3) % 3)]
    poly(g, '#4a7a34', [left, y + 4, left + 3, y - 2, left + 6, y + 3, left + 10, y - 3, left + 13, y + 4])
  })
}

/** Light on the water, drifting. */
function glints(g: Context, T: number, col: string, y: number, step: number, rate: number): void {
  for (let i = 0; i < 14; i++) rect(g, col, -60 + ((37 * i + rate * T) % 440), y + step * (i % 4), 14, 1)
}

export function riverBack(g: Context, T: number): void {
  riverbank(g)
  glints(g, T, 'rgba(248, 224, 176, 0.6)', 158, 7, 10)
}

/** The inn's door stands between these lanterns. */
export function innBack(g: Context, T: number): void {
  inn(g)
  for (const x of [24, 112]) {
    const light = 0.6 + 0.1 * sin(5 * T + x)
    halo(g, x, 134, 28, '#ffb060', light)
    rect(g, '#3a2418', x - 5, 120, 10, 3)
    ell(g, '#e85a2a', x, 133, 9, 11)
    for (const rib of [-6, 0, 6]) rect(g, 'rgba(120, 30, 10, 0.4)', x - 8, 133 + rib, 16, 1)
    rect(g, '#3a2418', x - 5, 143, 10, 3)
  }
  for (let i = 0; i < 4; i++) {
    const sway = 1.5 * sin(1.4 * T + i)
    poly(g, i % 2 ? '#2a2a6a' : '#30307a', [36 + 16 * i, 126, 52 + 16 * i, 126, 51 + 16 * i + sway, 158, 36 + 16 * i + sway, 158])
  }
  lettering(g, 'ЗИЖЕМ', 68, 146, `bold 13px ${SERIF}`, '#f2e4c0')
}

const riverAtNight = kept('river', (g) => {
  vgrad(g, 0, LH, [
    [0, '#04061a'],
    [0.6, '#141e46'],
    [1, '#1a1a24'],
  ])
  halo(g, 46, 40, 44, '#c8d8ff', 0.35)
  ell(g, '#f0f4ff', 46, 40, 13, 13)
  ell(g, '#d4dcf0', 42, 37, 4, 3)
  across(26, 0, (x, i) => {
    const top = 130 - 14 - 26 * hx(i + 5, 1, 45)
    rect(g, '#0a0e24', x, top, 27, 134 - top)
    if (hx(i + 5, 2, 45) > 0.45) rect(g, '#f0c868', x + 6, Math.round(top) + 6, 3, 4)
    if (hx(i + 5, 3, 45) > 0.6) rect(g, '#c89a50', x + 15, Math.round(top) + 12, 3, 4)
  })
  fade(g, 130, 172, '#0e1430', '#1a2650')
  for (let i = 0; i < 7; i++) rect(g, 'rgba(200, 216, 255, 0.35)', 38 - 2 * i + 3 * (i % 2), 134 + 5 * i, 16 + 3 * i, 1)
  fade(g, 170, LH, '#3a3a48', '#1c1c26')
  rect(g, '#5a5a6c', 0, 170, LW, 2)
  across(48, 6, (x) => line(g, 'rgba(0, 0, 0, 0.3)', 1, x, 172, x - 16, LH))
  // The rail along the water.
  across(40, 10, (x) => rect(g, '#12121c', x, 152, 3, 20))
  rect(g, '#12121c', 0, 152, LW, 2)
})

export function nightRiver(g: Context, T: number): void {
  riverAtNight(g)
  Kit.stars(g, T, 40, 131, 0.6, 96)
  glints(g, T, 'rgba(106, 138, 184, 0.5)', 138, 6, 8)
}

/** The stage on which Thutuvrak sings, in beams of `tint`. */
export function idolStage(g: Context, T: number, tint = '#ff9ad8'): void {
  concertHall(g)
  lighter(g, () => {
    for (const [i, x] of [60, 160, 260].entries()) {
      const s = [0.4, -0.1, -0.4][i] + 0.12 * sin(1.3 * T + i)
      poly(g, rgba(tint, 0.16), [x - 8, 0, x + 8, 0, x + 60 + 80 * s, 200, x - 60 + 80 * s, 200])
    }
  })
}

/** The lights that the first rows wave. */
export function glowSticks(g: Context, T: number): void {
  across(12, 6, (x, i) => {
    const sway = sin(6 * T + i)
    ell(g, '#12061a', x, 240 + 3 * sin(3 * T + 2 * i), 8, 9)
    line(g, (((i + 9) % 3) + 3) % 3 ? '#ff8ac8' : '#7ae0ff', 2.4, x, 228 + 4 * sway, x + 4 * sway, 216 + 4 * sway)
  })
}

const tofu = kept('tofu', (g) => {
  wash(g, '#2a2418', '#5a4834')
  across(30, 0, (x) => rect(g, 'rgba(0, 0, 0, 0.14)', x, 0, 1, 170))
  rect(g, '#f2ece0', 20, 16, 280, 40)
  rect(g, '#2a4a8a', 20, 16, 280, 6)
  rect(g, '#c8bca4', 20, 54, 280, 2)
  // Dawn in the street behind the shop's curtain.
  fade(g, 70, 168, '#f0b088', '#8a98c0', 196, 96)
  for (let i = 0; i < 4; i++) rect(g, '#2a4a8a', 198 + 24 * i, 68, 20, 22)
  for (const x of [192, 292]) rect(g, '#3a2a1c', x, 66, 5, 104)
  rect(g, '#3a2a1c', 192, 64, 105, 5)
  halo(g, 244, 130, 60, '#ffd8a0', 0.35)
  fade(g, 170, LH, '#7a5632', '#4a3018')
  rect(g, '#a07a46', 0, 168, LW, 4)
  for (const y of [190, 212]) rect(g, '#3c2612', 0, y, LW, 1)
  for (let i = 0; i < 4; i++) {
    const x = 176 + 34 * i
    rect(g, '#3a5a8a', x - 2, 146, 32, 24)
    rect(g, '#86a8d0', x, 148, 28, 4)
    fade(g, 152, 168, '#a8d0e8', '#5a86b4', x, 28)
    rect(g, '#f8f8f2', x + 4, 149, 20, 13)
    rect(g, '#dcdcd0', x + 4, 159, 20, 3)
  }
})

export function tofuShop(g: Context, T: number): void {
  tofu(g)
  lettering(g, 'ТОФУ «КОГЛОК»', 160, 45, `bold 18px ${SERIF}`, '#2a4a8a')
  Kit.steam(g, T, 262, 146, 34, 0.5)
}

const dinerWall = kept('diner', (g) => {
  wash(g, '#3a2414', '#6a4020')
  rect(g, '#5a3018', 0, 0, LW, 50)
  rect(g, '#8a5428', 0, 48, LW, 3)
  for (const x of [30, 160, 290]) halo(g, x, 74, 46, '#ffb860', 0.32)
  across(20, 10, (x) => rect(g, 'rgba(0, 0, 0, 0.12)', x, 51, 2, 118))
  Room.frameBox(g, 262, 62, 34, 44, '#5a3018', '#c83a2a')
  Kit.star5(g, 279, 84, 12, 0, '#ffd850')
  fade(g, 170, LH, '#8a5430', '#55301a')
  rect(g, '#c0824a', 0, 167, LW, 5)
})

/** The diner, whose signs tell of its one famous dish. */
export function diner(g: Context): void {
  dinerWall(g)
  for (const [i, text] of ['«ПЛЕМАЙМ»', 'МЯСНАЯ ГОРА', 'БЕЗ СТРАХОВКИ'].entries()) {
    const x = 14 + 102 * i
    rect(g, '#2a1408', x + 1, 19, 90, 25)
    rect(g, i ? '#f2e2b8' : '#ffd868', x, 18, 90, 24)
    lettering(g, text, x + 45, 34, `bold ${i ? 9 : 12}px ${SERIF}`, '#7a2414')
  }
}

/** The other side of the screen: a room with nothing in it but whoever came, and whoever was there before. */
export const otherSide = (name: string, top: string, foot: string): ((g: Context) => void) =>
  kept(`other side ${name}`, (g) => {
    wash(g, top, foot)
    lighter(g, () => glow(g, 230, 120, 120, '#ffd040', 0.3))
    fade(g, 206, LH, rgba('#000000', 0.5), rgba('#000000', 0.15))
    for (let y = 0; y < LH; y += 3) rect(g, 'rgba(0, 0, 0, 0.14)', 0, y, LW, 1)
    for (let i = 0; i < 26; i++)
      rect(g, rgba('#ffe8a0', 0.12), -60 + 430 * hx(i, 1, 49), 3 * Math.floor(68 * hx(i, 2, 49)), 14 + 40 * hx(i, 3, 49), 1)
  })
