// The link: the agency's people work better beside a colleague, or beside somebody of their own element.
import { Battle } from '../../battle/battle.ts'
import { askCone } from '../../battle/cones/passives.ts'
import type { ActionKind } from '../../battle/hit-options.ts'
import { alive } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { extend } from '../../core/extend.ts'
import { inSquad, vrofetha } from './squad.ts'

const hired = ({ kit }: BattleUnit): boolean => kit.faction === 'vrofetha'

const link = extend(Battle, {
  /** Old friends of the agency are linked only to its three. */
  vrofethaLink(u: BattleUnit | null | undefined): boolean {
    if (!alive(u) || !hired(u)) return false
    const fits = inSquad(u) ? (ally: BattleUnit) => hired(ally) || ally.elem === u.elem : inSquad
    return this.allies.some((ally) => ally !== u && alive(ally) && fits(ally))
  },
})

vrofetha({
  follow(battle, u, kind) {
    if (u.side !== 'ally') return
    battle.teamFx('teamFollow', u, kind)
    askCone(battle, u, 'followed')
  },
})

type Link = typeof link
declare module '../../battle/battle.ts' {
  interface Battle extends Link {}
}
declare module '../../battle/kit.ts' {
  interface KitMoments {
    /** each, in a party with the agency: `striker` has made a follow-up attack or a chain strike. */
    teamFollow(striker: BattleUnit, kind: ActionKind): void
  }
}
declare module '../../battle/cones/passives.ts' {
  interface ConeMoments {
    /** The same of the wearer. */
    followed(): void
  }
}
