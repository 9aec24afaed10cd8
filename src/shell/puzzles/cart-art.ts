// How the rails, carts, ore and buffers of the cart puzzle look.
import type { Context } from '../../art/canvas.ts'
import { SS } from '../../art/pen.ts'
import { pixelArt } from '../../art/pixel-art.ts'
import { ell, poly, rect } from '../../art/shapes.ts'
import { hash } from '../../core/math.ts'
import { drawThing } from '../thing-picture.ts'
import { active, type CartBoard, type CartState, opposite, type RailCell, type RailDir, STEPS } from './carts.ts'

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

/** Things are painted in a box of `BOX` units around its middle, whatever the side `s` of a cell. */
const BOX = 68

function drawInCell(c: Context, key: string, x: number, y: number, s: number, paint: (g: Context) => void): void {
  drawThing(c, `cart ${key}`, x - s / 2, y - s / 2, s, s, (g) => {
    g.translate(s / 2, s / 2)
    g.scale(s / BOX, s / BOX)
    paint(g)
  })
}

/** One way through a cell in hard pixels: its bed of gravel, or what lies on it. */
function routePicture(s: number, { from, to, off }: Route, bed: boolean): HTMLCanvasElement {
  return pixelArt(
    `cart rails|${s}|${from}|${to}|${off}|${bed}`,
    s,
    s,
    (_, g) => {
      g.scale(SS, SS)
      const half = s / 2
      /** Four sleepers lie in a cell: `wide` is the share of their distance that is covered, in its middle or from `start`. */
      const stroke = (width: number, col: string, wide = 1, start = (1 - wide) / 2): void => {
        g.setLineDash(wide < 1 ? [(wide * s) / 4, ((1 - wide) * s) / 4] : [])
        g.lineDashOffset = (-start * s) / 4
        g.lineWidth = width
        g.strokeStyle = col
        g.beginPath()
        g.moveTo(half + STEPS[from][0] * half, half + STEPS[from][1] * half)
        if (from === to) g.lineTo(half, half)
        else g.quadraticCurveTo(half, half, half + STEPS[to][0] * half, half + STEPS[to][1] * half)
        g.stroke()
      }
      const gauge = s * (off ? 0.3 : 0.36)
      if (bed) {
        stroke(gauge + s * 0.34, '#1c1726')
        return stroke(gauge + s * 0.28, '#3b3346')
      }
      const rail = Math.max(2, Math.round(s / 17))
      stroke(gauge + 2, '#14101c')
      stroke(gauge, off ? '#6c7290' : '#dfe5f6')
      stroke(gauge - rail, off ? '#4c5270' : '#8c96b8')
      g.globalCompositeOperation = 'destination-out'
      stroke(gauge - 2 * rail + 1, '#000')
      g.globalCompositeOperation = 'destination-over'
      const [wood, lit, edge] = off ? ['#43353a', '#4e3f42', '#1c1622'] : ['#74532f', '#94703f', '#1f1518']
      stroke(gauge + s * 0.18, lit, 0.16, 0.24)
      stroke(gauge + s * 0.18, wood, 0.52)
      stroke(gauge + s * 0.18 + 2, edge, 0.68)
    },
    false,
  )
}

/** A stop across every end of the track: a wooden one, or one in the colour of the carts that belong there. */
function drawBuffer(c: Context, x: number, y: number, s: number, { conn, kind }: RailCell): void {
  const goal = kind === 'blue' || kind === 'yellow'
  if (kind === 'ore' || (!goal && conn.length > 1)) return
  const col = goal ? COLOURS[kind] : '#8a5c34'
  for (const side of conn.map(opposite).filter((side) => !conn.includes(side))) {
    drawInCell(c, `buffer ${kind} ${side}`, x, y, s, (g) => {
      g.rotate(((side - 1) * Math.PI) / 2)
      rect(g, '#59627f', 26, -19, 6, 38)
      for (const at of [-12, 12]) {
        rect(g, '#59627f', 10, at - 3, 9, 6)
        rect(g, '#cfd6ea', 6, at - 7, 5, 14)
      }
      rect(g, col, 17, -27, 10, 54)
      for (const at of [-18, -3, 12]) poly(g, '#232842', [17, at + 5, 27, at - 2, 27, at + 4, 17, at + 11])
    })
  }
}

/** What the miners have left lying beside the track. */
const LEFT_THERE: readonly ((g: Context) => void)[] = [
  (g) => {
    for (const [x, y, r] of [
      [-12, 4, 12],
      [10, 8, 9],
      [2, -8, 8],
      [20, -4, 5],
    ]) {
      poly(g, '#4e4460', [
        x! - r!,
        y! + 0.6 * r!,
        x! - 0.7 * r!,
        y! - 0.6 * r!,
        x! + 0.2 * r!,
        y! - r!,
        x! + r!,
        y!,
        x! + 0.6 * r!,
        y! + 0.8 * r!,
      ])
    }
  },
  (g) => {
    rect(g, '#7a5632', -18, -12, 30, 28)
    for (const at of [-12, 0, 11]) rect(g, '#5a3e26', -18, at, 30, 3)
    rect(g, '#94703f', -20, -16, 34, 6)
    poly(g, '#4e4460', [14, 16, 16, 8, 22, 6, 27, 12, 25, 17])
  },
  (g) => {
    for (const [i, y] of [12, 5, -2].entries()) {
      rect(g, i % 2 ? '#74532f' : '#85613a', -26 + 3 * i, y, 48 - 5 * i, 6)
      ell(g, '#b08a58', -24 + 3 * i, y + 3, 3, 3)
    }
  },
  (g) => {
    poly(g, '#8a6a42', [-18, 16, -15, 19, 14, -9, 11, -12])
    poly(g, '#8f9ab8', [-8, -16, 10, -14, 22, -2, 24, 12, 16, 0, 8, -7])
    poly(g, '#4e4460', [4, 18, 8, 9, 17, 8, 22, 15, 20, 20])
  },
]

/** Lies in some of the places that no track takes, on the board and at its sides. */
function drawLeftovers(c: Context, { w, h, cells, def }: CartBoard, left: number, top: number, s: number): void {
  for (let y = 0; y < h; y++) {
    for (let x = -1; x <= w; x++) {
      const lot = hash(x, y, def.title.length)
      if ((x >= 0 && x < w && cells[y * w + x]) || lot > 0.45) continue
      const kind = Math.floor(hash(y, x, 7) * LEFT_THERE.length)
      const [dx, dy] = [12 * hash(x, y, 3) - 6, 12 * hash(x, y, 4) - 6]
      drawInCell(c, `left ${kind}`, left + (x + 0.5) * s + dx, top + (y + 0.5) * s + dy, s, LEFT_THERE[kind]!)
    }
  }
}

/** Lumps of ore: the middle of each, and its size. */
type Lump = readonly [x: number, y: number, r: number]

function paintOre(g: Context, lumps: readonly Lump[]): void {
  for (const [x, y, r] of lumps) {
    const at = (...points: number[]): number[] => points.map((way, i) => (i % 2 ? y : x) + way * r)
    poly(g, '#8f431f', at(-1, 0.3, -0.7, -0.6, 0.1, -1, 0.8, -0.6, 1, 0.3, 0.5, 0.9, -0.6, 0.9))
    poly(g, '#cf6c2e', at(-1, 0.3, -0.7, -0.6, 0.1, -1, 0.45, -0.2, 0, 0.5))
    poly(g, '#f5a660', at(-0.7, -0.6, 0.1, -1, 0.45, -0.2, -0.25, -0.15))
  }
}

const HEAP: readonly Lump[] = [
  [-8, -9, 10],
  [8, -8, 10],
  [-18, 7, 10],
  [18, 8, 11],
  [0, 6, 13],
]
const LOAD: readonly Lump[] = [
  [-12, -13, 8],
  [12, -13, 8],
  [0, -16, 10],
]

/** The board without its carts; (left, top) is its corner and `s` the side of a cell. */
export function drawRails(c: Context, board: CartBoard, state: CartState, left: number, top: number, s: number): void {
  const middle = ({ x, y }: RailCell): [number, number] => [left + (x + 0.5) * s, top + (y + 0.5) * s]
  drawLeftovers(c, board, left, top, s)
  const cells = board.cells.flatMap((cell, i) => (cell ? { cell, ways: routes(cell, active(board, state, i)) } : []))
  for (const bed of [true, false]) {
    for (const { cell, ways } of cells) {
      for (const way of ways) c.drawImage(routePicture(s, way, bed), left + cell.x * s, top + cell.y * s)
    }
  }
  for (const { cell } of cells) drawBuffer(c, ...middle(cell), s, cell)
  for (const { cell, ways } of cells) {
    const [x, y] = middle(cell)
    if (cell.kind === 'ore') drawInCell(c, 'ore', x, y, s, (g) => paintOre(g, HEAP))
    if (!cell.turnout) continue
    const joined = ways.find(({ off }) => !off)!
    const branch = joined.from === cell.turnout.stem ? joined.to : joined.from
    const [dx, dy] = STEPS[branch]
    drawInCell(c, `switch ${branch}`, x, y, s, (g) => {
      ell(g, '#59627f', 0, 0, 9, 9)
      rect(g, '#59627f', Math.min(0, dx * 20) - 3, Math.min(0, dy * 20) - 3, Math.abs(dx) * 20 + 6, Math.abs(dy) * 20 + 6)
      ell(g, '#7dffb0', dx * 20, dy * 20, 7, 7)
    })
  }
}

export function drawCart(c: Context, x: number, y: number, s: number, loaded: boolean, lit: boolean): void {
  ell(c, 'rgba(6, 4, 12, 0.45)', x, y + s * 0.31, s * 0.38, s * 0.08)
  drawInCell(c, `cart ${loaded} ${lit}`, x, y, s, (g) => {
    if (loaded) paintOre(g, LOAD)
    const [tub, rim, rib] = lit ? ['#c08e3c', '#f2d68c', '#8a6226'] : ['#6b7698', '#aab6d4', '#4c5676']
    rect(g, '#3a3f58', -17, 11, 34, 5)
    for (const at of [-11, 11]) {
      ell(g, '#3a3f58', at, 17, 6.5, 6.5)
      ell(g, '#c3cae0', at, 17, 2.5, 2.5)
    }
    poly(g, tub, [-22, -10, 22, -10, 17, 12, -17, 12])
    for (const at of [-11, 0, 11]) rect(g, rib, at - 1.5, -7, 3, 18)
    rect(g, rim, -25, -13, 50, 5)
  })
}
