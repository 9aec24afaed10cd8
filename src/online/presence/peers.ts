// How other players are shown: their portrait, their heroes, their card, and what they are doing.

import type { Look } from '../../art/people/look.ts'
import { grobraxLook, outfitLook } from '../../art/people/look-of.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { SPEAKERS } from '../../core/content/speakers.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { inLang } from '../../core/language.ts'
import { clean, LINE_LENGTH, playerName } from '../../link/clean.ts'
import { lumox } from '../../link/client.ts'
import type { FriendRow, NetCard, NetCardRef } from '../../link/messages.ts'
import type { UI } from '../../shell/ui.ts'
import { friendRows, profileAgo } from '../profile/source.ts'
import { agoText, own, statusText } from './texts.ts'
import type { HeroView, ProfileSource } from './views.ts'

type Gender = 'm' | 'f'

/** Names have more room on a card. */
const CARD_NAME = 16
const VALUE_LENGTH = 24
const LOG_LENGTH = 70

const isHero = (id: string): boolean => id.startsWith('grobrax')

export function friendPresence(row: FriendRow): string {
  if (!row.on) return `${inLang('Не в сети')}, ${agoText(friendAgo(row))}`
  const [online, doing] = [inLang('В сети'), statusText(row.status)]
  return doing === online ? online : `${online}: ${doing}`
}

/** Milliseconds since a friend was last seen. */
export function friendAgo({ ago = 0, seenAt }: Pick<FriendRow, 'ago' | 'seenAt'>): number {
  const now = performance.now()
  return ago + now - (seenAt ?? now)
}

/** `name` is the owner's, which the player's hero bears. */
export function cardSlot(ref: NetCardRef | null | undefined, gender?: Gender, name?: string): HeroView | undefined {
  if (!ref) return undefined
  const { k, lvl = 0, eid = 0 } = ref
  const kit = own(CHARS, k)
  const title = isHero(k) ? playerName(name) : (kit?.short ?? kit?.name ?? inLang('Неизвестный герой'))
  return {
    look: cardLook(ref, gender),
    rarity: kit?.rarity ?? 4,
    elem: kit?.elem ?? 'phys',
    path: kit?.path,
    title,
    lvl,
    eid,
  }
}

/** Another player's card; what has not arrived yet is taken from the row. */
export function cardSource(ui: UI, card: NetCard | null | undefined, row: FriendRow & { solo?: boolean }): ProfileSource {
  const { gender } = card ?? row
  const name = playerName(card?.name || row.name, CARD_NAME)
  const avatar = card?.avatar ?? row.avatar
  const stage = cardSlot(card?.stage ?? avatar, gender, name)
  const slots = { show: card?.show ?? row.show ?? [], comp: card?.comp ?? [] }
  return {
    own: false,
    name,
    tl: card?.tl ?? row.tl ?? 0,
    bday: card?.bday,
    uid: row.solo ? 'нет' : row.uid,
    sign: clean(card?.sign ?? row.sign, LINE_LENGTH),
    presence: friendPresence(row),
    avatarLook: cardLook(avatar, gender),
    stageLook: stage?.look ?? cardLook(null),
    stageTitle: stage?.title ?? name,
    log: (card?.log ?? []).map(({ at, text }) => (at ? `${profileAgo(ui, at)} ` : '') + inLang(clean(text, LOG_LENGTH))),
    merits: () =>
      friendRows(card?.merits ?? row.merits ?? [], 'merit').map((merit) => ({
        ...merit,
        value: clean(merit.value, VALUE_LENGTH),
      })),
    coll: () => friendRows(card?.coll ?? [], 'coll'),
    slot: (list, i) => cardSlot(slots[list][i], gender, name),
    waiting: !card && !!lumox.client,
  }
}

export function cardLook(ref: NetCardRef | null | undefined, gender?: Gender): Look {
  const { o, k = '' } = ref ?? {}
  const worn = own(OUTFITS, o) && outfitLook(o!, gender)
  return worn || (isHero(k) ? grobraxLook(gender) : own(CHARS, k)?.look) || SPEAKERS.townsman.look!
}
