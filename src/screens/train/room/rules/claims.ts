// Claiming the room's milestones and its gift, also from the events page.
import { CHARS } from '../../../../core/content/heroes.ts'
import { extend, wrap } from '../../../../core/extend.ts'
import { charGlow } from '../../../../world/draws/glow.ts'
import { Game } from '../../../../world/game.ts'
import { GIFT_STARS, ROOM_REWARDS, starItems } from '../tables/index.ts'
import { roomSeen } from './record.ts'

const EVENT = 'cosmic_home'

const starRow = (stars: number) => ROOM_REWARDS.stars.find((row) => row.stars === stars)
const logRow = (count: number) => ROOM_REWARDS.logs.find((row) => row.count === count)

const claims = extend(Game, {
  roomStarReady(stars: number): boolean {
    return !!starRow(stars) && this.roomStars() >= stars && !roomSeen(this.state).starGot.includes(stars)
  },

  claimRoomStar(stars: number): string[] | null {
    const row = starRow(stars)
    if (this.foreign || !row || !this.roomStarReady(stars)) return null
    this.room().starGot.push(stars)
    return this.give({ jade: row.jade, credits: row.credits, items: starItems(row), hidreskan: row.hidreskan })
  },

  roomLogReady(count: number): boolean {
    const { logs, logGot } = roomSeen(this.state)
    return !!logRow(count) && logs >= count && !logGot.includes(count)
  },

  claimRoomLog(count: number): string[] | null {
    const row = logRow(count)
    if (this.foreign || !row || !this.roomLogReady(count)) return null
    this.room().logGot.push(count)
    return this.give({ jade: row.jade, credits: row.credits })
  },

  roomCharReady(): boolean {
    return this.roomStars() >= GIFT_STARS && !roomSeen(this.state).charGot
  },

  claimRoomChar(id: string): string[] | null {
    if (this.foreign || !this.roomCharReady() || !ROOM_REWARDS.chars.includes(id) || !CHARS[id]) return null
    this.room().charGot = id
    const { name, rarity } = CHARS[id]
    const joined = this.addChar(id, this.avgLevel())
    if (joined === 'new') return [name]
    return [joined === 'eid' ? `Эйдолон: ${name}` : `звёздный свет +${charGlow(joined, rarity)}`]
  },
})

wrap(
  Game,
  'eventReady',
  (previous) =>
    function (id) {
      if (id !== EVENT) return previous.call(this, id)
      return (
        ROOM_REWARDS.stars.some(({ stars }) => this.roomStarReady(stars)) ||
        ROOM_REWARDS.logs.some(({ count }) => this.roomLogReady(count)) ||
        this.roomCharReady()
      )
    },
)

// The gift is left to the player's choice.
wrap(
  Game,
  'claimEvent',
  (previous) =>
    function (id) {
      if (id !== EVENT) return previous.call(this, id)
      return [
        ...ROOM_REWARDS.stars.flatMap(({ stars }) => this.claimRoomStar(stars) ?? []),
        ...ROOM_REWARDS.logs.flatMap(({ count }) => this.claimRoomLog(count) ?? []),
      ]
    },
)

wrap(
  Game,
  'alerts',
  (previous) =>
    function () {
      const alerts = previous.call(this)
      alerts.events ||= this.eventsOpen() && this.eventReady(EVENT)
      return alerts
    },
)

type Claims = typeof claims
declare module '../../../../world/game.ts' {
  interface Game extends Claims {}
}
