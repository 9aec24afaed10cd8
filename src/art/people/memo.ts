// Pictures of people, painted once for each appearance: equal looks share them.
import { Cache } from '../../core/cache.ts'
import { hasPicture, keptPicture } from '../pixel-art.ts'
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

export const isPainted = (look: Look, tag: string): boolean => hasPicture(keyOf(look, tag))
