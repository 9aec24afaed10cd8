// Quavrol opens a zone in the thick of the fight: whoever attacks there is healed.
import type { Arena } from '../../arena/arena.ts'
import { lvlK } from '../../arena/stats.ts'
import { N } from '../../math/trig.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdAlly, HdHero, HdKit } from '../../types.ts'
import { allies, allyOf, aura, circle, cleanse, ei, has, near, P, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

const { kR, atkHealK, custom } = TUN
const SCENT = 'Запах из-под крышки'
const ASKED = 'Товар попросил сам'

/**
 * One radius for the drawn area, the healing of attackers and both eidolons; the text names 220 by
 * hand and has to follow a change.
 */
const ZONE = 220
/** Flowers that open the zone. */
const FLOWERS = 2
/** Seconds between two prayers that come by themselves. */
const PRAYERS = 9

/** Boosts that the lid takes from a foe. */
const BOOSTS: ReadonlySet<string> = new Set(['shield', 'dmg', 'aspd', 'mspd', 'atk'])

declare module '../../types/units.ts' {
  interface HdBags {
    quavrol?: {
      /** Until when the zone is open. */
      zone?: number
      /**
       * Flowers gathered towards the next zone.
       */
      fl?: number
      /** Time of the last prayer that came by itself. */
      auto?: number
    }
  }
}

function quavrolZone(A: Arena, u: HdHero, t: number): void {
  const bag = st(u, 'quavrol')
  // A shorter zone never cuts a longer one: the later of the two ends is kept. This time is what
  // `isOpen` reads, while the area added below shows the zone around her.
  bag.zone = Math.max(bag.zone ?? 0, A.time + t)
  A.addArea({ ...circle(u.x, u.y, ZONE), side: 'ally', t, follow: u.uid, kind: 'zone', elem: u.elem })
  show(A, u, 'ring', u, ZONE)
}

const isOpen = (A: Arena, u: HdHero): boolean => (st(u, 'quavrol').zone ?? 0) > A.time

function flower(A: Arena, u: HdHero): void {
  const bag = st(u, 'quavrol')
  bag.fl = (bag.fl ?? 0) + 1
  // Short of the talent and of `u.kit`, the Flowers stay in the bag and go on growing in number.
  // The first one after the talent is learned therefore opens the zone at once.
  if (bag.fl < FLOWERS || !(u.kit || tk(u, 'quavrol'))) return
  // Back to zero rather than down by two, so Flowers beyond the needed ones are lost.
  bag.fl = 0
  quavrolZone(A, u, 9)
}

/**
 * One prayer, shared by the skill and the talent's own timer. It heals by Quavrol's attack, not by
 * the ally's hit points, and the callers add the Flower themselves.
 */
function prayer(A: Arena, u: HdHero, ally: HdAlly, k: number): void {
  A.heal(u, ally, 0.25 * k * A.atkOf(u) * atkHealK)
  if (tr(u, 'quavrol', 0)) cleanse(ally)
  show(A, u, 'ring', ally, 30, 'heal')
}

export const quavrol: HdKit = {
  q: {
    cost: 30,
    cd: 8,
    aim: 'ally',
    range: 400,
    cast(A, u, k, aim) {
      prayer(A, u, allyOf(aim), k)
      flower(A, u)
    },
  },
  e: {
    cost: 40,
    cd: 30,
    aim: 'self',
    // The technique opens the zone without Flowers. How long it lasts depends on whether she has
    // her own talent piece.
    cast: (A, u) => quavrolZone(A, u, has(u, 'quavrol.t') ? 6 : custom.quavrolZone),
  },
  t: {},
  r: {
    cd: 50,
    aim: 'self',
    cast(A, u, k, _aim, l) {
      for (const foe of near(A, u, 240)) {
        // Finds the first boost on the foe that isn't a debuff, so one ultimate takes at most one
        // from each.
        const boost = foe.fx.findIndex((f) => !f.deb && BOOSTS.has(f.k))
        // Without the check a result of -1 would make `splice` remove the last effect in the list.
        // The boost goes before the hit, so a shield taken here no longer stands in its way.
        if (boost >= 0) foe.fx.splice(boost, 1)
        A.hit(u, foe, { m: 2 * k * kR, kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
      }
      // Outside the loop: one Flower for the cast, however many foes it strikes, even none.
      flower(A, u)
      show(A, u, 'ring', u, 240)
    },
  },

  onAllyAttack(A, u, ally) {
    // Measured from Quavrol to the middle of the attacking ally, since the zone moves with her.
    // Where the foe stands doesn't matter.
    if (!isOpen(A, u) || N.hypot(ally.x - u.x, ally.y - u.y) > ZONE) return
    const dose = A.atkOf(u) * atkHealK
    // The zone can be opened by the technique without the talent, so the factor falls back to that
    // of a first-level talent. With a dose of 400 and a factor of 1 the attacker gets 24 + 10 =
    // 34.
    A.heal(u, ally, 0.06 * (tk(u, 'quavrol') || lvlK('t', 1)) * dose + 10)
    // The others in the zone get 0.07 of the dose without the extra 10, so 28 in the same case.
    // The attacker is left out, having been healed above.
    if (tr(u, 'quavrol', 1)) for (const other of allies(A, u.x, u.y, ZONE)) if (other !== ally) A.heal(u, other, 0.07 * dose)
  },
  tick(A, u) {
    const k = tk(u, 'quavrol')
    const bag = st(u, 'quavrol')
    // The default of -99 makes the first prayer ready from the start of the fight.
    if (k && A.time - (bag.auto ?? -99) >= PRAYERS) {
      // Takes the first ally under half in the order of the list, not the one worst off.
      const ally = allies(A, u.x, u.y, 400).find(({ hp, hpMax }) => hp < hpMax / 2)
      if (ally) {
        // The time is noted only when somebody was prayed for, so the wait isn't spent on a
        // healthy team.
        bag.auto = A.time
        prayer(A, u, ally, k)
        flower(A, u)
      }
    }
    // Checked after the prayer, so a zone opened by its Flower works within the same tick.
    if (!isOpen(A, u)) return
    if (ei(u, 'quavrol', 0)) aura(A, u, ZONE, { n: SCENT, k: 'atk', v: 0.2 })
    // Lasts half a second and is renewed by the ticks, so it fades soon after a foe leaves or the
    // zone closes.
    if (ei(u, 'quavrol', 1)) for (const foe of near(A, u, ZONE)) A.addFx(foe, { n: ASKED, k: 'weaken', v: 0.12, t: 0.5 })
  },

  text: {
    q: (k) => `Молитва лечит союзника на ${P(0.25 * k * atkHealK)} атаки, и к ней 1 Цветок. Ставить подальше от чужих.`,
    e: () => 'Зона радиусом 220 идёт следом за Кваврол 6 с: атаки в ней лечат. Ничего внутри не трогайте, не стоит.',
    t: (k) =>
      `Два Цветка открывают Зону на 9 с: атакуя в ней, союзник лечится на ${P(0.06 * k * atkHealK)} атаки Кваврол и ещё 10. Раз в 9 с молитва сама достаётся тому, у кого меньше половины HP.`,
    r: (k) =>
      `Крышка приоткрыта, радиус 240: с врагов слетает по усилению, ${P(2 * k * kR)} атаки и 1 Цветок. Возврат не принимаю, меня уже нет.`,
  },
  tr: [
    { name: 'Прополка', text: 'Молитва снимает с союзника все ослабления, только корни не нюхайте.' },
    { name: 'Пыльца на всех', text: 'В Зоне каждая атака лечит и остальных в ней, на 28% атаки Кваврол.' },
  ],
  ei: [
    { name: SCENT, text: 'У союзников в Зоне атака +20%, но глубоко не вдыхайте.' },
    { name: ASKED, text: 'Враги в Зоне бьют на 12% слабее: им тоже говорили не открывать.' },
  ],
}
