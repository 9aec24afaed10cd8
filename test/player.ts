// Somebody who plays: reads what is on show, and answers with keys. Knows no more than the screen and the map tell.
import type { BattleUnit } from '../src/battle/unit.ts'
import { build, startTurns } from '../src/shell/puzzles/flow.ts'
import type { UI } from '../src/shell/ui.ts'
import type { Dir } from '../src/world/map-def.ts'
import { Crosser } from './crosser.ts'
import { FRAME } from './walker.ts'

const KEYS: Readonly<Record<Dir, string>> = { up: 'ArrowUp', down: 'ArrowDown', left: 'ArrowLeft', right: 'ArrowRight' }

/** Screens that are answered, and not only closed. */
const ASKS: ReadonlySet<string> = new Set(['name', 'quov_bless', 'quov_curio', 'quov_end'])

export interface Habits {
  /** Lets some seconds of the game pass. */
  pass(seconds: number): void
  /** Which answer to give; the first one when absent. */
  choose?(labels: readonly string[]): number
  /** For how long a text is read, in seconds. */
  reads?(text: string): number
  /** Skips films and scenes. */
  hurries?: boolean
  /** Hears everything that is said and done. */
  tell?(what: string): void
}

export class Player extends Crosser {
  readonly ui: UI
  readonly habits: Habits
  private line: unknown

  constructor(ui: UI, habits: Habits) {
    super()
    this.ui = ui
    this.habits = habits
  }

  protected get game() {
    return this.ui.game!
  }

  protected say(what: string): void {
    this.habits.tell?.(what)
  }

  private read(text: string): void {
    const seconds = this.habits.reads?.(text) ?? 0
    if (seconds) this.habits.pass(seconds)
  }

  private send(type: 'keydown' | 'keyup', code: string): void {
    this.ui.root.dispatchEvent(new KeyboardEvent(type, { code, bubbles: true, cancelable: true }))
  }

  press(code: string): void {
    this.letGo()
    this.send('keydown', code)
    this.habits.pass(FRAME)
    this.send('keyup', code)
  }

  protected hold(dir: Dir): void {
    const code = KEYS[dir]
    if (this.ui.held.includes(code)) return
    this.letGo()
    this.send('keydown', code)
  }

  protected letGo(): void {
    for (const code of this.ui.held) this.send('keyup', code)
  }

  protected pass(seconds: number): void {
    this.habits.pass(seconds)
  }

  protected face(dir: Dir): void {
    this.press(KEYS[dir])
  }

  protected use(): void {
    this.press('Space')
  }

  /** Does the next thing. */
  turn(): void {
    const { ui } = this
    const top = ui.top()
    if (ui.mode === 'battle') this.fight()
    else if (ui.mode === 'credits') this.press('Enter')
    else if (top) this.answer(top.name ?? '')
    else if (this.game.pending?.type === 'say') this.listen()
    else if (this.game.busy()) this.habits.pass(FRAME)
    else this.explore()
  }

  // Scenes

  private listen(): void {
    const { dlg } = this.ui
    if (!dlg) return this.habits.pass(FRAME)
    const page = dlg.pages[dlg.page]
    if (this.line !== page) {
      this.line = page
      this.say(`${dlg.name}: ${page.join(' ')}`)
      if (this.habits.hurries && this.game.skipInfo()) {
        this.press('Tab')
        return this.press('Tab')
      }
      this.read(page.join(' '))
    }
    this.press('Space')
  }

  private answer(screen: string): void {
    const { pending } = this.game
    if (pending?.type === 'choice') {
      const labels = pending.options.map(([label]) => label)
      const picked = this.pick(labels)
      this.say(`[${labels.join(' / ')}] ${labels[picked]}`)
      this.read(labels.join(' '))
      for (let i = 0; i < picked; i++) this.press('ArrowDown')
      this.press('Enter')
    } else if (pending?.type === 'tut') {
      this.say(`(${pending.text})`)
      this.read(pending.text)
      this.press('Enter')
    } else if (pending?.type === 'cine') {
      if (this.habits.hurries) this.press('Escape')
      else this.habits.pass(5 * FRAME)
    } else if (pending?.type === 'ui' && screen === 'magflow') this.connect(pending.id!)
    else {
      this.say(`(${screen})`)
      if (screen === 'lfdispatch') this.shiftCargo((lane, by) => this.push(lane, by))
      const asksForEnter = screen === 'disc' || (pending?.type === 'ui' && ASKS.has(pending.ui))
      // Of several cards it takes another one each time.
      if (screen === 'blessing choice') this.press('ArrowRight')
      this.press(asksForEnter ? 'Enter' : 'Escape')
    }
  }

  private push(lane: string, by: 1 | -1): boolean {
    const from = this.game.laneAt(lane)
    this.press(by > 0 ? 'ArrowRight' : 'ArrowLeft')
    return this.game.laneAt(lane) !== from
  }

  /** Turns the modules of a flow puzzle, one click after another, until the current gets through. */
  private connect(id: string): void {
    const { ui, habits } = this
    const board = ui.top()
    this.say(`(${id})`)
    this.letGo()
    habits.pass(1)
    const turns = startTurns(build(id))
    const modules = ui.hits.filter(({ w, h }) => w === h).slice(-turns.length)
    turns.forEach((left, i) => {
      for (let click = 0; click < left; click++) modules[i].fn(0, modules[i])
    })
    habits.pass(2)
    if (ui.top() === board) throw new Error(`The current doesn't get through ${id}`)
  }

  /** A lift is asked for the place where the task leads. */
  private pick(labels: readonly string[]): number {
    const stop = this.stopAmong(labels)
    return stop < 0 ? (this.habits.choose?.(labels) ?? 0) : stop
  }

  // Battles

  private fight(): void {
    const { ui, habits } = this
    const { bt, game } = ui
    const battle = game?.battle
    if (bt?.result) {
      this.say(bt.result.lost ? 'Lost' : 'Won')
      return this.press('Enter')
    }
    if (!bt || !battle?.current || !ui.takesCommands()) return habits.pass(FRAME)
    this.read('A choice')
    const ready = battle.allies.findIndex((ally) => battle.ultReady(ally))
    if (ready >= 0) return this.press(`Digit${ready + 1}`)
    this.aim(battle.current, battle.living)
    // The last point is kept.
    const pick = battle.sp > 1 ? 'skill' : 'basic'
    if (bt.pick !== pick) this.press(pick === 'skill' ? 'KeyE' : 'KeyQ')
    this.press('Enter')
  }

  /** Aims at the weakest of those that fear the hero's element. */
  private aim({ elem }: BattleUnit, foes: readonly BattleUnit[]): void {
    const fearful = foes.filter((foe) => foe.weak.includes(elem) && !foe.broken)
    const target = (fearful.length ? fearful : foes).reduce((best, foe) => (foe.hp < best.hp ? foe : best))
    for (let i = 0; i < foes.length && this.ui.bt?.target !== target; i++) this.press('ArrowRight')
  }
}
