// What the packs' films share beyond the game's own kits: the door to the entrances' table, and an entrance in three shots.
import type { Context } from '../art/canvas.ts'
import type { Look } from '../art/people/look.ts'
import type { Cue } from '../cine/cut-ins/tables.ts'
import { labPut } from '../core/lab.ts'
import * as Kit from '../draws/intros/kit.ts'

const { BASELINE, eased, lerp } = Kit

/** Gives a hero its entrance; that of a test hero stays out of every list. */
export const addEntrance = (hero: string, def: Kit.IntroDef): void => labPut(Kit.SHOWS, hero, def)

/** The pass's flight, the close-up, the pose. */
export type ShotNumber = 0 | 1 | 2

/** `k` is the seconds since the shot began. */
type Overlay = (g: Context, T: number, k: number, S: Kit.CineStage, P: Kit.IntroParams) => void

export interface Intro5Options extends Pick<Kit.FlyOptions, 'lift' | 'trail'> {
  readonly line: string
  readonly sfx: readonly Cue[]
  /** The colour of the lit spot under the pose. */
  readonly col: string
  readonly from?: readonly [x: number, y: number]
  readonly to?: readonly [x: number, y: number]
  /** What differs from the hero's look: whatever the set shows is not carried too. */
  readonly v?: (P: Kit.IntroParams) => Look
  /** Paints the set of every shot. */
  readonly scene: (g: Context, T: number, shot: ShotNumber, S: Kit.CineStage, P: Kit.IntroParams, k: number) => void
  /** Painted over the close-up. */
  readonly near?: Overlay
  /** Painted over the pose. */
  readonly after?: Overlay
}

function faceAt(k: number): Look | undefined {
  if (k < 0.4) return { closed: true }
  return k > 0.7 ? { mouth: 'open' } : undefined
}

/** A five-star's entrance: the pass flies into the hero's place, the hero looks up at it, and stands with it. */
export function intro5({ line, sfx, col, v, scene, near, after, ...flight }: Intro5Options): Kit.IntroDef {
  const { from = [20, 30], to = [160, 150], lift = 30, trail } = flight

  const arrival: Kit.Shot = (S, P, k) => {
    scene(S.g, S.T, 0, S, P, k)
    Kit.fly(S, P, k, 0.2, 1.3, from, to, { s: 1.3, lift, trail })
  }

  const closeUp: Kit.Shot = (S, P, k) => {
    const come = eased(k, 0, 0.4)
    scene(S.g, S.T, 1, S, P, k)
    S.bust(P.look, 112, BASELINE, 168, { v: { ...v?.(P), ...faceAt(k) } })
    Kit.pass(S.g, P, lerp(250, 222, come), lerp(40, 124, come), { s: 1.6, glow: 0.7, rot: 0.2 * (1 - come) })
    near?.(S.g, S.T, k, S, P)
  }

  const finale: Kit.Shot = (S, P, k) =>
    Kit.settle(S.g, k, 1.3, () => {
      scene(S.g, S.T, 2, S, P, k)
      Kit.stand(S.g, col)
      Kit.pose(S, P, { v: v?.(P) })
      const { x, y } = Kit.hand(P, 1)
      Kit.pass(S.g, P, x + 4, y - 4, { s: 0.8, rot: 0.15, glow: 0.5 })
      after?.(S.g, S.T, k, S, P)
    })

  return { d: 4.2, line, sfx, act: Kit.shots([1.5, 2.8], [arrival, closeUp, finale]) }
}
