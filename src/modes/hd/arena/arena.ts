// The hero-defence arena: one to four heroes, three turrets and a base against twenty waves of foes. It draws nothing and reads
// no clock; its host calls `step` thirty times for a second of play, hands over commands with `cmd` and reads `events`.
// The operations stand by subject in the other files of this folder.
import { makeRandom, type Random } from '../../../core/random.ts'
import type {
  HdActive,
  HdAim,
  HdAlly,
  HdArea,
  HdAreaFields,
  HdBase,
  HdCommand,
  HdDifficulty,
  HdEffect,
  HdEvent,
  HdFoe,
  HdGrid,
  HdHero,
  HdHit,
  HdMap,
  HdMover,
  HdPhase,
  HdPoint,
  HdRect,
  HdRift,
  HdRun,
  HdShape,
  HdShot,
  HdSpawnGroup,
  HdSpawnOptions,
  HdStats,
  HdTimer,
  HdTurret,
  HdUnit,
} from '../types.ts'

export class Arena {
  readonly run: HdRun
  declare readonly G: HdGrid
  declare readonly M: HdMap
  declare readonly diff: HdDifficulty
  declare readonly threats: readonly string[]
  declare wave: number
  /** The last uid given. */
  uid = 0
  tick = 0
  time = 0
  /** Credit key: the piece or bag that acts; empty for nobody. */
  from = ''
  readonly dmgFrom: Record<string, number> = {}
  readonly healFrom: Record<string, number> = {}
  units: HdUnit[] = []
  shots: HdShot[] = []
  areas: HdArea[] = []
  events: HdEvent[] = []
  queue: HdCommand[] = []
  timers: HdTimer[] = []
  /** For everything that changes the game. */
  declare rng: Random
  /** For voice lines. */
  declare readonly fxRng: Random
  declare readonly stats: HdStats
  /** Seconds that each rift still glows. */
  readonly glow: Record<HdRift, number> = { n: 0, w: 0, e: 0 }
  breakNo = 0
  over?: 'win' | 'lose'
  sched: HdSpawnGroup[] = []
  /** A foe struck the base or a turret in this wave. */
  leaked = false
  declare readonly base: HdBase
  declare readonly turrets: readonly HdTurret[]
  declare readonly heroes: readonly HdHero[]
  /** Seats that counted when the wave began. */
  declare waveN: number
  /** Seat whose command is being applied. */
  evP?: number
  declare phase: HdPhase
  declare breakT: number
  waveT = 0
  secT = 0
  /** Whose piece is being cast. */
  caster?: HdHero
  /** The last hit was a crit. */
  lastCrit = false
  /** A wave to go on with after the next break begins. */
  jumpTo?: number
  /** Called after every start of a wave and of a break. */
  onWave?(A: Arena): void
  onBreak?(A: Arena): void

  constructor({ run }: { run: HdRun }) {
    this.run = run
    this.fxRng = makeRandom(run.seed)
  }
}

/** What the kits, the foes and the shop call. */
export interface Arena {
  /** Adds or refreshes an effect: the one that stands now, or nothing when it was refused. */
  addFx(u: HdUnit, f: HdEffect): HdEffect | undefined
  /** Value × stacks of the unit's effects of that kind. */
  sum(u: HdUnit, kind: string): number
  has(u: HdUnit, kind: string): boolean
  stunned(u: HdUnit): boolean
  /** Runs `fn` after so many seconds, under the credit key of now. */
  later(seconds: number, fn: () => void): void

  /** Deals damage: the amount with what a shield took. */
  hit(s: HdUnit | undefined, t: HdUnit | undefined, o: HdHit): number
  heal(s: HdUnit | undefined, t: HdUnit | undefined, amount: number): number
  spendHp(u: HdUnit, amount: number): number
  giveGold(h: HdHero, amount: number, tag?: string, place?: HdPoint): void
  giveExp(h: HdHero, amount: number): void
  say(u: HdUnit, label: string, who?: string): void
  emit(e: HdEvent): void

  shoot(s: HdUnit, t: HdUnit, o: HdHit): void
  addArea(fields: HdAreaFields): HdArea
  inShape(a: HdShape, u: HdUnit): boolean
  unitsIn(a: HdShape, side: 'foe'): HdFoe[]
  unitsIn(a: HdShape, side: 'ally'): HdAlly[]
  nearestFoe(x: number, y: number, radius: number, fits?: (u: HdFoe) => boolean): HdFoe | undefined
  cast(h: HdHero, slot: HdActive, aim: Partial<HdAim>): boolean
  lvlK(slot: string, lvl: number): number

  stepTo(u: HdMover, x: number, y: number, spd: number): boolean
  dash(u: HdUnit, x: number, y: number, most: number, stop?: number): void
  push(u: HdUnit, x: number, y: number, dist: number): void
  collide(u: HdMover): void
  face(u: HdMover, dx: number, dy: number): void
  clearLine(x0: number, y0: number, x1: number, y1: number, half: number): boolean
  pathTo(u: HdMover, x: number, y: number, limit: number): HdPoint[] | undefined

  armorOf(u: HdUnit): number
  atkOf(u: HdUnit): number
  moveSpd(u: HdUnit): number
  interval(u: HdUnit): number
  /** A base chance with the source's hit rate and the target's resistance. */
  chance(s: HdUnit, t: HdUnit, base: number): number
  /** Distance to the unit's edge; the base counts by its rectangle. */
  gap(a: HdPoint, u: { x: number; y: number; r: number; rect?: HdRect }): number
  inRange(u: HdUnit, t: HdUnit): boolean
  nearShop(u: HdPoint): boolean
  byId(uid: number | undefined): HdUnit | undefined
  foes(): HdFoe[]
  nearestHero(u: HdPoint): HdHero
  rift(key: HdRift): HdPoint

  spawnFoe(id: string, rift: HdRift, o?: HdSpawnOptions): HdFoe
  coopK(row: 'hp' | 'hpEnd' | 'bossHp' | 'bossEnd' | 'groups' | 'gold' | 'exp'): number
  heroStatsApply(h: HdHero, fresh: boolean): void
}
