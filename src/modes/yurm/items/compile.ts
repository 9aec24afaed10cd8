// What worn items make of a unit before its fight.
import { yurmDeployed } from '../run/roster.ts'
import type { YurmItem, YurmItemFx, YurmRun, YurmUnit, YurmUnitStats } from '../types.ts'
import { ITEMS, type ItemStat, itemPar, itemVal } from './table.ts'

type Place = 'on' | 'off'
export type ItemSums = Partial<Record<ItemStat, number>>

/** What these give to the whole team. */
const SQUAD: Readonly<Record<string, ItemStat>> = { weaponMaster: 'pow', banner: 'lucky', lifeRing: 'hp', sturdy: 'dr' }
/** The emblem of those who burn their own health. */
const BURN_POW = 0.4

function add(sums: ItemSums, stat: ItemStat, value: number): void {
  sums[stat] = (sums[stat] ?? 0) + value
}

/** The first of its kind that a unit wears: a second one adds its stats, but not its rule. */
const worn = ({ items = [] }: Pick<YurmUnit, 'items'>, id: string): YurmItem | undefined => items.find((item) => item.id === id)

export function yurmSquadItems(run: YurmRun): ItemSums {
  const sums: ItemSums = {}
  for (const item of yurmDeployed(run).flatMap(({ items = [] }) => items)) {
    const stat = SQUAD[item.id]
    if (stat) add(sums, stat, itemPar(item, 'p'))
  }
  return sums
}

export function yurmItemStats(unit: YurmUnit, place: Place, squad: ItemSums): ItemSums {
  const sums = { ...squad }
  for (const item of unit.items ?? []) {
    for (const stat of Object.keys(ITEMS[item.id].stats) as ItemStat[]) add(sums, stat, itemVal(item, stat))
  }
  const exo = worn(unit, 'exo')
  if (exo && place === 'on') add(sums, 'dr', itemPar(exo, 'p'))
  if (exo && place === 'off') for (const stat of ['offPow', 'spd'] as const) add(sums, stat, itemPar(exo, 'q'))
  const lucky = worn(unit, place === 'on' ? 'chainsaw' : 'antiSat')
  if (lucky) add(sums, 'luckyDmg', itemPar(lucky, 'p'))
  const codex = worn(unit, 'codexEvo')
  if (codex) for (const stat of ['spd', 'dmg'] as const) add(sums, stat, itemPar(codex, 'p') * unit.star)
  if (worn(unit, 'em_hpburn')) add(sums, 'pow', BURN_POW)
  return sums
}

/** Changes the stats in place. */
export function yurmApplyItems(
  _run: YurmRun,
  unit: YurmUnit,
  place: Place,
  { stats }: YurmUnitStats,
  sums: ItemSums,
): YurmItemFx {
  const of = (stat: ItemStat): number => sums[stat] ?? 0
  const before = stats.hp
  stats.hp = Math.round(before * (1 + of('hp')))
  stats.spd = Math.round(stats.spd * (1 + of('spd')) * 10) / 10
  stats.breakE = (stats.breakE ?? 0) + of('brk')
  stats.dmgP = (stats.dmgP ?? 0) + of('dmg')

  let pow = of('pow') + of(place === 'on' ? 'onPow' : 'offPow')
  const propeller = worn(unit, 'propeller')
  if (propeller) pow += Math.floor(stats.spd / 10) * itemPar(propeller, place === 'on' ? 'p' : 'q')

  const fist = worn(unit, 'furyFist')
  // Whole tenths of health; a hair's breadth less than one is one.
  const tenths = Math.max(0, Math.floor((stats.hp / Math.max(1, before) - 1) * 10 + 1e-9))
  const fury = fist ? Math.min(itemPar(fist, 'q'), itemPar(fist, 'p') * tenths) : 0
  return {
    pow,
    lucky: of('lucky') + fury,
    luckyDmg: of('luckyDmg'),
    dr: of('dr'),
    en: of('en'),
    brkEff: of('brkEff'),
    heal: of('heal'),
    shield: of('shield'),
    items: (unit.items ?? []).map(({ id, sp }) => ({ id, sp })),
  }
}
