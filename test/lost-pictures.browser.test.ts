// A browser can lose what was painted, as when a computer has slept: whatever the game keeps of it is painted anew.
import { expect, test, vi } from 'vitest'
import '../src/load.ts'
import type { Looks, Scene } from '../src/look.ts'
import { useUi } from '../src/shell/test-ui.ts'

const it = useUi()

const files = import.meta.glob<Looks>('../src/**/*.look.ts', { import: 'default' })

/** The first screen of each file: every feature that keeps pictures has one. */
const scenes = (await Promise.all(Object.values(files).map((load) => load()))).flatMap((looks) =>
  Object.entries(looks)
    .filter((entry): entry is [string, Scene] => 'show' in entry[1])
    .slice(0, 1),
)

/** Notes who draws with something that is older than this moment, but for canvases in memory that have been painted on since. */
function watchOld(): string[] {
  const found: string[] = []
  const fresh = new WeakSet<object>([it.ui.canvas])
  const use = (source: unknown): void => {
    if (!(source instanceof HTMLCanvasElement || source instanceof CanvasPattern) || fresh.has(source)) return
    const callers = [...new Error().stack!.matchAll(/at (?:\w+\.)?(\w+) /g)].map(([, name]) => name)
    found.push(callers.slice(2, 7).join(' < '))
  }
  const { createElement } = document
  vi.spyOn(document, 'createElement').mockImplementation((tag: string) => {
    const element = createElement.call(document, tag)
    fresh.add(element)
    return element
  })
  const { prototype } = CanvasRenderingContext2D
  for (const name of ['drawImage', 'createPattern', 'fillRect', 'putImageData'] as const) {
    const plain = prototype[name] as (...args: unknown[]) => unknown
    vi.spyOn(prototype, name).mockImplementation(function (this: CanvasRenderingContext2D, ...args: unknown[]) {
      use(args[0])
      if (this.getContextAttributes().willReadFrequently) fresh.add(this.canvas)
      const made = plain.apply(this, args)
      if (made instanceof CanvasPattern) fresh.add(made)
      return made
    } as never)
  }
  const { set } = Object.getOwnPropertyDescriptor(prototype, 'fillStyle')!
  vi.spyOn(prototype, 'fillStyle', 'set').mockImplementation(function (this: CanvasRenderingContext2D, style) {
    use(style)
    set!.call(this, style)
  })
  return found
}

test.each(scenes)('%s is painted anew', async (_, { show }) => {
  const { ui } = it
  const frames = async (): Promise<void> => {
    for (let i = 0; i < 4; i++) {
      ui.update(0.05)
      ui.render()
      await Promise.resolve()
    }
  }
  await show(ui)
  await frames()
  const old = watchOld()
  ui.canvas.dispatchEvent(new Event('contextrestored'))
  await frames()
  // A report's picture holds its pixels by itself: that moment is gone.
  expect(old.filter((callers) => !callers.startsWith('thumbnail'))).toEqual([])
})
