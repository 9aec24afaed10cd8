// The sections of the supply hub. Each one's own folder gives it its page:
//
//   PAGES.pets = { draw: (ui, c, hub) => drawPetSupply(ui, c, hub), key: (ui, hub, key) => petSupplyKey(ui, hub, key) }
import type { Context } from '../../../art/canvas.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { SupplyGood } from '../shop/shelves.ts'

/** In the order of the side bar. */
export const SECTIONS = [
  { id: 'pass', label: 'Снабжение экспресса', icon: 'pass' },
  { id: 'shop', label: 'Магазин', icon: 'shop' },
  { id: 'fashion', label: 'Магазин обликов', icon: 'outfit' },
  { id: 'contracts', label: 'Контракты', icon: 'contract' },
  { id: 'pets', label: 'Питомцы', icon: 'pet' },
] as const

export type SectionId = (typeof SECTIONS)[number]['id']

export const SUPPLY_SECTIONS: readonly string[] = SECTIONS.map(({ id }) => id)

/** The open hub. Every section keeps its selection here while the player looks at the others. */
export interface SupplyHub extends Screen {
  /** The open section. */
  sec: number
  /** The shop's currency and its selected good. */
  tab: number
  sel: number
  list(): readonly SupplyGood[]
  /** The selected outfit among `outfits`, and the scrolling of their list. */
  fsel: number
  fsc: ScrollState
  readonly outfits: readonly string[]
  /** The selected contract. */
  csel: number
  /** The selected pet. */
  psel: number
  setSec(i: number): void
}

/** What lies right of the side bar. It never gets Tab or back. It is kept as a picture for up to a second: see `moving`. */
export interface SectionPage {
  draw(ui: UI, c: Context, hub: SupplyHub): void
  key(ui: UI, hub: SupplyHub, key: Key | undefined, code: string): void
}

export const PAGES: { [Id in SectionId]?: SectionPage } = {}
