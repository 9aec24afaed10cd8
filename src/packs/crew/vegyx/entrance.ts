// The pass flutters through the underworld among butterflies, until Vegyx steps out of them and hooks it.
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, eOut, lerp, rgba, seg, sm } = Kit
const { sin, cos } = Math
const VEIL = '#1c0c48'
const VIOLET = '#8a50f0'
const LILAC = '#d0b8ff'

const flutter: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const at = (ago: number): Kit.Point => ({ x: lerp(10, 236, sm((k - ago) / 1.4)), y: 112 + 18 * sin(5 * (k - ago)) })
  const { x, y } = at(0)
  S.bg('under', T)
  Kit.flash(g, VEIL, 0.45)
  Kit.butterflies(g, T, 14, 160, 110, 150, 60)
  Kit.sparkTrail(g, (ago) => at(2 * ago), 8, LILAC)
  Kit.pass(g, P, x, y, { s: 1.5, spin: 1.1 * sin(14 * k), rot: 0.4 * cos(5 * k) })
}

const ambush: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.wash(g, '#0c0424', '#3c2080')
  Kit.butterflies(g, T, 18, 170, 110, 110, 50, sm(seg(k, 0.3, 0.9)))
  S.bust(P.look, 108, Kit.BASELINE, 168, k < 0.25 ? { tint: VIOLET, ta: 0.7 } : {})
  Kit.glitch(g, T, 40, 60, 130, 150, 1 - seg(k, 0.1, 0.4), 2)
  if (k < 0.35) {
    const { x, y } = Kit.along(k, 0, 0.35, 200, 120, 222, 70, 10)
    Kit.pass(g, P, x, y, { s: 1.8, spin: sin(14 * k), rot: 0.4 * sin(9 * k) })
  } else {
    Kit.scythe(g, 340, 250, 312, 60, 1, 1.4)
    Kit.pass(g, P, 222, 70, { s: 1.8, rot: 0.5, glow: 0.6 })
  }
  const cut = seg(k, 0.3, 0.45)
  const left = 1 - cut
  if (cut > 0 && left > 0) {
    const to = 0.6 + 1.6 * eOut(cut)
    Kit.arc(g, rgba(VIOLET, left), 10, 200, 40, 150, 150, 0.6, to)
    Kit.arc(g, rgba('#ffffff', left), 3, 200, 40, 150, 150, 0.6, to)
  }
  Kit.twinkle(g, 222, 70, 16, seg(k, 0.75, 0.85) - seg(k, 0.85, 1.1))
}

const nightBlade: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    S.bg('under', T)
    Kit.flash(g, VEIL, 0.55)
    Kit.arc(g, VIOLET, 8, CX + 40, CY - 120, 92, 92, 3.6, 5.6)
    Kit.arc(g, LILAC, 2, CX + 40, CY - 120, 92, 92, 3.6, 5.6)
    Kit.scythe(g, CX + 22, CY - 6, CX + 68, CY - 196, 0.8)
    Kit.pass(g, P, CX + 6, CY - 190, { s: 0.9, rot: 0.5, glow: 0.6 })
    Kit.stand(g, VIOLET)
    Kit.pose(S, P)
    Kit.butterflies(g, T, 10, CX, CY - 110, 90, 60)
  })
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
  act: Kit.shots([1.4, 2.8], [flutter, ambush, nightBlade]),
})
