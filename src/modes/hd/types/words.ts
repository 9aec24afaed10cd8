// What the words of the arena may be: attributes, sides, phases, parts of a kit.

export type HdAttr = 'str' | 'agi' | 'int'
export type HdAttack = 'weapon' | 'magic' | 'divine'
export type HdArmor = 'none' | 'light' | 'medium' | 'heavy' | 'divine'
export type HdDiffId = 'easy' | 'normal' | 'hard'
export type HdRift = 'n' | 'w' | 'e'
export type HdSide = 'ally' | 'foe'
export type HdDir = 'up' | 'down' | 'left' | 'right'
export type HdPhase = 'draft' | 'break' | 'wave' | 'done'
/** Skill, technique, talent, ultimate. */
export type HdPart = 'q' | 'e' | 't' | 'r'
/** Parts that are cast. */
export type HdActive = 'q' | 'e' | 'r'
/** A part, or a gift, that an offer of the build mode fills. */
export type HdOfferSlot = HdPart | 'g'
/** a + b × n; the field says what n is. */
export type HdPair = readonly [number, number]

export interface HdPoint {
  x: number
  y: number
}

/** Cells or pixels; the far edges are outside. */
export interface HdRect {
  x0: number
  y0: number
  x1: number
  y1: number
}
