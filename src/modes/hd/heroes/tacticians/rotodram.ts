// Rotodram lets everybody break foes sooner and strike the broken ones harder.
import { ELEMENTS } from '../../../../core/elements.ts'
import { breakBase } from '../../../../core/growth.ts'
import type { Arena } from '../../arena/arena.ts'
import { partLvl } from '../../arena/holdings.ts'
import { lvlK } from '../../arena/stats.ts'
import type { HdFoe, HdHero, HdKit } from '../../types.ts'
import { allies, aura, circle, ei, P, show, TOUGH, tk, tr } from '../frame.ts'

// no English: what effects are known by
const FX = {
  overtone: 'Обертон',
  tough: 'Обертон: стойкость',
  tea: 'Чай на всех',
  garden: 'Сад в пробирке',
  torpor: 'Сад в пробирке: оцепенение',
  recipe: 'Рецепт без гирь',
  pace: 'Рецепт без гирь: шаг',
}
/**
 * Names the break aura in tick and titles the first trait.
 */
const YEAST = 'Закваска'
const THUNDER = 'Щепотка грома'

/** Seconds that a foe stays in bloom. */
const BLOOM = 7

/**
 * The time sits on the foe and not in the hero's bag, so it follows the foe out of the garden, and
 * two heroes with this kit would share it.
 */
declare module '../../types/units.ts' {
  interface HdFoe {
    /** A foe that recovers before this time is numbed once more. */
    rotodramBloom?: number
  }
}

/**
 * Shared by the skill for 9 s and the technique for 6 s. It reads the caster's breakEff once, so
 * the bonus stays fixed for as long as the effects last.
 */
function overtone(A: Arena, u: HdHero, k: number, t: number): void {
  // Counts whole tenths above 120%: a breakEff of 1.55 gives 3, and anything up to 1.2 gives 0
  // instead of a negative number.
  const tenths = Math.max(0, Math.floor((A.sum(u, 'breakEff') - 1.2) / 0.1))
  // Three tenths add 0.18, and six or more reach the cap of 0.36. This share doesn't grow with k,
  // so at a k of 1 the three tenths make 0.32 + 0.18 = 50% damage.
  const more = tr(u, 'rotodram', 1) ? Math.min(0.36, 0.06 * tenths) : 0
  for (const ally of allies(A, u.x, u.y, 300)) {
    A.addFx(ally, { n: FX.overtone, k: 'dmg', v: 0.32 * k + more, t })
    A.addFx(ally, { n: FX.tough, k: 'toughP', v: 0.5 * k, t })
  }
}

/** Break damage from outside a break. */
function breakHit(A: Arena, u: HdHero, foe: HdFoe, factor: number): void {
  // Built from the foe's level and the coefficient of ice, whatever element the hero has. The
  // hero's attack plays no part, which is why the hit gets amt and not m.
  const amt = breakBase(foe.lvl) * ELEMENTS.ice.coef * factor
  // Kind break lets the hit handlers that skip breaks pass this one by, and noTough keeps it from
  // wearing down toughness in turn.
  A.hit(u, foe, { amt, type: 'magic', kind: 'break', noCrit: true, noTough: true })
}

/**
 * The garden in r marks broken foes, and onFoeRecover acts on the mark later. Breaks themselves
 * are answered in onAnyBreak, and tick keeps up the auras.
 */
export const rotodram: HdKit = {
  q: {
    cost: 40,
    cd: 18,
    aim: 'self',
    cast(A, u, k) {
      overtone(A, u, k, 9)
      show(A, u, 'ring', u, 300)
    },
  },
  e: {
    cost: 30,
    cd: 14,
    aim: 'point',
    range: 260,
    cast(A, u, k, { x, y }) {
      // The Overtone from the technique takes its strength from the level of the skill, not from
      // this cast's k. A level below 1 counts as 1, so there is a usable value even without a
      // trained skill.
      overtone(A, u, lvlK('q', Math.max(1, partLvl(u, 'rotodram', 'q'))), 6)
      for (const foe of A.unitsIn(circle(x, y, 120), 'foe')) {
        A.addFx(foe, { n: FX.tea, k: 'slow', v: 0.4 * k, t: 4 })
        // Damage is a flat 1 without a crit: the hit is there to carry toughness damage, which
        // forceTough lets through on foes without the weakness.
        A.hit(u, foe, { amt: 1, kind: 'e', tough: TOUGH.tech, forceTough: true, noCrit: true })
      }
      show(A, u, 'ring', { x, y }, 120)
    },
  },
  t: {},
  r: {
    cd: 60,
    aim: 'point',
    range: 300,
    /** The garden grows around the hero, wherever the cast points. */
    cast(A, u) {
      A.addArea({
        ...circle(u.x, u.y, 220),
        side: 'ally',
        t: ei(u, 'rotodram', 1) ? 11 : 8,
        kind: 'zone',
        elem: u.elem,
        // The area is for allies, so foes inside are looked up by hand. Allies hold the armour
        // piercing for 0.5 s and need it renewed.
        onTick(arena, area) {
          for (const ally of arena.unitsIn(area, 'ally')) arena.addFx(ally, { n: FX.garden, k: 'pen', v: 0.25, t: 0.5 })
          // Written again in each tick while a broken foe stands inside, so the 7 s run from the
          // last such moment. Last marked at 20 s, a foe is numbed if it recovers by 27 s, even
          // outside the garden.
          for (const foe of arena.unitsIn(area, 'foe')) if (foe.brokenT > 0) foe.rotodramBloom = arena.time + BLOOM
        },
      })
      show(A, u, 'ring', u, 220)
    },
  },

  onAnyBreak(A, u, foe) {
    const k = tk(u, 'rotodram')
    // With a breakEff of 0.5 and a tk of 1 the factor is 1.2 * 1.5 = 1.8, and 5.4 with the second
    // ei.
    if (k) breakHit(A, u, foe, (ei(u, 'rotodram', 1) ? 3.6 : 1.2) * k * (1 + A.sum(u, 'breakEff')))
  },
  onFoeRecover(A, u, foe) {
    if (foe.rotodramBloom === undefined || A.time > foe.rotodramBloom) return
    // Cleared before anything is done, so one mark gives one numbing; a later recovery needs a new
    // break in the garden.
    foe.rotodramBloom = undefined
    A.addFx(foe, { n: FX.torpor, k: 'stun', v: 1, t: 1 })
    // A fixed 0.6: neither breakEff nor a talent level enters here, unlike the addition in
    // onAnyBreak.
    breakHit(A, u, foe, 0.6)
  },
  tick(A, u) {
    // One value feeds both speeds, and 0 without the talent skips the aura. The auras below don't
    // depend on it.
    const v = 0.1 * tk(u, 'rotodram')
    if (v) aura(A, u, 400, { n: FX.recipe, k: 'aspd', v }, { n: FX.pace, k: 'mspd', v })
    if (tr(u, 'rotodram', 0)) aura(A, u, 400, { n: YEAST, k: 'breakEff', v: 0.2 })
    if (ei(u, 'rotodram', 0)) aura(A, u, 400, { n: THUNDER, k: 'dmgBroken', v: 0.4 })
  },

  text: {
    q: (k) => `Обертон на 9 с на всех в радиусе 300: +${P(0.32 * k)} урона и +${P(0.5 * k)} урона по стойкости. Подавать сразу.`,
    e: (k) =>
      `Обертон на 6 с, а врагам в радиусе 120 по ложке инея: замедление ${P(0.4 * k)} на 4 с. Стойкость тает и без уязвимости.`,
    t: (k) =>
      `Аромат на 400 вокруг: скорость атаки и шага +${P(0.1 * k)}. К каждому пробитию добавить ${P(1.2 * k)} ледяного урона пробития.`,
    // Takes no k, since nothing in the ultimate grows with its level. The 8 s are those without
    // the second ei, whose own text names 11.
    r: () =>
      'Сад вокруг Ротодрам, 8 с, радиус 220: союзники не замечают 25% брони. Пробитые в нём враги, едва оправившись, цепенеют ещё на 1 с.',
  },
  tr: [
    { name: YEAST, text: 'Урон пробития у союзников в радиусе 400 поднимается на 20%.' },
    { name: 'Взошло пышнее', text: 'Каждые 10% урона пробития сверх 120% добавляют Обертону 6% урона, до 36%.' },
  ],
  ei: [
    { name: THUNDER, text: 'Союзники в радиусе 400 бьют пробитых врагов на 40% сильнее, взбалтывать не нужно.' },
    { name: 'Поздний сорт', text: 'Сад цветёт 11 с, а ледяная добавка таланта к пробитию втрое больше.' },
  ],
}
