// Texts that other players wrote.
import { heroInLang } from '../core/english/save.ts'

/** A text that can be shown anywhere: without control characters and marks that mean something in scripts, trimmed and cut. */
export const clean = (text: unknown, most: number): string =>
  typeof text === 'string'
    ? [
        ...text
          // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is taken out
          .replace(/[\u0000-\u001f\u007f|{}=#<>]/g, '')
          .trim(),
      ]
        .slice(0, most)
        .join('')
    : ''

const NAME_LENGTH = 12
export const LINE_LENGTH = 40

/** How a player is called here: a name that the game gave them is read in one's own language. */
export const playerName = (name: unknown, most = NAME_LENGTH): string => heroInLang(clean(name, most) || 'Гробракс')
