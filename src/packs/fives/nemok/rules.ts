// Nemok: under her matrix she bears most of what foes deal to the others, and she mends herself when it gets too much.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { dropHp } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, defOf, round3, sv } from '../../../battle/stats.ts'
import { giftName, half, setBuff } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { grow } from '../../../core/growth.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { STEEP } from '../curves.ts'
import { GUARD, KNOWLEDGE, MATRIX } from '../titles.ts'
import { byLevel, dropBuff, fives, hasBuff } from '../tools.ts'
import { LUCK, MEND } from './row.ts'

const numbers = tuning({
  nmShare: 0.65,
  /** Knowledge: share of her max hit points, crit rate. */
  nmHp: 0.06,
  nmCrit: 0.12,
  nmDr: 0.18,
  /** Her self-heal: share of what she has lost, charges at the start and at most. */
  nmHeal: 0.9,
  nmCharges: 1,
  nmChargeMax: 2,
  nmEnergy: 20,
  nmUltHeal: 0.05,
  nmUltFlat: 16,
})

const knowledgeOf = ({ buffs }: BattleUnit) => buffs.find(({ name }) => name === KNOWLEDGE)

/** What she wards off from everybody for as long as she stands. */
function wardOff(battle: Battle, u: BattleUnit): void {
  for (const ally of battle.allies) setBuff(ally, GUARD, 'dr', battle.ask('luck', u) ?? TUNING.nmDr)
}

function forget(battle: Battle, u: BattleUnit): void {
  const buff = knowledgeOf(u)
  if (!buff) return
  dropHp(battle, u, buff)
  dropBuff(u, KNOWLEDGE)
}

/** The share of a blow of `src` that the unit's defence and damage reduction let through. */
function exposure(src: BattleUnit, u: BattleUnit): number {
  const even = 200 + 10 * src.lvl
  return (even / (defOf(u) + even)) * (1 - Math.min(0.9, sv(u, 'dr')))
}

const matrixOn = (u: BattleUnit): boolean => alive(u) && hasBuff(u, MATRIX)

function clearKnowledge(battle: Battle): void {
  for (const ally of battle.allies) forget(battle, ally)
}

function nemokDown(battle: Battle, u: BattleUnit): void {
  dropBuff(u, MATRIX)
  clearKnowledge(battle)
  for (const ally of battle.allies) dropBuff(ally, GUARD)
}

export function matrix(battle: Battle, u: BattleUnit, turns: number): void {
  if (!alive(u) || u.charId !== 'nemok') return
  if (matrixOn(u) && u === battle.current && battle.hasBonus(u, 'a2')) battle.gainEnergy(u, TUNING.nmEnergy)
  battle.addBuff(u, { s: 'matrix', v: 0, turns, name: MATRIX })
  battle.tell('matrixUp', u)
  const k = battle.ask('knowK', u) ?? 1
  const hpAdd = Math.round((u.maxHp - (knowledgeOf(u)?.hpAdd ?? 0)) * TUNING.nmHp * k)
  for (const ally of battle.livingAllies) {
    forget(battle, ally)
    ally.maxHp += hpAdd
    ally.hp += hpAdd
    ally.buffs.push(makeBuff({ s: 'critR', v: round3(TUNING.nmCrit * k), turns: 999, name: KNOWLEDGE, hpAdd }))
    battle.push({ t: 'heal', u: ally, v: hpAdd, hp: ally.hp })
  }
}

kit('nemok', {
  stands(battle, u, first) {
    if (first) u.flags.nmCharges = TUNING.nmCharges
    wardOff(battle, u)
  },
  down: (battle, u) => nemokDown(battle, u),

  hpDown(battle, u) {
    const { flags } = u
    if (!flags.nmCharges || !half(u)) return
    flags.nmCharges--
    battle.push({ t: 'status', u, text: 'Уже зажило' })
    battle.heal(u, u, (u.maxHp - u.hp) * (battle.ask('nemokHealK', u) ?? TUNING.nmHeal))
    battle.push({ t: 'stack', u, key: 'NmHeal', v: flags.nmCharges })
  },

  turnEnd(battle, u) {
    if (!hasBuff(u, MATRIX)) clearKnowledge(battle)
  },

  luck: (_battle, u) => byLevel(u, 'talent', LUCK),
  nemokHealK: (_battle, u) => byLevel(u, 'talent', MEND),
  knowK: (battle, u) => byLevel(u, 'skill', STEEP) * (battle.eidOn(u, 1) ? 1.25 : 1),

  matrixUp(battle, u) {
    u.flags.nemokWarm = battle.hasBonus(u, 'a6')
  },

  allyCcBlock(battle, u, ally) {
    if (!u.flags.nemokWarm || !matrixOn(u)) return false
    u.flags.nemokWarm = false
    battle.push({ t: 'status', u: ally, text: giftName(u, 'a6') })
    return true
  },

  allySurvive(battle, u, ally) {
    if (u.flags.nemokSaved || !battle.eidOn(u, 2) || !matrixOn(u)) return false
    u.flags.nemokSaved = true
    ally.hp = Math.ceil(ally.maxHp / 2)
    battle.push({ t: 'revive', u: ally, hp: ally.hp, text: giftName(u, 2) })
    return true
  },

  attack(battle, u, hit) {
    if (battle.eidOn(u, 4) && matrixOn(u) && hit.some((ally) => ally !== u)) battle.gainEnergy(u, 5)
  },

  dmg: (battle, u, _foe, { kind }) => (kind === 'ult' && battle.eidOn(u, 6) ? 1 : 0),

  auto(battle, u, _hurt, target) {
    const skill = battle.sp >= 1 && (u.buffs.find(({ name }) => name === MATRIX)?.turns ?? 0) <= 1
    return { skill, target: skill ? u : target }
  },
})

fives({
  share(battle, src, tgt, dmg, e) {
    const u = battle.ally('nemok')
    if (!u || u === tgt || !matrixOn(u) || !knowledgeOf(tgt)) return dmg
    const part = Math.round(dmg * TUNING.nmShare)
    if (part <= 0) return dmg
    battle.hit(src, u, 0, { raw: Math.max(1, (part * exposure(src, u)) / exposure(src, tgt)), isDot: true, e, label: MATRIX })
    return dmg - part
  },
})

effects({
  matrix: (battle, { turns = 3 }, src) => matrix(battle, src, turns),

  nemokCharge(battle, _f, u) {
    const v = Math.min(TUNING.nmChargeMax, (u.flags.nmCharges ?? 0) + 1)
    u.flags.nmCharges = v
    battle.push({ t: 'stack', u, key: 'NmHeal', v, text: `Самолечение: ${v}`, col: '#c8a8ff' })
    if (!battle.hasBonus(u, 'a4')) return
    for (const ally of battle.livingAllies)
      if (ally !== u) battle.heal(u, ally, u.maxHp * TUNING.nmUltHeal + TUNING.nmUltFlat * grow(u.lvl))
  },
})

techniques({ nemokTech: (battle, src) => matrix(battle, src, 2) })

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    nmCharges?: number
    /** This matrix still wards off ice; she has saved an ally in this battle. */
    nemokWarm?: boolean
    nemokSaved?: boolean
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    matrix: true
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Her matrix for `turns`; one more charge of her self-heal. */
    matrix: true
    nemokCharge: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own: the party's damage reduction; the share that she mends; the factor of Knowledge; a matrix is up. */
    luck(): number
    nemokHealK(): number
    knowK(): number
    matrixUp(): void
  }
}
