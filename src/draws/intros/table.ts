// The table of the heroes' entrances, and what an entrance is given.
import type { Context } from '../../art/canvas.ts'
import type { Look } from '../../art/people/look.ts'
import type { Cue } from '../../cine/cut-ins/tables.ts'
import type { CineStage } from '../../cine/stage.ts'
import type { ElementId, PathId } from '../../core/elements.ts'
import type { Game } from '../../world/game.ts'

export interface IntroParams {
  readonly id: string
  readonly rar: number
  /** Drawn on the standard banner: the pass is blue. */
  readonly standard: boolean
  readonly path: PathId
  readonly elem: ElementId
  /** The element's colour. */
  readonly col: string
  /** The hero in the clothes that this entrance shows. */
  readonly look: Look
  /** Seconds by which the hero blinks and breathes out of step with others. */
  readonly seed: number
}

/** Paints a whole frame from the stage's `t` and `T` alone. */
export type Act = (S: CineStage, P: IntroParams) => void

export interface IntroDef {
  /** Seconds from the Path's sign to the name plate. The last shot holds beyond them. */
  readonly d: number
  /** What the hero says on the plate. */
  readonly line: string
  readonly sfx: readonly Cue[]
  readonly act: Act
}

/** By hero. */
export const SHOWS: Record<string, IntroDef> = {}

type Figure = (S: CineStage, look: Look, x: number, y: number) => void

export interface OutfitIntroDef extends IntroDef {
  /** The closing tableau alone, which other films show in place of their own pose. */
  readonly finale?: (g: Context, t: number, T: number, look: Look, game?: Game, drawFig?: Figure) => void
}

declare module '../../cine/cut-ins/tables.ts' {
  interface OutfitCutSet {
    readonly warp?: OutfitIntroDef
  }
}
