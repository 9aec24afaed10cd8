// The moments that several heroes and cones of the pack answer. A hook that only one of them needs stands in its own rules.
import { Battle } from '../../battle/battle.ts'
import { askCone } from '../../battle/cones/passives.ts'
import type { HitOptions } from '../../battle/hit-options.ts'
import { effects } from '../../battle/kit.ts'
import { alive, bsum } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { extend } from '../../core/extend.ts'
import { fives } from './tools.ts'

const ops = extend(Battle, {
  /** An ally has lost health and still stands. */
  hpDown(ally: BattleUnit): void {
    for (const w of this.allies) if (alive(w)) askCone(this, w, 'hpDown', ally)
    this.kitFx(ally, 'hpDown')
    this.teamFx('allyHpDown', ally)
  },
})

fives({
  wave(battle) {
    battle.teamFx('wave')
    for (const w of battle.livingAllies) askCone(battle, w, 'wave')
  },

  turnEnd(battle, u) {
    battle.kitFx(u, 'fivesEnd')
  },

  ult(battle, u) {
    if (battle.over) return
    battle.teamFx('teamUlt', u)
    for (const w of battle.livingAllies) askCone(battle, w, 'teamUlt')
  },

  hit(battle, tgt, before) {
    if (tgt.side === 'ally' && alive(tgt) && tgt.hp < before) battle.hpDown(tgt)
  },

  critD(battle, src, tgt, o) {
    const own = battle.kitFx(src, 'fivesCritD', tgt, o) ?? 0
    if (tgt.side !== 'enemy') return own
    return own + bsum(tgt, 'tame') + (o.kind === 'follow' ? bsum(tgt, 'execCrit') : 0)
  },

  holdUlt(battle, u) {
    return battle.kitFx(u, 'fivesHoldUlt') === true
  },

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
    if (u) battle.gainSync(u)
  },
})

type Ops = typeof ops
declare module '../../battle/battle.ts' {
  interface Battle extends Ops {}
}
declare module '../../battle/kit.ts' {
  interface KitMoments {
    /** own: the turn ends, even one that was skipped; an extra one does not count. */
    fivesEnd(): void
    /** each: a later wave has come; the ultimate of `user` is over. */
    wave(): void
    teamUlt(user: BattleUnit): void
    /** own, then each: health was lost to a hit or to the sword, and the ally still stands. */
    hpDown(): void
    allyHpDown(ally: BattleUnit): void
    /** own: added to the crit damage of a hit. */
    fivesCritD(target: BattleUnit, o: HitOptions): number
    /** own, on auto-battle: true keeps the ultimate for later. */
    fivesHoldUlt(): boolean
  }
}
declare module '../../battle/cones/passives.ts' {
  interface ConeMoments {
    /** each: a later wave has come; an ally's ultimate is over; `ally` has lost health and still stands. */
    wave(): void
    teamUlt(): void
    hpDown(ally: BattleUnit): void
  }
}
declare module '../../core/content/abilities.ts' {
  interface EffectKinds {
    /** The hero `v` becomes one with his swords. */
    syncTo: true
  }
}
