/*
 * Tries cones in small fights of dummy heroes: a case builds a fresh fight, brings about one event
 * and looks at the buffs, damage, energy or waiting that follow. `act` names the events, and two
 * tables run through it, one for the exact buffs and one for the damage against a plain cone. The
 * later tests play out what takes several steps, such as limits, rests and order. Many steps call
 * the inner functions or `battle.tell` directly, so they do not wait for the turn order.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { writeNote } from '../../packs/crew/fytry/rules.ts'
import type { AllySpec } from '../../world/battle-options.ts'
import { heroRow, useRows } from '../../world/test-rows.ts'
import { consumeHp, useAbility } from '../abilities/abilities.ts'
import { doBreak } from '../abilities/breaks.ts'
import { reviveAlly } from '../abilities/defeat.ts'
import { hurtMark } from '../abilities/hits.ts'
import type { Battle } from '../battle.ts'
import { events, fight, hero, useDummies } from '../test-fights.ts'
import { summonTurn } from '../turns/turns.ts'
import { endTurn } from '../turns/unit-turn.ts'
import type { BattleUnit } from '../unit.ts'

useDummies()
const blow = { k: 'dmg', m: 1 } as const
// The ultimate of `t_all` strikes all foes twice, which lets a test tell a first hit from a later
// one. The skill of `t_aid` is aimed at an ally, for cones that ask for such a target.
useRows(CHARS, {
  t_one: heroRow({ elem: 'ice' }),
  t_all: heroRow({ elem: 'ice', path: 'nyden', ult: { name: 'Всем', target: 'all', fx: [blow, blow] } }),
  t_aid: heroRow({ path: 'gadrates', skill: { name: 'Помощь', target: 'ally', fx: [{ k: 'heal', m: 1 }] } }),
})

/**
 * `sup: 1` means the first row of the cone's parameters. `more` is spread last, so it can replace
 * the cone as well as the health or energy.
 */
const wearing = (id: string, charId = 't_one', more: Partial<AllySpec> = {}) => hero(charId, { cone: { id, sup: 1 }, ...more })

/** One wearer, one friend, two foes who are weak to ice. */
const duel = (id: string, charId?: string) => fight([wearing(id, charId), 't_aid'], ['t_weak', 't_weak'])
type Duel = ReturnType<typeof duel>

/**
 * Buffs are recognised by the name of the cone's skill. One that adds to the name, as `planetary`
 * does with the seat, is not found this way.
 */
const given = ({ buffs }: BattleUnit, id: string) => buffs.filter(({ name }) => name === CONES[id].skill)
const values = (u: BattleUnit, id: string) => given(u, id).map(({ s, v, turns }) => [s, v, turns])
/**
 * Goes past `battle.act`, so the same unit can use command after command without its turn coming
 * round.
 */
const use = (battle: Battle, u: BattleUnit, command: 'basic' | 'skill' | 'ult', target?: BattleUnit) =>
  useAbility(battle, u, u.kit[command], target ?? null, command)

/**
 * `start` is empty because the fight has begun by the time an event is played: what a cone gives
 * at the outset is already there.
 */
const act = {
  start: () => {},
  basic: ({ battle, u, post }: Duel) => use(battle, u, 'basic', post),
  skill: ({ battle, u, post }: Duel) => use(battle, u, 'skill', post),
  ult: ({ battle, u, post }: Duel) => void battle.ult(u, post),
  aid: ({ battle, u, ally }: Duel) => use(battle, u, 'skill', ally),
  break: ({ battle, u, post }: Duel) => doBreak(battle, u, post, 'phys'),
  // `raw` sets the damage outright, so attack and defence do not decide whether the foe falls.
  kill: ({ battle, u, post }: Duel) => void battle.hit(u, post, 0, { raw: 99999 }),
  hurt: ({ battle, u }: Duel) => hurtMark(battle, u),
  // 300 is more than a quarter of the dummy's health of 1000, which `mavomex` asks for.
  lose: ({ battle, u, post }: Duel) => void battle.hit(post, u, 0, { raw: 300 }),
  debuff: ({ battle, u, post }: Duel) => battle.addDot(u, post, 'burn', 1, 2),
}

// A row reads: after this event, this one of the fight holds exactly these buffs of the cone, as
// stat, value and turns. So `curtain` leaves an ally 0.12 of `dmgP` for 3 turns after a skill. 999
// marks what lasts. A cone with two occasions has a row for each.
test.each<[id: string, when: keyof typeof act, who: 'u' | 'ally' | 'post', buffs: unknown[], charId?: string]>([
  ['dayone', 'start', 'ally', [['allRes', 0.06, 999]]],
  ['pursuit', 'start', 'ally', [['breakDmgP', 0.18, 999]]],
  ['tizhe', 'start', 'u', [['aggro', 1, 999]]],
  ['peaceful', 'start', 'u', [['dmgP', 0.15, 999]]],
  ['shadowed', 'start', 'u', [['spdP', 0.09, 2]]],
  ['curtain', 'skill', 'ally', [['dmgP', 0.12, 3]]],
  ['bredame', 'aid', 'ally', [['glaiklor', 0.3, 2]], 't_aid'],
  ['sydeth', 'skill', 'ally', [['sydeth', 0.12, 999]]],
  ['moles', 'ult', 'u', [['atkP', 0.12, 999]]],
  ['zhizhenu', 'basic', 'u', [['critR', 0.36, 1]]],
  ['calculus', 'ult', 'u', [['atkP', 0.12, 99]], 't_all'],
  ['shozhyl', 'ult', 'u', [['critD', 0.24, 2]], 't_all'],
  ['solitary', 'ult', 'u', [['dotP', 0.24, 2]]],
  ['promise', 'ult', 'u', [['critR', 0.12, 2]]],
  ['kovrox', 'ult', 'u', [['spdP', 0.12, 2]]],
  ['greetings', 'ult', 'u', [['greetingsP', 0.24, 2]]],
  ['thermae', 'basic', 'post', [['vuln', 0.06, 2]]],
  ['pearls', 'basic', 'post', [['defDown', 0.12, 2]]],
  ['drynakek', 'basic', 'u', [['atkP', 0.09, 999]]],
  ['drynakek', 'break', 'u', [['dmgP', 0.12, 2]]],
  ['cruising', 'kill', 'u', [['atkP', 0.18, 2]]],
  ['irreplaceable', 'kill', 'u', [['dmgP', 0.24, 1]]],
  ['irreplaceable', 'hurt', 'u', [['dmgP', 0.24, 1]]],
  ['unreachable', 'hurt', 'u', [['dmgP', 0.24, 999]]],
  ['mavomex', 'lose', 'u', [['dmgP', 0.24, 2]]],
  ['showtime', 'debuff', 'u', [['dmgP', 0.06, 2]]],
])('%s, %s: %s has %j', (id, when, who, buffs, charId) => {
  const made = duel(id, charId)
  act[when](made)
  expect(values(made[who], id)).toEqual(buffs)
})

/** Damage with the cone as a multiple of that without it. */
test.each<[id: string, when: keyof typeof act, factor: number, prepare?: (made: Duel) => void]>([
  ['makovrom', 'basic', 1.24, ({ battle, u, post }) => battle.addDot(u, post, 'burn', 1, 2)],
  ['makovrom', 'basic', 1],
  ['skupoplar', 'basic', 1.24],
  ['subscribe', 'basic', 1.36],
  ['subscribe', 'skill', 1.18, ({ u }) => void u.energy--],
  ['subscribe', 'ult', 1],
  ['concert', 'basic', 1.06, ({ battle, ally }) => battle.giveShield(ally, 1, 2)],
  ['journey', 'basic', 1.09, ({ battle, u }) => battle.giveShield(u, 1, 2)],
  ['morrow', 'basic', 1.09],
  ['morrow', 'basic', 1, ({ battle, u }) => void consumeHp(battle, u, 0.21)],
  ['bradredor', 'basic', 1.03],
  ['sydeth', 'basic', 1.12, ({ battle, u, post }) => use(battle, u, 'basic', post)],
  ['sydeth', 'basic', 1, ({ battle, u, post }) => use(battle, u, 'skill', post)],
  ['greetings', 'basic', 1.24, ({ battle, u, post }) => void battle.ult(u, post)],
  ['planetary', 'basic', 1.12],
  ['unreachable', 'basic', 1.24, ({ battle, u }) => hurtMark(battle, u)],
  [
    'unreachable',
    'basic',
    1,
    ({ battle, u, post }) => {
      // The bonus from being hurt is spent by the first attack. The one measured afterwards is
      // plain again, hence the factor 1.
      hurtMark(battle, u)
      use(battle, u, 'basic', post)
    },
  ],
])('%s: damage of %s × %f', (id, when, factor, prepare) => {
  // Both fights go through the same preparation and event, so the cone is what differs. `wheat`
  // serves as the measure because it adds nothing to these blows.
  const [with_, without] = [id, 'wheat'].map((cone) => {
    const made = duel(cone)
    // Set by hand after the fight is built, so the attack of the cones themselves does not enter
    // the quotient. The large number also keeps rounding to whole damage far below the three
    // decimals that are compared.
    made.u.base.atk = 9999
    prepare?.(made)
    // Throws away the events of the preparation. Without it the first damage found below could be
    // that of an earlier blow.
    made.battle.drain()
    act[when](made)
    return events(made.battle, 'dmg')[0].v
  })
  expect(with_ / without).toBeCloseTo(factor, 3)
})

const dealt = (battle: Battle) => events(battle, 'dmg').map(({ v }) => v)

test('what one wearer gives to the party comes once and from the strongest, an element from each', () => {
  // The stronger wearer sits second, so the test would fail if the first one simply won. Row 4 of
  // the parameters belongs to `sup: 5`.
  const strong = wearing('dayone', 't_aid', { cone: { id: 'dayone', sup: 5 } })
  const { u } = fight([wearing('dayone'), strong])
  expect(u.buffs.map(({ s, v }) => [s, v])).toEqual([['allRes', CONES.dayone.p?.[4][1]]])
  // The third ally lies fallen and still gets both buffs. They share a stat, and the last two
  // characters of the name tell the seats apart.
  const stars = fight([wearing('planetary'), wearing('planetary'), hero('t_aid', { hp: 0 })]).battle.allies[2]
  expect(stars.buffs.map(({ s, name }) => [s, name.slice(-2)])).toEqual([
    ['iceP', ' 1'],
    ['iceP', ' 2'],
  ])
})

test('poised: a Path counts as shared by the living, and then for the fallen too', () => {
  const held = (...hp: number[]) =>
    fight([wearing('poised', 't_aid'), ...hp.map((left) => hero('t_one', { hp: left }))]).battle.allies.map(
      ({ buffs }) => buffs.length,
    )
  // In the first fight one `t_one` lives, so no Path has two living followers and nobody gets
  // anything. In the second two live, and the fallen third is served with them; the wearer, alone
  // on its Path, goes without.
  expect([held(9, 0), held(9, 9, 0)]).toEqual([
    [0, 0, 0],
    [0, 1, 1, 1],
  ])
})

test('bripablax: another secret every turn, gone with its wearer', () => {
  const { battle, u, ally } = fight([wearing('bripablax'), 't_aid'])
  const secrets = [ally.buffs[0].s]
  for (let n = 0; n < 12; n++) {
    battle.tell('turn', u)
    // One buff at a time, and not the stat of the turn before.
    expect([ally.buffs.length, ally.buffs[0].s === secrets[n]]).toEqual([1, false])
    secrets.push(ally.buffs[0].s)
  }
  expect([...new Set(secrets)].sort()).toEqual(['atkP', 'critD', 'err'])
  battle.hit(battle.enemies[0], u, 0, { raw: 9999 })
  // The fall alone does not take the buff away; the next turn of anybody does.
  battle.tell('anyTurn', u)
  expect(ally.buffs).toEqual([])
})

test('sizheth: the first hit of an ultimate on each foe is harder, and the next ultimate begins anew', () => {
  const { battle, u } = fight([wearing('sizheth', 't_all')], ['t_post', 't_post'])
  for (let n = 0; n < 2; n++) {
    // Empties the events, so the three numbers below come from this ultimate.
    battle.drain()
    use(battle, u, 'ult')
    // The blows come foe by foe: the first on both, then the second on both. The third number is
    // thus the second hit on the first foe. The second round of the loop shows that the count
    // starts afresh.
    const [first, other, second] = dealt(battle)
    expect([first === other, first > 2 * second]).toEqual([true, true])
  }
})

test('bigrin: the first crit of an action may take one buff, later ones none', () => {
  const { battle, u, foes } = duel('bigrin', 't_all')
  // With a certain crit, and a chance of 1 set below, nothing is left to luck.
  u.base.critR = 1
  // A copy, so the parameters that other fights use stay as they are. `gather` then makes the
  // battle take up the changed cone.
  if (u.cone) u.cone = { ...u.cone, p: [0, 1] }
  battle.gather()
  const boost = (foe: BattleUnit) => battle.addBuff(foe, { s: 'atkP', v: 1, turns: 9, name: 'Приказ' })
  boost(foes[1])
  use(battle, u, 'ult')
  // The first crit falls on the foe without a buff and uses up the only try, so the buff of the
  // second foe survives. Next time the first foe has one and loses it, while the second keeps its
  // own.
  expect(foes[1].buffs).toHaveLength(1)
  boost(foes[0])
  use(battle, u, 'ult')
  expect(foes.map(({ buffs }) => buffs.length)).toEqual([0, 1])
})

test('mavomex: more than a quarter of the health in one action, not a quarter, then it rests', () => {
  const { battle, u, post } = duel('mavomex')
  const lose = (raw: number) => void battle.hit(post, u, 0, { raw })
  // Counts the heals since the last call, as reading the events empties them.
  const heals = () => events(battle, 'heal').length
  lose(200)
  // 200 and 50 make exactly 250 of 1000, which is not yet more than a quarter. The next point
  // makes 251, and the heal of 120 brings 749 to 869.
  lose(50)
  expect(heals()).toBe(0)
  lose(1)
  expect([heals(), u.hp]).toEqual([1, 869])
  // Losses are added up within one action; a new number begins a new sum. This loss of 300 would
  // be enough, but the cone is resting.
  battle.actSerial++
  lose(300)
  // Three turns of the wearer end the rest. They do not make up for the loss that came during it;
  // only a new one heals.
  for (let n = 0; n < 3; n++) battle.tell('turn', u)
  expect(heals()).toBe(0)
  battle.actSerial++
  lose(300)
  expect(heals()).toBe(1)
})

/** What they give belongs to the battle's beginning. */
const OPENING = ['clamor', 'shadowed', 'bripablax', 'zader']
/**
 * Cones not listed in `OPENING` fall under the next test by themselves, new ones included.
 */
const STEADY = Object.getOwnPropertyNames(CONES).filter((id) => !OPENING.includes(id))

// Permanent buffs have to be the same by both ways into the fight. Both end a turn, and those with
// a term are left out, since their remaining turns may differ.
test.each(STEADY)('%s gives as much when its wearer enters fallen and gets up', (id) => {
  const lasting = (hp?: number) => {
    const { battle, u, ally } = fight([wearing(id, 't_one', { hp }), 't_aid'])
    if (u.dead) reviveAlly(battle, u, ally)
    endTurn(battle, u)
    return battle.allies.flatMap(({ buffs }) => buffs.filter(({ turns }) => turns >= 999).map(({ s, v }) => [s, v]))
  }
  expect(lasting(0)).toEqual(lasting())
})

// The counterpart of the test above: these gifts are missed for good by who lies as the battle
// begins, even after getting up.
test('what a cone gives as the battle begins is not for who lies, and its speed shortens as many waits as the card says', () => {
  for (const id of OPENING) {
    const { battle, u, ally } = fight([wearing(id, 't_one', { hp: 0 }), 't_aid'])
    reviveAlly(battle, u, ally)
    expect([u.energy, given(u, id)], id).toEqual([0, []])
  }
  // The speed is given for two turns. The wait after the first is still short, and once the second
  // has ended the buff is gone.
  const { battle, u } = duel('shadowed')
  const waits = [u, u, u].map(() => {
    endTurn(battle, u)
    return u.av
  })
  expect(waits.map((av) => av < 50)).toEqual([true, false, false])
})

test('totor: healing strikes once a turn, even what was too much', () => {
  const { battle, u, ally, post } = duel('totor', 't_aid')
  // The wearer is not hurt, so the healing is all surplus, yet it counts in full: 500 × 0.36 makes
  // the strike of 180.
  battle.heal(u, u, 500)
  battle.drain()
  use(battle, ally, 'basic', post)
  use(battle, ally, 'basic', post)
  // Two attacks of the ally, one strike: the second finds it used in this turn of the wearer.
  expect(dealt(battle).filter((v) => v === 180)).toHaveLength(1)
  battle.tell('turn', u)
  battle.drain()
  use(battle, ally, 'basic', post)
  // The new turn has also cleared the healing gathered before, so just the ally's own blow is
  // left.
  expect(dealt(battle)).toHaveLength(1)
})

test('steps of cones: as many as the card says, from the start when they have run out', () => {
  const { battle, u, post } = duel('showtime')
  const v = () => given(u, 'showtime')[0]?.v
  // The fourth burn adds no step: 0.06, 0.12, 0.18 and again 0.18.
  for (const steps of [1, 2, 3, 3]) {
    battle.addDot(u, post, 'burn', 1, 2)
    expect(v()).toBeCloseTo(0.06 * steps)
  }
  // Long enough for the buff to run out. The steps go with it, so the next burn starts at 0.06 and
  // not at the limit.
  for (let n = 0; n < 3; n++) endTurn(battle, u)
  expect(v()).toBeUndefined()
  battle.addDot(u, post, 'burn', 1, 2)
  expect(v()).toBeCloseTo(0.06)

  const digging = duel('moles')
  // Five commands of three kinds give three steps, 3 × 0.12 = 0.36; repeating a kind adds none.
  for (const command of ['basic', 'basic', 'skill', 'ult', 'skill'] as const) use(digging.battle, digging.u, command, post)
  expect(given(digging.u, 'moles')[0].v).toBeCloseTo(0.36)

  const playing = duel('laiskak')
  playing.u.base.critR = 1
  for (let n = 0; n < 6; n++) use(playing.battle, playing.u, 'basic', playing.post)
  expect(given(playing.u, 'laiskak')[0].v).toBeCloseTo(0.36)
  endTurn(playing.battle, playing.u)
  expect(playing.u.buffs).toEqual([])
})

test('cones that give energy, turns, shields and blows', () => {
  const energy = (id: string, when: keyof typeof act, start = 0) => {
    const made = duel(id)
    // Starting from zero, the numbers read at the end are what the cone gave.
    for (const u of made.battle.allies) u.energy = start
    for (const foe of made.foes) foe.broken = true
    act[when](made)
    return made.battle.allies.map((u) => u.energy)
  }
  expect([energy('shared', 'skill'), energy('montage', 'skill')]).toEqual([
    [2, 2],
    [4, 0],
  ])
  expect(fight([wearing('clamor', 't_one', { energy: 1 })]).u.energy).toBe(13)

  const curtain = duel('skydubras')
  curtain.battle.ult(curtain.u, curtain.post)
  // The wearer's own share is kept for later in `pendingAdvance`, while the ally's wait is
  // shortened at once.
  expect([curtain.u.flags.pendingAdvance, curtain.ally.av]).toEqual([0.06, 0])

  const cloth = duel('texture')
  hurtMark(cloth.battle, cloth.u)
  // Without the first shield, it is the rest of the cone that stops a second one, not the shield
  // still standing.
  cloth.u.shield = 0
  hurtMark(cloth.battle, cloth.u)
  expect([events(cloth.battle, 'shield').map(({ v }) => v), cloth.u.flags.texCd]).toEqual([[120], 3])

  const swords = duel('kaideth')
  swords.battle.drain()
  use(swords.battle, swords.u, 'basic', swords.post)
  // The extra blow comes after the attack and carries the cone's name; the attack itself has no
  // label.
  expect(events(swords.battle, 'dmg').map(({ label }) => label)).toEqual([undefined, CONES.kaideth.skill])
})

test('summons help those who called them', () => {
  const { battle, u, ally, post } = fight([wearing('blink', 'fytry'), 't_aid'])
  // Six notes prepare the ultimate that calls the summon. The call gives the ally nothing yet; the
  // buff comes with the summon's own turn.
  for (let n = 0; n < 6; n++) writeNote(battle, u, 'str')
  battle.ult(u)
  expect(ally.buffs).toEqual([])
  summonTurn(battle, battle.summons[0])
  expect(values(ally, 'blink')).toEqual([['dmgP', 0.06, 2]])
  // The same wearer changes cones in the middle of the fight, so `gather` has to follow before the
  // new one is asked.
  if (u.cone) u.cone = { id: 'shozhi', fx: 'shozhi', p: [0, 0.3] }
  battle.gather()
  const rate = (kind: 'vebre' | 'basic') => battle.sum('critD', u, post, { kind })
  expect([rate('vebre'), rate('basic')]).toEqual([0.3, 0])
})

test('vradoklu: after a skill the next friend to act hits harder, for that one turn', () => {
  const { battle, u, ally, post } = fight([wearing('vradoklu'), 't_aid'])
  // Holds the ally back so that the wearer gets another turn first. The bonus must pass its giver
  // by and go on waiting.
  battle.delay(ally, 1.5)
  battle.act('skill', post)
  expect([battle.current, given(u, 'vradoklu')]).toEqual([u, []])
  while (battle.current === u) battle.act('basic', post)
  expect(values(ally, 'vradoklu')).toEqual([['dmgP', 0.3, 1]])
  battle.act('basic', post)
  // The wearer attacks without a skill here, so no new bonus is left, and the ally's next turn
  // shows that the old one is spent.
  while (battle.current === u) battle.act('basic', post)
  expect(given(ally, 'vradoklu')).toEqual([])
})
