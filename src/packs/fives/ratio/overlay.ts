// The plaster bust over the foe whom the doctor has marked.
import type { Context } from '../../../art/canvas.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { extend } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { LILAC } from '../stage.ts'

const NIGHT = '#2a2050'
const PLASTER = '#e8e4f0'

const ops = extend(UI, {
  follyBadge(c: Context, left: number, top: number): void {
    const [x, y] = [Math.round(left), Math.round(top)]
    c.fillStyle = NIGHT
    c.fillRect(x, y, 16, 16)
    c.fillStyle = PLASTER
    c.fillRect(x + 4, y + 3, 8, 9)
    c.fillRect(x + 3, y + 11, 10, 3)
    c.fillStyle = NIGHT
    for (const eye of [5, 9]) c.fillRect(x + eye, y + 6, 2, 1)
    c.strokeStyle = LILAC
    c.lineWidth = 1
    c.strokeRect(x + 0.5, y + 0.5, 15, 15)
  },
})

onScreen('ratio', {
  marks: { folly: ({ src }) => `За атаками по этому врагу следуют Выводы доктора. Осталось: ${src?.flags.folly?.n ?? 0}.` },
})

type Ops = typeof ops
declare module '../../../shell/ui.ts' {
  interface UI extends Ops {}
}
