// Queblik vanishes with the pass, and is back at once to sell it.
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, eOut, rgba, seg } = Kit
const NIGHT = { night: true }
const GREEN = '#70f0b0'
const SMOKE = '#f0f4fc'

const vanishing: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('city', T, NIGHT)
  Kit.shadow(g, 98, 202, 48)
  Kit.crate(g, 78, 176, 40, 26, '#8a6038')
  for (const [i, col] of ['#e05050', '#50b0f0', '#f0c850'].entries()) {
    Kit.rect(g, col, 81 + 12 * i, 168 + i, 10, 8 - i)
    Kit.rect(g, '#fff4e0', 85 + 12 * i, 168 + i, 2, 8 - i)
  }
  if (k < 0.85) {
    Kit.walker(S, P, 'down', 0, 136, 196)
  }
  if (k < 0.8) Kit.fly(S, P, k, 0.2, 0.8, [330, 30], [140, 160], { s: 1.2 })
  const thick = seg(k, 0.75, 0.8) - seg(k, 0.9, 1.1)
  if (thick > 0) Kit.smoke(g, 3 * T, 136, 182, 7, 34, SMOKE, thick)
}

const offer: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const thick = 1 - seg(k, 0.1, 0.5)
  S.soft('city', T, NIGHT, 0.35)
  S.bust(P.look, 168, Kit.BASELINE, 166, { v: k < 0.3 ? undefined : { mouth: 'open' } })
  if (thick > 0) Kit.smoke(g, 2 * T, 168, 170, 8, 60, SMOKE, thick)
  if (k > 0.35) {
    Kit.pass(g, P, 108, 84, { s: 1.6 * eOut(seg(k, 0.35, 0.5)), rot: -0.3 })
    Kit.twinkle(g, 108, 84, 12, k < 0.4 ? 0 : 1 - seg(k, 0.4, 0.7))
  }
  if (k < 0.66) Kit.gift(g, 262, 178, 12, 0.3 * k * Math.sin(50 * k))
  else Kit.confetti(g, T, 262, 178, 30, seg(k, 0.6, 1))
}

const openForBusiness: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    S.bg('city', T, NIGHT)
    Kit.shadow(g, CX - 52, CY - 2, 26)
    Kit.gift(g, CX - 52, CY - 12, 10, 0.1)
    Kit.stand(g, GREEN)
    Kit.pose(S, P)
    for (let i = 0; i < 3; i++)
      Kit.arc(g, rgba(GREEN, 0.7), 1.5, CX, CY - 60 - 30 * i, 30 + 4 * i, 10, 3 * T + 2 * i, 3 * T + 2 * i + 2.6)
    Kit.held(S, P, 1, { rot: 0.3 })
  })
  Kit.confetti(g, T, 0, 0, 24, 0, true)
}

addEntrance('queblik', {
  d: 3.2,
  line: 'Не ваш билетик? Нашёл бесплатно. Возврат — сорок кредитов, я прилагаюсь.',
  sfx: [
    [0.25, 'whoosh'],
    [0.78, 'steam'],
    [1.48, 'ticket'],
    [1.76, 'snap'],
    [2.1, 'coin'],
  ],
  act: Kit.shots([1.1, 2.1], [vanishing, offer, openForBusiness]),
})
