// What is known of each foe. A line is a paragraph. A card shows its lore before the foe is met, so the plot stays out of it.
import { addEnTables } from '../english/tables.ts'
import { BAITRE_LORE } from './foe-lore/baitre.ts'
import { GRETHAX_LORE } from './foe-lore/grethax.ts'
import { QUEKLIM_LORE } from './foe-lore/queklim.ts'
import { VOMA_LORE } from './foe-lore/voma.ts'
import { WINTER_LORE } from './foe-lore/winter.ts'

export const FOE_LORE: Record<string, string> = { ...VOMA_LORE, ...WINTER_LORE, ...QUEKLIM_LORE, ...GRETHAX_LORE, ...BAITRE_LORE }

/** Variants that share the lore of another foe. */
export const FOE_LORE_ALIAS: Readonly<Record<string, string>> = {
  ebon_r: 'ebon',
  thequenes_x: 'thequenes',
  lf_undying1: 'thequenes',
  lf_undying2: 'thequenes2',
  taizeth_e: 'taizeth',
  taizeth_e2: 'taizeth',
  dazazar_big: 'dazazar',
}

export const foeLore = (foe: string): string | null => FOE_LORE[FOE_LORE_ALIAS[foe] ?? foe] ?? null

addEnTables({ FOE_LORE })
