// The tarot cards of the night channel, and whose card is which.
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import type { PathId } from '../../core/elements.ts'

/**
 * The position in this list is the card's number. ROMAN, HOLDERS and PATH_ARCANA all count on it,
 * so the order must stay. A hero's row names its card by this exact text.
 */
export const ARCANA = [
  'Шут',
  'Маг',
  'Жрица',
  'Императрица',
  'Император',
  'Иерофант',
  'Влюблённые',
  'Колесница',
  'Сила',
  'Отшельник',
  'Колесо фортуны',
  'Справедливость',
  'Повешенный',
  'Смерть',
  'Умеренность',
  'Дьявол',
  'Башня',
  'Звезда',
  'Луна',
  'Солнце',
  'Суд',
  'Мир',
]

export const ROMAN = '0 I II III IV V VI VII VIII IX X XI XII XIII XIV XV XVI XVII XVIII XIX XX XXI'.split(' ')

/**
 * Written by card for easy reading, then turned round into ARCANA_OF. Card 6 has no holder. List a
 * hero once: on a second row the higher card would win.
 */
const HOLDERS: Readonly<Record<number, readonly string[]>> = {
  0: ['grobrax', 'grobrax_p'],
  1: ['kaiskyn', 'taiplo'],
  2: ['drahubrem', 'gladryn', 'zibek'],
  3: ['quainyk'],
  4: ['vaglol'],
  5: ['lablun'],
  7: ['bigar', 'zyzeth', 'quadyk', 'tiboth'],
  8: ['peretrain', 'bigroth', 'rageplo', 'bloklovar'],
  9: ['veklaith', 'baifam'],
  10: ['fogor', 'pugrigre', 'greglair', 'gamagyn'],
  11: ['trikeshal', 'bethoth'],
  12: ['skofyblak'],
  13: ['vegyx', 'skazhegy'],
  14: ['vaiho', 'zhiragan'],
  15: ['queblik', 'scar'],
  16: ['hook', 'grorax'],
  17: ['dashas'],
  18: ['flyhusi', 'fytry', 'blainupan'],
  19: ['brokefas', 'plagyl'],
  20: ['gabesku', 'mitolar'],
  21: ['rotodram'],
}

/** For the heroes whose row names no card. */
export const ARCANA_OF: Readonly<Record<string, number | undefined>> = Object.fromEntries(
  Object.entries(HOLDERS).flatMap(([card, heroes]) => heroes.map((hero) => [hero, Number(card)])),
)

const PATH_ARCANA: Readonly<Partial<Record<PathId, number>>> = {
  shyhax: 16,
  sasil: 7,
  nyden: 1,
  bive: 6,
  zebrath: 13,
  glaiqua: 4,
  gadrates: 14,
  vagren: 18,
  glaiklor: 0,
}

/** The card of a hero; without one, that of the cone's Path. */
export function arcanaOf(hero?: string, cone?: string): number {
  if (hero && CHARS[hero]) {
    // A missing or unknown name gives -1, and then the table above decides. Card 0 is a real card,
    // hence the test for >= 0.
    const named = ARCANA.indexOf(CHARS[hero].arcana ?? '')
    return named >= 0 ? named : (ARCANA_OF[hero] ?? 0)
  }
  // No cone, an unknown cone and a Path without a card all end as card 0.
  return (cone && CONES[cone] && PATH_ARCANA[CONES[cone].path]) || 0
}

/**
 * Expects a number from 0 to 21: 17 gives 'XVII · Звезда'.
 */
export const arcanaName = (card: number): string => `${ROMAN[card]} · ${ARCANA[card]}`
