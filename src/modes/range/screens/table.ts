// The range's table: waves of tuned foes, the team and the conditions, from which every fight begins.

import type { Context } from '../../../art/canvas.ts'
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { isDirection, isShiftCode, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import type { Dir } from '../../../world/map-def.ts'
import { rangeCondStep, rangeSeedStep } from '../conditions.ts'
import { rangeClear, rangeOf, rangeReady } from '../record.ts'
import {
  rangeActStep,
  rangeAddWave,
  rangeClearField,
  rangeCopy,
  rangeDropWave,
  rangeDummy,
  rangeElemStep,
  rangeRemove,
  rangeReset,
  rangeRows,
  rangeStep,
  rangeToggle,
  rangeType,
  rangeWave,
} from '../rows.ts'
import { rangeUndo } from '../setup.ts'
import { NUMS } from '../tables.ts'
import { rangeSquadStep } from '../team.ts'
import { isNum } from '../values.ts'
import { openRangeBatch } from './batch.ts'
import { openRangeCatalog } from './catalog.ts'
import { openRangeLog } from './log.ts'
import { dropRange } from './marks.ts'
import { nearest } from './nearest.ts'
import { wall } from './parts.ts'
import { rangeGrid } from './table-grid.ts'
import { rangePanel, rangeStepper } from './table-panel.ts'
import { rangeHead, rangeScene, rangeWaves } from './table-scene.ts'
import { openRangeTeam } from './team.ts'
import { type RangeRowAct, type RangeTab, type RangeZone, zonesOf } from './zones.ts'

const TABS: readonly RangeTab[] = ['row', 'fight', 'hack']
const FIRST = 'c0_name'
const SEED_DIGITS = 9
/** Ids of what stands on the panel. */
const ON_PANEL = /^([feakh]_|team$)/

export class RangeTable implements Screen {
  readonly name = 'range table'
  readonly full = true
  readonly range = true
  /** The id of the chosen zone. */
  focus = FIRST
  tab: RangeTab = 'row'
  /** The row that the panel shows. */
  row = 0
  /** Digits typed into the chosen number. */
  typed = ''
  onClose?: () => void
  /** It has been on show: what takes long to paint comes after its first frame. */
  shown = false
  readonly draw: Screen['draw']
  readonly ui: UI
  readonly game: Game

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  get items(): RangeZone[] {
    return rangeItems(this.ui, this)
  }

  /** The chosen zone. An id that has gone leads to the first foe, or to where one can be added. */
  get cur(): RangeZone {
    const { items } = this
    return (
      items.find(({ id }) => id === this.focus) ??
      items.find(({ kind }) => kind === 'name') ??
      items.find(({ kind }) => kind === 'add') ??
      items[0]
    )
  }

  private paint(c: Context): void {
    const { ui, game } = this
    const rows = rangeRows(game)
    this.row = clamp(this.row, 0, Math.max(0, rows.length - 1))
    wall(ui)
    rangeHead(ui, c, this)
    rangeScene(ui, c, rows, this)
    rangeWaves(ui, c, this)
    rangeGrid(ui, c, this)
    rangePanel(ui, c, this)
    this.drawHints()
    rangeStepper(ui, c, this)
    this.shown = true
  }

  private drawHints(): void {
    this.ui.hints(
      [
        ['←→↑↓', 'ячейка'],
        ['Q/E', 'число'],
        ['Enter', 'открыть'],
        ['Space', 'запуск'],
        ['R', 'прогон'],
        ['Tab', 'вкладка'],
        ['Del', 'сброс'],
        ['Esc', 'выход'],
      ],
      320,
      461,
      { align: 'center' },
    )
  }

  setFocus(zone: RangeZone): void {
    this.focus = zone.id
    this.typed = ''
    if ('row' in zone && zone.kind !== 'act2' && zone.kind !== 'elem' && !zone.id.startsWith('f_')) this.row = zone.row
  }

  /** Back to the first row of the wave. */
  private restart(focus: string): void {
    this.focus = focus
    this.row = 0
  }

  move(dir: Dir): void {
    const next = nearest(this.items, this.cur, dir)
    if (!next) return
    this.setFocus(next)
    this.ui.sfx('select')
  }

  step(d: number): void {
    const { ui, game, cur: zone } = this
    this.typed = ''
    switch (zone.kind) {
      case 'lvl':
      case 'mul':
      case 'num':
        rangeStep(game, zone.row, zone.key, d, ui.held.some(isShiftCode))
        break
      case 'team':
        rangeSquadStep(game, d)
        break
      case 'wave':
      case 'wadd':
        rangeWave(game, rangeOf(game).wave + d)
        this.restart(`w${rangeOf(game).wave}`)
        break
      case 'act':
        rangeActStep(game, zone.row, d)
        break
      case 'flag':
        rangeToggle(game, zone.row, zone.key)
        break
      case 'elem':
        rangeElemStep(game, zone.row, zone.elem, d)
        break
      case 'cond':
        rangeCondStep(game, zone.key, d)
        break
      case 'hack': {
        const { hack } = rangeOf(game)
        hack[zone.key] = !hack[zone.key]
        break
      }
      case 'seed':
        rangeSeedStep(game, d)
        break
      default:
        return
    }
    ui.sfx('select')
  }

  ok(): void {
    const { ui, game, cur: zone } = this
    switch (zone.kind) {
      case 'name':
      case 'add':
        openRangeCatalog(ui, zone.row, this)
        break
      case 'weak':
        Object.assign(this, { tab: 'row', row: zone.row, focus: 'e_phys' })
        ui.sfx('select')
        break
      case 'wave':
        rangeWave(game, zone.wave)
        this.row = 0
        ui.sfx('select')
        break
      case 'wadd':
        rangeAddWave(game)
        this.restart('add')
        ui.sfx('confirm')
        break
      case 'team':
        openRangeTeam(ui)
        break
      case 'flag':
      case 'act':
      case 'elem':
      case 'cond':
      case 'hack':
        this.step(1)
        break
      case 'act2':
        this.act(zone.act, zone.row)
        break
      case 'extra':
        this.detach()
        break
      case 'batch':
        openRangeBatch(ui, zone.n)
        break
      case 'go':
        this.go()
    }
  }

  /** Frees the line-up of the condition that came with it. */
  private detach(): void {
    rangeOf(this.game).extra = {}
    this.focus = 'team'
    this.ui.sfx('cancel')
  }

  act(action: RangeRowAct, row: number): void {
    const { ui, game } = this
    if (action === 'dummy') {
      rangeDummy(game, row)
      ui.sfx('confirm')
    } else if (action === 'copy') {
      if (rangeCopy(game, row)) return ui.sfx('confirm')
      ui.sfx('deny')
      ui.toast('Не влезает на сцену.')
    } else {
      if (action === 'reset') rangeReset(game, row)
      else {
        rangeRemove(game, row)
        this.restart(FIRST)
      }
      ui.sfx('cancel')
    }
  }

  clear(): void {
    const { ui, game, cur: zone } = this
    switch (zone.kind) {
      case 'name':
        rangeRemove(game, zone.row)
        break
      case 'wave':
        if (!rangeDropWave(game, zone.wave)) return ui.sfx('deny')
        this.restart(`w${rangeOf(game).wave}`)
        break
      case 'lvl':
      case 'mul':
      case 'num':
      case 'flag':
        rangeClearField(game, zone.row, zone.key)
        this.typed = ''
        break
      case 'act':
        rangeClearField(game, zone.row, 'act')
        break
      case 'seed':
        rangeOf(game).cond.seed = 0
        this.typed = ''
        break
      case 'extra':
        return this.detach()
      default:
        return
    }
    ui.sfx('cancel')
  }

  /** A digit goes behind those typed before, or begins a new number when that would be too large. */
  digit(n: number): void {
    const { game, cur: zone } = this
    const more = `${this.typed}${n}`
    if (zone.kind === 'seed') {
      this.typed = more.length > SEED_DIGITS ? `${n}` : more
      rangeOf(game).cond.seed = Number(this.typed)
    } else if ('key' in zone && 'row' in zone && isNum(zone.key)) {
      this.typed = Number(more) > NUMS[zone.key].max ? `${n}` : more
      rangeType(game, zone.row, zone.key, Number(this.typed))
    } else return
    this.ui.sfx('select')
  }

  go(): void {
    const { ui } = this
    if (!rangeReady(this.game)) return ui.sfx('deny')
    ui.sfx('confirm')
    rangeLaunch(ui)
  }

  close(): void {
    this.ui.pop()
    rangeLeave(this.ui)
  }

  setTab(tab: RangeTab): void {
    this.tab = tab
    this.ui.sfx('select')
  }

  /** A click chooses a zone; the next one confirms it. */
  click(zone: RangeZone): void {
    if (this.cur.id === zone.id) return this.ok()
    this.setFocus(zone)
    this.ui.sfx('select')
  }

  /** The wheel turns a number: up is more. */
  turn(zone: RangeZone, step: number): void {
    this.setFocus(zone)
    this.step(-step)
  }

  private turnWave(d: number): void {
    rangeWave(this.game, rangeOf(this.game).wave + d)
    this.row = 0
    this.ui.sfx('select')
  }

  private nextTab(): void {
    if (ON_PANEL.test(this.focus)) this.focus = `c${this.row}_name`
    this.setTab(TABS[(TABS.indexOf(this.tab) + 1) % TABS.length])
  }

  private copyRow(): void {
    const { cur: zone } = this
    if ('row' in zone && rangeRows(this.game)[zone.row]) this.act('copy', zone.row)
  }

  private undo(): void {
    if (!rangeUndo(this.game)) return this.ui.sfx('deny')
    this.row = 0
    this.ui.sfx('confirm')
  }

  private readonly shortcuts: Readonly<Record<string, (() => void) | undefined>> = {
    Space: () => this.go(),
    Tab: () => this.nextTab(),
    KeyQ: () => this.step(-1),
    KeyE: () => this.step(1),
    PageUp: () => this.turnWave(-1),
    PageDown: () => this.turnWave(1),
    Delete: () => this.clear(),
    KeyX: () => this.clear(),
    KeyL: () => openRangeLog(this.ui, this),
    KeyR: () => openRangeBatch(this.ui, 100),
    KeyC: () => this.copyRow(),
    KeyZ: () => this.undo(),
  }

  key(key: Key | undefined, code: string): void {
    const shortcut = this.shortcuts[code]
    const digit = /^(?:Digit|Numpad)(\d)$/.exec(code)
    if (shortcut) shortcut()
    else if (key === 'back') this.close()
    else if (key === 'ok') this.ok()
    else if (isDirection(key)) this.move(key)
    else if (digit) this.digit(Number(digit[1]))
  }
}

/** Back to the music of the place, and to the saves. */
function rangeLeave(ui: UI): void {
  const { game } = ui
  if (!game) return
  ui.placeMusic()
  game.emit({ t: 'autosave' })
}

/** All that can be chosen on the table. */
function rangeItems(ui: UI, { tab, row }: Pick<RangeTable, 'tab' | 'row'>): RangeZone[] {
  return zonesOf(ui.game!, tab, row)
}

/** Begins a fight in the place of the range's screens. */
export function rangeLaunch(ui: UI): void {
  const awaited = ui.screens.some(({ range, onClose }) => range && onClose)
  dropRange(ui)
  if (awaited) ui.finishPending()
  ui.game!.rangeFight()
  ui.drainGameEvents()
}

export function openRangeTable(ui: UI): RangeTable {
  ui.audio.music('sim')
  rangeClear(ui.game!)
  return ui.push(new RangeTable(ui, ui.game!))
}

const table = extend(UI, {
  openUi_range(): void {
    openRangeTable(this).onClose = () => this.finishPending()
  },
})

type Table = typeof table
declare module '../../../shell/ui.ts' {
  interface UI extends Table {}
}
