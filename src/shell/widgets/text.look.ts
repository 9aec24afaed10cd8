import type { Looks } from '../../look.ts'
import { C, HGT, W } from '../constants.ts'
import type { UI } from '../ui.ts'

// No English
const RUSSIAN = 'Съешь ещё этих мягких булок, да выпей чаю. ШИЩЖЫЮ лишили шипы'
const ENGLISH = 'Pack my box with five dozen jugs. skill points, Illuminate, HERO 10/15'

/** Both alphabets at every small size, thin and bold, on dark and on light. */
function letters(ui: UI): void {
  const draw = (c: CanvasRenderingContext2D): void => {
    for (const [x, ground, col] of [
      [0, '#0c1030', C.cream],
      [W / 2, '#efe6d2', '#2a2218'],
    ] as const) {
      c.fillStyle = ground
      c.fillRect(x, 0, W / 2, HGT)
      let y = 6
      for (const size of [7, 8, 9, 10, 11, 12]) {
        for (const text of [RUSSIAN, ENGLISH]) {
          for (const bold of [false, true]) {
            ui.text(ui.clip(text, W / 2 - 12, size, bold), x + 6, y, { size, bold, col, shadow: x === 0 })
            y += size + 7
          }
        }
      }
    }
  }
  ui.push({ full: true, draw, key: () => void ui.pop() })
}

export default { letters: { show: letters } } satisfies Looks
