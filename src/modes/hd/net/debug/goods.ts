// What the debug tab can hand out.
import { CONES } from '../../../../core/content/cones.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ITEMS } from '../../../../core/content/items.ts'
import { RELIC_SETS, type SlotKey } from '../../../../core/content/relics.ts'
import { inLang } from '../../../../core/language.ts'
import { conesFor } from '../../shop/cones/index.ts'
import { devName, RELIC_TOP } from '../../shop/items.ts'
import type { HdGrant } from '../../shop/trade.ts'
import { DEVICES, SUPPLIES } from '../../tables/goods.ts'

export interface Goods {
  /**
   * What `grantItem` is asked for. Relics share the id `relic` and cones the id `cone`, so `grant`
   * tells which one is meant.
   */
  id: string
  name: string
  grant?: HdGrant
}

/**
 * The place in this list is the kind's number, and `goodsOf` and `stepText` branch on it, so a new
 * order here must be followed there. `steps` includes step 0: a top of 5 makes 6 steps.
 */
export const KINDS = [
  { label: 'Реликвия', steps: RELIC_TOP + 1 },
  { label: 'Конус', steps: 5 },
  { label: 'Устройство', steps: 5 },
  { label: 'Припас', steps: 5 },
] as const

/** The goods of a kind for the hero. */
export function goodsOf(kind: number, hero: string): Goods[] {
  switch (kind) {
    case 0:
      // One entry for each slot of each set; a set without pieces adds none.
      return Object.entries(RELIC_SETS).flatMap(([set, { pieces = {} }]) =>
        Object.keys(pieces).map((slot) => ({ id: 'relic', name: pieces[slot as SlotKey]!, grant: { set, slot } })),
      )
    case 1:
      return conesFor(CHARS[hero].path).map((cone) => ({
        id: 'cone',
        name: `${inLang(CONES[cone].name)} · ${CONES[cone].rarity}★`,
        grant: { cone },
      }))
    case 2:
      return Object.keys(DEVICES).map((id) => ({ id, name: devName(id) }))
    default:
      return Object.keys(SUPPLIES).map((id) => ({ id, name: ITEMS[id].name }))
  }
}

/** How far the goods are upgraded at a step. */
export function stepText(kind: number, step: number): string {
  // Step 5 of a relic reads `+15`. For cones the count starts at one, so step 0 reads `S1`.
  if (kind === 0) return `+${3 * step}`
  return kind === 1 ? `S${step + 1}` : inLang('нет')
}
