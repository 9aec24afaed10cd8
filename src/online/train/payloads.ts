// What others get to see of the player: the profile card and the train, and what friends leave there.
import { GUESTS } from '../../core/content/guest-book.ts'
import { RECORDS } from '../../core/content/records.ts'
import { WORLDS } from '../../core/content/worlds.ts'
import { wrap } from '../../core/extend.ts'
import { labOnly } from '../../core/lab.ts'
import { lumox } from '../../link/client.ts'
import type { Gift, NetCard, NetCardRef, NetExpress } from '../../link/messages.ts'
import { profileAvatar, profileSlots, profileStageHero } from '../../screens/phone/profile/card.ts'
import { profileCollections, profileMerits } from '../../screens/phone/profile/summaries.ts'
import { PHOTOS } from '../../screens/train/memories/photos.ts'
import { netRoom } from '../../screens/train/room/rules/snapshot.ts'
import { Game } from '../../world/game.ts'
import { playerProfile, profileLogText } from '../../world/profile/log.ts'
import { listOf, text } from '../../world/saves/checks.ts'
import { readCondition } from '../../world/scenes/conditions.ts'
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

/**
 * Filled by the first call of netExpressFlags and kept from then on, so tables that change later
 * don't alter the list.
 */
let shaping: readonly string[] | undefined

/** The flags on which the look of the train depends; tests of quests, items and the room aren't among them. */
export function netExpressFlags(): readonly string[] {
  if (shaping) return shaping
  // A car without a map, or a map without marks, adds nothing.
  const marks = NET.CARS.flatMap((car) => Object.values(MAPS[car]?.marks ?? {}))
  const conditions = [
    ...marks.flatMap((mark) => ['if' in mark ? mark.if : '', 'always' in mark ? mark.always : '']),
    ...RECORDS.map(({ need }) => need),
    ...[...GUESTS, ...PHOTOS].map(([need]) => need),
    ...WORLDS.map(({ express }) => express),
  ]
  // Missing conditions are read as empty text. What readCondition returns is flattened twice, down
  // to single terms.
  const terms = conditions.flatMap((condition) => readCondition(condition ?? '').flat())
  // Other kinds of test are dropped, and so are flag ids that begin with '%'.
  const named = terms.flatMap(({ test, id }) => (test === 'flag' && !id.startsWith('%') ? id : []))
  shaping = [...new Set(['room_open', ...named])]
  return shaping
}

/**
 * No key, or one that isn't in the roster, gives null. Object.hasOwn keeps names that every object
 * inherits, such as 'toString', from passing as heroes.
 */
export function netCardRef(game: Game, key: string | null | undefined): NetCardRef | null {
  const entry = key && Object.hasOwn(game.state.roster, key) ? game.state.roster[key] : null
  return entry && key ? { k: game.kitOf(key), o: entry.outfit ?? null, lvl: entry.lvl, eid: entry.eid } : null
}

/**
 * Merits and collections go out as ids and figures without labels, which friendRows adds on the
 * other side. Empty slots stay in their lists as null, so the places of the rest don't shift. The
 * birthday goes along only if the player shows it, and the log is cut to its first five entries.
 */
export function netCard(game: Game): NetCard {
  const { name, gender, tl } = game.state
  const { sign, bday, showBday, log } = playerProfile(game)
  const { show, comp } = profileSlots(game)
  const ref = (key: string | null) => netCardRef(game, key)
  return {
    name,
    gender: gender === 'f' ? 'f' : 'm',
    tl: tl?.lvl ?? 1,
    avatar: ref(profileAvatar(game)),
    stage: ref(profileStageHero(game)),
    sign,
    bday: showBday && bday ? { d: bday.d, m: bday.m } : null,
    show: show.map(ref),
    comp: comp.map(ref),
    merits: profileMerits(game).map(({ id, open, value }) => ({ id, open, value })),
    coll: profileCollections(game).map(({ id, got, total }) => ({ id, got, total })),
    log: log.slice(0, 5).map((entry) => ({ at: entry.at, text: profileLogText(entry) })),
  }
}

export function netExpress(game: Game): NetExpress {
  const { party, roster, flags, record } = game.state
  // Heroes marked labOnly are left out of both party and roster. The lead is the first of those
  // that remain, or null if none do.
  const shown = party.filter((key) => !labOnly(key))
  const room = netRoom(game)
  // Only the names of flags that are set go out, picked from the list above and not from all flags
  // of the save.
  return {
    flags: netExpressFlags().filter((flag) => flags[flag]),
    party: shown,
    roster: Object.entries(roster).flatMap(([key, { lvl, eid, outfit }]) =>
      labOnly(key) ? [] : [[key, lvl, eid, outfit ?? null]],
    ),
    record,
    lead: netCardRef(game, shown[0]),
    ...(room && { room }),
  }
}

/** Pays a gift and says how much it was. One that comes again pays nothing. */
export function netGift(game: Game, { id, credits }: Pick<Gift, 'id' | 'credits'>): number {
  const paid = paidGifts(game.state)
  if (paid.includes(id)) return 0
  // The id is noted before the amount is worked out, so a gift worth nothing also counts as paid.
  // With 51 ids the oldest falls out.
  paid.push(id)
  if (paid.length > NET.giftKeep) paid.shift()
  // Brings any input to a whole number from 0 to 2000: 2500 gives 2000, 12.7 gives 12, and -5 or a
  // text that isn't a number gives 0.
  const amount = Math.min(NET.giftCredits, Math.max(0, Math.floor(Number(credits) || 0)))
  if (amount) game.give({ credits: amount })
  return amount
}

// Adds a friends alert to those the game already reports. It is lit by incoming friend requests or
// active invites, and stays false without a client. The inner function can't be an arrow, since it
// passes the game on as this.
wrap(
  Game,
  'alerts',
  (previous) =>
    function () {
      const { client } = lumox
      const friends = !!client && (!!client.friends?.in.length || !!client.activeInvites().length)
      return { ...previous.call(this), friends }
    },
)
