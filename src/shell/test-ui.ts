// An interface for tests, with what it played and said.
import { afterEach, beforeEach, vi } from 'vitest'
import { handleKey } from './input.ts'
import { KEYMAP } from './keys.ts'
import { UI } from './ui.ts'

export interface TestUi {
  ui: UI
  sounds: string[]
  /** Presses keys by their physical codes, separated by spaces. */
  press(codes: string): void
  /** Draws a frame and clicks the zone that lies on top at this place of the stage. */
  click(x: number, y: number, button?: number): void
  /** The texts on show as toasts. */
  toasts(): string[]
}

/** As if another tab had emptied the store. */
export function emptyStore(): void {
  localStorage.clear()
  dispatchEvent(new Event('storage'))
}

/** A fresh interface for each test of a file. */
export function useUi(): TestUi {
  const test: TestUi = {
    ui: undefined as unknown as UI,
    sounds: [],
    press(codes) {
      for (const code of codes.split(' ')) handleKey(test.ui, KEYMAP[code], code)
    },
    click(x, y, button = 0) {
      test.ui.render()
      const zone = test.ui.hits.findLast((hit) => x >= hit.x && y >= hit.y && x < hit.x + hit.w && y < hit.y + hit.h)
      test.ui.handle(() => zone?.fn(button, { x, y }))
    },
    toasts: () => test.ui.toasts.map(({ text }) => text),
  }
  beforeEach(() => {
    emptyStore()
    test.ui = new UI(document.createElement('div'))
    test.sounds = []
    vi.spyOn(test.ui.audio, 'sfx').mockImplementation((id) => void test.sounds.push(id))
    vi.spyOn(test.ui.audio, 'music').mockImplementation(() => {})
  })
  afterEach(() => {
    test.ui.destroy()
    emptyStore()
  })
  return test
}
