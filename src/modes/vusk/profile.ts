// What the profile card tells of the memory challenge.
import { MERITS } from '../../world/profile/sums.ts'
import { ALL } from './stages.ts'
import { vuskTotal } from './stars.ts'
import { vuskOpen } from './teams.ts'

MERITS.push({
  id: 'vusk',
  at: 1,
  label: 'Делот',
  open: (game) => vuskOpen(game),
  value: (game) => `${vuskTotal(game, 'all')} / ${3 * ALL.length} ★`,
})
