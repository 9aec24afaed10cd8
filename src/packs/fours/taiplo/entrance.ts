// Taiplo weighs the pass against four coins, finds it light, and takes it off your hands.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { counter, fan, lanternR, rupagar } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'

/**
 * Plays Taiplo's arrival in three shots: the pass is weighed against coins, she waves her fan as
 * it flies to her, and she stands with both. `shop` paints the backdrop for every shot, and within
 * a shot the progress `k` sets the movement while the clock `T` keeps small things swaying. The
 * order of painting matters throughout, since later strokes cover earlier ones.
 */
const { ell, eOut, path, rect, seg, sm } = Kit
const { sin, cos, PI } = Math
const GOLD = '#e8b838'
const BRONZE = '#7a4c14'
const CREAM = '#f0dcb0'

function shop(g: Context, T: number): void {
  rupagar(g, T, 140, ['#e8907c', '#f8c8a0', '#fce8c8'])
  Kit.ground(g, 140, '#b88858', '#6a4428', 'rgba(60, 30, 10, 0.3)')
  counter(g, -60, 176, 440)
  for (const [i, x] of [40, 280].entries()) {
    rect(g, '#2a1814', x - 0.5, 0, 1, 58)
    lanternR(g, x, 70, 1.4, T, i, true)
  }
}

const weighing: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  // The beam stays level until 0.5, the moment the pass lands, then tilts up to 0.25 radians. At
  // full tilt `dx` is about 38.8 and `dy` about 9.9.
  const tip = 0.25 * sm(seg(k, 0.5, 1))
  const [dx, dy] = [40 * cos(tip), 40 * sin(tip)]
  // A dark stroke 1.5 wider goes down first, so the gold over it gets an outline.
  const brass = (points: number[], w: number): void => {
    path(g, BRONZE, w + 1.5, points)
    path(g, GOLD, w, points)
  }
  shop(g, T)
  ell(g, BRONZE, 160, 176, 14, 3)
  brass([160, 176, 160, 95], 2.5)
  brass([160 - dx, 99 + dy, 160 + dx, 99 - dy], 1.5)
  ell(g, GOLD, 160, 98, 3, 3)
  for (const side of [-1, 1]) {
    // The left end, where the coins lie, sinks by `dy` and the right end rises by as much: the
    // pass is the lighter.
    const [x, y] = [160 + side * dx, 99 - side * dy]
    path(g, BRONZE, 0.7, [x - 13, y + 26, x, y, x + 13, y + 26])
    brass([x - 14, y + 25, x - 8, y + 28, x + 8, y + 28, x + 14, y + 25], 2)
  }
  for (let i = 0; i < 4; i++) {
    // Coins stack 2.6 apart, every other one a step to the right, and sink with their pan.
    ell(g, BRONZE, 160 - dx + (i % 2), 124 + dy - 2.6 * i, 6.5, 2.2)
    ell(g, '#ffe070', 160 - dx + (i % 2), 123.3 + dy - 2.6 * i, 6, 1.6)
  }
  // The target includes the tilt, so the pass stays on its pan after landing.
  Kit.fly(S, P, k, 0.05, 0.5, [330, 10], [160 + dx, 120 - dy], { s: 1.1 })
}

const bargain: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  // The fan swings out and returns: 0 at 0.3, 0.6 at 0.5, and 0 again at 0.7.
  const wave = 0.6 * sin(PI * seg(k, 0.3, 0.7))
  shop(g, T)
  S.bust(P.look, 120, Kit.BASELINE, 160, { v: k < 0.6 ? undefined : { closed: true } })
  fan(g, 206, 120, 34, -2.2 + wave, -0.9 + wave, CREAM)
  Kit.fly(S, P, k, 0.3, 0.8, [Kit.across(g, 1) + 10, 60], [216, 92], { ease: eOut, lift: 20, s: 1.4, rot: 0.2 })
}

const broker: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    shop(g, T)
    Kit.ground(g, 208, '#8a6038', '#5a3820', 'rgba(60, 30, 10, 0.3)')
    Kit.stand(g, '#b070ff')
    Kit.pose(S, P)
    // The hand is read once the pose is drawn, and both the fan and the pass are placed from it.
    const { x, y } = Kit.hand(P, 1)
    fan(g, x + 2, y, 16, -2.4, -0.8, CREAM)
    Kit.pass(g, P, x + 6, y - 22 + Math.sin(2 * T), { s: 0.8, rot: 0.2, glow: 0.5 })
  })
}

// Sound times count from the start of the entrance, not of a shot: the one at 2.1 falls on the
// last cut. Moving a cut means moving its sounds.
addEntrance('taiplo', {
  d: 3.2,
  line: 'Легковат билетик. Сойдёмся на середине: я еду с вами, а вы мне немножко должны.',
  sfx: [
    [0.1, 'whoosh'],
    [0.5, 'ticket'],
    [0.95, 'coin'],
    [1.45, 'swing'],
    [2.1, 'buff'],
  ],
  act: Kit.shots([1.1, 2.1], [weighing, bargain, broker]),
})
