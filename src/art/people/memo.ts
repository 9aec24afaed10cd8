// Pictures of people, painted once for each appearance: equal looks share them.
import { Cache } from '../../core/cache.ts'
import { hasPicture, keptPicture, keptPixels, type Paint } from '../pixel-art.ts'
import type { Look } from './look.ts'

/** A short name for each appearance, so that a look that is drawn again and again is not spelled out again and again. */
const names = new WeakMap<Look, string>()
const spelled = new Cache<string>(4000)
let count = 0

function nameOf(look: Look): string {
  let name = names.get(look)
  if (name === undefined) {
    name = spelled.get(JSON.stringify(look), () => `${++count}`)
    names.set(look, name)
  }
  return name
}

const keyOf = (look: Look, tag: string): string => `look|${nameOf(look)}|${tag}`

/** The picture of a look under `tag` (what is shown of it, at which size), made by `make` when it is not there. */
export const memo = (look: Look, tag: string, make: () => HTMLCanvasElement): HTMLCanvasElement =>
  keptPicture(keyOf(look, tag), make)

/** The same for pixel art of w × h pixels, which can be painted ahead in steps. */
export const memoPixels = (look: Look, tag: string, w: number, h: number, paint: Paint): HTMLCanvasElement =>
  keptPixels(keyOf(look, tag), w, h, paint)

export const isPainted = (look: Look, tag: string): boolean => hasPicture(keyOf(look, tag))
