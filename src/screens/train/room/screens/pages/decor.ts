// The page where each slot's variant is chosen, under a live view of the room.
import type { Context } from '../../../../../art/canvas.ts'
import { ell, rect, ring, shaded } from '../../../../../art/shapes.ts'
import { t } from '../../../../../core/language.ts'
import { C, HGT, W } from '../../../../../shell/constants.ts'
import type { UI } from '../../../../../shell/ui.ts'
import type { Hint } from '../../../../../shell/widgets/marks.ts'
import { domainLock } from '../../../../relics/domains/widgets.ts'
import { drawItemThumb, drawZoneIcon } from '../../art/glyphs.ts'
import { drawRoomPreview } from '../../art/preview.ts'
import { roomSlotItem, roomSlotUnlocked } from '../../rules/furnishing.ts'
import { ROOM_BUILDS, ROOM_ZONES, type RoomItemDef, type RoomSlotDef } from '../../tables/index.ts'
import type { RoomEvent, RoomPage } from '../event.ts'
import { box, CENTRED, EVENT_TITLE, fitted, ink, lines, onClick, panel, sideways, strip, tabStep, upDown } from '../parts.ts'

const HINTS: Hint[] = [
  ['Q/E', 'Зона'],
  ['Z/C', 'Категория'],
  ['←→', 'Вариант'],
  ['Enter', 'Разместить'],
  ['Esc', 'К чек-листу'],
]
const BAR = { x: 12, y: 308, w: 616, h: 26 }
const TABS_W = 420
const IVORY = '#f6efe0'

export const slotBuildName = ({ build, name }: RoomSlotDef): string => ROOM_BUILDS.find(({ id }) => id === build)?.name ?? name

function drawTopBar(s: RoomEvent, c: Context): void {
  const { ui } = s
  const back = (): void => s.setMode('checklist')
  rect(c, 'rgba(10,12,24,0.78)', ui.left, 0, ui.vw, 42)
  rect(c, C.brass, ui.left, 41, ui.vw, 1)
  fitted(ui, EVENT_TITLE, 14, 5, 176, { size: 9, col: C.sub })
  fitted(ui, t('Заказать декор · ', 'Order Decor · ') + s.zone().name, 14, 18, 176, { size: 12, bold: true, col: C.gold })
  ui.keycap(194, 14, 'Q')
  ui.hit(192, 10, 20, 22, () => s.setZone(s.zIdx - 1))
  ROOM_ZONES.forEach(({ icon }, i) => {
    const cx = 230 + 32 * i
    const current = i === s.zIdx
    ell(c, current ? IVORY : 'rgba(40,42,64,0.85)', cx, 20, 13, 13)
    ring(c, current ? C.brassHi : '#6a7090', 1, cx, 20, 13)
    drawZoneIcon(c, icon, cx, 19, current ? '#2c2214' : '#d8dce8')
    if (current) rect(c, IVORY, cx - 10, 36, 20, 3)
    ui.hit(cx - 14, 6, 28, 30, () => s.setZone(i))
  })
  ui.keycap(412, 14, 'E')
  ui.hit(410, 10, 20, 22, () => s.setZone(s.zIdx + 1))
  ui.button(526, 10, 76, 22, 'Чек-лист', back, { size: 10 })
  ui.closeBtn(608, 10, back)
}

/** The tabs share the bar evenly, unless a name in large letters needs more than its share. */
function tabWidths(ui: UI, slots: readonly RoomSlotDef[]): number[] {
  const even = Math.floor(TABS_W / slots.length)
  const needed = slots.map(({ name }) => Math.ceil(ui.measure(name, 8, true)) + 4)
  if (needed.every((w) => w <= even)) return slots.map(() => even)
  const spare = Math.floor((TABS_W - needed.reduce((sum, w) => sum + w)) / slots.length)
  return needed.map((w) => w + spare)
}

function drawCategories(s: RoomEvent, c: Context, current: RoomSlotDef): void {
  const { ui, game } = s
  const slots = s.zoneSlots()
  const widths = tabWidths(ui, slots)
  let x = 40
  panel(c, BAR, 'rgba(18,18,28,0.86)', 'rgba(201,164,92,0.6)')
  ui.keycap(18, 314, 'Z')
  ui.hit(14, 310, 22, 22, () => s.setSlot(s.sIdx - 1))
  slots.forEach((slot, i) => {
    const w = widths[i]
    if (slot === current) rect(c, '#f4efe2', x + 2, 311, w - 4, 20)
    else if (i) rect(c, 'rgba(255,255,255,0.2)', x, 314, 1, 14)
    const style = slot === current ? ink(9, '#2a2014') : { size: 9, col: roomSlotUnlocked(game, slot.id) ? C.cream : C.dim }
    fitted(ui, slot.name, x + w / 2, 315, w - 4, { ...style, ...CENTRED })
    ui.hit(x, 310, w, 22, () => s.setSlot(i))
    x += w
  })
  ui.keycap(464, 314, 'C')
  ui.hit(462, 310, 22, 22, () => s.setSlot(s.sIdx + 1))
}

/** `placed` is what stands in the slot: nothing while it is locked. */
function drawCard(s: RoomEvent, c: Context, slot: RoomSlotDef, i: number, placed: string | null): void {
  const { ui } = s
  const item = slot.items[i]
  const chosen = i === s.iIdx
  const at = box(16 + 80 * i, 350, 72, 92)
  const { x, y } = at
  if (chosen) panel(c, at, '#fffdf8', '#d29b38', 2)
  else panel(c, at, '#e8e2d6', '#8a8070')
  drawItemThumb(c, slot.id, item, x, y + 6, 72, 68)
  rect(c, '#f6f2e8', x + 2, y + 70, 68, 20)
  const top = ui.wrap(item.name, 66, 8, chosen).length > 1 ? y + 71 : y + 75
  lines(ui, item.name, x + 36, top, 66, { ...ink(8, '#2c2216', CENTRED), bold: chosen, step: 9, most: 2 })
  if (placed === item.id) {
    const w = Math.max(54, Math.ceil(ui.measure('Размещено', 8, true)) + 4)
    strip(ui, c, box(x + 2, y + 2, w, 12), '#c8aa58', 'Размещено', 8, '#2a1e0c')
  }
  if (!placed) {
    rect(c, 'rgba(10,12,20,0.45)', x + 2, y + 2, 68, 68)
    domainLock(c, x + 36, y + 32, C.cream)
  }
  onClick(ui, at, () => s.click('iIdx', i, () => s.doPlaceDecor()))
}

function drawInfo({ ui }: RoomEvent, c: Context, slot: RoomSlotDef, { name, desc }: RoomItemDef, unlocked: boolean): void {
  const x = 24 + 80 * slot.items.length
  const w = W - 14 - x
  if (w < 120) return
  panel(c, box(x, 350, w, 92), 'rgba(16,14,20,0.75)', 'rgba(201,164,92,0.45)')
  fitted(ui, name, x + 8, 356, w - 16, { size: 11, bold: true, col: C.gold })
  const need = unlocked ? '' : t(`Требуется построить: «${slotBuildName(slot)}». `, `Build first: "${slotBuildName(slot)}". `)
  lines(ui, need + desc, x + 8, 373, w - 16, { size: 9, step: 12, most: 5, col: unlocked ? C.cream : '#e8a888' })
}

function drawDecor(s: RoomEvent, c: Context): void {
  const { ui, game } = s
  const slot = s.curSlot()
  const item = slot.items[s.iIdx] ?? slot.items[0]
  const placed = roomSlotItem(game, slot.id)
  drawRoomPreview(ui, c, slot.cam ?? s.zone().cam, 0, HGT - BAR.y)
  s.drawSparks(c)
  drawTopBar(s, c)
  drawCategories(s, c, slot)
  const active = !!placed && placed !== item.id
  const label = active ? 'Разместить' : placed ? 'Размещено' : 'Не построено'
  ui.button(492, 310, 132, 22, label, () => s.doPlaceDecor(), { size: 10, bold: true, active, disabled: !active })
  const wood = shaded(c.createLinearGradient(0, 338, 0, 458), 'rgba(34,28,24,0.92)', 'rgba(18,14,14,0.96)')
  panel(c, box(ui.left, 338, ui.vw, 120), wood)
  rect(c, '#bfa064', ui.left, 338, ui.vw, 1)
  for (const i of slot.items.keys()) drawCard(s, c, slot, i, placed)
  drawInfo(s, c, slot, item, !!placed)
  ui.hints(HINTS, 14, 464)
}

export const DECOR: RoomPage = {
  draw: drawDecor,
  live: true,
  key(s, key, code) {
    const slotStep = code === 'KeyZ' ? -1 : code === 'KeyC' ? 1 : upDown(key)
    if (key === 'back') s.setMode('checklist')
    else if (key === 'ok') s.doPlaceDecor()
    else if (tabStep(code)) s.setZone(s.zIdx + tabStep(code))
    else if (slotStep) s.setSlot(s.sIdx + slotStep)
    else s.step('iIdx', sideways(key), s.curSlot().items.length)
  },
}
