// What the affixes do when a fight begins, and to every foe that comes into it.

import type { Battle } from '../../../battle/battle.ts'
import { spawnFoe } from '../../../battle/foes/foes.ts'
import { spdOf } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { infoFields } from '../battle/info.ts'
import { joinFight } from '../battle/join.ts'
import { lasting } from '../battle/lasting.ts'
import { AFFIXES } from './table.ts'

export const VIOLET = '#c8a8ff'
export const KILLER = '#c88aff'

/** Health as a factor, and speed. */
const ESCORT = [1.2, 0.3]
const BOSS = [1.3, 0.6]
const PLANES = [
  [1.2, 0.2],
  [1.25, 0.4],
  [1.3, 0.6],
]
const HEMO = { hp: 0.8, heals: 3 }
const RUST = { dmg: 0.03, dr: 0.04 }
const SWAP = { slow: -0.4, fast: 0.25 }
const TRAP = { chance: 0.4, delay: 0.2 }
const AGGRO = 3
const HUNTED = 0.2

infoFields(() => ({ curb: 0, curbAct: -1, timeKillerOut: false }))

export const has = ({ yurm }: Battle, id: string): boolean => !!yurm?.affix?.includes(id)

/** The heroes on the field who have a place on the board. */
export const field = (battle: Battle): BattleUnit[] => battle.livingAllies.filter(({ yurmU }) => yurmU)

function yurmAffixStart(battle: Battle): void {
  const heroes = field(battle)
  const [first] = heroes
  yurmAffixFoes(battle, battle.enemies)
  yurmTimeKiller(battle)
  if (first && has(battle, 'magma')) lasting(first, AFFIXES.magma.name, 'aggro', AGGRO)
  if (has(battle, 'weakHunt')) {
    for (const u of heroes) if (u.yurmU?.star === 1) lasting(u, AFFIXES.weakHunt.name, 'vuln', HUNTED, true)
  }
  if (has(battle, 'speedSwap') && heroes.length > 1) yurmSpeedSwap(heroes)
  if (!has(battle, 'trap')) return
  for (const u of heroes) {
    if (battle.rng() >= TRAP.chance) continue
    battle.delay(u, TRAP.delay)
    battle.push({ t: 'status', u, text: battle.rng() < 0.5 ? 'Заточение' : 'Запутывание', col: VIOLET, debuff: true })
  }
}

function yurmSpeedSwap(heroes: readonly BattleUnit[]): void {
  const { name } = AFFIXES.speedSwap
  const [one, two, ...others] = [...heroes].sort((a, b) => spdOf(b) - spdOf(a))
  for (const u of [one, two]) lasting(u, name, 'spdP', SWAP.slow, true)
  for (const u of others.slice(-2)) lasting(u, name, 'spdP', SWAP.fast)
}

/** Foes have come, a whole wave or one by one. */
function yurmAffixFoes(battle: Battle, list: readonly BattleUnit[]): void {
  const { yurm } = battle
  if (!yurm?.affix?.length) return
  const { plane, invN = 0 } = yurm
  for (const foe of list) {
    const { boss } = foe.data
    const boosts = [
      has(battle, 'boostEscort') && !boss && ESCORT,
      has(battle, 'boostBoss') && boss && BOSS,
      has(battle, `boostP${plane + 1}`) && PLANES[plane],
    ].filter((boost) => boost !== false)
    const factor = boosts.reduce((product, [hp]) => product * hp, 1)
    const speed = boosts.reduce((sum, [, spd]) => sum + spd, 0)
    if (factor !== 1) {
      const share = foe.hp / foe.maxHp
      foe.maxHp = Math.max(1, Math.round(foe.maxHp * factor))
      foe.hp = Math.max(1, Math.round(foe.maxHp * share))
    }
    if (has(battle, 'hemostasis') && foe.flags.yurmHemo === undefined) {
      foe.flags.yurmHemo = HEMO.heals
      foe.hp = Math.max(1, Math.round(foe.maxHp * HEMO.hp))
    }
    if (speed) lasting(foe, 'Аффикс: скорость', 'spdP', speed)
    if (invN && has(battle, 'rustyTreasury')) {
      lasting(foe, AFFIXES.rustyTreasury.name, 'dmgP', RUST.dmg * invN)
      lasting(foe, 'Ржавая казна: защита', 'dr', RUST.dr * invN)
    }
  }
}

/** The time killer joins the first wave that has a common foe. */
function yurmTimeKiller(battle: Battle): void {
  const { yurm, yurmInfo: info } = battle
  const host = battle.living.find(({ data }) => !data.boss && !data.elite)
  if (!info || !yurm?.timeKiller || info.timeKillerOut || !host) return
  info.timeKillerOut = true
  const u = spawnFoe(battle, 'timekiller', host.lvl, host)
  u.flags.yurmTimeKiller = true
  battle.push({ t: 'status', u, text: AFFIXES.timeKiller.name, col: KILLER })
}

joinFight({
  start: yurmAffixStart,
  foes: yurmAffixFoes,
  wave(battle) {
    yurmTimeKiller(battle)
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Heals that a foe has left. */
    yurmHemo?: number
    yurmTimeKiller?: boolean
  }
}
declare module '../battle/info.ts' {
  interface YurmBattleInfo {
    /** Actions of curbed heroes, and the serial of the last one. */
    curb: number
    curbAct: number
    timeKillerOut: boolean
  }
}
