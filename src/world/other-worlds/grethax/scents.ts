// The tracks that Tovrik finds.
import type { Game } from '../../game.ts'
import { expand, FIELD } from './field-tables.ts'
import type { Place, ScentPathDef } from './types.ts'

const PINK = '#ff9ac8'

export interface ScentView {
  /** The next tiles of the track, the nearest one first; none when the hero is too far away. */
  cells: readonly Place[]
  col: string
  /** Seconds. */
  left: number
}

/** The track that can be followed now. */
function trailNow(game: Game): ScentPathDef | null {
  return game.map.def.trails?.find((trail) => game.cond(trail.if)) ?? null
}

/** Tovrik puts his nose to the ground. */
export function tovrikScan(game: Game): boolean {
  if (!trailNow(game)) {
    game.toast('Товрик здесь ничего не чует.')
    game.sfx('deny')
    return false
  }
  game.scent = { map: game.map.id, until: game.state.time + FIELD.scan }
  game.sfx('select')
  return true
}

/** What he shows while he is on the track. */
export function tovrikCells(game: Game): ScentView | null {
  const { scent, player } = game
  const left = (scent?.until ?? 0) - game.state.time
  if (scent?.map !== game.map.id || left <= 0) return null
  const trail = trailNow(game)
  if (!trail) return null
  const cells = expand(trail.path)
  let nearest = 0
  let least = Number.POSITIVE_INFINITY
  cells.forEach(([x, y], i) => {
    const away = Math.abs(x - player.x) + Math.abs(y - player.y)
    if (away <= least) [nearest, least] = [i, away]
  })
  const shown = least > FIELD.ahead ? [] : cells.slice(nearest, nearest + FIELD.ahead)
  return { cells: shown, col: trail.col ?? PINK, left }
}

declare module '../../game.ts' {
  interface Game {
    /** The track that Tovrik is on; `until` in seconds played. */
    scent?: { map: string; until: number }
  }
}
