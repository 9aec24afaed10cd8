// The panels of the follow-ups: each at four moments, and a chain of them over a battle.
import type { Context } from '../../../art/canvas.ts'
import { fight } from '../../../battle/screen/test-scenes.ts'
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { samplePanel } from '../samples.ts'
import { drawFollow } from './panels.ts'
import { FOLLOW } from './table.ts'

const MOMENTS = [0.14, 0.28, 0.45, 0.62]
const ROWS = 5

/** A few of them, a little smaller than in battle. */
function sheet(ui: UI, c: Context, fids: readonly string[]): void {
  ui.fullBg(c)
  for (const [row, fid] of fids.entries()) {
    const panel = samplePanel(fid)
    const [left, top] = panel.def.mark === 'counter' ? [ui.right - 384, 262] : [ui.left + 66, 262]
    for (const [i, k] of MOMENTS.entries()) {
      c.save()
      c.translate(8 + 316 * (i % 2), 4 + 95 * row + 46 * Math.floor(i / 2))
      c.scale(0.78, 0.78)
      c.translate(-left, -top)
      drawFollow(ui, c, [{ ...panel, t: k * panel.life }])
      c.restore()
    }
  }
}

export default {
  ...Object.fromEntries(
    [0, 1, 2].map((page) => [
      `follow-ups/${page + 1}`,
      {
        show(ui: UI) {
          const fids = Object.keys(FOLLOW).slice(ROWS * page, ROWS * (page + 1))
          ui.push({ full: true, draw: (c) => sheet(ui, c, fids), key: () => void ui.pop() })
        },
      },
    ]),
  ),
  'follow-ups/chain': {
    show(ui) {
      fight(['quainyk', 'bigroth', 'kaiskyn', 'dashas'], { enemies: ['eliminator', 'reaver', 'trampler'] })(ui)
      ui.bt!.fcuts = ['victory', 'tresodrunP', 'doll'].map((fid, i) => ({ ...samplePanel(fid), t: 120 - 30 * i, life: 240 }))
    },
    play: '3',
  },
} satisfies Looks
