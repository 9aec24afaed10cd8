// The tram of the snow planet, which the field moves along its track.
import { spr } from '../lands/layer.ts'
import type { Picture } from '../layer.ts'
import { VEHICLES } from './decor/vehicles.ts'

/** Layer pixels of the rails before it that its lamp lights. */
const BEAM = 20

let tram: Picture | undefined

export function tramSprite(): Picture {
  const { w, h, up, draw } = VEHICLES.tram
  tram ??= {
    up,
    cv: spr(16 * w, 16 * h + BEAM, up, (P) => {
      const foot = up + 16 * h
      P.ell(16, foot + 8, 15, 11, 'rgba(255, 232, 160, 0.22)')
      P.ell(16, foot + 5, 10, 7, 'rgba(255, 240, 190, 0.3)')
      draw(P, null)
    }),
  }
  return tram
}
