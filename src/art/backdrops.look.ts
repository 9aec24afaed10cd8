import type { Looks } from '../look.ts'
import './backdrops.ts'
import { Gfx } from './gfx.ts'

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
  'grethax_port',
  '?',
]

export default {
  backdrops: () =>
    IDS.map((id) => ({
      label: id,
      size: [320, 240],
      paint: (g) => g.drawImage(Gfx.bgCanvas(id, 320, 240, id === 'city'), 0, 0),
    })),
} satisfies Looks
