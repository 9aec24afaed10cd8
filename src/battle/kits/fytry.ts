// Fytry: six notes call her singer to the stage.
import { TUNING } from '../../core/tuning.ts'
import { kit, techniques } from '../kit.ts'
import { alive } from '../stats.ts'

kit('fytry', {
  ability(_battle, { kit, flags }, kind) {
    if (kind !== 'basic') return undefined
    if (flags.maestro && kit.cue) return { ab: kit.cue, kind }
    return flags.reinc && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined
  },

  pay(_battle, { flags }, { kind }) {
    if (kind === 'enhanced') flags.reinc = false
  },

  ultReady(battle, u) {
    const { notes, maestro } = u.flags
    return alive(u) && !battle.over && !u.frozen && !maestro && (notes?.length ?? 0) >= TUNING.notesMax
  },

  auto: (battle, { flags }) => ({ skill: battle.sp >= 2 && !flags.maestro && !flags.reinc }),
})

techniques({
  fytryTech(battle, src) {
    battle.writeNote?.(src, 'cad')
    battle.writeNote?.(src, 'cad')
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** The notes written; those that her singer still has to play; her reborn form. */
    notes?: string[]
    maestro?: { left: string[] } | null
    reinc?: boolean
  }
}
