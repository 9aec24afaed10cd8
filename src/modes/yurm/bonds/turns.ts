// What the bonds make of the party's turns: bonus attacks, applause, the lottery of skill points, group attacks, discharges.
import { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import { gainPunch } from '../../../battle/glaiklor/humour.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { yurmTier } from '../battle/fight.ts'
import { joinFight } from '../battle/join.ts'
import { yurmBase, yurmStrike } from '../battle/summons.ts'
import { bondUnit, member } from '../battle/units.ts'
import { BONDS } from '../tables/bonds.ts'
import { yurmMembers } from './start.ts'
import { yurmAt } from './worth.ts'

/** Turns in a row that a common blow takes. */
const CHAIN = 5
/** What a bonus attack can be made of. */
const ANY: readonly ElementId[] = ['phys', 'fire', 'ice', 'elec', 'wind', 'quant', 'imag']

const GOLD = '#ffd471'
const BLUE = '#9ab0ff'
const PINK = '#ff9ae0'

battleFields(() => ({ yurmFollowBusy: false }))

/** A bond strikes every foe, by a unit that is there for this one blow. */
export function yurmBlast(battle: Battle, u: BattleUnit, name: string, raw: number, o: HitOptions = {}): void {
  battle.push({ t: 'act', u, name, kind: 'summon' })
  yurmStrike(battle, u, raw, { label: name, ...o })
}

/** The party has acted once more in a row. */
function yurmCombo(battle: Battle): void {
  const info = battle.yurmInfo!
  const tier = yurmTier(battle, 'follow')
  if (tier < 0) return
  const { cap, step, burst } = BONDS.follow
  info.chain++
  info.combo = Math.min(cap[tier], info.combo + step[tier])
  if (tier < 1 || info.chain < CHAIN || !info.followDmg || !battle.living.length) return
  const raw = (info.followDmg * burst[tier]) / battle.living.length
  info.chain = 0
  info.followDmg = 0
  yurmBlast(battle, bondUnit('follow', 'Общий удар', 'phys'), 'Общий удар', raw)
}

function yurmBonusAttack(battle: Battle, u: BattleUnit): void {
  if (battle.yurmFollowBusy || yurmTier(battle, 'follow') < 0) return
  const foe = battle.rng.pick(battle.living)
  if (!foe) return
  battle.yurmFollowBusy = true
  const e = ANY[Math.floor(battle.rng() * ANY.length)]
  battle.hit(u, foe, BONDS.follow.extra, { kind: 'follow', e, tough: 5, label: 'Бонус-атака' })
  battle.yurmFollowBusy = false
}

function yurmApplause(battle: Battle): void {
  const info = battle.yurmInfo!
  const { full, encore, encorePow } = BONDS.tromito
  if (info.encores >= yurmAt(battle, 'tromito', encore)) return
  info.applause++
  battle.push({ t: 'yurmBar', k: 'applause' })
  if (info.applause < full) return
  info.applause = 0
  info.encores++
  info.encorePow += encorePow
  battle.push({ t: 'yurmBond', k: 'tromito' })
  for (const u of yurmMembers(battle, 'tromito')) battle.hasten(u, 1)
}

/** Every skill point that was spent takes part. */
function yurmLottery(battle: Battle, u: BattleUnit, spent: number): void {
  const info = battle.yurmInfo!
  const tier = yurmTier(battle, 'sp')
  for (let n = 0; n < spent && tier >= 0; n++) {
    const r = battle.rng()
    if (tier >= 2 && r < 0.03) {
      info.spCoins++
      battle.push({ t: 'status', u, text: 'Особый приз: +1 монета', col: GOLD })
    } else if (tier >= 1 && r < 0.08) {
      battle.gainSp(4)
      battle.hasten(u, 1)
      battle.push({ t: 'status', u, text: 'Большой приз: ход и +4 очка', col: GOLD })
    } else if (tier >= 1 && r < 0.3) battle.addBuff(u, { s: 'dmgP', v: 0.06, turns: 1, name: 'Средний приз' })
    else if (r < 0.6) {
      battle.gainSp(1)
      battle.push({ t: 'status', u, text: 'Малый приз: +1 очко', col: BLUE })
    } else battle.addBuff(u, { s: 'dmgP', v: 0.02, turns: 1, name: 'Спасибо за участие' }, true)
  }
}

joinFight({
  turn(battle, u) {
    const info = battle.yurmInfo!
    info.sp = battle.sp
    if (info.cats > 0) {
      const { heal, healPer } = BONDS.scholars
      battle.heal(null, u, u.maxHp * (yurmAt(battle, 'scholars', heal) + healPer * info.cats))
    }
    for (const time of ['dayT', 'joyT', 'prizeT'] as const) info[time] = Math.max(0, info[time] - 1)
  },

  /** Plolok comes by himself where a hero of his Path is. */
  summonTurn(battle, h) {
    if (h.charId === 'plolok' && !battle.over) battle.yurmPlolokTurn(h, true)
  },

  // They are answered when the action is over.
  again(battle, u) {
    if (u.yurmU) battle.yurmInfo!.oneMoreQ.push(u)
  },
  beforeAct(battle, u, kind) {
    if (u.yurmU && kind === 'ult') battle.yurmInfo!.ultQ.push(u)
  },
})

const turns = extend(Battle, {
  /** A unit of the board has acted. */
  yurmBondsAfter(u: BattleUnit): void {
    const info = this.yurmInfo
    if (!info || this.over) return
    yurmCombo(this)
    if (member(u, 'tromito')) yurmApplause(this)
    if (member(u, 'follow')) yurmBonusAttack(this, u)
    if (member(u, 'sp') && this.sp < info.sp) yurmLottery(this, u, info.sp - this.sp)
    info.sp = this.sp
  },

  /** `u` was given one more action. */
  yurmOneMore(u: BattleUnit): void {
    const info = this.yurmInfo
    if (!info || !member(u, 'saihy')) return
    const { full } = BONDS.saihy
    info.quelm = Math.min(full, info.quelm + 1)
    this.push({ t: 'yurmBar', k: 'quelm' })
    const foes = this.living
    if (!foes.length || (info.quelm < full && !foes.every(({ broken }) => broken))) return
    info.quelm = 0
    const tier = yurmTier(this, 'saihy')
    this.push({ t: 'yurmBond', k: 'saihy' })
    const name = 'Общая атака'
    yurmBlast(
      this,
      bondUnit('quelm', name, 'phys'),
      name,
      yurmBase(this) * BONDS.saihy.quelm[tier],
      tier > 0 ? { tough: 30, anyTough: true } : {},
    )
  },

  /** `u` has used its ultimate. */
  yurmEnergyUlt(u: BattleUnit): void {
    const info = this.yurmInfo
    if (!info || !member(u, 'energy')) return
    const { cellEnergy, pool, hit } = BONDS.energy
    const tier = yurmTier(this, 'energy')
    for (const other of info.units) {
      if (other.yurmU?.cell && !other.summon) this.gainEnergy(other, other.maxEnergy * cellEnergy)
    }
    if (tier < 1) return
    info.ultE += u.maxEnergy
    this.push({ t: 'yurmBar', k: 'energy' })
    while (info.ultE >= pool && this.living.length) {
      info.ultE -= pool
      yurmBlast(this, bondUnit('cell', 'Клетки энергии', 'phys'), 'Разряд энергии', yurmBase(this) * hit[tier])
    }
  },

  /** The arena strikes with what its bond has lost. */
  yurmArenaTurn(h: BattleUnit): void {
    const info = this.yurmInfo
    const tier = yurmTier(this, 'hpburn')
    if (!info || tier < 0 || !this.living.length) return
    const { spend, hit, keep } = BONDS.hpburn
    const raw = info.arena * spend[tier] + yurmBase(this) * hit[tier]
    yurmBlast(this, h, h.name, raw, { tough: 10, label: 'Арена' })
    info.arena *= keep[tier]
  },

  /** Plolok draws lots. `quiet`: his own turn follows and shows it. */
  yurmPlolokTurn(h: BattleUnit, quiet = false): void {
    const info = this.yurmInfo
    if (!info || yurmTier(this, 'glaiklor') < 0) return
    const prize = this.rng() < BONDS.glaiklor.prize
    const humour = 10 + Math.floor(this.rng() * 41) + (prize ? 100 : 0)
    info.joyT = 2 * Math.max(1, this.livingAllies.length)
    if (prize) info.prizeT = info.joyT
    const name = prize ? 'Лотерея Плолок: главный приз!' : 'Лотерея Плолок'
    if (!quiet) this.push({ t: 'act', u: h, name, kind: 'summon' })
    this.push({ t: 'status', u: h, text: `Юмор +${humour}`, col: PINK })
    if (this.glaiklor) gainPunch(this, humour, null, quiet)
  },

  /** An echo strikes as the foe that it was. */
  yurmEchoTurn(h: BattleUnit): void {
    const tier = yurmTier(this, 'glusy')
    if (tier < 0 || !this.living.length) return
    this.push({ t: 'act', u: h, name: h.name, kind: 'summon' })
    const raw = yurmBase(this) * BONDS.glusy.hit[tier]
    const foes = h.flags.echo?.boss && tier > 0 ? this.living : [this.rng.pick(this.living)]
    for (const foe of foes) this.hit(h, foe, 0, { raw, e: h.elem, kind: 'follow', tough: 10, label: 'Эхо' })
  },
})

type Turns = typeof turns
declare module '../../../battle/battle.ts' {
  interface Battle extends Turns {}
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** A bonus attack is being dealt. */
    yurmFollowBusy: boolean
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** One of the bonds' bars has changed. */
    yurmBar: { k: string }
  }
}
