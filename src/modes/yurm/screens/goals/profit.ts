// The expected income: harder tasks in groups, done by whole runs.
import type { Context } from '../../../../art/canvas.ts'
import { ell, rect } from '../../../../art/shapes.ts'
import { t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../../world/game.ts'
import { yurmClaimSay } from '../../../claims.ts'
import { yurmGoals, yurmProfitClaim } from '../../goals/goals.ts'
import { PROFIT } from '../../goals/table.ts'
import { K } from '../kit/palette.ts'
import { yurmBoardBack } from '../kit/widgets.ts'
import { claimButton, claimState } from '../meta/reward.ts'

const GROUP = { x: 16, y: 46, w: 168, h: 44, step: 50 }
const TASK = { x: 196, y: 46, w: 428, h: 38, step: 42, rows: 9 }
const ALL = PROFIT.flatMap(({ tasks }) => tasks).length

/**
 * Gives only the words shown on a row. Claiming goes through yurmProfitClaim, which never sees
 * this text, so a change of pay has to be made in both places. The order of tests matters:
 * 'normal' comes before last, so its final task reads like its others, while in the remaining
 * groups the final task shows jade alone.
 */
function payOf(group: string, last: boolean): string {
  if (group === 'normal') return '20 нефрита, 3 Путеводителя'
  if (last) return '20 нефрита'
  return group === 'bonds' || group === 'master' ? '20 Обломков, 5000 кр.' : '20 Обломков, 3 Журнала'
}

/**
 * Keeps the open group in grp, the chosen task in sel and the scroll position in top, all as
 * indexes into PROFIT. What is finished (profit) and what is already claimed (pgot) is read from
 * yurmGoals during the paint and not kept here. sel must point into the open group, because
 * claim() looks the task up without a check.
 */
class ExpectedIncome implements Screen {
  readonly name = 'auto-chess income'
  readonly full = true
  readonly yurm = true
  grp = 0
  sel = 0
  /** The first visible task. */
  top = 0
  private readonly ui: UI
  private readonly game: Game
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui } = this
    const { profit } = yurmGoals(this.game)
    yurmBoardBack(ui, c)
    ui.plate(16, 12, 'Ожидаемый доход', { plateSize: 14 })
    const done = t(`Выполнено ${profit.length} из ${ALL}`, `${profit.length} of ${ALL} done`)
    ui.text(done, 622, 17, { size: 12, bold: true, align: 'right', col: K.gold })
    PROFIT.forEach((_, i) => {
      this.drawGroup(c, i)
    })
    this.drawTasks(c)
    const hints = [
      ['Q/E', 'Группа'],
      ['↑↓', t('Задание', 'Task')],
      ['Enter', 'Забрать'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 458, { align: 'center' })
  }

  private drawGroup(c: Context, i: number): void {
    const { ui } = this
    const { profit, pgot } = yurmGoals(this.game)
    const { name, min, tasks } = PROFIT[i]
    const { x, w, h, step } = GROUP
    const y = GROUP.y + step * i
    const lit = i === this.grp
    const done = tasks.filter(([id]) => profit.includes(id))
    rect(c, '#000208', x, y, w, h)
    rect(c, lit ? '#2c3a80' : '#141c4a', x + 1, y + 1, w - 2, h - 2)
    ui.frameLine(x, y, w, h, lit ? K.gold : '#3c4884')
    ui.text(ui.clip(name, w - 28, 12, true), x + 10, y + 7, { bold: true, col: lit ? K.gold : C.cream })
    const from = min ? t(' · с A5', ' · from A5') : ''
    ui.text(`${done.length} / ${tasks.length}${from}`, x + 10, y + 25, { size: 10, col: C.sub })
    // The red dot means a finished task that isn't claimed yet: with tasks a and b done and only a
    // in pgot, the dot stays until b is in pgot too.
    if (done.some(([id]) => !pgot.includes(id))) {
      ell(c, '#3a0608', x + w - 11, y + 11, 5, 5)
      ell(c, K.red, x + w - 11, y + 11, 4, 4)
    }
    ui.hit(x, y, w, h, () => this.turn(i))
  }

  private drawTasks(c: Context): void {
    const { ui } = this
    const { id: group, tasks } = PROFIT[this.grp]
    const { x, y, w, rows, step } = TASK
    // First top is held within the list and not past sel, then moved down if sel lies below the
    // last row. With 12 tasks and sel 10, top goes from 0 to 2; going back up to sel 1 makes it 1.
    // Nine tasks or fewer make the second bound zero or negative, and max gives 0.
    this.top = Math.max(0, Math.min(this.top, tasks.length - rows, this.sel))
    if (this.sel >= this.top + rows) this.top = this.sel - rows + 1
    // The wheel moves the selection, not the list; top follows at the next paint, and clamp stops
    // the selection at both ends.
    ui.wheelZone(x, y, w, rows * step, (dir) => {
      this.sel = clamp(this.sel + dir, 0, tasks.length - 1)
    })
    tasks.slice(this.top, this.top + rows).forEach(([id, text], row) => {
      const i = this.top + row
      this.drawTask(c, id, text, payOf(group, i === tasks.length - 1), i, y + step * row)
    })
  }

  private drawTask(c: Context, id: string, text: string, pay: string, i: number, y: number): void {
    const { ui } = this
    const { profit, pgot } = yurmGoals(this.game)
    const { x, w, h } = TASK
    const lit = i === this.sel
    const finished = profit.includes(id)
    rect(c, lit ? 'rgba(255, 212, 113, 0.18)' : 'rgba(8, 12, 38, 0.8)', x, y, w, h)
    ui.frameLine(x, y, w, h, lit ? K.gold : '#2c3668')
    ui.hit(x, y, w, h, () => {
      this.sel = i
      ui.sfx('select')
    })
    ui.text(finished ? '✓' : '·', x + 12, y + 10, { size: 14, bold: true, align: 'center', col: finished ? C.ok : C.dim })
    const lines = Math.min(2, ui.wrap(text, 204, 11).length)
    paragraph(ui, text, x + 24, y + h / 2 - 7 * lines, 204, 2, { size: 11, step: 14, col: finished ? C.cream : C.sub })
    const told = ui.wrap(pay, 104, 9).slice(0, 2)
    told.forEach((line, n) => {
      ui.text(line, x + 236, y + h / 2 - 6 * told.length + 12 * n, { size: 9, col: K.gold })
    })
    claimButton(ui, x + w - 84, y + 8, 78, 22, {
      state: claimState(pgot.includes(id), finished),
      closed: 'Не готово',
      size: 10,
      claim: () => {
        this.sel = i
        this.claim()
      },
    })
  }

  private turn(grp: number): void {
    // An old sel could lie past the end of the new group, where claim() would read [0] of
    // undefined, so both go back to 0. Choosing the open group again resets them too.
    Object.assign(this, { grp, sel: 0, top: 0 })
    this.ui.sfx('select')
  }

  private claim(): void {
    yurmClaimSay(this.ui, yurmProfitClaim(this.game, PROFIT[this.grp].tasks[this.sel][0]))
  }

  key(key: Key | undefined, code: string): void {
    const { length } = PROFIT
    // Q and E are matched by code, the place of the key on the board, so they work in a Russian
    // layout as well. Back is a step of length - 1: from group 0 it lands on the last one.
    if (code === 'KeyQ' || code === 'KeyE') this.turn((this.grp + (code === 'KeyE' ? 1 : length - 1)) % length)
    else if (this.ui.listNav(this, key, PROFIT[this.grp].tasks.length)) return
    else if (key === 'ok') this.claim()
    else if (key === 'back') this.ui.pop()
  }
}

export function openYurmProfit(ui: UI): OpenScreen<ExpectedIncome> {
  return ui.push(new ExpectedIncome(ui, ui.game!))
}
