// The pass hangs on the tail of a kite, and Vaglol lands it.
import * as Kit from '../../../draws/intros/kit.ts'
import { kite } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'
import { kiteSky } from '../scenes/sets.ts'

/**
 * Plays a three-part entrance in which a kite brings the pass down and the heroine ends up holding
 * it. The first two shots share one helper that draws string, kite and pass together, and differ
 * in where they move it. In the last one small kites fly behind her and the pass is in her hand.
 * Each shot counts its own time in `k`, so the sounds at the bottom, timed over the whole
 * entrance, must be moved along with the cuts.
 */
const { lerp, seg, sm } = Kit
const { sin } = Math
const RED = '#e04028'
const GOLD = '#ffc838'

/** The kite with the pass on its tail; its string sags on the way to `holder`. */
function flown({ g, T }: Kit.CineStage, P: Kit.IntroParams, x: number, y: number, holder: Kit.Point, o: Kit.TicketOptions): void {
  // Six points from kite to holder, flattened to x, y pairs. The sag is zero at both ends, so the
  // string stays attached, and about 7 pixels (30 * 0.4 * 0.6) near the middle.
  const string = [0, 0.2, 0.4, 0.6, 0.8, 1].flatMap((way) => [
    lerp(x, holder.x, way),
    lerp(y, holder.y, way) + 30 * way * (1 - way),
  ])
  Kit.path(g, '#fff8e8', 1, string)
  kite(g, x, y, 2, RED, T, 0)
  // The options are spread last, so a shot can override the glow of 0.4.
  Kit.pass(g, P, x - 7 * sin(2 * T), y + 50, { glow: 0.4, ...o })
}

const flight: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  kiteSky(g, T)
  flown(
    S,
    P,
    lerp(80, 220, sm(k / 1.1)),
    80 + 6 * sin(5 * k),
    { x: Kit.across(g, 0), y: Kit.LH },
    { s: 1.1, rot: 0.3 * sin(6 * k) },
  )
}

const landing: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  // The kite waits until k = 0.25 and is down at 0.7. With the cut at 1.1 that is 1.35 and 1.8 of
  // the entrance, the times of 'swing' and 'ticket'.
  const e = sm(seg(k, 0.25, 0.7))
  kiteSky(g, T)
  flown(S, P, lerp(260, 200, e), lerp(50, 110, e), { x: 150, y: 170 }, { s: 1.4, rot: 0.1 })
  S.bust(P.look, 110, Kit.BASELINE, 160)
}

const ace: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    kiteSky(g, T)
    Kit.ground(g, 190, '#a87848', '#5c3c20')
    for (const [i, x] of [44, 112, 244, 296].entries())
      kite(g, x, 62 + 10 * (i % 2) + 4 * sin(2 * T + i), 1, i % 2 ? RED : GOLD, T, i)
    Kit.stand(g, GOLD)
    Kit.pose(S, P)
    Kit.held(S, P, -1, { s: 0.8, rot: -0.2, glow: 0.5 })
  })
}

addEntrance('vaglol', {
  d: 3.2,
  line: 'Змея посадила, билет цел. А поезд у вас всегда так плетётся? Пустите за рычаги.',
  sfx: [
    [0.1, 'whoosh'],
    [1.35, 'swing'],
    [1.8, 'ticket'],
    [2.1, 'buff'],
  ],
  act: Kit.shots([1.1, 2.1], [flight, landing, ace]),
})
