// How a foe takes to being talked to, as far as the player has found out.
import { CONTACT } from '../../../core/content/contact.ts'
import type { ContactTag } from '../../../core/content/heroes.ts'
import { TUNING } from '../../../core/tuning.ts'
import type { Game } from '../../../world/game.ts'
import type { Battle } from '../../battle.ts'
import { listens } from '../../foes/contact.ts'
import type { BattleUnit, FoeMood } from '../../unit.ts'
import { TAGS } from '../marks.ts'

export interface ContactInfo {
  /** Nobody can talk in this battle; this foe can be talked to. */
  off: boolean
  can: boolean
  family: string | null
  mood: string[]
  known: string[]
  /** What the family likes to hear. */
  hint: string[]
}

const MOOD: Readonly<Record<string, string | undefined>> = {
  eager: 'Интерес',
  happy: 'Довольство',
  angry: 'Злость',
  scared: 'Страх',
}

export function contactOf(battle: Battle, foe: BattleUnit, game?: Game | null): ContactInfo {
  const { data, mood } = foe
  const family = CONTACT[data.fam]
  const outcomes = Object.entries(game?.state.bank.enemies[data.id]?.contacts ?? {}).filter(([, count]) => count > 0)
  const liked = outcomes.length && family ? Object.entries(family.react) : []
  return {
    off: !!battle.opts.noContact,
    can: listens(battle, foe),
    family: family?.name ?? null,
    mood: (Object.entries(mood) as [FoeMood, number][])
      .filter(([, points]) => points > 0)
      .map(([key, points]) => `${MOOD[key]} ${points}\u00a0из\u00a0${TUNING.contactThreshold}`),
    known: outcomes.map(([key, count]) => `${MOOD[key] ?? key} ×${count}`),
    hint: liked.filter(([, answer]) => answer === 'eager' || answer === 'happy').map(([tag]) => TAGS[tag as ContactTag]),
  }
}
