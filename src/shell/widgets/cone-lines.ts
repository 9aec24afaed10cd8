// The effect of a cone as highlighted text, for every screen that shows one.
import { conePower, coneSegs } from '../../core/cones.ts'
import { extend } from '../../core/extend.ts'
import { UI } from '../ui.ts'
import type { RichLine, Segment } from './text.ts'

function coneSegsFor(id: string, sup?: number): Segment[] {
  const power = conePower(id, sup)
  return power ? [...coneSegs(id, sup), power] : coneSegs(id, sup)
}

const effect = extend(UI, {
  coneLines(id: string, sup: number, w: number, size: number, most?: number): RichLine[] {
    return this.richWrap(coneSegsFor(id, sup), w, size).slice(0, most)
  },
})

type Effect = typeof effect
declare module '../ui.ts' {
  interface UI extends Effect {}
}
