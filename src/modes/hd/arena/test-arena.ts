// Arenas for tests and benchmarks, and a player who plays them by a fixed script.
import { N } from '../math/trig.ts'
import { DIFFS } from '../tables/constants.ts'
import type { HdHero, HdPlayer, HdRun } from '../types.ts'
import { Arena } from './arena.ts'
import { ACTIVE } from './hooks.ts'

export const seat = (hero: string, more: Partial<HdPlayer> = {}): HdPlayer => ({
  hero,
  lvl: 1,
  exp: 0,
  pts: 1,
  abil: { q: 0, e: 0, t: 0, r: 0 },
  picks: {},
  gold: 400,
  items: [null, null, null, null, null, null],
  cone: null,
  deaths: 0,
  buyback: false,
  ...more,
})

export const runOf = (heroes: readonly (string | HdPlayer)[], more: Partial<HdRun> = {}): HdRun => ({
  seed: 4711,
  diff: 'normal',
  threats: ['voma', 'winter'],
  wave: 1,
  phase: 'break',
  players: heroes.map((hero) => (typeof hero === 'string' ? seat(hero) : hero)),
  base: { hp: DIFFS.normal.base },
  towers: [null, null, null],
  stats: { kills: 0, dmg: 0, heal: 0, gold: 0, spent: 0, raid: 0, time: 0 },
  ...more,
})

export const arenaOf = (heroes: readonly (string | HdPlayer)[], more?: Partial<HdRun>): Arena =>
  new Arena({ run: runOf(heroes, more) })

/** Lets so many seconds pass. */
export function pass(A: Arena, seconds: number): void {
  for (let i = Math.round(seconds * 30); i > 0; i--) A.step()
}

/** Twice a second a hero learns what it can, casts what is ready and goes to meet the foe that is nearest to the base. */
export function play(A: Arena): void {
  if (A.tick % 15) return
  for (const h of A.heroes) orders(A, h)
}

function orders(A: Arena, h: HdHero): void {
  const p = h.pl
  if (A.phase === 'break') A.cmd({ t: 'early', p })
  if (A.needPick(h)) A.cmd({ t: 'pick', p, i: p % 2 })
  for (const slot of ['r', 'q', 'e', 't'] as const) if (A.canUp(h, slot)) A.cmd({ t: 'up', p, slot })
  if (h.dead) return
  const prey = A.foes().sort((a, b) => A.gap(a, A.base) - A.gap(b, A.base) || a.uid - b.uid)[p]
  if (!prey) return
  if (N.hypot(prey.x - h.x, prey.y - h.y) > h.range + 40) A.cmd({ t: 'goto', p, x: prey.x, y: prey.y })
  else A.cmd({ t: 'attack', p, id: prey.uid })
  for (const slot of ACTIVE)
    if (h.abil[slot] && A.cdLeft(h, slot) === 0 && h.en >= A.costOf(h, slot)) A.cmd({ t: 'cast', p, slot, id: prey.uid })
}
