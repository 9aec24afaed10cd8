// Small fights for tests of the heroes' own rules: foes that only stand there.
import { ENEMIES, type FoeRow, foes } from '../core/content/foes.ts'
import { CHARS } from '../core/content/heroes.ts'
import { grow } from '../core/growth.ts'
import type { AllySpec, BattleOptions } from '../world/battle-options.ts'
import { useRows } from '../world/test-rows.ts'
import { Battle } from './battle.ts'
import type { EventKind, EventOf } from './events.ts'
import { answerHits, enemyAction } from './foes/foes.ts'
import type { BattleUnit } from './unit.ts'

const foe = (row: Partial<FoeRow> = {}): FoeRow => ({
  ...{ name: 'Враг', fam: 't', shape: '', col: ['', ''], hp: 500, spd: 50, tough: 999, skills: [] },
  ...row,
})
export const useDummies = (): void =>
  useRows(
    ENEMIES,
    foes({
      t_post: foe(),
      t_weak: foe({ weak: ['ice', 'wind'], tough: 60 }),
      t_golem: foe({ proto: true }),
      t_storm: foe({ skills: [{ n: 'Буря', t: 'all', w: 1 }] }),
    }),
  )

/** A level-based hero with whatever else is given. */
export function heroSpec(charId: string, lvl = 20, more: Partial<AllySpec> = {}): AllySpec {
  const { hp, atk, def, spd } = CHARS[charId].base
  const g = grow(lvl)
  const stats = { hp: Math.round(hp * g), atk: Math.round(atk * g), def: Math.round(def * g), spd }
  return { key: charId, charId, lvl, stats, ...more }
}

/** Abilities at the levels that their numbers are written for. */
const traces = (...on: string[]) => ({ basic: 6, skill: 10, ult: 10, talent: 10, on })

/** Four times as fast as the foes, with effects that never fail, blows that are never critical and nothing unlocked. */
export const hero = (charId: string, more: Partial<AllySpec> = {}): AllySpec => ({
  ...{ key: charId, charId, lvl: 10, energy: CHARS[charId].energy, tr: traces() },
  ...{ stats: { hp: 1000, atk: 100, def: 300, spd: 200, critR: -1, ehr: 9 } },
  ...more,
})

/** The same hero with bonus abilities and eidolons. */
export const gifted = (charId: string, on: string[], eid = 0): AllySpec => hero(charId, { tr: traces(...on), eid })

export function fight(heroes: (string | AllySpec)[], enemies = ['t_post'], options: Partial<BattleOptions> = {}) {
  const party = heroes.map((one) => (typeof one === 'string' ? hero(one) : one))
  const battle = new Battle({ party, enemies, lvl: 10, seed: 1, ...options })
  battle.start()
  return { battle, u: battle.allies[0], ally: battle.allies[1], post: battle.enemies[0], foes: battle.enemies }
}

export const events = <K extends EventKind>(battle: Battle, kind: K): EventOf<K>[] =>
  battle.drain().flatMap((event) => (event.t === kind ? [event as EventOf<K>] : []))
export const buff = ({ buffs }: BattleUnit, name: string) => buffs.find((other) => other.name === name)
/** A foe strikes these allies in one action. */
export function strike(battle: Battle, by: BattleUnit, ...struck: BattleUnit[]): void {
  enemyAction(battle, by, { n: 'Удар', t: 'self' })
  for (const u of struck) battle.hit(by, u, 1, { kind: 'enemy' })
  answerHits(battle, by, struck, [])
}
