// Small badges on cards of cones and relics, drawn straight onto the screen.
import type { Context } from '../canvas.ts'

const DARK = 'rgba(6,8,20,0.88)'

export const ROMAN_SUP = ['', 'I', 'II', 'III', 'IV', 'V'] as const

function disc(c: Context, x: number, y: number, r: number, fill: string, rim?: string, width = 1): void {
  c.beginPath()
  c.arc(x, y, r, 0, Math.PI * 2)
  c.fillStyle = fill
  c.fill()
  if (!rim) return
  c.strokeStyle = rim
  c.lineWidth = width
  c.stroke()
}

/** The superimposition of a cone; the fifth is golden. */
export function supBadge(c: Context, x: number, y: number, sup = 1, r = 6): void {
  const level = Math.min(5, Math.max(1, sup || 1))
  const gold = level === 5
  const [cx, cy] = [Math.round(x + r), Math.round(y + r)]
  c.save()
  disc(c, cx, cy, r, gold ? '#d8a848' : 'rgba(8,10,24,0.88)', gold ? '#ffe8a0' : 'rgba(190,200,235,0.5)')
  c.font = 'bold 8px Tahoma, Arial, sans-serif'
  c.textAlign = 'center'
  c.textBaseline = 'middle'
  c.fillStyle = gold ? '#1a1206' : '#f1ead8'
  c.fillText(ROMAN_SUP[level]!, cx, cy + 0.5)
  c.restore()
}

export interface BadgeOptions {
  /** On a round badge of radius `r`. */
  badge?: boolean
  r?: number
  col?: string
}

/** Where the sign begins: in the middle of its badge when it has one. */
function place(c: Context, x: number, y: number, { badge, r = 6 }: BadgeOptions, fill: string, rim: string): [number, number] {
  if (!badge) return [Math.round(x), Math.round(y)]
  disc(c, x + r, y + r, r, fill, rim)
  return [x + r - 4, y + r - 5]
}

/** A padlock, 8 pixels wide and 10.5 high. */
export function lockIcon(c: Context, x: number, y: number, locked = true, opts: BadgeOptions = {}): void {
  c.save()
  const [ox, oy] = place(c, x, y, opts, DARK, locked ? 'rgba(242,220,154,0.6)' : 'rgba(154,166,208,0.4)')
  const col = opts.col ?? (locked ? (opts.badge ? '#f1ead8' : '#f2dc9a') : '#8a94b8')
  c.fillStyle = col
  c.strokeStyle = col
  c.lineWidth = 1.4
  c.beginPath()
  if (locked) {
    c.moveTo(ox + 1.5, oy + 5.5)
    c.arc(ox + 4, oy + 3.5, 2.5, Math.PI, 0)
    c.lineTo(ox + 6.5, oy + 5.5)
  } else {
    c.moveTo(ox + 3.2, oy + 5.5)
    c.arc(ox + 5.5, oy + 3, 2.3, Math.PI, 0)
  }
  c.stroke()
  if (locked) {
    c.fillRect(ox + 0.5, oy + 5, 7, 5.5)
    c.fillStyle = '#0a0c18'
    c.fillRect(ox + 3.5, oy + 6.8, 1.2, 2.2)
  } else c.strokeRect(ox + 1, oy + 5.5, 6, 4.5)
  c.restore()
}

/** A dark padlock with a gear: managing locks. */
export function lockGearIcon(c: Context, x: number, y: number): void {
  lockIcon(c, x, y, true, { col: '#181c2c' })
  const [cx, cy] = [Math.round(x) + 9, Math.round(y) + 9]
  c.save()
  disc(c, cx, cy, 3.2, '#181c2c')
  for (let i = 0; i < 6; i++) {
    const angle = (i * Math.PI) / 3
    c.fillRect(Math.round(cx + Math.cos(angle) * 3.3 - 0.8), Math.round(cy + Math.sin(angle) * 3.3 - 0.8), 1.6, 1.6)
  }
  disc(c, cx, cy, 1.2, '#e8e4d8')
  c.restore()
}

/** A minus at the corner of a selected card. */
export function minusBadge(c: Context, x: number, y: number, r = 6): void {
  const [cx, cy] = [Math.round(x + r), Math.round(y + r)]
  c.save()
  disc(c, cx, cy, r, '#f4f0e4', '#111842', 1.2)
  c.fillStyle = '#181c30'
  c.fillRect(cx - 3, cy - 1, 6, 2)
  c.restore()
}

/** A waste bin, red and full when something is marked. */
export function trashIcon(c: Context, x: number, y: number, active = true, opts: BadgeOptions = {}): void {
  c.save()
  const [ox, oy] = active
    ? place(c, x, y, opts, 'rgba(42,10,16,0.92)', 'rgba(255,106,106,0.75)')
    : place(c, x, y, opts, DARK, 'rgba(154,166,208,0.4)')
  const col = opts.col ?? (active ? '#ff6b6b' : '#8a94b8')
  c.fillStyle = col
  c.strokeStyle = col
  c.lineWidth = 1.2
  c.fillRect(ox + 2.5, oy + 0.5, 3, 1.2)
  c.fillRect(ox + 0.5, oy + 1.7, 7, 1.3)
  if (active) {
    c.fillRect(ox + 1.2, oy + 3.4, 5.6, 5.8)
    c.fillStyle = '#18080c'
    for (const dx of [2.6, 4.4]) c.fillRect(ox + dx, oy + 4.4, 1, 3.8)
  } else {
    c.strokeRect(ox + 1.4, oy + 3.5, 5.2, 5.4)
    for (const dx of [2.7, 4.4]) c.fillRect(ox + dx, oy + 4.6, 0.9, 3.2)
  }
  c.restore()
}

/** The funnel of a filter button. */
export function filterIcon(c: Context, x: number, y: number, col = '#f1ead8'): void {
  const [ox, oy] = [Math.round(x), Math.round(y)]
  const points = [1, 2, 11, 2, 7.2, 6.4, 7.2, 10.5, 4.8, 9.3, 4.8, 6.4]
  c.save()
  c.fillStyle = col
  c.beginPath()
  for (let i = 0; i < points.length; i += 2) c.lineTo(ox + points[i]!, oy + points[i + 1]!)
  c.fill()
  c.restore()
}
