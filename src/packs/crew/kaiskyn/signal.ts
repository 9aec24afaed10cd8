// Kaiskyn on television: she counts her words, and most of her are dolls.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

/**
 * Fills the television with three shows about the heroine: an interview in subtitles, a wall of
 * six screens, and a page being written and struck out. Each show lists its length and picture
 * faults and names the function that paints it. The painters work from t alone and keep nothing
 * between frames. Their still backgrounds, studio, screens and desk, take no time and are drawn
 * through bgLayer.
 */
const { caption, ell, lerp, path, person, placed, poly, rect, rgba, ring, seg, addGlow, vgrad } = Kit
const { floor, sin } = Math

// The painters are function declarations further down, so they can be named here already. SCREENS
// and LINES are constants set after this table, so the painters must not run before the module has
// finished loading.
Kit.SHOWS.kaiskyn = [
  {
    key: 'interview',
    ch: '83',
    len: 3,
    light: '#c8a0ff',
    fx: { noise: 0.06, ghost: 0.16, chroma: 1, wobble: 0.4 },
    paint: interview,
  },
  { key: 'puppets', ch: '9', len: 3, light: '#a0a8ff', fx: { noise: 0.07, chroma: 1, wobble: 0.3, hum: 0.5 }, paint: puppets },
  { key: 'manuscript', ch: '', len: 3.6, light: '#ffd8a8', fx: { noise: 0.02, wobble: 0.15 }, paint: manuscript },
]

/** The society's most talkative evening: four words. */
function interview(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // The show is 3 long, so the question and the answer get half of it each.
  const answers = t >= 1.5
  bgLayer(g, 'channel kaiskyn studio', studio)
  person(S, 'townsman', 66, 214, 1.25)
  path(g, '#2a2434', 3, [80, 128, 104, 110])
  ell(g, '#14101c', 104, 110, 6, 6)
  person(S, hero, 222, 172, 1.3, { flip: true })
  // The strip comes after both people and covers their lower parts, so the subtitles at 199 and
  // 218 stay readable.
  rect(g, 'rgba(0, 0, 0, 0.75)', 0, 196, Kit.LW, 44)
  const lines = answers
    ? ['«Даю четыре слова.', 'Дома кончилось место. Дальше».']
    : ['«Госпожа Кайскин, зачем вам', 'целая космическая станция?»']
  for (const [i, line] of lines.entries()) {
    caption(g, line, 160, 199 + 19 * i, { size: 15, align: 'center', col: answers ? '#ffffff' : '#c8d8f0' })
  }
  caption(g, 'ЗОМАТ · № 83', 12, 10, { size: 14, col: '#d8c8f8' })
}

function studio(g: Context): void {
  Kit.wash(g, '#3a2060', '#1a1030')
  for (let i = 0; i < 6; i++) ring(g, rgba('#a070e8', 0.35 - 0.05 * i), 3, 220, 90, 20 + 22 * i)
  addGlow(g, 160, 0, 120, '#e8d8ff', 0.3)
  rect(g, '#4a3078', 100, 158, 200, 14)
  rect(g, '#d0b8ff', 100, 158, 200, 2)
}

/**
 * The place in this list decides both where a screen stands and when it wakes, so reordering the
 * lines changes the timing too.
 */
const SCREENS = [
  ['Нет.', '#6a3a98'],
  ['Скучно.', '#3a4a98'],
  ['Дальше.', '#7a3a68'],
  ['Дверь там.', '#3a7a58'],
  ['Занята.', '#6a6a34'],
  ['Я кукла.', '#2f7078'],
] as const

/** Six of her receive you, and none does. */
function puppets(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel kaiskyn screens', screens)
  for (const [i, [line]] of SCREENS.entries()) {
    // Screen i wakes after 0.25 * i, and the later ones are later still, so the loop can stop at
    // the first sleeping one. The sixth wakes after 1.25.
    if (t <= 0.25 * i) break
    const [x, y] = corner(i)
    // The clip lies 2 inside the frame. Her feet, at y + 114, fall below it, so she shows as if
    // cut off by the screen's edge.
    Kit.clip(g, x + 2, y + 2, 98, 109, () => {
      person(S, hero, x + 51, y + 114, 0.95)
      rect(g, 'rgba(0, 0, 0, 0.6)', x, y, 102, 20)
    })
    caption(g, line, x + 51, y + 3, { size: 13, align: 'center', shadow: false })
  }
}

/**
 * Three screens to a row: screen 4 is in column 1 of row 1, which gives [109, 121].
 */
const corner = (i: number): [x: number, y: number] => [4 + 105 * (i % 3), 4 + 117 * floor(i / 3)]

function screens(g: Context): void {
  rect(g, '#0a0810', 0, 0, Kit.LW, Kit.LH)
  for (const [i, [, col]] of SCREENS.entries()) {
    const [x, y] = corner(i)
    vgrad(
      g,
      y,
      y + 113,
      [
        [0, col],
        [1, dark(col, 0.5)],
      ],
      x,
      102,
    )
    rect(g, dark(col, 0.7), x, y + 92, 102, 21)
    // The outline ends 1 above its starting point, which closes the top left corner.
    path(g, '#6a5a9a', 2, [x, y, x + 102, y, x + 102, y + 113, x, y + 113, x, y - 1])
  }
}

const INK = '#2a2030'
const LINES = [150, 160, 120, 140]

/** One wavy line of writing, `w` wide. */
function scribble(g: Context, x: number, y: number, w: number, i: number): void {
  const points: number[] = []
  for (let u = 0; u <= w; u += 4) points.push(x + u, y + 2 * sin(0.5 * u + i))
  // A width below 4 gives a single point, that is two numbers, and no line can be drawn from it.
  // This happens while the last line has just begun.
  if (points.length > 2) path(g, INK, 2, points)
}

/** She would like to be surprised by the next line. */
function manuscript({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel kaiskyn desk', desk)
  const written = 130 * seg(t, 0.4, 2)
  placed(g, 150, 172, -0.05, 1, () => {
    rect(g, 'rgba(16, 8, 24, 0.5)', -97, -62, 200, 130)
    rect(g, '#f6eeda', -100, -65, 200, 130)
    caption(g, 'Глава 2', -84, -58, { size: 17, italic: true, bold: false, col: INK, shadow: false })
    for (const [i, w] of LINES.entries()) scribble(g, -84, -30 + 20 * i, w, i)
    scribble(g, -84, 50, written, 7)
    // The red stroke starts at 2.4, after the writing has stopped at 2, and runs from -86 to 50, a
    // little past both ends of the line.
    if (t > 2.4) path(g, '#a8303a', 2, [-86, t > 2.6 ? 50 : 54, lerp(-86, 50, seg(t, 2.4, 2.8)), 48])
  })
  // The nib is at the local origin. The page's centre plus the line's start gives 150 - 84 = 66
  // across and 172 + 50 = 222 down, so the pen moves along with the text as written grows.
  placed(g, 66 + written, 222, -0.7, 1, () => {
    poly(g, '#e0b850', [0, 0, -2.5, -8, 2.5, -8])
    rect(g, '#3a2450', -2.5, -50, 5, 42)
  })
}

function desk(g: Context): void {
  Kit.wash(g, '#2a1c3c', '#16101f')
  rect(g, '#4a3040', 0, 120, Kit.LW, 120)
  rect(g, '#6a4858', 0, 120, Kit.LW, 3)
  rect(g, '#c8a050', 236, 44, 3, 78)
  poly(g, '#8a60b8', [226, 14, 250, 14, 264, 46, 212, 46])
  addGlow(g, 250, 60, 110, '#ffd8a0', 0.45)
  rect(g, '#2c2040', 268, 192, 24, 18)
  ell(g, '#0c0814', 280, 192, 12, 4)
}
