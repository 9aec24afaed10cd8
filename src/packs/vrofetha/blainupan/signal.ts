// Blainupan on television: the film «Пульс», her face in the dark of the cinema, and a tape for walks.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, lerp, lighter, path, person, poly, rect, seg, addGlow, sm, vgrad } = Kit
const { floor } = Math

Kit.SHOWS.blainupan = [
  {
    key: 'promo',
    ch: '27',
    len: 2.8,
    light: '#ffc080',
    fx: { noise: 0.07, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: promo,
  },
  { key: 'pulse', ch: 'AV', len: 3, light: '#ff9a60', fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true }, paint: pulse },
  { key: 'tape', ch: '', len: 3.6, light: '#8ab0ff', fx: { noise: 0.02, wobble: 0.15 }, paint: tape },
]

const FANS = [
  [40, '#3a2a20'],
  [74, '#c8a060'],
] as const

/** Somebody begins to tell how the film ends. */
function promo(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel blainupan cinema', cinema)
  for (let i = 0; i < 24; i++) ell(g, (i + floor(6 * t)) % 3 ? '#fff4c0' : '#c88a20', 22 + 12 * i, 29, 2, 2)
  caption(g, 'КИНОТЕАТР', 160, 36, { size: 20, align: 'center', col: '#3a1a10', shadow: false })
  caption(g, 'ПУЛЬС', 262, 80, { size: 16, align: 'center', col: '#ff5a5a', shadow: false })
  path(g, '#ff5a5a', 2, [232, 130, 248, 130, 254, 116, 262, 146, 268, 124, 274, 130, 292, 130])
  person(S, hero, 128, 212, 1.25)
  for (let i = 0; i < 3; i++) rect(g, i % 2 ? '#e4e0d4' : '#f6f4ee', 146 + 3 * i, 150 - 2 * i, 14, 18)
  Kit.speech(g, 156, 70, 'А в конце они…', seg(t, 0.5, 0.7), -14)
  const up = seg(t, 1.3, 1.6)
  for (const [x, hair] of FANS) {
    Kit.fan(g, x, 176, 1.3, hair, '#4a5a7a')
    if (up) for (const side of [-1, 1]) ell(g, '#e8c8b0', x + 11 * side, 172 - 6 * up, 4, 5)
  }
  rect(g, '#5a0e1a', 0, 214, Kit.LW, 26)
  rect(g, '#f0c040', 0, 214, 8, 26)
  caption(g, 'ПРЕМЬЕРА: «ПУЛЬС»', 14, 217, { size: 18 })
}

function cinema(g: Context): void {
  Kit.wash(g, '#2a1a3a', '#140c1c')
  rect(g, '#3a2a4a', 0, 18, Kit.LW, 160)
  rect(g, '#2a1e38', 0, 168, Kit.LW, 10)
  rect(g, '#f0c040', 16, 26, 288, 34)
  rect(g, '#f4ece0', 224, 70, 76, 100)
  rect(g, '#1a2a5a', 228, 74, 68, 92)
}

/** The last scene, and somebody who knows it by heart. */
function pulse(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel blainupan film', sunset)
  const k = sm(seg(t, 0.2, 1.6))
  for (const d of [-1, 1]) silhouette(g, 160 + d * lerp(70, 22, k), d, k)
  caption(g, 'КОНЕЦ', 160, 60, { size: 26, align: 'center', col: '#fff4e0', a: seg(t, 1.8, 2.3) })
  rect(g, '#f4f4f6', 206, 10, 104, 84)
  Kit.clip(g, 209, 13, 98, 78, () => {
    rect(g, '#1e1014', 209, 13, 98, 78)
    rect(g, '#7a1a24', 209, 70, 98, 21)
    S.bust(hero, 258, 82, 64)
    for (let i = 0; i < 3; i++) {
      const y = 50 + ((40 * t + 13 * i) % 34)
      ell(g, '#8ac8ff', 248 - 2 * (i % 2), y, 1.6, 2.4)
      ell(g, '#8ac8ff', 268 + 2 * (i % 2), y + 6, 1.6, 2.4)
    }
  })
  caption(g, 'ПУЛЬС · ФИНАЛ', 12, 194, { size: 16, col: '#ffe0c0' })
  Kit.playing(g)
}

function sunset(g: Context): void {
  vgrad(g, 0, Kit.LH, [
    [0, '#3a1e4a'],
    [0.55, '#e8783a'],
    [1, '#f2b05a'],
  ])
  addGlow(g, 160, 150, 80, '#ffd890', 0.6)
  ell(g, '#ffe4a0', 160, 150, 30, 30)
  Kit.skyline(g, 222, 7, '#7a3a48', '#ffc070')
  rect(g, '#0c0608', 0, 190, Kit.LW, 50)
  rect(g, '#2a1418', 0, 190, Kit.LW, 3)
}

/** One of two who meet; `d` is the side on which they stand. */
function silhouette(g: Context, x: number, d: number, k: number): void {
  const ink = '#0c0608'
  addGlow(g, x, 140, 34, '#ffb060', 0.35)
  ell(g, ink, x, 112, 13.5, 15)
  poly(g, ink, [x - 16.5, 126, x + 16.5, 126, x + 21, 190, x - 21, 190])
  const reach = lerp(40, 20, k)
  poly(g, ink, [x - 8 * d, 136, x - 8 * d, 144, x - reach * d, 148, x - reach * d, 140])
}

/** A tape for walks, written while somebody sleeps. */
function tape(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel blainupan night', night)
  person(S, 'gamagyn', 206, 122, 0.85, { rot: -Math.PI / 2, v: { closed: true } })
  poly(g, '#6a5a9a', [170, 108, 262, 104, 266, 134, 168, 140])
  poly(g, '#7a6aaa', [170, 108, 262, 104, 262, 110, 170, 114])
  lighter(g, () => poly(g, 'rgba(160, 190, 255, 0.1)', [20, 94, 120, 94, 240, 240, 0, 240]))
  S.bust(hero, 206 + 54, 78 + 109, 64, { s: 1.7 })
  rect(g, '#3a2a24', 196, 182, 124, 58)
  rect(g, '#4a362e', 196, 182, 124, 6)
  const p = 0.2 + 0.8 * seg(t, 0.4, 2.8)
  cassette(g, 26, 150, 150, 84, ['МУЗЫКА ДЛЯ', 'ПРОГУЛОК'], p)
  const [px, py] = [46 + Math.min(118, 118 * p), p <= 0.55 ? 174 : 192]
  path(g, '#1a1a20', 3, [px, py, px + 16, py - 22])
  ell(g, '#e8c8b0', px + 18, py - 24, 6, 5)
}

function night(g: Context): void {
  Kit.wash(g, '#0c1024', '#161a30')
  rect(g, '#1a2040', 12, 14, 110, 80)
  rect(g, '#2a3058', 12, 14, 110, 4)
  Kit.clip(g, 16, 18, 102, 72, () => {
    vgrad(g, 18, 90, [
      [0, '#101838'],
      [1, '#2a2a58'],
    ])
    Kit.skyline(g, 92, 13, '#0a0e20', '#f0d070')
    ell(g, '#f4f0d8', 96, 34, 8, 8)
  })
  rect(g, '#2a3058', 66, 14, 3, 80)
  rect(g, '#2a3058', 12, 52, 110, 3)
  rect(g, '#5a3a44', 120, 112, 150, 34)
  rect(g, '#6a4a54', 120, 104, 150, 12)
  for (const x of [116, 266]) rect(g, '#4a2e38', x, 104, 8, 46)
}

/** A cassette whose label is written line by line as `k` runs from 0 to 1. */
function cassette(g: Context, x: number, y: number, w: number, h: number, lines: readonly string[], k: number): void {
  rect(g, '#1a1a20', x, y, w, h)
  rect(g, '#2a2a32', x + 4, y + 4, w - 8, h - 8)
  rect(g, '#f2eee0', x + 10, y + 8, w - 20, 0.5 * h)
  rect(g, '#d84a3a', x + 10, y + 8, w - 20, 4)
  for (const [i, line] of lines.entries()) {
    caption(g, Kit.typed(line, k * lines.length - i), x + 16, y + 15 + 18 * i, { size: 16, col: '#2a2a3a', shadow: false })
  }
  for (const reel of [0.32, 0.68]) {
    ell(g, '#0e0e12', x + reel * w, y + 0.78 * h, 9, 9)
    ell(g, '#c8ccd4', x + reel * w, y + 0.78 * h, 4, 4)
  }
}
