// Bethoth on television: everything is put on record, and every accused may have a word.

import { bgLayer } from '../../../cine/kit/pictures.ts'
import { brush, coffin, lanternR, stamp } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, ell, rect, seg, addGlow } = Kit
const { sin } = Math

// The painters can be named here because function declarations are hoisted. The constants below
// are not, but they are read only once a painter runs. Each `len` leaves time after the last
// event: the verdict is stamped by 2.2 of 2.8, and the diary is written by 2.3 of 3.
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
  // The strokes reach x = 270, so the brush waits until the page, which unrolls from 140 to 310,
  // is nearly at full width. The stamp starts at 2, just as the ink ends.
  if (open > 0.9) brush(g, LINES, seg(t, 0.8, 2), INK, 3)
  stamp(g, 270, 150, 0.8, 'КАРА', seg(t, 2, 2.2), '#c83a3a')
  Kit.person(S, hero, 70, 210, 1.2)
  rect(g, '#1a0a0e', 0, 210, Kit.LW, 30)
  caption(g, 'ВЕРДИКТ ВЫНЕСЕН', 10, 213, { size: 18, col: '#f2e0c0' })
}

const ENTRY = ['Три допроса. Молчали.', 'Сказать сестрице:', 'над гротом есть небо']

/** The day, as it was, and what must not be forgotten. */
function diary(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // The two sways run at different rates, so the picture drifts instead of rocking along one line.
  // The caption after this block stays out of it and keeps still.
  Kit.handheld(g, 2 * sin(2.1 * t), 2 * sin(1.7 * t), () => {
    bgLayer(g, 'channel bethoth diary', (own) => Kit.wash(own, '#2a2018', '#1a140e'))
    rect(g, '#f2ecd8', 30, 30, 260, 170)
    rect(g, '#c8b890', 158, 30, 4, 170)
    for (const [i, line] of ENTRY.entries()) {
      // Each line takes 0.7 and begins as the one before it ends: 0.2, 0.9 and 1.6.
      const text = Kit.typed(line, seg(t, 0.2 + 0.7 * i, 0.9 + 0.7 * i))
      caption(g, text, 40, 50 + 30 * i, { size: 14, col: '#2a1a10', shadow: false })
    }
    Kit.person(S, hero, 240, 196, 1, { flip: true })
  })
  caption(g, 'ДНЕВНИК', 12, 194, { size: 16, col: '#f2e0c0' })
  Kit.playing(g)
}

/** Somebody has to stay until morning. */
function vigil(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.wash(g, '#08060c', '#1a1018')
  rect(g, '#1a1018', 0, 200, Kit.LW, 40)
  coffin(g, 210, 214, 120, 70)
  lanternR(g, 290, 50, 1.3, T, 0, false)
  addGlow(g, 290, 58, 18, '#8affd0', 0.4 + 0.05 * sin(3 * t))
  Kit.person(S, hero, 100, 214, 1.15)
  // The open book is drawn after her so that it lies in front of her body.
  rect(g, '#f2ecd8', 120, 160, 26, 18)
  rect(g, '#c8b890', 132, 160, 2, 18)
  rect(g, '#c8a050', 160, 188, 10, 14)
  ell(g, '#8affd0', 165, 188, 4, 2)
}
