// The contract that lies over the night channel's page until it is signed.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { ell, glow, rect, ring, vgrad } from '../../art/shapes.ts'
import { ITEMS } from '../../core/content/items.ts'
import { t } from '../../core/language.ts'
import { TUNING } from '../../core/tuning.ts'
import { C } from '../../shell/constants.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { FAMILIES } from '../screen/families.ts'
import { quoted } from '../screen/terms.ts'
import { DEEP_BLUE, HIGHLIGHT_BLUE, INK, ROOM_BLUE } from './colours.ts'
import { contractSigned, signContract } from './keys.ts'
import { MEFAIQUA } from './mefaiqua.ts'

const PAPER = { w: 300, h: 200, col: '#efe6cc', faded: '#5a5260' }

function paintSeal(g: Context, x: number, y: number): void {
  for (let i = 0; i < 10; i++) ell(g, ROOM_BLUE, x + 14 * Math.cos(i * 0.63), y + 14 * Math.sin(i * 0.63), 5, 5)
  ell(g, DEEP_BLUE, x, y, 15, 15)
  ring(g, C.brass, 1, x, y, 13)
  Gfx.itemIcon(g, 'vkey', x - 9, y - 9, 18)
}

function paintPaper(ui: UI, g: Context, x: number, y: number): void {
  const { w, h, col, faded } = PAPER
  const middle = x + w / 2
  glow(g, middle, y + h / 2, 240, HIGHLIGHT_BLUE, 0.4)
  rect(g, 'rgba(0, 0, 0, 0.5)', x + 4, y + 5, w, h)
  rect(g, col, x, y, w, h)
  vgrad(
    g,
    y,
    y + h,
    [
      [0, 'rgba(255, 255, 255, 0.25)'],
      [1, 'rgba(150, 110, 50, 0.18)'],
    ],
    x,
    w,
  )
  for (const inset of [6, 7, 8]) ui.frameLine(x + inset, y + inset, w - 2 * inset, h - 2 * inset, ROOM_BLUE)
  for (const side of [-1, 1]) {
    for (const top of [y + 8, y + h - 8]) ui.diamond(middle + side * (w / 2 - 8), top, 6, C.brass, ROOM_BLUE)
    rect(g, C.brass, middle + side * 88 - 28, y + 24, 56, 1)
    ui.diamond(middle + side * 60, y + 24, 3, C.brass)
  }
  const print = { align: 'center', shadow: false } as const
  ui.text('КОНТРАКТ', middle, y + 16, { ...print, size: 16, bold: true, serif: true, col: ROOM_BLUE })
  ui.text('Мефайква', middle, y + 36, { ...print, size: 9, col: faded })
  ui.wrap(quoted(MEFAIQUA.CONTRACT), 250, 11).forEach((line, i) => {
    ui.text(line, middle, y + 60 + 15 * i, { ...print, size: 11, serif: true, col: INK })
  })
  rect(g, 'rgba(26, 42, 138, 0.3)', middle - 90, y + 110, 180, 1)
  const keys = TUNING.contractKeys
  const gift = t(
    `Подпишите, чтобы войти. В подарок ${keys} мефайквский ключ.`,
    `Sign to enter. ${keys} Mefaiqua Key comes as a gift.`,
  )
  ui.text(gift, middle, y + 120, { ...print, size: 9, col: faded })
  paintSeal(g, x + w - 44, y + 162)
}

export function mefaiquaContract(ui: UI, c: Context, bx: number, by: number, bw: number, bh: number): void {
  const [x, y] = [Math.round(bx + (bw - PAPER.w) / 2), by + 40]
  still(ui, c, 'contract', { bx, by, bw, bh }, (g) => {
    rect(g, 'rgba(2, 4, 16, 0.72)', bx, by, bw, bh)
    paintPaper(ui, g, x, y)
  })
  ui.button(x + 80, y + 148, 140, 28, 'Подписать', () => signMefaiqua(ui), { bold: true, icon: 'mission' })
}

function signMefaiqua(ui: UI): boolean {
  if (!(ui.game && signContract(ui.game))) return false
  ui.sfx('confirm')
  ui.toast(`${t('Контракт подписан. Получено: ', 'Contract signed. Received: ')}${ITEMS.vkey.name} ×${TUNING.contractKeys}`)
  return true
}

FAMILIES.mid.gate = { passed: (game) => contractSigned(game), hint: 'Подписать', pass: (ui) => signMefaiqua(ui) }
