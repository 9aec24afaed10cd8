// The blows that bonds deal by units of their own.
import type { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { aside } from '../battle/units.ts'

/** An action of a unit that nobody commands. */
export function yurmBondAct(battle: Battle, src: BattleUnit, name: string, run: () => void): void {
  aside(battle, src, 'summon', () => {
    battle.push({ t: 'act', u: src, name, kind: 'summon' })
    run()
  })
}

/** The damage that the bonds' own blows are counted in. */
export function yurmBase(battle: Battle): number {
  return battle.yurm?.base ?? 0
}

/** A blow of a bond's unit on every foe. */
export function yurmStrike(battle: Battle, src: BattleUnit, raw: number, o: HitOptions = {}): void {
  for (const foe of battle.living) battle.hit(src, foe, 0, { raw, e: src.elem, kind: 'follow', label: src.name, ...o })
}

/** A bond strikes every foe, by a unit that is there for this one blow. */
export function yurmBlast(battle: Battle, u: BattleUnit, name: string, raw: number, o: HitOptions = {}): void {
  battle.push({ t: 'act', u, name, kind: 'summon' })
  yurmStrike(battle, u, raw, { label: name, ...o })
}
