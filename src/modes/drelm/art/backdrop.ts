// The night terrace on which the score attack is fought: a sky in a swirl, ribbons of signs, a lit pavilion, an old tree.
import { context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { GfxKit } from '../../../art/gfx.ts'
import { pen, type TilePen } from '../../../art/tile-pen.ts'
import { wrap } from '../../../core/extend.ts'
import { hash } from '../../../core/math.ts'
import { kept } from './pictures.ts'

const { cos, floor, PI, round, sin, sqrt } = Math

/** What is painted above the floor, at half the size of the backdrop. */
interface Scenery {
  readonly P: TilePen
  readonly w: number
  /** The row of the horizon. */
  readonly hz: number
}

function sky({ P, w, hz }: Scenery): void {
  // The colours are translucent, so the backdrop underneath still shows through, most of all near
  // the horizon.
  const tint = P.g.createLinearGradient(0, 0, 0, hz)
  tint.addColorStop(0, 'rgba(6, 8, 44, 0.92)')
  tint.addColorStop(0.7, 'rgba(26, 28, 96, 0.7)')
  tint.addColorStop(1, 'rgba(58, 72, 150, 0.35)')
  P.g.fillStyle = tint
  P.g.fillRect(0, 0, w, hz)
  for (let i = 0; i < 90; i++) {
    const light = (0.25 + 0.6 * hash(i, 41, 3)).toFixed(2)
    // The factor 0.82 keeps the stars out of the lowest part of the sky.
    P.dot(floor(hash(i, 42, 5) * w), floor(hash(43, i, 7) * hz * 0.82), `rgba(214, 226, 255, ${light})`)
  }
  P.g.lineWidth = 1
  for (let arc = 0; arc < 5; arc++) {
    P.g.strokeStyle = `rgba(130, 150, 255, ${(0.2 - 0.03 * arc).toFixed(2)})`
    P.g.beginPath()
    // Thirty points along an open spiral, flattened to an ellipse. The first arc grows from radius
    // 14 to about 22 over its turn; each further one starts 12 wider and 0.9 radians on. The first
    // lineTo of a new path only sets its start.
    for (let a = 0; a < 30; a++) {
      const angle = (a / 30) * 1.6 * PI + 0.9 * arc
      const radius = (14 + 12 * arc) * (1 + 0.12 * angle)
      P.g.lineTo(0.66 * w + 1.5 * radius * cos(angle), 0.3 * hz + 0.62 * radius * sin(angle))
    }
    P.g.stroke()
  }
}

/** Strips with signs that nobody reads any more. */
function ribbons({ P, w, hz }: Scenery): void {
  for (const [i, place] of [0.22, 0.31, 0.42, 0.58, 0.78, 0.9].entries()) {
    const x = round(w * place)
    const length = round(hz * (0.34 + 0.3 * hash(i, 51, 2)))
    P(x - 5, 0, 10, length, 'rgba(18, 24, 70, 0.6)')
    // A sign is 6 rows high and they stand 10 apart. The limit keeps each within its strip: a
    // length of 50 holds four, starting at rows 4, 14, 24 and 34.
    for (let k = 0; 4 + 10 * k < length - 6; k++) {
      for (let cell = 0; cell < 9; cell++) {
        const [column, row] = [cell % 3, floor(cell / 3)]
        // Each of the nine cells is lit or dark by its hash, so the signs differ by strip and
        // place but stay the same at each painting.
        if (hash(19 * i + k, 7 * column + 3, 5 * row + 1) > 0.48)
          P(x - 3 + 2 * column, 4 + 10 * k + 2 * row, 2, 2, 'rgba(150, 240, 220, 0.8)')
      }
    }
  }
}

function pavilion({ P, w, hz }: Scenery): void {
  const left = round(0.68 * w)
  P(left, hz - 40, w - left, 40, '#0a0c2e')
  // The eaves are drawn column by column to make a wave of up to two rows, and start 8 pixels
  // before the wall.
  for (let i = 0; left - 8 + i < w; i++) P(left - 8 + i, hz - 47 + round(2 * Math.abs(sin(0.05 * i))), 1, 8, '#060722')
  // The number of windows is fixed. At a width of 320 the last one starts at 316 and is cut by the
  // right edge.
  for (let i = 0; i < 7; i++) {
    const x = left + 8 + 15 * i
    P(x, hz - 30, 8, 14, i === 1 || i === 4 ? '#c8703a' : '#ffbe6a')
    P(x + 3, hz - 30, 2, 14, '#0a0c2e')
  }
}

function railing({ P, w, hz }: Scenery): void {
  // Posts first: the rails drawn after them cover their upper and lower ends.
  for (let x = 6; x < w; x += 22) P(x, hz - 11, 3, 10, '#1a2058')
  P(0, hz - 12, w, 4, '#10143a')
  P(0, hz - 12, w, 1, '#4ab4b0')
  P(0, hz - 2, w, 2, '#0c0f30')
}

const TRUNK = '#080a26'

/** Where a branch leaves the trunk, its length, and how far it rises. */
const BRANCHES = [
  [-2, -44, 30, 14],
  [3, -50, 34, 16],
  [-1, -36, 22, 6],
  [2, -30, 24, 8],
] as const

/** The middle and the radius of the crown's parts. */
const CROWN = [
  [-30, -62, 19],
  [-14, -74, 20],
  [8, -78, 21],
  [30, -68, 19],
  [-40, -50, 12],
  [42, -54, 13],
  [0, -60, 15],
] as const

function tree({ P, w, hz }: Scenery): void {
  // From here on coordinates count from the foot of the trunk, with negative y going up. The pen
  // is shared, so the origin is set back at the end.
  P.at(round(0.44 * w), hz + 2)
  P(-3, -58, 7, 58, TRUNK)
  for (const [x, y, length, rise] of BRANCHES) {
    // The sign of x picks the side to grow to. Halfway along, the first branch is at (-17, -51), 7
    // rows above its start.
    for (let i = 0; i < length; i++) P(x < 0 ? x - i : x + i, y - round((rise * i) / length), 3, 2, TRUNK)
  }
  for (const [x, y, r] of CROWN) {
    for (let dy = -r; dy <= r; dy++) {
      // Each part is a disc stretched to 1.25 in width and pressed to 0.8 in height; a radius of
      // 20 gives a half width of 25.
      const half = round(1.25 * sqrt(r * r - dy * dy))
      P(x - half, y + round(0.8 * dy), 2 * half, 1, '#123f58')
    }
  }
  // A second pass, so that no part of the crown hides the leaves of one before it.
  for (const [b, [x, y, r]] of CROWN.entries()) {
    for (let i = 0; i < 4 * r; i++) {
      const angle = 2 * PI * hash(b, i, 61)
      // The root spreads the leaves evenly over the disc; without it they would crowd in the
      // middle.
      const far = r * sqrt(hash(i, b, 62))
      const tone = hash(i, 63, b)
      const leaf = tone > 0.86 ? '#cfe8a4' : tone > 0.5 ? '#5fb69a' : '#2f8488'
      P(x + round(1.25 * far * cos(angle)), y + round(0.8 * far * sin(angle)), 2, 2, leaf)
    }
  }
  P.at(0, 0)
}

/**
 * Paints the scenery at half size, doubles it over the base with hard pixels, and tints the floor
 * last. The base is only read.
 */
function terrace(base: HTMLCanvasElement, w: number, h: number, hiCam: boolean): HTMLCanvasElement {
  const horizon = h * (hiCam ? 0.39 : 0.55)
  const half = mkCanvas(Math.max(1, round(w / 2)), Math.max(1, round(h / 2)))
  // The same share of the height is used in both sizes, so the horizons meet: at 480 rows 132 in
  // the half picture doubles to 264. The lower limit of 1 above keeps tiny sizes from giving an
  // empty canvas.
  const scenery: Scenery = { P: pen(context2d(half)), w: half.width, hz: round(half.height * (hiCam ? 0.39 : 0.55)) }
  // The order runs from far to near, and the tree overlaps the railing.
  for (const paint of [sky, ribbons, pavilion, railing, tree]) paint(scenery)
  const canvas = mkCanvas(w, h)
  const c = context2d(canvas)
  c.drawImage(base, 0, 0)
  crisp(c, () => c.drawImage(half, 0, 0, w, h))
  const floorLight = c.createLinearGradient(0, horizon, 0, h)
  floorLight.addColorStop(0, 'rgba(90, 130, 230, 0.2)')
  floorLight.addColorStop(1, 'rgba(6, 10, 44, 0.45)')
  c.fillStyle = floorLight
  c.fillRect(0, horizon, w, h - horizon)
  return canvas
}

wrap(
  GfxKit,
  'bgCanvas',
  (previous) =>
    function (id, w, h, hiCam) {
      if (id !== 'drelm') return previous.call(this, id, w, h, hiCam)
      // The key has to name all that changes the picture. A missing hiCam and a false one share an
      // entry, and the base is asked for only when there is none yet.
      return kept(`bg|${w}|${h}${hiCam ? '|hi' : ''}`, () =>
        terrace(previous.call(this, 'grx_night', w, h, hiCam), w, h, Boolean(hiCam)),
      )
    },
)
