// What the profile card tells of the run.
import { inRussian } from '../../core/english/switch.ts'
import { count, MERITS, MILESTONES } from '../../world/profile/sums.ts'
import { WORLDS } from './tables.ts'

// Adds the run to the profile: a merit that counts worlds by their quov_clear_ flags once
// quov_open is set, and a milestone line for each cleared world.
MERITS.push({
  id: 'quov',
  at: 3,
  label: 'Зебрер',
  open: ({ state }) => state.flags.quov_open,
  value({ state }) {
    const { got, total } = count(WORLDS, ({ id }) => state.flags[`quov_clear_${id}`])
    return `Миров: ${got} / ${total}`
  },
})

MILESTONES.quov = (id) => {
  // The milestone's id is a string, so the world's id is turned into one too. An unknown id is
  // shown as it is.
  const world = WORLDS.find((row) => String(row.id) === id)
  return `Вселенная пройдена: ${inRussian(world?.title ?? id)}`
}
