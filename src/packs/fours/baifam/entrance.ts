// The pass calls at Baifam's tent after hours. She does not come out until she has photographed it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { can, snowNight, tent } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'

const { rect, seg } = Kit

const snow = (g: Context, T: number): void => Kit.snowfall(g, T, 30, 4, { speed: 18 })

const camp: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const shake = k < 0.8 ? 0 : 0.06 * Math.sin(40 * k) * (1 - seg(k, 0.8, 1.1))
  snowNight(g, T, 170)
  Kit.shadow(g, 160, 196, 110)
  Kit.placed(g, 160, 196, shake, 1, () => tent(g, 0, 0, 2, true))
  if (k <= 0.85) Kit.fly(S, P, k, 0.2, 0.85, [40, 20], [160, 180], { lift: -10, s: 1.2 })
  snow(g, T)
}

const fieldRecord: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  snowNight(g, T, 190)
  S.bust(P.look, 120, Kit.BASELINE, 160, { v: k < 0.7 ? undefined : { mouth: 'open' } })
  Kit.placed(g, 236, 122, 0, 1, () => {
    rect(g, '#1c1c28', -23, -38, 46, 76)
    rect(g, '#88ecff', -20, -33, 40, 64)
    Kit.pass(g, P, 0, -4, { s: 1.4, rot: 0.1 })
  })
  snow(g, T)
  for (const at of [0.4, 0.65]) if (k >= at) Kit.flash(g, '#ffffff', 0.5 * (1 - seg(k, at, at + 0.12)))
}

const officeHours: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    snowNight(g, T, 196)
    Kit.shadow(g, 84, 202, 88)
    tent(g, 84, 202, 1.6, true)
    Kit.shadow(g, 256, 206, 22)
    can(g, 256, 196, 1.6, 0.2)
    Kit.stand(g, '#7870ff')
    Kit.pose(S, P)
    Kit.held(S, P, 1, { s: 0.8, rot: 0.2, glow: 0.5 })
  })
  snow(g, T)
}

addEntrance('baifam', {
  d: 3.2,
  line: 'Приём. Билет найден, отогрет, накормлен. Поеду, если в вагоне нелюдно. Конец связи.',
  sfx: [
    [0.25, 'whoosh'],
    [0.82, 'shuffle'],
    [1.5, 'shutter'],
    [1.75, 'shutter'],
    [2.1, 'heal'],
  ],
  act: Kit.shots([1.1, 2.1], [camp, fieldRecord, officeHours]),
})
