// Showcases under a roof: a stage, a chapel, a night club of computers, a boutique and a corridor among the stars.
import { type Context, clipped } from '../../../../art/canvas.ts'
import type { ScenePainter } from './brushes.ts'
import * as Brushes from './brushes.ts'

/**
 * Five painters each fill a canvas of the given width and height with one indoor scene, working
 * from the back wall to the small things in front, so a later call covers an earlier one. Small
 * helpers draw the parts that repeat or need several steps, such as a light beam, a window or a
 * screen. Sizes mix shares of w and h with fixed pixels; the showcase passes 152 or 198 by 206. No
 * time is read, and varied colours and heights come from hash of an index or a position.
 */
const { block, disc, ell, glow, hash, lettering, line, path, placed, poly, rect, rgba, ring } = Brushes
const { scatter, specks, stars, times, WHITE, wash } = Brushes

const PINK = '#ff6ab4'
const CYAN = '#5ae8f8'

/**
 * Needs k from 0 up to but not including 1, since k = 1 would index past the end. With six
 * colours, k = 0.5 gives index 3.
 */
const pick = (colours: readonly string[], k: number): string => colours[Math.floor(k * colours.length)]

/**
 * The beam widens from 6 pixels at the lamp to 60 at the floor and fades to nothing there. The
 * lamp is painted after it, so its housing covers the beam's narrow top.
 */
function spotlight(g: Context, col: string, x: number, floor: number): void {
  const beam = g.createLinearGradient(0, 16, 0, floor)
  beam.addColorStop(0, rgba(col, 0.55))
  beam.addColorStop(1, rgba(col, 0))
  g.fillStyle = beam
  g.beginPath()
  g.moveTo(x - 3, 16)
  g.lineTo(x + 3, 16)
  g.lineTo(x + 30, floor)
  g.lineTo(x - 30, floor)
  g.fill()
  block(g, '#14101c', x - 4, 10, 8, 7)
  block(g, col, x - 3, 16, 6, 2)
}

export const stage: ScenePainter = (g, w, h) => {
  const floor = 0.8 * h
  const steel = '#8480a0'
  wash(g, w, 0, h, '#180c34', '#44206c', '#28123c')
  times(6, (i) => path(g, rgba(PINK, 0.16), 8, [14, 40 + 16 * i, w / 2, 58 + 16 * i, w - 14, 40 + 16 * i]))
  for (const y of [8, 14]) rect(g, steel, 0, y, w, 1)
  // Odd segments run up and even ones down, so one starts where the last ended and the two bars
  // are joined by an unbroken zigzag.
  times(w / 6, (i) => line(g, steel, 1, 6 * i, i % 2 ? 14 : 8, 6 * i + 6, i % 2 ? 8 : 14))
  for (const x of [6, w - 7]) block(g, steel, x, 14, 1, 0.72 * h)
  spotlight(g, PINK, 0.22 * w, floor)
  spotlight(g, '#8ad4ff', 0.5 * w, floor)
  spotlight(g, '#a0f8b0', 0.78 * w, floor)
  wash(g, w, floor, h, '#2c1c44', '#120a20')
  block(g, '#b884e8', 0, floor, w, 2)
  times(w / 10, (i) => block(g, i % 2 ? '#c4e4ff' : '#ffc8e4', 4 + 10 * i, floor + 4, 3, 2))
  scatter(30, 8, w, 20, 0.6 * h, specks(g, ['#ffe060', PINK, '#6ab8ff'], 1, 2))
}

const GLASS = ['#3c64c8', '#78bcf0', '#8c5cc8', '#f0c44c', '#4cb48c', '#e8749c']

/**
 * The rectangle covers the straight part of the window; the pointed top rises another 14 pixels
 * above y, so leave that room free. The dark shape goes first, one pixel larger, and the glass is
 * laid over it.
 */
function lancet(g: Context, x: number, y: number, w: number, h: number): void {
  const lead = '#3c3444'
  poly(g, lead, [x - 1, y + h + 1, x - 1, y, x + w / 2, y - 14, x + w + 1, y, x + w + 1, y + h + 1])
  poly(g, GLASS[2], [x + 3, y - 1, x + w / 2, y - 11, x + w - 3, y - 1])
  // Panes of 5 pixels sit 6 apart, so the dark backing shows through as leading. A pane that would
  // cross the right or bottom edge is left out: a 30 by 84 window gets 5 columns and 14 rows.
  for (let top = y + 1; top + 5 <= y + h; top += 6) {
    for (let left = x; left + 5 <= x + w; left += 6) rect(g, pick(GLASS, hash(left, top, 3)), left, top, 5, 5)
  }
}

export const chapel: ScenePainter = (g, w, h) => {
  const floor = 0.7 * h
  rect(g, '#c8b8a4', 0, 0, w, h)
  lancet(g, 16, 28, 30, 84)
  lancet(g, w / 2 - 18, 22, 36, 92)
  lancet(g, w - 46, 28, 30, 84)
  // This pale veil covers wall and windows and fades downwards. The floor is painted after it and
  // so keeps its own colours.
  wash(g, w, 0, h, rgba('#fff8e8', 0.25), rgba('#fff8e8', 0))
  wash(g, w, floor, h, '#a09ca4', '#86828e')
  for (const side of [1, -1]) {
    // Both curtains use one path. For side -1 the origin moves to the right edge and x is
    // mirrored, so a positive x still points into the room.
    placed(g, side > 0 ? 0 : w, 0, 0, 1, () => {
      g.scale(side, 1)
      g.fillStyle = '#fbf8f4'
      g.beginPath()
      g.moveTo(0, 0)
      g.lineTo(26, 0)
      g.quadraticCurveTo(4, 0.4 * h, 12, 0.75 * h)
      g.lineTo(0, 0.75 * h)
      g.fill()
      block(g, '#dcd4d4', 5, 0, 2, 0.75 * h)
    })
  }
  // The carpet widens from 0.2 to 0.56 of the width to suggest depth. The gold trim below repeats
  // the 0.22 and 0.56, so change them together.
  poly(g, '#b42838', [0.4 * w, floor, 0.6 * w, floor, 0.78 * w, h, 0.22 * w, h])
  block(g, '#e8c060', 0.22 * w, h - 1, 0.56 * w, 1)
  scatter(26, 4, w, 0, 0.9 * h, specks(g, ['#ffd0dc', '#f898b4'], 2))
}

/**
 * The rectangle is the lit screen; the casing reaches 2 pixels beyond it on all sides. The stand
 * fills the gap down to desk, so the screen's bottom must lie above that line.
 */
function monitor(g: Context, x: number, y: number, w: number, h: number, desk: number): void {
  const casing = '#100c1c'
  block(g, casing, x + w / 2 - 2, y + h, 4, desk - y - h)
  block(g, casing, x + w / 2 - 9, desk - 2, 18, 2)
  block(g, casing, x - 2, y - 2, w + 4, h + 4)
  // wash gets the right edge x + w rather than a width, and the clip cuts away what would fall to
  // the left of the screen.
  clipped(g, { x, y, w, h }, () => wash(g, x + w, y, y + h, '#f0549c', '#ffa858'))
}

export const netcafe: ScenePainter = (g, w, h) => {
  const [desk, floor] = [0.5 * h, 0.62 * h]
  // Rounding puts the screens on whole pixels, so the thin tiles and text bars on them stay sharp.
  // At h = 206 the tops are 49 and 56.
  const [left, right] = [Math.round(0.24 * h), Math.round(0.27 * h)]
  wash(g, w, 0, floor, '#1c1038', '#3c2464')
  rect(g, rgba(PINK, 0.25), 0, 7, w, 8)
  rect(g, PINK, 0, 10, w, 2)
  lettering(g, 'NET CLUB 24', CYAN, 9, 8, 30)
  monitor(g, 8, left, 54, 38, desk)
  // Thirty tiles make 6 columns and 5 rows. They end 59 pixels from the left and 36 below the
  // screen's top, just inside the 54 by 38 screen that starts at x = 8.
  times(30, (i) => {
    const col = pick(['#58d868', '#9058e0', '#e83848', '#f8dc48'], hash(i, 1, 4))
    rect(g, col, 12 + 8 * (i % 6), left + 2 + 7 * Math.floor(i / 6), 7, 6)
  })
  monitor(g, w - 50, right, 44, 30, desk)
  rect(g, WHITE, w - 45, right + 7, 30, 2)
  rect(g, WHITE, w - 45, right + 13, 20, 2)
  glow(g, 35, left + 19, 60, PINK, 0.3)
  block(g, '#c8bce0', 0, desk, w, 5)
  for (const x of [14, w - 46]) block(g, '#18122a', x, desk - 1, 34, 3)
  times(3, (i) => line(g, '#ffe8b0', 1, 60.5 + 3 * i, desk - 10, 59.5 + 4 * i, desk - 17))
  // Painted after the three thin lines, this block starts one pixel above their lower ends and
  // hides them, so they seem to stick out of it.
  block(g, '#e03840', 58, desk - 11, 10, 11)
  wash(g, w, floor, h, '#1c1434', '#0e0a1e')
  times(w / 18, (i) => block(g, rgba(CYAN, 0.16), 18 * i, floor, 1, h))
  block(g, '#0c0818', w - 26, 0.84 * h, 4, 0.16 * h)
  block(g, '#342858', w - 40, 0.6 * h, 32, 0.25 * h)
  block(g, PINK, w - 37, 0.6 * h + 4, 2, 0.25 * h - 8)
  scatter(18, 7, w, 0, 0.2 * h, (x, y, i) => rect(g, pick([CYAN, PINK], hash(i, 3, 7)), x, y, 1, 1))
}

/**
 * The rectangle is the opening, with the white frame 2 pixels outside it. The middle bar comes
 * after the clipped city so that it stands in front of the buildings.
 */
function nightWindow(g: Context, x: number, y: number, w: number, h: number): void {
  rect(g, WHITE, x - 2, y - 2, w + 4, h + 4)
  clipped(g, { x, y, w, h }, () => {
    wash(g, x + w, y, y + h, '#181850', '#6c3c90')
    times(5, (i) => {
      const [left, tall] = [Math.round(x + (i * w) / 5), Math.round(16 + 30 * hash(i, 1, 8))]
      block(g, '#141030', left, y + h - tall, w / 5 - 1, tall)
      // Lights start 3 pixels below the roof and repeat every 5 down to the sill. A building 31
      // pixels tall gets six.
      for (let top = y + h - tall + 3; top < y + h; top += 5) rect(g, pick([PINK, CYAN], hash(i, top, 2)), left + 4, top, 2, 2)
    })
  })
  block(g, WHITE, x + w / 2 - 1, y, 2, h)
}

function shoppingBag(g: Context, col: string, x: number, y: number): void {
  // The ring is centred on the bag's top edge and painted first, so the body hides its lower half
  // and a handle remains.
  ring(g, '#7a4058', 1, x + 6, y, 3.5)
  block(g, col, x, y, 12, 15)
  block(g, rgba(WHITE, 0.7), x, y + 5, 12, 2)
}

export const boutique: ScenePainter = (g, w, h) => {
  const [rail, floor] = [Math.round(0.42 * h), 0.7 * h]
  // The order matters beyond the rail: entries 0 and 2 also colour two of the shopping bags.
  const dresses = ['#38bcb4', '#f0609c', '#f8d448', '#a4e050', '#5890e8', WHITE]
  rect(g, '#f8b8d0', 0, 0, w, h)
  times(w / 12, (i) => rect(g, rgba(WHITE, 0.35), 12 * i, 0, 5, floor))
  nightWindow(g, Math.round(0.56 * w), 14, Math.round(0.38 * w), Math.round(0.36 * h))
  rect(g, '#e02c48', 8, 46, 54, 22)
  lettering(g, 'SALE', WHITE, 11, 20, 57)
  lettering(g, '-50%', WHITE, 8, 25, 66)
  rect(g, '#9c7488', 4, rail, w / 2, 2)
  dresses.forEach((col, i) => {
    // Six dresses at steps of 12 end at x = 76. The rail ends at 80 in the narrow showcase, so a
    // seventh would hang past it.
    const x = 11 + 12 * i
    rect(g, '#7a4058', x, rail + 2, 1, 3)
    poly(g, col, [x - 4, rail + 5, x + 4, rail + 5, x + 5, rail + 27, x - 5, rail + 27])
    rect(g, '#fff0c8', x + 1, rail + 11, 3, 4)
  })
  wash(g, w, floor, h, '#e888b0', '#d0689c')
  times(w / 16, (i) => block(g, rgba(WHITE, 0.55), 16 * i, floor, 1, h))
  shoppingBag(g, '#ffc0dc', 10, 0.84 * h)
  shoppingBag(g, dresses[0], 24, 0.84 * h)
  shoppingBag(g, dresses[2], w - 30, 0.84 * h)
  scatter(16, 8, w, 0, floor, (x, y) => {
    rect(g, WHITE, x - 1, y, 3, 1)
    rect(g, WHITE, x, y - 1, 1, 3)
  })
}

/** Seated, with its paws at the origin. */
function petOnLead(g: Context): void {
  const [fur, shade, blue, dark] = ['#f4e0b8', '#dcc090', '#4078e0', '#2a2030']
  ell(g, 'rgba(0,0,0,0.3)', 0, 0, 13, 3)
  ell(g, shade, 10, -8, 4.5, 8, 0.5)
  ell(g, fur, 0, -7, 8, 8)
  ell(g, WHITE, 0, -9, 4.5, 5)
  // The ears come before the head, whose ellipse then covers their lower ends. Multiplying x by
  // side mirrors the shape.
  for (const side of [-1, 1]) {
    poly(g, fur, [8 * side, -22, 8 * side, -35, side, -26])
    poly(g, '#f4a0b0', [6.5 * side, -24, 7 * side, -31, 3 * side, -26])
  }
  ell(g, fur, 0, -20, 9, 7)
  for (const side of [-1, 1]) {
    rect(g, dark, 4 * side - 1, -22, 2, 3)
    rect(g, WHITE, 4 * side - 1, -22, 1, 1)
    rect(g, '#f4a0b0', 6 * side - 1, -18, 2, 1)
  }
  rect(g, dark, -0.5, -19, 1, 1)
  rect(g, '#203470', -6, -14, 12, 2)
  path(g, blue, 1, [-5, -12, 0, -6, 5, -12])
  rect(g, '#f0c040', -1, -12, 2, 2)
  rect(g, WHITE, 2, -9, 3, 4)
  rect(g, blue, 2, -9, 3, 1)
  // This curve sets no stroke colour or width of its own and takes what the context holds, so the
  // drawing calls before it matter.
  g.beginPath()
  g.moveTo(-6, -13)
  g.quadraticCurveTo(-14, 8, -26, 5)
  g.stroke()
  rect(g, '#b8bcc8', -29, 4, 3, 2)
}

export const walk: ScenePainter = (g, w, h) => {
  const floor = Math.round(0.62 * h)
  const pane = { x: 30, y: 22, w: w - 60, h: 66 }
  const frame = '#8c98bc'
  wash(g, w, 0, floor, '#141c44', '#2c3c74')
  rect(g, frame, pane.x - 2, pane.y - 2, pane.w + 4, pane.h + 4)
  clipped(g, pane, () => {
    // The planet's centre lies 30 pixels below the pane. With a radius of 52, only its top 22
    // pixels rise into view.
    const [x, y] = [pane.x + 0.75 * pane.w, pane.y + pane.h + 30]
    rect(g, '#04061a', 0, 0, w, h)
    // The stars are spread from the origin over the given size, so the origin is first moved to
    // the pane's corner.
    placed(g, pane.x, pane.y, 0, 1, () => stars(g, 30, 13, pane.w, pane.h))
    glow(g, x, y, 70, '#58a8ff', 0.9)
    disc(g, '#2458b8', x, y, 52)
    glow(g, x - 12, y - 30, 24, '#a0e0ff', 0.7)
    poly(g, rgba(WHITE, 0.08), [50, 22, 66, 22, 42, 88, 26, 88])
  })
  rect(g, frame, w / 2 - 1, pane.y, 2, pane.h)
  for (const x of [0, w - 22]) {
    rect(g, '#3c4878', x, 0, 22, floor)
    for (const y of [14, 68]) rect(g, '#2c3660', x + 4, y, 14, 46)
    rect(g, '#ffd870', x + 9, 62, 4, 3)
    glow(g, x + 11, 63, 12, '#ffd870', 0.5)
  }
  rect(g, '#e4e8f4', 0, 4, w, 2)
  rect(g, '#7c5434', 0, floor, w, 5)
  rect(g, '#646a84', 0, floor + 5, w, h)
  // Rows are 6 pixels apart, and odd rows shift by 3, half the spacing, which staggers the holes.
  for (let y = floor + 9, row = 0; y < h; y += 6, row++) times(w / 6, (i) => rect(g, '#545870', 6 * i + 3 * (row % 2), y, 3, 2))
  placed(g, w - 20, h - 40, 0, 1, () => petOnLead(g))
}
