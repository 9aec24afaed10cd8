// The pass flutters through the underworld among butterflies, until Vegyx steps out of them and hooks it.
import * as Kit from '../../../draws/intros/kit.ts'
import { atHome, theirDeed } from '../../../draws/intros/plain-entrance.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eOut, rgba, seg, sm } = Kit
const { sin } = Math

const VIOLET = '#8a50f0'

const ambush: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.wash(g, '#0c0424', '#3c2080')
  Kit.shine(g, 120, 110, 130, VIOLET, 0.5)
  Kit.butterflies(g, T, 18, 170, 110, 110, 50, sm(seg(k, 0.3, 0.9)))
  S.bust(P.look, 108, Kit.BASELINE, 168, k < 0.25 ? { tint: VIOLET, ta: 0.7 } : { v: { mood: k < 0.8 ? 'serious' : 'sly' } })
  Kit.glitch(g, T, 40, 60, 130, 150, 1 - seg(k, 0.1, 0.4), 2)
  if (k < 0.35) {
    const { x, y } = Kit.along(k, 0, 0.35, 200, 120, 208, 90, 10)
    Kit.pass(g, P, x, y, { s: 1.8, spin: sin(14 * k), rot: 0.4 * sin(9 * k) })
  } else {
    Kit.scythe(g, 318, 250, 298, 60, 1, 1.4)
    Kit.pass(g, P, 208, 90, { s: 1.8, rot: 0.5 + 0.3 * sin(18 * k) * (1 - seg(k, 0.35, 0.9)), glow: 0.6 })
  }
  const left = 1 - seg(k, 0.4, 0.6)
  if (k >= 0.3 && left > 0) {
    const to = 0.6 + 1.6 * eOut(seg(k, 0.3, 0.45))
    Kit.arc(g, rgba(VIOLET, left), 10, 200, 40, 150, 150, 0.6, to)
    Kit.arc(g, rgba('#ffffff', left), 3, 200, 40, 150, 150, 0.6, to)
  }
  Kit.twinkle(g, 214, 84, 16, seg(k, 0.75, 0.85) - seg(k, 0.85, 1.1))
}

addEntrance('vegyx', {
  d: 4.2,
  line: 'Тс-с. На перроне семь ламп, горят шесть. Под седьмой всё это время была я.',
  sfx: [
    [0.15, 'sparkle'],
    [1.4, 'rift'],
    [1.7, 'swing'],
    [2.15, 'glint'],
    [2.8, 'whoosh'],
  ],
  act: Kit.shots([1.4, 2.8], [atHome(1.25), ambush, theirDeed]),
})
