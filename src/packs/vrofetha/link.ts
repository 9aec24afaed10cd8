// The link: the agency's people work better beside a colleague, or beside somebody of their own element.
import type { Battle } from '../../battle/battle.ts'
import { alive } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { inSquad } from './tools.ts'

const hired = ({ kit }: BattleUnit): boolean => kit.faction === 'vrofetha'

/** Old friends of the agency are linked only to its three. */
export function vrofethaLink(battle: Battle, u: BattleUnit | null | undefined): boolean {
  if (!alive(u) || !hired(u)) return false
  const fits = inSquad(u) ? (ally: BattleUnit) => hired(ally) || ally.elem === u.elem : inSquad
  return battle.allies.some((ally) => ally !== u && alive(ally) && fits(ally))
}
