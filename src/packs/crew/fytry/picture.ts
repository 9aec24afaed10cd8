// Fytry's picture: a crimson hall with an organ, and what she brought from her lost country.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin, cos, abs, PI } = Math

const GOLD = '#c8963a'
const GILT = '#d8a848'
const CRIMSON = '#3a0814'
const FIRELIGHT = '#ffb050'

/** A spider lily from the side. */
function lycoris(g: K.Context, x: number, y: number, r: number, col: string, sway = 0): void {
  // A point at `far` radii from the heart of the flower. Canvas y grows downwards, so the angle
  // -PI / 2 points straight up.
  const at = (angle: number, far: number): [number, number] => [x + far * r * cos(angle), y + far * r * sin(angle)]
  for (let i = 0; i < 6; i++) {
    // The six petals fan out evenly around the vertical, from -1.3 to +1.3 radians or about 75
    // degrees to either side; `sway` tilts the whole fan.
    const a = -PI / 2 + 0.52 * (i - 2.5) + sway
    // The outline swells before the tip and then turns back by 0.9 radians at three quarters of
    // the radius, which gives the petal its curl.
    K.path(g, col, 1, [x, y, ...at(a - 0.3, 0.7), ...at(a, 1), ...at(a + 0.9, 0.75)])
  }
  for (let i = 0; i < 4; i++) K.chip(g, '#ffc8d4', 0.9, ...at(-PI / 2 + 0.45 * (i - 1.5) + sway, 1.3))
  line(g, '#2a4a24', 1, x, y, x, y + 1.6 * r)
}

function organ(g: K.Context): void {
  for (let j = 0; j < 11; j++) {
    // The pipes form a peak: the middle one, j = 5, starts at y 14 and the outer two at y 49,
    // while all end at y 150, where the floor begins.
    const [x, top] = [104 + 10 * j, 14 + 7 * abs(j - 5)]
    rect(g, '#4a2a0e', x, top, 7, 150 - top)
    rect(g, GOLD, x + 1, top, 3, 150 - top)
    rect(g, '#f2d488', x + 1, top, 1, 150 - top)
    ell(g, '#1a0c06', x + 3.5, top + 3, 2.6, 1.6)
  }
  K.halo(g, 152, 96, 90, '#ff3a6a', 0.22)
}

function curtains(g: K.Context): void {
  // One loop draws both sides: `inward` is the direction towards the middle, so the right curtain
  // mirrors the left.
  for (const [edge, inward] of [
    [0, 1],
    [320, -1],
  ]) {
    for (let k = 0; k < 5; k++) {
      // Folds are 20 wide at the top but 14 apart, so each covers 6 of the one before and no gap
      // opens between them.
      const x = edge + inward * 14 * k
      poly(g, k % 2 ? '#6a0a1a' : '#8e1226', [x, 0, x + inward * 20, 0, x + inward * 28, 150, x, 150])
    }
    // The rectangle needs its left edge. For the right curtain that is 320 - 72 = 248, not the
    // screen edge, hence the minimum.
    rect(g, GILT, Math.min(edge, edge + inward * 72), 2, 72, 3)
  }
}

function platform(g: K.Context): void {
  rect(g, '#200408', 0, 150, 320, 90)
  ell(g, '#3a0a14', 160, 196, 130, 26)
  K.loop(g, GOLD, 1.4, 160, 196, 128, 25)
  K.loop(g, K.rgba(GILT, 0.8), 1, 160, 196, 70, 14)
}

/**
 * The beam widens from 32 at the top to 108 at y 196, the centre line of the platform. Its
 * strength is a parameter because both the still picture and the animation use it.
 */
const spotlight = (g: K.Context, a: number): void =>
  K.lighter(g, () => poly(g, K.rgba('#ffe0e8', a), [144, 0, 176, 0, 214, 196, 106, 196]))

function keyAndRibbon(g: K.Context): void {
  rect(g, GOLD, 104, 160, 14, 3)
  disc(g, GOLD, 102, 161, 4)
  // A smaller dark disc over the gold one leaves a ring 2 wide, the bow of the key.
  disc(g, CRIMSON, 102, 161, 2)
  rect(g, GOLD, 114, 163, 2, 4)
  rect(g, GOLD, 110, 163, 2, 3)
  K.path(g, '#d01e3a', 1, [118, 161, 124, 172, 120, 178])
  for (const turn of [0.5, -0.5]) ell(g, '#c81e3a', 112, 104, 6, 3, turn)
  disc(g, '#8a0e22', 112, 104, 2)
  K.path(g, '#c81e3a', 1.4, [106, 118, 112, 106, 118, 117])
}

function daggerAndTorch(g: K.Context): void {
  line(g, K.rgba('#f0e0c8', 0.7), 0.6, 130, 36, 158, 36)
  poly(g, '#d8dce8', [138, 54, 150, 34, 152, 35, 141, 55])
  rect(g, '#3a2a1a', 136, 54, 5, 3)
  ell(g, GOLD, 138, 57, 2, 1.4)
  // Only the handle and the bowl are drawn here. The flame comes from `paint` or `decor`, both at
  // x 176, so moving the torch means moving those too.
  rect(g, '#5a3a14', 174, 46, 4, 12)
  poly(g, GILT, [170, 46, 182, 46, 180, 42, 172, 42])
}

function signpostAndMoon(g: K.Context): void {
  rect(g, '#4a2a14', 207, 98, 2, 20)
  poly(g, '#d8b878', [196, 98, 206, 98, 206, 103, 196, 103, 193, 100.5])
  poly(g, '#d8b878', [210, 104, 220, 104, 223, 106.5, 220, 109, 210, 109])
  K.halo(g, 210, 158, 12, '#ffe8c0', 0.4)
  disc(g, '#fff0d0', 210, 158, 6)
  // The dark disc, shifted by 3 and -2, covers most of the bright one and leaves a crescent.
  disc(g, CRIMSON, 213, 156, 5)
  lycoris(g, 206, 172, 7, '#ff2a4a')
}

// The title and the fragments also serve as the keys of picture.en.ts, so the two have to be
// edited together.
K.addScene('fytry', {
  title: 'Потерянная страна',
  aura: 'quant',
  seams: 'gold',
  frags: [
    ['Ключ от дома', 'Она носит ключ от дома в стране, которой больше нет на картах.'],
    ['Нить на изнанке', 'Ноты вывозить запрещали. Мать вышила их красным по изнанке её пальто.'],
    ['Отцовский кинжал', 'Отец дал в дорогу кинжал. Она отбивала им такт, чтобы обоз не уснул.'],
    ['Факел на перевале', 'В метель её поставили впереди: «Держи огонь повыше, все идут на него».'],
    ['Две дороги', 'У развилки рука устала, всего на минуту. Половина обоза ушла налево.'],
    ['Ночь отъезда', 'Симфония — та, с изнанки. Пока рука поднята, отставшие ещё могут дойти.'],
  ],

  paint(g, _X, live) {
    // Painted from back to front: wall, organ, curtains, floor, light, and then the small
    // keepsakes, which a later layer would otherwise cover.
    K.wash(g, '#12020a', CRIMSON, 0.55, '#14020a')
    organ(g)
    curtains(g)
    platform(g)
    spotlight(g, 0.12)
    // A hedge of 26 lilies along the lower edge. The remainder of j by 3 picks both height and
    // size, giving y 222, 228 or 234 with radius 5, 6 or 7, and each fourth flower is lighter.
    for (let j = 0; j < 26; j++)
      lycoris(g, 8 + 12 * j + 6 * hx(j, 3, 71), 222 + 6 * (j % 3), 5 + (j % 3), j % 4 ? '#e0203c' : '#ff4a68')
    keyAndRibbon(g)
    daggerAndTorch(g)
    signpostAndMoon(g)
    // In a live picture the flame is left to `decor`; a still one drawn here as well would show
    // through the flickering one.
    if (live) return
    K.halo(g, 176, 36, 12, FIRELIGHT, 0.7)
    K.lozenge(g, '#ffd060', 176, 38, 4, 10, 4)
    K.lozenge(g, '#fff4c0', 176, 38, 2, 5, 2)
  },

  decor(g, t) {
    for (let j = 0; j < 18; j++) {
      // The remainder wraps a petal from the bottom back to the top. At 0.12 a second a fall of
      // 240 takes about 8.3 seconds, and the offset by j keeps the petals from falling in one
      // line.
      const fallen = (0.12 * t + hx(j, 4, 72)) % 1
      ell(g, j % 2 ? '#ff3a5a' : '#b81830', 320 * hx(j, 5, 72) + 10 * sin(t + j), 240 * fallen, 1.6, 0.8, t + j)
    }
    // Two sines of unrelated speed make the flicker look irregular; the radius stays between 7 and
    // 13.
    K.halo(g, 176, 36, 10 + 2 * sin(7 * t) + sin(13.1 * t), FIRELIGHT, 0.5)
    K.lozenge(g, '#ffd060', 176, 38, 4, 10 + sin(9 * t), 4)
    // Adds between 0.02 and 0.08 to the beam already painted, so the light breathes without going
    // out.
    spotlight(g, 0.05 + 0.03 * sin(2 * t))
  },

  life(g, t) {
    // Runs from 0 to 1 and drives the ring and the halo together: the radius goes from 30 to 33
    // while the ring's opacity goes from 0.35 to 0.6.
    const pulse = 0.5 + 0.5 * sin(1.6 * t)
    K.lighter(g, () => K.ring(g, K.rgba('#ff4aa8', 0.35 + 0.25 * pulse), 1.4, 152, 40, 30 + 3 * pulse))
    K.halo(g, 152, 40, 24, '#ff4aa8', 0.25 * pulse)
    for (let j = 0; j < 10; j++) {
      // A step of 0.63 is about a tenth of a full circle, so ten petals space themselves evenly.
      // The distance varies from 60 to 80, and the factor 0.4 on y below flattens the orbit into
      // an ellipse.
      const [a, far] = [0.8 * t + 0.63 * j, 70 + 10 * sin(t + j)]
      ell(g, K.rgba(j % 2 ? '#ff4a68' : '#ffd0dc', 0.8), 152 + far * cos(a), 120 + 0.4 * far * sin(a), 1.4, 0.8, a)
    }
  },
})
