/*
 * Checks the arena's shop from both ends: single trades with exact sums, and whole seeded games in
 * which scripted customers buy, sell and use things. The small tests build a fresh arena with one
 * rich hero, call the arena's methods or queue orders, then compare gold, cells and stats. The
 * long ones compare state hashes, which works because the same seeds and the same orders must give
 * the same fight. The cone table and the language are shared by the whole module, so a test that
 * changes them has to put them back.
 */
import { expect, onTestFinished, test } from 'vitest'
import '../../../rules.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { setLang } from '../../../core/english/switch.ts'
import { makeRandom } from '../../../core/random.ts'
import type { Arena } from '../arena/arena.ts'
import { arenaOf, pass, play, seat } from '../arena/test-arena.ts'
import { dummy, learned } from '../heroes/test-duel.ts'
import { playHeroes } from '../heroes/test-player.ts'
import { TUN } from '../tables/constants.ts'
import { HEROES } from '../tables/heroes.ts'
import type { HdCommand, HdHero, HdItem, HdPlayer } from '../types.ts'
import { CONE_MODE, conesFor, coneText } from './cones/index.ts'
import { conePaths, relicText, setInfo } from './items.ts'
import { shopAround } from './test-customer.ts'

/** A rich hero at the shop. */
function customer(more: Partial<HdPlayer> = {}, hero = 'grobrax'): { A: Arena; h: HdHero } {
  // `more` is spread last, so a case can replace the 20000 gold with a sum that is just too small.
  const A = arenaOf([seat(hero, { gold: 20000, ...more })])
  return { A, h: A.hero }
}

const relic = (set: string, slot: string, up = 0): HdItem => ({ id: 'relic', set, slot, up, paid: 250 })
/**
 * Pads the inventory with nulls to its six cells, because a free cell is found by looking for
 * null, not by the array's length.
 */
const wearing = (...items: HdItem[]): Partial<HdPlayer> => ({ items: [...items, ...Array(6 - items.length).fill(null)] })
const SLOTS = ['head', 'hands', 'body', 'feet']

test('every refusal says why and changes nothing', () => {
  const leave = (A: Arena): void => A.place(A.hero, A.rift('n'))
  const die = (A: Arena): void => A.die(A.hero, undefined, {})
  const head: HdCommand = { t: 'buy', id: 'relic', set: 'knight', slot: 'head' }
  // One object stands in all six cells. That is fine for refusals, which must not change it. At 5
  // the stack takes no more, so even another medkit needs a free cell.
  const full = Array(6).fill({ id: 'medkit', n: 5 })
  // An empty `why` is a refusal without a reason. `before` runs once the hero is seated, to kill
  // or move him. Several cases break two rules at once and so fix which check comes first: a
  // second head piece with no gold is refused as already worn, and 249 gold with full cells is
  // refused as too little gold.
  const cases: [why: string, order: HdCommand, seat?: Partial<HdPlayer>, before?: (A: Arena) => void][] = [
    ['', head, {}, die],
    ['Лавка на площади. F: возврат', head, {}, leave],
    ['', { t: 'buy', id: 'relic', set: 'constructor', slot: 'name' }],
    ['', { t: 'buy', id: 'relic', set: 'station', slot: 'head' }],
    ['Эта часть уже надета', head, { gold: 0, ...wearing(relic('thief', 'head')) }],
    ['Мало золота', head, { gold: 249, items: full }],
    ['Инвентарь полон: продайте предмет (Delete)', head, { items: full }],
    ['', { t: 'buy', id: 'cone', cone: 'lullaby' }],
    ['Конус чужого Пути', { t: 'buy', id: 'cone', cone: 'night' }],
    ['Этот конус уже в ячейке', { t: 'buy', id: 'cone', cone: 'nowhere' }, { cone: { id: 'nowhere', sup: 1 } }],
    // 800 paid bring 480, a new one of five stars costs 1500.
    ['Мало золота', { t: 'buy', id: 'cone', cone: 'unreachable' }, { gold: 1019, cone: { id: 'nowhere', sup: 1, paid: 800 } }],
    ['', { t: 'buy', id: 'toString' }],
    ['Мало золота', { t: 'buy', id: 'probe' }, { gold: 449, ...wearing({ id: 'probe', n: 1 }) }],
    ['Такое устройство уже есть', { t: 'buy', id: 'probe' }, wearing({ id: 'probe', n: 1 })],
    ['Инвентарь полон: продайте предмет (Delete)', { t: 'buy', id: 'medkit' }, { items: full }],
    ['', { t: 'sell', i: 0 }],
    ['Продать можно только у лавки', { t: 'sell', i: 0 }, { items: full }, leave],
    ['', { t: 'upgrade', i: 'cone' }],
    ['Лавка на площади. F: возврат', { t: 'upgrade', i: 0 }, { items: full }, leave],
    ['Наложение уже S5', { t: 'upgrade', i: 'cone' }, { cone: { id: 'nowhere', sup: 5 } }],
    ['Улучшаются только реликвии', { t: 'upgrade', i: 0 }, { items: full }],
    ['Реликвия уже +15', { t: 'upgrade', i: 0 }, wearing(relic('thief', 'head', 5))],
    ['Мало золота', { t: 'upgrade', i: 0 }, { gold: 409, ...wearing(relic('thief', 'head', 4)) }],
    ['', { t: 'use', i: 7 }],
    ['', { t: 'use', i: 0 }, { items: full }, die],
    ['Реликвия работает сама', { t: 'use', i: 0 }, wearing(relic('thief', 'head'))],
    ['Срабатывает сама при гибели', { t: 'use', i: 0 }, wearing({ id: 'revive', n: 1 })],
    ['Только у прилавка', { t: 'use', i: 0 }, wearing({ id: 'soup', n: 1 }), leave],
    ['Работает само', { t: 'use', i: 0 }, wearing({ id: 'quyples', n: 1 })],
    ['Гранаты кончились до перерыва', { t: 'use', i: 0 }, wearing({ id: 'grenade', n: 1, ch: 0 })],
    ['Нет цели рядом', { t: 'use', i: 0 }, wearing({ id: 'grenade', n: 1, ch: 3 })],
    ['Нет цели рядом', { t: 'use', i: 0, id: 1 }, wearing({ id: 'rz_key', n: 1 })],
    ['Перезарядка', { t: 'use', i: 0 }, wearing({ id: 'garrison', n: 1, cdT: 9 })],
    ['Подойдите к турели или базе', { t: 'use', i: 0 }, wearing({ id: 'probe', n: 1 }), leave],
  ]
  for (const [why, order, more, before] of cases) {
    const { A, h } = customer(more)
    before?.(A)
    // Taken as text, so a change deep inside an item shows up as well, and later changes to the
    // live objects cannot alter the copy.
    const state = (): string => JSON.stringify([h.gold, h.items, h.cone, A.stats.spent])
    const was = state()
    // Dying or moving may have raised events of its own; only those of the order are to be
    // compared.
    A.events = []
    // The order goes through the queue, as a player's does, so the checks made on the way are
    // tested too. It takes effect in `applyCmds`.
    A.cmd(order)
    A.applyCmds()
    // The order stands on both sides so that a failure shows which case it was. Exactly one event
    // is allowed.
    expect([order, A.events]).toEqual([order, [{ t: 'deny', why, p: 0 }]])
    expect(state()).toBe(was)
  }
})

test('what was bought in a break is taken back in full until the break ends', () => {
  const { A, h } = customer({ gold: 2000 })
  A.buyItem(h, 'relic', { set: 'knight', slot: 'head' })
  A.upgrade(h, 0)
  A.buyItem(h, 'gold_watch')
  // 250 for the piece, 150 for its level and 1200 for the watch make 1600. The upgrade is added to
  // what was paid, so the piece brings 250 + 150 = 400.
  expect([h.gold, A.stats.spent, A.sellValue(h.items[0]!)]).toEqual([400, 1600, 400])
  A.startWave()
  // Outside the break the usual share applies: 400 × 0.6 = 240.
  expect(A.sellValue(h.items[0]!)).toBe(240)
  A.buyItem(h, 'medkit')
  A.buyItem(h, 'medkit')
  A.buyItem(h, 'medkit')
  A.clearWave()
  // 60 of the watch, and what the wave pays.
  expect(A.events).toContainEqual(expect.objectContaining({ t: 'gold', v: 60 }))
  // A new break does not bring the full price back for older goods: the head piece stays at 240,
  // and three medkits bought during the wave bring 180 × 0.6 = 108. The watch keeps its 1200,
  // since it sells in full at any time.
  expect([0, 1, 2].map((i) => A.sellValue(h.items[i]!))).toEqual([240, 1200, 108])
  A.useItem(h, 2)
  // Using one of three medkits takes its share off the sum paid as well, 180 down to 120, so a
  // used one cannot be sold back: 120 × 0.6 = 72.
  expect([h.items[2], A.sellValue(h.items[2]!)]).toEqual([expect.objectContaining({ n: 2, paid: 120 }), 72])

  const { gold } = h
  // Less than the 1512 that the sales bring, to show that the total spent stops at 0 and does not
  // go negative.
  A.stats.spent = 500
  for (const i of [0, 1, 2]) A.sellItem(h, i)
  expect([h.gold - gold, A.stats.spent, h.items]).toEqual([240 + 1200 + 72, 0, Array(6).fill(null)])
})

test('a cone is bought in exchange for the old one, and superimposed', () => {
  const { A, h } = customer({ gold: 2300 })
  A.buyItem(h, 'cone', { cone: 'nowhere' })
  // The cone costs 800 and each step half of that. Three steps bring the sum to 2000 and leave
  // 300, short of the next 400.
  for (let i = 0; i < 4; i++) A.upgrade(h, 'cone')
  // The fourth step is too dear.
  expect([h.gold, h.cone]).toEqual([300, { id: 'nowhere', sup: 4, paid: 2000, at: 0, phase: 'break' }])
  A.buyItem(h, 'cone', { cone: 'unreachable' })
  // Still in the same break, the old cone counts for all 2000 paid: 300 + 2000 − 1500 = 800. The
  // exchange does not lower the total spent, which is 2000 + 1500.
  expect([h.gold, h.cone, A.stats.spent]).toEqual([800, { id: 'unreachable', sup: 1, paid: 1500, at: 0, phase: 'break' }, 3500])
})

test('relics, sets and cones add up, and selling takes it all back', () => {
  const { A, h } = customer({ lvl: 8 })
  const bare = { hp: h.hpMax, armor: h.armor0, atk: A.atkOf(h), spd: A.moveSpd(h) }
  for (const [i, slot] of SLOTS.entries()) A.grantItem(h, 'relic', { set: 'knight', slot, up: i === 2 ? 5 : 0 })
  // Main attribute: 3 pieces of 2 and one of 2 + 5. The body piece's armour is 1.5 × 8 / 3, two pieces add 15%.
  expect(h.str).toBeCloseTo(22 + 2.8 * 7 + 13)
  expect(h.hpMax - bare.hp).toBeCloseTo(13 * 20 + 80)
  // The hero was at full HP, and must still be after the maximum has grown.
  expect(h.hp).toBe(h.hpMax)
  expect(h.armor0).toBeCloseTo((bare.armor + 4) * 1.15)
  expect(A.moveSpd(h) - bare.spd).toBeCloseTo(8)
  expect([A.sum(h, 'shieldP'), A.atkOf(h) - bare.atk]).toEqual([0.2, expect.closeTo(13 + 4)])
  expect(setInfo(h)).toEqual([{ set: 'knight', n: 4, two: true, four: true }])

  // Putting on the same things again must change nothing: no second helping of HP or energy, no
  // doubled effects.
  const worn = JSON.stringify([h.hp, h.hpMax, h.en, h.fx.length, h.armor0])
  A.equip(h, false)
  expect(JSON.stringify([h.hp, h.hpMax, h.en, h.fx.length, h.armor0])).toBe(worn)

  A.sellItem(h, 0)
  // Three pieces are left, so the bonus for four has to go at once.
  expect([A.sum(h, 'shieldP'), h.mods.filter((mod) => mod.eq).length]).toEqual([0, 0])
  for (const i of [1, 2, 3]) A.sellItem(h, i)
  // Compared exactly, not closely: the stats must come back to the very same numbers, with no
  // rounding left over from putting on and taking off.
  expect([h.hpMax, h.hp, h.armor0, A.atkOf(h), A.moveSpd(h), h.fx]).toEqual([
    bare.hp,
    bare.hp,
    bare.armor,
    bare.atk,
    bare.spd,
    [],
  ])

  A.grantItem(h, 'cone', { cone: 'trotaihus', sup: 5 })
  expect([A.sum(h, 'atk'), A.sum(h, 'crit')]).toEqual([expect.closeTo(0.2), expect.closeTo(0.4 / 3)])
  // Death wipes the hero's effects, so what the cone gives has to be put back on respawn.
  A.die(h, undefined, {})
  expect(h.fx).toEqual([])
  A.respawnHero(h)
  expect(A.sum(h, 'atk')).toBeCloseTo(0.2)
})

test('a chance that adds up to exactly half counts as half', () => {
  const { A, h } = customer()
  for (const [set, slot] of [
    ['wastelander', 'body'],
    ['boklil', 'sphere'],
    ['boklil', 'rope'],
  ])
    A.grantItem(h, 'relic', { set, slot })
  // Each effect is named after its value, so the two have different names and add up instead of
  // one taking the other's place.
  for (const v of [0.24, 0.12]) A.addFx(h, { n: `${v}`, k: 'crit', v, t: 9 })
  const factors = h.mods.map((mod) => mod.dmgMul?.(A, h, dummy(A, 40), { kind: 'r' }))
  // The first value proves that the plain sum really falls a hair short of 0.5 in floating point.
  // Without that the test would pass even if `reaches` had no tolerance. Modifiers without a
  // `dmgMul` give undefined, hence the loose match.
  expect([TUN.critC + A.sum(h, 'crit') < 0.5, factors]).toEqual([true, expect.arrayContaining([1.15])])
})

test('relics and cones are told with their numbers in both languages', () => {
  const body = { set: 'knight', slot: 'body' }
  expect([relicText(body), relicText({ set: 'genius', slot: 'rope' }, 5)]).toEqual([
    'Основной атрибут +2, броня +1,5',
    'Основной атрибут +7, восстановление энергии +35%',
  ])
  expect(coneText('memories', 5)).toBe('Урон пробития +40%. Каждое своё пробитие даёт 12 энергии.')
  setLang('en')
  // The language is a global switch; this puts it back even when an expectation fails, so later
  // tests still read Russian.
  onTestFinished(() => void setLang('ru'))
  for (const text of [relicText(body), ...Object.keys(CONE_MODE).map((id) => coneText(id, 3))])
    expect(text).not.toMatch(/[а-яё{]/i)
})

test('a build opens the cones of its pieces', () => {
  // The abilities come from three different heroes, so the cones on offer must follow the kit and
  // not the hero who is seated.
  const kit = { q: 'vegyx.q', e: 'rotodram.q', t: 'skazhegy.t' }
  const { h } = customer({ kit, gifts: [], rollQ: [], rollN: 0 })
  expect(conePaths(h)).toEqual(['shyhax', 'sasil', 'bive'])
  expect(conesFor('bive')[0]).toBe('chorus')
})

test('supplies and devices do what they say', () => {
  const ids = ['medkit', 'grenade', 'anchor', 'garrison', 'rz_key', 'probe']
  // The place in `ids` is also the cell, which `use` relies on. Two of each keep a cell from
  // emptying after one use.
  const { A, h } = customer({ lvl: 10, ...wearing(...ids.map((id) => ({ id, n: 2, ch: 3 }))) })
  const spawn = { x: h.x, y: h.y }
  const use = (id: string, aim = {}): boolean => A.useItem(h, ids.indexOf(id), aim)

  A.place(h, A.rift('n'))
  h.hp = 100
  // With the hero's own regeneration off, the HP gained can be put down to the medkits.
  h.regen = 0
  use('medkit')
  pass(A, 2)
  use('medkit')
  pass(A, 6)
  // Eight seconds pass and two medkits are used, yet the sum is seven portions of 7%, or 49% of
  // max HP.
  expect((h.hp - 100) / h.hpMax).toBeCloseTo(0.07 * 7)

  A.place(h, { x: A.turrets[0].x, y: A.turrets[0].y + 60 })
  const foe = A.spawnFoe('quorvex', 'n')
  // Enough HP to outlive everything below, and a round number to compare with after the grenade.
  foe.hp = foe.hpMax = 1e5
  A.addFx(foe, { n: 'rage', k: 'atk', v: 1, t: 9 })
  A.addFx(foe, { n: 'slow', k: 'slow', v: 0.1, t: 9 })
  A.addFx(foe, { n: 'call', k: 'taunt', v: 1, t: 9, src: h })
  A.place(foe, { x: h.x + 200, y: h.y })
  const armor = A.armorOf(foe)
  // The key strips the rage and the taunt, which help the foe or hold it, but leaves the slow and
  // adds an armour cut to 0.7. The array is filled from left to right, so the key is used before
  // the effects and armour are read.
  expect([use('rz_key'), foe.fx.map(({ k }) => k), A.armorOf(foe) / armor]).toEqual([
    true,
    ['slow', 'armor'],
    expect.closeTo(0.7),
  ])

  // Thrown too far, it lands 220 away.
  A.place(foe, { x: h.x, y: h.y + 220 + 72 })
  // Holds the foe in its place until the grenade lands, 72 short of it.
  A.addFx(foe, { n: 'root', k: 'stun', v: 1, t: 9 })
  use('grenade', { x: h.x, y: h.y + 300 })
  pass(A, 0.5)
  expect([foe.hp < 1e5, h.items[1]!.ch]).toEqual([true, 2])

  use('garrison')
  expect(A.sum(h, 'shield')).toBeCloseTo(h.hpMax / 4)
  A.turrets[0].hp = 100
  use('probe')
  // A little longer than the 2 s channel, so that it has surely finished.
  pass(A, 2.1)
  expect(A.turrets[0].hp).toBeCloseTo(100 + 0.15 * A.turrets[0].hpMax)

  use('anchor')
  A.cmd({ t: 'move', dx: 1, dy: 0 })
  pass(A, 2)
  // Walking off breaks the channel, so the hero is not brought home. The broken attempt still
  // starts the cooldown, and a second try is turned down until it is reset by hand.
  expect([h.x === spawn.x, use('anchor')]).toEqual([false, false])
  h.items[2]!.cdT = 0
  use('anchor')
  pass(A, 1.6)
  expect([h.x, h.y]).toEqual([spawn.x, spawn.y])
  // It goes, though there is nothing to fill up.
  h.en = h.enMax
  h.items[0] = { id: 'thermos', n: 1 }
  // The last one of a supply leaves null behind, so the cell is free again.
  expect([A.useItem(h, 0), h.items[0]]).toEqual([true, null])
  h.items[2]!.cdT = 0
  const { x, y } = A.turrets[2]
  use('anchor', { x: x + 50, y })
  pass(A, 1.6)
  // The aim was 50 to the side of the turret, but the hero arrives at a fixed spot, 34 below it.
  expect([h.x, h.y]).toEqual([x, y + 34])
})

test('a blow keeps what it earns: for the next attack, and for a break that kills', () => {
  const [A, u] = learned('quavrol')
  A.grantItem(u, 'cone', { cone: 'totor' })
  A.cast(u, 'e', {})
  u.hp = 1
  const foe = dummy(A, 40)
  // `noCrit` keeps chance out of the ratio. The first blow earns the bonus and must not spend it
  // on itself; the second is the one that comes out 1.6 times as strong.
  const [first, second] = [0, 1].map(() => A.hit(u, foe, { amt: 1000, kind: 'basic', basic: true, noCrit: true }))
  expect(second / first).toBeCloseTo(1.6, 1)

  for (const slot of SLOTS) A.grantItem(u, 'relic', { set: 'thief', slot })
  u.en = 0
  // The foe has 1 HP, so the break also kills it, and the energy for the break must still be paid:
  // 3 of the 8 come from the thief set.
  A.breakFoe(u, dummy(A, 60, { hp: 1 }))
  expect(u.en).toBe(5 + 3)
})

/** Fingerprints of a fight, one every two seconds, played as far as they are asked for. The wearer is kept wounded. */
function fightWith(cone: string): (i: number) => string {
  // Picks a wearer whose Path matches the cone. The `!` relies on there being such a hero in the
  // arena for each cone.
  const hero = Object.keys(HEROES).findLast((id) => CHARS[id].path === CONES[cone].path)!
  const wearer = seat(hero, { lvl: 12, pts: 12, cone: { id: cone, sup: 1 } })
  // One who burns foes, and one who shields friends.
  const A = arenaOf([wearer, seat('flyhusi', { lvl: 9, pts: 9 }), seat('dashas', { lvl: 9, pts: 9 })], { wave: 14 })
  const told: string[] = []
  return (i) => {
    // Plays on only when a later fingerprint is wanted and keeps the earlier ones, so one fight
    // can be compared with several others without being played again.
    while (told.length <= i) {
      // Repeated before each stretch of 60 steps, so that effects which need a wounded wearer or
      // somebody to heal get their chance.
      A.hero.hp = Math.min(A.hero.hp, A.hero.hpMax / 2)
      for (let n = 0; n < 60; n++) {
        play(A)
        A.step()
      }
      told.push(A.stateHash())
    }
    return told[i]
  }
}

test('every value of every cone counts in a fight', () => {
  const silent: string[] = []
  for (const [id, { v }] of Object.entries(CONE_MODE)) {
    // The fight with the true values is set up once per cone and serves all its letters.
    const fight = fightWith(id)
    const values = v as Record<string, readonly [param: number, base: number]>
    for (const [letter, own] of Object.entries(values)) {
      const better = [own[0], own[1] * 2] as const
      // Changed before the second fight is set up, because the cone is already worn when the arena
      // begins. The table is shared, so this touches both fights.
      values[letter] = better
      const other = fightWith(id)
      let i = 0
      for (; i < 90; i++) {
        // The two fights take turns on one table: the doubled value is in place while the other
        // fight plays, the true one while the plain fight does. Restoring it before the comparison
        // also means that leaving the loop early cannot leave the doubled value behind.
        values[letter] = better
        const told = other(i)
        values[letter] = own
        if (told !== fight(i)) break
      }
      // No difference in 90 fingerprints, three minutes of fighting, means that doubling the value
      // had no effect.
      if (i === 90) silent.push(`${id}.${letter}`)
    }
  }
  expect(silent).toEqual([])
})

test('customers trade through a whole game, and the gold adds up', () => {
  const crew = ['grobrax', 'quainyk', 'nemok']
  const A = arenaOf(crew, { diff: 'easy' })
  const rng = makeRandom(5)
  // The part exchange is the one gain that no total counts.
  let credits = 0
  const { buyCone } = A
  // `buyItem` calls `this.buyCone`, so a method set on this one arena catches the customers'
  // purchases too.
  A.buyCone = (h, id) => {
    // Has to be read before the purchase, which replaces the old cone. It is counted only if the
    // purchase goes through.
    const credit = h.cone ? A.sellValue(h.cone) : 0
    const bought = buyCone.call(A, h, id)
    if (bought) credits += credit
    return bought
  }
  while (!A.over && A.wave < 12) {
    playHeroes(A, { hasty: A.breakT < 20 })
    shopAround(A, rng)
    A.step()
    A.events.length = 0
    for (const h of A.heroes)
      if (!Number.isInteger(h.gold) || h.gold < 0 || !(h.hp <= h.hpMax)) throw new Error(`${h.key}: ${h.gold} ${h.hp}`)
  }
  const gold = A.heroes.reduce((sum, h) => sum + h.gold, 0)
  // Each hero starts with 400. A sale moves gold back out of the total spent, so it cancels out,
  // but an exchange does not: with a credit of 480 on a price of 1500, the hero loses 1020 while
  // 1500 is added to the total, and taking off 480 evens it.
  expect(gold + A.stats.spent - credits).toBe(400 * crew.length + A.stats.gold)
})

test('trade and its effects are the same in English', () => {
  // Builds everything anew, random source included, so that the two runs can differ by language
  // alone.
  const told = (): string[] => {
    const kit = { q: 'nemok.q', e: 'dashas.q', t: 'greplek.t', r: 'rotodram.r' }
    const gifts = ['spare.forge', 'spare.temper', 'spare.seam']
    const crew = ['vegyx', 'flyhusi'].map((hero) => seat(hero, { gold: 9000, kit, gifts, abil: { q: 1, e: 1, t: 1, r: 1 } }))
    const A = arenaOf(crew, { mode: 'custom', wave: 3 })
    const rng = makeRandom(8)
    const hashes: string[] = []
    while (A.wave < 6 && !A.over) {
      playHeroes(A)
      shopAround(A, rng)
      A.step()
      A.events.length = 0
      // Every 600 steps, which is 20 seconds of play, so a mismatch also shows roughly when the
      // games parted.
      if (A.tick % 600 === 0) hashes.push(A.stateHash())
    }
    return hashes
  }
  // Must be played before the switch. Any rule that compared a translated text instead of a fixed
  // name would make the hashes differ.
  const russian = told()
  setLang('en')
  onTestFinished(() => void setLang('ru'))
  expect(told()).toEqual(russian)
})
