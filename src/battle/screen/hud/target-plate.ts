// Who is aimed at, with all that ails them in words, on the free floor beside the key of the details.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { BattleUnit } from '../../unit.ts'
import { conditionOf } from './conditions.ts'
import { drawSign, type Sign } from './signs.ts'

const FACE = 30
const ROOM = 236
const ROWS = 2
const ROW = 13

export interface Word extends Pick<Sign, 'text'> {
  sign?: Sign
  x: number
  row: number
}

/** The words in rows; what has no room is counted at the end. */
function laidOut(ui: UI, signs: readonly Sign[]): Word[] {
  const words: Word[] = []
  let [x, row] = [0, 0]
  for (const [i, sign] of signs.entries()) {
    const w = 14 + ui.measure(sign.text, 9) + 8
    if (x && x + w > ROOM - (row === ROWS - 1 ? 20 : 0)) {
      if (++row === ROWS) {
        words.push({ text: `+${signs.length - i}`, x, row: row - 1 })
        break
      }
      x = 0
    }
    words.push({ text: sign.text, sign, x, row })
    x += w
  }
  return words
}

export function drawTargetPlate(ui: UI, c: Context, u: BattleUnit): void {
  // What rises from the party's cards comes first.
  if (ui.bt?.floats.some((float) => float.u?.side === 'ally')) return
  const condition = conditionOf(ui, u)
  condition.words ??= laidOut(ui, condition.signs)
  const { words } = condition
  const rows = (words.at(-1)?.row ?? -1) + 1
  const name = `${u.name} · ур.${u.lvl}`
  const [left, foot] = ui.wide() ? [8, 409] : [62, 365]
  const ends = words.map(({ text, sign, x }) => x + (sign ? 14 : 0) + ui.measure(text, 9))
  const w = Math.ceil(Math.max(ui.measure(name, 11, true), ...ends)) + FACE + 12
  const h = Math.max(FACE, 17 + ROW * rows) + 2
  const y = foot - h
  c.fillStyle = 'rgba(4, 6, 20, 0.78)'
  c.fillRect(left, y, w, h)
  c.fillStyle = C.brassHi
  c.fillRect(left, y, 2, h)
  Gfx.foeIcon(c, u.data, left + 3, y + 1, FACE, { border: false })
  const x = left + FACE + 7
  const top = rows ? y + 2 : y + 9
  ui.text(name, x, top, { size: 11, bold: true, col: C.gold })
  for (const word of words) {
    const at = top + 15 + ROW * word.row
    if (word.sign) drawSign(ui, c, word.sign, x + word.x, at)
    ui.text(word.text, x + word.x + (word.sign ? 14 : 0), at, { size: 9, col: '#ffd0c8' })
  }
}
