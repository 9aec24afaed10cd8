/*
 * Plays small fights with bonds set to chosen tiers and compares damage factors, counters and
 * logged events with the tables in `BONDS`. Most fights come from `pair`, which sets a member of
 * one bond beside an outsider, so that a bonus can be shown to reach the one and not the other.
 * `rolls` puts a fixed queue in place of the dice where a result hangs on them. `heard` empties
 * the log as it reads it, so each check sees only what happened since the last one or since
 * `drain`.
 */
import { expect, test } from 'vitest'
import { plolokUnit } from '../../../battle/glaiklor/humour.ts'
import '../../../rules.ts'
import { breakDmg, doBreak } from '../../../battle/abilities/breaks.ts'
import { dmgCalc } from '../../../battle/abilities/damage.ts'
import type { Battle } from '../../../battle/battle.ts'
import { punchOf } from '../../../battle/glaiklor/humour.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { sv } from '../../../battle/stats.ts'
import { summonTurn } from '../../../battle/turns/turns.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'
import { chainHit } from '../../../packs/vrofetha/chain/rules.ts'
import { yurmPow } from '../battle/damage.ts'
import { BONDS, type BondKey } from '../tables/bonds.ts'
import { heard, lost, type TestFight, useFoes, yurmFight } from '../test-fight.ts'
import type { Steps, UnitId } from '../types.ts'
import { yurmHurt, yurmPlolokTurn } from './acts.ts'
import { yurmMember } from './charge.ts'
import { yurmBroke } from './hits.ts'
import { yurmLucky } from './luck.ts'
import { yurmMisfortune } from './reactions.ts'
import { yurmTier } from './tiers.ts'

// Has to run before the first fight, since the tests below name foes such as `y_post`.
useFoes()

/** The base damage of the fights. */
const BASE = 100

/**
 * Values are handed out in order, and `chance` draws from the same queue, so every check in the
 * engine uses one up. When they run out each roll is 0.99, which fails nearly any chance. `pick`
 * takes the first of a list.
 */
const rolls = (battle: Battle, ...values: number[]) => {
  const rng = Object.assign(() => values.shift() ?? 0.99, { pick: <T>(list: readonly T[]) => list[0], int: () => 0 })
  Object.assign(battle, { rng: Object.assign(rng, { chance: (p: number) => rng() < p, state: () => 0 }) })
}
/** A member of a bond, in a wrong place so that its own kit rests, and `hook`, who belongs to none of these. */
const pair = (bond: BondKey, tier: number, more: TestFight = {}) => {
  // The cast to `Record<string, UnitId>` hides that most bonds have no entry here; the fallback
  // below serves those.
  const ids = { shozham: 'flyhusi', hpburn: 'peretrain', dot: 'flyhusi', energy: 'klehogyth', follow: 'kaiskyn' } as Record<
    string,
    UnitId
  >
  const id = ids[bond] ?? 'peretrain'
  // `more` is spread last, so a test can bring its own foes or settings. The unit placed first is
  // `u`, and `hook` is `ally`.
  return yurmFight({
    on: [{ id, bonds: [bond], wrong: true }, 'hook'],
    tiers: { [bond]: tier },
    foes: ['y_post', 'y_post'],
    ...more,
  })
}
/** The factor of a blow of one of the bond's members, and of somebody else. */
const factors = ({ battle, u, ally, foe }: ReturnType<typeof yurmFight>, o: HitOptions = {}) => [
  battle.times('worth', u, foe, o),
  battle.times('worth', ally, foe, o),
]

// The rows of zeros are counter-checks: the same bond must leave a blow of another kind alone.
// `whom` tells whether the outsider gains as well.
test.each<[bond: BondKey, more: Steps, o: HitOptions, whom: 'members' | 'all']>([
  ['shozham', BONDS.shozham.amp, {}, 'members'],
  ['hpburn', BONDS.hpburn.amp, {}, 'members'],
  ['mabreska', BONDS.mabreska.amp, {}, 'members'],
  ['energy', BONDS.energy.ult, { kind: 'ult' }, 'members'],
  ['energy', [0, 0, 0, 0], { kind: 'skill' }, 'members'],
  ['follow', BONDS.follow.dmg, { kind: 'follow' }, 'members'],
  ['dot', BONDS.dot.dmg, { isDot: true }, 'members'],
  ['heal', BONDS.heal.dmg, {}, 'all'],
  ['shield', BONDS.shield.dmg, {}, 'all'],
  ['sp', BONDS.sp.dmg, { kind: 'enhanced' }, 'all'],
  ['sp', [0, 0, 0], { kind: 'ult' }, 'all'],
])('%s strengthens blows by %j', (bond, more, o, whom) => {
  // The index of a step is the tier, and each tier gets a fresh fight. A step of 0.2 means a
  // factor of 1.2.
  more.forEach((share, tier) => {
    const [member, other] = factors(pair(bond, tier), o)
    expect(member).toBeCloseTo(1 + share)
    expect(other).toBeCloseTo(whom === 'all' ? 1 + share : 1)
  })
})

test('a bond that is not in force does nothing, whatever the board says', () => {
  // The member carries four bonds but no `tiers` are given, so `yurmTier` answers -1. Acting and a
  // mishap must then leave applause, misfortune and the foe's health at zero.
  const fight = yurmFight({ on: [{ id: 'hook', bonds: ['shozham', 'follow', 'tromito', 'pugrigre'] }, 'hook'] })
  yurmMember(fight.battle, fight.u)
  yurmMisfortune(fight.battle, fight.u)
  expect([yurmTier(fight.battle, 'shozham'), ...factors(fight)]).toEqual([-1, 1, 1])
  expect([fight.info.applause, fight.info.misfortune, lost(fight.foe)]).toEqual([0, 0, 0])
})

test('luck beyond certainty becomes damage', () => {
  const lucky = { lucky: 0.9, luckyDmg: 0 }
  const it = { pow: 0, dr: 0, en: 0, brkEff: 0, heal: 0, shield: 0, items: [], ...lucky }
  const { battle, u } = yurmFight({ on: [{ id: 'tiboth', it }], tiers: { aoe: 2 }, foes: ['y_post'] })
  const { lucky: own } = BONDS.aoe
  // The chance stops at 1 and half of the excess turns into damage. If `own[2]` were 0.3, the sum
  // of 1.2 would leave 0.2 over, which makes 0.5 + 0.3 + 0.1 = 0.9.
  const { ch, dmg } = yurmLucky(battle, u)
  expect(ch).toBe(1)
  expect(dmg).toBeCloseTo(0.5 + own[2] + (0.9 + own[2] - 1) * 0.5)
})

test('a lucky hit needs a crit that is really dealt', () => {
  const { battle, u, foe, foes } = yurmFight({ on: ['pugrigre'], tiers: { pugrigre: 0 }, foes: ['y_post', 'y_post'] })
  battle.drain()
  // Neither a mere calculation nor a hit with `raw` damage may touch the dice, so the state must
  // be the same afterwards.
  const before = battle.rng.state()
  dmgCalc(battle, u, foe, 1, {}, true)
  battle.hit(u, foe, 0, { raw: 10 })
  expect(battle.rng.state()).toBe(before)
  // Here 0.5 has to miss the crit. The 0 behind it would win any luck roll, so a lucky hit would
  // show that luck was rolled without a crit.
  rolls(battle, 0.5, 0, 0.5, 0)
  battle.hit(u, foe, 1, {})
  // With the crit forced the first value decides the luck: 0.5 fails here, and the 0 of the next
  // fight step wins.
  rolls(battle, 0.5, 0)
  battle.hit(u, foes[1], 1, { alwaysCrit: true })
  rolls(battle, 0)
  battle.hit(u, foes[1], 1, { alwaysCrit: true })
  // In order: the raw hit, the missed crit, the forced crit without luck and the one with it. The
  // calculation leaves no event.
  expect(heard(battle, 'dmg').map(({ lucky }) => !!lucky)).toEqual([false, false, false, true])
})

test('the society guards and heals by the stars of its members', () => {
  const { battle, u } = yurmFight({ on: ['fogor'], tiers: { scholars: 1 }, spec: { cats: 5 } })
  const { dr, drPer, heal, healPer, catPow } = BONDS.scholars
  expect(sv(u, 'dr')).toBeCloseTo(dr[1] + 5 * drPer)
  expect(yurmPow(battle, u)).toBeCloseTo(1 + 5 * catPow)
  // Well below the maximum, so that the whole heal fits.
  u.hp = 1000
  battle.tell('turn', u)
  expect(u.hp).toBe(1000 + u.maxHp * (heal[1] + 5 * healPer))
})

test('skill points have more room, in this fight only', () => {
  const { battle } = pair('sp', 2)
  // Far more than fits, so the points end at the limit.
  battle.gainSp(99)
  expect(battle.sp).toBe(TUNING.spMax + BONDS.sp.cap[2])
  // A second fight without the bond must have the ordinary limit, which shows that the shared
  // tuning was not changed.
  expect(yurmFight().battle.spMax).toBe(TUNING.spMax)
})

// The roll 0.01 stands on all three tiers because its prize differs on each: a small one, the big
// one, a coin.
test.each<[tier: number, roll: number, points: number, coins: number, dmgP: number]>([
  [0, 0.01, 1, 0, 0],
  [0, 0.7, 0, 0, 0.02],
  [1, 0.01, 4, 0, 0],
  [1, 0.2, 0, 0, 0.06],
  [2, 0.01, 0, 1, 0],
  [2, 0.05, 4, 0, 0],
  [2, 0.5, 1, 0, 0],
])('the lottery of tier %i gives for %f: %i points, %i coins, %f damage', (tier, roll, points, coins, dmgP) => {
  const { battle, info, u } = pair('sp', tier)
  battle.sp = 1
  // One point above the current count, which the lottery reads as one point spent and answers with
  // one draw.
  info.sp = 2
  rolls(battle, roll)
  yurmMember(battle, u)
  expect([battle.sp - 1, info.spCoins, sv(u, 'dmgP')]).toEqual([points, coins, dmgP])
})

test('burning blood has no shields, and what it loses charges the arena', () => {
  const { battle, info, u, foe } = pair('hpburn', 1)
  const { cap, spend, hit, keep, amp, per } = BONDS.hpburn
  u.hp = 5000
  battle.giveShield(u, 1e4, 3)
  // The shield turns into a heal of 2% of 10000 health, hence 5200.
  expect([u.shield, u.hp]).toEqual([0, 5200])
  battle.hit(foe, u, 0, { raw: 2500 })
  expect([info.arena, info.burnMax]).toEqual([2500, 10000])
  expect(battle.times('worth', u, foe, {})).toBeCloseTo(1 + amp[1] + 2 * per)
  // Restored so that `lost` measures the arena's blow alone.
  foe.hp = foe.maxHp
  summonTurn(battle, info.arenaU as BattleUnit)
  // There are two foes, yet the blow isn't split: `yurmStrike` deals the full amount to each.
  expect(lost(foe)).toBe(2500 * spend[1] + BASE * hit[1])
  expect(info.arena).toBe(2500 * keep[1])
  // A million is far beyond the limit, so the charge must stop at the cap.
  yurmHurt(battle, { u, lost: 1e6 })
  expect(info.arena).toBe(10000 * cap[1])
})

test('Plolok makes the members merry, and luckier with the main prize', () => {
  const { battle, info, u, ally, foe } = pair('glaiklor', 0)
  const { joy, lucky, prizeLucky, prizeDmg } = BONDS.glaiklor
  const plolok = info.plolokU as BattleUnit
  // 0.9 misses the main prize and 0 gives the least humour, 10. Two living allies make the joy
  // last 4 turns.
  rolls(battle, 0.9, 0)
  summonTurn(battle, plolok)
  expect([info.joyT, info.prizeT, battle.times('worth', u, foe, {}), battle.times('worth', ally, foe, {})]).toEqual([
    4,
    0,
    1 + joy,
    1,
  ])
  // Nobody of his Path is in the party, so `battle.glaiklor` is missing and the humour is only
  // shown, not stored.
  expect([heard(battle, 'status').map(({ text }) => text), battle.glaiklor]).toEqual([['Юмор +10'], undefined])
  // 0.1 wins the main prize, and 0.999 * 41 rounds down to 40, so the sum is 10 + 40 + 100 = 150.
  rolls(battle, 0.1, 0.999)
  summonTurn(battle, plolok)
  expect(heard(battle, 'status').map(({ text }) => text)).toEqual(['Юмор +150'])
  expect(yurmLucky(battle, u)).toEqual({ ch: lucky[0] + prizeLucky, dmg: 0.5 + prizeDmg })
  // Each turn of an ally takes one off both counters, which started at 4.
  for (let n = 0; n < 4; n++) battle.tell('turn', u)
  expect([info.joyT, info.prizeT]).toEqual([0, 0])
})

test('with a hero of his Path Plolok comes by himself, and his lottery brings him humour', () => {
  const { battle, info } = yurmFight({ on: ['pugrigre'], tiers: { glaiklor: 0 } })
  const own = plolokUnit(battle) as BattleUnit
  // The bond adds no Plolok of its own when the party already brings one.
  expect([info.plolokU, !!own]).toEqual([null, true])
  const before = punchOf(battle)
  yurmPlolokTurn(battle, own, true)
  // The dice are real here, so only the least possible gain can be asked for.
  expect(punchOf(battle)).toBeGreaterThanOrEqual(before + 10)
})

test('echoes of bosses strike everybody from the second tier on', () => {
  const echoes = [{ id: 'y_boss', elem: 'ice', boss: true }]
  const struck = [0, 1].map((tier) => {
    const { battle, foes } = pair('glusy', tier, { spec: { echoes } })
    const [echo] = battle.summons
    expect([echo.name, echo.elem]).toEqual(['Эхо: Враг', 'ice'])
    // It has struck before the first command.
    for (const foe of foes) foe.hp = foe.maxHp
    summonTurn(battle, echo)
    // Sorted because on the first tier the dice choose which of the two foes is struck.
    return foes.map((foe) => lost(foe) / BASE).sort()
  })
  const { hit } = BONDS.glusy
  expect(struck).toEqual([
    [0, hit[0]],
    [hit[1], hit[1]],
  ])
})

test('two foes are marked, and a new wave has marks of its own', () => {
  const line = ['y_post', 'y_post', 'y_post', 'y_post', 'y_boss']
  const { battle, u, foes } = pair('aoe', 2, { waves: [line, ['y_post']] })
  const marked = () => battle.living.filter(({ yurmMark }) => yurmMark).length
  // Two of the five are marked, and only the boss gets the extra vulnerability.
  expect([marked(), sv(foes[0], 'vuln'), sv(foes[4], 'vuln')]).toEqual([2, 0, BONDS.aoe.boss[2]])
  // Damage marked `isDot` is not lent to others, so each foe falls by its own blow.
  for (const foe of foes) battle.hit(u, foe, 0, { raw: 1e9, isDot: true })
  battle.cleanup()
  // The new wave has a single foe, so a single mark is all there can be.
  expect([battle.wave, marked()]).toEqual([1, 1])
})

test('borrowed power passes a share on, and every so many hits call beams', () => {
  const { share, hits, beams, beam } = BONDS.aoe
  const { battle, info, u, foes } = pair('aoe', 1, { foes: ['y_post', 'y_post', 'y_post'] })
  const [a, b, c] = foes
  // Marks are set by hand, so that it is known which blow is shared.
  foes.forEach((foe, i) => {
    foe.yurmMark = i === 0
  })
  battle.hit(u, a, 0, { raw: 1000 })
  // The share is split between the two others: 1000 * `share[1]` / 2 for each.
  expect(foes.map(lost)).toEqual([1000, 500 * share[1], 500 * share[1]])
  battle.hit(u, b, 0, { raw: 1000 })
  // The blow on the unmarked foe lent nothing and didn't count towards the beams.
  expect([lost(c), info.markHits]).toEqual([500 * share[1], 1])
  // One short of the threshold, so the next blow on the marked foe calls the beams and no earlier
  // one does.
  info.markHits = hits - 1
  battle.drain()
  battle.hit(u, a, 0, { raw: 1 })
  expect(heard(battle, 'dmg').filter(({ v, label }) => label === 'Луч' && v === BASE * beam[1])).toHaveLength(beams[1])
  // The last blow on a marked foe counts as well.
  battle.hit(u, a, 0, { raw: a.hp })
  expect(lost(c)).toBeGreaterThan(1000)
})

test("a blow that Vegyx's mark adds is lent to others, and brings no further one there", () => {
  const { battle, u, ally, foes } = yurmFight({ on: ['hook', 'vegyx'], tiers: { aoe: 0 }, foes: ['y_post', 'y_post'] })
  // Both foes carry the mark, so any further blow that lent damage set off would show up in the
  // count.
  for (const foe of foes) battle.addBuff(foe, { name: 'Метка', s: 'mark', v: 0, turns: 1, src: ally, debuff: true })
  battle.drain()
  battle.hit(u, foes[0], 0, { raw: 1000 })
  expect(heard(battle, 'dmg').filter(({ label }) => label === 'Бабочки не спят')).toHaveLength(2)
})

test('foes come less tough and more vulnerable', () => {
  // The post's toughness of 60 falls by a fifth to 48, and the foe starts with it full.
  const { foe } = yurmFight({ tiers: { break: 1, quantum: 2 } })
  expect([foe.maxTough, foe.tough, sv(foe, 'vuln')]).toEqual([60 * 0.8, 60 * 0.8, BONDS.quantum.vuln[2]])
  const reveal = yurmFight({ off: ['rise'], tiers: { saihy: 2 } })
  expect(sv(reveal.foe, 'fireVuln')).toBe(BONDS.saihy.reveal)
  // The same tier without `rise` beside the field reveals nothing.
  expect(sv(yurmFight({ off: ['beplar'], tiers: { saihy: 2 } }).foe, 'fireVuln')).toBe(0)
})

test('a broken foe takes the break once more from members, and only from blows that wear it down', () => {
  const { battle, u, ally, foe } = pair('break', 2)
  const labels = (src: BattleUnit, o: HitOptions) => {
    battle.drain()
    battle.hit(src, foe, 0, { raw: 1, ...o })
    return heard(battle, 'dmg').flatMap(({ label, v }) => (label === 'Сверхпробитие' ? [v] : []))
  }
  // This blow breaks the foe itself. It was whole before, so no extra break is due yet.
  expect(labels(u, { tough: 999, anyTough: true })).toEqual([])
  // Toughness damage of 20 counts double, as 10 is the unit: 20 / 10 = 2.
  const raw = Math.round(breakDmg(u, foe, 1) * 2 * BONDS.break.sup[2] * 0.1)
  expect([labels(u, { tough: 20 }), labels(u, {}), labels(ally, { tough: 20 })]).toEqual([[raw], [], []])
})

test('breaks build up a wave that breaks everybody and fills the party with energy', () => {
  const start = (tier: number) => pair('break', tier, { foes: ['y_boss', 'y_post', 'y_elite'] })
  const low = start(0)
  doBreak(low.battle, low.u, low.foe, 'fire')
  // On the first tier breaks are counted but charge no wave.
  expect([low.info.breaks, low.info.wave]).toEqual([1, 0])
  const { battle, info, u, foes } = start(2)
  doBreak(battle, u, foes[0], 'fire')
  expect([info.wave, foes[1].broken]).toEqual([BONDS.break.charge[2], false])
  // Emptied so that only the energy from the shockwave is measured.
  u.energy = 0
  doBreak(battle, u, foes[1], 'fire')
  // The elite was never broken by hand; the shockwave did it. Its own breaks don't count, so
  // `breaks` stays at 2 and the wave at 0.
  expect([info.wave, info.breaks, foes.map(({ broken }) => broken)]).toEqual([0, 2, [true, true, true]])
  expect([sv(foes[2], 'vuln'), u.energy]).toEqual([0.5, u.maxEnergy * 0.3])
})

test('a friend strikes after the break of a member, once between two turns of foes', () => {
  const { battle, info, u, ally, foes } = pair('vrofetha', 0, { foes: ['y_post', 'y_elite'] })
  const chains = () =>
    heard(battle, 'act')
      .filter(({ name }) => name === 'Атака цепью')
      .map((act) => act.u)
  battle.drain()
  doBreak(battle, u, foes[0], 'fire')
  // The second break comes before any foe's turn, so no second chain may follow.
  doBreak(battle, u, foes[0], 'fire')
  expect(chains()).toEqual([ally])
  // This makes the chain attack available again.
  battle.tell('beforeFoe', foes[0])
  // With 1 health left the partner's strike is sure to fell the elite.
  foes[1].hp = 1
  yurmBroke(battle, u, foes[1])
  expect([chains(), info.chainElite]).toEqual([[ally], true])
  const lone = yurmFight({ on: ['tiboth'], tiers: { vrofetha: 0 } })
  lone.battle.drain()
  doBreak(lone.battle, lone.u, lone.foe, 'fire')
  // With nobody else to strike, the chance must not be used up.
  expect([lone.info.chainUsed, heard(lone.battle, 'act')]).toEqual([false, []])
})

test("an elite felled by a picked strike of the chain is none for the bond's order", () => {
  const { battle, info, ally, foe } = pair('vrofetha', 0, { foes: ['y_elite', 'y_post'] })
  foe.hp = 1
  chainHit(battle, ally, foe)
  // Only the strike made in `yurmBroke` sets `chainElite`.
  expect([foe.dead, info.chainElite]).toEqual([true, false])
})

test('shields add up to the health of the unit and keep the longer time', () => {
  const { battle, u, ally } = pair('shield', 1)
  const { pow } = BONDS.shield
  // The shield's power is taken from whoever is acting, so this makes the member the giver.
  battle.acting = u
  battle.giveShield(ally, 1000, 3)
  battle.giveShield(ally, 1000, 1)
  // The second shield adds its amount, but its single turn doesn't shorten the three.
  expect([ally.shield, ally.shieldT]).toEqual([2000 * (1 + pow[1]), 3])
  battle.acting = ally
  battle.giveShield(ally, 1000, 1)
  // The outsider has no bonus, so exactly 1000 is added to what was there.
  expect(ally.shield).toBe(2000 * (1 + pow[1]) + 1000)
  battle.giveShield(ally, 1e6, 1)
  // A shield can't grow beyond the 10000 health of its owner.
  expect(ally.shield).toBe(10000)
  // Without the bond the stronger one stays.
  const plain = yurmFight()
  plain.battle.giveShield(plain.u, 1000, 3)
  plain.battle.giveShield(plain.u, 500, 1)
  expect(plain.u.shield).toBe(1000)
})
