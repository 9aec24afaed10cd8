/*
 * Opens one hero for each look and plays a string of keys: `card('dashas', 2)` gives `ArrowDown*3
 * Enter Digit2 0.4`, with any extra keys before the last part.
 */
import type { Looks } from '../../../look.ts'
import { rich } from '../../../world/test-rich-save.ts'

const card = (key: string, node: number, ...keys: string[]): Looks[string] =>
  rich((ui) => ui.openChars(key), ['ArrowDown*3 Enter', `Digit${node}`, ...keys, '0.4'].join(' '))

export default {
  skills: card('dashas', 2),
  'skills-preview': card('bigar', 4, 'BracketLeft'),
  'skills-forms': card('zyzeth', 1, 'KeyZ'),
  'skills-stats': card('rageplo', 3, 'Tab'),
  'skills-contact': card('hook', 6),
  'skills-fusions': card('grobrax', 7, 'ArrowRight'),
} satisfies Looks
