// Ready-made line-ups: the battles of the story and the bosses of the training domains.
import { CALYX, CALYX_TIERS, type CalyxDef } from '../../core/content/calyx.ts'
import { ENCOUNTERS, type EncounterDef } from '../../core/content/encounters.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { inRussian } from '../../core/english/switch.ts'
import { shortName } from './foes.ts'
import type { RangeSet, RangeSetGroup } from './types.ts'

type Bare = Omit<RangeSet, 'lead' | 'lvl'>

/** How much above the others a domain's boss stands. */
const BOSS_AHEAD = 2

/** The foe of an entry, which may name its level too. */
export const idOf = (entry: string): string => entry.split(':')[0]
export const levelIn = (entry: string): number => Number(entry.split(':')[1]) || 1

/** The foe that a battle is known for. */
export const leadOf = (ids: readonly string[]): string =>
  ids.find((id) => ENEMIES[id].boss) ?? ids.find((id) => ENEMIES[id].elite) ?? ids[0]

export const wavesOf = ({ waves, enemies = [] }: EncounterDef): readonly (readonly string[])[] => waves ?? [enemies]

const share = (part: number): string => `${Math.round(100 * part)}%`
const factor = (n: number): string => `${Math.round(100 * n) / 100}`.replace('.', ',')

/** What a battle of the story loses when it is fought here. */
function droppedFrom(encounter: EncounterDef): string[] {
  const { endAt, trials, lent, might = 1, bulk = 1 } = encounter
  return [
    endAt ? `Сюжетный конец на ${share(endAt)} HP убран` : '',
    trials || lent ? 'Сюжетные герои убраны, отряд ваш' : '',
    'ward' in encounter ? 'Клетка Зибек убрана' : '',
    bulk === 1 && might !== 1 ? `Сюжетная сила врагов ×${factor(might)} убрана` : '',
    bulk === 1 ? '' : `Сюжетные HP врагов ×${factor(might * bulk)} и атака ×${factor(might)} убраны`,
  ].filter(Boolean)
}

const fromStory = ([id, encounter]: [string, EncounterDef]): Bare => ({
  id,
  group: encounter.boss ? 'boss' : 'plain',
  label: '',
  waves: wavesOf(encounter),
  bg: encounter.bg ?? '',
  music: encounter.music ?? '',
  field: encounter.field ?? null,
  allyBuff: encounter.allyBuff ?? null,
  hpStart: encounter.hpStart ?? 0,
  dropped: droppedFrom(encounter),
})

function fromDomain({ id, name, reward, boss, adds = [], waves, music = '' }: CalyxDef): Bare {
  const lvl = CALYX_TIERS.at(-1)!.lvl
  const entry = (foe: string): string => `${foe}:${ENEMIES[foe].boss ? lvl + BOSS_AHEAD : lvl}`
  return {
    id,
    group: reward === 'echo' ? 'echo' : 'shadow',
    label: inRussian(name),
    waves: (waves ?? [[boss!, ...adds]]).map((wave) => wave.map(entry)),
    bg: 'sim',
    music,
    field: null,
    allyBuff: null,
    hpStart: 0,
    dropped: [],
  }
}

function complete(set: Bare): RangeSet {
  const entries = set.waves.flat()
  const ids = entries.map(idOf)
  const lead = leadOf(ids)
  const name = (id: string): string => inRussian(ENEMIES[id].name)
  const other = ids.find((id) => name(id) !== name(lead))
  return {
    ...set,
    label: set.label || name(lead) + (other ? ` + ${shortName(name(other))}` : ''),
    lead,
    lvl: levelIn(entries[ids.indexOf(lead)]),
  }
}

let sets: readonly RangeSet[] = []
let encounters = 0

/** Every line-up, the lowest level first. They are written once, and again when a file has brought more encounters. */
function allSets(): readonly RangeSet[] {
  const rows = Object.entries(ENCOUNTERS)
  if (rows.length === encounters) return sets
  encounters = rows.length
  sets = [...rows.map(fromStory), ...CALYX.filter(({ boss }) => boss).map(fromDomain)].map(complete).sort((a, b) => a.lvl - b.lvl)
  return sets
}

export function rangeSets(group?: RangeSetGroup): readonly RangeSet[] {
  return group ? allSets().filter((set) => set.group === group) : allSets()
}
