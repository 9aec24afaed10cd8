/*
 * Checks what the affixes of an auto-chess run do, from the draw at its start to their effects in
 * battle. Tests of the run work on a run's record with its countdowns, prices, inventory and
 * compiled fight. Tests of battle build a small fight under chosen affixes, strike by hand and
 * read hit points, buffs, action values or told events. Many blows carry a raw amount, which keeps
 * the expected figures simple. Where chance decides, many seeds are tried and either the set of
 * outcomes or their average is compared. Several effects work once an action, so whether
 * beginAction is called between two blows matters.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { dmgCalc } from '../../../battle/abilities/damage.ts'
import type { Battle } from '../../../battle/battle.ts'
import { enemyTurn } from '../../../battle/foes/foes.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { Game } from '../../../world/game.ts'
import { yurmInvAdd } from '../items/inventory.ts'
import { yurmCompile } from '../run/compile.ts'
import { yurmCountdown } from '../run/foes.ts'
import { yurmNew } from '../run/lifecycle.ts'
import { yurmBuyExp, yurmExpCost } from '../run/shop.ts'
import { heard, type TestFight, useFoes, yurmFight } from '../test-fight.ts'
import { goTo, stand, testRun } from '../test-run.ts'
import type { YurmRun } from '../types.ts'
import { AFFIXES } from './table.ts'

useFoes()

/**
 * Takes one id or a list, and an empty list gives the plain fight to compare with. The caller's
 * spec is spread last, so an affix list in it would replace the first argument.
 */
const under = (affix: string | readonly string[], more: TestFight = {}) =>
  yurmFight({ ...more, spec: { affix: [affix].flat(), ...more.spec } })

/** A blow of the formula, without luck or crits. */
const blow = (battle: Battle, tgt: BattleUnit, src = battle.allies[0], m = 1): number =>
  battle.hit(src, tgt, m, { kind: 'basic' })

/** The damage of the same blow with the affix and without it. */
function ratio(affix: string, more: TestFight = {}, prepare: (battle: Battle) => void = () => {}): number {
  // Two fights from the same description, one with the affix and one without. Stars, costs and the
  // foe's own values are in both and cancel out in the quotient, which leaves the affix's factor.
  const [one, other] = [under(affix, more), under([], more)].map(({ battle, foe, u }) => {
    // Runs in both fights. A change made only to the one with the affix would end up in the
    // factor.
    prepare(battle)
    return dmgCalc(battle, u, foe, 10, { kind: 'basic' }, false)
  })
  return one / other
}

// Tries 150 seeds for each of five ranks and writes every draw as a pattern, b for a boost and a
// dot for any other family. One pattern per rank in the result means that the seeds differ in
// which affixes come, but not in how many or in the order of families.
test('a run draws by its rank: first what makes foes stronger, then anything, and one element of all curbs', () => {
  expect(Object.keys(AFFIXES)).toHaveLength(51)
  const game = new Game({ seed: 1 })
  const kinds = (tier: number): Set<string> =>
    new Set(
      Array.from({ length: 150 }, (_, seed) => {
        const { affixes = [] } = yurmNew(game, { tier, seed: seed + 1 })
        // No affix is drawn twice in a run, and each drawn id exists in the table.
        expect([new Set(affixes).size, affixes.filter((id) => !AFFIXES[id])]).toEqual([affixes.length, []])
        return affixes.map((id) => (AFFIXES[id].fam === 'boost' ? 'b' : '.')).join('')
      }),
    )
  // Rank 0 draws nothing, rank 4 a boost and then something else, rank 8 two boosts and then two
  // others.
  expect([0, 2, 4, 6, 8].map((tier) => [...kinds(tier)])).toEqual([[''], ['b'], ['b.'], ['bb.'], ['bb..']])
})

test('countdowns change by kind, never below 30, and a harvest has none', () => {
  const { game, run } = testRun({}, { affixes: ['hearty', 'inevitable'] })
  // Both affixes touch the boss: 20 longer and 30 shorter make 10 less, so 190 comes from 200. The
  // encounter gains 20 and the fight loses 30, both from 180. A reward has no countdown, and null
  // stays null instead of becoming a negative number.
  expect((['boss', 'enc', 'fight', 'reward'] as const).map((kind) => yurmCountdown(game, run, kind))).toEqual([
    190,
    200,
    150,
    null,
  ])
  // The same run asked again in another plane gives another figure, so the countdown follows the
  // run's present plane and isn't fixed when the run is made.
  run.plane = 2
  expect(yurmCountdown(game, run, 'fight')).toBe(90)
})

test('a bad start costs health, growing pains a coin from level 8 on, and the first good item of a plane may be trash', () => {
  const game = new Game({ seed: 1 })
  const runs = Array.from({ length: 100 }, (_, seed) => yurmNew(game, { tier: 4, seed: seed + 1 }))
  const starts = runs.map(({ affixes, hp, hpMax }) => `${affixes!.includes('badStart')} ${hp}/${hpMax}`)
  // Only the current health drops by 20, the maximum stays at 100. Both strings have to turn up,
  // so the hundred seeds must include runs with the affix and runs without it.
  expect(new Set(starts)).toEqual(new Set(['false 100/100', 'true 80/100']))
  // The last run made is the one to use: yurmBuyExp is given only the game and so works on the run
  // that the game holds.
  const run = runs.at(-1)!
  run.affixes = ['growthPains', 'trashTreasure']
  const price = (lvl: number): number => {
    // Level and gold are set anew for each price, since the purchase below spends gold and may
    // change the level.
    Object.assign(run, { lvl, gold: 50 })
    const told = yurmExpCost(game, run)
    yurmBuyExp(game)
    // The price shown and the price charged must agree, or the shop would tell the player a wrong
    // number.
    expect(50 - run.gold).toBe(told)
    return told
  }
  // The ordinary price is 4, and at level 8 the affix makes it 5.
  expect([price(6), price(8)]).toEqual([4, 5])
  const firsts = Array.from({ length: 40 }, (_, seed) => {
    // Every try gets its own random state and forgets that a first item has already been judged.
    Object.assign(run, { rng: seed * 1e6, trashAt: undefined })
    // An item added without the last argument isn't swapped, and it doesn't use up the chance
    // either: the next one can still turn into trash.
    expect(yurmInvAdd(game, run, 'boxAdv')).toBe('boxAdv')
    const first = yurmInvAdd(game, run, 'sail', true)
    // Only the first such item is at risk. The second arrives as it is, whatever became of the
    // first.
    expect(yurmInvAdd(game, run, 'sail', true)).toBe('sail')
    return first
  })
  // At even odds, forty tries have to show both outcomes.
  expect(new Set(firsts)).toEqual(new Set(['sail', 'trash']))
})

test('a fight knows what an environment has switched off, the bonds that are missing and what lies in the inventory', () => {
  const { game, run } = testRun({}, {
    affixes: ['bondsFirst', 'alone', 'thickSkin'],
    affixOff: ['alone'],
  } satisfies Partial<YurmRun>)
  goTo(game, run, 'fight')
  // One hero alone on the field leaves bonds unfulfilled, which is why tiers is empty below and
  // offBonds is above zero.
  const [hook] = stand(run, 'on', 'hook')
  // Fourteen items against a limit of ten show that invN is capped before the battle reads it.
  for (let n = 0; n < 14; n++) yurmInvAdd(game, run, 'trash')
  const { affix, invN, base, units, tiers } = yurmCompile(game, run, 'fight')
  // An affix named in affixOff is left out of the compiled list, though the run itself still has
  // it.
  expect([affix, invN, base, tiers]).toEqual([['bondsFirst', 'thickSkin'], 10, 42, {}])
  // Missing bonds are counted even while the affix that punishes them is switched off.
  expect(units[hook.uid].offBonds).toBeGreaterThan(0)
})

// Each row has an affix, the factor expected, the fight and sometimes a change made before
// measuring. Pairs of rows show both sides of a condition: a foe takes 70% until it is broken and
// then 100%. Five missing bonds give the same 0.3 that three would, as the penalty stops growing
// there. With no damage recorded the hero counts among the others and gets 1.1; once the record
// puts 900 against 100 in the hero's favour, the leader's 0.75 applies.
test.each<[string, number, TestFight, ((battle: Battle) => void)?]>([
  ['exhaustion', 0.8, {}],
  ['bondsFirst', 1.05, {}],
  ['blunted', 0.8, {}],
  ['diffAttitude', 0.9, { on: [{ id: 'hook', star: 2 }] }],
  ['diffAttitude', 1.05, { on: [{ id: 'hook', star: 4 }] }],
  ['cheapTaste', 0.8, { on: [{ id: 'hook', cost: 4 }] }],
  ['dearTaste', 0.8, { on: [{ id: 'hook', cost: 3 }] }],
  ['alone', 0.6, { on: [{ id: 'hook', offBonds: 2 }] }],
  ['alone', 0.3, { on: [{ id: 'hook', offBonds: 5 }] }],
  ['thickSkin', 0.7, {}],
  ['thickSkin', 1, {}, ({ enemies }) => Object.assign(enemies[0], { broken: true })],
  ['roleModel', 1.1, {}],
  ['roleModel', 0.75, {}, ({ yurmInfo }) => Object.assign(yurmInfo!.dmg, { 1: 900, 2: 100 })],
])('%s multiplies damage by %d', (affix, factor, more, prepare) => {
  // Two decimals allow a difference below 0.005, enough to absorb rounding and still tell 1.05
  // from 1.
  expect(ratio(affix, more, prepare)).toBeCloseTo(factor, 2)
})

test('first blows come to nothing, forecasts of them use nothing up, and a curb counts actions', () => {
  const front = under('frontOff', { on: ['hook'], off: ['fogor'] })
  // A forecast shows the 1 that the first blow will deal. The real blow after it still deals 1, so
  // forecasting didn't spend the effect, and the second real blow is full.
  expect(dmgCalc(front.battle, front.u, front.foe, 1, {}, false)).toBe(1)
  expect([blow(front.battle, front.foe), blow(front.battle, front.foe) > 1]).toEqual([1, true])
  // The affix of the front leaves a hero off the field alone. The rear one below is its mirror
  // image.
  expect(blow(front.battle, front.foe, front.off[0])).toBeGreaterThan(1)
  const rear = under('rearOff', { on: ['hook'], off: ['fogor'] })
  expect(blow(rear.battle, rear.foe)).toBeGreaterThan(1)
  expect([blow(rear.battle, rear.foe, rear.off[0]), blow(rear.battle, rear.foe, rear.off[0]) > 1]).toEqual([1, true])

  const { battle, foe, u } = under('curb_wind')
  // The curb goes by the hero's element at the moment of the blow, so setting it here is enough.
  u.elem = 'wind'
  const dealt = Array.from({ length: 5 }, () => {
    // Marks a new action. Two blows within one count once, or four attacks would be used up after
    // two rounds.
    battle.beginAction(u, 'basic')
    return [blow(battle, foe), blow(battle, foe)].map((v) => v > 1)
  })
  // Number of full blows in each action. Three actions pass with both blows held at 1, the fourth
  // lets one through, and the fifth is free.
  expect(dealt.map((hits) => hits.filter(Boolean).length)).toEqual([0, 0, 0, 1, 2])
  u.elem = 'fire'
  expect(blow(battle, foe)).toBeGreaterThan(1)
})

test('what foes gain as they arrive adds up, and their speed counts in the next wave', () => {
  const plain = yurmFight({ foes: ['y_post', 'y_boss'] })
  const [post, boss] = under(['boostEscort', 'boostBoss', 'boostP1', 'boostP2'], { foes: ['y_post', 'y_boss'] }).foes
  const [oldPost, oldBoss] = plain.foes
  // Health factors multiply: 1.2 × 1.2 = 1.44 for the escort and 1.3 × 1.2 = 1.56 for the boss.
  // The boost of the second plane adds nothing in this fight.
  expect([post.maxHp / oldPost.maxHp, boss.maxHp / oldBoss.maxHp]).toEqual([expect.closeTo(1.44, 3), expect.closeTo(1.56, 3)])
  // Speed shares are summed into a single buff instead: 0.3 + 0.2 = 0.5 and 0.6 + 0.2 = 0.8.
  expect([post, boss].map(({ buffs }) => buffs[0].v)).toEqual([expect.closeTo(0.5), expect.closeTo(0.8)])
  // Ten items at 3% damage and 4% reduction each make 0.3 and 0.4.
  const rust = under('rustyTreasury', { spec: { invN: 10 } }).foe
  expect(rust.buffs.map(({ s, v }) => [s, v])).toEqual([
    ['dmgP', expect.closeTo(0.3)],
    ['dr', expect.closeTo(0.4)],
  ])
  const { battle, foe } = under('boostEscort', { waves: [['y_frail'], ['y_post']] })
  // The raw amount is far beyond any health here, so the first wave falls at once and cleanup
  // brings in the next.
  battle.hit(battle.allies[0], foe, 0, { raw: 1e9 })
  battle.cleanup()
  // The first action value already has the 30% in it: 10000 / 13 fits a speed of 10 × 1.3, where
  // the bare speed would give 1000. A buff added after the value was worked out would miss the
  // first turn.
  expect(battle.enemies[0].av).toBeCloseTo(10000 / 13, 5)
})

test('the time killer comes once, to the first wave with a common foe, and takes seven for a blow', () => {
  // The spec says outright that the killer comes, so the test doesn't hang on the 40% chance.
  const spec = { timeKiller: true, countdown: 500 }
  const { battle, info, foe } = under('timeKiller', { waves: [['y_elite'], ['y_post'], ['y_post']], spec })
  const next = () => {
    for (const u of battle.living) battle.hit(battle.allies[0], u, 0, { raw: 1e9 })
    battle.cleanup()
    return battle.living.map(({ id }) => id)
  }
  // The elite stands alone, so the killer waits for the second wave, where a common foe is.
  expect([battle.living, next()]).toEqual([[foe], ['y_post', 'timekiller']])
  const [, killer] = battle.living
  const left = info.left!
  // Two blows within one action take 7 together, not 14.
  for (let n = 0; n < 2; n++) blow(battle, battle.allies[0], killer)
  expect(info.left).toBe(left - 7)
  // Any new action lets the next blow count, even one begun by a hero and not by the killer.
  battle.beginAction(battle.allies[0], 'basic')
  blow(battle, battle.allies[0], killer)
  // The third wave has a common foe too, yet no killer: it has had its one visit.
  expect([info.left, next()]).toEqual([left - 14, ['y_post']])
})

test('heroes pay for being hit', () => {
  // Strikes the first of two heroes a number of times with a foe's raw 1000 and returns the fight
  // along with how far the hero's turn moved back. No action begins between the blows.
  const hurt = (affix: string, times = 1) => {
    const fight = under(affix, { on: ['hook', 'dashas'] })
    const av = fight.u.av
    for (let n = 0; n < times; n++) fight.battle.hit(fight.foe, fight.u, 0, { raw: 1000, kind: 'enemy' })
    return { ...fight, later: fight.u.av - av }
  }
  // Two blows delay by 8, not 16, so only one of them counts within an action. That is 8% of the
  // 100 that a hero of speed 100 waits.
  expect(hurt('heavyStep', 2).later).toBeCloseTo(8)
  // Seven blows stop at five stacks, each burning for 12% of 10000.
  expect(hurt('magma', 7).u.dots).toMatchObject([{ type: 'burn', dmg: 1200, stacks: 5 }])
  // Three blows leave one pair of debuffs: a new one renews the old and doesn't add to it.
  expect(hurt('critRiddle', 3).u.buffs.map(({ s, v }) => [s, v])).toEqual([
    ['healP', -0.5],
    ['shieldP', -0.5],
  ])
  // A loss of 1000 takes 200 off the maximum. Two make 9600 and nine make 8200, still well above
  // the floor of 40%.
  expect([hurt('injury', 2).u.maxHp, hurt('injury', 9).u.maxHp]).toEqual([9600, 8200])
})

test('heroes pay for hitting', () => {
  const drain = under('energyDrain')
  Object.assign(drain.u, { energy: 50 })
  for (let n = 0; n < 3; n++) drain.battle.hit(drain.u, drain.foe, 0, { raw: 5 })
  // Three hits in one action cost 4 energy once, so 50 becomes 46.
  expect(drain.u.energy).toBe(46)

  const { battle, u, foe } = under('selfDefense')
  // With 2 HP left the answering blow would kill, so this shows that it stops at 1.
  u.hp = 2
  battle.hit(u, foe, 0, { raw: 5 })
  expect([u.hp, heard(battle, 'dmg').some(({ label }) => label === 'Самооборона')]).toEqual([1, true])
  // The new action allows a second answer, and a hero already at 1 HP survives that as well.
  battle.beginAction(u, 'basic')
  battle.hit(u, foe, 0, { raw: 5 })
  expect([u.hp, u.dead]).toEqual([1, false])
})

test('an empty hand strikes once more, and that blow calls for no other', () => {
  const { battle, u, foe } = under(['extraHit', 'overEndure'])
  // Empties the events told so far, so that only those of the blow below are heard.
  battle.drain()
  battle.hit(u, foe, 0, { raw: 1000 })
  // Three empty slots at 8% each make 24% of 1000, dealt as a second blow of 240.
  expect(heard(battle, 'dmg').map(({ v }) => v)).toEqual([1000, 240])
  // The extra blow isn't counted towards every seventh hit, and it doesn't call up another extra
  // one either, which would never end.
  expect(foe.flags.yurmHits).toBe(1)
})

test('foes hurry, clean themselves and rise again, each once', () => {
  const fled = under('fightFlight')
  // 60% of the maximum crosses the half in one blow and leaves the foe alive.
  const half = (foe: BattleUnit) => foe.maxHp * 0.6
  fled.battle.hit(fled.u, fled.foe, 0, { raw: half(fled.foe) })
  expect(fled.foe.av).toBe(0)

  const patient = under('overEndure')
  // Six blows change nothing and the seventh brings the foe's turn to now, an action value of 0.
  for (let n = 0; n < 6; n++) patient.battle.hit(patient.u, patient.foe, 0, { raw: 1 })
  expect(patient.foe.av).toBeGreaterThan(0)
  patient.battle.hit(patient.u, patient.foe, 0, { raw: 1 })
  expect(patient.foe.av).toBe(0)

  const pure = under('purity')
  // A debuff with a value of 0 counts as one without changing the damage that the test works with.
  const ailment = { s: 'vuln', v: 0, turns: 3, debuff: true } as const
  pure.foe.buffs.push({ ...ailment, name: 'a' }, { ...ailment, name: 'b', perm: true })
  pure.battle.hit(pure.u, pure.foe, 0, { raw: half(pure.foe) })
  // 40% is left after the blow, then 10% and twice 2% are healed, which makes 54%. The permanent
  // debuff counts for the healing but isn't washed off.
  expect([pure.foe.hp / pure.foe.maxHp, pure.foe.buffs.map(({ name }) => name)]).toEqual([expect.closeTo(0.54, 3), ['b']])

  const jail = under('jailCard')
  const falls = [1, 2].map(() => {
    jail.battle.hit(jail.u, jail.foe, 0, { raw: 1e9 })
    return [jail.foe.dead, jail.battle.yurmKills.length]
  })
  // The first fall is undone and isn't recorded as a kill. Only the second goes into yurmKills, so
  // a foe with the card can't be counted twice.
  expect(falls).toEqual([
    [false, 0],
    [true, 1],
  ])
})

test('foes act twice at first, heal three times, and mourn only the common', () => {
  const { battle, foe } = under(['inertia', 'hemostasis'])
  const health = [foe.hp / foe.maxHp]
  const soon = Array.from({ length: 4 }, () => {
    // Health is put back to 10% before each turn, so every reading shows that turn's healing
    // alone.
    foe.hp = foe.maxHp / 10
    enemyTurn(battle, foe)
    health.push(foe.hp / foe.maxHp)
    return foe.av === 0
  })
  // Only the first turn is followed at once by another. Repeating it without end would lock the
  // heroes out.
  expect(soon).toEqual([true, false, false, false])
  // The foe arrives at 80%. Three turns heal 10% up to 25%, and the fourth finds no healing left.
  expect(health.map((share) => Math.round(share * 100))).toEqual([80, 25, 25, 25, 10])

  const wake = under('vengeance', { foes: ['y_post', 'y_frail', 'y_frail', 'y_elite'] })
  // The elite falls between the two common foes. Three deaths leave two buffs of 8%, as its own
  // gives none.
  for (const at of [1, 3, 2]) wake.battle.hit(wake.u, wake.foes[at], 0, { raw: 1e9 })
  expect(wake.foe.buffs.map(({ v }) => v)).toEqual([0.08, 0.08])
})

test('bosses and elites follow whoever is hurried, and nobody follows a delay', () => {
  const { battle, foes, u } = under('syncActions', { foes: ['y_post', 'y_elite', 'y_boss'] })
  const before = foes.map(({ av }) => av)
  // The delay comes first, so any answer to it would show in the differences below.
  battle.delay(u, 0.5)
  battle.advance(u, 0.1)
  // Bosses and elites come 200 closer, 20% of a wait of 1000, although the hero was advanced by
  // only 10%. The common foe stays where it was.
  expect(foes.map(({ av }, i) => before[i] - av)).toEqual([0, expect.closeTo(200), expect.closeTo(200)])
})

test('the start of a fight is unfair to the weak, the fast and the careless', () => {
  const speeds = [100, 140, 120, 110]
  const on = speeds.map((spd, i) => ({ id: ['hook', 'dashas', 'kaiskyn', 'brokefas'][i], star: i ? 2 : 1, stats: { spd } }))
  // Finds each hero's buff by the affix's name and gives its value, or undefined for a hero that
  // got none.
  const given = (affix: string, count = 4): (number | undefined)[] =>
    under(affix, { on: on.slice(0, count) }).battle.allies.map(
      ({ buffs }) => buffs.find(({ name }) => name === AFFIXES[affix].name)?.v,
    )
  // 140 and 120 are slowed, 100 and 110 are sped up. With three heroes the two fastest are still
  // chosen first and one is left to speed up; a hero alone is neither.
  expect(given('speedSwap')).toEqual([0.25, -0.4, -0.4, 0.25])
  expect(given('speedSwap', 3)).toEqual([0.25, -0.4, -0.4])
  expect(given('speedSwap', 1)).toEqual([undefined])
  expect(given('weakHunt')).toEqual([0.2, undefined, undefined, undefined])
  // A value of 3 on top of the usual 1 makes the first hero four times as likely a target.
  expect(given('magma')).toEqual([3, undefined, undefined, undefined])
  // A hundred fights with four heroes give 400 chances, and their share of hits has to lie within
  // 0.05 of 40%.
  const traps = Array.from(
    { length: 100 },
    (_, seed) => heard(under('trap', { on, options: { seed: seed + 1 } }).told, 'status').length,
  )
  expect(traps.reduce((sum, n) => sum + n, 0) / 400).toBeCloseTo(0.4, 1)
})

test('whoever was nearly dead sleeps, and luck is rarer', () => {
  const { battle, u, foe } = under(['cryosleep', 'lostLuck'])
  battle.hit(foe, u, 0, { raw: 1e9, kind: 'enemy' })
  // The blow would have been fatal. The hero lives, but pays with one turn of freezing and stun.
  expect([u.dead, u.frozen, u.stun]).toEqual([false, 1, 1])
  expect(battle.sum('lucky', u)).toBeCloseTo(-0.25)
})

test('skill points cool down those who spend them', () => {
  const frozen = Array.from({ length: 200 }, (_, seed) => {
    const { battle, u, info } = under('quickCool', { options: { seed: seed + 1 } })
    // The points before the action are noted by hand, as the affix works from the difference: two
    // spent here.
    info.spBefore = battle.sp
    battle.sp -= 2
    battle.tell('acted', u, 'skill', true)
    return u.frozen
  })
  // Two points at 15% each freeze in close to 0.3 of the fights, with 0.05 allowed for chance.
  expect(frozen.reduce((sum, n) => sum + n, 0) / 200).toBeCloseTo(0.3, 1)
})
