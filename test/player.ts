// Somebody who plays: reads what is on show, and answers with keys. Knows no more than the screen and the map tell.
import type { BattleUnit } from '../src/battle/unit.ts'
import { build, startTurns } from '../src/shell/puzzles/flow.ts'
import type { UI } from '../src/shell/ui.ts'
import type { FieldEnt } from '../src/world/field.ts'
import { DIRS, type Dir, type MarkOf, type Tile } from '../src/world/map-def.ts'
import { MAPS } from '../src/world/tables.ts'

const KEYS: Readonly<Record<Dir, string>> = { up: 'ArrowUp', down: 'ArrowDown', left: 'ArrowLeft', right: 'ArrowRight' }
const ALL_DIRS = Object.keys(DIRS) as Dir[]
const FRAME = 1 / 30

const keyOf = ({ x, y }: Tile): string => `${x},${y}`
const next = ({ x, y }: Tile, dir: Dir): Tile => ({ x: x + DIRS[dir][0], y: y + DIRS[dir][1] })

const stopsOf = ({ to, lift = [] }: MarkOf<'exit'>): string[] => [...(to ? [to] : []), ...lift.map(([stop]) => stop)]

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

export class Player {
  readonly ui: UI
  readonly habits: Habits
  private way: Dir[] = []
  private task = ''
  /** What was tried for this task, by its place. */
  private tried = new Set<string>()
  private line: unknown

  constructor(ui: UI, habits: Habits) {
    this.ui = ui
    this.habits = habits
  }

  private get game() {
    return this.ui.game!
  }

  private say(what: string): void {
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

  private hold(dir: Dir): void {
    const code = KEYS[dir]
    if (this.ui.held.includes(code)) return
    this.letGo()
    this.send('keydown', code)
  }

  private letGo(): void {
    for (const code of this.ui.held) this.send('keyup', code)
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
      const asksForEnter = screen === 'disc' || (pending?.type === 'ui' && pending.ui === 'name')
      this.press(asksForEnter ? 'Enter' : 'Escape')
    }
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
    const place = MAPS[this.game.objTarget()?.map ?? '']?.name.split(': ').at(-1)
    const stop = labels.indexOf(place ?? '')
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

  // The field

  private explore(): void {
    const { game } = this
    const target = game.objTarget()
    const task = `${game.map.id} ${game.state.obj}`
    if (task !== this.task) {
      this.task = task
      this.tried.clear()
      this.way = []
      this.say(`→ ${game.state.obj}`)
    }
    if (!this.way.length && !this.plan(target?.map, target?.mark)) throw new Error(`Nothing leads to "${game.state.obj}"`)
    const [dir] = this.way
    if (dir) this.step(dir)
  }

  private step(dir: Dir): void {
    const { game } = this
    const from = keyOf(game.player)
    this.hold(dir)
    for (let i = 0; i < 12 && !game.busy() && keyOf(game.player) === from; i++) this.habits.pass(FRAME)
    if (keyOf(game.player) === from) this.way = []
    else this.way.shift()
    if (!this.way.length) this.letGo()
  }

  /** Finds the way to the task, or to what bars it, or to anything that wasn't tried yet. */
  private plan(map?: string, mark = ''): boolean {
    const { ents, id, marks } = this.game.map
    const stop = this.nextMap(map)
    const goals =
      map === id ? (marks[mark] ?? []) : ents.filter((ent) => ent.kind === 'exit' && stopsOf(ent.def).some((to) => to === stop))
    if (this.goTo(goals)) return true
    for (const tile of this.tilesOn(this.path(goals, true))) {
      const bar = this.solidAt(tile)
      if (bar?.kind === 'span' && this.goTo(ents.filter((ent) => ent.kind === 'marvel' && !this.game.marvelLit(ent)))) return true
      const panels = ents.filter((ent) => bar?.kind === 'gate' && ent.kind === 'prop' && ent.def.magflow === (bar.def.flag ?? ''))
      if (this.goTo(panels)) return true
      if (bar && !this.tried.has(keyOf(bar)) && this.goTo([bar])) return true
    }
    return this.goTo(ents.filter((ent) => this.solidAt(ent) === ent && !this.tried.has(keyOf(ent))))
  }

  /** The first map on the shortest way to another, by the exits that are open; that map itself when there is no such way. */
  private nextMap(goal?: string): string | undefined {
    const { game } = this
    const firsts = new Map<string, string | undefined>([[game.map.id, undefined]])
    for (const [map, first] of firsts) {
      for (const mark of Object.values(MAPS[map]?.marks ?? {})) {
        if (mark.type !== 'exit' || !game.cond(mark.need)) continue
        for (const stop of stopsOf(mark)) if (!firsts.has(stop)) firsts.set(stop, first ?? stop)
      }
    }
    return firsts.get(goal ?? '') ?? goal
  }

  /** Walks towards the nearest of these places. What stands there is turned to and used. */
  private goTo(goals: readonly Tile[]): boolean {
    const { game } = this
    const way = this.path(goals)
    if (!way) return false
    const [dir = game.player.dir] = way
    if (way.length > 1 || !this.solidAt(next(game.player, dir))) {
      this.way = way
      return true
    }
    this.letGo()
    while (game.player.moving) this.habits.pass(FRAME)
    if (game.player.dir !== dir) this.press(KEYS[dir])
    this.tried.add(keyOf(next(game.player, dir)))
    this.press('Space')
    return true
  }

  private solidAt(tile: Tile): FieldEnt | undefined {
    const { game } = this
    return game.map.ents.find((ent) => keyOf(ent) === keyOf(tile) && game.solidEnt(ent) && game.visible(ent))
  }

  private tilesOn(way: readonly Dir[] | null): Tile[] {
    let at: Tile = this.game.player
    return (way ?? []).map((dir) => {
      at = next(at, dir)
      return at
    })
  }

  /** The shortest way to one of the goals; `through` whatever may give way. */
  private path(goals: readonly Tile[], through = false): Dir[] | null {
    const { game } = this
    const ends = new Set(goals.map(keyOf))
    const exits = new Set(game.map.ents.filter(({ kind }) => kind === 'exit').map(keyOf))
    const ways = new Map<string, Dir[]>([[keyOf(game.player), []]])
    const open: Tile[] = [game.player]
    for (let at = open.shift(); at; at = open.shift()) {
      for (const dir of ALL_DIRS) {
        const to = next(at, dir)
        const key = keyOf(to)
        if (ways.has(key)) continue
        const way = [...ways.get(keyOf(at))!, dir]
        if (ends.has(key)) return way
        ways.set(key, way)
        const free = !game.blocked(to.x, to.y) || (through && this.solidAt(to))
        if (free && !exits.has(key)) open.push(to)
      }
    }
    return null
  }
}
