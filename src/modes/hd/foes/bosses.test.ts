/*
 * Plays boss fights on a small test arena and checks what can be seen from outside: announced
 * moves, phases, hit points, foes called and gold paid. A test sets up a field, often a duel of
 * one boss and one hero, then forces a state by writing fields such as `hp` or `gapT` directly.
 * Time is run on with `pass`, or single parts of a step are called by hand. As the arena carries
 * its state forward, the order of the steps within a test matters.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { pass } from '../arena/test-arena.ts'
import { TUN } from '../tables/constants.ts'
import { duel, emptyField, shown } from './test-field.ts'

/**
 * Below the half at which `halfDead` answers true, so a boss set to this share is ready for its
 * second phase.
 */
const DEEP = 0.4

// A row holds the boss, the distance at which the hero is kept, and the expected texts joined by
// '; '. Their order does not matter, as both sides are sorted.
test.each([
  [
    'gorvanel',
    100,
    'Когти в полях; Через строчку; Позвать знаки; Горванел набирает воздух для последнего слова! Отойдите от него.',
  ],
  ['gabesku_b', 150, 'Многоуважаемая пуля; Прошу внимания; Достопочтенный взвод; Габеску готовит огонь на подавление!'],
  [
    'trikeshal_b',
    40,
    'Рукавицей, но легонько; Стена идёт гулять; Трикешал застёгивается на все пуговицы!; Трикешал берёт разбег! Шапки держите крепче.; Трикешал зовёт гарнизон!',
  ],
  [
    'brakkum',
    40,
    'Ручная разгрузка; Вызвать бригаду; Браккум принял кого-то за груз! Под меткой не стойте рядом.; Браккум бьёт землю! Отойдите!',
  ],
  [
    'tresodrun_b',
    150,
    'ВЫЗОВ РОДСТВЕННИКОВ; ОБЪЕКТ ВЫБРАН. НЕ ШЕВЕЛИТЕСЬ.; Протокол подавления! Уходите из круга!; Тресодрун выпускает манипуляторы!',
  ],
  ['trirasom_echo', 150, 'След на льду; Вечер за вечером; Холодный приговор! Пробейте Эхо!'],
  [
    'trirasom1',
    150,
    'Ледяное копьё; Снег до завтра; Лезвия из календаря; Холодный приговор! Пробейте Трирасом!; Трирасом, Ксевора! Лезвия взрываются!; Стрелка часов; Шёпот Бамоса; Ксевора срывает последний лист! Пробейте её.',
  ],
])('%s makes all its moves', (id, gap, moves) => {
  const [A, boss] = duel(id, gap)
  const seen = new Set<string>()
  for (let second = 0; second < 150; second++) {
    // The first 70 seconds are left for the opening moves and the other 80 for those that need a
    // wounded boss.
    if (second === 70) boss.hp = DEEP * boss.hpMax
    // The hero is put back at the set distance every second, on the left of a boss beyond x = 900
    // and otherwise on its right. The base is healed as well, so that it does not fall during the
    // long fight.
    A.place(A.heroes[0], { x: boss.x + gap * (boss.x > 900 ? -1 : 1), y: boss.y })
    A.base.hp = A.base.hpMax
    pass(A, 1)
    for (const move of shown(A, boss)) seen.add(move)
    A.events.length = 0
  }
  // Equality of the whole lists fails on a missing move and also on an unexpected one.
  expect([...seen].sort()).toEqual(moves.split('; ').sort())
  expect(A.heroes[0].hp).toBeLessThan(1e6 - 300)
})

test('only the last Gorvanel awakes, and its ultimate then keeps a time of its own', () => {
  // The two runs differ in `big` alone, so that flag accounts for the different phase, waking and
  // number of foes.
  for (const big of [false, true]) {
    const [A, boss] = duel('gorvanel', 100, { wave: 20 }, { big })
    boss.hp = 0.2 * boss.hpMax
    pass(A, 0.1)
    // A deep hit brings all three calls at once.
    expect([boss.phase, boss.awake, A.foes().length]).toEqual(big ? [2, true, 13] : [1, undefined, 10])
  }
})

test('Trirasom keeps her hit points through her change, and nothing hurts her meanwhile', () => {
  const [A, boss] = duel('trirasom1', 150)
  const blade = A.spawnFoe('drazushan', 'n', { by: boss.uid })
  boss.hp = DEEP * boss.hpMax
  pass(A, 0.1)
  const { hp } = boss
  const strike = () => A.hit(A.heroes[0], boss, { amt: 500 })
  // The entries are evaluated from left to right: `boss.hp` is read after the strike, so its
  // equality with `hp` shows that the blow took nothing.
  expect([boss.key, boss.tough, blade.blown, strike(), boss.hp]).toEqual(['trirasom2', 170, true, 0, hp])
  pass(A, 2)
  expect(strike()).toBeGreaterThan(0)
})

test('the guard of Trikeshal keeps his toughness', () => {
  const [A, boss] = duel('trikeshal_b', 150)
  boss.hp = DEEP * boss.hpMax
  pass(A, 0.1)
  A.hit(A.heroes[0], boss, { amt: 1, tough: 999, forceTough: true })
  expect([boss.tough, boss.brokenT]).toEqual([boss.toughMax, 0])
})

test('a boss shoots the first ally in the way', () => {
  const A = emptyField(['dashas', 'vaiho'])
  const boss = A.spawnFoe('gabesku_b', 'n')
  A.place(boss, { x: 700, y: 740 })
  A.heroes.forEach((h, i) => {
    // The target stands at x = 1000 and the second hero at 900, between it and the boss at 700.
    // The second one must be hit and the first spared.
    A.place(h, { x: 1000 - 100 * i, y: 740 })
    Object.assign(h, { hp: 1e5, hpMax: 1e5 })
  })
  boss.tgt = A.heroes[0].uid
  boss.gapT = 0
  boss.act = undefined
  const [first, second] = A.heroes.map((h) => h.hp)
  A.attacks()
  for (let step = 0; step < 1.1 * TUN.hz; step++) A.updateAreas()
  expect(A.heroes.map((h) => h.hp - (h.pl ? second : first) < 0)).toEqual([false, true])
})

test('the last boss is reinforced while it lives', () => {
  const [A, boss] = duel('gabesku_b', 600, { wave: 20 }, { big: true, reinf: { every: 20, a: 2, b: 2 } })
  const called = () => A.foes().filter(({ by, kind }) => by === undefined && kind === 'foe').length
  // An endless pause keeps the boss from its own moves, which could call foes too.
  boss.gapT = Infinity
  // Reinforcements fall due after 20 seconds, so at 21 a rift glows but nobody has come yet; by 23
  // the 2 + 2 foes are there.
  pass(A, 21)
  expect([called(), A.glow.n + A.glow.w + A.glow.e > 0]).toEqual([0, true])
  pass(A, 2)
  expect(called()).toBe(4)
  // At 41 seconds the second group is already announced. The boss dies before it arrives, and the
  // number must stay at 4.
  pass(A, 18)
  A.die(boss, undefined, {})
  pass(A, 3)
  expect(called()).toBe(4)
})

test('the big piggy bank pays for every tenth that it has lost, but never for the last', () => {
  const A = emptyField(['dashas'])
  const pig = A.spawnFoe('pimbrel_big', 'w', { goal: 'e' })
  const paid = (share: number) => {
    const { gold } = A.heroes[0]
    pig.hp = share * pig.hpMax
    A.thinkFoes()
    return A.heroes[0].gold - gold
  }
  // At 0.35 six whole tenths are lost, at 0.3 a seventh, and at 0.0001 the count reaches 9, which
  // pays two more. It is capped there, so the last call pays nothing.
  expect([paid(0.35), paid(0.3), paid(0.0001), paid(0.00001)]).toEqual([6 * 20, 20, 2 * 20, 0])
})
