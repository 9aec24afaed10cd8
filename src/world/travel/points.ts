// What the navigation chart shows of a map: anchors, landings, passages, people with a trade, and where missions lead.
import { DESTINATIONS } from '../../core/content/worlds.ts'
import { centreOf, mapLayout } from '../field/layout.ts'
import { exitDest, npcShown } from '../field/obstacles.ts'
import { npcRole } from '../field/people.ts'
import type { Game } from '../game.ts'
import type { Tile } from '../map-def.ts'
import { MAPS } from '../tables.ts'

export interface NavPoint extends Tile {
  /** "anchor", "landing", "exit", "goal", "quest", or what somebody is there for: "shop", "rumor", a terminal. */
  kind: string
  map: string
  name?: string
  /** Of an anchor: its key, and whether it is activated. */
  key?: string
  on?: boolean
  /** The mark of a landing that lies beside the anchor. */
  landing?: string
  /** Of a landing: its mark. */
  at?: string
  /** Of everything that a mark places. */
  ch?: string
  /** Of a passage. */
  to?: string
  locked?: boolean
  lockText?: string
  who?: string
  shop?: string
  rumor?: string
  /** The main objective, or the target of a quest, is here. */
  goal?: boolean
  quest?: string
  /** This passage leads towards them. */
  route?: boolean
  questRoute?: string
}

/** An anchor this near to a landing stands for both. */
const BESIDE = 3

/** What a mark is on the chart, if anything. */
function markPoint(game: Game, map: string, ch: string): (Pick<NavPoint, 'kind'> & Partial<NavPoint>) | null {
  const mark = MAPS[map].marks![ch]
  if (mark.type === 'exit') {
    const { to } = exitDest(game, mark)
    return { kind: 'exit', to, locked: !game.cond(mark.need), lockText: mark.lockText ?? '' }
  }
  if ((mark.type !== 'npc' && mark.type !== 'prop') || !npcShown(game, mark)) return null
  const role = npcRole(mark)
  const who = mark.type === 'npc' ? (mark.name ?? game.nameOfSpeaker(mark.who ?? '')) : ''
  return role && { who, ...role }
}

/** Marks the point on which a target lies, or adds one. */
function markTarget(
  points: NavPoint[],
  { map, mark, x, y }: { map: string; mark?: string | null; x?: number | null; y?: number | null },
  as: Pick<NavPoint, 'goal' | 'quest'>,
  name: string,
): void {
  if (!mark) return
  const point = points.find(({ ch, at, landing }) => mark === ch || mark === at || mark === landing)
  if (point) Object.assign(point, as)
  else if (typeof x === 'number' && typeof y === 'number') {
    points.push({ kind: as.goal ? 'goal' : 'quest', map, x, y, ch: mark, name, ...as })
  }
}

function markRoute(game: Game, points: NavPoint[], from: string, to: string, as: Pick<NavPoint, 'route' | 'questRoute'>): void {
  const ch = routeExit(game, from, to)
  const exit = ch && points.find((point) => point.kind === 'exit' && point.ch === ch)
  if (exit) Object.assign(exit, as)
}

/** The passage that begins the shortest way to another map. Closed ones count. */
export function routeExit(game: Game, from: string, to: string): string | null {
  if (from === to) return null
  const first = new Map<string, string>([[from, '']])
  for (const [map, begun] of first) {
    for (const [ch, mark] of Object.entries(MAPS[map]?.marks ?? {})) {
      if (mark.type !== 'exit') continue
      const next = mark.lift ? mark.lift.map(([id]) => id) : [exitDest(game, mark).to]
      for (const id of next) {
        if (!id || !MAPS[id] || first.has(id)) continue
        if (id === to) return begun || ch
        first.set(id, begun || ch)
      }
    }
  }
  return null
}

/** Where one can be set down on a map. */
export function landings(game: Game, map: string): NavPoint[] {
  const { anchors = [], marks = {} } = mapLayout(map) ?? {}
  const points = anchors.map(
    ({ x, y, key, name }): NavPoint => ({ kind: 'anchor', map, x, y, key, name, on: game.state.anchors.includes(key) }),
  )
  const found = [...points]
  for (const { at, map: to } of DESTINATIONS) {
    const tile = to === map && marks[at]?.[0]
    if (!tile) continue
    const anchor = found.find(({ x, y }) => Math.abs(x - tile.x) + Math.abs(y - tile.y) <= BESIDE)
    if (anchor) anchor.landing = at
    else points.push({ kind: 'landing', map, ...tile, at, name: 'Точка высадки' })
  }
  return points
}

/** With a quest, its target is shown in place of the tracked one's. */
export function navPoints(game: Game, map: string, errand?: string): NavPoint[] {
  const layout = mapLayout(map)
  if (!layout) return []
  const points = landings(game, map)
  for (const ch of Object.keys(MAPS[map].marks ?? {})) {
    const point = layout.marks[ch] && markPoint(game, map, ch)
    if (point) points.push({ map, ch, ...centreOf(layout.marks[ch]), ...point })
  }

  const goal = game.objTarget()
  if (goal?.map === map) markTarget(points, goal, { goal: true }, 'Цель миссии Rarorezo')
  else if (goal) markRoute(game, points, map, goal.map, { route: true })
  const target = game.questTarget(errand)
  const { quest } = target ?? {}
  if (target?.map === map) markTarget(points, target, { quest }, 'Цель миссии')
  else if (target) markRoute(game, points, map, target.map, { questRoute: quest })
  return points.sort((a, b) => a.x - b.x || a.y - b.y)
}
