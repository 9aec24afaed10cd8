// The cones that the arena's shop sells: six for each Path of its heroes.
import { coneParam } from '../../../../core/cones.ts'
import { CONES } from '../../../../core/content/cones.ts'
import type { PathId } from '../../../../core/elements.ts'
import { addEnTables } from '../../../../core/english/tables.ts'
import type { HdMod } from '../../types.ts'
import { nyden, sasil, shyhax } from './attackers.ts'
import { bive, gadrates, glaiqua, zebrath } from './helpers.ts'
import type { ArenaCone, ConeValues } from './types.ts'

export const CONE_MODE: Readonly<Record<string, ArenaCone>> = {
  ...shyhax,
  ...sasil,
  ...nyden,
  ...bive,
  ...zebrath,
  ...glaiqua,
  ...gadrates,
}

/** Whether the arena has the cone. Ids come from other players too. */
export const isArenaCone = (id: string | undefined): id is string =>
  id !== undefined && Object.hasOwn(CONE_MODE, id) && Object.hasOwn(CONES, id)

/** What the letters of the cone stand for at a superimposition. */
export function coneVals(id: string, sup?: number): ConeValues {
  const values: Record<string, number> = {}
  for (const [letter, [param, base]] of Object.entries(CONE_MODE[id].v)) {
    const first = coneParam(id, param, 1)
    values[letter] = first ? (base * coneParam(id, param, sup)) / first : base
  }
  return { ...values, half: 0.5 }
}

export function coneText(id: string, sup?: number): string {
  const { tpl, raw = '' } = CONE_MODE[id]
  const values = coneVals(id, sup)
  return tpl.replace(/\{(\w)\}/g, (_, letter: string) =>
    raw.includes(letter) ? `${Math.round(values[letter])}` : `${Math.round(values[letter] * 100)}%`,
  )
}

/** What every cone adds, whatever it does. */
export function coneStats(id: string): { atkFlat: number; hp: number; armor: number } {
  const { atk, hp, def } = CONES[id].stats
  return { atkFlat: atk / 2, hp: hp * 2, armor: def / 10 }
}

/** The hooks of a worn cone with its values. */
export function coneMod(id: string, V: ConeValues): HdMod {
  const { v, tpl, raw, st, stE, ...hooks } = CONE_MODE[id]
  return { ...hooks, eq: true, V }
}

/** The Path's cones, the plainest first. */
export const conesFor = (path: PathId): string[] =>
  Object.keys(CONE_MODE)
    .filter((id) => CONES[id]?.path === path)
    .sort((a, b) => CONES[a].rarity - CONES[b].rarity)

addEnTables({ HD_CONES: CONE_MODE })
