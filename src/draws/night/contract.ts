// The contract that lies over the night channel's page until it is signed.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { ITEMS } from '../../core/content/items.ts'
import { t } from '../../core/language.ts'
import { TUNING } from '../../core/tuning.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { FAMILIES } from '../screen/families.ts'
import { quoted } from '../screen/terms.ts'
import { INK, ROOM_BLUE } from './colours.ts'
import { contractSigned, signContract } from './keys.ts'
import { MEFAIQUA } from './mefaiqua.ts'

const PAPER = { w: 300, h: 200, col: '#efe6cc', faded: '#5a5260' }

/**
 * Paints only the sheet and its print; x and y are its upper left corner.
 */
function paintPaper(ui: UI, g: Context, x: number, y: number): void {
  const { w, h, col, faded } = PAPER
  const middle = x + w / 2
  rect(g, col, x, y, w, h)
  // Three frames, each one pixel further in, make one thick border.
  for (const inset of [6, 7, 8]) ui.frameLine(x + inset, y + inset, w - 2 * inset, h - 2 * inset, ROOM_BLUE)
  const print = { align: 'center', shadow: false } as const
  ui.text('КОНТРАКТ', middle, y + 16, { ...print, size: 16, bold: true, serif: true, col: ROOM_BLUE })
  ui.text('Мефайква', middle, y + 36, { ...print, size: 9, col: faded })
  // The lines start at y + 60 and are 15 apart, so four of them fit above the gift line at y +
  // 120.
  ui.wrap(quoted(MEFAIQUA.CONTRACT), 250, 11).forEach((line, i) => {
    ui.text(line, middle, y + 60 + 15 * i, { ...print, size: 11, serif: true, col: INK })
  })
  const keys = TUNING.contractKeys
  const gift = t(
    `Подпишите, чтобы войти. В подарок ${keys} мефайквский ключ.`,
    `Sign to enter. ${keys} Mefaiqua Key comes as a gift.`,
  )
  ui.text(gift, middle, y + 120, { ...print, size: 9, col: faded })
}

export function mefaiquaContract(ui: UI, c: Context, bx: number, by: number, bw: number, bh: number): void {
  // The sheet is centred across the box, 150 from the left when bw is 600, and rounded to whole
  // pixels. Its top stays 40 below the box's.
  const [x, y] = [Math.round(bx + (bw - PAPER.w) / 2), by + 40]
  still(ui, c, 'contract', { bx, by, bw, bh }, (g) => {
    rect(g, 'rgba(2, 4, 16, 0.72)', bx, by, bw, bh)
    paintPaper(ui, g, x, y)
  })
  // The button stays outside the still, as it has to take clicks, and uses the same x and y to sit
  // on the sheet.
  ui.button(x + 80, y + 148, 140, 28, 'Подписать', () => signMefaiqua(ui), { bold: true, icon: 'mission' })
}

/**
 * Both the button and the gate sign through here. Without a game, or when signContract refuses, it
 * returns false with no sound and no message.
 */
function signMefaiqua(ui: UI): boolean {
  if (!(ui.game && signContract(ui.game))) return false
  ui.sfx('confirm')
  ui.toast(`${t('Контракт подписан. Получено: ', 'Contract signed. Received: ')}${ITEMS.vkey.name} ×${TUNING.contractKeys}`)
  return true
}

// Importing this module is what puts the gate on the family: `passed` tells whether the page is
// open, and `pass` signs.
FAMILIES.mid.gate = { passed: (game) => contractSigned(game), hint: 'Подписать', pass: (ui) => signMefaiqua(ui) }
