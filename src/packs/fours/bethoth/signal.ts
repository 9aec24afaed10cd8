// Bethoth on television: everything is put on record, and every accused may have a word.
import type { Context } from '../../../art/canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { brush, coffin, lanternR, stamp } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, lerp, placed, planted, poly, rect, rgba, seg, shine, sm } = Kit
const { sin } = Math

Kit.SHOWS.bethoth = [
  {
    key: 'verdict',
    ch: '47',
    len: 2.8,
    light: '#e8d0a0',
    fx: { noise: 0.06, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: verdict,
  },
  { key: 'diary', ch: 'AV', len: 3, light: '#f2e8c8', fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true }, paint: diary },
  { key: 'vigil', ch: '', len: 3.6, light: '#c8b0ff', fx: { noise: 0.02, wobble: 0.15 }, paint: vigil },
]

const PAPER = '#efe6d0'
const INK = '#1a1418'
/** Where her brush goes, in three rows. */
const LINES = [150, 50, 190, 54, 230, 48, 270, 56, 160, 90, 210, 96, 260, 88, 170, 130, 240, 136]

/** A verdict is written, and stamped. */
function verdict(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#0e0a10', '#2a1a1e')
  const open = eOut(seg(t, 0.1, 0.8))
  rect(g, PAPER, 140, 30, 170 * open, 140)
  if (open > 0.9) brush(g, LINES, seg(t, 0.8, 2), INK, 3)
  stamp(g, 270, 150, 0.8, 'КАРА', seg(t, 2, 2.2), '#c83a3a')
  Kit.person(S, hero, 70, 210, 1.2)
  rect(g, '#1a0a0e', 0, 210, Kit.LW, 30)
  caption(g, 'ВЕРДИКТ ВЫНЕСЕН', 10, 213, { size: 18, col: '#f2e0c0' })
}

/** The writing brush on the `n`th point of a stroke. */
function quill(g: Context, pts: readonly number[], n: number): void {
  placed(g, pts[2 * n - 2], pts[2 * n - 1], 0.5, 1, () => {
    poly(g, INK, [0, 0, -4, -10, 4, -10])
    rect(g, '#a8442c', -2.5, -44, 5, 34)
    rect(g, '#d8b050', -3, -14, 6, 4)
  })
}

const ENTRY = ['Три допроса. Молчали.', 'Сказать сестрице:', 'над гротом есть небо']

/** Her own diary goes through the office too. */
function diary(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 2 * sin(2.1 * t), 2 * sin(1.7 * t), () => {
    bgLayer(g, 'channel bethoth diary', pages)
    for (const [i, line] of ENTRY.entries()) {
      const k = seg(t, 0.2 + 0.7 * i, 0.9 + 0.7 * i)
      const text = Kit.typed(line, k)
      const y = 46 + 32 * i
      caption(g, text, 28, y, { size: 16, col: '#2a1a10', shadow: false })
      if (k > 0 && k < 1) quill(g, [28 + Kit.textWidth(g, text, 16), y + 14], 1)
    }
    planted(S, hero, 266, 206, 1.25, { flip: true, v: { mood: t > 0.9 && t < 2.35 ? 'gentle' : 'stern' } })
    const down = seg(t, 2.35, 2.5)
    stamp(g, 128, 158, lerp(2.4, 1.5, down), 'ЛИЧНОЕ', down)
  })
  caption(g, 'ДНЕВНИК', 12, 194, { size: 16, col: '#f2e0c0' })
  Kit.playing(g)
}

function pages(g: Context): void {
  Kit.wash(g, '#3a2a1e', '#1e140e')
  rect(g, '#6a2434', 10, 24, 302, 166)
  rect(g, '#f2ecd8', 16, 28, 290, 156)
  rect(g, '#c8b890', 220, 28, 4, 156)
  for (let i = 0; i < 4; i++) {
    rect(g, '#d8ccb0', 26, 66 + 32 * i, 184, 1)
    rect(g, '#d8ccb0', 232, 66 + 32 * i, 66, 1)
  }
}

/** She reads to the condemned at night, and he would like to know how it ends. */
function vigil(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  bgLayer(g, 'channel bethoth crypt', crypt)
  const ajar = sm(seg(t, 1.1, 1.8))
  if (ajar) {
    poly(g, '#040206', [188, 214, 170, 134, 188, 102, 240, 102, 258, 134, 240, 214])
    for (const x of [178, 192]) {
      shine(g, x, 142, 12, '#8affd0', 0.5 * ajar)
      ell(g, '#d8fff0', x, 142, 4, t > 2.9 && t < 3 ? 1 : 4)
      ell(g, '#0a1a14', x - 1.5, 142, 1.6, 2)
    }
  }
  placed(g, 214 + 36 * ajar, 214, 0.06 * ajar, 1, () => coffin(g, 0, 0, 130, 112))
  if (ajar) for (let i = 0; i < 3; i++) ell(g, '#c8f0e0', 207 + 3 * ajar, 162 + 6 * i, 4.5, 2.6)
  lanternR(g, 290, 50, 1.3, T, 0, false)
  ell(g, '#a8ffe0', 290, 58, 5, 8)
  shine(g, 290, 58, 34, '#8affd0', 0.5 + 0.1 * sin(3 * t))
  shine(g, 120, 150, 60, '#8affd0', 0.16 + 0.03 * sin(3 * t))
  planted(S, lookWithout(hero, 'lantern'), 86, 214, 1.3, { v: { mood: 'gentle' } })
  tale(g, 118, 162, sm(seg(t, 2.7, 3.2)))
  rect(g, '#c8a050', 150, 196, 10, 16)
  ell(g, '#c8a050', 155, 212, 10, 3)
  shine(g, 155, 190, 20, '#8affd0', 0.6)
  ell(g, '#d8fff0', 155, 190 - sin(7 * t), 2.5, 5)
  Kit.speech(g, 190, 66, 'А дальше?', seg(t, 1.9, 2.1), -4)
}

function crypt(g: Context): void {
  Kit.wash(g, '#16101f', '#3a2842')
  for (let row = 0; row < 7; row++) {
    for (let i = 0; i < 8; i++) rect(g, '#261c34', 46 * i - (row % 2 ? 23 : 0), 4 + 28 * row, 43, 25)
  }
  rect(g, '#1a1018', 0, 200, Kit.LW, 40)
  rect(g, '#4a3a52', 0, 200, Kit.LW, 2)
}

/** An open book whose page is turned as `k` runs from 0 to 1. */
function tale(g: Context, x: number, y: number, k: number): void {
  poly(g, '#6a2434', [x - 19, y - 8, x + 19, y - 8, x + 17, y + 12, x - 17, y + 12])
  poly(g, PAPER, [x - 17, y - 10, x, y - 7, x + 17, y - 10, x + 16, y + 8, x, y + 11, x - 16, y + 8])
  for (let i = 0; i < 3; i++) {
    rect(g, '#8a7a68', x - 13, y - 5 + 4 * i, 9, 1)
    rect(g, '#8a7a68', x + 4, y - 5 + 4 * i, 9, 1)
  }
  const tip = lerp(16, -16, k)
  if (k > 0 && k < 1)
    poly(g, '#ffffff', [x, y - 7, x + tip, y - 10 - 8 * sin(3.14 * k), x + tip, y + 8 - 8 * sin(3.14 * k), x, y + 11])
  rect(g, rgba('#a89878', 0.8), x - 1, y - 7, 2, 18)
}
