// What the bonds make of the party's actions: bonus attacks, applause, the lottery of skill points, group attacks, discharges.
import type { Battle } from '../../../battle/battle.ts'
import { gainPunch } from '../../../battle/glaiklor/humour.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { bondUnit, member } from '../battle/units.ts'
import { BONDS } from '../tables/bonds.ts'
import { yurmBase, yurmBlast, yurmStrike } from './blows.ts'
import { yurmAt, yurmMembers, yurmTier } from './tiers.ts'

/** Turns in a row that a common blow takes. */
const CHAIN = 5

/** What a bonus attack can be made of. */
const ANY: readonly ElementId[] = ['phys', 'fire', 'ice', 'elec', 'wind', 'quant', 'imag']

const GOLD = '#ffd471'
const BLUE = '#9ab0ff'
const PINK = '#ff9ae0'

/** The party has acted once more in a row. */
function yurmCombo(battle: Battle): void {
  // `yurmBondsAfter` calls this only once `yurmInfo` is known to be there, so the assertion rests
  // on that check.
  const info = battle.yurmInfo!
  const tier = yurmTier(battle, 'follow')
  if (tier < 0) return
  const { cap, step, burst } = BONDS.follow
  // Units outside the bond push the chain too, as `yurmBondsAfter` calls this for whoever acted.
  // While no bonus damage is stored the chain runs on past `CHAIN`, and the blow comes with the
  // first action that finds some.
  info.chain++
  info.combo = Math.min(cap[tier], info.combo + step[tier])
  if (tier < 1 || info.chain < CHAIN || !info.followDmg || !battle.living.length) return
  // The stored damage is split evenly: 900 with a `burst` of 1 against three foes would be 300
  // each. It has to be read before the reset, and the reset comes before the blow so that whatever
  // the blow adds counts for the next one.
  const raw = (info.followDmg * burst[tier]) / battle.living.length
  info.chain = 0
  info.followDmg = 0
  yurmBlast(battle, bondUnit('follow', 'Общий удар', 'phys'), 'Общий удар', raw)
}

/**
 * Its damage reaches `followDmg` through `hitDone` in hits.ts and so feeds the next common blow.
 * The busy flag makes a nested call return at once, so a bonus attack can't set off another.
 */
function yurmBonusAttack(battle: Battle, u: BattleUnit): void {
  if (battle.yurmFollowBusy || yurmTier(battle, 'follow') < 0) return
  const foe = battle.rng.pick(battle.living)
  if (!foe) return
  battle.yurmFollowBusy = true
  const e = ANY[Math.floor(battle.rng() * ANY.length)]
  battle.hit(u, foe, BONDS.follow.extra, { kind: 'follow', e, tough: 5, label: 'Бонус-атака' })
  battle.yurmFollowBusy = false
}

/**
 * Applause fills a bar, and a full bar is an encore: more power for the bond and an immediate push
 * for its members. Once the tier's encores are used up, applause isn't even counted any more.
 */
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
  // One roll decides each point, and the branches are tried from the rarest prize down, so their
  // order matters. A roll of 0.01 is a coin on tier 2, the big prize on tier 1 and the small one
  // on tier 0. On tier 2 the shares are 3%, 5%, 22%, 30% and 40%.
  const info = battle.yurmInfo!
  const tier = yurmTier(battle, 'sp')
  for (let n = 0; n < spent && tier >= 0; n++) {
    const r = battle.rng()
    if (tier >= 2 && r < 0.03) {
      info.spCoins++
      battle.push({ t: 'status', u, text: 'Особый приз: +1 монета', col: GOLD })
    } else if (tier >= 1 && r < 0.08) {
      // `spent` was fixed before the loop, so points won here don't buy further draws.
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

/** A member of the bond of burning blood has lost health. */
export function yurmHurt(battle: Battle, { u, lost }: { u: BattleUnit; lost: number }): void {
  const info = battle.yurmInfo
  const tier = yurmTier(battle, 'hpburn')
  if (!info || tier < 0 || lost <= 0 || !member(u, 'hpburn')) return
  // `burnLost` grows without limit, while the arena's charge stops at a share of `burnMax`.
  info.burnLost += lost
  info.arena = Math.min(info.burnMax * BONDS.hpburn.cap[tier], info.arena + lost)
}

/** A unit of the board has acted. */
export function yurmBondsAfter(battle: Battle, u: BattleUnit): void {
  const info = battle.yurmInfo
  if (!info || battle.over) return
  // The common blow is settled before this unit's bonus attack, whose damage therefore waits for a
  // later one.
  yurmCombo(battle)
  if (member(u, 'tromito')) yurmApplause(battle)
  if (member(u, 'follow')) yurmBonusAttack(battle, u)
  // Spending is seen as a drop since the last look. With 5 points then and 3 now there are two
  // draws; if the points have risen, none.
  if (member(u, 'sp') && battle.sp < info.sp) yurmLottery(battle, u, info.sp - battle.sp)
  // Taken after every action, whoever acted. Otherwise points spent by somebody outside the bond,
  // or won in the lottery, would distort the next member's count.
  info.sp = battle.sp
}

/** `u` was given one more action. */
export function yurmOneMore(battle: Battle, u: BattleUnit): void {
  const info = battle.yurmInfo
  if (!info || !member(u, 'saihy')) return
  const { full } = BONDS.saihy
  info.quelm = Math.min(full, info.quelm + 1)
  battle.push({ t: 'yurmBar', k: 'quelm' })
  const foes = battle.living
  // A full bar is needed, unless all foes are broken already. Without foes the charge is kept.
  if (!foes.length || (info.quelm < full && !foes.every(({ broken }) => broken))) return
  info.quelm = 0
  const tier = yurmTier(battle, 'saihy')
  const src = bondUnit('quelm', 'Общая атака', 'phys')
  battle.push({ t: 'act', u: src, name: src.name, kind: 'summon' })
  battle.push({ t: 'yurmBond', k: 'saihy' })
  yurmStrike(battle, src, yurmBase(battle) * BONDS.saihy.quelm[tier], tier > 0 ? { tough: 30, anyTough: true } : {})
}

/** `u` has used its ultimate. */
export function yurmEnergyUlt(battle: Battle, u: BattleUnit): void {
  const info = battle.yurmInfo
  if (!info || !member(u, 'energy')) return
  const { cellEnergy, pool, hit } = BONDS.energy
  const tier = yurmTier(battle, 'energy')
  // Holders of a cell are served on every tier; only the discharge below needs the second one.
  for (const other of info.units) {
    if (other.yurmU?.cell && !other.summon) battle.gainEnergy(other, other.maxEnergy * cellEnergy)
  }
  if (tier < 1) return
  info.ultE += u.maxEnergy
  battle.push({ t: 'yurmBar', k: 'energy' })
  // One ultimate can set off several discharges, and the rest is carried over: two and a half
  // pools strike twice and leave half a pool. Without living foes the charge stays.
  while (info.ultE >= pool && battle.living.length) {
    info.ultE -= pool
    yurmBlast(battle, bondUnit('cell', 'Клетки энергии', 'phys'), 'Разряд энергии', yurmBase(battle) * hit[tier])
  }
}

/** The arena strikes with what its bond has lost. */
export function yurmArenaTurn(battle: Battle, h: BattleUnit): void {
  const info = battle.yurmInfo
  const tier = yurmTier(battle, 'hpburn')
  if (!info || tier < 0 || !battle.living.length) return
  const { spend, hit, keep } = BONDS.hpburn
  const raw = info.arena * spend[tier] + yurmBase(battle) * hit[tier]
  yurmBlast(battle, h, h.name, raw, { tough: 10, label: 'Арена' })
  // Shrinks only after the blow was reckoned from the full charge. A turn without foes returns
  // earlier and costs nothing.
  info.arena *= keep[tier]
}

/** Plolok draws lots. `quiet`: his own turn follows and shows it. */
export function yurmPlolokTurn(battle: Battle, h: BattleUnit, quiet = false): void {
  const info = battle.yurmInfo
  if (!info || yurmTier(battle, 'glaiklor') < 0) return
  const prize = battle.rng() < BONDS.glaiklor.prize
  // From 10 to 50, or from 110 to 150 with the main prize. The prize is rolled first and the
  // amount second; the tests feed their rolls in that order.
  const humour = 10 + Math.floor(battle.rng() * 41) + (prize ? 100 : 0)
  // Counted in turns of allies, so about two rounds for the living party. A draw without the prize
  // leaves a running `prizeT` alone.
  info.joyT = 2 * Math.max(1, battle.livingAllies.length)
  if (prize) info.prizeT = info.joyT
  const name = prize ? 'Лотерея Плолок: главный приз!' : 'Лотерея Плолок'
  if (!quiet) battle.push({ t: 'act', u: h, name, kind: 'summon' })
  battle.push({ t: 'status', u: h, text: `Юмор +${humour}`, col: PINK })
  if (battle.glaiklor) gainPunch(battle, humour, null, quiet)
}

/** An echo strikes as the foe that it was. */
export function yurmEchoTurn(battle: Battle, h: BattleUnit): void {
  const tier = yurmTier(battle, 'glusy')
  if (tier < 0 || !battle.living.length) return
  battle.push({ t: 'act', u: h, name: h.name, kind: 'summon' })
  const raw = yurmBase(battle) * BONDS.glusy.hit[tier]
  // Only the echo of a boss, and only from the second tier on, strikes everybody; any other picks
  // one foe.
  const foes = h.flags.echo?.boss && tier > 0 ? battle.living : [battle.rng.pick(battle.living)]
  for (const foe of foes) battle.hit(h, foe, 0, { raw, e: h.elem, kind: 'follow', tough: 10, label: 'Эхо' })
}
