// For tests of the kits: a hero who has learned everything, and foes that stand where they are put.
import type { Arena } from '../arena/arena.ts'
import { arenaOf, seat } from '../arena/test-arena.ts'
import type { HdFoe, HdHero, HdKitPieces, HdPlayer } from '../types.ts'

interface Given {
  /** Index of the trace and of the eidolon. */
  tr?: 0 | 1
  ei?: 0 | 1
  /** Build mode: the pieces in the hero's slots. */
  kit?: HdKitPieces
  abil?: Partial<HdPlayer['abil']>
  /** Who else plays. */
  others?: readonly string[]
}

/** The first hero in a running wave without foes of its own; the turrets are down. */
export function learned(id: string, { tr, ei, kit, abil, others = [] }: Given = {}): readonly [A: Arena, u: HdHero] {
  const player = seat(id, {
    lvl: 20,
    abil: { q: 5, e: 5, t: 5, r: 3, ...abil },
    picks: { ...(tr !== undefined && { 10: tr }), ...(ei !== undefined && { 20: ei }) },
    ...(kit && { kit }),
  })
  const A = arenaOf([player, ...others], { towers: [0, 0, 0] })
  A.phase = 'wave'
  A.sched = [{ t: Infinity, rift: 'n', ids: [] }]
  const [u] = A.heroes
  A.place(u, { x: 900, y: 700 })
  u.en = u.enMax = 1e4
  return [A, u]
}

/** A foe so many pixels to the right of the hero. It neither moves nor strikes nor resists. */
export function dummy(A: Arena, right: number, more: Partial<HdFoe> = {}): HdFoe {
  const foe = A.spawnFoe('plintar', 'n')
  const { x, y } = A.hero
  A.place(foe, { x: x + right, y })
  return Object.assign(foe, {
    hp: 1e6,
    hpMax: 1e6,
    armor: 0,
    armorType: 'none',
    weak: [],
    resist: [],
    fixed: true,
    range: -1e4,
    spd: 0,
    ...more,
  })
}

/** Lets time pass without basic attacks of the heroes. */
export function wait(A: Arena, seconds: number): void {
  for (let i = Math.round(seconds * 30); i > 0; i--) {
    for (const h of A.heroes) h.atkCd = 1
    A.step()
  }
}
