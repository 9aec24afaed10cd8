// Blainupan on television: the film «Пульс», her face in the dark of the cinema, and a tape for walks.
import type { Context } from '../../../art/canvas.ts'
import { bustEye } from '../../../art/people/bust/bust-canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { arm } from '../../../cine/kit.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, lerp, lighter, path, person, poly, rect, rgba, seg, shine, sm, vgrad } = Kit
const { sin, floor } = Math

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
  const free = lookWithout(hero, 'voltblade')
  person(S, free, 128, 212, 1.25)
  const hand = Kit.handIn(S, free, 128, 212, 1.25)
  for (let i = 0; i < 3; i++) rect(g, '#f6f4ee', hand.x - 6 + 3 * i, hand.y - 14 - 2 * i, 14, 18)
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
  for (let i = 0; i < 7; i++) rect(g, '#453458', 46 * i + 8, 62, 24, 110)
  rect(g, '#2a1e38', 0, 168, Kit.LW, 10)
  rect(g, '#4a3848', 0, 178, Kit.LW, 62)
  rect(g, '#1a1020', 112, 84, 92, 94)
  vgrad(
    g,
    88,
    178,
    [
      [0, '#a8683a'],
      [1, '#f0b060'],
    ],
    116,
    84,
  )
  rect(g, '#1a1020', 156, 88, 4, 90)
  rect(g, '#f0c040', 16, 26, 288, 34)
  rect(g, '#a87820', 16, 58, 288, 3)
  rect(g, '#f4ece0', 224, 70, 76, 100)
  rect(g, '#1a2a5a', 228, 74, 68, 92)
}

/** The fortieth time. This time she has brought a handkerchief. */
function pulse(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel blainupan film', sunset)
  const k = sm(seg(t, 0.2, 1.6))
  const apart = lerp(64, 20, k)
  for (const d of [-1, 1]) shine(g, 110 + d * apart, 140, 40, '#ffb060', 0.35)
  shine(g, 110, 146, 70 * seg(t, 1.5, 1.8), '#ffe0a0', 0.5)
  for (const d of [-1, 1]) silhouette(g, 110 + d * apart, d, k)
  caption(g, 'КОНЕЦ', 110, 46, { size: 28, align: 'center', col: '#fff4e0', a: seg(t, 1.8, 2.3) })
  rect(g, '#f4f4f6', 206, 56, 106, 104)
  Kit.clip(g, 209, 59, 100, 98, () => viewer(S, hero))
  caption(g, 'ПУЛЬС · ФИНАЛ', 12, 194, { size: 16, col: '#ffe0c0' })
  Kit.playing(g)
}

function sunset(g: Context): void {
  vgrad(g, 0, 190, [
    [0, '#3a1e4a'],
    [0.6, '#e8783a'],
    [1, '#f2b05a'],
  ])
  shine(g, 110, 150, 90, '#ffd890', 0.6)
  ell(g, '#ffe4a0', 110, 150, 34, 34)
  Kit.skyline(g, 222, 7, '#7a3a48', '#ffc070')
  rect(g, '#0c0608', 0, 190, Kit.LW, 50)
  rect(g, '#3a1820', 0, 190, Kit.LW, 3)
}

/** Somebody who has run to the last scene, and holds out a hand to the side that `d` faces away from. */
function silhouette(g: Context, x: number, d: number, k: number): void {
  const ink = '#0c0608'
  ell(g, ink, x, 112, 13.5, 15)
  if (d > 0) poly(g, ink, [x - 6, 98, x + 12, 100, x + 19, 134, x + 7, 132])
  poly(g, ink, [x - 16.5, 126, x + 16.5, 126, x + 21, 190, x - 21, 190])
  const reach = lerp(40, 20, k)
  poly(g, ink, [x - 8 * d, 134, x - 8 * d, 144, x - reach * d, 149, x - reach * d, 141])
}

const [FACE_X, FACE_Y, FACE] = [259, 150, 92]

/** The heroine in her seat, as far as she can be seen for tears. */
function viewer(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  rect(g, '#241418', 209, 59, 100, 98)
  for (const x of [214, 264]) rect(g, '#7a1a24', x, 96, 42, 62)
  S.bust(hero, FACE_X, FACE_Y, FACE, { v: { mood: 'flat' } })
  const u = FACE / 64
  for (const side of [-1, 1] as const) {
    const eye = bustEye(hero, side)
    const [x, y] = [FACE_X + (eye.x - 32) * u, FACE_Y - FACE + (eye.y + 2.5) * u]
    rect(g, '#8ac8ff', x - 2, y, 4, 60)
    for (let i = 0; i < 4; i++) ell(g, '#e8f8ff', x + side, y + ((40 * t + 13 * i) % 52), 2, 3.4)
  }
  const level = lerp(160, 122, sm(seg(t, 0.4, 2.7)))
  const wave = (x: number): number => level + 1.5 * sin(0.16 * x + 6 * t)
  const surface = Array.from({ length: 11 }, (_, i) => [209 + 10 * i, wave(209 + 10 * i)]).flat()
  poly(g, rgba('#5aa8f0', 0.75), [...surface, 309, 158, 209, 158])
  path(g, '#d8f0ff', 2, surface)
  const x = 232 + 3 * sin(2 * t)
  poly(g, '#ffffff', [x - 12, wave(x) - 3, x + 2, wave(x) - 6, x + 13, wave(x) - 1, x + 4, wave(x) + 4, x - 8, wave(x) + 3])
}

const LABEL = ['МУЗЫКА ДЛЯ', 'ПРОГУЛОК']

/** The sofa is free of charge. Whoever sleeps on it is not. */
function tape(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel blainupan night', night)
  person(S, lookWithout(S.look('gamagyn'), 'mechcase'), 190, 124, 1.3, { rot: -Math.PI / 2, v: { closed: true } })
  const breath = 1.5 * sin(2.6 * t)
  poly(g, '#6a5a9a', [112, 108 - breath, 150, 103 - breath, 194, 108, 198, 138, 108, 140])
  poly(g, '#8a7aba', [112, 108 - breath, 150, 103 - breath, 194, 108, 194, 113, 150, 109 - breath, 112, 114 - breath])
  lighter(g, () => poly(g, 'rgba(160, 190, 255, 0.1)', [20, 94, 120, 94, 240, 240, 0, 240]))
  S.bust(hero, 260, 192, 118, { v: { mood: t > 2.4 ? 'gentle' : 'flat' } })
  rect(g, '#3a2a24', 0, 186, Kit.LW, 54)
  rect(g, '#5a4238', 0, 184, Kit.LW, 5)
  const p = 0.2 + 0.8 * seg(t, 0.4, 2.8)
  cassette(g, 22, 148, 158, 86, LABEL, p)
  const line = p < 0.5 ? 0 : 1
  const px = 40 + Kit.textWidth(g, Kit.typed(LABEL[line], 2 * p - line), 16)
  const py = 178 + 18 * line
  path(g, '#e8e040', 3, [px, py, px + 16, py - 24])
  arm(g, [218, 182, px + 56, py + 16, px + 22, py - 4], 10, ['#f4dcc8', '#34363c', '#1e2024'])
  Kit.speech(g, 96, 62, 'Сон — двести…', seg(t, 1.6, 1.8), -6)
}

function night(g: Context): void {
  Kit.wash(g, '#141a38', '#242a4a')
  rect(g, '#2a3058', 12, 10, 110, 82)
  Kit.clip(g, 16, 14, 102, 74, () => {
    vgrad(g, 14, 88, [
      [0, '#101838'],
      [1, '#2a2a58'],
    ])
    Kit.skyline(g, 92, 13, '#0a0e20', '#f0d070')
    ell(g, '#f4f0d8', 98, 30, 8, 8)
  })
  rect(g, '#2a3058', 65, 14, 3, 76)
  rect(g, '#2a3058', 12, 48, 110, 3)
  rect(g, '#7a5664', 52, 92, 160, 22)
  rect(g, '#5a3a44', 52, 112, 160, 36)
  for (const x of [44, 206]) rect(g, '#4a2e38', x, 100, 12, 50)
  ell(g, '#c8c0d8', 72, 126, 18, 10)
}

/** A cassette whose label is written line by line as `k` runs from 0 to 1. */
function cassette(g: Context, x: number, y: number, w: number, h: number, lines: readonly string[], k: number): void {
  rect(g, '#1a1a20', x, y, w, h)
  rect(g, '#32323c', x + 4, y + 4, w - 8, h - 8)
  rect(g, '#f2eee0', x + 10, y + 8, w - 20, 0.56 * h)
  rect(g, '#d84a3a', x + 10, y + 8, w - 20, 4)
  for (const [i, line] of lines.entries()) {
    caption(g, Kit.typed(line, k * lines.length - i), x + 16, y + 16 + 18 * i, { size: 16, col: '#2a2a3a', shadow: false })
  }
  for (const reel of [0.32, 0.68]) {
    ell(g, '#0e0e12', x + reel * w, y + 0.81 * h, 9, 9)
    ell(g, '#c8ccd4', x + reel * w, y + 0.81 * h, 4, 4)
  }
}
