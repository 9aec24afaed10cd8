// The colours and words that the mode's screens share.
import type { VuskKind } from '../types.ts'

export const MEMORY = {
  blue: '#7ac8ff',
  ice: '#e8f6ff',
  line: 'rgba(122, 200, 255, 0.55)',
  dim: '#3a4a78',
  star: '#ffe08a',
} as const

/** The places of a series, as its crystals bear them. */
export const ROMAN = 'I II III IV V VI VII VIII IX X XI XII XIII XIV XV'.split(' ')

export const KIND_TEXT: Readonly<Record<VuskKind, string>> = {
  one: 'Один узел, один бой в две волны.',
  pair: 'Один узел, два боя. Порядок боёв выбираете вы.',
  nodes: 'Два узла по одному бою. Каждому узлу нужна своя команда.',
}
