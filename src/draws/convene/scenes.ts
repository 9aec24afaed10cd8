// How the heroes' own scenes are painted.
import type { Look } from '../../art/people/look.ts'
import type * as R3 from '../../art/raster/r3.ts'
import { type CineStage, paintMoment } from '../../cine/stage.ts'
import type { Game } from '../../world/game.ts'
import type { BeatNow } from '../film/beats.ts'
import { flash } from '../intros/kit.ts'
import { fytry } from './fytry.ts'
import { lithux } from './lithux.ts'
import { pugrigre } from './pugrigre.ts'
import { doorMesh, fenceMesh, hallMesh, seatsMesh, stageMesh, villageMesh } from './sets.ts'

/** Like the painters of other films' beats; what has depth is drawn into `R` first, then baked. */
export type ScenePainter = (S: CineStage, hero: Look, R: R3.Raster) => void

const PAINTERS: Readonly<Record<string, Readonly<Record<string, ScenePainter>>>> = { fytry, scar: lithux, pugrigre }

/** The sets of a hero's scene, to be built one by one before it plays. */
export const SETS: Readonly<Record<string, readonly (() => unknown)[]>> = {
  fytry: [stageMesh, hallMesh, seatsMesh, doorMesh],
  scar: [villageMesh, fenceMesh],
}

export function paintBeat(R: R3.Raster, id: string, hero: Look, beat: BeatNow, T: number, game?: Game): void {
  const { name, t, i } = beat
  paintMoment(R.g, (S) => PAINTERS[id][name](S, hero, R), { ...beat, T }, game)
  // Every shot but the first opens out of the dark.
  if (i) flash(R.g, '#000000', 1 - t / 0.12)
}
