// What players show each other: marks on the field and on its map, and the phrases to choose from.
import type { Context } from '../../../../art/canvas.ts'
import { inLang } from '../../../../core/language.ts'
import { typedText } from '../../../../shell/typed-text.ts'
import type { UI } from '../../../../shell/ui.ts'
import { netSeatCol } from '../../net/play/pause.ts'
import { PHRASES } from '../../net/seats.ts'
import type { HdPoint } from '../../types.ts'
import type { TableMark } from '../arena/feedback.ts'
import type { ArenaScreen } from '../arena/screen.ts'

const PHRASE = { x: 6, w: 102, h: 22, gap: 3 }

/** A mark goes with its unit as long as that lives. */
const placeOf = ({ arena }: ArenaScreen, mark: TableMark): HdPoint => arena.byId(mark.id) ?? mark

/** The field's top left corner shows the map's point (cx, cy). */
export function drawHdMarks(ui: UI, c: Context, screen: ArenaScreen, cx: number, cy: number): void {
  const names = ui.netSession?.names ?? []
  for (const mark of screen.marks) {
    // Looked up in each frame, so the mark follows a moving unit. Once the unit is gone, the
    // mark's own point is used.
    const at = placeOf(screen, mark)
    const x = Math.round(at.x - cx)
    const y = Math.round(at.y - cy)
    // The ring breathes between 11 and 19 pixels. Its height is half its width, so it seems to lie
    // on the ground.
    const r = 15 + 4 * Math.sin(9 * ui.t)
    const col = netSeatCol(mark.p)
    c.save()
    // The mark is solid while `t` is 0.5 or more and fades below that: 0.25 gives half strength.
    // Multiplying keeps any transparency already set on the canvas, and the `restore` at the end
    // of the round stops the fading from adding up over the marks.
    c.globalAlpha *= Math.min(1, 2 * mark.t)
    c.strokeStyle = col
    c.lineWidth = 2
    c.beginPath()
    c.ellipse(x, y, r, r / 2, 0, 0, 2 * Math.PI)
    c.stroke()
    c.fillStyle = col
    c.beginPath()
    // A small arrow that points down at the marked spot, its tip 42 pixels above it. The name
    // stands over the arrow.
    c.moveTo(x - 7, y - 52)
    c.lineTo(x + 7, y - 52)
    c.lineTo(x, y - 42)
    c.closePath()
    c.fill()
    typedText(ui, names[mark.p] ?? '', x, y - 66, 120, { size: 10, bold: true, align: 'center', col })
    c.restore()
  }
}

export function drawHdMiniMarks(ui: UI, c: Context, screen: ArenaScreen, x: number, y: number, kx: number, ky: number): void {
  // All marks on the map blink together, hidden for half of each wave, which lasts about 0.52 of a
  // unit of `ui.t`.
  if (Math.sin(12 * ui.t) < 0) return
  for (const mark of screen.marks) {
    const at = placeOf(screen, mark)
    c.strokeStyle = netSeatCol(mark.p)
    c.lineWidth = 1
    // `kx` and `ky` scale field points to the map. The box reaches 3 pixels to either side of the
    // point: 1000 at a scale of 0.05 on a map at 500 gives 550, and a box starting at 547.
    c.strokeRect(Math.round(x + at.x * kx) - 3, Math.round(y + at.y * ky) - 3, 7, 7)
  }
}

export function drawHdPhrases(ui: UI, screen: ArenaScreen, y: number): void {
  const { w, h, gap } = PHRASE
  // The place in `PHRASES` is what gets sent, not the words. The label counts from 1, so the
  // button marked 1 says phrase 0, and the third button starts at 6 + 2 * 105 = 216.
  PHRASES.forEach((phrase, id) => {
    const x = PHRASE.x + (w + gap) * id
    ui.button(x, y, w, h, `${id + 1} ${inLang(phrase)}`, () => screen.sayPhrase(id), { size: 10, within: w - 8 })
  })
}
