// The range's counter on the battle screen: cycles, and damage a cycle.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import type { Battle } from '../../../../battle/battle.ts'
import { fmt } from '../../../../core/format.ts'
import type { UI } from '../../../../shell/ui.ts'
import { cycleOf } from '../../../cycles.ts'
import { TUN } from '../../tables.ts'
import { RANGE } from '../palette.ts'
import { rangeAsk } from './flow.ts'
import { isRange } from './running.ts'

const [WIDTH, HEIGHT] = [100, 44]

export function rangeHud(ui: UI, c: Context, battle: Battle): void {
  const stat = battle.rangeStat
  if (!isRange(battle) || !stat) return
  const [x, y] = ui.wide() ? [ui.left + 8, 8] : [532, 64 + 22 * battle.allies.length]
  const most = battle.opts.range.cycles
  const cycle = Math.min(cycleOf(battle.clock), most)
  const right = x + WIDTH - 6
  const value = { size: 10, bold: true, align: 'right', col: RANGE.number } as const
  rect(c, 'rgba(14, 6, 26, 0.84)', x, y, WIDTH, HEIGHT)
  rect(c, RANGE.accent, x, y, WIDTH, 1)
  ui.text('ПОЛИГОН', x + 6, y + 3, { size: 9, bold: true, col: RANGE.accent })
  const mark = stat.hacked ? 'ХАКИ' : stat.edited ? 'ПРАВКИ' : ''
  ui.text(mark, right, y + 3, { size: 9, bold: true, align: 'right', col: RANGE.changed })
  ui.text('Цикл', x + 6, y + 16, { size: 10, col: RANGE.dim })
  ui.text(most < TUN.maxCycles ? `${cycle} / ${most}` : `${cycle}`, right, y + 16, value)
  ui.text('За цикл', x + 6, y + 29, { size: 10, col: RANGE.dim })
  ui.text(fmt(stat.total / cycle), right, y + 29, value)
  if (ui.bt!.intro <= 0) ui.hit(x, y, WIDTH, HEIGHT, () => rangeAsk(ui, 'range'))
}

declare module '../../../../battle/screen/state.ts' {
  interface BattleScreenState {
    /** Paints the battle under the panel of the training range. */
    rangeStill?: (c: Context) => void
  }
}
