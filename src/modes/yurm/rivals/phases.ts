// What the bosses of the rivals do in each of their phases, and how the party answers it.

import { doBreak } from '../../../battle/abilities/breaks.ts'
import type { Battle } from '../../../battle/battle.ts'
import { spawnFoe } from '../../../battle/foes/foes.ts'
import { alive, spdOf } from '../../../battle/stats.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'
import { joinFight } from '../battle/join.ts'
import { lasting } from '../battle/lasting.ts'
import { aside, ownerOf, wayOf } from '../battle/units.ts'
import { PHASE_FX } from '../tables/rivals.ts'

const FULL_FIELD = 5
const HAND = 'tresodrun_hand'
const STINGERS = ['shobail', 'skuglitem']
const REINFORCEMENTS = ['reaver', 'eliminator']
const BLUE = '#8ad0ff'
const WHOLE_BATTLE = 999

const { cascade, bombard, hand, gene, havoc, barrier, core } = PHASE_FX

/** What the boss of a wave brings with it; of the wave that is being fought when none is named. */
const fxOf = ({ yurm, wave }: Battle, of = wave): string | null => yurm?.phaseFx[of] ?? null

/** Those whom a blow on everybody reaches. */
const reached = (battle: Battle): BattleUnit[] => battle.livingAllies.filter(({ flags }) => !flags.away)

function yurmPhaseStart(battle: Battle, list: readonly BattleUnit[], wave?: number): void {
  const boss = list.find(({ data }) => data.boss)
  if (!battle.yurm || !boss) return
  const { flags, data } = boss
  const fx = fxOf(battle, wave)
  if (boss.id === 'trirasom_x') flags.yurmCascadeOk = true
  if (data.proto) {
    const shell = { barrier: fx === 'barrier', legs: fx !== 'core' }
    Object.assign(flags, { protoInit: true, ...shell, coreT: core.every, yurmBreaks: 0 })
  } else {
    // Here it has a contract.
    if (data.lifespan) boss.turnsTaken = -WHOLE_BATTLE
    if (fx === 'gene') yurmFamily(battle, boss)
    flags.yurmBT = 0
  }
  if (fx && fx !== 'wrath' && fx !== 'aura') battle.push({ t: 'yurmPhase', k: fx })
}

/** The boss comes with its relatives and waits for none of them to be left. */
function yurmFamily(battle: Battle, boss: BattleUnit): void {
  const { name, spd = 0, n = 0 } = gene
  lasting(boss, name, 'spdP', spd)
  boss.av = Math.min(boss.av, wayOf(boss))
  for (let i = 0; i < n; i++) spawnFoe(battle, STINGERS[i % 2], boss.lvl, boss).flags.yurmSting = true
  boss.flags.yurmGene = true
}

/** The turn of a boss begins: it may plan what its phase is called after. */
function yurmBossTurn(battle: Battle, u: BattleUnit): void {
  const fx = fxOf(battle)
  if (!fx) return
  const { flags, data } = u
  const n = (flags.yurmBT ?? 0) + 1
  flags.yurmBT = n
  const { name, every } = PHASE_FX[fx]
  if (!every || n % every) return
  if (fx === 'bombard') flags.yurmBombard = true
  else if ((fx === 'antimatter' || fx === 'doom') && u.charging === null) {
    u.planned = data.skills.find((skill) => skill.n === name) ?? u.planned
  }
}

/** The turn of a boss is over. `charged`: it had a move ready before it. */
function yurmBossAfter(battle: Battle, u: BattleUnit, charged: boolean): void {
  const { flags, lvl } = u
  const fx = fxOf(battle)
  const charges = u.charging !== null
  const room = battle.living.length < FULL_FIELD
  if (flags.yurmBombard) yurmBombardment(battle, u)
  if (battle.over || !alive(u)) return
  if (fx === 'antimatter' && !charged && charges && !flags.yurmSummoned && room) {
    flags.yurmSummoned = true
    spawnFoe(battle, 'trampler', lvl, u)
  }
  if (fx === 'doom' && charged && !charges && room) spawnFoe(battle, REINFORCEMENTS[battle.rng() < 0.5 ? 0 : 1], lvl, u)
  if (fx === 'havoc' && u.lockTarget) {
    for (const lotus of battle.living.filter(({ id }) => id === 'lotus_sh')) yurmPhaseBlow(battle, lotus, 'havoc')
  }
  if (flags.coreT === TUNING.protoCore) flags.coreT = core.every
  if (flags.yurmCascade && --flags.yurmCascade === 0) yurmPhaseBlow(battle, u, 'cascade')
  battle.cleanup()
}

/** `u` strikes everybody as its phase tells. */
function yurmPhaseBlow(battle: Battle, u: BattleUnit, fx: 'havoc' | 'cascade'): void {
  if (battle.over || !alive(u)) return
  const [{ name, m = 0 }, e] = fx === 'havoc' ? ([havoc, 'elec'] as const) : ([cascade, 'ice'] as const)
  aside(battle, u, 'enemy', () => {
    battle.push({ t: 'act', u, name, kind: 'enemy' })
    for (const hero of reached(battle)) battle.hit(u, hero, m, { e, kind: 'enemy' })
  })
}

function yurmBombardment(battle: Battle, u: BattleUnit): void {
  const { name, hits = 0, m = 0, def = 0 } = bombard
  u.flags.yurmBombard = false
  aside(battle, u, 'enemy', () => {
    battle.push({ t: 'act', u, name, kind: 'enemy' })
    for (let n = 0; n < hits && !battle.over; n++) {
      const heroes = reached(battle)
      if (heroes.length) battle.hit(u, battle.rng.pick(heroes), m, { e: 'fire', kind: 'enemy' })
    }
    // Each volley leaves its own.
    for (const hero of battle.livingAllies)
      hero.buffs.push(makeBuff({ s: 'defP', v: -def, turns: 3, name, debuff: true, src: u }))
  })
}

/** A blow of the party has reached a boss that had `before` health. */
function yurmBossHurt(battle: Battle, src: BattleUnit, tgt: BattleUnit, before: number): void {
  if (!alive(tgt) || !tgt.data.boss) return
  const { flags, lvl, maxHp } = tgt
  const half = before >= maxHp / 2 && tgt.hp < maxHp / 2
  if (half && flags.yurmCascadeOk) {
    flags.yurmCascadeOk = false
    flags.yurmCascade = cascade.turns
    battle.push({ t: 'yurmPhase', k: 'cascade' })
  }
  if (half && fxOf(battle) === 'hand' && !flags.yurmHand) {
    flags.yurmHand = true
    tgt.av = 0
    const { living } = battle
    const hands = living.filter(({ id }) => id === HAND).length
    const count = Math.min((hand.n ?? 0) - hands, FULL_FIELD - living.length)
    for (let n = 0; n < count; n++) spawnFoe(battle, HAND, lvl, tgt)
    battle.push({ t: 'yurmPhase', k: 'hand' })
  }
  const w = ownerOf(src)
  if (flags.barrier && w?.yurmU?.id === 'zibek') {
    yurmBarrierDown(battle, tgt, `${w.name}: Лопни! Именем родника и всех, кому я должна!`)
  }
}

function yurmBarrierDown(battle: Battle, tgt: BattleUnit, reason?: string): void {
  tgt.flags.barrier = false
  battle.push({ t: 'status', u: tgt, text: 'Барьер разрушен!', col: BLUE })
  if (reason) battle.push({ t: 'text', text: reason })
}

/** With the last of its relatives the boss loses heart. */
function yurmStingCheck(battle: Battle): void {
  const { living } = battle
  const boss = living.find(({ flags }) => flags.yurmGene)
  if (!boss || living.some(({ flags }) => flags.yurmSting)) return
  boss.flags.yurmGene = false
  boss.tough = 0
  const hero = battle.livingAllies[0]
  if (!boss.broken && hero) doBreak(battle, hero, boss, 'phys')
  boss.av += (2 * TUNING.avBase) / spdOf(boss)
  battle.push({ t: 'status', u: boss, text: 'Рой уничтожен: босс пробит', col: '#ffffff' })
}

joinFight({
  start(battle) {
    yurmPhaseStart(battle, battle.enemies, 0)
  },
  // Not with the other rules for foes who come: whoever joins a wave has to be told of after the wave itself.
  wave(battle) {
    yurmPhaseStart(battle, battle.enemies)
  },

  foeWakes(battle, u) {
    if (!u.data.boss) return
    yurmBossTurn(battle, u)
    u.flags.yurmCharged = u.charging !== null
  },
  foeDone(battle, u) {
    if (u.data.boss && !battle.over && alive(u)) yurmBossAfter(battle, u, !!u.flags.yurmCharged)
  },

  breakDone(battle, _src, tgt) {
    const { flags, data } = tgt
    if (!data.proto || !flags.barrier) return
    const { breaks = 0 } = barrier
    flags.yurmBreaks = (flags.yurmBreaks ?? 0) + 1
    if (flags.yurmBreaks >= breaks) yurmBarrierDown(battle, tgt, 'Третье пробитие ломает барьер голема.')
    else battle.push({ t: 'status', u: tgt, text: `Барьер: ${flags.yurmBreaks}/${breaks}`, col: BLUE })
  },

  shellLets: (_battle, { flags }, amount) => (flags.barrier ? Math.max(1, Math.round(amount * (barrier.k ?? 1))) : amount),
  outlivesTheft(battle, golem, thief) {
    battle.push({ t: 'status', u: golem, text: 'Кража ядра!', col: '#ffd040' })
    battle.hit(thief, golem, 0, { raw: golem.maxHp * (core.steal ?? 0), label: 'Кража ядра' })
    return true
  },

  partyHit(battle, foe, src, _o, _dealt, before) {
    if (!battle.over) yurmBossHurt(battle, src, foe, before)
  },
  beaten(battle, _src, foe) {
    if (foe.flags.yurmSting) yurmStingCheck(battle)
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The ice may still come down, and the boss's turns until it does. */
    yurmCascadeOk?: boolean
    yurmCascade?: number
    /** Turns of a boss in its phase; a move was ready before this one. */
    yurmBT?: number
    yurmCharged?: boolean
    /** Its turn ends with a bombardment. */
    yurmBombard?: boolean
    /** It has called its beast, its hands. */
    yurmSummoned?: boolean
    yurmHand?: boolean
    /** It waits for its relatives; a foe is one of them. */
    yurmGene?: boolean
    yurmSting?: boolean
    /** Breaks that the barrier of a golem has stood. */
    yurmBreaks?: number
  }
}
