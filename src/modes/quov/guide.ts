// What the guide knows of the run's worlds: how to get to them, what they pay, and a task of its training.
import type { Game } from '../../world/game.ts'
import { GUIDE_DAILY } from '../../world/guide/daily-table.ts'
import { type GuideRow, inGuide } from '../../world/guide/entries.ts'
import { guidePlace, guideSite } from '../../world/guide/sites.ts'
import { quovClaims, quovFirst, quovReward } from './end.ts'
import { TUN, WORLDS } from './tables.ts'
import type { QuovReward, QuovWorldDef } from './types.ts'
import { quovWorldOpen } from './worlds-open.ts'

/**
 * Offers the run's worlds to the guide as rows, as ornament sources and as the target of a daily
 * task. worldRows builds a row for each world from the live game, so openness and reward are
 * computed anew at each call. The ornament list and the daily task both start from those rows, and
 * the task leads to the first open one.
 */
export interface WorldRow extends GuideRow {
  kind: 'quov'
  w: QuovWorldDef
  /** The first clear is still ahead. */
  first: boolean
  rw: QuovReward
  /** Stamina for a repeat. */
  cost: number
}

export const worldRows = (game: Game): WorldRow[] =>
  WORLDS.map((w) => {
    const [open, first] = [quovWorldOpen(game, w), quovFirst(game, w)]
    // The reward depends on whether the first clear is still ahead, while the cost is TUN.power
    // for each world.
    return { kind: 'quov', id: String(w.id), open, why: w.needText ?? null, w, first, rw: quovReward(w, first), cost: TUN.power }
  })

/**
 * Gives nothing until the quov_open flag is set, even if a world would count as open. After that
 * the order of WORLDS decides which one is taken.
 */
const openWorld = (game: Game): WorldRow | undefined =>
  game.state.flags.quov_open ? worldRows(game).find(({ open }) => open) : undefined

inGuide({
  kind: 'quov',
  object: 'quov_machine',
  section: 'cosmic',
  alert: (game) => !!game.state.flags.quov_open && quovClaims(game).length > 0,
  ornaments(game) {
    const place = guidePlace(guideSite(game, 'quov'))
    // A world without a set pays no ornaments, so its empty array drops it from the list.
    return worldRows(game).flatMap(({ kind, id, open, why, cost, w: { name, title, set } }) =>
      set ? { kind, id, open, why, cost, place, set, name: `${name}: ${title}` } : [],
    )
  },
})

GUIDE_DAILY.push({
  id: 'quov',
  foesIn: 'quov',
  text: 'Победить 5 врагов в Зебрер',
  need: 5,
  pts: 200,
  go: openWorld,
  when: (game) => !!openWorld(game),
})

/**
 * Adds 'quov' to the guide's known kinds by declaration merging.
 */
declare module '../../world/guide/entries.ts' {
  interface GuideKinds {
    quov: true
  }
}
