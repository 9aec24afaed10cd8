// Who keeps together, and what for.
import { page } from '../../../core/content/documents.ts'
import type { DbEntry } from './records.ts'

/**
 * Holds the faction articles as rows of DbEntry, which index.ts passes to addEnTables under the
 * name DB_FACTIONS. This row sets no unlock, so it is open from the start and needs no unlockHint.
 * Its title and both page() arguments are also keys in factions.en.ts, character for character, so
 * a rewording here must be made there too or the pair no longer matches.
 */
export const DB_FACTIONS: DbEntry[] = [
  {
    id: 'factions_intro',
    title: 'О фракциях',
    body: page(
      'Где двое заняты одним делом, третий заводит список. Так появляются гвардии, общества и комиссии.',
      'Здесь записаны те, кого мы встретили сами. Об остальных пока ходят слухи, а слухи лежат в другом разделе.',
    ),
  },
]
