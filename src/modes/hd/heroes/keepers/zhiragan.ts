// Zhiragan's healing leaps from one wounded ally to the next, and she lets nobody fall at the first try.
import type { Arena } from '../../arena/arena.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdAlly, HdHero, HdKit } from '../../types.ts'
import { allies, allyOf, bounce, ei, P, show, st, TOUGH, tell, tk, tr, wounded } from '../frame.ts'

const { kQ } = TUN

const DROP = 'По капле каждому' // no English: what an effect is known by
const REST = 'Постельный режим'
const BITTER = 'Горькое помогает'

/** Allies or foes of one skill, and the factor from one healing to the next. */
const LEAPS = 3
/**
 * Three healings in a row come to 1, 0.85 and 0.7225 of the full dose.
 */
const FADE = 0.85

declare module '../../types/units.ts' {
  interface HdBags {
    /** Rescues in this wave. */
    zhiragan?: { saved?: number }
  }
}
declare module '../../types/effects.ts' {
  interface HdEffect {
    /** Healings left in it, and the time of the last one. */
    left?: number
    at?: number
  }
}

function invig(A: Arena, u: HdHero, ally: HdAlly, t: number): void {
  // The strength is 0 because the healing is worked out in `onAllyHurt`; the effect itself carries
  // the number of healings. `at` is not set, so the first one needn't wait.
  A.addFx(ally, { n: DROP, k: 'invig', v: 0, t, left: tr(u, 'zhiragan', 0) ? 3 : 2 })
}

/** Lightning for the foes when nobody needs healing; false without a foe. */
function shockFoes(A: Arena, u: HdHero, k: number): boolean {
  // The lightning starts from the foe nearest to Zhiragan, whatever ally was aimed at, and leaps
  // on from there.
  const first = A.nearestFoe(u.x, u.y, 260)
  if (!first) return false
  bounce(A, first, LEAPS, 140, (foe) => {
    A.hit(u, foe, { m: 0.6 * k * kQ, kind: 'q', tough: TOUGH.basic })
    show(A, u, 'bolt', foe, 24)
  })
  return true
}

export const zhiragan: HdKit = {
  q: {
    cost: 30,
    cd: 7,
    aim: 'ally',
    range: 260,
    cast(A, u, k, aim) {
      const chosen = allyOf(aim)
      // An ally who is hurt at all is taken as chosen. For one with full hit points the first of
      // the wounded within 400 of her steps in.
      let ally: HdAlly | undefined = chosen.hp < chosen.hpMax ? chosen : wounded(A, u.x, u.y, 400)[0]
      // Passes on false when there is no foe either; the test shows that such a cast starts no
      // cooldown.
      if (!ally) return shockFoes(A, u, k)
      const done = new Set<number>()
      // Ends after three allies or as soon as nobody wounded is left in reach, so a single patient
      // is healed once and not three times.
      for (let factor = 1; ally && done.size < LEAPS; factor *= FADE) {
        // For allies with 1000 hit points and a factor `k` of 1 the doses are 147, then about 125,
        // then about 106.
        A.heal(u, ally, (0.117 * k * ally.hpMax + 30) * factor)
        if (ei(u, 'zhiragan', 0)) A.addFx(ally, { n: BITTER, k: 'dmg', v: 0.1, t: 6, max: 3 })
        show(A, u, 'ring', ally, 30, 'heal')
        // Must come before the search below, or an ally still wounded after the healing could be
        // picked again.
        done.add(ally.uid)
        // The search starts from the ally just healed, so the chain can lead farther from Zhiragan
        // than her own reach.
        ally = wounded(A, ally.x, ally.y, 260, done)[0]
      }
    },
  },
  e: {
    cost: 35,
    cd: 20,
    aim: 'self',
    cast(A, u) {
      for (const ally of allies(A, u.x, u.y, 300)) invig(A, u, ally, 9)
      show(A, u, 'ring', u, 300, 'heal')
    },
  },
  t: {},
  r: {
    cd: 50,
    aim: 'self',
    cast(A, u, k) {
      for (const ally of allies(A, u.x, u.y, 400)) {
        // The healing is given by each ally's own hit points, then Invigoration follows for 6
        // seconds, shorter than the 9 of the technique.
        A.heal(u, ally, 0.135 * k * ally.hpMax + 36)
        invig(A, u, ally, 6)
      }
      show(A, u, 'bolt', u, 400)
    },
  },

  onAllyHurt(A, u, ally) {
    const k = tk(u, 'zhiragan')
    // Without the talent, or for an ally already at zero, nothing is looked up, so this healing
    // can't undo a death.
    const f = k && ally.hp > 0 ? ally.fx.find((effect) => effect.k === 'invig') : undefined
    // Heals at most once a second: with two healings left and blows at 5.0, 5.4 and 6.0, the first
    // and the last are answered. The default of -9 lets the very first blow through.
    if (!f?.left || A.time - (f.at ?? -9) < 1) return
    // At zero the effect stays on the ally until its time is up, and `tick` still counts it for
    // the damage reduction.
    f.left--
    f.at = A.time
    A.heal(u, ally, 0.036 * k * ally.hpMax + 10)
  },
  // Keeps any ally from falling, the base included, once a wave or twice with the eidolon. The
  // count is shared, so a rescued turret may leave nothing for the base.
  saveAlly(A, u, dying) {
    const k = tk(u, 'zhiragan')
    const bag = st(u, 'zhiragan')
    if (!k || (bag.saved ?? 0) >= (ei(u, 'zhiragan', 1) ? 2 : 1)) return false
    bag.saved = (bag.saved ?? 0) + 1
    // Set outright, not healed: the base with 1000 stands on with 180 at a factor of 1.
    dying.hp = 0.18 * k * dying.hpMax
    tell(A, dying, 'Жираган не даёт пасть')
    return true
  },
  onWave(_A, u) {
    st(u, 'zhiragan').saved = 0
  },
  tick(A, u) {
    if (!tr(u, 'zhiragan', 1)) return
    // Gives the reduction to whoever bears the effect at this moment and renews it for half a
    // second, so it ends shortly after Invigoration does.
    for (const ally of allies(A, u.x, u.y, 2000)) if (A.has(ally, 'invig')) A.addFx(ally, { n: REST, k: 'dr', v: 0.1, t: 0.5 })
  },

  text: {
    q: (k) =>
      `Рецепт союзнику: ${P(0.117 * k)} макс. HP и ещё 30, затем двум раненым рядом, каждому на 15% слабее. Если все здоровы, молния трём врагам: ${P(0.6 * k * kQ)} атаки.`,
    e: () => 'Оживление на 9 с всем в радиусе 300. Принимать вместе с талантом, со старшими не спорить.',
    t: (k) =>
      `Кого ударили под Оживлением, тому сразу ${P(0.036 * k)} макс. HP и ещё 10, до 2 раз. Раз за волну Жираган запрещает кому-то пасть и оставляет ему ${P(0.18 * k)} HP.`,
    r: (k) => `Дождь в радиусе 400: каждому ${P(0.135 * k)} макс. HP, ещё 36 и Оживление на 6 с. Зонты закрыть, старшая здесь я.`,
  },
  tr: [
    { name: 'Ещё глоток', text: 'Оживление лечит 3 раза вместо 2, если пить до дна.' },
    { name: REST, text: 'Союзники с Оживлением получают на 10% меньше урона, раз старшие велели лежать.' },
  ],
  ei: [
    { name: BITTER, text: 'Каждое лечение навыком на 6 с повышает урон пациента на 10%, и морщиться разрешено.' },
    { name: 'Вторая тыква', text: 'Жираган запрещает пасть дважды за волну, а третий раз уже неуважение к старшим.' },
  ],
}
