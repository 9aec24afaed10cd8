// The parts of the details screen and the rows that fill its pane.

/** One row of the pane: `draw` gets the height of its upper edge. */
export interface PaneRow {
  h: number
  draw(y: number): void
}

export interface Box {
  readonly x: number
  readonly y: number
  readonly w: number
  readonly h: number
}

/** The window with the figure, the pane with the tabs, and what of it scrolls. */
export const LEFT: Box = { x: 8, y: 48, w: 228, h: 394 }
export const PANE: Box = { x: 244, y: 48, w: 388, h: 394 }
export const VIEW: Box = { x: 256, y: 84, w: 348, h: 324 }
/** The same below the skill icons. */
export const SKILL_VIEW: Box = { x: 256, y: 138, w: 348, h: 270 }
export const EDGE = VIEW.x + VIEW.w

/** Pixels of one step of the scroll bar. */
export const LINE = 14

export const gap = (h: number): PaneRow => ({ h, draw() {} })
