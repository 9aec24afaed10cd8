// The settings screen.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { rect } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { C, HGT, W } from '../constants.ts'
import { shadeStage } from '../stage.ts'
import { type Point, UI } from '../ui.ts'
import { rule } from '../widgets/paragraph.ts'
import { type PresetRow, type SettingsRow, type SliderRow, settingsRows } from './rows.ts'

const WIN_W = 560
const LABEL_X = 58
/** The column of what can be changed, and where the values end. */
const CONTROL = { x: 232, w: 246 }
const VALUE_X = WIN_W - 20
/** What can be pressed reaches a little beyond what is seen: a finger is thicker than a mouse's arrow. */
const ZONE_H = 22

/** One row, centred on `y`. */
function drawSetting(ui: UI, c: Context, row: SettingsRow, x: number, y: number, lit: boolean, select: () => void): void {
  if (lit) {
    rect(c, 'rgba(242, 220, 154, 0.14)', x + LABEL_X - 18, y - 12, WIN_W - LABEL_X + 6, 24)
    ui.cursor(x + LABEL_X - 12, y)
  }
  const controlX = x + CONTROL.x
  ui.text(ui.clip(row.label, CONTROL.x - LABEL_X - 6, 12, lit), x + LABEL_X, y - 7, { bold: lit, col: lit ? C.gold : C.cream })
  if (row.value) ui.text(row.value, x + VALUE_X, y - 6, { size: 11, align: 'right', col: C.sub })
  if (row.kind === 'slider') slider(ui, row, controlX, y, select)
  else if (row.kind === 'opener') ui.text(row.note, controlX, y - 6, { size: 11, col: C.sub })
  else presetStrip(ui, c, row, controlX, y - 8, lit, select)
}

function presetStrip(ui: UI, c: Context, row: PresetRow, x: number, y: number, lit: boolean, select: () => void): void {
  const w = (CONTROL.w + 3) / row.presets.length
  row.presets.forEach(({ id, tag }, i) => {
    const left = Math.round(x + w * i)
    const width = Math.round(x + w * (i + 1)) - left - 3
    const on = id === row.current
    rect(c, on ? C.brass : '#141b44', left, y, width, 16)
    const col = on ? C.ink2 : lit ? C.cream : C.sub
    ui.text(tag, left + width / 2, y + 3, { size: 10, bold: on, align: 'center', shadow: !on, col })
    ui.hit(left, y - 3, width + 3, ZONE_H, () => {
      select()
      row.set(id)
    })
  })
}

/** A rail whose value follows the mouse. */
function slider(ui: UI, row: SliderRow, x: number, y: number, select: () => void): void {
  ui.rail(x, y, CONTROL.w, row.share)
  ui.hit(x - 6, y - ZONE_H / 2, CONTROL.w + 12, ZONE_H, (_button, point) => {
    const move = ({ x: at }: Point): void => row.place((at - x) / CONTROL.w)
    select()
    move(point)
    ui.drag = { move }
  })
}

const settings = extend(UI, {
  openSettings(): void {
    const screen = this.push({
      name: 'settings',
      pause: true,
      draw: (c) => {
        const rows = settingsRows(this)
        const step = rows.length > 11 ? 28 : rows.length === 11 ? 29 : rows.length === 10 ? 31 : 34
        const h = 64 + step * rows.length
        const x = (W - WIN_W) / 2
        const y = Math.round((HGT - h) / 2)
        if (this.mode === 'battle') shadeStage(this, c, 0.55)
        this.win(x, y, WIN_W, h, { title: 'Настройки' })
        this.closeBtn(x + WIN_W - 28, y - 14, () => this.pop())
        rows.forEach((row, i) => {
          const rowY = y + 28 + step * i
          if (row.icon) {
            Gfx.menuIcon(c, row.icon, x + 14, rowY - 9, 20)
            if (i) rule(c, x + 14, rowY - step / 2, WIN_W - 28)
          }
          const select = (): void => {
            screen.sel = i
          }
          this.hit(x + 10, rowY - step / 2, WIN_W - 20, step, () => {
            select()
            if (row.kind === 'opener') row.open()
          })
          drawSetting(this, c, row, x, rowY, i === screen.sel, select)
        })
        this.hints(
          [
            ['←→', 'Изменить'],
            ['Esc', 'Готово'],
          ],
          W / 2,
          y + h - 22,
          { align: 'center' },
        )
      },
      key: (key) => {
        const rows = settingsRows(this)
        const row = rows[screen.sel]
        if (this.listNav(screen, key, rows.length)) return
        if (row.kind === 'opener' && key === 'ok') row.open()
        else if (key === 'back' || key === 'ok') this.pop()
        else if (key === 'left' || key === 'right') {
          const step = key === 'left' ? -1 : 1
          if (row.kind === 'slider') row.change(step)
          else if (row.kind === 'presets') {
            const next = row.presets[row.presets.findIndex(({ id }) => id === row.current) + step]
            if (next) row.set(next.id)
          }
        }
      },
    })
  },
})

type Settings = typeof settings
declare module '../ui.ts' {
  interface UI extends Settings {}
}
