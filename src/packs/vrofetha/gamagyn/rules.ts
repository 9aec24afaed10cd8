// Gamagyn: a case of shots that keep her field up, and energy for her clients.
import './row.ts'
import './field.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { passives } from '../../../battle/cones/passives.ts'
import { battleFields } from '../../../battle/fields.ts'
import { effects, kit } from '../../../battle/kit.ts'
import { alive, coneSkill, healthiest, round3 } from '../../../battle/stats.ts'
import { gift, giftName } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { vrofetha } from '../tools.ts'
import { fieldOn, shiftField } from './field.ts'

const numbers = tuning({
  caseShots: 2,
  caseExtend: 1,
  gamagynEnergy: 10,
  gamagynNext: 20,
})

battleFields(() => ({ gamagynNext: null }))

kit('gamagyn', {
  ability: (_battle, { kit, flags }, kind) =>
    kind === 'basic' && flags.caseShots && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined,

  down(battle, u) {
    if (battle.field?.src === u) shiftField(battle, -battle.field.turns)
  },

  autoTarget: (battle, { flags }) => (flags.caseShots && healthiest(battle)) || undefined,

  auto(battle, { flags }) {
    const renew = !flags.caseShots && (battle.field?.turns ?? 0) <= 1 && battle.sp >= 2
    return { skill: !fieldOn(battle) || renew, target: healthiest(battle) }
  },

  fieldK: (battle, u) => ({
    def: round3(TUNING.fieldDef * battle.traceTalent(u) + (battle.eidOn(u, 4) ? 0.08 : 0)),
    quant: battle.hasBonus(u, 'a2') ? TUNING.fieldQuant : 0,
  }),

  fieldTurns: (battle, u, kind) => ((kind === 'skill' && battle.eidOn(u, 1)) || (kind === 'ult' && battle.eidOn(u, 4)) ? 1 : 0),
  caseExtra: (battle, u) => (battle.hasBonus(u, 'a4') ? 1 : 0),
  dmg: (battle, u, _foe, { kind }) => (kind === 'skill' && battle.eidOn(u, 1) ? 0.16 : 0),

  turn(_battle, u) {
    u.flags.e2turn = false
  },

  caseFired(battle, u) {
    if (battle.hasBonus(u, 'a6')) battle.gainEnergy(u, 4)
    if (!battle.eidOn(u, 2) || u.flags.e2turn) return
    u.flags.e2turn = true
    battle.gainEnergy(u, 5)
  },

  hit(battle, u, foe) {
    if (foe.side !== 'enemy' || !battle.eidOn(u, 6) || battle.field?.src !== u) return
    const spot = foe.buffs.find(({ name }) => name === giftName(u, 6))
    if (spot) Object.assign(spot, { v: Math.min(0.15, round3(spot.v + 0.015)), turns: 2 })
    else battle.addBuff(foe, { debuff: true, ...gift(u, 6, 'critTaken', 0.015, 2) }, true)
  },
})

effects({
  caseLoad(battle, _f, u) {
    if (u.charId !== 'gamagyn') return
    u.flags.caseShots = TUNING.caseShots + battle.sum('caseExtra', u)
    battle.push({ t: 'case', u, v: u.flags.caseShots })
  },

  caseShot(battle, _f, u) {
    if (u.charId === 'gamagyn') {
      u.flags.caseShots = Math.max(0, (u.flags.caseShots ?? 0) - 1)
      battle.push({ t: 'case', u, v: u.flags.caseShots })
      battle.tell('caseFired', u)
    }
    if (fieldOn(battle) && TUNING.caseExtend > 0) shiftField(battle, TUNING.caseExtend)
  },

  gamagynEnergy(battle, _f, src) {
    for (const u of battle.livingAllies) if (u !== src) battle.gainEnergy(u, TUNING.gamagynEnergy)
    battle.gamagynNext = { src, v: TUNING.gamagynNext }
    battle.push({ t: 'status', u: src, text: `Энергия отряду +${TUNING.gamagynEnergy}`, col: '#c88aff' })
  },
})

vrofetha({
  begun(battle, u) {
    const next = battle.gamagynNext
    if (!next || next.src === u) return
    battle.gamagynNext = null
    battle.gainEnergy(u, next.v)
    battle.push({ t: 'status', u, text: `Первому клиенту: энергия +${next.v}`, col: '#c88aff' })
  },
})

passives({
  vault: {
    answered(battle, w, [, v, energy], kind, hits) {
      if ((kind !== 'skill' && kind !== 'ult') || !hits.length) return
      const debuff = { s: 'vuln', v, turns: 2, name: coneSkill(w), debuff: true, src: w } as const
      for (const foe of hits.filter(alive)) battle.addBuff(foe, debuff)
      battle.gainEnergy(w, energy)
    },
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Loads her case; fires a shot of it, which keeps the field up longer. */
    caseLoad: true
    caseShot: true
    /** Energy for the other allies, and more for the first of them to act. */
    gamagynEnergy: true
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    case: { u: BattleUnit; v: number }
  }
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** Energy that waits for the next ally but `src` whose turn begins. */
    gamagynNext: { src: BattleUnit; v: number } | null
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Shots that the case holds more; one was fired. */
    caseExtra(): number
    caseFired(): void
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    caseShots?: number
    /** The second eidolon has paid in this turn. */
    e2turn?: boolean
  }
}
