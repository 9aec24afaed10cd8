// The pass sets off the alarm in Peretrain's storage zone, and is detained.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, eIn, seg, sm } = Kit
const { sin } = Math
const STORAGE = { kind: 'tumrabet' }
const VIOLET = '#c090ff'

function spear(g: Context, x0: number, y0: number, x1: number, y1: number, head: string): void {
  Kit.path(g, '#100c18', 3, [x0, y0, x1, y1])
  Kit.path(g, '#5a5470', 1, [x0, y0, x1, y1])
  Kit.placed(g, x1, y1, Math.atan2(y1 - y0, x1 - x0), 1, () => Kit.poly(g, head, [-4, 0, 1, -4, 16, 0, 1, 4]))
}

const alarm: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('station', T, { ...STORAGE, alert: true })
  Kit.shadow(g, 152, 205, 40)
  spear(g, 166, 204, 196, 92, '#9a9aa8')
  S.fig(P.look, 150, 206, { tint: '#0c0814', ta: 0.9 })
  Kit.fly(S, P, k, 0.5, 1.1, [Kit.across(g, 1) + 20, 50], [176, 118], { ease: eIn, s: 1.3 })
}

const detained: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const clear = sm(seg(k, 0.4, 0.7))
  const y = 96 + 2 * sin(3 * T)
  Kit.wash(g, '#0c1424', '#2c3c58')
  Kit.addGlow(g, 150, 30, 190, '#5090ff', 0.5 * clear)
  S.bust(P.look, 120, Kit.BASELINE, 168)
  for (let i = 0; k < 0.3 && i < 2; i++) Kit.bolt(g, 204 + 50 * i, Kit.FLOOR, 226, y, Math.floor(30 * T) + 9 * i, P.col, 1.5)
  Kit.ring(g, VIOLET, 1.5, 226, y, 16 + 2 * sin(8 * T))
  Kit.pass(g, P, 226, y, { s: 1.7, rot: 0.2 * sin(2 * T) })
  Kit.sparks(g, T, 226, y, 10, 3, VIOLET, 26)
  Kit.flash(g, '#ff2020', (0.1 + 0.06 * sin(10 * T)) * (1 - clear))
}

const onGuard: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    S.bg('station', T, STORAGE)
    Kit.flash(g, '#081030', 0.35)
    Kit.crate(g, 40, 172, 52, 40, '#6a5c50')
    Kit.crate(g, 46, 140, 40, 32, '#586070')
    Kit.crate(g, 262, 174, 46, 38, '#6a5c50')
    Kit.stand(g, VIOLET)
    spear(g, CX + 24, CY, CX + 54, CY - 196, '#e8e0ff')
    Kit.sparks(g, T, CX + 54, CY - 196, 8, 4, VIOLET, 16)
    Kit.pose(S, P)
    Kit.held(S, P, -1, { s: 0.8, rot: -0.6, glow: 0.5 })
  })
}

addEntrance('peretrain', {
  d: 3.2,
  line: 'Билет задержан. Я цел. Собаку можно?',
  sfx: [
    [0.05, 'alarm'],
    [0.7, 'whoosh'],
    [1.1, 'crit'],
    [1.65, 'confirm'],
    [2.1, 'shield'],
  ],
  act: Kit.shots([1.1, 2.1], [alarm, detained, onGuard]),
})
