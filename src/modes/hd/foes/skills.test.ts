/*
 * Plays the special moves of plain foes on a field where nobody else comes. Most tests set a foe
 * against one hero with a million hit points, then either let time pass or call `foeSkill`
 * directly, and read the outcome from events, hit points and effects. The last two check rallies
 * and summons without a duel.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { pass } from '../arena/test-arena.ts'
import { duel, emptyField, shown } from './test-field.ts'

// Each row gives a foe, its distance from the hero and the moves it shows there, sorted and
// without repeats. 'brumlek' has two rows because its near move gives way to another at 200.
test.each([
  ['drossik', 20, 'На повышенных тонах'],
  ['vantrel', 150, 'Длинное тире'],
  ['skelbory', 150, 'Вопрос ребром'],
  ['grodhak', 20, 'С новой строки'],
  ['tavrisk', 40, 'За щит не заглядывать'],
  ['brumlek', 60, 'Банником'],
  ['brumlek', 200, 'Поправка на ветер'],
  ['orvanth', 20, 'Равнение на знамя, Строевой шаг'],
  ['kruvvel', 20, 'Перерыв на обед'],
  ['nibbash', 20, 'Чай готов'],
  ['stegrim', 20, 'Ваш билет?, Стоп-кран'],
  ['kyful', 100, 'Стой, кто мёрзнет'],
  ['yskarn', 20, 'Топнуть по льду'],
])('%s at %i pixels uses "%s"', (id, gap, moves) => {
  const [A, foe] = duel(id, gap)
  pass(A, 45)
  expect([...new Set(shown(A, foe))].sort().join(', ')).toBe(moves)
  expect(A.heroes[0].hp).toBeLessThan(1e6)
})

test('a skill by count comes at every fourth blow, whatever its cooldown', () => {
  const [A, foe] = duel('drossik', 20)
  const t = A.heroes[0]
  // No time passes between the eight calls, so the count of blows alone brings the fourth and the
  // eighth.
  expect(Array.from({ length: 8 }, () => A.foeSkill(foe, t))).toEqual([false, false, false, true, false, false, false, true])
})

test('a bomb that is broken or killed while armed hurts nobody; one that goes off pays nobody', () => {
  for (const end of ['break', 'kill', 'none']) {
    const [A, foe] = duel('nibbash', 20)
    const t = A.heroes[0]
    A.foeSkill(foe, t)
    if (end === 'break') A.breakFoe(t, foe)
    if (end === 'kill') A.die(foe, t, {})
    const { hp } = t
    // Read after the kill, so the reward for that is not in the difference.
    const { gold } = A.stats
    pass(A, 1.1)
    expect([end, t.hp < hp, foe.dead, foe.blown === true]).toEqual([end, end === 'none', end !== 'break', end === 'none'])
    expect(A.stats.gold - gold).toBeLessThan(5)
  }
})

test('a stomp hits a turret and stuns only the hero beside it', () => {
  const [A, foe] = duel('grodhak', 30)
  const turret = A.turrets[0]
  Object.assign(turret, { dead: false, hp: 1000, hpMax: 1000, dmg: 0 })
  A.place(foe, { x: turret.x + 40, y: turret.y })
  // While the cooldown runs, `foeSkill` would return false before it reaches the stomp.
  foe.skCd = 0
  A.foeSkill(foe, A.heroes[0])
  pass(A, 1.05)
  expect([turret.hp < 1000, A.stunned(turret), A.stunned(A.heroes[0])]).toEqual([true, false, true])
})

test('a rally lifts every foe around, and two of them no more than one', () => {
  const A = emptyField(['dashas'])
  const [first, second] = [A.spawnFoe('orvanth', 'n'), A.spawnFoe('drossik', 'n')]
  A.rallyFoes(first, 200, 6, 'x')
  A.rallyFoes(second, 200, 6, 'x')
  // Both rallies use the name 'x', so the second doesn't add to the first: 0.2 and not 0.4.
  expect([A.sum(second, 'dmg'), A.sum(first, 'mspd')]).toEqual([0.2, 0.2])
})

test('whoever is called stands beside the caller, on its side of every wall, up to the limit', () => {
  const A = emptyField(['dashas'])
  const boss = A.spawnFoe('trikeshal_b', 'n')
  // In a corner between the open sky and the wall.
  A.place(boss, { x: 22 * 32 + 26, y: 4 * 32 + 26 })
  // Of nine asked for, six fill the cap; the second call finds all six alive and brings nobody.
  expect([A.summon(boss, Array(9).fill('tavrisk'), 6), A.summon(boss, ['tavrisk'], 6)]).toEqual([6, 0])
  const lost = A.foes().filter(({ x, y }) => A.solidAt(x, y) || !A.clearLine(boss.x, boss.y, x, y))
  expect(lost).toEqual([])
})
