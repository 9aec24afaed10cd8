// The television of the close-ups, as it is seen from the front: once the camera is near, its pixels are those of the film.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { rgb } from '../../art/colours.ts'
import * as R3 from '../../art/raster/r3.ts'
import { daylight, ell, hx, line, placed, rect, ring, thing } from '../../cine/kit.ts'
import { TH, TW } from './channels/tube.ts'

/** Its edges, seen from the middle of its screen. */
const [LEFT, TOP, RIGHT, FOOT] = [-142, -112, 184, 126]
const AERIALS = 84
const BEZEL = 7
/** The panel with the knobs. */
const PANEL = { x: TW / 2 + BEZEL + 7, y: -TH / 2 - 4, w: 42, h: TH + 8 } as const

const WOOD = ['#2a120c', '#54301a', '#6e4324', '#835230', '#99663c', '#b98450'].map(rgb)

/** How deep a point lies within a rounded rectangle. */
function inside(x: number, y: number, left: number, top: number, right: number, foot: number, round: number): number {
  const [dx, dy] = [Math.max(left + round - x, x - right + round), Math.max(top + round - y, y - foot + round)]
  return round - (dx > 0 && dy > 0 ? Math.hypot(dx, dy) : Math.max(dx, dy))
}

/** Planks with their grain: light from the upper left, a dark edge around them, and round corners. */
function wood(g: Context): void {
  const [w, h] = [RIGHT - LEFT, FOOT - TOP]
  const picture = g.createImageData(w, h)
  for (let row = 0, at = 0; row < h; row++) {
    for (let column = 0; column < w; column++, at += 4) {
      const [x, y] = [column + LEFT + 0.5, row + TOP + 0.5]
      const deep = inside(x, y, LEFT, TOP, RIGHT, FOOT, 14)
      if (deep <= 0) continue
      // The upper and the lower plank lie across, those at the sides stand.
      const lies = y < -TH / 2 - 4 || y > TH / 2 + 8
      const [along, over] = lies ? [x, y] : [y, x]
      const grain =
        Math.sin(0.9 * over + 2.2 * Math.sin(0.021 * along + 0.11 * over)) + 0.5 * Math.sin(0.31 * over + 0.05 * along)
      const fleck = hx(Math.floor(along / 9), Math.floor(over), 17) > 0.9 ? -1 : 0
      const rim = x + y < 0 || y < TOP + 6 ? 1.6 : -1.2
      const tone = deep < 1.6 ? 0 : Math.round(2.5 + 0.7 * grain + fleck + (deep < 4 ? rim : 0))
      const [red, green, blue] = WOOD[Math.min(5, Math.max(deep < 1.6 ? 0 : 1, tone))]
      picture.data.set([red, green, blue, 255], at)
    }
  }
  g.putImageData(picture, 0, AERIALS)
}

/** A dark frame of plastic that slopes toward the glass. */
function bezel(g: Context): void {
  const frame = (col: string, wide: number, round: number): void => {
    g.fillStyle = col
    for (let y = -TH / 2 - wide; y < TH / 2 + wide; y++) {
      const off = Math.max(0, round - (TH / 2 + wide - Math.abs(y + 0.5)))
      const cut = Math.round(round - Math.sqrt(Math.max(0, round * round - off * off)))
      g.fillRect(-TW / 2 - wide + cut, y, TW + 2 * (wide - cut), 1)
    }
  }
  frame('#1c0d08', BEZEL + 2, 18)
  frame('#b08a50', BEZEL + 1, 17)
  frame('#3c3a44', BEZEL, 16)
  frame('#24222c', BEZEL - 2, 15)
  frame('#121018', BEZEL - 4, 14)
  rect(g, '#6a6878', -TW / 2 + 8, -TH / 2 - BEZEL + 1, TW - 60, 1)
}

const knob = thing((g) => {
  for (let i = 0; i < 10; i++) {
    const a = 2.4 + (i * 4.6) / 9
    rect(g, '#d8ccb0', Math.round(17 * Math.cos(a)) - 0.5, Math.round(17 * Math.sin(a)) - 0.5, 1, 1)
  }
  ell(g, '#20202a', 0, 0, 14, 14)
  ell(g, '#8e8c98', 0, 0, 12, 12)
  ell(g, '#c6c2c8', 0, 0, 8, 8)
  placed(g, 0, 0, 0.7, 1, () => rect(g, '#3a3844', -1.5, -12, 3, 12))
})

const aerials = thing((g) => {
  for (const side of [-1, 1]) {
    line(g, '#8c92a4', 3, 0, 0, 34 * side, -38)
    line(g, '#b4bac8', 2, 34 * side, -38, 66 * side, -74)
    ell(g, '#d8dce8', 67 * side, -75, 3, 3)
    ell(g, '#5a6074', 34 * side, -38, 2.5, 2.5)
  }
  ell(g, '#2c2a36', 0, 4, 20, 10)
  rect(g, '#4a4656', -20, 2, 40, 5)
})

function panel(g: Context): void {
  const { x, y, w, h } = PANEL
  rect(g, '#1c0d08', x - 2, y - 2, w + 4, h + 4)
  rect(g, '#2c2a34', x, y, w, h)
  rect(g, '#4e4a58', x, y, w, 1)
  rect(g, '#4e4a58', x, y, 1, h)
  const lit = daylight(g)
  knob(lit, x + w / 2, y + 24)
  knob(lit, x + w / 2, y + 64)
  for (let i = 0; i < 3; i++) {
    rect(g, '#14121a', x + 5 + 11 * i, y + 90, 10, 9)
    rect(g, i ? '#d8ccb0' : '#e86040', x + 6 + 11 * i, y + 91, 8, 6)
    rect(g, i ? '#a89878' : '#a03424', x + 6 + 11 * i, y + 95, 8, 2)
  }
  for (let row = 108; row < h - 8; row += 5) {
    rect(g, '#121018', x + 5, y + row, w - 10, 3)
    rect(g, '#5a5664', x + 5, y + row + 3, w - 10, 1)
  }
}

/** A brass plate in the lower plank, and screws. */
function fittings(g: Context): void {
  const y = TH / 2 + BEZEL + 12
  rect(g, '#2a120c', -31, y - 1, 62, 11)
  rect(g, '#c89a50', -30, y, 60, 9)
  rect(g, '#f0d080', -30, y, 60, 1)
  rect(g, '#8a6028', -30, y + 8, 60, 1)
  for (let i = 0; i < 7; i++) rect(g, '#5a3a18', -22 + 7 * i, y + 3, i % 3 ? 4 : 2, 3)
  for (const [x, up] of [
    [LEFT + 9, TOP + 10],
    [LEFT + 9, FOOT - 11],
    [RIGHT - 10, TOP + 10],
    [RIGHT - 10, FOOT - 11],
  ]) {
    ring(g, '#2a120c', 1, x, up, 2.5)
    rect(g, '#e0b868', x - 1, up - 1, 2, 2)
  }
}

const PARTS = [wood, bezel, panel, fittings]

let front: { readonly g: Context; done: number; mesh?: R3.Mesh } | undefined

/** Paints a piece of it; true once all are there. */
export function closeSetStep(): boolean {
  front ??= { g: context2d(memoryCanvas(RIGHT - LEFT, FOOT - TOP + AERIALS)), done: 0 }
  const { g, done } = front
  if (done > PARTS.length) return true
  // One that was broken off is painted over.
  g.setTransform(1, 0, 0, 1, -LEFT, AERIALS - TOP)
  if (done < PARTS.length) PARTS[done](g)
  else aerials(daylight(g), 10, TOP - 3)
  front.done++
  return false
}

/** It stands around the middle of its screen, each pixel one unit large. */
export function closeSetMesh(): R3.Mesh {
  while (!closeSetStep());
  const set = front!
  set.mesh ??= R3.built((m) => {
    const top = AERIALS - TOP
    R3.quad(m, [LEFT, -FOOT, 0, RIGHT, -FOOT, 0, RIGHT, top, 0, LEFT, top, 0], '#ffffff', { tex: R3.tex(set.g.canvas) })
  })
  return set.mesh
}
