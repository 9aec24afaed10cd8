// How much the bonds strengthen a unit and its blows.
import type { HitOptions } from '../../../battle/hit-options.ts'
import { joinFight } from '../battle/join.ts'
import { member, ownerOf } from '../battle/units.ts'
import { yurmItemsAmp } from '../items/worn.ts'
import { BONDS } from '../tables/bonds.ts'
import type { YurmFightUnit } from '../types.ts'
import { yurmAt, yurmOwn } from './tiers.ts'

const wears = ({ it }: YurmFightUnit, item: string): boolean => it.items.some(({ id }) => id === item)

/** The kind that a blow counts as for the bonds: an emblem can change it. */
const kindOf = (about: YurmFightUnit, { kind }: HitOptions): HitOptions['kind'] =>
  wears(about, 'em_follow') ? 'follow' : wears(about, 'em_energy') ? 'ult' : kind

// power returns an amount to be added, amp a factor to multiply by, and dealt merely keeps count.
// An amp without effect is therefore 1, not 0.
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
    // The emblems change the kind just for the follow and ult bonuses below. The sp bonus looks at
    // o.kind itself, so a basic attack under em_follow gets both. With both emblems on, em_follow
    // wins.
    const kind = kindOf(yurmU, o)
    let amp = yurmOwn(battle, w, 'shozham', BONDS.shozham.amp) + yurmAt(battle, 'shield', BONDS.shield.dmg)
    if (member(w, 'hpburn')) {
      // Full tenths of the members' joint health: 250 lost out of 1000 is 2.5, which counts as 2.
      // burnMax is set to at least 1 when the arena joins, so the division holds even without
      // members.
      const tenths = Math.floor((info.burnLost / info.burnMax) * 10)
      amp += yurmAt(battle, 'hpburn', BONDS.hpburn.amp) + BONDS.hpburn.per * tenths
    }
    if (yurmU.cell) amp += BONDS.energy.cell * (member(w, 'energy') ? 2 : 1)
    if (member(w, 'follow')) amp += info.combo + (kind === 'follow' ? yurmAt(battle, 'follow', BONDS.follow.dmg) : 0)
    if (kind === 'ult') amp += yurmOwn(battle, w, 'energy', BONDS.energy.ult)
    if (o.kind === 'basic' || o.kind === 'skill' || o.kind === 'enhanced') amp += yurmAt(battle, 'sp', BONDS.sp.dmg)
    if (o.isDot) amp += yurmOwn(battle, w, 'dot', BONDS.dot.dmg)
    // Not tied to membership: on a lucky day the whole party strikes harder, unlike the joy below.
    if (info.dayT > 0) amp += info.dayDmg
    if (info.joyT > 0 && member(w, 'glaiklor')) amp += BONDS.glaiklor.joy
    amp += yurmItemsAmp(w, tgt, o)
    // Heat multiplies the sum of the other bonuses instead of joining it: an amp of 0.5 against 3
    // heats of 0.1 gives 1.5 × 1.3 = 1.95.
    const heat = tgt.yurmHeat ? 1 + tgt.yurmHeat.extra * tgt.yurmHeat.n : 1
    return (1 + amp) * heat
  },

  dealt(battle, src, tgt, _o, { v }) {
    const info = battle.yurmInfo!
    // Damage to the party's own side isn't counted, and a blow is credited to whoever ownerOf
    // names for its source. offDmg is a part of allDmg, not an addition to it.
    const w = tgt.side === 'enemy' && ownerOf(src)
    if (!w) return
    info.allDmg += v
    if (w.yurmOff) info.offDmg += v
    if (member(w, 'tromito')) info.jury += v
  },
})
