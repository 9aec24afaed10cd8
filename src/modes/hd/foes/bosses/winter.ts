// Trirasom: her echo, and herself in both her forms.
import { ENEMIES, type EnemySkill } from '../../../../core/content/foes.ts'
import type { Arena } from '../../arena/arena.ts'
import { foeStats } from '../../arena/stats.ts'
import { N } from '../../math/trig.ts'
import type { HdFoe, HdFoeFx, HdUnit } from '../../types.ts'
import { bearing, circle, prepare, say, skillOf, strike, strikeIn, vanish, warn, warning } from '../tools.ts'
import { degrees, every, halfDead, lineAt, type Move, markTarget, patterned, shout } from './brain.ts'

/** Three lines of ice from the boss toward its target. */
function iceFan(A: Arena, u: HdFoe, t: HdUnit, move: EnemySkill, fx: HdFoeFx): void {
  const ang = bearing(u, t)
  // Uses `warning` with a single `prepare` below, because `warn` would replace `u.act` for each
  // line and a break would then know just the last area. Each line strikes by itself: whoever
  // stands where two overlap is hit twice.
  const areas = [-15, 0, 15].map((turn) =>
    warning(A, u, { ...lineAt(u, ang + degrees(turn), 320, 22), onHit: (_, v) => void strike(A, u, v, move, 1, fx) }, 0.6),
  )
  prepare(u, 0.6, { cancel: true, name: move.n, areas })
}

/** A snowstorm where the target stands. */
function blizzard(A: Arena, u: HdFoe, t: HdUnit, move: EnemySkill): void {
  const spot = circle(t, 160)
  const storm = (): void =>
    void A.addArea({
      ...spot,
      side: 'ally',
      t: 4,
      every: 0.5,
      elem: 'ice',
      // One tick each half second for 4 seconds makes about eight eighths, so whoever stays inside
      // takes roughly one full strike. The slow lasts 0.6, longer than the time between ticks, so
      // it doesn't lapse in the storm.
      onTick: () => strikeIn(A, u, spot, move, 1 / 8, { slow: [0.2, 0.6], slowN: 'Вьюга' }),
    })
  warn(A, u, { ...spot, onFire: storm }, 0.8)
}

const storm: Move = (A, u, t) => {
  if (!t || A.gap(u, t) > 420) return false
  blizzard(A, u, t, skillOf(u, 1))
  say(A, u, skillOf(u, 1), t)
  return true
}

/** A great circle that follows whom it marks; `hit` strikes everybody in it. */
function verdict(A: Arena, u: HdFoe, marked: HdUnit, r: number, delay: number, name: string, hit: (v: HdUnit) => void): void {
  const area = { ...circle(marked, r), follow: marked.uid, mark: true, big: true }
  warn(A, u, { ...area, onHit: (_, v) => hit(v) }, delay, { ult: true, name })
}

export const echo = patterned(
  'blade storm blade ult',
  (A, u) => {
    for (const h of A.heroes) {
      if (h.dead || N.hypot(h.x - u.x, h.y - u.y) > 200) continue
      // Lasts just half a second, so it runs out soon after a hero gets farther than 200 from the
      // boss.
      A.addFx(h, { n: 'Холод эха', k: 'slow', v: 0.1, t: 0.5, deb: true })
    }
  },
  {
    blade(A, u, t) {
      if (!t || A.gap(u, t) > 320) return false
      iceFan(A, u, t, skillOf(u, 0), { freeze: [0.25, 1] })
      say(A, u, skillOf(u, 0))
      return true
    },

    storm,

    ult(A, u, t) {
      const move = skillOf(u, 2)
      // `strike` multiplies by `move.m` again, so the hit comes to 2.2 whatever the table holds:
      // with an `m` of 4 it is 0.55 × 4. The entry must have an `m`, and not 0.
      const strength = 2.2 / move.m!
      verdict(A, u, markTarget(A, u, t), 120, 2, move.n, (v) => void strike(A, u, v, move, strength))
      shout(A, u, 'Холодный приговор! Пробейте Эхо!')
      return true
    },
  },
)

const BLADE: EnemySkill = { n: '', t: 'single', m: 0.6, e: 'ice' }
/** Seconds in which nothing hurts her. */
const SHIFT = 2

/** She becomes what the splinter makes of her; the blades that she called burst. */
function trirasomShift(A: Arena, u: HdFoe): void {
  u.phase = 2
  // From here on `skillOf` reads the list of the second form, where the same index can be another
  // move. The two lookups below need the new key as well.
  u.key = 'trirasom2'
  const { weak, resist } = ENEMIES[u.key]!
  const { tough, spd } = foeStats(u.key, u.lvl, A.diff)
  // Toughness is full again and a break is over, while her hit points stay as they are.
  Object.assign(u, { weak, resist, tough, toughMax: tough, brokenT: 0, spd, invuln: true })
  prepare(u, SHIFT, { ult: true, name: 'Ксевора' })
  for (const f of A.foes()) {
    if (f.key !== 'drazushan' || f.by !== u.uid) continue
    // The strike has to come before `vanish`, since `strike` does nothing for a foe that is dead.
    // The blade itself is the one that hits, not the boss.
    strikeIn(A, f, circle(f, 64), BLADE)
    f.blown = true
    vanish(f)
    A.emit({ t: 'fx', kind: 'ring', x: f.x, y: f.y, r: 64, elem: 'ice' })
  }
  A.later(SHIFT, () => {
    u.invuln = false
  })
  shout(A, u, 'Трирасом, Ксевора! Лезвия взрываются!')
}

/**
 * Found by its kind and not by an index, as `u.key` changes with the form; the list of either form
 * must hold a summon.
 */
const summonOf = (u: HdFoe): EnemySkill => ENEMIES[u.key]!.skills.find(({ t }) => t === 'summon')!

export const trirasom = patterned(
  'blade zone blade ult',
  (A, u) => {
    if (u.act) return
    // The shift sets `phase` to 2 at once, so it can't start twice. It also waits for a running
    // act to end, which its own `prepare` would otherwise replace.
    if (u.phase === 1 && halfDead(u)) trirasomShift(A, u)
    else if (every(A, u, 'edge', u.phase === 2 ? 15 : 20) && A.summon(u, ['drazushan', 'drazushan'], 4)) say(A, u, summonOf(u))
  },
  {
    blade(A, u, t) {
      if (!t || A.gap(u, t) > u.range + 40) return false
      const { m } = skillOf(u, 0)
      const freeze = [u.phase === 2 ? 0.35 : 0.3, 1] as const
      A.shoot(u, t, { m, elem: 'ice', kind: 'skill', noTough: true, after: (_, v) => A.foeFx(u, v, { freeze }) })
      say(A, u, skillOf(u, 0), t)
      return true
    },

    zone(A, u, t) {
      if (u.phase === 1) return storm(A, u, t)
      const reach = circle(u, 220)
      if (!A.unitsIn(reach, 'ally').length) return false
      const move = skillOf(u, 4)
      const fx: HdFoeFx = { weak: [0.2, 6, 'Шёпот Бамоса'] }
      say(A, u, move)
      warn(A, u, { ...reach, onHit: (_, v) => void strike(A, u, v, move, 1, fx) }, 1)
      return true
    },

    ult(A, u, t) {
      if (u.phase === 1) {
        const move = skillOf(u, 3)
        verdict(A, u, markTarget(A, u, t), 120, 2, move.n, (v) => void strike(A, u, v, move))
        shout(A, u, 'Холодный приговор! Пробейте Трирасом!')
        return true
      }
      const { n, text } = skillOf(u, 1)
      const move = skillOf(u, 2)
      const marked = markTarget(A, u, t, 600)
      // The marked one takes `lockBonus` times the strike: with a bonus of 1.5 and an `m` of 2,
      // that is 3 against 2 for the others. Without a bonus in the table, `strike` falls back to
      // its default of 1.
      verdict(A, u, marked, 260, 3, n, (v) => void strike(A, u, v, move, v === marked ? move.lockBonus : 1))
      shout(A, u, text)
      return true
    },
  },
)
