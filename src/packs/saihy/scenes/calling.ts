// How a hero's double shows in the films and pictures.
import type { Context } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import { layer } from '../../../cine/kit/pictures.ts'
import type { SpiritOpts } from '../../../cine/spirits/pen.ts'
import { Ragefleth } from '../../../cine/spirits/ragefleth.ts'
import * as Kit from '../../../draws/intros/kit.ts'

const { eased, FLOOR, addGlow } = Kit

/** The double behind its hero in a still picture. It fades as a whole, so that no part of it shows through another. */
export function rageflethBack(g: Context, id: string, x: number, a: number): void {
  const figure = layer(`saihy double ${id}`, 180, 160, (own) => Ragefleth.draw(own, id, 90, 156, 118))
  g.save()
  g.globalAlpha = a
  g.drawImage(figure, x - 90, FLOOR - 156)
  g.restore()
}

/** A double in its own light, `h` tall. It rises out of the floor as `k` runs from 0 to 1. */
export function double({ g, T }: Kit.CineStage, id: string, x: number, h: number, k: number, o: SpiritOpts = {}): void {
  if (k <= 0) return
  const feet = FLOOR + 6 + 30 * (1 - k)
  addGlow(g, x, feet - 0.62 * h, 0.42 * h, id === 'pofleflyl' ? '#6a9aff' : Ragefleth.ART[id].col, 0.55 * k)
  Ragefleth.draw(g, id, x, feet, h, { a: k, t: T, ...o })
}

/** Shut eyes until the time `at`, and a shout after it. */
export const shouting = (t: number, at: number): Look => (t < at ? { closed: true } : { mouth: 'open' })

interface Intro4Options extends Pick<Kit.IntroDef, 'line' | 'sfx'> {
  readonly spirit: string
  /** How the pass reaches the hero. */
  readonly arrival: Kit.Shot
  /** The set of the pose. */
  readonly scene: (S: Kit.CineStage) => void
}

/** A four-star's entrance: the hero's own mishap, then the pose, with the double rising beside it. */
export function introWithDouble({ line, sfx, spirit, arrival, scene }: Intro4Options): Kit.IntroDef {
  const finale: Kit.Shot = (S, P, k) =>
    Kit.settle(S.g, k, 1, () => {
      const hand = Kit.hand(P, 1)
      scene(S)
      double(S, spirit, 104, 150, eased(k, 0.1, 0.6))
      Kit.stand(S.g, P.col)
      // Nobody blinks in the middle of a shout.
      Kit.pose(S, P, k < 0.6 ? { v: { mouth: 'open' }, live: false } : {})
      Kit.pass(S.g, P, hand.x + 4, hand.y - 4, { s: 0.8, rot: 0.15, glow: 0.5 })
    })
  return { d: 3.2, line, sfx, act: Kit.shots([1.8], [arrival, finale]) }
}
