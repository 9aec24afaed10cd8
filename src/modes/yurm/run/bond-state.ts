// Who counts for which bond, and how far the bonds of a team are.
import { ITEMS } from '../items/table.ts'
import { BOND_KEYS, bondOf } from '../tables/bonds.ts'
import { UNITS } from '../tables/units.ts'
import type { BondId, YurmBondExtras, YurmBondState, YurmUnit } from '../types.ts'

type Member = Pick<YurmUnit, 'id' | 'star' | 'items'>

/** She keeps the peace between two cities, and sides with the one that has more people here. */
const KEEPER = 'gabesku'
/** She belongs wherever she is told to. */
const WILD = 'pazhaglyn'
/** A pet that counts as long as it carries something. */
const PET = 'laiduth'

/** The bonds of a unit: its own, those of its emblems, and what the run makes of it. */
export function unitBonds({ id, star, items = [] }: Member, extras?: YurmBondExtras): BondId[] {
  const own = UNITS[id]?.bonds ?? []
  const worn = items.flatMap((item) => ITEMS[item.id]?.bond ?? [])
  let bonds = [...own, ...worn]
  if (extras) {
    if (id === KEEPER && extras.form === 'brigevro') bonds = bonds.map((key) => (key === 'mabreska' ? 'brigevro' : key))
    if (id === WILD) bonds.push(...(extras.wild ?? []).slice(0, star >= 3 ? 2 : 1))
    if (extras.mentor && bondOf('mentor')?.members?.includes(id)) bonds.push('mentor')
  }
  return [...new Set(bonds)]
}

/** Who counts for each bond; copies of a unit count once. */
function membersBy(units: readonly Member[], extras?: YurmBondExtras): Map<BondId, Set<string>> {
  const members = new Map<BondId, Set<string>>()
  for (const unit of units) {
    for (const key of unitBonds(unit, extras)) members.set(key, (members.get(key) ?? new Set()).add(unit.id))
  }
  return members
}

/** The city on whose side the keeper stands. */
export function keeperForm(units: readonly Member[]): 'brigevro' | 'mabreska' {
  const people = membersBy(units.filter(({ id }) => id !== KEEPER))
  const inCity = (city: BondId): number => people.get(city)?.size ?? 0
  return inCity('brigevro') > inCity('mabreska') ? 'brigevro' : 'mabreska'
}

/** What every bond comes to in a team. */
export function bondState(units: readonly Member[], given?: YurmBondExtras): Record<BondId, YurmBondState> {
  const extras = { form: keeperForm(units), ...given }
  const { laiduth, plus = {} } = extras
  const people = membersBy(laiduth?.length ? [...units, { id: PET, star: 1, items: laiduth }] : units, extras)
  return Object.fromEntries(
    BOND_KEYS.map((key): [BondId, YurmBondState] => {
      const { steps } = bondOf(key)!
      const members = [...(people.get(key) ?? [])]
      const n = members.length + (plus[key] ?? 0)
      const tier = steps.filter((step) => step <= n).length - 1
      return [key, { n, tier, next: steps[tier + 1] ?? null, members }]
    }),
  )
}
