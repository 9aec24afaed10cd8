// Under the window of a defeat in a fight of the story: a way to the heroes and the team. Such a fight can't be left, so without
// that way a weak party would be stuck in it.
import { wrap } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import { openTeam } from '../roster/team/editor.ts'

const BUTTON = { y: 324, w: 150, h: 24 }

const DOORS = [
  { label: 'Персонажи', icon: 'chars', cap: 'C', x: 162, open: (ui: UI) => ui.openChars(ui.game?.state.party[0]) },
  { label: 'Команда', icon: 'team', cap: 'T', x: 328, open: (ui: UI) => openTeam(ui) },
]

/** The player's own party has lost, and not one that somebody has lent. */
function stuck({ bt, game }: UI): boolean {
  return !!bt?.result?.lost && bt.result.kind === 'scene' && !!game && !game.passing && !game.battleCtx?.o.party
}

wrap(
  UI,
  'drawDefeat',
  (previous) =>
    function (result) {
      previous.call(this, result)
      if (!stuck(this)) return
      for (const { label, icon, cap, x, open } of DOORS) {
        this.button(x, BUTTON.y, BUTTON.w, BUTTON.h, label, () => open(this), { icon })
        this.keycap(x + BUTTON.w - 20, BUTTON.y + 6, cap)
      }
    },
)

wrap(
  UI,
  'battleKey',
  (previous) =>
    function (key, code) {
      const door = DOORS.find(({ cap }) => code === `Key${cap}`)
      if (door && stuck(this)) door.open(this)
      else previous.call(this, key, code)
    },
)
