// Gabesku walks down the ranks of her guard, and the wind reports to her with the pass.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eOut, lerp, seg } = Kit
const { sin, cos } = Math
const NAVY = '#141c40'
const COLOURS = ['#f4f6fc', '#2c58c8'] as const

const blizzard = (g: Context, T: number, n: number): void => Kit.snowfall(g, T, n, 9, { speed: 34, wind: 150, streak: true })

const review: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('city', T)
  Kit.flag(g, T, 18, 42, 52, 32, COLOURS)
  Kit.flag(g, T + 1, 256, 42, 52, 32, COLOURS)
  for (const [y, left, ta] of [
    [176, 44, 0.7],
    [188, 30, 0.4],
  ]) {
    for (let i = 0; i < 9; i++) {
      Kit.shadow(g, left + 30 * i, y - 1, 16)
      S.sprite('guard', 'down', 0, left + 30 * i, y, { tint: NAVY, ta })
    }
  }
  const x = lerp(10, 220, k / 1.5)
  Kit.shadow(g, x, 203, 18)
  S.sprite(P.look, 'right', Math.floor(7 * k) % 4, x, 204)
  blizzard(g, T, 60)
}

const report: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#3c4c74'],
    [1, '#9cb0cc'],
  ])
  for (let i = 0; i < 4; i++) {
    const from = 3 * T + 1.6 * i
    Kit.arc(g, Kit.rgba('#c8ffe8', 0.5 - 0.08 * i), 2, 130, 110, 54 + 30 * i, 30 + 18 * i, from, from + 1.8)
  }
  blizzard(g, T, 170)
  S.bust(P.look, 208, Kit.BASELINE, 172, { v: k >= 0.5 && k < 0.8 ? { closed: true } : undefined })
  const left = 1 - eOut(k / 0.55)
  const x = lerp(116, Kit.across(g, 0) - 20, left) + 24 * left * cos(14 * k)
  const y = 98 + 16 * left * sin(14 * k) + (1 - left) * sin(3 * T)
  Kit.spark(g, 116, 98, 16, '#ffffff', 1 - seg(k, 0.55, 0.8))
  Kit.pass(g, P, x, y, { s: 2, spin: 16 * left, rot: -0.2 - left, glow: 0.6 })
}

const commander: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    S.soft('city', T, {}, 0.12)
    Kit.flag(g, T, 26, 44, 104, 62, [...COLOURS, '#e0b048'])
    for (let i = 3; i >= 0; i--) {
      const [x, y] = [238 + 22 * i, 204 - 4 * i]
      Kit.shadow(g, x, y, 24)
      S.fig('guard', x, y, { tint: NAVY, ta: 0.55 })
    }
    Kit.stand(g, '#a0d8ff')
    Kit.pose(S, P)
    Kit.held(S, P, -1, { rot: -0.5 })
  })
  blizzard(g, T, 60)
}

addEntrance('gabesku', {
  d: 4.2,
  line: 'Многоуважаемый экипаж, достопочтенный паровоз, дорогой билет... Вперёд.',
  sfx: [
    [0.3, 'step'],
    [0.7, 'step'],
    [1.1, 'step'],
    [1.5, 'whoosh'],
    [2.05, 'glint'],
    [2.8, 'buff'],
  ],
  act: Kit.shots([1.5, 2.8], [review, report, commander]),
})
