// Pictures of Path and element emblems, and the outlines of a Path's emblem.
import { ELEMENTS, type ElementDef, type ElementId, type PathId } from '../../../core/elements.ts'
import { shade } from '../../canvas.ts'
import { SS } from '../../pen.ts'
import { pixelArt } from '../../pixel-art.ts'
import { ELEM_ART } from './element-art.ts'
import { PATH_ART } from './path-art.ts'
import { CanvasEmblemPen, type EmblemPainter, type EmblemShape, type EmblemTones, OutlinePen } from './pen.ts'

const levelOf = (size: number): number => (size < 15 ? 0 : size < 24 ? 1 : 2)

function emblem(
  key: string,
  size: number,
  art: EmblemPainter,
  tones: EmblemTones,
  margin: number,
  outline: boolean,
): HTMLCanvasElement {
  return pixelArt(
    key,
    size,
    size,
    (_, g) => {
      g.translate(SS * margin, SS * margin)
      g.scale((SS * (size - 2 * margin)) / 32, (SS * (size - 2 * margin)) / 32)
      art(new CanvasEmblemPen(g), tones, levelOf(size))
    },
    outline,
  )
}

const has = <K extends string>(table: Readonly<Record<K, unknown>>, id: string): id is K => Object.hasOwn(table, id)

export function pathTones(c: string): EmblemTones {
  const lo = /^#[0-9a-f]{6}$/i.test(c) ? shade(c, -0.42) : c
  return { c, lo, mid: lo, dk: null, hi: c, deep: lo }
}

export function elemTones({ col, dark }: ElementDef): EmblemTones {
  return { c: col, lo: dark, mid: shade(col, -0.22), dk: shade(dark, -0.55), hi: shade(col, 0.55), deep: shade(col, -0.2) }
}

/** The emblem of a Path in one colour and its darker shade; nothing for an unknown Path. */
export function pathCanvas(path: string, size = 16, col = '#f2dc9a'): HTMLCanvasElement | undefined {
  if (!has<PathId>(PATH_ART, path)) return
  const s = Math.max(4, Math.round(size || 16))
  return emblem(`path2|${path}|${s}|${col}`, s, PATH_ART[path], pathTones(col), 0, false)
}

/** The emblem of an element for a radius; nothing for an unknown element. */
export function elemCanvas(element: string, r: number): HTMLCanvasElement | undefined {
  if (!has<ElementId>(ELEM_ART, element)) return
  const s = Math.max(7, 2 * Math.round(r) + 3)
  return emblem(`elem|${element}|${s}`, s, ELEM_ART[element], elemTones(ELEMENTS[element]), 1, true)
}

/** The outlines of a Path's emblem in painting order, for whoever draws it as lines. */
export function pathShapes(path: string): EmblemShape[] {
  if (!has<PathId>(PATH_ART, path)) return []
  const pen = new OutlinePen()
  PATH_ART[path](pen, pathTones('#ffffff'), 2)
  return pen.shapes
}
