/*
 * Plays the boss phases out in small fights and checks what each leaves behind. A test sets up one
 * phase with `phase`, moves the boss's health with `cut` and `strike`, and gives it turns through
 * `enemyTurn`; the rules hooked into the fight do the rest. Results are read from the flags and
 * charge of the foe, from the list of the living, and from the events of the battle, which are
 * drained before a turn when that turn alone is to be counted.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { doBreak } from '../../../battle/abilities/breaks.ts'
import type { Battle } from '../../../battle/battle.ts'
import { protoCore } from '../../../battle/foe-kits/golem.ts'
import { enemyTurn } from '../../../battle/foes/foes.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { yurmGo } from '../run/choices.ts'
import { OPPONENTS, PHASE_FX } from '../tables/rivals.ts'
import { heard, type TestFight, useFoes, yurmFight } from '../test-fight.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'

useFoes()

/**
 * The phase belongs to wave 0, the one a fight starts with. A spec in `more` is spread last and
 * wins over the boss defaults.
 */
const phase = (fx: string, foes: readonly string[], more: TestFight = {}) =>
  yurmFight({ foes, ...more, spec: { kind: 'boss', phaseFx: [fx], ...more.spec } })

/**
 * Sets health without a blow, so no rule for being hurt runs. It lifts a boss back above half for
 * a second crossing.
 */
const cut = (u: BattleUnit, to: number): void => {
  u.hp = u.maxHp * to
}

/** A blow of the party for so much of the foe's health. */
const strike = (battle: Battle, foe: BattleUnit, share: number, src = battle.allies[0]): number =>
  battle.hit(src, foe, 0, { raw: foe.maxHp * share })

const ids = ({ living }: Battle): string[] => living.map(({ id }) => id)

test('every foe of every rival exists and every phase has its text', () => {
  const named = Object.values(OPPONENTS).flatMap(({ boss, elite, normal, phases }) => [
    boss!,
    ...elite,
    ...normal,
    ...phases.flat(),
  ])
  // Of all the ids named, dunn is the one without an entry among the foes; another unknown id
  // fails here.
  expect([...new Set(named)].filter((id) => !ENEMIES[id])).toEqual(['dunn'])
  const fx = Object.values(OPPONENTS).flatMap((opp) => opp.fx.filter((key) => key !== null))
  expect(fx.filter((key) => !PHASE_FX[key]?.text)).toEqual([])
  const planned = [PHASE_FX.antimatter.name, PHASE_FX.doom.name]
  // A boss finds its planned move by comparing the skill's name with that of the phase. Were they
  // to differ, it would quietly keep its usual move, so both names are checked here.
  expect(ENEMIES.kashtorn.skills.filter(({ n, t }) => planned.includes(n) && t === 'charge')).toHaveLength(2)
})

test('the big piggy bank waits at the last reward, and is booked as a plain one that brings no ore but its own', () => {
  const { game, run } = testRun()
  run.strats = [{ id: 'bounty', q: 'g', plane: 0, at: 0 }]
  goTo(game, run, 'reward', 2)
  stand(run, 'on', 'hook')
  yurmGo(game)
  const { big, waves } = game.battle!.yurm!
  expect([big, waves[0][1]]).toEqual([1, 'dazazar_big:60'])
  // Nobody fights here: the kill is written in by hand, and the end of the fight has to turn the
  // big id into the plain one.
  game.battle!.yurmKills.push('dazazar_big')
  const { fight } = run
  const out = endFight(game, true)!
  expect([fight!.kills, out.ores, out.bondLines]).toEqual([['dazazar'], [], [expect.stringContaining('Охота на крупных')]])
})

test('the third turn of a bombing boss ends with twelve blows, and the lost defence adds up', () => {
  const { battle, foe, u } = phase('bombard', ['y_boss'], { on: [{ id: 'hook', stats: { hp: 1e9 } }] })
  // The hero's billion health keeps the fight going through two volleys, on turns 3 and 6.
  const volleys = Array.from({ length: 6 }, () => {
    battle.drain()
    enemyTurn(battle, foe)
    return heard(battle, 'dmg').filter(({ src, e }) => src === foe && e === 'fire').length
  })
  expect(volleys).toEqual([0, 0, 12, 0, 0, 12])
  // Each volley pushes a debuff of its own instead of renewing the last, so two volleys leave two.
  expect(u.buffs.filter(({ name }) => name === PHASE_FX.bombard.name)).toHaveLength(2)
})

test('Tresodrun calls his hands once, no more than there is room for, and acts next', () => {
  const { battle, foe } = phase('hand', ['y_boss', 'y_post', 'y_post'])
  // From 100% to 55%: half isn't crossed yet, so nobody comes.
  strike(battle, foe, 0.45)
  expect(ids(battle)).toHaveLength(3)
  // From 55% to 45% crosses half. With three foes standing, a field of five has room for two
  // hands, and av 0 puts the boss next in line.
  strike(battle, foe, 0.1)
  expect([ids(battle).slice(3), foe.av]).toEqual([['tresodrun_hand', 'tresodrun_hand'], 0])
  battle.living[4].dead = true
  // One hand is gone and half is crossed again, from 60% to 40%. There is room, but the flag of
  // the first call stays set, so four remain.
  cut(foe, 0.6)
  strike(battle, foe, 0.2)
  expect(ids(battle)).toHaveLength(4)
})

test('Kashtorn writes somebody off every third turn; help comes once the blow has fallen', () => {
  const { battle, foe } = phase('doom', ['kashtorn'], { on: [{ id: 'hook', stats: { hp: 1e9 } }] })
  // A pattern of move 0 alone keeps other charges out of the count. The data is copied, so the row
  // it came from keeps its own pattern.
  Object.assign(foe, { data: { ...foe.data, pat: [0] } })
  const seen = Array.from({ length: 4 }, () => {
    enemyTurn(battle, foe)
    return [foe.charging, battle.living.length]
  })
  // Turn 3 readies the charge, turn 4 lets it go. The newcomer is spawned after that turn, when
  // the boss had a charge before it and has none left.
  expect(seen).toEqual([
    [null, 1],
    [null, 1],
    [5, 1],
    [null, 2],
  ])
})

test('antimatter attracts one beast', () => {
  const { battle, foe } = phase('antimatter', ['kashtorn'], { on: [{ id: 'hook', stats: { hp: 1e9 } }] })
  Object.assign(foe, { data: { ...foe.data, pat: [0] } })
  // Charges begin on turns 3 and 6. The beast comes with the first; the second finds the flag set,
  // though there is room.
  for (let n = 0; n < 6; n++) enemyTurn(battle, foe)
  expect([ids(battle), foe.charging]).toEqual([['kashtorn', 'trampler'], 2])
})

test('Taizeth outlives his term, and his family is what keeps him going', () => {
  const { battle, foe } = phase('gene', ['taizeth'])
  const stingers = battle.living.slice(1)
  expect(stingers.map(({ id }) => id)).toEqual(['shobail', 'skuglitem', 'shobail', 'skuglitem'])
  // Three of four fall and the boss holds: the check looks for any living relative.
  for (const sting of stingers.slice(1)) strike(battle, sting, 1)
  expect(foe.broken).toBe(false)
  const before = foe.av
  strike(battle, stingers[0], 1)
  // The last death breaks him and pushes his next turn back by two more base turns at his speed.
  expect([foe.broken, foe.av > before + 120]).toEqual([true, true])
  // His count of turns starts at -999, so ten turns don't bring him to the end of his term.
  for (let n = 0; n < 10; n++) enemyTurn(battle, foe)
  expect(foe.gone).toBe(false)
})

test('the repaired Trirasom buries everybody two turns after she was half beaten, once', () => {
  const { battle, foe } = phase('wrath', ['trirasom_x'], { on: [{ id: 'hook', stats: { hp: 1e9 } }] })
  const avalanche = () => {
    battle.drain()
    enemyTurn(battle, foe)
    return heard(battle, 'act').some(({ name }) => name === PHASE_FX.cascade.name)
  }
  expect(avalanche()).toBe(false)
  cut(foe, 0.6)
  strike(battle, foe, 0.2)
  // The blow sets a countdown of 2, lowered at the end of each of her turns: 2 to 1 is silent, 1
  // to 0 brings the ice, and at 0 it no longer runs.
  expect([avalanche(), avalanche(), avalanche()]).toEqual([false, true, false])
  cut(foe, 0.6)
  strike(battle, foe, 0.2)
  expect([avalanche(), avalanche()]).toEqual([false, false])
})

test('lotuses of thunder strike while their lady holds on to somebody', () => {
  const { battle, foe } = phase('havoc', ['thequenes_x', 'lotus_sh', 'lotus_ga'], { on: [{ id: 'hook', stats: { hp: 1e9 } }] })
  const strikes = (pat: number): number => {
    // Move 1 is the one that takes hold of a hero. The lotuses answer after their lady's turn, if
    // she has a target locked by then.
    Object.assign(foe, { data: { ...foe.data, pat: [pat] } })
    battle.drain()
    enemyTurn(battle, foe)
    return heard(battle, 'act').filter(({ u, name }) => u.id === 'lotus_sh' && name === PHASE_FX.havoc.name).length
  }
  expect([strikes(0), strikes(1), strikes(0)]).toEqual([0, 1, 0])
})

test('a barrier lets a third through and falls at the third break, or to Zibek', () => {
  const { battle, foe, u, ally } = phase('barrier', ['ks_proto'], { on: ['hook', 'zibek'] })
  // 1000 raw at a share of 0.3 leaves 300; once the barrier is down, the same blow does the full
  // 1000.
  expect(battle.hit(u, foe, 0, { raw: 1000 })).toBe(300)
  for (const up of [true, true, false]) {
    doBreak(battle, u, foe, 'fire')
    expect(foe.flags.barrier).toBe(up)
  }
  expect(battle.hit(u, foe, 0, { raw: 1000 })).toBe(1000)
  // Put back by hand, to show that a blow of Zibek's needs no breaks: even 1 raw brings it down,
  // with one line of speech.
  foe.flags.barrier = true
  battle.drain()
  battle.hit(ally, foe, 0, { raw: 1 })
  expect([foe.flags.barrier, heard(battle, 'text').length]).toEqual([false, 1])
})

test('an open core overheats at every third action and can be robbed once', () => {
  const { battle, foe, u } = phase('core', ['ks_proto'], { on: [{ id: 'hook', stats: { hp: 1e9 } }] })
  const overheats = Array.from({ length: 6 }, () => {
    battle.drain()
    enemyTurn(battle, foe)
    return heard(battle, 'act').some(({ name }) => name === 'Перегрев ядра')
  })
  // The countdown starts at 3 and returns to 3 after overheating, not to the value the common
  // golem rules use.
  expect(overheats).toEqual([false, false, true, false, false, true])
  // The first theft costs a quarter of full health and the second nothing; two paid thefts would
  // leave 0.5.
  expect([protoCore(battle, u, foe), protoCore(battle, u, foe), foe.hp / foe.maxHp]).toEqual([
    false,
    false,
    expect.closeTo(0.75, 3),
  ])
  expect(phase('legs', ['ks_proto']).foe.flags).toMatchObject({ barrier: false, legs: true })
})

test('those who join a wave are told of after it', () => {
  const { battle, foe } = yurmFight({ waves: [['y_frail'], ['taizeth']], spec: { kind: 'boss', phaseFx: [null, 'gene'] } })
  strike(battle, foe, 1)
  // The cleanup clears the dead and brings the second wave, whose boss calls his family as it
  // starts.
  battle.cleanup()
  const told = battle.drain().map(({ t }) => t)
  expect(told.indexOf('summon')).toBeGreaterThan(told.indexOf('wave'))
})
