// What the maps of the third world are written with: their fields, their marks, and what moves on them.
//
// Every path and place is [x, y] in tiles, counted from 0 at the top left of `rows`.
import type { Walking } from '../../field.ts'
import type { Dir, Tile } from '../../map-def.ts'

export type Place = readonly [x: number, y: number]

/**
 * A lane on which a container slides. Its `n` cells begin at `from` and run towards `dir`; the container covers `box` of
 * them, from the one with the number `at`. Over a chasm ("~") it is a bridge; anywhere else nobody passes it.
 *
 *     // A container two by two tiles that closes the gap in columns 12 to 15 when it is moved on by two.
 *     lanes: { crate: { dir: 'right', n: 8, from: [10, 6], box: 2, wide: 2, min: 0, max: 4, at: 0 } },
 *     marks: { k: { type: 'dispatch', lane: 'crate', title: 'Площадка причала' } },
 *
 * Only other containers, the hero and enemies stop it: a lane between `min` and `max` has to be free of walls and marks.
 * Whoever crosses has to find a console on the other side, or another way back.
 */
export interface LaneDef {
  readonly dir: Dir
  readonly n: number
  readonly from: Place
  readonly box: number
  /** How many tiles it measures across: to the right of an upright lane, below a level one. */
  readonly wide?: number
  /** The lowest and the highest position of the container, and the first one. */
  readonly min: number
  readonly max: number
  readonly at: number
}

/**
 * Who walks along with the hero on this map, two steps behind; of several, each a step further. `who` is a speaker, or one
 * of the dogs "tovrik" and "bokhat". They speak through `script`.
 *
 *     mate: [{ who: 'tovrik', if: 'lf_tovrik' }, { who: 'bokhat', if: 'lf_tovrik', script: 'lf_bokhat' }],
 */
export interface MateDef {
  readonly who: string
  readonly if?: string
  readonly script?: string
}

/**
 * Somebody who walks ahead, waits for the hero, and is met at the end of the path; then the script `then` runs. A scene
 * starts it, and the one at its end has to end it or start another:
 *
 *     { lines: 'grethaxLeadStart', arg: { who: 'vaglol', path: [[8, 14], [8, 9], [20, 9]], then: 'lf_dock' } }
 *     { lines: 'grethaxLeadEnd' }
 *
 * From one waypoint to the next the way is first diagonal, then straight. Nothing stops the walker, so the path has to
 * avoid walls.
 */
export interface LeadWalk {
  /** The map of the walk; without it, the one on which it starts. */
  map: string
  who: string
  path: readonly Place[]
  then?: string
}
export type LeadStart = Omit<LeadWalk, 'map'> & Partial<Pick<LeadWalk, 'map'>>

/**
 * Fog over the map. `levels` holds its strength, 0 to 1, with none of the `flags` set, with one, and so on. A column of
 * smoke rises from each place of `smoke` until its flag is set, and one of fire always.
 *
 *     fog: { flags: ['a', 'b', 'c'], levels: [0.9, 0.6, 0.3, 0], smoke: [[10, 8, 'a'], [30, 6, 'b'], [41, 20, 'c']] },
 */
export interface FogDef {
  readonly flags: readonly string[]
  readonly levels: readonly number[]
  readonly smoke?: readonly (readonly [x: number, y: number, flag: string])[]
  readonly fire?: Place
}

/**
 * A track that Tovrik finds with the key G once `lf_tovrik` is set. The first one of the list whose condition holds is the
 * one that he follows. It is walked cell by cell like the path of `LeadWalk`.
 *
 *     trails: [{ if: '!lf_found1', path: [[4, 30], [4, 22], [15, 22]] }, { if: '!lf_found2', path: […], col: '#ffd060' }],
 */
export interface ScentPathDef {
  readonly if?: string
  readonly path: readonly Place[]
  /** The colour of the paw prints, pink when missing. */
  readonly col?: string
}

declare module '../../map-def.ts' {
  interface MapDef {
    /** Cargo lanes by name. */
    readonly lanes?: Readonly<Record<string, LaneDef>>
    readonly mate?: MateDef | readonly MateDef[]
    readonly fog?: FogDef
    readonly trails?: readonly ScentPathDef[]
    /** The enemies of this map show only while this holds. */
    readonly enemyIf?: string
    /** A map of the walk with the gifts: it has music of its own during the walk. */
    readonly giftWalk?: boolean
  }

  interface MarkKinds {
    /** The console that moves the container of a lane. */
    dispatch: { readonly lane: string; readonly title?: string }
    /**
     * A teleport screen. They come in pairs, each a mark of its own that names the other. `out` is the side on which the hero
     * leaves the other one, down when missing. Beams go through a pair as well, whether it works or not.
     *
     *     // Who enters at Я steps out below Ю; who enters at Ю steps out to the left of Я.
     *     Я: { type: 'screen', to: 'Ю' }, Ю: { type: 'screen', to: 'Я', out: 'left', if: 'lf_div_in', lockText: '…' },
     */
    screen: { readonly to: string; readonly out?: Dir; readonly if?: string; readonly lockText?: string }
    /**
     * A piece of a beam board: an emitter "t", a mirror that the hero turns "r", a fixed one "f", a node "c". A mirror sends
     * every beam towards `dir`, from wherever it comes. One shot has to hit every node of the board; then they are gone, the
     * flag "lf_px_" and the board is set, and the script `then` of the emitter runs. Beams pass over chasms and are stopped
     * by walls and by containers that stand on the floor.
     *
     *     e: { type: 'pyxis', role: 't', board: 'art1', dir: 'right', then: 'lf_art1' },
     *     r: { type: 'pyxis', role: 'r', board: 'art1', dir: 'up' }, n: { type: 'pyxis', role: 'c', board: 'art1' },
     */
    pyxis:
      | { readonly role: 'c'; readonly board: string }
      | { readonly role: 't' | 'r' | 'f'; readonly board: string; readonly dir: Dir; readonly then?: string }
    /**
     * A lamp of a seal. The four of a seal are lit in the order of `n`, 1 to 4; a wrong one puts them all out and runs its
     * script `fail`. The fourth runs `then`, which has to set the flag "lf_seal_" and the seal. With `plate` its number can be
     * read on the foot.
     */
    sconce: {
      readonly seal: string
      readonly n: 1 | 2 | 3 | 4
      readonly plate?: boolean
      readonly fail?: string
      readonly then?: string
    }
    /** A place that scripts name; nothing is seen there. */
    pit: object
    /** A foe that only stands there. */
    foeactor: { readonly foe: string; readonly if?: string }
    /** A dog that only stands there: Tovrik, or the one named. */
    lfdog: { readonly who?: 'tovrik' | 'bokhat'; readonly if?: string }
  }
}

/** A container on its first covered cell. */
export interface CargoEnt extends Tile {
  kind: 'cargo'
  lane: string
  /** Where it is drawn: it slides to its tile. */
  ax: number
  ay: number
}

/** Who walks along. */
export interface MateEnt extends Tile, Walking {
  kind: 'companion'
  def: MateDef
  dir: Dir
  /** The hero's footsteps that are still to be walked. */
  trail: Place[]
  /** Where the hero was last. */
  px: number
  py: number
}

/** Who walks ahead. */
export interface LeadEnt extends Tile, Walking {
  kind: 'leader'
  def: Pick<LeadWalk, 'who'>
  dir: Dir
  cells: readonly Place[]
  /** Its place in `cells`. */
  i: number
}

declare module '../../field.ts' {
  interface EntKinds {
    cargo: CargoEnt
    companion: MateEnt
    leader: LeadEnt
  }
}

// Scenes open the puzzles and consoles of this world with steps of the kind `ui`:
//
//     { ui: 'abacus', id: 'gate1', fail: 'later' }   hexagonal boards "gate1", "gate2"
//     { ui: 'mutare', id: 't', fail: 'later' }       ring terminals "t", "s", "k"
//     { ui: 'lfchat', who: 'flyhusi' }               a messenger thread, until the player closes it
//
// A solved puzzle sets the flag "lf_pz_" and its id, and the scene goes on; a player who leaves goes to the label `fail`, or
// ends the scene when it has none.
