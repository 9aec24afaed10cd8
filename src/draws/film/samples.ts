// Results that no draw has made, for scenes and tests.
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { GLOW, type JoinResult, type WarpResult } from '../../world/draws/glow.ts'

export const heroResult = (id: string, res: JoinResult = 'new'): WarpResult => ({
  kind: 'char',
  id,
  pick: id,
  rar: CHARS[id].rarity,
  name: CHARS[id].name,
  res,
})

/** The cone at a place among those of its rarity. */
export function coneResult(rar: number, place = 0): WarpResult {
  const id = Object.keys(CONES).filter((cone) => CONES[cone].rarity === rar)[place]
  return { kind: 'cone', id, pick: `cone:${id}`, rar, name: CONES[id].name, sup: 1, glow: GLOW.cone[rar] }
}

/** Five stars stand at the places 3 and 6. */
export const tenResults = (): WarpResult[] => [
  coneResult(3),
  heroResult('dashas', 'eid'),
  coneResult(3, 1),
  coneResult(5),
  coneResult(3, 2),
  coneResult(4),
  heroResult('gabesku'),
  coneResult(3, 3),
  heroResult('hook', 'max'),
  coneResult(3, 4),
]
