// For tests: a wave without foes of its own, and what a foe announced.
import type { Arena } from '../arena/arena.ts'
import { arenaOf } from '../arena/test-arena.ts'
import type { HdFoe, HdRun, HdSpawnOptions } from '../types.ts'

/** A running wave in which nobody comes by himself and the turrets are down. */
export function emptyField(heroes: readonly string[], more?: Partial<HdRun>): Arena {
  const A = arenaOf(heroes, { towers: [0, 0, 0], ...more })
  A.phase = 'wave'
  A.sched = [{ t: Infinity, rift: 'n', ids: [] }]
  return A
}

/** A foe above the plaza; the first hero stands so many pixels to its right, neither falls nor strikes nor recovers. */
export function duel(id: string, gap: number, more?: Partial<HdRun>, o?: HdSpawnOptions): readonly [A: Arena, foe: HdFoe] {
  const A = emptyField(['dashas'], more)
  const foe = A.spawnFoe(id, 'n', o)
  A.place(foe, { x: 900, y: 608 })
  const [hero] = A.heroes
  A.place(hero, { x: 900 + gap, y: 608 })
  Object.assign(hero, { hpMax: 1e6, hp: 1e6, hold: true, range: 0, regen: 0 })
  return [A, foe]
}

/** The names of the moves that a foe showed and its warnings. */
export const shown = (A: Arena, { uid }: HdFoe): string[] =>
  A.events.flatMap((event) =>
    event.t === 'skill' && event.uid === uid ? [event.name] : event.t === 'warn' && event.uid === uid ? [event.text] : [],
  )
