// What the player chooses for the profile card: name, signature, birthday and the heroes on show.
import { CHARS } from '../../../core/content/heroes.ts'
import { extend } from '../../../core/extend.ts'
import { labOnly } from '../../../core/lab.ts'
import type { EntryResult } from '../../../shell/entry/result.ts'
import { Game } from '../../../world/game.ts'
import { isBirthday, NAME_MAX, oneLine, SIGN_MAX, type Slots } from '../../../world/profile/record.ts'

export interface ProfileSlots {
  show: Slots
  comp: Slots
}

const SHOWCASE = 3
const COMPANIONS = 5

const usable = ({ state }: Game, key: string | null | undefined): key is string =>
  !!key && Object.hasOwn(state.roster, key) && !labOnly(key)

const orLeader = (game: Game, key: string | null): string => [key, ...game.state.party].find((k) => usable(game, k)) ?? 'grobrax'

function choose(game: Game, place: 'avatar' | 'stage', key: string): boolean {
  if (!usable(game, key)) return false
  game.profile()[place] = key
  return true
}

const card = extend(Game, {
  /** Until the player arranges them: the party, then the other heroes. */
  profileSlots(): ProfileSlots {
    const { show, comp } = this.profile()
    const places = (keys: Slots, length: number): Slots =>
      Array.from({ length }, (_, i) => (usable(this, keys[i]) ? keys[i] : null))
    if (show) return { show: places(show, SHOWCASE), comp: places(comp ?? [], COMPANIONS) }
    const keys = [...new Set([...this.state.party, ...Object.keys(CHARS)])].filter((key) => usable(this, key))
    return { show: places(keys, SHOWCASE), comp: places(keys.slice(SHOWCASE), COMPANIONS) }
  },

  /** A hero who stands in another slot changes places with the one who stood here. No key empties the slot. */
  setProfileSlot(kind: keyof ProfileSlots, i: number, key?: string | null): boolean {
    const slots = this.profileSlots()
    const held = slots[kind][i]
    if (held === undefined || (key && !usable(this, key))) return false
    for (const list of [slots.show, slots.comp]) if (key && list.includes(key)) list[list.indexOf(key)] = held
    slots[kind][i] = key || null
    Object.assign(this.profile(), slots)
    return true
  },

  profileAvatar(): string {
    return orLeader(this, this.profile().avatar)
  },

  profileStageHero(): string {
    return orLeader(this, this.profile().stage)
  },

  setProfileAvatar(key: string): boolean {
    return choose(this, 'avatar', key)
  },

  setProfileStage(key: string): boolean {
    return choose(this, 'stage', key)
  },

  setProfileName(text: string): EntryResult {
    const name = oneLine(text)
    if (!name) return { ok: false, text: 'Имя не может быть пустым.' }
    if ([...name].length > NAME_MAX) return { ok: false, text: 'Имя длиннее 12 знаков.' }
    this.state.name = name
    return { ok: true, text: 'Имя изменено.' }
  },

  setProfileSign(text: string): EntryResult {
    const sign = oneLine(text)
    if ([...sign].length > SIGN_MAX) return { ok: false, text: 'Подпись длиннее 40 знаков.' }
    this.profile().sign = sign
    return { ok: true, text: 'Подпись сохранена.' }
  },

  /** Without a day the birthday is taken off the card. */
  setProfileBday(d?: number | null, m = 0): boolean {
    const cleared = d === undefined || d === null
    if (!cleared && !isBirthday(d, m)) return false
    this.profile().bday = cleared ? null : { d, m }
    return true
  },
})

type Card = typeof card
declare module '../../../world/game.ts' {
  interface Game extends Card {}
}
