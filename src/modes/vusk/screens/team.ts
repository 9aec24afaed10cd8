// Who goes into a memory: one team, or one for each node of the stage.

import type { Context } from '../../../art/canvas.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { inLang } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { elementRow, type Hint } from '../../../shell/widgets/marks.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { drawFree, drawMark, levelOf } from '../../../shell/widgets/team-places.ts'
import { strongestFirst } from '../../../world/battles/party.ts'
import type { Game } from '../../../world/game.ts'
import { PARTY } from '../../../world/levels.ts'
import { vuskBegin } from '../run.ts'
import { vuskSetTeam, vuskStage, vuskTeam, vuskWeak } from '../teams.ts'
import type { VuskStage } from '../types.ts'
import { vuskBackdrop } from './backdrop.ts'
import { dropMemory } from './marks.ts'
import { MEMORY } from './palette.ts'
import { openVuskRun } from './run.ts'
import { vuskFoes } from './widgets.ts'

const COLS = 12
const CELL = 44
const ROWS = 3
const PITCH = 62
const GRID = { x: 23, y: 232, step: 50 }
const PANEL = { x: 16, y: 40, w: 608, h: 168 }
const SLOT = 60
const START = { x: 424, y: 440, w: 200, h: 28 }

class MemoryTeam implements Screen {
  readonly name = 'memory team'
  readonly full = true
  readonly vusk = true
  /** The node whose team is chosen. */
  node = 0
  sel = 0
  /** The keys are on the start button. */
  btn = false
  /** The first row of heroes on show. */
  top = 0
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly stage: VuskStage
  private readonly close: () => void
  /** The highest levels first. */
  private readonly roster: () => string[]

  constructor(ui: UI, game: Game, stage: VuskStage, close: () => void) {
    this.ui = ui
    this.game = game
    this.stage = stage
    this.close = close
    this.roster = kept(ui, () => strongestFirst(game))
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private get two(): boolean {
    return this.stage.nodes.length > 1
  }

  private paint(c: Context): void {
    const { ui, stage, two } = this
    vuskBackdrop(ui, c)
    ui.plate(12, 12, inLang(`Этап ${stage.i} · Команда`), { plateSize: 13 })
    const { text } = stage.turb
    const told = `${inLang('Турбулентность памяти')}: ${inLang(text)}`
    linesOf(ui, told, 424, 2, { size: 11 }).forEach((line, i) => {
      ui.text(line, 172, 8 + 14 * i, { size: 11, col: MEMORY.ice })
    })
    ui.closeBtn(606, 10, () => ui.pop())
    const teams = stage.nodes.map((_, node) => vuskTeam(this.game, stage.n, node))
    teams.forEach((team, node) => {
      this.drawNode(c, node, team)
    })
    this.drawGrid(c, teams)
    ui.button(START.x, START.y, START.w, START.h, 'Войти в воспоминание', () => this.start(), {
      icon: 'warp',
      bold: true,
      active: this.btn,
    })
    const hints: Hint[] = [
      ['←→↑↓', 'Выбор'],
      ['Enter', 'В команду'],
      ['F', 'Начать'],
      ['Esc', 'Назад'],
    ]
    if (two) hints.splice(2, 0, ['Tab', 'Узел'])
    ui.hints(hints, 16, 448)
  }

  private drawNode(c: Context, node: number, team: readonly string[]): void {
    const { ui, stage, two } = this
    const lit = node === this.node
    const w = two ? 300 : PANEL.w
    const [x, y] = [PANEL.x + 308 * node, PANEL.y]
    ui.barredBox(x, y, w, PANEL.h, lit ? MEMORY.blue : 'rgba(80, 100, 160, 0.5)')
    ui.text(two ? `Узел ${node + 1}` : 'Команда', x + 10, y + 7, { bold: true, col: lit ? C.gold : C.sub })
    const weak = vuskWeak(stage, node)
    const emblems = x + w - 8 - 17 * weak.length
    ui.text('Рекомендуется:', emblems - 6, y + 8, { size: 10, align: 'right', col: C.sub })
    elementRow(c, weak, emblems, y + 7)
    for (let i = 0; i < PARTY; i++) this.drawSlot(c, team[i], x + 12 + 70 * i, y + 30, lit)
    let at = two ? y + 122 : y + 30
    for (const [i, { waves }] of stage.nodes[node].entries()) {
      const left = two ? x + 12 : x + 300
      if (stage.nodes[node].length > 1) {
        ui.text(`Бой ${i + 1}`, left, at, { size: 10, col: C.sub })
        at += 15
      }
      at = vuskFoes(ui, c, waves, left, at, two ? 16 : 22) + 4
    }
    ui.hit(x, y, w, PANEL.h, () => {
      if (!lit) this.edit(node)
    })
  }

  private drawSlot(c: Context, key: string | undefined, x: number, y: number, lit: boolean): void {
    const { ui, game } = this
    if (!key) return drawFree(ui, x, y, SLOT)
    const kit = game.kitOf(key)
    const border = lit ? C.brassHi : '#5a6a9a'
    ui.portraitCard(c, lookOf(kit, game), x, y, SLOT, { soon: true, elem: CHARS[kit].elem, border })
    ui.text(shortName(ui, key), x + SLOT / 2, y + 62, { size: 10, align: 'center', within: 68 })
    ui.text(levelOf(game.state.roster[key].lvl), x + SLOT / 2, y + 75, { size: 9, align: 'center', col: C.sub })
  }

  private drawGrid(c: Context, teams: readonly (readonly string[])[]): void {
    const { ui } = this
    const heroes = this.roster()
    const rows = Math.ceil(heroes.length / COLS)
    const row = Math.floor(this.sel / COLS)
    const top = clamp(clamp(this.top, row - ROWS + 1, row), 0, Math.max(0, rows - ROWS))
    this.top = top
    ui.wheelZone(0, GRID.y, 640, ROWS * PITCH, (step) => {
      this.sel = clamp(this.sel + COLS * step, 0, heroes.length - 1)
    })
    ui.text(`Персонажи · ${heroes.length}`, 16, 213, { bold: true, col: MEMORY.blue })
    if (top > 0) ui.diamond(618, GRID.y - 10, 4, C.brassHi)
    if (top + ROWS < rows) ui.diamond(618, GRID.y + ROWS * PITCH - 2, 4, C.brassHi)
    const first = top * COLS
    heroes.slice(first, first + ROWS * COLS).forEach((key, i) => {
      const [x, y] = [GRID.x + GRID.step * (i % COLS), GRID.y + PITCH * Math.floor(i / COLS)]
      this.drawHero(c, key, first + i, teams, x, y)
    })
  }

  private drawHero(c: Context, key: string, i: number, teams: readonly (readonly string[])[], x: number, y: number): void {
    const { ui, game, two } = this
    const kit = game.kitOf(key)
    const node = teams.findIndex((team) => team.includes(key))
    const chosen = i === this.sel && !this.btn
    const other = node >= 0 && node !== this.node
    const border = chosen ? '#ffffff' : other ? '#8a6ac8' : node >= 0 ? C.brassHi : '#3a4a7a'
    ui.portraitCard(c, lookOf(kit, game), x, y, CELL, { soon: true, elem: CHARS[kit].elem, border })
    if (other) rect(c, 'rgba(4, 6, 20, 0.45)', x, y, CELL, CELL)
    if (node >= 0) drawMark(ui, two ? node + 1 : teams[node].indexOf(key) + 1, x, y, other)
    const col = chosen ? C.gold : C.sub
    ui.text(levelOf(game.state.roster[key].lvl), x + CELL / 2, y + CELL + 2, { size: 9, align: 'center', col })
    if (chosen) ui.cursor(x - 8, y + CELL / 2)
    ui.hit(x, y, CELL, PITCH, () => {
      this.sel = i
      this.btn = false
      this.toggle()
    })
  }

  private edit(node: number): void {
    this.node = node
    this.ui.sfx('select')
  }

  /** Takes the hero under the cursor into the team, or out of it. */
  toggle(): void {
    const { ui, game, node, stage } = this
    const key = this.roster()[this.sel]
    if (!key) return
    const team = vuskTeam(game, stage.n, node)
    const without = team.filter((other) => other !== key)
    if (without.length === team.length && team.length >= PARTY) {
      return refuse(ui, 'В команде не больше четырёх персонажей.')
    }
    vuskSetTeam(game, stage.n, node, without.length < team.length ? without : [...team, key])
    ui.sfx('select')
  }

  private start(): void {
    const { ui, game, stage, two } = this
    if (!vuskBegin(game, stage.n)) {
      return refuse(ui, two ? 'Каждому узлу нужен хотя бы один персонаж.' : 'Выберите хотя бы одного персонажа.')
    }
    ui.sfx('warp')
    dropMemory(ui)
    openVuskRun(ui, this.close)
  }

  key(key: Key | undefined, code: string): void {
    const { ui, two } = this
    if (code === 'Tab') {
      if (two) this.edit(1 - this.node)
    } else if (code === 'KeyF') this.start()
    else if (key === 'back') ui.pop()
    else if (this.btn) {
      if (key === 'ok') this.start()
      else if (key === 'up' || key === 'left') {
        this.btn = false
        ui.sfx('select')
      }
    } else if (key === 'ok') this.toggle()
    else if (isDirection(key)) {
      const last = this.roster().length - 1
      if (key === 'down' && this.sel + COLS > last) this.btn = true
      else this.sel = clamp(this.sel + { left: -1, right: 1, up: -COLS, down: COLS }[key], 0, last)
      ui.sfx('select')
    }
  }
}

/** Chooses who fights in stage `n`; `close` goes on to the run. */
export function openVuskTeam(ui: UI, n: number, close: () => void = () => {}): void {
  const stage = vuskStage(n)
  if (ui.game && stage) ui.push(new MemoryTeam(ui, ui.game, stage, close))
}
