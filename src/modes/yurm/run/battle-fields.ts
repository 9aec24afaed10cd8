// What a fight of the auto-chess carries through the shared battles: its spec, and each unit's place on the board.
import { battleFields } from '../../../battle/fields.ts'
import type { NodeKind, YurmBattleSpec, YurmEcho, YurmOutcome } from '../types.ts'

/** What a fight tells the run at its end; the rules of the battle keep it in their `yurmInfo`. Whatever is missing didn't happen. */
export interface YurmFacts {
  /** Damage and hammer counts, by the uid of a unit. */
  dmg?: Readonly<Record<number, number>>
  hammer?: Readonly<Record<number, number>>
  near?: number
  bigOres?: number
  bigKill?: boolean
  kitCoins?: number
  echoGot?: readonly YurmEcho[]
  breaks?: number
  left?: number | null
  chainElite?: boolean
  offDmg?: number
  allDmg?: number
  spCoins?: number
  jury?: number
  /** How much more health the foes have than their rows say. */
  hpK?: number
}

battleFields(() => ({ yurm: null, yurmKills: [] }))

declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** In a fight of the auto-chess. */
    yurm: YurmBattleSpec | null
    /** The foes that fell in it, in order. */
    yurmKills: string[]
  }
}
declare module '../../../world/battle-options.ts' {
  interface AllySpec {
    /** The uid of the unit on the board. */
    yurm?: number
  }
  interface BattleOutcome {
    /** Of a fight of the auto-chess: its result, or the question what to do after a defeat. */
    yurm?: YurmOutcome | YurmLost
  }
}

/** A lost fight waits for the player's choice: to accept it, or to fight again. */
export interface YurmLost {
  kind: NodeKind
  win: false
  choice: true
  progress: number
  near: number
}
