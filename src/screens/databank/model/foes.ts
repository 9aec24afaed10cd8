// Where the databank files a foe, and what it tells of talking to one.
import { CONTACT, type ContactProfile } from '../../../core/content/contact.ts'
import type { EnemyDef } from '../../../core/content/foes.ts'
import type { ContactTag } from '../../../core/content/heroes.ts'
import { inLang } from '../../../core/language.ts'

export type FoeGroup = 'boss' | 'legion' | 'grethax' | 'swarm' | 'interworld' | 'queklim' | 'panefox' | 'other'

/** A foe goes with its family. The id decides only for a family that is named nowhere here. */
const GROUPS: readonly { group: FoeGroup; families: readonly string[]; ids: RegExp }[] = [
  {
    group: 'legion',
    families: ['legion', 'tydem'],
    ids: /^(derizo|void_|blaze|frost|wind_sp|thunder_sp|trampler|grizzly_w)$/,
  },
  {
    group: 'grethax',
    families: ['ingenium', 'patrol', 'abomination', 'lotus', 'twig', 'sword'],
    ids: /^lf_|mara|sanctus|aurum|wolf_w|ape|ascend|ballist|hound|shape|twig|lotus/,
  },
  { group: 'swarm', families: ['swarm'], ids: /swarm|beetle|stinger/ },
  { group: 'interworld', families: ['ethereal', 'baitre'], ids: /shadow_|toad|cabbage|dullahan|ethereal|hanuman|reaper/ },
  {
    group: 'queklim',
    families: ['shade', 'automaton', 'thyplazhu', 'vagrant', 'gadrigru'],
    ids: /guard|automaton|spider|vagrant|trikeshal|gabesku|tresodrun|trirasom/,
  },
]

export function foeGroup(id: string, foe: Pick<EnemyDef, 'boss' | 'fam'> | undefined): FoeGroup {
  if (!foe) return 'other'
  if (foe.boss) return 'boss'
  const found = GROUPS.find(({ families }) => families.includes(foe.fam)) ?? GROUPS.find(({ ids }) => ids.test(id))
  return found?.group ?? 'panefox'
}

/** As objects: a family approves of «шутку». */
const TAG_NAME: Readonly<Record<ContactTag, string>> = {
  joke: 'шутку',
  cute: 'милоту',
  threat: 'угрозу',
  science: 'науку',
  kind: 'доброту',
  sing: 'пение',
  bribe: 'подкуп',
  silent: 'молчание',
  weird: 'странность',
}

/** Nothing for a foe that doesn't talk. */
export const familyOf = ({ fam, noContact }: EnemyDef): ContactProfile | undefined => (noContact ? undefined : CONTACT[fam])

export const likedBy = ({ react }: ContactProfile): string =>
  Object.entries(react)
    .filter(([, mood]) => mood === 'eager' || mood === 'happy')
    .map(([tag]) => inLang(TAG_NAME[tag as ContactTag]))
    .join(', ')
