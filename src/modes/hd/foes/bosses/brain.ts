// What the brains of the bosses share: their entrance, their moves in turn, the last boss's reinforcements.
import { ENEMIES } from '../../../../core/content/foes.ts'
import type { Arena } from '../../arena/arena.ts'
import { PI } from '../../math/trig.ts'
import { DT, TUN } from '../../tables/constants.ts'
import { THREATS } from '../../tables/threats.ts'
import type { HdAlly, HdFoe, HdFoeAi, HdShape, HdUnit } from '../../types.ts'
import { RIFTS } from '../schedule.ts'

declare module '../../types/units.ts' {
  interface HdFoe {
    // Bosses
    /** Place in the pattern, and seconds until the next move of it. */
    patI?: number
    gapT?: number
    phase?: number
    /** Arena times at which named moves are due. */
    pT?: Record<string, number>
    /** Seconds until the next reinforcements. */
    reinfT?: number
  }
}

/** Seconds before a boss's first move. */
const ENTRANCE = 3

/** Answers whether the move applied. */
export type Move = (A: Arena, u: HdFoe, t: HdUnit | undefined) => boolean

export const halfDead = (u: HdFoe): boolean => u.hp <= u.hpMax / 2

export function bossInit(A: Arena, u: HdFoe): void {
  u.patI = 0
  u.gapT = ENTRANCE
  u.phase = 1
  u.pT = {}
  const id = u.key === 'trirasom2' ? 'trirasom1' : u.key
  const music = Object.values(THREATS).find(({ small, big }) => small === id || big === id)?.music ?? 'boss'
  A.emit({ t: 'boss', uid: u.uid, name: ENEMIES[u.key]!.name, music })
}

/** In every think: the last boss's reinforcements. */
export function bossTick(A: Arena, u: HdFoe): void {
  const { reinf } = u
  if (!reinf) return
  u.reinfT = (u.reinfT ?? reinf.every) - DT
  if (u.reinfT > 0) return
  u.reinfT += reinf.every
  const rift = A.rng.pick(RIFTS)
  const [first, second] = A.threatPair()
  const ids = [
    ...Array.from({ length: A.crowd(reinf.a) }, () => A.rng.pick(first.normals)),
    ...Array.from({ length: A.crowd(reinf.b) }, () => A.rng.pick(second.normals)),
  ]
  A.glow[rift] = TUN.riftGlow
  A.emit({ t: 'rift', key: rift })
  A.later(TUN.riftGlow, () => {
    if (!u.dead && !A.over) for (const id of ids) A.spawnFoe(id, rift)
  })
}

/** True once a period, first after a whole one. */
export function every(A: Arena, u: HdFoe, key: string, period: number): boolean {
  const times = u.pT!
  const due = times[key]
  if (due !== undefined && A.time < due) return false
  times[key] = A.time + period
  return due !== undefined
}

/** The pause between two moves runs; true while it lasts. */
export function pausing(u: HdFoe): boolean {
  if (!(u.gapT! > 0)) return false
  u.gapT! -= DT
  return true
}

export function pause(A: Arena, u: HdFoe): void {
  const [least, most] = TUN.bossGap
  u.gapT = least + A.rng() * (most - least)
}

/** The next move of the pattern that applies. */
function runPat(A: Arena, u: HdFoe, moves: Readonly<Record<string, Move>>, pat: readonly string[]): boolean {
  if (pausing(u)) return false
  const t = A.byId(u.tgt)
  for (let k = 0; k < pat.length; k++) {
    if (!moves[pat[(u.patI! + k) % pat.length]!]!(A, u, t)) continue
    u.patI! += k + 1
    pause(A, u)
    return true
  }
  return false
}

/** A brain that goes through its moves in turn. */
export const patterned = (pat: string, think: NonNullable<HdFoeAi['think']>, moves: Record<string, Move>): HdFoeAi => {
  const order = pat.split(' ')
  return {
    init: bossInit,
    think(A, u) {
      bossTick(A, u)
      think(A, u)
    },
    act: (A, u) => runPat(A, u, moves, order),
    moves,
    pat: order,
  }
}

/** Whom an ultimate marks: the boss's target or a hero; the base when no hero is within `far`. */
export function markTarget(A: Arena, u: HdFoe, t: HdUnit | undefined, far = Infinity): HdUnit {
  const hero: HdAlly = A.nearestHero(u)
  if (far < Infinity && (hero.dead || A.gap(u, hero) > far)) return A.base
  return t ?? (hero.dead ? A.base : hero)
}

export const lineAt = ({ x, y }: HdFoe, ang: number, len: number, w: number): HdShape => ({ shape: 'line', x, y, ang, len, w })

export const degrees = (n: number): number => (n * PI) / 180

export const shout = (A: Arena, u: HdFoe, text = ''): void => A.emit({ t: 'warn', uid: u.uid, text })
