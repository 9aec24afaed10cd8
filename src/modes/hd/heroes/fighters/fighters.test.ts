/*
 * Plays short duels in a real arena and checks by hit points and cooldowns that the fighters'
 * rules hold. A test takes an arena and a hero from learned, which can switch on one entry of tr
 * or ei or set an ability's level, and sets up foes with dummy, which have 1e6 hit points unless
 * told otherwise. Casts and hits then work at once, while wait lets time pass for ticks, pauses
 * and areas. Many expected numbers are worked out from constants in the kits, so a change of
 * balance there has to be carried over here.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { DT } from '../../tables/constants.ts'
import { dummy, learned, wait } from '../test-duel.ts'

test('Grobrax heals three times on his round', () => {
  const [A, u] = learned('grobrax')
  // Without regeneration and with 1 hit point left, whatever she or he gains comes from the round
  // alone, and there is room for all three healings.
  Object.assign(u, { hp: 1, regen: 0 })
  A.place(u, { x: 300, y: 700 })
  A.cast(u, 'e', {})
  // Outlasts the area's 2.95 s, so a fourth healing would show up as 0.2 instead of 0.15.
  wait(A, 5)
  expect((u.hp - 1) / u.hpMax).toBeCloseTo(0.15, 5)
})

test('six kills of one ultimate give Grobrax 30 seconds back, not 36', () => {
  const [A, u] = learned('grobrax', { ei: 0 })
  // All six stand within the burst of 96 around the landing point and die of any damage.
  for (let i = 0; i < 6; i++) dummy(A, 100 + i, { hp: 1 })
  A.cast(u, 'r', { x: u.x + 100, y: u.y })
  wait(A, DT)
  expect(A.foes()).toHaveLength(0)
  // Six kills ask for 6 * 6 = 36 s, the cap lets 30 through. They come off in the tick after the
  // cast, when the full 70 s are already set, and the same step takes DT as well.
  expect(u.cd.r).toBeCloseTo(70 - 30 - DT, 5)
})

test('one heavy blow sets the gift of Skazhegy off once', () => {
  const [A, u] = learned('skazhegy')
  const foe = dummy(A, 60)
  // A loss of 60% makes at least the five whole charges needed, however the division rounds. All
  // are spent on a single strike.
  A.hit(undefined, u, { amt: 0.6 * u.hpMax, type: 'divine', pen: 1 })
  expect(foe.hp).toBeLessThan(1e6)
  // The bag that st hands to the kit is kept in u.tals.
  expect(u.tals.skazhegy?.ch).toBe(0)
  const { hp } = foe
  // Another 20% makes about two charges, too few for a second strike, so the foe's hit points must
  // stay as they are.
  A.hit(undefined, u, { amt: 0.2 * u.hpMax, type: 'divine', pen: 1 })
  expect(foe.hp).toBe(hp)
})

// Both ways lead to half: 0.8 is paid down and 0.2 is healed up by 0.3. With the shallow cut that
// healing grows by half, 0.2 + 0.3 * 1.5 = 0.65.
test.each([
  ['above half', 0.8, undefined, 0.5],
  ['below half', 0.2, undefined, 0.5],
  ['below half, with the shallow cut', 0.2, 0, 0.65],
] as const)('the verdict of Skazhegy %s', (_, hp, tr, left) => {
  // Level 0 keeps the talent from striking and healing, which would blur the final share.
  const [A, u] = learned('skazhegy', { tr, abil: { t: 0 } })
  Object.assign(u, { hp: hp * u.hpMax, regen: 0 })
  // One tick is needed for the shallow cut to put its healing effect on him before the cast.
  wait(A, DT)
  A.cast(u, 'r', {})
  expect(u.hp / u.hpMax).toBeCloseTo(left, 2)
})

test('in the field of swords Skazhegy pays for every swing, and no other hook of the attack runs', () => {
  const [A, u] = learned('skazhegy')
  const foe = dummy(A, 40)
  A.cast(u, 'q', {})
  // Read after the cast, which costs hit points itself, so that the drop below is the price of the
  // swing.
  const { hp } = u
  A.basicAttack(u, foe)
  expect(u.hp).toBeLessThan(hp)
  expect(foe.hp).toBeLessThan(1e6)
})

test('Tresodrun answers a foe once a second, two answers after the ultimate being twice as strong', () => {
  const [A, u] = learned('bigroth')
  const foe = dummy(A, 40)
  const answer = (): number => {
    const { hp } = foe
    // A blow of 1 is enough to set off onHurt. What the foe loses during it is the robot's answer.
    A.hit(foe, u, { amt: 1, noCrit: true })
    return hp - foe.hp
  }
  const usual = answer()
  expect(usual).toBeGreaterThan(0)
  // No time has passed since the first answer, so the foe's pause still holds.
  expect(answer()).toBe(0)
  A.cast(u, 'r', {})
  // Waits of 1.1 s clear the pause each time, and the third blow at 3.3 s is still inside the
  // window of 6 s. It gets a plain answer because both promised ones are used up.
  const strong = [0, 0, 0].map(() => {
    wait(A, 1.1)
    return answer()
  })
  // Crits add a half.
  expect(strong.map((dealt) => dealt > 1.9 * usual)).toEqual([true, true, false])
})

test('without the talent Tresodrun answers nobody, not even after the ultimate', () => {
  const [A, u] = learned('bigroth', { abil: { t: 0 } })
  const foe = dummy(A, 40)
  A.cast(u, 'r', {})
  // The window is open, yet the talent is held at level 0, and that rules the promise out.
  A.hit(foe, u, { amt: 1 })
  expect(foe.hp).toBe(1e6)
})

test('Vegyx has her skill back after a kill, once in 1.5 seconds', () => {
  const [A, u] = learned('vegyx')
  const kill = (): number => {
    A.cast(u, 'q', { id: dummy(A, 60, { hp: 1 }).uid })
    return u.cd.q
  }
  // The cast sets its cooldown when it is over, so the reset serves what was there before.
  u.cd.e = 5
  expect(kill()).toBe(7)
  // This kill comes at the same moment as the first, whose reset already counts although the cast
  // covered it up.
  A.hit(u, dummy(A, 60, { hp: 1 }), { amt: 9 })
  expect(u.cd.q).toBe(7)
  wait(A, 1.6)
  A.hit(u, dummy(A, 60, { hp: 1 }), { amt: 9 })
  // Only the skill is made ready. The technique still has some of its 5 s left.
  expect([u.cd.q, u.cd.e > 0]).toEqual([0, true])
})

test('the butterflies strike along with Vegyx and fly on when their foe falls', () => {
  const [A, u] = learned('vegyx', { ei: 1 })
  const [first, second] = [dummy(A, 60), dummy(A, 160)]
  A.cast(u, 'r', { id: first.uid })
  const { hp } = first
  // A blow of 1 can't take over 100 by itself, so the rest must come from the butterflies.
  A.hit(u, first, { amt: 1, noCrit: true })
  expect(hp - first.hp).toBeGreaterThan(100)
  // The next blow kills, and the second foe, well within 300 of the first, takes the butterflies
  // over.
  first.hp = 1
  A.hit(u, first, { amt: 1 })
  A.hit(u, second, { amt: 1, noCrit: true })
  expect(1e6 - second.hp).toBeGreaterThan(100)
})

test('the butterflies of an ultimate that kills go to the neighbour', () => {
  const [A, u] = learned('vegyx', { ei: 1 })
  const [first, second] = [dummy(A, 60, { hp: 1 }), dummy(A, 160)]
  // The foe dies before the cast has set the butterflies down, so the cast has to send them on by
  // itself.
  A.cast(u, 'r', { id: first.uid })
  A.hit(u, second, { amt: 1, noCrit: true })
  expect(1e6 - second.hp).toBeGreaterThan(100)
})

test('two attacks of Veklaith pierce armour after a skill', () => {
  const [A, u] = learned('veklaith')
  const foe = dummy(A, 60)
  A.cast(u, 'e', {})
  A.cast(u, 'q', { x: foe.x, y: foe.y })
  const pens = [0, 0, 0].map(() => {
    const hit = {}
    // Runs the hook that prepares a basic attack without making the attack, so the penetration can
    // be read straight from the hit. Two casts before it still give two piercing attacks, not
    // four.
    A.each(u, 'basicPre', foe, hit)
    return (hit as { pen?: number }).pen
  })
  expect(pens).toEqual([0.36, 0.36, undefined])
})
