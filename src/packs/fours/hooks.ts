// The moments that several heroes of the pack answer. A hook that only one of them needs stands in its own rules.
import type { ActionKind } from '../../battle/hit-options.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { fours } from './tools.ts'

/** The order in which they answer an action. */
const AFTER = ['bethoth', 'taiplo', 'quadyk', 'vaglol']

fours({
  reply(battle, actor, kind, hits) {
    for (const id of AFTER) {
      const u = battle.ally(id) ?? battle.allies.find(({ charId }) => charId === id)
      if (u) battle.tell('foursAfter', u, actor, kind, hits)
    }
  },
})

declare module '../../battle/moments.ts' {
  interface OwnMoments {
    /** An action of `actor` is over, and the hero may have fallen. */
    foursAfter(actor: BattleUnit, kind: ActionKind, hits: readonly BattleUnit[]): void
  }
}
