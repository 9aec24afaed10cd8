// On the touch screen some keys have other names than on a keyboard.
import { touchKeysShown } from './overlay.ts'

const NAMES: Readonly<Record<string, string | undefined>> = { WASD: '←→↑↓', Enter: 'OK', Space: 'OK', Пробел: 'OK', Esc: 'B' }

/** The name that a key has for the player. */
export const keyNamed = (key: string): string => (touchKeysShown() && NAMES[key]) || key

/** The same for keys that are named together: no two share a name. */
export function keysNamedApart(keys: readonly string[]): string[] {
  return keys.map((key) => {
    const name = keyNamed(key)
    if (name === key) return key
    if (key === 'Esc') return keys.includes(name) ? 'Назад' : name
    return key !== 'Enter' && keys.includes('Enter') ? key : name
  })
}

const NAMED = /\b(Enter|Esc)\b/g
/** In English "enter" is a word as well: there a key stands behind a sign, or is pressed. */
const NAMED_ALONE = /(?<=[·([] ?|[Pp]ress )(Enter|Esc)\b/g

/** A text on the screen with the names that its keys have for the player; `source` is its Russian, which names the same keys. */
export function keysNamed(source: string, text: string): string {
  if (!(text.includes('Enter') || text.includes('Esc')) || !touchKeysShown()) return text
  return text.replace(/[а-яё]/i.test(source) ? NAMED : NAMED_ALONE, (key) => (source.includes(key) && NAMES[key]) || key)
}
