// Shots among the roots of the mast: the gardener, the general's answer, the spear and the garden.
import { ell, eOut, flash, glow, hx, lerp, lighter, line, poly, rect, rgba, seg, sm } from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import type { CineStage } from '../../stage.ts'
import { LOW } from '../pieces.ts'
import { bloom, burst, limb, sized, TURN } from './brush.ts'

const GREEN = '#7aff9a'

/** A living root from the ground toward a point, `k` of its length. */
function tendril({ g, T }: CineStage, i: number, x0: number, y0: number, x1: number, y1: number, k: number): void {
  if (k <= 0) return
  const pts: number[] = []
  for (let n = 0; n <= 18; n++) {
    const way = (n / 18) * k
    const bend = Math.sin(Math.PI * way) * (18 + 10 * hx(i, 1, 93)) * (i % 2 ? 1 : -1)
    pts.push(lerp(x0, x1, way) + bend + 2 * Math.sin(2 * T + 5 * way + i) * way, lerp(y0, y1, way) - 14 * Math.sin(Math.PI * way))
  }
  limb(g, '#04140a', pts, 15, 4)
  limb(g, '#2c5a34', pts, 12, 2)
  limb(g, '#78b060', pts, 4, 1)
  for (const n of [5, 9, 13]) ell(g, '#a8f078', pts[2 * n] + 4, pts[2 * n + 1] - 3, 4 * k, 2 * k, -0.5)
  const [x, y] = pts.slice(-2)
  lighter(g, () => glow(g, x, y, 10, '#c8ff90', 0.7))
}

/** She rises in the face that she took, and the ship's wood comes up to meet her. */
export const called: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_rootsbg', T)
  const k = sm(t / 2.6)
  const y = lerp(226, 170, k)
  bloom(g, 160, y - 44, 50 + 70 * k, GREEN, '#d8ffc0', 0.3 + 0.6 * k)
  for (let i = 0; i < 8; i++) {
    if (i % 2) tendril(S, i, 10 + 43 * i, 214, 160 + (i - 3.5) * 7, y - 18 - 5 * (i % 3), k)
  }
  S.fig('taiplo', 160, y, { tint: '#3ad86a', ta: 0.3 * k })
  for (let i = 0; i < 8; i++) {
    if (i % 2 === 0) tendril(S, i, 10 + 43 * i, 218, 160 + (i - 3.5) * 8, y - 4 - 6 * (i % 3), k)
  }
}

/** What the face was worn over. */
export const gardener: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_rootsbg', T)
  const k = sm(t / 2.8)
  bloom(g, 160, 150, 60 + 110 * k, GREEN, '#e0ffc8', 0.35 + 0.5 * k)
  sized(g, 160, lerp(270, 220, k), lerp(120, 220, k) / 220, () =>
    S.foe('thequenes', 0, 0, 220, { tint: '#000000', ta: lerp(0.9, 0.2, k) }),
  )
  flash(g, '#c8ffd0', 0.9 * (1 - t / 0.3))
}

/** A general who has nowhere left to put this war off to. */
export const general: ShotPainter = (S) => {
  const { g, T } = S
  S.bg('lf_rootsbg', T)
  S.bust('klehogyth', 160, LOW, 150, { tint: '#2a0a5a', ta: 0.4 })
  lighter(g, () => {
    for (let i = 0; i < 16; i++) {
      const angle = (i * TURN) / 16 + 0.8 * T
      const [x, y] = [160 + 104 * Math.cos(angle), 132 + 48 * Math.sin(angle)]
      glow(g, x, y, 9, '#a060ff', 0.9)
      rect(g, '#f0d8ff', Math.round(x) - 1, Math.round(y) - 1, 2, 2)
    }
  })
}

/** It watches whoever comes near what it guards. */
export const redEye: ShotPainter = (S) => {
  const { g, T } = S
  S.bg('lf_void', T)
  const [x, y] = [160, 120]
  lighter(g, () => {
    glow(g, x, y, 70 + 6 * Math.sin(4 * T), '#ff2a20', 0.85)
    for (let i = 0; i < 12; i++) {
      const angle = (i * TURN) / 12 + 0.4 * T
      const [c, s] = [Math.cos(angle), Math.sin(angle)]
      poly(g, rgba('#ff4a30', 0.5), [
        x + 24 * c - 5 * s,
        y + 24 * s + 5 * c,
        x + 100 * c,
        y + 100 * s,
        x + 24 * c + 5 * s,
        y + 24 * s - 5 * c,
      ])
    }
  })
  ell(g, '#ff8a30', x, y, 28, 28)
  ell(g, '#080206', x, y, 25, 25)
}

/** A spear of water against somebody who cannot end. */
export const spear: ShotPainter = (S) => {
  const { g, t, T } = S
  const k = eOut(t / 0.5)
  S.bg('lf_rootsbg', T)
  S.foe('thequenes2', 192, 226, 236, { flash: 1 - t / 0.8 })
  const [x, y] = [lerp(20, 104, k), lerp(84, 158, k)]
  const heart = [186, 130] as const
  bloom(g, heart[0], heart[1], 20 + 70 * seg(t, 0.35, 1.6), '#4affc0', '#ffe070', seg(t, 0.3, 0.7))
  lighter(g, () => {
    line(g, rgba('#6affd0', 0.5), 6, x - 26, y - 96, heart[0], heart[1])
    line(g, '#d8fff0', 2, x - 26, y - 96, heart[0], heart[1])
  })
  S.fig('drefledux', x, y, { rot: -0.3 })
  flash(g, '#ffffff', 1 - t / 0.25)
}

/** She lets go of everything that she had to be. */
export const rest: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_rootsbg', T)
  const k = sm(t / 3.2)
  S.foe('thequenes2', 160, 226 + 60 * k, 200, { a: lerp(1, 0.3, k), tint: '#000000', ta: 0.5 })
  burst(g, k, 40, 160, 150, 110, ['#b88aff', '#d8ffc0', '#f0e0ff'], 70)
}

const TRUNK = Array.from({ length: 17 }, (_, i) => [160, 222 - 6 * i]).flat()
/** Where each branch leaves the trunk, and where it ends. */
const BRANCHES = [
  [176, 72, 96],
  [150, 100, 58],
  [132, 142, 42],
  [126, 184, 40],
  [146, 222, 62],
  [170, 250, 100],
] as const

/** The first tree of a garden that was promised three thousand years ago. */
export const garden: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_rootsbg', T)
  const k = sm(t / 2.2)
  const branches = BRANCHES.map(([fork, x, y]) =>
    Array.from({ length: 11 }, (_, n) => {
      const way = (n / 10) * k
      return [lerp(160, x, way ** 1.3), lerp(fork, y, way) + 8 * Math.sin(Math.PI * way)]
    }).flat(),
  )
  for (const [col, more] of [
    ['#1c100c', 3],
    ['#6a4630', 0],
  ] as const) {
    limb(g, col, TRUNK, 34 + more, 10 + more)
    for (const branch of branches) limb(g, col, branch, 10 + more, 2 + more)
  }
  lighter(g, () => {
    for (const branch of branches) {
      const [x, y] = branch.slice(-2)
      glow(g, x, y, 18, '#c8ffa0', 0.9 * k)
    }
  })
}
