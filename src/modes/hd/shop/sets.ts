// What the relic sets do beyond their stats.
import { BREAK_EFFECT } from '../../../core/elements.ts'
import type { Arena } from '../arena/arena.ts'
import { debuffs } from '../arena/holdings.ts'
import { ACTIVE } from '../arena/hooks.ts'
import { TUN } from '../tables/constants.ts'
import type { HdStatValue } from '../tables/goods.ts'
import type { HdActive, HdHero, HdHit, HdMod } from '../types.ts'

/**
 * Merges one more field into the cone state that hangs on `u.tal`, so the firesmith set below can
 * keep its flag from one hook to the next.
 */
declare module '../types/units.ts' {
  interface HdConeState {
    /** The next fire hit is stronger. */
    smith?: boolean
  }
}

export interface HdSetMods {
  two?: HdMod
  /** With stats of its own. */
  four?: HdMod & { st?: readonly HdStatValue[] }
}

// no English: what an effect is known by
const TEMPO = 'Станция: темп'
/** As the foes' effects are named, whatever the language. */
const IMPRISONED = BREAK_EFFECT.imag
/**
 * Compared with `haste`, which is a share and not attacks per second: an `aspd` sum of 0.3 with 10
 * `agi` gives 0.3 + 0.1 = 0.4 and just passes.
 */
const QUICK = 0.4

/** Shares that add up to the limit may lack a breath of it. */
const reaches = (share: number, limit: number): boolean => share >= limit - 1e-9

/** How much faster than its weapon the hero attacks. */
export const haste = (A: Arena, u: HdHero): number => A.sum(u, 'aspd') + u.agi / 100

const gain = (u: HdHero, energy: number): void => {
  // Energy over the cap is lost: at 90 of 120, a gain of 100 ends at 120.
  u.en = Math.min(u.enMax, u.en + energy)
}

function hurry(u: HdHero, slots: readonly HdActive[], factor: number): void {
  // Scales what is left of each cooldown, not its full length: 10 s left at 0.6 become 6 s, and a
  // slot that is ready at 0 stays ready.
  for (const slot of slots) u.cd[slot] *= factor
}

const welcome = (_A: Arena, u: HdHero): void => gain(u, 100)

/**
 * A hit that names its own element is judged by it; the hero's element counts when the hit names
 * none.
 */
const isFire = (u: HdHero, { elem }: HdHit): boolean => (elem ?? u.elem) === 'fire'

/**
 * Dealing and taking hits both come here and use one effect name, so they feed the same bonus
 * instead of two separate ones.
 */
const toughen = (A: Arena, u: HdHero): void => void A.addFx(u, { n: 'championAtk', k: 'atk', v: 0.05, t: 6, max: 5 })

export const SET_MODS: Readonly<Record<string, HdSetMods>> = {
  station: {
    two: {
      tick(A, u) {
        // The effect lasts half a second and is given again on each tick while the haste holds, so
        // nothing has to remove it: it runs out by itself soon after the haste drops.
        if (reaches(haste(A, u), QUICK)) A.addFx(u, { n: TEMPO, k: 'atk', v: 0.12, t: 0.5 })
      },
    },
  },
  zequex: {
    two: {
      onWave(A, u) {
        if (reaches(haste(A, u), QUICK)) hurry(u, ACTIVE, 0.6)
      },
    },
  },
  boklil: {
    two: {
      // The crit chance is the base `TUN.critC` plus the hero's bonuses, read anew for each hit,
      // so a passing crit effect can switch the factor on and off. Other kinds of hit get 1, which
      // changes nothing.
      dmgMul: (A, u, _t, { kind }) =>
        (kind === 'r' || kind === 'bonus') && reaches(TUN.critC + A.sum(u, 'crit'), 0.5) ? 1.15 : 1,
    },
  },
  passerby: { four: { onWave: welcome, onRespawn: welcome } },
  musketeer: {
    four: {
      st: [
        ['aspd', 0.06],
        ['dmg_basic', 0.1],
      ],
    },
  },
  knight: { four: { st: [['shieldP', 0.2]] } },
  thief: {
    four: {
      st: [['breakEff', 0.16]],
      onAnyBreak(_A, u, _foe, s) {
        // The hook also receives the one who broke the foe, and a break by somebody else must give
        // this wearer nothing.
        if (s === u) gain(u, 3)
      },
    },
  },
  firesmith: {
    four: {
      st: [['dmg_q', 0.12]],
      onCast(_A, u, slot) {
        if (slot === 'r') u.tal.smith = true
      },
      // This only reads the flag. Clearing it is left to `onHit`, so working out a hit's damage
      // does not use the bonus up.
      dmgMul: (_A, u, _t, o) => (u.tal.smith && isFire(u, o) ? 1.12 : 1),
      onHit(_A, u, _t, o) {
        // Fire hits of the ultimate are strengthened too but leave the flag set, so a later fire
        // hit of another kind still gets its 1.12. A hit of another element neither gains from the
        // flag nor spends it.
        if (o.kind !== 'r' && isFire(u, o)) u.tal.smith = false
      },
    },
  },
  glacial: {
    four: {
      onCast(A, u, slot) {
        if (slot === 'r') A.addFx(u, { n: 'glacialCritD', k: 'critD', v: 0.25, t: 6 })
      },
    },
  },
  thunder: {
    four: {
      onCast(A, u, slot) {
        if (slot === 'q') A.addFx(u, { n: 'thunderAtk', k: 'atk', v: 0.2, t: 3 })
      },
    },
  },
  eagle: {
    four: {
      onCast(_A, u, slot) {
        // The ultimate's own cooldown is left out: with 8 s left on `q`, 6 s remain.
        if (slot === 'r') hurry(u, ['q', 'e'], 0.75)
      },
    },
  },
  genius: { four: { penBonus: (A, _u, t) => (A.isWeak(t, 'quant') ? 0.2 : 0.1) } },
  wastelander: {
    four: {
      critBonus: (_A, _u, t) => (debuffs(t).length ? 0.1 : 0),
      // Looks for the word anywhere in the effect's name, so a longer name that contains it counts
      // as well.
      critDBonus: (_A, _u, t) => (t.fx.some(({ n }) => n.includes(IMPRISONED)) ? 0.2 : 0),
    },
  },
  champion: {
    four: {
      onHit(A, u, _t, { kind }) {
        // Ticks of periodic damage do not feed the bonus; otherwise one lasting effect on a foe
        // would keep raising it without further attacks.
        if (kind !== 'dot') toughen(A, u)
      },
      onHurt: toughen,
    },
  },
}
