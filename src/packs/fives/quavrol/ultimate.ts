// Quavrol's ultimate: a golden flower opens over the coffin, and its rays sweep the field.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, eOut, flare, FLOOR, lerp, poly, rgba, seg, shine } = Kit

/** One of those who rise from the meadow behind somebody; its head is at the point. */
const ghost = Kit.prop((g) => {
  const [shroud, fold, dark, gold] = ['#f6ecc8', '#d8c48c', '#2a2010', '#d8a83c']
  poly(g, shroud, [-14, 0, -21, 74, -13, 66, -7, 77, 0, 67, 7, 78, 13, 66, 21, 73, 14, 0])
  for (const [top, foot] of [
    [-9, -14],
    [-3, -4],
    [4, 6],
    [10, 15],
  ] as const)
    poly(g, fold, [top, 22, top + 1.6, 22, foot + 3, 64, foot, 60])
  Kit.ell(g, shroud, 0, 0, 14.4, 15)
  poly(g, fold, [-13, 6, -6, 15, 6, 15, 13, 6, 14, 14, 7, 21, -7, 21, -14, 14])
  // A wreath of dry flowers.
  for (let i = 0; i < 9; i++) Kit.ell(g, i % 2 ? gold : '#8a9a4c', -12 + 3 * i, -9 - 3.4 * Math.sin((i * Math.PI) / 8), 2.3, 2)
  for (const side of [-5, 5]) {
    Kit.ell(g, dark, side, -1, 3.4, 4.4)
    Kit.rect(g, '#ffe48a', side - 0.8, -1, 1.8, 1.8)
  }
  Kit.ell(g, dark, 0, 8, 3, 4)
})

/** Eight petals of gold about a heart of seeds. */
const bloomOfGold = Kit.prop((g) => {
  for (const [n, r, half, col, vein] of [
    [8, 33, 9, '#d8962c', '#9a5c14'],
    [8, 24, 7.4, '#f8d468', '#c88a28'],
  ] as const)
    for (let i = 0; i < n; i++)
      Kit.placed(g, 0, 0, ((i + (r > 30 ? 0 : 0.5)) * Math.PI) / 4, 1, () => {
        poly(g, col, [0, -4, 0.5 * r, -half, 0.85 * r, -0.7 * half, r, 0, 0.85 * r, 0.7 * half, 0.5 * r, half, 0, 4])
        Kit.path(g, vein, 1, [0.3 * r, 0, 0.86 * r, 0])
      })
  Kit.ell(g, '#8a4c18', 0, 0, 8.4, 8.4)
  for (let i = 0; i < 14; i++)
    Kit.ell(g, '#ffe9a0', 1.9 * Math.sqrt(i) * Math.cos(2.4 * i), 1.9 * Math.sqrt(i) * Math.sin(2.4 * i), 1, 1)
})

const casket = Kit.prop((g) => {
  Fives.coffin(g, 0, 0, 52, 98)
  for (const up of [20, 46, 78])
    for (const side of [-1, 1]) Kit.rect(g, '#d8b050', side * (up > 60 ? 12 : 10) - 1.2, -up, 2.4, 2.4)
  Kit.path(g, '#6a5a90', 1, [-7, -8, -13, -66, -7, -90])
})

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
  Kit.shadow(g, 148, FLOOR - 14, 60)
  casket(S, 148, FLOOR - 14)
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
  if (bloom > 0) bloomOfGold(S, 148, 78, { s: 1.1 * bloom, rot: 0.5 * T, grows: true })
  // Those who lie here stand up behind whoever treads on their meadow, and take hold of them.
  for (const [i, { x, y }] of feet.entries())
    if (risen(i) > 0) {
      const top = y + 20 - (20 + 1.12 * tall) * risen(i)
      shine(g, x, top + 20, 44, '#f0d070', 0.5)
      ghost(S, x, top, { a: 0.94 * Math.min(1, 2 * risen(i)), flip: i % 2 > 0 })
    }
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
