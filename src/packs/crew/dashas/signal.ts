// Dashas on television: a photographer with sixty-seven ideas of who she is.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { FIG_W, FOOT } from '../../../art/people/figure/bodies.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, ell, hx, lerp, lighter, path, person, placed, poly, rect, rgba, seg, addGlow, sm, vgrad } = Kit
const { min, floor, round } = Math

// The paint functions are declarations, so they can be named here ahead of their bodies. Each
// length is tied to numbers inside its function: fashion changes outfit at 1.4, half of 2.8;
// versions gives one second to each of three; snapshot finishes its fade at 2.6 and holds the
// picture for the last second.
Kit.SHOWS.dashas = [
  {
    key: 'fashion',
    ch: '17',
    len: 2.8,
    light: '#ffb0d8',
    fx: { noise: 0.07, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: fashion,
  },
  {
    key: 'versions',
    ch: 'AV',
    len: 3,
    light: '#a8d8ff',
    fx: { noise: 0.08, chroma: 1, wobble: 0.8, track: true },
    paint: versions,
  },
  { key: 'snapshot', ch: '', len: 3.6, light: '#ffd8b0', fx: { noise: 0.02, wobble: 0.15 }, paint: snapshot },
]

/** The conductor shows what one wears at the stations of this season. */
function fashion(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const first = t < 1.4
  bgLayer(g, 'channel dashas runway', runway)
  // Runs from 0 to 1 twice, once for each outfit, so the second walk starts again from the far end
  // of the runway.
  const w = seg(t, first ? 0 : 1.4, first ? 1.4 : 2.8)
  // Growing from 0.9 to 1.4 while the feet drop from 150 to 206 makes the figure appear to walk
  // towards the viewer.
  const s = lerp(0.9, 1.4, w)
  const foot = lerp(150, 206, w)
  person(S, 'hidreskan', 160, foot, s)
  // The hat is lifted by 37 times the scale, so it keeps its place on the head as the figure
  // grows: y is 116.7 at the start and 154.2 at the end.
  placed(g, 160, foot - 37 * s, 0, s, () => (first ? beret(g, 0, 0) : wideHat(g, 0, 0)))
  person(S, hero, 274, 210, 1.1, { flip: true })
  // The flash goes off every 0.625 seconds and is above zero for the first sixth of that. At t
  // 0.05 it is 1 - 6 × 0.08 = 0.52; for the rest of the cycle it is negative and `camera` draws no
  // glow.
  camera(g, 256, 140, 1 - 6 * ((1.6 * t) % 1))
  caption(g, 'МОДА ЭКСПРЕССА', 12, 14, { size: 17, col: '#ffa8d8', shadow: '#5a0c48' })
  const where = first ? 'ХИДРЕСКАН · СТАНЦИЯ «КАЙСКИН»' : 'ХИДРЕСКАН · КВЕКЛИМ-VI'
  Kit.lowerThird(g, where, 208, { size: 15, band: '#141c4a', edge: '#ff7ac0' })
}

/**
 * Nothing here depends on time, so it can serve as a fixed layer. The beams widen from 10 to 92 on
 * the way down and the runway from 48 at y 140 to 204 at the bottom, which gives the depth the
 * walk needs.
 */
function runway(g: Context): void {
  Kit.wash(g, '#2a1048', '#5c2a80')
  lighter(g, () => {
    for (const x of [60, 160, 260]) poly(g, rgba('#ffc8e8', 0.18), [x - 5, 0, x + 5, 0, x + 46, 200, x - 46, 200])
  })
  poly(g, '#22103a', [136, 140, 184, 140, 262, Kit.LH, 58, Kit.LH])
  poly(g, '#e070b0', [157, 140, 163, 140, 172, Kit.LH, 148, Kit.LH])
}

/**
 * Drawn about a point on the head, so the hat has negative y and the band at y 16 falls below the
 * face. The wide hat is built the same way, and either can be put at the same spot.
 */
const beret = Kit.thing((g) => {
  ell(g, '#3a6ae0', 2, -14, 13, 6)
  ell(g, '#ffd848', 12, -18, 3, 3)
  rect(g, '#ffd848', -12, 16, 24, 4)
})

const wideHat = Kit.thing((g) => {
  ell(g, '#8a5a34', 0, -12, 16, 8)
  rect(g, '#6a4024', -16, -8, 32, 4)
  rect(g, '#d83040', -14, 16, 28, 5)
})

/**
 * The position is the middle of the body, not a corner. A flash of zero or less means no glow,
 * which is how the camera lying on the sill stays dark.
 */
function camera(g: Context, x: number, y: number, flash: number): void {
  rect(g, '#ff6aa8', x - 9, y - 15, 7, 4)
  rect(g, '#2a2634', x - 12, y - 12, 24, 17)
  rect(g, '#4a4458', x - 12, y - 12, 24, 3)
  ell(g, '#8a86a0', x, y - 3, 6, 6)
  ell(g, '#3a78d8', x, y - 3, 4, 4)
  if (flash > 0) addGlow(g, x - 8, y - 10, 60, '#ffffff', flash)
}

/**
 * The place in the list decides the costume as well: `versions` draws the crown for 0, the
 * pirate's things for 1 and the ice for 2. The texts are also keys in signal.en.ts.
 */
const VERSIONS = [
  ['версия 12: принцесса', '#8a50c8'],
  ['версия 41: космическая пиратка', '#2a3c8a'],
  ['версия 67: ...', '#5a8ab0'],
] as const

/** The point between the eyes of a figure that stands there. */
function headAt(look: Kit.Look, x: number, foot: number, s: number): Kit.Point {
  // Eye positions come in the figure's own coordinates. Taking off half the width and the foot
  // line makes them relative to where it stands, and then the scale applies. If the eyes were 4 to
  // the right of the middle, a figure at x 160 and scale 1.4 would give 165.6. The height is read
  // from the right eye.
  const [left, right] = [Gfx.figEye(look, -1), Gfx.figEye(look, 1)]
  return { x: x + ((left.x + right.x) / 2 - FIG_W / 2) * s, y: foot + (right.y - FOOT) * s }
}

/** Who was she before the ice? The last tape has only the ice. */
function versions(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // Capped at 2 so that a t of exactly 3 still finds the last entry instead of running off the
  // list.
  const v = min(2, floor(t))
  const [line, col] = VERSIONS[v]
  Kit.wash(g, col, dark(col, 0.5))
  // The position and scale have to equal those given to `person` below, or the crown and eye patch
  // would miss the face.
  const { x, y } = headAt(S.look(hero), 160, 210, 1.4)
  // Each version slides in from 320 to the right during the first 0.2 seconds of its second.
  // Background and captions are outside and do not move. Rounding keeps the slide on whole pixels.
  placed(g, round(320 * (1 - eOut(seg(t - v, 0, 0.2)))), 0, 0, 1, () => {
    // The ice goes in before the figure and so stands behind her, while crown and pirate's things
    // go on afterwards, over the head.
    if (v === 2) ice(g)
    person(S, hero, 160, 210, 1.4)
    if (v === 0) crown(g, x, y + 8)
    else if (v === 1) pirate(g, x, y)
    else caption(g, '?', 250, 70, { size: 40 })
  })
  // The bar comes after the figure so that nothing she wears can run across the captions.
  rect(g, 'rgba(0, 0, 0, 0.7)', 0, 0, Kit.LW, 54)
  caption(g, 'КТО Я?', 14, 12, { size: 18, col: '#ffe040' })
  caption(g, line, 14, 33, { size: 15 })
  Kit.playing(g)
}

/**
 * The base of the crown is at -22, so with the extra 8 in the call it rests 14 above the eyes.
 */
const crown = Kit.thing((g) => {
  poly(g, '#ffd040', [-14, -22, -17, -38, -7, -30, 0, -40, 7, -30, 17, -38, 14, -22])
  ell(g, '#e02840', 0, -27, 3, 3)
})

/**
 * This one is placed exactly between the eyes. The patch is centred 6 to the right, and the strap
 * from -16, -12 to 16, 6 passes almost through that centre, at y of about 0.4.
 */
const pirate = Kit.thing((g) => {
  poly(g, '#1c1820', [-28, -10, -18, -28, 0, -34, 18, -28, 28, -10, 0, -16])
  ell(g, '#f4f4f0', 0, -24, 4, 4)
  path(g, '#1c1820', 2, [-16, -12, 16, 6])
  ell(g, '#1c1820', 6, 0, 5, 5)
})

function ice(g: Context): void {
  addGlow(g, 160, 140, 120, '#c8f0ff', 0.5)
  poly(g, rgba('#c8ecff', 0.6), [112, 74, 196, 66, 214, 92, 210, 212, 108, 212])
  poly(g, rgba('#ffffff', 0.5), [118, 80, 134, 78, 122, 200, 116, 200])
}

/** What happened today must not get lost again. */
function snapshot(S: Kit.CineStage): void {
  const { g, t } = S
  vgrad(g, 0, 130, [
    [0, '#060a24'],
    [1, '#18265c'],
  ])
  for (let i = 0; i < 40; i++) {
    // Stars drift right at their own speeds, between 12 and 42 a second for hashes from 0 to 1,
    // and the remainder brings them back in on the left. Speed and height come from fixed seeds,
    // so a star keeps both.
    const x = (Kit.LW * hx(i, 1, 93) + 30 * t * (0.4 + hx(i, 2, 93))) % Kit.LW
    rect(g, rgba('#ffffff', 0.5 + 0.5 * hx(i, 4, 93)), round(x), 8 + floor(114 * hx(i, 3, 93)), 2, 2)
  }
  // The sill covers the edges of the night sky, and the prints and camera then lie on top of it.
  // The new photograph comes last, over everything.
  bgLayer(g, 'channel dashas sill', sill)
  spoilt(S)
  camera(g, 278, 196, 0)
  photo(S)
}

function sill(g: Context): void {
  for (let i = 0; i < 5; i++) {
    // Five frost needles on each side, shorter as they go down: 44, 38, 32, 26 and 20.
    const reach = 44 - 6 * i
    for (const side of [0, 1]) {
      const x = side * Kit.LW
      // Gives 1 on the left side and -1 on the right, so one formula points the needles towards
      // the middle from both edges.
      const inward = 1 - 2 * side
      poly(g, rgba('#dcf0ff', 0.4), [x, 8, x + inward * reach, 10 + 12 * i, x + inward * (reach - 10), 16 + 12 * i])
    }
  }
  rect(g, '#2c1c20', 0, 0, Kit.LW, 8)
  for (const x of [0, 312]) rect(g, '#2c1c20', x, 0, 8, 130)
  rect(g, '#2c1c20', 0, 124, Kit.LW, 8)
  vgrad(g, 132, Kit.LH, [
    [0, '#8a5a3c'],
    [1, '#4a2c1c'],
  ])
  addGlow(g, 60, 150, 120, '#ffc070', 0.5)
}

/** Her best friend shows her his back, a thumb, and the train has left. */
function spoilt(S: Kit.CineStage): void {
  const { g } = S
  // The three prints overlap, and the order of drawing is the order of the pile, the last on top.
  // Each callback draws about its print's centre, so a print can be moved or tilted without
  // touching its contents.
  Kit.snap(g, 36, 158, 44, 50, -0.2, () => {
    rect(g, '#c8a878', -24, -24, 48, 48)
    placed(g, 0, 18, 0, 1.5, () => S.sprite('veklaith', 'up', 0, 0, 0))
  })
  Kit.snap(g, 62, 190, 44, 50, 0.16, () => {
    rect(g, '#7ab8e0', -24, -24, 48, 48)
    ell(g, '#f0b898', 12, 10, 19, 26, -0.5)
    ell(g, '#f8d8c8', 3, -6, 7, 8, -0.5)
  })
  Kit.snap(g, 34, 208, 44, 50, -0.1, () => {
    rect(g, '#28305c', -24, -24, 48, 48)
    poly(g, '#e8c060', [8, 6, 24, 2, 24, 14, 10, 16])
    rect(g, '#8a90b8', -24, 14, 48, 3)
  })
}

/**
 * Listed from left to right. At 32 apart they stand at -48, -16, 16 and 48, symmetrical within a
 * picture that runs from -66 to 66; a fifth would stand at 80, outside it.
 */
const CREW = ['quainyk', 'lablun', 'veklaith', 'dashas']

function photo(S: Kit.CineStage): void {
  const { g, t } = S
  placed(g, 166, 150, -0.06, 1, () => {
    rect(g, 'rgba(20, 8, 4, 0.4)', -70, -62, 148, 140)
    rect(g, '#fbf6ea', -74, -66, 148, 140)
    // This dark ground stays at full strength beneath the picture, which is why the photograph
    // seems to come up out of black.
    rect(g, '#0c0a10', -66, -58, 132, 104)
    g.save()
    // Opacity climbs from 0 at 0.4 seconds to 1 at 2.6. It is set between save and restore so that
    // the caption afterwards is written at full strength.
    g.globalAlpha = sm(seg(t, 0.4, 2.6))
    // The figures' feet are at y 50 and the picture ends at 46, so without the clip they would
    // stand on the paper margin where the caption goes.
    Kit.clip(g, -66, -58, 132, 104, () => {
      vgrad(
        g,
        -58,
        46,
        [
          [0, '#5a4a90'],
          [1, '#f0a078'],
        ],
        -66,
        132,
      )
      for (const [i, who] of CREW.entries()) person(S, who, -48 + 32 * i, 50, 0.7)
    })
    g.restore()
    caption(g, 'не забыть!', 0, 52, { size: 15, italic: true, align: 'center', col: '#2a48b0', shadow: false })
  })
}
