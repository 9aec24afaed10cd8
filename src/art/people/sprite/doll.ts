// What the painters of a walking sprite share: who is painted, from which side, in which step, and where its parts are.
import type { Dir } from '../../../world/map-def.ts'
import { dark } from '../../colours.ts'
import { Dressed } from '../dressed.ts'
import type { Colour, Look } from '../look.ts'
import { isMale, type PaletteTones, paletteOf } from '../palette.ts'
import type { CellPainter, Cells } from './cells.ts'

export type View = 'front' | 'back' | 'left' | 'right'

export const VIEWS: Readonly<Record<Dir, View>> = { down: 'front', up: 'back', left: 'left', right: 'right' }
/** How far the arms swing in each step: a lifted foot takes the other hand forward. */
const SWING = [0, -1, 0, 1]

export class Doll extends Dressed {
  readonly tones: PaletteTones
  readonly view: View
  /** Seen from the front or from behind. */
  readonly flat: boolean
  readonly male: boolean
  readonly cells: Cells
  readonly R: CellPainter

  /** How much lower a small person's head and body are. */
  readonly oy: number
  /** The first row of the body and of the hair. */
  readonly top: number
  readonly hy: number
  /** The body's columns, and those of the arms, from the front or from behind. */
  readonly tx: number
  readonly tw: number
  readonly aL: number
  readonly aR: number
  readonly armH: number
  /** The legs' first columns. */
  readonly xA: number
  readonly xB: number
  /** Rows by which each leg is lifted. */
  readonly legA: number
  readonly legB: number
  private readonly sw: number

  constructor(cells: Cells, look: Look, dir: Dir, frame: number) {
    super(look)
    this.cells = cells
    this.R = cells.paint
    this.tones = paletteOf(look)
    this.view = VIEWS[dir]
    this.flat = this.view === 'front' || this.view === 'back'
    this.male = isMale(look)
    this.oy = look.body === 'small' ? 3 : 0
    this.top = 11 + this.oy
    this.hy = 2 + this.oy
    this.tx = this.male ? 3 : 4
    this.tw = this.male ? 11 : 9
    this.aL = this.tx - 1
    this.aR = this.tx + this.tw
    this.armH = this.male ? 6 : 5
    this.legA = frame === 1 ? 1 : 0
    this.legB = frame === 3 ? 1 : 0
    ;[this.xA, this.xB] = this.flat ? [5, 9] : [6, 8]
    this.sw = SWING[frame] ?? 0
  }

  /** One of two columns, by the side that the person faces. */
  facing(left: number, right: number): number {
    return this.view === 'left' ? left : right
  }

  /** A band across both legs, which goes up with them. */
  legBand(row: number, h: number, colour: Colour, far = dark(colour, 0.18)): void {
    const { R, flat, legA, legB } = this
    R(this.xA, row - legA, 3, h, colour)
    R(this.xB, row - legB, 3, h, flat ? colour : far)
  }

  /** Rows of one arm from the front or from behind, counted from the shoulder: 1 is the person's right arm, 2 the left one. */
  arm(which: 1 | 2, row: number, h: number, colour: Colour, out = 0): void {
    const left = (which === 1) === (this.view === 'front')
    const swing = left ? this.sw : -this.sw
    // The shoulder stays where it is: an arm that goes down grows there, one that goes up shrinks.
    const from = row + (row > 0 ? swing : 0)
    const to = row + h + swing
    this.R(left ? this.aL - out : this.aR + out, this.top + from, 1, Math.max(0, to - from), colour)
  }

  arms(row: number, h: number, colour: Colour): void {
    this.arm(1, row, h, colour)
    this.arm(2, row, h, colour)
  }

  /** Rows of the arm that is seen from the side. */
  sideArm(row: number, h: number, colour: Colour, w = 2): void {
    this.R(this.facing(8, 7), this.top + row, w, h, colour)
  }
}
