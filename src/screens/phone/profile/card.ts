// What the player chooses for the profile card: name, signature, birthday and the heroes on show.
import { CHARS } from '../../../core/content/heroes.ts'
import { labOnly } from '../../../core/lab.ts'
import type { EntryResult } from '../../../shell/entry/result.ts'
import type { Game } from '../../../world/game.ts'
import { playerProfile } from '../../../world/profile/log.ts'
import { isBirthday, NAME_MAX, oneLine, SIGN_MAX, type Slots } from '../../../world/profile/record.ts'
import { asleep } from '../../../world/roster/heroes.ts'

export interface ProfileSlots {
  show: Slots
  comp: Slots
}

const SHOWCASE = 3
const COMPANIONS = 5

const usable = (game: Game, key: string | null | undefined): key is string =>
  !!key && Object.hasOwn(game.state.roster, key) && !labOnly(key) && !asleep(game, key)

const orLeader = (game: Game, key: string | null): string => [key, ...game.state.party].find((k) => usable(game, k)) ?? 'grobrax'

function choose(game: Game, place: 'avatar' | 'stage', key: string): boolean {
  if (!usable(game, key)) return false
  playerProfile(game)[place] = key
  return true
}

/** Until the player arranges them: the party, then the other heroes. */
export function profileSlots(game: Game): ProfileSlots {
  const { show, comp } = playerProfile(game)
  const places = (keys: Slots, length: number): Slots =>
    Array.from({ length }, (_, i) => (usable(game, keys[i]) ? keys[i] : null))
  if (show) return { show: places(show, SHOWCASE), comp: places(comp ?? [], COMPANIONS) }
  const keys = [...new Set([...game.state.party, ...Object.keys(CHARS)])].filter((key) => usable(game, key))
  return { show: places(keys, SHOWCASE), comp: places(keys.slice(SHOWCASE), COMPANIONS) }
}

/** A hero who stands in another slot changes places with the one who stood here. No key empties the slot. */
export function setProfileSlot(game: Game, kind: keyof ProfileSlots, i: number, key?: string | null): boolean {
  const slots = profileSlots(game)
  const held = slots[kind][i]
  if (held === undefined || (key && !usable(game, key))) return false
  for (const list of [slots.show, slots.comp]) if (key && list.includes(key)) list[list.indexOf(key)] = held
  slots[kind][i] = key || null
  Object.assign(playerProfile(game), slots)
  return true
}

export function profileAvatar(game: Game): string {
  return orLeader(game, playerProfile(game).avatar)
}

export function profileStageHero(game: Game): string {
  return orLeader(game, playerProfile(game).stage)
}

export function setProfileAvatar(game: Game, key: string): boolean {
  return choose(game, 'avatar', key)
}

export function setProfileStage(game: Game, key: string): boolean {
  return choose(game, 'stage', key)
}

export function setProfileName(game: Game, text: string): EntryResult {
  const name = oneLine(text)
  if (!name) return { ok: false, text: 'Имя не может быть пустым.' }
  if ([...name].length > NAME_MAX) return { ok: false, text: 'Имя длиннее 12 знаков.' }
  game.state.name = name
  return { ok: true, text: 'Имя изменено.' }
}

export function setProfileSign(game: Game, text: string): EntryResult {
  const sign = oneLine(text)
  if ([...sign].length > SIGN_MAX) return { ok: false, text: 'Подпись длиннее 40 знаков.' }
  playerProfile(game).sign = sign
  return { ok: true, text: 'Подпись сохранена.' }
}

/** Without a day the birthday is taken off the card. */
export function setProfileBday(game: Game, d?: number | null, m = 0): boolean {
  const cleared = d === undefined || d === null
  if (!cleared && !isBirthday(d, m)) return false
  playerProfile(game).bday = cleared ? null : { d, m }
  return true
}
