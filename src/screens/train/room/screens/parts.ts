// What the room's screens are made of.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { HGT } from '../../../../shell/constants.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { UI, ZoneMarks } from '../../../../shell/ui.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { inStandard, type TextStyle } from '../../../../shell/widgets/text.ts'
import { hidreskanCell, rewardCell } from '../../../phone/events/rewards.ts'
import type { Box } from '../../../phone/events/sky.ts'
import { ROOM_BUILDS, type RoomStarReward, starGiveList } from '../tables/index.ts'

export const EVENT_ID = 'cosmic_home'
export const EVENT_TITLE = 'Идеи декора для космического дома'
export const ALL_STARS = ROOM_BUILDS.length
export const HEADING = '#fff4d8'

/** Brings an index that has run off either end of a list back into it. */
export const cyclic = (i: number, count: number): number => ((i % count) + count) % count

export const sideways = (key: Key | undefined): number => (key === 'left' ? -1 : key === 'right' ? 1 : 0)
export const upDown = (key: Key | undefined): number => (key === 'up' ? -1 : key === 'down' ? 1 : 0)
export const tabStep = (code: string): number => (code === 'KeyQ' ? -1 : code === 'KeyE' ? 1 : 0)

const lastSaid = new WeakMap<UI, UI['toasts'][number]>()

/** A sound and a notice. It takes the place of the last one: a pile of them would hide a shift's new tasks. */
export function say(ui: UI, sound: Parameters<UI['sfx']>[0], notice: string): void {
  ui.sfx(sound)
  ui.toasts = ui.toasts.filter((toast) => toast !== lastSaid.get(ui))
  ui.toast(notice)
  lastSaid.set(ui, ui.toasts[ui.toasts.length - 1])
}

/** A filled box with a border just inside it. */
export function panel(c: Context, { x, y, w, h }: Box, fill: string | CanvasGradient, border?: string, lw = 1): void {
  c.fillStyle = fill
  c.fillRect(x, y, w, h)
  if (!border) return
  c.strokeStyle = border
  c.lineWidth = lw
  c.strokeRect(x + lw / 2, y + lw / 2, w - lw, h - lw)
}

export const box = (x: number, y: number, w: number, h: number): Box => ({ x, y, w, h })

export const onClick = (ui: UI, { x, y, w, h }: Box, act: () => void, marks?: ZoneMarks): void =>
  ui.hit(x, y, w, h, () => act(), marks)

export const veil = (ui: UI, c: Context, col: string): void => rect(c, col, ui.left, 0, ui.vw, HGT)

/** Dimmed space, and a page's title. */
export function spacePage(ui: UI, c: Context, title: string): void {
  ui.fullBg(c)
  veil(ui, c, 'rgba(6,8,24,0.55)')
  ui.plate(12, 10, title)
}

/** Dark letters on a light ground. */
export const ink = (size: number, col: string, style?: TextStyle): TextStyle => ({
  size,
  col,
  bold: true,
  shadow: false,
  ...style,
})

export const CENTRED = { align: 'center' } as const

/** A label in the middle of a coloured strip. */
export function strip(ui: UI, c: Context, at: Box, fill: string, label: string, size: number, col: string): void {
  panel(c, at, fill)
  fitted(ui, label, at.x + at.w / 2, at.y + Math.floor((at.h - size - 1) / 2), at.w - 2, ink(size, col, CENTRED))
}

/** One line that shrinks a little to fit its width, and is cut only when that doesn't help. */
export function fitted(ui: UI, text: string, x: number, y: number, w: number, style: TextStyle & { size?: number }): void {
  const { size: full = 12, bold, serif } = style
  const least = Math.max(8, full - 3)
  let size = full
  while (size > least && inStandard(() => ui.measure(text, size, bold, serif)) > w) size--
  ui.text(text, x, y + Math.floor((full - size) / 2), { ...style, size, within: w })
}

export interface Lines extends TextStyle {
  step: number
  most?: number
}

/** Wrapped text; returns the y below it. */
export function lines(ui: UI, text: string, x: number, y: number, w: number, style: Lines): number {
  return paragraph(ui, text, x, y, w, style.most ?? Infinity, style)
}

export const milestoneTitle = ({ stars, title }: RoomStarReward): string => `★ ${stars}/${ALL_STARS} · ${title}`

/** What a star milestone pays, side by side. */
export function milestoneCells(ui: UI, c: Context, row: RoomStarReward, x: number, y: number, size: number, step: number): void {
  if (row.hidreskan) hidreskanCell(c, row.hidreskan, x, y, size)
  const first = row.hidreskan ? x + step : x
  starGiveList(row).forEach(([id, count], i) => {
    rewardCell(ui, c, id, count, first + step * i, y, size)
  })
}
