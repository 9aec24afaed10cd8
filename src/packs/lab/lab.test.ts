/*
 * Checks the rules of the two test heroes and their cones by playing small fights and reading
 * flags, energy, health and damage events. The fight helper returns the battle with its first two
 * heroes as u and ally, the foes as foes, and the first of them as post. Most tests set the state
 * by hand, act once or twice and compare whole lists, so a stray hit on a neighbour fails them
 * too. Reading the events also uses them up, and that is why several tests drain the battle before
 * the action they measure.
 */
import { describe, expect, test } from 'vitest'
import '../../rules.ts'
import { dmgCalc } from '../../battle/abilities/damage.ts'
import type { Battle } from '../../battle/battle.ts'
import type { ActionKind } from '../../battle/hit-options.ts'
import { buff, events, fight, gifted, hero, useDummies } from '../../battle/test-fights.ts'
import { afterAction } from '../../battle/turns/after.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { heroesOf } from '../pack.ts'
import { rebozhyxFollow } from './rebozhyx/rules.ts'

useDummies()

const posts = (count: number): string[] => Array(count).fill('t_post')
const stacks = (foes: BattleUnit[]) => foes.map(({ flags }) => flags.interpreted)
const wearing = (charId: string, id: string) => hero(charId, { cone: { id, sup: 1 } })

/**
 * Writes the stacks straight into the flags, past the cap and the lpAnswer count, and replaces
 * what the start of the wave has dealt out. Give one count per foe, or the rest become undefined.
 */
function note(foes: BattleUnit[], counts: number[]): void {
  for (const [i, foe] of foes.entries()) foe.flags.interpreted = counts[i]
}

/** How often each foe was hit since the last look, by hits of this label. */
function blows(battle: Battle, label?: string): number[] {
  // Without a label this counts just the hits that have none, not every hit. The zone's answers
  // and follow-ups carry labels and stay out of such a count.
  const hits = events(battle, 'dmg').filter((hit) => hit.label === label)
  return battle.enemies.map((foe) => hits.filter(({ u }) => u === foe).length)
}

test('lookups find the test heroes, lists do not', () => {
  // CHARS[id] finds the hero although Object.keys leaves the id out. Code that walks the keys
  // therefore passes the test heroes by, while a fight can still name them.
  expect(heroesOf('lab').map((id) => [CHARS[id].rarity, Object.keys(CHARS).includes(id)])).toEqual([
    [5, false],
    [5, false],
  ])
})

describe('loplas', () => {
  test('each wave begins with a note on everybody and 25 more on one', () => {
    const { battle, u, post } = fight([gifted('loplas', ['a6'])], [], { enemies: undefined, waves: [posts(1), posts(3)] })
    expect(stacks([post])).toEqual([26])
    // One point of health lets the basic attack end the wave. Nobody is left to inherit the 26
    // notes, so they don't reach the second wave.
    post.hp = 1
    battle.act('basic', post)
    // Who gets the 25 is drawn at random, hence the sort. With a6 each added stack is counted: 1 +
    // 25 in the first wave and 3 + 25 in the second make 54.
    expect([stacks(battle.living).sort(), u.flags.lpAnswer]).toEqual([[1, 1, 26], 54])
  })

  test('the waves of her skill widen, and Inspiration adds a hit on all that spends the notes', () => {
    const { battle, u, post, foes } = fight(['loplas'], posts(4))
    note(foes, [10, 2, 3, 4])
    battle.act('skill', post)
    // The target is hit by all three waves, its neighbour by two and the next foe by one, while
    // the fourth is out of reach. The target also gains one stack, from 10 to 11.
    expect([blows(battle), stacks(foes)]).toEqual([
      [3, 2, 1, 0],
      [11, 2, 3, 4],
    ])
    u.flags.lpInsp = 1
    battle.act('skill', post)
    // The extra hit on all raises each count by one. Only the target's notes are spent, down to 1,
    // and the Inspiration is used up.
    expect([blows(battle), stacks(foes), u.flags.lpInsp]).toEqual([[4, 3, 2, 1], [1, 2, 3, 4], 0])
  })

  // The skill adds a stack before the notes count, so 9 is worth 10 and the first row comes to 2.8
  // + 0.8 = 3.6. At eidolon 1 a neighbour with 30 lifts the counted stacks to 25, one with 4 to
  // 15, and 15 remain either way. The a2 row starts at 41 to reach the cap of 42, and keeps 2
  // instead of 1 because a2 notes the attack once more.
  test.each([
    // Bonus abilities, eidolon, stacks of the target and of its neighbour: all multipliers on the target, and what it keeps.
    [[], 0, [9, 30], 2.8 + 0.08 * 10, 1],
    [[], 1, [9, 30], 2.8 + 0.08 * 25, 15],
    [[], 1, [9, 4], 2.8 + 0.08 * 15, 15],
    [['a2'], 0, [41, 0], 1.5 * (2.8 + 0.08 * 42), 2],
  ])('the enhanced skill with %j at eidolon %i on %j', (on, eid, counts, m, kept) => {
    const { battle, u, post, foes } = fight([gifted('loplas', on, eid)], posts(2))
    note(foes, counts)
    u.flags.lpInsp = 1
    u.base.atk = 1000
    // The damage of a multiplier of 1, taken before the skill can change anything but after the
    // ATK is set. Dividing the lost health by it gives the sum of all multipliers. The high ATK
    // keeps rounding well inside the tolerance of 0.05.
    const unit = dmgCalc(battle, u, post, 1, {}, false)
    battle.act('skill', post)
    expect((post.maxHp - post.hp) / unit).toBeCloseTo(m, 1)
    expect(post.flags.interpreted).toBe(kept)
  })

  test('the notes of a fallen foe go to the elite, and so do the highest at her ultimate', () => {
    const { battle, u, post, foes } = fight(['loplas'], posts(4))
    // The data is copied before it is marked, so that other foes with the same data don't turn
    // elite as well.
    foes[3].data = { ...foes[3].data, elite: true }
    note(foes, [20, 5, 40, 3])
    battle.hit(u, post, 0, { raw: post.hp })
    // The elite is preferred as heir: 3 + 20 = 23, although another foe has 40.
    expect(stacks(foes)).toEqual([0, 5, 40, 23])
    battle.ult(u)
    // The living hold 5, 40 and 23. Sorted, 40 goes to the elite, then 23 and 5 to the others in
    // their order; the fallen one stays at 0.
    expect([stacks(foes), u.flags.lpInsp]).toEqual([[0, 23, 5, 40], 1])
  })

  test('she notes the attack of a friend of her Path, and is paid for three foes at least', () => {
    const { battle, ally, post } = fight(['kaiskyn', { ...gifted('loplas', ['a2', 'a4']), energy: 0 }])
    battle.act('basic', post)
    // The single foe has 26 from the start of the wave, a2 adds 1, and a4 adds 3 because the
    // attacker shares her Path. One foe was hit, but two of the Path in the party raise the count
    // to 3, at 3 energy each.
    expect([post.flags.interpreted, ally.energy]).toEqual([26 + 1 + 3, 9])
  })

  test.each([
    ['loplas', 1],
    ['kaiskyn', 0],
  ])('her cone on %s returns %i skill points', (charId, points) => {
    // Both heroes are of the same Path and wear the same cone, so the difference lies in the
    // wearer herself.
    const { battle, u } = fight([wearing(charId, 'davezovade')])
    const { sp } = battle
    battle.ult(u)
    expect(battle.sp - sp).toBe(points)
  })
})

describe('rebozhyx', () => {
  const BUSY = 'У Ребожикс столько дел'

  test('her basic attack reaches the neighbours', () => {
    const { battle, post } = fight(['rebozhyx'], posts(3))
    battle.act('basic', post)
    expect(blows(battle)).toEqual([1, 1, 0])
  })

  test('the Consecration of her technique is gone as her third turn begins', () => {
    const { battle, ally, post } = fight(['rebozhyx', 'dashas'], posts(1), {
      techs: [{ charId: 'rebozhyx', fx: 'rebozhyxTech' }],
    })
    // Each pass looks at the buff first and then plays one basic attack for each of the two
    // heroes, which is a full round. The three values are thus those at the start of her first,
    // second and third turn.
    const seen = Array.from({ length: 3 }, () => {
      const v = buff(ally, 'Освящение')?.v
      battle.act('basic', post)
      battle.act('basic', post)
      return v
    })
    expect(seen).toEqual([0.24, 0.24, undefined])
  })

  test.each([
    [0, 4],
    [2, 5],
  ])('at eidolon %i the zone answers an attack on four with %i hits on the healthiest', (eid, count) => {
    const { battle, ally, post, foes } = fight(['tiboth', gifted('rebozhyx', [], eid)], posts(4))
    battle.ult(ally)
    // Filled up after the ultimate, so that this foe is the healthiest when the zone picks its
    // target. The drain then removes the events of the ultimate itself.
    foes[2].hp = foes[2].maxHp
    battle.drain()
    battle.act('skill', post)
    expect(blows(battle, 'Зона')).toEqual([0, 0, count, 0])
  })

  test('the true damage of her first eidolon is a share of the whole attack', () => {
    const { battle, ally, post } = fight(['tiboth', gifted('rebozhyx', [], 1)], posts(2))
    battle.ult(ally)
    battle.drain()
    battle.act('skill', post)
    const hits = events(battle, 'dmg')
    // Labelled hits, such as the zone's, are left out of the sum. The true damage must be the last
    // event and equal 24% of the rest, rounded once for the whole attack.
    const attack = hits.reduce((sum, { v, label }) => (label ? sum : sum + v), 0)
    expect(hits.at(-1)).toMatchObject({ label: 'Истинный урон', v: Math.round(0.24 * attack) })
  })

  test('a follow-up counts for the attack in which it comes, and no attack reads the tally of another', () => {
    const { battle, u, ally, post } = fight(['tiboth', gifted('rebozhyx', [], 1)], posts(2))
    battle.ult(ally)
    // Plays one basic action by hand: begin, an optional hit of 100, then the aftermath that gives
    // the answers. Without a kind the action lands no hit, though post is still passed as its
    // target.
    const trueDmg = (kind?: ActionKind): number[] => {
      battle.drain()
      battle.beginAction(u, 'basic')
      if (kind) battle.hit(u, post, 0, { raw: 100, kind })
      afterAction(battle, u, 'basic', new Set([post]))
      // What strikes later is in no answer.
      battle.hit(u, post, 0, { raw: 50 })
      return events(battle, 'dmg').flatMap(({ label, v }) => (label === 'Истинный урон' ? v : []))
    }
    // 24% of 100 is 24. A follow-up is answered on its own and again as part of the basic attack
    // around it, hence two. The empty action runs last, so that a leak of the late 50 from the
    // calls before it would show up as 12.
    expect([trueDmg('basic'), trueDmg('follow'), trueDmg()]).toEqual([[24], [24, 24], []])
  })

  test('she answers the ultimate of each friend once between two of her own', () => {
    const { battle, u, ally } = fight(['rebozhyx', 'tiboth'])
    // Energy is refilled each time, or the second ultimate could not be cast. Only her own
    // ultimate, the third here, renews her answer, and it brings no follow-up itself.
    const answers = [ally, ally, u, ally].map((who) => {
      who.energy = who.maxEnergy
      battle.ult(who)
      return blows(battle, BUSY)[0]
    })
    expect(answers).toEqual([1, 0, 0, 1])
  })

  test('all her gifts end when she falls', () => {
    const { battle, u, ally, post } = fight([gifted('rebozhyx', ['a4']), 'dashas'])
    const plain = dmgCalc(battle, ally, post, 10, {}, false)
    battle.ult(u)
    battle.act('skill', u)
    expect(u.maxHp).toBe(1180)
    expect(dmgCalc(battle, ally, post, 10, {}, false)).toBeGreaterThan(1.3 * plain)
    battle.hit(post, u, 0, { raw: 9999 })
    // Exact equality with the value from before her ultimate shows that no part of her buffs is
    // left behind. Her own maximum health drops back from 1180 to 1000 as well.
    expect([u.maxHp, dmgCalc(battle, ally, post, 10, {}, false)]).toEqual([1000, plain])
  })

  test('her cone pays once for a follow-up on many', () => {
    const { battle, u } = fight([{ ...wearing('rebozhyx', 'zader'), energy: 0 }], posts(3))
    rebozhyxFollow(battle, u)
    // Energy starts at 0, so the result is the bare sum, 38. Paying any part once per foe would
    // exceed it, as three are hit.
    expect(u.energy).toBe(21 + 12 + 5)
  })

  test('Presage lasts until that of its last wearer ends', () => {
    // Both wearers are the same hero, so the second gets a key of her own to be told apart.
    const { battle, u, ally, post } = fight([wearing('rebozhyx', 'zader'), { ...wearing('rebozhyx', 'zader'), key: 'twin' }])
    battle.act('basic', post)
    battle.act('basic', post)
    // After one basic attack each, the first wearer's own Presage is over while the twin's still
    // has 1 left. The buff stays on both until that one ends with the third attack.
    expect([u.flags.tfPresage, ally.flags.tfPresage, buff(u, 'Предсказание')?.v]).toEqual([0, 1, 0.48])
    battle.act('basic', post)
    expect(buff(u, 'Предсказание')).toBeUndefined()
  })
})
