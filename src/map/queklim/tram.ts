// The tram of the snow planet, which the field moves along its track.
import { spr } from '../lands/layer.ts'
import type { Picture } from '../layer.ts'
import { VEHICLES } from './decor/vehicles.ts'

let tram: Picture | undefined

export function tramSprite(): Picture {
  const { w, h, up, draw } = VEHICLES.tram
  tram ??= { up, cv: spr(16 * w, 16 * h, up, (P) => draw(P, null)) }
  return tram
}
