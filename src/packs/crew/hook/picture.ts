// Todrem's picture: the den of her gang.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, hx } = K
const { sin, abs, floor } = Math

const DARK = '#2a1a10'
const SHADOW = '#120a06'
const MUZZLE = '#f4ecdc'
const LAMPLIGHT = '#ffb050'
const CONFETTI = ['#ffd070', '#ff8a5a', '#7ae8ff']
const PLANKS = ['#4a3a2c', '#3e3024', '#54402e']
/**
 * Each row is x, y, width, height and colour. With as const the rows stay fixed tuples, so
 * unpacking them gives four numbers and a string instead of a mix of both.
 */
const PATCHES = [
  [10, 60, 30, 24, '#6a5a4a'],
  [56, 52, 22, 30, '#5a6a6a'],
  [246, 56, 34, 22, '#6a4a3a'],
  [284, 64, 28, 30, '#5a5a6a'],
] as const

/**
 * The poster paints these eyes once, and decor paints them again in a lighter colour to make them
 * light up. Sharing the coordinates keeps the two on the same pixels, and moving the poster means
 * moving them here too.
 */
function robotEyes(g: K.Context, col: string): void {
  for (const x of [207, 211]) rect(g, col, x, 103, 2, 1)
}

function den(g: K.Context): void {
  K.wash(g, '#0c0806', '#2a1c12', 0.55, '#1a120c')
  K.rockCeiling(g, 3, '#1a120c', '#22180e')
  for (let i = 0; i < 7; i++) {
    // The boards step by 48 and are 44 wide, which leaves gaps of 4. They run from x = -8 to 324.
    // Their tops differ with h, but y is 156 - h, so each one ends on the floor line at 156.
    const [x, h] = [48 * i - 8, 70 + 30 * hx(i, 2, 9)]
    K.ledge(g, PLANKS[i % 3], K.white(0.08), x, 156 - h, 44, h)
    for (let k = 0; k < 4; k++) rect(g, K.black(0.2), x + 2, 164 - h + 16 * k, 40, 1)
  }
  for (const [x, y, w, h, tin] of PATCHES) {
    rect(g, tin, x, y, w, h)
    rect(g, K.black(0.25), x, y + h - 3, w, 3)
    for (let rivet = 0; rivet < 3; rivet++) disc(g, '#8a8a90', x + 4 + 10 * rivet, y + 3, 1)
  }
  K.plankFloor(g, 156, '#3a2a1c', '#1a120a', K.black(0.25))
}

function flag(g: K.Context): void {
  rect(g, '#3a2a1c', 128, 26, 32, 2)
  poly(g, '#e8d070', [130, 28, 158, 28, 156, 56, 146, 52, 132, 56])
  // The darker piece lies over the right part of the cloth and reuses its edge points, so it reads
  // as a fold and does not change the outline.
  poly(g, '#c8a840', [146, 28, 158, 28, 156, 56, 146, 52])
  // The mole.
  ell(g, '#6a5a50', 144, 40, 7, 6)
  ell(g, MUZZLE, 144, 43, 4, 3)
  for (const eye of [141, 147]) disc(g, '#1a1010', eye, 38, 1.2)
  ell(g, '#e87a8a', 144, 42, 1.5, 1)
  for (const ear of [138, 150]) disc(g, '#5a4a40', ear, 35, 2)
}

function badge(g: K.Context): void {
  rect(g, '#5a3a24', 94, 90, 34, 28)
  rect(g, '#7a5a3a', 94, 90, 34, 2)
  for (const x of [96, 124]) for (const y of [94, 114]) rect(g, DARK, x, y, 2, 2)
  disc(g, '#e2b232', 111, 104, 9)
  disc(g, '#b08a20', 111, 104, 7)
  ell(g, MUZZLE, 111, 105, 4.5, 3.5)
  ell(g, '#4b474e', 111, 101, 5, 3)
  for (const eye of [109, 113]) rect(g, '#1a1010', eye, 104, 1, 1)
}

function poster(g: K.Context): void {
  rect(g, '#2a1c12', 196, 88, 28, 32)
  rect(g, '#e8dcc0', 198, 90, 24, 28)
  rect(g, '#c83a2a', 198, 90, 24, 6)
  rect(g, '#5a5a64', 205, 100, 10, 10)
  // The eyes go on after the head, which would otherwise cover them.
  robotEyes(g, '#ff4a3a')
  rect(g, '#5a5a64', 203, 110, 14, 6)
  K.line(g, DARK, 2, 200, 112, 206, 106)
  K.line(g, DARK, 2, 220, 112, 214, 106)
}

function barrel(g: K.Context): void {
  ell(g, SHADOW, 112, 180, 13, 3)
  rect(g, '#6a4a2a', 101, 150, 22, 30)
  rect(g, '#8a6a3a', 101, 150, 7, 30)
  for (const y of [154, 164, 174]) rect(g, '#3a3a40', 100, y, 24, 2)
  ell(g, '#5a3a20', 112, 150, 11, 3)
  ell(g, DARK, 112, 150, 9, 2)
  // Somebody peeps out.
  rect(g, '#e9d243', 108, 144, 8, 5)
  // The hat overlaps the top row of the face, so it has to be painted after it.
  rect(g, '#4b474e', 107, 142, 10, 3)
}

K.addScene('hook', {
  title: 'Логово «Вуртанов»',
  aura: 'fire',
  frags: [
    ['Бочка', 'В бочке у Великого Мрака кабинет. Входить нельзя: она там учит буквы.'],
    ['Значок шайки', 'Крота она срисовала с папкиной каски. Под ним было нацарапано слово.'],
    ['Флаг шайки', 'Шайке объявлено, что там написано «Трепещите». Спросить она стеснялась.'],
    ['Фонарь логова', 'Всю зиму разбирала при фонаре, по букве в неделю. Вышло «Кротёнку».'],
    ['Ринг', 'Наутро вызвала на бой робота и проиграла. Чтобы было от чего реветь.'],
    ['Клич шайки', 'Клич с тех пор новый: «Кротята, домой!» Почему, народу знать не положено.'],
  ],

  // Painting runs from back to front: the den, the flag, the lantern on its cord, then the badge,
  // the poster and the barrel. The wide halo comes last and tints what is already there.
  paint(g, X, live) {
    den(g)
    flag(g)
    rect(g, DARK, 175, 22, 1, 14)
    K.lantern(g, 175.5, 44, 1.6, '#3a2a1c', LAMPLIGHT)
    disc(g, '#ffd080', 175.5, 47, 4)
    badge(g)
    poster(g)
    barrel(g)
    // A still picture gets both children here, in the places and facings that life uses. When the
    // scene is live they are left out, or a motionless copy would stand behind the jumping ones.
    if (!live) {
      K.sprite(X, 'kid', 'down', 0, 202, 176)
      K.sprite(X, 'kid', 'left', 0, 218, 172)
    }
    K.halo(g, 175, 50, 40, LAMPLIGHT, 0.25)
  },

  decor(g, t) {
    // Two sines of different speed make the lantern flicker unevenly. The radius stays between 10
    // and 18.
    K.halo(g, 175.5, 48, 14 + 3 * sin(6 * t) + sin(17 * t), LAMPLIGHT, 0.4)
    K.dustMotes(g, t, { n: 12, speed: 0.06, seed: 11, col: '#ffd8a0', peak: 0.45, x: 60, w: 200, y: 60, dy: 100 })
    // The sine repeats about every 2.1 seconds and is above 0.7 for about half a second of that,
    // so the eyes light up briefly and rest for longer.
    if (sin(3 * t) > 0.7) robotEyes(g, '#ff8a7a')
  },

  life(g, t, X) {
    // The abs keeps each jump between 0 and 4 above the ground, and rounding keeps the sprites on
    // whole pixels. A lag of 1.6 is about half a hop: at t = 0 the first child is on the ground
    // and the second is 4 up.
    const jump = (lag: number): number => Math.round(4 * abs(sin(6 * t + lag)))
    // The shadows do not use jump, so they stay on the ground while the children leave it.
    ell(g, SHADOW, 202, 177, 6, 1.5)
    ell(g, SHADOW, 218, 173, 6, 1.5)
    K.sprite(X, 'kid', 'down', floor(6 * t) % 2, 202, 176 - jump(0))
    // Adding 1 before the floor puts this child in the opposite frame. At t = 0.5 the first shows
    // frame 1 and this one frame 0.
    K.sprite(X, 'kid', 'left', floor(6 * t + 1) % 2, 218, 172 - jump(1.6))
    K.lighter(g, () => {
      for (let i = 0; i < 8; i++) {
        // Each scrap takes about 1.1 seconds to rise 30 while it fades out, then starts again at
        // the bottom. The share i / 8 staggers them. At t = 1, scrap 4 has phase 0.4, so it is 12
        // up with opacity 0.6.
        const phase = (0.9 * t + i / 8) % 1
        rect(g, K.rgba(CONFETTI[i % 3], 1 - phase), floor(196 + 30 * hx(i, 1, 3)), floor(150 - 30 * phase), 2, 2)
      }
    })
  },
})
