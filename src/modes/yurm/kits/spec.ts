// What the kit of a unit does in its place, and the turn of one beside the field.
import { Battle } from '../../../battle/battle.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend } from '../../../core/extend.ts'
import type { UnitId } from '../types.ts'
import { KITS } from './table.ts'
import { starOf } from './tools.ts'
import type { KitRow, KitSpec } from './types.ts'

/** The kit of a unit of the board; none where it stands in the wrong place. */
export function rowOf({ yurmU }: BattleUnit): KitRow | undefined {
  return yurmU && !yurmU.wrong ? KITS[yurmU.id] : undefined
}

export function specOf(u: BattleUnit): KitSpec | undefined {
  const row = rowOf(u)
  return u.summon ? row?.off : row?.on
}

/** The factor on the speed of a unit in its place. */
export function kitOffSpd(id: UnitId, place: 'on' | 'off', s: number): number {
  const spec = KITS[id]?.[place]
  if (spec?.passive) return 0.01
  return spec?.spd ? spec.spd[Math.min(s, spec.spd.length - 1)] : 1
}

/** The turn of a unit beside the field. True when its kit has seen to it. */
export function yurmKitsOff(battle: Battle, h: BattleUnit): boolean {
  const spec = specOf(h)
  if (spec?.passive) return true
  if (!spec?.act) return false
  if (h.yurmZone > 0) {
    h.yurmZone--
    return true
  }
  spec.act(battle, h, starOf(h))
  battle.endAction()
  if (spec.gainAct) battle.yurmGain(h, spec.gainAct)
  return true
}

const moved = extend(Battle, {
  /** Energy for a unit beside the field. With all of it, it uses its ultimate as soon as there is a foe. */
  yurmGain(h: BattleUnit, v: number): void {
    const spec = specOf(h)
    if (!spec?.ult || h.en === null || this.over) return
    h.en = Math.min(h.enMax, h.en + v)
    if (h.en < h.enMax || !this.living.length) return
    h.en = 0
    const { acting, actKind, hitThisAction, crossed, deed } = this
    if (acting) {
      this.hitThisAction = new Set()
      this.crossed = new Set()
    }
    spec.ult(this, h, starOf(h))
    this.endAction()
    if (acting) Object.assign(this, { acting, actKind, hitThisAction, crossed, deed })
    this.cleanup()
  },
})

type Moved = typeof moved
declare module '../../../battle/battle.ts' {
  interface Battle extends Moved {}
}
