// Blessings and curios: what is offered, what it means to have one, and how curios bend the rules.
import type { Game } from '../../world/game.ts'
import type { QuovRun } from '../../world/state.ts'
import { quovPaths } from './run.ts'
import { BLESSINGS, blessingOf, CURIOS, curioOf, PATHS, TUN, worldOf } from './tables.ts'
import type { CurioRules, HeldCurio, Rarity, RunPathId } from './types.ts'

/** Cards of an offer. */
const CARDS = 3
/** Blessings of the run's own Path that open its resonance. */
const RESONANCE = 3

export interface OfferOptions {
  /** The same rarity for every card. */
  rar?: Rarity
  /** Only this Path, as far as it has any left. */
  path?: RunPathId
}

const holder = (run: QuovRun | null, key: keyof CurioRules): HeldCurio | undefined =>
  run?.curios.find(({ id, broken }) => !broken && curioOf(id)?.run?.[key] !== undefined)

/** The Paths that are waxed for this run. */
const waxOf = (run: QuovRun): RunPathId[] => run.curios.flatMap(({ id, broken }) => (broken ? [] : (curioOf(id)?.run?.wax ?? [])))

const isLate = ({ d, world }: QuovRun): boolean => d >= Math.floor(worldOf(world)!.plan.length / 2)

function drawRarity(game: Game, run: QuovRun): Rarity {
  const [one, two] = isLate(run) ? TUN.combatRarLate : TUN.combatRar
  const drawn = game.rng()
  return drawn < one ? 1 : drawn < one + two ? 2 : 3
}

function drawPath(game: Game, run: QuovRun): RunPathId {
  const drawn = game.rng()
  const wax = waxOf(run)
  if (drawn < TUN.pathWeight) return run.path
  if (wax.length && drawn < TUN.pathWeight + TUN.waxWeight) return game.rng.pick(wax)
  const others = quovPaths(game).filter((path) => path !== run.path)
  return others.length ? game.rng.pick(others) : run.path
}

/** Up to three blessings to choose from. */
export function quovOffer(game: Game, { rar, path }: OfferOptions = {}): string[] {
  const run = game.state.quov!
  const held = new Set(run.bless.map(({ id }) => id))
  let pool = BLESSINGS.filter((row) => quovPaths(game).includes(row.path) && !held.has(row.id))
  const forced = path && pool.filter((row) => row.path === path)
  if (forced?.length) pool = forced
  const offer: string[] = []
  const star = !rar && pool.length > 0 && quovUseCurio(game, 'nextThree')
  while (pool.length && offer.length < CARDS) {
    const rarity = rar ?? (star && !offer.length ? 3 : drawRarity(game, run))
    const of = path ?? drawPath(game, run)
    const ranked = [
      pool.filter((row) => row.path === of && row.rar === rarity),
      pool.filter((row) => row.rar === rarity),
      pool.filter((row) => row.path === of),
      pool,
    ]
    const card = game.rng.pick(ranked.find(({ length }) => length)!)
    offer.push(card.id)
    pool = pool.filter((row) => row !== card)
  }
  return offer
}

/** Up to three curios to choose from. */
export function quovCurioOffer(game: Game): string[] {
  const held = new Set(game.state.quov!.curios.map(({ id }) => id))
  const pool = CURIOS.filter(({ id, bad, path }) => !bad && !held.has(id) && (!path || quovPaths(game).includes(path)))
  const offer: string[] = []
  while (pool.length && offer.length < CARDS) offer.push(pool.splice(game.rng.int(pool.length), 1)[0].id)
  return offer
}

/** Gains a curio, with what it does at once. False for one that is held or unknown. */
export function quovAddCurio(game: Game, id: string): boolean {
  const run = game.state.quov
  const row = curioOf(id)
  if (!run || !row || run.curios.some((held) => held.id === id)) return false
  run.curios.push({ id, uses: row.uses ?? null, broken: false })
  const gain = (ids: readonly string[]): void => {
    for (const bless of ids) quovAddBless(game, bless)
  }
  if (row.instant === 'enhance2') quovEnhanceRandom(game, 2)
  else if (row.instant === 'wax') gain(quovOffer(game, { path: row.path }).slice(0, 1))
  else if (row.instant === 'blessRandom') {
    const count = 1 + game.rng.int(2)
    gain(quovOffer(game).slice(0, count))
  }
  return true
}

/** Held blessings of the run's own Path. */
export function quovOwnCount(game: Game): number {
  const { quov } = game.state
  return quov?.bless.filter(({ id }) => blessingOf(id)?.path === quov.path).length ?? 0
}

/** What the first working curio with this rule says. */
export function quovCurioRun<K extends keyof CurioRules>(game: Game, key: K): CurioRules[K] {
  return curioOf(holder(game.state.quov, key)?.id ?? '')?.run?.[key]
}

/** Uses such a curio once; it may break. False when there is none. */
export function quovUseCurio(game: Game, key: keyof CurioRules): boolean {
  const held = holder(game.state.quov, key)
  if (!held) return false
  const { uses, name } = curioOf(held.id)!
  if (!uses) return true
  held.uses = (held.uses ?? uses) - 1
  if (held.uses <= 0) {
    held.broken = true
    game.toast(`Диковина «${name}» сломалась.`)
  }
  return true
}

/** Gains a blessing, at the usual level when none is given. False for one that is held or unknown. */
export function quovAddBless(game: Game, id: string, lvl = 0): boolean {
  const run = game.state.quov
  const row = blessingOf(id)
  if (!run || !row || run.bless.some((held) => held.id === id)) return false
  const before = quovOwnCount(game)
  run.bless.push({ id, lvl: lvl || (row.rar === 1 && quovCurioRun(game, 'enhanceOne') ? 2 : 1) })
  if (before < RESONANCE && quovOwnCount(game) >= RESONANCE) {
    game.toast(`Резонанс Пути открыт: «${PATHS[run.path].name}». В бою он копит энергию, клавиша F.`)
  }
  return true
}

/** Enhances so many blessings, whichever they are, and counts them. */
export function quovEnhanceRandom(game: Game, n: number): number {
  const plain = game.state.quov?.bless.filter(({ lvl }) => lvl === 1) ?? []
  let done = 0
  for (; done < n && plain.length; done++) plain.splice(game.rng.int(plain.length), 1)[0].lvl = 2
  return done
}
