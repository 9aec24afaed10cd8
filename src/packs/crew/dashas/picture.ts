// Dashas's picture: the parlour car at night.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly } = K

const GOLD = '#c89a50'
const PIN = '#d8b060'
const LAMPLIGHT = '#ffd890'
/**
 * The window frames and the passing streaks read this list, but other places repeat its numbers by
 * hand: the twinkles in `decor`, the moon at x 186 and the cord of snapshots all assume the middle
 * window spans 116 to 200. Move a window and those have to move with it.
 */
const WINDOWS = [
  { x: 14, w: 72 },
  { x: 116, w: 84 },
  { x: 232, w: 72 },
]
/**
 * Each lamp stands in a gap between two windows: 86 to 116 and 200 to 232. The fixtures and their
 * glow in `decor` both read these positions.
 */
const LAMPS = [100, 216]

/**
 * The bright disc sits up and to the left of the centre and the grey patch down and to the right,
 * so the light seems to come from the upper left.
 */
function moon(g: K.Context): void {
  K.halo(g, 186, 96, 30, '#9ad0ff', 0.35)
  disc(g, '#c8dcee', 186, 96, 13)
  disc(g, '#eef6ff', 183, 92, 8)
  ell(g, '#8aa8c8', 190, 100, 6, 4)
}

function windows(g: K.Context): void {
  // The frame is two arches, each larger than the opening, and the view is clipped to the opening
  // so the sky and moon cannot spill over the wood. Sill and centre bar come after the view and
  // lie across it.
  for (const [i, { x, w }] of WINDOWS.entries()) {
    const middle = i === 1
    K.arch(g, x - 5, 24, w + 10, 108, '#6a4420')
    K.arch(g, x - 3, 26, w + 6, 104, '#9a6a30')
    K.clipArch(g, x, 29, w, 100, () => {
      K.sky(g, x, 29, w, 100, x, 70, middle)
      // The moon belongs to the middle window alone and has to follow the sky, which would
      // otherwise cover it.
      if (middle) moon(g)
    })
    rect(g, GOLD, x - 5, 128, w + 10, 3)
    rect(g, K.white(0.08), x + w / 2, 30, 1, 98)
  }
}

function wallLamp(g: K.Context, x: number): void {
  rect(g, '#7a5020', x - 1, 44, 3, 22)
  ell(g, '#d8a050', x + 0.5, 44, 4, 2)
  ell(g, '#ffe6a8', x + 0.5, 70, 5, 6)
  rect(g, '#b8904a', x - 4, 63, 10, 2)
  // The halo is centred on the bulb at x + 0.5, y 70. `decor` adds its glow at the same point, so
  // a lamp moved up or down has to be changed in both.
  K.halo(g, x + 0.5, 70, 22, LAMPLIGHT, 0.45)
}

/**
 * Painted from the back forwards: wall, ceiling, windows, lamps, wainscot, carpet, sofas. The
 * wainscot's top edge at 131 meets the bottom of the window sills, which end there too.
 */
function car(g: K.Context): void {
  K.wash(g, '#2a120c', '#3c1a12', 0.55, '#1c0a08')
  for (let x = 0; x < K.LW; x += 16) rect(g, K.black(0.12), x, 22, 1, 128)
  // The ceiling.
  rect(g, '#1e0c08', 0, 0, 320, 20)
  rect(g, GOLD, 0, 19, 320, 2)
  rect(g, '#6a4a22', 0, 21, 320, 1)
  windows(g)
  for (const x of LAMPS) wallLamp(g, x)
  // The wainscot.
  rect(g, '#4a2016', 0, 131, 320, 20)
  rect(g, GOLD, 0, 131, 320, 2)
  // Panels are 24 wide on a step of 32, which leaves 8 of bare wainscot between neighbours.
  for (let x = 4; x < K.LW; x += 32) rect(g, '#5a2a1c', x, 136, 24, 11)
  K.carpet(g, 150, '#6a1a22', '#2e080c', PIN)
  K.sofa(g, 12, 116, 86, '#e8dcc4', '#f4ecdc')
  K.sofa(g, 228, 116, 84, '#e8dcc4', '#f4ecdc')
}

function snapshots(g: K.Context): void {
  K.curve(g, '#3a2a1c', 1, [118, 34, 158, 58, 198, 34])
  const hairs = ['#f4e6ee', '#c9282e', '#1f2127', '#6b4b35']
  // The tops, 37 to 48, are set by hand to follow the sag of the cord, which hangs lowest around x
  // 158. Reshape the cord and these have to be fitted again.
  for (const [i, top] of [37, 43, 47, 48].entries()) {
    const left = 122 + 12 * i
    K.photo(g, left, top, 9, 11, (x, y, w, h) => {
      K.fade(g, y, y + h, '#8ab0d8', '#e8eef8', x, w)
      disc(g, hairs[i], x + w / 2, y + 4, 3)
      disc(g, '#f6dcc8', x + w / 2, y + 5, 2)
    })
    // The pin spans the two rows just above the photograph, at the middle of its width of 9.
    rect(g, PIN, left + 4, top - 2, 1, 2)
  }
}

function planetPhoto(g: K.Context): void {
  K.photo(g, 168, 36, 20, 18, (x, y, w, h) => {
    rect(g, '#030614', x, y, w, h)
    // The stars are placed from the x, y, w and h handed to the callback, while the planet below
    // uses fixed canvas coordinates centred on 178, 45. Moving the photograph therefore takes the
    // stars along but not the planet or its pin.
    for (let i = 0; i < 9; i++) K.dot(g, '#ffffff', 1, x + K.hx(i, 1, 3) * w, y + K.hx(i, 2, 3) * h)
    disc(g, '#dce8f4', 178, 45, 6)
    disc(g, '#ffffff', 177, 44, 3)
    ell(g, '#9ab0c8', 180, 47, 3, 2)
  })
  rect(g, PIN, 177, 33, 2, 3)
}

/**
 * The lens centre at 109, 104 is also where `life` puts the halo of the flash, so the two have to
 * move together.
 */
function camera(g: K.Context): void {
  // Its table.
  rect(g, '#2a1a12', 96, 110, 26, 6)
  rect(g, GOLD, 96, 110, 26, 1)
  // Body, lens, flash and shutter.
  rect(g, '#1c2a3a', 100, 98, 18, 12)
  rect(g, '#5ac2d6', 101, 99, 16, 10)
  rect(g, '#8ae0f0', 101, 99, 16, 2)
  disc(g, '#1c2a3a', 109, 104, 4)
  disc(g, '#4a7a9a', 109, 104, 3)
  disc(g, '#cfeefa', 108, 103, 1)
  rect(g, '#f0f0f4', 113, 100, 3, 2)
  rect(g, '#2a3a4a', 102, 96, 5, 2)
}

/**
 * A mid-blue silhouette goes down first, then paler facets on the left and top and a darker one on
 * the right, which gives the block its volume. The frost is last because it hides the lower edge.
 * The gleam in `decor` sits at 112, 151, near the top edge.
 */
function iceBlock(g: K.Context): void {
  K.halo(g, 112, 166, 22, '#9ad8ff', 0.35)
  poly(g, '#7ab8e0', [100, 176, 98, 160, 104, 150, 118, 148, 126, 156, 126, 174])
  poly(g, '#b8e2f8', [102, 172, 101, 160, 106, 152, 116, 151, 121, 156, 112, 160, 110, 172])
  poly(g, '#e8f8ff', [104, 160, 108, 154, 114, 153, 108, 158])
  poly(g, '#4a88b8', [118, 148, 126, 156, 126, 174, 120, 176, 121, 158])
  rect(g, K.white(0.7), 105, 162, 1, 6)
  rect(g, K.white(0.5), 116, 163, 1, 4)
  // Frost at its foot.
  poly(g, '#d8f0ff', [96, 177, 104, 172, 112, 177, 122, 173, 128, 178, 96, 180])
}

function bow(g: K.Context): void {
  // The string has to end where the limbs do, so the tips are worked out from the arc: centre 196,
  // 105, radius 17, angle 1.2 either way. That gives x of about 202.2 and y of about 89.2 and
  // 120.8. A new angle or radius has to go into these two lines as well as the loop.
  const tipX = 196 + 17 * Math.cos(1.2)
  const reach = 17 * Math.sin(1.2)
  K.loop(g, '#5a9ae8', 2, 196, 105, 17, 17, 0, -1.2, 1.2)
  K.line(g, '#cfe8ff', 1, tipX, 105 - reach, tipX, 105 + reach)
  // The grip lies over the arc's furthest point, x 196 + 17 = 213.
  rect(g, '#ffffff', 211, 103, 3, 4)
  rect(g, '#2a3a5a', 211, 104, 3, 2)
  // The arrow.
  K.line(g, '#e8f4ff', 1, 203, 112, 220, 92)
  poly(g, '#9ad8ff', [220, 92, 217, 92, 220, 89])
}

function groupPhoto(g: K.Context): void {
  // The stand.
  rect(g, '#5a3a20', 196, 168, 28, 3)
  rect(g, '#7a5430', 196, 167, 28, 1)
  rect(g, '#3a2414', 208, 171, 4, 12)
  rect(g, '#3a2414', 202, 182, 16, 2)
  K.frameBox(g, 199, 148, 22, 18, GOLD, '#f6f0e2')
  K.fade(g, 150, 164, '#f0b070', '#fff0d0', 201, 18)
  // The pale ground covers the lowest 4 rows of the sunset, so it follows the fade and comes
  // before the people standing on it.
  rect(g, '#e8eef6', 201, 160, 18, 4)
  // Four figures stand 4 apart, heads at x 203 to 215, which just fits the 18 of picture width
  // between 201 and 219.
  for (const [i, hair] of ['#f4e6ee', '#8e8884', '#1f2127', '#b9b9c6'].entries()) {
    disc(g, hair, 203 + 4 * i, 155, 1.6)
    rect(g, '#2a2a34', 202 + 4 * i, 157, 3, 4)
  }
}

// The titles and stories in `frags` double as keys in picture.en.ts, so a change of wording here
// needs the same change there.
K.addScene('dashas', {
  title: 'Вагон-салон',
  aura: 'ice',
  frags: [
    ['Осколок льда', 'Во льду ей снился дом. Какой — забыла, помнит только, что там шумели.'],
    ['Фотоаппарат', 'Последний кадр каждой плёнки она не тратит. Бережёт для дома.'],
    ['Гирлянда снимков', 'Чужих домов она сняла триста. В каждом тайком прислушивалась.'],
    ['Снимок белой планеты', 'Столько льда, и она всю ночь ждала, что сердце ёкнет. Не ёкнуло.'],
    ['Лук', 'Руки помнят, как закрывать кого-то собой. Значит, было кого.'],
    ['Общее фото', 'Все галдели, а в плёнке оставался один кадр. Она нажала не раздумывая.'],
  ],

  // The car goes first because it fills the whole picture; the keepsakes are laid over it.
  paint(g, X, live) {
    car(g)
    snapshots(g)
    planetPhoto(g)
    camera(g)
    iceBlock(g)
    bow(g)
    groupPhoto(g)
    // A still picture gets the conductor standing at x 284. In a live one `life` draws him
    // walking, and painting him here as well would show him twice.
    if (!live) K.sprite(X, 'hidreskan', 'left', 0, 284, 196)
  },

  decor(g, t) {
    // These three boxes are the window openings copied as numbers, with 29 as the top and 98 as
    // the height.
    K.twinkle(g, t, 116, 29, 84, 98, 3, 26)
    K.twinkle(g, t, 14, 29, 72, 98, 5, 14)
    K.twinkle(g, t, 232, 29, 72, 98, 7, 14)
    for (const [i, x] of LAMPS.entries()) K.lampGlow(g, t, x + 0.5, 70, 20, LAMPLIGHT, i + 1)
    K.dustMotes(g, t, { n: 10, speed: 0.06, seed: 9, col: '#ffe8c0', peak: 0.5, x: 70, w: 180, y: 140, dy: -100 })
    // The strength swings between 0 and 0.8 and so never goes negative.
    K.shine(g, 112, 151, 2, 0.4 + 0.4 * Math.sin(2.3 * t))
  },

  life(g, t, X) {
    // Streaks are clipped to each opening in turn, so the passing lights stay behind the glass and
    // off the walls.
    for (const { x, w } of WINDOWS) K.clipArch(g, x, 29, w, 100, () => K.hStreaks(g, t, 10, x, 160, '#b8d0ff', 0.55, 32, 126))

    // A loop of 120 steps at 18 a second, about 6.7 seconds, folded into a walk there and back: x
    // goes from 240 to 300 and returns. At t 5 `walked` is 90, so he is at 270 and facing left.
    // The turn at 60 has to match the fold, or he would walk backwards.
    const walked = (18 * t) % 120
    K.sprite(X, 'hidreskan', walked < 60 ? 'right' : 'left', Math.floor(6 * t) % 4, 300 - Math.abs(walked - 60), 196)

    const shot = K.cycle(t, 5.2, 0.16)
    // Between flashes there is nothing more to draw. Anything meant to show in every frame has to
    // go above this return.
    if (shot === undefined) return
    K.flash(g, '#ffffff', 0.35 * (1 - shot))
    K.halo(g, 109, 104, 24, '#ffffff', 1 - shot)
  },
})
