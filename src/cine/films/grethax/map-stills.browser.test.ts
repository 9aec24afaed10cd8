import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { context2d, mkCanvas } from '../../../art/canvas.ts'
import { makeAnew } from '../../../core/cache.ts'
import * as Cine from '../../cine.ts'
import { photograph } from './map-stills.ts'

const { LW, LH } = Cine.Kit
const g = context2d(mkCanvas(LW, LH))
const shown = (id: string): string => {
  Cine.still(g, id, LW, LH, 0)
  return g.canvas.toDataURL()
}

test('a view of a map is painted over several frames, and kept', () => {
  expect([...photograph({ map: 'lf_delve', at: [11, 9] })].length).toBeGreaterThan(4)
  while (!Cine.stillReady('lfs_delve'));
  shown('black')
  const made = vi.spyOn(document, 'createElement')
  expect(shown('lfs_delve')).toBe(shown('lfs_delve'))
  expect(made).not.toHaveBeenCalled()
})

test('when the browser has lost what was painted, the next still waits for no old canvas to come back', () => {
  const draw = vi.spyOn(g, 'drawImage')
  const paintedOn = (): unknown => {
    shown('black')
    return draw.mock.lastCall![0]
  }
  const before = paintedOn()
  expect(paintedOn()).toBe(before)
  makeAnew()
  expect(paintedOn()).not.toBe(before)
})
