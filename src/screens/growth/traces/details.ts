// What the side panel says of a node of the traces: what it gives, what it costs, and what stands in the way.
import { CHARS, type CharDef } from '../../../core/content/heroes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { t } from '../../../core/language.ts'
import { growFlats } from '../../../core/trace-texts.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { traceDescribeAb } from '../../../world/growth/describe.ts'
import { traceSource } from '../../../world/growth/material-lines.ts'
import { ascOf } from '../../../world/growth/phases.ts'
import { TRACE_PHASE_LVL, traceAbilityCap } from '../../../world/growth/trace-tables.ts'
import { traceNodes } from '../../../world/growth/trace-tree.ts'
import type { TraceNodeState } from '../../../world/growth/traces.ts'
import { domainCoupons } from '../../relics/domains/rules/quick-runs.ts'
import { levelText } from '../widgets/parts.ts'
import { traceQuickRow } from '../widgets/sources.ts'
import { abilityLabel, bonusLabel, traceGate, traceStatText, traceTitle } from './texts.ts'

export interface Passage {
  /** Numbers that grow stand in it as `GROWING` has them. */
  text: string
  col: string
  bold?: boolean
}

export interface CostRow {
  id: string
  have: number
  need: number
  /** Fewer are held than needed, and tears don't make up for it. */
  short: boolean
  /** Only where fuel coupons bring what is short: whether there are enough for one run. */
  coupon?: { affordable: boolean }
}

export interface NodeDetails {
  state: TraceNodeState
  title: string
  passages: Passage[]
  /** Stand in for the passages where there is no room for them. */
  brief: Passage[]
  rows: CostRow[]
  reason?: Passage
}

const NUMBER = /−?\d+(?:[.,]\d+)?%?/g
export const GROWING = /(−?\d+(?:[.,]\d+)?%?\u00a0→\u00a0−?\d+(?:[.,]\d+)?%?)/

/** A text in which each number that changes in the other one is followed by its new value. */
function merged(from: string, to: string): string {
  const grown = to.match(NUMBER) ?? []
  let i = 0
  return from.replace(NUMBER, (n) => (grown[i++] === n ? n : `${n}\u00a0→\u00a0${grown[i - 1]}`))
}

/** A skill that is chosen among several tells each of them after its name. What they share has no levels. */
function byVariant(told: string, { skills = [], skillText = '' }: CharDef): Passage[] {
  const text = told.replace(skillText, '').trimEnd()
  const names = skills.map(({ name }) => name)
  const starts = names.map((name) => text.indexOf(`${name}: `))
  if (!names.length || starts.includes(-1)) return [{ text: told, col: C.cream }]
  return names.flatMap((name, i) => [
    { text: name, col: C.gold, bold: true },
    { text: text.slice(starts[i] + name.length + 2, starts[i + 1]).replace(/; $/, '.'), col: C.cream },
  ])
}

type Told = Pick<NodeDetails, 'passages' | 'brief'> & { title?: string }

const alike = (passages: Passage[]): Told => ({ passages, brief: passages })

function passagesOf(game: Game, key: string, { node, cur, max, up }: TraceNodeState): Told {
  const kit = game.kitOf(key)
  const { lvl } = game.state.roster[key]
  const learned = cur > 0 ? C.ok : C.cream
  if (node.kind === 'tech') {
    return alike([
      { text: growFlats(CHARS[kit].tech.text, lvl), col: C.cream },
      { text: 'Открыта с самого начала.', col: C.ok },
    ])
  }
  if (node.kind === 'stat') {
    return alike([
      { text: traceStatText(node), col: learned, bold: true },
      { text: traceGate(node.gate, true), col: C.sub },
    ])
  }
  if (node.kind === 'bonus') {
    return alike([
      { text: `${bonusLabel()} · ${traceGate(node.gate)}`, col: C.sub },
      { text: node.text ? game.fill(growFlats(node.text, lvl)) : 'Описание появится вместе с переделкой героя.', col: learned },
    ])
  }
  const level = cur + up
  const cap = traceAbilityCap(node.id, TRACE_PHASE_LVL[ascOf(game, key)]) + up
  const [now, next] = [level, level + 1].map((at) => game.fill(traceDescribeAb(kit, node.id, at, lvl)))
  const standing: Passage = {
    text: `${t('Уровень', 'Level')} ${level} / ${max + up}${up ? ` (+${up})` : ''} · ${t('потолок', 'cap')} ${cap}`,
    col: up ? C.cyan : C.sub,
  }
  const text = cur < max ? merged(now, next) : now
  const told = node.id === 'skill' ? byVariant(text, CHARS[kit]) : [{ text, col: C.cream }]
  const brief = [standing, ...told]
  if (told.length > 1) return { ...alike(brief), title: abilityLabel('skill') }
  const later = cur < max ? [{ text: `${levelText(level + 1)}: ${next}`, col: C.ok }] : []
  return { passages: [standing, { text: `${t('Сейчас', 'Now')}: ${now}`, col: C.cream }, ...later], brief }
}

function costRows(ui: UI, game: Game, { cost, tears }: TraceNodeState): CostRow[] {
  const held = game.state.inv.items
  const enoughTears = (held.tears ?? 0) >= tears
  return Object.entries({ ...cost?.items, ...(tears > 0 && { tears }) }).map(([id, need]) => {
    const have = held[id] ?? 0
    const short = have < need && !(ITEMS[id].mat === 'path' && enoughTears)
    const domain = short ? traceQuickRow(ui, id) : undefined
    const coupon = domain && { affordable: (held.fuelv ?? 0) >= domainCoupons(domain.id) }
    return { id, have, need, short, coupon }
  })
}

function reasonOf(kit: string, { node, why, gate, tears }: TraceNodeState, rows: readonly CostRow[]): Passage | undefined {
  if (why === 'lvl') return { text: `${traceGate(gate, true)}.`, col: C.bad }
  const before = why === 'pre' && traceNodes(kit).find(({ id }) => id === node.pre)
  if (before) {
    const title = traceTitle(kit, before)
    return { text: t(`Сначала откройте узел «${title}».`, `Unlock "${title}" first.`), col: C.bad }
  }
  if (why === 'credits') return { text: 'Не хватает кредитов.', col: C.sub }
  const lacking = rows.find(({ short }) => short)
  if (lacking) return { text: `${t('Где взять', 'Source')}: ${traceSource(lacking.id)}`, col: C.sub }
  if (!tears) return undefined
  const text = t(
    `Недостающие материалы Пути заменят Слёзы мечтаний ×${tears}.`,
    `Tears of Daydreams ×${tears} will stand in for the missing Path materials.`,
  )
  return { text, col: C.sub }
}

export function nodeDetails(ui: UI, game: Game, key: string, state: TraceNodeState): NodeDetails {
  const kit = game.kitOf(key)
  const rows = costRows(ui, game, state)
  return {
    state,
    title: traceTitle(kit, state.node),
    ...passagesOf(game, key, state),
    rows,
    reason: reasonOf(kit, state, rows),
  }
}
