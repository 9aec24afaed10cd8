// Nemok takes the damage of others upon herself while her matrix stands, and strikes with her hit points.
import { clamp } from '../../../../core/math.ts'
import type { Arena } from '../../arena/arena.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdAlly, HdHero, HdKit, HdMod, HdPoint } from '../../types.ts'
import {
  allies,
  aura,
  circle,
  ei,
  hpK,
  isStructure,
  near,
  P,
  show,
  st,
  structures,
  TOUGH,
  tell,
  tk,
  tr,
  ultType,
} from '../frame.ts'

const { kR, hpDmgK } = TUN

// no English: what effects are known by
const FX = { matrix: 'Матрица предвидения', fine: 'Обошлось' }
/**
 * Key of the effect and title of the second trace at once: changing the words changes both.
 */
const WARMER = 'Вы оделись потеплее'
const FUNERAL = 'Похороны отменили'

/** Reach of the matrix, and the part of the damage that it takes. */
const REACH = 320
const PART = 0.65
/** Most charges of healing. */
const CHARGES = 2

/**
 * Adds Nemok's bag to the shared interface, for the type checker only. The fields start out
 * absent, so the code that reads them gives its own default.
 */
declare module '../../types/units.ts' {
  interface HdBags {
    nemok?: {
      /** Until when the matrix stands. */
      matrix?: number
      /** Damage taken upon herself since the last ultimate. */
      truth?: number
      /** Charges of healing. */
      heals?: number
      /** The rescue of this wave is used. */
      omen?: boolean
    }
  }
}

/** Her basic attacks grow with her hit points, whatever pieces her body carries. */
export const nemokShell: HdMod = {
  // The multiplier is cleared so that the ready amount, her attack plus half of `hpK(u)`, stands
  // in its place.
  basicPre(A, u, _t, o) {
    o.m = undefined
    o.amt = A.atkOf(u) + 0.5 * hpK(u)
  },
}

/**
 * Opens the matrix for `t` seconds, from the skill with 12 and from the technique with 6. The
 * later end wins: opened at 100 for 12 s and again at 103 for 6 s, it still stands until 112. The
 * area follows her, but the rules ask `bag.matrix` through `stands`, not the area.
 */
function matrix(A: Arena, u: HdHero, t: number): void {
  const bag = st(u, 'nemok')
  bag.matrix = Math.max(bag.matrix ?? 0, A.time + t)
  if (tr(u, 'nemok', 1)) A.addFx(u, { n: WARMER, k: 'ccImmune', v: 1, t, once: true })
  A.addArea({ ...circle(u.x, u.y, REACH), side: 'ally', t, follow: u.uid, kind: 'zone', elem: u.elem })
}

const stands = (A: Arena, u: HdHero): boolean => (st(u, 'nemok').matrix ?? 0) > A.time

/** Beside the turret, or above the base at the aimed place. */
const besides = (s: HdAlly, { x }: HdPoint): HdPoint =>
  s.kind === 'base' ? { x: clamp(x, s.rect.x0, s.rect.x1), y: s.rect.y0 - 20 } : { x: s.x, y: s.y + 30 }

export const nemok: HdKit = {
  q: {
    cost: 40,
    cd: 20,
    aim: 'self',
    // The crit goes to the allies in reach at the moment of the cast and lasts its 12 seconds
    // wherever they go. The damage she takes over is measured anew at each blow in `redirect`.
    cast(A, u, k) {
      matrix(A, u, 12)
      for (const ally of allies(A, u.x, u.y, REACH)) A.addFx(ally, { n: FX.matrix, k: 'crit', v: 0.12 * k, t: 12 })
    },
  },
  e: {
    cost: 30,
    cd: 30,
    aim: 'point',
    range: 600,
    cast(A, u, _k, aim) {
      let place: HdAlly | undefined
      // Looks among the structures within 600 of her for the one closest to the aimed place; on a
      // tie the earlier one stays.
      for (const s of structures(A, u.x, u.y, 600)) if (!place || A.gap(aim, s) < A.gap(aim, place)) place = s
      // With no structure in reach she stays where she is, and the matrix opens all the same.
      if (place) {
        A.place(u, besides(place, aim))
        // She must stand at the new place before collisions are worked out. The second `place`
        // then takes the position she ended up with, and the test expects `px` to equal `x`
        // afterwards.
        A.collide(u)
        A.place(u, u)
      }
      matrix(A, u, 6)
      show(A, u, 'ring', u, 60)
    },
  },
  t: {},
  r: {
    cd: 60,
    aim: 'self',
    cast(A, u, k, _aim, l) {
      const bag = st(u, 'nemok')
      // Only the second eidolon pays back the damage she took for others, at twice the stored sum
      // times `hpDmgK`.
      const returned = ei(u, 'nemok', 1) ? 2 * (bag.truth ?? 0) * hpDmgK : 0
      const amt = (hpK(u) * kR * k + returned) * (1 + A.sum(u, 'atk'))
      for (const foe of near(A, u, 240)) A.hit(u, foe, { amt, kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
      // Cleared after the amount is worked out, so that the same damage isn't paid back twice.
      bag.truth = 0
      // A bag without a count still holds the starting charge, hence the default of 1: the first
      // ultimate makes it 2, which is also the most.
      bag.heals = Math.min(CHARGES, (bag.heals ?? 1) + 1)
      // The share is of her own hit points, not the structure's: with 2000 she gives 100 to each
      // one in reach, or 300 with the trace.
      const share = tr(u, 'nemok', 0) ? 0.15 : 0.05
      for (const s of structures(A, u.x, u.y, 400)) A.heal(u, s, share * u.hpMax)
      show(A, u, 'ring', u, 240)
    },
  },

  // Returns what is left of the damage for the ally and deals the rest to Nemok. Rounding favours
  // the ally on small blows: of 1 damage she takes round(0.65) = 1 and nothing is left.
  redirect(A, u, ally, dealt) {
    if (!stands(A, u) || A.gap(u, ally) > REACH) return dealt
    const part = Math.round(PART * dealt)
    const bag = st(u, 'nemok')
    // The sum grows by the part as computed here, before the blow on her is dealt, and stops at
    // 1.2 of her hit points.
    if (ei(u, 'nemok', 1)) bag.truth = Math.min(1.2 * u.hpMax, (bag.truth ?? 0) + part)
    // The blow has no source and can't crit. Its own kind, `redirect`, tells it apart from an
    // ordinary hit.
    A.hit(undefined, u, { amt: part, type: 'divine', kind: 'redirect', noCrit: true, noTough: true })
    return dealt - part
  },
  saveAlly(A, u, dying) {
    const bag = st(u, 'nemok')
    // All conditions come before `omen` is set, so a refused rescue doesn't use up the one of this
    // wave. Heroes are refused here, as only structures qualify.
    if (bag.omen || !isStructure(dying) || !ei(u, 'nemok', 0) || !stands(A, u)) return false
    bag.omen = true
    // Hit points are set outright and not healed: a turret with 1000 gets up with 300.
    dying.hp = 0.3 * dying.hpMax
    tell(A, dying, FUNERAL)
    return true
  },
  onWave(_A, u) {
    const bag = st(u, 'nemok')
    bag.omen = false
    // Here the default is 0, so a wave that comes before the first tick gives exactly the starting
    // charge and not a second one.
    bag.heals = Math.min(CHARGES, (bag.heals ?? 0) + 1)
  },
  tick(A, u) {
    const k = tk(u, 'nemok')
    if (!k) return
    // The aura comes before the checks on charges and hit points, so it doesn't depend on them.
    aura(A, u, 400, { n: FX.fine, k: 'dr', v: 0.18 * k })
    const bag = st(u, 'nemok')
    bag.heals ??= 1
    // Exactly half of the hit points is low enough. A charge is spent by the line below only when
    // healing follows.
    if (!bag.heals || u.hp > u.hpMax / 2) return
    bag.heals--
    // Heals a part of what is missing: at 400 of 1000 and a factor of 1 that is 600 * 0.9 = 540.
    A.heal(u, u, (u.hpMax - u.hp) * 0.9 * k)
  },

  text: {
    q: (k) =>
      `Матрица простояла 12 с: в радиусе 320 Немок приняла на себя 65% урона союзников, а их шанс крита вырос на ${P(0.12 * k)}.`,
    e: () => 'Немок уже ждала у турели или базы, до 600 отсюда. Матрица пришла следом и простояла 6 с.',
    t: (k) =>
      `Союзники в радиусе 400 получили на ${P(0.18 * k)} меньше урона. Оставшись с половиной HP, Немок потратила заряд и вернула ${P(0.9 * k)} потерянного; новый пришёл с волной или абсолютной техникой.`,
    r: (k) =>
      `Вы уже проиграли: ${P(k * kR * hpDmgK)} макс. HP Немок стали ударом в радиусе 240, а ещё 5% вылечили турели и базу в радиусе 400.`,
  },
  tr: [
    { name: 'Поболело, прошло', text: 'Абсолютная техника вылечила турели и базу втрое сильнее.' },
    { name: WARMER, text: 'Первое оглушение под Матрицей прошло мимо Немок, как и собиралось.' },
  ],
  ei: [
    { name: FUNERAL, text: 'Раз за волну турель или база не пала, а осталась с 30% HP: Матрица ещё стояла.' },
    { name: 'Счёт предъявлен', text: 'К удару абсолютной техники добавились 12% урона, который Немок приняла за других.' },
  ],
}
