// The conductor's booth: which level rewards wait, and claiming them.
import { RELIC_SETS, RELIC_SLOTS } from '../../../core/content/relics.ts'
import { extend, wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { TL_LEVELS, TL_REWARDS } from './table.ts'

export type TlRewardState = 'none' | 'got' | 'ready' | 'locked'

/** Whether the booth is open or not. */
export function tlRewardState(game: Game, level: number): TlRewardState {
  if (!TL_REWARDS[level]) return 'none'
  if (game.state.tlGot?.includes(level)) return 'got'
  return game.grobraxLevel() >= level ? 'ready' : 'locked'
}

function tlReadyLevels(game: Game): number[] {
  return game.tlRewardsOpen() && !game.foreign ? TL_LEVELS.filter((level) => tlRewardState(game, level) === 'ready') : []
}

export function tlGot(game: Game): number[] {
  game.state.tlGot ??= []
  return game.state.tlGot
}

export function tlReadyCount(game: Game): number {
  return tlReadyLevels(game).length
}

/** Tells what was paid, a line a thing; null when there is nothing to claim. */
export function claimTl(game: Game, level: number): string[] | null {
  if (!tlReadyLevels(game).includes(level)) return null
  const { relics = [], ...pack } = TL_REWARDS[level]
  const lines = game.give(pack)
  for (const { set, slot, rl } of relics) {
    const place = RELIC_SLOTS.find(({ key }) => key === slot)!
    game.makeRelic(set, place, rl, 3 * rl)
    lines.push(`реликвия «${RELIC_SETS[set].name}: ${place.name.toLowerCase()}»`)
  }
  tlGot(game).push(level)
  return lines
}

export function claimAllTl(game: Game): string[] {
  return tlReadyLevels(game).flatMap((level) => claimTl(game, level) ?? [])
}

const claims = extend(Game, {
  tlRewardsOpen(): boolean {
    return !!this.state.flags.pc_rewards_done
  },
})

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
      return (who === 'hidreskan' && tlReadyCount(this) > 0) || previous.call(this, who)
    },
)

type Claims = typeof claims
declare module '../../../world/game.ts' {
  interface Game extends Claims {}
}
