import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { hdShare } from './share.ts'

test('what one source has dealt stands together, and the shares are of all damage', () => {
  const share = hdShare({ 'lablun.q': 30, 'hero.hit': 25, 'eq.nowhere': 25, 'lablun.tr1': 15, 'spare.seam': 0, newcomer: 5 })
  expect(share.map(({ name, v, pct }) => [name, v, pct])).toEqual([
    ['Лаблун', 45, 45],
    ['Атака', 25, 25],
    ['Снаряжение', 25, 25],
    ['newcomer', 5, 5],
    ['Запасные таланты', 0, 0],
  ])
  expect(hdShare({ 'hero.hit': 0 })).toEqual([{ name: 'Атака', v: 0, pct: 0 }])
})
