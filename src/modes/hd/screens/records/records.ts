// The record tables on the cabinet's monitor.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang } from '../../../../core/language.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import { kept } from '../../../../shell/kept.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { hdCrewRecords, hdCustomRecords, hdRecords } from '../../run/boards.ts'
import { HEROES } from '../../tables/heroes.ts'
import type { HdRecordRow } from '../../tables/progress.ts'
import { hdCrt } from '../kit/crt.ts'
import { DIFF_IDS, diffName, heroName } from '../kit/names.ts'
import { CRT } from '../kit/palette.ts'
import { hdRecRows } from '../kit/records.ts'

const SOLO = 0
const CREW = 1
const TABS = ['Один игрок', 'Экипаж', 'Сборка'] as const
const HEROES_AND_ALL = [undefined, ...Object.keys(HEROES)]
const ROWS = 16
const EDGE = 24
const FOOT = 56
const ROW = { x: EDGE + 10, y: 144, w: W - 2 * EDGE - 20 }

/** Where `hdRecRows` puts what the headings name, from the row's left edge. */
const HEADS: readonly (readonly (readonly [label: string, x: number])[])[] = [
  [
    ['Ник', 25],
    ['Герой', 131],
  ],
  [['Экипаж', 25]],
  [
    ['Ник', 25],
    ['Оболочка и сборка', 131],
  ],
]

class HdRecords implements Screen {
  readonly name = 'arena records'
  readonly full = true
  readonly hd = true
  readonly recs = true
  sel = 0
  private tab = SOLO
  private d = DIFF_IDS.indexOf('normal')
  private h = 0
  private readonly ui: UI
  private readonly rows: () => HdRecordRow[]
  readonly draw: Screen['draw']

  constructor(ui: UI) {
    this.ui = ui
    this.rows = kept(ui, () => this.read())
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private read(): HdRecordRow[] {
    const game = this.ui.game!
    const [diff, hero] = [DIFF_IDS[this.d], HEROES_AND_ALL[this.h]]
    if (this.tab === SOLO) return hdRecords(game, diff, hero)
    if (this.tab === CREW) return hdCrewRecords(game, diff, hero)
    return hdCustomRecords(game, diff).filter((row) => !hero || row.hero === hero)
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    const next = (i: number, step: boolean, count: number): number => (i + (step ? 1 : count - 1)) % count
    if (code === 'KeyQ' || code === 'KeyE') this.tab = next(this.tab, code === 'KeyE', TABS.length)
    else if (key === 'left' || key === 'right') this.d = next(this.d, key === 'right', DIFF_IDS.length)
    else if (key === 'up' || key === 'down') this.h = next(this.h, key === 'down', HEROES_AND_ALL.length)
    else {
      if (key) ui.pop()
      return
    }
    ui.sfx('select')
  }

  private turn(tab: number): void {
    if (tab !== this.tab) this.ui.sfx('select')
    this.tab = tab
  }

  /** Choices side by side, the current one in brackets. */
  private choices(
    labels: readonly string[],
    current: number,
    y: number,
    size: number,
    gap: number,
    [open, shut]: readonly [string, string],
    choose: (i: number) => void,
  ): void {
    const { ui } = this
    const shown = labels.map((label, i) => (i === current ? open + inLang(label) + shut : inLang(label)))
    const widths = shown.map((label) => ui.measure(label, size, true))
    let x = W / 2 - (widths.reduce((sum, w) => sum + w, 0) + gap * (labels.length - 1)) / 2
    shown.forEach((label, i) => {
      ui.text(label, x, y, { size, bold: true, col: i === current ? CRT.hi : CRT.mid, shadow: false })
      ui.hit(x - gap / 2, y - 5, widths[i] + gap, size + 11, () => choose(i))
      x += widths[i] + gap
    })
  }

  private paint(c: Context): void {
    const { ui, tab } = this
    rect(c, '#030504', 0, 0, W, HGT)
    hdCrt(ui, c, EDGE, EDGE, W - 2 * EDGE, HGT - EDGE - FOOT)
    const plain = { shadow: false } as const
    ui.text('ТАБЛИЦА РЕКОРДОВ', W / 2, 32, { ...plain, size: 16, bold: true, align: 'center', col: CRT.hi })
    this.choices(TABS, tab, 56, 12, 30, ['[', ']'], (i) => this.turn(i))
    this.choices(DIFF_IDS.map(diffName), this.d, 77, 11, 24, ['[ ', ' ]'], (i) => {
      this.d = i
      ui.sfx('select')
    })
    const hero = HEROES_AND_ALL[this.h]
    const filter = `${inLang('Герой')}: ${hero ? inLang(heroName(hero)) : inLang('все')}`
    ui.text(filter, W / 2, 98, { ...plain, size: 11, align: 'center', col: CRT.fg })

    const { x, y, w } = ROW
    const head = (label: string, at: number, align?: 'right'): void =>
      ui.text(label, at, y - 22, { ...plain, size: 10, col: CRT.dim, align })
    head('№', x + 18, 'right')
    for (const [label, at] of HEADS[tab]) head(label, x + at)
    head('Волна', x + 301, 'right')
    head('Время', x + 342, 'right')
    head('Звёзды', x + 357)
    head('Дата', x + w - 6, 'right')
    rect(c, CRT.dim, x, y - 7, w, 1)
    hdRecRows(ui, c, this.rows(), x, y, w, ROWS, { rh: 18, wide: true, crew: tab === CREW })
    const hints = [
      ['Q E', 'Таблица'],
      ['←→', 'Сложность'],
      ['↑↓', 'Герой'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 446, { align: 'center' })
  }
}

export function openHdRecords(ui: UI): OpenScreen<HdRecords> {
  return ui.push(new HdRecords(ui))
}
