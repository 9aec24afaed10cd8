// The film of the guild's banners: its mark, its lengths and sounds, and every hero's scene from end to end.
import { expect, test } from 'vitest'
import '../../load.ts'
import { CHARS } from '../../core/content/heroes.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { coneResult, heroResult } from '../film/samples.ts'
import { expectWhole, useFilms, wait } from '../film/test-stage.ts'
import { keyOf } from './cast.ts'
import { CUTS, LINES, PAINTERS } from './cuts.ts'
import { CINE, ExplosionShow, scoreOf } from './show.ts'

const it = useFilms()

test.each([
  [[3, 'ab'], [3, 'c'], 64],
  [[3, 'c'], [3, 'ab'], 64],
  [[4, 'ab'], [3, 'c'], 89],
  [[3, 'ab'], [5, 'c'], 100],
] as const)('the blast of %j and %j is worth %i', (...row) => {
  const results = row.slice(0, 2) as [number, string][]
  expect(scoreOf(results.map(([rar, id]) => ({ rar, id })))).toBe(row[2])
})

test.each([
  [3, 'glint'],
  [4, 'star4'],
  [5, 'star5'],
])('the opening of a draw with %i stars ends with their own sound, and then the first result comes', (rarity, last) => {
  const film = new ExplosionShow(it.ui, [coneResult(3), coneResult(rarity)])
  wait(film, CINE - 0.1)
  expect(it.heard).toEqual(['glint', 'ticket', 'tech', 'buff', 'whoosh', 'rumble', 'break', 'crit', last])
  wait(film, 0.2)
  expect(film).toMatchObject({ phase: 'reveal', cur: 0, hop: 0 })
})

const again = (id: string): WarpResult => heroResult(id, 'eid')

test.each<[string, WarpResult, number, string]>([
  ['a new hero', heroResult('pugrigre'), 10.675, 'select'],
  ['one drawn again', again('pugrigre'), 7, 'whoosh'],
  ['one whose scene begins with a blast', again('grorax'), 8.4, 'rumble'],
  ['the player as a woman', { ...again('grobrax'), gender: 'f' }, 7.175, 'swing'],
  ['the player as a man', { ...again('grobrax'), gender: 'm' }, 7.35, 'buff'],
  ['a hero without a scene', heroResult('flyhusi'), 5.95, 'whoosh'],
  ['a cone', coneResult(4), 2.55, 'glint'],
])('%s is shown in time, from the first sound on', (_, result, seconds, first) => {
  const film = new ExplosionShow(it.ui, [result])
  film.skip()
  expect(film.intro()).toBeCloseTo(seconds)
  wait(film, 1)
  expect(it.heard[0]).toBe(first)
})

const heroes = Object.keys(CHARS).filter((id) => keyOf({ id }) in CUTS)
const scenes: [string, WarpResult][] = [
  ...heroes.map((id): [string, WarpResult] => [keyOf({ id }), heroResult(id)]),
  ['dyfyn', { ...heroResult('grobrax'), gender: 'f' }],
]

test.each(scenes)('the scene of %s is painted whole, from pictures made ahead', (key, result) => {
  const beats = CUTS[key].beats.map(([name]) => name)
  const named = [...Object.keys(PAINTERS[key] ?? {}), ...Object.keys(LINES[key] ?? {})]
  expect(named.filter((name) => !beats.includes(name))).toEqual([])
  expectWhole(it.ui, () => new ExplosionShow(it.ui, [result]), result)
})
