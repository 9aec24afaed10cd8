// How the room opens, the two grants, and the steps of its quest that follow from stars and shifts.
import { wrap } from '../../../../core/extend.ts'
import { chatSync } from '../../../../world/chats/chats.ts'
import { Game } from '../../../../world/game.ts'
import { ROOM_BUILDS } from '../tables/index.ts'
import { roomOf, roomSeen } from './record.ts'

const GRANTS = [
  { due: 'room_grant_1', paid: 'room_grant_1_paid', sum: 20000 },
  { due: 'room_grant_2', paid: 'room_grant_2_paid', sum: 30000 },
]

/** The stars at which the conductor comes to inspect. */
const HALF = 15

/** The step that the quest has earned; the moves between the others are made by scenes. */
function earnedStep(step: string, stars: number, shifts: number): string {
  if (step === 'finish') return stars >= ROOM_BUILDS.length ? 'party' : step
  const afterDuty = stars >= HALF ? 'inspect' : 'renovate'
  if (step === 'build' && stars) return shifts ? afterDuty : 'duty'
  return (step === 'duty' && shifts) || step === 'renovate' ? afterDuty : step
}

export function roomOpen(game: Game): boolean {
  const { flags } = game.state
  return !!(flags.ending || flags.room_early || flags.room_open)
}

export function roomEarlyReady(game: Game): boolean {
  return game.eventsOpen() && !roomOpen(game)
}

export function roomStartEarly(game: Game): boolean {
  if (game.foreign || !roomEarlyReady(game)) return false
  const { flags, quests } = game.state
  flags.room_early = true
  flags.room_open = true
  if (!quests.room_home) game.setQuest('room_home', 'clean')
  chatSync(game)
  return true
}

export function roomSyncGrants(game: Game): void {
  const { flags } = game.state
  for (const { due, paid, sum } of GRANTS) {
    if (!flags[due] || flags[paid]) continue
    flags[paid] = true
    roomOf(game.state).fund += sum
  }
}

export function roomQuestSync(game: Game): void {
  roomSyncGrants(game)
  if (game.foreign) return
  const { flags, quests } = game.state
  if (!quests.room_home && flags.ending) game.setQuest('room_home', 'talk')
  if (!quests.room_home) return
  const { built, shifts } = roomSeen(game.state)
  game.setQuest('room_home', earnedStep(quests.room_home, built.length, shifts))
}

wrap(
  Game,
  'missionTick',
  (previous) =>
    function () {
      previous.call(this)
      roomQuestSync(this)
    },
)
