// The two great machines.
import type { Arena } from '../../arena/arena.ts'
import { N, TWO_PI } from '../../math/trig.ts'
import type { HdFoe, HdFoeFx, HdUnit } from '../../types.ts'
import { circle, prepare, say, skillOf, strike, strikeIn, warn, warning } from '../tools.ts'
import { every, halfDead, patterned, shout } from './brain.ts'

/** Marks its target with one move and strikes it with the next; those beside it take a share. */
function seize(A: Arena, u: HdFoe, t: HdUnit, share: number, after?: (spot: { x: number; y: number }) => void): void {
  const { n: name, text } = skillOf(u, 2)
  const move = skillOf(u, 3)
  // The area follows the target, and `onFire` reads it through the closure once the warning has
  // run out, so the wider blow of radius 96 falls where the target then stands, not where it was
  // marked.
  const area = warn(
    A,
    u,
    {
      ...circle(t, 30),
      follow: t.uid,
      mark: true,
      onFire() {
        strike(A, u, t, move)
        strikeIn(A, u, circle(area, 96), move, share, undefined, t)
        after?.(area)
      },
    },
    2,
    { name },
  )
  shout(A, u, text)
}

/** A great circle around the boss, while anybody stands in it. */
function quake(A: Arena, u: HdFoe, r: number, fire: () => void, fx?: HdFoeFx): boolean {
  const reach = circle(u, r)
  // False passes the turn to the next move of the pattern, so no ultimate is spent on an empty
  // circle.
  if (!A.unitsIn(reach, 'ally').length) return false
  const move = skillOf(u, 4)
  // With `fx` the circle itself strikes whoever it hits; without it there is no `onHit`, and the
  // effect is left to `fire`.
  const hits = fx && { onHit: (_: Arena, v: HdUnit) => void strike(A, u, v, move, 1, fx) }
  warn(A, u, { ...reach, big: true, ...hits, onFire: fire }, 2, { ult: true, name: move.n })
  return true
}

/**
 * A move that answers false is skipped. If `ult` at place 2 finds nobody within 260 and `paw`
 * cannot reach, `grab` at place 4 is made and the pattern goes on from place 5.
 */
export const brakkum = patterned(
  'paw grab ult paw grab paw ult',
  (A, u) => {
    // `u.act` is tested first so that a move under way does not use up the call: `every` sets the
    // next time as soon as it answers true. The first swarm is due after 20 seconds.
    if (u.act || !every(A, u, 'swarm', 20)) return
    if (A.summon(u, ['kruvvel', 'kruvvel', 'nibbash'], 6)) say(A, u, skillOf(u, 1))
  },
  {
    paw(A, u, t) {
      if (!t || A.gap(u, t) > u.range + 24) return false
      strike(A, u, t, skillOf(u, 0))
      A.emit({ t: 'swing', uid: u.uid, x: t.x, y: t.y })
      say(A, u, skillOf(u, 0), t)
      return true
    },

    grab(A, u, t) {
      if (!t || A.gap(u, t) > 360) return false
      seize(A, u, t, 0.2)
      return true
    },

    ult(A, u) {
      // Nothing is left to do when the circle fires, because the stunning blow is dealt through
      // `onHit`.
      if (!quake(A, u, 260, () => {}, { stun: 1 })) return false
      shout(A, u, 'Браккум бьёт землю! Отойдите!')
      return true
    },
  },
)

export const tresodrun = patterned(
  'guard aim ult aim guard ult',
  (A, u) => {
    if (u.phase !== 1 || !halfDead(u)) return
    // Set before the hands are called, so this happens once, at the first think with half the hit
    // points or fewer.
    u.phase = 2
    A.summon(u, ['tresodrun_hand', 'tresodrun_hand', 'tresodrun_hand', 'tresodrun_hand'], 10)
    shout(A, u, 'Тресодрун выпускает манипуляторы!')
  },
  {
    guard(A, u) {
      if (!A.summon(u, ['zarnip', 'zarnip', 'kruvvel'], 6)) return false
      say(A, u, skillOf(u, 1))
      return true
    },

    aim(A, u, t) {
      if (!t || A.gap(u, t) > 420) return false
      // The ring is drawn with the radius of the wider blow in `seize`; the two 96s must stay
      // equal for the picture to be true.
      seize(A, u, t, 0.5 / 2.8, ({ x, y }) => A.emit({ t: 'fx', kind: 'ring', x, y, r: 96, elem: 'elec' }))
      return true
    },

    ult(A, u) {
      const move = skillOf(u, 4)
      const barrage = (): void => {
        // The boss may have died while the great circle was still a warning.
        if (u.dead) return
        prepare(u, 3, { ult: true, name: move.n })
        for (let i = 0; i < 12; i++) {
          const a = A.rng() * TWO_PI
          // The square root spreads the circles evenly over the disc instead of crowding them
          // around the boss.
          const far = Math.sqrt(A.rng()) * 300
          const spot = circle({ x: u.x + N.cos(a) * far, y: u.y + N.sin(a) * far }, 64)
          // The twelve circles fall one after another, from 0.4 to 0.4 + 0.22 × 11 = 2.82, just
          // within the 3 given to `prepare`.
          warning(A, u, { ...spot, onHit: (_, v) => void strike(A, u, v, move) }, 0.4 + 0.22 * i)
        }
      }
      if (!quake(A, u, 300, barrage)) return false
      shout(A, u, 'Протокол подавления! Уходите из круга!')
      return true
    },
  },
)
