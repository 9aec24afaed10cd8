// Skazhegy pays with his own hit points. His strikes grow with how many he has and how many he has lost.
import { TUNING } from '../../../../core/tuning.ts'
import { N } from '../../math/trig.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdKit } from '../../types.ts'
import { circle, closestTo, ei, has, hpK, near, P, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

const { kE, kR, kT, hpDmgK, custom } = TUN
/**
 * More than a label: basicSwap looks for an effect of this name to tell whether he stands in the
 * field.
 */
const FIELD = 'Поле мечей'
const SHALLOW = 'Неглубокий порез'

/** Most of the lost hit points that the ultimate counts, as a share of all. */
const LOST_MOST = 0.9
/** A charge of the talent for such a share of hit points. */
const CHARGE = 0.1

declare module '../../types/units.ts' {
  interface HdBags {
    skazhegy?: {
      /** Factor of the last skill. */
      hellK?: number
      /** Hit points lost since the last ultimate. */
      lost?: number
      /** Part of the next charge, and charges. */
      acc?: number
      ch?: number
      /** The talent is striking. */
      busy?: boolean
    }
  }
}

export const skazhegy: HdKit = {
  q: {
    cost: 0,
    cd: 18,
    aim: 'self',
    cast(A, u, k) {
      // A share of what he has now, not of the maximum, so the price shrinks with his hit points
      // and can't use them up. Without the talent the rate comes from the shared table.
      A.spendHp(u, u.hp * (has(u, 'skazhegy.t') ? 0.3 : custom.skazhegyAlone))
      // Kept for the swings, which come later and through another hook. They are scaled by the
      // factor of the cast that opened the field.
      st(u, 'skazhegy').hellK = k
      A.addFx(u, { n: FIELD, k: 'dmg', v: 0.4 * k, t: 9 })
      show(A, u, 'ring', u, 40)
    },
  },
  e: {
    cost: 0,
    cd: 14,
    aim: 'point',
    range: 180,
    cast(A, u, k, aim) {
      A.spendHp(u, 0.2 * u.hp)
      // The dash moves him, so the start has to be noted first. The line struck runs from here to
      // where he really stopped, which may be short of the aimed point.
      const { x, y } = u
      A.dash(u, aim.x, aim.y, 180)
      const dx = u.x - x
      const dy = u.y - y
      // A dash that goes nowhere still gets a line of 24, at angle 0, so foes right beside him are
      // struck.
      const line = { shape: 'line', x, y, ang: N.atan2(dy, dx), len: Math.max(24, N.hypot(dx, dy)), w: 48 } as const
      for (const foe of A.unitsIn(line, 'foe')) A.hit(u, foe, { amt: 0.4 * hpK(u) * k * kE, kind: 'e', tough: TOUGH.tech })
      A.emit({ t: 'fx', kind: 'slash', x: u.x, y: u.y, elem: u.elem, big: true })
    },
  },
  t: {},
  r: {
    cd: 60,
    aim: 'self',
    cast(A, u, k, _aim, l) {
      const half = u.hpMax / 2
      // Either branch aims at half: at 80% he pays 30% of the maximum, at 20% he heals 30%.
      // Effects on healing can carry the second branch past half.
      if (u.hp > half) A.spendHp(u, u.hp - half)
      else A.heal(u, u, half - u.hp)

      const bag = st(u, 'skazhegy')
      // Capped again although onLose caps it too, since the maximum may have changed since then.
      // Read after the change of hit points above, so a loss recorded by then counts.
      const lost = Math.min(LOST_MOST * u.hpMax, bag.lost ?? 0) * TUN.hpDmgK
      const atk = A.atkOf(u)
      const foes = near(A, u, 96)
      const main = closestTo(foes, u.x, u.y)
      // Example before k and kR: with 40 from attack, 60 from max HP and 30 from lost HP the
      // target takes 130. The first entry of ei turns the 30 into 75 and the sum into 175.
      const full = (0.4 * atk + hpK(u) + lost * (ei(u, 'skazhegy', 0) ? 2.5 : 1)) * k * kR
      // Each part at 40%, hence 0.16 for attack. The factor of 2.5 is left out, so in the example
      // above the neighbours take 52 with or without it.
      const side = (0.16 * atk + 0.4 * hpK(u) + 0.4 * lost) * k * kR
      const type = ultType(u, l)
      for (const foe of foes)
        if (foe === main) A.hit(u, foe, { amt: full, kind: 'r', tough: TOUGH.ult, type })
        else A.hit(u, foe, { amt: side, kind: 'r', tough: TOUGH.ult / 2, type })
      // Emptied only after the strike has used it. The talent's charges are counted apart and
      // stay.
      bag.lost = 0
      show(A, u, 'boom', u, 96)
    },
  },

  /** In the field of swords every attack is another strike. It lands at once, whatever the hero's reach. */
  basicSwap(A, u, t) {
    // False lets the ordinary attack go on, true at the end tells that the swing has taken its
    // place.
    if (!u.fx.some((f) => f.n === FIELD)) return false
    // Energy for the attack is given by hand here, up to the maximum.
    u.en = Math.min(u.enMax, u.en + TUN.enHit)
    const free = tr(u, 'skazhegy', 0) && u.hp <= u.hpMax / 2
    if (has(u, 'skazhegy.t') && !free) A.spendHp(u, 0.03 * u.hp)
    // Noted before the hit, which wears down toughness: a foe broken by this very swing doesn't
    // bring the healing, one broken earlier does.
    const broken = t.side === 'foe' && t.brokenT > 0
    const k = st(u, 'skazhegy').hellK ?? 1
    const atk = A.atkOf(u)
    // Only the blow on the target counts as a basic attack. The neighbours get the same kind
    // without that flag.
    A.hit(u, t, { amt: (0.4 * atk + hpK(u)) * k, kind: 'basic', basic: true, tough: TOUGH.skill })
    for (const foe of A.unitsIn(circle(t.x, t.y, 64), 'foe'))
      if (foe !== t) A.hit(u, foe, { amt: (0.16 * atk + 0.4 * hpK(u)) * k, kind: 'basic', tough: TOUGH.basic })
    if (broken && tr(u, 'skazhegy', 1)) A.heal(u, u, 0.05 * u.hpMax)
    show(A, u, 'ring', t, 64)
    return true
  },
  onLose(A, u, amount) {
    const bag = st(u, 'skazhegy')
    bag.lost = Math.min(LOST_MOST * u.hpMax, (bag.lost ?? 0) + amount)
    // Counted in charges: with a maximum of 1000, a rest of 0.4 and a loss of 250 make 0.4 + 2.5 =
    // 2.9, so two charges are added and 0.9 is carried over. Small losses therefore add up instead
    // of being rounded away.
    const gathered = (bag.acc ?? 0) + amount / (CHARGE * u.hpMax)
    const whole = Math.floor(gathered)
    bag.acc = gathered - whole
    bag.ch = Math.min(TUNING.pidrazemMax, (bag.ch ?? 0) + whole)

    const own = ei(u, 'skazhegy', 1)
    const k = tk(u, 'skazhegy')
    // Losses and charges are gathered above even when the talent can't strike. The busy flag stops
    // a loss suffered during the strike from starting another one inside it.
    if (!k || bag.busy || bag.ch < (own ? 4 : TUNING.pidrazemMax)) return
    bag.busy = true
    // Emptied before the blows, so charges gained while they land belong to the next strike and
    // aren't wiped out.
    bag.ch = 0
    const amt = (TUNING.pidrazemAtk * A.atkOf(u) + (TUNING.pidrazemHp + (own ? 0.5 : 0)) * hpK(u)) * k * kT
    for (const foe of near(A, u, 140)) A.hit(u, foe, { amt, kind: 't', tough: TOUGH.basic })
    A.heal(u, u, TUNING.pidrazemHeal * u.hpMax * k)
    show(A, u, 'ring', u, 140)
    A.say(u, 'Талант')
    bag.busy = false
  },
  tick(A, u) {
    // Works in and out of the field, and fades within 0.3 s once he is above half.
    if (u.hp <= u.hpMax / 2 && tr(u, 'skazhegy', 0)) A.addFx(u, { n: SHALLOW, k: 'healIn', v: 0.5, t: 0.3 })
  },

  text: {
    q: (k) =>
      `Отдаёт 30% HP и на 9 с выходит в поле мечей: урон +${P(0.4 * k)}. Вместо обычного удара взмах чужим клинком, ${P(0.4 * k)} атаки и ${P(k * hpDmgK)} макс. HP, и за каждый ещё 3% HP.`,
    e: (k) => `Чужой меч ведёт сам: отдаёт 20% HP, рывок до 180 и удар на ${P(0.4 * k * kE * hpDmgK)} макс. HP по всем на пути.`,
    // Five is written out as a word, while the code takes the number from TUNING.pidrazemMax. The
    // two have to be changed together.
    t: (k) =>
      `Меч помнит потери: каждые 10% HP дают заряд. Пять зарядов бьют всех в радиусе 140 и возвращают ${P(TUNING.pidrazemHeal * k)} макс. HP.`,
    r: (k) =>
      `Отдаёт HP сверх половины или лечится на недостающее. Удар в радиусе 96: цели ${P(k * kR)} от суммы 40% атаки, 6% макс. HP и 6% потерянного, соседям 40% этого.`,
  },
  tr: [
    { name: SHALLOW, text: 'При HP не выше половины взмахи в поле мечей ничего не стоят, а получаемое лечение +50%.' },
    { name: 'Имя на рукояти', text: 'В поле мечей взмах по пробитому врагу возвращает 5% макс. HP, и клинок получает имя.' },
  ],
  ei: [
    { name: 'Трещина светится', text: 'Потерянное HP бьёт цель абсолютной техники в 2,5 раза сильнее.' },
    { name: 'Свой меч', text: 'Таланту хватает 4 зарядов, а доля от макс. HP в его ударе выше на 45%.' },
  ],
}
