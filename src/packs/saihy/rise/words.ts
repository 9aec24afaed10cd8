// What Thutuvrak calls her findings.
import type { ContactTag } from '../../../core/content/heroes.ts'

export const ANALYZED = 'Анализ'

/** Ways to talk, as they follow "любят" and "любит". */
export const TAG_NAMES: Readonly<Record<ContactTag, string>> = {
  joke: 'шутки',
  cute: 'милоту',
  threat: 'угрозы',
  science: 'науку',
  kind: 'доброту',
  sing: 'музыку',
  bribe: 'выгоду',
  silent: 'тишину',
  weird: 'странности',
}
