// Where the heroes' own scenes are set. What stands still is painted once; `T` moves the rest.
import type { Context } from '../../../art/canvas.ts'
import { SERIF } from '../../../art/stage.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../intros/kit.ts'

const { ell, flash, glow, LH, LW, lettering, lighter, line, poly, rect, rgba, vgrad } = Kit
const { floor, sin } = Math

const kept =
  (name: string, paint: (g: Context) => void) =>
  (g: Context): void =>
    bgLayer(g, `night ${name}`, paint)

const shade = (g: Context, from: number, to: number, top: string, foot: string): void =>
  vgrad(g, from, to, [
    [0, top],
    [1, foot],
  ])

const studioSet = kept('studio', (g) => {
  vgrad(g, 0, LH, [
    [0, '#5a4a18'],
    [0.55, '#b89a3a'],
    [1, '#d8c070'],
  ])
  for (let i = g._wide ? -1 : 0; i < (g._wide ? 6 : 5); i++) {
    const x = 20 + 70 * i
    rect(g, '#2a2410', x, 0, 4, 34)
    rect(g, '#2a2410', x - 8, 30, 20, 8)
    lighter(g, () => poly(g, rgba('#fff4c0', 0.08), [x - 6, 38, x + 10, 38, x + 40, LH, x - 36, LH]))
  }
  for (let r = 6; r > 0; r--) ell(g, r % 2 ? '#b82428' : '#141012', 160, 214, 34 * r, 0.28 * 34 * r)
})

/** The fog's own studio, with nobody behind the camera. */
export function studio(g: Context, T: number, fog = 0): void {
  studioSet(g)
  lighter(g, () => {
    for (let i = 0; i < 6; i++) rect(g, rgba('#fff0b0', i % 2 ? 0.09 : 0.05), 0, 40 + 34 * i + 6 * sin(0.8 * T + i), LW, 18)
  })
  flash(g, '#d8c070', fog)
}

/** The store's show windows: 36 × 52, their upper left corners at these places. */
export const WINDOWS = [34, 80, 126, 172, 218, 264] as const
export const WINDOW = { y: 98, w: 36, h: 52 } as const

export const skupoglarFront = kept('store', (g) => {
  shade(g, 0, LH, '#0a0c22', '#2a2440')
  rect(g, '#d8d4cc', 20, 50, 280, 150)
  rect(g, '#bcb6ac', 20, 186, 280, 14)
  rect(g, '#c8242e', 20, 50, 280, 34)
  lettering(g, 'СКУПОГЛАР', 160, 76, `bold 22px ${SERIF}`, '#ffffff')
  for (const x of WINDOWS) {
    rect(g, '#f4e8a0', x, WINDOW.y, WINDOW.w, WINDOW.h)
    rect(g, 'rgba(255, 255, 255, 0.25)', x, WINDOW.y, 8, WINDOW.h)
  }
  rect(g, '#1a1a24', 0, 200, LW, 40)
  lighter(g, () => glow(g, 160, 130, 160, '#ffe8a0', 0.18))
})

export function roadBack(g: Context, T: number): void {
  const wide = g._wide
  shade(g, 0, 150, '#9ab4c8', '#d8dcd0')
  rect(g, '#6a8a4a', 0, 120, LW, 40)
  for (let i = wide ? -2 : 0; i < (wide ? 11 : 9); i++)
    rect(g, '#5a7a3a', 40 * i + ((6 * T) % 40), 128 + 8 * ((i + 3) % 3), 26, 2)
  rect(g, '#8a8a86', 0, 160, LW, 80)
  rect(g, '#f2f0e8', 0, 196, LW, 3)
  for (let i = wide ? -1 : 0; i < (wide ? 5 : 4); i++) {
    const x = 30 + 80 * i
    rect(g, '#4a3a2a', x, 70, 3, 92)
    line(g, '#3a3a40', 1, x, 74, x + 80, 78)
  }
}

export function riverBack(g: Context, T: number): void {
  shade(g, 0, 150, '#f0b070', '#f8dca0')
  lighter(g, () => glow(g, 250, 60, 50, '#fff0c0', 0.6))
  rect(g, '#7a9a5a', 0, 130, LW, 30)
  shade(g, 150, 190, '#6a8aa8', '#4a6a88')
  for (let i = 0; i < 10; i++) rect(g, rgba('#f8e0b0', 0.5), (37 * i + 10 * T) % 320, 158 + 7 * (i % 4), 14, 1)
  rect(g, '#8a7a5a', 0, 186, LW, 54)
}

const inn = kept('inn', (g) => {
  shade(g, 0, LH, '#1a1428', '#3a2a30')
  poly(g, '#2a1a14', [10, 70, 160, 20, 310, 70])
  rect(g, '#5a3a24', 30, 70, 260, 130)
  rect(g, '#3a2418', 30, 70, 260, 6)
  for (let i = 0; i < 6; i++) {
    rect(g, '#f2e4c0', 40 + 42 * i, 90, 34, 60)
    rect(g, 'rgba(90, 58, 36, 0.6)', 56 + 42 * i, 90, 2, 60)
  }
  rect(g, '#2a2a6a', 120, 120, 80, 40)
  for (let i = 0; i < 4; i++) rect(g, '#1a1a4a', 128 + 18 * i, 120, 2, 40)
  lettering(g, 'ЗИЖЕМ', 160, 142, `bold 10px ${SERIF}`, '#f2e4c0')
  rect(g, '#6a6a70', 0, 200, LW, 40)
})

export function innBack(g: Context, T: number): void {
  inn(g)
  for (const x of [70, 250]) {
    lighter(g, () => glow(g, x, 110, 26, '#ffb060', 0.6 + 0.1 * sin(5 * T + x)))
    ell(g, '#e85a2a', x, 110, 9, 12)
    for (const y of [97, 120]) rect(g, '#3a2418', x - 6, y, 12, 3)
  }
}

export function nightRiver(g: Context, T: number): void {
  vgrad(g, 0, LH, [
    [0, '#04061a'],
    [0.6, '#10183a'],
    [1, '#1a1a24'],
  ])
  Kit.stars(g, T, 40, 131, 0.6, 110)
  rect(g, '#0e1430', 0, 130, LW, 40)
  for (let i = 0; i < 10; i++) rect(g, rgba('#6a8ab8', 0.5), (37 * i + 8 * T) % 320, 140 + 6 * (i % 4), 12, 1)
  rect(g, '#2a2a30', 0, 170, LW, 70)
}

/** The stage on which Thutuvrak sings, in beams of `tint`. */
export function idolStage(g: Context, T: number, tint = '#ff9ad8'): void {
  shade(g, 0, LH, '#0a0418', '#2a0a2a')
  lighter(g, () => {
    for (const [x, s] of [
      [60, 0.4],
      [160, -0.1],
      [260, -0.4],
    ])
      poly(g, rgba(tint, 0.14), [x - 8, 0, x + 8, 0, x + 60 + 80 * s, 200, x - 60 + 80 * s, 200])
  })
  rect(g, '#1a0a1e', 0, 196, LW, 44)
  rect(g, '#ff6ab0', 0, 196, LW, 2)
  for (let i = g._wide ? -5 : 0; i < (g._wide ? 31 : 26); i++) {
    const [x, sway] = [6 + 12 * i, 4 * sin(6 * T + i)]
    line(g, (i + 9) % 3 ? '#ff8ac8' : '#7ae0ff', 2, x, 226 + sway, x + sway, 216 + sway)
  }
}

export const tofuShop = kept('tofu', (g) => {
  shade(g, 0, LH, '#2a2418', '#4a3a28')
  rect(g, '#f2ece0', 20, 20, 280, 40)
  rect(g, '#2a4a8a', 20, 20, 280, 6)
  lettering(g, 'ТОФУ «КОГЛОК»', 160, 50, `bold 14px ${SERIF}`, '#2a4a8a')
  rect(g, '#6a4a2a', 0, 170, LW, 70)
  rect(g, '#8a6a3a', 0, 168, LW, 4)
  for (let i = 0; i < 4; i++) {
    rect(g, '#5a7aa8', 170 + 34 * i, 150, 30, 20)
    rect(g, '#f8f8f2', 174 + 34 * i, 152, 22, 12)
  }
})

/** A room with nothing in it but whoever came, and the light behind whoever was there before. */
export const otherSide =
  (top: string, foot: string, a = 0.25) =>
  (g: Context): void => {
    shade(g, 0, LH, top, foot)
    lighter(g, () => glow(g, 230, 130, 110, '#ffd040', a))
  }

/** Lightning that comes and goes: true for about one in `1 / (1 - least)` moments, of which there are `rate` in a second. */
export const flickers = (i: number, T: number, rate: number, seed: number, least: number): boolean =>
  Kit.hx(i, floor(rate * T), seed) > least
