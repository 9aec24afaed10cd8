// The interface as the player meets it.
import type { Looks } from '../look.ts'

export default {
  title: { show() {} },
  field: { show: (ui) => ui.newGame() },
} satisfies Looks
