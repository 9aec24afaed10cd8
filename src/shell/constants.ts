// The stage, its presets and the colours and fonts of every screen.

/** The logical stage of the 4:3 layout. Every screen draws in these pixels. */
export const W = 640
export const HGT = 480
/** The logical width of the 16:9 layout: the 640 band stays centred. */
export const WIDE_W = 854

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

export const FONT = '"MS Sans Serif", Tahoma, Arial, sans-serif'
export const SERIF = 'Georgia, "Times New Roman", serif'

/** The width of a scroll bar and the side of its arrow squares. */
export const SCROLL_W = 10

/** The currencies that duplicate draw results turn into: full name and genitive. */
export const GLOW_NAME = {
  starlight: ['Неугасаемый звёздный свет', 'звёздного света'],
  embers: ['Неугасаемый пепел', 'пепла'],
} as const

export const C = {
  /** The darkest backdrop. */
  night: '#060818',
  /** Top and bottom of a window's gradient. */
  ink: '#111842',
  ink2: '#070a22',
  /** Borders, rules and scroll thumbs. */
  brass: '#c9a45c',
  /** Cursor, selection, corner diamonds, rail fill, new-marks. */
  brassHi: '#f2dc9a',
  brassDk: '#6a5328',
  /** Default text. */
  cream: '#f1ead8',
  /** Secondary text: hints, right columns, notes. */
  sub: '#9aa6d0',
  /** Emphasised text. */
  gold: '#f2dc9a',
  /** Disabled entries and empty slots. */
  dim: '#646a8c',
  /** Success and gains. */
  ok: '#86e39a',
  /** Warnings, losses, errors. */
  bad: '#ff8a8a',
  /** Special values: converted currencies, anchors, the autosave. */
  cyan: '#80e0ff',
  pink: '#ffb0e0',
} as const
