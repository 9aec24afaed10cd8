// The skies and things of the two test heroines' films and pictures.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { ell, hx, line, placed, poly, ray, rect, rgba, ring, addGlow, vgrad } = Kit
const { sin, cos, PI } = Math

export const STARLIGHT = '#e8dcff'
export const RUNE = '#c8a8ff'

type Stops = Parameters<typeof vgrad>[3]

/** A bare sky and ground, wide enough for a banner. */
const land =
  (sky: Stops, far: string, near: string, edge: string) =>
  (g: Context, horizon: number): void => {
    const [left, width] = [-Kit.LW, 3 * Kit.LW]
    vgrad(g, 0, horizon, sky, left, width)
    vgrad(
      g,
      horizon,
      Kit.LH,
      [
        [0, far],
        [1, near],
      ],
      left,
      width,
    )
    rect(g, edge, left, horizon, width, 1)
  }

export const nightAndGround = land(
  [
    [0, '#07061c'],
    [0.6, '#1c1444'],
    [1, '#43296e'],
  ],
  '#2a2050',
  '#100c24',
  '#6a58a8',
)
export const eveningAndGround = land(
  [
    [0, '#4a2412'],
    [0.5, '#b4682a'],
    [1, '#f2c47a'],
  ],
  '#d8a860',
  '#6a3c1c',
  '#fff0c8',
)

export function fallingStars(g: Context, T: number, n: number, seed: number, a: number): void {
  for (let i = 0; i < n; i++) {
    const k = (T * (0.12 + 0.16 * hx(i, 1, seed)) + hx(i, 2, seed)) % 1
    const [x, y] = [320 * hx(i, 3, seed) + 40 - 90 * k, 150 * k - 10]
    line(g, rgba(STARLIGHT, 0.6 * (1 - k) * a), 1, x, y, x + 7, y - 12)
    rect(g, rgba('#ffffff', (1 - k) * a), x - 1, y - 1, 2, 2)
  }
}

function tower(g: Context, horizon: number): void {
  const stone = '#120e2a'
  rect(g, stone, 239, horizon - 118, 30, 118)
  poly(g, stone, [235, horizon - 118, 254, horizon - 150, 273, horizon - 118])
  ring(g, '#b8a4ec', 1.4, 254, horizon - 92, 10)
}

export function towerNight(g: Context, T: number, horizon: number): void {
  bgLayer(g, `lab night ${horizon}`, (own) => {
    nightAndGround(own, horizon)
    addGlow(own, 70, 60, 90, '#7a4ad8', 0.22)
    addGlow(own, 250, 40, 70, '#4a6ae8', 0.16)
  })
  Kit.stars(g, T, 46, 141, 0.8, 0.9 * horizon)
  tower(g, horizon)
  ray(g, STARLIGHT, 1, 254, horizon - 92, 0.4 * T - PI / 2, 7)
  ray(g, STARLIGHT, 1, 254, horizon - 92, 0.07 * T, 4)
  fallingStars(g, T, 7, 143, 0.9)
}

export function runeRing(g: Context, x: number, y: number, r: number, rot: number, col: string, a: number): void {
  if (a <= 0 || r <= 1) return
  const ink = rgba(col, a)
  ring(g, ink, 1.4, x, y, r)
  ring(g, rgba(col, a / 2), 1, x, y, 0.82 * r)
  for (let i = 0; i < 12; i++) {
    const [dx, dy] = [r * cos(rot + (i * PI) / 6), r * sin(rot + (i * PI) / 6)]
    line(g, ink, i % 3 ? 1 : 2, x + 0.84 * dx, y + 0.84 * dy, x + 0.98 * dx, y + 0.98 * dy)
  }
}

export function iceSpear(g: Context, x: number, y: number, s: number, a: number): void {
  if (a <= 0) return
  placed(g, x, y, 0, s, () => {
    poly(g, rgba('#7ab8e8', a), [0, -30, 5, -4, 0, 6, -5, -4])
    poly(g, rgba('#e0f4ff', a), [0, -25, 2, -4, 0, 3, -1, -4])
  })
}

/** Five dolls that stand on the row `y`, and turn round when `turn` passes a half. */
export function dollRow(S: Kit.CineStage, y: number, turn: number): void {
  for (let i = 0; i < 5; i++) {
    Kit.shadow(S.g, 40 + 42 * i, y, 26)
    S.fig('kaiskyn', 40 + 42 * i, y, { flip: (i % 2 === 0) === turn < 0.5 })
  }
}

export function mirror(g: Context, x: number, y: number, r: number, T: number, broken: boolean): void {
  ell(g, '#8a7ac8', x, y, r + 3, 1.3 * r + 3)
  ell(g, '#10183c', x, y, r, 1.3 * r)
  addGlow(g, x, y, 1.2 * r, '#9ac8ff', 0.2 + 0.05 * sin(2 * T))
  for (let i = 0; i < 6 && broken; i++)
    line(g, 'rgba(220, 240, 255, 0.7)', 1, x, y, x + r * cos(0.3 + 1.05 * i), y + 1.3 * r * sin(0.3 + 1.05 * i))
}

export function goldSky(g: Context, T: number, horizon: number): void {
  bgLayer(g, `lab evening ${horizon}`, (own) => {
    eveningAndGround(own, horizon)
    addGlow(own, 240, 50, 80, '#ffe8b0', 0.45)
    addGlow(own, 60, 90, 60, '#ffb070', 0.2)
  })
  for (let i = 0; i < 6; i++) {
    const lap = (360 * hx(i, 1, 161) + T * (4 + i)) % 380
    const [x, y, w] = [lap - 30, 30 + hx(i, 2, 161) * (horizon - 80), 24 + 26 * hx(i, 3, 161)]
    // In the wide layout the ends of its lap show, so it melts there.
    const vapour = rgba('#ffecc8', 0.35 * Kit.cl(Math.min(lap, 380 - lap) / 24))
    ell(g, vapour, x, y, w, 0.2 * w)
    ell(g, vapour, x + 0.3 * w, y - 0.16 * w, 0.5 * w, 0.18 * w)
  }
}

/** Dandelion seeds on the wind. */
export function seeds(g: Context, T: number, n: number, seed: number, a: number): void {
  for (let i = 0; i < n; i++) {
    const k = (T * (0.06 + 0.08 * hx(i, 1, seed)) + hx(i, 2, seed)) % 1
    const [x, y] = [((320 * hx(i, 3, seed) + 120 * k) % 340) - 10, 200 - 170 * k + 5 * sin(T + i)]
    const down = rgba('#ffffff', a * sin(PI * k))
    rect(g, down, x, y, 1, 4)
    for (let j = 0; j < 5; j++) rect(g, down, x + 2 * cos((j * PI) / 4), y - 2 * sin((j * PI) / 4), 1, 1)
  }
}

export function petalFlower(g: Context, x: number, y: number, r: number, a: number): void {
  if (a <= 0) return
  for (let i = 0; i < 5; i++) {
    const angle = 0.4 * PI * i - 0.3
    ell(g, rgba('#fffaf0', a), x + 0.68 * r * cos(angle), y + 0.68 * r * sin(angle), 0.54 * r, 0.54 * r)
  }
  ell(g, rgba('#5a7ae8', a), x, y, 0.3 * r, 0.3 * r)
}

/** Fourteen flowers in three rows, the first at `y` and each next `step` lower. */
export function meadow(g: Context, y: number, step: number): void {
  for (let i = 0; i < 14; i++) petalFlower(g, 8 + 23 * i, y + step * (i % 3), 4.4, 1)
}

const house = Kit.prop((g, { open }: { open: number }) => {
  rect(g, '#f6e6c4', -26, -40, 52, 40)
  poly(g, '#c84030', [-32, -38, 0, -66, 32, -38])
  rect(g, '#5a8ae0', 4, -30, 14, 14)
  rect(g, '#fffaf0', 10, -30, 2, 14)
  rect(g, '#fffaf0', 4, -24, 14, 2)
  rect(g, '#2c160c', -22, -28, 16, 28)
  rect(g, '#7a4a24', -22, -28, 16 * (1 - 0.8 * open), 28)
})

/** A toy house that stands on the point; light comes out as its door opens from 0 to 1. */
export function toyHouse(on: Parameters<typeof house>[0], x: number, y: number, s: number, open: number): void {
  house(on, x, y, { s, open })
  if (open > 0) addGlow('g' in on ? on.g : on, x - 14 * s, y - 14 * s, (18 + 120 * open) * s, '#ffe08a', 0.75 * open)
}

export function letter(g: Context, x: number, y: number, s: number, rot: number): void {
  placed(g, x, y, rot, s, () => {
    rect(g, '#fff4d8', -9, -6, 18, 12)
    poly(g, '#e8cc90', [-9, -6, 9, -6, 0, 2])
    ell(g, '#d03838', 0, 1, 2, 2)
  })
}
