// Building the room, choosing its decor and placing its trophies.
import { extend } from '../../../../core/extend.ts'
import { Game } from '../../../../world/game.ts'
import { ROOM_BUILDS, ROOM_SLOTS, ROOM_TROPHIES, type RoomBuildDef } from '../tables/index.ts'
import { roomQuestSync, roomSyncGrants } from './progress.ts'
import { roomOf, roomSeen } from './record.ts'

const BUILDS = new Map(ROOM_BUILDS.map((build) => [build.id, build]))
const SLOTS = new Map(ROOM_SLOTS.map((slot) => [slot.id, slot]))
const STAND_BUILDS = ['gal_1', 'gal_2', 'gal_3']

export function roomStars(game: Game): number {
  return roomSeen(game.state).built.length
}

export function roomBuilt(game: Game, build: string): boolean {
  return roomSeen(game.state).built.includes(build)
}

export function roomZoneBuilds(zone: string): RoomBuildDef[] {
  return ROOM_BUILDS.filter((build) => build.zone === zone)
}

export function roomZoneStars(game: Game, zone: string): number {
  return roomZoneBuilds(zone).filter(({ id }) => roomBuilt(game, id)).length
}

export function roomZonePct(game: Game, zone: string): number {
  return roomZoneStars(game, zone) * 20
}

export function roomNextBuild(game: Game, zone: string): RoomBuildDef | null {
  return ROOM_BUILDS.find((build) => build.zone === zone && !roomBuilt(game, build.id)) ?? null
}

export function roomCanBuild(game: Game, id: string): boolean {
  const build = BUILDS.get(id)
  return !!build && roomSeen(game.state).fund >= build.cost && roomNextBuild(game, build.zone) === build
}

export function roomSlotUnlocked(game: Game, id: string): boolean {
  const slot = SLOTS.get(id)
  return !!slot && roomBuilt(game, slot.build)
}

/** What stands in a slot; null while it is locked. */
export function roomSlotItem(game: Game, id: string): string | null {
  const slot = SLOTS.get(id)
  if (!slot || !roomBuilt(game, slot.build)) return null
  const chosen = roomSeen(game.state).slots[id]
  return slot.items.some((item) => item.id === chosen) ? chosen : slot.items[0].id
}

export function setRoomDecor(game: Game, slot: string, item: string): boolean {
  if (game.foreign || !roomSlotUnlocked(game, slot) || !SLOTS.get(slot)?.items.some(({ id }) => id === item)) return false
  roomOf(game.state).slots[slot] = item
  return true
}

export function roomTrophyOk(game: Game, id: string): boolean {
  const trophy = ROOM_TROPHIES.find((row) => row.id === id)
  return !!trophy && game.cond(trophy.need)
}

/** Stands count from 0. */
export function roomStandBuilt(game: Game, stand: number): boolean {
  return roomBuilt(game, STAND_BUILDS[stand])
}

/** A trophy that stands elsewhere changes places with the one that stood here. */
export function setRoomStand(game: Game, stand: number, trophy: string): boolean {
  if (game.foreign || !roomStandBuilt(game, stand) || !roomTrophyOk(game, trophy)) return false
  const { stands } = roomOf(game.state)
  const from = stands.indexOf(trophy)
  if (from >= 0) stands[from] = stands[stand]
  stands[stand] = trophy
  return true
}

const furnishing = extend(Game, {
  buildRoomItem(id: string): boolean {
    if (this.foreign) return false
    roomSyncGrants(this)
    const build = BUILDS.get(id)
    if (!build || !roomCanBuild(this, id)) return false
    const room = roomOf(this.state)
    room.fund -= build.cost
    room.built.push(id)
    if (build.slot && build.defItem) room.slots[build.slot] ??= build.defItem
    if (build.extraSlot && build.extraDef) room.slots[build.extraSlot] ??= build.extraDef
    roomQuestSync(this)
    return true
  },
})

type Furnishing = typeof furnishing
declare module '../../../../world/game.ts' {
  interface Game extends Furnishing {}
}
