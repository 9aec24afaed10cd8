// Battles that nobody would fight: random parties against random foes, with commands that make sense and commands that don't.
// What goes wrong in one is thrown with the number that repeats it.

import { Battle } from '../src/battle/battle.ts'
import type { BattleEvent } from '../src/battle/events.ts'
import { tryToTalk } from '../src/battle/foes/contact.ts'
import { alive } from '../src/battle/stats.ts'
import { heroSpec } from '../src/battle/test-fights.ts'
import { autoStep } from '../src/battle/turns/auto.ts'
import { setSkill, useFusion } from '../src/battle/turns/commands.ts'
import { decideBattle, flee } from '../src/battle/turns/ending.ts'
import { preview } from '../src/battle/turns/preview.ts'
import type { BattleUnit } from '../src/battle/unit.ts'
import type { AbilityDef } from '../src/core/content/abilities.ts'
import { CONES } from '../src/core/content/cones.ts'
import { CONTACT } from '../src/core/content/contact.ts'
import type { ScriptedFight } from '../src/core/content/encounters.ts'
import { ENEMIES } from '../src/core/content/foes.ts'
import { FUSIONS } from '../src/core/content/fusions.ts'
import { CHARS } from '../src/core/content/heroes.ts'
import { RELIC_SETS } from '../src/core/content/relics.ts'
import { ELEMENT_KEYS } from '../src/core/elements.ts'
import { makeRandom, type Random } from '../src/core/random.ts'
import { TUNING } from '../src/core/tuning.ts'
import { FX as UPROAR } from '../src/modes/drelm/effects.ts'
import { SEASONS } from '../src/modes/drelm/seasons.ts'
import type { DrelmBattleOptions, DrelmEffectId } from '../src/modes/drelm/types.ts'
import { recOf } from '../src/modes/drelm/waves.ts'
import { resonate } from '../src/modes/quov/battle/resonance.ts'
import type { QuovBattle } from '../src/modes/quov/battle/table.ts'
import { BLESSINGS, CURIOS, PATHS as RUN_PATHS } from '../src/modes/quov/tables.ts'
import { cleanRow } from '../src/modes/range/cleaning.ts'
import {
  rangeEditBreak,
  rangeEditEnergy,
  rangeEditHeal,
  rangeEditHp,
  rangeEditNow,
  rangeEditSkill,
  rangeEditSp,
  rangeEditWave,
} from '../src/modes/range/edits.ts'
import { actsOf } from '../src/modes/range/foes.ts'
import { keepBook } from '../src/modes/range/stat.ts'
import { LISTS, TUN as RANGE } from '../src/modes/range/tables.ts'
import type { RangeOptions } from '../src/modes/range/types.ts'
import { ALL as STAGES } from '../src/modes/vusk/stages.ts'
import type { VuskOptions } from '../src/modes/vusk/types.ts'
import type { AllySpec, BattleOptions } from '../src/world/battle-options.ts'

const TABLES = { CHARS, ENEMIES, FUSIONS, CONES, CONTACT, RELIC_SETS, TUNING, RUN_PATHS, BLESSINGS, CURIOS, STAGES }

/** What a battle may not change, as text. */
export const tablesNow = (): string => JSON.stringify(TABLES)

const some = <T>(rng: Random, most: number, make: (i: number) => T, least = 0): T[] =>
  Array.from({ length: least + rng.int(most - least + 1) }, (_, i) => make(i))

/** Those of the hidden test heroes too. */
const everyId = (table: object): string[] => Object.getOwnPropertyNames(table)

/** Abilities that an event can teach. */
const taught = (rng: Random): { ab: AbilityDef; short: string }[] =>
  some(
    rng,
    2,
    () => ({ ab: rng.pick([...(CHARS.pugrigre.skills ?? []), CHARS[rng.pick(Object.keys(CHARS))].skill]), short: 'Карта' }),
    1,
  )

function randomHero(rng: Random, charId: string, lvl: number): AllySpec {
  const spec = heroSpec(charId, lvl)
  const { stats } = spec
  for (const key of ['hp', 'atk', 'def'] as const) stats[key] = Math.round(stats[key] * (1 + rng() * 3))
  stats.spd += rng.int(60)
  for (const key of ['critR', 'critD', 'breakE', 'ehr', 'res', 'err', 'healP', 'dmgP'] as const)
    if (rng.chance(0.3)) stats[key] = rng()
  if (rng.chance(0.2)) spec.hp = rng.int(stats.hp + 1)
  if (rng.chance(0.5)) spec.energy = rng.int(CHARS[charId].energy + 1)
  if (rng.chance(0.4)) spec.eid = rng.int(7)
  if (rng.chance(0.4)) spec.sets = { [rng.pick(Object.keys(RELIC_SETS))]: 2 }
  if (rng.chance(0.3)) spec.tr = { basic: 1 + rng.int(6), skill: 1 + rng.int(10), ult: 10, talent: 5, on: ['a2', 'a4'] }
  if (rng.chance(0.1)) spec.trial = true
  if (rng.chance(0.1)) Object.assign(spec, { skills: taught(rng), skillsTitle: 'Карты' })
  if (rng.chance(0.7) && Object.keys(CONES).length) spec.cone = { id: rng.pick(everyId(CONES)), sup: 1 + rng.int(5) }
  return spec
}

/** Every third battle belongs to a blessing run. It has a generator of its own, so the others stay as they are. */
function randomRun(seed: number): QuovBattle | null {
  if (seed % 3) return null
  const rng = makeRandom(seed + 7e6)
  return {
    path: rng.pick(Object.keys(RUN_PATHS)),
    bless: BLESSINGS.filter(() => rng.chance(0.25)).map(({ id }) => ({ id, lvl: 1 + rng.int(2) })),
    curios: CURIOS.filter(() => rng.chance(0.25)).map(({ id }) => ({ id, broken: rng.chance(0.2) })),
  }
}

/** Every fourth of the others belongs to a stage of the memory challenge, with any turbulence and often with few cycles left. */
function randomStage(seed: number): VuskOptions | null {
  if (!(seed % 3) || seed % 4) return null
  const rng = makeRandom(seed + 8e6)
  const { n, budget } = rng.pick(STAGES)
  return { n, node: 0, bi: 0, budget, used: rng.int(budget), turb: rng.pick(STAGES).turb }
}

/** Every seventh of the rest belongs to the score attack, with any two of its effects. */
function randomTale(seed: number, lvl: number): Partial<BattleOptions> & { drelm?: DrelmBattleOptions } {
  if (!(seed % 3) || !(seed % 4) || seed % 5 === 2 || seed % 7) return {}
  const rng = makeRandom(seed + 6e6)
  const season = rng.pick(SEASONS)
  const { n, cycles, nodes } = rng.pick(season.stages)
  const node = rng.int(nodes.length)
  const { waves } = nodes[node]
  const effect = () => rng.pick(Object.keys(UPROAR) as DrelmEffectId[])
  const drelm = { season: season.id, n, node, lvl, cycles, waves, rec: recOf(nodes[node]), whim: effect(), caco: effect() }
  return { waves: waves.map(() => []), drelm }
}

/** Some of the rest are fought in the training range, with any row for each foe and any hacks. */
function randomRange(seed: number, waves: readonly (readonly string[])[]): RangeOptions | undefined {
  if (!(seed % 3) || !(seed % 4) || seed % 5 !== 2) return undefined
  const rng = makeRandom(seed + 10e6)
  const row = (entry: string) => {
    const [id, lvl] = entry.split(':')
    const odd = <T>(p: number, value: T): T | undefined => (rng.chance(p) ? value : undefined)
    return cleanRow({
      ...{ id, lvl, hp: rng.pick(LISTS.hp.slice(0, 9)), atk: rng.pick(LISTS.atk), def: rng.pick(LISTS.def) },
      ...{ spd: odd(0.3, rng.int(400)), hpStart: odd(0.3, rng.int(100)), res: odd(0.3, rng.int(100)) },
      tough: rng.pick([undefined, 10, 300, RANGE.inf]),
      ...(rng.chance(0.3) && { weak: some(rng, 3, () => rng.pick(ELEMENT_KEYS)), resist: [rng.pick(ELEMENT_KEYS)] }),
      act: rng.pick(actsOf(ENEMIES[id])),
      ...{ immortal: rng.chance(0.05), noSummon: rng.chance(0.3), noFlee: rng.chance(0.3), noLife: rng.chance(0.3) },
      barrier: rng.chance(0.3),
    })
  }
  const hack = { immortal: rng.chance(0.2), sp: rng.chance(0.2), energy: rng.chance(0.2), intent: rng.chance(0.3) }
  return { waves: waves.map((wave) => wave.map(row)), cycles: rng.pick([1, 5, 30, RANGE.maxCycles]), hack }
}

/** Every fifth battle has a script, with numbers that no encounter has. */
function randomScript(battle: Battle, seed: number): ScriptedFight | undefined {
  if (seed % 5) return undefined
  const rng = makeRandom(seed + 9e6)
  const hero = () => (rng.chance(0.3) ? rng.pick(battle.allies).charId : undefined)
  const moments = ['start', 'wave', 'bossTurn', 'roar', 'phase', 'low', 'rebirth', 'swords', 'formBreak', 'mustUlt'] as const
  return {
    beats: some(rng, 6, () => ({ on: rng.pick(moments), fx: [rng.pick(['assistFull', 'snare', 'energyFull'] as const)] })),
    ...(rng.chance(0.6) && { assist: { name: 'Вроссел', max: 40, act: 10, kill: 25, pct: rng(), e: 'imag', tough: 60 } }),
    must: hero(),
    autoAlly: hero(),
    allyFloor: rng.chance(0.1),
    ...(rng.chance(0.5) && { deerPhase: { at: rng(), cover: rng.int(3), adds: ['twig_leaf', 'twig_bloom'], low: rng() } }),
    ...(rng.chance(0.2) && { deerRebirth: { n: 1 + rng.int(2), text: 'Мачта помнит рост' } }),
  }
}

function randomOptions(rng: Random, seed: number): BattleOptions {
  const lvl = 1 + rng.int(80)
  const party = some(rng, 4, () => randomHero(rng, rng.pick(everyId(CHARS)), lvl), 1)
  const foe = (): string => {
    const id = rng.pick(Object.keys(ENEMIES))
    return rng.chance(0.1) ? id : `${id}:${Math.max(1, lvl + rng.int(9) - 4)}`
  }
  const buff = () => ({
    s: rng.pick(['atkP', 'spdP', 'dr', 'vuln'] as const),
    v: rng() - 0.3,
    turns: 1 + rng.int(5),
    name: 'Приказ',
  })
  const waves = some(rng, 3, () => some(rng, 5, foe, rng.chance(0.02) ? 0 : 1), 1)
  return {
    party,
    seed,
    lvl,
    waves,
    boss: rng.chance(0.2),
    noFlee: rng.chance(0.5),
    noContact: rng.chance(0.2),
    rumorKind: rng.chance(0.2),
    ambush: rng.pick([null, null, 'enemy', 'player'] as const),
    leader: rng.int(5) - 1,
    ...(rng.chance(0.2) && { sp: rng.int(6) }),
    techs: some(rng, 3, () => {
      const { charId } = rng.pick(party)
      return { charId, fx: rng.chance(0.9) ? CHARS[charId].tech.fx : 'nothing' }
    }),
    nextAtk: rng.chance(0.1) ? 0.2 : 0,
    nextCrit: rng.chance(0.1) ? 0.2 : 0,
    foeHp: rng.pick([1, 1, 0.2, 3]),
    foeAtk: rng.pick([1, 1, 0.2, 3]),
    endAt: rng.chance(0.1) ? 0.3 : 0,
    hpStart: rng.chance(0.1) ? 0.5 : 0,
    allyBuff: rng.chance(0.1) ? some(rng, 2, buff) : null,
    field: rng.chance(0.1)
      ? { name: 'Барьер', n: 'Шок', m: 0.5, e: rng.pick(ELEMENT_KEYS), at: [1, 2, 5], lines: ['Страх'] }
      : null,
    quov: randomRun(seed),
    vusk: randomStage(seed),
    range: randomRange(seed, waves),
    ...randomTale(seed, lvl),
  }
}

/** Passives of cones, to be worn with numbers that no cone has. */
const PASSIVES = Object.entries(CONES).map(([id, { fx }]) => ({ id, fx }))

const numbers = (u: BattleUnit): number[] => [
  ...[u.hp, u.maxHp, u.energy, u.av, u.shield, u.shieldT, u.frozenDmg, u.taunt, u.tough, u.patIdx, u.turnsTaken],
  ...Object.values(u.base),
  ...u.buffs.flatMap(({ v, turns, hot = 0 }) => [v, turns, hot]),
  ...u.dots.flatMap(({ dmg, turns, stacks }) => [dmg, turns, stacks]),
  ...Object.values(u.flags).filter((value) => typeof value === 'number'),
]

const within = (v: number, least: number, most: number): boolean => v >= least && v <= most

/** What is wrong with a battle as it stands. */
export function faultOf(battle: Battle): string | undefined {
  for (const u of [...battle.allies, ...battle.enemies, ...battle.summons]) {
    const who = `${u.side} ${u.id}`
    if (!numbers(u).every(Number.isFinite)) return `${who} has something that is no number: ${numbers(u)}`
    if (!within(u.hp, 0, u.maxHp) || !Number.isInteger(u.hp)) return `${who} has ${u.hp} of ${u.maxHp} hit points`
    if (!within(u.energy, 0, u.maxEnergy)) return `${who} has ${u.energy} of ${u.maxEnergy} energy`
    if (!within(u.tough, 0, u.maxTough) || u.shield < 0 || u.av < 0) return `${who}: ${u.tough}, ${u.shield}, ${u.av}`
    if (u.hp <= 0 && !u.dead && !u.gone) return `${who} stands without health`
  }
  if (!within(battle.sp, 0, battle.spMax)) return `${battle.sp} skill points`
  if (battle.over !== (battle.phase === 'over') || battle.over !== !!battle.result) return `half over: ${battle.phase}`
  if (battle.phase === 'input' && !alive(battle.current)) return 'a command is awaited from nobody'
  if (battle.acting) return `${battle.acting.id} is still acting`
  return undefined
}

export const eventFault = (events: readonly BattleEvent[]): string | undefined => {
  for (const event of events) {
    for (const [key, value] of Object.entries(event)) {
      if (typeof value === 'number' && !Number.isFinite(value)) return `the event ${event.t} has ${value} for ${key}`
      if (typeof value === 'string' && /undefined|NaN|null/.test(value)) return `the event ${event.t} says "${value}"`
    }
  }
  return undefined
}

/** Everything that a preview may not touch. */
const imprint = (battle: Battle): string =>
  [...battle.allies, ...battle.enemies, ...battle.summons].map(numbers).join() + battle.rng.state() + battle.sp + battle.ev.length

/** A change that the training range lets the player make. */
function randomEdit(battle: Battle, rng: Random): void {
  const foe = rng.pick(battle.living)
  switch (rng.int(foe ? 8 : 4)) {
    case 0:
      return rangeEditEnergy(battle)
    case 1:
      return rangeEditSp(battle)
    case 2:
      return rangeEditHeal(battle)
    case 3:
      return rng.chance(0.2) ? rangeEditWave(battle) : undefined
    case 4:
      return rangeEditHp(battle, foe, rng.pick([0, 0.5]))
    case 5:
      return void rangeEditBreak(battle, foe)
    case 6:
      return rangeEditSkill(battle, foe, rng.int(foe.data.skills.length))
    default:
      return rangeEditNow(battle, foe)
  }
}

/** One command, often a wrong one. */
export function randomCommand(battle: Battle, rng: Random): void {
  if (battle.quov && battle.round % 4 === 0) resonate(battle)
  if (battle.opts.range && battle.phase === 'input' && rng.chance(0.3)) {
    randomEdit(battle, rng)
    return
  }
  const { allies, enemies, summons, current } = battle
  const target = rng.pick([null, undefined, ...allies, ...enemies, ...summons])
  const ally = rng.pick(allies)
  switch (rng.int(12)) {
    case 0:
      tryToTalk(battle, rng.int(5) - 1, target)
      return
    case 1:
      if (rng.chance(0.02)) flee(battle)
      return
    case 2:
      useFusion(battle, rng.pick([...Object.keys(FUSIONS), 'nothing']), target)
      return
    case 3:
      setSkill(battle, ally, rng.int(9) - 4)
      return
    case 4:
    case 5:
      battle.ult(rng.pick([ally, rng.pick(enemies) ?? ally]), target)
      return
    case 6: {
      const before = imprint(battle)
      preview(battle, rng.pick(['basic', 'skill', 'ult'] as const), target, rng.pick([current, ally]))
      if (imprint(battle) !== before) throw new Error('a preview changed the battle')
      return
    }
    case 7:
      autoStep(battle)
      return
    default:
      battle.act(rng.pick(['basic', 'skill'] as const), target)
  }
}

/** A battle that neither side can win is given up after so many decisions, or rounds in which the party can decide little. */
const ENOUGH = 1500
const ENDLESS = 20_000
/** So many decisions at most without a turn for anybody. */
const STUCK = 40

/** Fights the random battle of this number to its end and returns what happened, or throws what went wrong. `look` sees it in between. */
export function randomBattle(seed: number, look?: (battle: Battle) => void): BattleEvent[] {
  const rng = makeRandom(seed)
  const options = randomOptions(rng, seed)
  const given = JSON.stringify(options)
  const battle = new Battle(options)
  battle.script = randomScript(battle, seed)
  for (const u of battle.allies) {
    if (!u.cone && rng.chance(0.6))
      u.cone = { ...rng.pick(PASSIVES), p: some(rng, 5, () => (rng.chance(0.5) ? rng() : 1 + rng.int(3)), 5) }
  }
  const book = battle.opts.range && keepBook(battle, null)
  const all: BattleEvent[] = []
  const check = (events: BattleEvent[]) => {
    const fault = eventFault(events) ?? faultOf(battle)
    if (fault) throw new Error(fault)
    look?.(battle)
    all.push(...events)
  }
  try {
    check(battle.start())
    // First anybody's commands, then auto-battle to the end.
    const free = rng.int(60)
    let last = { n: 0, round: battle.round }
    for (let n = 0; !battle.over; n++) {
      if (battle.round !== last.round) last = { n, round: battle.round }
      else if (n > free + STUCK && n > last.n + STUCK) throw new Error(`nobody gets a turn any more: ${battle.phase}`)
      if (n > ENOUGH || battle.round > ENDLESS) decideBattle(battle, false)
      else if (n < free) randomCommand(battle, rng)
      else if (!autoStep(battle) && !battle.over) throw new Error(`auto-battle does not know what to do in ${battle.phase}`)
      check(battle.drain())
    }
    const dealt = [...(book?.heroes.values() ?? [])].reduce((sum, { dmg }) => sum + dmg, 0)
    if (book && dealt !== book.total) throw new Error(`the heroes dealt ${dealt} of ${book.total}`)
    if (JSON.stringify(options) !== given) throw new Error('the battle changed its options')
    if (battle.act('basic') || flee(battle) || battle.ult(battle.allies[0]) || battle.ev.length)
      throw new Error('it goes on after its end')
  } catch (error) {
    throw new Error(`Battle ${seed}: ${error instanceof Error ? error.message : error}`, { cause: error })
  }
  return all
}
