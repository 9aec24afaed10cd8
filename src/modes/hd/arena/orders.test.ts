/*
 * Drives a whole arena by commands and checks what the player is told and what changes on heroes,
 * gold and turrets. Orders mostly go through `order`, which queues one command, runs one step and
 * returns that step's refusals: `['']` is a refusal without words, `[]` means nothing was refused.
 * Tests also set fields directly and let time go by with `pass`, so expectations rest on the state
 * left by the lines before them and the order within a test matters.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import '../../../rules.ts'
import { KITS } from '../registry.ts'
import type { HdCommand, HdHero, HdSlot } from '../types.ts'
import type { Arena } from './arena.ts'
import { arenaOf, pass, seat } from './test-arena.ts'
import { useTestKits } from './test-kits.ts'

let restore: () => void
beforeAll(() => {
  restore = useTestKits('grobrax', 'vegyx', 'quainyk')
})
afterAll(() => restore())

const learned = { lvl: 12, abil: { q: 2, e: 1, t: 1, r: 1 } }

/** Carries the order out and tells the refusals. */
function order(A: Arena, command: HdCommand): string[] {
  // `cmd` only queues; the refusal comes when `step` carries the order out. Old events are dropped
  // first so that they aren't counted again.
  A.events = []
  A.cmd(command)
  A.step()
  return A.events.flatMap((e) => (e.t === 'deny' ? [e.why] : []))
}

const slotOf = (h: HdHero, slot: 'q' | 'e'): HdSlot => KITS[h.key][slot]

test('a cast tells why it is refused, and charges only when it goes off', () => {
  const A = arenaOf([seat('grobrax', { ...learned, abil: { ...learned.abil, q: 0 } })])
  const { hero } = A
  const cast = (slot: 'q' | 'e' | 't'): string[] => order(A, { t: 'cast', slot })
  expect(cast('t')).toEqual([''])
  // The reasons come one behind the other: with the rank learned the energy is missing, and with
  // the energy there the target is.
  expect(cast('q')).toEqual(['Способность не изучена'])
  hero.abil.q = 2
  expect(cast('q')).toEqual(['Мало энергии'])
  hero.en = 100
  expect(cast('q')).toEqual(['Нет цели рядом'])
  const foe = A.spawnFoe('plintar', 'n')
  A.place(foe, { x: hero.x + 200, y: hero.y })
  A.addFx(hero, { n: 'стан', k: 'stun', v: 1, t: 0.1 })
  expect(cast('q')).toEqual(['Герой оглушён'])
  pass(A, 0.2)
  hero.en = 100
  expect(cast('q')).toEqual([])
  expect(hero.en).toBeLessThan(75)
  expect(A.dmgFrom['grobrax.q']).toBeGreaterThan(0)
  expect(cast('q')).toEqual(['Перезарядка'])
  // Precision 0 allows a difference below 0.5, as the cooldown has already begun to run.
  expect(A.cdLeft(hero, 'q')).toBeCloseTo(slotOf(hero, 'q').cd, 0)
})

test('a slot with two charges is cast twice in a row; a cast that answers false costs nothing', () => {
  const A = arenaOf([seat('vegyx', learned)])
  const { hero } = A
  const kit = KITS.vegyx
  kit.q = { cost: 10, cd: 10, aim: 'self', charges: () => 2, cast: () => undefined }
  kit.e = { cost: 10, cd: 10, aim: 'self', cast: () => false }
  hero.en = 100
  // `A.cast` is called with no step in between, so the cooldown still reads the full 10 when the
  // third cast finds no charge.
  expect([A.cast(hero, 'q', {}), A.cast(hero, 'q', {}), A.cdLeft(hero, 'q'), A.cast(hero, 'q', {})]).toEqual([
    true,
    true,
    10,
    false,
  ])
  // 100 less two casts at 10 leaves 80: neither the refused third cast nor the one that answers
  // false took energy.
  expect([A.cast(hero, 'e', {}), hero.en, hero.cd.e]).toEqual([false, 80, 0])
})

test('aims fall back from what was named to what is near', () => {
  const A = arenaOf(['grobrax', 'vegyx'])
  const [h, other] = A.heroes
  const { x, y } = h
  const [near, far] = [60, 900].map((dx) => {
    const foe = A.spawnFoe('plintar', 'n')
    A.place(foe, { x: x + dx, y })
    return foe
  })
  // Gives the uid when the aim settles on a unit, otherwise the rounded offset from the hero.
  const aim = (kind: HdSlot['aim'], aimed = {}): number | number[] => {
    const at = A.resolveAim(h, { cd: 1, aim: kind, range: 200, cast: () => undefined }, aimed)!
    return at.id ?? [at.x - x, at.y - y].map(Math.round)
  }
  // The named foe stands 900 away, beyond the range of 200, so the near one is taken.
  expect([aim('target', { id: far.uid }), aim('target'), aim('self')]).toEqual([near.uid, near.uid, [0, 0]])
  // The point (30, -400) is about 401 away and is drawn in to 200 along its direction: (15, -199).
  // With no point named, the near foe's place serves.
  expect([aim('point', { x: x + 30, y: y - 400 }), aim('point')].flat()).toEqual([15, -199, 60, 0])
  h.sel = far.uid
  expect(aim('point')).toEqual([200, 0])
  expect(aim('ally')).toBe(h.uid)
  other.hp /= 2
  h.hp *= 0.9
  // With nothing named, the ally at half its hit points goes before the hero at nine tenths; a
  // point or a uid overrides that.
  expect([aim('ally'), aim('ally', { x, y }), aim('ally', { id: h.uid })]).toEqual([other.uid, h.uid, h.uid])
})

test('moving breaks off what the hero does; standing still does not', () => {
  const A = arenaOf(['grobrax'])
  const { hero } = A
  const { x, y } = hero
  order(A, { t: 'goto', x: x + 200, y: y + 60 })
  // A zero direction clears only `moveDir`, so the path of the goto survives.
  order(A, { t: 'move', dx: 0, dy: 0 })
  expect(hero.path).toBeDefined()
  pass(A, 3)
  expect([hero.x, hero.y, hero.path]).toEqual([x + 200, y + 60, undefined])

  order(A, { t: 'recall' })
  pass(A, 1)
  order(A, { t: 'move', dx: 3, dy: 4 })
  // (3, 4) has length 5 and is stored as a unit vector; the recall under way is reset to 0.
  expect([hero.recall, hero.moveDir]).toEqual([0, { x: 0.6, y: 0.8 }])
  order(A, { t: 'stop' })
  order(A, { t: 'recall' })
  pass(A, 4.1)
  expect([hero.x, hero.y]).toEqual([x, y])
  expect(hero.recallCd).toBeGreaterThan(44)
})

test('points go into slots that the level opens, picks into their level', () => {
  const A = arenaOf([seat('grobrax', { lvl: 5, pts: 9 })])
  const { hero } = A
  // Ten orders wait in one queue. At level 5 `abilCap` gives q ceil(5 / 2) = 3, while r isn't open
  // yet, so three of the nine points are spent; `up` ignores the rest without a deny event.
  for (let i = 0; i < 5; i++) for (const slot of ['q', 'r'] as const) A.cmd({ t: 'up', slot })
  A.step()
  expect([hero.abil, hero.pts]).toEqual([{ q: 3, e: 0, t: 0, r: 0 }, 6])
  expect(order(A, { t: 'pick', i: 0 })).toEqual([''])
  hero.lvl = 20
  expect(order(A, { t: 'pick', i: 1 })).toEqual([])
  // There is no third choice at level 20, and below level 10 is already picked. A pick without a
  // level takes the lowest open one.
  expect(order(A, { t: 'pick', i: 2, lvl: 20 })).toEqual([''])
  expect(order(A, { t: 'pick', i: 1, lvl: 10 })).toEqual([''])
  order(A, { t: 'pick', i: 0 })
  expect(hero.picks).toEqual({ 10: 1, 20: 0 })
})

test('two seats agree on an early wave and are paid for it at once, and whoever begins it anew is not paid twice', () => {
  const A = arenaOf(['grobrax', 'vegyx'])
  A.breakT = 10.5
  A.heroes[1].roll = { slot: 'q', cards: [], sel: 0 }
  expect(order(A, { t: 'early', p: 1 })).toEqual(['Сначала возьмите способность'])
  order(A, { t: 'early', p: 0 })
  // `emit` stamps the seat on the event while its command is carried out, hence `p: 0`.
  expect([A.events.at(-1), A.phase]).toEqual([{ t: 'vote', n: 1, of: 2, p: 0 }, 'break'])
  A.heroes[1].roll = undefined
  const stored: number[] = []
  A.onWave = ({ heroes }) => stored.push(...heroes.map(({ gold }) => gold))
  order(A, { t: 'early', p: 1 })
  // 10.5 seconds are rounded up to 11, and the 33 gold gained is 3 for each. `onWave` still sees
  // 400, because `early` pays only after `endBreak`.
  expect([A.phase, A.heroes.map(({ gold }) => gold), stored]).toEqual(['wave', [433, 433], [400, 400]])
})

test('whoever is away gets the selected card when the others begin the wave early', () => {
  const A = arenaOf(['grobrax', seat('vegyx', { kit: {}, gifts: [], rollQ: [], rollN: 0 })], { mode: 'custom' })
  const [, gone] = A.heroes
  const cards = ['quainyk.q', 'grobrax.q'].map((id) => ({ path: 'sasil' as const, id, seen: [id], left: 1 }))
  gone.roll = { slot: 'q', cards, sel: 1 }
  gone.away = true
  order(A, { t: 'early', p: 0 })
  // The vote of the one seat present is enough; `sel: 1` puts the second card into the kit.
  expect([A.phase, gone.roll, gone.kit]).toEqual(['wave', undefined, { q: 'grobrax.q' }])
})

test('a fallen hero is bought back once a wave, a turret is rebuilt beside it in a break', () => {
  const A = arenaOf([seat('grobrax', { lvl: 8, gold: 900 })], { wave: 7 })
  const { hero, turrets } = A
  expect(order(A, { t: 'buyback' })).toEqual([''])
  A.hit(undefined, hero, { amt: 1e6 })
  expect(order(A, { t: 'buyback' })).toEqual([])
  expect([hero.dead, hero.gold, A.stats.spent]).toEqual([false, 650, 250])
  A.hit(undefined, hero, { amt: 1e6 })
  // `bought` is checked before the price, so no gold is taken here.
  expect(order(A, { t: 'buyback' })).toEqual(['Срочный вызов уже был в этой волне'])
  A.respawnHero(hero)

  A.hit(undefined, turrets[0], { amt: 1e6 })
  const restoring: HdCommand = { t: 'restore', i: 0 }
  expect(order(A, { t: 'restore', i: 1 })).toEqual([''])
  A.phase = 'wave'
  A.sched = [{ t: 99, rift: 'n', ids: [] }]
  expect(order(A, restoring)).toEqual(['Только в перерыве'])
  A.phase = 'break'
  expect(order(A, restoring)).toEqual(['Подойдите к турели'])
  A.place(hero, { x: turrets[0].x + 40, y: turrets[0].y })
  // One short of the price of 375 at wave 7. The hero is moved up first, but `restore` checks gold
  // before distance.
  hero.gold = 374
  expect(order(A, restoring)).toEqual(['Мало золота'])
  hero.gold = 375
  expect(order(A, restoring)).toEqual([])
  expect([turrets[0].dead, turrets[0].hp, hero.gold]).toEqual([false, 1320, 0])
})
