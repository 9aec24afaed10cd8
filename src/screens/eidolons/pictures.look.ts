// The eidolon pictures on their own raster.
import type { Context } from '../../art/canvas.ts'
import { LH, LW } from '../../art/numbers.ts'
import { dither } from '../../cine/kit/pictures.ts'
import { SLOTS } from '../../cine/pictures/jigsaw.ts'
import { animate, painting, raster } from '../../cine/pictures/layers.ts'
import { SCENES } from '../../cine/pictures/table.ts'
import { stage } from '../../cine/stage.ts'
import type { Looks, Sheet } from '../../look.ts'

type Panel = (key: string, time: number) => Context

function frame(key: string, t: number, decor: boolean, life: boolean): Context {
  const g = raster()
  g.drawImage(painting(SCENES[key], life), 0, 0)
  animate(g, SCENES[key], t, decor, life)
  dither(g)
  return g
}

const still: Panel = (key) => {
  const g = frame(key, 0, false, false)
  g.strokeStyle = 'rgba(255, 255, 255, 0.3)'
  for (const [column, row] of SLOTS) g.strokeRect(32 * column + 0.5, 30 * row + 0.5, 31, 29)
  return g
}
const decorated: Panel = (key, time) => frame(key, time + 2.4, true, false)
const living =
  (at: number): Panel =>
  (key, time) =>
    frame(key, time + at, true, true)
const withHero: Panel = (key, time) => {
  const g = living(0.6)(key, time)
  stage(g, undefined, time).fig(key, 153, 222, { s: 1.5 })
  return g
}

/** Every picture, the hidden heroes' too, as its panels in rows of three. */
const sheet =
  (...panels: Panel[]): Sheet =>
  () =>
    Object.getOwnPropertyNames(SCENES).map((key) => ({
      label: key,
      size: [LW * Math.min(3, panels.length), LH * Math.ceil(panels.length / 3)],
      paint(g, time) {
        g.imageSmoothingEnabled = false
        for (const [i, panel] of panels.entries()) g.drawImage(panel(key, time).canvas, LW * (i % 3), LH * Math.floor(i / 3))
      },
    }))

export default {
  pictures: sheet(still, decorated, withHero),
  'picture-life': sheet(...[0.1, 0.6, 1.3, 2.5, 4, 5.8].map(living)),
  'picture-wall': sheet(withHero),
} satisfies Looks
