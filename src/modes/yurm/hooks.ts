// The moments at which the layers of the auto-chess meet, for the layers that are being built: each operation answers here as if
// its layer weren't there. Whoever builds one takes it out of this file; when the file is empty it goes.
import { Battle } from '../../battle/battle.ts'
import type { ActionKind, HitOptions } from '../../battle/hit-options.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import type { UnitId, YurmBondExtras, YurmRun } from './types.ts'

type U = BattleUnit
interface Luck {
  ch: number
  dmg: number
}

const kits = extend(Battle, {
  yurmKitsStart(): void {},
  yurmKitsTick(): void {},
  yurmKitsTurn(_u: U): void {},
  yurmKitsAfter(_u: U, _kind: ActionKind): void {},
  /** True when the kit has acted. */
  yurmKitsOff: (_h: U): boolean => false,
  yurmKitsHit(_src: U, _tgt: U, _o: HitOptions, _dmg: number, _before: number): void {},
  yurmKitsAmp: (_w: U, _tgt: U, _o: HitOptions): number => 0,
  yurmKitsPow: (_w: U): number => 0,
  yurmKitsLucky: (_w: U): Luck => ({ ch: 0, dmg: 0 }),
  yurmKitsKill(_u: U, _src: U | null): void {},
  yurmKitsBroke(_src: U, _tgt: U): void {},
  yurmKitsEnemyTurn(_e: U): void {},
  yurmKitsDebuff(_src: U | null, _tgt: U): void {},
  yurmKitsAllyHurt(_u: U, _src: U): void {},
  yurmKitsWave(_foes: readonly U[]): void {},
  /** True when a kit has saved the falling unit. */
  yurmKitsNear: (_u: U): boolean => false,
  yurmKitsNearAny: (_u: U): boolean => false,
  yurmKitsNearMul: (_u: U): number => 1,
  yurmKitsNearAfter(_u: U): void {},
  /** What the speed of a unit beside the field is multiplied by, from its star less one. */
  kitOffSpd: (_id: UnitId, _place: 'on' | 'off', _s: number): number => 1,
  yurmGynoidTurn(_g: U): void {},
  yurmFlyhusi(_src: U, _tgt: U, _star: number): void {},
  yurmHack(_h: U, _star: number, _m: number): void {},
})

const goods = extend(Game, {
  yurmBondEx: (_run: YurmRun): YurmBondExtras => ({}),
})

type Hooks = typeof kits
type Goods = typeof goods
declare module '../../battle/battle.ts' {
  interface Battle extends Hooks {}
}
declare module '../../world/game.ts' {
  interface Game extends Goods {}
}
