// What others get to see of the player: the profile card and the train, and what friends leave there.
import { GUESTS } from '../../core/content/guest-book.ts'
import { RECORDS } from '../../core/content/records.ts'
import { WORLDS } from '../../core/content/worlds.ts'
import { extend, wrap } from '../../core/extend.ts'
import { labOnly } from '../../core/lab.ts'
import type { Gift, NetCard, NetCardRef, NetExpress } from '../../link/messages.ts'
import { told } from '../../link/told.ts'
import { PHOTOS } from '../../screens/train/memories/photos.ts'
import { Game } from '../../world/game.ts'
import { listOf, text } from '../../world/saves/checks.ts'
import { ownRecord } from '../../world/state.ts'
import { MAPS } from '../../world/tables.ts'
import { NET } from './net.ts'

/** The gifts that have been paid, the oldest first. */
const paidGifts = ownRecord('netGifts', () => [] as string[], listOf(text))

declare module '../../world/state.ts' {
  interface GameState {
    netGifts?: string[]
  }
}

/** The flags in a condition; tests of quests, items and the room aren't among them. */
const flagsOf = (condition: string): string[] =>
  condition.split(/[|&]/).flatMap((part) => {
    const term = part.trim().replace(/^!/, '')
    return term && !/^[?$%]/.test(term) ? term : []
  })

let shaping: readonly string[] | undefined

/** The flags on which the look of the train depends. */
export function netExpressFlags(): readonly string[] {
  if (shaping) return shaping
  const marks = NET.CARS.flatMap((car) => Object.values(MAPS[car]?.marks ?? {}))
  const conditions = [
    ...marks.flatMap((mark) => ['if' in mark ? mark.if : '', 'always' in mark ? mark.always : '']),
    ...RECORDS.map(({ need }) => need),
    ...[...GUESTS, ...PHOTOS].map(([need]) => need),
    ...WORLDS.map(({ express }) => express),
  ]
  shaping = [...new Set(['room_open', ...conditions.flatMap((condition) => (condition ? flagsOf(condition) : []))])]
  return shaping
}

const payloads = extend(Game, {
  netCardRef(key: string | null | undefined): NetCardRef | null {
    const entry = key && Object.hasOwn(this.state.roster, key) ? this.state.roster[key] : null
    return entry && key ? { k: this.kitOf(key), o: entry.outfit ?? null, lvl: entry.lvl, eid: entry.eid } : null
  },

  netCard(): NetCard {
    const { name, gender, tl } = this.state
    const { sign, bday, showBday, log } = this.profile()
    const { show, comp } = this.profileSlots()
    const ref = (key: string | null) => this.netCardRef(key)
    return {
      name,
      gender: gender === 'f' ? 'f' : 'm',
      tl: tl?.lvl ?? 1,
      avatar: ref(this.profileAvatar()),
      stage: ref(this.profileStageHero()),
      sign,
      bday: showBday && bday ? { d: bday.d, m: bday.m } : null,
      show: show.map(ref),
      comp: comp.map(ref),
      merits: this.profileMerits().map(({ id, open, value }) => ({ id, open, value })),
      coll: this.profileCollections().map(({ id, got, total }) => ({ id, got, total })),
      log: log.slice(0, 5).map((entry) => ({ at: entry.at, text: this.profileLogText(entry) })),
    }
  },

  netExpress(): NetExpress {
    const { party, roster, flags, record } = this.state
    const shown = party.filter((key) => !labOnly(key))
    const room = this.netRoom()
    return {
      flags: netExpressFlags().filter((flag) => flags[flag]),
      party: shown,
      roster: Object.entries(roster).flatMap(([key, { lvl, eid, outfit }]) =>
        labOnly(key) ? [] : [[key, lvl, eid, outfit ?? null]],
      ),
      record,
      lead: this.netCardRef(shown[0]),
      ...(room && { room }),
    }
  },

  /** Pays a gift and says how much it was. One that comes again pays nothing. */
  netGift({ id, credits }: Pick<Gift, 'id' | 'credits'>): number {
    const paid = paidGifts(this.state)
    if (paid.includes(id)) return 0
    paid.push(id)
    if (paid.length > NET.giftKeep) paid.shift()
    const amount = Math.min(NET.giftCredits, Math.max(0, Math.floor(Number(credits) || 0)))
    if (amount) this.give({ credits: amount })
    return amount
  },
})

type Payloads = typeof payloads
declare module '../../world/game.ts' {
  interface Game extends Payloads {}
}

wrap(
  Game,
  'alerts',
  (previous) =>
    function () {
      const { client } = told
      const friends = !!client && (!!client.friends?.in.length || !!client.activeInvites().length)
      return { ...previous.call(this), friends }
    },
)
