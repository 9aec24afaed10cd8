// Gorvanel, who leads Voma both times. As the last boss it awakes at half its hit points.
import { ENEMIES } from '../../../../core/content/foes.ts'
import type { Arena } from '../../arena/arena.ts'
import type { HdFoe, HdFoeAi } from '../../types.ts'
import { bearing, circle, say, skillOf, strike, warn } from '../tools.ts'
import { bossInit, bossTick, degrees, halfDead, type Move, pause, pausing, shout } from './brain.ts'

declare module '../../types/units.ts' {
  interface HdFoe {
    /** Shares of its hit points at which it calls others. */
    calls?: number[]
    awake?: boolean
    /** When the ultimate of an awake one is due. */
    doomT?: number
  }
}

/**
 * One round of these comes for each share in `calls`; an awake one adds a 'grodhak', so four foes
 * instead of three.
 */
const CALLED = ['drossik', 'vantrel', 'drossik']
/** Seconds between the ultimates of an awake one. */
const DOOM = 25
/** Entries of its pattern; any other is the ultimate. */
const [CLAW, CALL, CHARGE] = [0, 1, 4]

const claw: Move = (A, u, t) => {
  if (!t || A.gap(u, t) > 140) return false
  const move = skillOf(u, 0)
  say(A, u, move)
  const cone = { shape: 'cone', x: u.x, y: u.y, r: 140, ang: bearing(u, t), arc: degrees(120) } as const
  warn(
    A,
    u,
    {
      ...cone,
      onHit(_, v) {
        strike(A, u, v, move)
        A.push(v, u.x, u.y, 80)
      },
    },
    0.8,
  )
  return true
}

const charge: Move = (A, u, t) => {
  if (!t || A.gap(u, t) > 240) return false
  const move = skillOf(u, CHARGE)
  if (t.kind !== 'base') A.dash(u, t.x, t.y, 240, u.r + t.r)
  say(A, u, move)
  warn(
    A,
    u,
    {
      ...circle(u, 80),
      onHit(_, v) {
        strike(A, u, v, move)
        // Runs for each unit hit, so three of them give back 6% of its full hit points.
        A.heal(undefined, u, 0.02 * u.hpMax)
      },
    },
    0.35,
  )
  return true
}

const ultimate: Move = (A, u) => {
  const reach = circle(u, 320)
  // With no ally in reach it returns false, so `think` leaves `doomT` alone and the ultimate stays
  // due until somebody comes close.
  if (!A.unitsIn(reach, 'ally').length) return false
  const { n: name, text } = skillOf(u, 2)
  const move = skillOf(u, 3)
  warn(A, u, { ...reach, big: true, onHit: (_, v) => void strike(A, u, v, move) }, 4, { ult: true, name })
  shout(A, u, text)
  A.emit({ t: 'sfx', id: 'rumble' })
  return true
}

function awake(A: Arena, u: HdFoe): void {
  u.awake = true
  u.phase = 2
  u.doomT = A.time + DOOM
  A.addFx(u, { n: 'Пробуждение', k: 'mspd', v: 0.2, t: Infinity })
  shout(A, u, 'Пробуждение! Горванел в ярости!')
}

export const gorvanel: HdFoeAi = {
  init(A, u) {
    bossInit(A, u)
    // Must stay in falling order, since `think` compares just the first entry.
    u.calls = [0.75, 0.5, 0.25]
  },

  think(A, u) {
    bossTick(A, u)
    // Has to come before the calls: a blow from 80% to 40% wakes a big one first, then the loop
    // runs for 0.75 and 0.5, and both rounds bring the 'grodhak', eight foes in all.
    if (u.big && !u.awake && halfDead(u)) awake(A, u)
    while (u.calls?.length && u.hp / u.hpMax <= u.calls[0]!) {
      u.calls.shift()
      for (const id of u.awake ? [...CALLED, 'grodhak'] : CALLED) A.spawnFoe(id, u.rift)
      say(A, u, skillOf(u, CALL))
    }
    if (u.awake && A.time >= u.doomT! && !u.act && !A.stunned(u) && ultimate(A, u, undefined)) u.doomT = A.time + DOOM
  },

  act(A, u) {
    if (pausing(u)) return false
    const pat = ENEMIES[u.key]!.pat!
    const entry = (): number => pat[u.patI! % pat.length]!
    // `think` makes the calls by hit points, so the pattern's entry for them is passed over and
    // the next one is read.
    if (entry() === CALL) u.patI!++
    const now = entry()
    const move = now === CLAW ? claw : now === CHARGE ? charge : ultimate
    // Once awake, its ultimate goes by `doomT`, so the entry is used up without a move and the
    // next call of `act` goes on from there.
    if (move === ultimate && u.awake) {
      u.patI!++
      return false
    }
    // A move that returns false leaves `patI` where it is, so the same entry is tried again.
    if (!move(A, u, A.byId(u.tgt))) return false
    u.patI!++
    pause(A, u)
    return true
  },
}
