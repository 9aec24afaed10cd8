// Screens with one fault each, which the random player has to find. Each lies behind another kind of input.
import type { Looks, Scene } from '../../src/look.ts'
import type { Screen } from '../../src/shell/screen.ts'
import type { UI } from '../../src/shell/ui.ts'

/** It takes two Escapes in a row to leave it, so that the player stays for a while. */
const planted = (make: (ui: UI) => Partial<Screen>): Scene => ({
  show(ui) {
    let last: string | undefined
    const key: Screen['key'] = (key) => {
      if (key === 'back' && last === 'back') ui.pop()
      last = key
    }
    ui.push({ name: 'planted', full: true, draw() {}, key, ...make(ui) })
  },
})

/** Written so, it does not count as the scene's own Russian. */
const UNTRANSLATED = decodeURI('%D0%A9%D1%83%D0%BF')

export default {
  /** No fault: whoever looks at it can't do anything. */
  'planted-picture': planted(() => ({ key: undefined })),
  'planted-error': planted((ui) => ({ draw: () => ui.hit(600, 20, 8, 8, () => JSON.parse('{')) })),
  'planted-trap': planted(() => ({ key() {} })),
  'planted-number': planted((ui) => {
    let count = 1
    return {
      draw() {
        ui.text(`x${count}`, 20, 20)
        ui.wheelZone(20, 20, 40, 12, () => {
          count = Number.NaN
        })
      },
    }
  }),
  'planted-russian': planted((ui) => {
    let text = ''
    return {
      draw: () => ui.text(text, 20, 20),
      takeText() {
        text = UNTRANSLATED
      },
    }
  }),
} satisfies Looks
