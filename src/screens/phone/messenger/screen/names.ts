// What a contact is called, masked or not.
import { SPEAKERS } from '../../../../core/content/speakers.ts'
import { inLang } from '../../../../core/language.ts'
import { CHAT, type ChatContact } from '../../../../world/chats/tables.ts'
import type { Game } from '../../../../world/game.ts'

const contactOf = (who: string): Partial<ChatContact> => CHAT.CONTACTS[who] ?? {}
const masked = (game: Game, who: string): boolean => !game.cond(contactOf(who).mask)

export const contactName = (game: Game, who: string): string => (masked(game, who) ? '???' : inLang(SPEAKERS[who]?.name ?? who))

export const contactSign = (game: Game, who: string): string => contactOf(who)[masked(game, who) ? 'maskSign' : 'sign'] ?? ''
