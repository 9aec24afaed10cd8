// The state of the link: in a line, as the round trip, and as bars.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { inLang, t } from '../../core/language.ts'
import { lumox } from '../../link/client.ts'
import type { LinkState } from '../../link/lumox.ts'
import { C } from '../constants.ts'
import type { UI } from '../ui.ts'

const STATE_TEXT: Readonly<Record<Exclude<LinkState, 'online'>, string>> = {
  off: 'Связь выключена',
  connecting: 'Подключаемся…',
  offline: 'Нет связи. Пробуем снова',
  modem: 'Модем отключён',
  outdated: 'Обновите игру: версия связи устарела',
  replaced: 'Аккаунт подключился в другом месте',
  denied: 'Сервер не принял этот аккаунт',
  banned: 'Аккаунт закрыт автором игры',
}

const BARS = 4
const CHIP_H = 20
const GOOD = '#8fe08a'
const BAD = '#ff8a80'

/** Of a player who was never online. */
const NO_UID = '700000000'

export function profileUid(): string {
  return lumox.client?.uid() ?? NO_UID
}

export function netStateText(): string {
  const { state = 'off', rtt } = lumox.client ?? {}
  if (state !== 'online') return inLang(STATE_TEXT[state])
  const online = inLang('На связи')
  return rtt === undefined ? online : `${online}, ${t(`${Math.round(rtt)} мс`, `${Math.round(rtt)} ms`)}`
}

/** The round trip, or why there is none; nothing for a player who doesn't use the link. */
export function netPingText(): string | undefined {
  const { client } = lumox
  if (!client?.hasConsent() || client.state === 'off') return undefined
  const { state, rtt } = client
  if (state === 'connecting' || (state === 'online' && rtt === undefined)) return '…'
  return state === 'online' ? t(`${Math.round(rtt!)} мс`, `${Math.round(rtt!)} ms`) : inLang('нет связи')
}

/** The bars stand on `y`. */
export function netBars(c: Context, x: number, y: number): void {
  const lit = lumox.client?.bars() ?? 0
  for (let i = 0; i < BARS; i++) {
    const h = 3 + 2 * i
    rect(c, i < lit ? GOOD : 'rgba(160, 170, 210, 0.3)', x + 5 * i, y - h, 3, h)
  }
}

export function drawNetChip(ui: UI, c: Context, x: number, y: number): void {
  const text = netPingText()
  if (!text) return
  const fine = lumox.client?.state === 'online'
  rect(c, 'rgba(4, 6, 20, 0.78)', x, y, Math.round(ui.measure(text, 10) + 38), CHIP_H)
  netBars(c, x + 7, y + 15)
  ui.text(text, x + 31, y + 4, { size: 10, col: fine ? C.cream : BAD })
}
