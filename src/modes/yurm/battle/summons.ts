// Who acts without a command in an auto-chess fight: the units beside the field, and the lord, the express and the engine.
import type { Battle } from '../../../battle/battle.ts'
import { unitFields } from '../../../battle/fields.ts'
import { atkOf, best, leastHealthy } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { yurmArenaTurn, yurmEchoTurn, yurmPlolokTurn } from '../bonds/acts.ts'
import { yurmBase, yurmBondAct, yurmStrike } from '../bonds/blows.ts'
import { ENGINE, yurmMember } from '../bonds/charge.ts'
import { yurmTier } from '../bonds/tiers.ts'
import { yurmItemsAfter, yurmItemsTurn } from '../items/worn.ts'
import { yurmGynoidTurn } from '../kits/routines.ts'
import { yurmKitsOff } from '../kits/spec.ts'
import { BONDS } from '../tables/bonds.ts'
import { TUN } from '../tables/tuning.ts'
import { joinFight } from './join.ts'
import { aside, bondUnit, wayOf } from './units.ts'
import { yurmCheck } from './waves.ts'

const LORD = 'Мелдрувин'
const EXPRESS = 'Вуплимский экспресс'
const TRAIL = 'Светлая колея'

unitFields({ kitId: '', yurmOff: false, yurmBond: '' })

/** The turn of a unit beside the field: what its kit says, or else what its role does. */
function yurmOffTurn(battle: Battle, h: BattleUnit): void {
  yurmItemsTurn(battle, h)
  if (yurmKitsOff(battle, h)) battle.endAction()
  else aside(battle, h, 'summon', () => yurmOffRole(battle, h))
  yurmMember(battle, h)
  yurmItemsAfter(battle, h, false)
}

function yurmOffRole(battle: Battle, h: BattleUnit): void {
  const { off } = TUN
  const act = (what: string) => battle.push({ t: 'act', u: h, name: `${h.name}: ${what}`, kind: 'summon' })
  const { hp = 0, def = 0 } = h.base
  const party = battle.livingAllies
  switch (h.yurmU?.role) {
    case 'a': {
      const foes = battle.living
      const most = Math.max(...foes.map((foe) => foe.hp))
      const biggest = foes.filter((foe) => foe.hp === most)
      const foe = biggest.find(({ weak }) => weak.includes(h.elem)) ?? biggest[0]
      if (!foe) return
      act('удар вне поля')
      battle.hit(h, foe, off.hit, { kind: 'follow', tough: off.tough, label: h.name })
      return
    }
    case 'p': {
      const u = best(party, atkOf)
      if (!u) return
      act('поддержка')
      battle.addBuff(u, { s: 'dmgP', v: off.buff, turns: 1, name: `${h.name}: поддержка`, src: h })
      return
    }
    case 'l': {
      const u = leastHealthy(party)
      if (!u) return
      act('лечение')
      battle.heal(h, u, u.maxHp * off.heal + hp * off.healHp)
      return
    }
    default: {
      const u = best(party, (ally) => -(ally.hp + ally.shield) / ally.maxHp)
      if (!u) return
      act('щит')
      battle.giveShield(u, def * off.shield + hp * off.shieldHp, 2)
    }
  }
}

/** The lord strikes everybody, then throws his lightning about. */
function yurmLordTurn(battle: Battle, h: BattleUnit): void {
  const tier = yurmTier(battle, 'rupagar')
  const { times, aoe, bounce, hits } = BONDS.rupagar
  const raw = yurmBase(battle) * bounce[tier]
  for (let round = 0; round < times[tier] && !battle.over && battle.living.length; round++) {
    const count = h.flags.hits ?? 0
    yurmBondAct(battle, h, `${LORD} × ${count}`, () => {
      yurmStrike(battle, h, yurmBase(battle) * aoe[tier], { tough: 5 })
      for (let n = 0; n < count; n++) {
        const foe = battle.rng.pick(battle.living)
        if (!foe) return
        battle.hit(h, foe, 0, { raw, e: 'elec', kind: 'follow', tough: 3, label: h.name })
      }
    })
    battle.cleanup()
  }
  h.flags.hits = hits[tier]
  battle.push({ t: 'yurmLord', hits: hits[tier] })
}

function yurmExpress(battle: Battle, train: BattleUnit): void {
  const info = battle.yurmInfo
  const tier = yurmTier(battle, 'express')
  if (!info || tier < 0 || !battle.living.length) return
  const { hit, stacks } = BONDS.express
  yurmBondAct(battle, train, EXPRESS, () => {
    battle.push({ t: 'yurmBond', k: 'express' })
    yurmStrike(battle, train, yurmBase(battle) * hit[tier], { tough: 30 })
    info.trail = Math.min(stacks[tier], info.trail + 1)
    const v = 0.1 * info.trail
    if (tier >= 2) {
      for (const foe of battle.living)
        battle.addBuff(foe, { s: 'defDown', v, turns: 2, name: TRAIL, debuff: true, src: train }, true)
    }
    battle.push({ t: 'yurmTrail', n: info.trail })
  })
}

/** The turn of whatever else a bond has brought. */
function yurmBondTurn(battle: Battle, h: BattleUnit): void {
  if (h.yurmBond === 'arena') yurmArenaTurn(battle, h)
  else if (h.yurmBond === 'plolok') yurmPlolokTurn(battle, h)
  else if (h.yurmBond === 'echo') yurmEchoTurn(battle, h)
  else if (h.yurmBond === 'gynoid') yurmGynoidTurn(battle, h)
}

/** The bonds that have units of their own bring them, and the express passes for the first time. */
export function yurmBondUnits(battle: Battle): void {
  const info = battle.yurmInfo
  if (!info) return
  const rupagar = yurmTier(battle, 'rupagar')
  if (rupagar >= 0) {
    const { lordSpd, hits } = BONDS.rupagar
    info.lord = bondUnit('lord', LORD, 'elec', lordSpd)
    info.lord.flags.hits = hits[rupagar]
    if (rupagar >= 2) info.lord.av = 0
    battle.summons.push(info.lord)
  }
  if (yurmTier(battle, 'mabreska') >= 0) {
    info.engine = bondUnit('engine', ENGINE, 'fire')
    info.eng = BONDS.mabreska.start
  }
  const express = yurmTier(battle, 'express')
  if (express < 0) return
  const train = bondUnit('express', EXPRESS, 'imag', BONDS.express.spd)
  if (express > 0) {
    info.express = train
    battle.summons.push(train)
  }
  yurmExpress(battle, train)
  battle.cleanup()
}

joinFight({
  summonTurn(battle, h) {
    if (!h.yurmOff && !h.yurmBond) return
    const way = wayOf(h)
    h.av = way
    if (h.yurmOff) yurmOffTurn(battle, h)
    else if (h === battle.yurmInfo?.lord) yurmLordTurn(battle, h)
    else if (h === battle.yurmInfo?.express) yurmExpress(battle, h)
    else aside(battle, h, 'summon', () => yurmBondTurn(battle, h))
    // What the turn has brought closer stays so, at the speed that it has left.
    h.av = Math.max(0, wayOf(h) - (way - h.av))
    yurmCheck(battle)
  },
})

declare module '../../../battle/fields.ts' {
  interface UnitFields {
    /** The hero whose face and kit a unit beside the field has. */
    kitId: string
    yurmOff: boolean
    /** What a bond's own unit is called by. */
    yurmBond: string
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** The great moment of a bond. */
    yurmBond: { k: string }
    /** The engine's charge, and what a blast takes. */
    yurmEngine: { n: number; full: number }
    /** The bolts that the lord will throw. */
    yurmLord: { hits: number }
    /** How often the express has passed. */
    yurmTrail: { n: number }
  }
}
