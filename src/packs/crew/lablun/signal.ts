// Lablun on television: his old series, his drawings, and his tricks with gravity.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, ell, hx, lighter, path, person, placed, poly, rect, rgba, ring, seg, addGlow, sm, vgrad } = Kit
const { sin, cos, floor, PI } = Math

// The painters can be named before they are written because function declarations are hoisted. The
// constants further down, such as PENCIL and FRIENDS, are not, so nothing may be painted until the
// module has finished loading.
Kit.SHOWS.lablun = [
  {
    key: 'hitaihai',
    ch: '08',
    len: 2.6,
    light: '#ff8a60',
    fx: { noise: 0.13, ghost: 0.3, chroma: 2, wobble: 0.7 },
    paint: hitaihai,
  },
  {
    key: 'homevideo',
    ch: 'AV',
    len: 2.8,
    light: '#c080ff',
    fx: { noise: 0.08, chroma: 1, wobble: 0.8, track: true },
    paint: homevideo,
  },
  { key: 'linetest', ch: '24', len: 2.8, light: '#f2eee2', fx: { noise: 0.04, wobble: 0.3, hum: 0.6 }, paint: linetest },
  { key: 'album', ch: '', len: 3.4, light: '#ffb070', fx: { noise: 0.02, wobble: 0.15 }, paint: album },
]

/** The series that he drew: its hero charges, and the title slams in. */
function hitaihai({ g, t }: Kit.CineStage): void {
  // The charge fills the first second and a half, during which the hero moves about 21 pixels
  // right and 9 up; the rest belongs to the title.
  if (t < 1.5) {
    Kit.wash(g, '#f2a030', '#d8402a')
    Kit.streaks(g, 150, 130, t, '#fff2d0', 46)
    addGlow(g, 150, 130, 110, '#ffffff', 0.35)
    champion(g, 140 + 14 * t, 170 - 6 * t, t)
    caption(g, 'ДО ПОСЛЕДНЕЙ ЗВЕЗДЫ!', 160, 204, { size: 18, align: 'center', shadow: '#5a1010' })
    return
  }
  // The title shrinks from 2.4 times its size to 1 in 0.3 seconds. The episode line is drawn
  // outside that scaling, so it keeps its size and fades in by the same k.
  const k = eOut(seg(t, 1.5, 1.8))
  Kit.wash(g, '#1a1a4a', '#3a1a5a')
  Kit.streaks(g, 160, 100, 0.3 * t, rgba('#f2c040', 0.6), 30)
  placed(g, 160, 96, 0, 2.4 - 1.4 * k, () => {
    poly(g, '#f2c040', [0, -50, 12, -14, 50, -14, 18, 8, 30, 46, 0, 22, -30, 46, -18, 8, -50, -14, -12, -14])
    caption(g, 'ХИТАЙХАЙ', 0, -14, { size: 34, align: 'center', col: '#d8263a', shadow: '#f2f2f6' })
  })
  caption(g, 'СЕРИЯ 26', 160, 160, { size: 18, align: 'center', a: k })
}

/**
 * Drawn round its own zero point, which champion then puts in place. The loop length is one full
 * period of the sway, 2 * PI / 10, so the cape meets itself without a jump; change the speed of
 * the sway and the loop must follow.
 */
const paintedChampion = Kit.prop(
  (g, _, t) => {
    const sway = 3 * sin(10 * t)
    poly(g, '#8a1420', [-8, -44, 6, -42, -8, -8, -50, 14 + sway, -62, 2 - sway, -34, -14])
    poly(g, '#26203a', [-8, -10, 4, -10, -14, 8, -34, 14, -36, 7, -20, 2])
    poly(g, '#26203a', [-2, -12, 10, -10, 24, 0, 22, 18, 12, 18, 13, 5, 0, -2])
    poly(g, '#d8263a', [-12, -44, 14, -46, 11, -8, -9, -8])
    poly(g, '#f2c040', [-11, -38, 2, -27, 13, -40, 13, -33, 2, -20, -11, -31])
    path(g, '#b81c2c', 7, [-10, -40, -22, -28, -12, -20])
    ell(g, '#f4f4fa', 2, -57, 12, 12)
    poly(g, '#2a6ae0', [0, -62, 15, -60, 14, -53, 1, -54])
    poly(g, '#f2c040', [-6, -66, 6, -68, -4, -86])
    path(g, '#d8263a', 8, [10, -42, 26, -52, 40, -70])
    ell(g, '#f4f4fa', 40, -70, 6, 6)
    addGlow(g, 48, -78, 30, '#80e0ff', 0.7)
    // Starts at the centre of the raised fist, so the two have to move together.
    lighter(g, () => path(g, '#c8f4ff', 4, [40, -70, 110, -140]))
  },
  { loop: PI / 5 },
)

/** The hero of the series, running, with a beam in his fist. */
function champion(g: Context, x: number, y: number, t: number): void {
  paintedChampion(g, x, y, { t })
}

/** He lets the tea things circle round a very small black hole, and the one who films wants to be next. */
function homevideo(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // The shake covers the room and the people. The caption and the recording marks are drawn after
  // it and stay still, as they belong to the screen.
  Kit.handheld(g, 3 * sin(2.1 * t), 2 * sin(1.5 * t + 2), () => {
    bgLayer(g, 'channel lablun lounge', lounge)
    for (const w of [20, 120, 220]) {
      for (let i = 0; i < 6; i++) {
        const x = (72 * hx(i, w, 1) + 60 * t) % 72
        // The streak is cut short at the right edge of the 72 pixel pane: at x = 70 it is 2 wide,
        // not 4. Without this it would run over the window frame.
        rect(g, '#e8f0ff', w + 4 + x, 30 + floor(50 * hx(i, w, 2)), Math.min(4, 72 - x), 2)
      }
    }
    const [x, y] = [166, 104]
    addGlow(g, x, y, 56, '#a050ff', 0.7)
    ell(g, '#000000', x, y, 13, 13)
    ring(g, rgba('#d8b8ff', 0.9), 3, x, y, 16 + sin(8 * t))
    orbiting(g, x, y, t)
    person(S, hero, 136, 200, 1.25)
    person(S, 'dashas', 250, 204, 1.15, { flip: true })
  })
  caption(g, '«Господин Лаблун, теперь меня!»', 160, 206, { size: 15, align: 'center', col: '#ffe840' })
  Kit.recording(g, t, 18, 18)
}

/** Two cups and a book. */
function orbiting(g: Context, x: number, y: number, t: number): void {
  for (const [i, col] of ['#ffffff', '#d8a870', '#3a6ad8'].entries()) {
    // A step of 2.1 is about a third of a turn, which keeps the three things evenly apart.
    const angle = 2.4 * t + 2.1 * i
    placed(g, x + 46 * cos(angle), y + 16 * sin(angle), 0, 1, () => {
      if (i === 2) {
        Kit.book(g, 0, 0, 20, 14, col)
        return
      }
      rect(g, col, -7, -8, 14, 16)
      ell(g, '#ffffff', 0, -8, 7, 3)
    })
  }
}

function lounge(g: Context): void {
  vgrad(g, 0, 150, [
    [0, '#3a1820'],
    [1, '#5a2a30'],
  ])
  // The same three window positions stand in homevideo, where the streaks are drawn inside these
  // panes; change both lists together.
  for (const w of [20, 120, 220]) {
    rect(g, '#24100e', w, 24, 80, 64)
    rect(g, '#0c1234', w + 4, 28, 72, 56)
  }
  rect(g, '#4a1c24', 0, 150, Kit.LW, 90)
  rect(g, '#8a4a44', 0, 150, Kit.LW, 4)
}

const PENCIL = '#3a3a42'

/** Eight drawings a second, each a little different. */
function linetest({ g, t }: Kit.CineStage): void {
  const drawing = floor(8 * t)
  // Gives a shift of at most 0.8 pixels either way. It depends on the drawing number and k alone,
  // so a line holds still for an eighth of a second and then jumps, as in hand-drawn film.
  const jitter = (k: number): number => 1.6 * (hx(drawing, k) - 0.5)
  bgLayer(g, 'channel lablun paper', paper)
  placed(g, 210 + jitter(20), 100 + 4 * sin(1.5 * t), 0.3 + 0.08 * t, 1.4, () => {
    path(g, PENCIL, 2, [-26, 0, -10, -12, 26, -8, 30, 4, -10, 10, -26, 0, -24, -1])
    path(g, PENCIL, 2, [-4, -6, 6, -6, 6, 0, -4, 0, -4, -7])
    path(g, PENCIL, 1.5, [-30, 2, -40 + jitter(21), 4])
  })
  // Rolls from -120 to 80. The front of the engine is 76 ahead of x, so the train starts wholly
  // off the left edge.
  const x = -120 + 200 * sm(seg(t, 0.8, 2.4))
  train(g, x, 160, jitter)
  for (let i = 0; i < 4; i++) {
    // Four puffs a quarter of a cycle apart, each lasting 1.25 seconds. A puff starts just above
    // the chimney, drifts back and up, and grows from radius 4 to 12.
    const p = (0.8 * t + i / 4) % 1
    ring(g, '#7a7a84', 2, x + 52 - 30 * p, 112 - 26 * p, 4 + 8 * p)
  }
  caption(g, 'ЛАЙН-ТЕСТ', 12, 24, { size: 17, col: '#c8303a', shadow: false })
  const line = { size: 16, align: 'center', col: PENCIL, shadow: false } as const
  caption(g, '«Где одна сказка сходит с рельсов...»', 160, 198, line)
  // The words are translated before the number is joined on, because the finished line differs
  // with each drawing and could not be a dictionary key. At t = 2.7 the number is 021.
  const frame = `${inLang('сц. 3 · кадр')} ${String(drawing).padStart(3, '0')}`
  caption(g, frame, 308, 218, { size: 15, align: 'right', col: '#3a5ac8', shadow: false })
}

function paper(g: Context): void {
  const blue = '#b8cce8'
  rect(g, '#f2eee2', 0, 0, Kit.LW, Kit.LH)
  for (const x of [130, 160, 190]) ell(g, '#8a8478', x, 12, x === 160 ? 5 : 8, 4)
  for (let i = 0; i < 14; i++) {
    const [x, y] = [Kit.LW * hx(i, 5, 1), 30 + 150 * hx(i, 5, 2)]
    path(g, blue, 1, [x - 3, y, x + 3, y])
    path(g, blue, 1, [x, y - 3, x, y + 3])
  }
  path(g, blue, 2, [0, 150, Kit.LW, 120])
}

/** A locomotive and its coach in pencil; `jitter` moves the ends of its lines. */
function train(g: Context, x: number, y: number, jitter: (k: number) => number): void {
  const stroke = (points: readonly number[]): void => {
    // Joins neighbouring points, so four points give three lines. The end of one line and the
    // start of the next take different shifts, which leaves the corners slightly open, as in a
    // quick sketch.
    for (let i = 0; i + 3 < points.length; i += 2) {
      const [x0, y0, x1, y1] = points.slice(i, i + 4)
      path(g, PENCIL, 3, [x + x0 + jitter(1), y + y0 + jitter(2), x + x1 + jitter(3), y + y1 + jitter(4)])
    }
  }
  stroke([0, 0, 70, 0, 76, -20, 40, -30, 0, -30, 0, 0])
  stroke([46, -28, 46, -44, 58, -44, 58, -25])
  stroke([-70, 0, -4, 0, -4, -26, -70, -26, -70, 0])
  for (const [i, wheel] of [14, 34, 54].entries()) {
    ring(g, PENCIL, 3, x + wheel + jitter(5 + i), y + 4, 6)
    // One loop serves wheels and windows: the coach windows begin at -64, -44 and -24, and the
    // last ends at -12, inside the wall at -4.
    const left = -64 + 20 * i + jitter(9 + i)
    stroke([left, -20, left + 12, -20, left + 12, -11, left, -11, left, -20])
  }
}

/** What he draws at night, and what he misses. */
function album({ g, t }: Kit.CineStage): void {
  // The layers go from far to near: sky, passing lights, then the window frame and table, whose
  // open pane lets the first two show through. Whatever moves on the page has to come after the
  // table.
  bgLayer(g, 'channel lablun window', night)
  for (let i = 0; i < 30; i++) {
    const x = (Kit.LW * hx(i, 6, 1) + t * (20 + 40 * hx(i, 6, 2))) % Kit.LW
    rect(g, rgba('#dce8ff', 0.5 + 0.5 * hx(i, 6, 3)), x, 8 + floor(94 * hx(i, 6, 4)), 3, 1)
  }
  bgLayer(g, 'channel lablun album', table)
  for (let i = 0; i < 3; i++) {
    const [x, y] = [186 + ((10 * t + 30 * i) % 90), 156 + 6 * i]
    path(g, '#3a2018', 2, [x - 5, y - 3, x, y, x + 5, y - 3])
  }
  caption(g, 'дом', 176, 214, { size: 14, italic: true, bold: false, col: '#6a4024', shadow: false })
  // The star caps the cane, whose stroke in table ends at 306, 70. Both places are fixed numbers,
  // so shift them together.
  addGlow(g, 306, 66, 24, '#a070ff', 0.45 + 0.15 * sin(2 * t))
  Kit.star5(g, 306, 66, 14, 0, '#d8b050')
}

function night(g: Context): void {
  // Reaches a little below the top of the sill at 104, so no gap can show between sky and frame.
  vgrad(g, 0, 110, [
    [0, '#060a20'],
    [1, '#1c2454'],
  ])
}

/** All but the window's pane, which stays open. */
function table(g: Context): void {
  rect(g, '#5a3420', 0, 0, Kit.LW, 6)
  rect(g, '#5a3420', 0, 104, Kit.LW, 8)
  rect(g, '#5a3420', 156, 0, 8, 110)
  vgrad(g, 110, Kit.LH, [
    [0, '#6a3e24'],
    [1, '#3c2012'],
  ])
  addGlow(g, 40, 120, 80, '#ffb860', 0.35)
  poly(g, '#ece0c4', [40, 130, 160, 124, 160, 226, 44, 232])
  poly(g, '#f6ecd4', [160, 124, 280, 130, 276, 232, 160, 226])
  rect(g, '#a89470', 159, 124, 2, 102)
  for (const [x, y] of FRIENDS) {
    ring(g, '#5a5450', 1, x, y, 10)
    path(g, '#5a5450', 1, [x - 12, y + 24, x, y + 11, x + 12, y + 24])
  }
  // The last two numbers, left edge and width, keep this sky inside the picture on the right page;
  // without them it would cover the table.
  vgrad(
    g,
    140,
    212,
    [
      [0, '#e87a3a'],
      [0.6, '#f8dca0'],
      [1, '#a85a30'],
    ],
    172,
    94,
  )
  ell(g, '#fff4d0', 220, 186, 14, 14)
  // The houses stand on 212 and hide the lower part of the sun. They are 11 apart, so the ninth
  // starts at 260 and is only 6 wide, to end at the picture's right edge, 266.
  for (let i = 0; i < 9; i++) {
    const h = 14 + floor(26 * hx(i, 8, 4))
    rect(g, '#4a2a24', 172 + 11 * i, 212 - h, i < 8 ? 10 : 6, h)
  }
  // Drawn after the sky and houses to cover their edges. The last point goes one pixel past the
  // first corner, so no notch is left there.
  path(g, '#fffaf0', 3, [172, 140, 266, 140, 266, 212, 172, 212, 172, 139])
  placed(g, 140, 214, -0.5, 1, () => {
    rect(g, '#1c1a24', -30, -2, 60, 4)
    poly(g, '#d8b050', [-30, -2, -40, 0, -30, 2])
  })
  path(g, '#140c1c', 4, [296, 236, 306, 70])
}

/** The crew, in pencil. */
const FRIENDS = [
  [74, 154],
  [118, 162],
  [92, 196],
] as const
