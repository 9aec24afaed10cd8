// Gabesku gives orders: to an ally or a turret, to a whole line, and to herself.
import type { Arena } from '../../arena/arena.ts'
import { partSlot } from '../../arena/holdings.ts'
import type { HdActive, HdHero, HdKit } from '../../types.ts'
import { allies, allyOf, aura, circle, cleanse, ei, otherActive, P, show, st, TOUGH, tk, tr } from '../frame.ts'

// no English: what effects are known by
const FX = {
  order: 'Огонь по моей команде',
  banner: 'Знамя впереди',
  tempo: 'Знамя впереди: темп',
  volley: 'Многоуважаемый залп',
  crit: 'Многоуважаемый залп: крит',
}
/**
 * Serves as the name of the aura effect in tick and as the title of the second trait, so both
 * change together.
 */
const KEEPER = 'Знамя Хранительницы'

/**
 * Orders that a cast or a shot leaves for a later call: q writes resetE and freeQ for tick to use
 * up, while honed and ambush remember what happened last time.
 */
declare module '../../types/units.ts' {
  interface HdBags {
    gabesku?: {
      /** Slots that are ready again in the next tick: a cast sets its own cooldown when it is over. */
      resetE?: HdActive
      freeQ?: HdActive
      /** The last skill went free. */
      honed?: boolean
      /** Time of the last shot after a turret's. */
      ambush?: number
    }
  }
}

/**
 * Asks where this kit's q sits on the hero instead of assuming the slot named q. The type
 * assertion drops the case of no slot, so call it for a hero who has that part.
 */
const skillSlot = (u: HdHero): HdActive => partSlot(u, 'gabesku', 'q') as HdActive

/** Whether this skill goes free; never twice in a row. */
function goesFree(A: Arena, u: HdHero): boolean {
  const bag = st(u, 'gabesku')
  // Stores the answer as the memory for the next call. After a true the next call gives false
  // without a roll and thereby clears the memory, so the one after that may roll again.
  bag.honed = ei(u, 'gabesku', 0) && !bag.honed && A.rng() < 0.5
  return bag.honed
}

/**
 * Cooldowns are handled in two ways here: basicPre shortens them directly, while q leaves its
 * wishes in the bag and tick carries them out.
 */
export const gabesku: HdKit = {
  q: {
    cost: 35,
    cd: 12,
    aim: 'ally',
    range: 300,
    // A turret gets attack speed. Anyone else is rid of debuffs and gets damage, and the hero,
    // when she aims at herself, also gets the technique back.
    cast(A, u, k, aim) {
      const ally = allyOf(aim)
      const bag = st(u, 'gabesku')
      if (ally.kind === 'turret') A.addFx(ally, { n: FX.order, k: 'aspd', v: 0.5 * k, t: 3 })
      else {
        cleanse(ally)
        A.addFx(ally, { n: FX.order, k: 'dmg', v: 0.66 * k, t: 3 })
        // Prefers the slot that holds this kit's own e. When partSlot finds none, the active slot
        // other than the one with the skill is taken instead.
        if (ally === u) bag.resetE = (partSlot(u, 'gabesku', 'e') as HdActive | undefined) ?? otherActive(u, skillSlot(u))
      }
      // Rolled once for each cast, whether a turret or an ally took the order.
      if (goesFree(A, u)) bag.freeQ = skillSlot(u)
      show(A, u, 'ring', ally, 30)
    },
  },
  e: {
    cost: 40,
    cd: 24,
    aim: 'point',
    range: 300,
    cast(A, u, k, { x, y }) {
      A.addArea({
        ...circle(x, y, 220),
        side: 'ally',
        t: 10,
        kind: 'zone',
        elem: u.elem,
        // Both effects last 0.5 s and live on being renewed while the ally stands in the area.
        // Leaving the banner ends them within half a second; ticks further apart than that would
        // leave gaps. The strength k stays that of the cast for all 10 s.
        onTick(arena, area) {
          for (const ally of arena.unitsIn(area, 'ally')) {
            arena.addFx(ally, { n: FX.banner, k: 'atk', v: 0.15 * k, t: 0.5 })
            arena.addFx(ally, { n: FX.tempo, k: 'aspd', v: 0.1 * k, t: 0.5 })
          }
        },
      })
    },
  },
  t: {},
  r: {
    cd: 60,
    aim: 'self',
    // Unlike the banner, this picks its allies once. Those within 300 at the cast keep both
    // effects for 6 s wherever they go.
    cast(A, u, k) {
      for (const ally of allies(A, u.x, u.y, 300)) {
        A.addFx(ally, { n: FX.volley, k: 'atk', v: 0.55 * k, t: 6 })
        A.addFx(ally, { n: FX.crit, k: 'critD', v: 0.3 * k, t: 6 })
      }
      show(A, u, 'ring', u, 300)
    },
  },

  basicPre(_A, u, _t, o) {
    // Adds a full 1 to whatever crit chance the attack already carries, which makes the crit
    // certain and keeps an earlier bonus in place.
    if (tr(u, 'gabesku', 0)) o.crit = (o.crit ?? 0) + 1
    // Zero without the talent, and then no cooldown is touched.
    const sooner = 0.9 * tk(u, 'gabesku')
    // With 0.9 s to take off, 24 s left become 23.1, and 0.5 s left become 0 and not -0.4. Goes by
    // slot name, so it shortens whatever sits in q and e, not just the parts of this kit.
    if (sooner) for (const slot of ['q', 'e'] as const) u.cd[slot] = Math.max(0, u.cd[slot] - sooner)
  },
  tick(A, u) {
    const bag = st(u, 'gabesku')
    // Zeroing must wait for the tick, since a cooldown cleared during the cast would be
    // overwritten at its end.
    if (bag.resetE) u.cd[bag.resetE] = 0
    if (bag.freeQ) u.cd[bag.freeQ] = 0
    // Without this the same slots would be set to 0 in every tick and would have no cooldown at
    // all.
    bag.resetE = bag.freeQ = undefined
    if (tr(u, 'gabesku', 1)) aura(A, u, 400, { n: KEEPER, k: 'dmg', v: 0.1 })
  },
  onAllyAttack(A, u, ally, foe) {
    // Leaves before the timer is read, so a shot at a foe that is dead or not weak to the hero's
    // element doesn't use up the 3 s.
    if (ally.kind !== 'turret' || foe.hp <= 0 || !ei(u, 'gabesku', 1) || !foe.weak.includes(u.elem)) return
    const bag = st(u, 'gabesku')
    // With -9 as the default the first shot passes even at time 0. Turret shots at 10, 12 and 13 s
    // bring an answer at 10 and 13; the one at 12 leaves the timer alone.
    if (A.time - (bag.ambush ?? -9) < 3) return
    bag.ambush = A.time
    // The kind is bonus, which lets hit handlers tell this shot from the hero's own attacks and
    // skills.
    A.hit(u, foe, { m: 0.8, kind: 'bonus', tough: TOUGH.basic })
  },

  text: {
    q: (k) =>
      `Многоуважаемый союзник 3 с бьёт на ${P(0.66 * k)} сильнее и свободен от ослаблений, уважаемая турель стреляет на ${P(0.5 * k)} быстрее. Приказ себе сразу возвращает технику.`,
    e: (k) => `Знамя стоит 10 с, достопочтенные: в радиусе 220 атака +${P(0.15 * k)}, скорость атаки +${P(0.1 * k)}.`,
    // Rounds to one digit for the reader, with a decimal comma. At a k of 1.1 it says 1,0 while
    // basicPre takes off 0.99.
    t: (k) =>
      `Каждая обычная атака приближает навык и технику на ${(0.9 * k).toFixed(1).replace('.', ',')} с. Благодарю за расторопность.`,
    r: (k) => `Уважаемые союзники в радиусе 300, огонь: атака +${P(0.55 * k)}, крит. урон +${P(0.3 * k)} на 6 с.`,
  },
  tr: [
    { name: 'Прицел по уставу', text: 'Каждая обычная атака критическая: бить вполсилы невежливо.' },
    { name: KEEPER, text: 'Почтенные союзники в радиусе 400 наносят на 10% больше урона.' },
  ],
  ei: [
    { name: 'Приказ краток', text: 'С шансом 50% навык сразу готов снова, но не два раза подряд.' },
    {
      name: 'Второй залп',
      text: 'Если турель бьёт врага, уязвимого к ветру, Габеску любезно добавляет 80% атаки, не чаще раза в 3 с.',
    },
  ],
}
