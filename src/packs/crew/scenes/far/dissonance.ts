// Fytry conducts her singer, and Lithux breaks the notes.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET, shock, sky } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { ell, eOut, fig, hx, lerp, lighter, rgba, ring, seg, addGlow } = Kit
const ORANGE = '#ff9a40'
/**
 * Centres of the three rings, in the order in which they open and break.
 */
const NOTE_RINGS = [
  [128, 104],
  [162, 126],
  [196, 104],
] as const

function note(g: Context, x: number, y: number, col: string, a: number): void {
  const ink = rgba(col, a)
  addGlow(g, x, y - 3, 11, col, 0.5 * a)
  ell(g, ink, x, y, 3.4, 2.4, -0.4)
  // Stem and flag are one stroke: from the right side of the head up 11, then down and out to the
  // right.
  Kit.path(g, ink, 1.5, [x + 2.6, y, x + 2.6, y - 11, x + 7, y - 7])
}

function lastChord(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [fytry, scar] = P.m
  const risen = eOut(seg(t, 0.15, 0.7))
  const burst = seg(t, 1.2, 1.8)

  sky(g, '#14020a', '#5a0a24', '#20040e')
  addGlow(g, 82, 90, 100, '#ff5a9a', 0.55 * risen)
  // Comes before both figures, so the rising shape stays behind Fytry, who stands almost at the
  // same x.
  S.foe('vebre', 82, lerp(222, 182, risen), 150, { a: lerp(0.3, 0.9, risen) })
  fig(S, fytry, 70, COMBO_FEET)
  fig(S, scar, 254, COMBO_FEET, { flip: true })
  for (const [i, [x, y]] of NOTE_RINGS.entries()) {
    const opened = eOut(seg(t, 0.35 + 0.08 * i, 0.55 + 0.08 * i))
    // Each ring starts to break 0.1 after the one before. The last one breaks from 1.0 to 1.45, so
    // its shards are still flying when the shock starts at 1.2.
    const broken = seg(t, 0.8 + 0.1 * i, 1.25 + 0.1 * i)
    // A ring has three states: whole with a note inside, flying apart, and gone. Once broken
    // reaches 1, neither branch draws it.
    if (broken <= 0) {
      lighter(g, () => ring(g, ORANGE, 2, x, y, 16 * opened))
      note(g, x - 2, y + 5, '#ffd890', opened)
    } else if (broken < 1) {
      Kit.shards(g, broken, x, y, 12, i + 1, ORANGE, 50)
    }
  }
  // The end time follows from the last note: i = 8 drifts from 0.62 to 1.25. With more notes or a
  // longer delay, the limit must grow too, or the last notes vanish on the way.
  for (let i = 0; t > 0.3 && t < 1.25 && i < 9; i++) {
    const drifted = seg(t, 0.3 + 0.04 * i, 0.93 + 0.04 * i)
    const y = 56 + 130 * hx(i, 1, 5) + 6 * Math.sin(6 * T + i)
    // The sine is 0 at both ends of the drift and 1 in the middle, so a note fades in near Fytry
    // and fades out before it reaches the singer.
    note(g, lerp(100, 240, drifted), y, i % 2 ? '#ffd060' : '#ff5a6a', Math.sin(Math.PI * drifted))
  }
  shock(g, 160, 112, 160, burst, '#ff7a20', '#ffe0b0', '#ff5a6a')
  if (burst > 0) Kit.sparks(g, T, 160, 112, 28, 8, '#ffb050', 120)
  Kit.flare(S, '#fff0e8', 0.6, 1.2, 1.32)
}

Kit.addFusionFilm('f_dissonance', {
  lines: [
    [0, 'Тишина в зале. Последний такт.'],
    [1, 'Жили-были... Уже нет.'],
  ],
  swap: 0.85,
  d: 1.8,
  sfx: [
    [0.1, 'glint'],
    [0.4, 'whoosh'],
    [0.8, 'break'],
    [1.05, 'ult'],
    [1.28, 'crit'],
  ],
  act: lastChord,
})
