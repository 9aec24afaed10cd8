// What the profile painters read of a player, be it the one who plays or another whose card has arrived.
import type { Look } from '../../art/people/look.ts'
import type { ProfileCollection, ProfileMerit } from '../../screens/phone/profile/summaries.ts'

/** One hero as a card shows it. */
export interface HeroView {
  look: Look
  /** 1 to 5. */
  rarity: number
  elem: string
  path?: string
  title: string
  lvl: number
  eid: number
}

export interface ProfileSource {
  /** The card of the one who plays. */
  own: boolean
  name: string
  /** The account level. */
  tl: number
  bday?: { d: number; m: number } | null
  uid: string
  sign: string
  /** What another player is doing. */
  presence?: string
  avatarLook: Look
  stageLook: Look
  stageTitle: string
  /** Lines with their age, the newest first. */
  log: string[]
  merits(): ProfileMerit[]
  coll(): ProfileCollection[]
  /** The hero in one of the places, if there is one. */
  slot(list: 'show' | 'comp', i: number): HeroView | undefined
  /** By roster key; on the own card only. */
  view?(key: string | null | undefined): HeroView | undefined
  /** The card is still on its way. */
  waiting?: boolean
}
