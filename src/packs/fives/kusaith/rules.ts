// Kusaith: her talisman leaves an offering behind, which heals allies as their turns begin and after their ultimates.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { cleanseFirst, healFactor } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift, giftName, half, setBuff } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { grow } from '../../../core/growth.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { frightAtk } from '../cones.ts'
import { GENTLE } from '../curves.ts'
import { PROVISION } from '../titles.ts'
import { byLevel, levelRatio } from '../tools.ts'

const numbers = tuning({
  /** Shares of her max hit points and flat amounts: the talisman, its neighbours, the offering. */
  ksHeal: 0.21,
  ksHealFlat: 67,
  ksAdj: 0.168,
  ksAdjFlat: 54,
  ksTalent: 0.045,
  ksTalentFlat: 14,
  /** The offering: her turns, those that a battle starts with, its heals. */
  ksTurns: 2,
  ksStart: 1,
  ksTriggers: 6,
  /** The ultimate: share of each ally's bar of energy, attack. */
  ksEnergy: 0.2,
  ksAtk: 0.4,
})

/** Factors of the two kinds of healing, the ultimate's numbers, further turns of the offering. */
export interface JudgeNumbers {
  skill: number
  talent: number
  energy: number
  atk: number
  turns: number
}

const TAIL = 'Хвост велел'
const FRIGHT = 'Оно с-само вылезло'
/** Below this share of its health an ally gets a talisman on auto-battle. */
const LOW = 0.6

const offering = ({ flags }: BattleUnit): boolean => !!flags.prov && !!flags.provN
const weakened = ({ buffs }: BattleUnit): boolean => buffs.some(({ debuff, perm }) => debuff && !perm)

function provHeal(battle: Battle, u: BattleUnit, ally: BattleUnit): void {
  const { flags } = u
  if (!flags.provN || !alive(ally) || ally.side !== 'ally' || ally.summon) return
  flags.provN--
  const amount = u.maxHp * TUNING.ksTalent * kusaithK(battle, u).talent + TUNING.ksTalentFlat * grow(u.lvl)
  for (const other of new Set([ally, ...battle.livingAllies.filter(half)])) {
    ksHeal(battle, u, other, amount)
    if (weakened(other)) cleanseFirst(battle, other)
  }
  if (battle.hasBonus(u, 'a6')) battle.gainEnergy(u, 1)
  battle.push({ t: 'stack', u, key: 'ProvN', v: flags.provN })
  if (!flags.provN) battle.tell('provChanged', u)
}

function kusaithK(battle: Battle, u: BattleUnit): JudgeNumbers {
  return { skill: 1, talent: 1, energy: TUNING.ksEnergy, atk: TUNING.ksAtk, turns: 0, ...battle.ask('kusaithK', u) }
}

function ksHeal(battle: Battle, u: BattleUnit, ally: BattleUnit, amount: number): number {
  const restored = battle.heal(u, ally, amount)
  frightAtk(battle, u, ally)
  return restored
}

export function talisman(battle: Battle, u: BattleUnit, ally: BattleUnit): void {
  if (!alive(ally)) return
  cleanseFirst(battle, ally)
  for (const [other, amount] of talismanHeals(battle, u, ally)) ksHeal(battle, u, other, amount)
  giveProvision(battle, u)
}

export function giveProvision(battle: Battle, u: BattleUnit): void {
  const { flags } = u
  flags.prov = Math.max(flags.prov ?? 0, TUNING.ksTurns + kusaithK(battle, u).turns)
  flags.provN = TUNING.ksTriggers
  battle.push({ t: 'stack', u, key: 'Prov', v: flags.prov, text: PROVISION, col: '#9af0c8' })
  battle.tell('provChanged', u)
}

/** Whom a talisman on `ally` heals, and by how much. */
function talismanHeals(battle: Battle, u: BattleUnit, ally: BattleUnit): [BattleUnit, number][] {
  const hp = u.maxHp * kusaithK(battle, u).skill
  const g = grow(u.lvl)
  const less = hp * TUNING.ksAdj + TUNING.ksAdjFlat * g
  const neighbours = battle.adjacent(battle.livingAllies, ally).map((other): [BattleUnit, number] => [other, less])
  return [[ally, hp * TUNING.ksHeal + TUNING.ksHealFlat * g], ...neighbours]
}

function offer(battle: Battle, u: BattleUnit, ally: BattleUnit): void {
  if (u.flags.prov) provHeal(battle, u, ally)
}

/** The party is quicker for as long as she stands and the offering lasts. */
function quicken(battle: Battle, u: BattleUnit): void {
  if (!battle.eidOn(u, 1)) return
  for (const ally of battle.allies) setBuff(ally, giftName(u, 1), 'spdP', alive(u) && offering(u) ? 0.12 : 0)
}

kit('kusaith', {
  start(battle, u) {
    if (!alive(u)) return
    Object.assign(u.flags, { prov: battle.hasBonus(u, 'a2') ? TUNING.ksStart : 0, provN: TUNING.ksTriggers })
    battle.tell('provChanged', u)
  },

  turn(battle, u) {
    if (!u.flags.prov) return
    battle.push({ t: 'stack', u, key: 'Prov', v: --u.flags.prov })
    battle.tell('provChanged', u)
  },

  allyTurn: offer,
  allyUlt: offer,
  provChanged: quicken,
  down: quicken,
  back: quicken,

  kusaithK: (battle, u) => ({
    skill: byLevel(u, 'skill', GENTLE),
    talent: byLevel(u, 'talent', GENTLE),
    energy: TUNING.ksEnergy * levelRatio(u, 'ult', true),
    atk: TUNING.ksAtk * levelRatio(u, 'ult'),
    turns: battle.eidOn(u, 1) ? 1 : 0,
  }),

  ccRes: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.35 : 0),
  healBonus: (battle, u, ally, hp) => (hp <= ally.maxHp / 2 && battle.eidOn(u, 2) ? 0.3 : 0),

  act(battle, u, kind) {
    if (kind === 'ult' && battle.eidOn(u, 4)) giveProvision(battle, u)
  },

  healed(battle, u, ally) {
    if (battle.eidOn(u, 6)) battle.addBuff(ally, gift(u, 6, 'dmgP', 0.3, 2), true)
  },

  holdUlt: (battle) => battle.livingAllies.length < 2,

  auto(battle, u, hurt, target) {
    const low = hurt.hp < hurt.maxHp * LOW
    const sick = battle.livingAllies.find((ally) => weakened(ally) || ally.dots.length)
    if (battle.sp < 1 || !(low || sick || !offering(u))) return { skill: false, target }
    return { skill: true, target: sick && !low ? sick : hurt }
  },
})

effects({
  talisman: (battle, _f, src, { actor, targets }) => talisman(battle, src, targets.ally ?? actor),

  provision(battle) {
    const u = battle.ally('kusaith')
    if (u) giveProvision(battle, u)
  },

  tailRule(battle, _f, src) {
    const { energy, atk } = kusaithK(battle, src)
    for (const u of battle.livingAllies) {
      if (u === src || !u.maxEnergy) continue
      u.energy = Math.min(u.maxEnergy, u.energy + u.maxEnergy * energy)
      battle.addBuff(u, { s: 'atkP', v: atk, turns: 2, name: TAIL }, true)
      battle.push({ t: 'status', u, text: `Энергия +${Math.round(u.maxEnergy * energy)}` })
    }
  },
})

previews({
  talisman(battle, _f, src, { action: { actor, targets, kind }, row }) {
    for (const [u, amount] of talismanHeals(battle, src, targets.ally ?? actor)) {
      row(u).heal += Math.round(amount * healFactor(battle, src, u, u.hp, kind))
    }
  },
})

techniques({
  kusaithTech(battle, src) {
    for (const foe of battle.living) battle.addBuff(foe, { s: 'atkP', v: -0.25, turns: 2, name: FRIGHT, debuff: true, src })
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The offering: her turns and its heals that are left. */
    prov?: number
    provN?: number
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** She heals the ally and its neighbours; the others gain energy and attack; her offering begins. */
    talisman: true
    tailRule: true
    provision: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own: her numbers; the offering has begun, aged or ended. */
    kusaithK(): Partial<JudgeNumbers>
    provChanged(): void
  }
}
