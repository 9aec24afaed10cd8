// The range's own team, made of the player's heroes and of lent ones.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { charGrid, charGridKey, type GridHost } from '../../../screens/roster/team/grid.ts'
import { HGT, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { isDirection, isShiftCode, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { Game } from '../../../world/game.ts'
import { PARTY } from '../../../world/levels.ts'
import { trialKey } from '../cleaning.ts'
import { rangeOf } from '../record.ts'
import { rangeKit, rangeOwnToggle, rangeTrialIds, rangeTrialLvl } from '../team.ts'
import { RANGE } from './palette.ts'
import { cell, heroCard, neonButton, wall } from './parts.ts'

const WIN = { x: 30, y: 22, w: 580, h: 428 } as const
const GRID = { x: 42, y: 84, cols: 4, rows: 5, w: 132, h: 64, gap: 4 } as const
const [STEP_X, STEP_Y] = [GRID.w + GRID.gap, GRID.h + GRID.gap]

class RangeOwn implements GridHost {
  readonly name = 'range own'
  readonly range = true
  readonly full = true
  /** The lent heroes are on show. */
  trial = false
  sel = 0
  sc: ScrollState = {}
  /** The same for the lent heroes. */
  tsel = 0
  tsc: ScrollState = {}
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly heroes: () => string[]
  private readonly lent: () => string[]

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.heroes = kept(ui, () => ui.rosterKeys())
    this.lent = kept(ui, () => rangeTrialIds(game))
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui, game, trial } = this
    const { own } = rangeOf(game)
    wall(ui)
    const title = `${inLang('Свой состав')} · ${own.length} ${t('из', 'of')} ${PARTY}`
    ui.win(WIN.x, WIN.y, WIN.w, WIN.h, { title, alpha: 1, border: RANGE.accent, top: '#241540', bottom: RANGE.back })
    neonButton(ui, { x: 42, y: 46, w: 120, h: 22 }, 'Свои герои', () => this.setTab(false), { active: !trial })
    neonButton(ui, { x: 166, y: 46, w: 120, h: 22 }, 'Пробные герои', () => this.setTab(true), { active: trial })
    ui.closeBtn(WIN.x + WIN.w - 30, WIN.y + 8, () => this.leave())
    own.forEach((key, i) => {
      heroCard(ui, c, rangeKit(game, key), 440 + 34 * i, 32, 30)
    })
    if (trial) this.drawLent(c, own)
    else charGrid(ui, this, c, this.heroes(), own, 'настоящие отряды не меняются')
    const hints: Hint[] = [
      ['←↑↓→', 'выбор'],
      ['Enter', trial ? 'взять' : 'взять или убрать'],
      ...(trial ? ([['Q/E', 'уровень']] as const) : []),
      ['Tab', trial ? 'свои' : 'пробные'],
      ['Esc', t('готово', 'done')],
    ]
    ui.hints(hints, W / 2, HGT - 22, { align: 'center' })
  }

  private drawLent(c: Context, own: readonly string[]): void {
    const { ui, game, tsc } = this
    const heroes = this.lent()
    const { trialLvl } = rangeOf(game)
    const told = t(
      `Уровень ${trialLvl}. Без реликвий и конусов, Эйдолоны 0.`,
      `Level ${trialLvl}. No relics, no cones, no Eidolons.`,
    )
    ui.text(told, GRID.x, GRID.y + GRID.rows * STEP_Y + 5, { size: 11, col: RANGE.changed })
    if (!heroes.length) {
      return ui.text('Все герои игры уже есть в ростере.', W / 2, 220, { size: 13, align: 'center', col: RANGE.dim })
    }
    const rows = Math.ceil(heroes.length / GRID.cols)
    const first = GRID.cols * ui.listTop(tsc, Math.floor(this.tsel / GRID.cols), rows, GRID.rows)
    ui.wheelZone(GRID.x, GRID.y, GRID.cols * STEP_X, GRID.rows * STEP_Y, (step) => {
      tsc.top = (tsc.top ?? 0) + step
    })
    heroes.slice(first, first + GRID.cols * GRID.rows).forEach((kit, i) => {
      this.drawHero(c, kit, first + i, i, own.indexOf(trialKey(kit)) + 1)
    })
    if (rows > GRID.rows) {
      ui.scrollBar(GRID.x + GRID.cols * STEP_X + 1, GRID.y, GRID.rows * STEP_Y - GRID.gap, tsc, rows, GRID.rows)
    }
  }

  private drawHero(c: Context, kit: string, i: number, at: number, place: number): void {
    const { ui } = this
    const [x, y] = [GRID.x + STEP_X * (at % GRID.cols), GRID.y + STEP_Y * Math.floor(at / GRID.cols)]
    const { name, path, elem } = CHARS[kit]
    const chosen = i === this.tsel
    cell(ui, { x, y, w: GRID.w, h: GRID.h }, chosen, chosen ? RANGE.accent : RANGE.edge)
    heroCard(ui, c, kit, x + 6, y + 8, 48)
    ui.text(name, x + 60, y + 10, { size: 11, bold: true, col: chosen ? RANGE.accent : RANGE.light, within: 68, stop: true })
    Gfx.pathIcon(c, path, x + 60, y + 34, 16, RANGE.light)
    Gfx.elemIcon(c, elem, x + 88, y + 42, 8)
    if (place) ui.text(`${place}`, x + GRID.w - 10, y + 38, { size: 18, bold: true, align: 'right', col: RANGE.changed })
    ui.hit(x, y, GRID.w, GRID.h, () => {
      if (chosen) return this.toggle(trialKey(kit))
      this.tsel = i
      ui.sfx('select')
    })
  }

  private setTab(trial: boolean): void {
    this.trial = trial
    this.ui.sfx('select')
  }

  /** Takes a hero into the team, or out of it. */
  toggle(key: string | undefined): void {
    this.ui.sfx(key && rangeOwnToggle(this.game, key) ? 'select' : 'deny')
  }

  close(): void {
    this.ui.drop(this)
  }

  private leave(): void {
    this.close()
    this.ui.sfx('cancel')
  }

  key(key: Key | undefined, code: string): void {
    const { ui, trial } = this
    if (key === 'back') this.leave()
    else if (code === 'Tab') this.setTab(!trial)
    else if (trial) this.lentKey(key, code)
    else if (key === 'ok') this.toggle(this.heroes()[this.sel])
    else charGridKey(ui, this, key, this.heroes().length)
  }

  private lentKey(key: Key | undefined, code: string): void {
    const { ui, game } = this
    const heroes = this.lent()
    if (!heroes.length) return
    if (code === 'KeyQ' || code === 'KeyE') {
      rangeTrialLvl(game, code === 'KeyE' ? 1 : -1, ui.held.some(isShiftCode))
      ui.sfx('select')
    } else if (key === 'ok') this.toggle(trialKey(heroes[this.tsel]))
    else if (isDirection(key)) {
      const step = { left: -1, right: 1, up: -GRID.cols, down: GRID.cols }[key]
      this.tsel = clamp(this.tsel + step, 0, heroes.length - 1)
      ui.sfx('select')
    }
  }
}

export function openRangeOwn(ui: UI): Screen {
  return ui.push(new RangeOwn(ui, ui.game!))
}
