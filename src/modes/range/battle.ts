// A battle of the training range: foes tuned by their rows, hacks, and a limit of cycles. Every other battle goes on without it.
import type { Battle } from '../../battle/battle.ts'
import { battleFields, unitFields } from '../../battle/fields.ts'
import { planNext } from '../../battle/foes/foes.ts'
import { joins } from '../../battle/moments.ts'
import { alive } from '../../battle/stats.ts'
import { decideBattle } from '../../battle/turns/ending.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import type { EnemyDef } from '../../core/content/foes.ts'
import { TUNING } from '../../core/tuning.ts'
import { cycleOf } from '../cycles.ts'
import { actIndex, IDLE_ACT } from './foes.ts'
import type { RangeRow, RangeStat } from './types.ts'

/** Multiplies a foe's hit points. */
function scaleHp(foe: BattleUnit, by: number): void {
  foe.maxHp = Math.max(1, Math.round(foe.maxHp * by))
  foe.hp = foe.maxHp
  foe.base.hp = foe.maxHp
}

/** What a row changes in the record of its foe. */
function patchOf({ skills }: EnemyDef, { weak, resist, noSummon, noFlee, noLife, act }: RangeRow): Partial<EnemyDef> {
  const only = actIndex(act, 'skill')
  return {
    ...(weak && { weak, resist: resist ?? [] }),
    // Without room for anybody a summoning foe uses its first skill.
    ...(noSummon && { skills: skills.map((skill) => (skill.t === 'summon' ? { ...skill, max: -1 } : skill)) }),
    ...(noFlee && { flee: 0 }),
    ...(noLife && { lifespan: 0 }),
    ...(only !== null && { pat: [only] }),
  }
}

function tune(foe: BattleUnit, row: RangeRow): void {
  const { base } = foe
  const { hp, atk, def, spd, res, tough, act, barrier, hpStart } = row
  foe.rt = row
  if (hp !== undefined) scaleHp(foe, hp)
  if (atk !== undefined) base.atk = (base.atk ?? 0) * atk
  if (def !== undefined) base.def = (base.def ?? 0) * def
  if (spd !== undefined) base.spd = spd
  if (res !== undefined) base.res = res / 100
  if (tough !== undefined) Object.assign(foe, { tough, maxTough: tough })
  const patch = patchOf(foe.data, row)
  if (Object.keys(patch).length) {
    foe.data = { ...foe.data, ...patch }
    foe.weak = foe.data.weak
    foe.resist = foe.data.resist
  }
  foe.patIdx = actIndex(act, 'step') ?? foe.patIdx
  if (foe.data.proto && !barrier) {
    Object.assign(foe.flags, { protoInit: true, barrier: false, legs: false, coreT: TUNING.protoCore })
  }
  if (hpStart !== undefined) foe.hp = Math.max(1, Math.round((foe.maxHp * hpStart) / 100))
}

/** Makes each foe what its row says. */
function rangeTune(foes: readonly BattleUnit[], rows: readonly RangeRow[]): void {
  rows.forEach((row, i) => {
    if (foes[i]) tune(foes[i], row)
  })
}

/** Has a foe choose its next skill now, so that it can be shown. What it has chosen or charged stays. */
function rangePlan(battle: Battle, foe: BattleUnit): void {
  if (alive(foe)) planNext(battle, foe)
}

battleFields(() => ({ rangeStat: null, rangeStop: false }))
unitFields({ rt: null })

joins(({ opts }) => !!opts.range)({
  anyTurn(battle) {
    const { sp, energy } = battle.opts.range!.hack
    if (sp) battle.sp = battle.spMax
    if (energy) for (const ally of battle.livingAllies) ally.energy = ally.maxEnergy
  },
  shown: ({ opts }) => opts.range!.hack.intent,
  foes(battle, foes) {
    if (foes !== battle.enemies) return
    const { waves, hack } = battle.opts.range!
    rangeTune(foes, waves[battle.wave] ?? [])
    if (hack.intent) for (const foe of foes) if (foe.rt?.act !== IDLE_ACT) rangePlan(battle, foe)
  },
  foeJoined(battle, foe, by) {
    if (by?.rt) {
      const { hp, atk } = by.rt
      foe.rt = { hp, atk }
      if (hp !== undefined) scaleHp(foe, hp)
      if (atk !== undefined) foe.base.atk = (foe.base.atk ?? 0) * atk
    }
    if (battle.opts.range!.hack.intent) rangePlan(battle, foe)
  },
  endures: (_battle, { rt }) => !!rt?.immortal,
  /** Nobody falls who is immortal. */
  save(battle, u) {
    if (!(u.side === 'enemy' ? u.rt?.immortal : battle.opts.range!.hack.immortal)) return false
    u.hp = 1
    return true
  },
  idle: (_battle, foe) => foe.rt?.act === IDLE_ACT,
  foeDone(battle, foe) {
    if (battle.opts.range!.hack.intent && foe.rt?.act !== IDLE_ACT && !battle.over) rangePlan(battle, foe)
  },
  tick(battle) {
    if (battle.over || cycleOf(battle.clock) <= battle.opts.range!.cycles) return
    battle.rangeStop = true
    decideBattle(battle, false)
  },
})

declare module '../../battle/fields.ts' {
  interface BattleFields {
    /** In a battle of the training range. */
    rangeStat: RangeStat | null
    /** The range itself has ended the battle. */
    rangeStop: boolean
  }
  interface UnitFields {
    /** The row that has tuned this foe; the multipliers of whoever called it. */
    rt: Partial<RangeRow> | null
  }
}
