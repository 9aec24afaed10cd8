import { expect, test } from 'vitest'
import { findFaults } from './structure.mjs'

const HOUSE = {
  'main.ts': `import './rules.ts'; import './modes/race/index.ts'; document.title = ''`,
  'title.ts': '',
  'rules.ts': `import './modes/race/rules.ts'`,
  'shell/ui.ts': `import '../art/canvas.ts'`,
  'art/canvas.ts': 'export const make = () => document.createElement("canvas")',
  'modes/race/rules.ts': `import './laps.ts'`,
  'modes/race/laps.ts': 'export const LAPS = 3',
  'modes/race/index.ts': `import './board.ts'`,
  'modes/race/board.ts': `import { UI } from '../../shell/ui.ts'; import { LAPS } from './laps.ts'; extend(UI, {})`,
}

/** What is found in the house with these files added or changed. Tests use all that it exports but what is called `spare`. */
function faults(files: Record<string, string>): string[] {
  const house = Object.entries({ ...HOUSE, ...files }).map(([file, code]) => [`src/${file}`, code])
  const tests = house.map(([, code]) => code.replaceAll('spare', ''))
  return findFaults(Object.fromEntries(house), tests)
    .flatMap(({ found }) => found)
    .map((text) => text.replaceAll('src/', ''))
}

const inRules = (code: string): string[] =>
  faults({ 'modes/race/laps.ts': code }).flatMap((text) => text.match(/rules .*/g) ?? [])

test.each([
  [`import { UI } from '../../shell/ui.ts'`, 'import shell/ui.ts'],
  [`export * from '../../battle/screen/scene.ts'`, 'import battle/screen/scene.ts'],
  [`const later = () => import('../../art/canvas.ts')`, 'import art/canvas.ts'],
  [`import type { Context as C } from '../../art/canvas.ts'`, 'import art/canvas.ts'],
  ['const paint = (c: CanvasRenderingContext2D) => c', 'use CanvasRenderingContext2D'],
  ['const a = (window) => window.x, b = () => window.x', 'use window'],
  ['const a = { document }', 'use document'],
  ['const a = (globalThis as Page).localStorage', 'use localStorage'],
  ['function a(wait = setTimeout) {}', 'use setTimeout'],
  ['const a = Date.now()', 'use Date.now'],
  ['const a = new Date()', 'use Date()'],
  ['const a = Math.random()', 'use Math.random'],
])('rules may not: %s', (code, fault) => {
  expect(inRules(code)).toEqual([`rules ${fault}`])
})

test('rules may have their own things with the names of the page, dates that they are given, and types of data', () => {
  const code = `
import type { Look } from '../../art/people/look.ts'
import { history } from './history.ts'
interface Room { window: number; open(screen: string): void; place: [location: string] }
export const prompt = { document: 'window', day: (ms: number) => new Date(ms) }
function a({ self, at: [location = 1] }, ...alert) {
  for (const window of history) room.document = [window, self, location, alert, prompt]
}`
  expect(inRules(code)).toEqual([])
})

test("a feature's screen that its rules load is told with the way to it", () => {
  expect(faults({ 'modes/race/rules.ts': `import './board.ts'` })).toEqual([
    'modes/race/board.ts:1  rules import shell/ui.ts\n    loaded by rules.ts → modes/race/rules.ts → modes/race/board.ts',
  ])
})

test('what nobody uses goes, unless it is meant for others', () => {
  const laps =
    "import { LAPS } from './laps.ts'\nexport const spare = LAPS\n/** Half of them. @public */\nexport const spareHalf = LAPS / 2"
  expect(faults({ 'modes/race/half.ts': laps })).toEqual(['modes/race/half.ts:2  nobody uses spare'])
})

test('what is painted is kept where it is made anew when the browser loses it', () => {
  const board = `const sizes = new WeakMap<HTMLCanvasElement, number>()
let sky: HTMLCanvasElement | undefined
const grain = lasting(() => new Map<string, CanvasPattern>())
const tiles = new Map<string, CanvasPattern>()`
  expect(faults({ 'modes/race/board.ts': board })).toEqual([
    'modes/race/board.ts:2  sky keeps what is painted',
    'modes/race/board.ts:4  tiles keeps what is painted',
  ])
})

test('what a feature adds to a class is not called from below', () => {
  const board = `import { UI } from '../../shell/ui.ts'
extend(UI, {
  openBoard(): void {},
})`
  const said = 'shell/ui.ts:2  calls UI.openBoard, which a folder above adds'
  const call = (code: string): string[] =>
    faults({ 'modes/race/board.ts': board, 'shell/ui.ts': `import '../art/canvas.ts'\n${code}` })
  expect([
    call('ui.openBoard()'),
    call('class UI { key() { this.openBoard() } }'),
    call('class Game { key() { this.ui?.openBoard() } }'),
    call('window.openBoard()'),
  ]).toEqual([[said], [said], [said], []])
})

test('what only features above call is a plain function, and no operation', () => {
  const board = 'extend(UI, {\n  openBoard(): void {},\n})'
  const told = (caller: string, files: Record<string, string> = {}) =>
    faults({ 'shell/board.ts': board, 'modes/race/index.ts': `import '../../shell/board.ts'; ${caller}`, ...files }).filter(
      (text) => /plain|nobody/.test(text),
    )
  const door = { 'shell/board.ts': `import './door.ts'\n${board}`, 'shell/door.ts': 'ui.openBoard()' }
  expect([
    told('ui.openBoard()'),
    told(''),
    told('', { 'shell/board.test.ts': 'ui.openBoard()' }),
    told(`wrap(UI, 'openBoard', around)`),
    told('ui[`open$' + '{place}`]()'),
    told('ui.openBoard()', door),
  ]).toEqual([
    ['shell/board.ts:2  UI.openBoard could be a plain function'],
    ['shell/board.ts:2  UI.openBoard is called by nobody'],
    ['shell/board.ts:2  UI.openBoard could be a plain function'],
    [],
    [],
    [],
  ])
})

test('values may not be imported in a circle, types may', () => {
  const ring = (last: string) =>
    faults({ 'core/a.ts': `import { b } from './b.ts'`, 'core/b.ts': `export { b } from './c.ts'`, 'core/c.ts': `\n${last}` })
  expect(ring(`import { a } from './a.ts'`)).toEqual([
    'core/c.ts:2  closes a circle: core/a.ts → core/b.ts → core/c.ts → core/a.ts',
  ])
  expect(ring(`import type { A } from './a.ts'; export type { B } from './b.ts'`)).toEqual([])
})

test.each([
  'const ops = extend(Game, {})',
  `wrap(Game, 'update', around)`,
  'for (const row of ROWS) addEnDict(row)',
  'Object.assign(SCRIPTS, {})',
])('a file that only types and tests reach is never loaded: %s', (code) => {
  const files = { 'modes/race/prize.ts': `\n${code}`, 'modes/race/prize.test.ts': `import './prize.ts'; test()` }
  expect(faults({ ...files, 'modes/race/laps.ts': `import type { Prize } from './prize.ts'` })).toEqual([
    'modes/race/prize.ts:2  adds to the game, but main.ts never loads it',
  ])
  expect(faults({ ...files, 'modes/race/laps.ts': `import './prize.ts'` })).toEqual([])
})

test('folders import downwards only, but for types and look scenes', () => {
  expect(
    faults({
      'art/up.ts': `import { UI } from '../shell/ui.ts'`,
      'art/typed.ts': `import type { UI } from '../shell/ui.ts'`,
      'art/up.look.ts': `import { UI } from '../shell/ui.ts'`,
      'battle/screen/scene.ts': `import { UI } from '../../shell/ui.ts'`,
      'battle/unit.ts': `import './screen/scene.ts'`,
      'attic/box.ts': '',
    }),
  ).toEqual([
    'art/up.ts:1  art imports from shell: shell/ui.ts',
    'battle/unit.ts:1  battle imports from battle/screen: battle/screen/scene.ts',
    'attic/box.ts:1  its folder has no row in ORDER of tools/check/structure.mjs',
  ])
})
