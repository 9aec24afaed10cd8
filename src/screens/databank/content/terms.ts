// Words that a traveller hears on the way.
import { page } from '../../../core/content/documents.ts'
import type { DbEntry } from './records.ts'

/**
 * An id is what `related` and the doors refer to, and `unlock` names a flag in the game state.
 * terms_intro has no `unlock`, so it is open from the start; its one link leads to term_rails,
 * which waits for express_intro.
 */
export const DB_TERMS: DbEntry[] = [
  {
    id: 'terms_intro',
    title: 'О терминах',
    body: page(
      'В каждом мире есть слова, которые никто не объясняет: все и так знают. Этот раздел — для тех, кто только что приехал.',
    ),
    related: ['term_rails'],
  },
  {
    id: 'term_rails',
    title: 'Вуплимский путь',
    body: page(
      'Рельсы между мирами. Они держатся, пока по ним ходят поезда.',
      'Мир, куда поезда ходить перестали, относит в сторону, и он застревает посреди того, чем был занят.',
    ),
    unlock: 'express_intro',
    unlockHint: 'Об этом расскажут в поезде.',
  },
]
