// Shots of a ship that has arrived: lanterns over its harbour, a box to be given back, and those who wave.
import { ell, eOut, glow, hx, LH, LW, lerp, lighter, line, path, poly, prop, rect, rgba, sm, walking } from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import type { CineStage } from '../../stage.ts'
import { standing } from './brush.ts'
import { skiff } from './props.ts'

const TOWNSFOLK = ['xz_woman', 'xz_man', 'xz_woman', 'xz_woman', 'xz_man', 'xz_woman']

/** Those who have come to see something off stand with their backs to the light. */
function townsfolk(S: CineStage): void {
  TOWNSFOLK.forEach((who, i) => {
    S.fig(who, 34 + 50 * i + 8 * (i % 2), 211 + 2 * (i % 3), { s: 0.45, tint: '#141a4a', ta: 0.6, flip: i % 2 > 0 })
  })
}

/** The presents leave for the shore, under a mast of their own. */
export const presents: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_skyharbor', T)
  const y = lerp(190, 110, sm(t / 3.8))
  lighter(g, () => glow(g, 160, y, 84, '#ffb060', 0.55))
  rect(g, '#f4f6f4', 160, y - 52, 2, 34)
  const wave = (k: number): number => 2 * Math.sin(5 * T - 6 * k)
  poly(g, '#2a5ac8', [162, y - 52, 176, y - 50 + wave(0.4), 194, y - 46 + wave(1), 176, y - 42 + wave(0.4), 162, y - 40])
  skiff(S, 160, y, { s: 0.6 })
  townsfolk(S)
}

/** A sky lantern of paper, `s` times as large. */
function skyLantern(g: CineStage['g'], x: number, y: number, s: number, flicker: number): void {
  poly(g, '#b84a24', [x - 5 * s, y - 7 * s, x + 5 * s, y - 7 * s, x + 6.4 * s, y + 2 * s, x + 4 * s, y + 7 * s, x - 4 * s, y + 7 * s, x - 6.4 * s, y + 2 * s]) // biome-ignore format: one outline
  poly(g, '#ffa848', [x - 4 * s, y - 6 * s, x + 4 * s, y - 6 * s, x + 5 * s, y + 2 * s, x + 3 * s, y + 6 * s, x - 3 * s, y + 6 * s, x - 5 * s, y + 2 * s]) // biome-ignore format: one outline
  ell(g, rgba('#fff0b0', flicker), x, y + 3 * s, 2.6 * s, 3 * s)
  lighter(g, () => glow(g, x, y, 22 * s, '#ff9a40', 0.55 * flicker))
}

/** For once nobody sends them after a shore that was refused. */
export const lanterns: ShotPainter = (S) => {
  const { g, T } = S
  S.bg('lf_skyharbor', T)
  for (let i = 0; i < 26; i++) {
    const k = (T / (12.5 + 7.5 * hx(i, 1, 99)) + hx(i, 2, 99)) % 1
    const x = 6 + 12.3 * i + 8 * Math.sin(0.6 * T + i) * k
    skyLantern(g, x, 212 - 190 * k, lerp(1.15, 0.35, k), 0.85 + 0.15 * Math.sin(6 * T + i))
  }
}

/** A quay under the day sky. */
const quay = ({ g }: CineStage): void => rect(g, '#9aa2ac', 0, 170, LW, LH - 170)

/** Two of them have learned to stay a little longer than they must. */
export const farewell: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_sky', T)
  quay(S)
  standing(S, 'veklaith', 84, 204)
  standing(S, 'quadyk', 130, 204, { flip: true })
  lighter(g, () => glow(g, 107, 150, 14 + 30 * t, '#ffc860', 0.5))
  for (let i = 0; i < 14; i++) {
    const k = (0.3 * T + hx(i, 1, 101)) % 1
    const x = 74 + 68 * hx(i, 2, 101) + 5 * Math.sin(2 * T + i)
    ell(g, rgba('#ffe080', 1 - k), x, 196 - 110 * k, 1.6, 1.6)
    lighter(g, () => glow(g, x, 196 - 110 * k, 7, '#ffc040', 0.7 * (1 - k)))
  }
}

/** A tall dark casket with gold bands. */
const casket = prop((g) => {
  poly(g, '#1a1626', [-15, 0, -21, -74, -13, -104, 13, -104, 21, -74, 15, 0])
  for (const [up, half] of [
    [22, 17],
    [52, 19],
    [78, 21],
  ] as const)
    rect(g, '#f0c860', -half, -up, 2 * half, 4)
})

/** The box goes back to whoever delivered it. */
export const empties: ShotPainter = (S) => {
  const { t, T } = S
  S.bg('lf_sky', T)
  quay(S)
  const k = eOut(t / 2)
  casket(S, lerp(300, 214, k), 203)
  standing(S, 'quavrol', lerp(280, 190, k), 206, { flip: true, ...(k < 0.97 && { pose: walking(t) }) })
}

const COTTAGES = [
  [42, 58, 46],
  [118, 66, 34],
  [276, 62, 52],
] as const

/** A skiff over the roofs, on its way to wherever. */
export const departure: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_sky', T)
  for (const [x, w, h] of COTTAGES) {
    const top = 214 - h
    rect(g, '#f4f4f0', x - w / 2, top, w, h + 30)
    rect(g, '#c8d0d8', x + w / 2 - 8, top, 8, h + 30)
    rect(g, rgba('#4a5a70', 0.3), x - w / 2, top, w, 4)
    poly(g, '#6c7684', [x - w / 2 - 10, top - 2, x - 0.34 * w, top - 20, x + 0.34 * w, top - 20, x + w / 2 + 10, top - 2, x + w / 2 + 2, top + 3, x - w / 2 - 2, top + 3]) // biome-ignore format: one outline
    for (let i = -3; i <= 3; i++) line(g, '#545e6c', 1, x + 0.1 * w * i, top - 19, x + 0.17 * w * i, top + 2)
    path(g, '#d84a3a', 2, [x - w / 2 - 10, top - 2, x - w / 2 - 2, top + 3, x + w / 2 + 2, top + 3, x + w / 2 + 10, top - 2])
    rect(g, '#d84a3a', x - 0.36 * w, top - 22, 0.72 * w, 2)
    for (const dx of [-0.28, 0.08]) {
      rect(g, '#3a6a80', x + dx * w, top + 10, 11, 13)
      rect(g, '#a8e8f0', x + dx * w + 1, top + 11, 4, 11)
    }
  }
  const k = sm(t / 2.4)
  skiff(S, lerp(100, 240, k), lerp(80, 136, k), { s: lerp(1.4, 0.7, k), grows: true })
}
