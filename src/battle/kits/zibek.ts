// Zibek: every fifth blow or prayer fails, and her tears make the next one stronger.
import { TUNING } from '../../core/tuning.ts'
import type { ActionKind } from '../hit-options.ts'
import { kit, techniques } from '../kit.ts'
import { unholy } from '../stats.ts'

const canFail = (kind: ActionKind): boolean => kind === 'basic' || kind === 'skill'

kit('zibek', {
  begin(battle, u, { kind }) {
    u.flags.failed = canFail(kind) && battle.rng.chance(TUNING.zibekFail)
    if (u.flags.failed) battle.push({ t: 'fail', u })
  },

  done(battle, u, { kind }) {
    if (!canFail(kind)) return
    if (u.flags.failed) {
      const tears = Math.min(TUNING.tearsMax, (u.flags.tears ?? 0) + 1)
      u.flags.tears = tears
      battle.push({ t: 'status', u, text: `Слёзы ${tears}`, col: '#9ad0ff' })
      battle.elFailed?.(u)
      battle.kitFx(u, 'zibekFail')
    } else u.flags.tears = 0
    u.flags.failed = false
  },

  /** Holy words and tears weigh more against the unholy; what has failed weighs less. */
  mult(battle, u, { holy }, target, m, preview) {
    const tears = TUNING.tearsHoly * battle.traceTalent(u) * (u.flags.tears ?? 0)
    const blessed = holy && unholy(target) ? m + holy * (1 + tears) : m
    return !preview && u.flags.failed ? blessed * TUNING.failMult : blessed
  },

  healBonus: (battle, u) => TUNING.tearsHeal * battle.traceTalent(u) * (u.flags.tears ?? 0),
  aggro: (_battle, _u, foe) => (unholy(foe) ? TUNING.unholyAggro : 1),
  taken: (_battle, _u, src) => (unholy(src) ? 1 - TUNING.unholyDr : 1),
})

techniques({
  zibekTech(battle, src) {
    for (const u of battle.livingAllies) battle.heal(src, u, u.maxHp * 0.1)
    for (const foe of battle.living) {
      if (foe.data.boss) continue
      foe.mood.happy++
      battle.push({ t: 'status', u: foe, text: 'Довольство +1' })
    }
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    tears?: number
    /** The running action goes wrong. */
    failed?: boolean
  }
}
