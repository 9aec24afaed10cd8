// The screen on which a hero takes books, ascends, or climbs to a chosen level in one step.
import type { Context } from '../../../art/canvas.ts'
import { ascCap, expToNext } from '../../../core/growth.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { Game } from '../../../world/game.ts'
import { MAX_LVL } from '../../../world/levels.ts'
import type { Items } from '../rules/material-lines.ts'
import type { AscCost, ExpBook, UpPlan } from '../rules/plan.ts'
import { ascensionForm, type Grower, manualForm, quickForm, shownLevel } from '../widgets/forms.ts'
import type { UpPanelSpec } from '../widgets/panel-spec.ts'
import { aged, cheer, drawFloating, type Floating } from '../widgets/parts.ts'
import { ascShortage, fetchShort, meetShortage, needAccountLevel, planShortage } from '../widgets/shortage.ts'
import { drawHeroStage, HERO_X, NAME_Y } from './stage.ts'

type Form = 'quick' | 'ascension' | 'manual'

const BEST_BOOK = 'exp3'
const TARGET_STEPS: Partial<Record<Key, number>> = { left: -1, right: 1, up: 10, down: -10 }

const HINTS: Record<Form, (ready: boolean) => Hint[]> = {
  quick: () => [
    ['←→', 'Цель ±1'],
    ['↑↓', 'Цель ±10'],
    ['T', 'Тумблер'],
    ['Q/E', 'Герой'],
    ['R', t('Получить', 'Get')],
    ['Enter', 'Повысить'],
  ],
  ascension: (ready) => [
    ['←→', 'Материал'],
    ['Q/E', 'Герой'],
    ['Enter', ready ? 'Возвысить' : 'Подробнее'],
    ['Esc', 'Назад'],
  ],
  manual: () => [
    ['←→', 'Книга'],
    ['↑↓', 'Количество'],
    ['Q/E', 'Герой'],
    ['Enter', 'Повысить'],
    ['Esc', 'Назад'],
  ],
}

export class LevelUpScreen implements Screen {
  readonly name = 'level-up'
  readonly full = true
  upHero: string
  /** How many of each book are chosen by hand. */
  picks: Items = {}
  slot = 0
  fx: Floating | undefined
  /** The level that the quick mode aims at; the default is taken when it is next needed. */
  target: number | undefined
  quick: boolean

  private readonly ui: UI
  private readonly game: Game
  private readonly view: () => { form: Form; spec: UpPanelSpec; short: boolean }

  constructor(ui: UI, game: Game, key: string) {
    this.ui = ui
    this.game = game
    this.upHero = key
    this.quick = game.upQuick('hero')
    this.view = kept(ui, () => ({ form: this.form(), spec: this.panel(), short: !!this.quickItem() }))
  }

  books(): ExpBook[] {
    return this.game.expBooks()
  }

  heroes(): string[] {
    return this.ui.rosterKeys().filter((key) => !this.game.state.roster[key].guest)
  }

  gain(): number {
    return this.books().reduce((sum, { id, exp }) => sum + (this.picks[id] ?? 0) * exp, 0)
  }

  plan(): UpPlan {
    return this.game.planUp(this.upHero, this.aim())
  }

  /** A screen opened above this one may have raised the hero past the target. */
  private aim(): number {
    if (this.target === undefined || this.target <= this.grower().lvl) this.target = this.game.upDefault(this.upHero)
    return this.target
  }

  private grower(): Grower {
    const { lvl, exp } = this.game.state.roster[this.upHero]
    return { lvl, exp, cap: this.game.levelCap(this.upHero), need: expToNext }
  }

  /** The cost of the ascension that the hero waits for. */
  private dueCost(): AscCost | null {
    const { atCap, cost } = this.game.ascInfo(this.upHero)
    return atCap ? cost : null
  }

  private form(): Form {
    if (this.quick && this.grower().lvl < MAX_LVL) return 'quick'
    return this.dueCost() ? 'ascension' : 'manual'
  }

  // What the player does

  setHero(step: number): void {
    const heroes = this.heroes()
    this.upHero = heroes[(heroes.indexOf(this.upHero) + step + heroes.length) % heroes.length]
    this.fx = undefined
    this.startOver()
  }

  setQuick(): void {
    this.quick = !this.quick
    this.game.setUpQuick('hero', this.quick)
    this.startOver()
  }

  private startOver(): void {
    this.picks = {}
    this.target = undefined
    this.ui.sfx('select')
  }

  moveTarget(step: number): void {
    const { lvl } = this.grower()
    const limit = this.game.upLimit(this.upHero)
    const from = this.aim()
    const to = clamp(from + step, lvl + 1, Math.max(lvl + 1, limit))
    if (limit <= lvl || to === from) return this.ui.sfx('deny')
    this.target = to
    this.ui.sfx('select')
  }

  adjust(index: number, step: number): void {
    const { id, have } = this.books()[index]
    const count = (this.picks[id] ?? 0) + step
    this.slot = index
    if (count < 0 || (step > 0 && (count > have || this.gain() >= this.game.expToCap(this.upHero)))) return this.ui.sfx('deny')
    this.picks[id] = count
    this.ui.sfx('select')
  }

  act(): void {
    const { ui, game } = this
    const form = this.form()
    const { lvl, cap } = this.grower()
    if (form === 'quick') this.quickAct()
    else if (form === 'ascension') this.ascAct()
    else if (lvl >= cap) ui.sfx('deny')
    else if (!this.gain()) {
      ui.sfx('deny')
      ui.toast('Выберите книги опыта.')
    } else if (game.state.credits < game.expCredits(this.gain())) ui.upNoCredits()
    else this.apply()
  }

  apply(): void {
    const spent = this.game.useExp(this.upHero, this.picks)
    if (!spent) return this.ui.sfx('deny')
    this.fx = cheer(this.ui, spent)
    this.picks = {}
  }

  quickAct(): void {
    const { ui, game, upHero } = this
    const plan = this.plan()
    const shortage = planShortage(ui, plan, BEST_BOOK)
    if (shortage) return meetShortage(ui, upHero, shortage)
    const before = game.charStats(upHero)
    const paid = game.applyUp(upHero, plan.target)
    if (!paid) return ui.sfx('deny')
    this.target = undefined
    const { ascFrom: from, ascTo: to, pass } = paid
    if (to > from) ui.openAscendResult(upHero, { from, to, cap: ascCap(to), pass }, before)
    else this.fx = cheer(ui, paid)
  }

  ascAct(): void {
    const { ui, game, upHero } = this
    const info = game.ascInfo(upHero)
    if (info.why === 'tl' && info.cost) {
      ui.sfx('deny')
      return ui.toast(`${needAccountLevel(info.cost.tl)}.`)
    }
    const shortage = ascShortage(ui, info)
    if (shortage) return meetShortage(ui, upHero, shortage)
    const before = game.charStats(upHero)
    const result = game.ascend(upHero)
    if (!result) return ui.sfx('deny')
    this.picks = {}
    this.slot = 0
    ui.openAscendResult(upHero, result, before)
  }

  /** What is to be fetched first: an item, or "credits". */
  quickItem(): string | undefined {
    const { ui, game } = this
    if (this.quick) return planShortage(ui, this.plan(), BEST_BOOK)?.id
    if (this.dueCost()) return ascShortage(ui, game.ascInfo(this.upHero))?.id
    return game.state.inv.items[BEST_BOOK] ? undefined : BEST_BOOK
  }

  quickGet(): void {
    fetchShort(this.ui, this.upHero, this.quickItem())
  }

  key(key: Key | undefined, code: string): void {
    this.fx = undefined
    const form = this.form()
    if (code === 'KeyQ' || code === 'KeyE') this.setHero(code === 'KeyQ' ? -1 : 1)
    else if (key === 'back') this.ui.pop()
    else if (code === 'KeyT') this.setQuick()
    else if (code === 'KeyR') this.quickGet()
    else if (key === 'ok') this.act()
    else if (key && form === 'quick') this.moveTarget(TARGET_STEPS[key] ?? 0)
    else if (key === 'left' || key === 'right') {
      const count = this.panel().slots.length
      this.slot = (this.slot + (key === 'left' ? count - 1 : 1)) % count
      this.ui.sfx('select')
    } else if (key && form === 'manual') this.adjust(this.slot, key === 'up' ? 1 : -1)
  }

  tick(dt: number): void {
    this.fx = aged(this.fx, dt)
  }

  // What the player sees

  private panel(): UpPanelSpec {
    const form = this.form()
    const cost = this.dueCost()
    const spec = form === 'quick' ? this.quickPanel() : cost ? this.ascensionPanel(cost) : this.manualPanel()
    if (form !== 'quick' && this.slot >= spec.slots.length) this.slot = 0
    const toggle = { on: this.quick, fn: () => this.setQuick() }
    return { ...spec, now: this.game.charStats(this.upHero), sel: this.slot, toggle }
  }

  private manualPanel(): Omit<UpPanelSpec, 'now'> {
    const { ui, game, upHero, picks } = this
    const [who, books, gain] = [this.grower(), this.books(), this.gain()]
    const after = game.expAfter(upHero, gain)
    const choice = { books, picks, gain, after, toCap: game.expToCap(upHero), credits: game.expCredits(gain) }
    return {
      ...manualForm(ui, who, { ...choice, last: who.lvl >= MAX_LVL, act: () => this.act() }),
      then: game.statsAt(upHero, after.lvl),
      onSlot: (index, step) => this.adjust(index, step),
      note: books.some(({ have }) => have) ? undefined : 'Книг нет. Они в сундуках, магазинах и Плимвар.',
    }
  }

  private quickPanel(): Omit<UpPanelSpec, 'now'> {
    const { ui, game, upHero } = this
    const plan = this.plan()
    const form = quickForm(ui, this.grower(), {
      plan,
      reach: game.upReach(upHero),
      limit: game.upLimit(upHero),
      book: BEST_BOOK,
      move: (step) => this.moveTarget(step),
      act: () => this.quickAct(),
    })
    return {
      ...form,
      then: game.statsAt(upHero, shownLevel(plan), plan.ascTo),
      onSlot: (index) => ui.upSource(upHero, form.slots[index].id),
    }
  }

  private ascensionPanel(cost: AscCost): Omit<UpPanelSpec, 'now'> {
    const { ui, game, upHero } = this
    const { lvl } = this.grower()
    const form = ascensionForm(ui, lvl, game.ascInfo(upHero), cost, () => this.act())
    return {
      ...form,
      then: game.statsAt(upHero, lvl, cost.to),
      lines: [...game.ascUnlocks(upHero, cost.to), ...(cost.to % 2 ? ['Награда: Звёздный пропуск'] : [])],
      onSlot: (index) => {
        this.slot = index
        ui.upSource(upHero, form.slots[index].id)
      },
    }
  }

  draw(c: Context): void {
    const { ui } = this
    const { form, spec, short } = this.view()
    drawHeroStage(ui, c, this.upHero, (step) => this.setHero(step))
    ui.upHeader(c, form === 'ascension' ? 'Возвышение' : 'Повышение уровня')
    ui.button(HERO_X - 80, NAME_Y + 52, 160, 24, 'Быстрое получение', () => this.quickGet(), { disabled: !short })
    ui.keycap(HERO_X + 86, NAME_Y + 58, 'R')
    ui.drawUpPanel(c, spec)
    ui.hints(HINTS[form](!!spec.btn.active), 10, 462, { col: C.cream })
    drawFloating(ui, c, this.fx, HERO_X, NAME_Y - 34)
  }
}
