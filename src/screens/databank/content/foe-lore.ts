// What is known of each foe. A line is a paragraph.
import { page } from '../../../core/content/documents.ts'

export const FOE_LORE: Record<string, string> = {
  vagrant: page('Ходит по брошенным штольням и подбирает то, что другие не донесли. Лопату носит не для того, чтобы копать.'),
}

/** Variants that share the lore of another foe. */
export const FOE_LORE_ALIAS: Readonly<Record<string, string>> = {
  ebon_r: 'ebon',
  thequenes_x: 'thequenes',
  taizeth_e: 'taizeth',
  taizeth_e2: 'taizeth',
  dazazar_big: 'dazazar',
}

export const foeLore = (foe: string): string | null => FOE_LORE[FOE_LORE_ALIAS[foe] ?? foe] ?? null
