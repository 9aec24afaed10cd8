// The teams of a stage: up to four heroes for each of its nodes, and a cacophony for each.
import type { Context } from '../../../art/canvas.ts'
import { extend } from '../../../core/extend.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { drelm, drelmSeason, drelmStage, drelmStars } from '../season.ts'
import { drelmClearRows, drelmLoadRecord, drelmLoadSquad, drelmSwapRows, drelmTeams, drelmToggle } from '../teams.ts'
import { TUN } from '../tuning.ts'
import type { DrelmStage } from '../types.ts'
import { openDrelmCaco } from './cacophony.ts'
import { drawTerrace, ROMAN, TALE } from './marks.ts'
import { openDrelmNode } from './node.ts'
import { openDrelmSure } from './question.ts'
import { drelmStartRun } from './run.ts'
import { drawSide, GRID, heroesOf, nextFilter, SQUADS_SHOWN } from './team-heroes.ts'
import { drawNodes } from './team-nodes.ts'

/**
 * Holds the state of the team screen and turns clicks and keys into changes of the stage's teams.
 * Painting goes from paint to the side panel, the header, the goals and the node rows, which read
 * this object and call its methods back. The teams aren't stored here: the functions of teams.ts
 * change them, and the getter asks for them anew. The edited node, the tab, the filter and the
 * selections are the state shared by all the drawing code. Mouse and keyboard end in the same
 * methods, so sounds and refusals agree.
 */
const LEFT = 204
const RIGHT = 634
const TITLE_W = 248

export class TaleTeam implements Screen {
  readonly name = 'tale team'
  readonly full = true
  readonly drelm = true
  /** The node whose team is chosen. */
  node = 0
  /**
   * Index into the filtered and ordered hero list, not a hero key, so it can point at another hero
   * when the filter, the order or the node changes.
   */
  sel = 0
  tab: 'list' | 'squads' = 'list'
  filter = 0
  /** The lowest levels first. */
  asc = false
  /** The chosen squad. */
  ssel = 0
  sc: ScrollState = { top: 0 }
  readonly draw: Screen['draw']
  readonly ui: UI
  readonly game: Game
  readonly stage: DrelmStage
  private readonly close: (() => void) | undefined
  /** Who passes the filter. */
  readonly heroes: () => string[]

  constructor(ui: UI, game: Game, stage: DrelmStage, close?: () => void) {
    this.ui = ui
    this.game = game
    this.stage = stage
    this.close = close
    // The callback reads node, filter and asc from this object whenever it runs, so those fields
    // need no passing on.
    this.heroes = kept(ui, () => heroesOf(this))
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  /**
   * Asks the mode's record on each access, so a swap, a clearing or a loaded squad needs no update
   * of this object.
   */
  get teams(): string[][] {
    return drelmTeams(this.game, this.stage.n)
  }

  private paint(c: Context): void {
    const { ui } = this
    // The list may have become shorter since the last drawing, for instance when 'rec' follows a
    // change of node. A selection of 9 in a list of 6 becomes 5, and an empty list gives 0 rather
    // than -1. This has to come before drawSide, which uses the selection for the scroll position
    // and the white border.
    this.sel = clamp(this.sel, 0, Math.max(0, this.heroes().length - 1))
    drawTerrace(ui, c, 0.74)
    drawSide(this, c)
    this.drawTop()
    this.drawGoals()
    drawNodes(this, c)
    ui.button(LEFT, 404, 208, 28, 'Описание персонажа', () => this.describe())
    ui.button(LEFT + 216, 404, 214, 28, 'Войти в историю', () => this.start(), { bold: true, active: true })
    ui.hints(
      [
        [t('Стрелки', 'Arrows'), 'Выбор'],
        ['Enter', 'Взять'],
        ['Tab', 'Ряд'],
        ['C', 'Какофония'],
        ['D', 'Подробнее'],
        ['F', 'Войти'],
        ['Esc', 'Назад'],
      ],
      320,
      448,
      { align: 'center' },
    )
  }

  private drawTop(): void {
    const { ui, game, stage } = this
    const { name, whim } = drelmSeason(game)
    const title = `${name} (${ROMAN[stage.n - 1]})`
    // A title wider than 248 at size 15 is set at 13, and `within` still bounds it.
    const size = ui.measure(title, 15, true, true) > TITLE_W ? 13 : 15
    ui.text(title, LEFT, 10, { size, bold: true, serif: true, col: C.gold, within: TITLE_W })
    // Undefined until the stage has a result. A `quick` record was credited from the last season,
    // so its button is disabled just like a missing one.
    const record = drelm(game).st[stage.n]
    ui.button(LEFT + 254, 8, 146, 22, 'Использованный отряд', () => this.loadRecord(), {
      size: 10,
      disabled: !record || record.quick,
      spends: true,
    })
    ui.closeBtn(RIGHT - 22, 8, () => ui.pop())
    ui.text(this.recordText(), LEFT, 33, { size: 11, col: C.sub, within: RIGHT - LEFT })
    ui.barredBox(LEFT, 49, RIGHT - LEFT, 70, TALE.dim)
    ui.text(`Нелепость: ${whim.name}`, LEFT + 8, 55, { size: 11, bold: true, col: TALE.blue })
    linesOf(ui, whim.text, RIGHT - LEFT - 16, 4, { size: 10 }).forEach((line, i) => {
      ui.text(line, LEFT + 8, 70 + 12 * i, { size: 10 })
    })
  }

  /**
   * Tells three cases apart: no record, one credited from the last season, and one that was
   * played. Only the last lists the node scores, numbered from 1.
   */
  private recordText(): string {
    const record = drelm(this.game).st[this.stage.n]
    if (!record) return 'Результата пока нет'
    if (record.quick) return 'Засчитан на 3★ по прошлому сезону'
    const nodes = record.nodes.map((score, i) => ` · ${inLang('Узел')} ${i + 1}: ${fmt(score)}`)
    return `${t('Очки', 'Score')} ${fmt(record.best)}${nodes.join('')}`
  }

  private drawGoals(): void {
    const { ui, game, stage } = this
    const clear = !!drelm(game).st[stage.n]?.clear
    const goal = `${t('Цель', 'Goal')}: ${fmt(TUN.clear)}${clear ? t(' взята', ' reached') : ''}`
    ui.text(goal, LEFT, 124, { size: 11, bold: true, col: clear ? C.ok : C.cream })
    // May be more than the stage earned itself, since drelmStars gives all three once a later
    // stage has them all. The marks light up from the left: 2 lights the first two.
    const stars = drelmStars(game, stage.n)
    TUN.stars.forEach((least, i) => {
      const x = LEFT + 178 + 88 * i
      ui.starMark(x, 130, 7, i < stars)
      ui.text(fmt(least), x + 12, 124, { size: 11, col: i < stars ? TALE.gold : C.sub })
    })
    ui.text('Состав отряда', LEFT, 144, { bold: true, serif: true, size: 13, col: TALE.pale })
    ui.button(RIGHT - 190, 142, 116, 20, 'Поменять ⇅', () => this.swap(), { size: 11 })
    ui.button(RIGHT - 70, 142, 70, 20, 'Сброс', () => this.askToClear(), { size: 11 })
  }

  edit(node: number): void {
    this.node = node
    this.ui.sfx('select')
  }

  setTab(tab: TaleTeam['tab']): void {
    this.tab = tab
    this.ui.sfx('select')
  }

  /**
   * Puts the hero into the edited team or takes it out, as drelmToggle decides. A falsy result
   * means the team is full and nothing is announced but the refusal.
   */
  toggle(key: string | undefined): void {
    const { ui, game, stage, node } = this
    if (!key) return
    const done = drelmToggle(game, stage.n, node, key)
    if (!done) return refuse(ui, 'В отряде не больше четырёх героев.')
    ui.sfx('select')
    // Compared with null, since a move from the first node gives 0, which a plain truth test would
    // miss. The toast counts nodes from 1.
    if (done.moved !== null) ui.toast(t(`Перенесён из узла ${done.moved + 1}`, `Moved from node ${done.moved + 1}`))
  }

  private swap(): void {
    drelmSwapRows(this.game, this.stage.n)
    this.ui.sfx('confirm')
  }

  private askToClear(): void {
    const { ui, game, stage } = this
    // Nothing is cleared until the question runs this callback; both rows then go at once.
    openDrelmSure(ui, 'Сброс отрядов', 'Очистить оба ряда состава?', 'Очистить', () => {
      drelmClearRows(game, stage.n)
      ui.sfx('cancel')
    })
  }

  private loadRecord(): void {
    const { ui, game, stage } = this
    // The U key gets here even while the button is disabled, so the refusal is needed as well.
    if (!drelmLoadRecord(game, stage.n)) return refuse(ui, 'У этого этапа ещё нет результата.')
    ui.sfx('confirm')
  }

  loadSquad(i: number): void {
    const { ui, game, stage, node } = this
    // Set before the loading, so an empty squad is highlighted too, although it is refused and the
    // team stays.
    this.ssel = i
    if (!drelmLoadSquad(game, stage.n, node, i)) return refuse(ui, 'Этот отряд пуст.')
    ui.sfx('confirm')
  }

  private describe(): void {
    // With the squads showing there is no selected hero, so the first one of the edited team is
    // described. Either lookup gives undefined when empty, which leads to the refusal.
    const key = this.tab === 'list' ? this.heroes()[this.sel] : this.teams[this.node][0]
    if (key) this.ui.openChars(key)
    else refuse(this.ui)
  }

  private start(): void {
    drelmStartRun(this.ui, this.stage.n, this.close)
  }

  /**
   * Keyed by the physical key code, so the letters work in any keyboard layout. This initialiser
   * runs before the constructor body has set ui, game and stage; that is fine because the arrows
   * read them only when a key is pressed.
   */
  private readonly shortcuts: Readonly<Record<string, (() => void) | undefined>> = {
    // Flips between 0 and 1, which holds only for stages of two nodes.
    Tab: () => this.edit(1 - this.node),
    KeyF: () => this.start(),
    KeyC: () => openDrelmCaco(this.ui, this.stage.n, this.node),
    KeyD: () => openDrelmNode(this.ui, this.stage.n, this.node),
    KeyT: () => this.setTab(this.tab === 'list' ? 'squads' : 'list'),
    KeyU: () => this.loadRecord(),
    KeyX: () => this.swap(),
    Delete: () => this.askToClear(),
    KeyI: () => this.describe(),
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    // Shortcuts come first and work on both tabs; only what they leave over reaches the list or
    // the squads.
    const shortcut = this.shortcuts[code]
    if (shortcut) shortcut()
    else if (key === 'back') ui.pop()
    else if (this.tab === 'squads') {
      if (key === 'ok') this.loadSquad(this.ssel)
      else if (key === 'up' || key === 'down') {
        // Wraps round at both ends. Going up adds 11 instead of taking 1 away, as the remainder of
        // -1 would be negative: from squad 0 it gives 11.
        this.ssel = (this.ssel + (key === 'down' ? 1 : SQUADS_SHOWN - 1)) % SQUADS_SHOWN
        ui.sfx('select')
      }
    } else {
      const heroes = this.heroes()
      // Without heroes the upper bound for the clamp would be -1.
      if (!heroes.length) return
      if (key === 'ok') this.toggle(heroes[this.sel])
      else if (isDirection(key)) {
        const step = { left: -1, right: 1, up: -GRID.cols, down: GRID.cols }[key]
        // Stops at the ends instead of wrapping. Down from hero 9 of 12 aims at 13 and lands on
        // 11, and up from 2 lands on 0.
        this.sel = clamp(this.sel + step, 0, heroes.length - 1)
        ui.sfx('select')
      }
    }
  }

  /** Goes on to the next kind of heroes. */
  turnFilter(): void {
    this.filter = nextFilter(this.filter)
    // The old index would mean an unrelated hero in the new list. turnOrder keeps the index, so
    // there the place stays and the hero changes.
    this.sel = 0
    this.ui.sfx('select')
  }

  turnOrder(): void {
    this.asc = !this.asc
    this.ui.sfx('select')
  }
}

const team = extend(UI, {
  /** The teams of stage `n`; `close` goes on to its run. */
  openDrelmTeam(n: number, close?: () => void): void {
    const stage = this.game && drelmStage(this.game, n)
    // Without a game, or with a number that has no stage, nothing opens and `close` is not called.
    if (this.game && stage) this.push(new TaleTeam(this, this.game, stage, close))
  },
})

type Team = typeof team
/**
 * Tells the type checker about the method that extend adds to UI at run time; both halves are
 * needed.
 */
declare module '../../../shell/ui.ts' {
  interface UI extends Team {}
}
