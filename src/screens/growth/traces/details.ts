// What the side panel says of a node of the traces: what it gives, what it costs, and what stands in the way.
import { CHARS } from '../../../core/content/heroes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { inLang, t } from '../../../core/language.ts'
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
import { bonusLabel, traceGate, traceStatText, traceTitle } from './texts.ts'

export interface Passage {
  text: string
  /** Stands in for the text where there is no room for all. */
  brief?: string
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
  /** Stand in for the passages where even their brief forms have no room. */
  tight?: Passage[]
  rows: CostRow[]
  reason?: Passage
}

const NUMBER = /\d+(?:[.,]\d+)?%?/g

/** The numbers that change from one text to the other. */
function changes(from: string, to: string): string {
  const [old, grown] = [from, to].map((text) => text.match(NUMBER) ?? [])
  return old.flatMap((n, i) => (n === grown[i] ? [] : `${n} → ${grown[i]}`)).join(', ')
}

/** A text in which each number that changes in the other one is followed by its new value. */
function merged(from: string, to: string): string {
  const grown = to.match(NUMBER) ?? []
  let i = 0
  return from.replace(NUMBER, (n) => (grown[i++] === n ? n : `${n}→${grown[i - 1]}`))
}

/** Of a skill that is chosen among several: what they share has no levels. */
function tightOf(game: Game, key: string, { node, cur, max, up }: TraceNodeState): Passage[] | undefined {
  const kit = game.kitOf(key)
  const { skillText } = CHARS[kit]
  if (node.id !== 'skill' || !skillText || cur >= max) return undefined
  const { lvl } = game.state.roster[key]
  const [now, next] = [cur + up, cur + up + 1].map((at) => game.fill(traceDescribeAb(kit, 'skill', at, lvl)))
  return [{ text: merged(now.replace(skillText, '').trimEnd(), next), col: C.cream }]
}

function passagesOf(game: Game, key: string, state: TraceNodeState): Passage[] {
  const { node, cur, max, up } = state
  const kit = game.kitOf(key)
  const { lvl } = game.state.roster[key]
  const learned = cur > 0 ? C.ok : C.cream
  if (node.kind === 'tech') {
    return [
      { text: growFlats(CHARS[kit].tech.text, lvl), col: C.cream },
      { text: 'Открыта с самого начала.', col: C.ok },
    ]
  }
  if (node.kind === 'stat') {
    return [
      { text: traceStatText(node), col: learned, bold: true },
      { text: traceGate(state, true), col: C.sub },
    ]
  }
  if (node.kind === 'bonus') {
    return [
      { text: `${bonusLabel()} · ${traceGate(state)}`, col: C.sub },
      { text: node.text ? game.fill(growFlats(node.text, lvl)) : 'Описание появится вместе с переделкой героя.', col: learned },
    ]
  }
  const level = cur + up
  const cap = traceAbilityCap(node.id, TRACE_PHASE_LVL[ascOf(game, key)]) + up
  const [now, next] = [level, level + 1].map((at) => game.fill(traceDescribeAb(kit, node.id, at, lvl)))
  const later = levelText(level + 1)
  return [
    {
      text: `${inLang('Уровень')} ${level} / ${max + up}${up ? ` (+${up})` : ''} · ${t('потолок', 'cap')} ${cap}`,
      col: up ? C.cyan : C.sub,
    },
    { text: `${inLang('Сейчас')}: ${now}`, col: C.cream },
    ...(cur < max ? [{ text: `${later}: ${next}`, brief: `${later}: ${changes(now, next)}`, col: C.ok }] : []),
  ]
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

function reasonOf(kit: string, state: TraceNodeState, rows: readonly CostRow[]): Passage | undefined {
  const { node, why, tears } = state
  if (why === 'lvl') return { text: `${traceGate(state, true)}.`, col: C.bad }
  const before = why === 'pre' && traceNodes(kit).find(({ id }) => id === node.pre)
  if (before) {
    const title = traceTitle(kit, before)
    return { text: t(`Сначала откройте узел «${title}».`, `Unlock "${title}" first.`), col: C.bad }
  }
  if (why === 'credits') return { text: 'Не хватает кредитов.', col: C.sub }
  const lacking = rows.find(({ short }) => short)
  if (lacking) return { text: `${inLang('Где взять')}: ${traceSource(lacking.id)}`, col: C.sub }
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
    passages: passagesOf(game, key, state),
    tight: tightOf(game, key, state),
    rows,
    reason: reasonOf(kit, state, rows),
  }
}
