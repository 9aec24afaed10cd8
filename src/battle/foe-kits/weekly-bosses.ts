// The bosses that come back every week: a lotus lady with her garden, and a swarm king who multiplies until he is broken.
import { TUNING, tuning } from '../../core/tuning.ts'
import { doBreak } from '../abilities/breaks.ts'
import type { Battle } from '../battle.ts'
import { pickTarget, spawnFoe } from '../foes/foes.ts'
import { foeEffects, foeMoves } from '../foes/own-moves.ts'
import { always } from '../moments.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const numbers = tuning({ multiplyRed: 0.3 })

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

/** Gives the party skill points or takes them, and tells how many there were to give or take. */
function movePoints(battle: Battle, n: number): number {
  const { sp } = battle
  battle.gainSp(n)
  return Math.abs(battle.sp - sp)
}

/** What the fall of a foe does to the others. */
function othersMourn(battle: Battle, foe: BattleUnit): void {
  const { data, flags } = foe
  if (!foe.dead || flags.mourned) return
  flags.mourned = true
  if (data.boss && data.shape === 'thequenes') {
    for (const u of battle.living) {
      if (u.data.fam !== 'lotus') continue
      Object.assign(u, { hp: 0, dead: true, rewarded: true })
      u.flags.mourned = true
      battle.push({ t: 'kill', u })
    }
  }
  const points = data.deathSp && movePoints(battle, data.deathSp)
  if (points) battle.push({ t: 'text', text: `Лотос возвращает очки навыка: ${points}.` })
  if (data.deathEnergy) {
    for (const u of battle.livingAllies) battle.gainEnergy(u, data.deathEnergy)
    const boss = battle.living.find((u) => u.data.boss)
    if (boss) battle.hit(foe, boss, 0, { raw: boss.maxHp * 0.04, e: 'imag', label: 'Распад лотоса' })
  }
}

foeEffects({
  spDrain(battle, foe, { v = 0 }) {
    if (movePoints(battle, -v)) battle.push({ t: 'text', text: `${foe.name} забирает у отряда очко навыка.`, warn: true })
  },

  healSelf(battle, foe, { m = 0 }) {
    const before = foe.hp
    foe.hp = Math.min(foe.maxHp, before + Math.round(foe.maxHp * m))
    battle.push({ t: 'heal', u: foe, v: foe.hp - before, hp: foe.hp })
  },

  multiply(battle, foe) {
    foe.flags.multiply = true
    battle.addBuff(foe, { s: 'vuln', v: -TUNING.multiplyRed, turns: 99, name: SWARMING }, true)
    const text = `${foe.name} размножается: урон по нему ниже, каждый удар выпускает жука. Пробейте его!`
    battle.push({ t: 'text', text, warn: true })
  },
})

foeMoves({
  havoc(battle, foe, { m = 0, e, n }) {
    const target = lockedBy(battle, foe) ?? pickTarget(battle, foe)
    if (target) battle.hit(foe, target, 0, { raw: m * target.maxHp, e, kind: 'enemy', label: n })
  },
})

always({
  fallDone(battle, u) {
    if (u.side === 'enemy') othersMourn(battle, u)
  },

  firstChoice: (battle, foe) =>
    foe.data.havoc && lockedBy(battle, foe) ? foe.data.skills.find(({ t }) => t === 'havoc') : undefined,

  foeTurn(_battle, foe) {
    if (foe.flags.multiply) stopSwarming(foe)
  },

  landed(battle, src, foe, { isDot }) {
    if (!foe.flags.multiply || isDot || src.side !== 'ally' || !alive(foe) || battle.living.length >= FULL_FIELD) return
    spawnFoe(battle, 'skuglitem', Math.max(1, foe.lvl - 2), foe)
  },

  breaking(battle, foe) {
    if (!foe.flags.multiply) return
    stopSwarming(foe)
    const by = battle.allies.find(alive) ?? foe
    for (const u of battle.living) if (u !== foe && !u.broken && u.data.fam === 'swarm') doBreak(battle, by, u, 'imag')
    battle.push({ t: 'text', text: 'Панцирь треснул: рой оглушён.' })
  },
})

type Numbers = typeof numbers
declare module '../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** Every blow on the foe lets a bug out. */
    multiply?: boolean
    /** What follows the foe's fall has happened. */
    mourned?: boolean
  }
}
