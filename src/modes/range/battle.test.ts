/*
 * Checks how range rows, hacks, the cycle limit and edits by the player change a battle, and that
 * a battle without any of them runs as usual. Made-up foes are put into the shared table first.
 * Each test then has `fight` build a small battle with a fixed seed and open a book on it, drives
 * it by single turns, direct hits or edits, and reads the units, the events or the book. `turn`
 * empties the event queue before it acts, so what it returns belongs to that one turn.
 */
import { expect, test, vi } from 'vitest'
import '../../rules.ts'
import { Battle } from '../../battle/battle.ts'
import { enemyTurn, intentOf } from '../../battle/foes/foes.ts'
import { hero, useDummies } from '../../battle/test-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { passTime } from '../../battle/turns/turns.ts'
import { startTurn } from '../../battle/turns/unit-turn.ts'
import { makeSummon } from '../../battle/unit.ts'
import { ENEMIES, type FoeRow, foes } from '../../core/content/foes.ts'
import type { BattleOptions } from '../../world/battle-options.ts'
import { useRows } from '../../world/test-rows.ts'
import { cycleOf } from '../cycles.ts'
import { rangeEditBreak, rangeEditHeal, rangeEditHp, rangeEditNow, rangeEditSkill, rangeEditWave } from './edits.ts'
import { keepBook } from './stat.ts'
import type { RangeHackKey, RangeRow } from './types.ts'

const foe = (row: Partial<FoeRow>): FoeRow => ({
  ...{ name: 'Враг', fam: 't', shape: '', col: ['', ''], hp: 50, spd: 50, tough: 60, skills: [] },
  ...row,
})
const blow = { n: 'Удар', t: 'single', m: 1, w: 1 }

useDummies()
// Numbers in `pat` and `next` are places in `skills`. `t_caller` therefore opens with the summon,
// and `t_charger` reaches its volley, which is not in `pat`, only through the charge. The blast of
// `t_lantern` is far too strong to survive.
useRows(
  ENEMIES,
  foes({
    t_caller: foe({ skills: [blow, { n: 'Зов', t: 'summon', summon: ['t_weak'] }], pat: [1, 0], resist: ['fire'] }),
    t_charger: foe({ skills: [{ n: 'Заряд', t: 'charge', next: 1 }, { n: 'Залп', t: 'all', m: 1 }, blow], pat: [0, 2] }),
    t_mayfly: foe({ skills: [blow], lifespan: 1 }),
    t_lantern: foe({ skills: [blow], deathBlast: { pct: 1e6, name: 'Взрыв', e: 'fire' } }),
    t_core: foe({ skills: [blow, { n: 'Ядро', t: 'all', m: 1, core: true }], pat: [0], proto: true }),
  }),
)

type Row = Partial<RangeRow> & { id: string }

/**
 * Both the battle's waves and the range's rows are made from `rows`, because tuning matches foe
 * and row by position. Further options are spread last and so replace the defaults. The battle is
 * not started here: units exist from construction, and a test that needs a current hero calls
 * `start` itself.
 */
function fight(
  rows: Row[],
  hacks: RangeHackKey[] = [],
  { cycles = 300, ...more }: Partial<BattleOptions> & { cycles?: number } = {},
) {
  const hack = {
    immortal: false,
    sp: false,
    energy: false,
    intent: false,
    ...Object.fromEntries(hacks.map((key) => [key, true])),
  }
  const wave = rows.map((row): RangeRow => ({ lvl: 10, ...row }))
  const range = { waves: [wave], cycles, hack }
  const battle = new Battle({
    party: [hero('dashas'), hero('hook')],
    waves: [wave.map(({ id }) => `${id}:10`)],
    seed: 1,
    range,
    ...more,
  })
  return { battle, book: keepBook(battle, null), foe: battle.enemies[0], ally: battle.allies[0], other: battle.allies[1] }
}

/** Lets a foe have its turn, and tells what it did. */
function turn(battle: Battle, u = battle.enemies[0]): string | undefined {
  battle.drain()
  enemyTurn(battle, u)
  // A foe that idles or is gone pushes no act of its own, which comes out as undefined.
  const act = battle.drain().find((event) => event.t === 'act' && event.u === u)
  return act?.t === 'act' ? act.name : undefined
}

test('an ordinary battle goes the same way in the range', () => {
  const { battle } = fight([{ id: 't_caller' }, { id: 't_weak' }])
  // The same options include the same seed, so both battles draw the same chances and any
  // difference comes from the range or its book.
  const ordinary = new Battle({ ...battle.opts, range: undefined })
  const [here, outside] = [battle, ordinary].map((one) => {
    const events = one.start()
    for (let i = 0; i < 60 && !one.over; i++) {
      autoStep(one)
      events.push(...one.drain())
    }
    // The two battles hold different unit objects, so events are reduced to type, unit id and
    // value before they are compared.
    return events.map((event) => [event.t, 'u' in event && event.u.id, 'v' in event && event.v])
  })
  // Without this, two battles that broke off at once would also count as equal.
  expect(here.length).toBeGreaterThan(50)
  expect(here).toEqual(outside)
})

test('a row changes its foe, and the table stays as it is', () => {
  const plain = fight([{ id: 't_caller' }]).foe
  const table = JSON.stringify(ENEMIES)
  const { foe } = fight([
    {
      id: 't_caller',
      hp: 0.5,
      atk: 0,
      def: 2,
      spd: 200,
      res: 40,
      tough: 1e6,
      hpStart: 10,
      weak: ['ice'],
      noSummon: true,
      act: 'step:1',
    },
  ])
  // The multiplier is applied before `hpStart`, which is a percentage of the new maximum: a foe of
  // 1000 HP gets 500 and starts with 50.
  const hp = Math.round(plain.maxHp / 2)
  expect([foe.maxHp, foe.hp, foe.base.hp]).toEqual([hp, Math.round(hp / 10), hp])
  expect(foe.base).toMatchObject({ atk: 0, def: 2 * plain.base.def!, spd: 200, res: 0.4 })
  // An `av` of 50 goes with the row's speed of 200, not with the table's 50. The table's fire
  // resistance is gone because a row that sets `weak` without `resist` clears it.
  expect([foe.av, foe.maxTough, foe.weak, foe.resist, foe.patIdx]).toEqual([50, 1e6, ['ice'], [], 1])
  expect(JSON.stringify(ENEMIES)).toBe(table)
})

// Only `hp` and `atk` pass from the caller's row to whoever joins. Speed and immortality stay
// behind, or a foe that calls others could fill the field with immortals.
test('whoever a tuned foe calls is as strong as it is, and no more than that', () => {
  const { battle, foe } = fight([{ id: 't_caller', hp: 2, atk: 0.5, spd: 200, immortal: true }])
  const usual = new Battle({ party: [hero('dashas')], waves: [['t_weak:8']], seed: 1 }).enemies[0]
  expect(turn(battle)).toBe('Зов')
  const called = battle.enemies[1]
  expect([called.maxHp, called.base.atk, called.base.spd]).toEqual([2 * usual.maxHp, usual.base.atk! / 2, usual.base.spd])
  expect([foe.rt?.immortal, called.rt?.immortal]).toEqual([true, undefined])
})

// With `noSummon` the summon finds no room and the first skill is used instead, hence three blows.
// The `t_post` beside the foe keeps the battle going when a mayfly's single turn is over.
test.each<[string, Row, (string | undefined)[]]>([
  ['as in the game', { id: 't_caller' }, ['Зов', 'Удар', 'Зов']],
  ['one skill only', { id: 't_caller', act: 'skill:0' }, ['Удар', 'Удар', 'Удар']],
  ['without anybody to call', { id: 't_caller', noSummon: true }, ['Удар', 'Удар', 'Удар']],
  ['a dummy', { id: 't_mayfly', act: 'idle' }, [undefined, undefined, undefined]],
  ['for one turn', { id: 't_mayfly' }, ['Удар', undefined, undefined]],
  ['for ever', { id: 't_mayfly', noLife: true }, ['Удар', 'Удар', 'Удар']],
])('a foe behaves %s', (_, row, acts) => {
  const { battle, foe } = fight([row, { id: 't_post' }])
  expect(acts.map(() => turn(battle, foe))).toEqual(acts)
})

test('the immortal are left with 1 HP, until the player removes them', () => {
  // The foe is immortal by its own row, the hero by the hack; each side has its own switch.
  const { battle, foe, ally } = fight([{ id: 't_weak', immortal: true }], ['immortal'])
  battle.hit(ally, foe, 0, { raw: 1e9 })
  battle.hit(foe, ally, 0, { raw: 1e9 })
  expect([foe.hp, ally.hp, foe.dead || ally.dead]).toEqual([1, 1, false])
  rangeEditWave(battle)
  expect(battle.result).toMatchObject({ win: true, reward: { exp: 0, credits: 0 } })
})

test('a golem has no barrier here unless its row keeps it', () => {
  const hurt = (row: Row) => {
    const { battle, foe, ally } = fight([row])
    return battle.hit(ally, foe, 0, { raw: 50 })
  }
  // Without `barrier` in the row, tuning switches the barrier off beforehand and all 50 get
  // through; with it the hit does nothing.
  expect([hurt({ id: 't_golem' }), hurt({ id: 't_golem', barrier: true })]).toEqual([50, 0])
})

test('hacks fill skill points and energy with every turn, and are no edits', () => {
  const { battle, foe, other, book } = fight([{ id: 't_post' }], ['sp', 'energy'])
  Object.assign(battle, { sp: 0 })
  other.energy = 1
  // It is the foe's turn that begins, yet the heroes are filled up, since the hack works on the
  // turn of either side.
  startTurn(battle, foe)
  expect([battle.sp, other.energy, book.hacked, book.edited]).toEqual([5, other.maxEnergy, true, false])
})

test('shown intentions come true, and change no order', () => {
  const acts = (hacks: RangeHackKey[]) => {
    const { battle, foe } = fight([{ id: 't_charger' }], hacks)
    // The intention is read before the turn is taken, as array elements are evaluated from left to
    // right. The other order would show the skill after next.
    return [1, 2, 3, 4, 5, 6].map(() => [intentOf(battle, foe)?.n, turn(battle)])
  }
  const order = ['Заряд', 'Залп', 'Удар', 'Заряд', 'Залп', 'Удар']
  expect(acts(['intent'])).toEqual(order.map((name) => [name, name]))
  expect(acts([])).toEqual(order.map((name) => [undefined, name]))
})

test('cycles are counted as in the memory challenge, and the limit ends the battle', () => {
  // The first cycle lasts 150 and the later ones 100, so 150 opens the second and 250 the third.
  expect([0, 149.9, 150, 249, 250].map(cycleOf)).toEqual([1, 1, 2, 2, 3])
  const { battle, foe } = fight([{ id: 't_post' }], [], { cycles: 1 })
  passTime(battle, 149)
  expect(battle.over).toBe(false)
  passTime(battle, 1)
  // At 150 the clock enters cycle 2, over the limit of 1. The range stops the battle with the foe
  // still standing.
  expect([battle.over, battle.rangeStop, foe.dead]).toEqual([true, true, false])
})

test('damage is entered by kind for whoever has caused it', () => {
  const { battle, book, foe, ally, other } = fight([{ id: 't_post' }, { id: 't_post' }])
  const hit = (src = ally, o = {}) => battle.hit(src, foe, 0, { raw: 10, ...o })
  const acts = (u = ally, kind: 'basic' | 'ult' | 'enemy' = 'basic') => battle.push({ t: 'act', u, kind, name: 'Приём' })
  // No act has been announced yet, so this damage is entered as `other`.
  hit()
  acts()
  hit()
  // `ally` is the one acting, so a hit by the second hero becomes `extra`.
  hit(other)
  hit(ally, { isDot: true })
  hit(ally, { isDot: true, label: 'Пробитие' })
  acts(ally, 'ult')
  // A summon's damage goes to its owner, under the owner's current act: 70 for `ult`.
  hit(makeSummon('t_doll', ally, 100, { name: 'Кукла' }), { raw: 70 })
  // Damage with this label is an edit and stays out of the book, which is why the total below is
  // 120 and not 130.
  hit(ally, { label: 'Правка' })
  acts(foe, 'enemy')
  battle.hit(foe, other, 0, { raw: 5 })
  const [first, second] = book.heroes.values()
  expect(Object.fromEntries(first.kinds)).toEqual({ other: 10, basic: 10, dot: 10, break: 10, ult: 70 })
  // 10 + 10 + 10 + 10 + 70 make 110. Only three hits are counted, because the two with `isDot` are
  // not.
  expect(first).toMatchObject({ id: 'dashas', dmg: 110, max: 70, hits: 3, ults: 1, taken: 0 })
  expect([Object.fromEntries(second.kinds), second.taken]).toEqual([{ extra: 10 }, 5])
  expect(book).toMatchObject({ total: 120, taken: 5 })
  rangeEditWave(battle)
  // Both `t_post` share one entry, so removing the wave gives it two kills.
  expect([...book.foes.values()]).toEqual([{ id: 't_post', name: 'Враг', taken: 120, breaks: 0, kills: 2, acts: ['Приём'] }])
})

test('the player changes a running battle, which is then marked', () => {
  const { battle, book, foe, ally, other } = fight([{ id: 't_weak' }, { id: 't_caller' }])
  // The shield is there to show that an edit of HP goes past it and enters no damage.
  Object.assign(foe, { shield: 30, shieldT: 2 })
  rangeEditHp(battle, foe, 0.5)
  expect([foe.hp, book.edited, book.total]).toEqual([Math.round(foe.maxHp / 2), true, 0])
  // A share of 0 leaves 1 HP; this edit does not kill.
  rangeEditHp(battle, foe, 0)
  expect([foe.hp, foe.dead]).toEqual([1, false])
  rangeEditHp(battle, foe, 0.5)
  const caller = battle.enemies[1]
  rangeEditSkill(battle, caller, 0)
  rangeEditNow(battle, caller)
  // The chosen blow is put in front of the pattern, which then goes on with the summon it had not
  // yet used.
  expect([caller.av, turn(battle, caller), turn(battle, caller)]).toEqual([0, 'Удар', 'Зов'])
  expect([rangeEditBreak(battle, caller), caller.broken, rangeEditBreak(battle, caller)]).toEqual([true, true, false])

  battle.hit(foe, other, 0, { raw: 1e9 })
  // Set after the hero has fallen, so that the last check can tell that healing revives without
  // touching energy or place in the order.
  Object.assign(other, { energy: 33, av: 77 })
  ally.hp = 1
  battle.addBuff(ally, { s: 'atkP', v: -0.5, turns: 3, name: 'Слабость', debuff: true })
  rangeEditHeal(battle)
  expect([ally, other].map(({ hp, maxHp, dead, buffs }) => [hp === maxHp, dead, buffs.some(({ debuff }) => debuff)])).toEqual([
    [true, false, false],
    [true, false, false],
  ])
  expect([other.energy, other.av]).toEqual([33, 77])
})

test('a golem uses the skill that was chosen for it, and its core strikes after that', () => {
  const { battle, foe } = fight([{ id: 't_core' }])
  for (let i = 0; i < 3; i++) turn(battle)
  rangeEditSkill(battle, foe, 0)
  // The chosen skill takes the fourth turn and the core the fifth: a choice delays the strike but
  // does not cancel it.
  expect([turn(battle), turn(battle)]).toEqual(['Удар', 'Ядро'])
})

test('a foe that takes the acting hero along passes the turn on', () => {
  const { battle, foe } = fight([{ id: 't_lantern' }, { id: 't_post' }])
  battle.start()
  const hero = battle.current!
  // Whoever the blast strikes is picked at random. One forced pick makes it the acting hero, and
  // later picks are random again.
  vi.spyOn(battle.rng, 'pick').mockReturnValueOnce(hero)
  // With 1 HP left the break itself is enough to kill, which sets off the blast.
  foe.hp = 1
  rangeEditBreak(battle, foe)
  expect([hero.dead, battle.phase, battle.current?.dead]).toEqual([true, 'input', false])
})
