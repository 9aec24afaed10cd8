// What the battle screen shows of a score, and whether its battle belongs to the score attack at all.
import type { Battle } from '../../../../battle/battle.ts'
import type { BattleScreenState } from '../../../../battle/screen/state.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { DrelmBattleOptions } from '../../types.ts'

export interface Feather {
  x: number
  y: number
  /** Seconds left. */
  t: number
  /** How fast it falls, and where in its swing it is. */
  v: number
  ph: number
}

export interface DrelmShown {
  /** Points that the player has seen come in, and the number that rolls after them. */
  score: number
  disp: number
  /** Index of the wave, and its foes that fell. */
  wave: number
  kills: number
  /** From 1. */
  cyc: number
  feathers: Feather[]
  /** How far each star still stands out after it was reached, 1 to 0. */
  starT: [number, number, number]
}

/** A battle of the score attack. */
export type TaleBattle = Battle & { opts: { drelm: DrelmBattleOptions } }

export const isTale = (battle: Battle | null | undefined): battle is TaleBattle => !!battle?.opts.drelm

/** The battle on the screen, when it belongs to the score attack. */
export function inDrelm({ game, lastBattle }: UI): TaleBattle | undefined {
  const battle = game?.battle ?? lastBattle
  return isTale(battle) ? battle : undefined
}

export function shownOf(bt: BattleScreenState): DrelmShown {
  bt.drelm ??= { score: 0, disp: 0, wave: 0, kills: 0, cyc: 1, feathers: [], starT: [0, 0, 0] }
  return bt.drelm
}

declare module '../../../../battle/screen/state.ts' {
  interface BattleScreenState {
    drelm?: DrelmShown
    /** The selected button of the result. */
    drelmSel?: number
    /** The player was told why a boss stays on its feet. */
    drelmHeld?: boolean
  }
  interface SubMenuTypes {
    drelmlist: true
    drelmquit: true
  }
}
declare module '../../../../battle/unit.ts' {
  interface BattleUnit {
    dShat?: number
    /** The player has seen that this boss can fall now. */
    dEloqOff?: boolean
  }
}
