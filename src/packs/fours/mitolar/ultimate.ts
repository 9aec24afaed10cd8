// Mitolar's ultimate: four chains are raised in favour, and the motion is carried out.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { during, eIn, eOut, flare, lerp, placed, poly, ray, rgba, seg, shine, shockRing } = Kit
const { PI } = Math

const VIOLET = '#a070ff'
const BOUND = { x: 228, y: 156 }

function unanimously(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const right = Kit.stageEdges(g)[1]
  const bound = seg(t, 0.25, 0.85)
  const flown = eIn(seg(t, 0.95, 1.175))
  const carried = seg(t, 1.175, 1.4)

  Fours.pillarHall(g, 72)
  shine(g, BOUND.x, BOUND.y, 56, VIOLET, 0.15 + 0.75 * bound)
  for (const [x, y] of [
    [106, 92],
    [right, 40],
    [108, 126],
    [right, 196],
  ]) {
    Fours.chain(g, x, y, BOUND.x, BOUND.y, bound)
    placed(g, lerp(x, BOUND.x, bound), lerp(y, BOUND.y, bound), Math.atan2(BOUND.y - y, BOUND.x - x), 1, () =>
      poly(g, VIOLET, [4, 0, -5, -5, -14, 0, -5, 5]),
    )
  }
  shine(g, 84, 140, 70, VIOLET, 0.4)
  Kit.victims(S, P, BOUND.x, BOUND.y + 50, 1.17)
  const pose = t < 0.16 ? 'stand' : t < 0.94 ? 'raise' : 'strike'
  const hand = Kit.whole(S, P, 84, { pose, v: { closed: t < 0.3, mood: 'stern' } })
  if (t > 0.8) {
    const [x, y] = [lerp(hand.x, BOUND.x - 50, flown), lerp(hand.y, BOUND.y, flown)]
    Kit.sword(g, x, y, 0, 72, seg(t, 0.8, 0.95))
  }
  Kit.slashMark(
    g,
    [VIOLET, 20, '#ffffff', 7],
    [hand.x + 30, hand.y - 40, BOUND.x + 74, BOUND.y + 44],
    eOut(seg(t, 1.12, 1.2)),
    1 - seg(t, 1.25, 1.48),
  )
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
