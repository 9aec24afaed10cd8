// What a kit grows with and into: its cost class, its materials and its stat nodes.
import { CHARS, type CharDef } from '../../../core/content/heroes.ts'
import type { StatKey } from '../../../core/content/stats.ts'
import type { PathId } from '../../../core/elements.ts'
import { byMember, pathLine } from './material-lines.ts'

export type StatNode = readonly [stat: StatKey, value: number, gate: number, before?: string]

export interface KitGrowth {
  cost: 4 | 5
  mats: readonly [pathLine: string, foeLine: string, echo: string]
  /** The nodes `s1`, `s2` and so on. */
  stats: readonly StatNode[]
}

/** Heroes grow on what is met near their home. The first companions differ, so that one walk feeds them all. */
export const FOE_LINE_OF = byMember({
  legion: 'grobrax grobrax_p quainyk kaiskyn peretrain flyhusi skazhegy rotodram greplek nefeth ratio loplas',
  core: 'dashas lablun fogor drahubrem zyzeth gladryn fytry scar tiboth gamagyn blainupan rebozhyx',
  ancient: 'queblik vegyx vaiho hook bigroth skofyblak bloklovar pazhaglyn beplar plugris bredipal',
  silver: 'veklaith gabesku trikeshal brokefas baifam pugrigre zibek grorax rageplo tregegli rise',
  scion: 'bigar quadyk taiplo mitolar plagyl klehogyth drefledux geglamain kusaith',
  artifex: 'zhiragan bethoth greglair vaglol quavrol nemok blipefor shozhim klidryfax',
})

const ECHO_OF_LINE = {
  legion: 'echo_doom',
  core: 'echo_doom',
  ancient: 'echo_lament',
  silver: 'echo_lament',
  scion: 'echo_vrotrikai',
  artifex: 'echo_borehole',
}

/** The three stats of a Path's trees, the chief one first. `own` is the damage of the hero's element. */
const PATH_STATS: Readonly<Record<PathId, readonly (StatKey | 'own')[]>> = {
  shyhax: ['atkP', 'own', 'hpP'],
  sasil: ['atkP', 'critD', 'critR'],
  nyden: ['own', 'atkP', 'critR'],
  bive: ['hpP', 'res', 'spd'],
  zebrath: ['atkP', 'ehr', 'own'],
  glaiqua: ['defP', 'res', 'hpP'],
  gadrates: ['hpP', 'res', 'defP'],
  vagren: ['own', 'critD', 'hpP'],
  glaiklor: ['atkP', 'critR', 'spd'],
}
/** For those who strike with their health. */
const HARDY: readonly StatKey[] = ['hpP', 'critR', 'res']

/** The worth of a small node. */
const SMALL: Partial<Record<StatKey, number>> = {
  atkP: 0.04,
  hpP: 0.04,
  defP: 0.05,
  critR: 0.02,
  critD: 0.05,
  spd: 2,
  ehr: 0.04,
  res: 0.04,
}
const SMALL_ELEMENT = 0.03

const SHAPE: readonly (readonly [rank: number, size: number, gate: number, before?: string])[] = [
  [0, 1, 1],
  [1, 1, 30, 'a2'],
  [0, 1, 40, 's2'],
  [2, 1, 40, 's2'],
  [0, 1.5, 50, 'a4'],
  [1, 1.5, 60, 's5'],
  [0, 1.5, 60, 's5'],
  [2, 1.5, 70, 'a6'],
  [1, 2, 75, 'a6'],
  [0, 2, 80],
]

function statNodes({ path, elem, basic, skill, ult }: CharDef): StatNode[] {
  const hardy = [basic, skill, ult].some(({ fx }) => fx.some(({ k, hpM }) => k === 'dmg' && hpM))
  const stats = (hardy ? HARDY : PATH_STATS[path]).map((stat): StatKey => (stat === 'own' ? `${elem}P` : stat))
  return SHAPE.map(([rank, size, gate, before]) => {
    const stat = stats[rank]
    return [stat, Math.round((SMALL[stat] ?? SMALL_ELEMENT) * size * 1000) / 1000, gate, before]
  })
}

export function kitGrowth(kit: string): KitGrowth {
  const hero = CHARS[kit]
  const foes = FOE_LINE_OF[kit] ?? 'legion'
  return { cost: hero.rarity, mats: [pathLine(hero.path), foes, ECHO_OF_LINE[foes]], stats: statNodes(hero) }
}
