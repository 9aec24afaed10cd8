// The last fights of the range, whose set-ups can be taken back, and the bookmarks.
import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { ask } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { rangeOf } from '../record.ts'
import { rangeLogLoad, rangeMarkDrop, rangeMarkLoad, rangeMarkSave } from '../setup.ts'
import { KINDS } from '../tables.ts'
import type { RangeLogEntry, RangeMark } from '../types.ts'
import { RANGE } from './palette.ts'
import { neonButton } from './parts.ts'
import type { RangeTable } from './table.ts'

const WIN = { x: 30, y: 34, w: 580, h: 412 } as const
const ROW = { x: 44, y: 86, w: 552, h: 29, step: 32 } as const
const RIGHT = ROW.x + ROW.w - 10

const hintsOf = (): Readonly<Record<'log' | 'marks', readonly Hint[]>> => ({
  log: [
    ['↑↓', t('запуск', 'fight')],
    ['Enter', 'вернуть настройку'],
    ['Tab', 'закладки'],
    ['Esc', 'назад'],
  ],
  marks: [
    ['↑↓', 'ячейка'],
    ['Enter', 'сохранить или загрузить'],
    ['Del', 'удалить'],
    ['Tab', 'журнал'],
    ['Esc', 'назад'],
  ],
})

/** The local time of day: 09:05. */
function timeOf(ms: number): string {
  const date = new Date(ms)
  return [date.getHours(), date.getMinutes()].map((n) => `${n}`.padStart(2, '0')).join(':')
}

class RangeLog implements Screen {
  readonly name = 'range log'
  readonly range = true
  readonly still = true
  tab: 'log' | 'marks' = 'log'
  /** The chosen fight, the newest first, and the chosen bookmark. */
  sel = 0
  msel = 0
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly table: RangeTable

  constructor(ui: UI, game: Game, table: RangeTable) {
    this.ui = ui
    this.game = game
    this.table = table
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui, tab } = this
    const { log, marks } = rangeOf(this.game)
    const title = tab === 'log' ? `${t('Журнал запусков', 'Fight log')} · ${log.length}` : 'Закладки'
    ui.win(WIN.x, WIN.y, WIN.w, WIN.h, { title, alpha: 1, border: RANGE.accent, top: '#241540', bottom: RANGE.back })
    const tabs = [
      ['log', 'Журнал'],
      ['marks', 'Закладки'],
    ] as const
    tabs.forEach(([id, label], i) => {
      neonButton(ui, { x: 44 + 104 * i, y: 56, w: 100, h: 20 }, label, () => this.setTab(id), { active: id === tab })
    })
    ui.closeBtn(WIN.x + WIN.w - 30, WIN.y + 8, () => this.leave())
    if (tab === 'marks') marks.forEach((mark, i) => void this.drawMark(c, mark, i))
    else if (log.length) log.forEach((entry, i) => void this.drawEntry(c, entry, i))
    else ui.text('Запусков ещё не было.', 320, 230, { size: 13, align: 'center', col: RANGE.dim })
    ui.hints(hintsOf()[tab], 320, 420, { align: 'center' })
  }

  /** A row's ground; returns where its text begins. */
  private drawRow(c: Context, i: number, chosen: boolean, use: () => void, choose: () => void): number {
    const { x, w, h, step } = ROW
    const y = ROW.y + step * i
    rect(c, chosen ? RANGE.lit : i % 2 ? 'rgba(0, 0, 0, 0.22)' : 'rgba(255, 255, 255, 0.05)', x, y, w, h)
    if (chosen) this.ui.frameLine(x, y, w, h, RANGE.accent)
    this.ui.hit(x, y, w, h, () => {
      if (chosen) return use()
      choose()
      this.ui.sfx('select')
    })
    return y
  }

  private drawEntry(c: Context, entry: RangeLogEntry, i: number): void {
    const { ui } = this
    const { label, at, kind, edited, hacked, cycles, perCycle, seed } = entry
    const choose = (): void => {
      this.sel = i
    }
    const y = this.drawRow(c, i, i === this.sel, () => this.take(i), choose)
    ui.text(ui.fitText(label, 12, 280, true), ROW.x + 10, y + 2, { bold: true, col: RANGE.light })
    const how = [KINDS[kind], edited ? 'правки в бою' : '', hacked ? 'хаки' : ''].filter(Boolean).map(inLang).join(', ')
    ui.text(`${timeOf(at)}   ${how}`, ROW.x + 10, y + 16, { size: 10, col: RANGE.dim })
    const small = { size: 11, align: 'right' } as const
    ui.text(fmt(perCycle), RIGHT, y + 2, { ...small, bold: true, col: RANGE.number })
    const each = RIGHT - 6 - ui.measure(fmt(perCycle), 11, true)
    ui.text('За цикл', each, y + 2, { ...small, col: RANGE.dim })
    ui.text(`${t('Циклов', 'Cycles')} ${cycles}`, each - ui.measure('За цикл', 11) - 14, y + 2, { ...small, col: RANGE.light })
    ui.text(`${inLang('Сид')} ${seed}`, RIGHT, y + 16, { ...small, size: 10, col: RANGE.dim })
  }

  private drawMark(c: Context, mark: RangeMark | null, i: number): void {
    const { ui } = this
    const choose = (): void => {
      this.msel = i
    }
    const y = this.drawRow(c, i, i === this.msel, () => this.mark(i), choose)
    ui.text(`${i + 1}`, ROW.x + 20, y + 7, { bold: true, align: 'center', col: mark ? RANGE.number : RANGE.dim })
    if (mark) ui.text(ui.fitText(mark.label, 12, 480, true), ROW.x + 40, y + 7, { bold: true, col: RANGE.light })
    else ui.text('+ сохранить текущую настройку', ROW.x + 40, y + 7, { size: 11, col: RANGE.dim })
  }

  close(): void {
    this.ui.drop(this)
  }

  private leave(): void {
    this.close()
    this.ui.sfx('cancel')
  }

  /** A set-up was loaded: the table shows it from the top. */
  done(text: string): void {
    this.close()
    Object.assign(this.table, { row: 0, focus: 'c0_name' })
    this.ui.sfx('confirm')
    this.ui.toast(text)
  }

  take(i: number): void {
    if (rangeLogLoad(this.game, i)) this.done('Настройка загружена. Z вернёт прежнюю.')
    else this.ui.sfx('deny')
  }

  /** Loads a bookmark, or keeps the set-up in an empty one. */
  mark(i: number): void {
    const { ui, game } = this
    if (rangeOf(game).marks[i]) {
      if (rangeMarkLoad(game, i)) this.done('Закладка загружена. Z вернёт прежнюю.')
    } else if (rangeMarkSave(game, i)) {
      ui.sfx('confirm')
      ui.toast(t(`Настройка сохранена в закладку ${i + 1}.`, `The set-up is kept in bookmark ${i + 1}.`))
    } else ui.sfx('deny')
  }

  private askToDrop(i: number): void {
    const { ui, game } = this
    const mark = rangeOf(game).marks[i]
    if (!mark) return ui.sfx('deny')
    const drop = (): void => {
      rangeMarkDrop(game, i)
      ui.sfx('cancel')
    }
    const text = `${i + 1}. ${inLang(mark.label)}`
    ask(ui, {
      name: 'drop a bookmark',
      title: 'Удалить закладку?',
      text,
      answers: [['Удалить', drop], ['Отмена']],
      choice: true,
      sel: 1,
      still: true,
    })
  }

  private setTab(tab: 'log' | 'marks'): void {
    this.tab = tab
    this.ui.sfx('select')
  }

  key(key: Key | undefined, code: string): void {
    const { ui, game, tab } = this
    const { log, marks } = rangeOf(game)
    if (key === 'back') this.leave()
    else if (code === 'Tab') this.setTab(tab === 'log' ? 'marks' : 'log')
    else if (tab === 'log') {
      if (key === 'ok') this.take(this.sel)
      else ui.listNav(this, key, log.length)
    } else if (key === 'ok') this.mark(this.msel)
    else if (code === 'Delete' || code === 'KeyX') this.askToDrop(this.msel)
    else {
      const slot = { sel: this.msel }
      if (ui.listNav(slot, key, marks.length)) this.msel = slot.sel
    }
  }
}

export function openRangeLog(ui: UI, table: RangeTable): Screen {
  return ui.push(new RangeLog(ui, ui.game!, table))
}
