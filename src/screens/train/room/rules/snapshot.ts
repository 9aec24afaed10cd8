// The room as it travels to a visitor.
import { extend } from '../../../../core/extend.ts'
import { isRecord } from '../../../../core/records.ts'
import { Game } from '../../../../world/game.ts'
import { FIRST_TROPHIES, ROOM_BUILDS } from '../tables/index.ts'
import { readBuilds, readSlots, readStands, roomSeen } from './record.ts'

/** Builds, chosen variants by slot, trophies. */
export interface NetRoom {
  b: string[]
  s: Record<string, string>
  t: string[]
}

const snapshot = extend(Game, {
  /** Null while there is nothing to show. */
  netRoom(): NetRoom | null {
    const { built, slots, stands } = roomSeen(this.state)
    if (!built.length && !Object.keys(slots).length) return null
    return { b: [...built], s: { ...slots }, t: stands.slice(0, FIRST_TROPHIES.length) }
  },

  /** Furnishes a visitor's fresh copy from whatever the host has sent. */
  applyNetRoom(sent?: unknown): void {
    const room = this.room()
    if (isRecord(sent)) {
      room.built = readBuilds(sent.b)
      room.slots = readSlots(sent.s)
      room.stands = readStands(sent.t, room.stands)
    } else if (this.state.flags.room_done) room.built = ROOM_BUILDS.map(({ id }) => id)
  },
})

type Snapshot = typeof snapshot
declare module '../../../../world/game.ts' {
  interface Game extends Snapshot {}
}
