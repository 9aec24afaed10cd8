// Shots of the water court: a sword at its altar, the horns under a hat, and the sea that knows who closed it.
import type { Context } from '../../../art/canvas.ts'
import { MARGIN } from '../../../art/numbers.ts'
import type { Look } from '../../../art/people/look.ts'
import { bgLayer } from '../../kit/pictures.ts'
import { ell, eOut, flash, glow, hx, LH, LW, lerp, lighter, line, poly, rect, rgba, seg, sm, vgrad, vignette } from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import { bloom, floorLines, footing, orbiting, ripples, sized, standing } from './brush.ts'

const JADE = '#4affc0'
const PALE = '#d8fff0'

const HATTED: Look = { acc: ['naginata:#dfe8ee', 'beltstrap:#5a4a3a', 'ushanka:#2c3c68'] }

/** He strikes at the spear, not at the one who holds it. */
export const lunge: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_altar', T)
  standing(S, 'veklaith', 96, 206, { v: HATTED })
  const k = eOut(seg(t, 1.1, 1.4))
  const x = lerp(292, 176, k)
  standing(S, 'skazhegy', x, 206, { flip: true, tint: '#5a1018', ta: 0.2 })
  const cut = seg(t, 1.2, 1.36)
  if (cut > 0) {
    const fade = 1 - seg(t, 1.5, 2.3)
    lighter(g, () => {
      glow(g, 116, 150, 20 + 60 * seg(t, 1.2, 2.2), '#ff3a2a', 0.6)
      for (const [w, a] of [
        [5, 0.25],
        [2, 0.95],
      ] as const) {
        g.strokeStyle = rgba('#f4fbff', a * fade)
        g.lineWidth = w
        g.beginPath()
        g.ellipse(142, 152, 44, 52, 0.2, -0.9, -0.9 - 2.5 * cut, true)
        g.stroke()
      }
    })
  }
  if (t >= 1.2) flash(g, '#ffffff', 0.9 * (1 - seg(t, 1.2, 1.45)))
}

/** Whom the water has always known. */
export const horns: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_altar', T)
  const k = sm(seg(t, 1, 2.3))
  ripples(g, t, 4, 160, 203, 34, 136, JADE, 0.24)
  bloom(g, 160, 150, 50 + 50 * k, JADE, PALE, 0.3 + 0.5 * k)
  footing(g, 160, 204)
  if (k < 1) S.fig('veklaith', 160, 204, { a: 1 - k ** 2 })
  if (k > 0) S.fig('drefledux', 160, 204, { a: k })
  orbiting(g, T, 40, 160, 150, [78, 52], PALE, 0.4 + 0.6 * k)
}

/** A sabre that flies by itself, its point ahead. */
function sabre(g: Context, x: number, y: number, turn: number, s: number): void {
  g.save()
  g.translate(x, y)
  g.rotate(turn)
  g.scale(s, s)
  poly(g, '#3a5a8a', [-4, -2.4, 20, -3, 33, 0.6, 20, 3, -4, 2.4])
  poly(g, '#eaf6ff', [-4, -1.4, 20, -2, 31, 0.4, 20, 1.6, -4, 1.4])
  rect(g, '#ffffff', -3, -1, 22, 1)
  rect(g, '#e0a840', -7, -5, 3, 10)
  rect(g, '#8a4a28', -15, -1.5, 8, 3)
  ell(g, '#e0a840', -16, 0, 2, 2)
  g.restore()
  lighter(g, () => glow(g, x, y, 20 * s, '#9ad8ff', 0.4))
}

/** Four of his swords have come along to the arrest. */
export const lieutenant: ShotPainter = (S) => {
  const { g, T } = S
  S.bg('lf_altar', T)
  lighter(g, () => glow(g, 160, 144, 104, '#9ad8ff', 0.5))
  const swords = [0, 1, 2, 3].map((i) => 1.4 * T + (i * Math.PI) / 2)
  const fly = (front: boolean): void => {
    for (const angle of swords) {
      const depth = Math.sin(angle)
      if (depth > 0 !== front) continue
      const [x, y] = [160 + 70 * Math.cos(angle), 146 + 26 * depth]
      sabre(g, x, y, Math.atan2(26 * Math.cos(angle), -70 * depth), 0.95 + 0.2 * depth)
    }
  }
  fly(false)
  standing(S, 'bigar', 160, 206, { s: 1.15 })
  fly(true)
}

/** The water carries him, and listens. */
export const heir: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_ocean', T)
  const k = seg(t, 0, 3)
  ripples(g, t, 4, 160, 196, 36, 170, JADE, 0.22)
  bloom(g, 160, 150, 34 + 70 * k, JADE, PALE, 0.35 + 0.4 * k)
  S.fig('drefledux', 160, 197)
  orbiting(g, T, 30, 160, 140, [88, 56], PALE)
}

const FALL = { deep: '#0c5a68', mid: '#1c98a0', light: '#8af4e8' }

/** Water that falls between two columns, its bright edge on the side of the gap. */
function fall(g: Context, t: number, x0: number, x1: number, foot: number, inner: number): void {
  if (x1 - x0 <= 0) return
  vgrad(
    g,
    0,
    foot,
    [
      [0, FALL.deep],
      [0.6, FALL.mid],
      [1, '#5ad0cc'],
    ],
    x0,
    x1 - x0,
  )
  for (let i = 0; i < 70; i++) {
    const x = Math.round(160 + (hx(i, 1, 87) - 0.5) * 440)
    if (x < x0 + 1 || x > x1 - 2) continue
    const long = 24 + 50 * hx(i, 2, 87)
    const y = ((hx(i, 3, 87) * 300 + t * (120 + 110 * hx(i, 4, 87))) % (foot + long)) - long
    rect(
      g,
      rgba(i % 3 ? FALL.light : '#ffffff', 0.22 + 0.3 * hx(i, 5, 87)),
      x,
      Math.max(0, y),
      i % 4 ? 1 : 2,
      Math.min(long, foot - Math.max(0, y)),
    )
  }
  for (const [w, a] of [
    [5, 0.3],
    [2, 0.9],
  ] as const) {
    rect(g, rgba('#e8fffa', a), inner > x0 ? x1 - w : x0, 0, w, foot)
  }
  for (let i = 0; i < 40; i++) {
    const x = x0 + (x1 - x0) * hx(i, 6, 87)
    ell(g, rgba('#e8fffa', 0.4), x, foot - 1 + 3 * hx(i, 7, 87), 5 + 3 * Math.sin(5 * t + i), 2.4)
  }
}

/** The sea steps aside. */
export const parting: ShotPainter = (S) => {
  const { g, t, T } = S
  vgrad(g, 0, 170, [
    [0, '#041428'],
    [1, '#12506a'],
  ])
  vgrad(g, 170, LH, [
    [0, '#2c3c4c'],
    [1, '#4a6070'],
  ])
  floorLines(g, '#6ae8ff', 170, 0.4)
  const gap = 170 * sm(t / 3.2)
  const edge = g._wide ? MARGIN : 0
  // In the wide layout the walls have further to go.
  const half = gap * (1 + edge / 160)
  if (gap < 160) {
    fall(g, T, -edge, 160 - half, 178, 160)
    fall(g, T, 160 + half, LW + edge, 178, 0)
  }
  bloom(g, 160, 150, 70, JADE, PALE, 0.55)
  standing(S, 'drefledux', 160, 204)
}

/** A post with a lantern of jade on the causeway's edge. */
const lantern = (g: Context, x: number, y: number, s: number, t: number): void =>
  sized(g, x, y, s, () => {
    ell(g, rgba('#02040a', 0.4), 0, 0, 9, 2.4)
    rect(g, '#2a3a48', -2, -50, 5, 50)
    rect(g, '#6a8494', -2, -50, 1, 50)
    poly(g, '#2a3a48', [-9, -64, 0, -72, 10, -64])
    rect(g, '#1c6a5c', -6, -64, 13, 14)
    rect(g, '#a8ffe0', -4, -62, 9, 10)
    lighter(g, () => glow(g, 0, -57, 26, JADE, 0.7 + 0.08 * Math.sin(4 * t + x)))
  })

/** Each wall of water is a wedge, lowest where the way ends: its top and its foot so far from the middle. */
const wedge = (way: number): readonly [top: number, foot: number] => [72 - 0.6 * (way - 30), 112 + 1.07 * (way - 30)]

/** The causeway with its walls, as far as they stand still. */
function wayDown(g: Context): void {
  const rim = 160 + (g._wide ? MARGIN : 0)
  vgrad(g, 0, LH, [
    [0, '#061a3c'],
    [0.5, '#14567c'],
    [1, '#0a2c4c'],
  ])
  lighter(g, () => glow(g, 160, 62, 110, '#d8fff8', 0.6))
  for (const side of [-1, 1]) {
    const at = (x: number): number => 160 + side * x
    const shade = g.createLinearGradient(at(30), 0, at(rim), 0)
    shade.addColorStop(0, '#5ac8d0')
    shade.addColorStop(0.35, FALL.mid)
    shade.addColorStop(1, FALL.deep)
    g.fillStyle = shade
    g.beginPath()
    for (const [x, y] of [
      [30, 72],
      [rim, wedge(rim)[0]],
      [rim, LH],
      [150, LH],
      [30, 112],
    ]) {
      g.lineTo(at(x), y)
    }
    g.fill()
    for (let i = 0; i < 60; i++) {
      const way = 30 + (rim - 30) * hx(i, 1, 89) ** 0.8
      const [top, foot] = wedge(way)
      rect(g, rgba(i % 2 ? FALL.deep : '#48c8c8', 0.3), at(way), top, 1 + 7 * (way / 160), foot - top)
    }
    line(g, '#e8fffa', 1.5, at(30), 72, at(rim), wedge(rim)[0])
  }
  poly(g, '#3a4a58', [134, 108, 186, 108, 304, LH, 16, LH])
  poly(g, '#7a92a0', [138, 108, 182, 108, 292, LH, 28, LH])
  for (let i = 0; i < 9; i++) {
    const k = (i / 9) ** 1.9
    const y = Math.round(108 + 132 * k)
    rect(g, '#4c6070', 138 - 110 * k, y, 44 + 220 * k, 1 + k)
    const shift = i % 2 ? 0.3 : 0.62
    rect(g, '#4c6070', 138 - 110 * k + shift * (44 + 220 * k), y, 1 + k, 132 * (((i + 1) / 9) ** 1.9 - k))
  }
}

/** The way down, between two walls of water. */
export const causeway: ShotPainter = (S) => {
  const { g, T } = S
  bgLayer(g, 'lf_causeway', wayDown)
  const far = 130 + (g._wide ? MARGIN : 0)
  for (const side of [-1, 1]) {
    for (let i = 0; i < 80; i++) {
      const way = 30 + far * hx(i, 1, 90) ** 0.8
      const near = way / 160
      const [top, foot] = wedge(way)
      const long = (20 + 60 * hx(i, 2, 90)) * near
      const y = top + ((hx(i, 3, 90) * 300 + T * (70 + 150 * near)) % (foot - top + long)) - long
      const from = Math.max(top, y)
      rect(
        g,
        rgba(i % 4 ? FALL.light : '#ffffff', 0.2 + 0.35 * hx(i, 4, 90)),
        160 + side * way,
        from,
        near > 0.6 ? 2 : 1,
        Math.min(foot, y + long) - from,
      )
    }
    for (let i = 0; i < 36; i++) {
      const way = 30 + far * (i / 36)
      const r = 2 + 7 * (way / 160)
      ell(g, rgba('#e8fffa', 0.35), 160 + side * way, wedge(way)[1] - 1, r, 0.5 * r + Math.sin(5 * T + 2 * i))
    }
  }
  for (const side of [-1, 1]) lantern(g, 160 + 42 * side, 136, 0.7, T)
  for (const side of [-1, 1]) lantern(g, 160 + 92 * side, 190, 1, T)
  standing(S, 'drefledux', 160, 202)
  vignette(g, 0.4, '#02101c')
}
