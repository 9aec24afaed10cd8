// The phone's "…" menu and its button.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { closedYet, MET } from '../../../shell/menu/closed.ts'
import { PHONE_MENU, plansOf } from '../../../shell/menu/phone-doors.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { openPromo } from '../promo/dialog.ts'

export interface PhoneMenuItem {
  label: string
  icon: string
  lock: boolean
  fn(): void
}

const BOX = { x: 346, y: 58, w: 236 }
const ROW = { x: BOX.x + 6, y: 66, w: BOX.w - 12, h: 26, pitch: 28 }

function drawRow(ui: UI, c: Context, { label, icon, lock }: PhoneMenuItem, y: number, lit: boolean): void {
  if (lit) {
    rect(c, 'rgba(242,220,154,0.2)', ROW.x, y, ROW.w, ROW.h)
    rect(c, C.brassHi, ROW.x, y, 2, ROW.h)
  }
  Gfx.menuIcon(c, icon, ROW.x + 7, y + 4, 18, lock ? '#4c5070' : lit ? '#fff0c0' : '#d8dcf0')
  const col = lock ? C.dim : lit ? C.gold : C.cream
  ui.text(label, ROW.x + 32, y + 8, { size: 11, bold: lit, col, within: 188 })
}

PHONE_MENU.push({
  at: 5,
  plan: (ui) => ({
    label: 'Промокод',
    icon: 'gift',
    locked: !ui.game?.state.flags.express_intro && MET,
    fn: () => openPromo(ui),
  }),
})

function phoneMenuItems(ui: UI): PhoneMenuItem[] {
  return plansOf(PHONE_MENU, ui).map(({ label, icon, locked, fn }) => ({ label, icon, lock: !!locked, fn }))
}

export function phoneDots(ui: UI, c: Context, x: number, y: number): void {
  rect(c, '#000', x, y, 32, 18)
  rect(c, '#2a3268', x + 1, y + 1, 30, 16)
  rect(c, 'rgba(170,190,255,0.35)', x + 1, y + 1, 30, 1)
  for (const dot of [9, 15, 21]) rect(c, C.cream, x + dot, y + 8, 3, 3)
  ui.hit(x, y, 32, 18, () => openPhoneMenu(ui))
}

export function openPhoneMenu(ui: UI): void {
  const act = (i: number): void => {
    const { label, lock, fn } = phoneMenuItems(ui)[i]
    screen.sel = i
    if (lock) return refuse(ui, closedYet(label))
    ui.drop(screen)
    fn()
  }
  const screen = ui.push({
    name: 'phone-menu',
    still: true,
    draw: (c) => {
      const items = phoneMenuItems(ui)
      shadeStage(ui, c, 0.35, '2, 3, 14')
      ui.hit(0, 0, W, HGT, () => ui.pop())
      ui.win(BOX.x, BOX.y, BOX.w, ROW.pitch * items.length + 16, { top: '#1c2458', bottom: '#0a0e30', alpha: 0.98 })
      items.forEach((item, i) => {
        const y = ROW.y + ROW.pitch * i
        drawRow(ui, c, item, y, i === screen.sel)
        ui.hit(ROW.x, y, ROW.w, ROW.pitch, () => act(i))
      })
    },
    key: (key, code) => {
      if (key === 'back' || code === 'Tab') ui.pop()
      else if (key === 'ok') act(screen.sel)
      else ui.listNav(screen, key, phoneMenuItems(ui).length)
    },
  })
}
