// What the growth panel of a hero or a cone is drawn from, and where it stands.
export const P = { x: 366, y: 42, w: 266, h: 412 } as const

/** The row of material cells, `top` below the panel's top. With a fodder cell they are narrower. */
export const SLOT = { size: 58, step: 66, top: 158, fed: { size: 52, step: 60 } } as const

export const STATS = [
  ['hp', 'HP'],
  ['atk', 'Атака'],
  ['def', 'Защита'],
] as const

export type UpStats = Readonly<Record<(typeof STATS)[number][0], number>>

export interface UpSlot {
  id: string
  have: number
  use: number
  /** Short. */
  bad?: boolean
  /** One more can be chosen. */
  more?: boolean
  note?: string
}

export interface UpButton {
  label: string
  fn?: () => void
  active?: boolean
  disabled?: boolean
}

export interface UpPanelSpec {
  lvl: number
  /** An ascension takes the place of the level and its experience. */
  asc?: { from: number; to: number; capFrom: number; capTo: number }
  cap?: number
  /** Levels and experience that the choice adds. */
  plus?: number
  gain?: number
  /** The experience bar now and after the choice. */
  frac?: number
  fracTo?: number
  expText?: string
  arrows?: readonly [less: () => void, more: () => void, canLess: boolean, canMore: boolean]
  gems?: readonly [from: number, to: number]
  now: UpStats
  then: UpStats
  /** The switch of the quick mode. */
  toggle?: { on: boolean; fn(): void }
  /** Small cells in two rows, without a selection. */
  small?: boolean
  slots: readonly UpSlot[]
  onSlot?(index: number, step: number): void
  sel?: number
  steppers?: boolean
  /** Cones that are fed to a cone; `free` when there are some to choose from. */
  feed?: { count: number; exp: number; free: boolean; fn(): void }
  pill?: string
  note?: string
  lines?: readonly string[]
  credits: number
  creditsBad?: boolean
  btn: UpButton
}
