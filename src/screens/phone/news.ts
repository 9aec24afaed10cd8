// The window that tells of something new: it is opened at once, or later.
import type { Context } from '../../art/canvas.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { KeptPiece } from '../../shell/kept-piece.ts'
import { shadeStage } from '../../shell/stage.ts'
import type { UI, Zone } from '../../shell/ui.ts'
import { drawLines, linesOf } from '../../shell/widgets/paragraph.ts'

export const [OPEN, LATER] = [0, 1]

type NewsPainter = (ui: UI, c: Context, sel: number, choose: (button: number) => void) => void

export function pushNews(ui: UI, name: string, paint: NewsPainter, open: () => void): void {
  const choose = (button: number): void => {
    ui.drop(screen)
    if (button === OPEN) open()
    else ui.sfx('cancel')
  }
  const screen = ui.push({
    name,
    still: true,
    draw: (c): void => paint(ui, c, screen.sel, choose),
    key: (key): void => {
      if (key === 'back') ui.pop()
      else if (key === 'ok') choose(screen.sel)
      else if (key === 'left' || key === 'right') {
        screen.sel = screen.sel === OPEN ? LATER : OPEN
        ui.sfx('select')
      }
    },
  })
}

export interface NewsPage {
  title: string
  /** Fills the box above the text. */
  picture(ui: UI, c: Context, box: Zone): void
  heading?: string
  paragraphs(ui: UI): readonly string[]
  open: string
  later: string
}

const WIDTH = 472
const PICTURE = { top: 18, h: 116 }
const BUTTON = { w: 186, h: 28, gap: 16 }
const TEXT = { size: 11 }
const STEP = 15

/** A page of news under its picture, as tall as its texts make it. */
export const newsPage =
  ({ title, picture, heading, paragraphs, open, later }: NewsPage, piece = new KeptPiece()): NewsPainter =>
  (ui, c, sel, choose) => {
    const texts = paragraphs(ui).map((text) => linesOf(ui, text, WIDTH - 44, 9, TEXT))
    const textH = texts.reduce((sum, lines) => sum + STEP * lines.length + 5, heading ? 26 : 0)
    const h = PICTURE.top + PICTURE.h + 14 + textH + 10 + BUTTON.h + 14
    const [x, y] = [(W - WIDTH) / 2, Math.round((HGT - h) / 2)]
    shadeStage(ui, c, 0.55, '2, 3, 12')
    ui.hit(ui.left, 0, ui.vw, HGT, () => {})
    ui.win(x, y, WIDTH, h, { title })
    const box = { x: x + 12, y: y + PICTURE.top, w: WIDTH - 24, h: PICTURE.h }
    piece.draw(ui, c, box, [ui.revision], (own) => picture(ui, own, box))
    ui.frameLine(box.x - 1, box.y - 1, box.w + 2, box.h + 2, C.brassDk)
    let top = box.y + box.h + 14
    if (heading) {
      ui.text(heading, x + 22, top - 2, { size: 17, bold: true, serif: true, col: C.gold })
      top += 26
    }
    for (const lines of texts) top = drawLines(ui, lines, x + 22, top, STEP, TEXT) + 5
    const row = y + h - BUTTON.h - 14
    for (const [i, label] of [open, later].entries()) {
      const left = W / 2 + (i ? BUTTON.gap / 2 : -BUTTON.gap / 2 - BUTTON.w)
      ui.button(left, row, BUTTON.w, BUTTON.h, label, () => choose(i), { bold: i === OPEN, active: i === sel })
    }
  }
