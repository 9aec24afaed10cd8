// Entering a map: its rows become tiles and entities, and the hero is placed.
import { extend } from '../../core/extend.ts'
import type { FieldEnt, FieldMap, MarkEnt } from '../field.ts'
import { Game } from '../game.ts'
import type { Dir, FieldEnemyGroup, MapDef, MarkDef, MarkOf, Tile } from '../map-def.ts'
import { MAPS } from '../tables.ts'
import { anchorName, placedKind, readRows, tileKey } from './layout.ts'
import { entAt } from './obstacles.ts'

export interface LoadOptions {
  /** The tile to start at. */
  x?: number | null
  y?: number | null
  /** No map event and no scene on entry. */
  silent?: boolean
}

const facing = (mark: MarkDef): Dir => (mark.dir && mark.dir !== 'fixed' ? mark.dir : 'down')

/** Makes the entities of a map one by one; anchors and chests are numbered as they come. */
function placer(game: Game, id: string, def: MapDef): (ch: string, x: number, y: number) => FieldEnt | null {
  let anchors = 0
  let chests = 0
  return (ch, x, y) => {
    const kind = placedKind(def, ch)
    switch (kind) {
      case 'enemy': {
        const group = game.foesOf(def, ch)
        if (!group) return null
        const home = { x, y, fx: x, fy: y, ox: x, oy: y, hx: x, hy: y }
        return { kind, ch, def: group, ...home, prog: 1, t: game.rng() * 1.5, dir: 'down', chase: false, dead: false }
      }
      case 'anchor': {
        const idx = anchors++
        return {
          kind,
          x,
          y,
          idx,
          key: `${id}:${idx}`,
          // Read each time: the language may change while the map is open.
          get name() {
            return anchorName(def, idx)
          },
        }
      }
      case 'chest': {
        const idx = chests++
        return { kind, x, y, idx, def: def.chests?.[idx] ?? {}, key: `${id}:${idx}` }
      }
      case 'destr':
        return { kind, x, y, key: `${game.cratesOf(def, id)}:${tileKey(x, y)}` }
    }
    const mark = def.marks?.[ch]
    if (!mark || mark.type === 'spawn') return null
    const dir = facing(mark)
    if (mark.visitor === undefined) return { kind: mark.type, x, y, ch, def: mark, dir } as MarkEnt
    const who = game.visitorAt(mark.visitor)
    return who ? { kind: 'npc', x, y, ch, def: { ...(mark as MarkOf<'npc'>), type: 'npc', who, visit: true }, dir } : null
  }
}

/** Where a map begins when nothing else says so. */
function mapStart({ marks, def }: FieldMap): Tile {
  const exit = Object.entries(def.marks ?? {}).find(([ch, mark]) => mark.type === 'exit' && marks[ch])
  return (
    marks.v?.[0] ??
    (def.marks?.s?.type === 'spawn' ? marks.s?.[0] : undefined) ??
    marks.a?.[0] ??
    (exit && marks[exit[0]][0]) ?? { x: 1, y: 1 }
  )
}

/** Gives the map the look that holds now. */
export function dressMap(game: Game): void {
  const def = MAPS[game.map.id]
  const look = def?.looks?.findLast((look) => game.cond(look.if))
  if (game.map.look === look) return
  game.map.look = look
  // Its texts stay those of the table, which the language changes.
  game.map.def = look ? Object.assign(Object.create(def), look) : def
}

/** Whoever stood on a tile finds it again, triggers included: the next tile may lie behind a wall. */
export function canStay(game: Game, { x, y }: Tile): boolean {
  return !game.blocked(x, y) && !entAt(game, x, y, ({ kind }) => kind === 'enemy')
}

/** The nearest tile that is free to stand on, within five tiles. */
export function freeNear(game: Game, x: number, y: number): [x: number, y: number] {
  if (!game.blocked(x, y, true)) return [x, y]
  for (let r = 1; r <= 5; r++) {
    for (let dy = -r; dy <= r; dy++) {
      for (let dx = -r; dx <= r; dx++) {
        const border = Math.abs(dx) === r || Math.abs(dy) === r
        if (border && !game.blocked(x + dx, y + dy, true)) return [x + dx, y + dy]
      }
    }
  }
  return [x, y]
}

/** Puts the hero on a tile, at rest. */
export function placePlayer(game: Game, x: number, y: number): void {
  Object.assign(game.player, { x, y, fx: x, fy: y, ox: x, oy: y, moving: false, prog: 0 })
  game.state.x = x
  game.state.y = y
  game.lastExitTile = null
}

const loading = extend(Game, {
  /** Who sits today in a seat that is kept for visitors. */
  visitorAt(_seat: number): string | null {
    return null
  },

  /** The foes that roam from a mark of a map. */
  foesOf(def: MapDef, ch: string): FieldEnemyGroup | undefined {
    return def.enemies?.[ch]
  },

  /** The name under which broken crates are remembered. */
  cratesOf(_def: MapDef, id: string): string {
    return id
  },

  /** Loads a map and puts the hero on the mark `at`, at the given tile, or where the map begins. */
  loadMap(id: string, at?: string | null, { x, y, silent }: LoadOptions = {}): void {
    const def = MAPS[id]
    if (!def) return
    const ents: FieldEnt[] = []
    const place = placer(this, id, def)
    const put = (ch: string, x: number, y: number): void => {
      const ent = place(ch, x, y)
      if (ent) ents.push(ent)
      if (ent?.kind === 'prop' && ent.def.on) put(ent.def.on, x, y)
    }
    const rows = readRows(def, put)
    this.map = { id, def, ...rows, ents }
    dressMap(this)
    this.state.map = id

    const arrival = at ? rows.marks[at]?.[0] : undefined
    const saved = !arrival && typeof x === 'number' && typeof y === 'number' && x < rows.w && y < rows.h ? { x, y } : null
    if (saved && canStay(this, saved)) placePlayer(this, saved.x, saved.y)
    else {
      const start = arrival ?? saved ?? mapStart(this.map)
      placePlayer(this, ...freeNear(this, start.x, start.y))
      if (saved && this.blocked(this.player.x, this.player.y)) {
        const { x, y } = mapStart(this.map)
        placePlayer(this, ...freeNear(this, x, y))
      }
    }
    if (at) this.lastExitTile = tileKey(this.player.x, this.player.y)
    if (silent) return
    this.emit({ t: 'map', id, name: def.name, music: this.mapMusic(def) })
    const scene = def.onEnter?.find((entry) => this.cond(entry.if) && !(entry.unless && this.state.flags[entry.unless]))
    if (scene) this.runScript(scene.script, { again: true })
  },

  /** The music of a map. The train plays the record that was put on. */
  mapMusic(def: MapDef): string {
    if (def.car && this.state.record) return this.state.record
    if (def.alarm && this.cond(def.alarm.if)) return def.alarm.music
    return def.music ?? ''
  },
})

type Loading = typeof loading
declare module '../game.ts' {
  interface Game extends Loading {}
}
