import type { Looks } from '../../look.ts'
import './backdrops.ts'
import { Gfx } from '../../art/gfx.ts'

const IDS = [
  'station',
  'station2',
  'snow',
  'city',
  'under',
  'mine',
  'rivet',
  'ice',
  'hill',
  'sim',
  'bamos',
  'express',
  'memory',
  'meadow',
  'grx_port',
  'grx_ship',
  'grx_night',
  'grx_seat',
  'grx_div',
  'grx_art',
  'grx_alch',
  'grx_mist',
  'grx_sea',
  'grx_roots',
  'grx_dusk',
  '?',
]

export default {
  backdrops: () =>
    IDS.map((id) => ({
      label: id,
      size: [640, 480],
      paint: (g) => g.drawImage(Gfx.bgCanvas(id, 640, 480), 0, 0),
    })),
  /** From higher up, as in the wide layout. */
  'backdrops-wide': () =>
    IDS.map((id) => ({
      label: id,
      size: [854, 480],
      paint: (g) => g.drawImage(Gfx.bgCanvas(id, 854, 480, true), 0, 0),
    })),
} satisfies Looks
