// Mitolar's ultimate: four chains are raised in favour, and the motion is carried out.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { during, eIn, flare, hero, lerp, ray, rgba, seg, addGlow, shockRing } = Kit

const VIOLET = '#a070ff'
/**
 * The chains, glow, ring and rays all centre on this point, and the sword is aimed along its
 * height.
 */
const BOUND = { x: 228, y: 112 }

function unanimously(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  // The corners come from the stage's actual edges, so the chains start at the border whatever its
  // width.
  const [left, right] = Kit.stageEdges(g)
  const bound = seg(t, 0.25, 0.85)
  // The blow lands at 1.175: the sword's run ends, the ring and rays start and the flare begins.
  // Change one of these times and the others must follow, with the break sound at 1.18.
  const carried = seg(t, 1.175, 1.4)

  Fours.pillarHall(g, 72)
  for (const [x, y] of [
    [left, 36],
    [right, 36],
    [left, 196],
    [right, 196],
  ])
    Fours.chain(g, x, y, BOUND.x, BOUND.y, bound)
  addGlow(g, BOUND.x, BOUND.y, 56, VIOLET, 0.9 * bound)
  hero(S, P, 84, Fours.COMBO_FEET)
  // The sword speeds up from x 116 to 178 and then stays there.
  if (t > 0.95) Kit.sword(g, lerp(116, BOUND.x - 50, eIn(seg(t, 0.95, 1.175))), BOUND.y, 0, 72, 1)
  // This window is over progress, not seconds. Halfway through, the ring's radius is 50 and its
  // strength 0.5, so it fades as it spreads.
  if (during(carried, 0, 1)) {
    shockRing(g, VIOLET, 3, BOUND.x, BOUND.y, 100 * carried, 1 - carried)
    for (let i = 0; i < 8; i++) ray(g, rgba('#ffffff', 1 - carried), 2, BOUND.x, BOUND.y, (Math.PI * i) / 4, 90 * carried)
  }
  flare(S, '#e0d0ff', 0.5, 1.175, 1.26)
}

Kit.addFilms('mitolar', {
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
})
