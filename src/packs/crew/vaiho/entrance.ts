// Something lies down on Vaiho's bed of its own accord at last, and she admits it at once.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, rect, seg } = Kit
const GREEN = '#a0ffb8'
const CLINIC = { kind: 'clinic' }

function bed(g: Context): void {
  Kit.shadow(g, 196, 194, 80)
  for (const x of [162, 226]) rect(g, '#48301c', x, 164, 4, 30)
  rect(g, '#7a5030', 161, 178, 70, 6)
  rect(g, '#c8d8c8', 166, 173, 60, 5)
  Kit.ell(g, '#ffffff', 175, 171, 9, 4)
}

const admission: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('under', T, CLINIC)
  Kit.flash(g, '#000000', 0.3)
  bed(g)
  Kit.walker(S, P, 'left', 0, 252, 196)
  Kit.fly(S, P, k, 0.3, 1, [150, 30], [196, 168], { lift: -10, s: 1.1 })
}

const caseHistory: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.soft('under', T, CLINIC, 0.35)
  S.bust(P.look, 224, Kit.BASELINE, 164, { v: { blush: k >= 0.5 } })
  Kit.clipboard(g, 104, 168, -0.1, seg(k, 0.1, 0.6), P)
  Kit.crosses(g, T, 104, 200, 160, 8, GREEN)
}

const surgeryHours: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    S.bg('under', T, CLINIC)
    Kit.flash(g, '#000000', 0.35)
    Kit.kalvoss(g, 250, 60)
    Kit.addGlow(g, 160, 30, 130, '#ffc070', 0.35 + 0.04 * Math.sin(11 * T))
    Kit.stand(g, GREEN)
    Kit.crosses(g, T, CX, CY - 10, 170, 9, GREEN)
    Kit.pose(S, P)
    Kit.held(S, P, -1, { s: 0.8, rot: -0.3, glow: 0.5 })
  })
}

addEntrance('vaiho', {
  d: 3.2,
  line: 'Билетик здоров. А вот вы бледненький. Куда же вы? Дверку я уже заперла.',
  sfx: [
    [0.35, 'whoosh'],
    [1, 'ticket'],
    [1.25, 'shuffle'],
    [1.65, 'glint'],
    [2.1, 'heal'],
  ],
  act: Kit.shots([1.1, 2.1], [admission, caseHistory, surgeryHours]),
})
