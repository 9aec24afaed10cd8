// The rules that several heroes and cones of the pack share.
import type { Battle } from '../../battle/battle.ts'
import { effects } from '../../battle/kit.ts'
import { alive, bsum } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { gainSync } from '../crew/bigar/rules.ts'
import { fives } from './tools.ts'

/** An ally has lost health and still stands. */
export function hpDown(battle: Battle, ally: BattleUnit): void {
  battle.tell('hpDown', ally)
}

fives({
  landed(battle, _src, tgt, _o, { hpBefore }) {
    if (tgt.side === 'ally' && alive(tgt) && tgt.hp < hpBefore) hpDown(battle, tgt)
  },

  critD: (_battle, _src, tgt, o) =>
    tgt.side === 'enemy' ? bsum(tgt, 'tame') + (o.kind === 'follow' ? bsum(tgt, 'execCrit') : 0) : 0,

  ownerDown(battle, u) {
    const { id, owner } = u
    if (id !== 'lord' && id !== 'dethain') return false
    if (u.gone) return true
    u.gone = true
    battle.summons = battle.summons.filter((summon) => summon !== u)
    battle.push({ t: id, u, owner, on: false })
    battle.push(battle.orderSnap(battle.current))
    return true
  },
})

effects({
  syncTo(battle, { v }) {
    const u = battle.ally(String(v))
    if (u) gainSync(battle, u)
  },
})

declare module '../../battle/moments.ts' {
  interface OwnMoments {
    /** Health was lost to a hit or to the sword, and the ally still stands. */
    hpDown(): void
  }
}
declare module '../../core/content/abilities.ts' {
  interface EffectKinds {
    /** The hero `v` becomes one with his swords. */
    syncTo: true
  }
}
