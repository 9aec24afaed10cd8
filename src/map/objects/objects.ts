// Things on single tiles that change with the game: chests, anchors, levers, gates, exits, machines.
import { GfxKit } from '../../art/gfx.ts'
import { extend } from '../../core/extend.ts'
import type { Dir } from '../../world/map-def.ts'

/** What the kinds read; every field may be missing. */
export interface ObjectState {
  /** The chest is opened. */
  open?: boolean
  /** Activated, switched on, solved. */
  on?: boolean
  /** A variant of its look. */
  art?: string
  /** Like things side by side don't pulse in step. */
  phase?: number
  /** The colour of a portal, six hex digits. */
  col?: string
  /** The event in the frame is over. */
  done?: boolean
  /** Where an exit leads. */
  dir?: Dir
  locked?: boolean
}

const objects = extend(GfxKit, {
  /** Draws the object on the tile whose corner is at (x, y). A kind that nobody knows draws nothing. */
  drawObject(_c: CanvasRenderingContext2D, _kind: string, _x: number, _y: number, _state: ObjectState, _t: number): void {},
})

type Objects = typeof objects
declare module '../../art/gfx.ts' {
  interface GfxKit extends Objects {}
}
