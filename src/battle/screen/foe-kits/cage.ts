// The cage that keeps an ally whole while she cleans the lake.
import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Battle } from '../../battle.ts'
import type { EventOf } from '../../events.ts'
import { onEveryScreen } from '../on-screen.ts'
import type { BattleScreenState } from '../state.ts'

/**
 * The fields that the panel needs, picked from the event's type, so that a told event and the
 * battle's own ward both fit it.
 */
type ShownCage = Pick<EventOf<'ward'>, 'name' | 'hp' | 'max' | 'turns' | 'total'>

const PANEL = 'rgba(6,10,28,0.82)'
const WATER = '#8ad0ff'
/** The share of its health below which the cage is in danger. */
const DANGER = 0.35

/** As it was last told. */
export const shownCage = (bt: BattleScreenState, battle: Battle): ShownCage | null => bt.ward ?? battle.ward

/**
 * The name at the left gives way to the status at the right: the inner width is 204, and 196 less
 * the measured status keeps at least 8 pixels between them.
 */
function drawCage(ui: UI, c: Context, { name, hp, max, turns, total }: ShownCage): void {
  const [x, y] = [W / 2 - 110, 46]
  rect(c, PANEL, x, y, 220, 38)
  for (const edge of [y, y + 37]) rect(c, C.brass, x, edge, 220, 1)
  const status = turns > 0 ? t(`Очищение: ещё ${turns}`, `Purifying: ${turns} more`) : 'Вода чистая'
  ui.text(status, x + 212, y + 5, { size: 10, align: 'right', col: WATER })
  const room = 196 - ui.measure(status, 10)
  ui.text(ui.clip(name, room, 11, true), x + 8, y + 4, { size: 11, bold: true, col: C.gold })
  rect(c, '#1a1420', x + 8, y + 22, 204, 8)
  // Damage past zero is held at an empty bar. With 50 of 200 health the share is 0.25, below
  // DANGER, so the bar is red and 51 pixels long.
  rect(c, hp / max > DANGER ? '#c8a050' : '#d84a3a', x + 9, y + 23, Math.round((202 * Math.max(0, hp)) / max), 6)
  // Fills as turns are used up: with 1 of 4 turns left it is 204 * 3 / 4 = 153 pixels long.
  rect(c, WATER, x + 8, y + 32, Math.round((204 * (total - turns)) / total), 2)
  // Notches stand between turns only, so a total of 4 gives three, at 51, 102 and 153, and a total
  // of 1 gives none.
  for (let i = 1; i < total; i++) rect(c, 'rgba(0,0,0,0.25)', x + 8 + Math.round((204 * i) / total), y + 31, 1, 3)
}

onEveryScreen({
  events: {
    ward(_ui, e, bt) {
      // From the first event on, the panel shows the told state instead of the battle's own, which
      // may already be ahead of the events still queued.
      bt.ward = e
    },
  },

  panel(ui, c, bt, battle) {
    const cage = shownCage(bt, battle)
    if (cage) drawCage(ui, c, cage)
  },

  anyStates: ({ caged }) => [caged && { name: 'В клетке Зибек', text: 'Герой занят очищением воды.' }],
})

declare module '../state.ts' {
  interface BattleScreenState {
    ward?: EventOf<'ward'>
  }
}
