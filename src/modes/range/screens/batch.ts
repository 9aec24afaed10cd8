// Many fights of the set-up at once: they run beside the drawing, and then are counted up.
import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { workTime } from '../../../art/work-time.ts'
import { t } from '../../../core/language.ts'
import { W } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { rangeBatchResult, rangeBatchStart, rangeBatchStep } from '../batch.ts'
import type { RangeBatchJob, RangeBatchResult } from '../types.ts'
import { rangeBatchDraw } from './batch-stats.ts'
import { RANGE } from './palette.ts'
import { box, neonButton, wall } from './parts.ts'

/** Milliseconds of a frame that go into the fights. */
const BUDGET = 8
const BAR = { x: 120, y: 236, w: 400, h: 14 }

/**
 * Holds one job at a time and has two states: fights are running while result is undefined, and
 * the statistics are shown once it is set.
 */
class RangeBatch implements Screen {
  readonly name = 'range batch'
  readonly full = true
  readonly range = true
  job: RangeBatchJob
  result?: RangeBatchResult
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game

  constructor(ui: UI, game: Game, job: RangeBatchJob) {
    this.ui = ui
    this.game = game
    this.job = job
    // The key of the kept page changes only when a result appears or is dropped. Progress does not
    // change it, which is why the count and the bar are drawn inside moving.
    this.draw = keptPage(
      ui,
      (c) => this.paint(c),
      () => `${!!this.result}`,
    )
  }

  instead(): RangeBatchResult | undefined {
    return this.result
  }

  /**
   * Runs a slice of fights within BUDGET. The result is made in the step that reports the job as
   * finished; from then on the first test stops further work, so the sound plays once per job.
   */
  tick(): void {
    const { ui, game, job } = this
    if (this.result || !rangeBatchStep(game, job, BUDGET, workTime)) return
    this.result = rangeBatchResult(game, job)
    ui.sfx('confirm')
  }

  private paint(c: Context): void {
    const { ui, job, result } = this
    const { n } = job
    wall(ui)
    box(ui, { x: 0, y: 0, w: W, h: 28 })
    ui.text(`${t('ПРОГОН', 'BATCH')} ×${n}`, 14, 6, { size: 14, bold: true, col: RANGE.accent })
    const note = 'Отряд ведёт автобой. Вручную результат может быть другим.'
    ui.text(note, W - 14, 8, { size: 11, align: 'right', col: RANGE.dim })
    if (result) {
      rangeBatchDraw(ui, c, result)
      neonButton(ui, { x: 14, y: 436, w: 190, h: 28 }, 'Ещё прогон · Enter', () => this.again(), { active: true, size: 12 })
      neonButton(ui, { x: W - 204, y: 436, w: 190, h: 28 }, 'В таблицу · Esc', () => this.close(), { size: 12 })
      return
    }
    const { x, y, w, h } = BAR
    rect(c, RANGE.well, x, y, w, h)
    ui.frameLine(x, y, w, h, RANGE.edge)
    // Reads done from this.job inside the callback, so each call sees the present count and not
    // the one at the time of painting. At 50 of 100 the bar is 398 / 2 = 199 pixels wide.
    moving(() => {
      const { done } = this.job
      const told = t(`Идут бои: ${done} из ${n}`, `Fighting: ${done} of ${n}`)
      ui.text(told, W / 2, 206, { size: 16, bold: true, align: 'center', col: RANGE.light })
      rect(c, RANGE.accent, x + 1, y + 1, Math.round(((w - 2) * done) / n), h - 2)
    })
    ui.hints([['Esc', 'отменить']], W / 2, 264, { align: 'center' })
  }

  /** The same number of fights with the seeds that follow. */
  again(): void {
    const { n, seed0 } = this.job
    // Seeds do not overlap: after 100 fights from seed 1 the next batch starts at 101. If it
    // cannot start, the old job and result stay on the screen.
    const job = rangeBatchStart(this.game, n, seed0 + n)
    if (!job) return this.ui.sfx('deny')
    this.job = job
    // Without a result tick works again and the page goes back to the progress bar.
    this.result = undefined
    this.ui.sfx('select')
  }

  close(): void {
    this.ui.drop(this)
    this.ui.sfx('cancel')
  }

  /**
   * Back closes the screen in either state, but ok does nothing while fights are running.
   */
  key(key: Key | undefined): void {
    if (key === 'back') this.close()
    else if (key === 'ok' && this.result) this.again()
  }
}

/**
 * With no game, or when no job can be started, no screen is opened and only the refusing sound is
 * heard.
 */
export function openRangeBatch(ui: UI, n: number): void {
  const job = ui.game && rangeBatchStart(ui.game, n)
  if (job) ui.push(new RangeBatch(ui, ui.game!, job))
  else ui.sfx('deny')
}
