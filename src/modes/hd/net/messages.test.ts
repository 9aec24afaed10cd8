import { expect, test } from 'vitest'
import '../../../rules.ts'
import './messages.ts'
import { readMessage } from '../../../link/messages.ts'
import { netClean } from './commands.ts'
import { NetSession } from './session.ts'

test.each([
  [
    { t: 'move', dx: 0.5, dy: -1, x: 3 },
    { dx: 0.5, dy: -1 },
  ],
  [{ t: 'move', dx: 1.1, dy: 0 }],
  [{ t: 'move', dx: Number.NaN, dy: 0 }],
  [
    { t: 'goto', x: 20_000, y: 0 },
    { x: 20_000, y: 0 },
  ],
  [{ t: 'goto', x: 20_001, y: 0 }],
  [{ t: 'target' }, { id: undefined }],
  [{ t: 'target', id: -1 }],
  [{ t: 'hold', on: 'yes' }, {}],
  [
    { t: 'cast', slot: 'q', id: -3, x: 5, y: 6, seq: 9 },
    { slot: 'q', x: 5, y: 6 },
  ],
  [{ t: 'cast', slot: 'w' }],
  [{ t: 'pick', i: 1, lvl: 15 }, { i: 1 }],
  [{ t: 'buy', id: 'constructor' }],
  [{ t: 'buy', id: ['coffee'] }],
  [{ t: 'buy', id: 'coffee', n: 99 }, { id: 'coffee' }],
  [{ t: 'buy', id: 'relic', set: 'knight', slot: 'sphere' }],
  [
    { t: 'buy', id: 'relic', set: 'knight', slot: 'head' },
    { id: 'relic', set: 'knight', slot: 'head' },
  ],
  [{ t: 'buy', id: 'cone', cone: 'toString' }],
  [{ t: 'upgrade', i: 'cone' }, { i: 'cone' }],
  [{ t: 'upgrade', i: 6 }],
  [{ t: 'roll', a: 'take', i: 3 }],
  [{ t: 'toString' }],
])('the order %j is read as %j', (raw, fields?: object) => {
  expect(netClean({ ...raw, p: 1 }, 2)).toEqual(fields && { t: raw.t, p: 1, ...fields })
  expect(netClean({ ...raw, p: 2 }, 2)).toBeUndefined()
})

const read = (op: string, fields: object): unknown => readMessage(JSON.stringify({ op, ...fields }))
const SEAT = { uid: '712345678', name: 'А' }
const RUN = { code: 'AB12', state: 'run', seats: [SEAT, 7], seed: 5, ticks: 3, turnMs: 100 }

test('a table is checked when it comes', () => {
  expect(read('table', { ...RUN, host: 9, diff: 'nightmare', paused: { by: 1, left: -5 } })).toMatchObject({
    seats: [{ ...SEAT, ready: false, avatar: null, tl: 0 }, null, null, null],
    host: 0,
    diff: 'nightmare',
    paused: { by: 1, left: 0, others: 0 },
  })
  for (const wrong of [{ ticks: 0 }, { turnMs: 0 }, { seed: 'x' }, { state: 'war' }, { seats: null }, { code: 'AB' }])
    expect([wrong, read('table', { ...RUN, ...wrong })]).toEqual([wrong, null])
  expect(read('tables', { list: [{ code: 'AB12', seats: 2 }, null, { host: 'A' }] })).toMatchObject({
    list: [{ code: 'AB12', diff: 'normal' }],
  })
  expect(read('tables', {})).toBeNull()
})

test.each([
  ['mark', { p: 1, x: 20_001, y: 0 }],
  ['mark', { p: 1, x: 5, y: 5, id: 1.5 }],
  ['mark', { p: 7, x: 5, y: 5 }],
  ['say', { p: 0, id: 6 }],
  ['t', { n: 1.5 }],
  ['t', { n: '3', c: [] }],
  ['log', { turns: {}, upto: 3 }],
  ['log', { turns: [], upto: -1 }],
])('%s with %j is no message', (op, fields) => {
  expect(read(op, fields)).toBeNull()
})

test('malformed turns play as turns without orders', () => {
  const s = new NetSession({
    ...{ code: 'ABCD', seed: 5, diff: 'what', seat: 0, ticks: 3, turnMs: 100, names: ['A', 'B'] },
    send: () => true,
    clock: () => 0,
  })
  const wrong = [null, 5, 'x', [], { t: 'away', p: 9, on: true }, { t: 'take', p: 0 }, { t: 'take', p: 'a', i: 0 }]
  s.message(read('log', { turns: [null, [], [1.5], ['2'], [1, ...wrong]], upto: 1 }) as never)
  s.message(read('t', { n: 2, c: { length: 3 } }) as never)
  s.message(read('t', { n: 3, c: [...wrong, { t: 'take', p: 0, i: 0 }, { t: 'take', p: 1, i: 0 }] }) as never)
  s.message(read('t', { n: 4, c: [...wrong, { t: 'toString', p: 0, seq: {} }] }) as never)
  s.advance(0.1)
  expect([s.A!.tick, s.anyAway]).toEqual([3, false])
})
