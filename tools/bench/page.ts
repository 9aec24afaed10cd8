// The page's side of `npm run bench`: the work of one frame in a scene, and the benches that need the page.
import type { Benches } from '../../src/bench.ts'
import { advance, realNow } from '../look/clock.ts'
import { lead } from '../look/page.ts'
import { type Figure, measure, median, yardstick } from './measure.ts'

const FRAMES = 240

const all: Benches = {}

export function register(_file: string, benches: Benches): void {
  Object.assign(all, benches)
}

export const unit = (): number => yardstick(realNow)

export const works = (): Figure[] => measure(all, realNow)

/** The median and the slowest twentieth of a scene's frames, painted to the last pixel. */
export async function frames(name: string): Promise<Figure[]> {
  const ui = await lead(name)
  const probe = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!
  const times = Array.from({ length: FRAMES }, () => {
    const start = realNow()
    advance(1 / 60)
    probe.drawImage(ui.canvas, 0, 0)
    probe.getImageData(0, 0, 1, 1)
    return realNow() - start
  })
  return [
    { name: `${name}, a frame`, ms: median(times) },
    { name: `${name}, a slow frame`, ms: median(times, 0.95) },
  ]
}
