// The damage of the Glaiklor Path. It grows with the level and the humour, not with the attack.
import type { ElementId } from '../../core/elements.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Battle } from '../battle.ts'
import type { Formula, HitOptions } from '../hit-options.ts'
import { defOf, sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { glaiklorBase, punchMul } from './formulas.ts'
import { punchOf } from './humour.ts'

/** The share that the target's defence lets through. */
function glaiklorDef(battle: Battle, src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
  const half = 200 + 10 * src.lvl
  const ignored = sv(src, 'defIgnore') + sv(src, 'glaiklorDefIgnore') + battle.sum('glaiklorDefIgnore', src) + (o.defIgnore ?? 0)
  const def = defOf(tgt) * (1 - clamp(sv(tgt, 'defDown') + battle.sum('defDown', tgt), 0, 1)) * (1 - clamp(ignored, 0, 1))
  return half / (def + half)
}

/** The target's resistance to an element, before its limits. Allies have none of their own against laughter. */
function glaiklorRes(src: BattleUnit, tgt: BattleUnit, e: ElementId, o: HitOptions): number {
  const pen = sv(src, 'resPen') + (o.resPen ?? 0)
  if (tgt.side !== 'enemy') return -pen
  const own = tgt.weak.includes(e) ? 0 : tgt.resist.includes(e) ? TUNING.resistRes : TUNING.defaultRes
  return own - pen - sv(tgt, 'resDown') - sv(tgt, `${e}ResDown`)
}

/** The damage of the Path. */
export const glaiklorDmg: Formula = (battle, src, tgt, m, o, crit) => {
  const e = o.e ?? src.elem
  const product =
    glaiklorBase(src.lvl) *
    m *
    (1 + sv(src, 'glaiklor') + battle.sum('glaiklorBonus', src)) *
    punchMul(o.count ?? punchOf(battle)) *
    (1 + sv(src, 'merry')) *
    (crit ? 1 + sv(src, 'critD') : 1) *
    glaiklorDef(battle, src, tgt, o) *
    (1 - clamp(glaiklorRes(src, tgt, e, o), -1, 0.9)) *
    (1 + sv(tgt, 'vuln') + sv(tgt, `${e}Vuln`) + sv(tgt, 'glaiklorVuln')) *
    (tgt.side === 'enemy' && !tgt.broken ? TUNING.unbrokenMult : 1) *
    (1 - clamp(sv(tgt, 'dr'), 0, 0.9))
  return Math.max(1, Math.round(product))
}

/** One hit of the Path, which counts the humour of this moment. Returns the damage. */
export function glaiklorHit(battle: Battle, src: BattleUnit, tgt: BattleUnit, m: number, o: HitOptions = {}): number {
  const count = o.count ?? punchOf(battle)
  const dealt = battle.hit(src, tgt, m, { formula: glaiklorDmg, kind: 'glaiklor', label: 'Глайклор', ...o, count })
  if (battle.glaiklor && battle.glaiklor.tally !== null) battle.glaiklor.tally += dealt
  return dealt
}

declare module '../hit-options.ts' {
  interface HitOptions {
    /** The humour that a hit of the Glaiklor Path counts; that of the party when absent. */
    count?: number
  }
}
