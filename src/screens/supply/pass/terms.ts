// The terms of the supply pass, and how its days are numbered.
import { addEnTables } from '../../../core/english/tables.ts'
import { dayKey } from '../../../world/days.ts'

export const PASS = {
  name: 'Пропуск снабжения экспресса',
  /** Jade paid by each taking, and for each day. */
  now: 300,
  daily: 90,
  /** Days added by each taking, and the most that may lie ahead, today included. */
  days: 30,
  max: 180,
  quote: '«Каждое утро под дверью купе лежит нефрит, и каждое утро я делаю вид, что не слышу, как его кладут.»',
}

export const PASS_RULES = [
  'Оформив пропуск, вы сразу получаете 300 звёздного нефрита.',
  'Затем 30 дней подряд пропуск приносит 90 звёздного нефрита в день. Награда приходит, когда вы заходите в игру. День начинается в 04:00.',
  'День, в который вы не заходили в игру, пропадает: его награду нельзя получить позже.',
  'Действующий пропуск можно оформить снова: каждый раз прибавляется 30 дней. Всего в запасе может быть не больше 180 дней.',
  'Пропуск не продлевается сам. Когда его дни закончатся, оформите новый.',
]

addEnTables({ PASS, PASS_RULES })

/** The game's days, counted from 1 January 1970. */
export function passDayNo(ms: number): number {
  const [year, month, day] = dayKey(ms).split('-').map(Number)
  return Date.UTC(year, month - 1, day) / 86_400_000
}
