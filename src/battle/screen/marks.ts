// Names and colours of moods and notes.
import type { Mood } from '../../core/content/contact.ts'

export const MOOD_NAME: Readonly<Record<Mood, string>> = {
  eager: 'Интерес',
  happy: 'Довольство',
  angry: 'Злость!',
  scared: 'Страх',
  none: '...',
}
export const MOOD_COL: Readonly<Record<Mood, string>> = {
  eager: '#ffd060',
  happy: '#80ff90',
  angry: '#ff5050',
  scared: '#a0a0ff',
  none: '#c0c0c0',
}

/** What the singer's kit writes down. */
export const NOTE: Readonly<Record<string, { name: string; col: string }>> = {
  str: { name: 'Струнные', col: '#ff5a6e' },
  wind: { name: 'Духовые', col: '#b484ff' },
  cad: { name: 'Каденция', col: '#ffd060' },
}
