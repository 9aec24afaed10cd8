// How much the bonds strengthen a unit and its blows.
import { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend } from '../../../core/extend.ts'
import { yurmTier } from '../battle/fight.ts'
import { joinFight } from '../battle/join.ts'
import { member, ownerOf } from '../battle/units.ts'
import { BONDS, type BondKey } from '../tables/bonds.ts'
import { TUN } from '../tables/tuning.ts'
import type { Steps, YurmFightUnit } from '../types.ts'

export interface Luck {
  /** Chance that a crit is a lucky hit, and its further damage. */
  ch: number
  dmg: number
}

const wears = ({ it }: YurmFightUnit, item: string): boolean => it.items.some(({ id }) => id === item)

/** The kind that a blow counts as for the bonds: an emblem can change it. */
const kindOf = (about: YurmFightUnit, { kind }: HitOptions): HitOptions['kind'] =>
  wears(about, 'em_follow') ? 'follow' : wears(about, 'em_energy') ? 'ult' : kind

/** The value of a bond's tier; 0 while the bond isn't in force. */
export function yurmAt(battle: Battle, bond: BondKey, values: Steps): number {
  const tier = yurmTier(battle, bond)
  return tier < 0 ? 0 : values[tier]
}

/** The same for its members; 0 for everybody else. */
export function yurmOwn(battle: Battle, w: BattleUnit, bond: BondKey, values: Steps): number {
  return member(w, bond) ? yurmAt(battle, bond, values) : 0
}

joinFight({
  power(battle, w) {
    const info = battle.yurmInfo!
    let plus = w.yurmU?.powPlus ?? 0
    if (member(w, 'scholars')) plus += BONDS.scholars.catPow * info.cats
    if (member(w, 'tromito')) plus += info.encorePow
    return plus
  },

  amp(battle, w, tgt, o) {
    const info = battle.yurmInfo!
    const { yurmU } = w
    if (!yurmU) return 1
    const kind = kindOf(yurmU, o)
    let amp = yurmOwn(battle, w, 'shozham', BONDS.shozham.amp) + yurmAt(battle, 'shield', BONDS.shield.dmg)
    if (member(w, 'hpburn')) {
      const tenths = Math.floor((info.burnLost / info.burnMax) * 10)
      amp += yurmAt(battle, 'hpburn', BONDS.hpburn.amp) + BONDS.hpburn.per * tenths
    }
    if (yurmU.cell) amp += BONDS.energy.cell * (member(w, 'energy') ? 2 : 1)
    if (member(w, 'follow')) amp += info.combo + (kind === 'follow' ? yurmAt(battle, 'follow', BONDS.follow.dmg) : 0)
    if (kind === 'ult') amp += yurmOwn(battle, w, 'energy', BONDS.energy.ult)
    if (o.kind === 'basic' || o.kind === 'skill' || o.kind === 'enhanced') amp += yurmAt(battle, 'sp', BONDS.sp.dmg)
    if (o.isDot) amp += yurmOwn(battle, w, 'dot', BONDS.dot.dmg)
    if (info.dayT > 0) amp += info.dayDmg
    if (info.joyT > 0 && member(w, 'glaiklor')) amp += BONDS.glaiklor.joy
    amp += battle.yurmItemsAmp(w, tgt, o)
    const heat = tgt.yurmHeat ? 1 + tgt.yurmHeat.extra * tgt.yurmHeat.n : 1
    return (1 + amp) * heat
  },

  dealt(battle, src, tgt, _o, { v }) {
    const info = battle.yurmInfo!
    const w = tgt.side === 'enemy' && ownerOf(src)
    if (!w) return
    info.allDmg += v
    if (w.yurmOff) info.offDmg += v
    if (member(w, 'tromito')) info.jury += v
  },
})

const worth = extend(Battle, {
  yurmLucky(w: BattleUnit): Luck {
    const { yurm, yurmInfo: info } = this
    if (!yurm || !info) return { ch: 0, dmg: 0 }
    const crowd = yurmOwn(this, w, 'aoe', BONDS.aoe.lucky)
    let ch = crowd + yurmOwn(this, w, 'pugrigre', BONDS.pugrigre.lucky) + yurmOwn(this, w, 'glaiklor', BONDS.glaiklor.lucky)
    let dmg = TUN.luckyDmg + crowd
    ch += (yurm.gifts?.lucky ?? 0) * (member(w, 'travelers') ? 2 : 1)
    if (yurm.nemok) dmg += BONDS.quantum.nemok * (yurmTier(this, 'quantum') + 1)
    if (info.dayT > 0) ch += info.dayLucky
    if (info.prizeT > 0 && member(w, 'glaiklor')) {
      ch += BONDS.glaiklor.prizeLucky
      dmg += BONDS.glaiklor.prizeDmg
    }
    ch += this.sum('lucky', w)
    dmg += this.sum('luckyDmg', w)
    return ch > 1 ? { ch: 1, dmg: dmg + (ch - 1) * TUN.luckyOver } : { ch, dmg }
  },
})

type Worth = typeof worth
declare module '../../../battle/battle.ts' {
  interface Battle extends Worth {}
}
