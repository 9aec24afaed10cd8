// Mitolar: toughness that the party takes becomes Karma, and full Karma three blows of her chains.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import type { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, round3, sv } from '../../../battle/stats.ts'
import { again, gift, giftName, setBuff } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import { clamp } from '../../../core/math.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { fours } from '../tools.ts'
import { KARMA_COLOUR, karmaCap } from './row.ts'

const numbers = tuning({ karmaMax: 8, karmaHit: 0.9, mitolarUltBonus: 0.6, mitolarBreakCap: 2.4, mitolarBreakE: 0.4 })

const CHAINS = 'Взыскание цепью'
/** The toughness that her own hits take for one Karma, and that her ultimate takes for its whole bonus. */
const PER_KARMA = 10
const FULL_BONUS = 40

battleFields(() => ({ karmaReady: null }))

/** The blow of her ultimate grows with the toughness that it is about to take. */
function verdict(src: BattleUnit, foe: BattleUnit, { tough = 0, bonus = TUNING.mitolarUltBonus }: AbilityEffect): HitOptions {
  const taken = foe.broken ? 0 : Math.min(foe.tough, tough * (1 + sv(src, 'breakEff')) * (1 + sv(foe, 'toughIn')))
  return { e: 'quant', kind: 'ult', tough, anyTough: true, extraBonus: bonus * Math.min(1, taken / FULL_BONUS) }
}

/** What the fourth eidolon gives her before the blow. */
const greased = (u: BattleUnit) => gift(u, 4, 'breakE', 0.4, 2)

function setKarma(battle: Battle, u: BattleUnit, v: number): void {
  const before = u.flags.karma ?? 0
  u.flags.karma = v
  if (v === before) return
  battle.push({
    t: 'stack',
    u,
    key: 'Karma',
    v,
    col: KARMA_COLOUR,
    ...(v > before && v >= karmaCap(u.flags) && { text: 'Карма!' }),
  })
}

function castigation(battle: Battle, src: BattleUnit, foe: BattleUnit, f: AbilityEffect, hits: Set<BattleUnit>): void {
  if (!alive(foe)) return
  battle.hit(src, foe, f.m ?? 0, verdict(src, foe, f))
  hits.add(foe)
}

/** Full Karma arms her chains. */
export function gainKarma(battle: Battle, u: BattleUnit, n: number): void {
  if (!alive(u)) return
  const cap = karmaCap(u.flags)
  const sum = (u.flags.karma ?? 0) + n
  if (sum > cap) battle.tell('karmaOver', u, sum - cap)
  setKarma(battle, u, Math.min(cap, sum))
  if (sum >= cap) battle.karmaReady = u
}

fours({
  tough(battle, src, _foe, amount, o) {
    const u = src.side === 'ally' && amount > 0 && !o.karma && battle.ally('mitolar')
    if (!u) return
    const { flags } = u
    if (src === u) {
      const taken = round3((flags.karmaF ?? 0) + amount)
      flags.karmaF = taken % PER_KARMA
      if (taken >= PER_KARMA) gainKarma(battle, u, Math.floor(taken / PER_KARMA))
    } else if (flags.karmaAct !== battle.actSerial) {
      flags.karmaAct = battle.actSerial
      gainKarma(battle, u, 1)
    }
  },

  strike(battle) {
    const u = battle.karmaReady
    if (!u || battle.over) return false
    battle.karmaReady = null
    if (!alive(u) || !battle.enemies.some(alive)) return false
    setKarma(battle, u, 0)
    outOfTurn(battle, u, { name: CHAINS, fid: 'karmic' }, () => {
      const o = { e: 'quant', tough: 5, kind: 'follow', karma: true, anyTough: battle.ask('karmaAny', u) } as const
      const hits = new Set<BattleUnit>()
      for (let n = 0; n < 3; n++) {
        const foe = again(battle, u, TUNING.karmaHit * battle.traceTalent(u), o)
        if (foe) hits.add(foe)
      }
      battle.gainEnergy(u, 6)
      battle.tell('karmaDone', u)
      return [...hits]
    })
    return true
  },
})

kit('mitolar', {
  enter(battle, u) {
    Object.assign(u.flags, { karma: 0, karmaF: 0 }, battle.eidOn(u, 6) && { karmaMax: 6 })
    u.base.breakE = (u.base.breakE ?? 0) + TUNING.mitolarBreakE
    if (battle.hasBonus(u, 'a2')) setBuff(u, giftName(u, 'a2'), 'dmgP', clamp(u.base.breakE, 0, TUNING.mitolarBreakCap))
  },

  dmg(battle, u, foe, { kind, karma }) {
    if (karma) return battle.eidOn(u, 1) ? 0.4 : 0
    return kind === 'ult' && foe.tough >= foe.maxTough / 2 && battle.hasBonus(u, 'a4') ? 0.1 : 0
  },

  karmaAny: (battle, u) => battle.eidOn(u, 2),

  karmaOver(battle, u, excess) {
    if (battle.hasBonus(u, 'a6')) u.flags.karmaKept = Math.min(4, (u.flags.karmaKept ?? 0) + excess)
  },

  karmaDone(battle, u) {
    const { karmaKept = 0 } = u.flags
    u.flags.karmaKept = 0
    gainKarma(battle, u, karmaKept)
  },
})

effects({
  castigation(battle, f, src, { kind, targets: { main }, hits }) {
    if (kind === 'ult' && battle.eidOn(src, 4)) battle.addBuff(src, greased(src))
    if (main) castigation(battle, src, main, f, hits)
  },

  karmaFull(battle) {
    const u = battle.ally('mitolar')
    if (u) gainKarma(battle, u, karmaCap(u.flags) - (u.flags.karma ?? 0))
  },
})

previews({
  castigation(battle, f, src, { action, add, lend }) {
    const { main } = action.targets
    if (action.kind === 'ult' && battle.eidOn(src, 4)) lend(src, greased(src))
    if (main) add(src, main, f.m ?? 0, verdict(src, main, f))
  },
})

techniques({
  mitolarTech(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { e: 'quant', tough: 10, kind: 'tech' })
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** A hit through any toughness, stronger by up to `bonus` for what it takes; her Karma is filled. */
    castigation: true
    karmaFull: true
  }
  interface AbilityEffect {
    bonus?: number
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Her chains take any toughness; they have struck; so much Karma found no room. */
    karmaAny(): boolean
    karmaDone(): void
    karmaOver(excess: number): void
  }
}
declare module '../../../battle/hit-options.ts' {
  interface HitOptions {
    /** A blow of her chains, which brings no Karma. */
    karma?: boolean
  }
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** Whose Karma is full and waits. */
    karmaReady: BattleUnit | null
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    karma?: number
    karmaMax?: number
    /** Toughness that is not yet a whole Karma; the last action of a friend that brought one; Karma that found no room. */
    karmaF?: number
    karmaAct?: number
    karmaKept?: number
  }
}
