import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import '../load.ts'
import { context2d, mkCanvas } from '../art/canvas.ts'
import { setWorkClock } from '../art/work-time.ts'
import { UI } from '../shell/ui.ts'
import * as Cine from './cine.ts'
import { cinePlayer, openCine } from './screen.ts'
import { lookFor } from './stage.ts'

let ui: UI
const sounds: string[] = []
const draw = vi.fn((S: Cine.CineStage) => S.bg('black', S.T))

beforeEach(() => {
  localStorage.clear()
  const root = document.createElement('div')
  document.body.append(root)
  ui = new UI(root)
  ui.running = false
  ui.newGame()
  for (const screen of [...ui.screens]) ui.drop(screen)
  vi.spyOn(ui.audio, 'sfx').mockImplementation((id) => void sounds.push(id))
  vi.spyOn(ui.audio, 'music').mockImplementation((id) => {
    ui.audio.track = id ?? null
  })
  sounds.length = 0
  draw.mockClear()
  ui.audio.track = 'field'
  Cine.CINES.test = {
    music: 'film',
    shots: [
      {
        d: 2,
        draw,
        sfx: [
          [0, 'bell'],
          [0, 'door'],
          [1.5, 'late'],
        ],
        sub: [
          [0.3, '@|Иду.'],
          [1, 'guard=Голос|{name}?'],
        ],
      },
      { d: 1, draw, sfx: [[0.5, 'end']], sub: [[0, '|Тишина.']] },
    ],
  }
})
afterEach(() => {
  ui.destroy()
  ui.root.remove()
})

const pass = (player: Cine.Player, seconds: number): void => {
  for (let i = 0; i < Math.round(seconds / 0.05); i++) player.tick(0.05)
}

function rehearsed(): Cine.Player {
  const player = cinePlayer(ui, 'test')!
  while (!player.ready) player.tick(0.05)
  return player
}

test('a heavy film is rehearsed over several frames, while its clock and its music wait', () => {
  let now = 0
  setWorkClock(() => (now += 10))
  onTestFinished(() => setWorkClock(() => 0))
  const player = cinePlayer(ui, 'test')!
  player.tick(0.05)
  player.key('ok')
  expect([player.ready, ui.audio.track]).toEqual([false, null])
  while (!player.ready) player.tick(0.05)
  expect([player.i, player.T, sounds, ui.audio.track]).toEqual([0, 0, [], 'film'])
})

test('a film plays shot by shot, holds its last picture while it darkens, and gives the music back', () => {
  const player = rehearsed()
  expect(ui.audio.track).toBe('film')
  expect(player.sub()).toBeUndefined()
  pass(player, 0.5)
  expect(sounds).toEqual(['bell', 'door'])
  expect(player.sub()).toMatchObject({ name: ui.game!.state.name, text: 'Иду.' })
  pass(player, 0.7)
  expect(player.sub()).toMatchObject({ name: 'Голос', text: `${ui.game!.state.name}?` })
  player.key('ok')
  expect([player.i, player.t, player.sub()?.name]).toEqual([1, 0, ''])
  pass(player, 1.05)
  expect(sounds).toEqual(['bell', 'door', 'end'])
  const clock = player.T
  pass(player, 0.3)
  ui.render()
  expect([player.done, player.T]).toEqual([false, clock])
  pass(player, 0.3)
  expect([player.done, ui.audio.track]).toEqual([true, 'field'])
})

test('a skipped film ends within a quarter of a second; the story goes on', () => {
  openCine(ui, { type: 'cine', id: 'test' })
  const screen = ui.top()!
  for (let i = 0; i < 30; i++) screen.tick?.(0)
  draw.mockClear()
  ui.render()
  expect(draw).toHaveBeenCalledOnce()
  screen.key?.('back', 'Escape')
  for (let i = 0; i < 6; i++) ui.top()?.tick?.(0.05)
  expect(ui.top()).toBeUndefined()
  openCine(ui, { type: 'cine', id: 'toString' })
  expect(ui.top()).toBeUndefined()
})

test('films paint no new canvas while they play', () => {
  Cine.CINES.test = {
    shots: [
      {
        d: 9,
        draw: Cine.closeup('parlor', 'quainyk', {
          bgo: { moving: true, warp: true },
          fx: (S) => S.bust('quainyk', 60, 200, 64, { tint: '#ffffff', ta: S.t % 1 }),
        }),
      },
    ],
  }
  const player = rehearsed()
  const second = (): void => {
    for (let i = 0; i < 50; i++) {
      player.tick(0.02)
      player.draw(ui.ctx)
    }
  }
  second()
  const made = vi.spyOn(document, 'createElement')
  second()
  expect(made).not.toHaveBeenCalled()
})

test('stills and single moments of films are pictures of their own', () => {
  const g = context2d(mkCanvas(64, 48))
  expect([Cine.still(g, 'constructor', 64, 48, 0), Cine.still(g, 'mine', 64, 48, 0)]).toEqual([false, true])
  expect(g.getImageData(0, 0, 64, 48).data.some((byte, i) => i % 4 < 3 && byte > 0)).toBe(true)
  expect(Cine.frame('nothing')).toBeUndefined()
  Cine.frame('test')
  expect(draw.mock.lastCall![0]).toMatchObject({ i: 1, t: 0.6, d: 1 })
  Cine.frame('test', 0, 7)
  expect(draw.mock.lastCall![0]).toMatchObject({ i: 0, t: 2, T: 7 })
})

test('a person keeps one look until something about it changes', () => {
  const game = ui.game!
  const him = lookFor('@', undefined, game)
  expect(lookFor('@', undefined, game)).toBe(him)
  const asleep = lookFor('@', { closed: true }, game)
  expect(asleep).toMatchObject({ ...him, closed: true })
  expect(lookFor('@', { closed: true }, game)).toBe(asleep)
  game.state.gender = 'f'
  expect(lookFor('@', undefined, game)).not.toBe(him)
  expect(lookFor({ hair: '#102030' })).toEqual(lookFor({ hair: '#102030' }))
})
