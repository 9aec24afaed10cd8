import { expect, test } from 'vitest'
import { coneRow, useRows } from '../world/test-rows.ts'
import { coneInit, coneParam, conePower, coneSegs, coneStats, coneStatsAt, coneText } from './cones.ts'
import { CONES } from './content/cones.ts'

useRows(CONES, {
  t_card: coneRow({
    stats: { hp: 43.2, atk: 24, def: 18 },
    tpl: 'Крит +#1%, сила #2, ещё #10.',
    p: [1, 2, 3, 4, 5].map((s) => [0.08 + 0.04 * s, 2 / 3]),
  }),
  t_old: coneRow({ text: 'Атака выше.' }),
})

test('a cone grows with its level and phase', () => {
  const at = (lvl: number, phase: number) => Object.values(coneStatsAt('t_card', lvl, phase))
  expect([at(1, 0), at(20, 0), at(20, 1), at(80, 6)]).toEqual([
    [43, 24, 18],
    [166, 92, 69],
    [218, 121, 90],
    [952, 529, 396],
  ])
  expect(coneStats('t_card', 20)).toEqual(coneStatsAt('t_card', 20, 1))
})

test('descriptions show the parameters of the superimposition', () => {
  expect([undefined, 0, 2.4, 7].map((sup) => coneParam('t_card', 1, sup).toFixed(2))).toEqual(['0.12', '0.12', '0.16', '0.28'])
  expect(coneText('t_card', 2)).toBe('Крит +16%, сила 0,667, ещё 0,160.')
  expect(
    coneSegs('t_card')
      .filter(({ hot }) => hot)
      .map(({ t }) => t),
  ).toEqual(['12%', '0,12'])
  coneInit(CONES)
  expect([CONES.t_card.text, CONES.t_old.text]).toEqual(['Крит +12%, сила 0,667, ещё 0,120.', 'Атака выше.'])
  expect([conePower('t_old', 2)?.t, conePower('t_old'), conePower('t_card', 2)]).toEqual([
    ' Сила на S2: ×1,25',
    undefined,
    undefined,
  ])
})
