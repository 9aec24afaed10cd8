// Brokefas on television: she repairs everything by ear.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { arc, caption, ell, lighter, path, placed, planted, poly, rect, rgba, seg, shine, sm } = Kit
const { floor, PI, sin } = Math

Kit.SHOWS.brokefas = [
  {
    key: 'workshop',
    ch: '14',
    len: 2.8,
    light: '#ffb060',
    fx: { noise: 0.07, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: workshop,
  },
  {
    key: 'rehearsal',
    ch: 'AV',
    len: 3,
    light: '#ff70c0',
    fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true },
    paint: rehearsal,
  },
  { key: 'toolbox', ch: '', len: 3.6, light: '#80c8ff', fx: { noise: 0.02, wobble: 0.15 }, paint: toolbox },
]

/** Her old one. The middle of its body is at the point. */
function guitar(g: Context, x: number, y: number, rot: number): void {
  const col = '#d8303a'
  placed(g, x, y, rot, 1, () => {
    ell(g, dark(col, 0.4), -6, 1, 14, 13)
    ell(g, col, -6, 0, 13, 11)
    ell(g, col, 7, 0, 10, 8)
    ell(g, '#f8f0e4', -1, 3, 9, 5)
    ell(g, '#2a1014', 1, 0, 3, 3)
    rect(g, '#8a5a34', 10, -2, 36, 4)
    rect(g, '#2a1a14', 44, -4, 9, 8)
  })
}

const note = (g: Context, x: number, y: number, a: number, size = 18): void =>
  caption(g, '♪', x, y, { size, col: '#ffd0f0', shadow: false, a })

const BROKEN = ['#c86a3a', '#6a8a9a', '#5a5a6a'] as const

/** One hand on the neck, the other over the strings. */
const STRUM = poseOf([-4, -3, [-44, -104], [26, -50], [-14, -4], [12, 2]], 'strum')

/** One appliance after another works again. */
function workshop(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel brokefas workshop', shop)
  caption(g, '«РУВРАЛОР»', 120, 21, { size: 18, align: 'center', col: '#ffb0d8', shadow: '#5a1a3a' })
  for (const [i, col] of BROKEN.entries()) {
    const x = 30 + 52 * i
    const fixed = t > 0.6 + 0.5 * i
    rect(g, col, x, 124, 40, 34)
    rect(g, dark(col, 0.4), x + 5, 129, 30, 8)
    if (fixed) {
      shine(g, x + 20, 140, 22, '#80ff90', 0.5)
      caption(g, '✓', x + 20, 100, { size: 18, align: 'center', col: '#80ff90' })
    } else for (let k = 0; k < 2; k++) path(g, '#a0a0a8', 1, [x + 10 + 16 * k, 122, x + 14 + 16 * k, 114])
  }
  planted(S, hero, 252, 196, 1.25, { flip: true, pose: STRUM })
  guitar(g, 240, 140, -0.6)
  rect(g, '#241018', 0, 210, Kit.LW, 30)
  caption(g, 'Свободна в любое время!', 160, 214, { size: 17, align: 'center', col: '#ffe0f0' })
}

function shop(g: Context): void {
  Kit.wash(g, '#4a2440', '#2a1428')
  rect(g, '#1c0c18', 20, 14, 200, 36)
  path(g, '#ff7ab8', 2, [23, 17, 217, 17, 217, 47, 23, 47, 23, 16])
  rect(g, '#8a5a3c', 0, 158, 204, 6)
  rect(g, '#5c3a2c', 0, 164, 204, 48)
}

/** Somebody knows what happens when she finds a free drum. */
function rehearsal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 2 * sin(2.4 * t), 2 * sin(1.6 * t), () => {
    bgLayer(g, 'channel brokefas cellar', band)
    placed(g, 258, 188, -0.06, 1, () => {
      rect(g, '#fbf8ee', -56, -18, 112, 40)
      rect(g, '#e8d890', -12, -22, 24, 8)
      caption(g, 'НЕ ТРОГАТЬ!', 0, -13, { size: 15, align: 'center', col: '#d02028', shadow: false })
      caption(g, '— Драхубрем', 50, 5, { size: 13, align: 'right', col: '#50505c', shadow: false })
    })
    planted(S, 'drahubrem', 174, 206, 1.05, { flip: true, v: { mood: 'stern' } })
    rect(g, '#1c1a24', 142, 160, 62, 12)
    for (let i = 0; i < 8; i++) rect(g, '#ffffff', 145 + 7 * i, 162, 6, 6 + (floor(6 * t + 3 * i) % 4 ? 2 : 0))
    for (const x of [148, 194]) rect(g, '#1c1a24', x, 172, 4, 36)
    const beat = Math.round(Math.abs(3 * sin(8 * t)))
    planted(S, hero, 84, 212 - beat, 1.35, { v: { mood: 'smile', mouth: 'open' } })
    guitar(g, 84, 158 - beat, -0.4 + 0.05 * sin(8 * t))
    lighter(g, () => {
      for (let i = 0; i < 4; i++) {
        const ph = (0.7 * t + i / 4) % 1
        note(g, 60 + 22 * i + 6 * sin(6 * ph), 118 - 66 * ph, 1 - ph)
      }
    })
  })
  caption(g, '«ГРУМВЕЛЬ»', 12, 12, { size: 16, col: '#ffd0f0' })
  caption(g, 'репетиция · 02:10', 12, 31, { size: 14, bold: false, col: '#e8a8d0' })
  Kit.playing(g)
}

function band(g: Context): void {
  Kit.wash(g, '#4a2050', '#241028')
  shine(g, 100, 60, 80, '#ff60c0', 0.35)
  shine(g, 230, 60, 80, '#60a0ff', 0.3)
  Kit.ground(g, 170, '#4a2c48', '#2c1830')
  path(g, '#a0a0b0', 2, [226, 116, 226, 200])
  ell(g, '#e8c050', 226, 116, 22, 4)
  for (const [x, y, r] of [
    [256, 144, 20],
    [290, 148, 16],
  ]) {
    rect(g, '#b82c40', x - r, y, 2 * r, 18)
    ell(g, '#b82c40', x, y + 18, r, 5)
    ell(g, '#f4f0f4', x, y, r, 5)
  }
  ell(g, '#b82c40', 262, 186, 38, 32)
  ell(g, '#f4f0f4', 260, 186, 33, 28)
}

/** Her brother must not know before his birthday. */
function toolbox({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel brokefas bench', bench)
  const power = sm(seg(t, 0.8, 2.4))
  poly(g, '#8a1822', [150, 166, 262, 166, 256, 140, 156, 140])
  path(g, '#c8c8d0', 4, [186, 140, 186, 132, 226, 132, 226, 140])
  shine(g, 206, 150, 34 + 50 * power, '#60c0ff', 0.3 + 0.5 * power)
  placed(g, 206, 150 - 12 * power, 0, 1, () => device(g, t, power))
  chest(g, 0, 0)
  placed(g, 206, 205, -0.03, 1, () => {
    const text = 'для Трикешал'
    const w = Math.ceil(Kit.textWidth(g, text, 15)) + 20
    path(g, '#e8d8a8', 2, [0, -14, 0, -30])
    rect(g, 'rgba(0, 0, 0, 0.4)', 2 - w / 2, -9, w, 22)
    rect(g, '#f2e4c0', -w / 2, -11, w, 22)
    caption(g, text, 0, -7, { size: 15, align: 'center', col: '#5a2a3c', shadow: false })
  })
}

/** A light that plays: it opens like a flower when it has power. */
function device(g: Context, t: number, power: number): void {
  for (let i = 0; i < 6; i++) {
    const angle = PI + (i + 0.5) * (PI / 6)
    placed(g, 0, 0, angle, 1, () => ell(g, i % 2 ? '#b8d0e4' : '#8aa8c8', 8 + 16 * power, 0, 6 + 10 * power, 4))
  }
  ell(g, '#50607c', 0, 4, 20, 10)
  ell(g, rgba('#c0f4ff', 0.4 + 0.6 * power), 0, 0, 10 * power + 2, 10 * power + 2)
  if (power <= 0.7) return
  const a = 2.5 * (power - 0.7)
  lighter(g, () => arc(g, rgba('#a0e0ff', a), 3, 0, 0, 70, 70, PI, 2 * PI))
  for (let i = 0; i < 3; i++) {
    const ph = (0.5 * t + i / 3) % 1
    note(g, -40 + 32 * i + 5 * sin(6 * ph), -30 - 44 * ph, a * (1 - ph))
  }
}

function bench(g: Context): void {
  Kit.wash(g, '#2c2634', '#18141e')
  rect(g, '#3c3040', 0, 20, Kit.LW, 84)
  for (let i = 0; i < 8; i++) {
    const x = 16 + 40 * i
    path(g, '#8a8494', 1, [x, 20, x, 36])
    path(g, i % 2 ? '#a8a4b4' : '#b06a3c', 5, [x, 36, x + 4, 70])
    if (i % 2) Kit.ring(g, '#a8a4b4', 4, x + 5, 76, 5)
    else rect(g, '#8a8898', x - 5, 68, 18, 7)
  }
  shine(g, 70, 120, 80, '#ffc070', 0.35)
  rect(g, '#6a4430', 0, 148, Kit.LW, 92)
  rect(g, '#8a5c40', 0, 148, Kit.LW, 4)
  photo(g)
}

/** The two of them when they were small. */
function photo(g: Context): void {
  placed(g, 64, 134, -0.08, 1, () => {
    rect(g, 'rgba(0, 0, 0, 0.4)', -30, -36, 66, 80)
    rect(g, '#d8a860', -33, -39, 66, 80)
    rect(g, '#a8d0e4', -28, -34, 56, 70)
    rect(g, '#7ab070', -28, 18, 56, 18)
    for (const [x, hair, shirt, h] of [
      [-12, '#f4e4a0', '#4a80e0', 0],
      [13, '#7a4a30', '#e07040', 8],
    ] as const) {
      rect(g, shirt, x - 8, 4 + h, 16, 24 - h)
      ell(g, hair, x, -7 + h, 11, 11)
      ell(g, '#f6d4b8', x, -4 + h, 8, 8)
      for (const eye of [-4, 2]) rect(g, '#2a1c24', x + eye, -6 + h, 2, 3)
      path(g, '#c04a4a', 1.5, [x - 3, 0 + h, x, 2 + h, x + 3, 0 + h])
    }
    path(g, '#f6d4b8', 4, [-6, 14, 8, 18])
  })
}

const chest = Kit.thing((g) => {
  g.lineJoin = 'round'
  for (const [i, col] of ['#ffd040', '#60e080', '#60a0ff', '#ff70b0', '#f4f4f8'].entries()) {
    path(g, col, 2, [160 + 20 * i, 168, 168 + 16 * i, 156 - 3 * (i % 2), 184 + 10 * i, 164])
  }
  rect(g, '#7a141c', 146, 164, 120, 54)
  rect(g, '#d0303a', 148, 164, 116, 50)
  rect(g, '#e8606a', 148, 164, 116, 4)
  for (const x of [160, 244]) rect(g, '#c8c8d0', x, 172, 8, 12)
})
