// Quavrol: he prays by himself for whoever falls low, and two flowers open a zone in which attacks heal.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { cleanseFirst, dropHp, healFactor, removable } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { grow } from '../../../core/growth.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { GENTLE } from '../curves.ts'
import { ZONE } from '../titles.ts'
import { byLevel, hasBuff } from '../tools.ts'

const numbers = tuning({
  /** Shares of his attack and flat amounts: the prayer, the zone for the attacker, the zone for the others. */
  qvHeal: 0.6,
  qvHealFlat: 96,
  qvZoneHeal: 0.18,
  qvZoneFlat: 29,
  qvZoneOther: 0.07,
  qvZoneOtherFlat: 11,
  qvZoneTurns: 2,
  /** His turns between two unasked prayers, and the share of health that calls for one. */
  qvCd: 2,
  qvAuto: 0.5,
})

const FLOWERS = 2

/** What changes a prayer: the factor of its share of the attack, added healing, a shield. */
export interface Prayer {
  k?: number
  heal?: number
  shield?: number
}

export function openZone(battle: Battle, u: BattleUnit): void {
  u.flags.flowers = 0
  battle.addBuff(u, { s: 'zone', v: 0, turns: TUNING.qvZoneTurns, name: ZONE })
  battle.push({ t: 'stack', u, key: 'Flower', v: 0 })
  battle.tell('zoneOpen', u)
}

export function addFlower(battle: Battle, u: BattleUnit): void {
  if (!alive(u) || u.charId !== 'quavrol') return
  const v = Math.min(FLOWERS, (u.flags.flowers ?? 0) + 1)
  u.flags.flowers = v
  battle.push({ t: 'stack', u, key: 'Flower', v, text: `Цветок ${v}`, col: '#f0d070' })
  if (v >= FLOWERS) openZone(battle, u)
}

function abyssPrayer(battle: Battle, u: BattleUnit, ally: BattleUnit): void {
  if (!alive(ally)) return
  const prayer = battle.ask('prayer', u, ally) ?? {}
  battle.heal(u, ally, prayerHeal(u, prayer))
  if (battle.hasBonus(u, 'a2')) cleanseFirst(battle, ally)
  if (prayer.shield) battle.giveShield(ally, prayer.shield, 2)
  addFlower(battle, u)
}

export const zoneOn = (u: BattleUnit): boolean => alive(u) && hasBuff(u, ZONE)

const prayerHeal = (u: BattleUnit, { k = 1, heal = 0 }: Prayer): number =>
  (atkOf(u) * TUNING.qvHeal * k + TUNING.qvHealFlat * grow(u.lvl)) * (1 + heal)

kit('quavrol', {
  turn(_battle, { flags }) {
    if (flags.qvCd) flags.qvCd--
  },

  allyHit(battle, u, src) {
    if (u.flags.zoneAct === battle.actN || !zoneOn(u)) return
    u.flags.zoneAct = battle.actN
    const attacker = src.owner ?? src
    const [atk, g] = [atkOf(u), grow(u.lvl)]
    if (!attacker.summon)
      battle.heal(u, attacker, atk * TUNING.qvZoneHeal * (battle.ask('zoneK', u) ?? 1) + TUNING.qvZoneFlat * g)
    if (!battle.hasBonus(u, 'a4')) return
    for (const ally of battle.livingAllies)
      if (ally !== attacker) battle.heal(u, ally, atk * TUNING.qvZoneOther + TUNING.qvZoneOtherFlat * g)
  },

  allyHpDown(battle, u, ally) {
    if (u.flags.qvCd || ally.hp > ally.maxHp * TUNING.qvAuto) return
    u.flags.qvCd = TUNING.qvCd
    battle.push({ t: 'act', u, name: inRussian(u.kit.skill.name), kind: 'auto', fid: 'abyss' })
    abyssPrayer(battle, u, ally)
    battle.gainEnergy(u, TUNING.energySkill)
  },

  prayer(battle, u, ally) {
    const k = byLevel(u, 'skill', GENTLE)
    return battle.eidOn(u, 2) ? { k, heal: ally.hp < ally.maxHp / 2 ? 0.25 : 0, shield: atkOf(u) * 0.3 } : { k }
  },

  zoneK: (battle, u) => byLevel(u, 'talent', GENTLE) * (battle.eidOn(u, 4) ? 1.4 : 1),
  ccRes: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.7 : 0),

  zoneOpen(battle, u) {
    if (battle.eidOn(u, 1)) for (const ally of battle.livingAllies) battle.addBuff(ally, gift(u, 1, 'dmgP', 0.15, 2), ally !== u)
  },

  act(battle, u, kind, { all }) {
    if (kind !== 'ult' || !battle.eidOn(u, 6)) return
    for (const foe of all) battle.addBuff(foe, { debuff: true, ...gift(u, 6, 'defDown', 0.2, 2) })
  },
})

effects({
  abyssPrayer: (battle, _f, src, { actor, targets }) => abyssPrayer(battle, src, targets.ally ?? actor),
  flower: (battle, _f, src) => addFlower(battle, src),

  dispelAll(battle) {
    for (const u of battle.living) {
      const at = u.buffs.findIndex(removable)
      if (at >= 0) {
        dropHp(battle, u, u.buffs.splice(at, 1)[0])
        battle.push({ t: 'status', u, text: 'Усиление снято', debuff: true })
      }
      if (!u.shield) continue
      u.shield = 0
      u.shieldT = 0
      battle.push({ t: 'shield', u, v: 0 })
      battle.push({ t: 'status', u, text: 'Щит снят', debuff: true })
    }
  },
})

previews({
  dispelAll(battle, _f, _src, { change, strip }) {
    for (const foe of battle.living) {
      strip(foe, foe.buffs.filter(removable).slice(0, 1))
      change(foe, { shield: 0 })
    }
  },

  abyssPrayer(battle, _f, src, { action: { actor, targets, kind }, row }) {
    const ally = targets.ally ?? actor
    const prayer = battle.ask('prayer', src, ally) ?? {}
    row(ally).heal += Math.round(prayerHeal(src, prayer) * healFactor(battle, src, ally, ally.hp, kind))
    row(ally).shield += Math.round(prayer.shield ?? 0)
  },
})

techniques({ quavrolTech: (battle, src) => openZone(battle, src) })

declare module '../../../battle/hit-options.ts' {
  interface ActionKinds {
    /** Help that nobody asked for. */
    auto: true
  }
}

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    flowers?: number
    /** His turns until he prays unasked again. */
    qvCd?: number
    /** The action in which the zone last healed. */
    zoneAct?: number
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    zone: true
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** He heals the ally; every foe loses a buff and its shield; he gains a flower. */
    abyssPrayer: true
    dispelAll: true
    flower: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own: what changes his prayer for `ally`; the factor of the zone's share of his attack; the zone has opened. */
    prayer(ally: BattleUnit): Prayer
    zoneK(): number
    zoneOpen(): void
  }
}
