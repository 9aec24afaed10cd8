// How the heroes' own scenes are painted.
import type { Look } from '../../art/people/look.ts'
import type * as R3 from '../../art/raster/r3.ts'
import { type CineStage, paintMoment } from '../../cine/stage.ts'
import type { Game } from '../../world/game.ts'
import type { Beat, BeatNow } from '../film/beats.ts'
import { flash } from '../intros/kit.ts'
import { CUTS, QUOTES } from './cuts.ts'

/** Like the painters of other films' beats; what has depth is drawn into `R` first, then baked. */
export type ScenePainter = (S: CineStage, hero: Look, R: R3.Raster) => void

const PAINTERS: Record<string, Readonly<Record<string, ScenePainter>>> = {}

/** The sets of a hero's scene, to be built one by one before it plays. */
export const SETS: Record<string, readonly (() => unknown)[] | undefined> = {}

export interface ConveneScene {
  readonly beats: readonly Beat[]
  /** Said at the end. */
  readonly quote: string
  readonly paint: Readonly<Record<string, ScenePainter>>
  readonly sets?: readonly (() => unknown)[]
}

/** Gives a hero a scene of its own in this film. */
export function addConveneScene(hero: string, { beats, quote, paint, sets }: ConveneScene): void {
  CUTS[hero] = beats
  QUOTES[hero] = quote
  PAINTERS[hero] = paint
  SETS[hero] = sets
}

export function paintBeat(R: R3.Raster, id: string, hero: Look, beat: BeatNow, T: number, game?: Game): void {
  const { name, t, i } = beat
  paintMoment(R.g, (S) => PAINTERS[id][name](S, hero, R), { ...beat, T }, game)
  // Every shot but the first opens out of the dark.
  if (i) flash(R.g, '#000000', 1 - t / 0.12)
}
