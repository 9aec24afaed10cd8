// Small parts of the domains' screens: signs, the start button, the track of a count, loot.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { CalyxDef } from '../../../core/content/calyx.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, W } from '../../../shell/constants.ts'
import type { Point, UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { Relic } from '../../../world/goods.ts'
import { calyxDrops } from '../../shops/calyx-drops.ts'
import { TONE } from './kinds.ts'
import type { InvDelta } from './rules/gains.ts'

export type LootEntry = { relic: Relic } | { id: string; n: number; rar: number }

const LOOT = { size: 38, step: 42 }

export function domainInfo(c: Context, x: number, y: number): void {
  c.fillStyle = TONE.black
  oval(c, x, y, 8, 8)
  c.fill()
  c.strokeStyle = C.brass
  c.lineWidth = 1
  oval(c, x, y, 7.5, 7.5)
  c.stroke()
  c.fillStyle = C.brassHi
  c.fillRect(x - 1, y - 4, 2, 2)
  c.fillRect(x - 1, y - 1, 2, 6)
}

export function domainStartButton(
  ui: UI,
  c: Context,
  x: number,
  y: number,
  w: number,
  h: number,
  cost: number,
  ok: boolean,
  run: () => void,
  label: string,
): void {
  const face = c.createLinearGradient(0, y, 0, y + h)
  face.addColorStop(0, ok ? '#f2dc9a' : '#2a2c44')
  face.addColorStop(1, ok ? '#b08a44' : TONE.night)
  c.fillStyle = '#000'
  c.fillRect(x, y, w, h)
  c.fillStyle = face
  c.fillRect(x + 1, y + 1, w - 2, h - 2)
  c.fillStyle = `rgba(255,255,255,${ok ? 0.55 : 0.15})`
  c.fillRect(x + 1, y + 1, w - 2, 1)
  c.fillStyle = 'rgba(0,0,0,0.35)'
  c.fillRect(x + 1, y + h - 2, w - 2, 1)
  c.fillStyle = ok ? C.brassDk : TONE.grey
  for (let dy = 6; dy < h - 5; dy += 3) c.fillRect(x + 84, y + dy, 1, 1)
  Gfx.itemIcon(c, 'power', x + 8, y + (h - 18) / 2, 18)
  ui.text(`×${cost}`, x + 30, y + h / 2 - 7, { size: 12, bold: true, col: ok ? TONE.ink : C.bad, shadow: !ok })
  const col = ok ? '#1c1208' : C.cream
  ui.text(label, x + (84 + w) / 2, y + h / 2 - 7, { size: 13, bold: true, align: 'center', col, shadow: !ok })
  ui.hit(x, y, w, h, run)
}

/** Hints below a window, on a strip that keeps them readable over snow. */
export function domainHints(ui: UI, hints: readonly Hint[], y: number): void {
  ui.ctx.fillStyle = 'rgba(2,3,12,0.9)'
  ui.ctx.fillRect(ui.left, y - 4, ui.right - ui.left, 21)
  ui.hints(hints, W / 2 + 6, y, { align: 'center' })
}

/** What a domain can pay, in a row of cells 40 apart. */
export function domainDrops(c: Context, calyx: CalyxDef, x: number, y: number, size: number, icon: number): void {
  const { sets = ['thunder'] } = calyx
  const margin = (size - icon) / 2
  calyxDrops(calyx).forEach((id, i) => {
    const left = x + 40 * i
    const set = sets[i % sets.length]
    Gfx.rarityCell(c, left, y, size, size, ITEMS[id]?.rar ?? 4)
    Gfx.itemIcon(c, id, left + margin, y + margin, icon, set)
  })
}

/** New relics, then items from the rarest. */
export function domainLoot(ui: UI, { relics, items }: InvDelta): LootEntry[] {
  const fresh = new Set(relics)
  const goods = Object.entries(items).map(([id, n]) => ({ id, n, rar: ITEMS[id]?.rar ?? 1 }))
  return [
    ...ui.game!.state.inv.relics.filter(({ uid }) => fresh.has(uid)).map((relic) => ({ relic })),
    ...goods.sort((a, b) => b.rar - a.rar),
  ]
}

export function domainLootGrid(
  ui: UI,
  c: Context,
  loot: readonly LootEntry[],
  x: number,
  y: number,
  columns: number,
  rows: number,
): void {
  const { size, step } = LOOT
  if (!loot.length) ui.text('Ничего', x, y + 2, { size: 11, col: C.dim })
  loot.slice(0, columns * rows).forEach((entry, i) => {
    const [left, top] = [x + step * (i % columns), y + step * Math.floor(i / columns)]
    if ('relic' in entry) {
      const { slot, set } = entry.relic
      Gfx.rarityCell(c, left, top, size, size, 4)
      Gfx.itemIcon(c, `relic:${slot}`, left + 3, top + 3, 32, set)
      return
    }
    Gfx.rarityCell(c, left, top, size, size, entry.rar)
    Gfx.itemIcon(c, entry.id, left + 3, top + 3, 32)
    c.fillStyle = 'rgba(2,3,12,0.55)'
    c.fillRect(left, top + size - 11, size, 11)
    ui.text(`×${fmt(entry.n)}`, left + size - 2, top + size - 10, { size: 9, bold: true, align: 'right' })
  })
  const hidden = loot.length - columns * rows
  if (hidden <= 0) return
  const more = t(`и ещё ${hidden}`, `and ${hidden} more`)
  ui.text(more, x + columns * step - 4, y + rows * step - 2, { size: 10, align: 'right', col: C.sub })
}

/** A rail for a count from 1 to `max`. With `set` it follows a click or a drag. */
export function domainTrack(
  ui: UI,
  { x, y, w }: { x: number; y: number; w: number },
  n: number,
  max: number,
  set?: (n: number) => void,
): void {
  ui.rail(x, y, w, max > 1 ? (n - 1) / (max - 1) : 1, set ? C.brassHi : TONE.grey)
  if (!set) return
  const move = (point: Point): void => set(1 + clamp((point.x - x) / w, 0, 1) * (max - 1))
  const take = (_button: number, point: Point): void => {
    move(point)
    ui.drag = { move }
  }
  ui.hit(x - 6, y - 9, w + 12, 18, take, { drags: true })
}

/** A padlock around (x, y). */
export function domainLock(c: Context, x: number, y: number, col: string): void {
  c.fillStyle = col
  c.fillRect(x - 4, y - 1, 8, 7)
  c.strokeStyle = col
  c.lineWidth = 1.5
  c.beginPath()
  c.arc(x, y - 1, 3, Math.PI, 0)
  c.stroke()
}
