// The relics that the guide recommends to each hero.
import { CHARS } from '../../core/content/heroes.ts'
import type { BuildId, SlotKey } from '../../core/content/relics.ts'
import type { StatKey } from '../../core/content/stats.ts'
import { TRACES } from '../../core/content/traces.ts'
import type { ElementId } from '../../core/elements.ts'

/** "elem" stands for the set or the damage bonus of the hero's element. */
export interface BuildPreset {
  set: string
  planar: string
  subs: readonly StatKey[]
  mains: Record<Exclude<SlotKey, 'head' | 'hands'>, readonly (StatKey | 'elem')[]>
}

export interface GuideBuild {
  preset: BuildId
  set: string
  planar: string
  subs: readonly StatKey[]
  mains: Record<SlotKey, StatKey[]>
}

export const GUIDE_PRESETS = {
  crit: {
    set: 'elem',
    planar: 'station',
    subs: ['critR', 'critD', 'atkP', 'spd'],
    mains: { body: ['critR', 'critD'], feet: ['spd', 'atkP'], sphere: ['elem', 'atkP'], rope: ['atkP', 'err'] },
  },
  burst: {
    set: 'elem',
    planar: 'station',
    subs: ['critR', 'critD', 'atkP', 'spd'],
    mains: { body: ['critR', 'critD'], feet: ['spd', 'atkP'], sphere: ['elem', 'atkP'], rope: ['atkP', 'err'] },
  },
  dot: {
    set: 'elem',
    planar: 'station',
    subs: ['atkP', 'ehr', 'spd', 'critR'],
    mains: { body: ['atkP', 'ehr'], feet: ['spd', 'atkP'], sphere: ['elem', 'atkP'], rope: ['atkP', 'err'] },
  },
  brk: {
    set: 'thief',
    planar: 'station',
    subs: ['breakE', 'spd', 'atkP', 'critR'],
    mains: { body: ['atkP', 'critR'], feet: ['spd', 'atkP'], sphere: ['elem', 'atkP'], rope: ['breakE', 'err'] },
  },
  hp: {
    set: 'elem',
    planar: 'station',
    subs: ['critR', 'critD', 'hpP', 'spd'],
    mains: { body: ['critR', 'critD', 'hpP'], feet: ['spd', 'hpP'], sphere: ['elem', 'hpP'], rope: ['hpP', 'err'] },
  },
  amp: {
    set: 'musketeer',
    planar: 'zequex',
    subs: ['spd', 'hpP', 'defP', 'res'],
    mains: { body: ['hpP', 'defP', 'critD'], feet: ['spd'], sphere: ['hpP', 'defP'], rope: ['err'] },
  },
  ampbrk: {
    set: 'thief',
    planar: 'zequex',
    subs: ['breakE', 'spd', 'hpP', 'res'],
    mains: { body: ['hpP', 'defP'], feet: ['spd'], sphere: ['hpP', 'defP'], rope: ['breakE', 'err'] },
  },
  debuff: {
    set: 'musketeer',
    planar: 'zequex',
    subs: ['spd', 'ehr', 'hpP', 'atkP'],
    mains: { body: ['ehr', 'critR'], feet: ['spd'], sphere: ['elem', 'hpP', 'defP'], rope: ['err', 'atkP'] },
  },
  heal: {
    set: 'passerby',
    planar: 'zequex',
    subs: ['spd', 'hpP', 'defP', 'res'],
    mains: { body: ['healP', 'hpP'], feet: ['spd', 'hpP'], sphere: ['hpP'], rope: ['err', 'hpP'] },
  },
  shield: {
    set: 'knight',
    planar: 'zequex',
    subs: ['spd', 'defP', 'hpP', 'res'],
    mains: { body: ['defP', 'ehr'], feet: ['spd', 'defP'], sphere: ['defP', 'hpP'], rope: ['defP', 'err'] },
  },
  glaiklor: {
    set: 'elem',
    planar: 'zequex',
    subs: ['spd', 'critR', 'critD', 'atkP'],
    mains: { body: ['critR', 'critD'], feet: ['spd', 'atkP'], sphere: ['elem', 'atkP'], rope: ['atkP', 'err'] },
  },
} satisfies Record<BuildId, BuildPreset>

export const ELEM_SET: Readonly<Record<ElementId, string>> = {
  phys: 'champion',
  fire: 'firesmith',
  ice: 'glacial',
  elec: 'thunder',
  wind: 'eagle',
  quant: 'genius',
  imag: 'wastelander',
}

/** The main stats of a preset for all six slots, with `elements` in the place of "elem". */
export function presetMains({ mains }: BuildPreset, elements: readonly StatKey[]): Record<SlotKey, StatKey[]> {
  const of = (slot: keyof typeof mains): StatKey[] => mains[slot].flatMap((stat) => (stat === 'elem' ? elements : stat))
  return { head: ['hpF'], hands: ['atkF'], body: of('body'), feet: of('feet'), sphere: of('sphere'), rope: of('rope') }
}

export function guideBuild(id: string): GuideBuild {
  const { elem } = CHARS[id]
  const preset = TRACES[id].growth.relics
  const row: BuildPreset = GUIDE_PRESETS[preset]
  const set = row.set === 'elem' ? ELEM_SET[elem] : row.set
  return { preset, set, planar: row.planar, subs: row.subs, mains: presetMains(row, [`${elem}P`]) }
}
