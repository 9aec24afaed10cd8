// The two commanders of Thyplazhu.
import { N } from '../../math/trig.ts'
import type { HdAlly } from '../../types.ts'
import { bearing, circle, fxName, prepare, say, skillOf, strike, strikeIn, warn } from '../tools.ts'
import { degrees, every, halfDead, lineAt, markTarget, patterned, shout } from './brain.ts'

const GUARDS = new Set(['tavrisk', 'pelmork', 'brumlek', 'orvanth'])

export const gabesku = patterned(
  'bullet call ult bullet ult call',
  (A, u) => {
    // A running act is looked at first, so the timer isn't even asked until the boss is free.
    if (u.act || !every(A, u, 'rally', 15)) return
    A.rallyFoes(u, 300, 6, fxName(u, 1), ({ key }) => GUARDS.has(key))
    say(A, u, skillOf(u, 1))
  },
  {
    bullet(A, u, t) {
      if (!t || A.gap(u, t) > 420) return false
      const ang = bearing(u, t)
      const [cos, sin] = [N.cos(ang), N.sin(ang)]
      // How far a unit stands along the shot: with `ang` 0, one that is 100 to the right gives
      // 100, however far it is to the side.
      const along = (v: HdAlly): number => (v.x - u.x) * cos + (v.y - u.y) * sin
      const line = lineAt(u, ang, 440, 26)
      const fire = (): void => {
        // The first one in its way takes it.
        let first: HdAlly | undefined
        // Who is in the line is read when the shot goes off, not when it is announced, so a hero
        // can step in and take it: of two at 100 and 250, the one at 100 is hit. An empty line
        // leaves `first` undefined, for which `strike` does nothing.
        for (const v of A.unitsIn(line, 'ally')) if (!first || along(v) < along(first)) first = v
        strike(A, u, first, skillOf(u, 0))
      }
      say(A, u, skillOf(u, 0))
      warn(A, u, { ...line, onFire: fire }, 1)
      return true
    },

    call(A, u) {
      // The cap counts those of its own that still stand: with three of them one more comes, with
      // four nobody does and the move fails.
      if (!A.summon(u, ['tavrisk', 'pelmork'], 4)) return false
      say(A, u, skillOf(u, 2))
      return true
    },

    ult(A, u, t) {
      if (!t || A.gap(u, t) > 340) return false
      const move = skillOf(u, 3)
      const name = move.n
      const cone = { shape: 'cone', x: u.x, y: u.y, r: 340, ang: bearing(u, t), arc: degrees(60) } as const
      const volley = (): void => {
        if (u.dead) return
        // A second act of 2 seconds, as long as the area lasts. It carries no `cancel`, unlike the
        // 3 seconds of warning before it, which a break calls off.
        prepare(u, 2, { ult: true, name })
        A.addArea({
          ...cone,
          side: 'ally',
          t: 2,
          elem: 'wind',
          onTick: () => strikeIn(A, u, cone, move, 1 / 8, { slow: [0.2, 6], slowN: 'Подавление' }),
        })
      }
      warn(A, u, { ...cone, big: true, onFire: volley }, 3, { ult: true, name })
      shout(A, u, 'Габеску готовит огонь на подавление!')
      return true
    },
  },
)

export const trikeshal = patterned(
  'fist wall fist ult wall fist',
  (A, u) => {
    // The phase changes in the same step, so the garrison is called a single time.
    if (u.phase === 1 && halfDead(u)) {
      u.phase = 2
      u.pT!.guard = A.time
      A.summon(u, ['tavrisk', 'tavrisk', 'orvanth'], 6)
      shout(A, u, 'Трикешал зовёт гарнизон!')
    }
    // The shield holds for 9 seconds, so the shorter period of the second phase leaves about 3
    // seconds bare instead of 11.
    if (!every(A, u, 'guard', u.phase === 2 ? 12 : 20)) return
    A.addFx(u, { n: fxName(u, 2), k: 'shield', v: 0.18 * u.hpMax, t: 9, guard: true })
    shout(A, u, skillOf(u, 2).text)
  },
  {
    fist(A, u, t) {
      if (!t || A.gap(u, t) > u.range + 24) return false
      strike(A, u, t, skillOf(u, 0), 1, { freeze: [0.25, 1.5] })
      A.emit({ t: 'swing', uid: u.uid, x: t.x, y: t.y, elem: 'ice' })
      say(A, u, skillOf(u, 0), t)
      return true
    },

    wall(A, u, t) {
      if (!t || A.gap(u, t) > 300) return false
      const move = skillOf(u, 1)
      const line = lineAt(u, bearing(u, t), 300, 80)
      say(A, u, move)
      warn(A, u, { ...line, onHit: (_, v) => void strike(A, u, v, move, 1, { slow: [0.3, 3] }) }, 0.8)
      return true
    },

    ult(A, u, t) {
      const { n: name, text } = skillOf(u, 3)
      const marked = markTarget(A, u, t, 600)
      const area = warn(
        A,
        u,
        {
          ...circle(marked, 96),
          follow: marked.uid,
          mark: true,
          big: true,
          onFire() {
            if (u.dead) return
            // This runs long after `warn` has returned, so `area` is set by then. The place is
            // taken from the laid area, which has followed the marked one, and is fixed before the
            // dash so that the landing, the strike and the ring agree.
            const spot = circle(area, 96)
            A.dash(u, spot.x, spot.y, 2000, 30)
            strikeIn(A, u, spot, skillOf(u, 4))
            A.emit({ t: 'fx', kind: 'ring', x: spot.x, y: spot.y, r: 96, elem: 'ice' })
          },
        },
        3,
        { ult: true, name },
      )
      shout(A, u, text)
      return true
    },
  },
)
