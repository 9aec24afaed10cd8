// What the profile card tells of the score attack.
import { MERITS } from '../../world/profile/sums.ts'
import { drelmStarTotal } from './season.ts'

MERITS.push({
  id: 'drelm',
  at: 2,
  label: 'Гриплут',
  open: ({ state }) => state.flags.drelm_open,
  value: (game) => `Звёзд в сезоне ${drelmStarTotal(game)} / 12`,
})
