// Fogor on television: society looks at her manners, she looks at the stars.
import type { Context } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, ell, hx, lerp, path, person, rect, rgba, ring, seg, addGlow, vgrad } = Kit
const { sin } = Math

// The painters are function declarations further down, which are hoisted, so the list can name
// them here. Each `t` in them runs within the `len` of its own shot, so a shorter `len` can cut
// off a late step such as the falling star at 2 to 2.5.
Kit.SHOWS.fogor = [
  {
    key: 'society',
    ch: '07',
    len: 2.8,
    light: '#f2c890',
    fx: { noise: 0.06, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: society,
  },
  {
    key: 'observatory',
    ch: '33',
    len: 3,
    light: '#a080ff',
    fx: { noise: 0.06, chroma: 1, wobble: 0.3, hum: 0.5 },
    paint: observatory,
  },
  { key: 'balcony', ch: '', len: 3.6, light: '#b0c0ff', fx: { noise: 0.02, wobble: 0.15 }, paint: balcony },
]

/**
 * Each row holds the figure, its x, the remark, the x and y of the bubble, and the bubble's tail.
 */
const RELATIVES = [
  ['townsman', 50, 'Спину прямо!', 56, 34, -6],
  ['townswoman', 104, 'Вилка не та!', 116, 74, -4],
  ['townsman', 268, 'Улыбку тише!', 262, 40, 6],
] as const

/** The whole family loves her, and has remarks. */
function society(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel fogor salon', salon)
  person(S, hero, 160, 206, 1.25)
  // Everyone right of the hero at 160 is mirrored, here only the one at 268.
  for (const [who, x] of RELATIVES) person(S, who, x, 206, 1.05, { flip: x > 160 })
  // A second loop, so that the bubbles lie over all the figures.
  for (const [i, [, , text, x, y, tail]] of RELATIVES.entries()) {
    // The bubbles open one after another at 0.3, 0.7 and 1.1, each within 0.15.
    Kit.speech(g, x, y, text, seg(t, 0.3 + 0.4 * i, 0.45 + 0.4 * i), tail)
  }
  rect(g, '#241014', 0, 210, Kit.LW, 30)
  rect(g, '#d8a848', 0, 210, 6, 30)
  caption(g, 'СВЕТСКАЯ ХРОНИКА', 14, 216, { size: 17, col: '#f2d8a0' })
}

function salon(g: Context): void {
  Kit.wash(g, '#5a1c24', '#34101a')
  for (let i = 0; i < 5; i++) {
    rect(g, '#7a2c34', 20 + 64 * i, 30, 40, 130)
    rect(g, '#d8a848', 20 + 64 * i, 30, 40, 5)
  }
  for (const x of [60, 160, 260]) {
    rect(g, '#d8a848', x - 1, 0, 2, 18)
    rect(g, '#f2d8a0', x - 12, 18, 24, 4)
    addGlow(g, x, 30, 40, '#ffe0a0', 0.4)
  }
  Kit.ground(g, 170, '#6a3a2c', '#44201c', '#34161a')
}

/** The telescope finds a cloud. The camera finds who has found it. */
function observatory(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const green = '#a0f0c0'
  bgLayer(g, 'channel fogor nebula', nebula)
  const k = eOut(seg(t, 0.2, 1.2))
  // The sight glides from (240, 60) to (150, 120), which is the middle of the nebula's largest
  // glow, and arrives at 1.2, just when the cloud's name appears.
  const [x, y] = [lerp(240, 150, k), lerp(60, 120, k)]
  ring(g, green, 1, x, y, 30)
  // Four ticks run from 34 to 44 off the centre, which leaves a gap of 4 around the ring of radius
  // 30.
  for (const [dx, dy] of [
    [1, 0],
    [-1, 0],
    [0, 1],
    [0, -1],
  ])
    path(g, green, 1, [x + 34 * dx, y + 34 * dy, x + 44 * dx, y + 44 * dy])
  caption(g, 'ТЕЛЕСКОП «НЬЮЛ ИМАН»', 12, 10, { size: 14, col: green, shadow: false })
  if (t > 1.2) caption(g, 'ПРЕДЗВЁЗДНОЕ ОБЛАКО · 100 А.Е.', 12, 28, { size: 12, col: green, shadow: false })
  const up = eOut(seg(t, 1.6, 1.9))
  // The panel slides up from y 256 to 136 and is left out until it starts to move.
  if (up > 0) controls(S, hero, 200, 136 + 120 * (1 - up))
}

function nebula(g: Context): void {
  rect(g, '#04040c', 0, 0, Kit.LW, Kit.LH)
  addGlow(g, 150, 120, 120, '#7040e0', 0.75)
  addGlow(g, 116, 98, 70, '#f060b0', 0.6)
  addGlow(g, 196, 142, 80, '#4080ff', 0.6)
  addGlow(g, 150, 120, 30, '#ffffff', 0.5)
  for (let i = 0; i < 70; i++) {
    rect(g, rgba('#ffffff', 0.3 + 0.7 * hx(i, 1, 100)), Kit.LW * hx(i, 2, 100), Kit.LH * hx(i, 3, 100), 1, 1)
  }
}

/** She sits at the desk from which the telescope is led. */
function controls(S: Kit.CineStage, hero: Kit.Look, x: number, y: number): void {
  const { g, t } = S
  const [w, h] = [104, 80]
  // The frame is a larger rectangle beneath, of which a border of 2 stays visible around the
  // picture.
  rect(g, '#a0f0c0', x - 2, y - 2, w + 4, h + 4)
  // The clip keeps the figure inside the little screen. The lamp and the caption come after it and
  // lie on top.
  Kit.clip(g, x, y, w, h, () => {
    rect(g, '#1c2440', x, y, w, h)
    rect(g, '#2c3858', x, y + 66, w, 14)
    rect(g, '#4a5a84', x + 56, y + 50, 36, 26)
    rect(g, '#70d0f0', x + 60, y + 54, 28, 10)
    person(S, hero, x + 36, y + 76, 0.6)
  })
  if (Kit.blink(t)) ell(g, '#ff3030', x + 96, y + 8, 3, 3)
  caption(g, 'КАМ: НАБЛЮДЕНИЕ', x + 4, y + 2, { size: 9, col: '#a0f0c0', shadow: false })
}

/**
 * Painted around the origin, where the tripod's top will be, so a turn swings the tube about that
 * point: 14 behind it and 42 ahead.
 */
const paintedTelescope = Kit.prop((g, { col }: { col: string }) => {
  rect(g, dark(col, 0.3), -14, -3, 8, 6)
  rect(g, col, -6, -5, 40, 10)
  rect(g, light(col, 0.3), -6, -4, 40, 2)
  rect(g, light(col, 0.3), 34, -6, 8, 12)
})

/** Its tripod's top is at the point. */
function telescope(g: Context, x: number, y: number, s: number, rot: number, col: string): void {
  // The legs are drawn apart from the tube, since they scale with it but must not turn with it,
  // and first, so that the tube covers the joint.
  for (const foot of [-12, 12, 0]) path(g, '#4a2c18', 3 * s, [x, y, x + foot * s, y + 30 * s])
  paintedTelescope(g, x, y, { s, rot, col })
}

/** The party is hers. So is the night outside. */
function balcony(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  vgrad(g, 0, 200, [
    [0, '#060a1c'],
    [0.8, '#1c2c5c'],
  ])
  for (let i = 0; i < 60; i++) {
    const size = hx(i, 5, 101) > 0.9 ? 2 : 1
    // Only the sine depends on `t`, so the stars keep their places and sizes and just twinkle.
    // Each has its own speed, and `+ i` shifts the phase so that they do not blink together.
    const a = (0.3 + 0.7 * hx(i, 1, 101)) * (0.5 + 0.5 * sin(t * (1 + 3 * hx(i, 4, 101)) + i))
    rect(g, rgba('#ffffff', a), Kit.LW * hx(i, 2, 101), 140 * hx(i, 3, 101), size, size)
  }
  const u = seg(t, 2, 2.5)
  // One falling star crosses from (80, 30) to (200, 70) and fades on its way. The strict bounds
  // keep it from standing still before and after the flight.
  if (u > 0 && u < 1) {
    const [x, y] = [80 + 120 * u, 30 + 40 * u]
    Kit.lighter(g, () => path(g, rgba('#ffffff', 1 - u), 2, [x, y, x - 20, y - 10]))
  }
  // The terrace goes over the sky and paints only the house, the railing and the floor, so the
  // moving stars show through the rest.
  bgLayer(g, 'channel fogor balcony', terrace)
  person(S, hero, 150, 200, 0.85)
  telescope(g, 196, 150, 1.1, -0.7, '#c8a050')
}

function terrace(g: Context): void {
  rect(g, '#3c2c34', 0, 0, 70, 192)
  vgrad(
    g,
    30,
    100,
    [
      [0, '#ffe0a0'],
      [1, '#f0a860'],
    ],
    12,
    44,
  )
  for (const x of [20, 34, 48]) ell(g, '#5a2c1c', x, 92, 6, 8)
  rect(g, '#2a1a1c', 33, 30, 2, 70)
  addGlow(g, 34, 65, 70, '#ffc070', 0.35)
  rect(g, '#8088a8', 66, 186, 254, 6)
  for (let i = 0; i < 14; i++) rect(g, '#6c7494', 66 + 18 * i, 158, 4, 30)
  // The top rail comes after the posts, which start at 158, and hides their upper ends.
  rect(g, '#9ca4c4', 66, 156, 254, 5)
  rect(g, '#3c4468', 0, 192, Kit.LW, 48)
  rect(g, '#525c84', 0, 192, Kit.LW, 2)
}
