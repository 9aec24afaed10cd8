// Skofyblak: three windows pop up, and a ban is stamped over them.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eOut, flare, flyingBits, lerp, LH, line, LW, placed, rect, rgba, seg, addGlow, skyOf } = Kit
const VIOLET = '#7a6af0'
const CYAN = '#50dcff'
const BAN = '#ff3a6a'
const HORIZON = 150
/**
 * Each window takes 0.15 to open from its own start, so the third is complete at 0.8, when the
 * glitch begins to grow. The select sounds come 0.05 before each start.
 */
const WINDOWS = [
  { at: 0.15, title: 'ИЗМЕНИТЬ?', x: 176, y: 46, w: 92, h: 46, col: VIOLET },
  { at: 0.4, title: 'ЗАЩИТА −45%', x: 214, y: 104, w: 80, h: 40, col: CYAN },
  { at: 0.65, title: 'БАГ.EXE', x: 170, y: 150, w: 70, h: 34, col: '#ff5a8a' },
]

function grid(g: Context, T: number): void {
  const ink = '#7a8aff'
  for (let i = -10; i <= 10; i++) line(g, rgba(ink, 0.35), 1, 160 + 20 * i, HORIZON, 160 + 64 * i, LH)
  for (let i = 0; i < 6; i++) {
    // Rows move from the horizon to the bottom edge. When the fraction wraps, row i has come to
    // where row i + 1 began, so the jump can't be seen. Squaring near spreads the rows out towards
    // the viewer: at 0.5 a row is a quarter of the way down.
    const near = (i + ((0.8 * T) % 1)) / 6
    rect(g, rgba(ink, 0.2 + 0.7 * near), 0, Math.round(HORIZON + (LH - HORIZON) * near * near), LW, 1)
  }
}

function stamp(g: Context, a: number): void {
  // Multiplying keeps whatever alpha the caller had already set.
  g.globalAlpha *= a
  g.strokeStyle = BAN
  g.lineWidth = 3
  g.strokeRect(-58, -18, 116, 36)
  g.fillStyle = BAN
  g.font = 'bold 22px Tahoma, Arial, sans-serif'
  g.textAlign = 'center'
  g.textBaseline = 'middle'
  // The width limit of 106 leaves 5 on either side inside the 116 wide frame, so a longer
  // translation is squeezed instead of crossing it.
  g.fillText('ЗАБАНЕН', 0, 1, 106)
}

function banTheFoe(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  // Stamp and flying bits share this fade, which reaches zero at 1.6, the length of the film.
  const left = 1 - seg(t, 1.35, 1.6)

  skyOf(g, '#02041a', '#160c3a', [0.6, '#0a1440'])
  grid(g, T)
  const hand = Kit.acted(S, P, 90, 262)
  addGlow(g, hand.x, hand.y, 18 + 4 * Math.sin(12 * T), VIOLET, 0.9)
  for (const [i, { at, title, x, y, w, h, col }] of WINDOWS.entries())
    Kit.hackWin(g, x, y, w, h, title, col, seg(t, at, at + 0.15), i, T)
  Kit.glitch(g, T, 156, 36, 160, 168, lerp(0.35, 0.85, seg(t, 0.8, 0.95)))
  if (t >= 0.95) placed(g, 234, 112, -0.18, lerp(2.4, 1, eOut(seg(t, 0.95, 1.12))), () => stamp(g, left))
  flyingBits(g, { n: 18, colours: [VIOLET, CYAN], reach: 130 }, 234, 112, eOut(seg(t, 0.95, 1.6)), left)
  flare(S, '#d8d0ff', 0.6, 0.95, 1.1)
}

Kit.addFilms('skofyblak', {
  ult: {
    line: 'Хотфикс вышел. Тебя в нём нет.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'select'],
      [0.35, 'select'],
      [0.6, 'select'],
      [0.95, 'break'],
      [1.1, 'crit'],
    ],
    act: banTheFoe,
  },
})
