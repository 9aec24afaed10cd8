import { expect, test } from 'vitest'
import '../../../rules.ts'
import { placePlayer } from '../../field/loading.ts'
import type { EntOf, FieldEnt } from '../../field.ts'
import { Game } from '../../game.ts'
import type { Dir, MapDef } from '../../map-def.ts'
import { newState } from '../../state.ts'
import { useTestWorld } from '../../test-world.ts'
import { pyxisDir, pyxisTrace, usePyxis } from './beams.ts'
import { consoleToward, laneAt, moveCargo } from './lanes.ts'
import { tovrikCells, tovrikScan } from './scents.ts'
import { sconceLit, useSconce, useScreen } from './seals.ts'

/** Two banks; a container two by two that bridges them, and a small one that can stand in its way. */
const quay: MapDef = {
  name: 'Проба: Причал',
  rows: [
    '################',
    '#v..k.~~~~.....#',
    '#.....~~~~.....#',
    '#.....~~~~....1#',
    '#.....~~~~.....#',
    '#......s..#....#',
    '################',
  ],
  marks: {
    v: { type: 'spawn' },
    k: { type: 'dispatch', lane: 'wide' },
    s: {
      type: 'exit',
      skiff: true,
      lift: [
        ['lf_quay', 'v'],
        ['t_hall', 'v'],
        ['t_cellar', 'y', 't_never', 'Сухо.'],
      ],
    },
  },
  enemies: { 1: { g: ['t_foe'], lvl: 3 } },
  lanes: {
    wide: { dir: 'right', n: 9, from: [6, 2], box: 2, wide: 2, min: 0, max: 7, at: 0 },
    small: { dir: 'down', n: 4, from: [9, 1], box: 1, min: 0, max: 3, at: 0 },
  },
  mate: [{ who: 'tovrik', script: 't_lever' }, { who: 'bokhat' }],
}

/** A beam board: the shot is turned up, then passes a pair of screens. */
const hall: MapDef = {
  name: 'Проба: Зал',
  rows: [
    '####################',
    '#v.....n....#..z...#',
    '#..................#',
    '#..t.x.r..~~.......#',
    '#..........#.......#',
    '#......A...#...E...#',
    '#ijlm......#.......#',
    '####################',
  ],
  marks: {
    v: { type: 'spawn' },
    t: { type: 'pyxis', role: 't', board: 'one', dir: 'right', then: 't_after' },
    x: { type: 'pyxis', role: 'f', board: 'other', dir: 'up' },
    r: { type: 'pyxis', role: 'r', board: 'one', dir: 'right' },
    n: { type: 'pyxis', role: 'c', board: 'other' },
    z: { type: 'pyxis', role: 'c', board: 'one' },
    A: { type: 'screen', to: 'E', if: 't_never', lockText: 'Не {готов|готова}.' },
    E: { type: 'screen', to: 'A', out: 'right' },
    i: { type: 'sconce', seal: 'one', n: 1, fail: 't_fail', then: 't_seal' },
    j: { type: 'sconce', seal: 'one', n: 2, fail: 't_fail', then: 't_seal' },
    l: { type: 'sconce', seal: 'one', n: 3, fail: 't_fail', then: 't_seal' },
    m: { type: 'sconce', seal: 'one', n: 4, fail: 't_fail', then: 't_seal' },
  },
  trails: [{ if: '!t_found', path: [[1, 1], [4, 4], [18, 4]] }], // biome-ignore format: one path
}

useTestWorld({
  maps: { lf_quay: quay, t_hall: hall },
  scripts: {
    t_after: [{ flag: 't_shot' }],
    t_thanks: ['vaglol|Дошли.', { lines: 'grethaxLeadEnd' }, { flag: 't_thanked' }],
    t_seal: [{ flag: 'lf_seal_one' }],
    t_fail: [{ flag: 't_failed' }],
    t_ring: [{ ui: 'abacus', id: 'gate1', fail: 'no' }, { flag: 't_yes' }, { end: true }, '#no', { flag: 't_no' }],
    t_ring2: [{ ui: 'mutare', id: 't' }, { flag: 't_yes' }],
  },
})

const FRAME = 1 / 60
const at = (map: string, x = 1, y = 1): Game => new Game({ seed: 1, clock: () => 0, state: { ...newState(), map, x, y } })
const reload = (game: Game): Game => new Game({ seed: 1, clock: () => 0, state: JSON.parse(JSON.stringify(game.serialize())) })
const toasts = (game: Game) => game.events.splice(0).flatMap((event) => (event.t === 'toast' ? [event.text] : []))
const named = <K extends FieldEnt['kind']>(game: Game, kind: K, ch: string): EntOf<K> =>
  game.map.ents.find((ent) => ent.kind === kind && 'ch' in ent && ent.ch === ch) as EntOf<K>

function wait(game: Game, seconds: number, dir?: Dir): void {
  for (let left = seconds; left > 0; left -= FRAME) game.update(FRAME, { dir })
}

/** Moves a container until something stops it. */
function push(game: Game, lane: string, by: 1 | -1): string {
  for (;;) {
    const answer = moveCargo(game, lane, by)
    if (answer !== true) return answer
  }
}

test('a container bridges the chasm that it covers, bars the floor, and stays where it was left', () => {
  const game = at('lf_quay')
  const open = (g: Game) => [6, 7, 8, 9, 10, 11].filter((x) => !g.blocked(x, 2))
  expect([moveCargo(game, 'wide', -1), laneAt(game, 'wide')]).toEqual(['limit', 0])
  expect(open(game)).toEqual([6, 7, 10, 11])
  expect([game.blocked(6, 3), game.blocked(6, 1), game.blocked(6, 4)]).toEqual([false, true, true])
  moveCargo(game, 'wide', 1)
  expect(open(game)).toEqual([7, 8, 10, 11])
  expect(open(reload(game))).toEqual([7, 8, 10, 11])
  expect(reload(game).map.ents.find((ent) => ent.kind === 'cargo')).toMatchObject({ x: 7, y: 2, ax: 7 })
  // Two more steps take it past the small one, halfway onto the other bank.
  push(game, 'small', 1)
  moveCargo(game, 'wide', 1)
  moveCargo(game, 'wide', 1)
  expect(open(game)).toEqual([9, 11])
})

test('a container stops at the hero, at another one and at a foe who is there', () => {
  const game = at('lf_quay')
  moveCargo(game, 'small', 1)
  expect([push(game, 'wide', 1), laneAt(game, 'wide')]).toEqual(['cargo', 1])
  moveCargo(game, 'small', -1)
  placePlayer(game, 7, 2)
  expect([moveCargo(game, 'wide', 1), moveCargo(game, 'wide', -1)]).toEqual(['player', 'player'])
  placePlayer(game, 11, 2)
  expect([push(game, 'wide', 1), laneAt(game, 'wide')]).toEqual(['player', 3])
  placePlayer(game, 1, 1)
  expect([push(game, 'wide', 1), laneAt(game, 'wide')]).toEqual(['foe', 6])
  game.state.flags.lf_dh3_on = true
  expect([push(game, 'wide', 1), laneAt(game, 'wide')]).toEqual(['limit', 7])
})

test('a goal beyond the chasm leads to the console, unless a container makes a way there', () => {
  const game = at('lf_quay')
  const leads = () => [9, 10].map((x) => consoleToward(game, { x, y: 2 })?.x)
  expect(leads()).toEqual([undefined, 4])
  moveCargo(game, 'wide', 1)
  expect(leads()).toEqual([4, 4])
})

test('a console asks for its screen', () => {
  const game = at('lf_quay', 3, 1)
  game.player.dir = 'right'
  expect(game.interact()).toBe(true)
  expect(game.pending).toEqual({ type: 'ui', ui: 'lfdispatch', lane: 'wide' })
})

test('companions follow the footsteps, each a step further behind, and are fetched when they are lost', () => {
  const game = at('lf_quay', 1, 4)
  wait(game, 0.1)
  wait(game, 2, 'right')
  wait(game, 1)
  const mates = game.map.ents.filter((ent) => ent.kind === 'companion')
  expect([game.player.x, ...mates.map(({ x }) => x)]).toEqual([5, 3, 2])
  game.player.dir = 'left'
  placePlayer(game, 4, 4)
  expect(game.interact()).toBe(true)
  expect([mates[0].dir, game.state.flags.t_power]).toEqual(['right', true])
  placePlayer(game, 14, 1)
  wait(game, 0.1)
  expect(mates.map(({ x, y }) => [x, y])).toEqual([[14, 2], [13, 1]]) // biome-ignore format: two places
})

test('a guide waits for the hero, is met at the end of the way, also in a loaded game, and stays for the last word', () => {
  let game = at('t_hall')
  game.grethaxLeadStart({ who: 'vaglol', path: [[2, 2], [9, 2]], then: 't_thanks' }) // biome-ignore format: one path
  game = reload(game)
  wait(game, 5)
  const guide = () => game.map.ents.find((ent) => ent.kind === 'leader')
  // The step that begins six tiles away ends seven away.
  expect(guide()).toMatchObject({ x: 7, y: 2 })
  placePlayer(game, 2, 1)
  wait(game, 5)
  expect([guide()?.x, game.busy()]).toEqual([8, false])
  placePlayer(game, 6, 1)
  wait(game, 1)
  expect([guide()?.x, game.busy()]).toEqual([9, false])
  placePlayer(game, 6, 2)
  wait(game, 0.1)
  expect([guide()?.dir, game.busy()]).toEqual(['left', true])
  game = reload(game)
  wait(game, 0.1)
  expect([guide()?.x, guide()?.dir, game.busy()]).toEqual([9, 'left', true])
  game.resume()
  wait(game, 0.1)
  expect([guide(), game.state.flags.t_thanked, game.state.lf?.lead]).toEqual([undefined, true, undefined])
})

test('skiffs offer every other landing, and say why one is closed', () => {
  const game = at('lf_quay', 6, 5)
  wait(game, 0.3, 'right')
  expect(game.pending).toMatchObject({ title: 'Звёздный ялик', options: [['Зал', 'l0'], ['Погреб (закрыто)', 'l1'], ['Остаться здесь', 'stay']] }) // biome-ignore format: one list
  game.resume(1)
  expect(game.pending).toMatchObject({ type: 'say', text: 'Сухо.' })
  game.resume()
  expect([game.script, game.map.id]).toEqual([null, 'lf_quay'])
  game.openLift(named(game, 'exit', 's'))
  game.resume(0)
  expect(game.pending).toEqual({ type: 'cine', id: 'c_lf_skiff' })
  game.resume()
  expect(game.map.id).toBe('t_hall')
})

test('sconces are lit in their order; a wrong one puts them out', () => {
  let game = at('t_hall')
  const light = (marks: string) => {
    for (const ch of marks) useSconce(game, named(game, 'sconce', ch))
  }
  const lit = () => [...'ijlm'].filter((ch) => sconceLit(game, named(game, 'sconce', ch))).join('')
  light('ijl')
  game = reload(game)
  expect(lit()).toBe('ijl')
  light('i')
  expect([lit(), game.state.flags.t_failed, game.state.flags.lf_seal_one]).toEqual(['', true, undefined])
  light('ijlm')
  expect([lit(), game.state.flags.lf_seal_one]).toEqual(['ijlm', true])
  toasts(game)
  light('i')
  expect([lit(), toasts(game)]).toEqual(['ijlm', ['Эта печать уже снята.']])
})

test('a beam is turned by the mirrors of its board and goes through screens; one shot has to hit every node', () => {
  const game = at('t_hall')
  const [emitter, mirror] = [named(game, 'pyxis', 't'), named(game, 'pyxis', 'r')]
  // Over the chasm to the wall.
  expect(pyxisTrace(game, emitter).segs).toEqual([[3, 3, 7, 3], [7, 3, 18, 3]]) // biome-ignore format: segments
  usePyxis(game, emitter)
  expect([game.beam?.ok, game.state.flags.lf_px_one, toasts(game)]).toEqual([
    false,
    undefined,
    ['Узлы Шувраток не уничтожились одновременно'],
  ])
  usePyxis(game, mirror)
  expect(pyxisDir(game, mirror)).toBe('down')
  expect(pyxisTrace(game, emitter).segs).toEqual([[3, 3, 7, 3], [7, 3, 7, 5], [15, 5, 15, 6]]) // biome-ignore format: segments
})

test('what follows a shot is not lost when the game is left at that moment', () => {
  let game = at('t_hall')
  const up: EntOf<'pyxis'> = { ...named(game, 'pyxis', 't'), x: 15, y: 3 }
  up.def = { ...up.def, role: 't', dir: 'up', then: 't_after' }
  expect(game.blocked(15, 1)).toBe(true)
  usePyxis(game, up)
  expect([game.beam?.hit, game.state.flags.lf_px_one, game.blocked(15, 1)]).toEqual([[[15, 1]], true, false])
  game = reload(game)
  wait(game, 0.8)
  expect(game.state.flags.t_shot).toBeUndefined()
  wait(game, 0.2)
  expect([game.state.flags.t_shot, game.state.lf?.pyxisThen]).toEqual([true, undefined])
  toasts(game)
  usePyxis(game, named(game, 'pyxis', 't'))
  expect(toasts(game)).toEqual(['Узлы Шувраток уже уничтожены.'])
})

test('a beam ends at a container on the floor and passes one over the chasm', () => {
  const game = at('lf_quay')
  const emitter: EntOf<'pyxis'> = {
    ...{ kind: 'pyxis', ch: 'q', x: 2, y: 2, dir: 'down' },
    def: { type: 'pyxis', role: 't', board: 'none', dir: 'right' },
  }
  expect(pyxisTrace(game, emitter).segs).toEqual([[2, 2, 14, 2]])
  for (let i = 0; i < 4; i++) moveCargo(game, 'wide', 1)
  expect(pyxisTrace(game, emitter).segs).toEqual([[2, 2, 10, 2]])
  usePyxis(game, emitter)
  expect(game.beam?.ok, 'a board without nodes').toBe(false)
})

test('a screen takes the hero to its pair, while it works', () => {
  const game = at('t_hall')
  expect(useScreen(game, named(game, 'screen', 'A'))).toBe(true)
  expect([game.player.x, toasts(game)]).toEqual([1, ['Не готов.']])
  useScreen(game, named(game, 'screen', 'E'))
  expect([game.player.x, game.player.y, game.player.dir, game.state.x]).toEqual([8, 5, 'right', 8])
})

test('the scent shows the next steps from where the hero is, as long as it lasts', () => {
  const game = at('t_hall')
  expect(tovrikCells(game)).toBeNull()
  expect(tovrikScan(game)).toBe(true)
  placePlayer(game, 2, 1)
  expect(tovrikCells(game)).toMatchObject({ cells: [[2, 2], [3, 3], [4, 4], [5, 4]].concat([6, 7, 8, 9, 10, 11].map((x) => [x, 4])), left: 7.5 }) // biome-ignore format: one path
  placePlayer(game, 18, 1)
  expect(tovrikCells(game)?.cells).toEqual([[18, 4]])
  game.state.time += 8
  expect(tovrikCells(game)).toBeNull()
  game.state.flags.t_found = true
  expect([tovrikScan(game), toasts(game)]).toEqual([false, ['Товрик здесь ничего не чует.']])
})

test('a solved ring puzzle is remembered; who leaves it goes to the label, or out of the scene', () => {
  const answers = [true, false].flatMap((solved) =>
    ['t_ring', 't_ring2'].map((script) => {
      const game = at('t_hall')
      game.runScript(script)
      game.resume(solved)
      return Object.keys(game.state.flags).filter((flag) => /^t_|^lf_/.test(flag))
    }),
  )
  expect(answers).toEqual([['lf_pz_gate1', 't_yes'], ['lf_pz_t', 't_yes'], ['t_no'], []])
})

test('a damaged field state comes back whole', () => {
  const lf = {
    cargo: { 'lf_quay:wide': 99, 'lf_quay:small': 'x' },
    px: { a: 'north' },
    sconce: 3,
    lead: { map: 'lf_quay', who: 'x', path: [] },
  }
  const game = new Game({ seed: 1, clock: () => 0, state: { ...newState(), map: 'lf_quay', lf } })
  expect([laneAt(game, 'wide'), laneAt(game, 'small'), game.state.lf]).toEqual([7, 0, { cargo: { 'lf_quay:wide': 99 }, px: {} }])
  wait(game, 0.1)
})
