// Gladryn on television: her jokes run on schedule, and nobody laughs.
import type { Context } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'
import { QUOTES } from '../../../draws/signal/quotes.ts'

const { arc, caption, ell, hx, path, person, placed, poly, rect, rgba, ring, seg, addGlow, vgrad } = Kit
const { sin, floor, PI } = Math

// The paint functions can be named here before they appear, as function declarations are hoisted.
// The constants they use, such as STACKS, BLOOMS and bun, are not, so no painter may run until the
// whole module has loaded.
Kit.SHOWS.gladryn = [
  {
    key: 'interview',
    ch: '03',
    len: 2.8,
    light: '#90b0ff',
    fx: { noise: 0.05, ghost: 0.14, chroma: 1, wobble: 0.3 },
    paint: interview,
  },
  { key: 'film', ch: 'AV', len: 2.8, light: '#e0c890', fx: { noise: 0.06, chroma: 1, wobble: 0.5 }, paint: film },
  { key: 'cctv', ch: '12', len: 2.8, light: '#90ffa8', fx: { noise: 0.09, wobble: 0.3, hum: 1 }, paint: cctv },
  { key: 'desk', ch: '', len: 3.4, light: '#ffc8a0', fx: { noise: 0.025, wobble: 0.15 }, paint: desk },
]

/** The applause sign stays dark. */
function interview(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#1a2a5a', '#0c1430')
  // The rings widen from 40 to 118 while their opacity falls from 0.5 to 0.2, which fades the glow
  // outwards.
  for (let i = 0; i < 4; i++) ring(g, rgba('#4a6ab0', 0.5 - 0.1 * i), 6, 160, 110, 40 + 26 * i)
  for (const x of [40, 160, 280]) addGlow(g, x, 0, 60, '#d8e4ff', 0.35)
  rect(g, '#2c1014', 92, 6, 136, 24)
  caption(g, 'АПЛОДИСМЕНТЫ', 160, 10, { size: 15, align: 'center', col: '#7a3a3a', shadow: false })
  person(S, hero, 116, 196, 1.4)
  ell(g, '#05070e', 268, 168, 34, 40)
  ell(g, '#05070e', 262, 126, 20, 22)
  // The desk is painted after the person so that it covers the lower part of the figure. The
  // microphone and the name strip follow, as they lie in front of the desk.
  rect(g, '#b8c0cc', 20, 160, 210, 30)
  rect(g, '#e8ecf4', 20, 158, 210, 4)
  rect(g, '#1a1c24', 150, 140, 3, 20)
  ell(g, '#1a1c24', 151.5, 138, 5, 6)
  rect(g, '#14204a', 0, 178, 230, 22)
  rect(g, '#e8c040', 0, 178, 6, 22)
  caption(g, 'ГЛАДРИН · МАЙСКАЙЗО', 12, 181, { size: 15 })
  rect(g, 'rgba(0, 0, 0, 0.75)', 0, 204, Kit.LW, 36)
  // The show lasts 2.8, so each joke gets half of it. Every row is a key of its own in
  // signal.en.ts, so moving a line break means changing the keys there as well.
  const lines =
    t < 1.4
      ? ['«Шутка. В наш офис зашла каверна.', 'Ушла сама: не тот бланк».']
      : ['«Почему никто не смеётся?', 'Смех внесён в график».']
  for (const [i, text] of lines.entries()) caption(g, text, 160, 206 + 16 * i, { size: 14, align: 'center' })
}

const CREAM = '#f2e2c0'
const TAN = '#c8b088'

/** Her favourite film: three hours and forty minutes of a kettle. */
function film({ g, t }: Kit.CineStage): void {
  // The dirt and the shaking depend on this whole number and not on t itself, so they jump 18
  // times for each unit of t, like frames of old film, instead of sliding smoothly.
  const frame = floor(18 * t)
  Kit.handheld(g, 0, 2 * (hx(frame, 1, 5) - 0.5), () => (t < 0.9 ? title(g) : kettle(g, t)))
  for (let i = 0; i < 3; i++) {
    // Each of the three scratches appears in a frame only when its own roll passes 0.5, so their
    // number changes from frame to frame.
    if (hx(frame, i, 7) > 0.5) rect(g, rgba(CREAM, 0.5), floor(Kit.LW * hx(frame, i, 8)), 0, 1, Kit.LH)
  }
  for (let i = 0; i < 6; i++) {
    const r = 1 + 2 * hx(frame, i, 10)
    if (hx(frame, i, 9) > 0.6) ell(g, 'rgba(20, 12, 6, 0.7)', Kit.LW * hx(frame, i, 11), Kit.LH * hx(frame, i, 12), r, r)
  }
  Kit.flash(g, '#000000', 0.15 * hx(frame, 2, 5))
  Kit.playing(g)
}

function title(g: Context): void {
  // The background reaches 2 pixels past the top and bottom, because handheld shifts the picture
  // up and down and would otherwise bare an edge.
  rect(g, '#1a120a', 0, -2, Kit.LW, Kit.LH + 4)
  // The last point runs one pixel past the starting corner, so that the open line leaves no notch
  // there.
  path(g, TAN, 2, [30, 40, 290, 40, 290, 190, 30, 190, 30, 39])
  const centred = { align: 'center', col: TAN, shadow: false } as const
  caption(g, 'ВЫБОР ЗАМ. КОМАНДИРА', 160, 54, centred)
  caption(g, 'ЧАЙНИК', 160, 90, { size: 40, align: 'center', col: CREAM, shadow: '#4a2c14' })
  caption(g, 'авторское кино · 3 ч 40 мин', 160, 148, { ...centred, size: 15, bold: false })
}

function kettle(g: Context, t: number): void {
  bgLayer(g, 'channel gladryn kettle', kitchen)
  // The minute hand hardly moves, which is the point of the film: at t = 2.8 its tip has shifted
  // by 8 * sin(0.14), about 1 pixel. It starts at the centre of the clock that kitchen paints, so
  // the two must move together.
  path(g, '#2a1a0c', 2, [70, 50, 70 + 8 * sin(0.05 * t), 52])
  for (let i = 0; i < 4; i++) {
    // Four puffs share one cycle, a quarter apart. At t = 2 the puff with i = 1 is at p = 0.75: it
    // has risen 52.5 pixels, and its opacity has dropped from 0.5 to 0.125. At p = 1 it is
    // invisible, which hides the jump back to the spout.
    const p = (0.25 * t + i / 4) % 1
    ell(g, rgba(CREAM, 0.5 * (1 - p)), 220 + 6 * sin(6 * p + i) + 10 * p, 112 - 70 * p, 4 + 10 * p, 3 + 6 * p)
  }
  caption(g, '...', 160, 206, { size: 18, align: 'center', col: CREAM })
}

function kitchen(g: Context): void {
  vgrad(g, 0, 150, [
    [0, '#8a6a42'],
    [1, '#a88458'],
  ])
  rect(g, '#f0d8a8', 196, 24, 90, 76)
  path(g, '#5a4024', 4, [196, 24, 286, 24, 286, 100, 196, 100, 196, 22])
  rect(g, '#5a4024', 239, 24, 4, 76)
  rect(g, '#5a4024', 196, 60, 90, 4)
  ell(g, '#5a4024', 70, 50, 16, 16)
  ell(g, CREAM, 70, 50, 14, 14)
  // This is the hour hand. The minute hand is left to kettle, since it moves and this layer
  // doesn't depend on t.
  path(g, '#2a1a0c', 2, [70, 50, 70, 40])
  vgrad(g, 150, Kit.LH, [
    [0, '#6a4a2a'],
    [1, '#3a2614'],
  ])
  rect(g, '#4a3018', 0, 148, Kit.LW, 4)
  ell(g, 'rgba(20, 12, 4, 0.5)', 160, 168, 52, 7)
  poly(g, '#4a3420', [188, 146, 208, 116, 218, 118, 198, 156])
  // The y axis points down, so the angles from 1.1 PI to 1.9 PI run over the top. The body is
  // painted next and covers the ends of the handle.
  arc(g, '#2a1a0c', 4, 160, 116, 30, 30, 1.1 * PI, 1.9 * PI)
  ell(g, '#5a4028', 160, 140, 38, 30)
  ell(g, '#a8845a', 146, 130, 9, 12)
  rect(g, '#3a2614', 140, 104, 40, 6)
  ell(g, '#3a2614', 160, 102, 5, 4)
}

/** At night the camera sees who really eats the buns. */
function cctv(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  vgrad(g, 0, Kit.LH, [
    [0, '#a0a0a8'],
    [1, '#5c5c64'],
  ])
  rect(g, '#6c6c74', 0, 0, Kit.LW, 70)
  rect(g, '#c0c0c8', 0, 70, Kit.LW, 3)
  ell(g, '#e8e8ec', 200, 36, 14, 14)
  path(g, '#202024', 2, [200, 28, 200, 36, 206, 40])
  person(S, hero, 170, 150, 1.05)
  // The desk goes over the person, and the papers, the monitor and the plate go over the desk, so
  // this order sets what is in front.
  poly(g, '#8a8a92', [20, 150, 300, 150, 270, 110, 50, 110])
  rect(g, '#4a4a52', 20, 150, 280, 10)
  for (const [x, y, n, w] of STACKS) paperStack(g, x, y, n, w)
  monitor(g, t)
  // One flag drives the whole theft: at t = 2.2 the plate goes from four buns to three, and the
  // same moment puts a bun in the visitor's hand and turns her back.
  const taken = t > 2.2
  rect(g, '#c8c8d0', 22, 168, 54, 14)
  for (let i = 0; i < (taken ? 3 : 4); i++) bun(g, 30 + 12 * i, 166)
  // She walks in from -20 and reaches 64 at t = 2.2. The way back starts at 64 as well, so there
  // is no jump, and by the end at 2.8 she has got to 46.
  voshy(g, taken ? 64 - 30 * (t - 2.2) : -20 + 84 * seg(t, 0.2, 2.2), 204, taken)
  g.save()
  // Order matters here: the grey in 'saturation' takes the colour out first, then 'multiply' lays
  // green over it. The other way round the green would be lost too. Save and restore keep the
  // blend mode away from the captions, which are drawn afterwards in their own colour.
  for (const [mode, col] of CAMERA) {
    g.globalCompositeOperation = mode
    rect(g, col, 0, 0, Kit.LW, Kit.LH)
  }
  g.restore()
  const col = '#e8ffe8'
  caption(g, 'КАМ 06 · ОФИС МАЙСКАЙЗО', 12, 10, { size: 13, col })
  Kit.recording(g, t, 18, 223, col)
  // The seconds start at 40 and run three times as fast as t; at 2.8 they show 48, so they stay
  // below 60 and need no carry into the minutes.
  caption(g, `03:12:${40 + floor(3 * t)}`, 308, 215, { size: 15, align: 'right', col })
}

/** What the camera makes of colours. */
const CAMERA = [
  ['saturation', '#808080'],
  ['multiply', '#b8ffc8'],
] as const

/**
 * Each row holds x, the y of the lowest sheet, the number of sheets and their width.
 */
const STACKS = [
  [64, 116, 12, 30],
  [98, 114, 8, 26],
  [214, 114, 14, 30],
  [248, 116, 9, 28],
] as const

function paperStack(g: Context, x: number, y: number, n: number, w: number): void {
  // Sheets are 3 pixels high and go upwards, so 12 of them from y = 116 put the top one at 83. The
  // sideways shift depends on the sheet and the stack but not on time, so the pile looks untidy
  // and yet stays still.
  for (let i = 0; i < n; i++) rect(g, i % 2 ? '#c8ccd4' : '#ffffff', x + 3 * (hx(i, x) - 0.5), y - 3 * i, w, 3)
}

function monitor(g: Context, t: number): void {
  rect(g, '#26262c', 140, 112, 50, 30)
  rect(g, '#dce4e8', 144, 116, 42, 22)
  // The rows of text change length six times for each unit of t, as if someone were typing. With a
  // roll below 1 they stay between 8 and 35 pixels, which fits the 42-pixel screen.
  for (let i = 0; i < 4; i++) rect(g, '#3a4a54', 148, 120 + 4 * i, 8 + floor(28 * hx(i, floor(6 * t))), 1)
  addGlow(g, 165, 128, 40, '#ffffff', 0.25)
}

const bun = Kit.thing((g) => {
  ell(g, '#6a4a2c', 0, 0, 5, 4)
  ell(g, '#fff0d0', 0, -1, 4, 3)
})

/**
 * The figure is drawn around the point between her feet: the soles are at y = 0, and the tips of
 * the ears reach -82. The caller therefore passes the ground she stands on, not a corner.
 */
const paintedVoshy = Kit.prop((g, { holds }: { holds: boolean }) => {
  for (const side of [-1, 1]) rect(g, '#202024', 6 * side - 3, -6, 6, 6)
  ell(g, '#f4f4f8', 0, -58, 13, 15)
  poly(g, '#f4f4f8', [-13, -58, 13, -58, 14, -42, -14, -42])
  poly(g, '#70707a', [-8, -46, 8, -46, 16, -6, -16, -6])
  rect(g, '#44444c', -16, -9, 32, 4)
  ell(g, '#a0a0a8', 3, -56, 8, 9)
  poly(g, '#202024', [-10, -64, 12, -64, 10, -73, -8, -73])
  for (const side of [-1, 1]) poly(g, '#202024', [1 + 8 * side, -72, 1 + 3 * side, -72, 1 + 9 * side, -82])
  path(g, '#70707a', 5, [6, -40, 16, -29])
  if (holds) bun(g, 18, -28)
})

/** A small colleague with her mask pushed up. */
function voshy(g: Context, x: number, y: number, holds: boolean): void {
  // The walk gives fractional positions, and rounding keeps the figure on whole pixels.
  paintedVoshy(g, Math.round(x), y, { holds })
}

const BLOOMS = ['#d8303a', '#f2a0b8', '#f8f4f0', '#d86a8a', '#a81c34']

/** What a stern deputy head keeps on her desk. */
function desk({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel gladryn desk', sunset)
  // The photo comes before the flowers, so blooms may hang over it; the pots come after them and
  // hide parts of the stems.
  photo(g, 24, 92)
  for (let i = 0; i < 14; i++) {
    // Adding i to the phase makes the flowers sway one after another rather than as a single row.
    // The five colours repeat along the fourteen flowers.
    carnation(g, 20 + 21 * i + 8 * hx(i, 2, 3), 70 + 30 * hx(i, 3, 3) + 1.2 * sin(1.2 * t + i), BLOOMS[i % 5], 1.2)
  }
  for (const [x, w] of [
    [30, 44],
    [262, 40],
  ]) {
    poly(g, '#f4f0ea', [x, 104, x + w, 104, x + w - 4, 128, x + 4, 128])
    rect(g, '#c8303a', x + 2, 111, w - 4, 4)
  }
  placed(g, 120, 176, -0.06, 1, () => drawing(g))
  ell(g, '#e8e0d4', 268, 177, 26, 5)
  // The handle is a white disc with a darker one inside for the hole, and the cup painted over it
  // hides its left side.
  ell(g, '#ffffff', 286, 165, 7, 7)
  ell(g, '#8a5a3a', 286, 165, 4, 4)
  poly(g, '#ffffff', [250, 156, 286, 156, 281, 176, 255, 176])
  ell(g, '#ffffff', 268, 156, 18, 4)
  ell(g, '#a8541c', 268, 156, 15, 3)
  for (let i = 0; i < 3; i++) {
    // The steam works as it does over the kettle, here with three puffs a third of a cycle apart.
    const p = (0.4 * t + i / 3) % 1
    ell(g, rgba('#ffffff', 0.35 * (1 - p)), 266 + 4 * sin(5 * p + i), 150 - 26 * p, 3 + 4 * p, 2 + 3 * p)
  }
  // The product makes a single flash: it rises from 1.8 to 2.1, holds at full strength until 2.4
  // and has faded by 3, before the show ends at 3.4.
  glasses(g, 236, 200, seg(t, 1.8, 2.1) * (1 - seg(t, 2.4, 3)))
}

/** Voshy, in a frame, with her mouth full. */
function photo(g: Context, x: number, y: number): void {
  rect(g, '#d8a848', x, y, 26, 34)
  rect(g, '#7aa0b8', x + 3, y + 3, 20, 28)
  ell(g, '#f8f8fc', x + 13, y + 17, 8, 9)
  rect(g, '#70707a', x + 5, y + 25, 16, 6)
  ell(g, '#f2d0b8', x + 13, y + 18, 6, 6)
  for (const side of [-1, 1]) poly(g, '#202024', [x + 13 + 7 * side, y + 11, x + 13, y + 11, x + 13 + 6 * side, y + 4])
  for (const eye of [10, 15]) rect(g, '#202024', x + eye, y + 17, 1, 2)
  ell(g, '#c88a4a', x + 13, y + 22, 3, 2)
}

function sunset(g: Context): void {
  vgrad(g, 0, 120, [
    [0, '#f08868'],
    [0.6, '#f8bc8c'],
    [1, '#fcecc8'],
  ])
  // Twelve slats, 10 pixels apart, end exactly at y = 120, where the desk top begins.
  for (let i = 0; i < 12; i++) rect(g, '#8a5c40', 0, 6 + 10 * i, Kit.LW, 4)
  rect(g, '#4a2c1c', 0, 0, Kit.LW, 6)
  rect(g, '#7a4c30', 0, 120, Kit.LW, 120)
  rect(g, '#a06a44', 0, 120, Kit.LW, 3)
  for (let i = 0; i < 5; i++) {
    const x = 60 * i
    // Each band of light is 30 pixels wide and leans 30 pixels to the left on its way down, like
    // sun falling through the blinds.
    poly(g, rgba('#fff0c8', 0.18), [x + 40, 120, x + 70, 120, x + 40, Kit.LH, x + 10, Kit.LH])
  }
}

function carnation(g: Context, x: number, y: number, col: string, s: number): void {
  path(g, '#4a7a4a', 2 * s, [x, y + 10 * s, x + 1, y + 34 * s])
  for (let i = 0; i < 7; i++) {
    // Seven petals stand evenly on a flattened ring, 4 wide and 3 high before scaling, which shows
    // the bloom slightly from above. The lighter heart goes on last to cover the middle.
    const angle = (2 * PI * i) / 7
    ell(g, col, x + 4 * s * Math.cos(angle), y + 3 * s * sin(angle), 4 * s, 3.4 * s)
  }
  ell(g, light(col, 0.3), x, y - 1, 3 * s, 2.4 * s)
}

/** A child has drawn the two from the office. */
function drawing(g: Context): void {
  // The shadow is the same rectangle as the paper, moved by 2 pixels and painted first.
  rect(g, 'rgba(30, 14, 6, 0.4)', -51, -33, 106, 70)
  rect(g, '#fbf4e0', -53, -35, 106, 70)
  caption(g, 'ГЛАДРИН', 0, -33, { size: 15, align: 'center', col: '#e8402a', shadow: false })
  // The shift isn't undone here. It relies on being called inside placed, so that desk can go on
  // painting in its own coordinates.
  g.translate(0, 5)
  const girls = [
    { x: -32, dress: '#4a7ae0', hair: '#3a2430', top: '#f27aa8' },
    { x: 12, dress: '#f27aa8', hair: '#8a4a2a', top: '#ffffff' },
  ]
  for (const { x, dress, hair, top } of girls) {
    for (const leg of [-4, 4]) path(g, '#4a3430', 2, [x + leg, 22, x + leg, 31])
    path(g, '#f2c8a8', 3, [x - 13, 10, x, 4, x + 13, 10])
    poly(g, dress, [x, 0, x - 11, 23, x + 11, 23])
    ell(g, hair, x, -7, 11, 11)
    ell(g, '#fbdcc0', x, -4, 8, 8)
    rect(g, top, x - 8, -14, 16, 4)
    for (const eye of [-3, 3]) rect(g, '#2a1c24', x + eye - 1, -5, 2, 3)
    path(g, '#c83a3a', 1.5, [x - 3, 0, x, 2, x + 3, 0])
  }
  // The glasses are centred on x = -32 and the ears below on 12, the places of the two girls in
  // the list. These numbers are typed in, so moving a girl means moving her mark too.
  path(g, '#1c1820', 1.5, [-39, -7, -33, -7, -33, -1, -39, -1, -39, -7])
  path(g, '#1c1820', 1.5, [-31, -7, -25, -7, -25, -1, -31, -1, -31, -7])
  for (const side of [-1, 1]) poly(g, '#e8402a', [12 + 9 * side, -14, 12 + 4 * side, -16, 12 + 9 * side, -23])
}

function glasses(g: Context, x: number, y: number, glint: number): void {
  const frame = '#1c1820'
  // The lenses are 18 wide and lie in mirror image around x, which leaves a gap of 8 for the
  // bridge.
  for (const left of [x - 22, x + 4]) {
    rect(g, rgba('#c8e0ff', 0.25), left, y - 7, 18, 12)
    path(g, frame, 2, [left, y - 7, left + 18, y - 7, left + 18, y + 5, left, y + 5, left, y - 8])
  }
  path(g, frame, 2, [x - 4, y - 3, x + 4, y - 3])
  path(g, frame, 2, [x - 22, y - 4, x - 34, y + 4])
  path(g, frame, 2, [x + 22, y - 4, x + 30, y + 6])
  // For most of the show the glint is 0, and the glow and the streak are skipped.
  if (glint <= 0) return
  addGlow(g, x + 13, y - 2, 18, '#c070ff', 0.8 * glint)
  path(g, rgba('#f0d8ff', glint), 2, [x + 7, y - 4, x + 19, y])
}

QUOTES.gladryn = 'Гладрин. Шутка в девятом пункте. Смеяться строго после подписи.'
