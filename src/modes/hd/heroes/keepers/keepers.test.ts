/*
 * Plays short duels with the keepers' kits and checks the numbers that come out. The tests get an
 * arena and a hero from `learned`, act through the arena's own calls such as `A.cast` and `A.hit`,
 * and read the result off the units. The arena is driven by hand, so `wait` is called where an
 * effect needs time to pass. Blows of 1e6 stand for certain death and so bring the rescue hooks
 * into play.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { dummy, learned, wait } from '../test-duel.ts'

test('a shield of Dashas answers twice in 3 seconds, and not when it breaks', () => {
  const [A, u] = learned('dashas')
  const foe = dummy(A, 100)
  A.cast(u, 'q', { id: u.uid })
  for (let i = 0; i < 3; i++) A.hit(foe, u, { amt: 1 })
  expect(A.shots).toHaveLength(2)
  // More than 3 seconds go by, so the empty list below is down to the breaking shield and not to
  // the limit of two answers.
  wait(A, 3.1)
  A.hit(foe, u, { amt: 1e4, noCrit: true })
  expect(A.shots).toHaveLength(0)
})

test.each([
  [undefined, [0.5]],
  [1, [1, 1]],
] as const)('Trikeshal gets up in a wave (eidolon %s)', (ei, shares) => {
  const [A, u] = learned('trikeshal', { ei })
  // The same deadly blow falls three times. Without the eidolon he is left with 0.5, 0, 0, and
  // with it 1, 1, 0; the filter then drops the deaths.
  const left = [0, 1, 2].map(() => {
    A.hit(undefined, u, { amt: 1e6 })
    return u.dead ? 0 : u.hp / u.hpMax
  })
  expect(left.filter(Boolean)).toEqual(shares)
})

test('the matrix of Nemok takes seven of ten points off a turret', () => {
  const [A, u] = learned('nemok')
  const [turret] = A.turrets
  Object.assign(turret, { dead: false, hp: 500, armor: 0, armorType: 'none' })
  A.place(u, { x: turret.x + 100, y: turret.y })
  A.cast(u, 'q', {})
  const { hp } = u
  A.hit(dummy(A, 100), turret, { amt: 10, noCrit: true })
  // Of 10 damage Nemok takes round(6.5) = 7, so the turret loses 3 of its 500.
  expect(turret.hp).toBe(497)
  expect(u.hp).toBeLessThan(hp)
})

test('Nemok comes to stand above the base, as near as may be to the aimed place', () => {
  const [A, u] = learned('nemok')
  const { rect } = A.base
  A.place(u, { x: rect.x0, y: rect.y0 - 200 })
  A.cast(u, 'e', { x: rect.x0 + 90, y: rect.y0 })
  expect([u.x - rect.x0, rect.y0 - u.y, u.px]).toEqual([90, 20, u.x])
})

test('the syringe of Vaiho splashes, and her healing is stronger on those who lie low', () => {
  const [A, u] = learned('vaiho', { ei: 1 })
  const [target, beside] = [dummy(A, 60), dummy(A, 90)]
  A.basicAttack(u, target)
  wait(A, 0.5)
  expect(beside.hp).toBeLessThan(1e6)
  u.hp = 0.2 * u.hpMax
  // At 20% of her hit points she is under the 30% mark, so the factor is 1 + 0.5 and 10 becomes
  // 15.
  expect(A.heal(u, u, 10)).toBe(15)
})

test('Zhiragan keeps the base standing once a wave, and her skill needs somebody', () => {
  const [A, u] = learned('zhiragan')
  // Nobody is wounded and no foe is near, so the cast gives false and the cooldown stays at zero.
  expect(A.cast(u, 'q', { id: u.uid })).toBe(false)
  expect(u.cd.q).toBe(0)
  A.hit(undefined, A.base, { amt: 1e6 })
  expect([A.over, Math.round((A.base.hp / A.base.hpMax) * 100)]).toEqual([undefined, 18])
  A.hit(undefined, A.base, { amt: 1e6 })
  expect(A.over).toBe('lose')
})

test('two Flowers open the Zone of Quavrol once the talent is learned, and attacks in it heal', () => {
  const [A, u] = learned('quavrol', { abil: { t: 0 } })
  const pray = (): boolean => {
    u.cd.q = 0
    A.cast(u, 'q', { id: u.uid })
    return (u.tals.quavrol?.zone ?? 0) > A.time
  }
  // The second prayer makes two Flowers, but without the talent they are kept and not spent. That
  // is why one more prayer is enough after `abil.t` is raised.
  expect([pray(), pray()]).toEqual([false, false])
  u.abil.t = 5
  expect(pray()).toBe(true)
  u.hp = 10
  A.hit(u, dummy(A, 40), { amt: 1 })
  expect(u.hp).toBeGreaterThan(40)
})
