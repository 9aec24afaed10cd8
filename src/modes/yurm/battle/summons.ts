// Who acts without a command in an auto-chess fight: the units beside the field, and the lord, the express and the engine.
import { Battle } from '../../../battle/battle.ts'
import { unitFields } from '../../../battle/fields.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { alive, atkOf, best, leastHealthy } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend } from '../../../core/extend.ts'
import { BONDS } from '../tables/bonds.ts'
import { TUN } from '../tables/tuning.ts'
import { yurmTier } from './fight.ts'
import { joinFight } from './join.ts'
import { aside, bondUnit, member, wayOf } from './units.ts'

const LORD = 'Мелдрувин'
const EXPRESS = 'Вуплимский экспресс'
const ENGINE = 'Двигатель Мабреска'
const TRAIL = 'Светлая колея'

unitFields({ kitId: '', yurmOff: false, yurmBond: '' })

/** An action of a unit that nobody commands. */
function yurmBondAct(battle: Battle, src: BattleUnit, name: string, run: () => void): void {
  aside(battle, src, 'summon', () => {
    battle.push({ t: 'act', u: src, name, kind: 'summon' })
    run()
  })
}

/** The turn of a unit beside the field: what its kit says, or else what its role does. */
function yurmOffTurn(battle: Battle, h: BattleUnit): void {
  battle.yurmItemsTurn(h)
  if (battle.yurmKitsOff(h)) battle.endAction()
  else aside(battle, h, 'summon', () => yurmOffRole(battle, h))
  battle.yurmMember(h)
  battle.yurmItemsAfter(h, false)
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
  if (h.yurmBond === 'arena') battle.yurmArenaTurn(h)
  else if (h.yurmBond === 'plolok') battle.yurmPlolokTurn(h)
  else if (h.yurmBond === 'echo') battle.yurmEchoTurn(h)
  else if (h.yurmBond === 'gynoid') battle.yurmGynoidTurn(h)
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

/** The damage that the bonds' own blows are counted in. */
export function yurmBase(battle: Battle): number {
  return battle.yurm?.base ?? 0
}

/** A blow of a bond's unit on every foe. */
export function yurmStrike(battle: Battle, src: BattleUnit, raw: number, o: HitOptions = {}): void {
  for (const foe of battle.living) battle.hit(src, foe, 0, { raw, e: src.elem, kind: 'follow', label: src.name, ...o })
}

/** The engine is charged: it strikes everybody, and whoever has driven it most acts at once. */
function yurmEngine(battle: Battle): void {
  const info = battle.yurmInfo
  const foes = battle.living
  if (!info?.engine || !foes.length) return
  const { engine, dmg } = info
  const tier = yurmTier(battle, 'mabreska')
  const { share, hit, amp, full } = BONDS.mabreska
  const raw = (yurmBase(battle) * hit[tier] + (info.engDmg * share[tier]) / foes.length) * (1 + amp[tier])
  info.eng = 0
  info.engDmg = 0
  yurmBondAct(battle, engine, ENGINE, () => {
    battle.push({ t: 'yurmBond', k: 'mabreska' })
    yurmStrike(battle, engine, raw, { tough: 10 })
  })
  battle.push({ t: 'yurmEngine', n: 0, full })
  const members = info.units.filter((u) => alive(u) && member(u, 'mabreska'))
  const u = best(members, ({ yurmU }) => dmg[yurmU?.uid ?? -1] ?? 0)
  if (!u) return
  battle.hasten(u, 1)
  battle.push({ t: 'status', u, text: 'Двигатель: ход сразу' })
}

const summons = extend(Battle, {
  /** A unit of the board has acted, on the field or beside it: the bonds charge. */
  yurmMember(u: BattleUnit): void {
    const info = this.yurmInfo
    if (!info || !u.yurmU || this.over) return
    this.yurmBondsAfter(u)
    if (this.over) return
    if (info.engine && member(u, 'mabreska')) {
      const { full } = BONDS.mabreska
      info.eng++
      this.push({ t: 'yurmEngine', n: info.eng, full })
      if (info.eng >= full) yurmEngine(this)
    }
    if (info.lord && member(u, 'rupagar')) {
      const tier = yurmTier(this, 'rupagar')
      const { per, push } = BONDS.rupagar
      const hits = (info.lord.flags.hits ?? 0) + per[tier]
      info.lord.flags.hits = hits
      this.advance(info.lord, push[tier])
      this.push({ t: 'yurmLord', hits })
    }
  },
})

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
    battle.yurmCheck()
  },
})

type Summons = typeof summons
declare module '../../../battle/battle.ts' {
  interface Battle extends Summons {}
}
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
