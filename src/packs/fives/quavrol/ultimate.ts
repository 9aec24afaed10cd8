// Quavrol's ultimate: a golden flower opens over the coffin, and its rays sweep the field.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, eOut, flare, FLOOR, flower, lerp, poly, rgba, seg, shine } = Kit

/** One of those who rise from the meadow; its head is at the point. */
function ghost(g: Context, x: number, y: number, a: number): void {
  Kit.shine(g, x, y + 16, 30, '#f0d070', 0.5 * a)
  poly(g, rgba('#f6ecc0', a), [x - 10, y, x - 13, y + 44, x - 5, y + 36, x, y + 46, x + 5, y + 36, x + 13, y + 44, x + 10, y])
  Kit.ell(g, rgba('#f6ecc0', a), x, y, 10, 11)
  for (const side of [-4, 4]) Kit.ell(g, rgba('#2a2010', a), x + side, y - 1, 2, 3)
  Kit.ell(g, rgba('#2a2010', a), x, y + 6, 2.5, 2)
}

function openTheFlower(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const bloom = eased(t, 0.3, 0.9)
  const swept = seg(t, 0.9, 1.4)

  Fives.meadowNight(g, T, 166)
  Fives.coffin(g, 250, FLOOR + 4, 64, 120)
  Fives.irisField(g, T, 170, 40)
  shine(g, 250, 90, 70 * bloom, '#f0d070', 0.7)
  const aim = Kit.victims(S, P, 254, 206, 1.1, 1.24)
  for (let i = 0; i < 6 && swept > 0; i++) {
    const x = aim.x + 30 * (i - 2.5)
    const y = lerp(90, FLOOR, eOut(swept))
    poly(g, rgba(i % 2 ? '#f8dc80' : '#100c18', 0.7 * (1 - swept)), [250, 90, x - 9, y, x + 9, y])
  }
  // They take hold of whoever stands on their meadow.
  for (let i = 0; i < 4 && t > 0.8; i++)
    ghost(g, aim.x + 40 * (i - 1.5) + 5 * Math.sin(3 * T + i), 222 - 56 * eased(t, 0.82 + 0.07 * i, 1.2 + 0.05 * i), 0.8)
  const pose = t < 0.2 ? 'stand' : t < 0.86 ? 'reach' : 'cheer'
  Kit.whole(S, P, 110, { pose, v: { ...Kit.without(P, 'coffin'), closed: t < 0.86, mouth: t > 0.86 ? 'open' : undefined } })
  flower(g, 250, 90, 26 * bloom, T, '#e0a838', 1)
  flower(g, 250, 90, 16 * bloom, T + 0.6, '#fff0b0', 1)
  flare(S, '#fff4c8', 0.5, 0.9, 0.975)
}

export const quavrolUlt = {
  ult: {
    line: 'Мертвецы восстанут!',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'whoosh'],
      [0.9, 'ult'],
      [1.15, 'crit'],
    ],
    act: openTheFlower,
  },
} satisfies Partial<Kit.HeroFilms>
