// What the profile card tells of the auto-chess.
import { inRussian } from '../../core/english/switch.ts'
import { MERITS, MILESTONES } from '../../world/profile/sums.ts'
import { yurmRankBest } from './meta/record.ts'
import { RANKS } from './tables/ranks.ts'

MERITS.push({
  id: 'yurm',
  at: 4,
  label: 'Сискайм',
  open: ({ state }) => state.flags.lab_yurm,
  value(game) {
    const { tier, sub } = yurmRankBest(game)
    return `${inRussian(RANKS[tier].name)} ${sub}`
  },
})

// The id joins a rank's code and its sub-rank with a hyphen. If no rank has that code, the raw id
// is shown, so the line is never left without an ending.
MILESTONES.yurm = (id) => {
  const [tier, sub] = id.split('-')
  const rank = RANKS.find(({ code }) => code === tier)
  return `победа в Сискайм: ${rank ? `${inRussian(rank.name)} ${sub}` : id}`
}
