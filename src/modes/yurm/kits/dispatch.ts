// The moments of an auto-chess fight, as the kits of its units hear them.
import type { Battle } from '../../../battle/battle.ts'
import { battleFields, unitFields } from '../../../battle/fields.ts'
import { alive, bsum } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { infoFields } from '../battle/info.ts'
import { joinFight } from '../battle/join.ts'
import { ownerOf } from '../battle/units.ts'
import { rowOf, specOf } from './spec.ts'
import { starOf } from './tools.ts'
import type { KitRow } from './types.ts'

type U = BattleUnit

/** Shares of a foe's health at which the kits hear of it. */
const MARKS = { common: [0.5], big: [0.75, 0.5, 0.25] }
/** The eidolons that strengthen a unit beside the field, by how much, and the most that count for its power. */
const EIDOLONS = { mul: [3, 5], amp: [4, 6], more: 0.04, plus: 0.1, pow: 0.08, most: 2 }
/** The energy of a hero whose ultimate asks for none. */
const USUAL_ENERGY = 100
/** The lightning spirit that a general brings along. */
const SPIRIT = 'lord'

infoFields(() => ({ spBefore: null, spThen: 0, hammer: {}, kitCoins: 0, apo: 0, lablunAdd: 0 }))
battleFields(() => ({ yurmCrossBusy: false, yurmKitHitBusy: false }))
unitFields({ en: null, enMax: 0, yurmZone: 0 })

/** Calls `tell` for every unit of the board that has a kit. */
function yurmEachKit(battle: Battle, tell: (u: U, row: KitRow, s: number) => void): void {
  for (const u of battle.yurmInfo?.units ?? []) {
    const row = rowOf(u)
    if (row) tell(u, row, starOf(u))
  }
}

function yurmTellWave(battle: Battle, foes: readonly U[]): void {
  yurmEachKit(battle, (u, row, s) => row.wave?.(battle, u, s, foes))
}

/** The health of a foe has changed: the kits hear of each mark that it has fallen below. */
function yurmCross(battle: Battle, foe: U, before: number, after: number): void {
  if (battle.yurmCrossBusy) return
  const { boss, elite } = foe.data
  const crossed = MARKS[boss || elite ? 'big' : 'common'].filter((mark) => {
    const at = foe.maxHp * mark
    return before > at && after <= at
  })
  if (!crossed.length) return
  battle.yurmCrossBusy = true
  yurmEachKit(battle, (u, _row, s) => {
    const cross = specOf(u)?.cross
    if (cross && alive(foe)) for (const _ of crossed) cross(battle, u, foe, s)
  })
  battle.yurmCrossBusy = false
}

/** What the kits add to the luck of a unit. */
function luckOf(battle: Battle, w: U, of: 'ch' | 'dmg'): number {
  let luck = 0
  yurmEachKit(battle, (u, row, s) => {
    luck += row.lucky?.(battle, u, s, w)?.[of] ?? 0
  })
  return luck
}

joinFight({
  start(battle) {
    battle.yurmInfo!.hammer = {}
    yurmEachKit(battle, (u, _row, s) => {
      const spec = specOf(u)
      if (u.summon && spec?.ult) {
        u.en = spec.energy ?? 0
        u.enMax = CHARS[u.kitId].energy || USUAL_ENERGY
      }
      spec?.start?.(battle, u, s)
    })
    // The first foes were there before anybody could hear of them.
    yurmTellWave(battle, battle.living)
  },

  foes: yurmTellWave,

  tick(battle) {
    const { off, t } = battle.yurmInfo!
    for (const u of battle.over ? [] : off) specOf(u)?.tick?.(battle, u, starOf(u), t)
  },

  turn(battle, u) {
    if (u.summon) return
    specOf(u)?.turn?.(battle, u, starOf(u))
    for (const h of battle.yurmInfo!.off) {
      const spec = specOf(h)
      spec?.fieldTurn?.(battle, h, starOf(h), u)
      if (spec?.gainTurn) battle.yurmGain(h, spec.gainTurn)
    }
  },

  acted(battle, u, kind) {
    const info = battle.yurmInfo!
    info.spThen = info.spBefore ?? battle.sp
    if (battle.over) return
    const spent = info.spThen - battle.sp
    if (!u.summon) specOf(u)?.after?.(battle, u, kind, starOf(u))
    if (spent > 0) yurmEachKit(battle, (other, row, s) => row.sp?.(battle, other, spent, s))
    if (!u.summon) for (const h of info.off) specOf(h)?.fieldAfter?.(battle, h, starOf(h), u, kind)
    info.spBefore = battle.sp
  },

  partyHit(battle, tgt, src, o, dealt, before) {
    const w = ownerOf(src)
    if (w) {
      const spec = specOf(w)
      const s = starOf(w)
      if (spec?.hit && !w.summon && !o.isDot && !battle.yurmKitHitBusy) {
        battle.yurmKitHitBusy = true
        spec.hit(battle, w, tgt, o, s, dealt)
        battle.yurmKitHitBusy = false
      }
      if (o.dot) (spec?.dot ?? rowOf(w)?.dot)?.(battle, w, tgt, o, s, dealt)
      yurmEachKit(battle, (u, row, star) => row.hitAny?.(battle, u, star, w, tgt))
    }
    if (!tgt.gone || tgt.hp <= 0) yurmCross(battle, tgt, before, Math.max(0, tgt.hp))
  },

  hitDone(battle, src, tgt, { isDot }) {
    if (src.side !== 'enemy' || tgt.side !== 'ally' || isDot) return
    yurmEachKit(battle, (u, row, s) => {
      if (!battle.over) row.allyHurt?.(battle, u, s, tgt, src)
    })
  },

  breakDone(battle, src, foe) {
    if (!battle.yurmWaveBusy) yurmEachKit(battle, (u, row, s) => row.broke?.(battle, u, src, foe, s))
  },
  beforeFoe(battle, foe) {
    yurmEachKit(battle, (u, row, s) => row.enemyTurn?.(battle, u, s, foe))
  },
  weakened(battle, foe, by, dot) {
    if (!dot) yurmEachKit(battle, (u, row, s) => row.debuff?.(battle, u, by, foe, s))
  },
  chaosOn: ({ yurmInfo }) => yurmInfo!.units.some((u) => rowOf(u)?.chaos),
  summonDone(battle, { id, owner }) {
    if (id === SPIRIT && owner && !battle.over) rowOf(owner)?.lordAct?.(battle, owner, starOf(owner))
  },

  beaten(battle, src, foe) {
    const w = ownerOf(src)
    if (w) rowOf(w)?.kill?.(battle, w, foe)
    yurmEachKit(battle, (u, row, s) => row.killAny?.(battle, u, s, foe))
  },

  power(battle, w) {
    const own = rowOf(w)?.pow?.(battle, w) ?? 0
    const eidolons = w.summon ? EIDOLONS.pow * Math.min(EIDOLONS.most, w.yurmU?.eid ?? 0) : 0
    return own + bsum(w, 'yurmPow') + eidolons
  },

  amp(battle, w, tgt, o) {
    let amp = specOf(w)?.amp?.(battle, w, tgt, o, starOf(w)) || 0
    let mul = 1
    yurmEachKit(battle, (u, row, s) => {
      if (u.summon) amp += row.squad?.(battle, u, s) ?? 0
      amp += row.squadAmp?.(battle, u, s, w, tgt) || 0
      amp += u.yurmU?.sigSquad ?? 0
    })
    if (w.summon && w.yurmU) {
      const { eid, sigOwn } = w.yurmU
      const reached = (steps: readonly number[]) => steps.filter((step) => eid >= step).length
      mul *= (1 + EIDOLONS.more * reached(EIDOLONS.mul)) * (1 + sigOwn)
      amp += EIDOLONS.plus * reached(EIDOLONS.amp)
    }
    return (1 + amp) * mul
  },

  lucky: (battle, w) => bsum(w, 'yurmLucky') + luckOf(battle, w, 'ch'),
  luckyDmg: (battle, w) => luckOf(battle, w, 'dmg'),

  /** The unit's own kit saves it, or anybody's. */
  lastChance(battle, u) {
    if (!u.yurmU) return false
    if (specOf(u)?.near?.(battle, u, starOf(u)) === true) return true
    return battle.yurmInfo!.units.some((other) => rowOf(other)?.nearAny?.(battle, other, starOf(other), u) === true)
  },
  rescueCost: (_battle, u) => specOf(u)?.nearMul ?? 1,
  rescued(battle, saved) {
    yurmEachKit(battle, (u, row, s) => row.nearAfter?.(battle, u, s, saved))
  },

  healBonus: (battle, u) => (u.summon ? 0 : (specOf(u)?.fx?.healBonus?.(battle, u, starOf(u)) ?? 0)),
  lordAdj: (battle, u) => (u.summon ? 0 : (specOf(u)?.fx?.lordAdj?.(battle, u, starOf(u)) ?? 0)),
})

declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** The kits hear of a mark, or of a blow: what they do then isn't told again. */
    yurmCrossBusy: boolean
    yurmKitHitBusy: boolean
  }
  interface UnitFields {
    /** Energy of a unit beside the field that has an ultimate. */
    en: number | null
    enMax: number
    /** Turns that it still sits out. */
    yurmZone: number
  }
}
declare module '../battle/info.ts' {
  interface YurmBattleInfo {
    /** Skill points at the start of the turn or after the last action. */
    spBefore: number | null
    /** What they were before the action that is being answered. */
    spThen: number
    /** What a unit has collected in this fight, by its uid; it keeps it for the run. */
    hammer: Record<number, number>
    /** Coins taken off the foes. */
    kitCoins: number
    /** The party's apotheosis, up to 10, and what has been added to the countdown by drawing. */
    apo: number
    lablunAdd: number
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    /** Added to the power, and to the chance of a lucky hit. */
    yurmPow: true
    yurmLucky: true
  }
}
