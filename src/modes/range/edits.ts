// What the player can change in a running battle of the training range.
import { Battle } from '../../battle/battle.ts'
import { alive } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { extend } from '../../core/extend.ts'
import { EDIT_LABEL } from './tables.ts'

/** Notes that the battle was changed. Who is said to have done it. */
function rangeSrc(battle: Battle): BattleUnit {
  if (battle.rangeStat) battle.rangeStat.edited = true
  return battle.allies.find(alive) ?? battle.allies[0]
}

const edits = extend(Battle, {
  /** Sets a unit's hit points to a share of the whole, but not below 1. */
  rangeEditHp(target: BattleUnit, share: number): void {
    const src = rangeSrc(this)
    const hp = Math.max(1, Math.round(target.maxHp * share))
    const more = hp - target.hp
    if (more < 0) {
      // The shield would take its part.
      this.hit(src, target, 0, { raw: target.shield - more, isDot: true, e: src.elem, label: EDIT_LABEL })
    } else if (more > 0) {
      target.hp = hp
      this.push({ t: 'heal', u: target, v: more, hp })
    }
    this.cleanup()
  },

  rangeEditBreak(target: BattleUnit): boolean {
    if (target.broken) return false
    const src = rangeSrc(this)
    target.tough = 0
    this.push({ t: 'tough', u: target, v: 0 })
    this.doBreak(src, target, src.elem)
    this.cleanup()
    return true
  },

  /** Chooses the next skill of a foe. */
  rangeEditSkill(target: BattleUnit, skill: number): void {
    const planned = target.data.skills[skill]
    if (!planned) return
    rangeSrc(this)
    Object.assign(target, { charging: null, lockTarget: null, planned })
    this.push({ t: 'text', text: `${target.name}: следующий навык ${planned.n}` })
  },

  /** Has a unit act next. */
  rangeEditNow(target: BattleUnit): void {
    rangeSrc(this)
    target.av = 0
  },

  rangeEditEnergy(): void {
    rangeSrc(this)
    for (const u of this.livingAllies) u.energy = u.maxEnergy
  },

  rangeEditSp(): void {
    rangeSrc(this)
    this.sp = this.spMax
  },

  /** Everybody in the party is up, whole and free of harm. */
  rangeEditHeal(): void {
    const src = rangeSrc(this)
    for (const u of this.allies) {
      if (u.gone) continue
      if (u.dead) {
        Object.assign(u, { dead: false, hp: u.maxHp })
        this.push({ t: 'revive', u, hp: u.hp, text: 'Правка: снова в строю' })
        continue
      }
      u.buffs = u.buffs.filter(({ debuff }) => !debuff)
      Object.assign(u, { dots: [], frozen: 0, frozenDmg: 0, frozenSrc: null, stun: 0 })
      this.heal(src, u, u.maxHp)
    }
    this.cleanup()
  },

  /** Removes every foe: the next wave comes, or the battle is won. */
  rangeEditWave(): void {
    rangeSrc(this)
    for (const u of this.living) {
      Object.assign(u, { hp: 0, dead: true, rewarded: true })
      this.push({ t: 'kill', u })
    }
    this.cleanup()
  },
})

type Edits = typeof edits
declare module '../../battle/battle.ts' {
  interface Battle extends Edits {}
}
