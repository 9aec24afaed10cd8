// Mitolar hunts down the runaway pass, and her parts vote on the journey.
import * as Kit from '../../../draws/intros/kit.ts'
import { chain, coffin, lanternR } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'
import { pillarHall } from '../scenes/sets.ts'

const { lerp, rect, seg, sm } = Kit
const LILAC = '#d8d0f0'
const VIOLET = '#8a60f0'

const hunt: Kit.Shot = (S, P, k) => {
  const { g } = S
  // The reeling ends at 1.1, where the first cut falls, so the pass gets to (80, 180) just as the
  // shot changes.
  const reeled = sm(seg(k, 0.75, 1.1))
  pillarHall(g)
  // The chain is fully out at 0.75, and its far end (200, 110) is the point where the pass ends
  // its flight; move the time or the point and the catch misses.
  chain(g, 60, 190, 200, 110, seg(k, 0.4, 0.75), LILAC)
  Kit.walker(S, P, 'right', 0, 60, 200)
  // Both branches put the pass at (200, 110) when k is 0.75, one as the end of the flight and the
  // other with reeled still at 0, so the switch shows no jump.
  if (k < 0.75) Kit.fly(S, P, k, 0, 0.75, [Kit.across(g, 1) + 10, 40], [200, 110], { lift: 10, s: 1.2 })
  else Kit.pass(g, P, lerp(200, 80, reeled), lerp(110, 180, reeled), { s: 1.2, rot: 0.3 })
}

const vote: Kit.Shot = (S, P, k) => {
  const { g } = S
  pillarHall(g)
  coffin(g, 268, 202, 80, 80)
  Kit.addGlow(g, 130, 120, 130, VIOLET, 0.6 * seg(k, 0.3, 0.6))
  S.bust(P.look, 130, Kit.BASELINE, 160)
  chain(g, 160, 150, 220, 110, seg(k, 0.2, 0.4), LILAC)
  Kit.pass(g, P, 220, 110, { s: 1.5, rot: 0.2, a: seg(k, 0.2, 0.4) })
}

const huntress: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    pillarHall(g)
    coffin(g, 84, 204, 70, 70)
    // The glow breathes between 0.32 and 0.48 on the stage clock, not on the shot's own time.
    Kit.addGlow(g, 270, 68, 50, '#90ffb8', 0.4 + 0.08 * Math.sin(3 * T))
    rect(g, '#2a1814', 269.5, 0, 1, 50)
    lanternR(g, 270, 60, 1.2, T, 0, false)
    Kit.stand(g, '#7870ff')
    Kit.pose(S, P)
    Kit.held(S, P, 1, { s: 0.8, rot: 0.2, glow: 0.5 })
  })
}

addEntrance('mitolar', {
  d: 3.2,
  line: 'Беглый билет пойман. Руки за поездку, ноги против. Голова воздержалась. Едем.',
  sfx: [
    [0.1, 'whoosh'],
    [0.42, 'swing'],
    [0.75, 'snap'],
    [1.35, 'lever'],
    [2.1, 'debuff'],
  ],
  act: Kit.shots([1.1, 2.1], [hunt, vote, huntress]),
})
