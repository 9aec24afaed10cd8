// One ticket of the conductor's book: a stub with the level, the rewards, and what can be done with it.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rarityCell } from '../../../art/icons/rarity.ts'
import { ell, rect, vgrad } from '../../../art/shapes.ts'
import { CONES } from '../../../core/content/cones.ts'
import { t } from '../../../core/language.ts'
import { hash } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { rewardCell } from '../../phone/events/rewards.ts'
import type { LevelRewardState } from './claims.ts'
import { BOOTH_REWARDS, type BoothReward, type LevelRelic } from './table.ts'

export const ROW = { h: 52, gap: 6, vis: 7 }
const STUB = 66
const CELL = 30

const PAPER = { ready: ['#f6e8c2', '#e2cc94'], locked: ['#a8a090', '#8a8272'], got: ['#cfc6b0', '#b4aa92'] }
const INK = { ready: '#3a2414', locked: '#4a443a', got: '#6a604e' }
const READY_LEVEL = '#8a2a1a'
const PUNCH = '#d0343e'

export interface Ticket {
  level: number
  state: LevelRewardState
  selected: boolean
  pick(): void
  claim(): void
}

type Cell = { item: string; n: number } | { cone: string } | LevelRelic

const cellsOf = ({ jade, items = {}, cone, relics = [], credits }: BoothReward): Cell[] => [
  ...(jade ? [{ item: 'jade', n: jade }] : []),
  ...Object.entries(items).map(([item, n]) => ({ item, n })),
  ...(cone ? [{ cone }] : []),
  ...relics,
  { item: 'credits', n: credits },
]

function drawCell(ui: UI, c: Context, cell: Cell, x: number, y: number): void {
  if ('item' in cell) rewardCell(ui, c, cell.item, cell.n, x, y, CELL)
  else if ('cone' in cell) {
    rarityCell(c, x, y, CELL, CELL, CONES[cell.cone].rarity)
    Gfx.drawConeCard(c, cell.cone, x + 5, y + 2, 20, 26, { info: false })
  } else {
    rarityCell(c, x, y, CELL, CELL, cell.stars)
    Gfx.itemIcon(c, `relic:${cell.slot}`, x + 3, y + 2, 24, cell.set)
  }
}

function paper(c: Context, level: number, [top, bottom]: readonly string[], x: number, y: number, w: number): void {
  const { h } = ROW
  rect(c, '#000', x - 1, y - 1, w + 2, h + 2)
  vgrad(
    c,
    y,
    y + h,
    [
      [0, top],
      [1, bottom],
    ],
    x,
    w,
  )
  for (let k = 0; k < 6; k++)
    rect(c, 'rgba(0, 0, 0, 0.06)', Math.round(x + hash(level, k, 5) * w), Math.round(y + 2 + hash(k, level, 6) * 46), 3, 1)
  rect(c, 'rgba(0, 0, 0, 0.12)', x, y + h - 2, w, 2)
  // The perforation.
  for (const edge of [y, y + h]) ell(c, '#100c08', x + STUB, edge, 5, 5)
  for (let dash = y + 6; dash < y + h - 6; dash += 5) rect(c, 'rgba(58, 36, 20, 0.55)', x + STUB, dash, 1, 2)
}

function punchedHole(c: Context, x: number, y: number): void {
  ell(c, '#2a2018', x, y, 7, 7)
  c.strokeStyle = 'rgba(255, 255, 255, 0.22)'
  c.lineWidth = 1
  c.beginPath()
  c.arc(x, y, 4, Math.PI, 1.6 * Math.PI)
  c.stroke()
}

function punchStamp(ui: UI, c: Context, x: number, y: number): void {
  const label = 'Погашен'
  const w = ui.measure(label, 10, true) + 12
  c.save()
  c.translate(x, y)
  c.rotate(-0.14)
  c.globalAlpha = 0.85
  c.strokeStyle = PUNCH
  c.lineWidth = 2
  c.strokeRect(-w / 2, -8, w, 16)
  ui.text(label, 0, -6, { size: 10, bold: true, align: 'center', col: PUNCH, shadow: false })
  c.restore()
}

export function levelTicket(
  ui: UI,
  c: Context,
  { level, state, selected, pick, claim }: Ticket,
  x: number,
  y: number,
  w: number,
): void {
  if (state === 'none') return
  const [end, middle] = [x + w - 84, y + ROW.h / 2]
  const ink = { align: 'center', col: INK[state], shadow: false } as const
  paper(c, level, PAPER[state], x, y, w)
  ui.text('УР.', x + STUB / 2, y + 7, { ...ink, size: 9, bold: true })
  ui.text(String(level), x + STUB / 2, y + 17, {
    ...ink,
    size: 22,
    bold: true,
    serif: true,
    col: state === 'ready' ? READY_LEVEL : ink.col,
  })

  const cells = cellsOf(BOOTH_REWARDS[level])
  for (const [i, cell] of cells.entries()) {
    const left = x + STUB + 10 + i * (cells.length > 6 ? 29 : 33)
    drawCell(ui, c, cell, left, middle - CELL / 2)
    if (state === 'got') rect(c, 'rgba(30, 24, 16, 0.35)', left, middle - CELL / 2, CELL, CELL)
  }

  if (state === 'got') {
    punchedHole(c, end + 14, middle)
    punchStamp(ui, c, end + 50, middle)
  } else if (state === 'ready') ui.button(end, middle - 12, 76, 24, 'Получить', claim, { active: selected, size: 11 })
  else ui.text(t(`С ${level} уровня`, `From Lv. ${level}`), end + 38, middle - 6, { ...ink, size: 10 })

  if (selected) {
    c.strokeStyle = C.brassHi
    c.lineWidth = 2
    c.strokeRect(x - 2, y - 2, w + 4, ROW.h + 4)
    ui.cursor(x - 10, middle)
  }
  ui.hit(x, y, w - 90, ROW.h, pick)
}
