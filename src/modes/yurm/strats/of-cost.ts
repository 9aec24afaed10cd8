import { yurmDraw } from '../run/shop.ts'
import { TUN } from '../tables/tuning.ts'
import type { Cost, UnitId, YurmRun } from '../types.ts'

const TRIES = 40

/** Fills the shop with units of one cost. Where there are too few, others of the next cost below join them. */
export function yurmShopOfCost(run: YurmRun, cost: Cost): void {
  const ids = new Set<UnitId>()
  for (let n = 0; n < TRIES && ids.size < TUN.shopSize; n++) {
    const id = yurmDraw(run, cost)
    if (!id) break
    ids.add(id)
  }
  const below = Math.max(1, cost - 1) as Cost
  run.shop = [...ids]
  while (run.shop.length < TUN.shopSize) run.shop.push(yurmDraw(run, below))
  run.shopStar = run.shop.map(() => 1)
  run.lock = false
}
