// The tabs of the inventory and what stands in their cells.
import type { ConeDef } from '../../../core/content/cones.ts'
import type { ItemDef, ItemKind } from '../../../core/content/items.ts'
import type { ConeItem, Relic } from '../../../world/goods.ts'

export interface InvTab {
  id: 'cones' | 'relics' | ItemKind
  label: string
  icon: string
}

/** Other screens open a tab by its index. */
export const INV_TABS: readonly InvTab[] = [
  { id: 'food', label: 'Припасы', icon: 'sfood' },
  { id: 'exp', label: 'Опыт', icon: 'archive' },
  { id: 'mat', label: 'Ресурсы', icon: 'smat' },
  { id: 'relics', label: 'Реликвии', icon: 'relic' },
  { id: 'cones', label: 'Конусы', icon: 'cones' },
  { id: 'key', label: 'Ценное', icon: 'gift' },
]

export type InvEntry =
  { kind: 'cone'; cn: ConeItem; d: ConeDef } | { kind: 'relic'; rel: Relic } | { kind: 'item'; id: string; n: number; d: ItemDef }

export type EntryOf<Kind extends InvEntry['kind']> = Extract<InvEntry, { kind: Kind }>
