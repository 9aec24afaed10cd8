// The part of a player that finds its way: to the objective, and to whatever bars it. Knows no more than the map tells.
import type { FieldEnt } from '../src/world/field.ts'
import type { Game } from '../src/world/game.ts'
import { DIRS, type Dir, type MarkOf, type Tile } from '../src/world/map-def.ts'
import { MAPS } from '../src/world/tables.ts'

export const FRAME = 1 / 30

const ALL_DIRS = Object.keys(DIRS) as Dir[]

export const keyOf = ({ x, y }: Tile): string => `${x},${y}`
const next = ({ x, y }: Tile, dir: Dir): Tile => ({ x: x + DIRS[dir][0], y: y + DIRS[dir][1] })

const stopsOf = ({ to, lift = [] }: MarkOf<'exit'>): string[] => [...(to ? [to] : []), ...lift.map(([stop]) => stop)]

export abstract class Walker {
  protected way: Dir[] = []
  private task = ''
  /** What was tried for this task, by its place. */
  private tried = new Set<string>()

  protected abstract get game(): Game
  protected abstract say(what: string): void
  protected abstract pass(seconds: number): void
  protected abstract hold(dir: Dir): void
  protected abstract letGo(): void
  protected abstract face(dir: Dir): void
  /** Acts on what stands ahead. */
  protected abstract use(): void

  /** Which of a lift's stops leads to the task; -1 for any other question. */
  protected stopAmong(labels: readonly string[]): number {
    return labels.indexOf(MAPS[this.game.objTarget()?.map ?? '']?.name.split(': ').at(-1) ?? '')
  }

  protected explore(): void {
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

  protected step(dir: Dir): void {
    const { game } = this
    const from = keyOf(game.player)
    this.hold(dir)
    for (let i = 0; i < 12 && !game.busy() && keyOf(game.player) === from; i++) this.pass(FRAME)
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
  protected goTo(goals: readonly Tile[]): boolean {
    const { game } = this
    const way = this.path(goals)
    if (!way) return false
    const [dir = game.player.dir] = way
    if (way.length > 1 || !this.solidAt(next(game.player, dir))) {
      this.way = way
      return true
    }
    this.letGo()
    while (game.player.moving) this.pass(FRAME)
    if (game.player.dir !== dir) this.face(dir)
    this.tried.add(keyOf(next(game.player, dir)))
    this.use()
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
  protected path(goals: readonly Tile[], through = false): Dir[] | null {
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
