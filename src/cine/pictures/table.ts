// What an eidolon picture is, and the table of them.
import type { Context } from '../../art/canvas.ts'
import { labPut } from '../../core/lab.ts'
import type { CineStage } from '../stage.ts'

/** What a painter is given. People and foes on its stage have their default looks. */
export interface SceneKit {
  readonly g: Context
  /** Seconds; 0 for the still picture. */
  readonly t: number
  readonly S: CineStage
}

/** The line may hold both forms of a word about the player's hero: `{взял|взяла}`. */
export type Fragment = readonly [name: string, lore: string]

export interface EidolonScene {
  /** The place, in one to four words. */
  readonly title: string
  /**
   * What surrounds the hero in the living picture: ice, fire, elec, wind, quant, imag, phys, butterfly, petal, heal, swords, stars,
   * tresodrun, notes, coins or puppet.
   */
  readonly aura: string
  /** The jigsaw's seams turn to gold where others vanish. */
  readonly seams?: 'gold'
  /** One for each eidolon. */
  readonly frags: readonly [Fragment, Fragment, Fragment, Fragment, Fragment, Fragment]
  /** The whole picture; with `live`, without what `life` draws in motion. */
  paint(g: Context, X: SceneKit, live: boolean): void
  // One of the two is needed: a picture moves.
  /** Lights, glints and steam, from the third eidolon on. */
  decor?(g: Context, t: number, X: SceneKit): void
  /** People and all larger motion, over the decor, at the sixth. */
  life?(g: Context, t: number, X: SceneKit): void
}

/** By roster key. */
export const SCENES: Record<string, EidolonScene> = {}

export const addScene = (key: string, scene: EidolonScene): void => labPut(SCENES, key, scene)

export const has = (key: string): boolean => Object.hasOwn(SCENES, key)

declare module '../cut-ins/tables.ts' {
  interface OutfitCutSet {
    /** What differs from its hero's own picture. */
    readonly eidolon?: Partial<EidolonScene>
  }
}
