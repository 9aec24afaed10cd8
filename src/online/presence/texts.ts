// What another player is doing, in words.
import { inLang, t } from '../../core/language.ts'
import { clean, LINE_LENGTH } from '../../link/clean.ts'
import type { NetStatus } from '../../link/messages.ts'
import { MAPS } from '../../world/tables.ts'

const ONLINE = 'В сети'

const STATUS: Readonly<Record<string, string>> = {
  title: 'В главном меню',
  express: 'На Экспрессе',
  battle: 'В бою',
  quov: 'В Зебрер',
  desk: 'На рабочем столе Ploxa',
  solo: 'Соло-заход.',
  visit: 'В гостях',
}

const MOST_WAVES = 99
const MINUTE = 60_000

/** The entry of a table by an id that somebody else sent: what every record has by nature is none. */
export const own = <T>(table: Readonly<Record<string, T>>, key: unknown): T | undefined =>
  typeof key === 'string' && Object.hasOwn(table, key) ? table[key] : undefined

export function statusText(status: NetStatus | undefined): string {
  const { c, m, w = 0 } = status ?? {}
  if (c === 'hd') {
    const line = inLang('Рубеж Экспресса')
    return Number.isInteger(w) && w >= 1 && w <= MOST_WAVES ? line + t(`, волна ${w}`, `, wave ${w}`) : line
  }
  const text = c === 'map' ? clean(own(MAPS, m)?.name, LINE_LENGTH) : own(STATUS, c)
  return inLang(text || ONLINE)
}

export function agoText(ms: number): string {
  const minutes = Math.floor(ms / MINUTE)
  const hours = Math.floor(minutes / 60)
  if (minutes < 1) return inLang('только что')
  if (hours < 1) return t(`${minutes} мин. назад`, `${minutes} min ago`)
  if (hours < 24) return t(`${hours} ч. назад`, `${hours} h ago`)
  const days = Math.floor(hours / 24)
  return t(`${days} д. назад`, `${days} d ago`)
}
