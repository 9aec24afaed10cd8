// The menu of what can be done with a hero.

import { HGT } from '../../../shell/constants.ts'
import { closedYet } from '../../../shell/menu/closed.ts'
import type { Screen } from '../../../shell/screen.ts'
import { thumbRow } from '../../../shell/touch/rows.ts'
import type { UI } from '../../../shell/ui.ts'
import { type MenuRow, menuKey, menuRows } from '../../../shell/widgets/rows.ts'
import { PARTY } from '../../../world/levels.ts'
import { setParty } from '../../../world/roster/squads.ts'
import { openConePick } from '../inventory/cone-pick.ts'
import { openCharStats } from '../stats/sheet.ts'
import { withLeader, without } from '../team/party.ts'
import { autoRelics } from './relics.ts'

/**
 * `end` is the lower edge of the window, which grows upwards with its rows: six rows of 24 make
 * 170 in height and a top at 290.
 */
const MENU = { w: 204, end: 460, rowH: 24 } as const

/**
 * Builds the rows from the state at the moment of the call. There must be a game, and `key` must
 * be in the roster, since its entry is read for `guest`. For the leader row an index below 1
 * covers both a hero outside the party (-1) and the present leader (0).
 */
function actionsOf(ui: UI, key: string): MenuRow[] {
  const game = ui.game!
  const { party, roster, quov } = game.state
  const member = party.includes(key)
  // While `quov` is set, adding and removing are both disabled and show this reason.
  const why = quov ? closedYet('Команда', 'вне Зебрер') : undefined
  // The new party is worked out when the row is built, not when it runs, so rows must not be kept
  // across a change of the party.
  const regroup = (members: string[]) => (): void => {
    setParty(game, members)
    ui.sfx('confirm')
  }
  return [
    member
      ? {
          label: 'Убрать из команды',
          disabled: !!why || party.length <= 1,
          why,
          run: regroup(without(party, key)),
        }
      : {
          label: 'Добавить в команду',
          disabled: !!why || party.length >= PARTY,
          why,
          run: regroup([...party, key]),
        },
    {
      label: 'Сделать лидером',
      disabled: party.indexOf(key) < 1,
      run: regroup(withLeader(party, key)),
    },
    { label: 'Сменить конус', run: () => openConePick(ui, key) },
    { label: 'Повысить уровень', disabled: roster[key].guest, run: () => ui.openLevelUp(key) },
    { label: 'Авто-реликвии', run: () => autoRelics(ui, key) },
    { label: 'Характеристики', run: () => openCharStats(ui, key) },
  ]
}

export function openActions(ui: UI, key: string): void {
  // An action that opens a screen leaves the menu under it.
  const rows = (): MenuRow[] =>
    actionsOf(ui, key).map((row) => ({
      ...row,
      run() {
        row.run()
        if (ui.top() === menu) ui.drop(menu)
      },
    }))
  const menu: Screen = ui.push({
    name: 'hero actions',
    asks: true,
    draw() {
      const items = rows()
      // The last argument shares the height above `end`, less 40, among the rows: 70 each for six.
      const rowH = thumbRow(ui, MENU.rowH, (MENU.end - 40) / items.length)
      const [x, h] = [ui.right - MENU.w - 14, items.length * rowH + 26]
      const y = MENU.end - h
      // A click outside closes the menu. The empty zone over the window keeps clicks on its frame
      // and title from doing the same.
      ui.hit(ui.left, 0, ui.vw, HGT, () => ui.pop())
      ui.hit(x, y, MENU.w, h, () => {})
      ui.win(x, y, MENU.w, h, { title: 'Действия', alpha: 1 })
      menuRows(ui, x + 10, y + 18, MENU.w - 20, items, menu, { rowH })
    },
    // The rows are built anew for each key press, so a key acts on the party as it is now and not
    // as it was last drawn.
    key: (pressed) => menuKey(ui, pressed, rows(), menu),
  })
}
