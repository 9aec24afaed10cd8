import { fight } from '../../battle/screen/test-scenes.ts'
import type { Looks } from '../../look.ts'

export default {
  /** The first command of a new player, and the moment in which a pair can strike together. */
  'tip-command': {
    show: fight(['grobrax'], { enemies: ['reaver', 'derizo'] }, 5, (ui) => {
      ui.game!.state.flags.flyhusi_go = true
    }),
    play: '2.5',
  },
  'tip-fusion': {
    show: fight(['dashas', 'veklaith'], { enemies: ['reaver', 'derizo'] }, 5, (ui) => {
      Object.assign(ui.game!.state.flags, { flyhusi_go: true, tip_ult: true })
      for (const ally of ui.game!.battle!.allies) ally.energy = ally.maxEnergy
    }),
    play: '2.5',
  },
} satisfies Looks
