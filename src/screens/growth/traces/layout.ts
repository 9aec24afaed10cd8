// Where the nodes of a kit's traces stand on the stage, and which of them an arrow key leads to.
import type { Point } from '../../../shell/ui.ts'
import { type TraceNode, traceNodes } from '../../../world/growth/trace-tree.ts'
import type { Dir } from '../../../world/map-def.ts'

export interface TraceLayout {
  /** By the id of a node, and "root". */
  pos: Readonly<Record<string, Point>>
  edges: readonly (readonly [from: string, to: string, dashed: boolean])[]
  ids: readonly string[]
}

export const AREA = { x: 186, y: 60, w: 248, h: 410 }
export const RAIL_X = 310
export const ABIL_Y = 96
export const ROOT_Y = 154
export const BONUS_Y = { a2: 216, a4: 306, a6: 396 }
export const ABIL_X = { basic: 214, skill: 262, ult: 310, talent: 358, tech: 406 }
const STEP_X = 30
const STEP_Y = 24

/** Stat nodes pair up left and right of the spine, and their branches run outward. */
function layOut(nodes: readonly TraceNode[]): TraceLayout {
  const pos: Record<string, Point> = { root: { x: RAIL_X, y: ROOT_Y } }
  for (const [id, x] of Object.entries(ABIL_X)) pos[id] = { x, y: ABIL_Y }
  for (const [id, y] of Object.entries(BONUS_Y)) pos[id] = { x: RAIL_X, y }
  const edges: [string, string, boolean][] = []
  const branch = (parent: string, dir: number): void => {
    const children = nodes.filter(({ kind, pre = 'root' }) => kind === 'stat' && pre === parent)
    children.forEach(({ id }, i) => {
      const side = dir || (i % 2 ? 1 : -1)
      const row = dir ? i : Math.floor(i / 2)
      pos[id] = { x: pos[parent].x + side * STEP_X, y: pos[parent].y + row * STEP_Y }
      edges.push([parent, id, false])
      branch(id, side)
    })
  }
  for (const start of ['root', ...Object.keys(BONUS_Y)]) branch(start, 0)
  for (const { kind, id, pre } of nodes) if (kind === 'bonus' && pre) edges.push([pre, id, true])
  return { pos, edges, ids: nodes.map(({ id }) => id) }
}

const layouts = new Map<string, TraceLayout>()

export function traceLayout(kit: string): TraceLayout {
  const layout = layouts.get(kit) ?? layOut(traceNodes(kit))
  layouts.set(kit, layout)
  return layout
}

const WAYS: Record<Dir, Point> = { left: { x: -1, y: 0 }, right: { x: 1, y: 0 }, up: { x: 0, y: -1 }, down: { x: 0, y: 1 } }
/** A pixel aside counts as so many ahead. */
const ASIDE = 2.2

/** The nearest node in a direction, if there is one. */
export function nodeToward({ pos, ids }: TraceLayout, from: string, dir: Dir): string | undefined {
  const way = WAYS[dir]
  let best: { id: string; score: number } | undefined
  for (const id of ids) {
    const [dx, dy] = [pos[id].x - pos[from].x, pos[id].y - pos[from].y]
    const along = dx * way.x + dy * way.y
    const score = along + ASIDE * Math.abs(dx * way.y + dy * way.x)
    if (along > 0 && (!best || score < best.score)) best = { id, score }
  }
  return best?.id
}
