// The moments that several heroes of the pack answer. A hook that only one of them needs stands in its own rules.
import type { ActionKind } from '../../battle/hit-options.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { fours } from './tools.ts'

/** The order in which they answer an action. */
const AFTER = ['bethoth', 'taiplo', 'quadyk', 'vaglol']

fours({
  start(battle) {
    for (const u of battle.allies) battle.kitFx(u, 'foursStart')
  },

  turn(battle, u) {
    battle.teamFx('foursTurn', u)
  },

  turnEnd(battle, u) {
    if (u.side === 'ally') battle.teamFx('foursEnd', u)
  },

  after(battle, actor, kind, hits) {
    for (const id of AFTER) {
      const u = battle.ally(id) ?? battle.allies.find(({ charId }) => charId === id)
      if (u) battle.kitFx(u, 'foursAfter', actor, kind, hits)
    }
  },

  holdUlt(battle, u) {
    return battle.kitFx(u, 'foursHoldUlt') === true
  },

  ultTarget(battle, u) {
    return battle.kitFx(u, 'foursUltAlly')
  },
})

declare module '../../battle/kit.ts' {
  interface KitMoments {
    /** own, of everybody: the battle begins. */
    foursStart(): void
    /** each: the turn of `ally` begins, even one that is then skipped; it ends. */
    foursTurn(ally: BattleUnit): void
    foursEnd(ally: BattleUnit): void
    /** each, the fallen too: an action of `actor` is over. */
    foursAfter(actor: BattleUnit, kind: ActionKind, hits: readonly BattleUnit[]): void
    /** own, on auto-battle: true keeps the ultimate for later; the ally who gets it. */
    foursHoldUlt(): boolean
    foursUltAlly(): BattleUnit | undefined
  }
}
