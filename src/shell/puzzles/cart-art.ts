// How the rails, carts, ore and buffers of the cart puzzle look.
import type { Context } from '../../art/canvas.ts'
import { active, type CartBoard, type CartState, opposite, type RailCell, type RailDir, STEPS } from './carts.ts'

const GROUND = '#2a2434'
const SLEEPER = '#5a4330'
const COLOURS = { blue: '#5aa8ff', yellow: '#ffd24a' } as const

interface Route {
  from: RailDir
  to: RailDir
  /** A branch that the switch does not join now. */
  off?: boolean
}

/** The ways through a cell, as a rolling cart takes them. */
function routes(cell: RailCell, open: readonly RailDir[]): Route[] {
  const ways: Route[] = []
  for (const from of open) {
    const to = open.find((way) => way !== from)
    if (to === undefined) ways.push({ from, to: from })
    else if (!ways.some((way) => way.from === to && way.to === from)) ways.push({ from, to })
  }
  const closed = cell.turnout?.alts.find((way) => !open.includes(way))
  return closed === undefined ? ways : [{ from: cell.turnout!.stem, to: closed, off: true }, ...ways]
}

function drawRoute(c: Context, x: number, y: number, s: number, { from, to, off }: Route): void {
  const half = s / 2
  const stroke = (width: number, col: string, dash: number[] = []): void => {
    c.setLineDash(dash)
    c.lineWidth = width
    c.strokeStyle = col
    c.beginPath()
    c.moveTo(x + STEPS[from][0] * half, y + STEPS[from][1] * half)
    if (from === to) c.lineTo(x, y)
    else c.quadraticCurveTo(x, y, x + STEPS[to][0] * half, y + STEPS[to][1] * half)
    c.stroke()
  }
  const gauge = s * (off ? 0.3 : 0.36)
  const rail = off ? 3 : 4
  const sleepers = [s / 12, s / 12]
  const wood = off ? '#3c3038' : SLEEPER
  c.save()
  stroke(gauge + s * 0.18, wood, sleepers)
  stroke(gauge, off ? '#6c7290' : '#dde2f2')
  stroke(gauge - rail, GROUND)
  stroke(gauge - rail, wood, sleepers)
  c.restore()
}

/** Two bars across every end of the track. */
function drawBuffer(c: Context, x: number, y: number, s: number, { conn, kind }: RailCell): void {
  if (kind !== 'blue' && kind !== 'yellow') return
  c.fillStyle = COLOURS[kind]
  c.globalAlpha = 0.22
  c.fillRect(x - s / 2 + 1, y - s / 2 + 1, s - 2, s - 2)
  c.globalAlpha = 1
  const ends = conn.map(opposite).filter((side) => !conn.includes(side))
  for (const side of ends) {
    const [dx, dy] = STEPS[side]
    for (const reach of [0.44, 0.3]) {
      const [w, h] = dx ? [s * 0.08, s * 0.7] : [s * 0.7, s * 0.08]
      c.fillRect(x + dx * reach * s - w / 2, y + dy * reach * s - h / 2, w, h)
    }
  }
}

function drawOre(c: Context, x: number, y: number, s: number): void {
  const lumps = [
    [-0.25, 0.16, 0.17],
    [0.24, 0.17, 0.18],
    [0, 0.14, 0.22],
    [-0.12, -0.07, 0.18],
    [0.13, -0.05, 0.16],
  ] as const
  for (const [dx, dy, r] of lumps) {
    for (const [shift, col] of [
      [0, '#3a1c10'],
      [-0.03, '#c8682c'],
    ] as const) {
      c.beginPath()
      c.arc(x + (dx + shift) * s, y + (dy + shift) * s, (r + shift / 2) * s, 0, Math.PI * 2)
      c.fillStyle = col
      c.fill()
    }
    c.fillStyle = '#ffb070'
    c.fillRect(Math.round(x + (dx - 0.07) * s), Math.round(y + (dy - 0.08) * s), 2, 2)
  }
}

/** The board without its carts; (left, top) is its corner and `s` the side of a cell. */
export function drawRails(c: Context, board: CartBoard, state: CartState, left: number, top: number, s: number): void {
  const middle = ({ x, y }: RailCell): [number, number] => [left + (x + 0.5) * s, top + (y + 0.5) * s]
  const cells = board.cells.flatMap((cell, i) => (cell ? { cell, ways: routes(cell, active(board, state, i)) } : []))
  for (const { cell } of cells) drawBuffer(c, ...middle(cell), s, cell)
  for (const { cell, ways } of cells) for (const way of ways) drawRoute(c, ...middle(cell), s, way)
  for (const { cell, ways } of cells) {
    const [x, y] = middle(cell)
    if (cell.kind === 'ore') drawOre(c, x, y, s)
    if (!cell.turnout) continue
    const joined = ways.find(({ off }) => !off)!
    const branch = joined.from === cell.turnout.stem ? joined.to : joined.from
    const [dx, dy] = STEPS[branch]
    c.fillStyle = '#10141f'
    c.beginPath()
    c.arc(x, y, s * 0.13, 0, Math.PI * 2)
    c.fill()
    c.fillStyle = '#7dffb0'
    c.beginPath()
    c.arc(x + dx * s * 0.3, y + dy * s * 0.3, s * 0.09, 0, Math.PI * 2)
    c.fill()
    c.beginPath()
    c.arc(x, y, s * 0.05, 0, Math.PI * 2)
    c.fill()
  }
}

export function drawCart(c: Context, x: number, y: number, s: number, loaded: boolean, lit: boolean): void {
  const [w, h] = [s * 0.66, s * 0.36]
  const top = y - h * 0.35
  if (loaded) {
    const heap = [
      [-0.18, 0, 0.14],
      [0.18, 0, 0.13],
      [0, -0.05, 0.19],
    ] as const
    for (const [grow, col] of [
      [2, '#3a1c10'],
      [0, '#e07a34'],
    ] as const) {
      c.fillStyle = col
      for (const [dx, dy, r] of heap) {
        c.beginPath()
        c.arc(x + dx * s, top + dy * s, r * s + grow, 0, Math.PI * 2)
        c.fill()
      }
    }
    c.fillStyle = '#ffc890'
    c.fillRect(Math.round(x - s * 0.08), Math.round(top - s * 0.17), 2, 2)
  }
  const tub = (grow: number, col: string): void => {
    c.beginPath()
    c.moveTo(x - w / 2 - grow, top - grow)
    c.lineTo(x + w / 2 + grow, top - grow)
    c.lineTo(x + w * 0.38 + grow, top + h + grow)
    c.lineTo(x - w * 0.38 - grow, top + h + grow)
    c.closePath()
    c.fillStyle = col
    c.fill()
  }
  tub(2, lit ? '#fff3c8' : '#0b0d16')
  tub(0, lit ? '#b98a3c' : '#6d7490')
  c.fillStyle = lit ? '#f2dc9a' : '#aab2cc'
  c.fillRect(x - w / 2, top, w, Math.max(2, s * 0.06))
  for (const side of [-1, 1]) {
    c.beginPath()
    c.arc(x + side * w * 0.24, top + h + s * 0.04, s * 0.09, 0, Math.PI * 2)
    c.fillStyle = '#0b0d16'
    c.fill()
    c.beginPath()
    c.arc(x + side * w * 0.24, top + h + s * 0.04, s * 0.04, 0, Math.PI * 2)
    c.fillStyle = '#c9cedd'
    c.fill()
  }
}
