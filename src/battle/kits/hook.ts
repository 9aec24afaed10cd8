// Todrem: fire on fire, and once in a rage the whole row burns.
import { effects, kit } from '../kit.ts'
import { alive } from '../stats.ts'

kit('hook', {
  ability(_battle, { kit, flags }, kind) {
    return kind === 'skill' && flags.enhanced && kit.enhanced ? { ab: kit.enhanced, kind } : undefined
  },

  pay(_battle, { flags }, { kind }) {
    if (kind !== 'skill' || !flags.enhanced) return
    flags.enhanced = false
    flags.enhancedUse = true
  },

  talent(battle, u, _kind, hits) {
    for (const foe of hits) {
      if (!alive(foe) || !foe.dots.some(({ type }) => type === 'burn')) continue
      battle.hit(u, foe, battle.traceTalent(u), { e: 'fire', label: 'Ха-ха!' })
      battle.gainEnergy(u, 5)
      battle.kitFx(u, 'talentHit', foe)
    }
  },
})

effects({
  rage(_battle, _f, src) {
    src.flags.enhanced = true
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** The next skill is the enhanced one; the running one is. */
    enhanced?: boolean
    enhancedUse?: boolean
  }
}
