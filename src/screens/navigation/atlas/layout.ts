// Where the nodes of a world stand: each in its lane, as near as may be to the column of the mission that it hangs from.
import type { AtlasNode } from './model.ts'
import { ATLAS_LANES, type Lane } from './table/atlas.ts'

export interface AtlasChapter {
  ch: string
  lane: Lane
  /** Its first and last column. */
  from: number
  to: number
  first: string
}

export interface AtlasLayout {
  nodes: AtlasNode[]
  pos: Record<string, { col: number; lane: Lane }>
  /** Those that hold nodes, from the top. */
  lanes: Lane[]
  /** From left to right. */
  byLane: Record<Lane, string[]>
  chapters: AtlasChapter[]
  cols: number
}

export function layOut(nodes: AtlasNode[], chapterIds: readonly string[]): AtlasLayout {
  const pos: AtlasLayout['pos'] = {}
  const byLane: AtlasLayout['byLane'] = { adv: [], grobrax: [], comp: [], meet: [] }
  const free: Record<Lane, number> = { adv: 0, grobrax: 0, comp: 0, meet: 0 }
  const place = ({ id, lane }: AtlasNode, wanted: number): void => {
    const col = Math.max(wanted, free[lane])
    pos[id] = { col, lane }
    free[lane] = col + 1
    byLane[lane].push(id)
  }
  for (const node of nodes) if (node.lane === 'grobrax') place(node, 0)
  for (const node of nodes) if (node.lane !== 'grobrax') place(node, pos[node.after ?? '']?.col ?? 0)

  const chapters = chapterIds.flatMap((ch) => {
    const own = nodes.filter((node) => node.ch === ch)
    const cols = own.map(({ id }) => pos[id].col)
    return own.length ? { ch, lane: own[0].lane, from: Math.min(...cols), to: Math.max(...cols), first: own[0].id } : []
  })
  const lanes = ATLAS_LANES.filter((lane) => byLane[lane].length)
  return { nodes, pos, lanes, byLane, chapters, cols: Math.max(...Object.values(free)) }
}
