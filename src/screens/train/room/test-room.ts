// For tests: a game whose room is furnished as far as they need.
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { playOn } from '../../../world/stories/test-story.ts'
import { playRoomDutyCard, startRoomDuty } from './rules/duty.ts'
import type { RoomRecord } from './rules/record.ts'
import { roomOf } from './rules/record.ts'
import { ROOM_BUILDS } from './tables/index.ts'

export const ALL_BUILDS = ROOM_BUILDS.map(({ id }) => id)

export function withRoom(room: Partial<RoomRecord> = {}, flags = ''): Game {
  const game = new Game({ seed: 3 })
  playOn(game)
  for (const flag of flags.split(' ')) if (flag) game.state.flags[flag] = true
  Object.assign(roomOf(game.state), room)
  return game
}

/** The game after saving and loading, with `room` in place of its own record. */
export const reloaded = (game: Game, room: unknown = game.state.room): Game =>
  new Game({ seed: 1, state: JSON.parse(JSON.stringify({ ...game.serialize(), room })) })

export function workShift(game: Game): void {
  startRoomDuty(game, 'lablun')
  while (playRoomDutyCard(game, 0));
}
