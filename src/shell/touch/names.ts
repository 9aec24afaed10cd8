// On the touch screen some keys have other names than on a keyboard.
import { inLang } from '../../core/language.ts'
import { touchKeysShown } from './overlay.ts'

const NAMES: Readonly<Record<string, string | undefined>> = { WASD: '←→↑↓', Enter: 'OK', Space: 'OK', Пробел: 'OK', Esc: 'Назад' }

/** The name that a key has for the player. */
export const keyNamed = (key: string): string => (touchKeysShown() && NAMES[key]) || key

/** The same for keys that are named together: no two share a name. */
export const keysNamedApart = (keys: readonly string[]): string[] =>
  keys.map((key) => (key !== 'Enter' && NAMES[key] === 'OK' && keys.includes('Enter') ? key : keyNamed(key)))

const NAMED = /\b(Enter|Esc)\b/g
/** In English "enter" is a word as well: there a key stands behind a sign, or is pressed. */
const NAMED_ALONE = /(?<=[·([] ?|[Pp]ress )(Enter|Esc)\b/g

/** The key that goes back has the name of what it does. */
const TWICE = /(Назад|Back) \1(?!\p{L})/giu

/** A text on the screen with the names that its keys have for the player; `source` is its Russian. */
export function keysNamed(source: string, text: string): string {
  if (!(text.includes('Enter') || text.includes('Esc')) || !touchKeysShown()) return text
  return text.replace(/[а-яё]/i.test(source) ? NAMED : NAMED_ALONE, (key) => inLang(NAMES[key] ?? key)).replace(TWICE, '$1')
}
