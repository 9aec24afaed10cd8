// The film of the convention's banners: its opening, its ways to show a result, and every guest's turn.
import { BANNERS } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import type { Looks } from '../../look.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { coneResult, heroResult } from '../film/samples.ts'
import { filmLooks, playing, revealed } from '../film/test-films.ts'
import { CUTS } from './cuts.ts'
import { SpotlightShow } from './show.ts'

/** A heroine's own cone. */
function signature(): WarpResult {
  const id = BANNERS.alley.stars?.shozhim.cone ?? ''
  return { ...coneResult(5), id, name: CONES[id].name }
}

export default {
  ...filmLooks('spot', SpotlightShow, [...Object.keys(CUTS), 'vegyx']),
  'spot-signature': playing(SpotlightShow, () => [signature(), coneResult(3)], revealed, '2.6'),
  'spot-again': playing(SpotlightShow, () => [heroResult('lablun', 'eid')], revealed, 'Enter 0.4'),
} satisfies Looks
