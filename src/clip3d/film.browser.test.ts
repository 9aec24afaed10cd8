import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../load.ts'
import { context2d, mkCanvas } from '../art/canvas.ts'
import { UI } from '../shell/ui.ts'
import { skellowClips } from './clips.ts'
import { openClipCredits } from './credits.ts'
import { MIVVEL } from './mivvel.ts'
import { Renderer } from './p3d/index.ts'
import type { ClipRecord } from './types.ts'

let ui: UI
let errors: unknown[]
const own = [...skellowClips]

beforeEach(() => {
  localStorage.clear()
  const root = document.createElement('div')
  document.body.append(root)
  ui = new UI(root)
  ui.running = false
  ui.newGame()
  ui.screens = []
  errors = []
  vi.spyOn(console, 'error').mockImplementation((error) => void errors.push(error))
})
afterEach(() => {
  skellowClips.splice(0, Infinity, ...own)
  ui.destroy()
  ui.root.remove()
})

function pass(frames: number, dt = 0.05): void {
  for (let i = 0; i < frames; i++) {
    ui.update(dt)
    ui.render()
  }
}

/** Whether the credits show the painted meadow (or the film, which is red here). */
const painted = (): boolean => {
  const [r, g, b] = ui.ctx.getImageData(ui.canvas.width / 2, ui.canvas.height * 0.7, 1, 1).data
  return !(r > 200 && g < 60 && b < 60) && r + g + b > 0
}

/** A clip of plain red that fails where it is told to. */
const redClip = (fails: { create?: boolean; warm?: boolean; from?: number; loses?: number }): ClipRecord => ({
  ...MIVVEL,
  create(renderer) {
    if (fails.create) throw new Error('create')
    return {
      warm() {
        if (fails.warm) throw new Error('warm')
        return renderer.prepare(5)
      },
      render(t) {
        if (t > (fails.from ?? Infinity)) throw new Error('render')
        if (t > (fails.loses ?? Infinity)) renderer.gl.getExtension('WEBGL_lose_context')?.loseContext()
        renderer.begin({ ...MIVVEL.stage(t).env, fogColor: [1, 0, 0] }, {})
        return { polys: 0 }
      },
    }
  },
})

test.each<[string, Parameters<typeof redClip>[0] | 'no device', number]>([
  ['the device is missing', 'no device', 0],
  ['it cannot be made', { create: true }, 0],
  ['it cannot be prepared', { warm: true }, 0],
  ['a frame fails midway', { from: 1 }, 1],
  ['the device is lost midway', { loses: 1 }, 1],
])('the credits go on painted, and tell of it once, when %s', (_, fails, shown) => {
  const device = fails === 'no device'
  skellowClips.splice(0, 1, redClip(device ? {} : fails))
  if (device) {
    const { getContext } = HTMLCanvasElement.prototype
    vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockImplementation(function (this: HTMLCanvasElement, kind, ...rest) {
      return kind.includes('webgl') ? null : (getContext as (...args: unknown[]) => never).call(this, kind, ...rest)
    } as typeof getContext)
  }
  openClipCredits(ui, 'mivvel')
  pass(15)
  expect(painted()).toBe(!shown)
  pass(30)
  expect(painted()).toBe(true)
  expect(errors).toHaveLength(1)
  expect(ui.screens).toHaveLength(1)
})

test.each<[string, () => void]>([
  [
    'are skipped',
    () => {
      for (let i = 0; i < 2; i++) ui.top()?.key?.('ok', 'Enter')
    },
  ],
  ['run out', () => pass(92, 1)],
  [
    'give way to something else',
    () => {
      ui.screens = []
      pass(1)
    },
  ],
  ['go with the whole game', () => ui.destroy()],
])('the device is given back once when the credits %s', (_, end) => {
  skellowClips.splice(0, 1, redClip({}))
  const dispose = vi.spyOn(Renderer.prototype, 'dispose')
  openClipCredits(ui, 'mivvel')
  pass(15)
  expect(painted()).toBe(false)
  expect(dispose).not.toHaveBeenCalled()
  end()
  expect(dispose).toHaveBeenCalledTimes(1)
  expect(errors).toEqual([])
})

test('the credits run out where the output never begins', () => {
  skellowClips.splice(0, 1, redClip({}))
  ui.audio.init()
  vi.spyOn(BaseAudioContext.prototype, 'currentTime', 'get').mockReturnValue(0)
  openClipCredits(ui, 'mivvel')
  const credits = ui.top()
  pass(110, 1)
  expect(ui.screens).not.toContain(credits)
})

test('every cut is a picture of its own', () => {
  const canvas = mkCanvas(640, 360)
  const renderer = new Renderer(canvas)
  const scene = MIVVEL.create(renderer)
  while (!scene.warm());
  const small = context2d(mkCanvas(32, 18))
  const pictures = MIVVEL.cuts.map((start) => {
    expect(scene.render(start + 1).polys).toBeGreaterThan(500)
    small.drawImage(canvas, 0, 0, 32, 18)
    return small.getImageData(0, 0, 32, 18).data
  })
  const apart = (a: Uint8ClampedArray, b: Uint8ClampedArray): number =>
    a.reduce((sum, value, i) => sum + Math.abs(value - b[i]), 0) / a.length
  for (const [cut, picture] of pictures.entries()) {
    const colours = new Set(
      Array.from({ length: 32 * 18 }, (_, i) =>
        picture
          .slice(i * 4, i * 4 + 3)
          .map((v) => v >> 4)
          .join(),
      ),
    )
    expect(colours.size, `colours of cut ${cut}`).toBeGreaterThan(15)
    if (cut) expect(apart(picture, pictures[cut - 1]), `cuts ${cut - 1} and ${cut}`).toBeGreaterThan(6)
  }
  renderer.dispose()
})
