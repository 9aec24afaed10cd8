import { expect, test } from 'vitest'
import '../../load.ts'
import { useUi } from '../../shell/test-ui.ts'
import { Game } from '../../world/game.ts'
import type { MapDef } from '../../world/map-def.ts'
import { laneAt, moveCargo } from '../../world/other-worlds/grethax/lanes.ts'
import { tovrikCells } from '../../world/other-worlds/grethax/scents.ts'
import { newState } from '../../world/state.ts'
import { useTestWorld } from '../../world/test-world.ts'

const quay: MapDef = {
  name: 'Проба: Причал',
  rows: ['##########', '#v..~~~..#', '#...~~~..#', '##########'],
  marks: { v: { type: 'dispatch', lane: 'one', title: 'Линия' } },
  lanes: { one: { dir: 'right', n: 5, from: [4, 1], box: 1, min: 0, max: 2, at: 0 } },
  trails: [{ path: [[1, 2], [8, 2]] }], // biome-ignore format: one path
}
useTestWorld({
  maps: { t_quay: quay },
  scripts: {
    t_board: [{ ui: 'abacus', id: 'gate1' }, { flag: 't_after' }],
    t_dial: [{ ui: 'mutare', id: 't' }, { flag: 't_after' }],
    t_chat: [{ ui: 'lfchat', who: 'fogor' }, { flag: 't_after' }],
  },
})

const it = useUi()
const { press, click } = it

function wait(seconds: number): void {
  for (let t = 0; t < seconds; t += 0.05) it.ui.update(0.05)
}

/** The field, with a scene that asks for a screen. */
function start(script?: string): Game {
  const game = new Game({ seed: 1, clock: () => 0, state: { ...newState(), map: 't_quay', x: 1, y: 2, dir: 'up' } })
  it.ui.game = game
  it.ui.enterField()
  if (script) game.runScript(script)
  wait(0.1)
  return game
}

const solved = ({ state: { flags } }: Game) => [flags.lf_pz_gate1 ?? flags.lf_pz_t ?? false, flags.t_after ?? false]

test('the board is solved with keys, and stays solved for whoever leaves at once', () => {
  let game = start('t_board')
  const turn = () => {
    press('Enter')
    wait(0.3)
  }
  turn()
  // A turn takes a quarter of a second; the next one waits.
  press('Enter Enter KeyR')
  turn()
  turn()
  press('ArrowRight')
  turn()
  turn()
  expect(it.sounds.at(-1)).toBe('star4')
  press('KeyR Escape')
  expect([solved(game), it.ui.screens]).toEqual([[true, true], []])

  game = start('t_board')
  press('Escape')
  expect(solved(game)).toEqual([false, false])
})

test('the board is solved with the mouse alone, and closes by itself', () => {
  const game = start('t_board')
  // Both pivots twice.
  for (const y of [206, 206, 265, 265]) {
    click(359, y)
    wait(0.3)
  }
  expect(it.ui.screens).toHaveLength(1)
  wait(1.2)
  expect([solved(game), it.ui.screens]).toEqual([[true, true], []])
})

test('the rings of a terminal are turned with keys or with their buttons', () => {
  let game = start('t_dial')
  press('ArrowLeft ArrowLeft ArrowLeft ArrowUp ArrowRight Enter Escape')
  expect(solved(game)).toEqual([true, true])
  game = start('t_dial')
  for (const [x, y] of [[50, 289], [50, 289], [50, 289], [110, 335], [110, 335]]) click(x, y) // biome-ignore format: places
  wait(1.5)
  expect(solved(game)).toEqual([true, true])
  game = start('t_dial')
  click(616, 22)
  expect(solved(game)).toEqual([false, false])
})

test('a console moves its container, says why it stops, and is left', () => {
  const game = start()
  press('Enter')
  wait(0.1)
  press('ArrowRight ArrowDown')
  expect([laneAt(game, 'one'), it.sounds.includes('deny')]).toEqual([2, false])
  press('ArrowRight')
  expect([laneAt(game, 'one'), it.sounds.at(-1)]).toEqual([2, 'deny'])
  // The lamps lie 16 pixels apart.
  click(172, 430)
  expect(laneAt(game, 'one')).toBe(1)
  press('Escape')
  expect([game.pending, it.ui.screens]).toEqual([null, []])
})

test('a container slides as fast at every frame rate', () => {
  const slide = (frames: number): number => {
    const game = start()
    it.ui.render()
    moveCargo(game, 'one', 1)
    for (let i = 0; i < frames; i++) {
      it.ui.t += 0.1 / frames
      it.ui.render()
    }
    const cargo = game.map.ents.find((ent) => ent.kind === 'cargo')
    return cargo?.kind === 'cargo' ? cargo.ax : 0
  }
  expect(slide(1)).toBeCloseTo(5 - 0.78 ** 6)
  expect(slide(12)).toBeCloseTo(slide(1))
})

test('a scene waits until the messenger is closed', () => {
  const game = start('t_chat')
  expect([it.ui.screens.length, solved(game)]).toEqual([1, [false, false]])
  press('Escape')
  expect([it.ui.screens.length, solved(game)]).toEqual([0, [false, true]])
})

test('Товрик looks for tracks once he is there', () => {
  const game = start()
  press('KeyG')
  expect(game.scent).toBeUndefined()
  game.state.flags.lf_tovrik = true
  press('KeyG')
  expect(tovrikCells(game)?.cells).toHaveLength(8)
})
