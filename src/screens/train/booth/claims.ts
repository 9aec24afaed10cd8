// The conductor's booth: which level rewards wait, and claiming them.
import { RELIC_SETS, RELIC_SLOTS } from '../../../core/content/relics.ts'
import { wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { grobraxLevel } from '../../../world/rewards/experience.ts'
import { makeRelic } from '../../../world/roster/relics.ts'
import { BOOTH_REWARDS, REWARD_LEVELS } from './table.ts'

export type LevelRewardState = 'none' | 'got' | 'ready' | 'locked'

/** Whether the booth is open or not. */
export function levelRewardState(game: Game, level: number): LevelRewardState {
  if (!BOOTH_REWARDS[level]) return 'none'
  if (game.state.tlGot?.includes(level)) return 'got'
  return grobraxLevel(game) >= level ? 'ready' : 'locked'
}

function readyLevels(game: Game): number[] {
  return levelRewardsOpen(game) && !game.foreign ? REWARD_LEVELS.filter((level) => levelRewardState(game, level) === 'ready') : []
}

export function tlGot(game: Game): number[] {
  game.state.tlGot ??= []
  return game.state.tlGot
}

export function readyLevelCount(game: Game): number {
  return readyLevels(game).length
}

/** Tells what was paid, a line a thing; null when there is nothing to claim. */
export function claimLevel(game: Game, level: number): string[] | null {
  if (!readyLevels(game).includes(level)) return null
  const { relics = [], ...pack } = BOOTH_REWARDS[level]
  const lines = game.give(pack)
  for (const { set, slot, rl } of relics) {
    const place = RELIC_SLOTS.find(({ key }) => key === slot)!
    makeRelic(game, set, place, rl, 3 * rl)
    lines.push(`реликвия «${RELIC_SETS[set].name}: ${place.name.toLowerCase()}»`)
  }
  tlGot(game).push(level)
  return lines
}

export function claimAllLevels(game: Game): string[] {
  return readyLevels(game).flatMap((level) => claimLevel(game, level) ?? [])
}

export function levelRewardsOpen(game: Game): boolean {
  return !!game.state.flags.pc_rewards_done
}

// In an old save the conductor's invitation may have been read before it led anywhere.
wrap(
  Game,
  'repair',
  (previous) =>
    function (stored) {
      previous.call(this, stored)
      const { chats, quests } = this.state
      if (chats?.th.hidreskan_miss?.done && !quests.pc_rewards) quests.pc_rewards = 'talk'
    },
)

wrap(
  Game,
  'hasGift',
  (previous) =>
    function (who) {
      return (who === 'hidreskan' && readyLevelCount(this) > 0) || previous.call(this, who)
    },
)
