// Who is revealed in the blast's film, and which scene that hero plays.
import type { Look } from '../../art/people/look.ts'
import { grobraxLook } from '../../art/people/look-of.ts'
import { lookFor } from '../../cine/stage.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { Game } from '../../world/game.ts'
import { type Beat, beatsFrom } from '../film/beats.ts'
import { CUTS } from './cuts.ts'

/** The hero's name in the tables of the scenes. */
export function keyOf({ id, gender }: Pick<WarpResult, 'id' | 'gender'>, game?: Game): string {
  if (id !== 'grobrax') return id
  return (gender ?? game?.state?.gender) === 'f' ? 'dyfyn' : 'dytron'
}

/** The beats to play; none for a cone and for a hero without a scene. A hero drawn again enters in the middle. */
export function beatsOf(result: WarpResult, game?: Game): readonly Beat[] | undefined {
  const key = keyOf(result, game)
  if (result.kind !== 'char' || !Object.hasOwn(CUTS, key)) return undefined
  const { beats, brief } = CUTS[key]
  return result.res === 'new' ? beats : beatsFrom(beats, brief)
}

export const heroLook = ({ id, gender }: WarpResult, game?: Game): Look =>
  id === 'grobrax' && gender ? grobraxLook(gender) : lookFor(id, undefined, game)
