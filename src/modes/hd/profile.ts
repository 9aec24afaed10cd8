// What the profile card tells of the hero defence.
import { MERITS } from '../../world/profile/sums.ts'
import { hd } from './run/record.ts'

MERITS.push({
  id: 'hd',
  at: 5,
  label: 'Рубеж Экспресса',
  open: ({ state }) => state.flags.lab_hd,
  value(game) {
    const wave = Math.max(0, ...hd(game).recs.map((row) => row.wave))
    return wave ? `Волна ${wave}` : 'Нет записей'
  },
})
