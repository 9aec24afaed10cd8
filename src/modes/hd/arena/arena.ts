// The hero-defence arena: one to four heroes, three turrets and a base against twenty waves of foes. It draws nothing and reads
// no clock; its host calls `step` thirty times for a second of play, hands over commands with `cmd` and reads `events`.
// The operations stand by subject in the other files of this folder.
import { makeRandom, type Random } from '../../../core/random.ts'
import { DIFFS, TUN } from '../tables/constants.ts'
import type {
  HdArea,
  HdBase,
  HdCommand,
  HdDiffId,
  HdDifficulty,
  HdEvent,
  HdGrid,
  HdHero,
  HdMap,
  HdPhase,
  HdRift,
  HdRun,
  HdShot,
  HdSpawnGroup,
  HdStats,
  HdTimer,
  HdTurret,
  HdUnit,
} from '../types.ts'
import { gridOf } from './grid.ts'

/** The generator of a wave's fights; a running wave adds 17. */
export const waveRandom = ({ seed }: HdRun, wave: number, more = 0): Random =>
  makeRandom((seed * 7919 + wave * 104729 + more) % 2 ** 32)

export class Arena {
  readonly run: HdRun
  readonly G: HdGrid = gridOf()
  readonly M: HdMap = this.G.M
  readonly diff: HdDifficulty
  readonly threats: readonly string[]
  /** 1 to 20: the wave being fought, or the one that comes next. */
  wave: number
  /** The last uid given. */
  uid = 0
  tick = 0
  time = 0
  /** Credit key: the piece or bag that acts; empty for nobody. */
  from = ''
  /** Damage and healing by credit key. */
  readonly dmgFrom: Record<string, number>
  readonly healFrom: Record<string, number> = {}
  /** In order of creation, as the shots and areas. */
  readonly units: HdUnit[] = []
  readonly shots: HdShot[] = []
  areas: HdArea[] = []
  /** At most the newest 600; a host empties the list when it has read it. */
  events: HdEvent[] = []
  queue: HdCommand[] = []
  timers: HdTimer[] = []
  /** For everything that changes the game. */
  rng: Random
  /** For voice lines alone. */
  readonly fxRng: Random
  readonly stats: HdStats
  /** Seconds that each rift still glows. */
  readonly glow: Record<HdRift, number> = { n: 0, w: 0, e: 0 }
  /** Breaks begun after waves. */
  breakNo = 0
  over?: 'win' | 'lose'
  sched: HdSpawnGroup[] = []
  /** A foe struck the base or a turret in this wave. */
  leaked = false
  readonly base: HdBase
  readonly turrets: readonly HdTurret[]
  /** In seat order. */
  readonly heroes: readonly HdHero[]
  /** Seats that counted when the wave began: foes and rewards follow it. */
  waveN: number
  /** Seat whose command is being applied. */
  evP?: number
  phase: HdPhase
  breakT: number
  waveT = 0
  secT = 0
  /** Whose piece is being cast. */
  caster?: HdHero
  /** The last hit was a crit. */
  lastCrit = false
  /** A wave to go on with, taken when the next break begins. */
  jumpTo?: number
  /** Called after the start of every wave, and of every break after one. */
  onWave?: (A: Arena) => void
  onBreak?: (A: Arena) => void

  constructor({ run }: { run: HdRun }) {
    const { seed, wave } = run
    this.run = run
    this.diff = DIFFS[run.diff as HdDiffId] ?? DIFFS.normal
    this.threats = run.threats
    this.wave = wave
    this.rng = waveRandom(run, wave)
    this.fxRng = makeRandom((seed * 6151 + wave * 1543 + 5) % 2 ** 32)
    this.dmgFrom = { ...run.dmgFrom }
    this.stats = { tfell: 0, bossMin: undefined, ...run.stats }

    this.base = this.addBase(run.base.hp)
    this.turrets = this.M.turrets.map((_, i) => this.addTurret(i, run.towers[i] ?? undefined))
    this.baseStats()
    this.heroes = run.players.map((player, seat) => this.addHero(player, seat))
    this.waveN = this.heroes.length
    this.phase = run.phase === 'done' ? 'done' : 'break'
    this.breakT = wave === 1 ? TUN.firstBreak : this.diff.breakT
  }

  get hero(): HdHero {
    return this.heroes[0]
  }
}
