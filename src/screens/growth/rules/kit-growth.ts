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
  legion: 'grobrax grobrax_p quainyk kaiskyn peretrain flyhusi skazhegy rotodram greplek nefeth ratio',
  core: 'dashas lablun fogor drahubrem zyzeth gladryn fytry scar tiboth gamagyn blainupan',
  ancient: 'queblik vegyx vaiho hook bigroth skofyblak bloklovar pazhaglyn beplar plugris bredipal',
  silver: 'veklaith gabesku trikeshal brokefas baifam pugrigre zibek grorax rageplo tregegli rise',
  scion: 'bigar quadyk taiplo mitolar plagyl klehogyth drefledux geglamain kusaith loplas rebozhyx',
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
const OWN_ECHO: Readonly<Record<string, string>> = { loplas: 'echo_doom', rebozhyx: 'echo_borehole' }

/** `own` is the damage of the hero's element. */
type TreeStat = StatKey | 'own'
/** The three stats of a tree, the chief one first; with a number where a small node is not worth the usual one. */
type TreeStats = readonly (TreeStat | readonly [TreeStat, number])[]

const PATH_STATS: Readonly<Record<PathId, TreeStats>> = {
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

/** Those who fight otherwise than most of their Path. */
const OWN_STATS: Readonly<Record<string, TreeStats>> = {
  grobrax: ['atkP', 'breakE', 'hpP'],
  grobrax_p: ['defP', 'hpP', 'atkP'],
  dashas: ['defP', 'own', 'res'],
  veklaith: ['own', 'atkP', 'critR'],
  quainyk: ['own', 'atkP', 'breakE'],
  lablun: ['atkP', 'own', 'ehr'],
  fogor: ['own', 'spd', 'defP'],
  peretrain: ['atkP', 'hpP', 'res'],
  gabesku: ['critD', 'spd', 'res'],
  trikeshal: ['defP', 'res', 'ehr'],
  brokefas: ['critR', 'ehr', 'own'],
  drahubrem: ['ehr', 'own', 'atkP'],
  hook: ['atkP', 'own', 'ehr'],
  bigroth: ['atkP', 'own', 'defP'],
  skofyblak: ['ehr', 'atkP', 'own'],
  skazhegy: ['hpP', 'critR', 'res'],
  rotodram: ['breakE', 'spd', 'defP'],
  bigar: ['own', 'critD', 'atkP'],
  zhiragan: ['hpP', 'defP', 'res'],
  gladryn: ['atkP', 'own', 'spd'],
  scar: ['atkP', 'critD', 'own'],
  zibek: ['hpP', 'spd', 'res'],
  grorax: ['own', 'atkP', 'critD'],
  rageplo: ['defP', 'hpP', 'res'],
  pazhaglyn: ['atkP', 'critD', 'breakE'],
  beplar: ['critD', 'own', 'spd'],
  plugris: ['critR', 'critD', 'breakE'],
  tregegli: ['hpP', 'ehr', 'res'],
  bredipal: ['atkP', 'critR', 'breakE'],
  bloklovar: ['atkP', 'ehr', 'defP'],
  quadyk: ['atkP', 'critR', 'spd'],
  mitolar: ['breakE', 'own', 'hpP'],
  taiplo: ['atkP', 'spd', 'defP'],
  bethoth: ['spd', 'atkP', 'hpP'],
  greglair: ['atkP', 'own', 'defP'],
  vaglol: ['own', 'hpP', 'atkP'],
  plagyl: ['own', 'ehr', 'atkP'],
  blipefor: ['critD', 'atkP', 'spd'],
  shozhim: ['defP', 'own', 'hpP'],
  tiboth: ['own', 'atkP', 'breakE'],
  gamagyn: ['atkP', 'ehr', 'breakE'],
  blainupan: ['atkP', 'breakE', 'critR'],
  klehogyth: ['atkP', 'critR', 'defP'],
  quavrol: ['atkP', 'hpP', 'spd'],
  drefledux: ['own', 'critR', 'hpP'],
  nemok: ['hpP', 'critR', 'res'],
  geglamain: ['critD', 'spd', 'hpP'],
  greplek: ['own', 'critR', 'hpP'],
  nefeth: ['atkP', 'own', 'hpP'],
  ratio: ['atkP', 'critR', 'ehr'],
  loplas: [['own', 0.032], 'atkP', 'spd'],
  rebozhyx: [['critD', 0.0533], ['critR', 0.0267], 'hpP'],
}

/** The worth of a small node. */
const SMALL: Partial<Record<StatKey, number>> = {
  atkP: 0.04,
  hpP: 0.04,
  defP: 0.05,
  critR: 0.02,
  critD: 0.05,
  spd: 2,
  breakE: 0.06,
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

function statNodes(kit: string, { path, elem }: CharDef): StatNode[] {
  const stats = (OWN_STATS[kit] ?? PATH_STATS[path]).map((chosen): [StatKey, number] => {
    const [key, worth] = typeof chosen === 'string' ? [chosen] : chosen
    const stat = key === 'own' ? (`${elem}P` as const) : key
    return [stat, worth ?? SMALL[stat] ?? SMALL_ELEMENT]
  })
  return SHAPE.map(([rank, size, gate, before]) => {
    const [stat, small] = stats[rank]
    return [stat, Math.round(small * size * 1000) / 1000, gate, before]
  })
}

export function kitGrowth(kit: string): KitGrowth {
  const hero = CHARS[kit]
  const foes = FOE_LINE_OF[kit] ?? 'legion'
  return {
    cost: hero.rarity,
    mats: [pathLine(hero.path), foes, OWN_ECHO[kit] ?? ECHO_OF_LINE[foes]],
    stats: statNodes(kit, hero),
  }
}
