import type { Looks, Scene } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { toggleFav } from '../../world/roster/heroes.ts'
import { rich } from '../../world/test-rich-save.ts'
import { openTeam } from './team/editor.ts'

const hero = (key: string, play = ''): Scene => rich((ui) => ui.openChars(key), `${play} 0.4`.trim())

function withSquads(ui: UI): void {
  const game = ui.game!
  const keys = Object.keys(game.state.roster)
  for (const squad of [1, 2, 4]) game.state.squads[squad] = keys.slice(8 * squad, 8 * squad + (squad === 2 ? 2 : 4))
  toggleFav(game, keys[1])
  openTeam(ui)
}

export default {
  roster: hero('dashas'),
  'roster-first': {
    show(ui) {
      ui.newGame()
      ui.openChars()
    },
    play: '0.4',
  },
  'roster-browse': hero('vegyx', 'KeyE 0.1 KeyE 0.1 KeyE 0.1 KeyE 0.1 380,25:down 0.1 380,25:down'),
  'roster-actions': hero('quainyk', 'Enter'),
  'roster-relics': hero('gabesku', 'ArrowDown*2 Enter ArrowRight'),
  'roster-relics-none': hero('lablun', 'ArrowDown*2'),
  'roster-abilities': hero('hook', 'ArrowDown*3'),
  'roster-eidolons': hero('quainyk', 'ArrowDown*4 Enter ArrowRight*2'),
  'roster-dossier': hero('dashas', 'ArrowUp*2 Enter'),
  'roster-voices': hero('dashas', 'ArrowUp*2 Enter ArrowLeft 0.1 ArrowDown*3'),
  'roster-stats': hero('gabesku', 'KeyD KeyI*2'),
  'roster-stats-end': hero('gabesku', 'KeyD 0.1 PageDown*2'),
  'roster-list': hero('vegyx', 'KeyL KeyF 0.1 ArrowDown*3'),
  team: rich(withSquads, 'ArrowRight 0.4'),
  'team-short': rich(withSquads, 'KeyE*2 ArrowRight*2 0.4'),
  'team-empty': rich(withSquads, 'KeyQ 0.4'),
  'team-overview': rich(withSquads, 'Tab ArrowDown 0.4'),
  'team-pick': rich(withSquads, 'ArrowRight Enter 0.4'),
} satisfies Looks
