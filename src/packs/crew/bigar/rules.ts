// Bigar: while he is one with his swords, they follow his attacks.
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { tryFreeze } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import type { BattleUnit, NewBuff } from '../../../battle/unit.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import { clamp } from '../../../core/math.ts'
import { BIGAR_SWORDS } from './row.ts'

const UNITY = 'Единение'
const SHARP = 'Единение: крит. урон'
const UNSEEN = 'Единение: скрытность'

/** Crit rate in Unity, by the level of the talent. */
const CRIT = [0.15, 0.155, 0.16, 0.165, 0.17, 0.175, 0.1812, 0.1875, 0.1938, 0.2, 0.205, 0.21]

/** What his ultimate adds while he is one with the swords. */
const sharpened = ({ m = 0.5 }: AbilityEffect, name: string): NewBuff => ({ s: 'critD', v: m, turns: 1, name })

function loseSync(u: BattleUnit): void {
  u.flags.sync = false
  u.buffs = u.buffs.filter(({ name }) => name !== UNITY && name !== SHARP && name !== UNSEEN)
}

export function gainSync(battle: Battle, u: BattleUnit): void {
  const { critR, critD, chance } = battle.ask('syncTalent', u) || { critR: 0.2, critD: 0.3, chance: 0.5 }
  u.flags.sync = true
  u.flags.syncHurt = false
  u.flags.syncChance = chance
  battle.addBuff(u, { s: 'critR', v: critR, turns: 999, name: UNITY })
  battle.addBuff(u, { s: 'critD', v: critD, turns: 999, name: SHARP }, true)
  battle.addBuff(u, { s: 'aggro', v: -0.6, turns: 999, name: UNSEEN }, true)
  battle.tell('synced', u)
}

kit('bigar', {
  wounded(battle, u, _foe, lost) {
    if (!(lost > 0) || !u.flags.sync) return
    if (battle.eidOn(u, 6) && !u.flags.syncHurt) u.flags.syncHurt = true
    else loseSync(u)
  },

  encore(battle, u, kind, hits) {
    if (!u.flags.sync || kind === 'fusion') return
    const foe = hits.find(alive)
    if (!foe || !battle.rng.chance(u.flags.syncChance ?? 0.5)) return
    outOfTurn(battle, u, { name: 'Удар мечей', fid: 'vantrel' }, () => {
      battle.hit(u, foe, 0.5 * battle.traceTalent(u), { e: 'ice', tough: 5, kind: 'follow' })
      tryFreeze(battle, u, foe, 0.65)
      battle.gainEnergy(u, 10)
      return [foe]
    })
  },

  syncTalent(battle, u) {
    const at = clamp(u.tr?.talent ?? 10, 1, 12) - 1
    return { critR: CRIT[at], critD: 0.3 * battle.traceTalent(u), chance: u.tr ? BIGAR_SWORDS[at] : 0.5 }
  },

  /** What else Unity gives goes with it. */
  synced(battle, u) {
    if (battle.hasBonus(u, 'a4')) battle.addBuff(u, { s: 'res', v: 0.2, turns: 999, name: UNITY }, true)
    if (battle.eidOn(u, 2)) battle.addBuff(u, { s: 'err', v: 0.1, turns: 999, name: UNITY }, true)
  },

  hit(battle, u, _foe, _o, _dealt, crit) {
    if (crit && battle.hasBonus(u, 'a6')) battle.addBuff(u, gift(u, 'a6', 'spdP', 0.1, 2), true)
  },

  dmg(battle, u, foe) {
    const cold = foe.weak.includes('ice') && battle.hasBonus(u, 'a2') ? 0.15 : 0
    const iced = foe.frozen && battle.eidOn(u, 1) ? 0.2 : 0
    return cold + iced + (u.hp >= u.maxHp * 0.8 && battle.eidOn(u, 4) ? 0.15 : 0)
  },
})

effects({
  sync: (battle, _f, src) => gainSync(battle, src),

  bigarUlt(battle, f, src, { ability: { name } }) {
    battle.addBuff(src, { s: 'critR', v: 0.6, turns: 1, name })
    if (src.flags.sync) battle.addBuff(src, sharpened(f, name), true)
  },
})

previews({
  bigarUlt(_battle, f, src, { action, lend }) {
    if (src.flags.sync) lend(src, sharpened(f, action.ability.name))
  },
})

techniques({
  bigarTech(battle, src) {
    battle.addBuff(src, { s: 'vsHigh', v: 0.3, turns: 2, name: 'Заточено с утра' })
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** One with the swords, and the chance that they follow. */
    sync?: boolean
    syncChance?: number
    /** A blow has been forgiven. */
    syncHurt?: boolean
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Joins with his swords; his crit rate, and crit damage `m` while he is joined. */
    sync: true
    bigarUlt: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** What Unity gives; it has begun. */
    syncTalent(): { critR: number; critD: number; chance: number }
    synced(): void
  }
}
