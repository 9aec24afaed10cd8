// The moments at which the modes take part in a battle. Each answers here as if no mode were there; a mode joins from its own
// folder with `wrap` and calls the previous one, since another mode may be listening too.
import { extend } from '../core/extend.ts'
import type { QuovBattle } from '../world/battle-options.ts'
import { Battle } from './battle.ts'
import type { HitOptions } from './hit-options.ts'
import type { BlessMoments, MemoMoments, QuovBattleTable } from './mode-moments.ts'
import type { BattleUnit } from './unit.ts'

/** A moment and what it tells. Testing the first narrows the second. */
type Told<Moments> = { [M in keyof Moments]: [moment: M, ctx: Moments[M]] }[keyof Moments]

const modeHooks = extend(Battle, {
  // In every battle.
  memo(..._told: Told<MemoMoments>): void {},
  /** Added to the damage bonus. */
  memoDmg: (_src: BattleUnit, _tgt: BattleUnit, _o: HitOptions): number => 0,
  /** Whether the resonance of a Path is ready, and its use. */
  resReady: (): boolean => false,
  resonate: (): boolean => false,

  /** In a battle with `yurmInfo`: true saves a falling ally. */
  yurmNear: (_u: BattleUnit): boolean => false,

  /** What a blessing run keeps for this battle. The hooks below are called only where there is one. */
  quovCompile: (_options: QuovBattle): QuovBattleTable | null => null,
  quovFoe(_foe: BattleUnit): void {},
  quovStart(): void {},
  quovTick(): void {},
  /** Share of the damage over time that strikes this foe once more. */
  quovEcho: (_foe: BattleUnit): number => 0,
  quovThaw(_u: BattleUnit): void {},
  /** True saves a falling ally. */
  quovSurvive: (_u: BattleUnit): boolean => false,
  quovLow(_u: BattleUnit): void {},
  addCritBoost(_u: BattleUnit, _n: number, _most?: number): void {},
  clearCritBoost(): void {},
  bless(..._told: Told<BlessMoments>): void {},
})

type ModeHooks = typeof modeHooks
declare module './battle.ts' {
  interface Battle extends ModeHooks {}
}
