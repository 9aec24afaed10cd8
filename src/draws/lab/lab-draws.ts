// Draws on the hidden banner. It has its own passes, counters and log, and touches nothing of the other banners.
import { BANNERS, WARP_POOL } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { wrap } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import type { ResolvedBanner } from '../../world/draws/banners.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { Game } from '../../world/game.ts'
import { addItem } from '../../world/rewards/give.ts'
import { avgLevel } from '../../world/roster/heroes.ts'
import { between, id, listOf, MOST, mapOf, oneOf, orNull, recordLike } from '../../world/saves/checks.ts'
import { ownRecord, type WarpLogEntry } from '../../world/state.ts'

export interface LabBannerState {
  star: string | null
  /** Draws since the last five-star, and since the last four-star or better. */
  pity: { five: number; four: number }
  /** Five-stars drawn on each star. After an even number comes the hero, after an odd one her cone. */
  pair: Record<string, number>
  /** The newest first. */
  log: WarpLogEntry[]
  /** Draws ever made, and the commands that made them. */
  n: number
  batch: number
}

const LAB = 'lab'
const CONE = 'cone:'

const untouched = (): LabBannerState => ({
  star: null,
  pity: { five: 0, four: 0 },
  pair: {},
  log: [],
  n: 0,
  batch: 0,
})
const count = between(0, MOST)
const entry = recordLike(
  { n: 0, kind: '', id: '', rar: 3, at: 0, batch: 0, pity: 0, ban: LAB },
  { kind: oneOf('char', 'cone'), id, rar: between(3, 5) },
  ['kind', 'id', 'rar'],
)
const labOf = ownRecord(
  'lab',
  untouched,
  recordLike(untouched(), {
    star: orNull(id),
    pity: recordLike({ five: 0, four: 0 }, { five: count, four: count }),
    pair: mapOf(count),
    log: listOf(entry),
    n: count,
    batch: count,
  }),
)

const stars = () => BANNERS.lab.stars ?? {}
const isStar = (star: string | null): star is string => star !== null && Object.hasOwn(stars(), star)

/** Counts one draw. `pity` is the draw on which a good result came. */
function roll(game: Game): { rar: number; pity: number } {
  const { pity } = labState(game)
  const [five, four] = [++pity.five, ++pity.four]
  if (five >= TUNING.labPity5 || game.rng() < TUNING.labRate5) {
    pity.five = pity.four = 0
    return { rar: 5, pity: five }
  }
  if (four < TUNING.pity4 && game.rng() >= TUNING.rate4) return { rar: 3, pity: 0 }
  pity.four = 0
  return { rar: 4, pity: four }
}

function labEmpty(): boolean {
  return !Object.keys(stars()).length
}

/** What a star's next five-star will be. */
export function labNext(game: Game, star: string): Pick<WarpResult, 'kind' | 'id' | 'name'> | null {
  if (!isStar(star)) return null
  const { cone } = stars()[star]
  if (cone && (labState(game).pair[star] ?? 0) % 2) return { kind: 'cone', id: cone, name: CONES[cone].name }
  return { kind: 'char', id: star, name: CHARS[star].name }
}

function labFive(game: Game, { star = '' }: ResolvedBanner): WarpResult {
  const { state } = game
  const next = labNext(game, star)!
  const { pair } = labState(game)
  pair[star] = (pair[star] ?? 0) + 1
  const result = { ...next, rar: 5, lab: true }
  if (next.kind === 'cone') return { ...result, pick: CONE + next.id, sup: game.addCone(next.id).sup || 1 }
  // Free passes must not print the starlight that a duplicate brings elsewhere.
  const { starlight } = state
  const res = game.addChar(next.id, Math.max(1, avgLevel(game) - 3))
  state.starlight = starlight
  return { ...result, pick: next.id, res }
}

/** A cone that is only shown. */
function labGhost(game: Game, rar: number): WarpResult {
  const pick = game.rng.pick((rar === 4 ? WARP_POOL.four : WARP_POOL.three).filter((reward) => reward.startsWith(CONE)))
  const cone = pick.slice(CONE.length)
  return { rar, pick, kind: 'cone', id: cone, name: CONES[cone].name, sup: 1, ghost: true, lab: true }
}

export function labState(game: Game): LabBannerState {
  return labOf(game.state)
}

/** Draws `n` times. Null when the passes are short: jade is not taken here. */
export function labWarp(game: Game, n: number): WarpResult[] | null {
  if (!(n >= 1) || labEmpty() || (game.state.inv.items.lpass ?? 0) < n) return null
  addItem(game, 'lpass', -n)
  const lab = labState(game)
  const banner = game.bannerOf(LAB)
  const command = { at: game.now(), batch: ++lab.batch, ban: LAB, star: banner.star }
  const results = Array.from({ length: n }, () => {
    const { rar, pity } = roll(game)
    const result = rar === 5 ? labFive(game, banner) : labGhost(game, rar)
    const { kind, res, sup, ghost } = result
    lab.log.unshift({
      n: ++lab.n,
      kind,
      id: result.id,
      rar,
      pity,
      ...command,
      ...(ghost && { ghost }),
      ...(res ? { res } : { sup }),
    })
    return result
  })
  lab.log.splice(TUNING.labLog)
  return results
}

/** Hands out passes and says how many there are now; null for an amount that the terminal doesn't offer. */
export function labGrant(game: Game, n: number): number | null {
  if (!TUNING.labGrants.some((offered) => offered === n)) return null
  game.give({ items: { lpass: n } })
  return game.state.inv.items.lpass
}

wrap(
  Game,
  'cond',
  (previous) =>
    function (condition) {
      return condition === '%lab_empty' ? labEmpty() : previous.call(this, condition)
    },
)

wrap(
  Game,
  'pityOf',
  (previous) =>
    function (banner) {
      return banner === LAB ? labState(this).pity : previous.call(this, banner)
    },
)

wrap(
  Game,
  'starOf',
  (previous) =>
    function (banner) {
      if (banner !== LAB) return previous.call(this, banner)
      const { star } = labState(this)
      return isStar(star) ? star : (Object.keys(stars())[0] ?? '')
    },
)

wrap(
  Game,
  'setStarOf',
  (previous) =>
    function (banner, star) {
      if (banner !== LAB) return previous.call(this, banner, star)
      if (isStar(star)) labState(this).star = star
      return isStar(star)
    },
)

wrap(
  Game,
  'bannerOf',
  (previous) =>
    function (banner) {
      const resolved = previous.call(this, banner)
      return banner === LAB ? { ...resolved, pity5: TUNING.labPity5, rate5: TUNING.labRate5 } : resolved
    },
)

wrap(
  Game,
  'warpLogOf',
  (previous) =>
    function (banner) {
      return banner === LAB ? labState(this).log : previous.call(this, banner)
    },
)

wrap(
  Game,
  'warpStats',
  (previous) =>
    function (banner) {
      if (banner !== LAB) return previous.call(this, banner)
      const { n, log } = labState(this)
      const five = log.filter(({ rar }) => rar === 5)
      return { total: n, five: five.length, four: log.filter(({ rar }) => rar === 4).length, last5: five[0] ?? null }
    },
)

declare module '../../world/state.ts' {
  interface GameState {
    lab?: LabBannerState
  }
  interface WarpLogEntry {
    /** It was only shown. */
    ghost?: boolean
  }
}
