// The check that this machine computes the arena as every other one does: it plays a fixed list of games and boils them down to
// two results, which `math/stamps.ts` keeps. `npm run stamps` writes new ones there.
import { makeRandom, type Random } from '../../../../core/random.ts'
import type { Arena } from '../../arena/arena.ts'
import { FNV_START, hex, mixText } from '../../math/fnv.ts'
import { GOLDEN, GOLDEN_CREW } from '../../math/stamps.ts'
import { HEROES } from '../../tables/heroes.ts'
import { THREATS } from '../../tables/threats.ts'
import type { HdDiffId, HdEvent } from '../../types.ts'
import { goldenThink, type Picks } from './player.ts'
import { setupArena } from './replay.ts'

export interface Scenario extends Picks {
  /** The first one. */
  hero: string
  /** The crew of a table. */
  heroes?: string[]
  seed: number
  diff: HdDiffId
  wave: number
  lvl: number
  gold: number
  threats: string[]
  /** Its length. */
  ticks: number
}

export interface RunningScenario {
  sc: Scenario
  A: Arena
  rng: Random
  hash: number
}

const HASH_EVERY = 300
const THINK_EVERY = 5
/** Waves that are no boss's. */
const GOLDEN_MID = [3, 6, 12, 14, 17, 19]
const GOLDEN_DIFF: readonly HdDiffId[] = ['normal', 'hard', 'easy']
const GOLDEN_TICKS = { boss: 1200, mid: 900 }
const RICH = { lvl: 20, gold: 30_000 }
/** The players' generators begin elsewhere than the games'. */
const PLAYERS = 0x5bd1e995
const SEEDS = { solo: 7_100_101, crew: 90_400_057, step: 13_007 }

/** Two games for every hero. */
export function goldenScenarios(): Scenario[] {
  const ids = Object.keys(THREATS)
  return Object.keys(HEROES).flatMap((hero, i) =>
    [0, 1].map((v) => {
      const k = 2 * i + v
      const block = Math.floor(k / 4)
      const kind = k % 4
      const boss = kind === 0 || kind === 2
      const pair = kind === 2 ? [block + 1, block] : [block, block + 1]
      return {
        hero,
        seed: SEEDS.solo + k * SEEDS.step,
        diff: GOLDEN_DIFF[k % 3],
        wave: kind === 0 ? 10 : kind === 2 ? 20 : GOLDEN_MID[k % 6],
        ...RICH,
        tr: v,
        ei: v,
        threats: pair.map((n) => ids[n % ids.length]),
        ticks: boss ? GOLDEN_TICKS.boss : GOLDEN_TICKS.mid,
      }
    }),
  )
}

/** Crews of two to four. */
export function goldenCrewScenarios(): Scenario[] {
  const ids = Object.keys(THREATS)
  const all = Object.keys(HEROES)
  return Array.from({ length: 12 }, (_, k) => {
    const heroes = Array.from({ length: 2 + (k % 3) }, (_, i) => all[(5 * k + 3 * i) % all.length])
    return {
      hero: heroes[0],
      heroes,
      seed: SEEDS.crew + k * SEEDS.step,
      diff: GOLDEN_DIFF[k % 3],
      wave: [10, 20, 5, 15][k % 4],
      ...RICH,
      tr: k % 2,
      ei: Math.floor(k / 2) % 2,
      threats: [k, k + 1].map((n) => ids[n % ids.length]),
      ticks: GOLDEN_TICKS.boss,
    }
  })
}

export const goldenStart = (sc: Scenario): RunningScenario => ({
  sc,
  A: setupArena(sc),
  rng: makeRandom((sc.seed ^ PLAYERS) >>> 0),
  hash: FNV_START,
})

/** What the event shows to have happened in these games. */
function goldenNote({ heroes, units }: Arena, event: HdEvent): string | undefined {
  const hero = heroes[event.p ?? 0]?.key
  switch (event.t) {
    case 'cast':
      return `cast:${hero}:${event.slot}`
    case 'boss':
      return `boss:${units.find(({ uid }) => uid === event.uid)?.key}`
    case 'buy':
    case 'use':
      return `${event.t}:${event.id}`
    case 'pick':
      return `pick:${hero}:${event.lvl}`
  }
}

export function goldenTick(S: RunningScenario, seen?: Set<string>): void {
  const { A, rng, sc } = S
  if (A.tick % THINK_EVERY === 0) for (const { pl } of A.heroes) goldenThink(A, rng, sc, pl)
  A.step()
  for (const event of seen ? A.events : []) {
    const tag = goldenNote(A, event)
    if (tag) seen!.add(tag)
  }
  A.events.length = 0
  if (A.tick % HASH_EVERY === 0) S.hash = mixText(S.hash, A.stateHash())
}

/** One list of games, played bit by bit. */
class GoldenJob {
  done = false
  ticks = 0
  readonly total: number
  hash?: string
  /** The result of each game: the first one that differs tells where to look. */
  readonly parts: string[] = []
  readonly seen = new Set<string>()
  private readonly scenarios: Scenario[]
  private running?: RunningScenario
  private whole = FNV_START

  constructor(crew = false) {
    this.scenarios = crew ? goldenCrewScenarios() : goldenScenarios()
    this.total = this.scenarios.reduce((sum, { ticks }) => sum + ticks, 0)
  }

  /** Plays at most so many ticks; true when all is played. */
  step(budget: number): boolean {
    let left = budget
    while (left > 0 && !this.done) {
      const S = this.running
      if (!S) {
        const next = this.scenarios[this.parts.length]
        if (next) this.running = goldenStart(next)
        else {
          this.hash = hex(this.whole)
          this.done = true
        }
      } else if (S.A.over || S.A.tick >= S.sc.ticks) {
        const part = hex(mixText(S.hash, S.A.stateHash()))
        this.parts.push(part)
        this.whole = mixText(this.whole, part)
        this.running = undefined
      } else {
        goldenTick(S, this.seen)
        this.ticks++
        left--
      }
    }
    return this.done
  }
}

export const goldenJob = (crew = false): GoldenJob => new GoldenJob(crew)

export function goldenRun(crew = false): GoldenJob {
  const job = goldenJob(crew)
  while (!job.step(2000));
  return job
}

/** Both lists, and whether their results are the expected ones. */
export class GoldenCheck {
  private readonly solo = new GoldenJob()
  private readonly crew = new GoldenJob(true)
  readonly total = this.solo.total + this.crew.total

  get done(): boolean {
    return this.crew.done
  }

  get ticks(): number {
    return this.solo.ticks + this.crew.ticks
  }

  get hash(): string | undefined {
    return this.solo.hash
  }

  get crewHash(): string | undefined {
    return this.crew.hash
  }

  get parts(): string[] {
    return [...this.solo.parts, ...this.crew.parts]
  }

  get same(): boolean {
    return this.hash === GOLDEN && this.crewHash === GOLDEN_CREW
  }

  step(budget: number): boolean {
    return (this.solo.done ? this.crew : this.solo).step(budget) && this.done
  }
}

export const goldenCheck = (): GoldenCheck => new GoldenCheck()
