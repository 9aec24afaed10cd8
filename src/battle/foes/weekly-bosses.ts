// The bosses that come back every week: a lotus lady with her garden, and a swarm king who multiplies until he is broken.
import type { EnemyEffect, EnemySkill } from '../../core/content/foes.ts'
import { extend, wrap } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const SWARMING = 'Размножение'
/** So many foes are a full field for the swarm. */
const FULL_FIELD = 4

/** Whom another foe has locked on to. */
function lockedBy(battle: Battle, foe: BattleUnit): BattleUnit | undefined {
  return battle.enemies.find((u) => u !== foe && alive(u) && alive(u.lockTarget))?.lockTarget ?? undefined
}

function stopSwarming(foe: BattleUnit): void {
  foe.flags.multiply = false
  foe.buffs = foe.buffs.filter(({ name }) => name !== SWARMING)
}

/** What the fall of a foe does to the others. */
function echoDeath(battle: Battle, foe: BattleUnit): void {
  const { data, flags } = foe
  if (!foe.dead || flags.echoDead) return
  flags.echoDead = true
  if (data.boss && data.shape === 'thequenes') {
    for (const u of battle.living) {
      if (u.data.fam !== 'lotus') continue
      Object.assign(u, { hp: 0, dead: true, rewarded: true })
      u.flags.echoDead = true
      battle.push({ t: 'kill', u })
    }
  }
  if (data.deathSp) {
    battle.gainSp(data.deathSp)
    battle.push({ t: 'text', text: `Лотос возвращает очки навыка: ${data.deathSp}.` })
  }
  if (data.deathEnergy) {
    for (const u of battle.livingAllies) battle.gainEnergy(u, data.deathEnergy)
    const boss = battle.living.find((u) => u.data.boss)
    if (boss) battle.hit(foe, boss, 0, { raw: boss.maxHp * 0.04, e: 'imag', label: 'Распад лотоса' })
  }
}

const weeklyBosses = extend(Battle, {
  /** What a foe does to itself. True when it is a rule of these. */
  echoSelfFx(foe: BattleUnit, { k, v = 0, m = 0 }: EnemyEffect): boolean {
    if (k === 'spDrain') {
      this.gainSp(-v)
      this.push({ t: 'text', text: `${foe.name} забирает у отряда очко навыка.`, warn: true })
    } else if (k === 'healSelf') {
      const before = foe.hp
      foe.hp = Math.min(foe.maxHp, before + Math.round(foe.maxHp * m))
      this.push({ t: 'heal', u: foe, v: foe.hp - before, hp: foe.hp })
    } else if (k === 'multiply') {
      foe.flags.multiply = true
      this.addBuff(foe, { s: 'vuln', v: -TUNING.multiplyRed, turns: 99, name: SWARMING }, true)
      const text = `${foe.name} размножается: урон по нему ниже, каждый удар выпускает жука. Пробейте его!`
      this.push({ t: 'text', text, warn: true })
    } else return false
    return true
  },

  /** A foe's turn begins. */
  echoTurn(foe: BattleUnit): void {
    if (foe.flags.multiply) stopSwarming(foe)
  },

  /** Moves of kinds that the usual rules do not know. */
  echoSkill(foe: BattleUnit, { t, m = 0, e, n }: EnemySkill, _strike: (u: BattleUnit, m: number) => void): boolean {
    if (t !== 'havoc') return false
    const target = lockedBy(this, foe) ?? this.pickTarget(foe)
    if (target) this.hit(foe, target, 0, { raw: m * target.maxHp, e, kind: 'enemy', label: n })
    return true
  },

  /** A foe was struck. */
  echoHit(src: BattleUnit, foe: BattleUnit): void {
    if (!foe.flags.multiply || src.side !== 'ally' || !alive(foe) || this.living.length >= FULL_FIELD) return
    this.spawnFoe('skuglitem', Math.max(1, foe.lvl - 2), foe)
  },

  /** A foe is about to break. */
  echoBreak(foe: BattleUnit): void {
    if (!foe.flags.multiply) return
    stopSwarming(foe)
    const by = this.allies.find(alive) ?? foe
    for (const u of this.living) if (u !== foe && !u.broken && u.data.fam === 'swarm') this.doBreak(by, u, 'imag')
    this.push({ t: 'text', text: 'Панцирь треснул: рой оглушён.' })
  },
})

wrap(
  Battle,
  'pickSkill',
  (previous) =>
    function (foe) {
      const havoc = foe.data.havoc && lockedBy(this, foe) && foe.data.skills.find(({ t }) => t === 'havoc')
      return havoc || previous.call(this, foe)
    },
)

wrap(
  Battle,
  'onZero',
  (previous) =>
    function (target, src) {
      previous.call(this, target, src)
      if (target.side === 'enemy') echoDeath(this, target)
    },
)

type WeeklyBosses = typeof weeklyBosses
declare module '../battle.ts' {
  interface Battle extends WeeklyBosses {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** Every blow on the foe lets a bug out. */
    multiply?: boolean
    /** What follows the foe's fall has happened. */
    echoDead?: boolean
  }
}
