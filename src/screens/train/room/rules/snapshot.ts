// The room as it travels to a visitor.
import { isRecord } from '../../../../core/outside-data.ts'
import type { Game } from '../../../../world/game.ts'
import { FIRST_TROPHIES, ROOM_BUILDS } from '../tables/index.ts'
import { readBuilds, readSlots, readStands, roomOf, roomSeen } from './record.ts'

/** Builds, chosen variants by slot, trophies. */
export interface NetRoom {
  b: string[]
  s: Record<string, string>
  t: string[]
}

/** Null while there is nothing to show. */
export function netRoom(game: Game): NetRoom | null {
  const { built, slots, stands } = roomSeen(game.state)
  if (!built.length && !Object.keys(slots).length) return null
  return { b: [...built], s: { ...slots }, t: stands.slice(0, FIRST_TROPHIES.length) }
}

/** Furnishes a visitor's fresh copy from whatever the host has sent. */
export function applyNetRoom(game: Game, sent?: unknown): void {
  const room = roomOf(game.state)
  if (isRecord(sent)) {
    room.built = readBuilds(sent.b)
    room.slots = readSlots(sent.s)
    room.stands = readStands(sent.t, room.stands)
  } else if (game.state.flags.room_done) room.built = ROOM_BUILDS.map(({ id }) => id)
}
