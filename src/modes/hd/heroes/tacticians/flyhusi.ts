// Flyhusi lays Shock on the foes and lets it sound all at once.
import type { Arena } from '../../arena/arena.ts'
import { after } from '../../arena/holdings.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdHero, HdKit, HdUnit } from '../../types.ts'
import { circle, ei, foeOf, near, P, SHOCK, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

const { kQ, kE, kR, kT } = TUN
const THEME = 'Тема с вариациями'

declare module '../../types/units.ts' {
  interface HdBags {
    /** Basic attacks so far. */
    flyhusi?: { n?: number }
  }
}
declare module '../../types/effects.ts' {
  interface HdEffect {
    /** A Shock of this kit. */
    flyhusi?: boolean
  }
}

/**
 * Lays one Shock, whose damage per second is fixed by Flyhusi's attack at this moment. At a factor
 * of 1 it deals 0.3 of the attack for 6 s, or 1.86 for 9 s with the eidolon, which is 6.2 times as
 * much per second. The mark `flyhusi` lets `onFoeDie` tell it from the Shocks of others.
 */
function shock(A: Arena, u: HdHero, foe: HdUnit, k: number): void {
  const long = ei(u, 'flyhusi', 1)
  const dps = (long ? 1.86 : 0.3) * k * A.atkOf(u)
  A.addFx(foe, { n: SHOCK, k: 'dot', v: 0, t: long ? 9 : 6, dps, elem: u.elem, src: u, flyhusi: true })
}

/** Each Shock on the foe, or all its damage over time, strikes at once and stays. */
function detonate(A: Arena, u: HdHero, foe: HdUnit, all: boolean, factor: number): void {
  // Goes through a copy, since the hits in the loop may change the foe's list of effects. Each
  // effect strikes for its damage per second times the factor, so 40 at 0.75 gives 30, and is
  // credited to whoever laid it.
  for (const f of [...foe.fx])
    if (f.k === 'dot' && (all || f.n === SHOCK))
      A.hit(f.src ?? u, foe, {
        amt: (f.dps ?? 0) * factor,
        type: 'magic',
        elem: f.elem,
        kind: 'dot',
        noCrit: true,
        noTough: true,
      })
}

export const flyhusi: HdKit = {
  q: {
    cost: 35,
    cd: 6,
    aim: 'target',
    range: 260,
    cast(A, u, k, aim) {
      const target = foeOf(aim)
      // The place is taken before any hit, so the circle and the bolt stay where the target stood
      // at the cast.
      const { x, y } = target
      for (const foe of A.unitsIn(circle(x, y, 72), 'foe')) {
        const main = foe === target
        // Neighbours take 0.6 instead of 1.6 and half of the toughness damage.
        A.hit(u, foe, { m: (main ? 1.6 : 0.6) * k * kQ, kind: 'q', tough: main ? TOUGH.skill : TOUGH.skill / 2 })
        // This skill lays no Shock of its own: it sounds whatever damage over time is already
        // there, of any kind.
        detonate(A, u, foe, true, 0.75)
      }
      show(A, u, 'bolt', { x, y }, 72)
    },
  },
  e: {
    cost: 30,
    cd: 14,
    aim: 'point',
    range: 260,
    cast(A, u, k, { x, y }) {
      for (const foe of A.unitsIn(circle(x, y, 160), 'foe')) {
        A.hit(u, foe, { m: 0.5 * k * kE, kind: 'e', tough: TOUGH.tech })
        // The Shock grows with the talent where it is learned, and otherwise with the skill that
        // lays it.
        shock(A, u, foe, tk(u, 'flyhusi') || k)
      }
      show(A, u, 'ring', { x, y }, 160)
    },
  },
  t: {},
  r: {
    cd: 50,
    aim: 'self',
    cast(A, u, k, _aim, l) {
      for (const foe of near(A, u, 260)) {
        A.hit(u, foe, { m: 0.8 * k * kR, kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
        // Laid before `detonate`, so even a foe without any Shock hears the new one at once.
        shock(A, u, foe, tk(u, 'flyhusi') || k)
        // A factor of 1 is one second's worth of damage. Without the trace only Shocks sound, with
        // it all damage over time.
        detonate(A, u, foe, tr(u, 'flyhusi', 0), 1)
      }
      show(A, u, 'ring', u, 260)
    },
  },

  basicPre(A, u, _t, o) {
    const bag = st(u, 'flyhusi')
    // Counted before the talent is looked at, so attacks made without it bring the third one
    // nearer too.
    bag.n = (bag.n ?? 0) + 1
    const k = tk(u, 'flyhusi')
    // Lets through attacks 3, 6, 9 and so on, as the remainder is zero there.
    if (!k || bag.n % 3) return
    // The extra note waits for `after` and is played on the target handed to it, with the talent's
    // factor as it was when the attack began.
    after(A, o, (_A, t) => {
      A.hit(u, t, { m: 1.4 * k * kT, kind: 'bonus', tough: TOUGH.basic })
      shock(A, u, t, k)
      if (ei(u, 'flyhusi', 0)) A.addFx(t, { n: THEME, k: 'dotVuln', v: 0.3, t: 6 })
    })
  },
  onFoeDie(A, u, foe) {
    // Only a Shock laid by this kit is handed on, not one that bears the same name from elsewhere.
    const left = tr(u, 'flyhusi', 1) && foe.fx.find((f) => f.n === SHOCK && f.flyhusi)
    // The fallen foe is ruled out by name, as it would otherwise be the nearest to itself.
    const heir = left && A.nearestFoe(foe.x, foe.y, 120, (f) => f !== foe)
    // A copy passes on with its damage and its source. The time left is kept but raised to at
    // least a second: 5 s stay 5, while 0.3 s become 1.
    if (heir) A.addFx(heir, { ...left, t: Math.max(1, left.t) })
  },

  text: {
    q: (k) =>
      `Медленнее, ещё медленнее: ${P(1.6 * k * kQ)} атаки цели, ${P(0.6 * k * kQ)} соседям в радиусе 72. Весь периодический урон на них тут же звучит на 75%.`,
    e: (k) => `Вступление, тихо: ${P(0.5 * k * kE)} атаки в радиусе 160 и Шок каждому.`,
    t: (k) => `Каждая третья обычная атака берёт ещё ноту: ${P(1.4 * k * kT)} атаки и Шок на 6 с, ${P(0.3 * k)} атаки в секунду.`,
    r: (k) => `Занавес в радиусе 260: ${P(0.8 * k * kR)} атаки и Шок, который срабатывает сразу. Теперь падайте.`,
  },
  tr: [
    { name: 'Партитура на всех', text: 'От абсолютной техники срабатывает не только Шок, а весь периодический урон.' },
    { name: 'Оборванная фраза', text: 'Когда враг падает под Шоком, его партию подхватывает ближайший в радиусе 120.' },
  ],
  ei: [
    { name: THEME, text: 'Нота таланта на 6 с делает периодический урон по цели громче на 30%.' },
    { name: 'Фермата', text: 'Шок тянется 9 с и звучит в 6,2 раза сильнее.' },
  ],
}
