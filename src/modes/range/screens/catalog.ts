// The catalog of the range: every foe of the game to put into a row, and ready-made line-ups.
import type { Context } from '../../../art/canvas.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { inLang, t } from '../../../core/language.ts'
import { W } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { isDirection, isShiftCode, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Game } from '../../../world/game.ts'
import type { Dir } from '../../../world/map-def.ts'
import { rangeLoadSet } from '../catalog.ts'
import { shortOf } from '../foes.ts'
import { rangeTeamLvl } from '../record.ts'
import { rangeFoes, rangePut, rangeRows } from '../rows.ts'
import { rangeSets } from '../sets.ts'
import { TIERS } from '../tables.ts'
import type { RangeSet } from '../types.ts'
import { rangeDossierDraw } from './catalog-dossier.ts'
import { rangeSetsTab } from './catalog-sets.ts'
import { rangeSheetDraw } from './catalog-sheet.ts'
import { nearest } from './nearest.ts'
import { box, cross, neonButton, wall } from './parts.ts'
import { CELL, GROUPS, type RangeSheet, SETS, SHEET_TABS, sheetOf } from './sheet.ts'
import type { RangeTable } from './table.ts'

const FAR = 5

const around = (n: number, of: number): number => ((n % of) + of) % of

export class RangeCatalog implements Screen {
  readonly name = 'range catalog'
  readonly full = true
  readonly range = true
  tab = 0
  sel = 0
  /** How far the sheet is scrolled. */
  top = 0
  group = 0
  setSel = 0
  setSc: ScrollState = { top: 0 }
  /** The sheet that was open last. */
  private shown = 0
  private readonly adds: boolean
  readonly draw: Screen['draw']
  readonly ui: UI
  readonly game: Game
  private readonly row: number
  private readonly table: RangeTable

  constructor(ui: UI, game: Game, row: number, table: RangeTable) {
    this.ui = ui
    this.game = game
    this.row = row
    this.table = table
    const rows = rangeRows(game)
    this.adds = row >= rows.length
    this.sel = Math.max(0, this.ids.indexOf(rows[row]?.id))
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  get sheet(): RangeSheet {
    return rangeSheet(this.shown)
  }

  get ids(): string[] {
    return this.sheet.cells.map(({ id }) => id)
  }

  get sets(): readonly RangeSet[] {
    return rangeSets(GROUPS[this.group])
  }

  /** Where the next foe goes. */
  get target(): number {
    return this.adds ? rangeRows(this.game).length : this.row
  }

  /** The level that a foe would get. */
  private get lvl(): number {
    const rows = rangeRows(this.game)
    return (rows[this.target] ?? rows.at(-1))?.lvl ?? rangeTeamLvl(this.game)
  }

  private paint(c: Context): void {
    const { ui } = this
    wall(ui)
    box(ui, { x: 0, y: 0, w: W, h: 24 })
    rangeCatTabs(ui, c, this)
    cross(ui, () => this.leave())
    if (this.tab === SETS) {
      rangeSetsTab(ui, c, this)
      return
    }
    // First the foe that the player looks at: the small ones may take some frames.
    rangeDossierDraw(ui, c, this.ids[this.sel], this.lvl)
    rangeSheetDraw(ui, c, this)
    neonButton(ui, { x: 8, y: 452, w: 136, h: 22 }, 'В строку · Enter', () => this.take(), { active: true })
    neonButton(ui, { x: 148, y: 452, w: 136, h: 22 }, 'Ещё одного · Space', () => this.more())
    ui.hints(
      [
        ['←→↑↓', 'враг'],
        ['Shift', t('шаг 5', 'by 5')],
        ['Q/E', 'вкладка'],
        ['Esc', 'назад'],
      ],
      300,
      457,
    )
  }

  close(): void {
    this.ui.drop(this)
  }

  private leave(): void {
    this.close()
    this.ui.sfx('cancel')
  }

  private refuse(why: string): void {
    this.ui.sfx('deny')
    this.ui.toast(why)
  }

  /** Puts the chosen foe into its row, and is done. */
  take(): void {
    const { ui, game, adds, table } = this
    const id = this.ids[this.sel]
    if (!rangePut(game, id, this.target)) return this.refuse('Не влезает на сцену: уберите кого-нибудь.')
    this.close()
    const row = adds ? rangeRows(game).length - 1 : this.row
    Object.assign(table, { row, focus: `c${row}_name` })
    ui.sfx('confirm')
  }

  /** Adds one of the chosen foes behind the others, and stays. */
  more(): void {
    const { ui, game } = this
    const id = this.ids[this.sel]
    if (!rangePut(game, id, rangeRows(game).length)) return this.refuse('Волна заполнена или враг не влезает на сцену.')
    ui.sfx('confirm')
    ui.toast(`${inLang('Добавлен')}: ${inLang(shortOf(ENEMIES[id]))}`)
  }

  /** Puts the chosen set in the place of the whole line-up. */
  load(): void {
    const { ui, game, table } = this
    const set = this.sets[this.setSel]
    if (!set || !rangeLoadSet(game, set.id)) return ui.sfx('deny')
    this.close()
    Object.assign(table, { row: 0, focus: 'c0_name' })
    ui.sfx('confirm')
    ui.toast('Таблица заменена. Z вернёт прежнюю.')
  }

  setTab(tab: number): void {
    const back = this.tab === SETS && tab === this.shown
    this.tab = tab
    if (tab !== SETS && !back) Object.assign(this, { shown: tab, sel: 0, top: 0 })
    this.ui.sfx('select')
  }

  setGroup(group: number): void {
    Object.assign(this, { group, setSel: 0, setSc: { top: 0 } })
    this.ui.sfx('select')
  }

  private along(d: number): void {
    const { cells } = this.sheet
    const line = cells.filter(({ y }) => y === cells[this.sel].y)
    const next = line[around(line.indexOf(cells[this.sel]) + d, line.length)]
    this.sel = cells.indexOf(next)
  }

  /** To the next line, or from the last one round to the first. */
  private across(dir: Dir): void {
    const { cells } = this.sheet
    const zones = cells.map(({ x, y }, i) => ({ i, x, y, w: CELL, h: CELL }))
    const from = zones[this.sel]
    const far = dir === 'up' ? Math.max(...cells.map(({ y }) => y)) : cells[0].y
    const line = zones.filter(({ y }) => y === far)
    const aside = ({ x }: { x: number }): number => Math.abs(x - from.x)
    const round = line.reduce((best, zone) => (aside(zone) < aside(best) ? zone : best))
    this.sel = (nearest(zones, from, dir) ?? round).i
  }

  private setsKey(key: Key | undefined): void {
    if (key === 'left' || key === 'right') this.setGroup(around(this.group + (key === 'right' ? 1 : -1), GROUPS.length))
    else if (key === 'ok') this.load()
    else {
      const list = { sel: this.setSel }
      if (this.ui.listNav(list, key, this.sets.length)) this.setSel = list.sel
    }
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    if (key === 'back') this.leave()
    else if (code === 'KeyQ' || code === 'KeyE') this.setTab(around(this.tab + (code === 'KeyE' ? 1 : -1), SETS + 1))
    else if (this.tab === SETS) this.setsKey(key)
    else if (code === 'Space') this.more()
    else if (key === 'ok') this.take()
    else if (isDirection(key)) {
      if (key === 'up' || key === 'down') this.across(key)
      else this.along((key === 'right' ? 1 : -1) * (ui.held.some(isShiftCode) ? FAR : 1))
      ui.sfx('select')
    }
  }
}

/** Where each foe stands on the sheet of a tab. */
function rangeSheet(tab: number): RangeSheet {
  return sheetOf(SHEET_TABS[tab])
}

function rangeCatTabs(ui: UI, _c: Context, screen: RangeCatalog): void {
  const counts = [...SHEET_TABS.map((tier) => rangeFoes(tier).length), rangeSets().length]
  let x = 8
  counts.forEach((count, tab) => {
    const label = `${inLang(tab === SETS ? 'Встречи' : TIERS[SHEET_TABS[tab]])} ${count}`
    const w = Math.round(ui.measure(label, 11)) + 16
    neonButton(ui, { x, y: 3, w, h: 18 }, label, () => screen.setTab(tab), { active: tab === screen.tab })
    x += w + 4
  })
}

export function openRangeCatalog(ui: UI, row: number, table: RangeTable): Screen {
  return ui.push(new RangeCatalog(ui, ui.game!, row, table))
}
