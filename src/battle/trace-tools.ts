// What the heroes' trace and eidolon effects share.
import type { Stat } from '../core/content/stats.ts'
import { TRACES } from '../core/content/traces.ts'
import { inRussian } from '../core/english/switch.ts'
import { resisted } from './abilities/statuses.ts'
import type { Battle } from './battle.ts'
import type { ActionKind, HitOptions } from './hit-options.ts'
import { alive } from './stats.ts'
import { traceAb } from './traces.ts'
import { type BattleDotType, type BattleUnit, makeBuff } from './unit.ts'

export type Bonus = 'a2' | 'a4' | 'a6'

/** The title of a bonus ability, or of the eidolon with this number. Its effects are shown under it. */
export function giftName({ charId, name }: BattleUnit, gift: Bonus | number): string {
  const traces = TRACES[charId]
  const row = typeof gift === 'number' ? traces?.eid?.[gift - 1] : traces?.bonus?.[Number(gift[1]) / 2 - 1]
  return inRussian(row?.[0] ?? name)
}

/** A buff or debuff that comes from a bonus ability or an eidolon. */
export const gift = (u: BattleUnit, from: Bonus | number, s: Stat, v: number, turns: number) => ({
  s,
  v,
  turns,
  name: giftName(u, from),
  src: u,
})

/** Whether an effect of `u` takes hold, from its base chance. */
export function lands(battle: Battle, u: BattleUnit, foe: BattleUnit, chance: number, quiet?: boolean): boolean {
  if (battle.rng.chance(battle.effectChance(u, foe, chance))) return true
  if (!quiet) resisted(battle, u)
  return false
}

/** The multiplier of the first hit of an ability, at the hero's level. */
export function dmgM(u: BattleUnit, kind: 'basic' | 'skill' | 'ult'): number {
  return traceAb(u, u.kit[kind], kind).fx.find(({ k }) => k === 'dmg')?.m ?? 0
}

/** Sets the one lasting buff of this name; 0 takes it away. */
export function setBuff(u: BattleUnit, name: string, s: Stat, v: number): void {
  const at = u.buffs.findIndex((buff) => buff.name === name && buff.s === s)
  const buff = makeBuff({ s, v, turns: 999, name, perm: true })
  if (at < 0) {
    if (v) u.buffs.push(buff)
  } else if (v) u.buffs[at] = buff
  else u.buffs.splice(at, 1)
}

/** One more skill point, unless there are enough. */
export function sp1(battle: Battle, u: BattleUnit, text: string): void {
  if (battle.sp >= battle.spMax) return
  battle.gainSp(1)
  battle.push({ t: 'status', u, text })
}

export const suffers = ({ dots }: BattleUnit, type: BattleDotType): boolean => dots.some((dot) => dot.type === type)
export const half = ({ hp, maxHp }: BattleUnit): boolean => hp <= maxHp * 0.5

/** Another hit of the same action, which has struck `hits` so far, on one of the living foes. */
export function again(
  battle: Battle,
  u: BattleUnit,
  m: number,
  o: HitOptions & { kind: ActionKind },
  hits?: Set<BattleUnit>,
): BattleUnit | undefined {
  const foes = battle.living
  if (!foes.length) return undefined
  const foe = battle.rng.pick(foes)
  hits?.add(foe)
  battle.hit(u, foe, m, o)
  return foe
}

/** The living foes beside one who may just have fallen. */
export const beside = (battle: Battle, foe: BattleUnit): BattleUnit[] =>
  battle.adjacent(
    battle.enemies.filter((u) => u === foe || alive(u)),
    foe,
  )
