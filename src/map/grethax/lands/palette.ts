// What the ship-city's painters read of a land beside the colours that every region has.
import type { Tones } from '../../../art/tile-pen.ts'
import type { LandPalette, Pair } from '../../lands/kit.ts'

export interface ShipPalette extends LandPalette {
  /** Corner posts, lattices, poles and trunks: dark and light. */
  readonly post: Pair
  readonly jade: string
  readonly gold: string
  /** Decking and bridges. */
  readonly wood: Tones
  /** The polished floor of halls. */
  readonly lacquer: Tones
  /** The edge of a quay above water or sky: light and dark. */
  readonly lip: Pair
  /** Inlaid lines across the pavement. */
  readonly seam?: string
  /** The pavement is old and cracked. */
  readonly crack?: boolean
  /** The second floor is sand. */
  readonly sand?: boolean
  /** A dark depth without stars. */
  readonly noStars?: boolean
}
