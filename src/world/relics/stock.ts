// The owned relics as lists: their marks, filtering, sorting, and saved filters.
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import type { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { listOf, recordLike, text } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'
import { RELIC_CRAFT } from './craft-table.ts'
import { type RelicFilter, type RelicFilterTemplate, relicFix, relicMakeFilter, relicTest } from './filter.ts'

export type RelicMark = 'lock' | 'trash'

export interface RelicSortOptions {
  /** Locked relics come last. */
  salvage?: boolean
  /** With `salvage`: those marked for discard come first. */
  trashFirst?: boolean
}

const texts = listOf(text)
const storedFilter = recordLike(relicMakeFilter(), { sets: texts, tiers: texts, mains: texts, subs: texts })
const templatesOf = ownRecord(
  'relicFilterTpls',
  () => [],
  listOf(recordLike({ id: '', name: '', filter: relicMakeFilter() }, { filter: storedFilter }, ['id', 'filter'])),
)

/** Setting one mark takes the other away. */
function setMark(relic: Relic, mark: RelicMark, on: boolean): void {
  relic[mark] = on
  if (on) relic[mark === 'lock' ? 'trash' : 'lock'] = false
}

function toggleMark(relic: Relic | undefined, mark: RelicMark): boolean {
  if (relic) setMark(relic, mark, !relic[mark])
  return !!relic?.[mark]
}

function places<T>(keys: readonly T[]): Map<T, number> {
  const found = new Map<T, number>()
  for (let i = 0; i < keys.length; i++) found.set(keys[i], i)
  return found
}

interface Place {
  relic: Relic
  group: number
  set: number
  slot: number
  got: number
}

function order(key: string, sign: number): (a: Place, b: Place) => number {
  if (key === 'got') return (a, b) => a.group - b.group || sign * (b.got - a.got)
  if (key === 'set') {
    return (a, b) => a.group - b.group || sign * (a.set - b.set || a.slot - b.slot || b.relic.lvl - a.relic.lvl) || a.got - b.got
  }
  return (a, b) => a.group - b.group || sign * (b.relic.lvl - a.relic.lvl) || a.set - b.set || a.slot - b.slot || a.got - b.got
}

export function ensureRelics(game: Game): Relic[] {
  const { relics } = game.state.inv
  for (const relic of relics) relicFix(relic)
  templatesOf(game.state)
  return relics
}

export function relicOf(game: Game, uid: number): Relic | undefined {
  return relicFix(game.state.inv.relics.find((relic) => relic.uid === uid))
}

/** The wearer of every worn relic by its uid, for whoever asks about many. */
export function relicWearers(game: Game): Map<number, string> {
  const wearers = new Map<number, string>()
  for (const [key, { relics }] of Object.entries(game.state.roster)) {
    for (const uid of Object.values(relics)) if (!wearers.has(uid)) wearers.set(uid, key)
  }
  return wearers
}

/** Tells whether the relic is locked now. */
export function toggleRelicLock(game: Game, uid: number): boolean {
  return toggleMark(relicOf(game, uid), 'lock')
}

/** Tells whether the relic is marked for discard now. */
export function toggleRelicTrash(game: Game, uid: number): boolean {
  return toggleMark(relicOf(game, uid), 'trash')
}

/** Gives the mark to all, and counts those that lacked it. */
export function relicBatchFilterAction(list: readonly Relic[], mode: RelicMark): number {
  const lacking = list.filter((relic) => !relicFix(relic)[mode])
  for (const relic of lacking) setMark(relic, mode, true)
  return lacking.length
}

/** `slot` stands in for the filter's own. */
export function filterRelics(list: readonly Relic[], filter?: Partial<RelicFilter>, slot?: string): Relic[] {
  const passes = relicTest(relicMakeFilter({ ...filter, slot: slot || filter?.slot }))
  return list.filter((relic) => passes(relicFix(relic)))
}

/** Direction 1 is the highest level, the order of the sets' table, or the newest first. */
export function sortRelics(
  game: Game,
  list: readonly Relic[],
  key = 'lvl',
  dir: number | 'asc' = 1,
  options: RelicSortOptions = {},
): Relic[] {
  const got = places(game.state.inv.relics.map(({ uid }) => uid))
  const sets = places(Object.keys(RELIC_SETS))
  const slots = places<string>(RELIC_SLOTS.map((slot) => slot.key))
  const group = ({ lock, trash }: Relic): number => (!options.salvage ? 0 : lock ? 1 : options.trashFirst && trash ? -1 : 0)
  return list
    .map((relic, i) => ({
      relic,
      group: group(relicFix(relic)),
      set: sets.get(relic.set) ?? -1,
      slot: slots.get(relic.slot) ?? -1,
      got: got.get(relic.uid) ?? i,
    }))
    .sort(order(key, dir === -1 || dir === 'asc' ? -1 : 1))
    .map(({ relic }) => relic)
}

/** Oldest first. */
export function relicFilterTemplates(game: Game): readonly RelicFilterTemplate[] {
  return templatesOf(game.state)
}

/** Nothing when there is no room for another. */
export function saveRelicFilterTpl(game: Game, filter: Partial<RelicFilter>, name?: string): RelicFilterTemplate | undefined {
  const templates = templatesOf(game.state)
  if (templates.length >= RELIC_CRAFT.tplCap) return undefined
  const template = {
    id: `rtpl_${game.state.uid++}`,
    name: name || `Шаблон ${templates.length + 1}`,
    filter: relicMakeFilter({ ...filter, slot: 'all' }),
  }
  templates.push(template)
  return template
}

export function deleteRelicFilterTpl(game: Game, id: string): boolean {
  const templates = templatesOf(game.state)
  const at = templates.findIndex((template) => template.id === id)
  if (at >= 0) templates.splice(at, 1)
  return at >= 0
}

declare module '../state.ts' {
  interface GameState {
    relicFilterTpls?: RelicFilterTemplate[]
  }
}
