// Building the room, choosing its decor and placing its trophies.
import { extend } from '../../../../core/extend.ts'
import { Game } from '../../../../world/game.ts'
import { ROOM_BUILDS, ROOM_SLOTS, ROOM_TROPHIES, type RoomBuildDef } from '../tables/index.ts'
import { type RoomRecord, roomOf, roomSeen } from './record.ts'

const BUILDS = new Map(ROOM_BUILDS.map((build) => [build.id, build]))
const SLOTS = new Map(ROOM_SLOTS.map((slot) => [slot.id, slot]))
const STAND_BUILDS = ['gal_1', 'gal_2', 'gal_3']

const furnishing = extend(Game, {
  room(): RoomRecord {
    return roomOf(this.state)
  },

  roomStars(): number {
    return roomSeen(this.state).built.length
  },

  roomBuilt(build: string): boolean {
    return roomSeen(this.state).built.includes(build)
  },

  roomZoneBuilds(zone: string): RoomBuildDef[] {
    return ROOM_BUILDS.filter((build) => build.zone === zone)
  },

  roomZoneStars(zone: string): number {
    return this.roomZoneBuilds(zone).filter(({ id }) => this.roomBuilt(id)).length
  },

  roomZonePct(zone: string): number {
    return this.roomZoneStars(zone) * 20
  },

  roomNextBuild(zone: string): RoomBuildDef | null {
    return ROOM_BUILDS.find((build) => build.zone === zone && !this.roomBuilt(build.id)) ?? null
  },

  roomCanBuild(id: string): boolean {
    const build = BUILDS.get(id)
    return !!build && roomSeen(this.state).fund >= build.cost && this.roomNextBuild(build.zone) === build
  },

  buildRoomItem(id: string): boolean {
    if (this.foreign) return false
    this.roomSyncGrants()
    const build = BUILDS.get(id)
    if (!build || !this.roomCanBuild(id)) return false
    const room = this.room()
    room.fund -= build.cost
    room.built.push(id)
    if (build.slot && build.defItem) room.slots[build.slot] ??= build.defItem
    if (build.extraSlot && build.extraDef) room.slots[build.extraSlot] ??= build.extraDef
    this.roomQuestSync()
    return true
  },

  roomSlotUnlocked(id: string): boolean {
    const slot = SLOTS.get(id)
    return !!slot && this.roomBuilt(slot.build)
  },

  /** What stands in a slot; null while it is locked. */
  roomSlotItem(id: string): string | null {
    const slot = SLOTS.get(id)
    if (!slot || !this.roomBuilt(slot.build)) return null
    const chosen = roomSeen(this.state).slots[id]
    return slot.items.some((item) => item.id === chosen) ? chosen : slot.items[0].id
  },

  setRoomDecor(slot: string, item: string): boolean {
    if (this.foreign || !this.roomSlotUnlocked(slot) || !SLOTS.get(slot)?.items.some(({ id }) => id === item)) return false
    this.room().slots[slot] = item
    return true
  },

  roomTrophyOk(id: string): boolean {
    const trophy = ROOM_TROPHIES.find((row) => row.id === id)
    return !!trophy && this.cond(trophy.need)
  },

  /** Stands count from 0. */
  roomStandBuilt(stand: number): boolean {
    return this.roomBuilt(STAND_BUILDS[stand])
  },

  /** A trophy that stands elsewhere changes places with the one that stood here. */
  setRoomStand(stand: number, trophy: string): boolean {
    if (this.foreign || !this.roomStandBuilt(stand) || !this.roomTrophyOk(trophy)) return false
    const { stands } = this.room()
    const from = stands.indexOf(trophy)
    if (from >= 0) stands[from] = stands[stand]
    stands[stand] = trophy
    return true
  },
})

type Furnishing = typeof furnishing
declare module '../../../../world/game.ts' {
  interface Game extends Furnishing {}
}
