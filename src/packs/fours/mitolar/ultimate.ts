// Mitolar's ultimate: four chains are raised in favour, and the motion is carried out.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { during, eIn, eOut, flare, hero, lerp, placed, poly, ray, rgba, seg, shine, shockRing } = Kit
const { PI } = Math
const VIOLET = '#a070ff'
const BOUND = { x: 228, y: 112 }

function unanimously(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const [left, right] = Kit.stageEdges(g)
  const bound = seg(t, 0.25, 0.85)
  const flown = eIn(seg(t, 0.95, 1.175))
  const carried = seg(t, 1.175, 1.4)

  Fours.pillarHall(g, 72)
  shine(g, BOUND.x, BOUND.y, 56, VIOLET, 0.15 + 0.75 * bound)
  for (const [x, y] of [
    [left, 36],
    [right, 40],
    [left, 206],
    [right, 196],
  ]) {
    Fours.chain(g, x, y, BOUND.x, BOUND.y, bound)
    placed(g, lerp(x, BOUND.x, bound), lerp(y, BOUND.y, bound), Math.atan2(BOUND.y - y, BOUND.x - x), 1, () =>
      poly(g, VIOLET, [4, 0, -5, -5, -14, 0, -5, 5]),
    )
  }
  shine(g, 84, 140, 70, VIOLET, 0.4)
  hero(S, P, 84, Fours.FEET, { v: bound < 1 ? { closed: true } : undefined })
  if (t > 0.8) Kit.sword(g, lerp(116, BOUND.x - 50, flown), BOUND.y, 0, 72, seg(t, 0.8, 0.95))
  if (during(carried, 0, 1)) {
    shockRing(g, VIOLET, 5, BOUND.x, BOUND.y, 100 * eOut(carried), 1 - carried)
    for (let i = 0; i < 8; i++) ray(g, rgba('#ffffff', 1 - carried), 2, BOUND.x, BOUND.y, (PI * i) / 4 + 0.2, 90 * eOut(carried))
  }
  flare(S, '#e0d0ff', 0.5, 1.175, 1.26)
}

export const mitolarUlt = {
  ult: {
    line: 'Кто за? Четыре руки. Исполняем.',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.25, 'lever'],
      [0.8, 'debuff'],
      [0.98, 'swing'],
      [1.18, 'break'],
    ],
    act: unanimously,
  },
} satisfies Partial<Kit.HeroFilms>
