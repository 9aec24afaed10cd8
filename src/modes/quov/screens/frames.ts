// Small pieces that the mode's screens are built of: the framed box, the padlock, the steps, the ornaments that a world pays.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ell, glow, rect, vgrad } from '../../../art/shapes.ts'
import { PLANAR_SETS, PLANAR_SLOTS } from '../../../core/content/relics.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { moving } from '../../../shell/kept-page.ts'
import type { UI } from '../../../shell/ui.ts'
import { DOMAINS, WORLDS } from '../tables.ts'
import type { DomainType, RunPathId } from '../types.ts'
import { SIM } from './palette.ts'

const STEPS = ['Мир', 'Путь', 'Команда']

/** The way to the start of a run; `cur` is where the player is. */
export function quovSteps(ui: UI, cur: number): void {
  const c = ui.ctx
  STEPS.forEach((step, i) => {
    const [x, y] = [206 + 100 * i, 12]
    const [ground, line, col] =
      i === cur
        ? ['rgba(200, 144, 255, 0.3)', SIM.violet, '#fff4e0']
        : i < cur
          ? ['rgba(8, 4, 22, 0.8)', SIM.cyan, SIM.cyan]
          : ['rgba(8, 4, 22, 0.8)', '#3a3050', C.dim]
    c.fillStyle = ground
    c.fillRect(x, y, 90, 20)
    c.fillStyle = line
    c.fillRect(x, y + 19, 90, 1)
    ui.text(`${i + 1}  ${t(step, ['World', 'Path', 'Team'][i])}`, x + 45, y + 4, {
      size: 11,
      bold: i === cur,
      align: 'center',
      col,
    })
  })
}

/** Where the Aeon of a Path is met. */
export function quovAeonWhere(path: RunPathId): string {
  if (path === 'glaiqua' || path === 'vagren') return t('учебный тест Кайскин', "Kaiskyn's trial run")
  for (const { name, aeons } of WORLDS) {
    const entry = aeons.find((aeon) => aeon.path === path)
    if (entry?.after === 'elite') return t(`${name}, после элиты`, `${name}, after an elite`)
    if (entry) return t(`${name}, после первой победы`, `${name}, after the first victory`)
  }
  return t('неизвестно где', 'nobody knows where')
}

/** The planar ornaments that a world pays; returns the x after them. */
export function quovSetCells(
  ui: UI,
  c: Context,
  { set }: { set?: string | null },
  sets: number,
  x: number,
  y: number,
  s: number,
): number {
  if (!set) {
    PLANAR_SETS.forEach((id, i) => {
      const [left, top, size] = [Math.round(x + i * 0.72 * s), y + 3 * i, Math.round(0.7 * s)]
      Gfx.rarityCell(c, left, top, size, size, 4)
      Gfx.itemIcon(c, 'relic:sphere', left + 2, top + 2, size - 4, id)
    })
    return x + PLANAR_SETS.length * 0.72 * s + 8
  }
  PLANAR_SLOTS.forEach(({ key }, i) => {
    const left = x + i * (s + 6)
    Gfx.rarityCell(c, left, y, s, s, 4)
    Gfx.itemIcon(c, `relic:${key}`, left + 3, y + 3, s - 6, set)
    const count = `×${sets}`
    const w = Math.ceil(ui.measure(count, 9, true)) + 6
    c.fillStyle = '#0a0a10'
    c.fillRect(left + s - w, y + s - 12, w, 12)
    ui.text(count, left + s - 3, y + s - 10, { size: 9, bold: true, align: 'right', col: '#fff' })
  })
  return x + PLANAR_SLOTS.length * (s + 6)
}

export function quovFrameBox(ui: UI, x: number, y: number, w: number, h: number, col?: string): void {
  const c = ui.ctx
  c.fillStyle = 'rgba(8, 4, 22, 0.86)'
  c.fillRect(x, y, w, h)
  ui.frameLine(x, y, w, h, '#010006')
  ui.frameLine(x + 1, y + 1, w - 2, h - 2, col ?? SIM.line)
  c.fillStyle = col ?? SIM.violet
  for (const left of [x + 1, x + w - 7]) {
    for (const top of [y + 1, y + h - 3]) c.fillRect(left, top, 6, 2)
  }
}

/** The light that a curio floats in; its base is at `foot`. */
export function pedestal(c: Context, x: number, foot: number, on: boolean): void {
  glow(c, x, foot - 52, on ? 76 : 50, on ? '#fff0c8' : SIM.violet, on ? 0.34 : 0.24)
  vgrad(c, foot - 112, foot - 2, [[0, 'rgba(80, 224, 255, 0)'], [1, 'rgba(80, 224, 255, 0.22)']], x - 37, 74) // biome-ignore format: a beam
  ell(c, '#0a0418', x, foot, 52, 11)
  ell(c, on ? SIM.violet : '#4a3a7a', x, foot - 1, 46, 9)
  ell(c, '#1c1040', x, foot - 2, 40, 7)
}

const BLANK = { short: '?', col: '#4a3e6a' }

/** The domains of a world in a row: those behind the team, where it stands, and what is known of the others. */
export function drawTrack(
  ui: UI,
  c: Context,
  { d, log }: { readonly d: number; readonly log: readonly DomainType[] },
  plan: readonly (readonly DomainType[])[],
  y: number,
): void {
  const step = Math.min(56, 560 / Math.max(1, plan.length - 1))
  const left = 320 - (step * (plan.length - 1)) / 2
  rect(c, '#3a2c60', left, y - 1, step * (plan.length - 1), 2)
  if (d) rect(c, SIM.violet, left, y - 1, step * Math.min(d, plan.length - 1), 2)
  plan.forEach((choices, i) => {
    const type = i <= d ? log[i] : choices.length === 1 ? choices[0] : undefined
    const { col, short } = type ? DOMAINS[type] : BLANK
    const x = left + step * i
    if (i === d) moving(() => ui.diamond(x, y, 11 + Math.sin(5 * ui.t), col, '#fff4e0'))
    else ui.diamond(x, y, 8, i < d ? dark(col, 0.25) : '#120a24', col)
    const name = ui.clip(short, step, 9, i === d)
    ui.text(name, x, y + 13, { size: 9, bold: i === d, align: 'center', col: i === d ? C.gold : i < d ? C.cream : C.dim })
  })
}
