// What lies in a hero's cells, and how the screens tell of it.
import { decimal, pct } from '../../../battle/formats.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { RELIC_SETS, RELIC_SLOTS, type SlotKey } from '../../../core/content/relics.ts'
import type { PathId } from '../../../core/elements.ts'
import { t } from '../../../core/language.ts'
import { PARTS } from '../arena/holdings.ts'
import { PIECES } from '../registry.ts'
import { at } from '../tables/constants.ts'
import { DEVICES, RELIC } from '../tables/goods.ts'
import type { HdHero, HdItem } from '../types.ts'

/** A hero wears one relic piece of each. */
export const SLOT_KINDS: readonly SlotKey[] = RELIC_SLOTS.map(({ key }) => key)

export const RELIC_TOP = 5

/** The name of the set's piece; nothing when there is no such set or piece. Ids come from other players too. */
export function relicName(set: string | undefined, slot: string | undefined): string | undefined {
  if (set === undefined || slot === undefined || !Object.hasOwn(RELIC_SETS, set)) return undefined
  const { pieces = {} } = RELIC_SETS[set]
  return Object.hasOwn(pieces, slot) ? pieces[slot as SlotKey] : undefined
}

/** Worn pieces by set, in the order of the cells. */
export function relicCount({ items }: Pick<HdHero, 'items'>): Record<string, number> {
  const count: Record<string, number> = {}
  for (const item of items) if (item?.set) count[item.set] = (count[item.set] ?? 0) + 1
  return count
}

export interface HdSetInfo {
  set: string
  n: number
  two: boolean
  four: boolean
}

export const setInfo = (hero: Pick<HdHero, 'items'>): HdSetInfo[] =>
  Object.entries(relicCount(hero)).map(([set, n]) => ({ set, n, two: n >= 2, four: !RELIC_SETS[set].planar && n >= 4 }))

/** The body piece's stat at a level. */
export const bodyValue = (set: string, lvl: number): number => RELIC.body[set][1] * (1 + lvl / 3)

/** What a relic piece gives at a level, or at its own. */
export function relicText({ set, slot, up = 0 }: Pick<HdItem, 'set' | 'slot' | 'up'>, lvl = up): string {
  const main = at(RELIC.main, lvl)
  const told = (kind: string, value: string): string =>
    `${t('Основной атрибут', 'Main attribute')} +${main}, ${RELIC.stat[kind]} +${value}`
  if (slot === 'body') {
    const [kind] = RELIC.body[set!]
    return told(kind, (kind === 'armor' ? decimal : pct)(bodyValue(set!, lvl)))
  }
  const { k, v } = RELIC.slot[slot!]
  return told(k, (k === 'elemDmg' || k === 'enRegenP' ? pct : decimal)(at(v, lvl)))
}

export const devName = (id: string): string => DEVICES[id]?.name ?? ITEMS[id].name

export const itemName = ({ id, set, slot }: HdItem): string =>
  id === 'relic' ? relicName(set, slot)! : DEVICES[id] ? devName(id) : ITEMS[id].name

/** Paths whose cones the hero may buy: its own first, in build mode those of its pieces too. */
export function conePaths({ key, kit }: Pick<HdHero, 'key' | 'kit'>): PathId[] {
  const paths = [CHARS[key].path]
  for (const slot of kit ? PARTS : []) {
    const piece = PIECES[kit![slot] ?? '']
    if (piece && !paths.includes(piece.path)) paths.push(piece.path)
  }
  return paths
}
