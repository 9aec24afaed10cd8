// What each Path does behind its emblem, and how it bursts.
import type { Context } from '../../art/canvas.ts'
import { MARGIN } from '../../art/numbers.ts'
import * as Kit from '../../cine/cut-ins/kit.ts'
import type { PathId } from '../../core/elements.ts'

const { eIn, eOut, hx, LH, LW, lerp, lighter, line, rect, rgba, ring, seg, sm } = Kit
const { sin, cos, PI } = Math
const TURN = 2 * PI
const WHITE = '#ffffff'
const RAINBOW = ['#ff5a6a', '#ffa040', '#ffe060', '#7ae08a', '#6ac8ff', '#c08aff']

/** The middle of the sign. */
export const MX = 160
export const MY = 96

/** `t` is the sign's time; `o` runs from 0 to 1 while it bursts. */
type Painter = (g: Context, S: Kit.CineStage, t: number, o: number) => void

export interface PathFx {
  readonly hue: string
  /** The colour in which the sign ends and the act begins, and the share of the burst from which it rises. */
  readonly flash: string
  readonly flashFrom?: number
  readonly sfx: string
  readonly em: (o: number) => readonly [scale: number, alpha: number]
  readonly bg: Painter
  readonly out: Painter
}

/** A place across the whole stage, in either layout. */
export const across = (g: Context, share: number): number => (g._wide ? lerp(-MARGIN, LW + MARGIN, share) : LW * share)

const around = (angle: number, r: number, squash = 1): [number, number] => [MX + r * cos(angle), MY + squash * r * sin(angle)]

/** `n` things fly out from the middle, each to a radius between `near` and `far`. */
function flung(n: number, o: number, near: number, far: number, paint: (x: number, y: number, i: number) => void): void {
  for (let i = 0; i < n; i++) paint(...around(TURN * hx(i, 51, 1), lerp(near, far, hx(i, 51, 2)) * eOut(o)), i)
}

function risingMotes(g: Context, T: number, n: number, seconds: number, col: string): void {
  for (let i = 0; i < n; i++) {
    const phase = (T / seconds + hx(i, 53, 1)) % 1
    rect(g, rgba(col, 0.7 * sin(PI * phase)), Math.round(across(g, hx(i, 53, 2))), Math.round(LH * (1 - phase)), 1, 1)
  }
}

const kite = (g: Context, col: string, size: number): void =>
  Kit.poly(g, col, [0, -0.6 * size, 0.25 * size, 0, 0, 0.4 * size, -0.25 * size, 0])

/** A wall is laid row by row, and parts in the middle. */
function bricks(g: Context, t: number, o: number): void {
  const more = g._wide ? 1 : 0
  g.lineWidth = 1
  for (let row = 0; row < 10; row++) {
    const a = sm(seg(t, 0.04 + 0.05 * row, 0.24 + 0.05 * row))
    g.strokeStyle = rgba('#ffc060', 0.35 * a)
    for (let column = -more; column < 12 + more; column++) {
      const home = -36 + 36 * column + 18 * (row % 2)
      const [x, y] = [Math.round(home + (home + 17 < MX ? -200 : 200) * eIn(o)), LH - 14 - 15 * row]
      rect(g, rgba('#ff9030', 0.07 * a), x, y, 34, 13)
      g.strokeRect(x + 0.5, y + 0.5, 33, 12)
    }
  }
}

function vine(g: Context, b: number, grown: number): void {
  const [x0, y0] = [across(g, b % 2), b < 2 ? 0 : LH]
  const points: number[] = []
  for (let j = 0; j <= 8; j++) {
    const way = (0.62 * grown * j) / 8
    const [x, y] = [lerp(x0, MX, way) + 10 * sin(1.7 * j + b), lerp(y0, MY, way) + 8 * cos(1.3 * j + b)]
    points.push(x, y)
  }
  Kit.path(g, '#4aa860', 2, points)
  for (let j = 2; j <= 8; j += 2) {
    if ((0.62 * grown * j) / 8 <= 0.05) continue
    const [x, y] = points.slice(2 * j)
    Kit.ell(g, '#6ad080', x + 5, y - 3, 5, 2, j + b)
    Kit.flower(g, x, y, 3.5, j, WHITE, 0.9)
  }
  Kit.addGlow(g, points[16], points[17], 12, '#d0ffd8', 0.5)
}

export const PATH_FX: Readonly<Record<PathId, PathFx>> = {
  shyhax: {
    hue: '#ff5a28',
    flash: '#ffd8b0',
    flashFrom: 0.55,
    sfx: 'break',
    em: (o) => [1 + 0.3 * eOut(o), 1 - seg(o, 0.05, 0.4)],
    bg(g, { T }, t) {
      const reach = 190 * eOut(seg(t, 0.1, 0.9))
      lighter(g, () => {
        for (let i = 0; i < 7; i++) {
          const joint = (j: number): number[] => around(0.3 + (TURN * i) / 7 + 0.5 * (hx(i, j, 55) - 0.5), (j / 6) * reach, 0.8)
          Kit.path(g, rgba('#ff8a30', 0.5), 1, [0, 1, 2, 3, 4, 5, 6].flatMap(joint))
        }
        Kit.glow(g, MX, MY, 150, '#ff4a1a', 0.12)
      })
      Kit.embers(g, T, 50, 3, 0, LW, LH)
    },
    out(g, _S, _t, o) {
      lighter(g, () => {
        for (let i = 0; i < 6; i++) Kit.ray(g, rgba(WHITE, 1 - o), 2, MX, MY, TURN * hx(i, 57, 1), 70 * eOut(2.5 * o))
      })
      Kit.shards(g, o, MX, MY, 28, 5, '#ff8a30', 220)
    },
  },
  sasil: {
    hue: '#38c8e8',
    flash: '#d8f8ff',
    flashFrom: 0.5,
    sfx: 'swing',
    em: (o) => [1 - 0.15 * eOut(seg(o, 0.1, 0.3)), 1 - seg(o, 0.2, 0.6)],
    bg(g, { T }, t) {
      // Sights close in on the emblem.
      const k = eOut(seg(t, 0.05, 0.9))
      const ink = rgba('#6ae0ff', 0.5 * k)
      Kit.hStreaks(g, T, 26, 9, -420, '#6ae0ff', 0.35)
      lighter(g, () => {
        for (let i = 0; i < 4; i++) {
          const angle = (i * PI) / 2 + 1.2 * (1 - k)
          const r = lerp(190, 64, k)
          Kit.arc(g, ink, 2, MX, MY, r, r, angle + 0.25, angle + PI / 2 - 0.25)
          Kit.ray(g, ink, 1, ...around(angle, r - 6), angle, i % 2 ? 14 : 170)
        }
      })
    },
    out(g, _S, _t, o) {
      const k = eOut(o / 0.35)
      const [x, y] = [lerp(-40, 360, k), lerp(MY + 60, MY - 60, k)]
      lighter(g, () => {
        Kit.path(g, rgba('#4ad8ff', 0.6), 6, [-40, MY + 60, x, y])
        Kit.path(g, WHITE, 2, [-40, MY + 60, x, y])
      })
      const [back, side] = [8 * cos(2.5), 8 * sin(2.5)]
      Kit.placed(g, x, y, Math.atan2(-120, 400), 1, () => Kit.poly(g, WHITE, [10, 0, back, side, back, -side]))
    },
  },
  nyden: {
    hue: '#5a8aff',
    flash: '#dce8ff',
    sfx: 'scan',
    em: (o) => [1 + 0.5 * eIn(o), 1 - seg(o, 0.4, 0.9)],
    bg(g, { T }) {
      g.fillStyle = rgba('#a8c8ff', 0.22)
      for (let x = -48; x < LW + MARGIN; x += 16) for (let y = 0; y < LH; y += 16) g.fillRect(x, y, 1, 1)
      const ink = rgba('#8ab4ff', 0.45)
      lighter(g, () => {
        for (let i = 0; i < 3; i++) {
          Kit.placed(g, MX, MY, i + (i % 2 ? -0.3 : 0.3) * T, 1, () => Kit.arc(g, ink, 1, 0, 0, 92 + 26 * i, 26 + 9 * i))
        }
        for (let i = 0; i < 36; i++) {
          const angle = (TURN * i) / 36 + 0.4 * T
          Kit.ray(g, ink, 1, ...around(angle, 58), angle, i % 3 ? 4 : 9)
        }
      })
    },
    out(g, _S, _t, o) {
      // One thought runs out into a net of them.
      lighter(g, () => {
        flung(24, o, 60, 210, (x, y) => {
          line(g, rgba('#8ab4ff', 0.5 * (1 - o)), 1, MX, MY, x, y)
          Kit.glow(g, x, y, 7, '#a8c8ff', 0.8)
          rect(g, WHITE, Math.round(x) - 1, Math.round(y) - 1, 2, 2)
        })
      })
    },
  },
  bive: {
    hue: '#ff7ac0',
    flash: '#ffe4f4',
    sfx: 'buff',
    em: (o) => [1 + 0.2 * Math.abs(sin(TURN * o)), 1 - seg(o, 0.6, 1)],
    bg(g, { T }) {
      lighter(g, () => {
        for (let i = 0; i < 5; i++) {
          const phase = (0.55 * T + i / 5) % 1
          ring(g, rgba('#ff8ac8', 0.35 * (1 - phase)), 1, MX, MY, lerp(40, 220, phase))
        }
      })
      risingMotes(g, T, 24, 5, '#ffe0f0')
    },
    out(g, _S, _t, o) {
      // A chord: three waves, and notes on them.
      const ink = rgba('#ffe0f0', 1 - seg(o, 0.6, 1))
      lighter(g, () => {
        for (let i = 0; i < 3; i++) ring(g, rgba('#ff9ad0', 0.8 * (1 - o)), 5 - i, MX, MY, 230 * eOut(o - 0.14 * i))
      })
      flung(16, o, 60, 190, (x, y) => {
        Kit.ell(g, ink, x, y, 3, 2.2, -0.4)
        Kit.path(g, ink, 1, [x + 2.5, y, x + 2.5, y - 10, x + 7, y - 7])
      })
    },
  },
  zebrath: {
    hue: '#7a48e0',
    flash: '#d4bcff',
    sfx: 'rift',
    em: (o) => [1 - eOut(seg(o, 0, 0.55)), 1],
    bg(g, { T }, _t, o) {
      for (let i = 0; i < 80; i++) {
        const phase = (T / 2.5 + hx(i, 59, 1)) % 1
        const [x, y] = around(TURN * hx(i, 59, 2), (180 + 60 * hx(i, 59, 3)) * (1 - phase) * (1 - eIn(o)), 0.75)
        rect(g, rgba('#c8a0ff', 0.6 * phase), Math.round(x), Math.round(y), 2, 2)
      }
      Kit.vignette(g, 0.75)
    },
    out(g, _S, _t, o) {
      // The emblem falls into a point, and the dark opens from it.
      const r = 8 * eOut(4 * o) + 240 * eIn(seg(o, 0.3, 1))
      Kit.addGlow(g, MX, MY, 30 + 1.5 * r, '#9a60ff', 0.8 * eOut(4 * o))
      Kit.ell(g, '#020006', MX, MY, r, r)
      ring(g, '#f0e0ff', 1.5, MX, MY, r)
    },
  },
  glaiqua: {
    hue: '#ffa838',
    flash: '#ffecc0',
    sfx: 'shield',
    em: (o) => [1 + 0.14 * sin(PI * seg(o, 0, 0.4)), 1 - seg(o, 0.6, 1)],
    bg: (g, _S, t, o) => bricks(g, t, o),
    out(g, { T }, _t, o) {
      // Light through the gap in the wall.
      const half = 6 + 200 * eIn(o)
      lighter(g, () =>
        Kit.hgrad(g, MX - half, MX + half, 0, LH, [
          [0, rgba('#ffb040', 0)],
          [0.5, rgba('#ffe0a0', 0.7 * eOut(3 * o))],
          [1, rgba('#ffb040', 0)],
        ]),
      )
      Kit.hexShield(g, MX, MY, 50 + 130 * eOut(o), 1 - o, T, '#ffc060')
    },
  },
  gadrates: {
    hue: '#48c878',
    flash: '#e4ffe0',
    sfx: 'heal',
    em: (o) => [1 + 0.35 * sm(o), 1 - seg(o, 0.4, 0.9)],
    bg(g, { T }, t) {
      for (let b = 0; b < 4; b++) vine(g, b, eOut(seg(t, 0.05, 1)))
      risingMotes(g, T, 20, 4, '#c8ffd0')
    },
    out: (g, _S, _t, o) =>
      flung(18, o, 60, 220, (x, y, i) =>
        Kit.flower(g, x, y, 4 + 3 * hx(i, 51, 3), 5 * o + i, i % 2 ? '#c8ffd0' : '#9af0b0', 1 - seg(o, 0.6, 1)),
      ),
  },
  vagren: {
    hue: '#78b8ff',
    flash: '#e8f4ff',
    sfx: 'sparkle',
    em: (o) => [1 + 0.15 * eOut(o), 1 - seg(o, 0.15, 0.6)],
    bg(g, { T }, t) {
      const k = eOut(seg(t, 0.05, 0.9))
      for (let i = 0; i < 16; i++) {
        const phase = (0.12 * T + hx(i, 61, 1)) % 1
        const a = (0.18 + 0.3 * sin(PI * phase)) * k
        const size = 10 + 18 * hx(i, 61, 3)
        Kit.placed(g, across(g, hx(i, 61, 2)), lerp(LH, -40, phase), 0.3 * T + i, 1, () => {
          kite(g, rgba('#a8d8ff', a), size)
          Kit.poly(g, rgba(WHITE, a), [0, -0.6 * size, 0.25 * size, 0, 0, 0])
        })
      }
      lighter(g, () => {
        for (let i = 0; i < 3; i++) ring(g, rgba('#a8d8ff', (0.12 + 0.06 * sin(2 * T + i)) * k), 1, MX, MY, 60 + 30 * i)
        Kit.glow(g, MX, MY, 140, '#5a9aff', 0.1 * k)
      })
    },
    out: (g, _S, _t, o) =>
      flung(22, o, 30, 150, (x, y, i) => {
        const col = rgba(i % 2 ? '#d8f0ff' : '#a8d8ff', 1 - seg(o, 0.4, 1))
        Kit.placed(g, x, y - 60 * o, 0, 1, () => kite(g, col, 2 * (3 + 5 * hx(i, 51, 3))))
      }),
  },
  glaiklor: {
    hue: '#ff6ab0',
    flash: '#fff0f8',
    sfx: 'cheer',
    em: (o) => [1 + 0.3 * sin(3 * PI * o) * (1 - o), 1 - seg(o, 0.6, 1)],
    bg(g, { T }, t) {
      const k = eOut(seg(t, 0.05, 0.9))
      lighter(g, () => {
        for (let i = 0; i < 3; i++) {
          ring(g, rgba('#ff8ac8', (0.2 + 0.1 * sin(4 * T + i)) * k), 1, MX, MY, 56 + 28 * i + 4 * sin(3 * T + i))
        }
        Kit.glow(g, MX, MY, 140, '#ff6ab0', 0.12 * k)
      })
      for (let i = 0; i < 46; i++) {
        const phase = (T * (0.16 + 0.12 * hx(i, 63, 1)) + hx(i, 63, 2)) % 1
        const x = Math.round(across(g, hx(i, 63, 3)) + 8 * sin(2 * T + i))
        const col = rgba(RAINBOW[i % 6], (0.45 + 0.4 * sin(PI * phase)) * k)
        rect(g, col, x, Math.round(LH * phase), Math.round(1 + 3 * Math.abs(cos(6 * T + i))), 2)
      }
    },
    out: (g, _S, _t, o) =>
      flung(36, o, 40, 210, (x, y, i) => {
        const size = 2 + Math.round(2 * hx(i, 51, 3))
        rect(g, rgba(RAINBOW[i % 6], 1 - seg(o, 0.5, 1)), Math.round(x), Math.round(y + 50 * o * o), size, i % 3 ? 2 : size)
      }),
  },
}

export const fxOf = (path: PathId | undefined): PathFx => (path && PATH_FX[path]) || PATH_FX.shyhax
