import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { LH, LW, WIDE_SHIFT, WIDE_W } from '../../cine/kit/numbers.ts'
import { dither } from '../../cine/kit/pictures.ts'
import { paintMoment } from '../../cine/stage.ts'
import type { Looks } from '../../look.ts'
import { strip } from '../film/test-films.ts'
import { advCard } from './card.ts'

const sample = advCard({
  name: 'Фогор',
  cls: 'астроном?',
  stats: [
    ['Сила', 0.3],
    ['Ловкость', 0.42],
    ['Магия', 0.5],
    ['Интеллект', 0.72],
  ],
  big: ['Удача', '#e8a020', '#ffe8a0'],
  stamp: 'ЗА СТО ЛЕТ',
})

export default {
  'blast-card': strip(
    0,
    1.1,
    (t, wide) => {
      const canvas = memoryCanvas(wide ? WIDE_W : LW, LH)
      const g = context2d(canvas)
      g._wide = wide
      g.save()
      if (wide) g.translate(WIDE_SHIFT, 0)
      paintMoment(g, (S) => sample(S, S.look('fogor')), { t, T: t, d: 1.1, i: 0 })
      g.restore()
      dither(g)
      return canvas
    },
    0,
    2,
  ),
} satisfies Looks
