/*
 * Checks traces from the tree and its prices, through paying for a step, to the levels that a
 * battle receives, and also the loot that supplies the materials and the texts that show scaled
 * numbers. Tests that need a player make a new one with `playerWith`, with a fixed seed and a
 * clock at 0, so they share no game state. The tables are the game's own, so a change of balance
 * can change the expected numbers. `rules.ts` is imported only for what it does on load.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CALYX } from '../../core/content/calyx.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ITEMS } from '../../core/content/items.ts'
import { TRACES } from '../../core/content/traces.ts'
import { percent, traceScaleText } from '../../core/trace-texts.ts'
import { addItem } from '../rewards/give.ts'
import { secondPathOpen, setPath } from '../roster/heroes.ts'
import { traceDescribeAb } from './describe.ts'
import { kitGrowth } from './kit-growth.ts'
import { playerWith } from './test-growth.ts'
import { traceNodes } from './trace-tree.ts'
import { autoTraces, traceNode, traceOf, traceSpec, useShadow } from './traces.ts'

// `grobrax_p` is left out because it is a second kit of `grobrax` and not a hero of the roster.
// The 18 nodes are four abilities, the technique, three bonuses and ten stats. Tears must stay at
// 999: with enough Path materials none may be spent.
test('every tree can be bought to its last node', () => {
  for (const key of Object.keys(CHARS).filter((kit) => kit !== 'grobrax_p')) {
    const game = playerWith(Object.fromEntries(Object.keys(ITEMS).map((id) => [id, 999])))
    game.state.credits = 1e7
    game.state.roster[key] = { ...game.state.roster.dashas, lvl: 80, asc: 6 }
    autoTraces(game, key)
    const open = traceNodes(key).filter(({ id }) => traceNode(game, key, id)?.why !== 'max')
    expect([traceNodes(key).length, open, game.state.inv.items.tears], key).toEqual([18, [], 999])
  }
})

test.each([
  ['loplas', 'iceP 0.032 atkP 0.04 iceP 0.032 spd 2 iceP 0.048 atkP 0.06 iceP 0.048 spd 3 atkP 0.08 iceP 0.064', 'echo_doom'],
  [
    'rebozhyx',
    'critD 0.053 critR 0.027 critD 0.053 hpP 0.04 critD 0.08 critR 0.04 critD 0.08 hpP 0.06 critR 0.053 critD 0.107',
    'echo_borehole',
  ],
])('the test heroine %s has a tree and materials of her own', (kit, tree, echo) => {
  // The string lists the stats in node order, `s1` to `s10`, so it also guards the ids that
  // records keep.
  const { stats, mats } = kitGrowth(kit)
  expect(stats.map(([stat, value]) => `${stat} ${value}`).join(' ')).toBe(tree)
  expect(mats.slice(1)).toEqual(['scion', echo])
})

// The cases follow the order in which `traceNode` asks: gate, previous node, credits, materials.
// Skill level 2 has gate 20, which level 20 passes only with `asc` 1. Gate 75 lies beyond the last
// phase at 70, so there the level itself decides.
test.each([
  ['a gate opens with the phase', { lvl: 20, asc: 0 }, 'skill', 'lvl'],
  ['then materials count', { lvl: 20, asc: 1 }, 'skill', 'mats'],
  ['the last gates ask for the level', { lvl: 74, asc: 6 }, 's9', 'lvl'],
  ['a node waits for the one before', { lvl: 75, asc: 6 }, 's9', 'pre'],
  ['the technique is always there', {}, 'tech', 'max'],
])('%s', (_name, hero, node, why) => {
  expect(traceNode(playerWith({}, hero), 'dashas', node)?.why).toBe(why)
})

// `a2` costs three `glaiqua1` and one echo here. One `glaiqua1` is held, so two tears are needed
// at one tear each, and one tear is too few. With three the step is paid and one is left.
test('tears stand in for the Path materials that are short', () => {
  const game = playerWith({ glaiqua1: 1, echo_doom: 1, tears: 1 }, { lvl: 30, asc: 2 })
  expect(traceNode(game, 'dashas', 'a2')).toMatchObject({ tears: 2, why: 'mats' })
  addItem(game, 'tears', 2)
  expect([game.trace('dashas', 'a2'), game.state.inv.items]).toEqual([true, { tears: 1 }])
})

// Three eidolons add 2 to skill and talent. Floor 20 is below level 30 and changes nothing. Floor
// 50 lends basic 4 and the others 6; the larger of own and lent counts first, then the eidolons,
// so skill is 6 + 2 = 8 and ult max(3, 6) = 6.
test('a battle gets what is raised, what eidolons add, and no less than its floor', () => {
  const game = playerWith({}, { lvl: 30, asc: 2, eid: 3 })
  traceOf(game, 'dashas').lv.ult = 3
  expect(traceSpec(game, 'dashas', 20)).toEqual({ basic: 1, skill: 3, ult: 3, talent: 3, on: [] })
  expect(traceSpec(game, 'dashas', 50)).toEqual({
    basic: 4,
    skill: 8,
    ult: 6,
    talent: 8,
    on: ['a2', 'a4', 's1', 's2', 's3', 's4', 's5'],
  })
})

test('each Path of the hero has its own traces and its own shadow', () => {
  const game = playerWith({ shadow_glaiqua: 7 })
  traceOf(game, 'grobrax').lv.skill = 2
  // Seven tries with seven shadows: the seventh is refused at six eidolons and keeps its shadow.
  // They are counted in `eidBy` while the other Path is active, so `eid` stays 0 until `setPath`.
  expect(Array.from({ length: 7 }, () => useShadow(game, 'shadow_glaiqua')).filter(Boolean)).toHaveLength(6)
  expect([game.state.roster.grobrax.eid, game.state.inv.items]).toEqual([0, { shadow_glaiqua: 1 }])
  // The Path itself comes with the story.
  expect(secondPathOpen(game)).toBe(false)
  setPath(game, 'grobrax_p')
  expect([game.state.roster.grobrax.eid, traceOf(game, 'grobrax').lv.skill]).toEqual([6, 1])
})

test('foes leave materials outside domains, and a boss its echo at the first win', () => {
  const game = playerWith()
  const battle = game.startBattle({ kind: 'scene', encId: 'doomsday', seed: 1 })
  const foe = { id: 'reaver', fam: 'tydem', lvl: 10, elite: false, boss: false }
  // The bosses are of another family, so a material of theirs would show up as an extra key. At
  // level 10 an ordinary foe can leave only the first tier.
  battle.reward.foes.push(...Array(20).fill(foe), ...Array(20).fill({ ...foe, fam: 'spawn', boss: true }))
  const context = game.battleCtx!
  game.traceBattleLoot(battle, context)
  const held = { ...game.state.inv.items }
  expect(held).toEqual({ legion1: expect.any(Number), echo_doom: 2 })
  // Neither source pays again: a domain doesn't pay for its foes here, and the flag of the first
  // win is already set.
  game.traceBattleLoot(battle, { ...context, kind: 'domain' })
  expect(game.state.inv.items).toEqual(held)
})

// The keys don't hang on the dice. The lowest tier has means 3.5, 0 and 0, so at least three of
// the first and none of the rest; the highest has 1.5, 2 and 1, so at least one of each.
test('the flower of a Path pays that Path, and better tiers later', () => {
  const flower = CALYX.find(({ path }) => path === 'sasil')!
  const paid = [0, 3].map((tier) => {
    const game = playerWith()
    game.traceCalyx(flower, tier)
    return Object.keys(game.state.inv.items)
  })
  expect(paid).toEqual([['sasil1'], ['sasil1', 'sasil2', 'sasil3']])
})

// At level 1 a percentage falls to 60% and a flat amount to 75%: 50% becomes 30%, 120 becomes 90.
// Turns, energy and the chance of an effect stay. Level 10 must return the text as written.
test.each([
  ['50% от атаки +120', '30% от атаки +90'],
  ['8% макс. HP + 80 HP', '4,8% макс. HP + 60 HP'],
  ['50% и +12 ходов, 20% +10 энергии', '30% и +12 ходов, 12% +10 энергии'],
  ['с шансом 65% на 2 хода', 'с шансом 65% на 2 хода'],
])('"%s" at the first level', (text, scaled) => {
  expect([1, 10].map((level) => traceScaleText('dashas', 'talent', level, text))).toEqual([scaled, text])
})

test.each([
  ['grorax', 'ult', 'Урон 156% всем врагам'],
  ['taiplo', 'ult', '50 энергии, его урон +20%'],
  ['drahubrem', 'talent', '6 энергии'],
  ['rotodram', 'talent', 'на 10%. Каждое пробитие уязвимости наносит врагу ещё 72%'],
] as const)('%s tells its %s as the battle has it at the first level', (kit, ability, told) => {
  expect(traceDescribeAb(kit, ability, 1)).toContain(told)
})

// The keys of `numbers` are the figures as the text writes them, with a point for the comma. They
// are sought at the top level, 6 for the enhanced attack and 10 otherwise; other figures in the
// text do no harm.
test('a number that a kit rules stands in its text', () => {
  for (const [kit, { numbers = {} }] of Object.entries(TRACES)) {
    for (const [ability, ruled] of Object.entries(numbers)) {
      const greater = ability === 'ult' ? (CHARS[kit].grand?.text ?? '') : ''
      const text = `${traceDescribeAb(kit, ability as keyof typeof numbers, ability === 'enhanced' ? 6 : 10)} ${greater}`
      expect(text.replaceAll(',', '.').match(/\d+(\.\d+)?%?/g), kit).toEqual(expect.arrayContaining(Object.keys(ruled)))
    }
  }
})

// On paper 0.7 × 0.875 is 0.6125, but a product of floating-point numbers can fall just short of
// it, and plain rounding would then show 61,2%.
test('half a tenth of a percent goes up, whatever a product has lost', () => {
  expect([0.7 * 0.875, 0.6124].map(percent)).toEqual(['61,3%', '61,2%'])
})
