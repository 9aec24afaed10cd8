// The stage on which everything is drawn: its size, its fonts and its colours.

/** The logical stage of the 4:3 layout. Every screen draws in these pixels. */
export const W = 640
export const HGT = 480
/** The logical width of the 16:9 layout: the 640 band stays centred. */
export const WIDE_W = 854

/** Where the feet of a hero are who stands in the middle of a screen, and how many logical pixels one of the figure's has. */
export const FEET = { x: 306, y: 444 } as const
export const FIGURE_SCALE = 3

export const FONT = '"MS Sans Serif", Tahoma, Arial, sans-serif'
export const SERIF = 'Georgia, "Times New Roman", serif'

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
