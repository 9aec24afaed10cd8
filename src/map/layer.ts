// What the painters make of a map: a picture of the ground, and the decor that stands on it.

/** A piece of decor, positioned and measured in tiles. */
export interface LayerSprite {
  x: number
  y: number
  w: number
  h: number
  /** Its row in the depth order. */
  sort: number
  /** Shown while this condition holds. */
  if?: string
}

export interface MapLayer {
  sprites: readonly LayerSprite[]
  /** It has lights, windows and the like. */
  deco?: boolean
}
