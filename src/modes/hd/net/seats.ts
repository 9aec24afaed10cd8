// Who sits at a table, and how its players are told apart.
import type { TableRecord, TableSeat } from './messages.ts'

export const SEAT_COL = ['#ffd471', '#56d4ff', '#5aff7a', '#ff8ac0'] as const

/** What players can say in the arena, on the keys 1 to 6. */
export const PHRASES = ['Сюда!', 'Нужна помощь', 'На базу!', 'Я в лавке', 'Держу север', 'Готов'] as const

/** How often a player may pause a game at an open table. */
export const PAUSES_OPEN = 3

/** The taken seats. A player's number in a game is the place in this list. */
export const seatsOf = ({ seats }: Pick<TableRecord, 'seats'>): TableSeat[] => seats.filter((seat) => seat !== null)
