// Quavrol's ultimate: a golden flower opens over the coffin, and its rays sweep the field.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, eOut, flare, FLOOR, flower, lerp, poly, rgba, seg, shine } = Kit

/** One of those who rise from the meadow behind somebody; its head is at the point. */
function ghost(g: Context, x: number, y: number, a: number): void {
  shine(g, x, y + 20, 44, '#f0d070', 0.5 * a)
  const shroud = (col: string, w: number): void =>
    poly(g, col, [x - 13 - w, y, x - 20 - w, y + 74, x - 8, y + 62, x, y + 78, x + 8, y + 62, x + 20 + w, y + 74, x + 13 + w, y])
  shroud(rgba('#8a6a20', 0.7 * a), 1.5)
  shroud(rgba('#f6ecc0', a), 0)
  Kit.ell(g, rgba('#f6ecc0', a), x, y, 14, 15)
  for (const side of [-5, 5]) Kit.ell(g, rgba('#2a2010', a), x + side, y - 2, 3, 4)
  Kit.ell(g, rgba('#2a2010', a), x, y + 7, 3, 4)
}

/** Its arms, which close over whoever stands before it. */
function clutch(g: Context, x: number, y: number, k: number): void {
  for (const side of [-1, 1]) {
    const [fromX, toX] = [x + 24 * side, x + (24 - 17 * k) * side]
    Kit.line(g, '#8a6a20', 9, fromX, y - 8, toX, y + 8)
    Kit.line(g, '#f6ecc0', 7, fromX, y - 8, toX, y + 8)
    Kit.ell(g, '#fffbe0', toX, y + 8, 5, 4.5)
  }
}

function openTheFlower(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const bloom = eased(t, 0.25, 0.75)
  const swept = seg(t, 0.8, 1.2)
  const risen = (i: number): number => eased(t, 0.62 + 0.07 * i, 0.98 + 0.07 * i)
  const { feet, tall } = Kit.rowOf(P, 254, 204)

  Fives.meadowNight(g, T, 166)
  shine(g, 148, 78, 150 * bloom, '#f0d070', 0.45)
  Fives.coffin(g, 148, FLOOR - 14, 52, 98)
  Fives.irisField(g, T, 170, 40)
  // Over the coffin opens a flower, and its light falls on the foes.
  for (const [i, { x, y }] of swept > 0 ? feet.entries() : []) {
    const [endX, endY] = [lerp(148, x, eOut(swept)), lerp(78, y, eOut(swept))]
    Kit.lighter(g, () =>
      poly(g, rgba(i % 2 ? '#fff0b0' : '#f8dc80', 0.5 * (1 - 0.7 * swept)), [
        148,
        70,
        endX + 18,
        endY - 20,
        endX - 18,
        endY,
        148,
        86,
      ]),
    )
  }
  flower(g, 148, 78, 34 * bloom, T, '#e0a838', 1)
  flower(g, 148, 78, 20 * bloom, T + 0.6, '#fff0b0', 1)
  // Those who lie here stand up behind whoever treads on their meadow, and take hold of them.
  for (const [i, { x, y }] of feet.entries())
    if (risen(i) > 0) ghost(g, x, y + 20 - (20 + 1.12 * tall) * risen(i), 0.92 * Math.min(1, 2 * risen(i)))
  Kit.victims(S, P, 254, 204, 1.1)
  for (const [i, { x, y }] of feet.entries()) if (risen(i) > 0.9) clutch(g, x, y - 0.62 * tall, eased(t, 0.98, 1.14))
  const pose = t < 0.2 ? 'stand' : t < 0.66 ? 'reach' : 'cheer'
  Kit.whole(S, P, 66, { pose, v: { ...Kit.without(P, 'coffin'), mouth: t > 0.66 ? 'open' : undefined } })
  flare(S, '#fff4c8', 0.4, 0.8, 0.9)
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
