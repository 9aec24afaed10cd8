// What the profile card tells of the memory challenge.
import { MERITS } from '../../world/profile/sums.ts'
import { ALL } from './stages.ts'

MERITS.push({
  id: 'vusk',
  at: 1,
  label: 'Делот',
  open: (game) => game.vuskOpen(),
  value: (game) => `${game.vuskTotal('all')} / ${3 * ALL.length} ★`,
})
