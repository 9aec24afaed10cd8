// Under the window of a defeat: how the party can grow, and a way to its screens. A fight of the story can't be left, so
// without that way a weak party would be stuck in it.
import { wrap } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { C } from '../../shell/constants.ts'
import { kept } from '../../shell/kept.ts'
import { UI } from '../../shell/ui.ts'
import { kindOf } from '../../world/battles/kinds.ts'
import { adviceAfterDefeat } from '../../world/growth/advice.ts'
import { openTeam } from '../roster/team/editor.ts'

const BOX = { x: 80, y: 324, w: 480 }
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

function drawAdvice(ui: UI): void {
  if (!advice.has(ui))
    advice.set(
      ui,
      kept(ui, () => adviceAfterDefeat(ui.game!)),
    )
  const lines = advice.get(ui)!()
  const { x, y, w } = BOX
  const below = y + 24 + LINE * lines.length
  ui.win(x, y, w, below + BUTTON.h + 12 - y, { title: t('Как стать сильнее', 'How to Grow Stronger') })
  lines.forEach((line, i) => {
    ui.text('◆', x + 16, y + 19 + LINE * i, { size: 11, col: C.gold })
    ui.text(line, x + 30, y + 19 + LINE * i, { size: 11 })
  })
  DOORS.forEach(({ label, icon, cap, open }, i) => {
    const left = x + w / 2 + (i ? 8 : -8 - BUTTON.w)
    ui.button(left, below, BUTTON.w, BUTTON.h, label, () => open(ui), { icon })
    ui.keycap(left + BUTTON.w - 20, below + 6, cap)
  })
}

wrap(
  UI,
  'drawDefeat',
  (previous) =>
    function (result) {
      previous.call(this, result)
      if (ownDefeat(this)) drawAdvice(this)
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
