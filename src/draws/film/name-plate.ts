// The band that names a result of the train's film.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { C } from '../../art/stage.ts'
import { ell, eOut, hgrad, rect, ring } from '../../cine/kit.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../core/elements.ts'
import { inLang, t, tr } from '../../core/language.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { LIGHT } from './light.ts'
import { pathOf } from './overlays.ts'

/**
 * Draws a shaded strip with brass rules at a fixed height, sliding in from the left edge of the
 * visible screen. The slide offset is worked out once as `x`, and every part is placed from it, so
 * the whole plate moves as one piece. Heroes get an element line and, if there is a quote, a
 * second shaded band below; cones stop after the path line.
 */
const TOP = 292
const HEIGHT = 84
const TEXT = 80
/** How long its shade is, and its rules. */
const [WIDTH, RULE] = [380, 320]

const shade = (c: Context, x: number, y: number, h: number): void =>
  hgrad(c, x, x + WIDTH, y, y + h, [
    [0, 'rgba(6, 8, 24, 0.92)'],
    [0.7, 'rgba(6, 8, 24, 0.76)'],
    [1, 'rgba(6, 8, 24, 0)'],
  ])

function quoteBand(ui: UI, c: Context, x: number, quote: string): void {
  // The band grows with the wrapped text: two lines give a shade 10 + 16 * 2 = 42 high, starting
  // at 292 + 84 + 5 = 381.
  const lines = ui.wrap(t(`«${quote}»`, `“${tr(quote)}”`), 306, 12)
  const y = TOP + HEIGHT + 5
  shade(c, x, y, 10 + 16 * lines.length)
  for (const [i, line] of lines.entries()) ui.text(line, x + 18, y + 7 + 16 * i)
}

/** It slides in from the left while `a` runs from 0 to 1. */
export function namePlate(ui: UI, c: Context, result: WarpResult, quote: string, a: number): void {
  if (a <= 0) return
  const x = ui.left - Math.round(360 * (1 - eOut(a)))
  const path = pathOf(result)
  const pathName = path ? PATHS[path].name : ''
  const elem = CHARS[result.id]?.elem ?? 'phys'
  const about = `${inLang('Путь: ')}${pathName} · ${ELEMENTS[elem].name}`
  // A name wider than 250 at size 22 drops to 16 and starts 5 lower, to sit better between the
  // rule and the stars.
  const large = ui.measure(result.name, 22, true, true) <= 250
  const size = large ? 22 : 16
  shade(c, x, TOP, HEIGHT)
  for (const y of [TOP, TOP + HEIGHT]) {
    rect(c, C.brass, x, y, RULE, 1)
    ui.diamond(x + RULE, y + 0.5, 3, C.brassHi)
  }
  ell(c, C.ink2, x + 42, TOP + 42, 26, 26)
  ring(c, C.brass, 1, x + 42, TOP + 42, 26)
  if (path) Gfx.pathIcon(c, path, x + 24, TOP + 24, 36, C.gold)

  ui.text(result.name, x + TEXT, TOP + (large ? 10 : 15), { size, bold: true, serif: true })
  ui.text('★'.repeat(result.rar), x + TEXT, TOP + 38, { size: 15, col: LIGHT[result.rar] })
  const note = { size: 11, col: '#c4cce8' }
  // A cone leaves here, so the 'phys' fallback for an id without a hero's element is not shown on
  // its plate.
  if (result.kind === 'cone') {
    ui.text(t('Световой конус · ', 'Light Cone · ') + pathName, x + TEXT, TOP + 62, note)
    return
  }
  Gfx.elemIcon(c, elem, x + TEXT + 7, TOP + 67, 6)
  ui.text(about, x + TEXT + 20, TOP + 62, note)
  if (quote) quoteBand(ui, c, x, quote)
}
