// How a character pack joins the hooks of pack-hooks.ts, so that a party without its heroes pays one test for each:
//
//   export const tromito = pack((u) => u.charId === 'tromito')    // once, in a file that extends nothing
//
//   tromito({                                                     // in any file of the pack
//     tromitoDmg(src, tgt, o) { … },
//   })
//
// A hook that must answer in every battle, or that builds on an earlier answer, takes `wrap` itself.
import { wrap } from '../core/extend.ts'
import { Battle } from './battle.ts'
import type { PackHooks } from './pack-hooks.ts'
import type { BattleUnit } from './unit.ts'

type Hook = (this: Battle, ...args: unknown[]) => unknown

const MEMBERS: ((u: BattleUnit) => boolean)[] = []

const packsOf = ({ allies }: Battle): number =>
  MEMBERS.reduce((bits, brings, i) => (allies.some(brings) ? bits | (1 << i) : bits), 0)

/** `brings` tells the allies who bring the pack into a battle: its heroes, the wearers of its cones. They count when fallen too. */
export function pack(brings: (u: BattleUnit) => boolean): (hooks: Partial<PackHooks> & ThisType<Battle>) => void {
  const bit = 1 << MEMBERS.length
  MEMBERS.push(brings)
  const owner = Battle as unknown as { prototype: Record<string, Hook> }
  return (hooks) => {
    for (const [name, own] of Object.entries(hooks) as [string, Hook][]) {
      const around = (previous: Hook): Hook =>
        function (...args) {
          this.packs ??= packsOf(this)
          return this.packs & bit ? own.apply(this, args) : previous.apply(this, args)
        }
      wrap(owner, name, around as never)
    }
  }
}
