// Brokefas on television: she repairs everything by ear.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { arc, caption, ell, lighter, path, person, placed, rect, rgba, seg, addGlow, sm } = Kit
const { PI, sin } = Math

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

/** The middle of its body is at the point. */
function guitar(g: Context, x: number, y: number, rot: number): void {
  placed(g, x, y, rot, 1, () => {
    ell(g, '#c8303a', -12, 0, 10, 8)
    ell(g, '#c8303a', 0, 0, 14, 10)
    ell(g, '#2a1014', 2, 0, 3, 3)
    rect(g, '#8a5a34', 10, -2, 36, 4)
    rect(g, '#2a1a14', 44, -4, 8, 8)
  })
}

const BROKEN = ['#c86a3a', '#6a8a9a', '#5a5a6a'] as const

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
      addGlow(g, x + 20, 140, 22, '#80ff90', 0.5)
      caption(g, '✓', x + 20, 100, { size: 18, align: 'center', col: '#80ff90' })
    } else for (let k = 0; k < 2; k++) path(g, '#a0a0a8', 1, [x + 10 + 16 * k, 122, x + 14 + 16 * k, 114])
  }
  person(S, hero, 252, 196, 1.25, { flip: true })
  guitar(g, 236, 140, -0.6)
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
    placed(g, 270, 196, -0.06, 1, () => {
      rect(g, '#fbf8ee', -48, -12, 96, 30)
      caption(g, 'НЕ ТРОГАТЬ!', 0, -10, { size: 14, align: 'center', col: '#d02028', shadow: false })
      caption(g, '— Драхубрем', 10, 4, { size: 11, align: 'center', col: '#50505c', shadow: false })
    })
    person(S, hero, 110, 206, 1.25)
    guitar(g, 112, 150, -0.4 + 0.05 * sin(8 * t))
    person(S, 'drahubrem', 196, 206, 1.05, { flip: true })
    rect(g, '#1c1a24', 168, 152, 52, 10)
    for (let i = 0; i < 8; i++) rect(g, '#ffffff', 170 + 6 * i, 154, 5, 6)
    lighter(g, () => {
      for (let i = 0; i < 4; i++) {
        const ph = (0.7 * t + i / 4) % 1
        caption(g, '♪', 80 + 20 * i + 6 * sin(6 * ph), 120 - 70 * ph, { col: '#ffd0f0', shadow: false, a: 1 - ph })
      }
    })
  })
  caption(g, '«ГРУМВЕЛЬ»', 12, 10, { size: 14, col: '#ffd0f0' })
  caption(g, 'репетиция · 02:10', 12, 28, { size: 12, bold: false, col: '#e8a8d0' })
  caption(g, '► PLAY', 12, 216)
}

function band(g: Context): void {
  Kit.wash(g, '#4a2050', '#241028')
  addGlow(g, 100, 60, 80, '#ff60c0', 0.35)
  addGlow(g, 230, 60, 80, '#60a0ff', 0.3)
  Kit.ground(g, 170, '#4a2c48', '#2c1830')
  path(g, '#a0a0b0', 2, [236, 124, 236, 200])
  ell(g, '#e8c050', 236, 124, 16, 3)
  for (const [x, y, r] of [
    [270, 148, 18],
    [244, 150, 12],
    [296, 150, 12],
  ]) {
    ell(g, '#b82c40', x, y + 4, r, 6)
    ell(g, '#f4f0f4', x, y, r, 5)
  }
  ell(g, '#b82c40', 270, 178, 26, 22)
  ell(g, '#f4f0f4', 270, 178, 22, 18)
}

/** Her brother must not know before his birthday. */
function toolbox({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel brokefas bench', bench)
  const power = sm(seg(t, 0.8, 2.4))
  addGlow(g, 205, 172, 30 + 40 * power, '#60c0ff', 0.7 * power)
  if (power > 0.7) lighter(g, () => arc(g, rgba('#a0e0ff', 2.5 * (power - 0.7)), 2, 205, 172, 70, 70, PI, 2 * PI))
  ell(g, '#c0f4ff', 205, 172, 10 * power + 2, 10 * power + 2)
  caption(g, 'для Трикешал', 205, 208, { size: 13, align: 'center', col: '#f2e4c0', shadow: false })
}

function bench(g: Context): void {
  Kit.wash(g, '#2c2634', '#18141e')
  rect(g, '#3c3040', 0, 20, Kit.LW, 84)
  for (let i = 0; i < 8; i++) {
    const x = 10 + 38 * i
    path(g, '#8a8494', 1, [x, 20, x, 36])
    path(g, i % 2 ? '#a8a4b4' : '#b06a3c', 5, [x, 36, x + 6, 70])
  }
  addGlow(g, 70, 120, 80, '#ffc070', 0.35)
  rect(g, '#6a4430', 0, 148, Kit.LW, 92)
  rect(g, '#8a5c40', 0, 148, Kit.LW, 4)
  placed(g, 64, 130, -0.08, 1, () => photo(g))
  path(g, '#8a8a94', 4, [186, 140, 186, 130, 224, 130, 224, 140])
  rect(g, '#8a1822', 150, 140, 110, 10)
  rect(g, '#c8303a', 150, 150, 110, 50)
  for (const [i, col] of ['#ffd040', '#60e080', '#60a0ff', '#ff70b0', '#f4f4f8'].entries()) {
    path(g, col, 2, [160 + 20 * i, 152, 168 + 16 * i, 164, 184 + 10 * i, 172])
  }
}

/** The two of them when they were small. */
function photo(g: Context): void {
  rect(g, '#d8a860', -26, -32, 52, 64)
  rect(g, '#a8d0e4', -22, -28, 44, 56)
  for (const [x, hair, shirt, h] of [
    [-10, '#f4e4a0', '#4a80e0', 0],
    [10, '#7a4a30', '#e07040', 6],
  ] as const) {
    rect(g, shirt, x - 7, 4 + h, 14, 24 - h)
    ell(g, hair, x, -5 + h, 9, 9)
    ell(g, '#f6d4b8', x, -3 + h, 7, 7)
  }
}
