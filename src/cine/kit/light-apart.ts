// Paints the body of a thing without its lights, or its lights alone: what is drawn within `lighter` is light.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { atOnce } from '../../art/pixel-art.ts'
import type { Box } from '../stage.ts'

const INKS = new Set<string | symbol>(['fill', 'stroke', 'fillRect', 'strokeRect', 'drawImage', 'fillText'])
/** What changes where and how later strokes are seen: it holds for all parts. */
const STATE = new Set<string | symbol>(['save', 'restore', 'translate', 'rotate', 'scale', 'transform', 'setTransform', 'getTransform', 'globalAlpha', 'globalCompositeOperation', 'createLinearGradient', 'createRadialGradient']) // biome-ignore format: one list
const nothing = (): void => {}

/** The body, the lights that are painted before any of it, and those after. */
export type Part = 'body' | 'behind' | 'before'

const parted = new WeakSet<Context>()

/** Whether a thing is being painted with it: whatever it consists of is finished with it. */
export const isParted = (g: Context): boolean => parted.has(g)

/** The same context, on which only one part leaves a trace. */
class Parted {
  readonly g: Context
  private part: Part = 'body'
  private begun = false

  constructor(g: Context, seen: (part: Part) => boolean) {
    const bound = new Map<string | symbol, unknown>()
    const turn = (blend: string): void => {
      this.part = blend !== 'lighter' ? 'body' : this.begun ? 'before' : 'behind'
    }
    bound.set('restore', () => {
      g.restore()
      turn(g.globalCompositeOperation)
    })
    this.g = new Proxy(g, {
      get: (_, name) => {
        if (this.part === 'body' && INKS.has(name)) this.begun = true
        const value = bound.get(name) ?? Reflect.get(g, name)
        if (typeof value !== 'function') return value
        if (!STATE.has(name) && !seen(this.part)) return nothing
        if (!bound.has(name)) bound.set(name, value.bind(g))
        return bound.get(name)
      },
      set: (_, name, value) => {
        if (name === 'globalCompositeOperation') turn(value)
        return STATE.has(name) || seen(this.part) ? Reflect.set(g, name, value) : true
      },
    })
    parted.add(this.g)
  }

  draw(paint: (g: Context) => void): void {
    this.begun = false
    this.part = 'body'
    paint(this.g)
  }
}

const kept: Record<Part, WeakMap<Context, Parted>> = { body: new WeakMap(), behind: new WeakMap(), before: new WeakMap() }

/** Draws one part of what `paint` paints. */
export function drawPart(g: Context, part: Part, paint: (g: Context) => void): void {
  const parted = kept[part].get(g) ?? new Parted(g, (one) => one === part)
  kept[part].set(g, parted)
  parted.draw(paint)
}

/** So far around its point a thing is looked for, in pixels that are so many units wide. */
const ROOM = 400
const COARSE = 4
const SIDE = (2 * ROOM) / COARSE
let finder: Context | undefined

/** The room that a thing's body takes. The parts that it has are added to `parts`. */
export function boxOf(paint: (g: Context) => void, parts: Set<Part>): Box {
  finder ??= context2d(memoryCanvas(SIDE, SIDE))
  const g = finder
  g.save()
  g.clearRect(0, 0, SIDE, SIDE)
  g.translate(SIDE / 2, SIDE / 2)
  g.scale(1 / COARSE, 1 / COARSE)
  const body = new Parted(g, (part) => !!parts.add(part) && part === 'body')
  atOnce(() => body.draw(paint))
  g.restore()
  const { data } = g.getImageData(0, 0, SIDE, SIDE)
  let [left, top, right, bottom] = [SIDE, SIDE, 0, 0]
  for (let at = 3, y = 0; y < SIDE; y++) {
    for (let x = 0; x < SIDE; x++, at += 4) {
      if (!data[at]) continue
      if (x < left) left = x
      if (x >= right) right = x + 1
      if (y < top) top = y
      bottom = y + 1
    }
  }
  if (!right) return [0, 0, 1, 1]
  return [COARSE * left - ROOM, COARSE * top - ROOM, COARSE * (right - left), COARSE * (bottom - top)]
}
