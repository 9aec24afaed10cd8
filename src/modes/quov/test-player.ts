// Plays whole runs without a page: walks, fights on auto-battle and answers whatever it is asked, at random or with sense.
// `npm run dives` plays many; a fault is thrown with the seed that repeats it.
import { playerWith } from '../../battle/test-story-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { makeRandom, type Random } from '../../core/random.ts'
import { giveUpBattle, retryBattle } from '../../world/battles/ending.ts'
import { placePlayer } from '../../world/field/loading.ts'
import { entAt } from '../../world/field/obstacles.ts'
import type { FieldEnt } from '../../world/field.ts'
import { Game } from '../../world/game.ts'
import { DIRS, type Dir, type Tile } from '../../world/map-def.ts'
import type { PendingOf } from '../../world/script.ts'
import type { GameState, QuovDomain } from '../../world/state.ts'
import { quovStart } from './begin.ts'
import { quovAbort } from './end.ts'
import { quovOwnCount } from './offers.ts'
import { quovHpOf, quovTeam } from './run.ts'
import { quovEnhance, quovShop, quovShopBuy } from './shop.ts'
import { BLESSINGS, blessingOf, CURIOS, DOMAINS, EVENTS, PATHS, TUN, WORLDS } from './tables.ts'
import type { DomainType, QuovResult, RunPathId } from './types.ts'

const MOST_TURNS = 2000
const MOST_ACTIONS = 1500
const FRAME = 1 / 30

/** What no run may change. */
export const runTablesNow = (): string => JSON.stringify([BLESSINGS, CURIOS, DOMAINS, EVENTS, PATHS, TUN, WORLDS])

export interface Dive {
  world: number
  path: RunPathId
  /** The game before the run. */
  state: GameState
  seed: number
  /** Chooses well; else at random. */
  wise?: boolean
  /** The page is closed and opened again once at every moment. */
  restless?: boolean
  tut?: boolean
}

export interface DiveLog {
  result: QuovResult
  /** Domains entered. */
  log: readonly DomainType[]
  /** The captions of the choices that were answered. */
  choices: string[]
  /** Groups beaten in the domains, as often as each was. */
  beaten: { type: DomainType; at: string }[]
  /** The party's health, as shares, when each domain was left. */
  health: number[]
  game: Game
}

/** A player who can begin this run, with its Path and those that earlier worlds have opened. */
function playerFor({ world, path, state: stored, seed, tut }: Dive): Game {
  if (tut) return new Game({ seed, state: stored })
  const state = structuredClone(stored)
  state.quov = null
  for (const flag of ['quov_open', 'first_trikeshal', 'first_tresodrun', 'ending']) state.flags[flag] = true
  const before = WORLDS.filter(({ id }) => id < world)
  for (const { id } of before) state.flags[`quov_clear_${id}`] = true
  const open = before.flatMap(({ aeons }) => aeons.map((aeon) => aeon.path))
  state.quovPaths = [...new Set<RunPathId>(['glaiqua', 'vagren', ...open, path])]
  return new Game({ seed, state })
}

class Diver {
  game: Game
  readonly choices: string[] = []
  readonly health: number[] = []
  result?: QuovResult
  log: DomainType[] = []
  private wins = 0
  private readonly rng: Random
  private readonly dive: Dive
  readonly beaten: DiveLog['beaten'] = []
  private done = new Set<string>()
  private readonly seen = new Set<string>()

  constructor(dive: Dive) {
    this.dive = dive
    this.rng = makeRandom(dive.seed + 5e6)
    this.game = playerFor(dive)
  }

  play(): void {
    const { world, path, tut, restless } = this.dive
    if (!quovStart(this.game, world, path, undefined, { tut })) throw new Error('The run does not begin')
    for (let turns = 0; this.game.state.quov; turns++) {
      if (turns > MOST_TURNS) throw new Error(`The run never ends: ${JSON.stringify(this.game.state.quov.dom)}`)
      if (restless) this.reload()
      this.game.events.length = 0
      this.turn()
      this.check()
    }
  }

  /** As a page that is closed now and opened again. */
  private reload(): void {
    const { game } = this
    const { seed } = this.dive
    const { script, pending, state, battle } = game
    const ui = pending?.type === 'ui' && pending.ui
    const moment = JSON.stringify([
      script?.name,
      script?.pc,
      pending?.type,
      ui,
      !!battle,
      state.quov!.d,
      this.wins,
      this.choices.length,
    ])
    if (this.seen.has(moment)) return
    this.seen.add(moment)
    this.game = new Game({ seed: seed + game.rng.int(1e9), state: JSON.parse(JSON.stringify(game.serialize())) })
    if (!this.game.state.quov) throw new Error('The run was lost with the page')
    this.done = new Set()
  }

  private check(): void {
    const run = this.game.state.quov
    if (!run) return
    const numbers = [run.frag, run.bank, ...Object.values(run.en), ...Object.values(run.hp).map((hp) => hp ?? 0)]
    if (numbers.some((number) => !(number >= 0))) throw new Error(`No amounts: ${numbers}`)
    if (run.log.length !== run.d + 1) throw new Error('The log lacks a domain')
  }

  private turn(): void {
    const { game } = this
    if (game.battle) this.fight()
    else if (game.pending) this.answer()
    else if (game.busy()) game.update(FRAME, {})
    else this.explore()
  }

  private fight(): void {
    const { game } = this
    const battle = game.battle!
    if (!battle.over) {
      battle.start()
      for (let i = 0; i < MOST_ACTIONS && !battle.over; i++) autoStep(battle)
      if (!battle.over) throw new Error(`A fight without an end: ${battle.enemies.map(({ id }) => id)}`)
    }
    const { ent } = game.battleCtx!
    const { d, dom } = game.state.quov!
    const { type } = dom
    const out = game.endBattle()!
    if (!out.lost) {
      this.wins++
      if (ent) this.beaten.push({ type, at: `${d}:${ent.ch}` })
      game.afterBattle()
    } else if (out.quovFail) giveUpBattle(game)
    else if (this.rng.chance(0.9)) retryBattle(game)
    else quovAbort(game)
  }

  private answer(): void {
    const { game, rng } = this
    const pending = game.pending!
    if (pending.type === 'choice') game.resume(this.option(pending.options.map(([label]) => label)))
    else if (pending.type !== 'ui') game.resume()
    else if (pending.ui === 'quov_shop') {
      this.shop()
      if (game.pending === pending) game.resume()
    } else if (pending.ui === 'quov_enhance') {
      for (const { id } of this.wanted()) quovEnhance(game, id)
      game.resume()
    } else if (pending.ui === 'quov_end') {
      this.result = pending.res as QuovResult
      this.log = game.state.quov!.log
      game.resume()
    } else {
      this.choices.push(pending.why!)
      game.resume(this.dive.wise ? this.best(pending) : rng.pick([undefined, 0, 1, 2, [0, 1], [2]]))
    }
  }

  /** Whoever is weak avoids pain and fights. */
  private option(labels: readonly string[]): number {
    const weak = this.left() < 0.5
    const fine = labels.flatMap((label, i) => (this.dive.wise && weak && /бой|−\d+% HP/.test(label) ? [] : [i]))
    return this.rng.pick(fine.length ? fine : labels.map((_, i) => i))
  }

  /** The cards in the order of their worth: those of the run's Path until it resonates, then the rarest. */
  private best({ ui, opts }: PendingOf<'ui'>): number[] {
    const { game } = this
    const cards = opts as string[]
    const worth = (id: string): number => {
      const { path, rar = 1 } = blessingOf(id) ?? {}
      return rar + (path === game.state.quov!.path ? (quovOwnCount(game) < 3 ? 1.5 : 0.5) : 0)
    }
    const ranked = cards.map((_, i) => i)
    return ui === 'quov_bless' ? ranked.sort((a, b) => worth(cards[b]) - worth(cards[a])) : [this.rng.int(cards.length)]
  }

  /** The blessings that an enhancement is best spent on. */
  private wanted() {
    return [...this.game.state.quov!.bless].sort((a, b) => (blessingOf(b.id)?.rar ?? 0) - (blessingOf(a.id)?.rar ?? 0))
  }

  private shop(): void {
    const { game, rng } = this
    const ids = quovShop(game).map(({ id }) => id)
    const order = ['bank', 'revive', 'curio', 'bless', 'enhance2', 'enhance']
    const wish = this.dive.wise ? order.filter((id) => !this.done.has(id) && ids.some((own) => own === id)) : [rng.pick(ids)]
    for (const id of wish) {
      // The free enhancement can be opened again and again.
      if (id === 'enhance') this.done.add(id)
      const { pending } = game
      if (quovShopBuy(game, id) && game.pending !== pending) return
    }
  }

  /** The party's health as a share. */
  private left(): number {
    const { game } = this
    const team = quovTeam(game).map((key) => quovHpOf(game, key))
    return team.reduce((sum, { cur, max }) => sum + cur / max, 0) / team.length
  }

  private explore(): void {
    const { game, rng } = this
    const { wise } = this.dive
    const things = game.map.ents.filter(
      (ent) => game.visible(ent) && !this.done.has(`${game.state.quov!.d} ${ent.kind} ${ent.x},${ent.y}`),
    )
    const thing = wise ? this.next(things) : rng.pick(things)
    if (!thing) throw new Error(`No way on from ${JSON.stringify(game.state.quov!.dom)}`)
    this.walkTo(thing)
  }

  /** What is done first: whatever is free, then what the party is up to, then the guard, then the way on. */
  private next(things: readonly FieldEnt[]): FieldEnt | undefined {
    const left = this.left()
    const rank = (ent: FieldEnt): number => {
      switch (ent.kind) {
        case 'destr':
        case 'quov_tp':
          return 1
        case 'quov_frame':
          return 2
        case 'enemy':
          return ent.ch === '1' ? 4 : left > 0.6 ? 3 : 9
        case 'quov_heal':
          return left < 0.7 ? 2 : 5
        case 'npc':
          return 6
        default:
          return 7 + this.rng()
      }
    }
    return [...things].sort((a, b) => rank(a) - rank(b))[0]
  }

  /** Goes to a thing and does what one does with it. */
  private walkTo(ent: FieldEnt): void {
    const { game } = this
    const { dom, d }: { dom: QuovDomain; d: number } = game.state.quov!
    const [from, dir] = this.wayTo(ent)
    placePlayer(game, from.x, from.y)
    game.player.dir = dir
    if (ent.kind === 'enemy') {
      this.prepare()
      game.encounter(ent, this.dive.wise ? 'player' : this.rng.pick([undefined, 'player', 'enemy'] as const))
    } else if (ent.kind === 'portal') {
      this.health.push(this.left())
      for (let i = 0; i < 30 && game.state.quov?.dom === dom && !game.busy(); i++) game.update(FRAME, { dir })
      if (game.state.quov?.dom === dom && !game.busy()) throw new Error(`The portal of ${dom.layout} stays shut`)
    } else {
      if (!game.interact()) throw new Error(`Nothing happens at ${ent.kind} of ${dom.layout}`)
      // A frame stays until its event is over; the doll is greeted once.
      if (ent.kind !== 'quov_frame' || dom.cleared) this.done.add(`${d} ${ent.kind} ${ent.x},${ent.y}`)
    }
  }

  /** Spends the technique points before a fight. */
  private prepare(): void {
    const { game } = this
    if (!this.dive.wise) return
    for (const key of quovTeam(game)) {
      const kit = game.kitOf(key)
      if (!game.state.tp || game.state.pendingTechs.includes(kit)) continue
      game.state.tp--
      game.state.pendingTechs.push(kit)
    }
  }

  /** The tile beside a thing that can be walked to, and where the hero looks from there. */
  private wayTo(goal: Tile): [Tile, Dir] {
    const { game } = this
    const seen = new Set<string>()
    const open: Tile[] = [{ x: game.player.x, y: game.player.y }]
    for (let at = open.shift(); at; at = open.shift()) {
      for (const [dir, [dx, dy]] of Object.entries(DIRS) as [Dir, readonly [number, number]][]) {
        const to = { x: at.x + dx, y: at.y + dy }
        if (to.x === goal.x && to.y === goal.y) return [at, dir]
        const key = `${to.x},${to.y}`
        const portal = entAt(game, to.x, to.y, ({ kind }) => kind === 'portal')
        if (seen.has(key) || game.blocked(to.x, to.y) || portal) continue
        seen.add(key)
        open.push(to)
      }
    }
    throw new Error(`Nothing leads to ${goal.x},${goal.y} of ${game.map.id}`)
  }
}

/** Plays one run to its end. */
export function playDive(dive: Dive): DiveLog {
  const diver = new Diver(dive)
  const before = diver.game.state
  const [heroes, jade] = [JSON.stringify(before.roster), before.jade]
  try {
    diver.play()
    const { game, result } = diver
    if (!result) throw new Error('The run ended without a summary')
    if (!dive.tut && JSON.stringify(game.state.roster) !== heroes) throw new Error('The run changed the heroes outside')
    const paid = result.pending ? 0 : result.jade
    if (game.state.jade !== jade + paid) throw new Error(`${game.state.jade - jade} jade in place of ${paid}`)
    if (game.state.map !== 'vo_office') throw new Error(`The way out leads to ${game.state.map}`)
    return { ...diver, result, game }
  } catch (error) {
    throw new Error(`Run ${dive.seed}: ${(error as Error).message}`, { cause: error })
  }
}

export const PARTIES: readonly (readonly string[])[] = [
  ['grobrax', 'dashas', 'veklaith', 'kaiskyn'],
  ['grobrax', 'dashas', 'veklaith', 'vaiho'],
  ['lablun', 'vaiho', 'dashas', 'grobrax'],
]

/** A run that only its number decides: everybody at about the level of the world, with any equipment. */
export function numberedDive(seed: number, more: Partial<Dive> = {}): Dive {
  const rng = makeRandom(seed)
  const { id, lvl } = WORLDS[seed % WORLDS.length]
  const { state } = playerWith(rng.pick(PARTIES), lvl + rng.int(12) - 3, rng(), seed)
  return { world: id, path: rng.pick(Object.keys(PATHS) as RunPathId[]), state, seed, ...more }
}
