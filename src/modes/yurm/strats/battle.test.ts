// The strategy cards in a fight.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import { heard, lost, type TestFight, useFoes, yurmFight } from '../test-fight.ts'

useFoes()

/**
 * `spec` is built last, so that the one in `more` is merged instead of replacing it. A `strat`
 * inside `more.spec` would still replace the whole default.
 */
const withCards = (ids: string[], more: TestFight = {}, strat = {}) =>
  yurmFight({ ...more, spec: { strat: { ids, bondN: 0, roleTop: null, hope: null, ...strat }, ...more.spec } })

test('arrows fly for every star, until nobody is left', () => {
  const team: TestFight = { on: [{ id: 'hook', star: 2 }], off: ['queblik'] }
  const arrows = (fight: ReturnType<typeof yurmFight>) => heard(fight.told, 'dmg').filter(({ label }) => label === 'Град стрел')
  const hail = arrows(withCards(['arrows'], team))
  // Eight arrows, two for the stars of the first hero and one for the hero off the field make 11.
  // Each hits for 16 times the base, here 100.
  expect([hail.length, hail[0].v]).toEqual([11, 1600])
  // Each frail foe falls to one arrow, and the other nine are not shot.
  expect(arrows(withCards(['arrows'], { ...team, foes: ['y_frail', 'y_frail'] }))).toHaveLength(2)
})

test('the healthiest foe of every wave blows up, and a boss loses half', () => {
  const { battle, foes, u } = withCards(['pinpoint'], { waves: [['y_frail', 'y_post', 'y_frail'], ['y_boss']] })
  expect(foes.map(({ dead, hp }) => dead || hp <= 0)).toEqual([false, true, false])
  // Fells what is left of the first wave, so that the cleanup brings in the boss.
  for (const foe of battle.living) battle.hit(u, foe, 0, { raw: foe.maxHp })
  battle.cleanup()
  const [boss] = battle.enemies
  expect(lost(boss) / boss.maxHp).toBeCloseTo(0.5)
})

test('a wave that a blast leaves empty makes way for the next one', () => {
  const { battle } = withCards(['pinpoint'], { waves: [['y_post'], ['y_post'], ['y_post']] })
  // The limit of 50 steps makes a fight that gets stuck fail the test instead of running forever.
  for (let n = 0; n < 50 && !battle.over; n++) autoStep(battle)
  expect(battle.result?.win).toBe(true)
})

test('bonds, patience and hope add up to one factor of damage', () => {
  const { battle, info, u, ally, off, foe } = withCards(
    ['bondPower', 'deferred', 'hope'],
    { on: ['hook', 'vegyx'], off: ['queblik'] },
    { bondN: 4, hope: 1 },
  )
  // Four times 0.03.
  expect(u.buffs.find(({ s }) => s === 'dr')?.v).toBeCloseTo(0.12)
  const plain = yurmFight({ on: ['hook', 'vegyx'], off: ['queblik'] })
  const without = [plain.u, plain.ally, plain.off[0]].map((w) => plain.battle.times('amp', w, plain.foe, {}))
  // Dividing by the same fight without cards cancels all other factors and leaves that of the
  // cards.
  const amps = () => [u, ally, off[0]].map((w, i) => battle.times('amp', w, foe, {}) / without[i])
  info.t = 99
  // 1 + 4 × 0.05 is 1.2, and hope adds 0.15 for the hero with uid 1.
  expect(amps()).toEqual([1.35, 1.2, 1.2].map((amp) => expect.closeTo(amp)))
  info.t = 100
  // From exactly 100 on, patience adds 0.4 to each sum.
  expect(amps()).toEqual([1.75, 1.6, 1.6].map((amp) => expect.closeTo(amp)))
})

test('the others imitate the role model, who is stronger', () => {
  const { battle, info, u, ally } = withCards(['roleModel'], { on: ['hook', 'vegyx'] }, { roleTop: 1 })
  expect(battle.sum('power', u) - battle.sum('power', ally)).toBeCloseTo(0.7)
  info.dmg[1] = 5000
  battle.drain()
  battle.tell('acted', u, 'basic', true)
  battle.tell('acted', ally, 'enemy', true)
  // Of the three calls only this one echoes: the first actor is the model itself, and `enemy` is
  // no lesson. One percent of 5000 is 50.
  battle.tell('acted', ally, 'basic', true)
  const echoes = heard(battle, 'dmg').filter(({ label }) => label === 'Ролевая модель')
  expect(echoes.map(({ v, src }) => [v, src])).toEqual([[50, ally]])
})

test('a power of 500% is remembered', () => {
  const mighty = (pow: number) => withCards([], { on: [{ id: 'hook', pow }] }).info.top500
  expect([mighty(499), mighty(500)]).toEqual([false, true])
})
