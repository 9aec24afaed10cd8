// How figures move in a fight: who strikes dashes out and is there when the blow lands, who is struck jolts back and comes to rest.
import { POSES, type Pose } from '../../art/people/figure/pose.ts'
import { CHARS } from '../../core/content/heroes.ts'
import type { Point } from '../../shell/ui.ts'
import type { BattleUnit } from '../unit.ts'
import type { Spot } from './placement.ts'
import type { BattleScreenState } from './state.ts'
import { EV_TIME } from './timing.ts'

/** Somebody's action. */
export interface Lunge {
  /** Seconds until the figure is back, at the battle's speed. */
  left: number
  /** It hits somebody: by hand, or from where the figure stands. */
  strikes: boolean
  far: boolean
}

const OUT = EV_TIME.act!
/** Long enough for the next blow of the same action. */
const STAY = EV_TIME.dmg!
const BACK = 0.3
const LEAP = 16
/** The share of the way out in which a figure gathers itself, and how far it draws back for it. */
const GATHER = 0.5
const DRAWN = 6

/** Pixels towards the other side: with a blow where nothing is in the way, and without one. */
const STRIKE = 44
const GESTURE = 10

/** Whoever strikes stands so far before the first foe of the wide layout, and a foe here: neither hides anybody. */
const REACH = 52
const FOES_FRONT = 350
/** Larger foes stay in the row: they would slide over their neighbours. */
const NIMBLE = 140

/** Seconds for which who is struck flashes, and seconds of the jolt: the longer, the further it throws. */
export const FLASH = 0.2
export const JOLT = { light: 0.2, plain: 0.38, heavy: 0.52 } as const
const THROW = 80

const SHOOTS = /^(camera|longbow|raygun|revolvers)\b/
const CUTS = /^(glaive|greatsword|katana|naginata|sword)\b/
/** Heroes without a weapon go to their foes on these Paths. On the others they throw, call or play something. */
const BY_HAND: ReadonlySet<string> = new Set(['glaiklor', 'glaiqua', 'sasil', 'shyhax'])

function strikesFromAfar({ side, summon, charId, kit }: BattleUnit): boolean {
  if (side === 'enemy' || summon) return false
  const { acc = [] } = CHARS[charId]?.look ?? {}
  return acc.some((one) => SHOOTS.test(one)) || !(BY_HAND.has(kit.path) || acc.some((one) => CUTS.test(one)))
}

export function setOut({ lunge }: BattleScreenState, u: BattleUnit, strikes: boolean): void {
  lunge.set(u, { left: OUT + STAY + BACK, strikes, far: strikes && strikesFromAfar(u) })
}

/** A blow lands. Who lunged for it stays out there until the last one. */
export function throwBack({ jolt, lunge }: BattleScreenState, u: BattleUnit, seconds: number, by?: BattleUnit | null): void {
  jolt.set(u, Math.max(seconds, jolt.get(u) ?? 0))
  const out = by && lunge.get(by)
  if (out) out.left = STAY + BACK
}

export function ageLunges({ lunge }: BattleScreenState, dt: number): void {
  for (const [u, out] of lunge) {
    out.left -= dt
    if (out.left <= 0) lunge.delete(u)
  }
}

function lunged({ left, strikes, far: stays }: Lunge, way: number): number {
  const far = strikes && !stays ? way : GESTURE
  if (left <= STAY + BACK) {
    const k = Math.min(1, left / BACK)
    return far * k * k * (3 - 2 * k)
  }
  const k = 1 - (left - STAY - BACK) / OUT
  if (k < GATHER) return -DRAWN * Math.sin((Math.PI / 2) * (k / GATHER))
  const dash = (k - GATHER) / (1 - GATHER)
  return (far + DRAWN) * dash * dash - DRAWN
}

/** How many pixels a unit has left its place towards the other side; less than 0 is away from it. */
export function stepOf(bt: BattleScreenState | undefined, u: BattleUnit, way = STRIKE): number {
  const out = bt?.lunge.get(u)
  const thrown = bt?.jolt.get(u) ?? 0
  return (out ? lunged(out, way) : 0) - THROW * thrown * thrown
}

/** What allies of the wide layout do besides standing. */
export const PARTY_POSES: readonly Pose[] = [
  POSES.raise,
  POSES.strike,
  POSES.reel,
  POSES.reach,
  POSES.faint,
  POSES.pounce,
  POSES.thrust,
]

/** What an ally of the wide layout does now. */
export function allyPose(bt: BattleScreenState | undefined, u: BattleUnit, fallen: boolean): Pose {
  if (fallen) return POSES.faint
  const { left = 0, strikes, far } = bt?.lunge.get(u) ?? {}
  if (left > STAY + BACK) return strikes ? POSES.raise : POSES.reach
  if (left > BACK) return far ? POSES.thrust : strikes ? POSES.strike : POSES.reach
  if (left && strikes && !far) return POSES.pounce
  return (bt?.jolt.get(u) ?? 0) > JOLT.light / 2 ? POSES.reel : POSES.stand
}

/** How high over the floor an ally is, who leaps back from a blow. */
export function leapOf(bt: BattleScreenState | undefined, u: BattleUnit): number {
  const { left = BACK, strikes, far } = bt?.lunge.get(u) ?? {}
  return strikes && !far && left < BACK ? LEAP * Math.sin((Math.PI * left) / BACK) : 0
}

/** How far right an ally of the wide layout is now, whose place is at `x`. */
export function allyAt(bt: BattleScreenState | undefined, u: BattleUnit, x: number): number {
  let front = FOES_FRONT
  if (bt?.lunge.has(u)) front = Math.min(...[...(bt.layout?.spots.values() ?? [])].map((foe) => foe.x - 0.35 * foe.s)) - REACH
  return x + stepOf(bt, u, Math.max(STRIKE, front - x))
}

/** Where a foe's feet are now. Large ones, and all where no party is in sight, come closer to the player. */
export function foeFooting(bt: BattleScreenState, u: BattleUnit, { x, y, s }: Spot, wide: boolean): Point {
  if (wide && s <= NIMBLE) return { x: x - stepOf(bt, u, Math.max(STRIKE, x - FOES_FRONT)), y }
  return { x, y: y + 0.6 * stepOf(bt, u) }
}
