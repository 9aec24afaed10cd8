// How a skill of the Path is used.
import type { GlaiklorSkill } from '../../core/content/heroes.ts'
import type { Battle } from '../battle.ts'
import type { BattleUnit } from '../unit.ts'
import { GLAIKLOR_RUN } from './runners.ts'

/** A hero's Glaiklor skill, with what its cone makes of it. */
export function useGlaiklorSkill(battle: Battle, u: BattleUnit, skill: GlaiklorSkill): void {
  battle.tell('glaiklorSkill', u)
  battle.glaiklorActor = u
  GLAIKLOR_RUN[skill.run ?? 'fx']?.(battle, u, skill)
  battle.glaiklorActor = null
  battle.tell('glaiklorSkillDone', u)
}
