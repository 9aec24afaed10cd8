// How a battle ends, and what it leaves to the game.
import { BOSS_JADE } from '../../core/content/foes.ts'
import type { BattleResult } from '../../world/battle-options.ts'
import { dropHp } from '../abilities/statuses.ts'
import { type Battle, noReward } from '../battle.ts'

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
  const allies = battle.allies.map((u) => ({
    charId: u.charId,
    key: u.key,
    hp: u.dead ? 0 : u.hp,
    // The blow that ends the battle is still paid for.
    get energy() {
      return Math.round(u.energy)
    },
    trial: u.trial,
  }))
  battle.result = { allies, ...end }
}

/** The leader of the last wave has had enough. */
export function leaderYields(battle: Battle): boolean {
  const { endAt } = battle.opts
  const leader = endAt ? battle.enemies.find(({ id }) => id === leadId(battle)) : undefined
  return !!leader && !leader.dead && leader.hp <= leader.maxHp * (endAt ?? 0)
}

/** The first foe of the last wave. */
function leadId(battle: Battle): string {
  return battle.waves.at(-1)?.[0]?.split(':')[0] ?? ''
}

/** The battle is over, won or lost. */
export function decideBattle(battle: Battle, win: boolean): void {
  if (battle.over) return
  battle.tell('ended', win)
  const { reward } = battle
  if (win && battle.boss) reward.jade += BOSS_JADE[leadId(battle)] ?? 0
  conclude(battle, { win, fled: false, reward, fusions: [...battle.fusionsUsed] })
  battle.push({ t: win ? 'win' : 'lose' })
}
