// The player's reports, and what became of each.
import type { Context } from '../../art/canvas.ts'
import { t } from '../../core/language.ts'
import { C, W } from '../../shell/constants.ts'
import type { Key } from '../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../shell/screen.ts'
import { shadeStage } from '../../shell/stage.ts'
import { typedText } from '../../shell/typed-text.ts'
import type { UI } from '../../shell/ui.ts'
import type { ScrollState } from '../../shell/widgets/lists.ts'
import { bugRefreshStatuses } from './delivery.ts'
import { isUnseen, lastCheck, markSeen, type SentBugRow, sentRows, statusText } from './sent.ts'

const BOX = { x: 60, y: 36, w: 520, h: 408 }
const ROWS = { x: 78, y: 66, w: 484, h: 22, most: 9 }
const DETAIL = { x: 78, y: 272, w: 484, h: 112, text: 460 }
const GREEN = '#8fe08a'

let dates: Intl.DateTimeFormat | undefined
function dateText(at: string | number): string {
  dates ??= new Intl.DateTimeFormat('ru-RU', { day: '2-digit', month: '2-digit', hour: '2-digit', minute: '2-digit' })
  const time = new Date(at).getTime()
  return Number.isNaN(time) ? '' : dates.format(time)
}

const colourOf = (row: SentBugRow): string => (row.status === 'fixed' ? GREEN : isUnseen(row) ? C.gold : C.sub)

class BugList implements Screen {
  readonly name = 'bug-list'
  readonly bugList = true
  readonly pause = true
  readonly still = true
  sel = 0
  private readonly scroll: ScrollState = {}
  private checking = false
  private failed = false

  constructor(private readonly ui: UI) {}

  select(i: number): void {
    this.sel = i
    markSeen(sentRows()[i])
  }

  async refresh(force: boolean): Promise<void> {
    if (this.checking) return
    this.checking = true
    const { ok } = await bugRefreshStatuses(force)
    this.checking = false
    this.failed = !ok
    if (this.ui.top() === this) this.select(this.sel)
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    if (ui.listNav(this, key, sentRows().length)) this.select(this.sel)
    else if (code === 'KeyR') void this.refresh(true)
    else if (key === 'ok' || key === 'back') ui.pop()
  }

  private statusLine(): string {
    if (this.checking) return 'Проверка статусов…'
    const at = lastCheck()
    if (!at) return this.failed ? 'Нет связи, статусы ещё не проверялись' : 'Статусы ещё не проверялись'
    const date = dateText(at)
    return this.failed
      ? t(`Нет связи, статусы от ${date}`, `No connection, statuses as of ${date}`)
      : t(`Статусы от ${date}`, `Statuses as of ${date}`)
  }

  draw(c: Context): void {
    const { ui } = this
    const rows = sentRows()
    shadeStage(ui, c, 0.55)
    ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Мои отчёты об ошибках', alpha: 1 })
    ui.closeBtn(BOX.x + BOX.w - 30, BOX.y + 8, () => void ui.pop())
    if (rows.length) this.drawRows(rows)
    else {
      ui.text('Отчётов пока нет.', W / 2, 200, { size: 14, bold: true, align: 'center' })
      ui.text('Нажмите F9 там, где заметили ошибку.', W / 2, 226, { align: 'center', col: C.sub })
    }
    ui.text(this.statusLine(), ROWS.x, 396, { size: 11, col: C.sub })
    ui.hints(
      [
        ['↑↓', 'Отчёт'],
        ['R', t('Обновить', 'Refresh')],
        ['Esc', 'Назад'],
      ],
      W / 2,
      422,
      { align: 'center' },
    )
  }

  private drawRows(rows: readonly SentBugRow[]): void {
    const { ui, scroll } = this
    const { x, y, w, h: rowH, most: max } = ROWS
    this.sel = Math.min(this.sel, rows.length - 1)
    const items = rows.map((row) => ({ label: '', right: statusText(row), rcol: colourOf(row) }))
    ui.list(x, y, w, items, this.sel, { rowH, max, scroll, onClick: (i) => this.select(i) })
    const top = scroll.top ?? 0
    rows.slice(top, top + max).forEach((row, i) => {
      const style = { bold: top + i === this.sel, col: isUnseen(row) ? C.gold : C.cream }
      const room = w - 60 - ui.measure(items[top + i].right, 11)
      if (row.title) typedText(ui, row.title, x + 16, y + i * rowH + 4, room, style)
      else ui.text('(без названия)', x + 16, y + i * rowH + 4, style)
    })
    this.drawDetail(rows[this.sel])
  }

  private drawDetail(row: SentBugRow): void {
    const { ui } = this
    const { x, y, w, h, text } = DETAIL
    ui.win(x, y, w, h, { corners: false })
    ui.text(`${row.id}  ·  ${dateText(row.at)}`, x + 12, y + 10, { size: 11, bold: true })
    ui.text(statusText(row), x + w - 12, y + 10, { size: 11, align: 'right', col: colourOf(row) })
    let at = y + 30
    const lines = (told: string, most: number, col: string): void => {
      for (const line of ui.wrap(told, text, 11).slice(0, most)) {
        ui.text(line, x + 12, at, { size: 11, col })
        at += 14
      }
    }
    lines(row.where, 3, C.sub)
    if (row.note) lines(t(`Разработчик: ${row.note}`, `Developer: ${row.note}`), 2, C.cream)
  }
}

export function openBugList(ui: UI): OpenScreen<BugList> {
  const screen = ui.push(new BugList(ui))
  screen.select(0)
  void screen.refresh(false)
  return screen
}
