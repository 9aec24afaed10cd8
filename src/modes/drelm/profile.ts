// What the profile card tells of the score attack.
import { MERITS } from '../../world/profile/sums.ts'

MERITS.push({
  id: 'drelm',
  at: 2,
  label: 'Гриплут',
  open: ({ state }) => state.flags.drelm_open,
  value: (game) => `Звёзд в сезоне ${game.drelmStarTotal()} / 12`,
})
