// The pass flies into Bloklovar's training, and comes out of it punched.
import * as Kit from '../../../draws/intros/kit.ts'
import { gauntlet } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'
import { boxingHall } from '../scenes/sets.ts'

const { CX, CY, ell, eOut, rect, seg } = Kit
const CORAL = '#ff7860'

const sparring: Kit.Shot = (S, P, k) => {
  const { g } = S
  boxingHall(g)
  Kit.shadow(g, 231, 196, 24)
  Kit.placed(g, 231, 40, 0.02 * Math.sin(4 * k), 1, () => {
    rect(g, '#a89078', 0, -40, 1, 130)
    for (const y of [92, 136]) ell(g, '#a02c24', 0, y, 11, 5)
    rect(g, '#a02c24', -11, 92, 22, 44)
    rect(g, '#d05040', -7, 92, 4, 46)
    rect(g, '#d8d0c8', -11, 110, 22, 5)
  })
  Kit.walker(S, P, 'right', Math.floor(8 * k) % 4, 150, 196)
  if (k < 0.6) Kit.fly(S, P, k, 0.1, 0.6, [330, 40], [176, 150], { s: 1.1 })
  else Kit.fly(S, P, k, 0.6, 1.1, [176, 150], [60, 30], { lift: 30, ease: eOut, s: 1.1, spin: 30 * k })
}

const uppercut: Kit.Shot = (S, P, k) => {
  const { g } = S
  const heat = seg(k, 0.25, 0.55)
  boxingHall(g)
  gauntlet(g, 230, 120, 2.2, -0.3, heat)
  S.bust(P.look, 120, Kit.BASELINE, 160, { v: k < 0.55 ? undefined : { mouth: 'open' } })
  Kit.pass(g, P, 252, 112, { s: 1.4, rot: -0.3, a: seg(k, 0.5, 0.7) })
  if (k >= 0.6) Kit.flash(g, '#ffc080', 0.4 * (1 - seg(k, 0.6, 0.8)))
}

const winner: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    boxingHall(g)
    Kit.stand(g, CORAL)
    Kit.pose(S, P)
    Kit.held(S, P, 1, { rot: 0.3 })
    Kit.sparks(g, T, CX, CY - 80, 14, 2, '#ff9a40', 80)
  })
}

addEntrance('bloklovar', {
  d: 3.2,
  line: 'Раз — поймал. Два — прокомпостировал. В вагоне-ресторане овощи не предлагать.',
  sfx: [
    [0.15, 'whoosh'],
    [0.6, 'hit'],
    [1.35, 'steam'],
    [1.7, 'crit'],
    [2.1, 'cheer'],
  ],
  act: Kit.shots([1.1, 2.1], [sparring, uppercut, winner]),
})
