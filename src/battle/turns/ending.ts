// How a battle ends, and what it leaves to the game.
import { BOSS_JADE } from '../../core/content/foes.ts'
import { extend } from '../../core/extend.ts'
import type { BattleResult } from '../../world/battle-options.ts'
import { dropHp } from '../abilities/statuses.ts'
import { Battle, noReward } from '../battle.ts'
import { leadId } from './turns.ts'

/** The party runs: nothing is won. False when it can't. */
export function flee(battle: Battle): boolean {
  if (battle.noFlee || battle.over) return false
  conclude(battle, { win: false, fled: true, reward: noReward(), fusions: [] })
  battle.push({ t: 'fled' })
  return true
}

function conclude(battle: Battle, end: Omit<BattleResult, 'allies'>): void {
  for (const u of battle.allies) for (const buff of u.buffs) dropHp(battle, u, buff)
  battle.over = true
  battle.phase = 'over'
  battle.current = null
  const allies = battle.allies.map(({ charId, key, dead, hp, energy, trial }) => ({
    charId,
    key,
    hp: dead ? 0 : hp,
    energy: Math.round(energy),
    trial,
  }))
  battle.result = { allies, ...end }
}

const ending = extend(Battle, {
  finish(win: boolean): void {
    if (this.over) return
    this.tell('ended', win)
    const { reward } = this
    if (win && this.boss) reward.jade += BOSS_JADE[leadId(this)] ?? 0
    conclude(this, { win, fled: false, reward, fusions: [...this.fusionsUsed] })
    this.push({ t: win ? 'win' : 'lose' })
  },
})

type Ending = typeof ending
declare module '../battle.ts' {
  interface Battle extends Ending {}
}
