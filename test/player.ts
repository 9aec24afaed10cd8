// Somebody who plays: reads what the screen and the game tell, and answers with keys.
import type { BattleUnit } from '../src/battle/unit.ts'
import type { UI } from '../src/shell/ui.ts'
import type { EntOf, FieldEnt } from '../src/world/field.ts'
import { DIRS, type Dir, type Tile } from '../src/world/map-def.ts'
import { MAPS } from '../src/world/tables.ts'

const KEYS: Readonly<Record<Dir, string>> = { up: 'ArrowUp', down: 'ArrowDown', left: 'ArrowLeft', right: 'ArrowRight' }

const keyOf = ({ x, y }: Tile): string => `${x},${y}`
const next = ({ x, y }: Tile, dir: Dir): Tile => ({ x: x + DIRS[dir][0], y: y + DIRS[dir][1] })

export interface Habits {
  /** Lets this many seconds of the game pass. */
  pass(seconds: number): void
  /** Which answer to give; the first one when absent. */
  choose?(labels: readonly string[], title?: string): number
  /** Seconds that a text is read for. */
  reads?(text: string): number
  /** Skips scenes. */
  skips?: boolean
  /** Only ever uses the first attack. */
  careless?: boolean
  /** Told about everything that happens. */
  tell?(what: string): void
}

/** What stands in the way, and was tried already. */
type Tried = Set<string>

export class Player {
  /** The directions still to go. */
  private way: Dir[] = []
  private goal = ''
  private tried: Tried = new Set()
  private readonly seen = new Set<object>()

  constructor(
    readonly ui: UI,
    readonly habits: Habits,
  ) {}

  private get game() {
    return this.ui.game!
  }

  private tell(what: string): void {
    this.habits.tell?.(what)
  }

  send(type: 'keydown' | 'keyup', code: string): void {
    this.ui.root.dispatchEvent(new KeyboardEvent(type, { code, bubbles: true, cancelable: true }))
  }

  press(code: string, seconds = 1 / 30): void {
    this.letGo()
    this.send('keydown', code)
    this.habits.pass(seconds)
    this.send('keyup', code)
  }

  letGo(): void {
    for (const code of this.ui.held) this.send('keyup', code)
  }

  /** Does whatever comes next. */
  turn(): void {
    const { ui } = this
    const top = ui.top()
    if (ui.mode === 'battle') this.fight()
    else if (ui.mode === 'credits') this.press('Enter')
    else if (top) this.answer(top.name ?? '')
    else if (this.game.pending?.type === 'say') this.read()
    else if (this.game.busy()) this.habits.pass(1 / 30)
    else this.walk()
  }

  private read(): void {
    const { ui, habits } = this
    const line = ui.dlg
    if (!line) return habits.pass(1 / 30)
    if (habits.skips && this.game.skipInfo()) {
      this.press('Tab')
      this.press('Tab')
      return
    }
    const text = line.pages[line.page].join(' ')
    if (!this.seen.has(line.pages[line.page])) {
      this.seen.add(line.pages[line.page])
      this.tell(`${line.name}: ${text}`)
      const seconds = habits.reads?.(text) ?? 0
      if (seconds) habits.pass(seconds)
    }
    this.press('Space')
  }

  private answer(screen: string): void {
    const { pending } = this.game
    if (pending?.type === 'choice') {
      const labels = pending.options.map(([label]) => label)
      const pick = this.pickOption(labels, pending.title)
      this.tell(`[${labels.join(' / ')}] → ${labels[pick]}`)
      this.habits.pass(this.habits.reads?.(labels.join(' ')) ?? 0)
      for (let i = 0; i < pick; i++) this.press('ArrowDown')
      this.press('Enter')
    } else if (pending?.type === 'tut') {
      this.tell(`TIP ${pending.text}`)
      this.habits.pass(this.habits.reads?.(pending.text) ?? 0)
      this.press('Enter')
    } else if (screen.startsWith('cine')) {
      if (this.habits.skips) this.press('Escape')
      else this.habits.pass(0.2)
    } else {
      this.tell(`SCREEN ${screen}`)
      this.press(pending?.type === 'ui' && pending.ui === 'name' ? 'Enter' : 'Escape')
    }
  }

  private pickOption(labels: readonly string[], title?: string): number {
    const target = this.game.objTarget()
    const place = target && MAPS[target.map]?.name.split(': ').at(-1)
    const stop = labels.findIndex((label) => label === place)
    return stop >= 0 ? stop : (this.habits.choose?.(labels, title) ?? 0)
  }

  // Battles

  private fight(): void {
    const { ui, habits } = this
    const { bt, game } = ui
    const battle = game?.battle
    if (!bt) return habits.pass(1 / 30)
    if (bt.result) {
      const { lost, exp, levelUps } = bt.result
      const party = game?.state.party.map((key) => `${key} ${game.state.roster[key]?.hp ?? 'full'}`)
      const ups = levelUps.map(({ key, lvl }) => `${key} ${lvl}`)
      this.tell(lost ? 'LOST' : `WON exp ${exp} ${ups.join(', ')} | ${party}`)
      this.press('Enter')
      return
    }
    if (!ui.takesCommands() || !battle) return habits.pass(1 / 30)
    const u = battle.current!
    habits.pass(habits.reads ? 1.2 : 0)
    if (habits.careless) return this.press('KeyQ')
    const ready = battle.allies.findIndex((ally) => battle.ultReady(ally))
    if (ready >= 0) return this.press(`Digit${ready + 1}`)
    this.aim(u)
    const skill = battle.sp > 1 && battle.sp >= battle.skillCost(u) && !battle.skillLocked(u)
    if (bt.pick !== (skill ? 'skill' : 'basic')) this.press(skill ? 'KeyE' : 'KeyQ')
    this.press('Enter')
  }

  /** Aims at a foe that is weak against the hero's element. */
  private aim(u: BattleUnit): void {
    const { bt, game } = this.ui
    const foes = game!.battle!.living
    const weak = foes.filter((foe) => foe.weak.includes(u.elem) && !foe.broken)
    const target = (weak.length ? weak : foes).reduce((best, foe) => (foe.hp < best.hp ? foe : best))
    for (let i = 0; i < foes.length && bt!.target !== target; i++) this.press('ArrowRight')
  }

  // The field

  private walk(): void {
    const { game } = this
    const target = game.objTarget()
    const goal = `${game.map.id} ${game.state.obj} ${Object.keys(game.state.flags).length}`
    if (goal !== this.goal) {
      this.goal = goal
      this.tried = new Set()
      this.way = []
      this.tell(`GO ${game.state.obj} (${target?.map}:${target?.mark}) from ${game.map.id} ${keyOf(game.player)}`)
    }
    if (!this.way.length && !this.plan(target?.map === game.map.id ? (target.mark ?? null) : null, target?.map)) {
      this.letGo()
      this.habits.pass(0.2)
      return
    }
    const [dir] = this.way
    const from = keyOf(game.player)
    this.hold(dir)
    for (let i = 0; i < 12 && !game.busy() && keyOf(game.player) === from; i++) this.habits.pass(1 / 30)
    if (keyOf(game.player) === from) this.way = []
    else this.way.shift()
    if (!this.way.length) this.letGo()
  }

  private hold(dir: Dir): void {
    const code = KEYS[dir]
    for (const held of this.ui.held) if (held !== code) this.send('keyup', held)
    if (!this.ui.held.includes(code)) this.send('keydown', code)
  }

  /** Finds the way to where the task leads, or to whatever bars it. False when nothing is left to try. */
  private plan(mark: string | null, map?: string): boolean {
    const { game } = this
    const goals: Tile[] = mark ? (game.map.marks[mark] ?? []) : this.exitsTo(map)
    if (this.goOrAct(goals)) return true
    // Something bars the way: it is looked at, and then whatever else may help.
    const barred = this.path(goals, true)
    for (const tile of this.tilesOf(barred ?? [])) {
      const gate = game.map.ents.find((ent) => keyOf(ent) === keyOf(tile) && game.solidEnt(ent) && game.visible(ent))
      if (!gate) continue
      if (gate.kind === 'span') {
        const slabs = game.map.ents.filter((ent): ent is EntOf<'marvel'> => ent.kind === 'marvel' && !game.marvelLit(ent))
        if (this.goOrAct(slabs)) return true
      }
      if (!this.tried.has(keyOf(gate)) && this.goOrAct([gate])) return true
    }
    const others = game.map.ents.filter(
      (ent) => ['lever', 'prop', 'npc'].includes(ent.kind) && game.visible(ent) && !this.tried.has(keyOf(ent)),
    )
    return this.goOrAct(others)
  }

  private exitsTo(map?: string): Tile[] {
    const exits = this.game.map.ents.filter((ent): ent is EntOf<'exit'> => ent.kind === 'exit')
    const there = exits.filter(({ def }) => def.to === map || def.lift?.some(([stop]) => stop === map))
    return there.length ? there : exits
  }

  /** Walks to the nearest of these places, or acts on it when it stands ahead. */
  private goOrAct(goals: readonly Tile[]): boolean {
    const { game } = this
    const way = this.path(goals)
    if (!way) return false
    if (way.length > 1 || !this.standsAt(next(game.player, way[0] ?? game.player.dir))) {
      this.way = way
      // The last step leads into a thing: it is turned to, not entered.
      return way.length > 0
    }
    this.letGo()
    while (game.player.moving) this.habits.pass(1 / 30)
    const [dir = game.player.dir] = way
    const thing = next(game.player, dir)
    if (game.player.dir !== dir) {
      this.hold(dir)
      this.habits.pass(1 / 30)
      this.letGo()
    }
    this.tried.add(keyOf(thing))
    this.press('Space')
    return true
  }

  private standsAt(tile: Tile): FieldEnt | undefined {
    const { game } = this
    return game.map.ents.find((ent) => keyOf(ent) === keyOf(tile) && game.solidEnt(ent) && game.visible(ent))
  }

  private tilesOf(way: readonly Dir[]): Tile[] {
    let at: Tile = this.game.player
    return way.map((dir) => {
      at = next(at, dir)
      return at
    })
  }

  /** The shortest way to one of the goals; `through` passes by everything that could give way. */
  private path(goals: readonly Tile[], through = false): Dir[] | null {
    const { game } = this
    const ends = new Set(goals.map(keyOf))
    const from = new Map<string, Dir[]>([[keyOf(game.player), []]])
    const open: Tile[] = [{ x: game.player.x, y: game.player.y }]
    for (let at = open.shift(); at; at = open.shift()) {
      const way = from.get(keyOf(at))!
      for (const dir of Object.keys(DIRS) as Dir[]) {
        const to = next(at, dir)
        const key = keyOf(to)
        if (from.has(key)) continue
        const goes = [...way, dir]
        if (ends.has(key)) return goes
        const shut = game.blocked(to.x, to.y) && !(through && this.standsAt(to))
        const exit = game.map.ents.some((ent) => ent.kind === 'exit' && keyOf(ent) === key)
        from.set(key, goes)
        if (!shut && !exit) open.push(to)
      }
    }
    return null
  }
}
