// What a blow and a healing are worth in an auto-chess fight, and the books that are kept of them.
import { Battle } from '../../../battle/battle.ts'
import type { EventOf } from '../../../battle/events.ts'
import { battleFields } from '../../../battle/fields.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend, wrap } from '../../../core/extend.ts'
import { BONDS } from '../tables/bonds.ts'
import { TUN } from '../tables/tuning.ts'
import { member, ownerOf } from './units.ts'

/** The ore that lost health can bring; the fall brings its own. */
const MOST_ORES = 9

battleFields(() => ({ yurmInHit: 0, yurmLuckyNext: false }))

/** What the healing of a source is multiplied by. */
function yurmHealMul(battle: Battle, src: BattleUnit): number {
  const w = ownerOf(src)
  if (!w?.yurmU) return 1
  const heal = battle.yurmTier('heal')
  return (w.yurmU.healPow / 100) * (heal >= 0 && member(w, 'heal') ? 1 + BONDS.heal.healPow[heal] : 1)
}

/** Books the damage that a foe has taken. */
function yurmLog(battle: Battle, e: EventOf<'dmg'>): void {
  const info = battle.yurmInfo
  const { u, src, v, hp, shield } = e
  if (!info || !src || u.side !== 'enemy') return
  const w = ownerOf(src)
  if (w) battle.yurmBondsLog(e, w)
  if (u === info.aura && shield <= 0 && src.side === 'ally') info.auraBreak ??= src
  if (u.yurmBig) battle.yurmPiggy(u, hp)
  const uid = w?.yurmU?.uid
  if (!w || uid === undefined) return
  info.dmg[uid] = (info.dmg[uid] ?? 0) + v
  if (member(w, 'mabreska')) info.engDmg += v
}

const damage = extend(Battle, {
  /** The power of a unit of the board, as a factor. */
  yurmPow(w: BattleUnit): number {
    const { yurmU } = w
    if (!yurmU) return 1
    let plus = this.sum('power', w)
    const rupagar = this.yurmTier('rupagar')
    if (rupagar >= 0 && member(w, 'rupagar')) plus += BONDS.rupagar.pow[rupagar]
    const express = this.yurmTier('express')
    const trail = this.yurmInfo?.trail
    if (express >= 0 && trail) plus += trail * BONDS.express.trail[express] * (express > 0 && member(w, 'express') ? 2 : 1)
    return (yurmU.pow / 100) * (1 + plus)
  },

  /** What the damage of the party's formula is multiplied by. */
  yurmMul(src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
    const info = this.yurmInfo
    const w = info && tgt.side === 'enemy' ? ownerOf(src) : null
    if (!info || !w) return 1
    let amp = 1
    const mabreska = this.yurmTier('mabreska')
    if (mabreska >= 0 && member(w, 'mabreska')) amp += BONDS.mabreska.amp[mabreska]
    const heal = this.yurmTier('heal')
    if (heal >= 0) amp += BONDS.heal.dmg[heal]
    return this.yurmPow(w) * amp * this.times('amp', w, tgt, o) * (info.finale ? TUN.finaleMul : 1)
  },

  /** The big piggy bank drops ore for every tenth of its health. */
  yurmPiggy(u: BattleUnit, hp: number): void {
    const info = this.yurmInfo
    if (!info) return
    const lost = Math.floor((1 - Math.max(0, hp) / u.maxHp) * 10)
    while (info.bigStep < Math.min(MOST_ORES, lost)) {
      info.bigStep++
      info.bigOres++
      this.push({ t: 'yurmOre', u })
    }
    if (hp <= 0) info.bigKill = true
  },
})

wrap(
  Battle,
  'dmgCalc',
  (previous) =>
    function (src, tgt, m, o, crit) {
      const amount = previous.call(this, src, tgt, m, o, crit)
      if (!this.yurmInfo || tgt.side !== 'enemy') return amount
      const w = ownerOf(src)
      if (!w) return amount
      let product = amount * this.yurmMul(src, tgt, o)
      // A preview calls for luck no more than for a crit.
      if (crit && this.yurmInHit > 0) {
        const { ch, dmg } = this.yurmLucky(w)
        if (ch > 0 && this.rng() < ch) {
          product *= 1 + dmg
          this.yurmLuckyNext = true
        }
      }
      return Math.max(1, Math.round(product))
    },
)

wrap(
  Battle,
  'heal',
  (previous) =>
    function (src, u, amount) {
      return previous.call(this, src, u, this.yurmInfo && src ? amount * yurmHealMul(this, src) : amount)
    },
)

wrap(
  Battle,
  'push',
  (previous) =>
    function (event) {
      const info = this.yurmInfo
      if (info) {
        if (event.t === 'dmg') {
          if (this.yurmLuckyNext) {
            event.lucky = true
            this.yurmLuckyNext = false
          }
          yurmLog(this, event)
        } else if (event.t === 'oneMore' && event.u.yurmU) info.oneMoreQ.push(event.u)
        else if (event.t === 'act' && event.kind === 'ult' && event.u.yurmU) info.ultQ.push(event.u)
      }
      previous.call(this, event)
    },
)

type Damage = typeof damage
declare module '../../../battle/battle.ts' {
  interface Battle extends Damage {}
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** Hits that are being dealt, one within another. */
    yurmInHit: number
    /** The next damage is that of a lucky hit. */
    yurmLuckyNext: boolean
  }
}
declare module '../../../battle/events.ts' {
  interface DmgMarks {
    /** The hit was a lucky one. */
    lucky?: boolean
  }
  interface BattleEvents {
    /** The big piggy bank has lost another tenth of its health. */
    yurmOre: { u: BattleUnit }
  }
}
