// Blessings and curios: what is offered, what it means to have one, and how curios bend the rules.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import type { QuovRun } from '../../world/state.ts'
import { BLESSINGS, blessingOf, CURIOS, curioOf, PATHS, TUN, worldOf } from './tables.ts'
import { enhanceAny, findBlessings } from './told.ts'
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
  const others = game.quovPaths().filter((path) => path !== run.path)
  return others.length ? game.rng.pick(others) : run.path
}

const offers = extend(Game, {
  /** Up to three blessings to choose from. */
  quovOffer({ rar, path }: OfferOptions = {}): string[] {
    const run = this.state.quov!
    const held = new Set(run.bless.map(({ id }) => id))
    let pool = BLESSINGS.filter((row) => this.quovPaths().includes(row.path) && !held.has(row.id))
    const forced = path && pool.filter((row) => row.path === path)
    if (forced?.length) pool = forced
    const offer: string[] = []
    const star = !rar && pool.length > 0 && this.quovUseCurio('nextThree')
    while (pool.length && offer.length < CARDS) {
      const rarity = rar ?? (star && !offer.length ? 3 : drawRarity(this, run))
      const of = path ?? drawPath(this, run)
      const ranked = [
        pool.filter((row) => row.path === of && row.rar === rarity),
        pool.filter((row) => row.rar === rarity),
        pool.filter((row) => row.path === of),
        pool,
      ]
      const card = this.rng.pick(ranked.find(({ length }) => length)!)
      offer.push(card.id)
      pool = pool.filter((row) => row !== card)
    }
    return offer
  },

  /** Up to three curios to choose from. */
  quovCurioOffer(): string[] {
    const held = new Set(this.state.quov!.curios.map(({ id }) => id))
    const pool = CURIOS.filter(({ id, bad, path }) => !bad && !held.has(id) && (!path || this.quovPaths().includes(path)))
    const offer: string[] = []
    while (pool.length && offer.length < CARDS) offer.push(pool.splice(this.rng.int(pool.length), 1)[0].id)
    return offer
  },

  /** Gains a blessing, at the usual level when none is given. False for one that is held or unknown. */
  quovAddBless(id: string, lvl = 0): boolean {
    const run = this.state.quov
    const row = blessingOf(id)
    if (!run || !row || run.bless.some((held) => held.id === id)) return false
    const before = this.quovOwnCount()
    run.bless.push({ id, lvl: lvl || (row.rar === 1 && this.quovCurioRun('enhanceOne') ? 2 : 1) })
    if (before < RESONANCE && this.quovOwnCount() >= RESONANCE) {
      this.toast(`Резонанс Пути открыт: «${PATHS[run.path].name}». В бою он копит энергию, клавиша F.`)
    }
    return true
  },

  /** Gains a curio, with what it does at once. False for one that is held or unknown. */
  quovAddCurio(id: string): boolean {
    const run = this.state.quov
    const row = curioOf(id)
    if (!run || !row || run.curios.some((held) => held.id === id)) return false
    run.curios.push({ id, uses: row.uses ?? null, broken: false })
    if (row.instant === 'enhance2') enhanceAny(this, 2)
    else if (row.instant === 'wax') findBlessings(this, this.quovOffer({ path: row.path }).slice(0, 1))
    else if (row.instant === 'blessRandom') {
      const count = 1 + this.rng.int(2)
      findBlessings(this, this.quovOffer().slice(0, count))
    }
    return true
  },

  /** Held blessings of the run's own Path. */
  quovOwnCount(): number {
    const { quov } = this.state
    return quov?.bless.filter(({ id }) => blessingOf(id)?.path === quov.path).length ?? 0
  },

  /** What the first working curio with this rule says. */
  quovCurioRun<K extends keyof CurioRules>(key: K): CurioRules[K] {
    return curioOf(holder(this.state.quov, key)?.id ?? '')?.run?.[key]
  },

  /** Uses such a curio once; it may break. False when there is none. */
  quovUseCurio(key: keyof CurioRules): boolean {
    const held = holder(this.state.quov, key)
    if (!held) return false
    const { uses, name } = curioOf(held.id)!
    if (!uses) return true
    held.uses = (held.uses ?? uses) - 1
    if (held.uses <= 0) {
      held.broken = true
      this.toast(`Диковина «${name}» сломалась.`)
    }
    return true
  },

  /** Enhances so many blessings, whichever they are, and counts them. */
  quovEnhanceRandom(n: number): number {
    const plain = this.state.quov?.bless.filter(({ lvl }) => lvl === 1) ?? []
    let done = 0
    for (; done < n && plain.length; done++) plain.splice(this.rng.int(plain.length), 1)[0].lvl = 2
    return done
  },
})

type Offers = typeof offers
declare module '../../world/game.ts' {
  interface Game extends Offers {}
}
