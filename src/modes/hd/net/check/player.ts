// The players of the check. They order whatever comes to their minds, so that every rule has its turn, and the same generator
// always makes them order the same.
import { CHARS } from '../../../../core/content/heroes.ts'
import { RELIC_SETS } from '../../../../core/content/relics.ts'
import type { Random } from '../../../../core/random.ts'
import type { Arena } from '../../arena/arena.ts'
import { N } from '../../math/trig.ts'
import { conesFor } from '../../shop/cones/index.ts'
import { DEVICES, SUPPLIES } from '../../tables/goods.ts'
import type { HdCommand, HdFoe, HdHero, HdPart, HdSlot } from '../../types.ts'

/** Which trace and which eidolon they pick. */
export interface Picks {
  tr: number
  ei: number
}

const CELLS = 6
/** In which order points are spent. */
const FIRST: readonly HdPart[] = ['r', 'q', 'e', 't']

/**
 * On a tie the earlier foe in `A.foes()` stays, so the choice depends on the order of that list.
 */
function nearest(A: Arena, h: HdHero): HdFoe | undefined {
  let best: HdFoe | undefined
  let least = Infinity
  for (const foe of A.foes()) {
    const gap = N.hypot(foe.x - h.x, foe.y - h.y)
    if (gap >= least) continue
    least = gap
    best = foe
  }
  return best
}

function goldenGoods(rng: Random, h: HdHero): HdCommand | undefined {
  const p = h.pl
  // 0 and 1 buy a relic, 2 a cone, 3 a device and 4 a supply. Gold isn't looked at here.
  const kind = rng.int(5)
  if (kind < 2) {
    const set = rng.pick(Object.keys(RELIC_SETS))
    return { t: 'buy', p, id: 'relic', set, slot: rng.pick(Object.keys(RELIC_SETS[set].pieces ?? {})) }
  }
  if (kind > 2) return { t: 'buy', p, id: rng.pick(Object.keys(kind === 3 ? DEVICES : SUPPLIES)) }
  const cones = conesFor(CHARS[h.key].path)
  return cones.length ? { t: 'buy', p, id: 'cone', cone: rng.pick(cones) } : undefined
}

/** One thought of the player in seat `p`. Every draw happens in this order: another one would change the check's results. */
export function goldenThink(A: Arena, rng: Random, { tr, ei }: Picks, p: number): void {
  const h = A.heroes[p]
  // Spends one point per thought, on the first part in `FIRST` that can rise.
  const up = FIRST.find((slot) => A.canUp(h, slot))
  if (up) A.cmd({ t: 'up', p, slot: up })
  const lvl = A.needPick(h)
  if (lvl) A.cmd({ t: 'pick', p, lvl, i: lvl === 10 ? tr : ei })
  // The draw comes last in the condition: a dead hero or one far from the shop uses up no number,
  // so the arena's state also decides how the generator runs on.
  if (!h.dead && A.nearShop(h) && rng() < 0.5) {
    const purchase = goldenGoods(rng, h)
    if (purchase) A.cmd(purchase)
  }
  if (A.phase === 'break' && rng() < 0.05) A.cmd({ t: 'early', p })

  const order = whim(A, rng, h, nearest(A, h))
  // The orders of `whim` carry no seat; it is added here.
  if (order) A.cmd({ ...order, p })
}

/**
 * Turns one draw of 16 into an order: 0 to 6 cast, 7 to 14 each have their case, and 15 trades at
 * the shop. Some cases draw again, so adding, dropping or moving a draw shifts all later ones.
 */
function whim(A: Arena, rng: Random, h: HdHero, foe: HdFoe | undefined): HdCommand | undefined {
  const at = foe && { id: foe.uid, x: foe.x, y: foe.y }
  const kind = rng.int(16)
  if (kind < 7) {
    const slot = rng.pick(['q', 'e', 'r'] as const)
    // With no foe about, `at` is undefined and the cast goes out without a target.
    if ((A.pieceOf(h, slot) as HdSlot | undefined)?.aim !== 'ally') return { t: 'cast', slot, ...at }
    return { t: 'cast', slot, id: rng.pick(A.units.filter((u) => u.side === 'ally' && !u.dead))?.uid }
  }
  switch (kind) {
    case 7: {
      if (foe) return { t: 'goto', x: foe.x, y: foe.y }
      const { x, y } = A.M.rifts[rng.pick(['n', 'w', 'e'] as const)]
      // The middle of the tile below the rift, with tiles of 32: a rift at (3, 3) gives (112,
      // 144).
      return { t: 'goto', x: x * 32 + 16, y: y * 32 + 48 }
    }
    case 8:
    case 9:
      return foe && { t: 'attack', id: foe.uid }
    case 10:
      // Each direction is −1, 0 or 1, so both can be 0.
      return { t: 'move', dx: rng.int(3) - 1, dy: rng.int(3) - 1 }
    case 11:
      return rng() < 0.5 ? { t: 'stop' } : { t: 'hold' }
    case 12:
      return { t: 'use', i: rng.int(CELLS), ...at }
    case 13:
      return { t: 'target', id: foe?.uid }
    case 14: {
      // A dead hero returns before the draw for the recall.
      if (h.dead) return { t: 'buyback' }
      if (rng() < 0.15) return { t: 'recall' }
      const fallen = A.turrets.findIndex(({ dead }) => dead)
      return fallen < 0 ? undefined : { t: 'restore', i: fallen }
    }
    default:
      if (!A.nearShop(h)) return undefined
      if (rng() >= 0.7) return { t: 'sell', i: rng.int(CELLS) }
      // Seven in ten of these trades upgrade, and a fifth of those go to the cone instead of a
      // cell.
      return { t: 'upgrade', i: rng() < 0.2 ? 'cone' : rng.int(CELLS) }
  }
}
