/*
 * Plays small staged fights and checks the rules of the pack's heroes, cones and combo attacks by
 * exact numbers. A test builds a battle with fight(), brings it to the wanted state through rule
 * functions or by writing flags, hp and skill points directly, and then acts through the battle's
 * commands. Results are read from the units or from the events that the battle has logged. Since
 * many expected values are worked out from the dummies' round stats, a change in tuning or in
 * those stats can break several tests at once.
 */
import { describe, expect, test } from 'vitest'
import '../../rules.ts'
import { useAbility } from '../../battle/abilities/abilities.ts'
import type { Battle } from '../../battle/battle.ts'
import { atkOf } from '../../battle/stats.ts'
import { buff, events, fight, gifted, hero, useDummies } from '../../battle/test-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { useFusion } from '../../battle/turns/commands.ts'
import { preview } from '../../battle/turns/preview.ts'
import { summonTurn } from '../../battle/turns/turns.ts'
import { endTurn } from '../../battle/turns/unit-turn.ts'
import { FUSIONS } from '../../core/content/fusions.ts'
import { addScales } from './drefledux/rules.ts'
import { debtor, dethainOf, setDebt } from './greplek/rules.ts'
import { lordHits, lordOf } from './klehogyth/spirit.ts'
import { talisman } from './kusaith/rules.ts'
import { matrix } from './nemok/rules.ts'
import { addFlower } from './quavrol/rules.ts'
import { DEBT, FOLLY, GUARD, KNOWLEDGE } from './titles.ts'

useDummies()
/**
 * Three foes give the middle one two neighbours and make the choice of target matter.
 */
const THREE = ['t_post', 't_post', 't_post']
const wearing = (id: string, cone: string) => hero(id, { cone: { id: cone, sup: 1 } })

describe('Zantruvel', () => {
  test('gathers ten strikes at most, speeds up with them, and spends them in one turn', () => {
    const { battle, u } = fight(['klehogyth'])
    const lord = lordOf(battle, u)!
    // Action value times speed is the distance still to go. It has to stay the same when the speed
    // changes, or gathering strikes would move the spirit along the turn order by itself.
    const way = lord.av * lord.base.spd
    lordHits(battle, u, 9)
    // Nine more strikes stop at ten. Speed follows the count: 60 at three strikes and 130 at ten,
    // which is 10 for each strike above three.
    expect([lord.flags.hits, lord.base.spd]).toEqual([10, 130])
    expect(lord.av * 130).toBeCloseTo(way)
    // While the general is frozen, his spirit's turn deals nothing and keeps all ten strikes for
    // later.
    u.frozen = 1
    summonTurn(battle, lord)
    expect([events(battle, 'dmg').length, lord.flags.hits]).toEqual([0, 10])
    u.frozen = 0
    summonTurn(battle, lord)
    expect([events(battle, 'dmg').length, lord.flags.hits, lord.base.spd]).toEqual([10, 3, 60])
  })

  test('leaves when the general falls', () => {
    const { battle, u, post } = fight(['klehogyth', 'greplek'])
    battle.hit(post, u, 0, { raw: 1e6 })
    // Dethain belongs to the other ally and stays, so only the fallen hero's summon is removed.
    expect(battle.summons.map(({ id }) => id)).toEqual(['dethain'])
  })
})

describe('Greplek', () => {
  test('has one debtor, and follow-ups on it hurry Dethain once in an action', () => {
    const { battle, u, foes } = fight(['greplek'], THREE)
    // Debt is given to all three in turn, and each new debtor frees the one before, so only the
    // last still owes.
    for (const foe of foes) setDebt(battle, u, foe)
    expect(foes.map((foe) => !!buff(foe, DEBT))).toEqual([false, false, true])
    const dethain = dethainOf(battle, u)!
    dethain.av = 200
    battle.beginAction(u, 'follow')
    const plain = battle.hit(u, foes[0], 1, { kind: 'follow' })
    // Both hits fall within the one action begun above. The debtor takes about 1.5 times the plain
    // damage, and Dethain's wait falls from 200 to 137.5 once; a second advance would have brought
    // it lower.
    const owed = [1, 2].map(() => battle.hit(u, foes[2], 1, { kind: 'follow' }))
    expect(owed[0] / plain).toBeCloseTo(1.5, 1)
    expect(dethain.av).toBe(137.5)
  })

  test('previews what the skill deals, with the debt that it brings', () => {
    const { battle, foes } = fight(['greplek'], THREE)
    // The target must not owe yet. The skill itself brings the debt, so the preview has to count a
    // bonus that is not on the foe at the time of asking.
    const foe = foes.find((other) => other !== debtor(battle))!
    const { lo } = preview(battle, 'skill', foe)!.rows.get(foe)!
    battle.act('skill', foe)
    expect(events(battle, 'dmg')[0].v).toBe(lo)
  })
})

test.each([
  ['greplek', 0],
  ['ratio', 0],
  ['drefledux', 3],
])('on auto-battle %s strikes the foe of his own choice, not the weakest', (id, sp) => {
  const { battle, u, foes } = fight([hero(id, { energy: 0 })], THREE, { sp })
  // One lost point makes the first foe the weakest, so a strike on the second proves that the
  // hero's own preference won.
  foes[0].hp--
  setDebt(battle, u, foes[1])
  // The row's second number serves both as skill points and as steps. Drefledux starts with all
  // three steps taken and three points to pay for them, so he attacks instead of stepping up
  // further.
  u.flags.tier = sp
  // Clears the events of the setup, so that the first damage read below comes from the automatic
  // step.
  battle.drain()
  autoStep(battle)
  expect(events(battle, 'dmg')[0].u).toBe(foes[1])
})

// A row names either a summon whose turn is played or a number of basic attacks; an empty summon
// name matches no spirit.
test.each([
  ['klehogyth', 'lord', 0],
  ['greplek', 'dethain', 0],
  ['greplek', '', 1],
  ['greglair', '', 1],
] as const)('the bonus attacks of %s count as such, in a run too: %s', (id, summon, strikes) => {
  const quov = { path: 'glaiklor', bless: [{ id: 'laughter_heals', lvl: 1 }], curios: [] }
  const { battle, u } = fight([{ ...gifted(id, ['a2'], 4), cone: { id: 'battery', sup: 1 } }], undefined, { quov })
  u.flags.autarky = true
  // At 1 hp any healing shows. The blessing has to heal and the cone has to give its 'err' buff,
  // so both must have recognised the attack as a bonus one.
  u.hp = 1
  for (const spirit of battle.summons) if (spirit.id === summon) summonTurn(battle, spirit)
  for (let n = 0; n < strikes; n++) battle.act('basic')
  expect([u.hp > 1, u.buffs.some(({ s }) => s === 'err')]).toEqual([true, true])
})

describe('the healers', () => {
  test('Quavrol prays unasked once, and his zone heals once in an action', () => {
    const { battle, u, ally, foes } = fight([hero('quavrol'), 'nefeth'], THREE)
    for (const victim of [ally, u]) battle.hit(foes[0], victim, 0, { raw: 600 })
    // The ally is struck first and the one prayer goes to him. Quavrol, struck second, stays at
    // 1000 - 600 = 400, which shows that no second prayer followed.
    expect([ally.hp > 400, u.hp, u.flags.flowers]).toEqual([true, 400, 1])
    addFlower(battle, u)
    battle.drain()
    // Nefeth's ultimate can strike several times, yet the zone answers the whole action with a
    // single heal.
    battle.ult(ally)
    expect(events(battle, 'heal').map((e) => e.u)).toEqual([ally])
  })

  test("Kusaith's talisman reaches the neighbours, her offering whoever is low", () => {
    const { battle, u } = fight(['kusaith', 'nefeth', 'ratio', 'dashas'])
    for (const ally of battle.allies) ally.hp = ally.idx === 3 ? 100 : 600
    talisman(battle, u, u)
    // The wearer gains 349 and the neighbour 280. The two allies further off stay at 600 and 100.
    expect(battle.allies.map(({ hp }) => hp)).toEqual([949, 880, 600, 100])
    battle.ult(battle.allies[1])
    // The offering gives 74 twice: 880 becomes 954 for the one who acted, and 100 becomes 174 for
    // the one who is low. The ally at 600 gets nothing, and one use is gone from provN.
    expect([battle.allies.map(({ hp }) => hp), u.flags.provN]).toEqual([[949, 954, 600, 174], 5])
  })
})

describe('Drefledux', () => {
  test('steps up while it can be paid, and pays with scales first', () => {
    const { battle, u, post } = fight(['drefledux'], THREE, { sp: 1 })
    const step = () => battle.act('skill') && u.flags.tier
    // One skill point pays for one step. Pressing again is accepted but returns the tier to 0
    // instead of being refused.
    expect([step(), step()]).toEqual([1, 0])
    addScales(battle, u, 2)
    battle.sp = 3
    // Stepping up only promises payment: the three skill points are untouched until the attack is
    // made.
    expect([step(), step(), step(), battle.sp]).toEqual([1, 2, 3, 3])
    battle.sp = 0
    // Three steps need two scales and one point. With no points the attack is refused, and the
    // scales are kept.
    expect([battle.act('basic', post), u.flags.scales]).toEqual([false, 2])
    battle.sp = 3
    const { lo } = preview(battle, 'basic', post)!.rows.get(post)!
    battle.act('basic', post)
    // Scales go first and cover two steps, so only the third costs a point: 3 - 1 = 2.
    expect([battle.sp, u.flags.scales, u.flags.tier, u.flags.right]).toEqual([2, 0, 0, 0])
    // The low end of the preview equals the whole damage dealt by the enhanced attack.
    expect(post.maxHp - post.hp).toBe(lo)
  })

  test('earns nothing by stepping round and round', () => {
    const { battle, u } = fight([hero('drefledux', { energy: 0 }), 'bigar'])
    const { actN } = battle
    for (let i = 0; i < 8; i++) battle.act('skill')
    // Stepping is not an action: the action count, the energy and the turn all stay as they were.
    expect([battle.actN, u.energy, battle.current]).toEqual([actN, 0, u])
  })
})

test("Drefledux's roar lasts until the end of his next turn, even of one that he sleeps through, whatever he does between", () => {
  const { battle, u, ally, post } = fight([gifted('drefledux', [], 4), 'bigar'])
  post.maxHp = post.hp = 1e9
  const roarsAfter = (tier: number): number | undefined => {
    // Puts him back at the command with points to spend, so that several of his turns can be
    // played in a row without the rest of the round.
    battle.current = u
    battle.phase = 'input'
    battle.sp = 5
    u.flags.tier = tier
    battle.act('basic', post)
    return u.flags.roar
  }
  // Roar from one turn goes at the end of the next, while that turn's own Roar stays. So 4 is
  // followed by 4 and not 8, then the old 4 goes and 2 remain, and an attack without steps leaves
  // 0.
  expect([3, 3, 2, 0].map(roarsAfter)).toEqual([4, 4, 2, 0])
  roarsAfter(3)
  Object.assign(battle, { current: ally, phase: 'input' })
  u.energy = u.maxEnergy
  // An ultimate in another's turn does not end his own turn, so Roar is kept.
  expect([battle.ult(u, post), u.flags.roar]).toEqual([true, 4])
  // The turn ends without any attack, as when he is asleep, and Roar still runs out.
  endTurn(battle, u)
  expect(u.flags.roar).toBe(0)
})

test('Kusaith on auto-battle spends skill points on debuffs, but on none that stays', () => {
  const spent = [true, false].map((perm) => {
    const { battle, u, ally } = fight(['kusaith', 'bigar'])
    Object.assign(u.flags, { prov: 2, provN: 6 })
    // Without energy no ultimate can take the place of the choice between skill and basic attack.
    for (const one of battle.allies) one.energy = 0
    battle.addBuff(ally, { s: 'vuln', v: 0.1, turns: 999, name: 'x', debuff: true, perm })
    const { sp } = battle
    autoStep(battle)
    // True when the step cost points. A permanent debuff cannot be lifted, so spending on it would
    // be a waste.
    return sp > battle.sp
  })
  expect(spent).toEqual([false, true])
})

test("Greplek's ultimate is refused while Dethain is away", () => {
  const { battle, u } = fight(['greplek'])
  // Emptying the list stands for Dethain's absence. The refusal has to come before the energy is
  // spent.
  battle.summons = []
  expect([battle.ult(u), u.energy]).toEqual([false, u.maxEnergy])
})

describe('Nemok', () => {
  test('takes 65% of a blow and none of a burn; Knowledge never stacks, and falls with her', () => {
    const { battle, u, ally, post } = fight(['nemok', 'nefeth'])
    matrix(battle, u, 3)
    // Cast a second time on purpose: maximum hp must rise by 60 once, to 1060, and not to 1120.
    matrix(battle, u, 3)
    battle.hit(post, ally, 0, { raw: 100 })
    battle.hit(post, ally, 0, { raw: 10, isDot: true })
    // Of the blow of 100 Nemok takes 65 and the ally 35; the burn of 10 stays with the ally. That
    // gives 1060 - 65 = 995 and 1060 - 35 - 10 = 1015.
    expect([ally.maxHp, ally.hp, u.hp]).toEqual([1060, 1015, 995])
    battle.hit(post, u, 0, { raw: 895 })
    // The blow leaves 995 - 895 = 100, and the healing charge then raises her to 964. No charge is
    // left, so the next blow can kill her.
    expect([u.hp, u.flags.nmCharges]).toEqual([964, 0])
    battle.hit(post, u, 0, { raw: 1e6, isDot: true })
    expect([ally.maxHp, buff(ally, KNOWLEDGE), buff(ally, GUARD)]).toEqual([1000, undefined, undefined])
  })
})

describe('Geglamain', () => {
  test('becomes the sword for two free cuts, which never take the last point', () => {
    const { battle, u, ally, post } = fight(['geglamain', hero('nefeth', { stats: { hp: 1000, atk: 1, def: 1, spd: 1 } })])
    ally.hp = 50
    battle.act('skill', post)
    battle.act('skill', post)
    const { sp } = battle
    // The second skill brings the change. As the sword she has no basic attack, so the command is
    // refused.
    expect([u.flags.trans, battle.act('basic', post)]).toEqual([true, false])
    battle.act('skill', post)
    battle.act('skill', post)
    // The points were read after the change, so equality shows that both cuts were free. The
    // ally's 50 hp are drained down to 1 and no further, and her attack is back at 100 once she is
    // herself again.
    expect([u.flags.trans, battle.sp, ally.hp, atkOf(u)]).toEqual([false, sp, 1, 100])
  })
})

describe('Nefeth', () => {
  // At 89 the ultimate is refused and nothing is spent. The other rows fit a price of 90 or 180
  // with 8 energy coming back: 120 - 90 + 8 = 38 and 180 - 180 + 8 = 8.
  test.each([
    [89, 0, 89],
    [120, 1, 38],
    [180, 7, 8],
  ])('with %i energy hits %i times and keeps %i', (energy, hits, left) => {
    const { battle, u } = fight([hero('nefeth', { energy })])
    battle.ult(u)
    expect([events(battle, 'dmg').length, u.energy]).toEqual([hits, left])
  })
})

describe('Doctor Bloravis', () => {
  test('concludes after two attacks of others on the marked foe', () => {
    const { battle, u, ally, post } = fight(['ratio', 'nefeth'])
    battle.ult(u, post)
    const concluded = [u, ally, ally, ally].map((actor) => {
      // Calls the ability directly, so that anyone can attack without waiting for a turn.
      useAbility(battle, actor, actor.kit.basic, post, 'basic')
      return events(battle, 'act').some(({ fid }) => fid === 'cogito')
    })
    // His own attack does not set off the conclusion. The ally's first two do, and with the second
    // the mark is used up, so the third finds none.
    expect([concluded, buff(post, FOLLY)]).toEqual([[false, true, true, false], undefined])
  })

  test('counts six debuffs at most', () => {
    const { battle, u, post } = fight([gifted('ratio', ['a2'])])
    // Eight debuffs of zero strength with different names: they count as separate ones but change
    // no stats.
    for (let i = 0; i < 8; i++) post.buffs.push({ s: 'atkP', v: 0, turns: 9, name: `${i}`, debuff: true })
    useAbility(battle, u, u.kit.skill, post, 'skill')
    // Six debuffs at 0.025 each make 0.15; without the limit eight would give 0.2.
    expect(buff(u, 'Сумма посылок')?.v).toBeCloseTo(0.15)
  })
})

test('the cones work in a party without the nine', () => {
  const { battle, u, ally, post } = fight([wearing('bigar', 'maveson'), wearing('vaiho', 'fright')])
  // Nine hits of 50 take the ally from 1000 to 550, and the stacks stop at the limit held in the
  // cone's own parameters.
  for (let i = 0; i < 9; i++) battle.hit(post, ally, 0, { raw: 50 })
  expect(u.flags.eclipse).toBe(u.cone?.p[1])
  battle.ult(u, post)
  // The ultimate spends the stacks, and the ally ends above 550 hp with more than the base attack
  // of 100.
  expect([u.flags.eclipse, ally.hp > 550, atkOf(ally) > 100]).toEqual([0, true, true])
})

// The party is made of the combo's own members in their listed order, so allies[0] and allies[1]
// depend on FUSIONS. Each row reads a trace left by either member.
test.each<[string, (battle: Battle) => unknown[], unknown[]]>([
  ['f_quintet', ({ allies, summons }) => [allies[1].flags.trans, summons[0].flags.hits], [true, 6]],
  ['f_guard', ({ allies, summons }) => [allies[1].flags.sync, summons[0].flags.hits], [true, 5]],
  ['f_divination', ({ allies }) => [allies[1].maxHp, allies[1].flags.kong], [1060, true]],
  ['f_vresole', ({ allies, enemies }) => [allies[0].flags.scales, enemies[1].hp < enemies[1].maxHp], [2, true]],
  ['f_huzhyzu', ({ allies, enemies }) => [allies[0].flags.prov, enemies[0].flags.burdenBy?.id], [2, 'bethoth']],
])('the combo attack %s sets both members going', (id, seen, expected) => {
  const { battle, post } = fight(FUSIONS[id].members, THREE)
  useFusion(battle, id, post)
  expect(seen(battle)).toEqual(expected)
})
