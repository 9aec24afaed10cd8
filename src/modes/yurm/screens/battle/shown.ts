// What the battle screen shows of a fight of the auto-chess, and whether its battle is one at all.
import type { Battle } from '../../../../battle/battle.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { YurmBattleInfo } from '../../battle/info.ts'
import type { YurmBattleSpec } from '../../types.ts'

export type RunFight = Battle & { yurm: YurmBattleSpec; yurmInfo: YurmBattleInfo }

export const isRunFight = (battle: Battle | null | undefined): battle is RunFight => !!battle?.yurm && !!battle.yurmInfo

/** The battle on the screen, or behind its result, when a run fights it. */
export function inYurm({ game, lastBattle }: UI): RunFight | undefined {
  const battle = game?.battle ?? lastBattle
  return isRunFight(battle) ? battle : undefined
}

/** Whether a boss stands in sight. */
export const hasBoss = (ui: UI): boolean => [...ui.enemyLayout().keys()].some((u) => u.data.boss && !ui.bt?.fade.has(u))

declare module '../../../../battle/screen/state.ts' {
  interface BattleScreenState {
    /** When the fight came into sight. */
    yurmT0?: number
    /** What the last rescue from death has taken off the countdown, and for how long that still shows. */
    yurmNear?: { cost: number; t: number }
  }
}
declare module '../../../../shell/ui.ts' {
  interface UI {
    /** Whether the fights of the auto-chess go on by themselves. Ordinary battles have a choice of their own. */
    yurmAuto?: boolean
  }
}
