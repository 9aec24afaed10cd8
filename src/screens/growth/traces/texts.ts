// What the nodes of the traces and their gates are called.
import { CHARS } from '../../../core/content/heroes.ts'
import { inLang, t } from '../../../core/language.ts'
import { statLine } from '../../../shell/widgets/stat-lines.ts'
import { LAST_PHASE } from '../../../world/growth/asc-table.ts'
import { TRACE_PHASE_LVL } from '../../../world/growth/trace-tables.ts'
import type { TraceNode } from '../../../world/growth/trace-tree.ts'
import type { TraceNodeState } from '../../../world/growth/traces.ts'

/** Short enough to stand under a node. */
export const abilityLabel = (id: 'basic' | 'skill' | 'ult' | 'talent' | 'tech'): string =>
  ({
    basic: t('Атака', 'Basic'),
    skill: inLang('Навык'),
    ult: inLang('Абсолютная'),
    talent: inLang('Талант'),
    tech: inLang('Техника'),
  })[id]

export const bonusLabel = (): string => inLang('Доп. способность')

export function traceTitle(kit: string, node: TraceNode): string {
  if (node.kind === 'stat') return node.title
  if (node.kind === 'bonus') return node.title || `${bonusLabel()} ${node.id.toUpperCase()}`
  const hero = CHARS[kit]
  const named = node.id === 'talent' ? [] : node.id === 'skill' && hero.skills ? hero.skills : [hero[node.id]]
  const names = named.flatMap((ability) => (ability?.name ? inLang(ability.name) : [])).join(' / ')
  return names ? `${abilityLabel(node.id)}: ${names}` : abilityLabel(node.id)
}

export const traceStatText = ({ stat, value }: TraceNode & { kind: 'stat' }): string => statLine(stat, value)

/** A gate is a phase where one begins at its level, and otherwise the level itself. */
export function traceGate({ gate, phased }: TraceNodeState, long = false): string {
  if (phased && gate > 1 && gate <= TRACE_PHASE_LVL[LAST_PHASE]) {
    return `${long ? t('Нужно возвышение', 'Requires Ascension') : t('возв.', 'Asc.')} ${(gate - 10) / 10}`
  }
  return `${long ? t('Нужен уровень', 'Requires Level') : t('ур.', 'Lv.')} ${gate}`
}
