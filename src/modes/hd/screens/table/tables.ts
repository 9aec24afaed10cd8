// The tables that anybody may join.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { BUILD_VERSION } from '../../../../core/brand.ts'
import { inLang, t } from '../../../../core/language.ts'
import { playerName } from '../../../../link/clean.ts'
import { lumox } from '../../../../link/client.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { typedText } from '../../../../shell/typed-text.ts'
import type { UI } from '../../../../shell/ui.ts'
import { Chosen } from '../../../../shell/widgets/chosen.ts'
import type { ScrollState } from '../../../../shell/widgets/lists.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { SIM } from '../../math/stamps.ts'
import { type OpenTable, SEATS } from '../../net/messages.ts'
import { cleanVersion, type TableEntry } from '../../net/play/hear.ts'
import { netSeatWarning } from '../../net/play/way-back.ts'
import { hdCabinet } from '../hub/cabinet.ts'
import { hdCrt } from '../kit/crt.ts'
import { diffName } from '../kit/names.ts'
import { CRT } from '../kit/palette.ts'

const LIST_EVERY_S = 5
const LIST_ROWS = 10
const MONITOR = { x: 34, y: 70, w: 572, h: 344 }
const DECK = 440
const ROW = { y: 132, step: 23 }
/** Left edges: host, difficulty, seats, version. */
const COLUMNS = [54, 210, 400, 480] as const
const GLOW = { shadow: false } as const
const NONE = 'Открытых столов сейчас нет. Создайте свой и откройте его для всех: тогда его увидят другие.'

const codeOf = ({ code }: OpenTable): string => code

class HdTables implements Screen, TableEntry {
  readonly name = 'arena open tables'
  readonly full = true
  readonly asks = true
  readonly hd = true
  note?: TableEntry['note']
  private readonly chosen = new Chosen()
  private wait = LIST_EVERY_S
  private readonly scroll: ScrollState = {}
  private readonly ui: UI
  readonly draw: Screen['draw']

  constructor(ui: UI) {
    this.ui = ui
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private get list(): readonly OpenTable[] {
    return lumox.client?.tables ?? []
  }

  onClose(): void {
    if (this.ui.netEntry === this) this.ui.netEntry = undefined
  }

  tick(dt: number): void {
    this.wait -= dt
    if (this.wait > 0) return
    this.wait = LIST_EVERY_S
    lumox.client?.send('tableList')
  }

  key(key: Key | undefined): void {
    const { ui, list, chosen } = this
    chosen.follow(list.map(codeOf))
    if (list.length && (key === 'up' || key === 'down')) this.note = undefined
    if (ui.listNav(chosen, key, list.length)) return
    if (key === 'back') ui.pop()
    else if (key === 'ok' && list.length) this.press(list[chosen.sel], true)
  }

  /** The first press chooses a table. */
  private press(table: OpenTable, byKey = false): void {
    const lit = this.chosen.has(table.code)
    if (this.chosen.press(table.code, byKey) && lit) this.sit(table)
    else this.ui.sfx('select')
  }

  private sit(table: OpenTable): void {
    const { ui } = this
    const refuse = (text: string): void => {
      this.note = { ok: false, text }
      ui.sfx('deny')
    }
    if (table.sim !== SIM) {
      const other = cleanVersion(table.ver)
      return refuse(
        t(
          `За этим столом другая версия: ${other}. У вас ${BUILD_VERSION}`,
          `This table plays another version: ${other}. Yours is ${BUILD_VERSION}`,
        ),
      )
    }
    const warning = netSeatWarning(ui)
    if (warning) return refuse(warning)
    if (!lumox.client!.send('tableJoin', { code: table.code, name: ui.game!.state.name })) return refuse('Нет связи')
    this.note = { ok: true, text: 'Садимся за стол…', wait: true }
    ui.sfx('confirm')
  }

  private drawRow(c: Context, table: OpenTable, y: number): void {
    const { ui } = this
    const ours = table.sim === SIM
    const lit = this.chosen.has(table.code)
    const { x, w } = MONITOR
    if (lit) rect(c, 'rgba(90, 255, 122, 0.14)', x + 8, y - 4, w - 30, ROW.step - 2)
    const col = !ours ? CRT.dim : lit ? CRT.hi : CRT.fg
    const build = table.mode === 'custom' ? ` · ${inLang('Сборка')}` : ''
    const texts = [
      playerName(table.host),
      inLang(diffName(table.diff)) + build,
      `${table.seats}/${SEATS}`,
      ours ? cleanVersion(table.ver) : inLang('другая'),
    ]
    texts.forEach((text, column) => {
      const left = COLUMNS[column]
      const right = COLUMNS[column + 1] ?? x + w - 24
      typedText(ui, text, left, y, right - left - 8, { ...GLOW, size: 12, bold: lit, col })
    })
    ui.hit(x + 8, y - 4, w - 30, ROW.step, () => this.press(table))
  }

  private paint(c: Context): void {
    const { ui, list, note, scroll, chosen } = this
    const { x, y, w, h } = MONITOR
    chosen.follow(list.map(codeOf))
    hdCabinet(ui, c, DECK)
    hdCrt(ui, c, x, y, w, h)
    ui.text('ОТКРЫТЫЕ СТОЛЫ', x + 20, y + 12, { ...GLOW, size: 18, bold: true, col: CRT.hi })
    ui.text('Обновляется само', x + w - 20, y + 18, { ...GLOW, size: 10, align: 'right', col: CRT.mid })
    const heads = ['Хозяин', 'Сложность', t('Места', 'Seats'), 'Версия']
    heads.forEach((label, i) => {
      ui.text(label, COLUMNS[i], y + 42, { ...GLOW, size: 10, col: CRT.dim })
    })
    rect(c, CRT.dim, x + 12, y + 56, w - 24, 1)
    if (!lumox.client?.tables) ui.text('Ищем столы…', x + w / 2, y + 150, { ...GLOW, size: 13, align: 'center', col: CRT.fg })
    else if (!list.length) paragraph(ui, NONE, x + 80, y + 136, w - 160, 99, { ...GLOW, size: 13, col: CRT.fg, step: 19 })
    const top = ui.listTop(scroll, chosen.sel, list.length, LIST_ROWS)
    const shown = list.slice(top, top + LIST_ROWS)
    chosen.show(shown.map(codeOf))
    shown.forEach((table, i) => {
      this.drawRow(c, table, ROW.y + ROW.step * i)
    })
    if (list.length > LIST_ROWS) {
      ui.scrollBar(x + w - 16, ROW.y - 4, ROW.step * LIST_ROWS, scroll, list.length, LIST_ROWS)
      ui.wheelZone(x, ROW.y - 4, w, ROW.step * LIST_ROWS, (step) => {
        scroll.top = (scroll.top ?? 0) + 3 * step
      })
    }
    if (note) {
      const col = note.ok ? CRT.hi : C.bad
      ui.text(ui.clip(note.text, w - 40, 12, true), x + w / 2, y + h - 24, {
        ...GLOW,
        size: 12,
        bold: true,
        align: 'center',
        col,
      })
    }
    const hints = [
      ['↑↓', 'Выбор'],
      ['Enter', 'Сесть'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 454, { align: 'center' })
  }
}

export function openHdTables(ui: UI): OpenScreen<HdTables> {
  const { client } = lumox
  if (client) client.tables = undefined
  client?.send('tableList')
  const screen = ui.push(new HdTables(ui))
  ui.netEntry = screen
  return screen
}
