// Bigar beheads a dummy, catches the pass on a sword's point, and shows all his swords.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, eIn, eOut, LH, LW, lerp, rgba, seg } = Kit
const { sin, cos } = Math
const CYAN = '#8ae8ff'

function courtyard(g: Context, T: number, base: number): void {
  Kit.grethax(g, T, base)
  Kit.vgrad(g, base, LH, [
    [0, '#dce0e8'],
    [1, '#a4acc0'],
  ])
  const joint = rgba('#6a7898', 0.4)
  for (let i = -9; i <= 9; i++) Kit.path(g, joint, 1, [160 + 26 * i, base, 160 + 64 * i, LH])
  for (const row of [0, 7, 18, 34, 56]) Kit.rect(g, joint, 0, base + row, LW, 1)
}

const drill: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const xAt = (time: number): number => lerp(30, 176, eOut(seg(time, 0.1, 1)))
  const rot = 0.2 * (1 - seg(k, 0.95, 1.3))
  courtyard(g, T, 150)
  if (k < 0.9) Kit.hStreaks(g, T, 30, 3, 700, '#ffffff', 0.8, 100, 206)
  Kit.dummy(g, 230, 196, k - 1.05, T)
  for (let i = 3; i > 0; i--)
    S.fig(P.look, xAt(k - 0.05 * i), 204, { rot, tint: CYAN, a: (0.6 - 0.15 * i) * (1 - seg(k, 0.9, 1.2)) })
  Kit.shadow(g, xAt(k), 204, 26)
  S.fig(P.look, xAt(k), 204, { rot })
  for (let i = 0; i < 3; i++) {
    const age = k - 0.35 - 0.3 * i
    if (age < 0 || age > 0.25) continue
    const from = -2.6 + 0.9 * i
    Kit.arc(g, rgba('#28b8f0', 1 - age / 0.25), 6, 230, 160, 34, 34, from, from + 2.2)
    Kit.arc(g, rgba('#ffffff', 1 - age / 0.25), 2, 230, 160, 34, 34, from, from + 2.2)
  }
}

const balance: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.grethax(g, 3 * T, 230)
  S.bust(P.look, 82, Kit.BASELINE, 164, { v: k < 0.7 ? undefined : { mouth: 'open' } })
  // The sword, from its hilt.
  const length = Math.hypot(168, 176)
  Kit.placed(g, 96, 236, Math.atan2(-176, 168), 1, () => {
    Kit.poly(g, '#44608c', [50, -5.5, length - 16, -4.5, length + 1, 0, length - 16, 4.5, 50, 5.5])
    Kit.poly(g, '#f8fcff', [50, -4.5, length - 16, -3.5, length - 2, 0, 50, 0])
    Kit.poly(g, '#a8c4e4', [50, 4.5, length - 16, 3.5, length - 2, 0, 50, 0])
    Kit.rect(g, '#3a2c40', 0, -3.5, 48, 7)
    Kit.poly(g, '#e0b048', [46, -15, 53, -12, 57, 0, 53, 12, 46, 15])
  })
  const left = 1 - eIn(seg(k, 0.25, 0.5))
  const tremble = 0.25 * sin(26 * k) * (1 - 0.7 * seg(k, 0.5, 1.3))
  if (k >= 0.25) Kit.pass(g, P, 264 + 50 * left, 52 - 50 * left, { s: 1.8, spin: 10 * left, rot: tremble, glow: 0.4 })
  Kit.twinkle(g, 264, 60, 18, seg(k, 0.45, 0.55) - seg(k, 0.55, 0.9))
}

const collection: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    courtyard(g, T, 196)
    const fan = eOut(k / 0.6)
    const swordAt = (i: number, out = 0): [x: number, y: number, angle: number] => {
      const angle = lerp(-Math.PI / 2, 0.35 * i - 2.6, fan)
      const r = 62 + out + 2 * sin(3 * T + i)
      return [CX + r * cos(angle), CY - 120 + r * sin(angle), angle]
    }
    for (let i = 0; i < 7; i++) Kit.sword(g, ...swordAt(i), 30, fan)
    Kit.stand(g, CYAN)
    Kit.pose(S, P)
    const [x, y] = swordAt(3, 32)
    Kit.pass(g, P, x, y, { a: fan, s: 0.9, rot: 0.15 * sin(4 * T), glow: 0.5 })
  })
}

addEntrance('bigar', {
  d: 4.2,
  line: 'Лейтенант Бигар! Багажа почти нет: семь мечей. Восьмой последний, честно.',
  sfx: [
    [0.35, 'swing'],
    [0.65, 'swing'],
    [0.95, 'swing'],
    [1.05, 'crit'],
    [1.9, 'glint'],
    [2.8, 'sparkle'],
  ],
  act: Kit.shots([1.4, 2.8], [drill, balance, collection]),
})
