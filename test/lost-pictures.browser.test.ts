// A browser can lose what was painted, as when a computer has slept: whatever the game keeps of it is painted anew.
import { expect, onTestFinished, test, vi } from 'vitest'
import '../src/load.ts'
import type { Looks, Scene } from '../src/look.ts'
import { emptyStore } from '../src/shell/test-ui.ts'
import { UI } from '../src/shell/ui.ts'

const files = import.meta.glob<Looks>('../src/**/*.look.ts', { import: 'default' })

/** The first screen of each file: every feature that keeps pictures has one. */
const scenes = (await Promise.all(Object.values(files).map((load) => load()))).flatMap((looks) =>
  Object.entries(looks)
    .filter((entry): entry is [string, Scene] => 'show' in entry[1])
    .slice(0, 1),
)

/** Lets `look` see each use of a property. A spy would note each of a million calls. */
function before<T extends object>(prototype: T, name: keyof T, look: (thing: T, value: unknown) => void): void {
  const plain = Object.getOwnPropertyDescriptor(prototype, name)!
  const kind = plain.set ? 'set' : 'value'
  Object.defineProperty(prototype, name, {
    ...plain,
    [kind](this: T, ...args: unknown[]) {
      look(this, args[0])
      return plain[kind].apply(this, args)
    },
  })
}

/** Notes who draws with something that was lost. A canvas that is wiped or filled begins anew. */
function watch(): { found: Set<string>; lose(stages: readonly HTMLCanvasElement[]): void } {
  const found = new Set<string>()
  let losses = 0
  /** The losses before it was made. */
  const since = new WeakMap<object, number>()
  const use = (_: unknown, source: unknown): void => {
    if (!(source instanceof HTMLCanvasElement || source instanceof CanvasPattern) || (since.get(source) ?? 0) === losses) return
    const callers = [...new Error().stack!.matchAll(/at (?:\w+\.)?(\w+) /g)].map(([, name]) => name)
    found.add(callers.slice(2, 7).join(' < '))
  }
  const drawing = CanvasRenderingContext2D.prototype
  for (const name of ['drawImage', 'fillStyle'] as const) before(drawing, name, use)
  for (const name of ['clearRect', 'fillRect', 'putImageData'] as const) {
    before(drawing, name, ({ canvas }) => void since.set(canvas, losses))
  }
  before(HTMLCanvasElement.prototype, 'width', (canvas) => void since.set(canvas, losses))

  const { createElement } = document
  vi.spyOn(document, 'createElement').mockImplementation((tag: string) => {
    const element = createElement.call(document, tag)
    since.set(element, losses)
    return element
  })
  const { createPattern } = CanvasRenderingContext2D.prototype
  vi.spyOn(CanvasRenderingContext2D.prototype, 'createPattern').mockImplementation(function (
    this: CanvasRenderingContext2D,
    ...args
  ) {
    const pattern = createPattern.apply(this, args)!
    since.set(pattern, since.get(args[0]) ?? 0)
    return pattern
  })

  const lose = (stages: readonly HTMLCanvasElement[]): void => {
    losses++
    for (const stage of stages) {
      since.set(stage, losses)
      stage.dispatchEvent(new Event('contextrestored'))
    }
  }
  return { found, lose }
}

test('whatever a screen shows is painted anew', async () => {
  const { found, lose } = watch()
  const frames = async (ui: UI): Promise<void> => {
    for (let i = 0; i < 4; i++) {
      ui.update(0.05)
      ui.render()
      await Promise.resolve()
    }
  }
  const screens: [name: string, ui: UI][] = []
  onTestFinished(() => {
    for (const [, ui] of screens) ui.destroy()
    emptyStore()
  })
  for (const [name, { show }] of scenes) {
    emptyStore()
    const ui = new UI(document.createElement('div'))
    screens.push([name, ui])
    await show(ui)
    await frames(ui)
  }

  lose(screens.map(([, { canvas }]) => canvas))
  const old: string[] = []
  for (const [name, ui] of screens) {
    await frames(ui)
    for (const callers of found) old.push(`${name}: ${callers}`)
    found.clear()
  }
  expect(old).toEqual([])
})
