// The record tables on the cabinet's monitor.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { W } from '../../../../shell/constants.ts'
import { kept } from '../../../../shell/kept.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { hdCrewRecords, hdCustomRecords, hdRecords } from '../../run/boards.ts'
import { HEROES } from '../../tables/heroes.ts'
import type { HdRecordRow } from '../../tables/progress.ts'
import { drawBattle } from '../hub/attract.ts'
import { hdCabinet } from '../hub/cabinet.ts'
import { hdCrt } from '../kit/crt.ts'
import { DIFF_IDS, diffName, heroName } from '../kit/names.ts'
import { CRT } from '../kit/palette.ts'
import { hdRecRows, REC } from '../kit/records.ts'

const SOLO = 0
const CREW = 1
const TABS = ['Один игрок', 'Экипаж', 'Сборка'] as const
const HEROES_AND_ALL = [undefined, ...Object.keys(HEROES)]
const ROWS = 16
const DECK = 440
const MONITOR = { x: 26, y: 66, w: 588, h: 358 }
const ROW = { x: 34, y: 156, w: 572, h: 262, least: 16, most: 32 }
/** The cabinet's own game runs under a short table. */
const SHOW = { w: 420, least: 110, most: 214 }

/** What the columns before the waves are called, from the row's left edge. */
const HEADS: readonly (readonly (readonly [label: string, x: number])[])[] = [
  [
    ['Ник', 25 + REC.face],
    ['Герой', REC.hero],
  ],
  [['Экипаж', 25 + REC.face]],
  [
    ['Ник', 25 + REC.face],
    ['Оболочка и сборка', REC.hero],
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
    choose: (i: number) => void,
    from?: number,
  ): void {
    const { ui } = this
    const shown = labels.map((label, i) => (i === current ? `[ ${inLang(label)} ]` : inLang(label)))
    const widths = shown.map((label) => ui.measure(label, size, true))
    let x = from ?? W / 2 - (widths.reduce((sum, w) => sum + w, 0) + gap * (labels.length - 1)) / 2
    shown.forEach((label, i) => {
      ui.text(label, x, y, { size, bold: true, col: i === current ? CRT.hi : CRT.mid, shadow: false })
      ui.hit(x - gap / 2, y - 5, widths[i] + gap, size + 11, () => choose(i))
      x += widths[i] + gap
    })
  }

  private paint(c: Context): void {
    const { ui, tab } = this
    hdCabinet(ui, c, DECK)
    hdCrt(ui, c, MONITOR.x, MONITOR.y, MONITOR.w, MONITOR.h)
    const plain = { shadow: false } as const
    const { x, y, w } = ROW
    ui.text('ТАБЛИЦА РЕКОРДОВ', W / 2, 72, { ...plain, size: 16, bold: true, align: 'center', col: CRT.hi })
    this.choices(TABS, tab, 95, 13, 34, (i) => this.turn(i))
    const chooseDiff = (i: number): void => {
      this.d = i
      ui.sfx('select')
    }
    this.choices(DIFF_IDS.map(diffName), this.d, 117, 11, 20, chooseDiff, x + 8)
    const hero = HEROES_AND_ALL[this.h]
    const filter = `${t('Герой', 'Hero')}: ${hero ? inLang(heroName(hero)) : t('все', 'all')}`
    ui.text(filter, x + w - 6, 117, { ...plain, size: 11, align: 'right', col: CRT.fg })

    const head = (label: string, at: number, align?: 'right'): void =>
      ui.text(label, at, y - 20, { ...plain, size: 10, col: CRT.mid, align })
    head('№', x + 18, 'right')
    for (const [label, at] of HEADS[tab]) head(label, x + at)
    const waves = x + 25 + REC.waves
    head('Волна', waves + 26, 'right')
    head('Время', waves + 68, 'right')
    head('Звёзды', waves + 82)
    head('Дата', x + w - 6, 'right')
    rect(c, CRT.dim, x, y - 6, w, 1)

    const rows = this.rows()
    const shown = clamp(rows.length, 1, ROWS)
    const rh = clamp(Math.floor(ROW.h / shown), ROW.least, ROW.most)
    hdRecRows(ui, c, rows, x, y, w, ROWS, { rh, wide: true, crew: tab === CREW })
    const room = ROW.h - shown * rh - 8
    if (room >= SHOW.least) {
      const height = Math.min(room, SHOW.most)
      drawBattle(ui, c, (W - SHOW.w) / 2, y + ROW.h - height, SHOW.w, height)
    }
    const hints = [
      ['Q E', 'Таблица'],
      ['←→', 'Сложность'],
      ['↑↓', 'Герой'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 453, { align: 'center' })
  }
}

export function openHdRecords(ui: UI): OpenScreen<HdRecords> {
  return ui.push(new HdRecords(ui))
}
