// What every screen is laid out with: the stage, and the presets of its size.

export { C, FONT, HGT, SERIF, W, WIDE_W } from '../art/stage.ts'

export interface ResPreset {
  id: string
  label: string
  /** Device pixels of the 640 band; 0 fits the page element. */
  width: number
}

export const RES: readonly ResPreset[] = [
  { id: '640', label: '640', width: 640 },
  { id: '800', label: '800', width: 800 },
  { id: '1024', label: '1024', width: 1024 },
  { id: '1280', label: '1280', width: 1280 },
  { id: 'window', label: 'Окно', width: 0 },
]

export const ASPECTS = [
  { id: '4:3', label: '4:3' },
  { id: '16:9', label: '16:9' },
] as const

/** So many toasts are on show at once. */
export const TOASTS = 4

/** The width of a scroll bar and the side of its arrow squares. */
export const SCROLL_W = 10

/** The currencies that duplicate draw results turn into: full name and genitive. */
export const GLOW_NAME = {
  starlight: ['Неугасаемый звёздный свет', 'звёздного света'],
  embers: ['Неугасаемый пепел', 'пепла'],
} as const
