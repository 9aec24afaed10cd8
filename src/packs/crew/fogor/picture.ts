// Fogor's picture: the station's main control room.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, hx } = K
const { sin, cos, floor } = Math

const BRASS = '#b8964e'
const HULL = '#1a2244'
const SHIELD = '#b8f4ff'
const BUTTONS = ['#ff6a4a', '#ffd070', '#7ae8ff']
/** About (144, 44): four stars in a row, and a fifth that hangs from the second. */
const STARS = [
  [-12, 8],
  [-4, -4],
  [6, 0],
  [12, -10],
  [0, 12],
]
const WATCH = ['down', 'left', 'down', 'right'] as const

/**
 * Takes the stars in the order of STARS: the first four make one line, and a second line ties the
 * fifth to the second. The still chart and its moving copy both draw with it, so they keep the
 * same shape.
 */
function joinStars(g: K.Context, col: string, stars: number[][]): void {
  K.path(g, col, 1, stars.slice(0, 4).flat())
  K.path(g, col, 1, [...stars[1], ...stars[4]])
}

/**
 * The sky is clipped to the glass, 2 in from each side, and the bars come after it. The two
 * upright bars split the width into thirds.
 */
function sideWindow(g: K.Context, x: number): void {
  rect(g, '#060a18', x, 26, 88, 72)
  K.clipRect(g, x + 2, 28, 84, 68, () => K.sky(g, x + 2, 28, 84, 68, x, 50))
  for (const y of [24, 96]) rect(g, BRASS, x, y, 88, 3)
  for (const i of [1, 2]) rect(g, '#8a6e3a', x + (88 * i) / 3, 26, 2, 72)
}

/**
 * The screen that decor and life later draw over. The dots stay in the left half, behind the
 * constellation, and leave the right side to the letters.
 */
function starChart(g: K.Context): void {
  rect(g, '#0a0e1c', 112, 24, 96, 58)
  for (const y of [22, 82]) rect(g, BRASS, 110, y, 100, 2)
  K.fade(g, 26, 80, '#0a2a5a', '#1a5a9a', 114, 92)
  for (let i = 0; i < 30; i++) K.dot(g, '#c8e8ff', 0.3 + 0.5 * hx(i, 2, 9), 114 + 44 * hx(i, 3, 9), 28 + 50 * hx(i, 4, 9))
  const stars = STARS.map(([x, y]) => [144 + x, 44 + y])
  joinStars(g, '#d8f4ff', stars)
  for (const [x, y] of stars) {
    rect(g, '#ffffff', x - 1, y, 3, 1)
    rect(g, '#ffffff', x, y - 1, 1, 3)
  }
}

function letters(g: K.Context): void {
  rect(g, '#0e2a4a', 162, 30, 42, 46)
  rect(g, '#2a5a8a', 162, 30, 42, 6)
  rect(g, '#d8f0ff', 165, 32, 20, 2)
  for (const y of [40, 51, 62]) {
    rect(g, '#f4ecd8', 166, y, 12, 8)
    poly(g, '#c8b898', [166, y, 172, y + 5, 178, y])
    rect(g, '#9ad0ff', 181, y + 2, 18, 1)
    rect(g, '#9ad0ff', 181, y + 5, 12, 1)
  }
  // Decor flashes a lighter square over exactly this one, so the two must keep the same place and
  // size.
  rect(g, '#ff5a5a', 176, 38, 4, 4)
}

/**
 * Paints the full background, so it has to run before everything else. The wall from 98 down goes
 * on after the windows and covers the lowest row of their frames.
 */
function room(g: K.Context): void {
  K.wash(g, '#0e1430', '#1c2650', 0.55, '#0c1028')
  rect(g, HULL, 0, 0, 320, 18)
  for (let i = 0; i < 5; i++) rect(g, '#d8e8ff', 16 + 64 * i, 15, 32, 2)
  rect(g, '#c9a45c', 0, 18, 320, 2)
  for (const x of [4, 228]) sideWindow(g, x)
  rect(g, '#141c38', 0, 98, 320, 56)
  K.panelWall(g, 0, 102, 320, 46, '#1e2848', 24)
  K.perspFloor(g, 154, '#2a3352', '#0e1226', '#d8b868', 0.25)
}

function controls(g: K.Context): void {
  rect(g, HULL, 94, 98, 34, 26)
  rect(g, '#2e3a66', 96, 100, 30, 22)
  K.monitor(g, 98, 101, 14, 10, '#1a6a9a')
  K.monitor(g, 113, 101, 11, 10, '#1a8a6a')
  // Six lamps in three repeating colours. Decor puts its halos at 100 + 4 * i and 116, the middle
  // of these 2 by 2 squares, with the same colour order.
  for (let i = 0; i < 6; i++) rect(g, BUTTONS[i % 3], 99 + 4 * i, 115, 2, 2)
  // The microphone.
  rect(g, '#3a4466', 120, 112, 2, 8)
  disc(g, '#ff4a4a', 121, 111, 2)
}

function projector(g: K.Context): void {
  K.halo(g, 208, 104, 20, '#80e0ff', 0.4)
  rect(g, '#141c38', 194, 92, 28, 26)
  rect(g, '#0a2a3a', 196, 94, 24, 22)
  // Life sends its ripple out from this centre and radius, so a shield moved here must be moved
  // there as well.
  K.hexes(g, 208, 105, 14, SHIELD, 0.85)
}

function reports(g: K.Context): void {
  rect(g, '#2a2a3a', 98, 170, 28, 3)
  for (const leg of [100, 122]) rect(g, '#1a1a2a', leg, 173, 2, 8)
  rect(g, '#5a4a30', 100, 152, 20, 18)
  rect(g, '#f4f0e6', 102, 154, 16, 14)
  rect(g, '#c8b898', 102, 154, 16, 2)
  // The lines of writing are 10 and 7 long by turns, so they look like text with a ragged edge.
  for (let i = 0; i < 4; i++) rect(g, '#8a8aa0', 104, 158 + 3 * i, 10 - 3 * (i % 2), 1)
  rect(g, '#c0c0c8', 106, 151, 8, 3)
  // A tablet.
  rect(g, HULL, 110, 164, 16, 6)
  rect(g, '#5ac8f0', 111, 165, 14, 4)
}

function booth(g: K.Context): void {
  rect(g, '#2a3252', 194, 136, 30, 46)
  rect(g, '#3a4466', 196, 138, 26, 42)
  rect(g, '#5af0ff', 196, 137, 26, 1)
  // A flat shadow for the guard, whose sprite is placed at (208, 182) in both paint and life.
  ell(g, '#0a0e1c', 208, 181, 9, 2)
}

K.addScene('fogor', {
  title: 'Главный пульт станции',
  aura: 'stars',
  frags: [
    ['Отчёты', 'В каждом её отчёте есть пустая строка. Между девятой кометой и итогом.'],
    ['Пульт наблюдений', 'Десятую она нашла три года назад и попросила пульт никому не говорить.'],
    ['Созвездие', 'Комета маленькая, хромая и ходит вот между этими пятью звёздами.'],
    ['Письма', 'Узнай о ней семья, комету купят и подарят. С бантом.'],
    ['Проектор щита', 'Когда комета летит мимо, Фогор гасит щит на секунду. Чтобы не слепил.'],
    ['Пост охраны', 'Охрана всё видит. В журнале записано: «Ничья, пусть летает».'],
  ],

  // The room goes first because it fills the canvas, and the booth comes before the guard so that
  // he stands in front of it. When the picture is live he is left out here, since life draws him
  // at the same spot and he would appear twice.
  paint(g, X, live) {
    room(g)
    starChart(g)
    letters(g)
    controls(g)
    projector(g)
    reports(g)
    booth(g)
    if (!live) K.sprite(X, 'peretrain', 'down', 0, 208, 182)
  },

  decor(g, t) {
    // Each lamp glows for half of its cycle, and the shift of 1.3 between neighbours makes the
    // lights run along the row.
    for (let i = 0; i < 6; i++) if (sin(3 * t + 1.3 * i) > 0) K.halo(g, 100 + 4 * i, 116, 3, BUTTONS[i % 3], 0.9)
    // A faint scan line sweeps down the chart from 26 to 79 and starts over, which takes 2.7 of t
    // at 20 rows for each unit.
    rect(g, K.white(0.08 + 0.05 * sin(9 * t)), 114, 26 + floor((20 * t) % 54), 92, 1)
    // These two areas are the glass of the side windows, 2 in from their frames at 4 and 228, so
    // the stars twinkle only behind the panes.
    K.twinkle(g, t, 6, 28, 84, 68, 41, 12)
    K.twinkle(g, t, 230, 28, 84, 68, 43, 12)
    if (sin(4 * t) > 0) rect(g, '#ff8a8a', 176, 38, 4, 4)
  },

  life(g, t, X) {
    const a = 0.5 * t
    // At t = 0 the moving stars lie one row below the painted ones. After that the width and the
    // height swing at different speeds, so the figure seems to turn in space, and it is mirrored
    // whenever a cosine goes negative.
    const stars = STARS.map(([x, y]) => [144 + x * cos(a) - 0.4 * y * sin(a), 45 + y * cos(0.7 * a) + 0.3 * x * sin(a)])
    // Runs from 0 to 1 over and over. The ring grows from 14 to 20 while its opacity falls to 0,
    // so the jump back to the start can't be seen.
    const ripple = (0.7 * t) % 1
    K.lighter(g, () => {
      joinStars(g, 'rgba(216,244,255,0.8)', stars)
      for (const [x, y] of stars) K.glow(g, x, y, 3, '#ffffff', 0.8)
      K.hexes(g, 208, 105, 14 + 6 * ripple, SHIELD, 0.6 * (1 - ripple))
    })
    // The guard changes direction every 1.7 and looks ahead between left and right. The 4 is the
    // length of WATCH and must change with it.
    K.sprite(X, 'peretrain', WATCH[floor(t / 1.7) % 4], 0, 208, 182)
  },
})
