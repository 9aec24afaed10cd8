// The effect of a cone as highlighted text, for every screen that shows one.
import { conePower, coneSegs } from '../../core/cones.ts'
import type { UI } from '../ui.ts'
import { type RichLine, richWrap, type Segment } from './text.ts'

function coneSegsFor(id: string, sup?: number): Segment[] {
  const power = conePower(id, sup)
  return power ? [...coneSegs(id, sup), power] : coneSegs(id, sup)
}

export function coneLines(ui: UI, id: string, sup: number, w: number, size: number, most?: number): RichLine[] {
  return richWrap(ui, coneSegsFor(id, sup), w, size).slice(0, most)
}
