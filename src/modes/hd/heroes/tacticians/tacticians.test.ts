/*
 * Plays short duels with the kits of several heroes and checks one rule of each. `learned` gives a
 * hero in a running wave without foes, `dummy` puts foes at a set distance, and an order goes in
 * through `cast` or `hit`. The result is read at once or after `wait`, which holds back basic
 * attacks so that they can't blur it.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { DT } from '../../tables/constants.ts'
import { dummy, learned, wait } from '../test-duel.ts'

test('an order to herself brings the technique of Gabesku back, one to a turret only hurries it', () => {
  const [A, u] = learned('gabesku')
  const [turret] = A.turrets
  // `learned` starts with the turrets down, so this one has to stand again before it can be
  // helped.
  Object.assign(turret, { dead: false, hp: 1 })
  A.place(u, turret)
  for (const [ally, left] of [
    [turret, true],
    [u, false],
  ] as const) {
    // Both cooldowns are set anew for each order: q must be ready, and e needs time left that the
    // order can take away.
    Object.assign(u.cd, { q: 0, e: 20 })
    A.cast(u, 'q', { id: ally.uid })
    wait(A, DT)
    expect(u.cd.e > 0).toBe(left)
  }
  expect(A.sum(turret, 'aspd')).toBe(0.5)
})

test('the skill of Gabesku goes free now and then, but never twice in a row', () => {
  const [A, u] = learned('gabesku', { ei: 0 })
  const free = Array.from({ length: 60 }, () => {
    u.cd.q = 0
    A.cast(u, 'q', { id: u.uid })
    wait(A, DT)
    return u.cd.q === 0
  })
  expect(free).toContain(true)
  // After the last cast `free[i + 1]` is undefined, which counts as not free.
  expect(free.some((was, i) => was && free[i + 1])).toBe(false)
})

test('the best break equipment makes the Overtone of Rotodram rise in full', () => {
  const [A, u] = learned('rotodram', { tr: 1 })
  for (const slot of ['head', 'hands', 'body', 'feet']) A.grantItem(u, 'relic', { set: 'thief', slot, up: 5 })
  A.grantItem(u, 'cone', { cone: 'mirror', sup: 5 })
  A.cast(u, 'q', {})
  expect(A.sum(u, 'dmg')).toBeCloseTo(0.32 + 0.36)
})

test('every foe gives Fogor one charge, and without a new one they go', () => {
  const [A, u] = learned('fogor')
  const foes = Array.from({ length: 6 }, (_, i) => dummy(A, 50 + i))
  // The second hit on the first foe adds nothing, so three hits give 2 charges. Hitting all six
  // later would make 6, but the count stops at 5.
  for (const foe of [foes[0], foes[0], foes[1]]) A.hit(u, foe, { amt: 1 })
  expect(u.tals.fogor?.ch).toBe(2)
  for (const foe of foes) A.hit(u, foe, { amt: 1 })
  expect(u.tals.fogor?.ch).toBe(5)
  wait(A, 3.1)
  expect(u.tals.fogor?.ch).toBe(3)
})

test('a foe that was broken in the garden goes numb when it recovers', () => {
  const [A, u] = learned('rotodram')
  // Both have the same second of break left and differ only in where they stand; 1.1 seconds
  // outlast it.
  const [inside, outside] = [100, 400].map((right) => dummy(A, right, { tough: 0, brokenT: 1 }))
  A.cast(u, 'r', { x: u.x + 300, y: u.y })
  wait(A, 1.1)
  expect([inside, outside].map((foe) => A.stunned(foe))).toEqual([true, false])
})

test('the skill of Flyhusi sounds all damage over time at three quarters', () => {
  const [A, u] = learned('flyhusi')
  const foe = dummy(A, 100)
  for (const n of ['Шок', 'Горение']) A.addFx(foe, { n, k: 'dot', v: 0, t: 9, dps: 4000, src: A.base })
  A.cast(u, 'q', { id: foe.uid })
  // No step runs after the cast, so these numbers come from the skill itself: 4000 × 0.75 = 3000
  // for each effect.
  const dots = A.events.flatMap((event) => (event.t === 'num' && event.kind === 'dot' ? [event.v] : []))
  expect(dots).toEqual([3000, 3000])
})

test.each([
  [[], ['quant']],
  [['quainyk'], ['quant', 'fire']],
])('a foe is made weak to the elements of the team, with %j beside Skofyblak', (others, elems) => {
  const [A, u] = learned('skofyblak', { others })
  const foe = dummy(A, 100)
  A.cast(u, 'q', { id: foe.uid })
  // The dummy has no weakness of its own. Ice belongs to nobody here and shows that not everything
  // is added.
  expect((['quant', 'fire', 'ice'] as const).filter((elem) => A.isWeak(foe, elem))).toEqual(elems)
})

test('the pull of Lablun gathers the foes short of the point', () => {
  const [A, u] = learned('lablun')
  const foes = [100, 190, 205].map((right) => dummy(A, right, { fixed: false }))
  A.cast(u, 'r', { x: u.x + 200, y: u.y })
  A.updateAreas()
  // One update moves the far foe by 14, from 100 to 114. Those 10 and 5 away from the point stay.
  expect(foes.map(({ x }) => Math.round(x - u.x))).toEqual([114, 190, 205])
})
