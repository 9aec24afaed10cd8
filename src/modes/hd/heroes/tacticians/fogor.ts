// Fogor lights sparks in a crowd. Every foe that she meets strengthens whoever stands around her.
import type { Arena } from '../../arena/arena.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdHero, HdKit, HdUnit } from '../../types.ts'
import { allies, aura, BURNING, bounce, circle, ei, foeOf, P, show, st, TOUGH, tk, tr } from '../frame.ts'

/**
 * Both factors go into the hits below and into the sentences under text, so the number a player
 * reads moves together with the damage. A factor changed here also changes sentences that
 * tacticians.en.ts holds as keys with their numbers written out.
 */
const { kQ, kE } = TUN

// no English: what effects are known by
const FX = { charge: 'Заряд', bill: 'За мой счёт', pace: 'За мой счёт: шаг' }
/**
 * Names the aura effect in tick and titles the first-come trait in the list below, so a rename
 * reaches both.
 */
const FAMILY = 'Семейный свет'

/** Most charges, seconds that they hold without a new foe, and how many go then. */
const MOST = 5
/**
 * Measures two separate waits in tick: the one since the last gain or loss, and the one since the
 * last hit.
 */
const HOLD = 3
/**
 * With no new foe, 5 charges shrink to 3, then 1, then 0, one step for each HOLD.
 */
const LOSS = 2

/**
 * Gives the hero's store, as st hands it out, a typed place for this kit. Every field may be
 * absent, so whoever reads one must bring a default.
 */
declare module '../../types/units.ts' {
  interface HdBags {
    fogor?: {
      /** Foes that gave their charge. */
      seen?: Set<number>
      ch?: number
      /** Times of the last gain or loss, and of the last hit. */
      chT?: number
      lastHit?: number
    }
  }
}

/**
 * Notes a hit and takes a charge from a foe at its first meeting. A foe counts once by uid, and no
 * code here takes a uid out again, so the same foe can't refill the charges after they have gone.
 */
function charge(A: Arena, u: HdHero, foe: HdUnit): void {
  if (!tk(u, 'fogor')) return
  const bag = st(u, 'fogor')
  // Stands before the check for known foes: hitting an old foe again still counts as a recent hit,
  // which is what keeps the charges when the second ei is active.
  bag.lastHit = A.time
  bag.seen ??= new Set()
  if (bag.seen.has(foe.uid)) return
  bag.seen.add(foe.uid)
  // A sixth new foe leaves the count at 5, yet the next line still restarts the wait before a
  // loss.
  bag.ch = Math.min(MOST, (bag.ch ?? 0) + 1)
  bag.chT = A.time
}

/**
 * onHit fills the bag through charge, and tick drains it and turns what is left into an aura. The
 * two meet in the bag alone, so a change to its times has to suit both.
 */
export const fogor: HdKit = {
  q: {
    cost: 30,
    cd: 5,
    aim: 'target',
    range: 260,
    cast(A, u, k, aim) {
      bounce(A, foeOf(aim), ei(u, 'fogor', 0) ? 7 : 5, 140, (foe) => {
        A.hit(u, foe, { m: 0.5 * k * kQ, kind: 'q', tough: TOUGH.basic })
        show(A, u, 'boom', foe, 24)
      })
    },
  },
  e: {
    cost: 35,
    cd: 14,
    aim: 'point',
    range: 260,
    // Each flash looks for foes when it goes off, at 0, 0.5 and 1 s. A foe that walks in late
    // meets the later flashes, and one that leaves escapes them. The point and k stay as they were
    // at the cast.
    cast(A, u, k, { x, y }) {
      const strike = (): void => {
        // A third of the toughness damage for each flash, so a foe caught by all three loses one
        // full TOUGH.tech.
        for (const foe of A.unitsIn(circle(x, y, 140), 'foe'))
          A.hit(u, foe, { m: 0.6 * k * kE, kind: 'e', tough: TOUGH.tech / 3 })
        // Scatters the picture by up to 30 each way. The circle that deals the damage stays on the
        // aimed point.
        const dx = (A.rng() - 0.5) * 60
        const dy = (A.rng() - 0.5) * 60
        show(A, u, 'boom', { x: x + dx, y: y + dy }, 50)
      }
      for (const delay of [0, 0.5, 1]) A.later(delay, strike)
    },
  },
  t: {},
  r: {
    cd: 55,
    aim: 'self',
    // Allies are picked once, at the cast: whoever steps in later gets nothing, and whoever leaves
    // keeps both effects for their 6 s.
    cast(A, u, k) {
      for (const ally of allies(A, u.x, u.y, 300)) {
        A.addFx(ally, { n: FX.bill, k: 'aspd', v: 0.5 * k, t: 6 })
        A.addFx(ally, { n: FX.pace, k: 'mspd', v: 0.3 * k, t: 6 })
      }
      show(A, u, 'ring', u, 300)
    },
  },

  onHit(A, u, t, { kind, basic }) {
    // Burning and break damage neither add a charge nor count as a recent hit, so a fire left
    // behind can't hold the charges.
    if (kind === 'dot' || kind === 'break') return
    charge(A, u, t)
    // The charge is taken before this line, so a foe killed by the hit still gives its own. The
    // roll comes last and is made just when the other conditions hold; 0.8 and above fails, which
    // leaves a chance of 80%.
    if (!basic || t.hp <= 0 || !tr(u, 'fogor', 0) || A.rng() >= 0.8) return
    // The strength sits in dps, hence v of 0. With 600 attack it is 0.5 * 600 / 3 = 100 a second,
    // or 300 for every 3 s. Attack is read now, so a later change to it leaves this dps as it was.
    A.addFx(t, { n: BURNING, k: 'dot', v: 0, t: 9, dps: (0.5 * A.atkOf(u)) / 3, elem: u.elem, src: u })
  },
  tick(A, u) {
    const bag = st(u, 'fogor')
    // A lastHit of -9 lies further back than HOLD even at time 0, so a hero who hasn't hit yet
    // doesn't pass for one who just did.
    const { ch = 0, chT = 0, lastHit = -9 } = bag
    const kept = ei(u, 'fogor', 1) && A.time - lastHit < HOLD
    // While hits keep the charges, chT grows old. Once 3 s pass without a hit the wait is long
    // over, and the first 2 charges go at once rather than after another 3 s.
    if (ch && A.time - chT >= HOLD && !kept) {
      bag.ch = Math.max(0, ch - LOSS)
      bag.chT = A.time
    }
    // Reads bag.ch and not the local ch, which still has the count from before a loss. Three
    // charges at a tk of 1 give 0.14 * 3 = 42% attack.
    if (bag.ch) aura(A, u, 300, { n: FX.charge, k: 'atk', v: 0.14 * tk(u, 'fogor') * bag.ch })
    // The key is built from the hero's element, so the bonus covers damage of that one element.
    if (tr(u, 'fogor', 1)) aura(A, u, 400, { n: FAMILY, k: `dmgE_${u.elem}`, v: 0.18 })
  },

  text: {
    // The 5 foes are typed by hand here, as are the 7 under ei; a change to the bounce in q must
    // be carried over to both.
    q: (k) => `Простите, искра отскочит: до 5 врагов, каждому ${P(0.5 * k * kQ)} атаки.`,
    e: (k) => `Извините за шум: три вспышки за секунду в радиусе 140, каждая на ${P(0.6 * k * kE)} атаки.`,
    t: (k) =>
      `Каждый новый враг, задетый Фогор, вносит заряд в общий счёт, до 5. За заряд атака в радиусе 300 +${P(0.14 * k)}; через 3 с без новых врагов уходят 2 заряда.`,
    r: (k) => `Всё за мой счёт: союзники в радиусе 300 на 6 с атакуют на ${P(0.5 * k)} и ходят на ${P(0.3 * k)} быстрее.`,
  },
  tr: [
    { name: 'Искры на память', text: 'Обычная атака с шансом 80% поджигает врага на 9 с: 50% атаки каждые 3 с, извините.' },
    { name: FAMILY, text: 'Огненный урон союзников в радиусе 400 выше на 18%, и семье об этом знать необязательно.' },
  ],
  ei: [
    { name: 'Лишняя звезда', text: 'Навык задевает до 7 врагов, и обе лишние искры прошу записать на меня.' },
    { name: 'Счёт оплачен', text: 'Заряды не уходят, пока Фогор попадает по врагам хотя бы раз в 3 с.' },
  ],
}
