// A new game of the arena. All that it rolls follows from its seed.
import { makeRandom } from '../../../core/random.ts'
import { DIFFS, TUN } from '../tables/constants.ts'
import { HEROES } from '../tables/heroes.ts'
import { THREATS } from '../tables/threats.ts'
import type { HdDiffId, HdPlayer, HdRun } from '../types.ts'
import { openDraft } from './draft.ts'

export interface HdRunOptions {
  seed: number
  diff?: string
  /** One a seat; or one alone. */
  heroes?: readonly string[]
  hero?: string
  threats?: readonly string[]
  /** `custom` is the build mode. */
  mode?: string
}

const MOST_SEATS = 4

export const isHero = (id: unknown): id is string => typeof id === 'string' && Object.hasOwn(HEROES, id)
export const isDiff = (id: unknown): id is HdDiffId => typeof id === 'string' && Object.hasOwn(DIFFS, id)

/** Two different factions that the game can be played against. */
export const areThreats = (ids: unknown): ids is string[] =>
  Array.isArray(ids) &&
  ids.length === 2 &&
  ids[0] !== ids[1] &&
  ids.every((id) => typeof id === 'string' && Object.hasOwn(THREATS, id))

export function rollThreats(seed: number): string[] {
  const rng = makeRandom((seed * 131 + 71) % 2 ** 32)
  const ids = Object.keys(THREATS)
  const [first] = ids.splice(rng.int(ids.length), 1)
  return [first, ids[rng.int(ids.length)]]
}

const newPlayer = (hero: string | undefined, custom: boolean): HdPlayer => ({
  hero,
  lvl: 1,
  exp: 0,
  pts: 1,
  abil: { q: 0, e: 0, t: 0, r: 0 },
  picks: {},
  gold: TUN.startGold,
  items: Array(6).fill(null),
  cone: null,
  deaths: 0,
  buyback: false,
  ...(custom && { kit: {}, gifts: [], rollQ: [], rollN: 0 }),
})

/** Whatever is unknown in the options is passed over. */
export function newRun({ seed, diff, heroes = [], hero, threats, mode }: HdRunOptions): HdRun {
  const custom = mode === 'custom'
  const known = isDiff(diff) ? diff : 'normal'
  const crew = heroes.filter(isHero).slice(0, MOST_SEATS)
  const first = crew[0] ?? (isHero(hero) ? hero : undefined)
  const run: HdRun = {
    seed,
    diff: known,
    threats: areThreats(threats) ? [...threats] : rollThreats(seed),
    wave: 1,
    phase: first && !custom ? 'break' : 'draft',
    players: (crew.length ? crew : [custom ? undefined : first]).map((id) => newPlayer(id, custom)),
    base: { hp: DIFFS[known].base },
    towers: [null, null, null],
    stats: { kills: 0, dmg: 0, heal: 0, gold: 0, spent: 0, raid: 0, time: 0 },
    ...(custom && { mode: 'custom' }),
  }
  if (run.phase === 'draft') openDraft(run)
  return run
}
