import { expect, test } from 'vitest'
import { Raster } from '../../cine/raster/r3.ts'
import * as TitleScene from './scene.ts'

const picture = (t: number): Buffer => {
  const R = new Raster(427, 240)
  TitleScene.render(R, t)
  return Buffer.from(R.px)
}

test('the planet is painted wherever it shows, and a moment always looks the same', () => {
  const times = [0, 40, 200, 333]
  const first = times.map(picture)
  const { surface, clouds } = TitleScene.scene()
  surface.reveal(() => true)
  clouds.reveal(() => true)
  times.forEach((t, i) => {
    expect([t, picture(t).equals(first[i])]).toEqual([t, true])
  })
  expect(first[0].equals(first[1])).toBe(false)
})
