// Quadyk's ultimate: her fiery bird rises, and somebody is rescued with the whole length of the sword.
import type { Context } from '../../../art/canvas.ts'
import { ridge } from '../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { arc, during, eased, ell, eOut, flare, hump, lerp, poly, rect, rgba, seg, waning } = Kit
const { sin } = Math

const RAISED = -2.95

const blade = Kit.thing((g) => {
  const [steel, light, deep, gold] = ['#a8aebe', '#dfe4f0', '#6c7284', '#e8b848']
  rect(g, '#5c3822', -12, -2.4, 20, 4.8)
  for (const turn of [-10, -6, -2, 2]) rect(g, '#a0683c', turn, -2.4, 1.6, 4.8)
  ell(g, gold, -13, 0, 3.4, 3.8)
  poly(g, steel, [10, -8, 106, -8, 121, 0, 106, 8, 10, 8])
  poly(g, light, [10, -8, 106, -8, 121, 0, 104, -4, 10, -4])
  rect(g, deep, 14, -2.4, 88, 4.8)
  for (let i = 0; i < 7; i++) rect(g, '#ff8a2a', 18 + 12 * i, -1.2, 8, 2.4)
  for (const [x, y] of [
    [42, -8],
    [78, 6],
  ] as const)
    poly(g, deep, [x, y, x + 5, y, x + 2, y + 2.4])
  poly(g, gold, [5, -14, 10, -15, 13, -9, 12, 9, 10, 15, 5, 14])
  ell(g, '#d83a3a', 9, 0, 2.4, 2.4)
})

const greatsword = (g: Context, { x, y }: Kit.Point, angle: number): void => blade(g, x, y, 1, angle)

function goodDeed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.3, 0.9)
  const swept = seg(t, 0.95, 1.35)
  const angle = lerp(RAISED, 0.25, eOut(swept))

  Kit.skyOf(g, '#380c18', '#ffa040', [0.55, '#a83420'])
  ridge(g, '#6c2018', 196, 34, 3)
  ridge(g, '#380c10', 212, 22, 8)
  Kit.drifting(S, 20, -60, (x, y, i, life) => ell(g, rgba('#ffe8d0', hump(life)), x, y, 3, 1.5, T + i))
  Fours.phoenix(g, 206, 150 - 30 * risen, 1.3, 0.42 * risen * waning(t, 1.3, 1.55), T)
  Kit.victims(S, P, 258, 206, 1.04)
  const pose = t < 0.94 ? 'raise' : 'strike'
  const HILT = Kit.handOf(S, P.look, 104, Kit.WHOLE.y, { k: 2, s: 0.84, pose })
  // Over her shoulder until it comes down.
  if (swept <= 0) greatsword(g, HILT, RAISED + 0.03 * sin(30 * t) * waning(t, 0.6, 0.95))
  Kit.whole(S, P, 104, { s: 0.84, pose, v: { ...Kit.unarmed(P), ...(pose === 'strike' && { mouth: 'open' }) } })
  if (during(swept, 0, 1)) {
    arc(g, rgba('#ffd040', 1 - swept), 8, HILT.x, HILT.y, 120, 120, RAISED, angle)
    arc(g, rgba('#ffffff', 1 - swept), 2, HILT.x, HILT.y, 120, 120, RAISED, angle)
  }
  if (swept > 0) greatsword(g, HILT, angle)
  flare(S, '#fff0c8', 0.55, 0.95, 1.05)
}

export const quadykUlt = {
  ult: {
    line: 'Стойте смирно, я вас спасаю!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.55,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'ult'],
      [0.92, 'swing'],
      [1.05, 'crit'],
    ],
    act: goodDeed,
  },
} satisfies Partial<Kit.HeroFilms>
