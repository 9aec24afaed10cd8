// The registration desk, which stands before the convention's banners until the player has a badge.
import type { Context } from '../../art/canvas.ts'
import { inTurn } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { rect, turned, vgrad } from '../../art/shapes.ts'
import { ITEMS } from '../../core/content/items.ts'
import { inLang, t } from '../../core/language.ts'
import { TUNING } from '../../core/tuning.ts'
import { stamp } from '../../screens/phone/events/rewards.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { portrait } from '../pages/kit.ts'
import { type BannerBox, FAMILIES } from '../screen/families.ts'
import { quoted } from '../screen/terms.ts'
import { conRegister, conRegistered } from './badges.ts'
import { INK, PAPER, PHOTO_GROUND, PINK, STAMP_RED, stripes } from './hall.ts'

const DESK = { w: 340, h: 222 }
const reminder = (): string => quoted(inLang('Бейдж носят на шее: без него Хидрескан не пустит и себя.'))

function drawStaff(ui: UI, c: Context, x: number, y: number): void {
  const look = lookOf('hidreskan', ui.game)
  inTurn(look, 'bust 64', () => Gfx.drawBust(c, look, x, y, 1.4))
  turned(c, x + 72, y + 79, -0.16, () => {
    rect(c, STAMP_RED, -17, -6, 34, 12)
    ui.text('STAFF', 0, -4, { size: 8, bold: true, align: 'center', col: '#fff', shadow: false })
  })
}

function drawForm(ui: UI, c: Context, x: number, y: number): void {
  rect(c, PAPER, x, y, 196, 108)
  stripes(c, x, y, 196, 8)
  rect(c, PHOTO_GROUND, x + 10, y + 18, 48, 48)
  portrait(ui, c, '@', x + 10, y + 18, 48)
  ui.text(ui.fitText(ui.game?.heroName() ?? '', 14, 120, true), x + 68, y + 22, { size: 14, bold: true, col: INK, shadow: false })
  ui.text('Участник Тромито', x + 68, y + 47, { size: 10, col: INK, shadow: false })
  stamp(ui, x + 130, y + 84, 'КОСПЛЕЕР')
}

export function conDesk(ui: UI, c: Context, { bx, by, bw, bh }: BannerBox): void {
  const { w, h } = DESK
  const [x, y] = [Math.round(bx + (bw - w) / 2), by + 34]
  rect(c, 'rgba(3, 2, 12, 0.74)', bx, by, bw, bh)
  vgrad(
    c,
    y,
    y + h,
    [
      [0, '#2a1648'],
      [1, '#100c28'],
    ],
    x,
    w,
  )
  ui.frameLine(x, y, w, h, PINK)
  ui.frameLine(x + 3, y + 3, w - 6, h - 6, 'rgba(255, 106, 168, 0.45)')
  ui.text('СТОЙКА РЕГИСТРАЦИИ', x + w / 2, y + 12, { size: 14, bold: true, serif: true, align: 'center', col: C.pink })
  drawStaff(ui, c, x + 22, y + 38)
  drawForm(ui, c, x + 130, y + 36)
  paragraph(ui, reminder(), x + w / 2, y + 153, w - 24, 99, { size: 10, align: 'center', step: 13 })
  ui.button(x + 90, y + h - 38, 160, 26, 'Получить бейдж', () => tromitoRegister(ui), { bold: true, icon: 'mission' })
}

function tromitoRegister(ui: UI): boolean {
  if (!(ui.game && conRegister(ui.game))) return false
  ui.sfx('confirm')
  ui.toast(
    `${t('Регистрация пройдена. Получено: ', 'Registration complete. Received: ')}${ITEMS.badge.name} ×${TUNING.conRegBadges}`,
  )
  return true
}

FAMILIES.con.gate = { passed: (game) => conRegistered(game), hint: 'Регистрация', pass: (ui) => tromitoRegister(ui) }
