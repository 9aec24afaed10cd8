import { expect, test, vi } from 'vitest'
import { type Context, context2d, mkCanvas } from '../../art/canvas.ts'
import { glow, lighter, rect } from '../../art/shapes.ts'
import { type CineStage, paintMoment } from '../stage.ts'
import { prop } from './prop.ts'

const stage = (w = 320): Context => context2d(mkCanvas(w, 240))
const moment = (t: number, shot?: object) => ({ T: t, t, d: 1, i: 0, shot })
const LAMP = { colour: '#ffe0a0', reach: 100, shadow: '#202060', depth: 0.5 }

/** The opacities along a row. */
const row = (g: Context, y: number): number[] => [...g.getImageData(0, y, 320, 1).data].filter((_, i) => i % 4 === 3)

test('a body gets an edge of one pixel, a stem stays as thin as it was painted, and a glow stays soft', () => {
  const thing = prop((g) => {
    lighter(g, () => glow(g, 60, -50, 9, '#ffffff', 1))
    rect(g, '#a04030', -10, -20, 20, 20)
    rect(g, '#40a030', -0.5, -40, 1, 20)
  })
  const g = stage()
  paintMoment(g, (S) => thing(S, 100, 100), moment(0))
  const solid = (y: number): number => row(g, y).filter((a) => a > 250).length
  expect([solid(90), solid(70)]).toEqual([22, 1])
  const soft = row(g, 50)
  expect(soft.some((a) => a > 40 && a < 200)).toBe(true)
})

test('what may show between two rehearsed moments is painted by then', () => {
  const gate = prop((g, { open }: { open: number }, t) => rect(g, '#a04030', -20, -40 * open - 8, 40, 8 + t), { loop: 1 })
  const shot = {}
  const draw = (S: CineStage): void => {
    S.lamp({ at: [160, 20], ...LAMP })
    gate(S, 40 + 240 * S.t, 200, { open: S.t })
  }
  const small = stage(1)
  for (const t of [0, 0.5, 1]) paintMoment(small, draw, moment(t, shot))
  const g = stage()
  const made = vi.spyOn(document, 'createElement')
  for (let t = 0; t <= 1; t += 0.07) paintMoment(g, draw, moment(t, shot))
  expect(made).not.toHaveBeenCalled()
})

test('the lamp stays on the side on which a shot has begun', () => {
  const ball = prop((g) => rect(g, '#808080', -10, -20, 20, 20))
  const shown = (x: number, shot?: object): string => {
    const g = stage()
    const draw = (x: number) =>
      paintMoment(
        g,
        (S) => {
          S.lamp({ at: [160, 60], ...LAMP })
          ball(S, x, 100)
        },
        moment(0, shot),
      )
    if (shot) draw(40)
    g.clearRect(0, 0, 320, 240)
    draw(x)
    return g.getImageData(x - 12, 78, 24, 24).data.join()
  }
  expect(shown(280, {})).toBe(shown(40))
  expect(shown(280)).not.toBe(shown(40))
})
