// Trikeshal is the wall: shields for everybody near, cold for the foes, and he gets up again.
import { TUN } from '../../tables/constants.ts'
import type { HdKit } from '../../types.ts'
import { allies, ei, FROZEN, foeOf, near, P, show, st, TOUGH, tell, tk, tr } from '../frame.ts'

const { kQ, defDmgK } = TUN

// no English: what effects are known by
const FX = { temper: 'Закалка', wall: 'Шапки, шарфы, стена', call: 'Шапки, шарфы, стена: вызов' }
/**
 * Like the two below, both the key of an effect and the title of a gift.
 */
const SEEN = 'Стену видно издалека'
const LINING = 'Тёплая подкладка'
const DRIP = 'Капель'

declare module '../../types/units.ts' {
  interface HdBags {
    /** How often he got up in this wave. */
    trikeshal?: { saves?: number }
  }
}

export const trikeshal: HdKit = {
  q: {
    cost: 30,
    cd: 7,
    aim: 'target',
    range: 120,
    cast(A, u, k, aim) {
      const foe = foeOf(aim)
      A.hit(u, foe, { m: 2 * k * kQ, kind: 'q', tough: TOUGH.skill })
      // The hit comes first and may kill. A dead foe ends the condition early, so no random number
      // is drawn for it.
      if (!foe.dead && A.rng() < A.chance(u, foe, 0.65)) {
        A.addFx(foe, { n: FROZEN, k: 'stun', v: 1, t: 2 })
        // The slow belongs to a freeze that took hold, and its 5 seconds outlast the 2 of the
        // stun.
        if (ei(u, 'trikeshal', 0)) A.addFx(foe, { n: DRIP, k: 'slow', v: 0.2, t: 5 })
      }
      show(A, u, 'slash', foe)
    },
  },
  e: {
    cost: 40,
    cd: 20,
    aim: 'self',
    cast(A, u, k) {
      // Measured by Trikeshal's hit points, not the ally's: with 1000 and a factor of 1 everybody
      // in reach gets a shield of 90.
      for (const ally of allies(A, u.x, u.y, 220)) A.addFx(ally, { n: FX.temper, k: 'shield', v: 0.06 * k * u.hpMax + 30, t: 9 })
      show(A, u, 'ring', u, 220)
    },
  },
  t: {},
  r: {
    cd: 55,
    aim: 'self',
    cast(A, u, k) {
      // With the same 1000 hit points these shields hold 210. They reach 300, while the call to
      // the foes below reaches only 200.
      for (const ally of allies(A, u.x, u.y, 300)) A.addFx(ally, { n: FX.wall, k: 'shield', v: 0.15 * k * u.hpMax + 60, t: 9 })
      for (const foe of near(A, u, 200)) {
        A.addFx(foe, { n: FX.call, k: 'taunt', v: 1, t: 3, src: u })
        // The foe's target is switched right away, besides the taunt that names him as its source.
        foe.tgt = u.uid
      }
      show(A, u, 'ring', u, 300)
    },
  },

  // Rescues nobody but Trikeshal himself, and only with the talent. With a factor of 1 he gets up
  // once a wave at half his hit points; with the eidolon twice, at full hit points and energy. The
  // next deadly blow finds `saves` at the limit and gets false.
  saveAlly(A, u, dying) {
    const k = tk(u, 'trikeshal')
    const bag = st(u, 'trikeshal')
    const alive = ei(u, 'trikeshal', 1)
    if (dying !== u || !k || (bag.saves ?? 0) >= (alive ? 2 : 1)) return false
    // Counted only after the checks, so the death of somebody else costs him nothing.
    bag.saves = (bag.saves ?? 0) + 1
    u.hp = alive ? u.hpMax : 0.5 * k * u.hpMax
    if (alive) u.en = u.enMax
    tell(A, u, 'Трикешал встаёт')
    A.say(u, 'Талант')
    return true
  },
  onWave(_A, u) {
    // The count is per wave, so rescues left over don't carry on into the next one.
    st(u, 'trikeshal').saves = 0
  },
  tick(A, u) {
    if (tr(u, 'trikeshal', 0)) A.addFx(u, { n: SEEN, k: 'aggroP', v: 1, t: 0.5 })
    // Worked out anew in each tick, so the bonus follows his armor as it changes: 100 armor gives
    // 35 * `defDmgK`. Half a second is enough to last until it is renewed.
    if (tr(u, 'trikeshal', 1)) A.addFx(u, { n: LINING, k: 'atkFlat', v: 0.35 * A.armorOf(u) * defDmgK, t: 0.5 })
  },

  text: {
    q: (k) => `Холодное ко лбу: ${P(2 * k * kQ)} атаки, и с базовым шансом 65% враг замерзает на 2 с.`,
    e: (k) => `Закаляемся все в радиусе 220: щит в ${P(0.06 * k)} макс. HP Трикешал и ещё 30 на 9 с. Дышим носом.`,
    t: (k) => `Раз за волну Трикешал встаёт после смертельного удара с ${P(0.5 * k)} HP. Полежать можно потом.`,
    r: (k) =>
      `Шапки застегнули? В радиусе 300 щит в ${P(0.15 * k)} макс. HP Трикешал и ещё 60 на 9 с, а врагов в радиусе 200 стена на 3 с зовёт к себе.`,
  },
  tr: [
    { name: SEEN, text: 'Враги вдвое охотнее выбирают целью Трикешал, и пусть лучше так.' },
    { name: LINING, text: 'Каждая единица брони греет ещё на 2,45 урона атаки.' },
  ],
  ei: [
    { name: DRIP, text: 'Замёрзший от навыка враг на 5 с замедлен на 20%: оттаивать надо постепенно.' },
    { name: 'Цветок жив', text: 'Трикешал встаёт дважды за волну, и каждый раз с полными HP и энергией.' },
  ],
}
