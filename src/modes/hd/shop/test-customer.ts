// A player who tries out everything that the arena's shop has, for tests: seeded, and through orders as people do.
import { RELIC_SETS } from '../../../core/content/relics.ts'
import type { Random } from '../../../core/random.ts'
import type { Arena } from '../arena/arena.ts'
import { DEVICES, SUPPLIES } from '../tables/goods.ts'
import type { HdCommand, HdHero } from '../types.ts'
import { CONE_MODE, conesFor } from './cones/index.ts'
import { conePaths } from './items.ts'

function goods(rng: Random, h: HdHero): { id: string; set?: string; slot?: string; cone?: string } {
  const kind = rng.int(8)
  if (kind < 4) {
    const set = rng.pick(Object.keys(RELIC_SETS))
    return { id: 'relic', set, slot: rng.pick(Object.keys(RELIC_SETS[set].pieces ?? {})) }
  }
  if (kind < 5) return { id: 'cone', cone: rng.pick(rng.int(4) ? conesFor(rng.pick(conePaths(h))) : Object.keys(CONE_MODE)) }
  return { id: rng.pick(Object.keys(kind < 7 ? DEVICES : SUPPLIES)) }
}

/** Call it before every step: each seat trades while it can, and uses whatever it has. */
export function shopAround(A: Arena, rng: Random): void {
  if (A.tick % 7) return
  for (const h of A.heroes) {
    const p = h.pl
    const i = rng.int(6)
    const orders: HdCommand[] = [
      { t: 'use', p, i, ...(rng.int(2) && { id: A.foes()[0]?.uid, x: rng.int(1600), y: rng.int(1200) }) },
    ]
    if (A.nearShop(h) || !rng.int(50)) {
      orders.push({ t: 'buy', p, ...goods(rng, h) }, { t: 'upgrade', p, i: rng.int(3) ? i : 'cone' })
      if (!rng.int(6)) orders.push({ t: 'sell', p, i })
    }
    A.cmd(rng.pick(orders))
  }
}
