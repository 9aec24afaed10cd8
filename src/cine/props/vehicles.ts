// Machines that cross the cut-scene stage: the space station from outside, the train from the side, drones and capsules.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { hx, rgba } from '../../art/numbers.ts'
import type { Look } from '../../art/people/look.ts'
import { ell, glow, lighter, line, poly, rect } from '../../art/shapes.ts'
import { LIVERY, paintStar } from '../../art/train/livery.ts'
import { tinted } from '../kit/pictures.ts'
import { prop } from '../kit/prop.ts'

const TURN = Math.PI * 2

/** Runs a painter in the frame of a prop: at its place, at its size. */
export function inFrame(g: Context, x: number, y: number, s: number, paint: () => void): void {
  g.save()
  g.translate(x, y)
  g.scale(s, s)
  paint()
  g.restore()
}

/** Decks, collars and what hangs from them. */
function spireDetails(g: Context): void {
  poly(g, '#ffffff', [-7, -52, -5, -52, -8, 30, -10, 30])
  poly(g, '#8f97b0', [7, -52, 9, -52, 13, 30, 10, 30])
  for (let i = 0; i < 5; i++) {
    const y = -34 + 16 * i
    const half = 9 + (4 * (y + 52)) / 82
    rect(g, rgba('#6a7290', 0.8), -half, y, 2 * half, 1)
    rect(g, rgba('#ffffff', 0.5), -half, y + 1, half, 0.6)
  }
  for (const [y, half] of [
    [-10, 15],
    [10, 17],
  ] as const) {
    rect(g, '#5a6280', -half, y, 2 * half, 4)
    rect(g, '#aab2c8', -half, y, 1.2 * half, 1.4)
    rect(g, '#9ad8ff', -half + 2, y + 2, 2, 1)
    rect(g, '#ff9a6a', half - 4, y + 2, 2, 1)
  }
  poly(g, '#6a7290', [-13, 30, 13, 30, 8, 36, -8, 36])
  rect(g, '#c8d0e0', -0.5, -72, 1, 14)
  rect(g, '#c8d0e0', 4, -66, 0.8, 8)
  rect(g, '#ff8a6a', -1, -73, 2, 2)
}

/** Under fire explosions bloom on the station. */
interface StationState {
  readonly hit?: boolean
}

/** The space station. It turns by a sixth before it looks the same. */
export const kaiskynStation = prop<StationState>(
  (g, { hit }, t) => {
    const turned = 0.5 * t
    const arc = (col: string, width: number, up: number, from: number, to: number): void => {
      g.strokeStyle = col
      g.lineWidth = width
      g.beginPath()
      g.ellipse(0, up, 70, 20, -0.12, from, to)
      g.stroke()
    }
    arc('#8a92a8', 4, 0, 0, TURN)
    arc('#d8dce8', 2, -1, Math.PI, TURN)
    for (let i = 0; i < 6; i++) {
      const a = (i * Math.PI) / 3 + turned
      line(g, '#6a7088', 1.5, 0, 0, 68 * Math.cos(a), 19 * Math.sin(a) - 8 * Math.cos(a))
    }
    poly(g, '#8a90a4', [-5, 30, 5, 30, 2, 52, -2, 52])
    poly(g, '#b8bed0', [-9, -52, 9, -52, 13, 30, -13, 30])
    poly(g, '#e8ecf4', [-9, -52, 0, -52, 0, 30, -13, 30])
    spireDetails(g)
    ell(g, '#e0b860', 0, -56, 12, 5)
    ell(g, '#f8e8b8', -3, -58, 5, 1.5)
    for (let i = 0; i < 12; i++) {
      const [x, y] = [-6 + 5 * (i % 3), -44 + 16 * Math.floor(i / 3)]
      rect(g, '#9a7a50', x, y, 2, 2)
      lighter(g, () => rect(g, rgba('#ffd890', 0.5 + 0.4 * Math.sin(2 * t + i)), x, y, 2, 2))
    }
    for (let i = 0; i < 12; i++) {
      const a = (i * TURN) / 12 + turned
      const [x, y] = [70 * Math.cos(a), 20 * Math.sin(a) - 8 * Math.cos(a)]
      if (i % 2) rect(g, '#9ad8ff', x - 1, y - 1, 2, 2)
      else rect(g, '#ffd890', x - 3, y - 2.5, 6, 5)
    }
    if (!hit) return
    lighter(g, () => {
      for (let i = 0; i < 5; i++) {
        const phase = (0.9 * t + 0.21 * i) % 1
        glow(g, -60 + 120 * hx(i, 3, 3), -30 + 50 * hx(i, 4, 3), 6 + 16 * phase, '#ff7a30', 0.9 * (1 - phase))
      }
    })
  },
  { loop: TURN / 3, pictures: 8 },
)

function wheel(g: Context, x: number): void {
  ell(g, '#101014', x, 8, 7, 7)
  ell(g, '#6a6a74', x, 8, 3, 3)
}

const star = (g: Context, x: number, y: number, r: number): void =>
  paintStar((left, top, w, h, colour) => rect(g, colour, left, top, w, h), x, y, r)

/** Roof vents, panels, the running gear. */
function carDetails(g: Context, left: number): void {
  for (const x of [14, 46, 82]) {
    rect(g, '#2c3044', left + x, -29, 16, 3)
    rect(g, '#5a627e', left + x, -29, 16, 1)
  }
  for (let i = 0; i <= 6; i++) rect(g, '#2e334a', left + 4 + 18 * i, -20, 1, 16)
  rect(g, LIVERY.claretLight, left, -4, 112, 1)
  rect(g, LIVERY.claretDark, left, 1, 112, 1)
  rect(g, LIVERY.gold, left, -19, 112, 1)
  star(g, left + 58, -2, 5)
  rect(g, '#0a0b12', left + 4, 4, 104, 3)
  for (let i = 0; i < 3; i++) {
    rect(g, '#1c1f2c', left + 28 + 18 * i, 5, 14, 6)
    rect(g, '#3a405a', left + 28 + 18 * i, 5, 14, 1)
  }
}

interface TrainState {
  readonly cars?: number
}

/** The train from the side, heading right: the nose in front of its point, its cars behind. */
export const expressSide = prop<TrainState>((g, { cars = 2 }) => {
  for (let c = 0; c < cars; c++) {
    const left = -118 * c - 110
    rect(g, '#1a1c28', left, -26, 112, 30)
    rect(g, '#2c3044', left, -26, 112, 6)
    rect(g, '#454b66', left, -26, 112, 1)
    rect(g, '#b89048', left, 2, 112, 1)
    rect(g, LIVERY.claret, left, -4, 112, 6)
    rect(g, '#101014', left - 6, -20, 6, 22)
    carDetails(g, left)
    for (let i = 0; i < 6; i++) rect(g, '#ffe8a8', left + 8 + 18 * i, -16, 10, 8)
    lighter(g, () => {
      for (let i = 0; i < 6; i++) glow(g, left + 13 + 18 * i, -12, 8, '#ffd890', 0.35)
    })
    wheel(g, left + 14)
    wheel(g, left + 88)
  }
  poly(g, '#161822', [0, -30, 30, -30, 48, -14, 52, 6, 0, 6])
  poly(g, '#2c3044', [0, -30, 30, -30, 36, -25, 0, -25])
  poly(g, '#5a627e', [0, -30, 30, -30, 31, -29, 0, -29])
  poly(g, '#232838', [38, -22, 48, -14, 51, 0, 40, 0])
  poly(g, LIVERY.bronze, [42, 6, 52, 6, 60, 13, 42, 13])
  poly(g, LIVERY.gold, [50, 6, 52, 6, 60, 13, 56, 13])
  star(g, 28, -18, 6)
  rect(g, LIVERY.claret, 0, -10, 40, 6)
  rect(g, '#b89048', 0, 2, 51, 1)
  rect(g, '#ffe8a8', 6, -21, 12, 8)
  rect(g, LIVERY.chimney, 10, -44, 10, 16)
  rect(g, '#b89048', 8, -46, 14, 3)
  wheel(g, 14)
  wheel(g, 36)
  ell(g, LIVERY.gold, 49, -6, 4, 7)
  ell(g, LIVERY.lens, 51, -6, 2, 5)
  lighter(g, () => {
    glow(g, 52, -6, 26, '#c8ecff', 0.8)
    glow(g, 52, -6, 8, '#ffffff', 1)
  })
})

/** A hovering drone. `t` keeps a swarm's rotors out of step. */
export const drone = prop(
  (g, _, t) => {
    for (const side of [-1, 1]) {
      rect(g, '#5a6078', 6.5 * side - 3.5, -3, 7, 1.5)
      const blade = t ? 4.5 : 2.5
      rect(g, '#d8e6ff', 9 * side - blade, -5, 2 * blade, 1)
      rect(g, '#5a6078', 9 * side - 0.75, -5, 1.5, 3)
    }
    ell(g, '#4a5068', 0, 0, 7, 4)
    ell(g, '#d8b060', 0, -1, 5.5, 2.4)
    ell(g, '#fff0c0', -1.5, -1.8, 2.4, 0.8)
    ell(g, '#140c10', 0, 1.6, 2.2, 1.8)
    lighter(g, () => glow(g, 0, 2, 5, '#ff7a30', 0.7 + 0.3 * Math.sin(20 * t)))
  },
  { loop: 0.12, pictures: 2 },
)

/** A glass capsule with somebody in it; the glass clears as it opens. */
export function capsule(g: Context, x: number, y: number, look: Look, _t: number, open = 0): void {
  rect(g, '#1a1628', x - 16, y - 90, 32, 94)
  rect(g, '#6a4aff', x - 16, y - 90, 32, 2)
  rect(g, '#6a4aff', x - 16, y + 2, 32, 2)
  const opacity = g.globalAlpha
  g.globalAlpha = 0.9 * opacity
  g.drawImage(tinted(Gfx.figureCanvas(look), '#3a4a9a', 0.55), x - 24, y - 93)
  g.globalAlpha = opacity
  rect(g, rgba('#a8c8ff', 0.25 - 0.2 * open), x - 14, y - 88, 28, 90)
  rect(g, rgba('#ffffff', 0.35), x - 11, y - 84, 2, 70)
}
