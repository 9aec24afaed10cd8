import { ITEMS } from '../items/table.ts'
import { yurmUnits } from '../run/roster.ts'
import type { YurmItem, YurmRun, YurmUnit } from '../types.ts'

const WORN = 3

/** Two equal items of the advanced kind on a unit: the first grows stronger, the second is gone. */
function fuse({ items = [] }: YurmUnit): boolean {
  const plain = ({ id, sp }: YurmItem): boolean => !sp && ITEMS[id].kind === 'adv'
  for (const [at, item] of items.entries()) {
    const other = plain(item) ? items.findIndex((second, i) => i > at && plain(second) && second.id === item.id) : -1
    if (other < 0) continue
    item.sp = true
    items.splice(other, 1)
    return true
  }
  return false
}

/** Fuses whatever can be fused. */
export function yurmFuseItems(run: YurmRun): void {
  for (const { u } of yurmUnits(run)) for (let n = 0; n < WORN && fuse(u); n++);
}
