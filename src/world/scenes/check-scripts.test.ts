import { expect, test } from 'vitest'
import '../../rules.ts'
import type { ScriptStep } from '../script.ts'
import { QUOV_SCRIPTS, SCRIPTS } from '../tables.ts'
import { checkScripts, checkSteps } from './check-scripts.ts'

test.each<[string, ScriptStep[], [number, string][]]>([
  ['a scene with later visits', [{ if: 'a', jump: 'again' }, '|Раз.', { flag: 'a' }, { end: true }, '#again', '|Два.'], []],
  [
    'a way that a condition closes',
    [{ if: 'a', jump: 'x' }, { if: '!a', jump: 'x' }, '|Раз.', '|Два.', '#x'],
    [[2, 'nothing leads here']],
  ],
  [
    'a choice that contradicts the way to it',
    [
      { if: 'a', jump: 'x' },
      {
        choice: [
          ['Да', 'y', 'a'],
          ['Нет', 'x'],
        ],
      },
      '#y',
      '|Раз.',
      '#x',
    ],
    [[3, 'nothing leads here']],
  ],
  [
    'a flag that is set again',
    [{ unflag: 'a' }, { if: 'a', jump: 'x' }, { battle: 'b' }, { if: 'a', jump: 'x' }, { end: true }, '#x', '|Раз.'],
    [],
  ],
  [
    'missing labels',
    [{ if: 'a', jump: 'b' }, { choice: [['Да', 'c']] }],
    [
      [0, 'there is no label "b"'],
      [1, 'there is no label "c"'],
    ],
  ],
  ['a missing script', [{ script: 'none' }], [[0, 'there is no script "none"']]],
  ['a menu with an exit', ['#a', { menu: [['Раз', 'one']], exit: ['Всё', 'out'] }, '#one', '|Раз.', { jump: 'a' }, '#out'], []],
  ['a talk without an end', ['|Раз.', '#a', '|Два.', { jump: 'a' }], [[0, 'from here the script never ends']]],
  [
    'a loop that waits for a flag',
    ['#a', { if: 'b', jump: 'x' }, { jump: 'a' }, '#x'],
    [
      [0, 'from here the script never ends'],
      [2, 'a loop that never waits'],
    ],
  ],
  ['a loop that sets its flag', ['#a', { if: 'b', jump: 'x' }, { flag: 'b' }, { jump: 'a' }, '#x'], []],
])('%s', (_what, steps, faults) => {
  expect(checkSteps(steps, new Set()).map(({ at, what }) => [at, what])).toEqual(faults)
})

test('every scene of the story can be played to its end', () => {
  expect(checkScripts({ ...SCRIPTS, ...QUOV_SCRIPTS })).toEqual([])
})
