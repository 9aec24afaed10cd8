// What the mode's screens share: their colours, their backdrop, and the mark by which they leave the stage together.
import type { Context } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { lasting } from '../../../core/cache.ts'
import type { ElementId } from '../../../core/elements.ts'
import { HGT } from '../../../shell/constants.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { elementRow } from '../../../shell/widgets/marks.ts'

export const TALE = {
  blue: '#7ac8ff',
  /** A frame that nobody looks at. */
  dim: '#3a4a7a',
  pale: '#e8f0ff',
  red: '#ff8a8a',
  gold: '#ffe08a',
  /** Advice and verdicts that are not quite good news. */
  yellow: '#ffd070',
  lilac: '#c8a8ff',
  violet: '#8a6ac8',
  ink: '#060a22',
} as const

export const ROMAN = ['I', 'II', 'III', 'IV'] as const

/** Takes the mode's screens off the stage, without a sound. */
export function dropTales(ui: UI): void {
  for (const screen of ui.screens) if (screen.drelm) ui.drop(screen)
}

/** By the width of the stage. */
const terraces = lasting(() => new Map<number, HTMLCanvasElement>())

/** The place where the stories are fought. The first time it comes a frame or two late. */
export function terrace({ vw }: UI): HTMLCanvasElement | undefined {
  const known = terraces().get(vw)
  if (known) return known
  // The night that it is painted on takes a frame of its own.
  const night = paintSoon(() => Gfx.bgCanvas('grx_night', vw, HGT))
  const place = night && paintSoon(() => Gfx.bgCanvas('drelm', vw, HGT))
  if (place) terraces().set(vw, place)
  return place
}

/** The terrace under a dark blue veil. */
export function drawTerrace(ui: UI, c: Context, veil: number): void {
  const place = terrace(ui)
  if (place) c.drawImage(place, ui.left, 0)
  else rect(c, TALE.ink, ui.left, 0, ui.vw, HGT)
  shadeStage(ui, c, veil, '6, 10, 34')
}

/** Emblems of elements that end at `right`; returns the x before them. */
export function elementsTo(c: Context, elements: readonly ElementId[], right: number, y: number): number {
  const x = right - 17 * elements.length
  elementRow(c, elements, x + 3, y - 7)
  return x
}

declare module '../../../shell/screen.ts' {
  interface Screen {
    /** Belongs to the score attack. */
    drelm?: boolean
  }
}
