// The settings screen.
import { Gfx } from '../../art/gfx.ts'
import { extend } from '../../core/extend.ts'
import { C, HGT, W } from '../constants.ts'
import { shadeStage } from '../stage.ts'
import { type Point, UI } from '../ui.ts'
import { type PresetRow, type SettingsRow, type SliderRow, settingsRows } from './rows.ts'

const WIN_W = 400
const TEXT_X = 76
const SLIDER_W = 220
/** What can be pressed reaches a little beyond what is seen: a finger is thicker than a mouse's arrow. */
const ZONE_H = 18

function drawSetting(
  ui: UI,
  c: CanvasRenderingContext2D,
  row: SettingsRow,
  x: number,
  y: number,
  lit: boolean,
  select: () => void,
): void {
  const right = x + WIN_W - TEXT_X - 22
  if (lit) {
    c.fillStyle = 'rgba(242, 220, 154, 0.12)'
    c.fillRect(x - 18, y - 2, right - x + 22, 27)
    ui.cursor(x - 12, y + 6)
  }
  ui.text(row.label, x, y, { size: 11, bold: lit, col: lit ? C.gold : C.cream })
  if (row.value) ui.text(row.value, right, y + 5, { size: 11, align: 'right', col: C.sub })
  if (row.kind === 'slider') slider(ui, row, x, y + 18, select)
  else if (row.kind === 'opener') ui.text(row.note, x, y + 12, { size: 10, col: C.sub })
  else presetStrip(ui, c, row, x, y + 12, lit, select)
}

function presetStrip(
  ui: UI,
  c: CanvasRenderingContext2D,
  row: PresetRow,
  x: number,
  y: number,
  lit: boolean,
  select: () => void,
): void {
  const w = (row.value ? 220 : 300) / row.presets.length
  row.presets.forEach(({ id, tag }, i) => {
    const left = Math.round(x + w * i)
    const width = Math.round(x + w * (i + 1)) - left - 3
    const on = id === row.current
    c.fillStyle = on ? C.brass : '#0e1434'
    c.fillRect(left, y, width, 13)
    const col = on ? C.ink2 : lit ? C.cream : C.dim
    ui.text(tag, left + width / 2, y + 2, { size: 9, bold: on, align: 'center', shadow: !on, col })
    ui.hit(left, y - 4, width + 3, ZONE_H, () => {
      select()
      row.set(id)
    })
  })
}

/** A rail whose value follows the mouse. */
function slider(ui: UI, row: SliderRow, x: number, y: number, select: () => void): void {
  ui.rail(x, y, SLIDER_W, row.share)
  const take = (_button: number, point: Point): void => {
    const move = ({ x: at }: Point): void => row.place((at - x) / SLIDER_W)
    select()
    move(point)
    ui.drag = { move }
  }
  ui.hit(x - 6, y - 9, SLIDER_W + 12, ZONE_H, take, { drags: true })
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
        this.closeBtn(x + WIN_W - 28, y + 4, () => this.pop())
        Gfx.menuIcon(c, 'settings', x + 20, y + 20, 32)
        rows.forEach((row, i) => {
          const rowY = y + 22 + step * i
          const select = (): void => {
            screen.sel = i
          }
          this.hit(x + TEXT_X - 18, rowY - 2, WIN_W - TEXT_X - 16, step, () => {
            select()
            if (row.kind === 'opener') row.open()
          })
          drawSetting(this, c, row, x + TEXT_X, rowY, i === screen.sel, select)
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
