// Kaiskyn sends a doll, and it finishes whoever drops below half of its hit points.
import { N } from '../../math/trig.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdKit } from '../../types.ts'
import { circle, dropFx, ei, FROZEN, near, P, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

const { kQ, kR, kT } = TUN

// no English: what effects are known by
const FX = { doll: 'Пусть сходит кукла', firm: 'Пусть сходит кукла: стойкость' }
/**
 * Names both the piece and its effect, and onWaveEnd finds the effect by it.
 */
const QUARREL = 'Куклы спорят'

declare module '../../types/units.ts' {
  interface HdBags {
    /** Time of the doll's last strike. */
    kaiskyn?: { dollAt?: number }
  }
}

/**
 * The active slots act when cast. The talent has no entry of its own in t: it lives in onFoeHurt,
 * which watches hit points whoever deals the damage.
 */
export const kaiskyn: HdKit = {
  q: {
    cost: 30,
    cd: 5,
    aim: 'self',
    cast(A, u, k) {
      // The extra is 0.45 in place of 0.2, which is the factor of 2.25 that the piece promises.
      const healthy = tr(u, 'kaiskyn', 0) ? 1.45 : 1.2
      // Hit points are compared before the hit lands, so the blow itself can't cost a foe at
      // exactly half its extra.
      for (const foe of near(A, u, 140))
        A.hit(u, foe, { m: (foe.hp >= foe.hpMax / 2 ? healthy : 1) * k * kQ, kind: 'q', tough: TOUGH.skill })
      show(A, u, 'doll', u, 140)
    },
  },
  e: {
    cost: 30,
    cd: 16,
    aim: 'self',
    cast(A, u, k) {
      A.addFx(u, { n: FX.doll, k: 'atk', v: 0.4 * k, t: 9 })
      A.addFx(u, { n: FX.firm, k: 'slowImmune', v: 1, t: 9 })
      // Slows that were there before the cast are taken off here.
      dropFx(u, (f) => f.k === 'slow')
      show(A, u, 'ring', u, 40)
    },
  },
  t: {},
  r: {
    cd: 55,
    aim: 'self',
    cast(A, u, k, _aim, l) {
      const glass = tr(u, 'kaiskyn', 1)
      for (const foe of near(A, u, 260)) {
        // Read before this cast adds its own freeze below, so only a foe that was frozen already
        // takes 2 * 1.2 = 2.4 times k * kR.
        const frozen = glass && foe.fx.some((f) => f.n === FROZEN)
        A.hit(u, foe, { m: 2 * k * kR * (frozen ? 1.2 : 1), kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
        if (glass) A.addFx(foe, { n: FROZEN, k: 'stun', v: 1, t: 1.5 })
      }
      show(A, u, 'ring', u, 260)
    },
  },

  onFoeHurt(A, u, foe, before) {
    const half = foe.hpMax / 2
    // Only the crossing counts. With 1000 hit points at most, going from 600 to 500 does nothing
    // and from 500 to 499 brings the doll; a foe that was already below half doesn't bring it
    // again unless healed.
    if (before < half || foe.hp >= half) return
    const k = tk(u, 'kaiskyn')
    const bag = st(u, 'kaiskyn')
    // Without an earlier strike -9 stands in, so the doll is ready even at time 0. The distance is
    // measured from the hero to the foe that crossed, not to its neighbours.
    if (!k || A.time - (bag.dollAt ?? -9) < 1 || N.hypot(foe.x - u.x, foe.y - u.y) > 300) return
    // Set before the hits. They may push others below half and lead back here, and the limit of
    // one strike a second then ends the chain.
    bag.dollAt = A.time
    for (const f of A.unitsIn(circle(foe.x, foe.y, 120), 'foe')) A.hit(u, f, { m: 0.4 * k * kT, kind: 't', tough: TOUGH.basic })
    // Ten stacks of 0.03 make the 30% at most. The time is long enough to outlast a wave, and
    // onWaveEnd takes the stacks away.
    if (ei(u, 'kaiskyn', 1)) A.addFx(u, { n: QUARREL, k: 'crit', v: 0.03, t: 9999, max: 10 })
    show(A, u, 'doll', foe, 120)
  },
  onHit(A, u, t, { basic }) {
    // Exactly half still counts here, while the talent needs less than half.
    if (!basic || t.hp > t.hpMax / 2 || !ei(u, 'kaiskyn', 0)) return
    for (const foe of A.unitsIn(circle(t.x, t.y, 64), 'foe')) A.hit(u, foe, { m: 0.4, kind: 'bonus', noTough: true })
  },
  onWaveEnd: (_A, u) => dropFx(u, (f) => f.n === QUARREL),

  text: {
    // The second number is the plain extra of 0.2. It doesn't change with the first piece, whose
    // own text gives the factor.
    q: (k) => `Кукла, радиус 140, ${P(k * kQ)} атаки. Тем, у кого не меньше половины HP, ещё ${P(0.2 * k * kQ)}.`,
    e: (k) => `Атака +${P(0.4 * k)} на 9 с, замедлить нельзя. Всё.`,
    t: (k) =>
      `Враг в радиусе 300 теряет половину HP, и кукла бьёт всех возле него: ${P(0.4 * k * kT)} атаки, радиус 120. Раз в секунду, чаще скучно.`,
    r: (k) => `Иглы, радиус 260, ${P(2 * k * kR)} атаки. Больше слов не дам.`,
  },
  tr: [
    { name: 'Выбраковка', text: 'Прибавка навыка по врагам, у которых не меньше половины HP, в 2,25 раза больше.' },
    {
      name: 'Под стекло',
      text: 'Абсолютная техника замораживает врагов на 1,5 с, а замороженных чужой способностью бьёт на 20% сильнее.',
    },
  ],
  ei: [
    {
      name: 'Образец номер один',
      text: 'Обычная атака по врагу, у которого не больше половины HP, бьёт всех в радиусе 64 ещё на 40% атаки.',
    },
    { name: QUARREL, text: 'Каждый удар куклы из таланта повышает шанс крита на 3% до конца волны, не больше чем на 30%.' },
  ],
}
