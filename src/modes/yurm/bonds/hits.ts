// The bonds that answer a blow: borrowed power, breaks and their shockwave, shields, and health that is lost.

import { breakDmg, doBreak } from '../../../battle/abilities/breaks.ts'
import type { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { alive } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { joinFight } from '../battle/join.ts'
import { bondUnit, member, ownerOf } from '../battle/units.ts'
import { yurmItemsSupport } from '../items/worn.ts'
import { BONDS } from '../tables/bonds.ts'
import { yurmHurt } from './acts.ts'
import { yurmBase } from './blows.ts'
import { yurmAt, yurmOwn, yurmTier } from './tiers.ts'

/** Share of its health that a shield heals who can't have one. */
const SHIELD_HEAL = 0.02
const WAVE = 'Ударная волна'
const BEAM = 'Луч заёмной силы'

battleFields(() => ({ yurmWaveBusy: false }))

/**
 * A target is picked anew for each beam, so one foe may take several, and the rest are dropped
 * once nobody lives. `yurmTransfer` and `echo` keep beams that land on a marked foe from being
 * lent or counted towards more beams.
 */
function yurmBeams(battle: Battle): void {
  const { beams, beam } = BONDS.aoe
  const src = bondUnit('beam', BEAM, 'quant')
  const raw = yurmBase(battle) * yurmAt(battle, 'aoe', beam)
  battle.push({ t: 'act', u: src, name: BEAM, kind: 'summon' })
  for (let n = 0; n < yurmAt(battle, 'aoe', beams); n++) {
    const foe = battle.rng.pick(battle.living)
    if (!foe) return
    battle.hit(src, foe, 0, { raw, yurmTransfer: true, echo: true, kind: 'follow', label: 'Луч' })
  }
}

/** Every foe breaks at once. */
function yurmShockwave(battle: Battle, src: BattleUnit): void {
  const info = battle.yurmInfo!
  // Whatever exceeded the full bar is lost; charging starts from zero.
  info.wave = 0
  const wave = bondUnit('wave', WAVE, 'phys')
  battle.push({ t: 'act', u: wave, name: WAVE, kind: 'summon' })
  battle.push({ t: 'yurmBond', k: 'break' })
  const raw = yurmBase(battle) * yurmAt(battle, 'break', BONDS.break.wave)
  // If the last break didn't come from an ally, the wave's own unit does the breaking.
  const breaker = src.side === 'ally' ? src : wave
  // While this is set `breakDone` doesn't call `yurmBroke`. Otherwise the breaks below would be
  // counted, charge the wave again and could start another from within this one.
  battle.yurmWaveBusy = true
  for (const foe of battle.living) {
    // Foes already broken aren't broken again but still get the vulnerability and the blow.
    if (!foe.broken) {
      foe.tough = 0
      doBreak(battle, breaker, foe, 'phys')
    }
    battle.addBuff(foe, { s: 'vuln', v: 0.5, turns: 2, name: WAVE, debuff: true }, true)
    battle.hit(wave, foe, 0, { raw, kind: 'follow', label: WAVE })
  }
  battle.yurmWaveBusy = false
  // From the third tier on, and for the whole living party, members or not.
  if (yurmTier(battle, 'break') > 1) for (const u of battle.livingAllies) battle.gainEnergy(u, u.maxEnergy * 0.3)
}

/** A blow on a broken foe strikes like another break. */
function superBreak(battle: Battle, src: BattleUnit, tgt: BattleUnit, o: HitOptions): void {
  const w = ownerOf(src)
  if (!w || !member(w, 'break') || !o.tough || o.isDot || !alive(tgt)) return
  // Grows with the toughness damage of the blow: 20 gives twice what 10 does, and without any
  // there is nothing to add.
  const raw = breakDmg(w, tgt, 1) * (o.tough / 10) * yurmAt(battle, 'break', BONDS.break.sup) * 0.1
  const e = o.e ?? src.elem
  // The foe is still broken when this hit lands, so without `yurmSuper` it would call for yet
  // another one, without end. `isDot` and `echo` keep it from being lent.
  if (raw) battle.hit(src, tgt, 0, { raw, e, isDot: true, yurmSuper: true, echo: true, label: 'Сверхпробитие' })
}

/** The others share what a marked foe has taken. */
function transfer(battle: Battle, src: BattleUnit, tgt: BattleUnit, dealt: number, o: HitOptions): void {
  const info = battle.yurmInfo!
  const tier = yurmTier(battle, 'aoe')
  // Lent damage, echoes and damage over time are never lent on, or marked foes would pass it back
  // and forth.
  if (tier < 0 || !tgt.yurmMark || o.yurmTransfer || o.echo || o.isDot) return
  const { share, hits } = BONDS.aoe
  const others = battle.living.filter((foe) => foe !== tgt)
  // 1000 dealt with three foes alive gives each of the other two 500 times the share. When nobody
  // else lives the loop has no turns and the value goes unused.
  const raw = (dealt * share[tier]) / others.length
  const label = 'Заёмная сила'
  for (const foe of others) battle.hit(src, foe, 0, { raw, yurmTransfer: true, echo: true, kind: 'follow', label })
  // The first tier returns before the increment, so hits are counted only from the second on.
  if (tier < 1 || ++info.markHits < hits) return
  info.markHits = 0
  yurmBeams(battle)
}

/** A foe was broken. */
export function yurmBroke(battle: Battle, src: BattleUnit, tgt: BattleUnit): void {
  const info = battle.yurmInfo
  if (!info || battle.over) return
  const { boss, elite } = tgt.data
  if (src.side === 'ally') info.breaks++
  if (yurmTier(battle, 'break') > 0) {
    const { charge, full } = BONDS.break
    // The steps of `charge` stand for common foes, elites and bosses, in this order.
    info.wave += charge[boss ? 2 : elite ? 1 : 0]
    battle.push({ t: 'yurmBar', k: 'wave' })
    if (info.wave >= full) yurmShockwave(battle, src)
  }
  // Checked after the wave, which may already have felled the target.
  if (yurmTier(battle, 'vrofetha') < 0 || !member(src, 'vrofetha') || info.chainUsed || !alive(tgt)) return
  const partner = battle.livingAllies.find((u) => u !== src)
  if (!partner) return
  // Set before the strike, so that a break which the strike causes can't call a second partner. A
  // party of one returns earlier and keeps the chance.
  info.chainUsed = true
  const name = 'Атака цепью'
  battle.push({ t: 'act', u: partner, name, kind: 'follow' })
  battle.hit(partner, tgt, BONDS.vrofetha.chain, { kind: 'follow', tough: 10, label: name })
  if (!alive(tgt) && (boss || elite)) info.chainElite = true
}

joinFight({
  dealt(battle, src, tgt, { isDot }) {
    if (src.side === 'ally' && tgt.side === 'enemy' && !isDot) battle.hitThisAction.add(tgt)
  },

  hitDone(battle, src, tgt, o, dealt, { hpBefore, wasBroken }) {
    // Blows on allies end here: the loss only matters to burning blood, and `yurmHurt` drops it if
    // nothing was lost.
    if (tgt.side === 'ally') return yurmHurt(battle, { u: tgt, lost: hpBefore - tgt.hp })
    const w = o.kind === 'follow' && ownerOf(src)
    if (w && member(w, 'follow')) battle.yurmInfo!.followDmg += dealt
    if (src.side !== 'ally' || battle.over) return
    // `wasBroken` is the state before the blow, so the blow that breaks a foe adds no second
    // break.
    if (wasBroken && !o.yurmSuper) superBreak(battle, src, tgt, o)
    if (dealt > 0) transfer(battle, src, tgt, dealt, o)
    // Told last, so the extra break and the lent blows have finished and reported themselves
    // before this one.
    battle.tell('partyHit', tgt, src, o, dealt, hpBefore)
  },

  shield(battle, u, amount) {
    if (u.side !== 'ally') return undefined
    if (yurmTier(battle, 'hpburn') >= 0 && member(u, 'hpburn')) {
      // Burning blood can't hold a shield: the member is healed instead, whatever the size of the
      // shield, and `'none'` is returned in place of an amount.
      battle.heal(null, u, u.maxHp * SHIELD_HEAL)
      return 'none'
    }
    const w = ownerOf(battle.acting ?? battle.current)
    if (w) yurmItemsSupport(battle, w, u)
    // `shieldPow` is a percentage, so 150 means one and a half times, and the bond's bonus
    // multiplies that. A giver without `yurmU`, or no giver at all, leaves the amount as it is.
    const power = w?.yurmU ? (w.yurmU.shieldPow / 100) * (1 + yurmOwn(battle, w, 'shield', BONDS.shield.pow)) : 1
    const v = Math.round(amount * power)
    // Shields add up, until they are worth the unit's own health.
    return yurmTier(battle, 'shield') < 0 ? v : Math.min(u.base.hp || u.maxHp, u.shield + v)
  },

  breakDone(battle, src, tgt) {
    if (!battle.yurmWaveBusy) yurmBroke(battle, src, tgt)
  },
})

declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** A shockwave is breaking the foes. */
    yurmWaveBusy: boolean
  }
}
declare module '../../../battle/hit-options.ts' {
  interface HitOptions {
    /** What a blow on a broken foe has added. */
    yurmSuper?: boolean
    /** Borrowed power, which isn't lent again. */
    yurmTransfer?: boolean
  }
}
