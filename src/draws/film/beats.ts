// The scenes that a banner's film plays for one hero, beat by beat. They stand in the hero's room: blast.ts, spotlight.ts, signal.ts,
// night.ts and convene.ts.
import type { Look } from '../../art/people/look.ts'
import type { Cue } from '../../cine/cut-ins/tables.ts'
import type { CineStage, Moment } from '../../cine/stage.ts'

/** Its sounds count from its own start. */
export type Beat = readonly [name: string, seconds: number, sfx?: readonly Cue[]]

/**
 * Paints a whole frame of a beat from `S.t`, the seconds since it began, and `S.T`, which never stops. It keeps nothing between
 * frames. `hero` is dressed as the player has it: draw it with `S.fig` and `S.bust`, which also know every speaker by id.
 */
export type BeatPainter = (S: CineStage, hero: Look) => void

/** By beat. */
export type BeatPainters = Readonly<Record<string, BeatPainter>>

export const total = (beats: readonly Beat[]): number => beats.reduce((sum, [, seconds]) => sum + seconds, 0)

/** When a beat begins. */
export const startOf = (beats: readonly Beat[], name: string): number =>
  total(
    beats.slice(
      0,
      beats.findIndex((beat) => beat[0] === name),
    ),
  )

export interface BeatNow extends Pick<Moment, 't' | 'd' | 'i' | 'shot'> {
  readonly name: string
}

/** The beat that is on. The last one stays, and its time goes on. */
export function beatAt(beats: readonly Beat[], time: number): BeatNow {
  let start = 0
  for (const [i, shot] of beats.entries()) {
    const [name, d] = shot
    if (time < start + d || i === beats.length - 1) return { name, t: time - start, d, i, shot }
    start += d
  }
  throw new Error('a scene without beats')
}

/** A hero's beats from this one on: whoever has been drawn before enters in the middle. */
export const beatsFrom = (beats: readonly Beat[], name: string): readonly Beat[] =>
  beats.slice(beats.findIndex((beat) => beat[0] === name))

/** The beats of a scene. Each row is its seconds and its sounds, written as '1.1: 0.1 select, 0.45 ticket'. */
export const scene = (rows: Readonly<Record<string, string>>): readonly Beat[] =>
  Object.entries(rows).map(([name, row]): Beat => {
    const [seconds, list] = row.split(': ')
    const sfx = list.split(', ').map((cue): Cue => {
      const [at, sound] = cue.split(' ')
      return [Number(at), sound]
    })
    return [name, Number(seconds), sfx]
  })

/** The sounds of these beats, from the first one's start on. */
export function soundsOf(beats: readonly Beat[]): Cue[] {
  let start = 0
  return beats.flatMap(([, seconds, sfx = []]) => {
    const begun = start
    start += seconds
    return sfx.map(([at, sound]): Cue => [begun + at, sound])
  })
}
