// How long icons take that are drawn for the first time, as when a bag is opened.
import type { Benches } from '../../bench.ts'
import { ITEM_ART, itemCanvas } from './items/table.ts'
import { MENU_ART, menuCanvas } from './menu/table.ts'

export default {
  'item icon, first painting': () => Object.keys(ITEM_ART).map((id) => () => itemCanvas(id, undefined, 32)),
  'menu icon, first painting': () => Object.keys(MENU_ART).map((id) => () => menuCanvas(id, '#e8d8a8')),
} satisfies Benches
