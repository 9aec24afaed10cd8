// In the window of a defeat: how the party can grow, and a way to its screens. A fight of the story can't be left, so
// without that way a weak party would be stuck in it.

import type { UnderDefeat } from '../../battle/screen/result-panel.ts'
import { wrap } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { C, W } from '../../shell/constants.ts'
import { kept } from '../../shell/kept.ts'
import { UI } from '../../shell/ui.ts'
import { kindOf } from '../../world/battles/kinds.ts'
import { adviceAfterDefeat } from '../../world/growth/advice.ts'
import { openTeam } from '../roster/team/editor.ts'

const LEFT = 100
const LINE = 16
const BUTTON = { w: 150, h: 24 }

const DOORS = [
  { label: 'Персонажи', icon: 'chars', cap: 'C', open: (ui: UI) => ui.openChars(ui.game?.state.party[0]) },
  { label: 'Команда', icon: 'team', cap: 'T', open: (ui: UI) => openTeam(ui) },
]

const advice = new WeakMap<UI, () => string[]>()

/** The player's own party has lost, and not one that somebody has lent. */
function ownDefeat({ bt, game }: UI): boolean {
  const own = bt?.result?.lost && kindOf(bt.result).wounds
  return !!own && !!game && !game.passing && !game.battleCtx?.o.party
}

/** How the party can grow, under the ways on. */
function adviceUnder(ui: UI): UnderDefeat {
  if (!advice.has(ui))
    advice.set(
      ui,
      kept(ui, () => adviceAfterDefeat(ui.game!)),
    )
  const lines = advice.get(ui)!()
  return {
    h: 36 + LINE * lines.length + BUTTON.h + 12,
    draw(y) {
      ui.ctx.fillStyle = 'rgba(242, 220, 154, 0.25)'
      ui.ctx.fillRect(LEFT, y + 4, W - 2 * LEFT, 1)
      ui.text(t('Как стать сильнее', 'How to Grow Stronger'), W / 2, y + 12, {
        ...{ bold: true, serif: true, align: 'center', col: C.gold },
      })
      lines.forEach((line, i) => {
        ui.text('◆', LEFT, y + 32 + LINE * i, { size: 11, col: C.gold })
        ui.text(line, LEFT + 14, y + 32 + LINE * i, { size: 11 })
      })
      const below = y + 36 + LINE * lines.length
      DOORS.forEach(({ label, icon, cap, open }, i) => {
        const left = W / 2 + (i ? 8 : -8 - BUTTON.w)
        ui.button(left, below, BUTTON.w, BUTTON.h, label, () => open(ui), { icon })
        ui.keycap(left + BUTTON.w - 20, below + 6, cap)
      })
    },
  }
}

wrap(
  UI,
  'underDefeat',
  (previous) =>
    function (result) {
      return ownDefeat(this) ? adviceUnder(this) : previous.call(this, result)
    },
)

wrap(
  UI,
  'battleKey',
  (previous) =>
    function (key, code) {
      const door = DOORS.find(({ cap }) => code === `Key${cap}`)
      if (door && ownDefeat(this)) door.open(this)
      else previous.call(this, key, code)
    },
)
