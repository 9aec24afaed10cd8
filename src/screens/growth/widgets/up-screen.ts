// What the screens of a hero's and of a cone's level do alike: choosing books, aiming at a level, ascending.
import type { Context } from '../../../art/canvas.ts'
import { clamp } from '../../../core/math.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { setUpQuick, upQuick } from '../../../world/growth/hero-levels.ts'
import type { Items } from '../../../world/growth/material-lines.ts'
import type { AscCost, AscInfo, ExpBook, Progress, UpPlan } from '../../../world/growth/plan.ts'
import { MAX_LVL } from '../../../world/levels.ts'
import { ascensionForm, type Grower, manualForm, quickForm, shownLevel } from './forms.ts'
import type { UpPanelSpec, UpStats } from './panel-spec.ts'
import { aged, type Floating } from './parts.ts'
import { ascensionShortage, fetchShort, meetShortage, needAccountLevel, planShortage } from './shortage.ts'
import { upNoCredits, upSource } from './sources.ts'

export type Form = 'quick' | 'ascension' | 'manual'

export interface UpKind {
  kind: 'hero' | 'cone'
  /** The item to name when experience is short. */
  bestBook: string
  /** Said when nothing is chosen, and when there is nothing to choose. */
  chooseSome: string
  noBooks: string
}

/** The rules of the game, for the one who grows as it is now. */
export interface Subject extends Grower {
  /** The roster key, if it is a hero. */
  hero?: string
  books: ExpBook[]
  ascInfo: AscInfo
  /** Experience that is still of use below the cap. */
  toCap: number
  /** The highest level that the account level allows. */
  limit: number
  stats(): UpStats
  statsAt(level: number, phase?: number): UpStats
  after(gain: number): Progress
  credits(gain: number): number
  plan(target: number): UpPlan
  reach(): number
  defaultTarget(): number
  /** What an ascension to this phase brings. */
  ascensionLines(to: number): string[]
}

type Panel = Omit<UpPanelSpec, 'now'>

const TARGET_STEPS: Partial<Record<Key, number>> = { left: -1, right: 1, up: 10, down: -10 }

/** The cost of the ascension that is waited for. */
const dueCost = ({ ascInfo }: Subject): AscCost | null => (ascInfo.atCap ? ascInfo.cost : null)

export abstract class UpScreen implements Screen {
  readonly full = true
  readonly asks = true
  /** How many of each book are chosen by hand. */
  picks: Items = {}
  slot = 0
  fx: Floating | undefined
  /** The level that the quick mode aims at; the default is taken when it is next needed. */
  target: number | undefined
  quick: boolean
  readonly draw: Screen['draw']
  /** The ascension to which the last books have led: the button that took them pays for it now. */
  private due: object | undefined

  readonly ui: UI
  readonly game: Game
  private readonly own: UpKind

  constructor(ui: UI, game: Game, own: UpKind) {
    this.ui = ui
    this.game = game
    this.own = own
    this.quick = upQuick(game, own.kind)
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  protected abstract paint(c: Context): void
  protected abstract subject(): Subject
  // The three steps, called when nothing is short: each pays, and tells the outcome.
  protected abstract apply(): void
  protected abstract applyPlan(target: number): void
  protected abstract ascend(): void

  instead(): object | undefined {
    return this.due
  }

  books(): ExpBook[] {
    return this.subject().books
  }

  gain(): number {
    return this.books().reduce((sum, { id, exp }) => sum + (this.picks[id] ?? 0) * exp, 0)
  }

  plan(): UpPlan {
    return this.subject().plan(this.aim())
  }

  /** A screen opened above this one may have raised the level past the target. */
  private aim(): number {
    const who = this.subject()
    if (this.target === undefined || this.target <= who.lvl) this.target = who.defaultTarget()
    return this.target
  }

  protected form(): Form {
    const who = this.subject()
    if (this.quick && who.lvl < MAX_LVL) return 'quick'
    return dueCost(who) ? 'ascension' : 'manual'
  }

  /** Nothing stays chosen that has been spent elsewhere meanwhile. */
  protected tidy(): void {
    for (const { id, have } of this.books()) if (this.picks[id] > have) this.picks[id] = have
  }

  // What the player does

  setQuick(): void {
    this.quick = !this.quick
    setUpQuick(this.game, this.own.kind, this.quick)
    this.startOver()
  }

  protected startOver(): void {
    this.picks = {}
    this.target = undefined
    this.ui.sfx('select')
  }

  moveTarget(step: number): void {
    const { lvl, limit } = this.subject()
    const from = this.aim()
    const to = clamp(from + step, lvl + 1, Math.max(lvl + 1, limit))
    if (limit <= lvl || to === from) return refuse(this.ui)
    this.target = to
    this.ui.sfx('select')
  }

  adjust(index: number, step: number): void {
    const { books, toCap } = this.subject()
    const { id, have } = books[index]
    const count = (this.picks[id] ?? 0) + step
    this.slot = index
    if (count < 0 || (step > 0 && (count > have || this.gain() >= toCap))) return refuse(this.ui)
    this.picks[id] = count
    this.ui.sfx('select')
  }

  act(): void {
    this.tidy()
    const { ui, game } = this
    const [form, who, gain] = [this.form(), this.subject(), this.gain()]
    if (form === 'quick') this.quickAct()
    else if (form === 'ascension') this.ascAct()
    else if (who.lvl >= who.cap) refuse(ui)
    else if (!gain) refuse(ui, this.own.chooseSome)
    else if (game.state.credits < who.credits(gain)) upNoCredits(ui)
    else {
      this.apply()
      if (this.form() === 'ascension') this.due = {}
    }
  }

  quickAct(): void {
    const plan = this.plan()
    const shortage = planShortage(this.ui, plan, this.own.bestBook)
    if (shortage) meetShortage(this.ui, this.subject().hero, shortage)
    else this.applyPlan(plan.target)
  }

  ascAct(): void {
    const { ui } = this
    const { ascInfo, hero } = this.subject()
    const shortage = ascensionShortage(ascInfo)
    if (ascInfo.why === 'tl' && ascInfo.cost) refuse(ui, `${needAccountLevel(ascInfo.cost.tl)}.`)
    else if (shortage) meetShortage(ui, hero, shortage)
    else {
      this.due = undefined
      this.ascend()
    }
  }

  /** What is to be fetched first: an item, or "credits". */
  quickItem(): string | undefined {
    const { ui, game } = this
    const { bestBook } = this.own
    const who = this.subject()
    if (this.quick) return planShortage(ui, this.plan(), bestBook)?.id
    if (dueCost(who)) return ascensionShortage(who.ascInfo)?.id
    return game.state.inv.items[bestBook] ? undefined : bestBook
  }

  quickGet(): void {
    fetchShort(this.ui, this.subject().hero, this.quickItem())
  }

  /** The keys of the panel. */
  key(key: Key | undefined, code: string): void {
    const form = this.form()
    if (key === 'back') this.ui.pop()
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

  protected panel(): UpPanelSpec {
    this.tidy()
    const [form, who] = [this.form(), this.subject()]
    const cost = dueCost(who)
    const spec = form === 'quick' ? this.quickPanel(who) : cost ? this.ascensionPanel(who, cost) : this.manualPanel(who)
    if (form !== 'quick' && this.slot >= spec.slots.length) this.slot = 0
    return { ...spec, now: who.stats(), sel: this.slot, toggle: { on: this.quick, fn: () => this.setQuick() } }
  }

  private manualPanel(who: Subject): Panel {
    const { books, toCap } = who
    const gain = this.gain()
    const after = who.after(gain)
    const choice = { books, picks: this.picks, gain, after, toCap, credits: who.credits(gain) }
    return {
      ...manualForm(this.ui, who, { ...choice, last: who.lvl >= MAX_LVL, act: () => this.act() }),
      then: who.statsAt(after.lvl),
      onSlot: (index, step) => this.adjust(index, step),
      note: books.some(({ have }) => have) ? undefined : this.own.noBooks,
    }
  }

  private quickPanel(who: Subject): Panel {
    const plan = this.plan()
    const form = quickForm(this.ui, who, {
      plan,
      reach: who.reach(),
      limit: who.limit,
      book: this.own.bestBook,
      move: (step) => this.moveTarget(step),
      act: () => this.quickAct(),
    })
    return {
      ...form,
      then: who.statsAt(shownLevel(plan), plan.ascTo),
      onSlot: (index) => upSource(this.ui, who.hero, form.slots[index].id),
    }
  }

  private ascensionPanel(who: Subject, cost: AscCost): Panel {
    const form = ascensionForm(this.ui, who.lvl, who.ascInfo, cost, () => this.act())
    return {
      ...form,
      then: who.statsAt(who.lvl, cost.to),
      lines: who.ascensionLines(cost.to),
      onSlot: (index) => {
        this.slot = index
        upSource(this.ui, who.hero, form.slots[index].id)
      },
    }
  }
}
