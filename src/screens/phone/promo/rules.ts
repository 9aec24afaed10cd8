// Redeeming a promo code: it is taken once, and sends its letter.
import { MAIL } from '../../../core/content/mail.ts'
import { addEnTables } from '../../../core/english/tables.ts'
import type { EntryResult } from '../../../shell/entry/result.ts'
import type { Game } from '../../../world/game.ts'
import { mapOf, number } from '../../../world/saves/checks.ts'
import { ownRecord } from '../../../world/state.ts'
import './codes.en.ts'
import { PROMOS } from './codes.ts'

export interface UsedPromo {
  code: string
  /** Empty for a code that the game no longer has. */
  title: string
  at: number
}

const usedOf = ownRecord('promo', () => ({}), mapOf(number))
const promoOf = (code: string) => PROMOS.find((promo) => promo.code === code)
/** Names both the letter of a code and the flag that lets it come. */
const letterId = (code: string): string => `promo_${code}`

addEnTables({ PROMOS })
for (const { code, from, title, give, text } of PROMOS) {
  MAIL.push({ id: letterId(code), need: letterId(code), from, title, give, text: [...text] })
}

export function redeemPromo(game: Game, text = ''): EntryResult {
  const code = text.replace(/[\s-]/g, '').toUpperCase()
  if (!code) return { ok: false, text: 'Введите код.' }
  const promo = promoOf(code)
  if (!promo) return { ok: false, text: 'Такого кода нет.' }
  const used = usedOf(game.state)
  if (code in used) return { ok: false, text: 'Этот код уже использован.' }
  if (promo.until && game.now() > Date.parse(`${promo.until}T23:59:59`)) return { ok: false, text: 'Срок действия кода истёк.' }
  used[code] = game.now()
  game.state.flags[letterId(code)] = true
  game.mailSync()
  return { ok: true, text: 'Код принят. Подарок в Почте.' }
}

/** The newest first. */
export function promosUsed(game: Game): UsedPromo[] {
  return Object.entries(game.state.promo ?? {})
    .map(([code, at]) => ({ code, title: promoOf(code)?.title ?? '', at }))
    .reverse()
    .sort((a, b) => b.at - a.at)
}

declare module '../../../world/state.ts' {
  interface GameState {
    /** When each promo code was redeemed. */
    promo?: Record<string, number>
  }
}
