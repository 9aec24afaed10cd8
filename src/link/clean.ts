// Texts that other players wrote.
import { heroInLang } from '../core/english/save.ts'

/**
 * A text that can be shown anywhere: without control characters, those that turn the writing direction and marks that mean
 * something in scripts, trimmed and cut.
 */
export const clean = (text: unknown, most: number): string =>
  typeof text === 'string' ? [...text.replace(/[\p{Cc}\p{Bidi_Control}|{}=#<>]/gu, '').trim()].slice(0, most).join('') : ''

const NAME_LENGTH = 12
export const LINE_LENGTH = 40

/** How a player is called here: a name that the game gave them is read in one's own language. */
export const playerName = (name: unknown, most = NAME_LENGTH): string => heroInLang(clean(name, most) || 'Гробракс')
