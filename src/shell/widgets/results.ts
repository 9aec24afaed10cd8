// Money, portrait cards, and the panel that tells what a draw brought.
import { dark } from '../../art/colours.ts'
import { Gfx } from '../../art/gfx.ts'
import type { Look } from '../../art/people/look.ts'
import { ELEMENTS, type ElementId } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { charGlow, type Glow, type WarpResult } from '../../world/draws/glow.ts'
import { C, GLOW_NAME } from '../constants.ts'
import { UI } from '../ui.ts'

export interface MoneyOptions {
  size?: number
  col?: string
}

export interface CardOptions {
  /** One of many: a face that was never painted may come a few frames later. */
  soon?: boolean
  bgTop?: string
  bgBottom?: string
  /** Tints the foot of the card. */
  elem?: ElementId
  border?: string
}

/** A line of text and its colour. */
export type ColouredLine = readonly [text: string, col: string]

function resultLines(result: WarpResult, newcomer: readonly ColouredLine[]): readonly ColouredLine[] {
  if (result.kind === 'char') {
    if (result.res === 'new') return newcomer
    const gain = { eid: 'Эйдолон +1', max: 'Все эйдолоны открыты', none: '+3 000 кредитов' }[result.res ?? 'none']
    return [
      ['Дубликат', C.sub],
      [gain, C.gold],
    ]
  }
  if (result.ghost) {
    return [
      ['Статист', C.sub],
      ['в сохранение не идёт', C.cream],
    ]
  }
  if ((result.sup ?? 1) > 1) {
    return [
      ['Дубликат', C.sub],
      [`Наложение S${result.sup}`, C.gold],
    ]
  }
  return [
    ['Световой конус', C.sub],
    ['добавлен в инвентарь', C.cream],
  ]
}

/** What a draw result did; `newcomer` are the lines for a new hero. */
export function drawResultTag(ui: UI, x: number, y: number, result: WarpResult, newcomer: readonly ColouredLine[]): void {
  const glow = glowOf(result)
  ui.win(x, y, 182, glow ? 68 : 50, { alpha: 0.9 })
  resultLines(result, newcomer).forEach(([text, col], i) => {
    ui.text(text, x + 14, y + 10 + i * 16, { size: i ? 11 : 12, bold: !i, col })
  })
  if (glow) ui.money(x + 14, y + 44, glow.cur, `+${fmt(glow.n)} ${GLOW_NAME[glow.cur][1]}`, { col: C.cyan })
}

/** The currency that a draw result earns, if any. */
export function glowOf(result: WarpResult): Glow | undefined {
  if (result.lab) return undefined
  if (result.glow) return result.glow
  const n = result.kind === 'char' ? charGlow(result.res, result.rar) : 0
  return n ? { cur: 'starlight', n } : undefined
}

const results = extend(UI, {
  /** An item's icon and an amount; returns the width. */
  money(x: number, y: number, item: string, value: number | string, { size = 16, col = C.cream }: MoneyOptions = {}): number {
    const text = typeof value === 'number' ? fmt(value) : value
    Gfx.itemIcon(this.ctx, item, x, y - 2, size)
    this.text(text, x + size + 3, y, { size: 11, bold: true, col })
    return size + 6 + this.measure(text, 11, true)
  },

  portraitCard(c: CanvasRenderingContext2D, look: Look, x: number, y: number, size: number, options: CardOptions = {}): void {
    const { bgTop = '#26346e', bgBottom = '#0c1230', elem, border = C.brass } = options
    const fill = c.createLinearGradient(0, y, 0, y + size)
    fill.addColorStop(0, bgTop)
    fill.addColorStop(1, bgBottom)
    c.fillStyle = '#000'
    c.fillRect(x - 1, y - 1, size + 2, size + 2)
    c.fillStyle = fill
    c.fillRect(x, y, size, size)
    if (elem) {
      c.fillStyle = dark(ELEMENTS[elem].col, 0.55)
      c.fillRect(x, Math.round(y + size * 0.65), size, Math.round(size * 0.35))
    }
    if (options.soon) Gfx.drawPortraitSoon(c, look, x, y, size)
    else Gfx.drawPortrait(c, look, x, y, size)
    this.frameLine(x, y, size, size, border)
  },
})

type Results = typeof results
declare module '../ui.ts' {
  interface UI extends Results {}
}
