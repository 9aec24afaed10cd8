import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../load.ts'
import { keptPixels } from '../art/pixel-art.ts'
import { setWorkClock } from '../art/work-time.ts'
import { Cache } from '../core/cache.ts'
import { FirstFrame } from './first-frame.ts'
import { UI } from './ui.ts'

let ui: UI
let worked = 0

beforeEach(() => {
  localStorage.clear()
  const root = document.createElement('div')
  document.body.append(root)
  ui = new UI(root)
  ui.firstFrame = new FirstFrame()
  setWorkClock(() => worked)
})
afterEach(() => {
  ui.destroy()
  ui.root.remove()
})

const shown = (): number[] => [...ui.ctx.getImageData(5, 5, 1, 1).data].slice(0, 3)
const frame = (): void => ui.frame(ui.last + 16)

/** A screen of one colour that needs five pictures of 10 ms. */
function costly(colour: string) {
  const pictures = new Cache<number>(9)
  return {
    full: true,
    tick: vi.fn(),
    draw(c: CanvasRenderingContext2D): void {
      c.fillStyle = colour
      c.fillRect(0, 0, 640, 480)
      ui.hit(0, 0, 640, 480, () => {})
      for (let i = 0; i < 5; i++) pictures.get(`${i}`, () => (worked += 10))
    },
  }
}

test('a screen with many new pictures comes whole after a few frames, and nothing moves until then', () => {
  ui.push(costly('#ff0000'))
  while (shown()[0] !== 255) frame()
  const next = costly('#0000ff')
  const before = worked
  ui.push(next)
  frame()
  expect([shown(), worked - before, ui.hits.length]).toEqual([[255, 0, 0], 20, 0])
  const { t } = ui
  const moved = next.tick.mock.calls.length
  frame()
  expect([shown(), worked - before, ui.t, next.tick.mock.calls.length]).toEqual([[255, 0, 0], 40, t, moved])
  frame()
  expect([shown(), ui.hits.length]).toEqual([[0, 0, 255], 1])
  frame()
  expect(ui.t).toBeGreaterThan(t)
})

test('a single large picture, too, is painted over several frames', () => {
  const band = (): void => {
    worked += 10
  }
  const picture = vi.fn(() => keptPixels('first-frame|large', 130, 140, band))
  ui.push({ full: true, draw: picture })
  const times: number[] = []
  do {
    const before = worked
    frame()
    times.push(worked - before)
  } while (ui.firstFrame?.awaited)
  expect([times, picture.mock.results.at(-1)?.value.width]).toEqual([[20, 20, 20, 10], 130])
})

test('a painter that fails, even after new pictures, does not stop the game', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  const { draw, ...screen } = costly('#00ff00')
  ui.push({
    ...screen,
    draw(c) {
      draw(c)
      throw new Error('broken')
    },
  })
  for (let i = 0; i < 4; i++) frame()
  expect([log.mock.calls.length > 0, ui.firstFrame?.awaited]).toEqual([true, false])
  const { t } = ui
  frame()
  frame()
  expect(ui.t).toBeGreaterThan(t)
})

test('what is new waits a frame when something else has taken this one', () => {
  const { draw } = costly('#ffff00')
  const before = worked
  ui.push({ full: true, draw })
  ui.firstFrame?.postpone()
  frame()
  expect([shown()[0] === 255, worked - before]).toEqual([false, 0])
  frame()
  expect(worked - before).toBeGreaterThan(0)
})
