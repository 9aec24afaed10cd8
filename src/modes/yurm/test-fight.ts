// Small fights of the auto-chess for the tests of its layers: any units and bonds, against foes that only stand there.
import { Battle } from '../../battle/battle.ts'
import type { BattleEvent, EventKind, EventOf } from '../../battle/events.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { ENEMIES, type FoeRow, foes } from '../../core/content/foes.ts'
import type { AllySpec, BattleOptions, StatBlock } from '../../world/battle-options.ts'
import { useRows } from '../../world/test-rows.ts'
import type { YurmBattleInfo } from './battle/info.ts'
import { UNITS } from './tables/units.ts'
import type { BondId, UnitId, YurmBattleSpec, YurmFightUnit } from './types.ts'

const foe = (row: Partial<FoeRow> = {}): FoeRow => ({
  ...{ name: 'Враг', fam: 't', shape: '', col: ['', ''], hp: 20, spd: 10, tough: 60, weak: ['fire'], skills: [] },
  ...row,
})

/** `y_post`, `y_elite` and `y_boss` are slow and weak to fire, `y_ice` is weak to ice, `y_frail` falls at once. */
export const useFoes = (): void =>
  useRows(
    ENEMIES,
    foes({
      y_post: foe(),
      y_ice: foe({ weak: ['ice'] }),
      y_elite: foe({ elite: true }),
      y_boss: foe({ boss: true }),
      y_frail: foe({ hp: 0.001 }),
    }),
  )

/** A unit by its id, or with more about it. Its bonds are those of its row that are in force, unless `bonds` names others. */
export type TestUnit = UnitId | ({ id: UnitId; stats?: Partial<StatBlock>; spec?: Partial<AllySpec> } & Partial<YurmFightUnit>)

export interface TestFight {
  on?: readonly TestUnit[]
  off?: readonly TestUnit[]
  /** The bonds in force. */
  tiers?: Readonly<Record<BondId, number>>
  foes?: readonly string[]
  /** Several waves in place of `foes`. */
  waves?: readonly (readonly string[])[]
  spec?: Partial<YurmBattleSpec>
  options?: Partial<BattleOptions>
  /** Called before the battle starts. */
  before?: (battle: Battle) => void
}

/** Fast, and never critical. */
const STATS: StatBlock = { hp: 10000, atk: 1000, def: 500, spd: 100, critR: -1 }

/** A fight that has begun, at its first command, and what its start has told. */
export function yurmFight({ on = ['hook'], off = [], tiers = {}, foes = ['y_post'], waves, ...more }: TestFight = {}) {
  const lines = waves ?? [foes]
  const units: Record<number, YurmFightUnit> = {}
  const party: AllySpec[] = []
  const beside: YurmBattleSpec['off'] = []
  const add = (unit: TestUnit, place: 'on' | 'off') => {
    const { stats, spec, ...about } = typeof unit === 'string' ? ({ id: unit } as Exclude<TestUnit, string>) : unit
    const { id } = about
    const { cost, pos, role, bonds, kitOn, kitOff } = UNITS[id]
    const uid = about.uid ?? Object.keys(units).length + 1
    units[uid] = {
      ...{ uid, id, star: 1, cost, lv: false, pos, role, place, pow: 100, healPow: 100, shieldPow: 100, wrong: false },
      ...{ bonds: bonds.filter((bond) => tiers[bond] !== undefined), powPlus: 0, cell: false },
      it: { pow: 0, lucky: 0, luckyDmg: 0, dr: 0, en: 0, brkEff: 0, heal: 0, shield: 0, items: [] },
      ...{ eid: 0, hammer: 0, sigOwn: 0, sigSquad: 0 },
      ...about,
    }
    const own = { ...STATS, ...stats }
    if (place === 'off') beside.push({ uid, kit: kitOff, stats: own })
    else party.push({ key: `yurm${uid}`, charId: kitOn, lvl: 60, stats: own, trial: true, yurm: uid, ...spec })
  }
  for (const unit of on) add(unit, 'on')
  for (const unit of off) add(unit, 'off')

  const battle = new Battle({ party, lvl: 60, waves: lines, seed: 1, noFlee: true, noContact: true, ...more.options })
  battle.yurm = {
    ...{ kind: 'fight', plane: 0, node: 2, countdown: 1000, limit: null, near: 15, base: 100 },
    ...{ tiers, units, off: beside, party, gabeskuForm: 'mabreska', gifts: null, cats: 0, nemok: false, echoes: [] },
    ...{ waves: lines.map((wave) => [...wave]), stars: lines.map((wave) => wave.map(() => 1)), phaseFx: lines.map(() => null) },
    ...{ foeHp: 1, spdMul: 1, frenzy: false, branch: null, big: -1 },
    ...more.spec,
  }
  more.before?.(battle)
  const told = battle.start()
  const info = battle.yurmInfo as YurmBattleInfo
  const [u, ally] = battle.allies
  return { battle, info, told, u, ally, off: info.off, foe: battle.enemies[0], foes: battle.enemies }
}

/** The events of one kind among these, or among what the battle tells now. */
export const heard = <K extends EventKind>(from: Battle | readonly BattleEvent[], kind: K): EventOf<K>[] =>
  (from instanceof Battle ? from.drain() : from).flatMap((event) => (event.t === kind ? [event as EventOf<K>] : []))

/** Health that a unit has lost. */
export const lost = ({ maxHp, hp }: BattleUnit): number => maxHp - hp
