// Machines that cross the cut-scene stage: the space station from outside, the train from the side, drones and capsules.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { hx, rgba } from '../../art/numbers.ts'
import type { Look } from '../../art/people/look.ts'
import { ell, glow, lighter, line, poly, rect } from '../../art/shapes.ts'
import { LIVERY } from '../../art/train/livery.ts'
import { tinted } from '../kit/pictures.ts'
import { prop } from '../kit/prop.ts'

const TURN = Math.PI * 2

interface StationState {
  /** Under fire explosions bloom on the station. */
  readonly hit?: boolean
}

/** The space station. */
export const kaiskynStation = prop<StationState>((g, { hit }, t) => {
  // Strokes a part of the tilted ring. Angles follow the canvas, where y grows downwards, so PI to
  // TURN is the upper half; the second call uses that for a light rim one unit higher.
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
    const a = (i * Math.PI) / 3
    // The term -8 * cos(a) imitates the ring's tilt of -0.12 without rotating the canvas: at a = 0
    // the ring lies about 8.4 up and the spoke ends 8 up. The lamps further down use the same
    // term.
    line(g, '#6a7088', 1.5, 0, 0, 68 * Math.cos(a), 19 * Math.sin(a) - 8 * Math.cos(a))
  }
  // The hull comes after ring and spokes, so it hides the hub where the spokes meet.
  poly(g, '#b8bed0', [-9, -52, 9, -52, 13, 30, -13, 30])
  poly(g, '#e8ecf4', [-9, -52, 0, -52, 0, 30, -13, 30])
  ell(g, '#d8b060', 0, -56, 12, 5)
  ell(g, '#f8e8b8', -3, -58, 5, 1.5)
  rect(g, '#8a90a4', -4, 30, 8, 22)
  lighter(g, () => {
    // Three columns by four rows: i 7 gives x -1 and y -12. Adding i to the sine keeps the windows
    // from flickering together.
    for (let i = 0; i < 12; i++)
      rect(g, rgba('#ffd890', 0.6 + 0.4 * Math.sin(2 * t + i)), -6 + 5 * (i % 3), -44 + 16 * Math.floor(i / 3), 2, 2)
    for (let i = 0; i < 14; i++) {
      const a = (i * TURN) / 14
      rect(g, rgba('#9ad8ff', 0.8), 70 * Math.cos(a) - 1, 20 * Math.sin(a) - 8 * Math.cos(a) - 1, 2, 2)
    }
    // This leaves only the callback, with windows and lamps already painted.
    if (!hit) return
    for (let i = 0; i < 5; i++) {
      // Each burst repeats as phase runs from 0 to 1, growing from radius 6 to 22 while its
      // strength falls from 0.9 to 0, so the jump back to 0 starts from an invisible glow. The
      // 0.21 staggers the five.
      const phase = (0.9 * t + 0.21 * i) % 1
      glow(g, -60 + 120 * hx(i, 3, 3), -30 + 50 * hx(i, 4, 3), 6 + 16 * phase, '#ff7a30', 0.9 * (1 - phase))
    }
  })
})

function wheel(g: Context, x: number): void {
  ell(g, '#101014', x, 8, 7, 7)
  ell(g, '#6a6a74', x, 8, 3, 3)
}

interface TrainState {
  readonly cars?: number
}

/** The train from the side, heading right: the nose in front of its point, its cars behind. */
export const expressSide = prop<TrainState>((g, { cars = 2 }) => {
  for (let c = 0; c < cars; c++) {
    // A pitch of 118 with cars 112 long leaves gaps of 6. The first car spans -110 to 2, so the
    // nose, painted later from x 0, covers its end.
    const left = -118 * c - 110
    rect(g, '#1a1c28', left, -26, 112, 30)
    rect(g, '#2c3044', left, -26, 112, 6)
    rect(g, '#b89048', left, 2, 112, 1)
    rect(g, LIVERY.claret, left, -4, 112, 6)
    for (let i = 0; i < 6; i++) rect(g, '#ffe8a8', left + 8 + 18 * i, -16, 10, 8)
    lighter(g, () => {
      // Each glow sits on the centre of its window: left + 8 plus half of 10, and -16 plus half of
      // 8.
      for (let i = 0; i < 6; i++) glow(g, left + 13 + 18 * i, -12, 8, '#ffd890', 0.35)
    })
    wheel(g, left + 14)
    wheel(g, left + 88)
  }
  poly(g, '#161822', [0, -30, 30, -30, 48, -14, 52, 6, 0, 6])
  // The trim is 51 long because the slanted front of the nose stands at about x 51 at this height.
  rect(g, '#b89048', 0, 2, 51, 1)
  rect(g, LIVERY.claret, 0, -10, 40, 6)
  rect(g, LIVERY.chimney, 10, -44, 10, 16)
  rect(g, '#b89048', 8, -46, 14, 3)
  lighter(g, () => {
    glow(g, 52, -6, 26, '#c8ecff', 0.8)
    glow(g, 52, -6, 8, '#ffffff', 1)
  })
})

/** A hovering drone. `t` keeps a swarm's thrusters out of step. */
export const drone = prop((g, _, t) => {
  ell(g, '#2a2e3a', 0, 0, 7, 3)
  ell(g, '#d8b060', 0, -1, 5, 1.5)
  lighter(g, () => glow(g, 0, 2, 5, '#ff7a30', 0.7 + 0.3 * Math.sin(20 * t)))
})

/** A glass capsule with somebody in it; the glass clears as it opens. */
export function capsule(g: Context, x: number, y: number, look: Look, _t: number, open = 0): void {
  rect(g, '#1a1628', x - 16, y - 90, 32, 94)
  rect(g, '#6a4aff', x - 16, y - 90, 32, 2)
  rect(g, '#6a4aff', x - 16, y + 2, 32, 2)
  // The figure's alpha multiplies what the caller has set, so a capsule that is being faded keeps
  // fading as a whole. The old value must be back before the glass is painted.
  const opacity = g.globalAlpha
  g.globalAlpha = 0.9 * opacity
  g.drawImage(tinted(Gfx.figureCanvas(look), '#3a4a9a', 0.55), x - 24, y - 93)
  g.globalAlpha = opacity
  // The glass goes over the figure. Its alpha falls from 0.25 when open is 0 to 0.05 when it is 1;
  // the white glint beside it does not change.
  rect(g, rgba('#a8c8ff', 0.25 - 0.2 * open), x - 14, y - 88, 28, 90)
  rect(g, rgba('#ffffff', 0.35), x - 11, y - 84, 2, 70)
}
