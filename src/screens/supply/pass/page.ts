// The pass section of the hub: the medal, what the pass pays, and the button that takes it.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { disc, rect, ring, shaded } from '../../../art/shapes.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import { autosave } from '../../../shell/saves/slots.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { HINTS_Y, supplyPill, TITLE } from '../hub/parts.ts'
import { PAGES } from '../hub/sections.ts'
import { passActive, passCanBuy, passClaimedToday, passGrant, passLeft, passOwed } from './allowance.ts'
import { openPassGot, openPassRules } from './dialogs.ts'
import { drawMedal } from './medal.ts'
import { PASS } from './terms.ts'

const BOX: Zone = { x: 366, y: 122, w: 260, h: 176 }
const WIDE_BOX: Zone = { x: 356, y: 118, w: 360, h: 184 }
const HINTS: readonly Hint[] = [
  ['R', 'Правила'],
  ['Tab', 'Раздел'],
  ['Esc', 'Назад'],
]

const takeLabel = (ui: UI): string => (passActive(ui.game!) ? 'Обновить' : 'Оформить пропуск')

/** The medal, and under it how the player's pass stands. */
function drawStanding(ui: UI, c: Context): void {
  const game = ui.game!
  const [x, y, size, reach, band] = ui.wide() ? [216, 94, 220, 170, 204] : [262, 104, 200, 150, 172]
  const halo = c.createRadialGradient(x, 210, 10, x, 210, reach)
  shaded(halo, 'rgba(255, 190, 110, 0.4)', 'rgba(255, 160, 100, 0.2)', 'rgba(255, 150, 90, 0)', 'rgba(255, 150, 90, 0)')
  rect(c, halo, x - 120, 60, 240, 300)
  drawMedal(c, x - size / 2, y, size)

  const [active, owed, got] = [passActive(game), passOwed(game), game.state.pass?.got]
  const today = passClaimedToday(game) ? 'Сегодня награда уже получена' : 'Награда за сегодня ждёт'
  const centred = { align: 'center' } as const
  rect(c, 'rgba(4, 6, 20, 0.7)', x - band / 2, 318, band, 18)
  ui.text(active ? today : 'Пропуск не активен', x, 321, { ...centred, size: 10, col: active ? C.cream : C.sub })
  if (active) ui.text(owed ? `Осталось ${owed} дн.` : 'Сегодня последний день', x, 342, { ...centred, size: 14, bold: true })
  else ui.text('Оформите его и езжайте с нами', x, 342, { ...centred, size: 11, col: C.sub })
  if (got) ui.text(`Получено по пропуску: ${fmt(got)} нефрита`, x, 364, { ...centred, size: 9, col: C.sub })
}

function drawRulesLink(ui: UI, c: Context, x: number): void {
  disc(c, C.gold, x + 16, 52, 7)
  ring(c, C.brass, 1, x + 16, 52, 9)
  ui.text('i', x + 16, 47, { size: 11, bold: true, serif: true, align: 'center', col: '#3a2408', shadow: false })
  ui.text('Правила', x + 30, 46)
  ui.hit(x + 6, 42, 80, 22, () => openPassRules(ui))
}

function drawReward(ui: UI, c: Context, half: Zone, heading: string, jade: number, footer: readonly string[]): void {
  const { y, w } = half
  const x = half.x + w / 2
  paragraph(ui, heading, x, y + 12, w - 16, 2, { size: 10, align: 'center' })
  disc(c, shaded(c.createRadialGradient(x, y + 72, 4, x, y + 78, 33), '#2c3470', C.night), x, y + 78, 33)
  ring(c, C.brass, 1, x, y + 78, 33)
  Gfx.itemIcon(c, 'jade', x - 24, y + 54, 48)
  ui.text(fmt(jade), x, y + 116, { size: 22, bold: true, align: 'center' })
  footer.forEach((line, i) => {
    ui.text(line, x, y + 144 + 13 * i, { size: 10, align: 'center', col: i ? C.gold : C.sub })
  })
}

function drawOffer(ui: UI, c: Context, { x, y, w, h }: Zone): void {
  const { now, daily, days } = PASS
  const middle = x + w / 2
  ui.text(t('Пропуск снабжения', 'Express'), middle, 70, { ...TITLE, size: 20, align: 'center' })
  ui.text(t('экспресса', 'Supply Pass'), middle, 94, { ...TITLE, size: 20, align: 'center' })
  ui.win(x, y, w, h, { alpha: 0.82, corners: false })
  for (let at = y + 12; at < y + h - 14; at += 6) rect(c, C.brassDk, middle, at, 1, 3)
  drawReward(ui, c, { x, y, w: w / 2, h }, 'После приобретения вы получите', now, ['Звёздный нефрит'])
  const total = [`Всего за ${days} дней`, `${fmt(daily * days)} нефрита`]
  drawReward(ui, c, { x: middle, y, w: w / 2, h }, `Ежедневные награды на ${days} дней`, daily, total)
}

function drawTakeButton(ui: UI, c: Context, box: Zone): void {
  const game = ui.game!
  const can = passCanBuy(game)
  const margin = ui.wide() ? 40 : 20
  const [x, y, w, h] = [box.x + margin, 314, box.w - 2 * margin, 30]
  const outline = (inset: number, colour: string): void => {
    const r = h / 2 - inset
    c.beginPath()
    c.arc(x + h / 2, y + h / 2, r, Math.PI / 2, -Math.PI / 2)
    c.arc(x + w - h / 2, y + h / 2, r, -Math.PI / 2, Math.PI / 2)
    c.closePath()
    c.strokeStyle = colour
    c.lineWidth = inset ? 1 : 2
    c.stroke()
  }
  outline(0, '#000')
  c.fillStyle = shaded(c.createLinearGradient(0, y, 0, y + h), ...(can ? ['#f9e6a8', '#c4963e'] : ['#464a60', '#282a3a']))
  c.fill()
  if (can) outline(3, 'rgba(110, 74, 20, 0.55)')
  const label = can ? takeLabel(ui) : `Не больше ${PASS.max} дней`
  ui.text(label, x + w / 2, 322, { size: 13, bold: true, align: 'center', col: can ? '#2e1d06' : '#9a9eb0', shadow: false })
  ui.hit(x, y, w, h, () => passTake(ui))
  if (!can) ui.text(`Пропуск уже действует ${passLeft(game)} дн.`, x + w / 2, 350, { size: 9, align: 'center', col: C.sub })
}

function drawPassSupply(ui: UI, c: Context): void {
  const box = ui.wide() ? WIDE_BOX : BOX
  supplyPill(ui, ui.right - 154, 10, 'jade', ui.game!.state.jade)
  drawStanding(ui, c)
  drawRulesLink(ui, c, box.x)
  drawOffer(ui, c, box)
  drawTakeButton(ui, c, box)
  ui.hints([['Enter', takeLabel(ui)], ...HINTS], ui.wide() ? 73 : 170, HINTS_Y)
}

function passSupplyKey(ui: UI, key: Key | undefined, code: string): void {
  if (code === 'KeyR') openPassRules(ui)
  else if (key === 'ok') passTake(ui)
}

function passTake(ui: UI): void {
  const game = ui.game!
  if (!passCanBuy(game)) return refuse(ui, `В запасе не может быть больше ${PASS.max} дней пропуска.`)
  const grant = passGrant(game)
  autosave(ui)
  openPassGot(ui, grant)
}

PAGES.pass = { draw: (ui, c) => drawPassSupply(ui, c), key: (ui, _hub, key, code) => passSupplyKey(ui, key, code) }
